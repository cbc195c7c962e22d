import { LoginRegisterModule } from '@/core/session/loginRegister';
import { settings } from '@/settings';

/** Fills a video's address template. The result holds secrets: never log or store it. */
export function videoAddress(template: string, pageId: string): string {
  const { token = '', userId = '' } = LoginRegisterModule.currentAppUser.value;
  const values: Record<string, string> = { pageId, sl: settings.appToken, session: token, userId };
  return template.replace(/\{(pageId|sl|session|userId)\}/g, (_, name) => values[name] ?? '');
}

import { LoginRegisterModule } from '@/core/session/loginRegister';

/** The app has one account module. Its login is also shown in place of guarded pages. */
export const accountModule = {
  type: 'LoginRegister',
  id: LoginRegisterModule.id,
  directory: 'xn_ymcds4a',
} as const;

export const accountRoute = (pageKind: string): string =>
  `module/${accountModule.directory}/${pageKind}`;

export const failureText = 'خطا! لطفا دوباره تلاش کنید';

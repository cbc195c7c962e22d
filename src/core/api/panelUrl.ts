import { settings } from '@/settings';

/** The panel's names of the module types. */
export type ModuleType =
  | 'Blog'
  | 'Menu'
  | 'AboutUs'
  | 'Shopping'
  | 'VideoShop'
  | 'AlbumMusic'
  | 'LoginRegister'
  | 'Support'
  | 'Polling'
  | 'GalleryOnline';

export interface PanelModule {
  type: ModuleType;
  /** The panel's id of the module instance: 24 hexadecimal digits. */
  id: string;
}

/** The URL of a module's own endpoint. */
export function panelUrl(module: PanelModule, endpoint: string): string {
  return join(module.type, endpoint, module.id);
}

/** The URL of a service that the module types share, such as "comments/add". */
export function generalUrl(module: PanelModule, service: string): string {
  return join('general', service, module.type, module.id);
}

function join(...segments: string[]): string {
  return [settings.panelUrl, 'api/app', ...segments, settings.appToken].join('/');
}

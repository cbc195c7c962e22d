import type { ModuleInstance } from '@/core/router/moduleTemplate';

export interface AboutLink {
  /** A name from the icon font, such as "fa_telegram". */
  icon: string;
  /** Names the button for screen readers. */
  label: string;
  url: string;
}

export interface AboutRecord {
  subtitle: string;
  links: AboutLink[];
  html: string;
}

export type About = ModuleInstance & AboutRecord;

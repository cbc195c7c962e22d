import type { ComponentType, ReactNode } from 'react';

/** What every record of the catalogue has. */
export interface ModuleInstance {
  /** The directory: the middle part of the routes to this instance's pages. */
  directory: string;
  /** The panel's id of the instance. */
  id: string;
  /** Open only for signed-in users with the VIP role. */
  vipOnly?: boolean;
}

export interface PageProps<Instance = ModuleInstance> {
  instance: Instance;
  /** The route's arguments, such as a post's id. */
  args: string[];
  /** What the opening page handed over, such as the tapped list item. Gone after a reload. */
  handed?: unknown;
}

/** One page kind of a template: its view, loaded when first needed, and its number of arguments. */
export interface PageKind<Instance = ModuleInstance> {
  args: number;
  view: () => Promise<{ default: ComponentType<PageProps<Instance>> }>;
}

/** The pages of a module type by page kind, as its routes name them ("sub_category_list"). */
export type ModulePages<Instance extends ModuleInstance> = Record<string, PageKind<Instance>>;

/**
 * A template is code, an instance is data: the pages of one template serve all of its instances,
 * which `templates.ts` joins with them.
 */
export interface ModuleTemplate<Instance extends ModuleInstance = ModuleInstance> {
  pages: ModulePages<Instance>;
  directories: readonly string[];
  /** Loads the instance's record from the catalogue. */
  instance: (directory: string) => Promise<Instance>;
  /** Decides who sees the pages, and what the others see instead. */
  guard?: ComponentType<{ instance: Instance; children: ReactNode }>;
}

/** Keeps the instance type between a template's pages and its records. */
export function moduleTemplate<Instance extends ModuleInstance>(
  template: ModuleTemplate<Instance>,
): ModuleTemplate {
  return template as unknown as ModuleTemplate;
}

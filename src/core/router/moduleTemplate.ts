import type { ComponentType, ReactNode } from 'react';

/** The fields that every catalogue record has. */
export interface ModuleInstance {
  /** The middle segment of this instance's routes. */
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
  /** Few users open it, so its code isn't prefetched, which saves memory. */
  rare?: boolean;
}

/** The pages of a module type by page kind, as its routes name them ("sub_category_list"). */
export type ModulePages<Instance extends ModuleInstance> = Record<string, PageKind<Instance>>;

/** A module type. Its pages serve all of its instances; `templates.ts` joins the two. */
export interface ModuleTemplate<Instance extends ModuleInstance = ModuleInstance> {
  pages: ModulePages<Instance>;
  directories: readonly string[];
  /** Loads the instance's record from the catalogue. */
  instance: (directory: string) => Promise<Instance>;
  /** Wraps every page to restrict access to it. */
  guard?: ComponentType<{ instance: Instance; children: ReactNode }>;
}

/** Checks that a template's pages and records share one instance type, then erases that type. */
export function moduleTemplate<Instance extends ModuleInstance>(
  template: ModuleTemplate<Instance>,
): ModuleTemplate {
  return template as unknown as ModuleTemplate;
}

import { createContext } from 'react';

/** The icon is a file below "assets/"; a tap opens the main page of the directory. */
export type SideMenuEntry = readonly [label: string, icon: string, directory: string];

/** The sections that the side menu lists. The app provides them from the catalogue. */
export const SideMenuEntries = createContext<readonly SideMenuEntry[]>([]);

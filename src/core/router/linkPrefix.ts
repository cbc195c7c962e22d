import { createContext } from 'react';

/** What "this/" stands for in the routes that a page links to: "module/ost/", say. */
export const LinkPrefix = createContext('');

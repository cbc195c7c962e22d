import { createContext } from 'react';

/** What "this/" expands to in a page's links, for example "module/ost/". */
export const LinkPrefix = createContext('');

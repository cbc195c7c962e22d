import { createContext } from 'react';

/** Whether the enclosing page has a page to go back to, regardless of what is open above it. */
export const CanGoBack = createContext(false);

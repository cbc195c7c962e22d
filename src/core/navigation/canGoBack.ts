import { createContext } from 'react';

/** Whether something lies below the page that a view stands in, whatever is open above it. */
export const CanGoBack = createContext(false);

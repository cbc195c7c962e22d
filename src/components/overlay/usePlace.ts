import { type RefCallback, useState } from 'react';

/**
 * An element for what a library would else draw at the end of the document: within its own entry
 * of the page stack, so that both are hidden together. It is kept while it is hidden, or its
 * content would be made anew.
 */
export function usePlace(): [RefCallback<HTMLElement>, HTMLElement | undefined] {
  const [place, setPlace] = useState<HTMLElement>();
  const ref: RefCallback<HTMLElement> = (element) => {
    if (element) setPlace(element);
  };
  return [ref, place];
}

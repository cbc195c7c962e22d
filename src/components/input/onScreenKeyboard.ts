/**
 * Sets `data-keyboard` on the root element while the phone's keyboard is open. Importing this file
 * turns it on.
 *
 * There is no event for the keyboard. Some web views shrink the page for it and others cover a part
 * of the page, but in both the visual viewport shrinks while a text field has the focus.
 */
const root = document.documentElement;
const mark = 'data-keyboard';

const isTyping = () => document.activeElement?.matches('input, textarea') ?? false;

/** The visible height of the page. Zooming in doesn't change it. */
const visibleHeight = () => (visualViewport ? visualViewport.height * visualViewport.scale : 0);

let heightWithoutKeyboard = 0;

// A desktop window that is made smaller would look like an open keyboard.
if (matchMedia('(pointer: coarse)').matches) {
  addEventListener('focusin', () => {
    // The keyboard stays open when the focus moves to another text field.
    if (isTyping() && !root.hasAttribute(mark)) heightWithoutKeyboard = visibleHeight();
  });
  visualViewport?.addEventListener('resize', () => {
    // A browser's address bar, which comes and goes too, takes less than a quarter.
    const isOpen = isTyping() && visibleHeight() < 0.75 * heightWithoutKeyboard;
    root.toggleAttribute(mark, isOpen);
  });
}

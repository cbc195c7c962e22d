import {
  type CSSProperties,
  type PointerEvent,
  type ReactNode,
  useEffect,
  useLayoutEffect,
} from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { blend } from '@/core/design/contrast';
import type { Design, DesignSnackBarOptions } from '@/core/design/design';
import { designStyle } from '@/core/design/designStyle';
import { pageStack } from '@/core/router/kivRouter';
import { useSubject } from '@/core/state/subject';
import { followDrag } from '../input/followDrag';
import { snackBarLift } from './keepSnackBarsAbove';
import styles from './showSnackBar.module.css';

interface SnackBarOptions {
  /** Milliseconds. */
  duration?: number;
  /** An action button. Pressing it also dismisses the bar. */
  button?: { label: string; onClick?: () => void };
  /**
   * Stays when the user leaves the page: for what has been achieved there, such as a stored comment,
   * and for what only the button can bring back.
   */
  lasting?: boolean;
}

let container: HTMLElement | undefined;
let root: Root | undefined;
let latestId = 0;
let pageLook: DesignSnackBarOptions | undefined;

/** Snack bars take the colours of the page that was shown last. */
export function useSnackBarLook({ snackBar }: Design): void {
  useLayoutEffect(() => {
    pageLook = snackBar;
  }, [snackBar]);
}

/**
 * Shows a message at the bottom of the screen, replacing the previous one. It can be swiped down, and
 * goes when the user leaves the page. Returns a function that dismisses it.
 */
export function showSnackBar(message: ReactNode, options: SnackBarOptions = {}): () => void {
  container ??= document.createElement('div');
  root ??= createRoot(container);
  // The side menu is a modal dialog in the top layer, which covers everything outside it.
  (document.querySelector('dialog[open]') ?? document.body).append(container);
  const id = ++latestId;
  const hide = () => {
    if (id === latestId) hideSnackBar();
  };
  const look = pageLook && withLightButton(pageLook);
  root.render(<SnackBar key={id} look={look} message={message} hide={hide} {...options} />);
  const { page } = pageStack;
  if (!options.lasting) void pageStack.subject.until(() => pageStack.page !== page).then(hide);
  return hide;
}

/** The bar is dark in every design, and so are some designs' button colours. */
const withLightButton = (look: DesignSnackBarOptions): DesignSnackBarOptions => ({
  ...look,
  buttonTextColor: blend(0xffffffff, look.buttonTextColor, 0.35),
});

export const hideSnackBar = (): void => root?.render(null);

interface SnackBarProps extends SnackBarOptions {
  look?: DesignSnackBarOptions;
  message: ReactNode;
  hide: () => void;
}

function SnackBar({ message, look, button, duration = 4000, hide }: SnackBarProps) {
  useEffect(() => {
    const timer = setTimeout(hide, duration);
    return () => clearTimeout(timer);
  }, [hide, duration]);
  const press = () => {
    hide();
    button?.onClick?.();
  };
  const lift = useSubject(snackBarLift);
  const variables = { '--duration': `${duration}ms`, '--lift': `${lift}px` } as CSSProperties;
  const hideOnSwipe = (event: PointerEvent) =>
    followDrag(event, { onMove: (drag) => drag.towards('down') > 16 && hide() });
  return (
    <div
      className={styles.bar}
      style={{ ...(look && designStyle(look)), ...variables }}
      role="alert"
      onPointerDown={hideOnSwipe}
    >
      <div className={styles.message}>{message}</div>
      {button && (
        <button type="button" className={styles.button} onClick={press}>
          {button.label}
        </button>
      )}
    </div>
  );
}

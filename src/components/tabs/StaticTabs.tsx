import {
  Activity,
  type KeyboardEvent,
  type PointerEvent,
  type ReactNode,
  useId,
  useRef,
  useState,
} from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { followDrag } from '../input/followDrag';
import styles from './StaticTabs.module.css';

interface StaticTabsProps {
  /** In reading order. The first one is selected initially. */
  tabs: { title: string; body: ReactNode }[];
  /** With `onSelect`, for a page that controls the selection. */
  selected?: number;
  onSelect?: (index: number) => void;
  /**
   * The selected tab has a background or, in a bar as wide as the page, a line below it. Without a bar,
   * the tabs are separate buttons.
   */
  look?: 'filled' | 'buttons' | 'underlined';
  /**
   * Fills the page. The bar stays in view while the content above it scrolls away, and each tab opens
   * at its start. Other tabs keep their state and the scroll positions inside them.
   */
  sticky?: boolean;
}

/**
 * A tab bar with the selected tab's content below it. A swipe selects a neighbouring tab.
 * Base UI's tabs aren't used: they force a layout as they mount, which is slow on a cheap phone.
 */
export function StaticTabs(props: StaticTabsProps) {
  const { tabs, selected, onSelect, look = 'filled', sticky } = props;
  const { swipeTab } = useDesign();
  const id = useId();
  const root = useRef<HTMLDivElement>(null);
  const [own, setOwn] = useState(0);
  const current = selected ?? own;
  const [opened, setOpened] = useState([current]);
  if (!opened.includes(current)) setOpened([...opened, current]);
  const select = (index: number) => {
    showStart(root.current);
    (onSelect ?? setOwn)(index);
  };
  const move = (by: number) => tabs[current + by] && select(current + by);
  return (
    <div
      ref={root}
      className={sticky ? styles.sticky : undefined}
      onPointerDown={(down) => followSwipe(down, move)}
    >
      <div className={styles.bar} style={designStyle(swipeTab)}>
        <div ref={fitTitles} role="tablist" className={styles[look]} onKeyDown={moveFocus}>
          {tabs.map(({ title }, index) => (
            <button
              key={title}
              type="button"
              role="tab"
              id={`${id}-${index}`}
              aria-selected={index === current}
              aria-controls={index === current ? `${id}-panel-${index}` : undefined}
              tabIndex={index === current ? 0 : -1}
              className={styles.title}
              onClick={() => select(index)}
            >
              {title}
            </button>
          ))}
        </div>
      </div>
      {(sticky ? [current] : opened).map((index) => (
        <Activity key={index} mode={index === current ? 'visible' : 'hidden'}>
          <div
            role="tabpanel"
            id={`${id}-panel-${index}`}
            aria-labelledby={`${id}-${index}`}
            // biome-ignore lint/a11y/noNoninteractiveTabindex: the Tab key leads from a tab to its panel.
            tabIndex={0}
          >
            {tabs[index]?.body}
          </div>
        </Activity>
      ))}
    </div>
  );
}

/** Scrolls back to the start of the tabs if their bar is stuck, so that a tab opens at its top. */
function showStart(tabs: HTMLElement | null): void {
  const top = (element?: Element | null) => element?.getBoundingClientRect().top ?? 0;
  if (top(tabs?.firstElementChild) > top(tabs)) tabs?.scrollIntoView();
}

/**
 * Shrinks large text until all titles fit beside each other. The bar can't scroll instead, because a
 * swipe on it changes the tab.
 */
function fitTitles(bar: HTMLElement | null): (() => void) | undefined {
  if (!bar) return;
  const fit = () => {
    bar.style.removeProperty('--fit');
    const share = bar.clientWidth / bar.scrollWidth;
    if (share < 1) bar.style.setProperty('--fit', String(share));
  };
  // In the next frame, because an observer must not resize what it observes.
  const observer = new ResizeObserver(() => requestAnimationFrame(fit));
  for (const title of bar.children) observer.observe(title);
  return () => observer.disconnect();
}

/** The arrow keys go round the tabs, from right to left; Home and End jump to either end. */
function moveFocus(event: KeyboardEvent<HTMLElement>): void {
  const buttons = [...event.currentTarget.querySelectorAll('button')];
  const from = buttons.indexOf(event.target as HTMLButtonElement);
  const to = { ArrowLeft: from + 1, ArrowRight: from - 1, Home: 0, End: -1 }[event.key];
  if (to === undefined || event.altKey || event.ctrlKey || event.metaKey) return;
  event.preventDefault();
  buttons.at(to % buttons.length)?.focus();
}

const swipeLength = 64;

/** The next tab lies to the left, so a swipe to the right pulls it in. */
function followSwipe(down: PointerEvent, move: (by: 1 | -1) => void): void {
  if (down.pointerType !== 'touch' || startsOnDraggable(down)) return;
  followDrag(down, {
    onRelease: (drag) => {
      if (drag.towards('right') >= swipeLength) move(1);
      if (drag.towards('left') >= swipeLength) move(-1);
    },
  });
}

/** Sliders, seek bars and carousels claim horizontal drags through their `touch-action`. */
function startsOnDraggable({ target, currentTarget }: PointerEvent): boolean {
  for (let at = target as Element | null; at && at !== currentTarget; at = at.parentElement) {
    if (!['auto', 'manipulation'].includes(getComputedStyle(at).touchAction)) return true;
  }
  return false;
}

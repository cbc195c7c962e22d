import { DirectionProvider } from '@base-ui/react/direction-provider';
import { Tabs } from '@base-ui/react/tabs';
import { type PointerEvent, type ReactNode, useState } from 'react';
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
}

/** A tab bar with the selected tab's content below it. A swipe selects a neighbouring tab. */
export function StaticTabs({ tabs, selected, onSelect }: StaticTabsProps) {
  const { swipeTab } = useDesign();
  const [own, setOwn] = useState(0);
  const current = selected ?? own;
  const select = onSelect ?? setOwn;
  const move = (by: number) => tabs[current + by] && select(current + by);
  return (
    <DirectionProvider direction="rtl">
      <Tabs.Root
        value={current}
        onValueChange={select}
        onPointerDown={(down) => followSwipe(down, move)}
      >
        <Tabs.List className={styles.titles} style={designStyle(swipeTab)}>
          {tabs.map(({ title }, index) => (
            <Tabs.Tab key={title} value={index} className={styles.title}>
              {title}
            </Tabs.Tab>
          ))}
          <Tabs.Indicator className={styles.chosen} />
        </Tabs.List>
        {tabs.map(({ title, body }, index) => (
          <Tabs.Panel key={title} value={index}>
            {body}
          </Tabs.Panel>
        ))}
      </Tabs.Root>
    </DirectionProvider>
  );
}

const swipeLength = 64;

/** The next tab lies to the left, so a swipe to the right pulls it in. */
function followSwipe(down: PointerEvent, move: (by: 1 | -1) => void): void {
  // A swipe from the right edge opens the side menu.
  const atEdge = down.currentTarget.getBoundingClientRect().right - down.clientX < 24;
  if (down.pointerType !== 'touch' || atEdge || startsOnDraggable(down)) return;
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

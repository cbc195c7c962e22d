import { DirectionProvider } from '@base-ui/react/direction-provider';
import { Tabs } from '@base-ui/react/tabs';
import type { ReactNode } from 'react';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import styles from './StaticTabs.module.css';

interface StaticTabsProps {
  /** In reading order. The first one is selected initially. */
  tabs: { title: string; body: ReactNode }[];
  /** With `onSelect`, for a page that controls the selection. */
  selected?: number;
  onSelect?: (index: number) => void;
}

/** A tab bar with the selected tab's content below it. */
export function StaticTabs({ tabs, selected, onSelect }: StaticTabsProps) {
  const { swipeTab } = useDesign();
  return (
    <DirectionProvider direction="rtl">
      <Tabs.Root defaultValue={0} value={selected} onValueChange={onSelect}>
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

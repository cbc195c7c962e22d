/*
 * Builds the tabs from what the loaded product contains and shows them with StaticTabs. An entry
 * is either a tab or false, and the false ones are filtered out, so a tab's position differs
 * between products. The selection is therefore kept as a title in a subject that the caller owns,
 * and turned into an index on each render.
 */
import { Suspense } from 'react';
import { StaticTabs } from '@/components/tabs/StaticTabs';
import { DesignContext } from '@/core/design/DesignContext';
import { lazyView } from '@/core/page/lazyView';
import { type BlocSubject, useSubject } from '@/core/state/subject';
import { CommentsTab } from '../comments/CommentsTab';
import { VideosTab } from '../videos/VideosTab';
import { PropertiesTab, type PropertiesTabProps } from './PropertiesTab';
import type { LoadedProductView } from './productView';
import { Specifications } from './Specifications';

// The HTML renderer is large, and the first tab rarely needs it.
const Description = lazyView(() => import('./Description'));

/**
 * The properties are left out because they are read from the product itself.
 */
interface ProductTabsProps extends LoadedProductView, Omit<PropertiesTabProps, 'properties'> {
  /** The selected tab's title. If there is no such tab, the first one is shown. */
  selectedTab: BlocSubject<string>;
}

/** A tab for each thing that the product has. */
export function ProductTabs(props: ProductTabsProps) {
  const { shop, product, setting, choices, onChoose, selectedTab } = props;
  const selected = useSubject(selectedTab);
  const { property, description, specification } = product;
  // The order here is the order on the screen. Goods with properties and a specification but an
  // empty description get ویژگی ها, مشخصات and نظرات at 0, 1 and 2.
  const tabs = [
    shop.sells === 'videos' && {
      title: 'ویدئوها',
      body: <VideosTab shop={shop} productId={product.id} setting={setting} />,
    },
    property.length > 0 && {
      title: 'ویژگی ها',
      body: <PropertiesTab properties={property} choices={choices} onChoose={onChoose} />,
    },
    description !== '' && {
      title: 'توضیحات',
      body: (
        <Suspense>
          <Description html={description} padding="0 12px 16px" />
        </Suspense>
      ),
    },
    specification.length > 0 && { title: 'مشخصات', body: <Specifications rows={specification} /> },
    shop.sells === 'goods' && {
      title: 'نظرات',
      body: (
        <DesignContext value={shop.skeletons.default.design}>
          <CommentsTab shop={shop} productId={product.id} />
        </DesignContext>
      ),
    },
  ].filter((tab) => tab !== false);
  // The page's initial empty title matches no tab and gives -1, which is raised to 0 below.
  const index = tabs.findIndex(({ title }) => title === selected);
  // Stores the title, not the index; an index outside the list stores an empty title, which leads
  // back to the first tab.
  const select = (next: number) => selectedTab.add(tabs[next]?.title ?? '');
  return <StaticTabs tabs={tabs} selected={Math.max(index, 0)} onSelect={select} sticky />;
}

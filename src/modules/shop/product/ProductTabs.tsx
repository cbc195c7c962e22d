import { Suspense } from 'react';
import { StaticTabs } from '@/components/tabs/StaticTabs';
import { lazyView } from '@/core/page/lazyView';
import { CommentsTab } from '../comments/CommentsTab';
import { VideosTab } from '../videos/VideosTab';
import { PropertiesTab, type PropertiesTabProps } from './PropertiesTab';
import type { LoadedProductView } from './productView';
import { Specifications } from './Specifications';

// The HTML renderer is large, and the first tab rarely needs it.
const Description = lazyView(() => import('./Description'));

type ProductTabsProps = LoadedProductView & Omit<PropertiesTabProps, 'properties'>;

/** A tab for each thing that the product has. */
export function ProductTabs({ shop, product, setting, choices, onChoose }: ProductTabsProps) {
  const { property, description, specification } = product;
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
          <Description html={description} />
        </Suspense>
      ),
    },
    specification.length > 0 && { title: 'مشخصات', body: <Specifications rows={specification} /> },
    shop.sells === 'goods' && {
      title: 'نظرات',
      body: <CommentsTab shop={shop} productId={product.id} />,
    },
  ].filter((tab) => tab !== false);
  // A refresh that adds or removes a tab starts again from the first.
  return <StaticTabs key={tabs.length} tabs={tabs} sticky />;
}

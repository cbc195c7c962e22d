import { Fragment } from 'react';
import { Later } from '@/components/page/Later';
import type { PageProps } from '@/core/router/moduleTemplate';
import { categoryRouteWithImageFlag } from '@/features/categories/category';
import { refreshAll } from '@/features/page/ContentPage';
import { CategoryTiles } from '../parts/CategoryTiles';
import { ShopPage } from '../parts/ShopPage';
import type { Shop } from '../record';
import type { ShopHomePageRes } from '../replies';
import { Ads, Banner, firstOf, Offers, Shelf } from './HomeSections';
import { mainState } from './mainState';

export default function HomePage({ instance: shop }: PageProps<Shop>) {
  const { home, offers, slideshow } = mainState(shop);
  return (
    <ShopPage
      shop={shop}
      skeleton={shop.skeletons.main}
      title={shop.title}
      state={home}
      slides={{ controller: slideshow, height: shop.slideshowHeight }}
      onRefresh={() => refreshAll(home, offers)}
    >
      {(reply) => (
        <>
          <CategoryTiles categories={reply.categories} />
          {reply.setting.special_active === 1 && (
            <Offers shop={shop} setting={reply.setting} offers={offers} />
          )}
          <Later>
            <Shelves shop={shop} reply={reply} />
          </Later>
        </>
      )}
    </ShopPage>
  );
}

function Shelves({ shop, reply }: { shop: Shop; reply: ShopHomePageRes }) {
  const { setting, products, freeProducts, categoriesWithProducts: rows } = reply;
  const { banner, ads } = mainState(shop);
  const priced = { shop, setting };
  const adsAfter = rows.length < 4 ? rows.length - 1 : 2;
  return (
    <>
      {setting.free_active === 1 && (
        <Shelf
          {...priced}
          title="محصولات رایگان"
          {...firstOf(freeProducts, 'this/free_products')}
        />
      )}
      <Shelf {...priced} title="جدیدترین محصولات" {...firstOf(products, 'this/last_products')} />
      <Banner slides={banner} />
      {rows.map((row, index) => (
        <Fragment key={row.id}>
          <Shelf
            {...priced}
            title={row.name}
            products={row.products}
            more={categoryRouteWithImageFlag(row)}
          />
          {index === adsAfter && <Ads slides={ads} />}
        </Fragment>
      ))}
    </>
  );
}

/*
 * Lists a product's videos as cards once the video check has replied. The reply decides which
 * videos there are and whether they are locked, while the setting passed in decides between
 * downloading and streaming. The layout given here reaches both the list's style and each card.
 */
import { EmptyText } from '@/features/page/EmptyText';
import { PageStatus } from '@/features/page/PageStatus';
import { isForSale } from '../product/addToCart';
import type { Shop } from '../record';
import type { Setting } from '../replies';
import { SingleVideoCard } from './SingleVideoCard';
import type { VideoLayout } from './VideoAction';
import { videoCheck } from './videoCheck';
import styles from './videos.module.css';

interface VideosTabProps {
  shop: Shop;
  productId: string;
  setting: Setting;
  layout?: VideoLayout;
}

/** A product's videos, as its own video check reports them. */
export function VideosTab({ shop, productId, setting, layout = 'rows' }: VideosTabProps) {
  return (
    <PageStatus state={videoCheck(shop, productId)}>
      {({ product }) => {
        const { videos } = product;
        if (videos.length === 0) return <EmptyText>هیچ ویدئویی وجود ندارد</EmptyText>;
        // The id joins the shop id, product id and zero-based position: shop 7, product 12 and the
        // third video give 7122. It also serves as the React key.
        const cards = videos.map((video, index) => ({
          video,
          cardId: shop.id + productId + index,
        }));
        // The layout's name doubles as the class name, so a new layout needs a class in the
        // stylesheet too.
        return (
          <ul className={styles[layout]}>
            {cards.map((card) => (
              <li key={card.cardId}>
                <SingleVideoCard
                  {...card}
                  layout={layout}
                  pageId={shop.id}
                  locked={isForSale(shop, product)}
                  downloadVideo={setting.download_video === 1}
                />
              </li>
            ))}
          </ul>
        );
      }}
    </PageStatus>
  );
}

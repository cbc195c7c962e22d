/*
 * Shows a product's pictures in one of two forms: goods get a slideshow that opens the gallery on
 * a tap, and other shops get an optional teaser video above one picture. Both use the presence of
 * the setting to tell a full product from a card's.
 */
import { KivCard } from '@/components/card/KivCard';
import { openGallery } from '@/components/gallery/openGallery';
import { KivImageNetwork } from '@/components/image/KivImage';
import { VideoPlayerCard } from '@/components/players/VideoPlayerCard';
import { KivSlideshow } from '@/components/slideshow/KivSlideshow';
import styles from './ProductMedia.module.css';
import type { ProductView } from './productView';

/** Until the panel has answered, both forms show the picture of the tapped card. */
export const ProductMedia = (view: ProductView) =>
  view.shop.sells === 'goods' ? <Pictures {...view} /> : <TeaserAndPicture {...view} />;

function Pictures({ product, setting }: ProductView) {
  // Once the setting is there, an empty list stays empty; before that, it is replaced by the
  // card's single picture.
  const images = setting || product.images.length > 0 ? product.images : [product.image];
  // Only the first slide has a preview, because the card's picture stands for that one.
  const slides = images.map((image, index) => ({
    image,
    preview: index === 0 ? product.image : undefined,
  }));
  // Keeps the order of the slides, so the tapped index opens the same picture in the gallery.
  const photos = images.map((image) => ({ image }));
  return <KivSlideshow slides={slides} height={220} onTap={(at) => openGallery(photos, at)} />;
}

function TeaserAndPicture({ product, setting }: ProductView) {
  const { teaser, teaser_cover, title } = product;
  // An empty string leaves the picture's card out altogether.
  const picture = product.images[0] ?? (setting ? '' : product.image);
  return (
    <div className={styles.media}>
      {teaser && (
        <div className={styles.teaser}>
          <VideoPlayerCard
            url={teaser}
            title={title}
            cover={teaser_cover}
            height={200}
            margin={0}
          />
        </div>
      )}
      {picture && (
        <KivCard padding={0} className={styles.picture}>
          <KivImageNetwork src={picture} preview={product.image} height={200} />
        </KivCard>
      )}
    </div>
  );
}

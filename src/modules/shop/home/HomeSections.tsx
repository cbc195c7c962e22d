import { type ReactNode, useDeferredValue } from 'react';
import { SectionHeading } from '@/components/list/SectionHeading';
import { Strip } from '@/components/list/Strip';
import { KivSlideshow } from '@/components/slideshow/KivSlideshow';
import { LoadStatus } from '@/components/status/StateStatusBuilder';
import type { SlideshowState } from '@/core/api/panelSlideshow';
import { useDesign } from '@/core/design/DesignContext';
import { useController } from '@/core/page/useController';
import { useSubject } from '@/core/state/subject';
import { useSlides } from '@/features/page/ContentPage';
import { Countdown } from '../parts/Countdown';
import { type Priced, ProductCard } from '../parts/ProductCards';
import type { Product } from '../replies';
import type { SpecialState } from '../states';
import styles from './HomeSections.module.css';

const shown = 8;

/** The props of a shelf that shows the start of a list, and links to `route` if there is more. */
export const firstOf = <Item,>(all: Item[], route: string) => ({
  products: all.slice(0, shown),
  more: all.length > shown && route,
});

interface ShelfProps<Item> extends Priced {
  title: string;
  products: Item[];
  more: string | false;
  top?: (product: Item) => ReactNode;
}

/** A heading over a row of product cards. Renders nothing without products or a link. */
export function Shelf<Item extends Product>(props: ShelfProps<Item>) {
  const { title, products, more, top, ...priced } = props;
  if (products.length === 0 && !more) return null;
  return (
    <section className={styles.shelf}>
      <SectionHeading title={title} more={more} moreText="بیشتر" />
      <Strip itemWidth={150} height={200}>
        {products.map((product) => (
          <ProductCard key={product.id} {...priced} product={product} top={top?.(product)} />
        ))}
      </Strip>
    </section>
  );
}

export function Offers({ offers, ...priced }: Priced & { offers: SpecialState }) {
  // Deferred, so that the cards render in short slices instead of one long task.
  const reply = useDeferredValue(useController(offers.list).resData);
  if (!reply)
    return (
      <div className={styles.awaited}>
        <LoadStatus controller={offers.list} />
      </div>
    );
  return (
    <Shelf
      {...priced}
      title={priced.shop.specialTitle}
      {...firstOf(reply.specialProducts.special, 'this/special')}
      top={(offer) => <Countdown offer={offer} offers={offers} />}
    />
  );
}

/** The slides of a promotion; none while they load or if they fail. */
function usePromotion(slides: SlideshowState) {
  useSlides(slides);
  return useSubject(slides.subject).resData?.data ?? [];
}

export function Banner({ slides }: { slides: SlideshowState }) {
  return (
    <div className={styles.banner}>
      <KivSlideshow slides={usePromotion(slides)} height={160} />
    </div>
  );
}

/** Pictures only, framed like the product cards. */
export function Ads({ slides, dots }: { slides: SlideshowState; dots: boolean }) {
  const { carouselSlider, card } = useDesign();
  const { borderColor = 0, borderRadius = 0, borderWidth = 0, elevation = 0 } = card;
  const options = { ...carouselSlider, borderColor, borderRadius, borderWidth, elevation };
  const pictures = usePromotion(slides).map(({ image, link }) => ({ image, link }));
  return (
    <div className={styles.ads}>
      <KivSlideshow slides={pictures} height={120} options={options} dots={dots} />
    </div>
  );
}

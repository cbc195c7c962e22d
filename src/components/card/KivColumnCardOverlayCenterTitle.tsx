/*
 * Draws a title as an `h2` over a picture loaded with `eager`, using the design's `carouselSlider`
 * group in place of the `card` group; the centring comes from `KivOverlayCard`'s default for `at`.
 */
import { useDesign } from '@/core/design/DesignContext';
import { KivImageNetwork } from '../image/KivImage';
import { KivOverlayCard } from './KivOverlayCard';
import { KivText } from './KivText';

/** A page's header: its title centred on a wide picture. */
export function KivColumnCardOverlayCenterTitle({
  title,
  image,
}: {
  title: string;
  image: string;
}) {
  const { carouselSlider } = useDesign();
  return (
    <KivOverlayCard
      options={carouselSlider}
      image={<KivImageNetwork src={image} eager />}
      height={200}
    >
      <h2>
        <KivText look="title" lines={2}>
          {title}
        </KivText>
      </h2>
    </KivOverlayCard>
  );
}

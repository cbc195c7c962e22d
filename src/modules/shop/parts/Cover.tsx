import { KivOverlayCard } from '@/components/card/KivOverlayCard';
import { KivText } from '@/components/card/KivText';
import { KivImageNetwork } from '@/components/image/KivImage';
import { useDesign } from '@/core/design/DesignContext';

/** The picture at the top of a list, with the list's title over it. Nothing without a picture. */
export function Cover({ image, title }: { image?: string; title: string }) {
  const { carouselSlider } = useDesign();
  if (!image) return null;
  return (
    <KivOverlayCard
      options={carouselSlider}
      image={<KivImageNetwork src={image} eager />}
      height={200}
      at="bottom"
      padding={16}
    >
      <KivText look="title" lines={2}>
        {title}
      </KivText>
    </KivOverlayCard>
  );
}

import { useEffect } from 'react';
import { KivImageAssets } from '@/components/image/KivImage';
import { CarouselIndicator } from '@/components/slideshow/CarouselIndicator';
import { CarouselSlider } from '@/components/slideshow/CarouselSlider';
import { useCarousel } from '@/components/slideshow/useCarousel';
import { DesignContext } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { useLink } from '@/core/router/useLink';
import { preferences } from '@/core/storage/preferences';
import { settings } from '@/settings';
import { defaultDesign } from '@/skeletons/defaultDesign';
import styles from './IntroSliderPage.module.css';
import { slides } from './slides';

/** The introduction, shown on the first launch only. */
export default function IntroSliderPage() {
  return (
    <DesignContext value={defaultDesign}>
      <IntroSlides />
    </DesignContext>
  );
}

function IntroSlides() {
  const carousel = useCarousel();
  const link = useLink();
  useEffect(() => preferences.set('intro_slider', '1'), []);
  const isLast = carousel.index === slides.length - 1;
  const { panel, button } = defaultDesign;
  return (
    <main className={styles.page} style={designStyle(panel)}>
      <CarouselSlider carousel={carousel}>
        {slides.map(({ picture, title, body }) => (
          <section key={title} className={styles.slide}>
            <KivImageAssets src={picture} eager />
            <h2>{title}</h2>
            <p>{body}</p>
          </section>
        ))}
      </CarouselSlider>
      <footer className={styles.foot} style={designStyle(button)}>
        <div className={styles.dots}>
          <CarouselIndicator count={slides.length} index={carousel.index} />
        </div>
        <button type="button" className={styles.next} hidden={isLast} onClick={carousel.nextPage}>
          بعدی
        </button>
        <button
          type="button"
          className={isLast ? styles.next : styles.skip}
          onClick={() => link(settings.homePage, { pushReplacement: true })}
        >
          رد کردن
        </button>
      </footer>
    </main>
  );
}

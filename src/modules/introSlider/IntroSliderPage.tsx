/*
 * Shows the introduction slides with a button for the next one and a button that leaves for the
 * home page. The carousel holds the current index, from which the dots and both buttons are
 * derived. Showing the page is enough to record it in the preferences, whether or not the user
 * reaches the last slide.
 */
import { useEffect } from 'react';
import { KivImageAssets } from '@/components/image/KivImage';
import { CarouselIndicator } from '@/components/slideshow/CarouselIndicator';
import { CarouselSlider } from '@/components/slideshow/CarouselSlider';
import { useCarousel } from '@/components/slideshow/useCarousel';
import { DesignContext } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { onSurface } from '@/core/design/surface';
import { KivRouter } from '@/core/router/kivRouter';
import { useLink } from '@/core/router/useLink';
import { preferences } from '@/core/storage/preferences';
import { settings } from '@/settings';
import { defaultDesign } from '@/skeletons/defaultDesign';
import styles from './IntroSliderPage.module.css';
import { slides } from './slides';

/**
 * Computed once, when the module loads, and used both by the context and directly by IntroSlides.
 */
const design = onSurface(defaultDesign, 0xffffffff);

/** Introduces the app on its first launch. */
export default function IntroSliderPage() {
  // The slides are a component of their own because a hook sees a context value only when it's
  // called below the provider.
  return (
    <DesignContext value={design}>
      <IntroSlides />
    </DesignContext>
  );
}

function IntroSlides() {
  const carousel = useCarousel();
  const link = useLink();
  // Runs on mount. The home page is prepared while the user reads, since both ways out of the
  // slides lead there.
  useEffect(() => {
    preferences.set('intro_slider', '1');
    KivRouter.prepare([settings.homePage]);
  }, []);
  // With three slides this holds at index 2. The main button then leaves instead of advancing, and
  // the separate skip button is disabled.
  const isLast = carousel.index === slides.length - 1;
  // Replaces this page instead of stacking the home page on top of it.
  const skip = () => link(settings.homePage, { pushReplacement: true });
  const { panel, button } = design;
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
        <button type="button" className={styles.next} onClick={isLast ? skip : carousel.nextPage}>
          {isLast ? 'رد کردن' : 'بعدی'}
        </button>
        <button type="button" className={styles.skip} disabled={isLast} onClick={skip}>
          رد کردن
        </button>
      </footer>
    </main>
  );
}

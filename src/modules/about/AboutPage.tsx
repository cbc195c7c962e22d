/*
 * Lays out the about page of one module instance: a slideshow on top, then cards with the title
 * and subtitle, the links and the HTML body. The texts and links come with the instance, while the
 * slides have a controller of their own, found through the instance's id. The skeleton styles the
 * frame and is also read directly, for the look of the HTML card and the size of the icons.
 */
import { KivButtonCircle } from '@/components/button/KivButtonCircle';
import { KivCard } from '@/components/card/KivCard';
import { KivText } from '@/components/card/KivText';
import { KivHtmlView } from '@/components/html/KivHtmlView';
import { KivNamedIcon } from '@/components/image/KivNamedIcon';
import { PanelSlideshow } from '@/components/slideshow/PanelSlideshow';
import { slideshowState } from '@/core/api/panelSlideshow';
import type { PageProps } from '@/core/router/moduleTemplate';
import { routeOf } from '@/core/router/routeParse';
import { useLink } from '@/core/router/useLink';
import { perInstance } from '@/core/state/globalState';
import { Parent } from '@/skeletons/Parent';
import styles from './AboutPage.module.css';
import type { About, AboutLink } from './record';
import { default_AboutUs_structure3 as skeleton } from './skeletons';

const title = 'درباره ما';

/**
 * Defined outside the component, so that a render looks up the state of its instance instead of
 * building a new controller each time.
 */
const slidesOf = perInstance((about: About) =>
  slideshowState({ type: 'AboutUs', id: about.id }, { anyStatus: true }),
);

export default function AboutPage({ instance: about }: PageProps<About>) {
  return (
    <Parent skeleton={skeleton} title={title}>
      <PanelSlideshow controller={slidesOf(about)} height={220} captions={false} />
      <div className={styles.cards}>
        <KivCard>
          <KivText look="title" lines={1}>
            {title}
          </KivText>
          <KivText look="subtitle" lines={2}>
            {about.subtitle}
          </KivText>
        </KivCard>
        <KivCard>
          <Links links={about.links} />
        </KivCard>
        <KivCard>
          <KivHtmlView html={about.html} look={skeleton.design.card} />
        </KivCard>
      </div>
    </Parent>
  );
}

/**
 * The label serves as the React key too, so two links of one instance must not share a label. A
 * tap passes the address to the in-app router as the argument of a `web` route.
 */
function Links({ links }: { links: AboutLink[] }) {
  const link = useLink();
  return (
    <div className={styles.links}>
      {links.map(({ icon, label, url }) => (
        <KivButtonCircle key={label} label={label} onTap={() => link(routeOf('web', url))}>
          <KivNamedIcon name={icon} size={skeleton.design.button.iconSize} />
        </KivButtonCircle>
      ))}
    </div>
  );
}

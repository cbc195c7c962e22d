/*
 * Renders a section's title and, if `more` holds a route, a link button that opens it. The colours
 * come from the design unless the caller gives one for the link.
 */
import { faChevronLeft } from '@fortawesome/free-solid-svg-icons';
import { KivButton } from '@/components/button/KivButton';
import { KivText } from '@/components/card/KivText';
import { useDesign } from '@/core/design/DesignContext';
import type { Color } from '@/core/design/design';
import { useLink } from '@/core/router/useLink';
import styles from './SectionHeading.module.css';

interface SectionHeadingProps {
  title: string;
  /** The route to the whole section, when there is more than is shown. */
  more?: string | false;
  /**
   * Shown only together with `more`; an empty or false route hides the whole button.
   */
  moreText?: string;
  /** Defaults to the buttons' colour. */
  moreColor?: Color;
}

export function SectionHeading({ title, more, moreText, moreColor }: SectionHeadingProps) {
  const { main, button } = useDesign();
  // The link takes the colour that normally fills a button. `??` falls back only on null or
  // undefined, so a `moreColor` of 0 is kept.
  const textColor = moreColor ?? button.backgroundColor;
  const options = { ...button, backgroundColor: 0, textColor };
  const link = useLink();
  return (
    <div className={styles.heading}>
      <h2>
        <KivText look="title" options={main}>
          {title}
        </KivText>
      </h2>
      {more && (
        <KivButton look="link" options={options} icon={faChevronLeft} onTap={() => link(more)}>
          {moreText}
        </KivButton>
      )}
    </div>
  );
}

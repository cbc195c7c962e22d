/*
 * Renders a card of tappable rows, one per item in the order given, with a title, an optional
 * subtitle and a chevron. The rows hold no state: a tap goes straight to the item's own `onTap`.
 */
import { faChevronLeft } from '@fortawesome/free-solid-svg-icons';
import { useDesign } from '@/core/design/DesignContext';
import { InkWrapper } from '../card/InkWrapper';
import { KivCard } from '../card/KivCard';
import { KivText } from '../card/KivText';
import { KivIcon } from '../image/KivIcon';
import styles from './KivListWithIconTransparent.module.css';

export interface ListItemModel {
  /**
   * Also the row's React key, so it must be unique within the list.
   */
  title: string;
  subtitle?: string;
  onTap: () => void;
}

/** A short list of navigation rows, as on the profile page. */
export function KivListWithIconTransparent({ items }: { items: ListItemModel[] }) {
  // Only the border width of the design's list style is overridden.
  const { list } = useDesign();
  return (
    <KivCard options={{ ...list, borderWidth: 0 }} padding={0}>
      {items.map(({ title, subtitle, onTap }) => (
        <InkWrapper key={title} onTap={onTap} className={styles.row}>
          <span className={styles.texts}>
            <KivText look="title">{title}</KivText>
            <KivText>{subtitle}</KivText>
          </span>
          <KivIcon icon={faChevronLeft} size={14} />
        </InkWrapper>
      ))}
    </KivCard>
  );
}

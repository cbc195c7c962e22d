/*
 * Writes a post's category names in order, with a chevron before each but the first, so three
 * names get two.
 */
import { faChevronLeft } from '@fortawesome/free-solid-svg-icons';
import { KivText } from '@/components/card/KivText';
import { KivIcon } from '@/components/image/KivIcon';
import type { BlogPostRes } from '../replies';
import styles from './CategoryPath.module.css';

/** The categories that a post is in. */
export function CategoryPath({ post }: { post: BlogPostRes }) {
  // The name is the key, so the names within a post must differ.
  return (
    <ol className={styles.path}>
      {post.category.map((name, index) => (
        <li key={name}>
          {index > 0 && <KivIcon icon={faChevronLeft} size={10} />}
          <KivText>{name}</KivText>
        </li>
      ))}
    </ol>
  );
}

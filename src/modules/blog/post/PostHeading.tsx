import { faEye } from '@fortawesome/free-solid-svg-icons';
import { KivText } from '@/components/card/KivText';
import { KivIcon } from '@/components/image/KivIcon';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { farsiCount } from '@/core/text/digits';
import type { BlogPostRes } from '../replies';
import styles from './PostHeading.module.css';

export function PostTitle({ post }: { post: BlogPostRes }) {
  return (
    <h1 className={styles.title}>
      <KivText look="title">{post.title}</KivText>
    </h1>
  );
}

/** The view count. */
export function PostViews({ post }: { post: BlogPostRes }) {
  return (
    <span className={styles.views}>
      <KivIcon icon={faEye} />
      {farsiCount(post.views)}
      <span className={styles.hidden}>بازدید</span>
    </span>
  );
}

export function PostHeading({ post }: { post: BlogPostRes }) {
  const { main } = useDesign();
  return (
    <header className={styles.heading} style={designStyle(main)}>
      <PostTitle post={post} />
      <div className={styles.meta}>
        <KivText look="subtitle">{post.date}</KivText>
        <PostViews post={post} />
      </div>
    </header>
  );
}

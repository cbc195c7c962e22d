import { faEye } from '@fortawesome/free-solid-svg-icons';
import { KivText } from '@/components/card/KivText';
import { KivIcon } from '@/components/image/KivIcon';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { farsiCount } from '@/core/text/digits';
import type { BlogPost } from '../replies';
import styles from './PostHeading.module.css';

export function PostTitle({ post }: { post: BlogPost }) {
  return (
    <h1 className={styles.title}>
      <KivText look="title">{post.title}</KivText>
    </h1>
  );
}

/** How often the post was read. */
export function PostViews({ post }: { post: BlogPost }) {
  return (
    <span className={styles.views}>
      <KivIcon icon={faEye} />
      {farsiCount(post.views)}
      <span className={styles.hidden}>بازدید</span>
    </span>
  );
}

export function PostHeading({ post }: { post: BlogPost }) {
  const { main } = useDesign();
  return (
    <header className={styles.heading} style={designStyle(main)}>
      <PostTitle post={post} />
      <div className={styles.facts}>
        <KivText look="subtitle">{post.date}</KivText>
        <PostViews post={post} />
      </div>
    </header>
  );
}

/*
 * Holds the title, date and view count of a post as separate pieces, because PostArticle takes
 * just the first two and PostActionRow just the count. PostHeading joins all three in one header
 * in the main design.
 */
import { faEye } from '@fortawesome/free-solid-svg-icons';
import { KivText } from '@/components/card/KivText';
import { KivIcon } from '@/components/image/KivIcon';
import { useDesign, useTextColor } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { farsiNumbers } from '@/core/text/digits';
import type { BlogPostRes } from '../replies';
import styles from './PostHeading.module.css';

export function PostTitle({ post }: { post: BlogPostRes }) {
  return (
    <h1 className={styles.title}>
      <KivText look="title">{post.title}</KivText>
    </h1>
  );
}

export function PostDate({ post }: { post: BlogPostRes }) {
  const { main } = useDesign();
  return (
    <KivText look="highlight" options={main}>
      {post.date}
    </KivText>
  );
}

/** The view count, as large as its icon. */
export function PostViews({ post }: { post: BlogPostRes }) {
  const { main } = useDesign();
  // Dividing by 16 turns pixels into rem at the usual root size, so an iconSize of 24 gives 1.5rem
  // and grows with the root font size.
  const look = { color: useTextColor(main.iconColor), fontSize: `${main.iconSize / 16}rem` };
  return (
    <span className={styles.views} style={look}>
      <KivIcon icon={faEye} />
      {farsiNumbers(post.views)}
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
        <PostDate post={post} />
        <PostViews post={post} />
      </div>
    </header>
  );
}

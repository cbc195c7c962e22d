/*
 * Puts a post's parts in one column: heading, media, text, then sound, actions and comments. The
 * post may at first be a list's copy, so PostBody and PostMedia deal with missing content
 * themselves.
 */
import { Later } from '@/components/page/Later';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { CategoryPath } from './CategoryPath';
import { PostComments } from './Comments';
import { PostActionRow } from './PostActions';
import styles from './PostArticle.module.css';
import { PostBody } from './PostBody';
import { PostDate, PostTitle } from './PostHeading';
import { PostMedia, PostSound } from './PostMedia';
import type { PostViewProps } from './postView';

/** The post in one column, followed by its comments. */
export function PostArticle({ blog, post }: PostViewProps) {
  const { main } = useDesign();
  // PostMedia stands here twice with opposite places, so pictures and video get one spot each: a
  // header of "slider" puts the pictures at the head and the video below, and another value swaps
  // them.
  return (
    <article className={styles.article} style={designStyle(main)}>
      <header className={styles.inset}>
        <CategoryPath post={post} />
        <PostTitle post={post} />
        <PostDate post={post} />
      </header>
      <PostMedia blog={blog} post={post} place="head" wide />
      <Later>
        <div className={styles.inset}>
          <PostBody blog={blog} post={post} look={main} />
        </div>
      </Later>
      <Later until="idle">
        <PostSound blog={blog} post={post} />
        <PostMedia blog={blog} post={post} place="below" wide />
        <div className={styles.actions}>
          <PostActionRow blog={blog} post={post} />
        </div>
        <div className={styles.inset}>
          <PostComments blog={blog} post={post} />
        </div>
      </Later>
    </article>
  );
}

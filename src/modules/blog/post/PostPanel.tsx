/*
 * Lays out a post page as one column: the head media, then a panel with actions, headings, text,
 * sound and comments. The actions, category path, date and title render directly, while the text
 * and lower media share one Later and the sound and comments a second one that waits for "idle".
 * The same blog and post go to the children that need them, so the whole column shows one copy of
 * the post.
 */
import { KivPanel } from '@/components/card/KivCard';
import { Later } from '@/components/page/Later';
import { useDesign } from '@/core/design/DesignContext';
import { CategoryPath } from './CategoryPath';
import { PostComments, WriteCommentButton } from './Comments';
import { PostActionRow } from './PostActions';
import { PostBody } from './PostBody';
import { PostDate, PostTitle } from './PostHeading';
import { PostMedia, PostSound } from './PostMedia';
import styles from './PostPanel.module.css';
import type { PostViewProps } from './postView';

/** The post and its comments in one panel, which overlaps the bottom of the header media. */
export function PostPanel({ blog, post }: PostViewProps) {
  const { panel } = useDesign();
  // The zero comes after the spread, so it overrides the design's radius: a panel radius of 5
  // still gives square corners here, while PostBody gets the panel design unchanged.
  const flush = { margin: 0, look: { ...panel, borderRadius: 0 } };
  return (
    <article className={styles.post}>
      <PostMedia blog={blog} post={post} place="head" video={flush} wide />
      <KivPanel padding={12} className={styles.panel}>
        <PostActionRow blog={blog} post={post} />
        <CategoryPath post={post} />
        <PostDate post={post} />
        <PostTitle post={post} />
        <Later>
          <PostMedia blog={blog} post={post} place="below" />
          <PostBody blog={blog} post={post} look={panel} />
        </Later>
        <Later until="idle">
          <PostSound blog={blog} post={post} margin={0} />
          <hr className={styles.line} />
          <WriteCommentButton blog={blog} post={post} />
          <PostComments blog={blog} post={post} />
        </Later>
      </KivPanel>
    </article>
  );
}

/*
 * Lays out a post page with its head media and heading first, then the text and the comments as
 * two tabs, then the lower media and sound. Both tab bodies are built as elements up front and
 * handed to StaticTabs, which places them. The heading renders directly, the tabs wait in a Later,
 * and what follows them waits for "idle".
 */
import { KivPanel } from '@/components/card/KivCard';
import { Later } from '@/components/page/Later';
import { StaticTabs } from '@/components/tabs/StaticTabs';
import { useDesign } from '@/core/design/DesignContext';
import { PostComments, WriteCommentButton } from './Comments';
import { PostBody } from './PostBody';
import { PostHeading } from './PostHeading';
import { PostMedia, PostSound } from './PostMedia';
import styles from './PostTabs.module.css';
import type { PostViewProps } from './postView';

/** The text and the comments as two tabs, each a panel with its own scrolling. */
export function PostTabs({ blog, post }: PostViewProps) {
  const { panel } = useDesign();
  // The text has a Later of its own inside the one around the tabs, so it passes two of them
  // before it renders.
  const text = (
    <KivPanel padding={20} className={styles.panel}>
      <div className={styles.text}>
        <Later>
          <PostBody blog={blog} post={post} look={panel} />
        </Later>
      </div>
    </KivPanel>
  );
  // The comments have no Later of their own; the one around the tabs is all that holds them back.
  const comments = (
    <KivPanel padding={0} className={styles.panel}>
      <div className={styles.write}>
        <WriteCommentButton blog={blog} post={post} />
      </div>
      <div className={styles.comments}>
        <PostComments blog={blog} post={post} />
      </div>
    </KivPanel>
  );
  return (
    <article>
      <PostMedia blog={blog} post={post} place="head" />
      <PostHeading post={post} />
      <Later>
        <div className={styles.tabs}>
          <StaticTabs
            look="buttons"
            tabs={[
              { title: blog.texts.textTab, body: text },
              { title: 'نظرات', body: comments },
            ]}
          />
        </div>
      </Later>
      <Later until="idle">
        <PostMedia blog={blog} post={post} place="below" />
        <PostSound blog={blog} post={post} />
      </Later>
    </article>
  );
}

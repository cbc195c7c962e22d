import { faPencil } from '@fortawesome/free-solid-svg-icons';
import { KivButtonCircle } from '@/components/button/KivButtonCircle';
import { KivText } from '@/components/card/KivText';
import { Later } from '@/components/page/Later';
import { useDesign } from '@/core/design/DesignContext';
import { designStyle } from '@/core/design/designStyle';
import { CategoryPath } from './CategoryPath';
import { PostComments, useWritePostComment } from './Comments';
import { PostActions } from './PostActions';
import styles from './PostArticle.module.css';
import { PostBody } from './PostBody';
import { PostTitle, PostViews } from './PostHeading';
import { PostMedia, PostSound } from './PostMedia';
import type { PostViewProps } from './postView';

/** The post in one column, followed by its comments. */
export function PostArticle({ blog, post }: PostViewProps) {
  const { main, fab } = useDesign();
  const write = useWritePostComment({ blog, post });
  return (
    <article className={styles.article} style={designStyle(main)}>
      <header className={styles.inset}>
        <CategoryPath post={post} />
        <PostTitle post={post} />
        <KivText look="subtitle">{post.date}</KivText>
      </header>
      <PostMedia blog={blog} post={post} place="head" wide />
      <Later>
        <div className={styles.inset}>
          <PostBody blog={blog} post={post} look={main} />
        </div>
        <PostSound blog={blog} post={post} />
        <PostMedia blog={blog} post={post} place="below" wide />
        <div className={styles.actions}>
          <PostViews post={post} />
          <PostActions blog={blog} post={post} />
        </div>
        <div className={styles.inset}>
          <PostComments blog={blog} post={post} />
        </div>
        <div className={styles.pencil}>
          <KivButtonCircle
            options={fab}
            label={blog.texts.writeComment}
            icon={faPencil}
            onTap={write}
          />
        </div>
      </Later>
    </article>
  );
}

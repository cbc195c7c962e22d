import { KivButton } from '@/components/button/KivButton';
import { KivText } from '@/components/card/KivText';
import { Strip } from '@/components/list/Strip';
import { useDesign } from '@/core/design/DesignContext';
import { cssColor } from '@/core/design/designStyle';
import { useLink } from '@/core/router/useLink';
import type { Blog } from '../record';
import type { BlogPostRes } from '../replies';
import { PostColumn } from './PostCards';
import styles from './TopBand.module.css';

/** The top posts on a tinted band, followed by a link to their page. */
export function TopBand({ blog, posts }: { blog: Blog; posts: BlogPostRes[] }) {
  const { main } = useDesign();
  const link = useLink();
  if (posts.length === 0) return null;
  return (
    <section className={styles.band} style={{ '--accent': cssColor(main.accentColor) } as object}>
      <h2>
        <KivText look="title" options={main}>
          {blog.texts.topPosts}
        </KivText>
      </h2>
      <Strip height={200} itemWidth={260}>
        {posts.map((post) => (
          <PostColumn key={post.id} post={post} imageHeight={100} lines={1} />
        ))}
        <KivButton onTap={() => link('this/topic')}>{blog.texts.more}</KivButton>
      </Strip>
    </section>
  );
}

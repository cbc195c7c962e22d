/*
 * Shows the posts it is given in a strip on a coloured band that ends with a link to the top
 * posts' page. Cutting the list is up to the caller; if it is empty, the link goes along with the
 * band.
 */
import { KivText } from '@/components/card/KivText';
import { MoreButton } from '@/components/list/MoreButton';
import { Strip } from '@/components/list/Strip';
import { useDesign } from '@/core/design/DesignContext';
import { cssColor } from '@/core/design/designStyle';
import type { Blog } from '../record';
import type { BlogPostRes } from '../replies';
import { PostColumn } from './PostCards';
import styles from './TopBand.module.css';

/** The top posts on a tinted band, followed by a link to their page. */
export function TopBand({ blog, posts }: { blog: Blog; posts: BlogPostRes[] }) {
  const { main, panel } = useDesign();
  if (posts.length === 0) return null;
  // The mask keeps the lower three bytes and thins the top one: 0xff2196f3 becomes 0x332196f3. Its
  // highest bit is clear, so the signed result of & can't be negative.
  const tint = cssColor(main.accentColor & 0x33ffffff);
  return (
    <section className={styles.band} style={{ background: tint }}>
      <h2>
        <KivText look="title" options={{ ...main, titleFontSize: panel.titleFontSize }}>
          {blog.texts.topPosts}
        </KivText>
      </h2>
      <Strip height={200} itemWidth={260}>
        {posts.map((post) => (
          <PostColumn key={post.id} post={post} imageHeight={100} lines={1} />
        ))}
        <MoreButton route="this/topic" inverted>
          {blog.texts.more}
        </MoreButton>
      </Strip>
    </section>
  );
}

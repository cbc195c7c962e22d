/*
 * Shows the blog's slides from its slideshow state. The box has the media height from the start,
 * so what follows doesn't jump when the slides arrive.
 */
import { KivSlideshow } from '@/components/slideshow/KivSlideshow';
import { StateStatusBuilder } from '@/components/status/StateStatusBuilder';
import type { Blog } from '../record';
import { blogState } from '../states';
import styles from './BlogSlideshow.module.css';

export function BlogSlideshow({ blog }: { blog: Blog }) {
  return (
    <div className={styles.slideshow} style={{ minBlockSize: blog.mediaHeight }}>
      <StateStatusBuilder controller={blogState.slideshow(blog)}>
        {({ data }) => <KivSlideshow slides={data} height={blog.mediaHeight} />}
      </StateStatusBuilder>
    </div>
  );
}

/*
 * Picks the home page's component by the blog's layouts.home; a new layout needs its key in the
 * table as well as in the Blog type.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import type { Blog } from '../record';
import { HomeList } from './HomeList';
import { HomeMosaic } from './HomeMosaic';
import { HomeStrips } from './HomeStrips';

const layouts = { strips: HomeStrips, list: HomeList, mosaic: HomeMosaic };

export default function HomePage({ instance: blog }: PageProps<Blog>) {
  const Layout = layouts[blog.layouts.home];
  return <Layout blog={blog} />;
}

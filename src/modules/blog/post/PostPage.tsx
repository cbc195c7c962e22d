import { Later } from '@/components/page/Later';
import { useController } from '@/core/page/useController';
import type { PageProps } from '@/core/router/moduleTemplate';
import { PageStatus } from '@/features/page/PageStatus';
import { MenuButton, Parent } from '@/skeletons/Parent';
import type { Blog } from '../record';
import type { BlogPostRes } from '../replies';
import { PostState } from '../states';
import { WriteCommentFab } from './Comments';
import { PostActions } from './PostActions';
import { PostArticle } from './PostArticle';
import { PostPanel } from './PostPanel';
import { PostTabs } from './PostTabs';

const layouts = { tabs: PostTabs, article: PostArticle, panel: PostPanel };

export default function PostPage({ instance: blog, args: [id = ''], handed }: PageProps<Blog>) {
  const state = PostState(blog, id);
  const { resData } = useController(state);
  const post = resData?.post ?? (handed as BlogPostRes | undefined);
  const View = layouts[blog.layouts.post];
  return (
    <Parent
      skeleton={blog.skeletons.post}
      actions={
        post && View === PostTabs ? (
          <Later until="idle">
            <PostActions blog={blog} post={post} />
          </Later>
        ) : (
          <MenuButton />
        )
      }
      floatingButton={post && View === PostArticle && <WriteCommentFab blog={blog} post={post} />}
      onRefresh={() => state.getWithCurrentState()}
    >
      {post ? <View blog={blog} post={post} /> : <PageStatus state={state} />}
    </Parent>
  );
}

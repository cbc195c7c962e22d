/*
 * Shows one post in the blog's layout, if possible before its own reply is there. A post handed
 * over by the link fills the page at first and the reply replaces it; without one, PageStatus
 * stands in until the reply comes.
 */
import type { ComponentType } from 'react';
import { RetryLine } from '@/components/status/RetryLine';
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
import type { PostPageProps, PostViewProps } from './postView';

/**
 * Actions gets the id and no post, since it is there before a post is; View and FloatingButton
 * wait for one.
 */
interface PostLayout {
  View: ComponentType<PostViewProps>;
  /** In the app bar, from the page's first frame. */
  Actions: ComponentType<PostPageProps>;
  FloatingButton?: ComponentType<PostViewProps>;
}

const layouts: Record<Blog['layouts']['post'], PostLayout> = {
  tabs: { View: PostTabs, Actions: PostActions },
  article: { View: PostArticle, Actions: MenuButton, FloatingButton: WriteCommentFab },
  panel: { View: PostPanel, Actions: MenuButton },
};

export default function PostPage({ instance: blog, args: [id = ''], handed }: PageProps<Blog>) {
  const state = PostState(blog, id);
  const { resData, status } = useController(state);
  // The reply wins as soon as it is there, because the handed copy may lack the text or the
  // pictures.
  const post = resData?.post ?? (handed as BlogPostRes | undefined);
  const { View, Actions, FloatingButton } = layouts[blog.layouts.post];
  // A failed load gets the retry line only above a handed post; without a post, PageStatus shows
  // the error.
  return (
    <Parent
      skeleton={blog.skeletons.post}
      actions={<Actions blog={blog} id={id} />}
      floatingButton={post && FloatingButton && <FloatingButton blog={blog} post={post} />}
      onRefresh={() => state.getWithCurrentState()}
    >
      {post && !resData && status === 'error' && (
        <RetryLine onRetry={() => void state.getWithLoading()}>مطلب کامل بارگذاری نشد.</RetryLine>
      )}
      {post ? <View blog={blog} post={post} /> : <PageStatus state={state} />}
    </Parent>
  );
}

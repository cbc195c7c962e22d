/*
 * Lets a signed-in user comment on a post and shows a sign-in prompt otherwise. RequireLogin
 * chooses between the two, and AddCommentPage gets the post's id, its route and a callback that
 * asks the post's controller for new comments.
 */
import type { PageProps } from '@/core/router/moduleTemplate';
import { routeOf } from '@/core/router/routeParse';
import { AddCommentPage } from '@/features/comments/AddCommentPage';
import { RequireLogin } from '@/features/signIn/RequireLogin';
import { SignInPrompt } from '@/features/signIn/SignInPrompt';
import { Parent } from '@/skeletons/Parent';
import type { Blog } from './record';
import { PostState, panelModule } from './states';

/** Writes a comment on a post. Once it is stored, the next of the post's comments are fetched. */
export default function CommentPage({ instance: blog, args: [post = ''] }: PageProps<Blog>) {
  // Spread into both the prompt and the form, so the skeleton and title stay the same when the
  // user signs in.
  const frame = {
    skeleton: blog.skeletons.comment,
    title: blog.texts.writeComment,
  };
  const prompt = (
    <Parent {...frame}>
      <SignInPrompt message={blog.texts.signInToComment} />
    </Parent>
  );
  return (
    <RequireLogin prompt={prompt}>
      <AddCommentPage
        {...frame}
        module={panelModule(blog)}
        itemId={post}
        itemRoute={routeOf('this', 'post', post)}
        commentLabel="دیدگاه"
        sendButton={blog.layouts.comment}
        sendOptions={blog.layouts.comment === 'foot' ? frame.skeleton.design.fab : undefined}
        loadNew={() => void PostState(blog, post).getNewEnd()}
      />
    </RequireLogin>
  );
}

/*
 * Lets a signed-in user write a comment on a post and offers others the login. WriteComment passes
 * the form's values and the user's id to addComment, then closes the page, reports success and
 * loads the post's new comments. The layout decides whether the send button sits in the bar or at
 * the foot.
 */
import { useId, useState } from 'react';
import { KivButton } from '@/components/button/KivButton';
import { KivText } from '@/components/card/KivText';
import { Form } from '@/components/form/Form';
import { showSnackBar } from '@/components/status/showSnackBar';
import { useDesign } from '@/core/design/DesignContext';
import { pageStack } from '@/core/router/kivRouter';
import type { PageProps } from '@/core/router/moduleTemplate';
import { useLink } from '@/core/router/useLink';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { useSubject } from '@/core/state/subject';
import { MenuButton, Parent } from '@/skeletons/Parent';
import type { Blog } from '../record';
import { blogState } from '../states';
import { addComment } from './addComment';
import styles from './CommentPage.module.css';
import { commentFields } from './commentFields';

/** Writes a comment on a post. Once it is stored, the page closes and the post shows it. */
export default function CommentPage({ instance: blog, args: [post = ''] }: PageProps<Blog>) {
  // Subscribes to the user, so the form replaces the prompt as soon as someone signs in.
  const { isLogin } = useSubject(LoginRegisterModule.currentAppUser);
  if (isLogin) return <WriteComment blog={blog} post={post} />;
  return (
    <Parent
      skeleton={blog.skeletons.comment}
      title={blog.texts.writeComment}
      actions={<MenuButton />}
    >
      <SignInFirst message={blog.texts.signInToComment} />
    </Parent>
  );
}

function SignInFirst({ message }: { message: string }) {
  const link = useLink();
  const { main } = useDesign();
  return (
    <div className={styles.signIn}>
      <KivText look="title" options={main}>
        {message}
      </KivText>
      <KivButton onTap={() => link(LoginRegisterModule.loginPath)}>ورود</KivButton>
    </div>
  );
}

function WriteComment({ blog, post }: { blog: Blog; post: string }) {
  // Ties the button to the form by id. In the bar it stands outside the form element and could not
  // submit it otherwise.
  const form = useId();
  const [sending, setSending] = useState(false);
  const { fullname, userId } = useSubject(LoginRegisterModule.currentAppUser);
  const { writeComment } = blog.texts;
  const inBar = blog.layouts.comment === 'bar';

  const send = async (values: { name: string; comment: string }) => {
    // Remembered before the wait, to tell afterwards whether this page is still on top.
    const page = pageStack.top;
    setSending(true);
    const stored = await addComment(blog, post, { ...values, userId });
    // Reset before the result is checked, so the button is usable again after a failure too.
    setSending(false);
    // Leaves the page open, so the user can send the same text again.
    if (!stored) return showSnackBar('خطا! لطفا دوباره تلاش کنید');
    // Whoever went on meanwhile stays there.
    if (pageStack.top === page) pageStack.pop();
    showSnackBar('نظر شما با موفقیت ثبت شد');
    // Runs even if the user has moved on, so the post's state still gets the comment.
    await blogState.post(blog, post).getNewEnd();
  };

  const { button, fab } = blog.skeletons.comment.design;
  const sendButton = (
    <KivButton
      type="submit"
      form={form}
      look={inBar ? 'link' : 'raised'}
      options={inBar ? button : fab}
      wide={!inBar}
      busy={sending}
    >
      {writeComment}
    </KivButton>
  );
  return (
    <Parent
      skeleton={blog.skeletons.comment}
      title={writeComment}
      actions={inBar ? sendButton : <MenuButton />}
    >
      <div className={styles.page}>
        <Form id={form} fields={commentFields(fullname)} onSubmit={send} />
        {!inBar && <div className={styles.foot}>{sendButton}</div>}
      </div>
    </Parent>
  );
}

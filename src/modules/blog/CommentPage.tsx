import { KivButton } from '@/components/button/KivButton';
import { KivText } from '@/components/card/KivText';
import { useDesign } from '@/core/design/DesignContext';
import type { PageProps } from '@/core/router/moduleTemplate';
import { routeOf } from '@/core/router/routeParse';
import { useLink } from '@/core/router/useLink';
import { LoginRegisterModule } from '@/core/session/loginRegister';
import { useSubject } from '@/core/state/subject';
import { AddCommentPage } from '@/features/comments/AddCommentPage';
import { MenuButton, Parent } from '@/skeletons/Parent';
import styles from './CommentPage.module.css';
import type { Blog } from './record';
import { blogState, panelModule } from './states';

/** Writes a comment on a post. Once it is stored, the post's comments are reloaded. */
export default function CommentPage({ instance: blog, args: [post = ''] }: PageProps<Blog>) {
  const { isLogin } = useSubject(LoginRegisterModule.currentAppUser);
  const frame = {
    skeleton: blog.skeletons.comment,
    title: blog.texts.writeComment,
    actions: <MenuButton />,
  };
  if (!isLogin) {
    return (
      <Parent {...frame}>
        <SignInFirst message={blog.texts.signInToComment} />
      </Parent>
    );
  }
  return (
    <AddCommentPage
      {...frame}
      module={panelModule(blog)}
      itemId={post}
      itemRoute={routeOf('this', 'post', post)}
      commentLabel="دیدگاه"
      sendButton={blog.layouts.comment}
      sendOptions={blog.layouts.comment === 'foot' ? frame.skeleton.design.fab : undefined}
      onStored={() => void blogState.post(blog, post).getNewEnd()}
    />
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

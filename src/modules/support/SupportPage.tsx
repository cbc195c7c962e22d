import { useUser } from '@/core/session/user';
import { SignInPrompt } from '@/features/signIn/SignInPrompt';
import { Parent, type ParentProps } from '@/skeletons/Parent';
import { theme_13 } from '@/skeletons/themes/theme_13';

/** The frame of the support pages. Signed out, it shows only the sign-in prompt and sends nothing. */
export function SupportPage(page: Omit<ParentProps, 'skeleton'>) {
  const { isLogin, userId } = useUser();
  if (isLogin) return <Parent key={userId} skeleton={theme_13} {...page} />;
  return (
    <Parent skeleton={theme_13} title={page.title}>
      <SignInPrompt message="باید ابتدا لاگین کنید" button="ورود به صفحه لاگین" />
    </Parent>
  );
}

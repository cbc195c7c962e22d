import { Fragment, type ReactNode } from 'react';
import { useUser } from '@/core/session/user';

interface RequireLoginProps {
  /** Shown while nobody is signed in, usually a `SignInPrompt`. */
  prompt: ReactNode;
  children: ReactNode;
}

/** Renders its children for a signed-in user only, and remounts them for the next one. */
export function RequireLogin({ prompt, children }: RequireLoginProps) {
  const { isLogin, userId } = useUser();
  return isLogin ? <Fragment key={userId}>{children}</Fragment> : prompt;
}

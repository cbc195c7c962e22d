/*
 * Stands in for content that needs a login, with a picture, the caller's message and a button. The
 * result of `signIn` is ignored, because `RequireLogin` follows the user state by itself and swaps
 * the prompt for its children once somebody is signed in.
 */
import { KivButton } from '@/components/button/KivButton';
import { KivText } from '@/components/card/KivText';
import { KivImageAssets } from '@/components/image/KivImage';
import { useDesign } from '@/core/design/DesignContext';
import { signIn } from './detour';
import styles from './SignInPrompt.module.css';

interface SignInPromptProps {
  message: string;
  button?: string;
}

/** Replaces content that needs a login. Its button opens the login, which returns here. */
export function SignInPrompt({ message, button = 'ورود' }: SignInPromptProps) {
  const { main, errorIndicator } = useDesign();
  return (
    <div className={styles.prompt}>
      <KivImageAssets src={errorIndicator.image} width={128} height={96} />
      <KivText look="title" options={main}>
        {message}
      </KivText>
      <KivButton onTap={() => void signIn()}>{button}</KivButton>
    </div>
  );
}

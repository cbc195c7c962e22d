/*
 * Asks a signed-out user to log in before seeing past purchases.
 */
import { SignInPrompt } from '@/features/signIn/SignInPrompt';

export const signInFirst = 'جهت مشاهده ی سوابق خرید خود، لازم است ابتدا لاگین کنید';

export const PurchasesPrompt = () => (
  <SignInPrompt message={signInFirst} button="رفتن به صفحه ورود" />
);

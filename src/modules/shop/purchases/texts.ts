/**
 * Tells visitors that their purchase history needs a sign-in first.
 */
export const signInFirst = 'جهت مشاهده ی سوابق خرید خود، لازم است ابتدا لاگین کنید';

/** `encodeURIComponent` that doesn't throw on half an emoji, as left by a truncated title. */
export const encodeUriPart = (text: string): string =>
  encodeURIComponent(text.replace(/\p{Surrogate}/gu, '\uFFFD'));

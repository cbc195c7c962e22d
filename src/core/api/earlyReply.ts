declare global {
  interface Window {
    /** What the HTML has asked the panel for, before the scripts came. */
    earlyReply?: { url: string; reply: Promise<Response> };
  }
}

/** Gives it once: whoever asks again wants news. */
export function takeEarlyReply(url: string): Promise<Response> | undefined {
  const early = window.earlyReply;
  if (early?.url !== url) return undefined;
  delete window.earlyReply;
  return early.reply;
}

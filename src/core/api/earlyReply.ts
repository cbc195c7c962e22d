declare global {
  interface Window {
    /** The request that src/boot/early.ts sent while the start script was loading. */
    earlyReply?: { url: string; reply: Promise<Response> };
  }
}

/** The early reply is used once; a refresh must reach the server. */
export function takeEarlyReply(url: string): Promise<Response> | undefined {
  const early = window.earlyReply;
  if (early?.url !== url) return undefined;
  delete window.earlyReply;
  return early.reply;
}

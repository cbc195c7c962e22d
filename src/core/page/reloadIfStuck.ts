/**
 * Reloads the app at its current address if what has failed to load can't be loaded without that.
 * Call it when the user tries again. Without a connection it does nothing.
 */
export async function reloadIfStuck(failure: unknown): Promise<void> {
  try {
    const reply = await fetch(location.pathname, { cache: 'no-store' });
    if (!reply.ok) return;
    if (isOutdated(await reply.text()) || (await isRemembered(failure))) location.reload();
  } catch (error) {
    console.warn("Can't check whether to reload:", error);
  }
}

/** The server has a newer release, so the chunks of the running one are gone. */
function isOutdated(html: string): boolean {
  // The start script's hashed name changes whenever any chunk does.
  const script = document.querySelector('script[type=module][src]')?.getAttribute('src');
  return Boolean(script) && !html.includes(`"${script}"`);
}

/** Chromium up to 149, at least, never requests a chunk again that has failed once. */
async function isRemembered(failure: unknown): Promise<boolean> {
  const [, chunk] = /imported module: (\S+)/.exec(String(failure)) ?? [];
  if (!chunk) return false;
  return import(/* @vite-ignore */ chunk).then(
    () => false,
    () => true,
  );
}

/**
 * Reloads the app at its current address if the server has a newer release, since the chunks of
 * the running one are gone then. Without a connection it does nothing.
 */
export async function reloadIfOutdated(): Promise<void> {
  // The start script's hashed name changes whenever any chunk does.
  const script = document.querySelector('script[type=module][src]')?.getAttribute('src');
  try {
    const reply = await fetch(location.pathname, { cache: 'no-store' });
    if (script && reply.ok && !(await reply.text()).includes(`"${script}"`)) location.reload();
  } catch (error) {
    console.warn("Can't check for a new release:", error);
  }
}

/** `npm start`: runs the dev server and the sample panel. */
import { createServer } from 'vite';
import { sampleUser } from '../panel/content/accounts.ts';
import { type Panel, startPanel } from '../panel/server.ts';
import { readSettings } from './settings.ts';

const settings = readSettings('development');

/** The sample panel starts only for a localhost URL; any other URL is a real panel. */
async function startLocalPanel(): Promise<Panel | undefined> {
  const { hostname, port } = new URL(settings.VITE_PANEL_URL ?? '');
  if (hostname !== 'localhost') return;
  return startPanel({ port: Number(port) }).catch((error: NodeJS.ErrnoException) => {
    // Only a busy port is recovered from; another error ends the start. Port 0 lets the system
    // pick a free one.
    if (error.code !== 'EADDRINUSE') throw error;
    console.log(`Port ${port} is in use: the panel takes another one.`);
    return startPanel({ port: 0 });
  });
}

const panel = await startLocalPanel();
if (panel) process.env.VITE_PANEL_URL = panel.url;

const hasScreen =
  process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
const app = await createServer({ server: { open: Boolean(hasScreen && process.stdout.isTTY) } });
await app.listen();

console.log(`\n  Panel:   ${panel?.url ?? settings.VITE_PANEL_URL}`);
if (panel) console.log(`  Login:   ${sampleUser.username} / ${sampleUser.password}`);
console.log('  The app:');
app.printUrls();

async function stop(): Promise<void> {
  // For a real panel there is nothing to stop, and Promise.all accepts the undefined.
  await Promise.all([app.close(), panel?.stop()]);
  process.exit();
}
// Registered once, so a second Ctrl+C while the servers are closing isn't handled here again.
process.once('SIGINT', stop);
process.once('SIGTERM', stop);

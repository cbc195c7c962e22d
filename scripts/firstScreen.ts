import { posix } from 'node:path';
import { createServer, type Plugin, type Rolldown } from 'vite';

/** Writes the home page into index.html, and its styles: the first paint waits for nothing else. */
export function firstScreen(): Plugin {
  let mode: string;
  return {
    name: 'first-screen',
    apply: 'build',
    configResolved: (config) => {
      mode = config.mode;
    },
    generateBundle: {
      order: 'post',
      async handler(_, bundle) {
        const page = bundle['index.html'];
        if (page?.type !== 'asset') return;
        const { screen, earlyRequest } = await readFirstScreen(mode);
        const early = this.emitFile({ type: 'asset', name: 'early.js', source: earlyRequest });
        page.source = withStyles(String(page.source), bundle)
          .replace('<script', `<script async src="./${this.getFileName(early)}"></script>$&`)
          .replace('<div id="app"></div>', () => screen);
      },
    },
  };
}

function withStyles(html: string, bundle: Rolldown.OutputBundle): string {
  return html.replace(/<link rel="stylesheet"[^>]*href="\.\/([^"]*)"/, (link, name) => {
    const sheet = bundle[name];
    const styles = sheet?.type === 'asset' ? withAddresses(String(sheet.source)) : '';
    // Later parts of the app look for the link before they load the sheet: it stays, unused.
    return `<style>${styles}</style>${link} disabled`;
  });
}

async function readFirstScreen(mode: string): Promise<{ screen: string; earlyRequest: string }> {
  const server = await createServer({
    mode,
    appType: 'custom',
    logLevel: 'warn',
    define: { 'import.meta.env.BASE_URL': '"./"' },
    optimizeDeps: { noDiscovery: true },
    server: { middlewareMode: true, ws: false, watch: null },
  });
  try {
    const source = await server.ssrLoadModule('/src/firstScreen.tsx');
    return { screen: await source.drawFirstScreen(), earlyRequest: source.earlyRequest };
  } finally {
    await server.close();
  }
}

/** The sheet names its files as seen from its own folder. */
const withAddresses = (sheet: string): string =>
  sheet.replace(/url\((\.[^)]*)\)/g, (_, file) => `url(${posix.join('assets', file)})`);

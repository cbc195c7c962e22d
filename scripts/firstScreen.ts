import { posix } from 'node:path';
import { createServer, type Plugin } from 'vite';

/** Writes the home page into index.html, and its styles: the first paint waits for nothing else. */
export function firstScreen(): Plugin {
  let mode: string;
  return {
    name: 'first-screen',
    apply: 'build',
    configResolved: (config) => {
      mode = config.mode;
    },
    transformIndexHtml: {
      order: 'post',
      handler: async (html, { bundle = {} }) => {
        const place = '<div id="app"></div>';
        if (!html.includes(place)) return html;
        const screen = await drawFirstScreen(mode);
        const withScreen = html.replace(place, () => screen);
        return withScreen.replace(/<link rel="stylesheet"[^>]*href="\.\/([^"]*)"/, (link, name) => {
          const sheet = bundle[name];
          const styles = sheet?.type === 'asset' ? withAddresses(String(sheet.source)) : '';
          // Later parts of the app look for the link before they load the sheet: it stays, unused.
          return `<style>${styles}</style>${link} disabled`;
        });
      },
    },
  };
}

async function drawFirstScreen(mode: string): Promise<string> {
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
    return await source.drawFirstScreen();
  } finally {
    await server.close();
  }
}

/** The sheet names its files as seen from its own folder. */
const withAddresses = (sheet: string): string =>
  sheet.replace(/url\((\.[^)]*)\)/g, (_, file) => `url(${posix.join('assets', file)})`);

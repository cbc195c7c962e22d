import { createHash } from 'node:crypto';
import { posix } from 'node:path';
import { build, createServer, type Plugin, type ResolvedConfig, type Rolldown } from 'vite';
import type * as FirstScreen from '../src/firstScreen.tsx';

/** Completes index.html: the prerendered home page, its styles, the boot scripts and the policy. */
export function firstScreen(): Plugin {
  let config: ResolvedConfig;
  return {
    name: 'first-screen',
    apply: 'build',
    configResolved: (resolved) => {
      config = resolved;
    },
    generateBundle: {
      order: 'post',
      async handler(_, bundle) {
        const page = bundle['index.html'];
        if (page?.type !== 'asset') return;
        const { screen, slide, homeSlidesUrl } = await readFirstScreen(config.mode);
        const inline = await compile('src/boot/inline.ts', config);
        const source = await compile('src/boot/early.ts', config, {
          HOME_SLIDES_URL: JSON.stringify(homeSlidesUrl),
          SLIDE_MARKUP: JSON.stringify(slide),
        });
        const early = this.getFileName(this.emitFile({ type: 'asset', name: 'early.js', source }));
        page.source = withStyles(String(page.source), bundle)
          .replace('<script', `${policyFor(inline)}<script async src="./${early}"></script>$&`)
          .replace(emptyApp, () => `<div id="app"><script>${inline}</script>${screen}</div>`);
      },
    },
  };
}

const emptyApp = '<div id="app"></div>';

/**
 * Restricts only what can run: the panel's pictures, media and frames may come from anywhere.
 * The phone's bridge is unaffected, since a policy in a <meta> covers only what follows it. The
 * bridge is added before the document starts or, in older web views, right after "<head>".
 */
function policyFor(inlineScript: string): string {
  const hash = createHash('sha256').update(inlineScript).digest('base64');
  const policy = `script-src 'self' 'sha256-${hash}'; object-src 'none'; base-uri 'none'`;
  return `<meta http-equiv="Content-Security-Policy" content="${policy}">`;
}

/** Bundles a boot script on its own, so that it runs without waiting for any chunk. */
async function compile(entry: string, app: ResolvedConfig, constants = {}): Promise<string> {
  const [{ output }] = (await build({
    configFile: false,
    root: app.root,
    logLevel: 'warn',
    resolve: { alias: app.resolve.alias },
    define: { ...app.define, ...constants },
    build: { write: false, lib: { entry, formats: ['iife'], name: 'boot' } },
  })) as [Rolldown.RolldownOutput];
  return output[0].code.trim();
}

function withStyles(html: string, bundle: Rolldown.OutputBundle): string {
  return html.replace(/<link rel="stylesheet"[^>]*href="\.\/([^"]*)"/g, (link, name) => {
    const sheet = bundle[name];
    const styles = sheet?.type === 'asset' ? rebaseUrls(String(sheet.source)) : '';
    // The link stays, disabled: without it, Vite would fetch the sheet again for later chunks.
    return `<style>${styles}</style>${link} disabled`;
  });
}

async function readFirstScreen(mode: string) {
  const server = await createServer({
    mode,
    appType: 'custom',
    logLevel: 'warn',
    define: { 'import.meta.env.BASE_URL': '"./"' },
    optimizeDeps: { noDiscovery: true },
    server: { middlewareMode: true, ws: false, watch: null },
  });
  try {
    const module = await server.ssrLoadModule('/src/firstScreen.tsx');
    const { renderFirstScreen, renderSlide, homeSlidesUrl } = module as typeof FirstScreen;
    return { screen: await renderFirstScreen(), slide: await renderSlide(), homeSlidesUrl };
  } finally {
    await server.close();
  }
}

/** Rewrites the sheet's URLs, which are relative to its own folder, for use in index.html. */
const rebaseUrls = (sheet: string): string =>
  sheet.replace(/url\("?(\.[^")]*)"?\)/g, (_, file) => `url(${posix.join('assets', file)})`);

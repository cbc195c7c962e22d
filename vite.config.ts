import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { firstScreen } from './scripts/firstScreen.ts';
import { readSettings } from './scripts/settings.ts';

export default defineConfig(({ mode }) => ({
  plugins: [react(), firstScreen()],
  resolve: { alias: { '@': fileURLToPath(new URL('src', import.meta.url)) } },
  define: Object.fromEntries(
    Object.entries(readSettings(mode)).map(([name, value]) => [
      `import.meta.env.${name}`,
      JSON.stringify(value),
    ]),
  ),
  // Relative URLs, so that the packed app finds its files wherever they are installed.
  base: './',
  build: { target: 'es2022', modulePreload: { polyfill: false } },
}));

import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig, type Rolldown } from 'vite';
import { firstScreen } from './scripts/firstScreen.ts';
import { readSettings } from './scripts/settings.ts';

/**
 * Left alone, the bundler makes a file for each combination of pages that share a module, and one
 * page needs up to 80 files. Each costs a request and, on a slow phone, several milliseconds.
 */
const chunkGroups: Rolldown.CodeSplittingGroup[] = [
  { name: 'index', tags: ['$initial'] },
  { name: 'shared', test: /src[\\/](core|components|features)[\\/]/, minShareCount: 6 },
];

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
  build: {
    target: 'es2022',
    modulePreload: { polyfill: false },
    rolldownOptions: { output: { codeSplitting: { groups: chunkGroups } } },
  },
}));

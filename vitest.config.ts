import { playwright } from '@vitest/browser-playwright';
import { defineConfig, mergeConfig } from 'vitest/config';
import { transfers } from './panel/testing/transfers.ts';
import { findChromium } from './scripts/chromium.ts';
import viteConfig from './vite.config.ts';

const launchOptions = { executablePath: findChromium() };

/** unit: rules and logic. browser: components in Chromium. e2e: the built app. */
export default defineConfig((env) =>
  mergeConfig(viteConfig(env), {
    test: {
      projects: [
        {
          extends: true,
          test: {
            name: 'unit',
            environment: 'happy-dom',
            include: ['{src,panel,scripts}/**/*.test.{ts,tsx}'],
            exclude: ['**/*.browser.test.*'],
            // Generating every blog's content is slow on a busy machine.
            testTimeout: 30_000,
          },
        },
        {
          extends: true,
          plugins: [transfers()],
          // With a stale cache Vite finds a new import in mid-run and reloads, which fails tests.
          optimizeDeps: { force: true },
          test: {
            name: 'browser',
            sequence: { groupOrder: 1 },
            include: ['src/**/*.browser.test.{ts,tsx}'],
            // Lazy loading and animations are slow on a busy machine.
            expect: { poll: { timeout: 5_000 } },
            browser: {
              enabled: true,
              headless: true,
              screenshotFailures: false,
              provider: playwright({ launchOptions }),
              instances: [{ browser: 'chromium', viewport: { width: 390, height: 844 } }],
            },
          },
        },
        {
          extends: true,
          test: {
            name: 'e2e',
            environment: 'node',
            globalSetup: 'e2e/server.ts',
            include: ['e2e/**/*.test.ts'],
            // Runs last and with few workers, because each test file starts a browser.
            sequence: { groupOrder: 2 },
            maxWorkers: 2,
            testTimeout: 120_000,
            hookTimeout: 120_000,
            expect: { poll: { timeout: 10_000 } },
          },
        },
      ],
    },
  }),
);

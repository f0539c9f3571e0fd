import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { BROWSER_FLAGS, findBrowser } from './tools/browser.js';

const chromium = findBrowser();

export default defineConfig({
  test: {
    silent: 'passed-only',
    projects: [
      {
        test: {
          name: 'pieces',
          include: ['{src,art/kit}/**/*.test.ts'],
          isolate: false, // each begins with a new world, and reading the game's scripts anew costs most of the time
          setupFiles: 'test/fresh.ts',
          restoreMocks: true,
          testTimeout: 30_000,
        },
      },
      {
        test: {
          name: 'whole',
          include: ['{art,tools,test}/**/*.test.ts'],
          exclude: ['art/kit/**', 'test/browser/**', '**/node_modules/**'],
          testTimeout: 30_000,
        },
      },
      {
        optimizeDeps: { include: ['pixi.js'] }, // or Vite finds it half-way and loads the page again
        test: {
          name: 'browser',
          include: ['test/browser/**/*.test.ts'],
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            instances: [{ browser: 'chromium', viewport: { width: 750, height: 1334 } }],
            provider: playwright({ launchOptions: { executablePath: chromium ?? '', args: BROWSER_FLAGS } }),
          },
        },
      },
    ],
  },
});

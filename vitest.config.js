import './tools/with-npm.js';
import { readFileSync } from 'node:fs';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { anyFolder } from './tools/any-folder.js';
import { BROWSER_FLAGS, findBrowser } from './tools/browser.js';
import { crewSize } from './tools/crew-size.js';

const chromium = findBrowser();

/** What a kept module depends on besides its source: what `#…` stands for; and what a glob finds, so such a one is not kept. */
const keptModules = {
  name: 'kept-modules',
  configureVitest({ experimental_defineCacheKeyGenerator: define }) {
    const manifest = readFileSync('package.json', 'utf8');
    define(({ sourceCode }) => !sourceCode.includes('import.meta.glob') && manifest);
  },
};

export default defineConfig({
  plugins: [anyFolder, keptModules],
  test: {
    setupFiles: ['test/switches.ts'],
    silent: 'passed-only',
    maxWorkers: Math.max(1, crewSize - 1), // and Vitest itself
    experimental: { fsModuleCache: true },
    projects: [
      {
        extends: true,
        test: {
          name: 'pieces',
          include: ['{src,art/kit}/**/*.test.ts'],
          isolate: false, // each begins with a new world, and reading the game's scripts anew costs most of the time
          setupFiles: ['test/setup.ts'],
          restoreMocks: true,
          testTimeout: 120_000, // on a busy machine
        },
      },
      {
        extends: true,
        test: {
          name: 'whole',
          include: ['{art,tools,test}/**/*.test.ts'],
          exclude: ['art/kit/**', 'test/browser/**', '**/node_modules/**'],
          testTimeout: 120_000,
        },
      },
      {
        extends: true,
        optimizeDeps: { include: ['pixi.js', 'pixi.js/unsafe-eval'] }, // or Vite finds it half-way and loads the page again
        test: {
          name: 'browser',
          include: ['test/browser/**/*.test.ts'],
          expect: { poll: { timeout: 5000 } }, // beside all other tests a frame takes long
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

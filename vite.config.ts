import { defineConfig } from 'vite';
import bundles from './art/build/plugin.ts';

export default defineConfig({
  base: './', // the built site works in any folder of any web server
  plugins: [bundles()],
  build: { target: 'es2022', assetsInlineLimit: 0, chunkSizeWarningLimit: 800 },
  optimizeDeps: { include: ['pixi.js'] },
});

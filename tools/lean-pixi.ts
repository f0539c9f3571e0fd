import type { Plugin } from 'vite';

/** What PixiJS would fetch for a page or a worker (accessibility, DOM, events, filters), and its own way to load sheets. */
const EXTENSIONS = /pixi\.js\/lib\/(environment-\w+\/\w+All|spritesheet\/init)\.mjs$/;

/** Leaves them out of a build. The display never asks for them, and what only they need would come along. */
export default function leanPixi(): Plugin {
  return { name: 'lean-pixi', apply: 'build', enforce: 'pre', load: { filter: { id: EXTENSIONS }, handler: () => '' } };
}

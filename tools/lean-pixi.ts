import type { Plugin } from 'vite';

/** What PixiJS would fetch for a page or a worker (accessibility, DOM, events, filters), and its own way to load sheets. */
const EXTENSIONS = [/browserAll\.mjs$/, /webworkerAll\.mjs$/, /spritesheet\/init\.mjs$/];

/** Leaves them out of a build. The display never asks for them, and what only they need would come along. */
export default function leanPixi(): Plugin {
  return {
    name: 'lean-pixi',
    apply: 'build',
    enforce: 'pre',
    load: { filter: { id: EXTENSIONS }, handler: () => '' },
    renderStart() {
      const files = [...this.getModuleIds()];
      const gone = EXTENSIONS.filter((name) => !files.some((file) => name.test(file)));
      if (gone.length) this.error(`nothing in PixiJS matches ${gone.join(' or ')} any more, and the build has grown`);
    },
  };
}

/** The game plays in browsers from 2021 on, Chromium 88 and iOS 15.0: they know all of ES2021, and little of what came later. */
import { relative } from 'node:path';
import type { Plugin } from 'vite';

/**
 * What the type check cannot see in a library or behind an `any`: later methods, as far as a word tells them from names of our
 * own, and looking back in a regular expression, for which Safari refuses the whole file.
 */
const NEWER =
  /\.at\(-|\b(?:findLast(?:Index)?|to(?:Reversed|Sorted|Spliced)|hasOwn|groupBy|fromAsync|withResolvers|structuredClone|randomUUID)\(|\(\?<[=!]/;

/** Translates a build's code to that, and fails where it can't. What tests build in beside the game may be as new as it likes. */
export default function oldPhones(target = 'es2021'): Plugin {
  let root = '';
  return {
    name: 'old-phones',
    apply: 'build',
    config: () => ({ build: { target } }),
    configResolved(config) {
      root = config.root;
    },
    onLog(_, { code, message }) {
      if (code === 'TOLERATED_TRANSFORM') this.error(message);
    },
    generateBundle(_, output) {
      const faults = Object.values(output).flatMap((file) =>
        Object.entries(file.type === 'chunk' ? file.modules : {}).flatMap(([id, { code }]) => {
          const path = relative(root, id);
          const newer = /^(?!tools|test)/.test(path) && NEWER.exec(code ?? '');
          return newer ? `${path}: ${newer[0]}` : [];
        }),
      );
      if (faults.length) this.error(`phones of 2021 do not know this yet:\n  ${faults.join('\n  ')}`);
    },
  };
}

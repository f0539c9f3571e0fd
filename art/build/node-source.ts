import type { BundleSource } from '#engine';
import { type Contents, collect } from './collect.ts';
import { undrawn } from './file.ts';
import { checkLevel } from './level.ts';
import { soundsOf, timedJson } from './sounds.ts';
import { loadSource } from './sources.ts';

/**
 * Bundles for a game that plays in Node: straight from their sources, with true sizes and lengths and without a pixel drawn.
 * `game.reset({ assets: new Assets(nodeSource()) })`; who wants to know what else their sources say is `told`.
 */
export const nodeSource = (told?: (contents: Contents) => void): BundleSource => ({
  open: async (name) => {
    const source = await loadSource(name);
    checkLevel(name, source);
    const contents = collect(name, source);
    told?.(contents);
    const sounds = await soundsOf(contents);
    return { ...undrawn(contents), sounds, json: timedJson(contents, sounds) };
  },
});

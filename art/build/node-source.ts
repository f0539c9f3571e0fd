import type { BundleSource } from '#engine';
import { collect } from './collect.ts';
import { undrawn } from './file.ts';
import { soundsOf, timedJson } from './sounds.ts';
import { loadSource } from './sources.ts';

/**
 * Bundles for a game that plays in Node: straight from their sources, with true sizes and lengths and without a pixel drawn.
 * `game.reset({ assets: new Assets(nodeSource()) })`
 */
export const nodeSource = (): BundleSource => ({
  open: async (name) => {
    const contents = collect(name, await loadSource(name));
    const sounds = await soundsOf(contents);
    return { ...undrawn(contents), sounds, json: timedJson(contents, sounds) };
  },
});

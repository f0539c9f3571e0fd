import { nodeSource } from '#art/build/node-source.ts';
import { Assets, game, instantiate, type Node } from '#engine';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';

export const FRAME = 1 / 58;
/** Lets time pass. */
export function run(seconds: number): void {
  for (let i = 0; i < Math.round(seconds / FRAME); i++) game.step(FRAME);
}

/** A new game in which the bundles are what the build makes of the levels, only undrawn. */
export function realGame(): void {
  game.reset({ assets: new Assets(nodeSource()) });
}
/** Puts a level on the screen, as the game does. */
export async function enter(id: number): Promise<Node> {
  if (!(await ResourcesMag.instance.audoLoadImage(id - 1))) throw new Error(`level ${id} does not load`);
  const prefab = ResourcesMag.instance.imageData[`level${id}prefab/level`];
  const root = instantiate(prefab as NonNullable<typeof prefab>);
  return game.world.root.addChild(root).setPosition(375, 667);
}

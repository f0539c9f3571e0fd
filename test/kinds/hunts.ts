/** Texts with wrong characters. */
import { game, instantiate, type Node, type Prefab } from '#engine';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import type { Hunt } from '#script/view/kinds/TypoHunt/Hunt.ts';
import { type Played, play, run } from '../playing.ts';

/** The first node of that name, however deep. */
export const part = ({ node }: Hunt, name: string): Node => node.subtree().find((n) => n.name === name) as Node;

/** A hunt of the game that is changed before it begins. */
export async function playChanged<L extends Hunt>(id: number, change: (level: L) => void): Promise<Played<L>> {
  const played = await play<L>(id);
  played.level.node.destroy();
  const root = instantiate(ResourcesMag.instance.imageData[`level${id}prefab/level`] as Prefab);
  const level = root.components[0] as L;
  change(level);
  game.world.root.addChild(root).setPosition(375, 667);
  run(0.1);
  return { ...played, level };
}

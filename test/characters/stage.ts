import { vi } from 'vitest';
import { nodeSource } from '#art/build/node-source.ts';
import { Assets, game, instantiate, type Node, type Vec2 } from '#engine';
import { EventCenter } from '#script/control/event/EventCenter.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import type { LevelGameBase } from '#script/view/LevelGameBase.ts';

const FRAME = 1 / 58;
/** Lets time pass. */
export function run(seconds: number): void {
  for (let i = 0; i < Math.round(seconds / FRAME); i++) game.step(FRAME);
}

/** A level as it is played, only undrawn and silent; and the names of the sounds and popups that come. */
export async function play<T extends LevelGameBase>(id: number): Promise<{ level: T; heard: string[] }> {
  game.reset({ assets: new Assets(nodeSource()) });
  EventCenter.clean();
  const heard: string[] = [];
  const hear = (path: string): void => void heard.push(path.replace(/.*\//, ''));
  vi.spyOn(MySoundMag.instance, 'playSound').mockImplementation(hear);
  vi.spyOn(PopupMag.instance, 'open').mockImplementation(hear);
  if (!(await ResourcesMag.instance.audoLoadImage(id - 1))) throw new Error(`level ${id} does not load`);
  const prefab = ResourcesMag.instance.imageData[`level${id}prefab/level`];
  const root = game.world.root.addChild(instantiate(prefab as NonNullable<typeof prefab>)).setPosition(375, 667);
  run(0.1);
  return { level: root.components[0] as T, heard };
}

/** A finger comes down on a place of a node, goes along the others and is lifted. */
export function touch(node: Node, at: Vec2 = { x: 0, y: 0 }, ...way: Vec2[]): void {
  let place = node.toWorld(at);
  game.world.touches.down(place.x, place.y);
  for (place of way) {
    game.world.touches.move(place.x, place.y);
    game.step(FRAME);
  }
  game.world.touches.up(place.x, place.y);
}

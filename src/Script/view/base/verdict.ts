/** Right or wrong: what levels with questions say to an answer. */
import { fadeTo, game, instantiate, type Node, remove, scaleTo, wait } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';

/** The seconds that it takes to read what was wrong. */
export const LEGIBLE = 3;

/** A chime or a buzz. */
export function soundVerdict(right: boolean): void {
  MySoundMag.instance.playSound(right ? 'level13/成功' : 'level25/cuowu', GameResourcesPath.res1);
}

/** The teacher's tick or cross, large over the level. It comes after `delay` seconds, goes `from` its first size to 1.5, holds, and is gone. Gives the seconds until then. */
export function showVerdict(
  level: Node,
  right: boolean,
  { x = 0, y = 0, from = 1, grow = 0.5, delay = 0, hold = 0 } = {},
): number {
  const seconds = delay + 0.1 + grow + hold;
  const name = `prefab/levelAni/${right ? 'findRight' : 'findWrong'}`;
  const prefab = game.assets.get(GameResourcesPath.gamebase)?.prefab(name);
  if (!prefab) return seconds;
  const mark = level.addChild(instantiate(prefab)).setPosition(x, y).setScale(from);
  mark.opacity = 0;
  mark.run(wait(delay), fadeTo(0.1, 255), scaleTo(grow, 1.5), wait(hold), remove());
  return seconds;
}

import { vi } from 'vitest';
import { game, type Vec2 } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import type { DebtLevel } from '#script/view/DebtLevel/DebtLevel.ts';
import type { FindPicture } from '#script/view/FindPicture/FindPicture.ts';
import { enter, FRAME, realGame, run } from '../playing.ts';

export { run };

/** A level as it is played, only undrawn and silent; and what is heard, and how it ends. */
export async function play<L extends FindPicture = DebtLevel>(id: number): Promise<{ level: L; heard: string[] }> {
  realGame();
  const heard: string[] = [];
  game.events.on(GameEventName.GAME_RESET_DEL, () => void heard.push('restart'));
  vi.spyOn(MySoundMag.instance, 'playSound').mockImplementation((path) => void heard.push(path.replace(/.*\//, '')));
  vi.spyOn(PopupMag.instance, 'open').mockImplementation((path) => void heard.push(path));
  const root = await enter(id);
  run(0.2);
  return { level: root.components[0] as L, heard };
}

const placeOf = (level: FindPicture, target: string | Vec2): Vec2 => {
  if (typeof target !== 'string') return target;
  const { x, y, width, height } = level.part(target).worldBox();
  return { x: x + width / 2, y: y + height / 2 };
};
/** A finger takes a part along these places and lets go over the last; without any it is a tap. */
export function touch(level: FindPicture, part: string | Vec2, ...way: (string | Vec2)[]): void {
  const { touches } = game.world;
  let at = placeOf(level, part);
  touches.down(at.x, at.y);
  for (const next of way) {
    at = placeOf(level, next);
    touches.move(at.x, at.y);
    game.step(FRAME);
  }
  touches.up(at.x, at.y);
  game.step(FRAME);
}

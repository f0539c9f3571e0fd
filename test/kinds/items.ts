/** Scenes with things that say by their names how they are used. */
import { game } from '#engine';
import type { PrefixItemScene } from '#script/view/kinds/PrefixItemScene/PrefixItemScene.ts';
import { run, touch, untilUnlocked } from '../playing.ts';

/** Brings a part to the middle of the screen, as far as the scene goes. */
function face(level: PrefixItemScene, part: string): void {
  level.viewport.pan(375 - level.part(part).toWorld().x, 0);
}
/** Taps things by what their names say after "点击", one after another. */
export function press(level: PrefixItemScene, ...keys: string[]): void {
  for (const key of keys) {
    untilUnlocked();
    face(level, `点击${key}`);
    touch(level, `点击${key}`);
  }
}
/** Drags an item onto a target, however the scene moves meanwhile, and waits. */
export function carry(level: PrefixItemScene, item: string, target: string, seconds = 1.2): void {
  const { touches } = game.world;
  untilUnlocked();
  face(level, item);
  let at = level.part(item).toWorld();
  touches.down(at.x, at.y);
  face(level, target);
  for (let i = 0; i < 5; i++) {
    at = level.part(target).toWorld();
    touches.move(at.x + (i % 2), at.y);
    run(0.02);
  }
  touches.up(at.x, at.y);
  run(seconds);
}

/** Adventures with a bag: what is in it, and how it is used. */
import type { BagAdventure } from '#script/view/kinds/Adventure/BagAdventure.ts';
import { run, touch, untilUnlocked } from '../playing.ts';

/** Uses a thing of the bag, however it got there, and waits. */
export function use(level: BagAdventure, thing: string, on: string, seconds: number): void {
  level.bag.hold(thing);
  untilUnlocked();
  touch(level, level.wuping.child(thing), on);
  run(seconds);
}
export const held = ({ bag }: BagAdventure): string[] => bag.things.map(({ name }) => name);

/** Things that are tried on people: how they are used, and how such a level is lost. */
import { expect } from 'vitest';
import type { Vec2 } from '#engine';
import type { PropDragScene } from '#script/view/kinds/PropDrag/PropDragScene.ts';
import { play, run, touch } from '../playing.ts';

/** A thing of the strip or the scene is taken to a part or a place on the screen; without any it is tapped. */
export const give = (level: PropDragScene, thing: string, ...way: readonly (string | Vec2)[]): void =>
  touch(level, level.props.find(thing) ?? thing, ...way);

/** Steps such as "锤子>马桶" (a drag) and "马桶" (a tap), with so many seconds before each. */
export function use(level: PropDragScene, steps: string, pause = 6): void {
  for (const step of steps.split(' ')) {
    const [thing = '', ...way] = step.split('>');
    run(pause);
    give(level, thing, ...way);
  }
}

/** These steps lose the level so many seconds after the last, and not earlier. */
export async function expectLost(id: number, steps: string, after: number, about = 0.2): Promise<void> {
  const { level, events } = await play<PropDragScene>(id);
  use(level, steps);
  run(after - about);
  expect(level.gameFail.active).toBe(false);
  run(2 * about);
  expect([level.gameFail.active, events]).toEqual([true, []]);
}

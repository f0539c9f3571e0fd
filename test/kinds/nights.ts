/** Nights with rules. */
import { expect } from 'vitest';
import type { Node, Vec2 } from '#engine';
import { answers } from '#script/view/kinds/RuleHorror/walk.ts';
import type { StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { finger, type Played, run, touch } from '../playing.ts';
import { expectAfter, until } from '../waiting.ts';
import { dared } from './stories.ts';

/** Closes a page, and touches nothing else. */
export const TOP: Vec2 = { x: 375, y: 40 };

/** Waits until a part answers. */
export function awaited(level: StoryScene, path: string): Node {
  const isIt = (node: Node): boolean =>
    `/${node.parent?.name}/${node.name}`.endsWith(`/${path}`) && node.shown && answers(node);
  let found: Node | undefined;
  until(() => !level.busy && !!(found = level.node.subtree().find(isIt)));
  return found as Node;
}
/** Taps parts as their turn comes, and closes the pages that they open. */
export function tapInTurn(level: StoryScene, ...paths: readonly string[]): void {
  for (const path of paths) {
    const node = awaited(level, path);
    run(0.6); // the view comes to rest
    touch(level, node);
    if (!level.alertTX?.active) continue;
    run(0.3);
    finger(TOP);
  }
}

/** A night of the game, after these safe taps. */
export async function night(id: number, ...safe: readonly string[]): Promise<Played<StoryScene>> {
  const story = await dared<StoryScene>(id, 0);
  tapInTurn(story.level, ...safe);
  return story;
}
/** A tap there ends the night after so many seconds, and somebody is heard eating or not. */
export function expectTrap(story: Played<StoryScene>, trap: string, seconds: number, eaten: boolean): void {
  tapInTurn(story.level, trap);
  story.log.length = 0;
  expectAfter(story, seconds, 'restart');
  expect(story.log.includes('咀嚼声')).toBe(eaten);
}

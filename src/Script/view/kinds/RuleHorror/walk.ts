import type { Node } from '#engine';
import type { Player } from '#workbench';
import { RuleHorror } from './RuleHorror.ts';

/** Does it answer a tap or a press? */
export const answers = (node: Node): boolean => node.listens('touchend') || node.listens('touchstart');

/** Waits until a part answers, and taps it; before that takes a picture, if it is given a name. */
export async function answer(p: Player, part: string, shot?: string): Promise<void> {
  const story = p.level.need(RuleHorror);
  await p.waitFor(() => !story.busy && p.sees(part) && answers(p.find(part)));
  await p.wait(0.4);
  if (shot) await p.shot(shot);
  await p.tap(part);
}

/** Opens a page by its thing in the scene, and closes it. */
export async function read(p: Player, part: string, shot?: string): Promise<void> {
  await answer(p, part, shot);
  await p.wait(0.5);
  await p.shot('page');
  await p.tap('alertTX/bg');
}

import type { Player } from '#workbench';
import { RuleHorror } from './RuleHorror.ts';

/** Waits until a part answers, and taps it; before that takes a picture, if it is given a name. */
export async function answer(p: Player, part: string, shot?: string): Promise<void> {
  const story = p.level.need(RuleHorror);
  await p.waitFor(() => !story.busy && p.sees(part) && p.find(part).listens('touchend'));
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

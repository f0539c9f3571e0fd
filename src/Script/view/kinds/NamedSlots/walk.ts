/** For the walkthroughs of pictures to label. */
import type { Player } from '#workbench';

/** Drags a word to its place, or to that of another. */
export const place = (p: Player, word: string, slot = word): Promise<void> =>
  p.drag(p.beside(`answerFather/${word}`, 0, 0), `questFather/${slot}`);

/** Takes the first word to the place of the second, then each to its own. */
export async function placeAll(p: Player, words: readonly string[]): Promise<void> {
  await p.wait(0.6);
  await place(p, words[0] as string, words[1]);
  await p.shot('wrong');
  for (const word of words) await place(p, word);
  await p.wait(0.5);
  await p.shot('all');
}

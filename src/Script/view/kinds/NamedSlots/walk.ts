/** For the walkthroughs of pictures to label. */
import type { Player } from '#workbench';

/** Drags a word to its place, or to that of another. */
export const place = (p: Player, word: string, slot = word): Promise<void> =>
  p.drag(p.beside(`answerFather/${word}`, 0, 0), `questFather/${slot}`);

/** For the walkthroughs of poems. */
import type { Player } from '#workbench';

/** Puts a phrase where it belongs, or where another one does. */
export const fill = (p: Player, words: string, place = words): Promise<void> =>
  p.drag(`Bottom/${words}/${words}`, `空${place}`);

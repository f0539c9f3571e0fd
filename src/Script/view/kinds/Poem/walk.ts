/** For the walkthroughs of poems. */
import type { Player } from '#workbench';
import { labelOf, stickerOf } from './PoemSlot.ts';

/** Puts a phrase where it belongs, or where another one does. */
export async function fill(p: Player, words: string, place = words): Promise<void> {
  const free = () => p.find('Bottom').children.find((tile) => stickerOf(tile).active && labelOf(tile).text === words);
  await p.waitFor(() => free() !== undefined);
  await p.drag(stickerOf(free()!), `空${place}`);
}

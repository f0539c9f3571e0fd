/** For the walkthroughs of poems. */
import type { Player } from '#workbench';
import { labelOf, PoemSlot, stickerOf } from './PoemSlot.ts';

/** Puts a phrase where it belongs, or where another one does; from the tray, or from where it stands in the poem. */
export async function fill(p: Player, words: string, place = words): Promise<void> {
  await p.waitFor(`空${place}`);
  const taken = p
    .find('lineList')
    .all(PoemSlot)
    .find((slot) => slot.words === words);
  if (taken?.data === place) return;
  if (taken) await p.tap(taken.node);
  const tile = p.find('Bottom').children.find((tile) => labelOf(tile).text === words);
  if (!tile) throw new Error(`"${words}" is not in the tray`);
  await p.drag(stickerOf(tile), `空${place}`);
}

/** For the walkthroughs of poems. */
import type { Player } from '#workbench';
import { labelOf, PoemSlot, stickerOf } from './PoemSlot.ts';
import type { Poem } from './PoemSlotData.ts';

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

/** Tries each decoy in the slot of the same number, then puts the poem right and hands it in. */
export async function recite(p: Player, { slots, decoys }: Poem): Promise<void> {
  const places = Object.keys(slots);
  await p.wait(1.4);
  for (const [i, decoy] of decoys.entries()) await fill(p, decoy, places[i]);
  await p.wait(0.4);
  await p.shot('nonsense');
  for (const phrase of places) await fill(p, phrase);
  await p.wait(0.4);
  await p.shot('poem');
  await p.tap('交卷');
  await p.wait(0.8);
  await p.shot('marked');
}

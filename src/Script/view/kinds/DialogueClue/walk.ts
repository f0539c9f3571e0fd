import type { Player } from '#workbench';
import { DialogueClueLevel } from './DialogueClueLevel.ts';
import type { ClueSet } from './tables.ts';

/** Waits until nobody speaks. */
export const heardOut = (p: Player): Promise<void> => p.waitFor(() => !p.level.need(DialogueClueLevel).locked);

/** Finds all clues of a set in that scene, and takes a picture after the third. */
export async function findAll(p: Player, scene: number, { clues, within }: ClueSet): Promise<void> {
  for (const [i, clue] of Object.keys(clues).entries()) {
    await heardOut(p);
    await p.tap([`scene${scene}`, within, clue].filter(Boolean).join('/'));
    await p.wait(0.3);
    if (i === 2) await p.shot(`clues${scene}${within ?? ''}`);
  }
}

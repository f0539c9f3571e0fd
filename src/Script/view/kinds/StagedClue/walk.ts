import type { Player } from '#workbench';

/** Finds these clues, and looks at the close-ups that they have. */
export async function findClues(p: Player, ...clues: string[]): Promise<void> {
  for (const clue of clues) {
    await p.tap(`${clue}X`);
    await p.wait(0.7);
    if (!p.sees(`${clue}特写`)) continue;
    await p.shot(clue);
    await p.tap(`${clue}特写`);
    await p.wait(1.2);
  }
}

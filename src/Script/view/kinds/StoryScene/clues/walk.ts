import type { Player } from '#workbench';
import type { Chapter } from './ClueStory.ts';

/** Taps every clue of that chapter, and closes the pages that open. */
export async function findClues(p: Player, { clues, twins }: Chapter, number: number): Promise<void> {
  for (const clue of Object.keys(clues)) {
    await p.tap(`scene${number}/${twins?.[clue]?.[0] ?? clue}X`);
    if (!p.sees('alertTX')) continue;
    await p.wait(1.3);
    await p.shot(clue);
    await p.tap('alertTX/bg');
    await p.wait(0.3);
  }
  await p.wait(0.8);
  await p.shot(`found${number}`);
}

/** Plays a story through in which every chapter has names to place and clues to find. */
export async function tellStory(p: Player, story: readonly Chapter[]): Promise<void> {
  for (const [i, chapter] of story.entries()) {
    await p.waitFor(() => p.sees(`scene${i + 1}`) && p.sees('roleProp') && !p.sees('hei'));
    await p.shot(`names${i + 1}`);
    for (const role of chapter.roles ?? []) await p.drag(`roleProp/${role}`, `scene${i + 1}/${role}`);
    await p.wait(0.5);
    await p.shot(`named${i + 1}`);
    await findClues(p, chapter, i + 1);
  }
}

import type { Player } from '#workbench';

/** Draws a finger over the characters of each word. Each stands only once in the grid. */
export async function spell(p: Player, ...words: string[]): Promise<void> {
  for (const word of words) {
    const [first = '', ...others] = [...word].map((character) => `layout/${character}`);
    await p.drag(first, ...others);
  }
}

/** Spells all words in turn, with a picture after every second one. */
export async function spellAll(p: Player, words: readonly string[]): Promise<void> {
  for (const [i, word] of words.entries()) {
    await spell(p, word);
    await p.wait(0.4);
    if (i % 2) await p.shot(word);
  }
}

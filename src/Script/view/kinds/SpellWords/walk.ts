import type { Player } from '#workbench';

/** Draws a finger over the characters of each word. Each stands only once in the grid. */
export async function spell(p: Player, ...words: string[]): Promise<void> {
  for (const word of words) {
    const [first = '', ...others] = [...word].map((character) => `layout/${character}`);
    await p.drag(first, ...others);
  }
}

/** A board of words, some of whose characters lie on blocks. */
export interface WordBlocks {
  /** What is said at the beginning. */
  greeting: string;
  /** The words, and what is said when one is complete. On the board they run to the right or down. */
  answer: Readonly<Record<string, string>>;
  /** The characters, row by row. */
  board: readonly string[];
  /** In the same places the number of the block that each lies on; "." for those that are printed on the board. */
  blocks: readonly string[];
}

/** Where each character of a word stands on the board, by row and column. */
export function placesOf({ board }: WordBlocks, word: string): (readonly [row: number, column: number])[] {
  for (let row = 0; row < board.length; row++)
    for (let column = 0; column < (board[row]?.length ?? 0); column++)
      for (const [down, right] of [[0, 1], [1, 0]] as const) {
        const places = [...word].map((_, i) => [row + i * down, column + i * right] as const);
        if (places.every(([y, x], i) => board[y]?.[x] === word[i])) return places;
      } // biome-ignore format: ways
  return [];
}

/** The data file of a board of words, some of whose characters lie on blocks. */
export interface BlockFile {
  /**
   * Row by row: the character, the number of its word, its place there and, unless it is printed on the board, the number of its
   * block: "松_1_2", "武_1_1_3". '' is a place without a character.
   */
  gameArray: readonly (readonly string[])[];
  /** Seconds that the end waits when this word is the last; one where nothing is said. */
  SoundTime?: Readonly<Record<string, number>>;
}

/** The data file of a board that stands ready in its prefab. */
export interface AnswerFile {
  answer: readonly string[];
  /** The names of each word's places, in its order. */
  AnswerArr: Readonly<Record<string, readonly string[]>>;
  /** Seconds that the end waits when this word is the last; three where nothing is said. */
  SoundTime?: Readonly<Record<string, number>>;
}

/** A character of a `gameArray`. Rows and columns count from 1; a printed one lies on block -1. */
export interface GridChar {
  ziStr: string;
  nameId: number;
  inNameIndex: number;
  xIndex: number;
  yIndex: number;
  answerId: number;
}

/** The characters of a file, in reading order. */
export const charactersOf = ({ gameArray }: BlockFile): GridChar[] =>
  gameArray.flatMap((row, y) =>
    row.flatMap((entry, x) => {
      const [ziStr, ...numbers] = entry.split('_');
      const [nameId = 0, inNameIndex = 0, answerId = -1] = numbers.map(Number);
      return ziStr ? [{ ziStr, nameId, inNameIndex, xIndex: x + 1, yIndex: y + 1, answerId }] : [];
    }),
  );

/** The characters of each word or of each block, by their numbers. */
export const groupedBy = (characters: readonly GridChar[], key: 'nameId' | 'answerId'): GridChar[][] =>
  [...new Set(characters.map((character) => character[key]))]
    .filter((number) => number > 0)
    .sort((a, b) => a - b)
    .map((number) => characters.filter((character) => character[key] === number));

/** What a place on the board is called, and that of a character. */
export const placeName = (row: number, column: number): string => `${row}_${column}`;
export const placeOf = ({ xIndex, yIndex }: GridChar): string => placeName(yIndex, xIndex);

/** The words that the characters spell, each with the names of its places. */
export const wordsOf = (characters: readonly GridChar[]): Record<string, string[]> =>
  Object.fromEntries(
    groupedBy(characters, 'nameId').map((word) => {
      word.sort((a, b) => a.inNameIndex - b.inNameIndex);
      return [word.map(({ ziStr }) => ziStr).join(''), word.map(placeOf)];
    }),
  );

/** A board as a level writes it down. */
export interface WordBlocks {
  /** Each runs from a place to a neighbouring one, and may turn corners. */
  words: readonly string[];
  /** The characters, row by row; "　" where there is none. */
  board: readonly string[];
  /** In the same places the number of the block that each lies on, from 1 to 9 and on from "a"; "." for all others. */
  blocks: readonly string[];
}

type Place = readonly [row: number, column: number];
const WAYS = [[0, 1], [1, 0], [0, -1], [-1, 0]] as const; // biome-ignore format: right, down, left, up

/** Where each character of a word stands on the board. */
export function placesOf({ board }: WordBlocks, word: string): Place[] {
  const follow = (way: Place[], [row, column]: Place): Place[][] => {
    if (board[row]?.[column] !== word[way.length] || way.some(([y, x]) => y === row && x === column)) return [];
    const longer: Place[] = [...way, [row, column]];
    if (longer.length === word.length) return [longer];
    return WAYS.flatMap(([down, right]) => follow(longer, [row + down, column + right]));
  };
  const [places] = board.flatMap((row, y) => [...row].flatMap((_, x) => follow([], [y, x])));
  if (!places) throw new Error(`"${word}" does not stand on the board`);
  return places;
}

/** The file of a board; after the last word the end waits for so many seconds. */
export function blockFile(level: WordBlocks, seconds?: number): BlockFile {
  const { words, board, blocks } = level;
  const gameArray = board.map((row) => [...row].map(() => ''));
  words.forEach((word, i) => {
    placesOf(level, word).forEach(([y, x], at) => {
      const row = gameArray[y] as string[];
      const block = Number.parseInt(blocks[y]?.[x] ?? '', 36);
      if (row[x]) throw new Error(`"${word}" takes its "${word[at]}" from another word`);
      row[x] = [word[at], i + 1, at + 1, ...(block ? [block] : [])].join('_');
    });
  });
  return { gameArray, ...(seconds && { SoundTime: Object.fromEntries(words.map((word) => [word, seconds])) }) };
}

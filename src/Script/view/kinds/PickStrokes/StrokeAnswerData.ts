/** The data file of what can be found in large characters. A stroke's id is the name of its node. */
export interface StrokeAnswerData {
  /** For each character the sets of strokes that write it. When strokes write several, the first new one is found. */
  answer: Record<string, readonly (readonly (number | string)[])[]>;
  /** For scripts: after how many finds something happens to a character. */
  textMap: Record<string, number | string>;
}

/** How a level writes it down: pinyin, and the ways as `setsOf` reads them: `五: ['wǔ', '悟 4-7']`. */
export type Finds = Record<string, readonly [pinyin: string, ...ways: string[]]>;

/** The `answer` of these finds. */
export const answersOf = (finds: Finds): StrokeAnswerData['answer'] =>
  Object.fromEntries(Object.entries(finds).map(([character, [, ...ways]]) => [character, ways.flatMap(setsOf)]));

/**
 * The sets of ids, like "石3", that a way stands for. It names a large character and the numbers of its strokes, then
 * perhaps another: '和 1-5 平 1 4 5'. "1-5" is all of these, "8|9" either.
 */
export function setsOf(way: string): string[][] {
  let sets: string[][] = [[]];
  let character = '';
  for (const part of way.split(' ')) {
    if (!/^\d/.test(part)) {
      character = part;
      continue;
    }
    const choices = part.split('|').map((run) => numbersOf(run).map((n) => `${character}${n}`));
    sets = sets.flatMap((set) => choices.map((ids) => [...set, ...ids]));
  }
  return sets;
}
function numbersOf(run: string): number[] {
  const [from = 0, to = from] = run.split('-').map(Number);
  return Array.from({ length: to - from + 1 }, (_, i) => from + i);
}

/** The way that stands for these ids. */
export const wayOf = (ids: readonly string[]): string => ids.map((id) => `${id.charAt(0)} ${id.slice(1)}`).join(' ');

/** 一, 二 and 三, which any one, two or three of these level strokes write. */
export function bars(strokes: string): Finds {
  const ids = setsOf(strokes).flat();
  const any = (count: number, among = ids): string[][] =>
    count === 0 ? [[]] : among.flatMap((id, i) => any(count - 1, among.slice(i + 1)).map((rest) => [id, ...rest]));
  const ways = (count: number): string[] => any(count).map(wayOf);
  return { 一: ['yī', ...ways(1)], 二: ['èr', ...ways(2)], 三: ['sān', ...ways(3)] };
}

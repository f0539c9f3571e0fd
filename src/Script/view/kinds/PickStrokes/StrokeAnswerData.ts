/** The data file of what can be found in large characters. A stroke's id is the name of its node. */
export interface StrokeAnswerData {
  /** For each character the sets of strokes that write it. When strokes write several, the first new one is found. */
  answer: Record<string, readonly (readonly (number | string)[])[]>;
  /** For scripts: after how many finds something happens to a character. */
  textMap: Record<string, number | string>;
}

/** How a level writes it down: pinyin, and the strokes by character and numbers: `五: ['wǔ', '悟 4 5 6 7']`. */
export type Finds = Record<string, readonly [pinyin: string, ...strokes: string[]]>;

/** The `answer` of these finds, with ids like "石3". */
export const answersOf = (finds: Finds): StrokeAnswerData['answer'] =>
  Object.fromEntries(Object.entries(finds).map(([character, [, ...sets]]) => [character, sets.map(idsOf)]));

function idsOf(strokes: string): string[] {
  const [character, ...numbers] = strokes.split(' ');
  return numbers.map((n) => `${character}${n}`);
}

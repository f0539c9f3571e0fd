/** The data file of a text with wrong characters. Wherever the two differ, `Quest` is wrong. */
export interface TypoQuestData {
  /** The text as it is shown, character by character; '' is a blank. */
  Quest: readonly string[];
  /** The same as it should be. */
  Answer: readonly string[];
}

/** The file of a text that is written line by line, a wrong character followed by the right one in braces: "按步{部}就班". */
export function typoFile(lines: readonly string[], columns: number): TypoQuestData {
  const cells = lines.flatMap((line) => {
    const row = [...line.matchAll(/(.)(?:\{(.)\})?/gu)];
    if (row.length > columns) throw new Error(`"${line}" is longer than ${columns} characters`);
    return Array.from({ length: columns }, (_, i) => {
      const [, shown = '', right = shown] = row[i] ?? [];
      return { shown: shown.trim(), right: right.trim() };
    });
  });
  return { Quest: cells.map(({ shown }) => shown), Answer: cells.map(({ right }) => right) };
}

/** The data file of a text with wrong characters. Wherever the two differ, `Quest` is wrong. */
export interface TypoQuestData<Shape = Characters> {
  /** The text as it is shown. */
  Quest: Shape;
  /** The same as it should be. */
  Answer: Shape;
}

/** A page, character by character; '' is a blank. */
export type Characters = readonly string[];
/** Lines in sections: notes, the title and the dishes of a menu, the parts of a pay slip, the rows of an order. */
export type Sections = readonly (readonly string[])[];
/** Messages, character by character. Those of type "B" come from this side of the phone. */
export type Chat = readonly { type?: string; strs: readonly string[] }[];
/** The file of a picture: the name of each hotspot, and that of the mark which it brings to light. */
export type Hotspots = Pick<TypoQuestData<Readonly<Record<string, string>>>, 'Quest'>;

/** Texts are written with the right character in braces behind a wrong one: "按步{部}就班". This gives "按步就班". */
export const asShown = (marked: string): string => marked.replace(/\{.\}/gu, '');
/** And this "按部就班". */
export const asRight = (marked: string): string => marked.replace(/.\{(.)\}/gu, '$1');
/** Each character of such a text, and what it should be. */
export const charactersOf = (marked: string): { shown: string; right: string }[] =>
  [...marked.matchAll(/(.)(?:\{(.)\})?/gu)].map(([, shown = '', right = shown]) => ({ shown, right }));

/** The file of a page with so many characters in a line. */
export function typoFile(lines: readonly string[], columns: number): TypoQuestData {
  const cells = lines.flatMap((line) => {
    const row = charactersOf(line);
    if (row.length > columns) throw new Error(`"${line}" is longer than ${columns} characters`);
    return Array.from({ length: columns }, (_, i) => row[i] ?? { shown: '', right: '' });
  });
  return { Quest: cells.map(({ shown }) => shown.trim()), Answer: cells.map(({ right }) => right.trim()) };
}

/** The file of a text in sections. */
export const sectionsFile = (sections: Sections): TypoQuestData<Sections> => ({
  Quest: sections.map((lines) => lines.map(asShown)),
  Answer: sections.map((lines) => lines.map(asRight)),
});

/** Who writes, and what. */
export type Messages = readonly (readonly [type: 'A' | 'B', marked: string])[];
/** The file of a chat. */
export const chatFile = (messages: Messages): TypoQuestData<Chat> => ({
  Quest: messages.map(([type, marked]) => ({ type, strs: [...asShown(marked)] })),
  Answer: messages.map(([, marked]) => ({ strs: [...asRight(marked)] })),
});

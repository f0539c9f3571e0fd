/** The data file of a poem to put together. */
export interface PoemSlotData {
  /** The phrases of each line, in reading order. */
  Answer1: readonly string[];
  Answer2: readonly string[];
  Answer3: readonly string[];
  Answer4: readonly string[];
  /** The phrases in the tray; their keys mean nothing. */
  Bottom: Readonly<Record<string, string>>;
  /** The title, alone or as the first of a list. */
  Title?: string;
  Answer?: readonly string[];
  /** The phrases that the player places, where it is not all of them. */
  answerShow?: readonly string[];
  /** Phrases whose slots are filled at first, and with what. */
  answerShow1?: readonly string[];
  answerShow2?: readonly string[];
}

/** A poem as a level writes it down. The tray offers all that the slots want, and all that they must not. */
export interface Poem {
  title: string;
  poet: string;
  /** Line by line, the phrases in reading order. */
  lines: readonly [readonly string[], readonly string[], readonly string[], readonly string[]];
  /** Phrases that the player places, and what stands there at first; '' is a blank. All others are given. */
  slots: Readonly<Record<string, string>>;
  /** What else the tray offers. */
  decoys: readonly string[];
}

/** Everything that can be placed. */
export const phrasesOf = ({ slots, decoys }: Poem): string[] => [
  ...new Set([...Object.keys(slots), ...Object.values(slots).filter(Boolean), ...decoys]),
];

/** The file of a poem. */
export function poemFile(poem: Poem): PoemSlotData {
  const { title, lines, slots } = poem;
  const [Answer1, Answer2, Answer3, Answer4] = lines;
  const filled = Object.entries(slots).filter(([, words]) => words);
  const isAllOpen = lines.flat().every((phrase) => phrase in slots);
  return {
    Answer1,
    Answer2,
    Answer3,
    Answer4,
    Bottom: Object.fromEntries(phrasesOf(poem).entries()),
    ...(isAllOpen ? { Answer: [title] } : { Title: title, answerShow: Object.keys(slots) }),
    ...((isAllOpen || filled.length > 0) && {
      answerShow1: filled.map(([phrase]) => phrase),
      answerShow2: filled.map(([, words]) => words),
    }),
  };
}

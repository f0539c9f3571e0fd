/** The reply to a phrase that wins. */
export const WINS = 'true';
/** The reply that the card shows as a picture, its child of this name, if it has one. */
export const DRAMA = { line: '你也在追《铁头王爷》？', picture: '铁头王爷' } as const;

/** The data file of three wheels of words. */
export interface PhraseWheelData {
  strArray1: readonly string[];
  strArray2: readonly string[];
  strArray3: readonly string[];
  /** The reply to a phrase, which is its three words in one. */
  answerData: Readonly<Record<string, string>>;
  /** Replies to all other phrases. */
  other: readonly string[];
}

/** The same as a level writes it down. */
export interface Phrases {
  wheels: readonly [readonly string[], readonly string[], readonly string[]];
  /** By three words with blanks between them, where "*" is any word. The first that fits counts. */
  replies: Readonly<Record<string, string>>;
  other: readonly string[];
}

/** The file of these phrases. */
export function phraseFile({ wheels, replies, other }: Phrases): PhraseWheelData {
  const answerData: Record<string, string> = {};
  for (const [pattern, reply] of Object.entries(replies)) {
    const wanted = pattern.split(' ');
    const phrases = wheels
      .map((words, i) => words.filter((word) => wanted[i] === '*' || wanted[i] === word))
      .reduce((heads, words) => heads.flatMap((head) => words.map((word) => head + word)));
    if (!phrases.length) throw new Error(`the wheels cannot say "${pattern}"`);
    for (const phrase of phrases) answerData[phrase] ??= reply;
  }
  return { strArray1: wheels[0], strArray2: wheels[1], strArray3: wheels[2], answerData, other };
}

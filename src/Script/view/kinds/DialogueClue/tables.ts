/** What the `data.ts` of a clue story holds. */

/** The seconds of each spoken line, by the folder of its voice; '' is no folder. The story goes by them, never by the sounds. */
export type VoiceLineDuration = Readonly<Record<string, Readonly<Record<string, number>>>>;
/** The lines of such a table. */
export type LineOf<Table> = { [Folder in keyof Table]: keyof Table[Folder] & string }[keyof Table];

/** Clues that fill one box. */
export interface ClueSet<Line extends string = string> {
  box: 'prop1' | 'prop2' | 'prop3';
  /** The folder of their cards' pictures. */
  pictures: string;
  /** Each by its node's name, with what is said about it. Where two overlap, the later one is found. */
  clues: Readonly<Record<string, Line | null>>;
  /** What a card is called, if not as its node. */
  labels?: Readonly<Record<string, string>>;
  /** The part of the scene that holds them, if not the scene itself. */
  within?: string;
}
export const labelOf = ({ labels }: ClueSet, clue: string): string => labels?.[clue] ?? clue;

/** Somebody with a doll "动作". What he says stands in the bubble "对话框". */
export interface Speaker {
  node: string;
  /** The folder of his voice. */
  voice: string;
}

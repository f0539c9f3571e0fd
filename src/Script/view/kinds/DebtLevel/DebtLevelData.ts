/** The data file of a debt level, as it lies in the level's bundle. */
export interface DebtLevelData {
  /** What can be found and what is said. A level reads one of the two lists. */
  priceData?: readonly PriceEntry[];
  itemData?: readonly PriceEntry[];
  soundTime?: SoundTimeTable;
  /** In a level of several scenes, one record for each. */
  gameData?: readonly SceneEntry[];
}

/** Something to find, under the name of its node; or something that is only said, such as "失败" and "点击老板". */
export interface PriceEntry {
  name: string;
  /** What the find takes off. Below 0 it adds. */
  price?: number;
  /** The line, and the name of who says it. */
  str?: string;
  sayGuyName?: string;
  /** In their place: several lines, one after the other, each as "who|line". */
  strs?: readonly string[];
  /** The scene in which the thing shows; -1 for none in particular. */
  sceneType?: number;
}

/** How many seconds a line takes, by its text. */
export type SoundTimeTable = Readonly<Record<string, number>>;

export interface SceneEntry {
  /** So many finds complete the scene. */
  answerCount: number;
  titleStr?: string;
}

export interface Line {
  who: string;
  text: string;
}

/** What is said for an entry, in order. */
export const linesOf = ({ str, sayGuyName = '', strs }: PriceEntry): Line[] =>
  strs?.map((line) => lineOf(line)) ?? (str ? [{ who: sayGuyName, text: str }] : []);

/** Reads "who|line". A line that names nobody is that of `usual`. */
export function lineOf(written: string, usual = ''): Line {
  const bar = written.indexOf('|');
  return { who: bar < 0 ? usual : written.slice(0, bar), text: written.slice(bar + 1) };
}

/** The data file in which a bundle brings texts for the level table, by `levelResId`. */
export const TEXTS = 'json/levelTexts';

/** What a level says in words: its `texts.ts`. */
export interface LevelTexts {
  /** The task, shown above the level. */
  levelTitle: string;
  /** The success popup's line; a comma makes it two. */
  succesTx?: string;
  /** It ends sadly: nobody cheers in the success popup. */
  quiet?: boolean;
  /** The hint. Without one the hint popup shows the bundle's hint picture. */
  levelTip?: string;
}

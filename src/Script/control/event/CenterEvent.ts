/** The names of the events on `EventCenter`. */
export const CenterEvent = {
  enterCategory: '进入分类关卡列表',
  tilesRemoved: '格子被消除',
  tilesMoveLeft: '格子向左移动',
  characterFound: '图文找字_找字完成',
  strokeTouched: '图文找字_点击笔画',
} as const;

/** The tiles that a word has taken from each column: how many, their rows, and the first of these. */
export type Removed = Record<number, { num: number; rowId: number; rowIdList: number[] }>;

/** What each of them carries. */
export interface CenterEvents {
  /** Opens the level list of a category, by its index in the category table. */
  [CenterEvent.enterCategory]: [index: number];
  /** The tiles above these fall. */
  [CenterEvent.tilesRemoved]: [tiles: Removed];
  /** The tiles to the right of these empty columns close the gaps. */
  [CenterEvent.tilesMoveLeft]: [columns: readonly number[]];
  /** It was picked whole. */
  [CenterEvent.characterFound]: [character: string];
  /** A stroke was touched; `text` is its character. */
  [CenterEvent.strokeTouched]: [stroke: { text?: string; id: string }];
}

/** The names of the events on `EventCenter`, and what each carries. */
export const CenterEvent = {
  /** (index in the category table): opens that category's level list. */
  enterCategory: '进入分类关卡列表',
  /** (by column: `num` tiles are gone from it, their `rowIdList`, the first of them `rowId`): those above fall. */
  tilesRemoved: '格子被消除',
  /** (numbers of the empty columns): the tiles to their right close the gaps. */
  tilesMoveLeft: '格子向左移动',
  /** (the character) was picked whole. */
  characterFound: '图文找字_找字完成',
  /** (`text`: the character, `id`: the stroke) was touched. */
  strokeTouched: '图文找字_点击笔画',
} as const;

/*
 * Words of the chat level; the tip's eight is the number of typos.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '嫦娥的聊天里找错别字',
  succesTx: '吴刚看完聊天记录,连夜搬走了',
  levelTip: '一共八个，往上拉还有；仙丹是几人“份”？受了冤枉是哪个“屈”？',
} satisfies LevelTexts;

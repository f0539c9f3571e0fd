/*
 * Holds the title, success line and hint of level 244.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找10样东西，赎回白娘子',
  succesTx: '法海双手合十：,施主慢走，欢迎下次再来',
  levelTip: '许仙会吹唢呐，小青听得见。《聊斋》配上手机，就成了聊天群。能证明她是妖的东西，千万别碰！',
} satisfies LevelTexts;

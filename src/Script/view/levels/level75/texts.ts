/*
 * Title, success line and hint, which gives the werewolf first.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '羊圈里混进了12只狼',
  succesTx: '牧羊人：我说怎么羊越数越多',
  levelTip: '先抓住吓唬女巫的狼人，还有一只才会现身。远山、雪人和羊尾巴也要看。',
} satisfies LevelTexts;

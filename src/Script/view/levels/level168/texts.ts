/*
 * Holds the level's texts; the tip explains both steps for the magnet.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出12个带字母的词',
  succesTx: '英语没学会，字母倒是天天用',
  levelTip: '看东西的形状像哪个字母。U形磁铁要拖进盘子里，再点它一下。',
} satisfies LevelTexts;

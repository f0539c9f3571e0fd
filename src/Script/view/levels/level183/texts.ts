/*
 * Gives level 183 its title, success line and hint.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '给元素们找份工作',
  succesTx: '十二位全部上岗,周期表成了排班表',
  levelTip: '拖到摊位的图上：灯丝是钨，体温计里是汞，食盐含钠，牙膏含氟，芯片用硅',
} satisfies LevelTexts;

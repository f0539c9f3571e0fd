/*
 * Holds the title, the success text and the hint of the level.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '儿童专场混进了10个大人',
  succesTx: '谁还不是个,几百个月大的宝宝',
  levelTip: '摩天轮上有六个，地上有四个。看看谁有胡茬和皱纹，谁的奶瓶里装着咖啡。',
} satisfies LevelTexts;

/*
 * Supplies the title, success line and hint, with their shape checked against LevelTexts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '中介吹房，连出实话',
  succesTx: '六套都没看上,中介自己住帐篷',
  levelTip: '看照片，别信广告词。第一套是“家徒四壁”，盖到一半的叫“烂尾楼”；最后一句七个字，从“屋”连起。',
} satisfies LevelTexts;

/*
 * Holds the title, tip and closing words; the 12 in the title must equal the number of odd entries
 * in prefab.ts.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '找出下图的12处山寨',
  succesTx: '李逵遇上李鬼,一个也没跑掉！',
  levelTip: '招牌、匾额和旗子都要一个字一个字地读。再比比灯笼、厨师帽和蒸笼底下。',
} satisfies LevelTexts;

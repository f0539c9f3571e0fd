/*
 * Supplies the level's texts; the ten in the title has to equal the number of finds in the prefab.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '午夜洗衣房，找出10处不对劲',
  succesTx: '女鬼说：别催,护发素还没冲呢',
  levelTip: '夹着头发的滚筒要拍三下，每次等它晃完。晾衣杆上挂的也不全是衣服。',
} satisfies LevelTexts;

/*
 * The eleven in the title must match the things to be found in the prefab.
 */
import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '大观园里，找出11处离谱',
  succesTx: '刘姥姥揉揉眼：,我是不是进错书了？',
  levelTip: '柳树下的林妹妹连点五下，树拔起来再点她一次，还有树下埋的。墙上和池塘里也有。',
} satisfies LevelTexts;

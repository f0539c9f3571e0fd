import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '大观园里，找出10处离谱',
  succesTx: '刘姥姥揉揉眼：,我是不是进错书了？',
  levelTip: '柳树下的林妹妹要连点五下，看看树底下埋着什么。墙上和池塘里还各有一样。',
} satisfies LevelTexts;

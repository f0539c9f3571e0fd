import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '花市里藏着12生肖',
  succesTx: '买一盆花，送一个属相',
  levelTip: '同样的花有两盆，比一比。花盆可能长着脸，花茎可能吐着信子。',
} satisfies LevelTexts;

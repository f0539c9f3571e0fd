import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '看图连出8个词',
  succesTx: '动物全都对上号了,蛇的鞋能退吗?',
  levelTip: '手指从一个字滑到隔壁的字,上下左右都行,斜着不行。每个字只用一次。',
} satisfies LevelTexts;

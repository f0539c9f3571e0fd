import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '平息婆媳大战',
  succesTx: '家丑不可外扬,老师来得正好',
  levelTip: '送什么都是错。家丑不可外扬，要是这时候有人连敲三下门呢？',
} satisfies LevelTexts;

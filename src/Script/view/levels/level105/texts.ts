import type { LevelTexts } from '#script/data/LevelTexts.ts';

export default {
  levelTitle: '把江湖好汉拼回来',
  succesTx: '十二位好汉到齐,茶钱谁付?',
  levelTip: '好汉的名字都是从左到右,或者从上到下。先从棋盘上印好的字猜起:“太”前面缺谁?',
} satisfies LevelTexts;

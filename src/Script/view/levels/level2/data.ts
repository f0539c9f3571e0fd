import type { Poem } from '#script/view/kinds/Poem/PoemSlotData.ts';

/** Somebody who should be asleep has been at it. */
export const poem: Poem = {
  title: '静夜思',
  poet: '李白',
  lines: [
    ['床前', '明月光'],
    ['疑是', '地上霜'],
    ['举头', '望明月'],
    ['低头', '思故乡'],
  ],
  slots: {
    床前: '床前',
    明月光: '刷手机',
    疑是: '疑是',
    地上霜: '',
    举头: '举头',
    望明月: '',
    低头: '低头',
    思故乡: '思炸鸡',
  },
  decoys: ['外卖到', '三点半'],
};

import type { Poem } from '#script/view/kinds/Poem/PoemSlotData.ts';

/** Four lines, four views; none is what it was. */
export const poem: Poem = {
  title: '绝句',
  poet: '杜甫',
  lines: [
    ['两个', '黄鹂', '鸣翠柳'],
    ['一行', '白鹭', '上青天'],
    ['窗含', '西岭', '千秋雪'],
    ['门泊', '东吴', '万里船'],
  ],
  slots: { 黄鹂: '大妈', 白鹭: '烤鸭', 千秋雪: '红秋裤', 万里船: '快递箱' },
  decoys: [],
};

/** What is said to it. */
export const remarks = {
  大妈: '早上五点，就开始鸣了！',
  烤鸭: '煮熟的鸭子，真飞了！',
  红秋裤: '谁家秋裤，挡了我的雪山！',
  快递箱: '东吴包邮，也不能这么买！',
  wrong: '对仗呢？对仗去哪儿了？',
};

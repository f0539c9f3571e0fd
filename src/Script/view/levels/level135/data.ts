import type { Poem } from '#script/view/kinds/Poem/PoemSlotData.ts';

/** The first day of three days off. */
export const poem: Poem = {
  title: '清明',
  poet: '杜牧',
  lines: [
    ['清明', '时节', '雨纷纷'],
    ['路上', '行人', '欲断魂'],
    ['借问', '酒家', '何处有'],
    ['牧童', '遥指', '杏花村'],
  ],
  slots: { 雨纷纷: '', 行人: '', 酒家: '', 杏花村: '' },
  decoys: ['车纷纷', '司机', '厕所', '收费站'],
};

/** What is said to it. */
export const remarks = {
  车纷纷: '堵成这样，牛都比车快！',
  司机: '两个时辰，挪了三尺！',
  厕所: '这事儿，确实比酒急！',
  收费站: '过节呢，不是免费吗？',
  wrong: '小孩，你指错路了吧？',
};

import type { Poem } from '#script/view/kinds/Poem/PoemSlotData.ts';

/** The boy is hungry. */
export const poem: Poem = {
  title: '咏鹅',
  poet: '骆宾王',
  lines: [['鹅鹅鹅'], ['曲项', '向天歌'], ['白毛', '浮绿水'], ['红掌', '拨清波']],
  slots: { 向天歌: '', 浮绿水: '', 红掌: '', 拨清波: '' },
  decoys: ['向铁锅', '炖土豆', '红烧', '配米饭'],
};

/** What is said to it. */
export const remarks = {
  向铁锅: '我对铁锅过敏！',
  炖土豆: '炖土豆？鹅不同意！',
  红烧: '红烧？你才红烧！',
  配米饭: '你配米饭，我配眼泪！',
  wrong: '放错啦，呆头鹅！',
};

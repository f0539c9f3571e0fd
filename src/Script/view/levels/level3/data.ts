import type { Poem } from '#script/view/kinds/Poem/PoemSlotData.ts';

/** The boy is hungry. */
export const poem: Poem = {
  title: '咏鹅',
  poet: '骆宾王',
  lines: [['鹅鹅鹅'], ['曲项', '向天歌'], ['白毛', '浮绿水'], ['红掌', '拨清波']],
  slots: { 向天歌: '', 浮绿水: '', 红掌: '', 拨清波: '' },
  decoys: ['向铁锅', '炖土豆', '红烧', '配米饭'],
};

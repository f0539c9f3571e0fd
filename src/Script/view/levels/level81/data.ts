import type { Poem } from '#script/view/kinds/Poem/PoemSlotData.ts';

/** Where is the master? */
export const poem: Poem = {
  title: '寻隐者不遇',
  poet: '贾岛',
  lines: [
    ['松下', '问童子'],
    ['言师', '采药去'],
    ['只在', '此山中'],
    ['云深', '不知处'],
  ],
  slots: { 问童子: '', 采药去: '', 此山中: '', 不知处: '' },
  decoys: ['问导航', '蹦迪去', '被窝中', '没信号'],
};

/** What is said to it. */
export const remarks = {
  问导航: '前方是悬崖，它还让我直行！',
  蹦迪去: '说好的隐居呢？',
  被窝中: '别装了，我听见呼噜了！',
  没信号: '难怪，三年都不回消息！',
  wrong: '不对，容我再推敲推敲。',
};

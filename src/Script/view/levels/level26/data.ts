import type { Poem } from '#script/view/kinds/Poem/PoemSlotData.ts';

/** Written by somebody who has never seen a field. */
export const poem: Poem = {
  title: '悯农',
  poet: '李绅',
  lines: [
    ['锄禾', '日当午'],
    ['汗滴', '禾下土'],
    ['谁知', '盘中餐'],
    ['粒粒', '皆辛苦'],
  ],
  slots: { 日当午: '', 禾下土: '', 盘中餐: '', 皆辛苦: '' },
  decoys: ['吹空调', '跑步机', '预制菜', '都长肉'],
};

/** What is said to it. */
export const remarks = {
  吹空调: '给十亩地开空调，电费你出？',
  跑步机: '有这力气，帮我犁两垄！',
  预制菜: '我种了半年，你热了三分钟？',
  都长肉: '长肉怪米？你吃了五碗！',
  wrong: '种地也得分垄，放错啦！',
};

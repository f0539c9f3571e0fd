/** The chores in the order in which the wife looks at them, and what she says of one that is left undone. */
export const chores = {
  小孩: '你在干什么？孩子都掉马桶了。',
  铁锅: '你眼瞎了么？家里都要着火啦。',
  人没醒: '睡睡睡，一天到晚就知道睡。',
  朋友: '一天天就知道和他们鬼混。',
  直播: '你给这主播刷了多少钱？',
  酒瓶: '你又偷偷喝酒。',
  碗筷: '就知道吃，碗也知道洗。',
  菜: '菜都糊成这样了你看不见嘛？',
  地面水渍: '这么脏的地也不拖，看把你懒的。',
  桌上水渍: '桌子这么脏，你看不见嘛？',
};
export type Chore = keyof typeof chores;
export const GREETING = '老公我回来啦';

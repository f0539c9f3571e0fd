import type { Messages } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';

/** "A" is the shop, "B" its customer. */
export const messages: Messages = [
  ['B', '老板，毛衣缩水了！'],
  ['A', '亲，是尺马{码}选小了吧'],
  ['B', '现在只有巴掌大！'],
  ['A', '本店童叟无期{欺}哦～'],
  ['B', '我家仓鼠穿着正好。'],
  ['A', '仓鼠穿着多时毛{髦}呀！'],
  ['B', '退货！我要投拆{诉}！'],
  ['A', '亲，请不要急燥{躁}，'],
  ['A', '送您一张优惠卷{券}，'],
  ['A', '满一万减一元哦～'],
  ['B', '你简直不可理遇{喻}！'],
  ['A', '记得给五颗星哦～'],
  ['B', '仓鼠已经给好平{评}了。'],
];

/** Nothing wipes the smile off her face. */
export const remarks = {
  first: '亲，往上拉还有哦！',
  马: '亲，马穿的要加钱哦！',
  期: '退款遥遥无期哦！',
  毛: '这可是纯羊毛的！',
  拆: '拆了就不能退了哦！',
  燥: '干燥一下，还能更小！',
  卷: '这一行太卷了嘛！',
  遇: '相遇就是缘分，亲！',
  平: '亲，心态放平！',
  miss: '亲，这个字没问题哦！',
};

import type { Messages } from '#script/view/kinds/TypoHunt/TypoQuestData.ts';

/** "A" is the shop, "B" its customer. */
export const messages: Messages = [
  ['B', '毛衣缩水了！'],
  ['A', '亲，尺马{码}选小了'],
  ['B', '只剩巴掌大了！'],
  ['A', '本店童叟无期{欺}哦'],
  ['B', '仓鼠穿着正好。'],
  ['A', '那多时毛{髦}呀～'],
  ['B', '我要投拆{诉}！'],
  ['A', '亲，不要急燥{躁}，'],
  ['A', '送您优惠卷{券}，'],
  ['A', '满一万减一元～'],
  ['B', '简直不可理遇{喻}！'],
  ['A', '记得给五星哦～'],
  ['B', '仓鼠给了好平{评}。'],
];

/** Nothing wipes the smile off her face. */
export const remarks = {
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

import type { LinkPair } from '#script/view/kinds/DrawLines/LinkPairData.ts';

/** What the farm's animals say since they have studied abroad. */
export const pairs: readonly LinkPair[] = [
  { left: '乌夫乌夫叫', right: '大黄狗', more: '\n英国 woof' },
  { left: '爸——叫', right: '绵羊', more: '\n澳洲 baa' },
  { left: '款款叫', right: '鸭子', more: '\n法国 coin' },
  { left: '木——叫', right: '奶牛', more: '\n美国 moo' },
  { left: '开罗开罗叫', right: '青蛙', more: '\n日本 kero' },
  { left: '哦因克叫', right: '小猪', more: '\n英国 oink' },
  { left: '奇克里奇叫', right: '公鸡', more: '\n德国 kikeriki' },
  { left: '内——叫', right: '白马', more: '\n美国 neigh' },
];

/** The farmer has come to meet them. */
export const remarks = ['它可没学这门外语！', '串种了！再听听！', '我的学费白交了……'];

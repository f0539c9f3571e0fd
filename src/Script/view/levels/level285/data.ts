import type { Entries } from '#script/view/kinds/PrefixItemScene/ValuedPickScene.ts';

/** What the boss owes, and how many things may be taken for it. */
export const DEBT = 300000;
export const PICKS = 10;

/** Role 1 is the boss, 2 his mistress, 3 the woman. */
// biome-ignore format: a table
export const entries: Entries = {
  妇女: { role: 3, str: '我18岁就在这打工，帮帮我吧！', soundName: '我18岁就在这打工帮帮我把' },
  赖总: { role: 1, str: '我没钱啊！', soundName: '我没钱啊' },
  小三: { role: 2, str: '诶，那谁，进门记得穿鞋套啊。', soundName: '诶，那谁，进门记得穿鞋套' },
  金项链: { num: 20000, role: 2, str: '随便拿， 我多的是。', soundName: '随便拿我多的是' },
  香槟: { num: 12000, role: 2, str: '这冲厕所用的，正好适合你。', soundName: '这冲厕所用的正好适合你' },
  电视: { num: 20000, role: 1, str: '那肯定不是说我啊！', soundName: '那肯定不是说我啊' },
  钙奶: { num: 30000, role: 1, str: '82年的钙奶，我喝到想吐。', soundName: '82年的钙奶我喝到想吐' },
  假发: { num: 48000, role: 1, str: '哟，挺识货，这可是炭纤维限量版假发。', soundName: '挺识货这可是碳纤维限量版假发' },
  名单: { num: 50000, role: 1, str: '那谁，顺手帮我丢一下。', soundName: '那谁顺手帮我丢一下' },
  钱: { num: 47000, role: 2, str: '昨天路上瞧见一乞丐，献爱心剩下的。拿去吧~', soundName: '昨天路上献爱心剩下的拿去吧' },
  麦克风: { num: 25000, role: 2, str: '你要啊？送你啊。', soundName: '你要啊？送你啊' },
  果盘: { num: 8000, role: 2, str: '这么好的水果，你应该没吃过吧。', soundName: '这么好的水果，你应该没吃过吧？' },
  钻石: { num: 40000, role: 2, str: '喂，给我留点呗！！！', soundName: '喂，给我留点呗' },
  老赖杯: { num: 500, role: 1, str: '我多了去了，随便拿。', soundName: '我多了去了，随便拿' },
  烟灰缸: { num: 100, role: 1, str: '有话好说，你可别冲动啊！', soundName: '有话好说你可别冲动啊' },
  打火机: { num: 1, role: 1, str: '这你也要？去前台随便拿吧~', soundName: '这你也要去前台随便拿把' },
  音响: { num: 1000, role: 1, str: '华强北订制，不值钱。', soundName: '华强北订制不值钱' },
};
/** What they say when the club hits them. */
export const cries = {
  赖总: { role: 1, str: '哎哟喂，君子动口不动手啊！', soundName: '君子动口不动手' },
  小三: { role: 2, str: '哎呀，谁打我~', soundName: '哎呀，谁打我' },
} satisfies Entries;
export const NEWS = '某老板拖欠员工工资，遭到社会人士谴责';

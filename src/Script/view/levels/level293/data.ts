export const DEBT = 100_000;

type Remark = readonly [who: 'rolewdl' | 'rolepjl' | 'rolexmq', line: string, seconds: number, piece?: number];

/** Who says what when something is taken or somebody is touched, and what the thing is worth. */
export const answerMsg = {
  韭菜: ['rolepjl', '大郎你可得多吃点。', 2, 4000],
  生蚝: ['rolexmq', '可别都拿了，给我留点。', 2, 6000],
  枸杞: ['rolepjl', '上等枸杞，难怪大官人长的这么帅。', 3, 6000],
  十全大补丸: ['rolexmq', '这么好的东西，给你吃不糟蹋啦。', 3, 16000],
  金砖: ['rolexmq', '一个手抓起来，就送给你。', 2, 20000],
  地契: ['rolepjl', '大郎你看病要不了这么多吧。', 2, 20000],
  绿帽子: ['rolexmq', '送你吧，挺合适的。', 2, 4000],
  药罐: ['rolepjl', '大郎我看这药不错，正好给你治伤。', 3, 10000],
  高跟鞋: ['rolepjl', '这不是我的鞋。', 1.5, 4000],
  画: ['rolexmq', '我画的！不错吧？', 1.5, 10000],
  金碗筷: ['rolexmq', '我也用不上啊，金莲每天喂我吃。', 3, 2000],
  青花瓷: ['rolexmq', '哟，还挺识货。', 1.5, 1000],
  锤子打: ['rolepjl', '哎呀！谁打我！', 1.5],
  武大郎: ['rolewdl', '哎呦，我胸口疼，赔钱啊。', 2],
  潘金莲: ['rolepjl', '大郎得饶人处且饶人。', 2],
  西门庆: ['rolexmq', '饶了我吧！', 1.5],
} as const satisfies Record<string, Remark>;
export type Key = keyof typeof answerMsg;

/** They look dear, and are not worth their place. */
export const DECOYS: readonly string[] = ['金碗筷', '青花瓷'];
export const worthOf = (key: string): number => (answerMsg[key as Key] as Remark)[3] ?? 0;

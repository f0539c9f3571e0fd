/** A line: whose voice it is, its words and its seconds. */
export type Line = readonly [folder: '儿子' | '朋友' | '爹', words: string, seconds: number];

export const lines = {
  woken: ['爹', '这是谁，影响我休息。', 2.1],
  asks: ['儿子', '老爸，我出了点事，赶紧给我打点钱。', 2.8],
  knows: ['爹', '其实我早知道了，我儿子去世多年，能陪我多聊会嘛？', 8.4],
  misses: ['爹', '儿子，我好想你。', 3.1],
} as const satisfies Record<string, Line>;

/** The signs that the caller is a fake, and how each is talked away. */
export const signs = {
  模糊的脸: ['儿子', '老爸我这寝室电压不稳。', 2.6],
  镜子: ['儿子', '别在意，我这是哈哈镜。', 1.9],
  银行卡: ['儿子', '这都是我同学的。', 1.7],
  境外网络: ['儿子', '寝室网不好，我这开的加速器。', 2.4],
  变声器: ['儿子', '爸爸打钱了没？', 1.3],
  AI变脸: ['儿子', '我这变脸水平不错吧？刚学的。', 2.1],
  同伙: ['朋友', '我是他同学', 1.4],
  骗术剧本: ['儿子', '最近报了个演员班，想进修一下。', 2.3],
} as const satisfies Record<string, Line>;
export type Sign = keyof typeof signs;

/** The name of a line's sound. */
export const soundOf = ([folder, words]: Line): string => `${folder}/${words}`;

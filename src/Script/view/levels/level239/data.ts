/*
 * Lists the monk's remark for each chore. The satisfies check keeps the exact keys, from which the
 * drawings derive the poses they must supply; a plain Record annotation would widen them to
 * string.
 */
import type { Chore } from '#script/view/kinds/TidyUp/chores.ts';

/** Whatever he finds, he has only one thought. */
export const chores = {
  爆炸: [0, '你怎么把自己涂黑了，你是不是想逃跑？', 3],
  拖雨伞: [1, '外面是谁？你是不是想逃跑', 2.5],
  烧电焊: [1, '这窗户怎么破了，你是不是想逃跑。', 3],
  吃红薯: [1, '这里怎么会有红薯，你是不是想逃跑？', 3],
  收地图: [1, '这里怎么会有地图？你是不是想逃跑', 3],
  烧家书: [1, '这里怎么有封信，你是不是想逃跑', 2.8],
  藏逃生工具: [1, '这怎么有钩子，你是不是逃跑', 2.8],
  藏对讲机: [1, '这里怎么有对讲机，你是不是想逃跑', 3],
  冲酒罐: [1, '这酒哪来的，你是不是想逃跑', 2.8],
  穿囚服: [1, '你衣服怎么换了，你是不是想逃跑', 2.8],
} satisfies Record<string, Chore>;

/**
 * Both texts also serve as keys in the level's spoken lines, where each gets its speaker.
 */
export const OUCH = '哎呦！我的头啊，谁丢的！';
export const OOPS = '哎呀一不小心漏气了';

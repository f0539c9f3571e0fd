/*
 * Holds the spoken lines of the story and the clue sets that use them. voices gives each line's
 * length in seconds under its speaker, Line is derived from its keys, and the two visitors tie
 * clues to lines, so a line has to be entered in voices before a visitor can say it. Node, box and
 * button names have to match the layout.
 */
import type { ClueSet, LineOf, VoiceLineDuration } from '#script/view/kinds/DialogueClue/tables.ts';
import type { Visitor } from '#script/view/kinds/DialogueClue/VisitorStory.ts';

const GREETING = '我是来找我老公的，他都出去大半天了';

export const voices = {
  女1: {
    [GREETING]: 2.3,
    我老公喜欢这个颜色: 1.5,
    '昨天刚做的，漂亮吧。': 1.5,
    '我家小白又换毛了。': 1.4,
    '现在钱难挣，能省就省。': 2.2,
    '最近有点上火，鼻子流血了': 2,
    非常感谢: 1,
    '你看见我老公了吗？': 1.3,
    那我再去找找吧: 1.2,
  },
  女2: {
    [GREETING]: 2.3,
    那我再去找找吧: 1.2,
    '我新买的美瞳好看嘛？': 1.7,
    '我天生就这样啊。': 1.2,
    '这腰带好看嘛？': 1.2,
    '你觉得可爱吗？': 1.1,
    我家小白又跑出来了: 1.4,
    '你看见我老公了么？': 1.2,
    '你真的看见了吗？': 1.4,
  },
  主角: {
    '今天怎么这么奇怪，都来找老公。': 3,
    '又是谁啊？没完没了的。': 2.2,
    '谁啊！门都要敲坏了。': 1.7,
  },
  '': { '唉！不管拉，还是睡觉吧。': 2 },
} as const satisfies VoiceLineDuration;
export type Line = LineOf<typeof voices>;

/**
 * null stands where a visitor has a spoken line: these six clues are found with nobody commenting
 * on them.
 */
export const inCorridor = {
  box: 'prop1',
  pictures: 'imgw1',
  clues: { 不明液体: null, 金色头发: null, 指甲: null, 尾巴: null, 耳朵: null, 手里的布: null },
} as const satisfies ClueSet;

export const wife = {
  node: '女一',
  voice: '女1',
  box: 'prop2',
  pictures: 'imgw2',
  greeting: GREETING,
  clues: {
    金色头发: '我老公喜欢这个颜色',
    美甲: '昨天刚做的，漂亮吧。',
    衣服上的猫毛: '我家小白又换毛了。',
    缝补的袖子: '现在钱难挣，能省就省。',
    污渍: '最近有点上火，鼻子流血了',
  },
  question: '你看见我老公了吗？',
  buttons: 'ChooseBtn',
} as const satisfies Visitor<Line>;

/**
 * Her question ends in 么 where the wife's ends in 吗, so the two are separate keys, 1.2 and 1.3
 * seconds long.
 */
export const cat = {
  node: '女二',
  voice: '女2',
  box: 'prop3',
  pictures: 'imgw3',
  greeting: GREETING,
  clues: {
    猫脚印: '我家小白又跑出来了',
    眼睛: '我新买的美瞳好看嘛？',
    六根手指: '我天生就这样啊。',
    尾巴: '这腰带好看嘛？',
    猫耳朵发夹: '你觉得可爱吗？',
  },
  question: '你看见我老公了么？',
  buttons: 'ChooseBtn',
} as const satisfies Visitor<Line>;

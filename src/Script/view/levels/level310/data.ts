/*
 * Holds what is said in the level, how long each line lasts, and which clues belong to the
 * clearing and to each visitor. Line is derived from voices, and both visitors are checked against
 * it, so their answers stay tied to lines that have a duration.
 */
import type { ClueSet, LineOf, VoiceLineDuration } from '#script/view/kinds/DialogueClue/tables.ts';
import type { Visitor } from '#script/view/kinds/DialogueClue/VisitorStory.ts';

/**
 * Both visitors say this, and it is also a key in voices. Sharing the constant keeps the keys and
 * the greetings identical.
 */
const GREETING = '小哥哥我迷路了，能在你家借住一晚嘛？';
const PLEA = '好哥哥，我就住一晚上。';

export const voices = {
  主角: {
    '嗯~~~舒服了': 1.5,
    '这么晚了！谁啊！': 1.6,
    '嗯？没人啊！': 1.7,
    '真的是，现在的女孩子这么容易迷路的嘛？': 2.7,
    '唉！睡觉，睡觉！': 1.3,
  },
  女1: {
    [GREETING]: 2.7,
    '下午在集市买的，好看嘛？': 1.6,
    '这是我刚梳的发型。': 1.5,
    '这是我防身用的。': 1.3,
    '小时候顽皮留下的。': 1.5,
    '限量款哦仅此一条。': 1.9,
    [PLEA]: 2.9,
    '快把值钱的交出来。': 0.8,
    '哼！臭直男。': 1.1,
  },
  女2: {
    [GREETING]: 2.7,
    [PLEA]: 2.9,
    我早几天摔伤了: 1.5,
    走夜路太黑: 1.7,
    这是我吃饭的家伙式: 1.5,
    '角度问题，不用在意。': 2,
    '刚刚吃东西弄脏了。': 1.3,
  },
  '': { 你看我美吗: 1.5 },
} as const satisfies VoiceLineDuration;
export type Line = LineOf<typeof voices>;

/**
 * These clues are null because nobody answers for them. Some names, such as 衣服 and 灯笼, return in a
 * visitor's set, so a clue is only identified together with its set.
 */
export const inClearing = {
  box: 'prop1',
  pictures: 'imgw1',
  clues: { 不明液体: null, 灯笼: null, 衣服: null, 毛发: null, 皮衣: null, 项链: null },
} as const satisfies ClueSet;

export const robber = {
  node: '女一',
  voice: '女1',
  box: 'prop2',
  pictures: 'imgw2',
  greeting: GREETING,
  clues: {
    衣服: '下午在集市买的，好看嘛？',
    毛发: '这是我刚梳的发型。',
    袖箭: '这是我防身用的。',
    伤痕: '小时候顽皮留下的。',
    项链: '限量款哦仅此一条。',
  },
  question: PLEA,
  buttons: 'ChooseBtn1',
} as const satisfies Visitor<Line>;

export const ghost = {
  node: '女二',
  voice: '女2',
  box: 'prop3',
  pictures: 'imgw3',
  greeting: GREETING,
  clues: {
    缝合印记: '我早几天摔伤了',
    针线包: '这是我吃饭的家伙式',
    灯笼: '走夜路太黑',
    衣服液体: '刚刚吃东西弄脏了。',
    没有影子: '角度问题，不用在意。',
  },
  question: PLEA,
  buttons: 'ChooseBtn2',
} as const satisfies Visitor<Line>;

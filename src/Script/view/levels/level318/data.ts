/*
 * Holds the words of the level: the voiced lines by speaker, the television's two announcements
 * and three sets of clues with the line each one brings. The `Line` type is derived from the first
 * two and checks the clue sets, so a line reworded in one place but not the other fails to
 * compile.
 */
import type { ClueSet, LineOf, Speaker, VoiceLineDuration } from '#script/view/kinds/DialogueClue/tables.ts';

export const voices = {
  我: {
    '他们的脸色怎么是这样？': 2,
    '他们肚子怎么这么大了？': 1.7,
    '妈妈的手臂怎么了？': 1.2,
    '爸，妈，究竟发生了什么？': 2.1,
    爸爸怎么抓着老公的眼镜: 1.8,
    '爸爸还是不喜欢他。': 1.4,
    '脚为什么若隐若现？': 1.5,
    '谁把合照揉成这样？': 1.6,
    '这么粗心是谁忘记带鱼竿了？': 2,
    '这么贵的表，他都能忘记带？': 2,
  },
  爸: {
    '不要相信他！让我们上来。': 2,
    '女儿，你要好好活下去。': 2.5,
    '相信他，你会后悔的。': 2,
  },
  老公: {
    '一个浪过来，鞋子被冲跑了！': 2.2,
    不小心刮破了: 1.1,
    '今天天气这么好，我带爸妈去钓鱼，你去嘛？': 2.6,
    '他们根本就不是人！': 1.3,
    '你看我还有机会嘛？': 1.5,
    '我伸手去救爸爸，但他们没抓紧！': 2.1,
    救爸妈的时候掉海里了: 1.6,
    '暴风雨，马上就过来了，快让我上来。': 2,
    海浪太大了: 1.2,
    '相信我，我亲眼看见爸妈已经掉海里了': 2.6,
    '老婆，老婆': 1,
    '那你在游艇里，等我们回来吧。': 1.6,
  },
} as const satisfies VoiceLineDuration;

/** What the television says. */
export const FORECAST = '最新天气预报，本市预计今日有雨';
export const NOTICE = '本市刚刚收到通知，海面即将发生暴雨，严禁出海，严禁出海';

export type Line = LineOf<typeof voices> | typeof FORECAST | typeof NOTICE;

/**
 * `voice` is a key of `voices`, `node` the path of the figure who speaks.
 */
export const husband: Speaker = { node: '冲锋舟/老公', voice: '老公' };
export const father: Speaker = { node: '木板/爸', voice: '爸' };

/**
 * The television has null instead of a line; its announcements are the separate constants above.
 */
export const inCabin = {
  box: 'prop1',
  pictures: 'imgw1',
  clues: {
    手机: '爸爸还是不喜欢他。',
    手表: '这么贵的表，他都能忘记带？',
    钓鱼竿: '这么粗心是谁忘记带鱼竿了？',
    纸团: '谁把合照揉成这样？',
    电视: null,
  },
} as const satisfies ClueSet<Line>;
/** The clues that are looked at closely before they count. */
export const closeUps: Readonly<Record<string, string>> = { 手机: '手机特写', 纸团: '照片特写' };

/**
 * Lies within `prop1`, as `onParents` in turn lies within `prop2`.
 */
export const onHusband = {
  box: 'prop2',
  pictures: 'imgw2',
  within: 'prop1',
  clues: {
    抓痕: '我伸手去救爸爸，但他们没抓紧！',
    头发: '海浪太大了',
    眼镜1: '救爸妈的时候掉海里了',
    衣服: '不小心刮破了',
    光脚: '一个浪过来，鞋子被冲跑了！',
  },
  labels: { 眼镜1: '眼镜' },
} as const satisfies ClueSet<Line>;

/**
 * Shares the pictures in `imgw2` with `onHusband`. Glasses occur in both sets, so their keys are
 * numbered and `labels` supplies the names without numbers.
 */
export const onParents = {
  box: 'prop3',
  pictures: 'imgw2',
  within: 'prop2',
  clues: {
    父母脚: '脚为什么若隐若现？',
    脸色: '他们的脸色怎么是这样？',
    手臂: '妈妈的手臂怎么了？',
    眼镜2: '爸爸怎么抓着老公的眼镜',
    肚子: '他们肚子怎么这么大了？',
  },
  labels: { 眼镜2: '父母眼镜' },
} as const satisfies ClueSet<Line>;

/** Where the plank waits, and where it comes to lie. */
export const PLANK = { away: -1000, near: -115 };

/*
 * Builds the choice popup with a single question, the horror warning, whose words are drawn as a
 * picture and shown by its path instead of as a text node. The buttons lie outside the question's
 * node, so they stay whichever view is active, and call confirm and cancel on the root's
 * choiceView.
 */
import { C, emoji, word } from '#art/kit/index.ts';
import { asset, click, drawn, node, pic, ref, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { popup, sheet, wide } from '#script/control/widgets/parts/prefab.ts';
import { choiceView } from './choiceView.ts';

const root = ref('choiceView');

/** The first question, as a picture of the bundle. A half space makes up for the empty half of the last sign. */
export const HORROR = 'img/tanchuang/本关卡含有恐怖元素 胆小慎入，是否进入_';
export const horror = drawn(
  word('本关卡含有恐怖元素\u2002\n胆小慎入，是否进入？', { font: 'text', size: 44, gap: 0.4 }),
  undefined,
  { look: 'bare' },
);

/**
 * The order in typeView is the question's type: '恐怖' at index 0 answers to type 0, so a further
 * question needs its own node and a reference at index 1. Here '是' confirms and '下一关' cancels;
 * what either leads to is up to the callbacks given to setData.
 */
export default popup('choiceView', use(choiceView, { typeView: [ref('恐怖')] }), [
  sheet('提示框短', 600, 530, { y: -14, turn: 1, color: '#efe6f5', tapes: [C.plum, C.violet] }),
  node('恐怖', {}, [
    pic('蝙蝠', emoji('bat'), -190, 330, 120, { components: [use(Wobble, { turn: 8, rise: 16, seconds: 1.7 })] }),
    pic('南瓜', emoji('jack-o-lantern'), 10, 262, 230, { components: [use(Wobble, { turn: 4, seconds: 2.2 })] }),
    pic('蜡烛', emoji('candle'), 190, 262, 120, { components: [use(Wobble, { turn: 2, breath: 0.03, seconds: 0.9 })] }),
    pic('问题', asset.picture(HORROR), 14, 36, 440),
  ]),
  wide('是', '是', -140, -164, 230, click(root, choiceView, 'confirm'), { color: C.red }),
  wide('下一关', '下一关', 140, -164, 250, click(root, choiceView, 'cancel'), { color: C.blue, size: 50 }),
]);

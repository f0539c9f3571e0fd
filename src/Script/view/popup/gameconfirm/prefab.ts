/*
 * Lays out the time-up popup. The label '180s' starts empty and gets its words in gameconfirm's
 * start, so its name does not tell how many seconds a video brings. '选择' groups both answers and
 * starts hidden; the component fades it in 0.7 seconds after the start, and until then there is
 * nothing to press.
 */
import { C, emoji, word } from '#art/kit/index.ts';
import { click, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Label } from '#engine';
import { SlapOn } from '#script/control/widgets/motion/SlapOn.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { link, popup, sheet, wide } from '#script/control/widgets/parts/prefab.ts';
import { gameconfirm } from './gameconfirm.ts';

const root = ref('gameconfirm');

/**
 * addTime needs the Label component on its node, so the class is passed along; choice takes the
 * node itself.
 */
export default popup('gameconfirm', use(gameconfirm, { addTime: ref('180s', Label), choice: ref('选择') }), [
  sheet('纸', 600, 620, { y: -30, turn: 1, tapes: [C.sky, C.pink] }),
  pic('闹钟', emoji('alarm-clock'), 0, 270, 250, { components: [use(Wobble, { turn: 7, seconds: 0.22 })] }),
  pic('时间到了', word('时间到了', { color: C.red, size: 120 }), 0, 62, 470, {
    components: [use(SlapOn, { delay: 0.2 })],
  }),
  text('180s', '', 0, -50, { size: 36, font: 'text', bold: true }),
  node('选择', { hidden: true }, [
    wide('立即加时', '立即加时', 0, -164, 440, click(root, gameconfirm, 'sureSelect'), {
      color: C.jade,
      sign: 'video',
    }),
    link('残忍拒绝文字', '残忍拒绝，从头再来', 0, -276, click(root, gameconfirm, 'cancelSelect')),
  ]),
]);

/*
 * Lays out the popup for a failed level: a drifting ghost, a title that comes with a delay of 0.2
 * seconds, a wide button for the video and a plain link for starting over. The button's sureSelect
 * closes the popup after the video's callback, the link's cancelSelect at once. No button here
 * calls backHome.
 */
import { C, emoji, word } from '#art/kit/index.ts';
import { click, pic, ref, use } from '#art/prefab/index.ts';
import { SlapOn } from '#script/control/widgets/motion/SlapOn.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { link, popup, sheet, wide } from '#script/control/widgets/parts/prefab.ts';
import { gameRelive } from './gameRelive.ts';

const root = ref('gameRelive');

export default popup('gameRelive', use(gameRelive), [
  sheet('纸', 600, 600, { y: -40, turn: -1, tapes: [C.violet, C.sky] }),
  pic('幽灵', emoji('ghost'), 0, 262, 250, { components: [use(Wobble, { turn: 4, rise: 14, seconds: 2.4 })] }),
  pic('fail', word('哎呀失手了', { color: C.violet, size: 110 }), 0, 52, 500, {
    components: [use(SlapOn, { delay: 0.2 })],
  }),
  wide('复活', '原地复活', 0, -112, 440, click(root, gameRelive, 'sureSelect'), { color: C.jade, sign: 'video' }),
  link('重来', '算了，从头再来', 0, -236, click(root, gameRelive, 'cancelSelect')),
]);

/*
 * Lays out the stamina popup: a board with a wobbling lightning bolt, a line of text and two
 * buttons. Both buttons reach the addPower component through the root reference and name its
 * method as a string, so a method renamed there must be renamed here.
 */
import { C, emoji } from '#art/kit/index.ts';
import { click, pic, ref, text, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { board, closeButton, popup, wide } from '#script/control/widgets/parts/prefab.ts';
import { addPower } from './addPower.ts';

const root = ref('addPower');

export default popup('addPower', use(addPower), [
  board('补充体力', 600, 560),
  pic('闪电', emoji('high-voltage'), 0, 108, 200, {
    components: [use(Wobble, { turn: 5, breath: 0.04, seconds: 1.4 })],
  }),
  text('说明', '看个视频，体力加一', 0, -42, { size: 38, font: 'text' }),
  wide('观看', '看视频', 0, -160, 400, click(root, addPower, 'addPower'), { color: C.jade, sign: 'video' }),
  closeButton(272, 260, click(root, addPower, 'closeView')),
]);

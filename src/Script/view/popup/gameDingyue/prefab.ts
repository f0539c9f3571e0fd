/*
 * Lays out the subscription popup: a wobbling bell, two lines of text and two buttons. '订阅' runs
 * onClickDing, which closes the popup from its callback, while the close button calls onClose
 * directly, a method that DingYue inherits from Popup.
 */
import { C, emoji } from '#art/kit/index.ts';
import { click, pic, ref, text, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { board, closeButton, popup, wide } from '#script/control/widgets/parts/prefab.ts';
import { DingYue } from './DingYue.ts';

const root = ref('gameDingyue');

export default popup('gameDingyue', use(DingYue), [
  board('订阅消息', 600, 560, C.orange),
  pic('铃铛', emoji('bell'), 0, 106, 190, { components: [use(Wobble, { turn: 12, seconds: 0.9 })] }),
  text('说明', '新关卡一出炉就告诉你\n还送一点体力', 0, -42, { size: 36, font: 'text' }),
  wide('订阅', '订阅', 0, -166, 400, click(root, DingYue, 'onClickDing'), { color: C.jade }),
  closeButton(272, 260, click(root, DingYue, 'onClose')),
]);

import { C, emoji, icon, button as pill, round } from '#art/kit/index.ts';
import { pic, ref, text, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { board, popup } from '#script/control/widgets/parts/prefab.ts';
import { gameAdd } from './gameAdd.ts';

/** Its two buttons are pictures: the host's own touches press them. */
export default popup('gameAdd', use(gameAdd, { close: ref('关闭'), bt: ref('添加') }), [
  board('添加到桌面', 600, 560, C.blue),
  pic('手机', emoji('mobile-phone-with-arrow'), 0, 106, 190, { components: [use(Wobble, { turn: 5 })] }),
  text('说明', '下次一点就能玩', 0, -42, { size: 38, font: 'text' }),
  pic('添加', pill(C.jade), 0, -160, undefined, { size: [400, 116] }, [
    text('文字', '添加', 0, 5, { size: 54, color: C.white }),
  ]),
  pic('关闭', round(icon('close'), C.red), 272, 260, 84),
]);

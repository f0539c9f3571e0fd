/*
 * Lays out the popup for a lost level: a sheet with a crying face and a drawn title, a wide button
 * for another try, and two round buttons side by side further down. The try and the way home close
 * the popup through gamefail's methods, while the light bulb opens the tip and leaves it open.
 */
import { C, emoji, word } from '#art/kit/index.ts';
import { click, pic, ref, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { dot, popup, sheet, wide } from '#script/control/widgets/parts/prefab.ts';
import { gamefail } from './gamefail.ts';

const root = ref('gamefail');

export default popup('gamefail', use(gamefail), [
  sheet('纸', 600, 560, { y: 10, turn: 1, tapes: [C.sky] }),
  pic('泪', emoji('loudly-crying-face'), 0, 150, 220, { components: [use(Wobble, { turn: 5, seconds: 0.8 })] }),
  pic('没过', word('差一点点', { color: C.blue, size: 110 }), 0, -30, 420),
  wide('再来', '再来一次', 0, -174, 420, click(root, gamefail, 'nextGame'), { sign: 'replay' }),
  dot('返回', emoji('house'), -110, -360, 104, click(root, gamefail, 'backLevel'), {
    label: '返回',
    labelColor: C.white,
  }),
  dot('提示', emoji('light-bulb'), 110, -360, 104, click(root, gamefail, 'showTip'), {
    color: C.violet,
    label: '提示',
    labelColor: C.white,
  }),
]);

import { C, emoji, faded } from '#art/kit/index.ts';
import { click, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { board, closeButton, popup, wide } from '#script/control/widgets/parts/prefab.ts';
import { wuxianPower } from './wuxianPower.ts';

const root = ref('wuxianPower');
const bolt = emoji('high-voltage');

/** So many points of three. */
const points = (n: number) =>
  node(`${n}`, { hidden: n > 0 }, [
    [0, 1, 2].map((i) =>
      pic(`体力${i}`, i < n ? bolt : faded(bolt, 0.25), (i - 1) * 150, 0, 140, { look: i < n ? 'sticker' : 'bare' }),
    ),
    text('数', `${n}/3`, 0, -110, { size: 46 }),
  ]);

export default popup('wuxianPower', use(wuxianPower, { powerCount: ref('powerCount') }), [
  board('无限体力', 620, 620, C.violet),
  text('说明', '看三个视频，今天随便玩', 0, 204, { size: 38, font: 'text' }),
  node(
    'powerCount',
    { at: [0, 72], components: [use(Wobble, { turn: 0, breath: 0.03, seconds: 1.8 })] },
    [0, 1, 2, 3].map(points),
  ),
  wide('观看', '看视频', 0, -176, 400, click(root, wuxianPower, 'openWuxian'), { color: C.jade, sign: 'video' }),
  closeButton(284, 290, click(root, wuxianPower, 'closeView')),
]);

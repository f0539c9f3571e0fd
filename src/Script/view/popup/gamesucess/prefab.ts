import { C, card, emoji, flower, puppet, scrap, winner, word } from '#art/kit/index.ts';
import { actor, click, drawn, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Label, Layout, Particles, Skeleton } from '#engine';
import { SlapOn } from '#script/control/widgets/motion/SlapOn.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { beating, dot, popup, sheet, wide } from '#script/control/widgets/parts/prefab.ts';
import { gamesucess } from './gamesucess.ts';

const root = ref('gamesucess');
const slap = (delay: number) => ({ components: [use(SlapOn, { delay })] });

const POEM = '怒发冲冠，凭栏处、潇潇雨歇。\n抬望眼，仰天长啸，壮怀激烈。';

/** Confetti from above: a burst at first, then a few scraps more. */
const confetti = (i: number) =>
  node(`纸屑${i}`, {
    at: [0, 720],
    components: [
      use(Particles, {
        style: {
          picture: drawn(scrap(i), 24, { look: 'bare' }),
          rate: 7, duration: 3.5, life: 4.2, lifeVar: 1, spreadX: 420, spreadY: 60,
          angle: -90, angleVar: 35, speed: 190, speedVar: 110, gravityY: -110, size: [24, 20], sizeVar: 8, spin: 0, spinVar: 360,
        },
      }),
    ],
  }); // biome-ignore format: a table

export default popup(
  'gamesucess',
  use(gamesucess, {
    nextBt: ref('下一关'), texttitle: ref('texttitle', Label), texttitles: ref('texttitles'),
    jinZiTaView: ref('jinZiTaView'), otherView: ref('otherView'), share: ref('分享'),
    girl: ref('女孩', Skeleton), party: ref('热闹'),
  }), // biome-ignore format: a table
  [
    sheet('纸', 620, 800, { y: -30, turn: -1, tapes: [C.pink, C.amber] }),
    actor(
      '女孩',
      puppet(winner, { 欢呼: 'cheer', 感动: { does: 'idle', arms: ['heart', 'heart'], mood: 'moved' } }),
      0,
      106,
      420,
    ),
    pic('过', word('过', { color: C.red, size: 200 }), -178, 414, 200, { turn: -8, ...slap(0.25) }),
    pic('关', word('关', { color: C.orange, size: 200 }), 6, 438, 200, { turn: 3, ...slap(0.4) }),
    pic('啦', word('啦', { color: C.violet, size: 200 }), 188, 410, 200, { turn: 9, ...slap(0.55) }),
    text('texttitle', '', 0, -176, { size: 38, font: 'text', bold: true, fit: [440, 100] }),
    node('texttitles', { at: [0, -176], hidden: true }, [
      text('第一行', '', 0, 28, { size: 36, font: 'text', bold: true, fit: [440, 50] }),
      text('第二行', '', 0, -28, { size: 36, font: 'text', bold: true, fit: [440, 50] }),
    ]),
    node('otherView', { at: [0, -176] }, [
      pic('level165', word(POEM, { font: 'brush', size: 35 }), 16, 0, undefined, { look: 'bare', hidden: true }),
    ]),
    pic(
      'jinZiTaView',
      card(60, 60, C.butter, 16),
      0,
      -176,
      undefined,
      { size: [520, 200], hidden: true, look: 'paper' },
      [
        text('分数', '你测试的分数为：83分', 0, 34, { size: 36, font: 'text' }),
        text('超越', '你已超越了92%的玩家', 0, -34, { size: 36, font: 'text' }),
      ],
    ),
    beating('跳', 0, -316, wide('下一关', '下一关', 0, 0, 400, click(root, gamesucess, 'nextGame'), { size: 60 })),
    node(
      '按钮',
      { at: [0, -516], size: [500, 110], components: [use(Layout, { kind: 'row', gapX: 110, fit: true })] },
      [
        dot('返回', emoji('house'), 0, 0, 104, click(root, gamesucess, 'backLevel'), {
          label: '返回',
          labelColor: C.white,
        }),
        dot('分享', emoji('clapper-board'), 0, 0, 104, click(root, gamesucess, 'sharePlay'), {
          color: C.jade,
          label: '分享录屏',
          labelColor: C.white,
        }),
      ],
    ),
    node('热闹', {}, [
      pic('小红花', flower(), -212, 150, 130, { components: [use(SlapOn, { delay: 0.75 }), use(Wobble, { turn: 6 })] }),
      pic('一百分', emoji('hundred-points'), 214, 150, 140, {
        components: [use(SlapOn, { delay: 0.9 }), use(Wobble, { turn: 4 })],
      }),
      Array.from({ length: 6 }, (_, i) => confetti(i)),
    ]),
  ],
);

import {
  bananaPhone,
  bulbTree,
  C,
  emoji,
  heroine,
  icon,
  puppet,
  readingCat,
  tape,
  teapot,
  word,
} from '#art/kit/index.ts';
import { type Art, actor, click, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Button, Label, Layout } from '#engine';
import { power } from '#script/control/overlay/prefab.ts';
import { SlapOn } from '#script/control/widgets/motion/SlapOn.ts';
import { Turns } from '#script/control/widgets/motion/Turns.ts';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { beating, canvas, cover, dot, fill, meadow, wide } from '#script/control/widgets/parts/prefab.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { ScreenOnclick } from '#script/control/widgets/ScreenOnclick.ts';
import levelView from '#script/view/levellist/prefab.ts';
import { Home } from './Home.ts';

const root = ref('Canvas');

/** A letter of the title. */
const letter = (name: string, color: string, x: number, y: number, width: number, turn: number, delay: number) =>
  pic(name, word(name, { color, size: width, weight: 0 }), x, y, width, { turn, components: [use(SlapOn, { delay })] });

/** A sticker that never quite keeps still. */
const sticker = (
  name: string,
  what: Art,
  x: number,
  y: number,
  width: number,
  turn: number,
  motion: Partial<Wobble> = {},
) => pic(name, what, x, y, width, { turn, components: [use(Wobble, { turn: 3, ...motion })] });

/** She looks through her glass, and now and then she waves. */
const girl = heroine.as({ arms: ['peer', 'hip'], holds: { left: heroine.look.holds.right } });
const waving = puppet(girl, { 看: 'idle', 招手: { does: 'wave', mood: 'idle', arms: ['peer', 'wave'] } });

export default canvas(
  [
    use(Home, {
      bt1: ref('关注我'), bt2: ref('添加桌面'), dingyue: ref('订阅'), rank: ref('排行榜'), levelView: ref('levelView'),
      tiliView: [ref('无线体力'), ref('Power')], gameVersion: ref('gameVersion', Label),
    }),
  ], // biome-ignore format: a table
  [
    cover(),
    pic('圆', meadow, 0, -133, 690, { look: 'bare' }),
    sticker('灯泡树', bulbTree, -240, -24, 176, -4),
    sticker('鲨鱼', emoji('shark'), 254, 50, 166, -12, { turn: 5, rise: 8, seconds: 3.6 }),
    sticker('看报的猫', readingCat, 236, -136, 196, 6),
    sticker('茶壶', teapot, -216, -246, 170, -6, { turn: 5, seconds: 1.1 }),
    sticker('电话', bananaPhone, 204, -300, 150, 8, { turn: 2 }),
    // Only tablets show these.
    sticker('月饼', emoji('moon-cake'), -447, 120, 84, -10),
    sticker('外星人', emoji('alien-monster'), 447, -210, 84, 8, { rise: 10 }),
    sticker('仙人掌', emoji('cactus'), -447, -190, 84, 5),
    sticker('火箭', emoji('rocket'), 447, 190, 84, 0, { rise: 14, seconds: 2.4 }),
    actor('女孩', waving, 0, -92, 484, {
      components: [
        use(Turns, {
          clips: [
            ['看', 2],
            ['招手', 2],
          ],
        }),
      ],
    }),

    node('标题', { size: [620, 500], at: [0, 400], components: [use(SafeWidget, { top: 16 })] }, [
      letter('怪', C.red, -178, 112, 200, -9, 0.05),
      letter('怪', C.orange, 22, 130, 200, 7, 0.17),
      letter('贴', C.blue, -196, -82, 184, 5, 0.29),
      letter('纸', C.violet, -4, -78, 184, -4, 0.41),
      letter('簿', C.jade, 192, -86, 184, 8, 0.53),
      pic(
        '副标题',
        tape(C.pink, 440, 62),
        0,
        -206,
        440,
        { turn: -3, look: 'paper', components: [use(SlapOn, { delay: 0.75 })] },
        [text('字', '咦？哪里不对劲！', 0, 3, { size: 40, color: C.white }, { angle: 3 })],
      ),
      sticker('幽灵', emoji('ghost'), 236, 126, 132, 14, { turn: 8, rise: 10, seconds: 2.2 }),
    ]),

    node('开始', { size: [480, 150], at: [0, -452], components: [use(SafeWidget, { bottom: 140 })] }, [
      power(0, 106),
      beating(
        '跳',
        0,
        0,
        wide('开始游戏', '开始游戏', 0, 0, 460, click(root, Home, 'openGame'), { height: 134, size: 66 }),
      ),
    ]),
    node(
      '按钮',
      {
        size: [700, 92],
        at: [0, -576],
        components: [use(SafeWidget, { bottom: 46 }), use(Layout, { gapX: 30, fit: true })],
      },
      [
        dot('排行榜', emoji('trophy'), 0, 0, 88, click(root, Home, 'OpenRank'), { color: C.violet, label: '排行榜' }),
        dot('关注我', emoji('red-heart'), 0, 0, 88, click(root, Home, 'addDouYing'), {
          color: C.pink,
          label: '关注我',
        }),
        dot('添加桌面', icon('desktop'), 0, 0, 88, click(root, Home, 'addZuoMian'), {
          color: C.orange,
          label: '添加桌面',
        }),
        dot('订阅', emoji('bell'), 0, 0, 88, click(root, Home, 'onClickDing'), { color: C.rose, label: '订阅' }),
        dot('无线体力', emoji('high-voltage'), 0, 0, 88, click(root, Home, 'openWuXian'), {
          color: C.jade,
          label: '无限体力',
        }),
        dot('gameSetBtn', emoji('gear'), 0, 0, 88, click(root, Home, 'openSetting'), { label: '设置' }),
      ],
    ),
    text(
      'gameVersion',
      '',
      0,
      0,
      { size: 20, font: 'digits', color: C.oak, align: 'left' },
      { components: [use(SafeWidget, { left: 14, top: 8 })] },
    ),
    // The hidden way to the debug panel.
    node('暗门', {
      size: [150, 90],
      components: [use(SafeWidget, { left: 0, top: 0 }), use(Button, { clicks: [click(root, Home, 'onClickReset')] })],
    }),
    levelView,
    node('quanpingdianji', { size: [750, 1334], touchThrough: true, components: [fill(), use(ScreenOnclick)] }),
  ],
);

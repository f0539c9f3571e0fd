import { bubble, C, emoji, tape } from '#art/kit/index.ts';
import { click, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Label } from '#engine';
import { Wobble } from '#script/control/widgets/motion/Wobble.ts';
import { canvas, dot, fill, page, sheet, wide } from '#script/control/widgets/parts/prefab.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { ScreenOnclick } from '#script/control/widgets/ScreenOnclick.ts';
import { CommonNodeCtrl } from './CommonNodeCtrl.ts';
import { Game } from './Game.ts';

const root = ref('Canvas');
/** The row above the level: its middle lies here on the design's screen, and keeps clear of the notch on longer ones. */
const ROW = 566;
const top = (height: number) => ({ top: 1334 / 2 - ROW - height / 2 });

export default canvas(
  [
    use(Game, {
      gamelayout: ref('gamelayout'), gametitle: ref('showLabel', Label), gametitleNode: ref('gametitle'), gametitleBtn: ref('gameTitleBtn'),
      tipNode: ref('tipNode'), lajihua: ref('lajihua', Label), retry: ref('retry'),
    }),
    use(CommonNodeCtrl, { titleNode: ref('gametitle'), backBtn: ref('backhome'), answer: ref('vvs') }),
  ], // biome-ignore format: a table
  [
    page('bg'),
    node('gamelayout', { size: [750, 1334], components: [fill()] }),
    pic('gametitle', tape(C.rose, 470, 74), 0, ROW, 470, { turn: -1, components: [use(SafeWidget, top(74))] }, [
      text('showLabel', '这一页走丢了', 0, 2, { size: 44, color: C.white, fit: [412, 60] }, { angle: 1 }),
    ]),
    dot('backhome', emoji('house'), -312, ROW, 92, click(root, Game, 'backHome'), {
      components: [use(SafeWidget, { left: 17, ...top(92) })],
    }),
    dot('vvs', emoji('light-bulb'), 312, ROW, 92, click(root, Game, 'showTip'), {
      color: C.violet,
      components: [use(SafeWidget, { right: 17, ...top(92) })],
    }),
    node('gameTitleBtn', { at: [0, ROW], size: [470, 74] }),
    node(
      'tipNode',
      { at: [130, ROW - 130], size: [380, 134], hidden: true, components: [use(SafeWidget, { right: 30, top: 160 })] },
      [
        pic('泡', bubble('left', 240, 130, C.butter), 0, 0, undefined, { size: [380, 134], angle: 180 }), // its tail points up to the bulb
        text('lajihua', '', 0, -20, { size: 34, font: 'text', fit: [340, 60] }),
      ],
    ),
    node('retry', { at: [0, 20], hidden: true }, [
      sheet('纸', 600, 640, { turn: 1, tapes: [C.sky, C.amber] }),
      pic('断网', emoji('electric-plug'), 0, 140, 250, { turn: 20, components: [use(Wobble, { turn: 8 })] }),
      text('字', '这关卡在半路了', 0, -66, { size: 50 }),
      wide('再试', '再试一次', 0, -196, 420, click(root, Game, 'loadLevel'), { sign: 'replay' }),
    ]),
    node('quanpingdianji', { size: [750, 1334], touchThrough: true, components: [fill(), use(ScreenOnclick)] }),
  ],
);

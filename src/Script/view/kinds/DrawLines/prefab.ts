import {
  art,
  C,
  card,
  type Doll,
  icon,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  puppet,
  rect,
  round,
  stretch,
  word,
} from '#art/kit/index.ts';
import {
  type Art,
  actor,
  button,
  type Child,
  click,
  drawn,
  jsonFile,
  lineLengths,
  type NodeSpec,
  node,
  pic,
  ref,
  speech,
  text,
  type Use,
  use,
  type Values,
} from '#art/prefab/index.ts';
import { Label, Sprite } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { background, countdown, countdownRefs, levelRoot, overTitle } from '#script/view/base/prefab.ts';
import type { Level_15 } from './Level_15.ts';
import type { Level_17 } from './Level_17.ts';
import { Line } from './Line.ts';
import type { LinkLevel } from './LinkLevel.ts';
import { type LinkPair, pairFile } from './LinkPairData.ts';
import { Onlooker } from './Onlooker.ts';
import { ZiItem } from './ZiItem.ts';

/** The height of a card, and the widths of the left and the right ones. */
const HIGH = 80;
const [LEFT, RIGHT] = [302, 252];
/** The width and height of a card that can be tapped. */
export const TAP_CARD = [284, 86] as const;
/** Where the lines begin, from the place of a left item. */
const HANDLE = 38;

const chalk = stretch(art(60, 16, rect(0, 0, 60, 16, C.white, 8)), 10, 0);
const dot = mix(44, 44, oval(22, 22, 22, 22, C.white), oval(22, 22, 13, 13, C.orange));
const halfDot = art(22, 44, path('M0 0a22 22 0 0 1 0 44z', C.white) + path('M0 7a15 15 0 0 1 0 30z', C.orange));
/** At the edge of a right card: its middle is where lines end, and all of it takes the finger. */
const socket = pic('点', halfDot, 10, 0, 20, { look: 'bare' });

/** A blackboard as high as the screen, with a ledge for chalk. */
export const board = (w = 750, h = 1624, color = '#2f6b55'): Art =>
  mix(
    w,
    h,
    rect(0, 0, w, h, color),
    many(9, (i) => oval((i * 311) % w, 150 + i * 170, 230, 44, 'rgba(255,255,255,0.035)')),
  );

interface Watcher {
  doll: Doll;
  /** One for each wrong line, in turn. */
  remarks: readonly string[];
  /** He stands at the right, not at the left. */
  atRight?: boolean;
}
interface Pairs {
  pairs: readonly LinkPair[];
  /** What stands beside the words on the right. */
  pictures?: readonly Art[];
  place?: Art;
  /** What stands in it, finely drawn. */
  scene?: readonly Child[];
  /** Hangs above the title. */
  sign?: Art;
  /** Who stands below and looks on. */
  onlooker?: Watcher;
}
interface Drawn extends Pairs {
  /** The colours of the cards; white where nothing is said. */
  papers?: readonly [left: string, right: string];
  /** How the level differs from the usual. */
  values?: Pick<Values<Level_15>, 'offestX' | 'leftIsShowName' | 'soundNameIsRight' | 'thirdTaps'>;
}
interface Tapped extends Pairs {
  /** What the words are written on, each in the size `TAP_CARD`. */
  cards: readonly [left: Art, right: Art];
  /** How the level differs from the usual. */
  values?: Pick<Values<Level_17>, 'offestX' | 'leftIsShowName' | 'rightIsPlaySound' | 'hidesLastCharacter'>;
}

/** The prefab of a level in which lines are drawn between partners. */
export function lineLevel(type: new () => Level_15, level: Drawn): NodeSpec {
  const values: Values<Level_15> = { ...valuesOf(level), ...level.values };
  const [left, right] = level.papers ?? [C.white, C.white];
  return columns(type, use(type, values), level, [leftItem(left), rightItem(right)]);
}
/** The prefab of a level in which the partners on the left are heard when they are touched. */
export function tapLevel(type: new () => Level_17, level: Tapped): NodeSpec {
  const values: Values<Level_17> = { ...valuesOf(level), PosX: 66, PosY: 100, ...level.values };
  return columns(type, use(type, values), level, tapItems(level.cards));
}

const valuesOf = ({ pairs, pictures = [], onlooker }: Pairs) => ({
  levelData: jsonFile('json/levelData', pairFile(pairs, lineLengths())),
  ...countdownRefs,
  item1: ref('item1'),
  item2: ref('item2'),
  itemList1: ref('itemList1'),
  itemList2: ref('itemList2'),
  LineNode: ref('LineNode'),
  pictures: pictures.map((picture) => drawn(picture, 62, { look: 'bare' })),
  ...(onlooker && { onlooker: ref('看客', Onlooker) }),
});

function columns(type: new () => LinkLevel, script: Use, level: Pairs, items: readonly NodeSpec[]): NodeSpec {
  const { place = board(), scene, sign, onlooker } = level;
  const anew = { clicks: click(ref('level'), type, 'onResetGame'), components: [use(SafeWidget, { top: 156 })] };
  return levelRoot(
    [script],
    [
      background('底图', place, 750),
      scene,
      sign && overTitle('招牌', sign),
      onlooker && watcher(onlooker),
      ...countdown(-120),
      button('重来', round(icon('replay'), C.orange), 226, 477, 72, anew),
      node('itemList1'),
      node('itemList2'),
      ...items,
      pic('LineNode', chalk, 0, 0, undefined, {
        size: [100, 14],
        anchor: [0, 0.5],
        look: 'bare',
        hidden: true,
        components: [use(Line)],
      }),
    ],
  );
}

const leftItem = (paper: string): NodeSpec =>
  node('item1', { hidden: true }, [
    pic('卡', card(120, 120, paper), HANDLE + 14 - LEFT / 2, 0, undefined, { size: [LEFT, HIGH] }),
    text('biaoti', '', HANDLE - 115, 0, { size: 42, font: 'text', fit: [156, 60] }),
    // As large as the card, but for the sound button; its anchor is where the lines begin.
    node('eventNode', { at: [HANDLE, 0], size: [240, HIGH + 16], anchor: [0.85, 0.5] }, [pic('点', dot, 0, 0)]),
    button('tu', round(icon('sound'), C.blue), HANDLE + 62 - LEFT, 0, 74),
  ]);
function rightItem(paper: string): NodeSpec {
  const components = [use(ZiItem, { zi: ref('./zi', Label) })];
  return node('item2', { size: [RIGHT, HIGH], anchor: [0, 0.5], hidden: true, components }, [
    pic('卡', card(120, 120, paper), RIGHT / 2, 0, undefined, { size: [RIGHT, HIGH] }),
    node('图', { at: [67, 0], components: [use(Sprite)] }),
    // Two lines have the size in which five characters fit, however short they are.
    text('zi', '', 174, 0, { size: 38, font: 'text', fit: [134, 60] }),
    socket,
  ]);
}
/** Both are anchored at their inner edge, where the lines meet them, and take the finger all over. */
function tapItems([left, right]: Tapped['cards']): NodeSpec[] {
  const [w, h] = TAP_CARD;
  const sheet = (face: Art, x: number): NodeSpec[] => [
    pic('Bg', card(w + 28, h + 24, C.orange, 24), x, 0, undefined, { look: 'bare', hidden: true }),
    pic('卡', face, x, 0, w, { look: 'paper' }),
  ];
  const components = [use(ZiItem, { zi: ref('./zi', Label) })];
  return [
    node('item1', { hidden: true }, [
      ...sheet(left, -w / 2),
      pic('点', dot, 0, 0, 32),
      pic('喇叭', round(icon('sound'), C.blue), 42 - w, 0, 50, { look: 'bare' }),
      text('biaoti', '', -119, 0, { size: 40, font: 'text', fit: [170, 60] }),
      node('eventNode', { size: [w + 30, h + 12], anchor: [w / (w + 30), 0.5] }),
    ]),
    node('item2', { size: [w, h + 12], anchor: [0, 0.5], hidden: true, components }, [
      ...sheet(right, w / 2),
      socket,
      node('图', { at: [66, 0], components: [use(Sprite)] }),
      text('zi', '', 188, -3, { size: 38, font: 'text', fit: [160, 64] }),
    ]),
  ];
}
/** Below the columns. */
function watcher({ doll, remarks, atRight }: Watcher): NodeSpec {
  const side = atRight ? -1 : 1;
  const clips = { 站着: 'idle', 生气: 'scold', 高兴: 'cheer' } as const;
  return node(
    '看客',
    { components: [use(Onlooker, { doll: ref('看客/人'), words: ref('吐槽/文字', Label), remarks })] },
    [
      actor('人', puppet(doll, clips), -262 * side, -575, (doll.h * 190) / doll.w),
      speech(56 * side, -580, {
        name: '吐槽',
        width: 430,
        height: 92,
        fontSize: 34,
        tail: atRight ? 'beside-right' : 'beside',
      }),
    ],
  );
}

/** The answer picture: who belongs to whom. */
export function answerPage(pairs: readonly LinkPair[], pictures: readonly Art[]): Art {
  const [w, h] = [556, 470 / pairs.length];
  const label = (words: string, x: number, y: number): Part => [word(words, { font: 'text', size: 34 }), x, y];
  const rows = pairs.flatMap(({ left, right }, i): (Part | string)[] => {
    const y = h * (i + 0.5);
    const strip = rect(0, h * i + 3, w, h - 6, i % 2 ? '#dff1fb' : C.butter, 12);
    return [
      strip,
      label(left, 120, y),
      line(`M226 ${y}H296`, C.red, 6),
      [pictures[i]!, 336, y, 40],
      label(right, 440, y),
    ];
  });
  return mix(w, 470, ...rows);
}

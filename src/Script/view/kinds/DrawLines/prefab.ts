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
  puppet,
  rect,
  round,
  stretch,
  word,
} from '#art/kit/index.ts';
import {
  type Art, actor, button, type NodeSpec, node, pic, ref, speech, text, use, type Values,
} from '#art/prefab/index.ts'; // biome-ignore format: a list
import { Label } from '#engine';
import { countdown, levelRoot, timed } from '#script/view/base/prefab.ts';
import type { Level_15 } from './Level_15.ts';
import type { LinkPair } from './LinkPair.ts';
import { Onlooker, type Remarks } from './Onlooker.ts';

/** From one row to the next, and the height of a card. */
const ROW = 100;
const HIGH = 80;
const [LEFT, RIGHT] = [302, 252];
/** Where the lines begin and end. */
const [FROM, TO] = [-62, 106];

const chalk = stretch(art(60, 16, rect(0, 0, 60, 16, C.white, 8)), 10, 0);
const dot = mix(44, 44, oval(22, 22, 22, 22, C.white), oval(22, 22, 13, 13, C.orange));

/** A blackboard as high as the screen, with a ledge for chalk. */
export const board = (w = 750, h = 1624, color = '#2f6b55'): Art =>
  mix(
    w,
    h,
    rect(0, 0, w, h, color),
    many(9, (i) => oval((i * 311) % w, 150 + i * 170, 230, 44, 'rgba(255,255,255,0.035)')),
  );

interface Pairs {
  pairs: readonly LinkPair[];
  /** What stands beside the words on the right. */
  pictures: readonly Art[];
  place?: Art;
  /** Who stands below and looks on, and what he has to say. */
  onlooker: Doll;
  remarks: Remarks;
}

/** The prefab of a level in which lines are drawn between partners. */
export function lineLevel(type: new () => Level_15, levelNum: number, level: Pairs): NodeSpec {
  const { pairs, pictures, place = board(), onlooker, remarks } = level;
  const values: Values<Level_15> = {
    levelNum,
    levelData: pairs,
    ...timed,
    LineNode: ref('LineNode'),
    itemList1: ref('itemList1'),
    itemList2: ref('itemList2'),
  };
  const y = (row: number) => ROW * Math.floor(pairs.length / 2) - ROW * row - 50;
  const left = ({ left: words }: LinkPair, i: number) =>
    pic(`${i}_1`, card(), FROM - LEFT / 2 + 14, y(i), undefined, { size: [LEFT, HIGH] }, [
      text('biaoti', words, 22, 0, { size: 42, fit: [156, 60] }),
      // As large as the card, but for the sound button; its anchor is where the lines begin.
      node('eventNode', { at: [LEFT / 2 - 14, 0], size: [240, HIGH + 16], anchor: [0.85, 0.5] }, [
        pic('点', dot, 0, 0),
      ]),
      button('tu', round(icon('sound'), C.blue), 48 - LEFT / 2, 0, 74),
    ]);
  const right = ({ right: words }: LinkPair, i: number) =>
    pic(`${i}_2`, card(), TO, y(i), undefined, { size: [RIGHT, HIGH], anchor: [0, 0.5] }, [
      pic('图', pictures[i] as Art, 52, 0, 62, { look: 'bare' }),
      text('zi', words, 164, 0, { size: 38, font: 'text', fit: [150, 70] }),
      pic('点', dot, 0, 0, 30),
    ]);
  return levelRoot(
    [use(type, values)],
    [
      pic('底图', place, 0, 0, 750, { density: 1, look: 'bare' }),
      watcher(onlooker, remarks),
      ...countdown(),
      node('itemList1', {}, pairs.map(left)),
      node('itemList2', {}, pairs.map(right)),
      pic('LineNode', chalk, 0, 0, undefined, { size: [100, 14], anchor: [0, 0.5], look: 'bare', hidden: true }),
    ],
  );
}
/** Below the columns. */
const watcher = (who: Doll, remarks: Remarks): NodeSpec =>
  node('看客', { is: [use(Onlooker, { doll: ref('看客/人'), bubble: ref('吐槽/文字', Label), remarks })] }, [
    actor('人', puppet(who, { 站着: 'idle', 生气: 'scold', 高兴: 'cheer' }), -262, -575, (who.h * 190) / who.w),
    speech(76, -622, { name: '吐槽', words: remarks.first, width: 430, height: 92, fontSize: 34, hidden: false }),
  ]);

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

import { type Art, C, card, line, mix, type Part, ribbon, word } from '#art/kit/index.ts';
import { type Child, jsonFile, type NodeSpec, node, pic, ref, text, use, type Values } from '#art/prefab/index.ts';
import { Label } from '#engine';
import { fill } from '#script/control/widgets/parts/prefab.ts';
import { levelRoot } from '#script/view/base/prefab.ts';
import { type Pieces, pieceFile } from './CharCombineRecord.ts';
import type { Level_28 } from './Level_28.ts';

interface Table {
  pieces: Pieces;
  /** The colour of each, and how it is made of its two parts. */
  looks: Record<string, readonly [color: string, build?: 'beside' | 'below']>;
  /** What lies on the table at first, and where. */
  lying: Record<string, readonly [x: number, y: number]>;
  /** Behind the pieces, with "chengNode" and "chengLabel" in it. */
  scene: readonly Child[];
  /** What comes of the right piece: the hidden actor "eggdg", and the words on a ribbon below it. */
  ending: { shows: NodeSpec; words: string };
}

/** The prefab of a level in which pieces of characters are joined, taken apart and weighed. */
export function joinLevel(type: new () => Level_28, table: Table): NodeSpec {
  const { pieces, looks, lying, scene, ending } = table;
  const values: Values<Level_28> = {
    levelData: jsonFile('json/levelData', pieceFile(pieces)),
    eventNode: ref('eventNode'),
    ziFather: ref('ziFather'),
    itemCloneBaseFather: ref('itemCloneBaseFather'),
    chengNode: ref('chengNode'),
    chengLabel: ref('chengLabel', Label),
    endLabel: ref('endLabel'),
    note: ref('纸条'),
    eggdg: ref('eggdg'),
  };
  /** As large as a square of 100. What is made of others holds these hidden, where they stand in it. */
  const piece = (name: string, x = 0, y = 0, hidden = false): NodeSpec => {
    const [color = C.ink, build] = looks[name] ?? [];
    const [first, second] = pieces[name]?.combination ?? [];
    const [dx, dy] = build === 'beside' ? [-42, 0] : [0, 42];
    return pic(name, word(name, { font: 'text', color, weight: 1 }), x, y, 100, { hidden }, [
      first !== undefined && piece(first, dx, dy, true),
      second !== undefined && piece(second, -dx, -dy, true),
    ]);
  };
  const inPlay = Object.entries(lying).map(([name, at]) => piece(name, ...at));
  const toCopy = Object.keys(pieces).map((name) => piece(name));
  return levelRoot(
    [use(type, values)],
    [
      ...scene,
      pic('纸条', card(), 0, -604, undefined, { size: [600, 70] }, [
        text('说明', '叠在一起能合体，双击能拆开', 0, 0, { size: 36, font: 'text', fit: [540, 50] }),
      ]),
      node('ziFather', { at: [0, -290], size: [360, 270], scale: 1.5 }, inPlay),
      node('itemCloneBaseFather', { hidden: true }, toCopy),
      ending.shows,
      pic('endLabel', ribbon(C.rose, 700), 0, -596, 700, { hidden: true }, [
        text('字', ending.words, 0, 10, { size: 50, color: C.white, fit: [560, 70] }),
      ]),
      node('eventNode', { size: [750, 1334], components: [fill()] }),
    ],
  );
}

/** The answer picture: the two pieces to take apart, the parts to join, and the `last` thing to do with what they make. */
export function answerPage(pieces: Pieces, apart: readonly [string, string], last: string): Art {
  const [whole = '', { combination = [] } = {}] = Object.entries(pieces).find(([, { right }]) => right) ?? [];
  const column = (names: readonly string[], x: number): Part[] =>
    names.map((name, i) => [word(name, { font: 'text', color: i ? C.wine : C.blue }), x, 70 + i * 110, 90]);
  const step = (words: string, x: number, y: number): Part => [word(words, { font: 'text', size: 34 }), x, y];
  return mix(
    556,
    470,
    ...column(apart, 90),
    step('双击拆开', 245, 96),
    line('M190 146H300M280 130l20 16-20 16', C.red, 9),
    ...column(combination, 400),
    step('叠在一起', 130, 330),
    line('M230 330H300M280 314l20 16-20 16', C.red, 9),
    [word(whole, { font: 'text', color: C.red }), 390, 330, 130],
    step(last, 278, 436),
  );
}

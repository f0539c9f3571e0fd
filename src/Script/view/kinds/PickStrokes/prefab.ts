import {
  C,
  mix,
  type Part,
  button as pill,
  rect,
  SQUARE,
  slot,
  strokeArt,
  strokesOf,
  word,
  written,
} from '#art/kit/index.ts';
import {
  type Art,
  button,
  type Child,
  drawn,
  jsonFile,
  type NodeOptions,
  type NodeSpec,
  node,
  pic,
  ref,
  text,
  type Use,
  use,
  type Values,
} from '#art/prefab/index.ts';
import type { Vec2 } from '#engine';
import { levelRoot } from '#script/view/base/prefab.ts';
import { SafeWidget } from '#script/view/parts/SafeWidget.ts';
import type { level_99 } from './level_99.ts';
import { answersOf, type Finds } from './StrokeAnswerData.ts';

export interface Large extends Pick<NodeOptions, 'hidden' | 'look'> {
  at: readonly [x: number, y: number];
  size: number;
  color?: string;
}

/** A point of a character's square in the node of that character. */
const inNode = ({ x, y }: Vec2, size: number): Vec2 => ({
  x: Math.round((x / SQUARE - 0.5) * size),
  y: Math.round((0.5 - y / SQUARE) * size),
});

/** A large character and the strokes that can be picked from it. */
function large(character: string, { at, size, color, ...options }: Large): NodeSpec {
  const strokes = strokesOf(character).map((stroke, i) => {
    const { x, y, w, h } = stroke.box;
    const middle = [((x + w / 2) / SQUARE - 0.5) * size, (0.5 - (y + h / 2) / SQUARE) * size] as const;
    const ink = pic('showSprite', strokeArt(stroke, C.orange), 0, 0, (w * size) / SQUARE, {
      hidden: true,
      look: 'rim',
    });
    return node(`${character}${i + 1}`, { at: middle }, [ink]);
  });
  return pic(character, written(character, color), ...at, size, options, strokes);
}
const linesOf = (character: string, { size }: Large): [string, Vec2[]][] =>
  strokesOf(character).map(({ way }, i) => [`${character}${i + 1}`, way.map((point) => inNode(point, size))]);

interface Picking {
  /** Fills the screen, also that of a long phone: 750 x 1624. */
  place: Art;
  characters: Record<string, Large>;
  finds: Finds;
  /** So many of them win. */
  wins: number;
  textMap?: Record<string, number>;
  /** What lies behind the characters, and before them. */
  behind?: readonly Child[];
  before?: readonly Child[];
  /** Components that give the level a twist. */
  twists?: readonly Use[];
}

const SLOT = [102, 114] as const;

/** The prefab of a level in which characters are found in others: these, the buttons, and a place for each find. */
export function strokeLevel(type: new () => level_99, levelNum: number, level: Picking): NodeSpec {
  const { place, finds, wins, textMap = {}, behind = [], before = [], twists = [] } = level;
  const characters = Object.entries(level.characters);
  const values: Values<level_99> = {
    levelNum,
    passNum: wins,
    textListContent: ref('textListContent'),
    answerContent: ref('answerContent'),
    textContent: ref('textContent'),
    pyContent: ref('pyContent'),
    refreshBtn: ref('refreshBtn'),
    commitBtn: ref('commitBtn'),
    backBtn: ref('backBtn'),
    levelData: jsonFile('json/levelData', { answer: answersOf(finds), textMap }),
    lines: Object.fromEntries(characters.flatMap(([character, how]) => linesOf(character, how))),
  };
  return levelRoot(
    [use(type, values), ...twists],
    [
      pic('底图', drawn(place, 750, { look: 'bare' }), 0, 0, undefined, { density: 1 }),
      ...behind,
      node(
        'textListContent',
        {},
        characters.map(([character, how]) => large(character, how)),
      ),
      ...before,
      places(wins),
      buttons(),
      node('textContent', { hidden: true }, [
        ...Object.keys(finds).map((character) =>
          text(character, character, 0, 0, { size: 54, font: 'text' }, { anchor: [0.5, 0.68] }),
        ),
      ]),
      node('pyContent', { hidden: true }, [
        ...Object.entries(finds).map(([character, [pinyin]]) =>
          text(character, pinyin, 0, 0, { size: 44, font: 'text', color: C.wood, fit: [168, 58] }),
        ),
      ]),
    ],
  );
}

/** In two rows at the foot of the screen. */
function places(count: number): NodeSpec {
  const columns = Math.ceil(count / 2);
  const [stepX, stepY] = [SLOT[0] + 16, SLOT[1] + 14];
  const place = (i: number) =>
    pic(
      `slot${i + 1}`,
      slot(...SLOT),
      ((i % columns) - (columns - 1) / 2) * stepX,
      (0.5 - Math.floor(i / columns)) * stepY,
      SLOT[0],
      {},
      [
        pic('问号', word('?', { size: 54, color: '#e6cfae' }), 0, 2, undefined, { look: 'bare' }),
        node('pyPosNode', { at: [0, 33] }),
      ],
    );
  return node(
    'answerContent',
    { at: [0, -412], size: [columns * stepX, 2 * stepY], is: [use(SafeWidget, { bottom: 130 })] },
    [...Array.from({ length: count }, (_, i) => place(i))],
  );
}

function buttons(): NodeSpec {
  const look = { labelLook: { size: 40 } };
  return node('按钮', { at: [0, -602], size: [710, 104], is: [use(SafeWidget, { bottom: 14 })] }, [
    button('refreshBtn', pill(C.steel, 190, 100), -256, 0, 190, { label: '重来', ...look }),
    button('commitBtn', pill(C.red, 290, 100), 0, 0, 290, { label: '就是这个字', ...look }),
    button('backBtn', pill(C.blue, 190, 100), 256, 0, 190, { label: '退一笔', ...look }),
  ]);
}

/** The answer picture: for every character the strokes that write it, and below them what else must be done. */
export function answerPage(finds: Finds, advice?: string): Art {
  const [columns, w, h] = [6, 104, 138] as const;
  const cards = Object.entries(finds).map(([character, [, strokes = '']], i): Part => {
    const [from = '', ...numbers] = strokes.split(' ');
    const card = mix(
      w,
      h,
      rect(2, 2, w - 4, h - 4, C.butter, 14),
      [written(from, '#e3c9a0'), w / 2, 52, 96],
      [written(from, C.red, numbers.map(Number)), w / 2, 52, 96],
      [word(character, { font: 'text', size: 34 }), w / 2, 115],
    );
    return [card, ((i % columns) + 0.5) * w, (Math.floor(i / columns) + 0.5) * h];
  });
  const height = Math.ceil(cards.length / columns) * h;
  if (!advice) return mix(columns * w, height, ...cards);
  const words = word(advice, { font: 'text', size: 32, color: C.red });
  return mix(columns * w, height + 56, ...cards, [words, (columns * w) / 2, height + 32]);
}

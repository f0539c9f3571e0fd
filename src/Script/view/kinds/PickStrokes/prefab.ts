import { art, C, line, mix, type Part, button as pill, rect, slot, word } from '#art/kit/index.ts';
import {
  type Art, button, type Child, drawn, type NodeOptions, type NodeSpec, node, pic, ref, text, type Use, use, type Values,
} from '#art/prefab/index.ts'; // biome-ignore format: a list
import type { Vec2 } from '#engine';
import { levelRoot } from '#script/view/base/prefab.ts';
import { SafeWidget } from '#script/view/parts/SafeWidget.ts';
import type { level_99 } from './level_99.ts';
import { answersOf, type Finds } from './StrokeAnswerData.ts';
import { skeletons, type Written } from './skeletons.ts';

/** Room around a character for the width of its strokes. */
const ROOM = 10;
const BOX = 100 + 2 * ROOM;
const WIDTH = 8;

/** The points of a stroke; what follows a "~" is a curve through them. */
function pointsOf(stroke: string): Vec2[] {
  const [straight = '', curved] = stroke.split('~');
  const read = (words: string): Vec2[] =>
    [...words.matchAll(/(-?[\d.]+) (-?[\d.]+)/g)].map(([, x, y]) => ({ x: Number(x), y: Number(y) }));
  const start = read(straight);
  return curved === undefined ? start : [...start.slice(0, -1), ...curve([...start.slice(-1), ...read(curved)])];
}
/** A smooth way through all points. */
function curve(points: Vec2[]): Vec2[] {
  const at = (i: number) => points[Math.min(Math.max(i, 0), points.length - 1)]!;
  const through = (a: number, b: number, c: number, d: number, t: number) =>
    b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
  const STEPS = 6;
  return Array.from({ length: (points.length - 1) * STEPS + 1 }, (_, n) => {
    const [i, t] = [Math.floor(n / STEPS), (n % STEPS) / STEPS];
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    return { x: through(a.x, b.x, c.x, d.x, t), y: through(a.y, b.y, c.y, d.y, t) };
  });
}
const drawStroke = (points: Vec2[], color: string, dx = 0, dy = 0) =>
  line(`M${points.map((p) => `${(p.x - dx).toFixed(1)} ${(p.y - dy).toFixed(1)}`).join('L')}`, color, WIDTH);

/** A character, or some of its strokes, as thick as those that one picks. */
export const written = (character: Written, color: string = C.ink, only?: readonly number[]): Art =>
  art(
    BOX,
    BOX,
    skeletons[character]
      .filter((_, i) => !only || only.includes(i + 1))
      .map((stroke) => drawStroke(pointsOf(stroke), color, -ROOM, -ROOM))
      .join(''),
  );

export interface Large extends Pick<NodeOptions, 'hidden' | 'look'> {
  at: readonly [x: number, y: number];
  size: number;
  color?: string;
}

/** A large character and the strokes that can be picked from it. */
function large(character: Written, { at: [x, y], size, color, ...options }: Large): NodeSpec {
  const scale = size / BOX;
  const strokes = skeletons[character].map((stroke, i) => {
    const points = pointsOf(stroke);
    const [xs, ys] = [points.map((p) => p.x), points.map((p) => p.y)];
    const edge = WIDTH / 2 + 1;
    const [left, top] = [Math.min(...xs) - edge, Math.min(...ys) - edge];
    const [w, h] = [Math.max(...xs) + edge - left, Math.max(...ys) + edge - top];
    const picture = art(w, h, drawStroke(points, C.orange, left, top));
    const middle = [(left + w / 2 - 50) * scale, (50 - top - h / 2) * scale] as const;
    return pic(`${character}${i + 1}`, picture, ...middle, w * scale, { hidden: true, look: 'rim' });
  });
  return pic(character, written(character, color), x, y, size, options, strokes);
}
const linesOf = (character: Written, { size }: Large): [string, Vec2[]][] =>
  skeletons[character].map((stroke, i) => [
    `${character}${i + 1}`,
    pointsOf(stroke).map((p) => ({
      x: Math.round(((p.x - 50) * size) / BOX),
      y: Math.round(((50 - p.y) * size) / BOX),
    })),
  ]);

interface Picking {
  /** Fills the screen, also that of a long phone: 750 x 1624. */
  place: Art;
  characters: Partial<Record<Written, Large>>;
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
  const characters = Object.entries(level.characters) as [Written, Large][];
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
    levelData: { answer: answersOf(finds), textMap },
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
        ...Object.keys(finds).map((character) => text(character, character, 0, -20, { size: 50, font: 'text' })),
      ]),
      node('pyContent', { hidden: true }, [
        ...Object.entries(finds).map(([character, [pinyin]]) =>
          text(character, pinyin, 0, 0, { size: 21, font: 'text', color: C.wood, fit: [82, 28] }),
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

/** The answer picture: for every character the strokes that write it, the later ones too. */
export function answerPage(finds: Finds): Art {
  const [columns, w, h] = [5, 106, 150] as const;
  const cards = Object.entries(finds).map(([character, [, strokes = '']], i): Part => {
    const [from = '', ...numbers] = strokes.split(' ');
    const large = written(from as Written, '#d9cfd6');
    const picked = written(from as Written, C.orange, numbers.map(Number));
    const card = mix(
      w,
      h,
      rect(0, 0, w, h, C.butter, 14),
      [large, w / 2, 50, 92],
      [picked, w / 2, 50, 92],
      [word(character, { font: 'text', size: 34 }), w / 2, 122],
    );
    return [card, (i % columns) * (w + 6) + w / 2, Math.floor(i / columns) * (h + 6) + h / 2];
  });
  return mix(columns * (w + 6) - 6, Math.ceil(cards.length / columns) * (h + 6) - 6, ...cards);
}

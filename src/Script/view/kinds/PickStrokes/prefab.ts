import {
  art,
  C,
  clip,
  type Doll,
  dark,
  light,
  type Mood,
  mix,
  oval,
  type Part,
  button as pill,
  rays,
  rect,
  SQUARE,
  sfx,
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
  jsonFile,
  type NodeOptions,
  type NodeSpec,
  node,
  pic,
  ref,
  speech,
  text,
  type Use,
  use,
} from '#art/prefab/index.ts';
import { Layout, Mask, ScrollView, type Vec2 } from '#engine';
import { SlapOn } from '#script/control/widgets/motion/SlapOn.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import type { Remarks } from '#script/view/base/Commentator.ts';
import { background, commentator, commented, levelRoot, person } from '#script/view/base/prefab.ts';
import type { FindWordM } from './FindWordM.ts';
import type { level_99 } from './level_99.ts';
import type { level96 } from './level96.ts';
import { type Parts, withPairs } from './pairs/prefab.ts';
import { answersOf, type Finds, setsOf } from './StrokeAnswerData.ts';

// ---- The large characters

export interface Large extends Pick<NodeOptions, 'look'> {
  at: readonly [x: number, y: number];
  size: number;
  color?: string;
  /** The colour of a stroke that is picked. */
  picked?: string;
  /** The one whose place it takes on the way; until then it is hidden. */
  insteadOf?: string;
}

/** A point of a character's square in the node of that character. */
const inNode = ({ x, y }: Vec2, size: number): Vec2 => ({
  x: Math.round((x / SQUARE - 0.5) * size),
  y: Math.round((0.5 - y / SQUARE) * size),
});

/** A large character and the strokes that can be picked from it. Without `inkName` a stroke's ink bears the stroke's name. */
function large(character: string, how: Large, inkName?: string): NodeSpec {
  const { at, size, color, picked = C.orange, insteadOf, look } = how;
  const strokes = strokesOf(character).map((stroke, i) => {
    const { x, y, w, h } = stroke.box;
    const id = `${character}${i + 1}`;
    const middle = [((x + w / 2) / SQUARE - 0.5) * size, (0.5 - (y + h / 2) / SQUARE) * size] as const;
    const ink = pic(inkName ?? id, strokeArt(stroke, picked), 0, 0, (w * size) / SQUARE, { hidden: true, look: 'rim' });
    return node(id, { at: middle }, [ink]);
  });
  return pic(character, written(character, color), ...at, size, { look, hidden: insteadOf !== undefined }, strokes);
}
const linesOf = (character: string, { size }: Large): [string, Vec2[]][] =>
  strokesOf(character).map(({ way }, i) => [`${character}${i + 1}`, way.map((point) => inNode(point, size))]);

// ---- Levels

/** Somebody behind the counter on which the finds lie. */
interface Host {
  who: Doll;
  /** How he looks while the player searches. */
  mood: Mood;
  /** For a 'miss' and some of the finds: 14 characters at most. */
  remarks: Remarks;
  /** The colour of the counter. */
  counter: string;
}
interface Picking {
  /** Fills the screen, also that of a long phone: 750 x 1624. */
  place: Art;
  /** One for `gridLevel` and `listLevel`. */
  characters: Record<string, Large>;
  finds: Finds;
  /** So many of them win. */
  wins: number;
  /** What lies behind the characters, and before them. */
  behind?: readonly Child[];
  before?: readonly Child[];
  host?: Host;
  /** Is shown for three seconds when the level is won, before the place as it looks `afterwards`. */
  ending?: readonly Child[];
  afterwards?: Art;
}
interface Twisted extends Picking {
  /** See `withPairs`. */
  parts?: Parts;
  textMap?: Record<string, number>;
  /** Components that give the level a twist. */
  twists?: readonly Use[];
}

/** The prefab of a level with several large characters. */
export function strokeLevel(type: new () => level_99, level: Twisted): NodeSpec {
  const { values, around } = common({ ...level, finds: withPairs(level.finds, level.parts, level.characters) });
  const characters = Object.entries(level.characters).map(([character, how]) => large(character, how, 'showSprite'));
  const all = node('textListContent', {}, characters);
  const component = use(type, { ...values, passNum: level.wins, textListContent: ref(all) });
  return levelRoot([component, ...(level.twists ?? [])], around(all, places(level.wins)));
}

/** The prefab of a level with one, and with 20 finds at most. */
export function gridLevel(type: new () => level96, level: Picking): NodeSpec {
  const { values, around } = common(level);
  const one = large(...onlyCharacter(level), 'showSprite');
  const component = use(type, { ...values, answerNum: level.wins, textNode: ref(one) });
  return levelRoot([component], around(one, places(level.wins)));
}

/** The prefab of a level with one, whose finds lie in a list that scrolls. To win with all of them, give their number. */
export function listLevel(type: new () => FindWordM, level: Picking): NodeSpec {
  const { values, around } = common(level);
  const one = large(...onlyCharacter(level));
  const isSetCount = level.wins < Object.keys(level.finds).length;
  const component = use(type, {
    ...values,
    isSetCount,
    answerNum: isSetCount ? level.wins : 0,
    textNode: ref(one),
    answerNode: ref('answerNode'),
    answerScrollView: ref('answerScrollView', ScrollView),
  });
  return levelRoot([component], around(one, list(level.wins)));
}

const onlyCharacter = ({ characters }: Picking) => Object.entries(characters)[0] as [string, Large];

/** What all of them have: values for the component, and the root's children around the characters and the places. */
function common(level: Twisted) {
  const { place, finds, wins, textMap = {}, behind = [], before = [], host, ending, afterwards } = level;
  const speaker = host && speakerOf(host);
  const { width, letter } = shelf(wins);
  const values = {
    answerContent: ref('answerContent'),
    textContent: ref('textContent'),
    pyContent: ref('pyContent'),
    refreshBtn: ref('refreshBtn'),
    commitBtn: ref('commitBtn'),
    backBtn: ref('backBtn'),
    levelData: jsonFile('json/levelData', { answer: answersOf(finds), textMap }),
    lines: Object.fromEntries(Object.entries(level.characters).flatMap(([character, how]) => linesOf(character, how))),
    ...commented(speaker),
  };
  const look = (character: string) =>
    text(character, character, 0, 0, { size: letter, font: 'text' }, { anchor: [0.5, 0.5 + 10 / letter] });
  const reading = ([character, [pinyin]]: [string, Finds[string]]) =>
    text(character, pinyin, 0, 0, { size: 44, font: 'text', color: C.wood, fit: [2 * width - 24, 58] });
  const around = (characters: NodeSpec, slots: NodeSpec): Child[] => [
    background('底图', place, 750, { density: host ? 1.5 : 1 }),
    ...behind,
    characters,
    ...before,
    ending
      ? node('aniNode', { hidden: true }, [
          afterwards && background('之后', afterwards, 750),
          slapped('光芒', halo, 0, 180, 680, 0.4),
          ...ending,
        ])
      : null,
    host && speaker ? counter(host.counter, speaker, wins) : null,
    slots,
    buttons(),
    node('textContent', { hidden: true }, Object.keys(finds).map(look)),
    node('pyContent', { hidden: true }, Object.entries(finds).map(reading)),
  ];
  return { values, around };
}

// ---- The foot of the screen

/** How far the lowest row is from the screen's edge. */
const FOOT = 130;

/** How the places for so many finds lie: in two rows of ten at most, or else in three of nine. The rest must be scrolled to. */
function shelf(count: number) {
  const [rows, longest, row, high] = count > 20 ? [3, 9, 95, 88] : [2, 10, 128, 114];
  const columns = Math.min(longest, Math.ceil(count / rows));
  const step = Math.min(118, Math.floor(730 / columns));
  const width = Math.min(102, step - 6);
  const letter = rows > 2 ? 42 : width > 90 ? 54 : 48;
  return { columns, step, row, width, high, letter, height: rows * row };
}
const placeAt = (name: string, x: number, y: number, { width, high }: ReturnType<typeof shelf>): NodeSpec =>
  pic(name, slot(width, high), x, y, width, { look: 'paper' }, [
    pic('问号', word('?', { size: 54, color: '#e6cfae' }), 0, 2, undefined, { look: 'bare' }),
    node('pyPosNode', { at: [0, Math.round(high * 0.3)] }),
  ]);
/** A node of this size that stays so far above the lower edge. */
const pinned = (size: readonly [number, number], bottom: number, ...components: Use[]): NodeOptions => ({
  at: [0, bottom + size[1] / 2 - 667],
  size,
  components: [use(SafeWidget, { bottom }), ...components],
});

function places(count: number): NodeSpec {
  const look = shelf(count);
  const { columns, step, row, height } = look;
  const place = (i: number) =>
    placeAt(`slot${i + 1}`, ((i % columns) - (columns - 1) / 2) * step, (0.5 - Math.floor(i / columns)) * row, look);
  const all = Array.from({ length: count }, (_, i) => place(i));
  return node('answerContent', pinned([columns * step, height], FOOT), all);
}

function list(count: number): NodeSpec {
  const look = shelf(count);
  const { columns, step, row, width, high, height } = look;
  const [gapX, gapY] = [step - width, row - high];
  const size = [columns * step + gapX, height] as const;
  const grid = use(Layout, { kind: 'grid', gapX, gapY, left: gapX, top: gapY / 2, bottom: gapY / 2, fit: true });
  const scrolls = [use(Mask, { shape: 'rect' }), use(ScrollView, { content: ref('answerContent') })];
  return node('answerScrollView', pinned(size, FOOT, ...scrolls), [
    placeAt('answerNode', 0, 0, look),
    node('answerContent', { at: [0, height / 2], size, anchor: [0.5, 1], components: [grid] }),
  ]);
}

/** The first two stand in the middle. The third comes and goes beside them, and moves neither. */
function buttons(): NodeSpec {
  const one = (name: string, label: string, color: string, x: number, width: number, size: number): NodeSpec =>
    button(name, pill(color, width, 100), x, 0, width, { label, labelLook: { size } });
  return node('按钮', pinned([750, 104], 14), [
    one('refreshBtn', '重来', C.steel, -132, 150, 40),
    one('commitBtn', '就是这个字', C.red, 82, 250, 40),
    one('backBtn', '退一笔', C.blue, 290, 140, 34),
  ]);
}

/** He is seen from the chest up, and speaks in one row beside his head, below the large characters. */
function speakerOf({ who, mood, remarks }: Host): NodeSpec {
  const size = 0.74;
  const moods = { 站着: { mood }, 高兴: { mood: 'happy', arms: ['cheer', 'cheer'] } } as const;
  const he = person('他', who, -146, 232 - who.h * size, { size, moods });
  const mouth = node('看客', { at: [-146, -6], size: [2, 2] }, [he, speech(0, 0, { fontSize: 34, tail: 'beside' })]);
  return commentator(mouth, remarks, { longest: 14 });
}
function counter(color: string, speaker: NodeSpec, count: number): NodeSpec {
  const [w, h] = [750, 500];
  const board = art(w, h, rect(0, 4, w, h - 4, color) + rect(0, 4, w, 10, light(0.35)) + rect(0, 14, w, 6, dark(0.15)));
  return node('柜台', pinned([2, 2], FOOT + shelf(count).height + 22), [
    speaker,
    background('台面', board, w, { at: [0, -h / 2], density: 0.5 }),
  ]);
}

// ---- For a level's own use

/** Covers the large characters, so that the ending stands out. */
const halo = art(
  680,
  680,
  oval(340, 340, 340, 340, C.paper) + clip(oval(340, 340, 340, 340, '#000'), rays(C.butter, 680, 680).svg),
);

/** Something of the ending, slapped on after so many seconds. */
export const slapped = (name: string, thing: Art, x: number, y: number, width: number, delay = 0.6): NodeSpec =>
  pic(name, thing, x, y, width, { density: 1, components: [use(SlapOn, { delay })] });
/** The ending's word, across the large character. */
export const exclamation = (words: string, y = 20): NodeSpec =>
  slapped('喝彩', sfx(words), 0, y, Math.min(560, words.length * 140), 0.8);

/** The answer picture: the strokes that write the first `count` characters, and below them what else must be done. */
export function answerPage(finds: Finds, { count, advice }: { count?: number; advice?: string } = {}): Art {
  const shown = Object.entries(finds).slice(0, count);
  const [columns, w, h] = [shown.length > 15 ? 6 : shown.length > 12 ? 5 : 4, 104, 138] as const;
  const cards = shown.map(([character, [, way = '']], i): Part => {
    const card = mix(w, h, rect(2, 2, w - 4, h - 4, C.butter, 14), ...marked(way, w / 2, 52), [
      word(character, { font: 'text', size: 34 }),
      w / 2,
      115,
    ]);
    return [card, ((i % columns) + 0.5) * w, (Math.floor(i / columns) + 0.5) * h];
  });
  const height = Math.ceil(cards.length / columns) * h;
  if (!advice) return mix(columns * w, height, ...cards);
  const words = word(advice, { font: 'text', size: 32, color: C.red });
  return mix(columns * w, height + 56, ...cards, [words, (columns * w) / 2, height + 32]);
}
/** The large characters of a way, pale and side by side, with its strokes in red. */
function marked(way: string, x: number, y: number): Part[] {
  const ids = setsOf(way)[0] ?? [];
  const from = [...new Set(ids.map((id) => id.charAt(0)))];
  const size = 96 / from.length;
  return from.flatMap((character, i): Part[] => {
    const numbers = ids.filter((id) => id.startsWith(character)).map((id) => Number(id.slice(1)));
    const left = x + (i - (from.length - 1) / 2) * size;
    return [
      [written(character, '#e3c9a0'), left, y, size],
      [written(character, C.red, numbers), left, y, size],
    ];
  });
}

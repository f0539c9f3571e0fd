import { type Art, art, C, card, type Doll, key, mix, type Part, panel, rect, word } from '#art/kit/index.ts';
import {type Child, type NodeSpec, node, pic, ref, speech, text, use, type Values,
} from '#art/prefab/index.ts'; // biome-ignore format: a list
import { countdown, levelRoot, person, tailpiece, timed } from '#script/view/base/prefab.ts';
import { SafeWidget } from '#script/view/parts/SafeWidget.ts';
import { COLORS, IN_TRAY, type level_105 } from './level_105.ts';
import { placesOf, type WordBlocks } from './WordBlocks.ts';

/** From one cell to the next. A block's cells can be touched beyond their edges: in the tray they are small. */
const PITCH = 100;
const TOUCHED = 128;
const MARGIN = 18;
const TRAY = { w: 714, h: 324, gap: 44 };

interface Board {
  levelData: WordBlocks;
  /** Fills the screen, also that of a long phone. */
  place: Child;
  /** Whoever has something to say about the words, from behind the board. */
  reader: Doll;
  /** What comes to light in the tray when all blocks have left it: some things, and words below them. */
  ending: { things: readonly Art[]; words: string };
  /** The colour of the board's frame. */
  frame?: string;
}

/** The prefab of a level in which blocks of characters complete the words on a board. */
export function blockLevel(type: new () => level_105, levelNum: number, level: Board): NodeSpec {
  const { levelData, place, reader, ending, frame = C.oak } = level;
  const rows = levelData.board.map((row) => [...row]);
  const [w, h] = [PITCH * (rows[0]?.length ?? 0), PITCH * rows.length];
  const values: Values<level_105> = {
    levelNum,
    levelData,
    ...timed,
    Layout: ref('Layout'),
    ChooseNodeList: ref('ChooseNodeList'),
    reader: ref('reader'),
    speakItem: ref('speakItem'),
    ending: ref('ending'),
  };
  const bottom = -667 + MARGIN;
  const board = bottom + TRAY.h + 34 + h / 2;
  const cells = rows.flatMap((row, y) =>
    row.map((character, x) => {
      const printed = levelData.blocks[y]?.[x] === '.';
      const at = [(x + 0.5) * PITCH - w / 2, h / 2 - (y + 0.5) * PITCH] as const;
      return cell(printed ? character : '', at, PITCH);
    }),
  );
  return levelRoot(
    [use(type, values)],
    [
      place,
      ...countdown(),
      node('桌', { size: [750, 1334], is: [use(SafeWidget, { bottom: 0 })] }, [
        // His bubble hangs on the node, beside his mouth.
        node('reader', { at: [-150, board + h / 2 + 44], size: [20, 20] }, [
          person('脸', reader, -92, -122, { size: 0.62 }),
        ]),
        pic('框', panel(200, 200, C.paper, frame), 0, board - 4, undefined, { size: [w + 50, h + 56] }),
        node('Layout', { at: [0, board], size: [w, h] }, cells),
        pic('盘', card(60, 60, C.paper), 0, bottom + TRAY.h / 2, undefined, { size: [TRAY.w, TRAY.h], look: 'paper' }),
        tailpiece('ending', bottom + TRAY.h / 2, ending.words, ...ending.things),
        node('ChooseNodeList', { at: [0, bottom + TRAY.h / 2] }, blocksOf(levelData)),
      ]),
      speech(0, 0),
    ],
  );
}

/** A tile with its character; without one, the gap for it. */
const cell = (character: string, at: readonly [number, number], size: number): NodeSpec =>
  node(character, { at, size: [size, size] }, [
    pic('Bg', character ? key() : gap, 0, 0, undefined, { size: [PITCH - 6, PITCH - 6], look: 'bare' }),
    character !== '' && text('Label', character, 0, 6, { size: 62, font: 'text' }),
  ]);
const gap = art(98, 98, rect(0, 0, 98, 98, '#e3d3b4', 16) + rect(0, 8, 98, 90, '#f4e8cf', 16));

/** The blocks as they lie in the tray, in rows. Each hangs on its first cell. */
function blocksOf({ board, blocks }: WordBlocks): NodeSpec[] {
  const numbers = [...new Set(blocks.join('').replaceAll('.', ''))].sort();
  const shapes = numbers.map((number) => {
    const all = blocks.flatMap((row, y) =>
      [...row].flatMap((n, x) => (n === number ? [{ character: board[y]?.[x] ?? '', x, y }] : [])),
    );
    const [xs, ys] = [all.map(({ x }) => x), all.map(({ y }) => y)];
    const [left, top] = [Math.min(...xs), Math.min(...ys)];
    const step = PITCH * IN_TRAY;
    return { all, left, top, w: (Math.max(...xs) - left + 1) * step, h: (Math.max(...ys) - top + 1) * step };
  });
  const perRow = Math.ceil(shapes.length / 2);
  return [shapes.slice(0, perRow), shapes.slice(perRow)].flatMap((row, r) => {
    const width = row.reduce((sum, { w }) => sum + w + TRAY.gap, -TRAY.gap);
    let x = -width / 2;
    return row.map(({ all, left, top, w, h }) => {
      const [first] = all as [(typeof all)[number]];
      const step = PITCH * IN_TRAY;
      const middle = (0.5 - r) * (TRAY.h / 2);
      const at = [x + (first.x - left + 0.5) * step, middle + h / 2 - (first.y - top + 0.5) * step] as const;
      x += w + TRAY.gap;
      const inside = all.map(({ character, x, y }) =>
        cell(character, [(x - first.x) * PITCH, (first.y - y) * PITCH], TOUCHED),
      );
      return node('ChooseNode', { at, scale: IN_TRAY }, inside);
    });
  });
}

/** The answer picture: the whole board, a colour for each word. */
export function answerPage(levelData: WordBlocks): Art {
  const step = 90;
  const tiles = Object.keys(levelData.answer).flatMap((name, i) =>
    placesOf(levelData, name).map(([row, column], at): Part => {
      const color = `#${COLORS[i + 1]?.toString(16).padStart(6, '0')}`;
      const tile = mix(84, 84, rect(0, 0, 84, 84, color, 14), [
        word(name.charAt(at), { font: 'text', size: 54 }),
        42,
        42,
      ]);
      return [tile, (column + 0.5) * step, (row + 0.5) * step];
    }),
  );
  return mix(step * (levelData.board[0]?.length ?? 0), step * levelData.board.length, ...tiles);
}

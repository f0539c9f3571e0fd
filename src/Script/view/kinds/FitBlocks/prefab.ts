import {
  type Art,
  art,
  C,
  card,
  type Doll,
  dark,
  key,
  light,
  mix,
  type Part,
  panel,
  rect,
  stretch,
  word,
} from '#art/kit/index.ts';
import { type Child, jsonFile, type NodeSpec, node, pic, ref, speech, text, use } from '#art/prefab/index.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import type { Remarks } from '#script/view/base/Commentator.ts';
import {
  commentator,
  commented,
  countdown,
  countdownRefs,
  levelRoot,
  person,
  tailpiece,
} from '#script/view/base/prefab.ts';
import { COLORS } from './FitBlocks.ts';
import type { level_105 } from './level_105.ts';
import type { level145 } from './level145.ts';
import { cellsOf, homesOf, IN_TRAY } from './tray.ts';
import {
  type AnswerFile,
  blockFile,
  charactersOf,
  groupedBy,
  placesOf,
  type WordBlocks,
  wordsOf,
} from './WordBlocks.ts';

/** From one cell to the next. A block's cells can be touched beyond their edges: in the tray they are small. */
const PITCH = 100;
const TOUCHED = 128;
const MARGIN = 18;
const TRAY = { w: 714, h: 332 };
const ROWS_HEIGHT = TRAY.h - 12;

interface Reader {
  doll: Doll;
  /** A word for each word; without them he only reads out. */
  remarks?: Remarks;
}
interface Board {
  board: WordBlocks;
  /** Fills the screen, also that of a long phone. */
  place: Child;
  /** Whoever looks over the board. */
  reader?: Reader;
  /** What comes to light in the tray when all blocks have left it: some things, and words below them. */
  ending?: { things: readonly Art[]; words: string };
  /** The colour of the board's frame. */
  frame?: string;
}

/** The prefab of a level that makes its printed characters and its blocks from its data file. */
export function blockLevel(type: new () => level_105, level: Board): NodeSpec {
  const { values, children } = table(level);
  const templates = { gameLabelBase: ref('gameLabelBase'), choseNodeBase: ref('ChooseNode') };
  return levelRoot(
    [use(type, { levelData: jsonFile('json/levelData', blockFile(level.board)), ...values, ...templates })],
    [children, letter('gameLabelBase', '', true), node('ChooseNode', { hidden: true }, [cell('', 0, 0)])],
  );
}

/**
 * The prefab of a level in which they stand ready. `trophies` stand above the board, counted from its upper edge, and the end
 * waits so many `seconds` for the last word.
 */
export function readyLevel(
  type: new () => level145,
  level: Board & { trophies: readonly Child[]; seconds: number },
): NodeSpec {
  const file = blockFile(level.board, level.seconds);
  const characters = charactersOf(file);
  const groups = groupedBy(characters, 'answerId');
  const blocks = homesOf(groups, PITCH, ROWS_HEIGHT).map(({ x, y }, i) => {
    const cells = cellsOf(groups[i] ?? [], PITCH).map(({ ziStr, x, y }) => cell(ziStr, x, y));
    return node('ChooseNode', { at: [x, y], scale: IN_TRAY }, cells);
  });
  const { values, children } = table(level, { blocks, trophies: level.trophies });
  const answers: AnswerFile = { answer: level.board.words, AnswerArr: wordsOf(characters), SoundTime: file.SoundTime };
  return levelRoot(
    [use(type, { levelData: jsonFile('json/levelData', answers), ...values, trophies: ref('trophies') })],
    children,
  );
}

/** Ten trophies in two rows beside the reader: for each word a blank, and over it a thing with a caption of four characters at most. */
export function gallery(color: string, captions: Record<string, string>, things: Record<string, Art>): Child[] {
  const blank = mix(94, 94, rect(0, 0, 94, 94, dark(0.2), 10), [word('?', { size: 50, color: light(0.6) }), 47, 47]);
  const wall = art(506, 202, rect(0, 0, 506, 202, color, 14) + rect(0, 0, 506, 202, dark(0.35), 14));
  const frames = Object.entries(captions).flatMap(([name, caption], i) => {
    const thing = things[name] as Art;
    const [x, y] = [-92 + (i % 5) * 100, i < 5 ? 175 : 80];
    const framed = mix(
      94,
      94,
      rect(0, 0, 94, 94, color, 10),
      rect(3, 3, 88, 62, C.paper, 8),
      [thing, 47, 34, 58],
      [word(caption, { font: 'text', size: 22.5, color: C.white }), 47, 79],
    );
    return [
      pic('空位', blank, x, y, 93, { look: 'bare' }),
      pic(name, framed, x, y, 93, { hidden: true, look: 'paper' }),
    ];
  });
  return [pic('墙', wall, 108, 125, 506, { look: 'bare' }), frames];
}

/** The lines of a gallery: each word is read out with its caption. */
export const readOut = <Voice extends string>(voice: Voice, captions: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(captions).map(([name, caption]): [string, [Voice, string]] => [
      name,
      [voice, `${name}，${caption}！`],
    ]),
  );

/** Board, tray and all around them, and what the level's component is told of them. */
function table(level: Board, ready?: { blocks: readonly Child[]; trophies: readonly Child[] }) {
  const { board, place, reader, ending, frame = C.oak } = level;
  const { gameArray } = blockFile(board);
  const columns = gameArray[0]?.length ?? 0;
  const [w, h] = [PITCH * columns, PITCH * gameArray.length];
  const tray = -667 + MARGIN + TRAY.h / 2;
  const middle = tray + TRAY.h / 2 + 34 + h / 2;
  const teller = reader && behindBoard(reader, middle + h / 2);
  const values = {
    ...countdownRefs,
    ...commented(teller),
    HorizontalNum: columns,
    Layout: ref('Layout'),
    ChooseNodeList: ref('ChooseNodeList'),
    ...(ending && { ending: ref('ending') }),
  };
  const places = gameArray.flatMap((row, y) =>
    row.map((entry, x) => {
      const isPrinted = entry.split('_').length === 3;
      const at = [(x + 0.5) * PITCH - w / 2, h / 2 - (y + 0.5) * PITCH] as const;
      const print = ready && isPrinted && letter('Label', entry.charAt(0));
      return node('格', { at, size: [PITCH, PITCH] }, [tile(isPrinted ? key() : gap), print]);
    }),
  );
  const children: Child[] = [
    place,
    ...countdown(),
    node('桌', { size: [750, 1334], components: [use(SafeWidget, { bottom: 0 })] }, [
      ready && node('trophies', { at: [0, middle + h / 2] }, ready.trophies),
      teller,
      pic('框', panel(200, 200, C.paper, frame), 0, middle - 4, undefined, { size: [w + 50, h + 56] }),
      node('Layout', { at: [0, middle], size: [w, h] }, places),
      pic('盘', card(60, 60, C.paper), 0, tray, undefined, { size: [TRAY.w, TRAY.h], look: 'paper' }),
      ending && tailpiece('ending', tray, ending.words, ...ending.things),
      node('ChooseNodeList', { at: [0, tray], size: [TRAY.w, ROWS_HEIGHT] }, ready?.blocks),
    ]),
    reader?.remarks && speech(0, 0, { tail: 'beside' }),
  ];
  return { values, children };
}

/** His bubble hangs on the node, beside his mouth. */
function behindBoard({ doll, remarks }: Reader, edge: number): NodeSpec {
  const face = person('脸', doll, -130, -64, { size: 0.62 });
  return commentator(node('reader', { at: [-112, edge - 14], size: [20, 20] }, [face]), remarks ?? {}, {
    longest: 18,
    unwritten: !remarks,
  });
}

const tile = (look: Art): NodeSpec => pic('Bg', look, 0, 0, undefined, { size: [PITCH - 6, PITCH - 6], look: 'bare' });
const letter = (name: string, character: string, hidden = false): NodeSpec =>
  text(name, character, 0, 6, { size: 62, font: 'text' }, { hidden });
const cell = (character: string, x: number, y: number): NodeSpec =>
  node('di', { at: [x, y], size: [TOUCHED, TOUCHED] }, [tile(key()), letter('Label', character)]);
const gap = stretch(
  art(120, 120, rect(0, 0, 120, 120, '#e3d3b4', 24) + rect(0, 8, 120, 112, '#f4e8cf', 24)),
  34,
  34,
  34,
  34,
);

/** The answer picture: the whole board, a colour for each word. */
export function answerPage(level: WordBlocks): Art {
  const step = 90;
  const tiles = level.words.flatMap((name, i) =>
    placesOf(level, name).map(([row, column], at): Part => {
      const color = `#${COLORS[i + 1]}`;
      const tile = mix(84, 84, rect(0, 0, 84, 84, color, 14), [
        word(name.charAt(at), { font: 'text', size: 54 }),
        42,
        42,
      ]);
      return [tile, (column + 0.5) * step, (row + 0.5) * step];
    }),
  );
  return mix(step * (level.board[0]?.length ?? 0), step * level.board.length, ...tiles);
}

import {
  art,
  C,
  card,
  centred,
  light,
  line,
  mix,
  type Part,
  rect,
  ribbon,
  sheet,
  stretch,
  word,
} from '#art/kit/index.ts';
import {
  type Art,
  button,
  type Child,
  click,
  jsonFile,
  type NodeSpec,
  node,
  pic,
  ref,
  speech,
  spoken,
  text,
  use,
  type Values,
} from '#art/prefab/index.ts';
import { Label, Layout } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { TesselButton } from '#script/control/widgets/TesselButton.ts';
import type { Remarks } from '#script/view/base/Commentator.ts';
import { background, commented, levelRoot } from '#script/view/base/prefab.ts';
import type { PoemLevel } from './PoemLevel.ts';
import { PoemSlot } from './PoemSlot.ts';
import { type Poem, phrasesOf, poemFile } from './PoemSlotData.ts';

/** A sticker in the tray. */
const CELL = { w: 172, h: 104, gap: 8, columns: 4 };
/** The height of a line: a slot is as high, so that a thumb finds it. */
const LINE = 100;
const MARGIN = 16;
const PAGE = 4 * LINE + 36;

/** Lines of seven characters are written smaller than those of five. */
const letterOf = ({ lines }: Poem): number => (lines.some((line) => line.join('').length > 5) ? 56 : 76);

interface Page {
  poem: Poem;
  /** Above the poem, from the middle of its upper edge: the place, and whoever is there. */
  scene: readonly Child[];
  /** What phrases look like, named by their words. */
  illustrations?: readonly NodeSpec[];
  /** Whoever has a say in it: a `commentator` of the `scene`. */
  poet?: NodeSpec;
  /** What is to be read when the poem is right. */
  epilogue?: string;
}

/** The prefab of a poem to put together: its scene, the page, the tray with the stickers and the seal that hands it in. */
export function poemLevel(type: new () => PoemLevel, page: Page): NodeSpec {
  const { poem, scene, illustrations = [], poet, epilogue } = page;
  const trayHeight = Math.ceil(phrasesOf(poem).length / CELL.columns) * (CELL.h + CELL.gap);
  const tray = -667 + MARGIN + trayHeight / 2;
  const middle = tray + (trayHeight + PAGE) / 2 + 10;
  const letter = letterOf(poem);
  const titleSize = Math.min(58, Math.floor(220 / poem.title.length));
  const level: Values<PoemLevel> = {
    levelData: jsonFile('json/levelData', poemFile(poem), 'brush'),
    ...commented(poet),
    lineList: ref('lineList'),
    Bottom: ref('Bottom'),
    Title: ref('Title', Label),
    Kuang: ref('Kuang'),
    Item: ref('Item'),
    illustrations: ref('illustrations'),
    ...(epilogue !== undefined && { Title1: ref('Title1') }),
  };
  const hidden = illustrations.map((one) => ({ ...one, hidden: true }));
  const grid = use(Layout, { kind: 'grid', gapX: CELL.gap, gapY: CELL.gap, top: CELL.gap / 2 });
  const handIn = { clicks: click(ref('level'), type, 'Onsubmit'), components: [use(TesselButton)] };
  return levelRoot(
    [use(type, level)],
    [
      node('桌', { size: [750, 1334], components: [use(SafeWidget, { bottom: 0 })] }, [
        node('景', { at: [0, middle + PAGE / 2] }, [...scene, node('illustrations', {}, hidden)]),
        pic('纸', leaf, 0, middle, undefined, { size: [738, PAGE] }),
        node(
          'lineList',
          { at: [0, middle] },
          [0, 1, 2, 3].map((row) => verse(row, letter)),
        ),
        text('Title', '', 292, middle + 84, { size: titleSize, font: 'brush', lineHeight: titleSize + 2 }),
        text('作者', [...poem.poet].join('\n'), 226, middle + 60, {
          size: 32,
          font: 'brush',
          color: C.walnut,
          lineHeight: 34,
        }),
        button('交卷', seal('交卷'), 270, middle - PAGE / 2 + 92, 146, handIn),
        node('Bottom', {
          at: [0, tray],
          size: [CELL.columns * (CELL.w + CELL.gap) - CELL.gap, trayHeight],
          components: [grid],
        }),
        epilogue !== undefined && lastWords(epilogue, tray),
      ]),
      tile(),
      slot(letter),
      poet && speech(0, 0),
    ],
  );
}

/** The place of a poem, painted around the middle of the page's upper edge; y goes down. */
export const backdrop = (...parts: (Part | string)[]): NodeSpec =>
  background('背景', centred(1100, 1940, ...parts), undefined, { density: 1.5 });

/** What the bundle of every poem holds besides its prefab and its photo. */
export const recital = (levelNum: number, poem: Poem, voice: Parameters<typeof spoken>[0], remarks: Remarks = {}) => ({
  sounds: [[`level${levelNum}/错误`, '错误']] as const,
  lines: spoken(voice, [...phrasesOf(poem), ...Object.values(remarks)]),
  answer: answerPage(poem),
});

/** A line, with the sign at its end. */
const verse = (row: number, letter: number): NodeSpec =>
  node(`${row + 1}`, { at: [-322, (1.5 - row) * LINE], anchor: [0, 0.5], components: [use(Layout, { gapX: 6 })] }, [
    text('点', row % 2 ? '。' : '，', 0, -6, { size: letter * 0.7, font: 'brush' }),
  ]);

/** A place in the tray with its sticker, to copy. */
const tile = (): NodeSpec =>
  pic('Kuang', hollow, 0, 0, undefined, { look: 'bare', hidden: true }, [
    pic('Label', card(), 0, 0, undefined, { size: [CELL.w - 8, CELL.h - 8] }, [
      text('字', '', 0, 2, { size: 50, font: 'brush' }),
    ]),
  ]);
/** A place in the poem, to copy. */
function slot(letter: number): NodeSpec {
  const components = [use(PoemSlot, { Label: ref('./Label', Label), Line: ref('./Line') })];
  return node('Item', { size: [LINE, LINE], hidden: true, components }, [
    pic('Line', blank, 0, 0, undefined, { size: [LINE, LINE - 14], look: 'bare' }),
    text('Label', '', 0, 2, { size: letter, font: 'brush' }),
  ]);
}
const lastWords = (words: string, y: number): NodeSpec =>
  pic('Title1', ribbon(C.jade, 700), 0, y, 700, { opacity: 0 }, [
    text('字', words, 0, 12, { size: 38, color: C.white, fit: [570, 60] }),
  ]);

/** What is left in the tray of a sticker that was taken. */
const hollow = art(
  CELL.w,
  CELL.h,
  rect(5, 5, CELL.w - 10, CELL.h - 10, light(0.2), 16, {
    stroke: light(0.55),
    'stroke-width': 4,
    'stroke-dasharray': '11 9',
  }),
);
/** A tinted field with a line below it. */
const blank = stretch(art(60, 60, rect(0, 0, 60, 60, '#f7e4bb', 14) + rect(4, 54, 52, 6, C.walnut, 3)), 16);
/** Writing paper with a border. */
const leaf = stretch(
  art(
    140,
    140,
    rect(0, 0, 140, 140, C.paper, 18) + rect(14, 14, 112, 112, 'none', 10, { stroke: '#ecd3a5', 'stroke-width': 4 }),
  ),
  30,
);

/** A seal in red ink, cut by hand. */
const seal = (words: string): Art =>
  mix(
    160,
    160,
    rect(0, 0, 160, 160, '#d3222a', 26),
    line('M16 22Q80 12 144 20Q150 80 143 142Q80 150 18 142Q10 80 16 22', C.paper, 5),
    [word(words, { font: 'brush', size: 66, color: C.paper, weight: 3 }), 80, 82],
  );

/** The poem as it should be, for the answer popup. */
const answerPage = (poem: Poem): Art =>
  mix(
    620,
    640,
    [sheet(620, 640), 310, 320],
    [word(poem.title, { font: 'brush', size: 76, color: C.wine }), 330, 90],
    [
      word(poem.lines.map((line) => line.join('')).join('\n'), { font: 'brush', size: letterOf(poem) + 8, gap: 0.3 }),
      340,
      370,
    ],
  );

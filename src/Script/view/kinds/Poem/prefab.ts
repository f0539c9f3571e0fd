import { art, C, card, line, mix, rect, ribbon, sheet, stretch, word } from '#art/kit/index.ts';
import {
  type Art, button, type Child, click, type NodeSpec, node, pic, ref, speech, text, use, type Values,
} from '#art/prefab/index.ts'; // biome-ignore format: a list
import { Label } from '#engine';
import { TesselButton } from '#script/control/view/TesselButton.ts';
import { levelRoot } from '#script/view/base/prefab.ts';
import { SafeWidget } from '#script/view/parts/SafeWidget.ts';
import type { PoemLevel } from './PoemLevel.ts';
import { PoemSlot } from './PoemSlot.ts';
import { type PoemSlotData, phrasesOf } from './PoemSlotData.ts';

/** A sticker in the tray. */
const CELL = { w: 172, h: 104, gap: 8, columns: 4 };
/** Letters of the poem, and the height of a line: a slot is as high, so that a thumb finds it. */
const LETTER = 76;
const LINE = 100;
const MARGIN = 16;

interface Page {
  poem: PoemSlotData;
  /** Above the poem, from the middle of its upper edge: the place, and whoever is there. */
  scene: readonly Child[];
  /** What phrases look like, named by their words. */
  sights: readonly NodeSpec[];
  /** Whoever has a say in it, one of the `scene`: the tail of his bubble ends in the middle of the node's upper edge. */
  poet: NodeSpec;
  /** What is to be read when the poem is right. */
  epilogue?: string;
}

/** The prefab of a poem to put together: its scene, the page, the tray with the stickers and the seal that hands it in. */
export function poemLevel(type: new () => PoemLevel, levelNum: number, page: Page): NodeSpec {
  const { poem, scene, sights, poet, epilogue } = page;
  const words = phrasesOf(poem);
  const stickers = new Map(words.map((word) => [word, sticker(word)]));
  const rows = Math.ceil(words.length / CELL.columns);
  const trayHeight = rows * (CELL.h + CELL.gap);
  const pageHeight = poem.lines.length * LINE + 36;
  const tray = -667 + MARGIN + trayHeight / 2;
  const middle = tray + (trayHeight + pageHeight) / 2 + 10;
  const level: Values<PoemLevel> = {
    levelNum,
    lineList: ref('lineList'),
    Bottom: ref('Bottom'),
    sights: ref('sights'),
    poet: ref(poet),
    speakItem: ref('speakItem'),
    ...(epilogue !== undefined && { Title1: ref('Title1') }),
  };
  const place = (i: number): [number, number] => [
    ((i % CELL.columns) - (CELL.columns - 1) / 2) * (CELL.w + CELL.gap),
    ((rows - 1) / 2 - Math.floor(i / CELL.columns)) * (CELL.h + CELL.gap),
  ];
  return levelRoot([use(type, level)], [
    node('桌', { size: [750, 1334], is: [use(SafeWidget, { bottom: 0 })] }, [
      node('景', { at: [0, middle + pageHeight / 2] }, [...scene, node('sights', {}, sights)]),
      pic('纸', leaf, 0, middle, undefined, { size: [738, pageHeight] }),
      node('lineList', { at: [0, middle] }, poem.lines.map((phrases, i) => verse(poem, phrases, i, stickers))),
      text('Title', [...poem.title].join('\n'), 292, middle + 84, { size: 58, font: 'brush', lineHeight: 60 }),
      text('作者', [...poem.poet].join('\n'), 226, middle + 60, { size: 32, font: 'brush', color: C.walnut, lineHeight: 34 }),
      button('交卷', seal('交卷'), 270, middle - pageHeight / 2 + 92, 146, {
        clicks: click(ref('level'), type, 'submit'),
        is: [use(TesselButton)],
      }),
      node('Bottom', { at: [0, tray] }, words.map((word, i) =>
        pic(word, hollow, ...place(i), undefined, { look: 'bare' }, [stickers.get(word)]))),
      epilogue !== undefined && pic('Title1', ribbon(C.jade, 700), 0, tray, 700, { opacity: 0 }, [
        text('字', epilogue, 0, 12, { size: 38, color: C.white, fit: [570, 60] }),
      ]),
    ]),
    speech(0, 0),
  ]); // biome-ignore format: a tree
}

/** What is left in the tray of a sticker that was taken. */
const hollow: Art = art(
  CELL.w,
  CELL.h,
  `<rect x="5" y="5" width="${CELL.w - 10}" height="${CELL.h - 10}" rx="16" fill="rgba(255,250,240,0.2)" stroke="rgba(255,250,240,0.55)" stroke-width="4" stroke-dasharray="11 9"/>`,
);
const sticker = (words: string): NodeSpec =>
  pic(words, card(), 0, 0, undefined, { size: [CELL.w - 8, CELL.h - 8] }, [
    text('Label', words, 0, 2, { size: 50, font: 'brush' }),
  ]);

/** A line: what is given stands on the paper, everything else in slots as wide as the phrase that belongs there. */
function verse(poem: PoemSlotData, phrases: readonly string[], row: number, stickers: Map<string, NodeSpec>): NodeSpec {
  const top = ((poem.lines.length - 1) / 2 - row) * LINE;
  let left = -322;
  const parts = phrases.map((phrase) => {
    const width = phrase.length * LETTER + 20;
    const x = left + width / 2;
    left += width + 6;
    const start = poem.slots[phrase];
    if (start === undefined) return text(phrase, phrase, x, 0, { size: LETTER, font: 'brush' });
    const taken = stickers.get(start);
    const slot = use(PoemSlot, { phrase, label: ref('./Label', Label), ...(taken && { sticker: ref(taken) }) });
    return node(`空${phrase}`, { at: [x, 0], size: [width, LINE], is: [slot] }, [
      pic('底', card(60, 60, '#f7e4bb', 14), 0, 0, undefined, { size: [width - 6, LINE - 14], look: 'bare' }),
      pic('线', stroke, 0, 9 - LINE / 2, undefined, { size: [width - 14, 6], look: 'bare' }),
      text('Label', start, 0, 2, { size: LETTER, font: 'brush' }),
    ]);
  });
  const stop = text('点', row % 2 ? '。' : '，', left + 20, -6, { size: LETTER * 0.7, font: 'brush' });
  return node(`${row + 1}`, { at: [0, top] }, [...parts, stop]);
}

const stroke = stretch(art(40, 6, rect(0, 0, 40, 6, C.walnut, 3)), 4, 2);
/** Writing paper with a border. */
const leaf = stretch(art(140, 140, `${rect(0, 0, 140, 140, C.paper, 18)}<rect x="14" y="14" width="112" height="112" rx="10" fill="none" stroke="#ecd3a5" stroke-width="4"/>`), 30); // biome-ignore format: a drawing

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
export const answerPage = ({ title, lines }: PoemSlotData): Art =>
  mix(
    620,
    640,
    [sheet(620, 640), 310, 320],
    [word(title, { font: 'brush', size: 76, color: C.wine }), 330, 90],
    [word(lines.map((line) => line.join('')).join('\n'), { font: 'brush', size: 84, gap: 0.3 }), 340, 370],
  );

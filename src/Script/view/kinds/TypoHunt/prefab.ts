import { art, C, line, many, button as pill, rect, ring } from '#art/kit/index.ts';
import {
  type Art,
  type Child,
  drawn,
  jsonFile,
  type NodeSpec,
  node,
  pic,
  ref,
  speech,
  text,
  use,
  type Values,
} from '#art/prefab/index.ts';
import { Layout, Mask } from '#engine';
import { commented, countdown, levelRoot, timed } from '#script/view/base/prefab.ts';
import { SafeWidget } from '#script/view/parts/SafeWidget.ts';
import type { TypoHunt } from './TypoHunt.ts';
import { typoFile } from './TypoQuestData.ts';

const PAGE = { w: 730, h: 900, y: -196, top: 60 };
const CELL = { w: 74, h: 80, columns: 9 };

interface Page {
  /** Line by line. A wrong character is followed by the right one in braces: "按步{部}就班". */
  text: readonly string[];
  /** Behind the page, from the middle of its upper edge. */
  scene: readonly Child[];
  /** Whoever reads along: a `commentator` of the `scene`. */
  reader?: NodeSpec;
  /** What the text is written on; writing paper if nothing is said. */
  paper?: Art;
  /** What else lies on the page, from its middle. */
  things?: readonly Child[];
}

/** The prefab of a text with wrong characters on one page. What is too long for it can be pulled up. */
export function typoLevel(type: new () => TypoHunt, levelNum: number, page: Page): NodeSpec {
  const { text: lines, scene, reader, paper = ruled(), things = [] } = page;
  const height = lines.length * CELL.h + PAGE.top;
  const isMove = height > PAGE.h;
  const level: Values<TypoHunt> = {
    levelNum,
    ziJson: jsonFile('json/ziJson', typoFile(lines, CELL.columns)),
    ...timed,
    ...commented(reader),
    isMove,
    touchNode: ref('touchNode'),
    ziFather: ref('ziFather'),
    baseZiItem: ref('baseZiItem'),
    baseZiItem_Click: ref('baseZiItem_Click'),
  };
  const grid = use(Layout, { kind: 'grid', top: PAGE.top / 2 });
  return levelRoot(
    [use(type, level)],
    [
      node('景', { at: [0, PAGE.y + PAGE.h / 2] }, scene),
      ...countdown(-226, '+90秒'),
      progress(),
      pic('纸', paper, 0, PAGE.y, PAGE.w, { look: 'paper' }, things),
      node('touchNode', { at: [0, PAGE.y], size: [PAGE.w, PAGE.h], is: isMove ? [use(Mask)] : [] }, [
        node('content', { at: [0, PAGE.h / 2], size: [PAGE.w, height], anchor: [0.5, 1] }, [
          node('ziFather', { size: [CELL.w * CELL.columns, height], anchor: [0.5, 1], is: [grid] }),
        ]),
      ]),
      ...cells(),
      reader && speech(0, 0),
    ],
  );
}

/** How many have been found. */
const progress = (): NodeSpec =>
  pic(
    'gameView',
    pill(C.navy, 230, 62),
    220,
    477,
    undefined,
    { size: [280, 62], is: [use(SafeWidget, { top: 159 })] },
    [text('Title', '剩余错别字:0/0', 0, 2, { size: 34, color: C.white, fit: [236, 56] })],
  );

/** The cells to copy: that of a right character, and that of a wrong one. */
function cells(): NodeSpec[] {
  const look = { size: 54, font: 'text' } as const;
  const box = { size: [CELL.w, CELL.h], hidden: true } as const;
  // Grey, so that the script's pure red and green come out as ink.
  const circle = drawn(ring('#d0d0d0'), 100);
  return [
    node('baseZiItem', box, [text('Label', '', 0, 0, look)]),
    node('baseZiItem_Click', box, [
      text('Label', '', 0, 0, look),
      text('zi_true_Label', '', 0, 0, { ...look, color: C.red }, { hidden: true }),
      pic('Circle', circle, 0, 0, undefined, { size: [CELL.w * 1.2, CELL.w * 1.2], look: 'bare', hidden: true }),
    ]),
  ];
}

/** Writing paper with a line under each row. */
function ruled(): Art {
  const rows = Math.floor((PAGE.h - PAGE.top / 2) / CELL.h);
  const lines = many(rows, (i) => `M28 ${PAGE.top / 2 + (i + 1) * CELL.h - 4}H${PAGE.w - 28}`);
  return art(PAGE.w, PAGE.h, rect(0, 0, PAGE.w, PAGE.h, C.paper, 16) + line(lines, '#eed9b4', 4));
}

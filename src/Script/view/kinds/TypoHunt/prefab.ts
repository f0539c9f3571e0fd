import { art, C, line, many, button as pill, rect, stretch } from '#art/kit/index.ts';
import { type Art, type Child, jsonFile, type NodeSpec, node, pic, ref, text, use } from '#art/prefab/index.ts';
import { Label, Layout, Mask } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { countdown, livesCounter } from '#script/view/base/prefab.ts';
import { BUBBLE, type ChatHunt } from './ChatHunt.ts';
import type { LineHunt } from './LineHunt.ts';
import type { LivesHunt } from './LivesHunt.ts';
import {
  cells,
  clockAndCount,
  column,
  copied,
  counted,
  group,
  hunting,
  huntRoot,
  listed,
  type Pen,
  type Setting,
  scrolling,
  VIEW,
} from './parts/prefab.ts';
import type { TypoHunt } from './TypoHunt.ts';
import { asShown, charactersOf, chatFile, type Messages, sectionsFile, typoFile } from './TypoQuestData.ts';

const PAGE = { w: 730, h: 900, y: -196, top: 60 };
/** A line of the page. */
const LINE = { w: 672, h: 80 };

interface Page {
  /** Line by line. A wrong character is followed by the right one in braces: "按步{部}就班". */
  text: readonly string[];
  /** Characters in a line, usually 9. With 8 they are large enough for any thumb. */
  columns?: number;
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
export function typoLevel(type: new () => TypoHunt, page: Page): NodeSpec {
  const { text: lines, columns = 9, paper = ruled(), things = [] } = page;
  const w = Math.floor(LINE.w / columns);
  const height = lines.length * LINE.h + PAGE.top;
  const isMove = height > PAGE.h;
  const ziJson = jsonFile('json/ziJson', typoFile(lines, columns));
  const level = use(type, { ...hunting(page), ...counted, ...listed, ...copied, ziJson, isMove });
  const scene = [node('景', { at: [0, PAGE.y + PAGE.h / 2] }, page.scene)];
  const grid = use(Layout, { kind: 'grid', top: PAGE.top / 2 });
  return huntRoot(level, { ...page, scene }, clockAndCount(), [
    pic('纸', paper, 0, PAGE.y, PAGE.w, { look: 'paper' }, things),
    node('touchNode', { at: [0, PAGE.y], size: [PAGE.w, PAGE.h], components: isMove ? [use(Mask)] : [] }, [
      node('content', { at: [0, PAGE.h / 2], size: [PAGE.w, height], anchor: [0.5, 1] }, [
        node('ziFather', { size: [w * columns, height], anchor: [0.5, 1], components: [grid] }),
      ]),
    ]),
    cells({ w, h: LINE.h, size: Math.round(w * 0.73) }),
  ]);
}

/** Writing paper with a line under each row. */
export function ruled(color: string = C.paper, ink = '#eed9b4'): Art {
  const rows = Math.floor((PAGE.h - PAGE.top / 2) / LINE.h);
  const lines = many(rows, (i) => `M28 ${PAGE.top / 2 + (i + 1) * LINE.h - 4}H${PAGE.w - 28}`);
  return art(PAGE.w, PAGE.h, rect(0, 0, PAGE.w, PAGE.h, color, 16) + line(lines, ink, 4));
}

/** Takes the touches for a text that stays where it is; places in it are those of the screen. */
const still = (children: readonly Child[]): NodeSpec => node('touchNode', { size: [750, 1334] }, children);

interface Notes extends Setting {
  pen: Pen;
  /** The lines of each, its upper left corner, and how far it hangs askew, counter-clockwise. */
  sections: readonly { lines: readonly string[]; at: readonly [x: number, y: number]; angle?: number }[];
}

/** Tells in "failLabel" how many wrong characters there are. */
const total = (): NodeSpec =>
  pic(
    '总数',
    pill(C.navy, 230, 62),
    220,
    477,
    undefined,
    { size: [280, 62], components: [use(SafeWidget, { top: 159 })] },
    [
      text('共', '错别字共', -42, 2, { size: 34, color: C.white }),
      text('failLabel', '3', 48, 2, { size: 40, color: C.yellow }),
      text('个', '个', 88, 2, { size: 34, color: C.white }),
    ],
  );

/** The prefab of a text in several sections. */
export function lineLevel(type: new () => LineHunt, notes: Notes): NodeSpec {
  const { sections, pen } = notes;
  const letters = sections.flatMap(({ lines }) => lines).flatMap(charactersOf);
  const holders = sections.map(({ at, angle = 0 }, i) =>
    node(`ziFather${i + 1}`, { at, angle, anchor: [0, 1], components: [use(Layout, { kind: 'column', fit: true })] }),
  );
  const level = use(type, {
    ...hunting(notes),
    ...copied,
    levelData: jsonFile('json/levelData', sectionsFile(sections.map(({ lines }) => lines)), pen.font),
    touchNode: ref('touchNode'),
    ziFathers: holders.map((holder) => ref(holder)),
    ziLayoutFather: ref('ziLayoutFather'),
    failLabel: ref('failLabel', Label),
    failTime: letters.filter(({ shown, right }) => shown !== right).length,
  });
  return huntRoot(
    level,
    notes,
    [countdown(-226), total()],
    [
      still(holders),
      { ...group('ziLayoutFather', 0, 0), size: [0, pen.h], hidden: true },
      cells({ ...pen, labels: ['zi', 'zi_true'] }),
    ],
  );
}

/** The prefab of a text that allows three misses. Its cells are `placed` on the screen. */
export function livesLevel(type: new () => LivesHunt, page: Setting & { cells: readonly Child[] }): NodeSpec {
  const level = use(type, { ...hunting(page), ...listed, failLabel: ref('failLabel', Label) });
  return huntRoot(level, page, [countdown(-196), livesCounter(240)], [still([node('ziFather', {}, page.cells)])]);
}

/** A chat is shown larger than it is measured, for a thumb's sake: so many characters fit across the phone. */
const CHAT = { zoom: 2.7, longest: 7, edge: 106 };

/** One of the two who chat: his picture, and the colour of his bubbles. */
type Writer = readonly [face: Art, color: string];

/** The prefab of a chat between "A" on the left and "B" on the right. */
export function chatLevel(
  type: new () => ChatHunt,
  chat: Setting & { messages: Messages; A: Writer; B: Writer },
): NodeSpec {
  const long = chat.messages.find(([, marked]) => asShown(marked).length > CHAT.longest);
  if (long) throw new Error(`"${long[1]}" is longer than ${CHAT.longest} characters`);
  const level = use(type, {
    ...hunting(chat),
    ...counted,
    ...listed,
    ...copied,
    ziJson: jsonFile('json/ziJson', chatFile(chat.messages)),
    muneItem1: ref('muneItem1'),
    muneItem2: ref('muneItem2'),
  });
  const close = use(Layout, { kind: 'column', fit: true, top: -10, gapY: -32 });
  return huntRoot(level, chat, clockAndCount(), [
    scrolling(column({ scale: CHAT.zoom, components: [close] })),
    message('muneItem1', 1, chat.B),
    message('muneItem2', -1, chat.A),
    cells({ w: BUBBLE.cell, h: BUBBLE.cell, size: 60, zoom: CHAT.zoom }),
  ]);
}

function message(name: string, side: 1 | -1, [face, color]: Writer): NodeSpec {
  const { wider, higher } = BUBBLE;
  const place = { at: [side * CHAT.edge, 0], anchor: [side > 0 ? 1 : 0, 0.5] } as const;
  const grid = use(Layout, { kind: 'grid', left: wider / 2, right: wider / 2, top: higher / 2 });
  return node(name, { size: [VIEW.w / CHAT.zoom, 80], hidden: true, density: 2 * CHAT.zoom }, [
    pic('头像', face, side * (CHAT.edge + 7), 0, 29, { look: 'bare' }),
    node('box', {
      ...place,
      size: [70, 66],
      art: stretch(art(70, 66, rect(9, 13, 52, 40, color, 11)), 26),
      look: 'bare',
    }),
    node('group', { ...place, components: [grid] }),
  ]);
}

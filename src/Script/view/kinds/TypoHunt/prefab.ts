import { art, C, line as draw, many, button as pill, rect, ring } from '#art/kit/index.ts';
import {type Art, type Child, drawn, type NodeSpec, node, pic, ref, speech, text, use, type Values,
} from '#art/prefab/index.ts'; // biome-ignore format: a list
import { Label, Mask, ScrollView } from '#engine';
import { countdown, levelRoot, timed } from '#script/view/base/prefab.ts';
import { SafeWidget } from '#script/view/parts/SafeWidget.ts';
import { TypoCell } from './TypoCell.ts';
import type { TypoHunt } from './TypoHunt.ts';

/** A text, line by line. A wrong character is followed by the right one in braces: "按步{部}就班". */
export type TypoQuestData = readonly string[];

interface CellLook {
  /** From one character to the next, and the height of a line. */
  pitch?: number;
  height?: number;
  size?: number;
  align?: 'left' | 'center' | 'right';
}

/** A line of characters that can be tapped, blanks apart, wherever it is to stand: it begins, ends or has its middle at `x`. */
export function typoLine(line: string, x: number, y: number, look: CellLook = {}): Child[] {
  const { pitch = 74, height = 80, size = 54, align = 'left' } = look;
  const cells = [...line.matchAll(/(.)(?:\{(.)\})?/gu)];
  const start = x - { left: 0, center: 0.5, right: 1 }[align] * cells.length * pitch;
  return cells.map(([, shown = '', right = ''], i) =>
    shown.trim() !== '' && node(shown, { at: [start + (i + 0.5) * pitch, y], size: [pitch, height], is: [
      use(TypoCell, { label: ref('./Label', Label), right, ...(right && { Circle: ref('./Circle') }) }),
    ] }, [
      text('Label', shown, 0, 0, { size, font: 'text' }),
      right !== '' && pic('Circle', drawn(ring(C.white), 100), 0, 0, undefined, { size: [pitch * 1.2, pitch * 1.2], look: 'bare', hidden: true }),
    ]),
  ); // biome-ignore format: a tree
}

const PAGE = { w: 730, h: 900, y: -196, top: 60 };
const ROW = 80;

interface Page {
  text: TypoQuestData;
  /** Behind the page, from the middle of its upper edge: the place, and whoever reads along. */
  scene: readonly Child[];
  /** Whoever reads along, one of the `scene`: the tail of his bubble ends in the middle of the node's upper edge. */
  reader: NodeSpec;
  /** What the text is written on; writing paper if nothing is said. */
  paper?: Art;
  /** What else lies on the page, from its middle. */
  things?: readonly Child[];
}

/** The prefab of a text with wrong characters on one page. What is too long for it can be pulled up. */
export function typoLevel(type: new () => TypoHunt, levelNum: number, page: Page): NodeSpec {
  const { text: lines, scene, reader, paper = ruled(), things = [] } = page;
  const height = lines.length * ROW + PAGE.top;
  const isLong = height > PAGE.h;
  const level: Values<TypoHunt> = {
    levelNum,
    ...timed,
    ziFather: ref('ziFather'),
    progress: ref('Title', Label),
    reader: ref(reader),
    speakItem: ref('speakItem'),
  };
  const scrolls = [use(Mask), use(ScrollView, { content: ref('ziFather'), vertical: true, horizontal: false })];
  return levelRoot([use(type, level)], [
    node('景', { at: [0, PAGE.y + PAGE.h / 2] }, scene),
    ...countdown(-236, '+90秒'),
    pic('gameView', pill(C.navy, 230, 62), 216, 477, undefined, { size: [280, 62], is: [use(SafeWidget, { top: 159 })] }, [
      text('Title', `剩余错别字:0/${lines.join('').split('{').length - 1}`, 0, 2, { size: 34, color: C.white, fit: [236, 56] }),
    ]),
    pic('纸', paper, 0, PAGE.y, PAGE.w, { look: 'paper' }, things),
    node('窗', { at: [0, PAGE.y], size: [PAGE.w, PAGE.h], is: isLong ? scrolls : [] }, [
      node('ziFather', { at: [0, PAGE.h / 2], size: [PAGE.w, height], anchor: [0.5, 1] },
        lines.flatMap((line, i) => typoLine(line, -333, -PAGE.top / 2 - (i + 0.5) * ROW))),
    ]),
    speech(0, 0),
  ]); // biome-ignore format: a tree
}

/** Writing paper with a line under each row. */
const ruled = (): Art =>
  art(
    PAGE.w,
    PAGE.h,
    rect(0, 0, PAGE.w, PAGE.h, C.paper, 16) +
      draw(
        many(
          Math.floor((PAGE.h - PAGE.top / 2) / ROW),
          (i) => `M28 ${PAGE.top / 2 + (i + 1) * ROW - 4}H${PAGE.w - 28}`,
        ),
        '#eed9b4',
        4,
      ),
  );

/** The layout pass of a find level from outside: everything around the picture gives way to it. */
import { type Label, Layout, type Node, Widget } from '#engine';

/** What a kind of find level may want otherwise of it. */
export interface LayoutOptions {
  /** The space above the window, beside it and below it. */
  top?: number;
  side?: number;
  bottom?: number;
  /** Between the slots, where there are ten. */
  spacing?: number;
}

/** The scale that bar, buttons and title get, how far down the first two go, and how much wider the bar becomes. */
const SMALL = 0.8;
const DROP = { bar: 60, button: 30 };
const WIDER = 80;
const CLOCK_TOP = 190;

/** The options, with the usual numbers for those that are left out. */
export const measures = (options: LayoutOptions, answerCount: number): Required<LayoutOptions> => ({
  top: 235,
  side: 0,
  bottom: answerCount === 10 ? 400 : 380,
  spacing: 52,
  ...options,
});

interface Laid {
  time: Label | null;
  addTimeBtn: Node | null;
  showMask: Node;
  answerFather: Node | null;
  answerFatherArray?: readonly Node[];
  answerCount: number;
}

/** What the level has around its picture gives way. */
export function makeRoom(level: Laid, options: LayoutOptions): void {
  const { time, addTimeBtn, showMask, answerFather, answerFatherArray = [], answerCount } = level;
  const { top, side, bottom, spacing } = measures(options, answerCount);
  shrink(addTimeBtn, DROP.button);
  time?.node.get(Widget)?.assign({ top: CLOCK_TOP });
  showMask.get(Widget)?.assign({ top, left: side, right: side, bottom });
  if (answerFather) widen(answerFather, answerCount, spacing);
  for (const bar of answerFatherArray) if (bar !== answerFather) widen(bar, bar.children.length, spacing);
}

function widen(bar: Node, count: number, spacing: number): void {
  shrink(bar, DROP.bar);
  bar.width += WIDER;
  const slots = bar.get(Layout);
  slots?.assign(count === 10 ? { gapX: spacing } : { left: slots.left + WIDER / 2 });
}

function shrink(node: Node | null | undefined, drop: number): void {
  node?.setScale(SMALL).setPosition(node.x, node.y - drop);
}

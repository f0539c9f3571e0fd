/** What the prefabs of all kinds of levels are built on. Build time only. */
import { addTimeButton, type Child, clock, type NodeSpec, node, ref, type Use, use } from '#art/prefab/index.ts';
import { Label } from '#engine';
import { fill } from '#script/view/parts/prefab.ts';
import { SafeWidget } from '#script/view/parts/SafeWidget.ts';

/** The root of a level, as large as the screen: the level's component, and whatever else gives it a twist. */
export const levelRoot = (is: readonly Use[], children: readonly Child[]): NodeSpec =>
  node('level', { size: [750, 1334], is: [...is, fill()] }, children);

/** The countdown below the title, and beside it the button that sells more time. */
export const countdown = (x = -80, label?: string): NodeSpec[] => [
  clock(x, 477, { is: [use(SafeWidget, { top: 159 })] }),
  addTimeButton(x + 210, 477, { label, is: [use(SafeWidget, { top: 159 })] }),
];
/** Hands both to the level's component. */
export const timed = { time: ref('time', Label), addTimeBtn: ref('addTimeBtn') };

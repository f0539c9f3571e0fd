import { expect, test } from 'vitest';
import { emoji } from '#art/kit/index.ts';
import { Component, FrameAnimation, Label, type Node, type Picture, ScrollView, Sprite, Widget } from '#engine';
import { asset, click, drawn, ref, use } from './index.ts';

class Door extends Component {
  levelNum = 1;
  handle: Node | null = null;
  sign: Label | null = null;
  faces: Picture[] = [];
  rooms: Record<string, Node> = {};
  kind: 'wood' | 'iron' = 'wood';
  hint?: string;
  readonly height = 2;
  open(): void {}
}

// The type check is the test: whatever is marked must not compile.
test('values are checked against the component', () => {
  use(Door, { levelNum: 3, handle: ref('x'), sign: ref('x', Label), kind: 'iron', hint: 'x', enabled: false });
  use(Door, { faces: [emoji('cat'), drawn(emoji('dog'), 50), asset.picture('x')], rooms: { a: ref('b') } });
  use(Widget, { left: 3 });
  use(ScrollView, { content: ref('x') });
  use(FrameAnimation, { clips: { walk: { pictures: [emoji('cat')], fps: 3 } } });
  click(ref('x'), Door, 'open');
  // @ts-expect-error: a label, not its node
  use(Door, { sign: ref('x') });
  // @ts-expect-error: another component
  use(Door, { sign: ref('x', Sprite) });
  // @ts-expect-error: a node, not its label
  use(Door, { handle: ref('x', Label) });
  // @ts-expect-error: not one of the kinds
  use(Door, { kind: 'glass' });
  // @ts-expect-error: a text for a number
  use(Door, { levelNum: '3' });
  // @ts-expect-error: read-only
  use(Door, { height: 3 });
  // @ts-expect-error: a function
  use(Door, { open: () => {} });
  // @ts-expect-error: the component's own business
  use(Door, { node: ref('x') });
  // @ts-expect-error: no such field
  use(Door, { colour: 1 });
  // @ts-expect-error: no such method
  click(ref('x'), Door, 'levelNum');
  expect(use(Door, { levelNum: 3 })).toEqual({ type: Door, values: { levelNum: 3 } });
});

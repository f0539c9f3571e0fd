import { beforeEach, expect, test, vi } from 'vitest';
import { game, Node } from '#engine';
import { EventType, type ScrollSelect, type SelectEvent } from '#script/common/component/ScrollSelect.ts';
import { UIScrollSelectX } from '#script/common/component/UIScrollSelectX.ts';
import { UIScrollSelectY } from '#script/common/component/UIScrollSelectY.ts';
import { type ComponentFixture, componentFixture } from '#test/component.ts';
import { box, FRAME, finger, run } from '#test/engine.ts';

let b: ComponentFixture;
beforeEach(() => void (b = componentFixture()));

function wheel<W extends ScrollSelect>(type: new () => W, count = 6): W {
  const content = box('wheel', 400, 600, 700, 700);
  for (let i = 0; i < count; i++) content.addChild(new Node());
  return content.add<ScrollSelect>(type, { content, centerScale: 1.2, minScale: 0.8, selectEvents: [b.handler] }) as W;
}
const log = () =>
  b.calls.map(
    ([e]) => `${(e as SelectEvent).type === EventType.SCROLL_END ? 'end' : 'start'} ${(e as SelectEvent).index}`,
  );

test.each([
  [301, -299, 0.8, 180],
  [50, 50, 1, 180],
  [10, 10, 1.16, 255],
])('an item put at %d', (at, y, scale, opacity) => {
  const item = new Node();
  wheel(UIScrollSelectY)._checkChildY(item, at);
  expect([item.y, item.scale, item.opacity]).toEqual([y, expect.closeTo(scale), opacity]);
});

test.each<[string, [number, number][], number]>([
  [
    'a drag by two items',
    [
      [400, 600],
      [400, 500],
      [400, 400],
    ],
    2,
  ],
  [
    'a drag over the end',
    [
      [400, 600],
      [400, 730],
      [400, 731],
    ],
    5,
  ],
  [
    'a slow nudge',
    [
      [400, 600],
      [400, 580],
      [400, 579],
    ],
    0,
  ],
  [
    'a short flick',
    [
      [400, 600],
      [400, 580],
    ],
    1,
  ],
  ['a tap on a neighbour', [[400, 700]], 1],
  ['a tap on the centre', [[400, 600]], 0],
])('%s settles', (_, way, index) => {
  const { childs } = wheel(UIScrollSelectY);
  finger(way[0]!, ...way.slice(1));
  run(0.5);
  expect(log()).toEqual([`start ${index}`, `end ${index}`]);
  expect([childs[index]?.y, childs[index]?.scale, b.calls[0]?.[1]]).toEqual([0, 1.2, 'data']);
});

test.each([
  [6, 0, FRAME, 2],
  [6, 5, 1 / 60, 1 / 3], // its steps land exactly on the centre
  [2, 1, FRAME, 1 / 3], // it passes the end of the wheel, which is no centre
])('of %d items, number %d is reached', (count, index, frame, seconds) => {
  const turned = wheel(UIScrollSelectY, count);
  turned.scrollTo(index);
  while (b.calls.length < 2 && game.world.time < 9) game.step(frame);
  expect(game.world.time).toBeCloseTo(seconds, 1);
  expect(turned.childs[index]?.y).toBe(0);
});

test('a wheel that is set, refuses an index or has let go of the finger says nothing', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const turned = wheel(UIScrollSelectX);
  turned.scrollTo(2, false);
  turned.scrollTo(6);
  turned.offAllEvent();
  finger([400, 600], [200, 600]);
  run(1);
  expect(turned.childs.map(({ x }) => x)).toEqual([-200, -100, 0, 100, 200, 300]);
  expect([log(), error.mock.calls]).toEqual([[], [['wheel->移动超出边界面']]]);
});

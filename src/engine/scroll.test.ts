import { beforeEach, expect, test, vi } from 'vitest';
import { Button, game, Layout, Node, PageView, ScrollView } from '#engine';
import { box, FRAME, finger, type Place, run } from '#test/engine.ts';

beforeEach(() => game.reset());

function list() {
  const node = box('list', 200, 200, 200, 200);
  const content = box('content', 0, 100, 200, 600, node);
  content.anchorY = 1;
  const button = box('button', 0, -50, 200, 100, content);
  const clicked = vi.fn();
  button.on('click', clicked).add(Button, { scaleTo: 0.9 });
  const scroll = node.add(ScrollView, { content });
  run(0.1);
  return { content, button, scroll, clicked };
}

test('a list moves under the finger, also when that lies on a button, which then is not clicked', () => {
  const { content, button, clicked } = list();
  finger([200, 250], [200, 255]);
  expect([clicked.mock.calls.length, content.y]).toEqual([1, 100]);
  finger([200, 250], [200, 280], [200, 290], ...Array(20).fill([200, 290]));
  expect([clicked.mock.calls.length, content.y, button.scale]).toEqual([1, 140, 1]);
  finger([200, 250], [300, 250]);
  expect(content.y).toBe(140);
});

test('a thing pulled out of a list stays in the hand, wherever it goes then', () => {
  const { content } = list();
  const thing = box('thing', 0, -50, 100, 100, content);
  const lost = vi.fn();
  thing.on('touchcancel', lost);
  const { touches } = game.world;
  touches.down(200, 250);
  for (const [x, y] of [
    [230, 250],
    [230, 400],
  ] as const) {
    touches.move(x, y);
    run(0.1);
  }
  expect([lost.mock.calls.length, content.y]).toEqual([0, 100]);
});

test('it glides on after a throw and comes back from beyond its ends', () => {
  const { content, scroll } = list();
  finger([200, 150], [200, 200], [200, 250]);
  const thrown = content.y;
  run(1);
  expect(content.y).toBeGreaterThan(thrown + 50);
  content.y = 0;
  finger([200, 250], [200, 150]);
  expect(content.y).toBeLessThan(100);
  run(1);
  expect(content.y).toBe(100);
  scroll.scrollToBottom(0.2);
  run(0.3);
  expect(content.y).toBe(500);
  game.world.touches.wheel(200, 200, 50);
  expect(content.y).toBe(450);
});

test('a flick between two frames throws a list, but no farther than one over two of them', () => {
  const [whole, slower] = [0, 1].map((frames) => {
    game.reset();
    const { content } = list();
    content.height = 9000;
    game.world.touches.down(200, 150);
    game.world.touches.move(200, 210);
    run(frames * FRAME);
    game.world.touches.up(200, 270);
    run(3);
    return content.y - 100;
  }) as [number, number];
  expect(whole).toBeGreaterThan(500);
  expect(whole).toBeLessThan(slower);
});

test('a strip that lies on its side rolls by a push across, and by the wheel; a list only by the wheel', () => {
  const { content, scroll } = list();
  const { y } = content;
  game.world.touches.wheel(200, 200, 0, -50);
  expect(content.y).toBe(y);
  Object.assign(scroll, { horizontal: true, vertical: false });
  content.width = 600;
  game.world.touches.wheel(200, 200, 1, -50);
  expect(content.x).toBe(-50);
  game.world.touches.wheel(200, 200, -30);
  expect(content.x).toBe(-80);
});

test('the bottom is that of a line added just now', () => {
  const { content, scroll } = list();
  content.add(Layout, { kind: 'column', fit: true });
  box('line', 0, 0, 200, 700, content);
  scroll.scrollToBottom();
  expect([content.height, content.y]).toEqual([800, 700]);
});

function photos() {
  const node = box('album', 375, 667, 750, 1000);
  const album = node.add(PageView, { content: box('content', 0, 0, 0, 0, node) });
  for (const name of ['a', 'b', 'c']) album.addPage(new Node(name).setSize(700, 900));
  const shown = () => album.content.children.find((page) => Math.abs(page.toWorld().x - 375) < 1)?.name;
  run(0.1);
  return { node, album, shown };
}

test('pages turn by swipes and by call, and stay in the middle of another screen', () => {
  const { node, album, shown } = photos();
  const turned = vi.fn();
  node.on('page', turned);
  expect(shown()).toBe('a');
  finger([500, 600], [400, 600], [300, 600]);
  run(0.5);
  expect([shown(), album.page]).toEqual(['b', 1]);
  finger([300, 600], ...Array(30).fill([340, 600]));
  run(0.5);
  expect(shown()).toBe('b');
  node.width = 1000;
  run(0.1);
  expect([shown(), album.content.child('c').toWorld().x]).toEqual(['b', 1375]);
  album.turnTo(7, 0);
  expect([shown(), turned.mock.calls]).toEqual(['c', [[1], [2]]]);
  album.removeAllPages();
  expect([album.pageCount, album.page]).toEqual([0, 0]);
});

/** A little more than a quarter of the page. */
const slow = Array.from({ length: 30 }, (_, i) => [500 - 7 * i, 600] as const);
const gestures: readonly [string, places: readonly Place[], page: number][] = [
  ['a short quick swipe', [[450, 600], [380, 600], [300, 610]], 1],
  ['a slow pull', slow, 1],
  ['a pull that comes back', [...slow, [400, 600], [500, 600]], 0],
  ['a jerk', [[500, 600], [470, 600]], 0],
  ['a round one that sets out upwards', [[450, 600], [430, 640], [300, 680]], 1],
  ['a swipe upwards', [[500, 600], [510, 700], [500, 800]], 0],
]; // biome-ignore format: a table
test.each(gestures)('%s is no tap, and leaves an album where it should', (_, [from, ...way], page) => {
  const { album } = photos();
  const clicked = vi.fn();
  for (const photo of album.content.children) photo.on('click', clicked).add(Button);
  finger(from as Place, ...way);
  run(0.5);
  expect([album.page, clicked.mock.calls.length]).toEqual([page, 0]);
});

test.each([
  ['a flick turns the page', 1, 300, 610, 1, 0],
  ['a second flick is no tap, either', 2, 300, 610, 1, 0],
  ['a swipe upwards does nothing', 1, 460, 700, 0, 0],
  ['a tap that slips is a tap', 1, 425, 600, 0, 1],
])('between two frames %s', (_, times, x, y, page, clicks) => {
  const { album } = photos();
  const clicked = vi.fn();
  for (const photo of album.content.children) photo.on('click', clicked).add(Button);
  for (let i = 0; i < times; i++) {
    game.world.touches.down(450, 600);
    game.world.touches.up(x, y);
  }
  run(0.5);
  expect([album.page, clicked.mock.calls.length]).toEqual([page, clicks]);
});

test('quick swipes turn a page each, also while one still turns', () => {
  const { album } = photos();
  for (let i = 0; i < 2; i++) finger([450, 600], [380, 600], [300, 600]);
  expect(album.page).toBe(2);
});

test.each<[string, (node: Node) => void, string, number]>([
  ['a notch of the wheel', () => roll(0.4, [100]), 'b', 1],
  ['who keeps turning it', () => roll(0.14, Array(6).fill(100)), 'c', 2],
  ['a flick on a trackpad', () => roll(FRAME, flick), 'b', 1],
  ['a flick and a weaker one', () => roll(FRAME, [...flick.slice(0, 40), ...flick.map((by) => by * 0.8)]), 'c', 2],
  ['a strong push and, after a while, a weak one', () => roll(0.4, [400, 100]), 'c', 2],
  ['three notches while a page turns', () => roll(0.14, [100, 100, 100]), 'b', 1],
  ['a notch back while it turns', () => [run(1), roll(0.1, [100, -100])], 'a', 0],
  ['a push that drifts back as it fades', () => roll(FRAME, [...flick.slice(0, 20), -3, -3, -4]), 'b', 1],
  ['a long push', () => roll(FRAME, [...Array(45).fill(10), ...late, ...Array(45).fill(10)]), 'b', 1],
  ['one at 30 frames a second', () => roll(2 * FRAME, Array(45).fill(20)), 'b', 1],
  ['one that swells and fades', () => roll(FRAME, swell), 'b', 1],
  ['two of them', () => roll(FRAME, [...swell, ...swell]), 'c', 2],
  ['a tremble', () => roll(0.4, [1, 1]), 'a', 0],
  ['a pinch', () => game.world.touches.wheel(375, 667, -40, 0, 1, true), 'a', 0],
  ['a push across that drifts', () => game.world.touches.wheel(375, 667, 1, -40), 'b', 1],
  ['a push down that drifts', () => game.world.touches.wheel(375, 667, -40, 1), 'b', 1],
  ['a swipe that is cancelled', () => [swipe(), game.world.touches.cancel()], 'b', 1],
  ['one under which it goes away', (n) => [swipe(), n.detach(), game.world.root.addChild(n)], 'b', 1],
])('%s leaves an album on a whole page', (_, act, name, page) => {
  const { node, album, shown } = photos();
  act(node);
  run(0.5);
  expect([shown(), album.page]).toEqual([name, page]);
});
function roll(pause: number, ways: readonly number[]): void {
  for (const way of ways) {
    game.world.touches.wheel(375, 667, -way);
    run(pause);
  }
}
/** It swells, and fades away with a tremble; a late frame brings two rolls in one. */
const flick = Array.from({ length: 90 }, (_, i) => Math.round((i + 1) * (i === 40 ? 20 : 10) * 0.9 ** i) + (i % 2));
/** Eight frames bring nothing, and the next one all of it. */
const late = [...Array(8).fill(0), 90];
const swell = Array.from({ length: 90 }, (_, i) => Math.round(20 * Math.sin((Math.PI * i) / 90) ** 2));
function swipe(): void {
  game.world.touches.down(600, 600);
  game.world.touches.move(100, 600);
  run(0.1);
}

/** Time, touches and listeners keep to what the engine's guide says. */
import { beforeEach, expect, test } from 'vitest';
import {
  Component,
  call,
  colorTo,
  eased,
  game,
  hide,
  jumpBy,
  Mask,
  moveBy,
  type Node,
  quadIn,
  repeat,
  sequence,
  show,
  type TouchEvent,
  together,
  wait,
} from '#engine';
import { box, FRAME, finger, run } from '#test/engine.ts';

beforeEach(() => game.reset());

class Owner extends Component {
  progress = 1;
}
const owner = (): Owner => box('owner', 0, 0, 0, 0).add(Owner);

test.each<[string, (c: Owner, fn: () => void) => void, number[]]>([
  ['every so often', (c, fn) => c.schedule(fn, 0.1), [0.1, 0.2, 0.3, 0.4, 0.5]],
  ['so many times, after a delay of its own', (c, fn) => c.schedule(fn, 0.1, 2, 0.25), [0.25, 0.35, 0.45]],
  ['once in the next frame', (c, fn) => c.scheduleOnce(fn), [0.02]],
  ['again replaces the first', (c, fn) => [c.scheduleOnce(fn, 0.1), c.scheduleOnce(fn, 0.3)], [0.3]],
  ['taken back', (c, fn) => [c.schedule(fn, 0.1), c.scheduleOnce(() => c.unschedule(fn), 0.25)], [0.1, 0.2]],
  ['not while hidden', (c, fn) => [c.schedule(fn, 0.2), hideBetween(c.node, 0.1, 0.2)], [0.3, 0.5]],
  ['not after the end', (c, fn) => [c.schedule(fn, 0.2), game.world.after(0.3, () => c.node.destroy())], [0.2]],
])('a callback is called %s', (_, plan, times) => {
  const log: number[] = [];
  plan(owner(), () => log.push(Math.round(game.world.timers.now * 100) / 100));
  run(0.51);
  expect(log).toEqual(times);
});
function hideBetween(node: Node, from: number, to: number): void {
  game.world.after(from, () => void (node.active = false));
  game.world.after(to, () => void (node.active = true));
}

test('actions repeat, run side by side, hop, and bend their time as a whole', () => {
  const c = owner();
  let calls = 0;
  c.node.run(
    repeat(
      3,
      together(
        moveBy(0.1, 10, 0),
        call(() => void calls++),
      ),
    ),
  );
  run(0.35);
  expect([c.node.x, calls]).toEqual([30, 3]);
  c.node.color = 0xfe0000;
  c.node.run(colorTo(10 * FRAME, 0x02fe00));
  run(5 * FRAME);
  expect(c.node.color).toBe(0x807f00);
  c.node.run(moveBy(0.2, 10, 0));
  c.node.run(jumpBy(0.2, 0, 0, 50));
  run(0.1);
  expect(c.node.y).toBeGreaterThan(45);
  run(0.12);
  expect([c.node.x, c.node.y]).toEqual([40, 0]);
  c.node.run(eased(quadIn, repeat(2, moveBy(0.5, 100, 0))), wait(9));
  run(0.5);
  expect(c.node.x).toBeCloseTo(40 + 50, -1);
});

test('a node can blink by itself; its other actions wait while it is hidden', () => {
  const { node } = owner();
  const seen: boolean[] = [];
  let calls = 0;
  node.run(repeat(2, sequence(hide(), wait(0.1), show(), wait(0.1))));
  node.run(
    wait(0.19),
    call(() => void calls++),
  );
  for (let i = 0; i < 4; i++) {
    run(i ? 0.1 : 0.05);
    seen.push(node.active);
  }
  expect([seen, calls]).toEqual([[false, true, false, true], 0]);
  run(0.2);
  expect(calls).toBe(1);
});

test.each<[string, (n: Node) => void, (n: Node) => void]>([
  ['hidden', (n) => void (n.active = false), (n) => void (n.active = true)],
  ['out of the scene', (n) => n.detach(), (n) => void game.world.root.addChild(n)],
])('an action waits while its node is %s, before it begins and half-way', (_, leave, comeBack) => {
  const { node } = owner();
  leave(node);
  node.run(moveBy(1, 100, 0));
  const places = [0, 1, 2].map(() => {
    run(3);
    comeBack(node);
    run(0.4);
    leave(node);
    return Math.round(node.x / 10);
  });
  expect(places).toEqual([4, 8, 10]);
});

test('actions that start each other keep exact time', () => {
  const { node } = owner();
  let links = 0;
  const next = (): void => {
    if (links++ < 20) node.run(wait(0.05), call(next));
  };
  next();
  run(1.02);
  expect(links).toBe(21);
});

/** Notes who hears which touch event. */
function hear(log: string[], ...nodes: Node[]): void {
  for (const node of nodes) {
    for (const type of ['touchstart', 'touchend'] as const) node.on(type, () => log.push(`${node.name} ${type}`));
  }
}
const tap = (x: number, y: number): void => finger([x, y]);

test('a touch goes to the front-most listener, seen or not, and through those that let it', () => {
  const log: string[] = [];
  const parent = box('parent', 100, 100, 500, 500);
  const [back, front] = [box('back', 0, 0, 50, 50, parent), box('front', 0, 0, 50, 50, parent)];
  hear(log, parent, back, front, box('flat', 0, 0, 50, 0, parent));
  box('no listener', 0, 0, 50, 50, parent);
  front.opacity = 0;
  tap(100, 100);
  expect(log.splice(0)).toEqual(['front touchstart', 'parent touchstart', 'front touchend', 'parent touchend']);
  front.touchThrough = true;
  game.world.touches.down(100, 100);
  expect(log.splice(0)).toEqual(['front touchstart', 'parent touchstart', 'back touchstart']);
  game.world.touches.up(300, 300);
  back.zIndex = 0.5;
  tap(100, 100);
  expect(log.splice(0)[0]).toBe('back touchstart');
  parent.pauseTouches();
  tap(100, 100);
  expect(log).toEqual([]);
});

test.each<[string, (n: Node) => void]>([
  ['is paused', (n) => n.pauseTouches()],
  ['is hidden', (n) => void (n.active = false)],
  ['leaves', (n) => n.detach()],
  ['is masked elsewhere', (n) => void n.setSize(10, 10)],
])('a thing in a window that %s under the finger is not tapped, then or later', (_, change) => {
  box('behind', 300, 200, 100, 100).on('touchstart', () => {});
  const window = box('window', 0, 0, 800, 800);
  window.add(Mask);
  const thing = box('thing', 0, 0, 100, 100, box('shelf', 300, 200, 0, 0, window));
  thing.touchThrough = true;
  const log: string[] = [];
  for (const type of ['touchend', 'touchcancel'] as const) thing.on(type, () => log.push(type));
  game.world.touches.down(300, 200);
  change(window);
  game.world.touches.up(300, 200);
  tap(300, 200);
  expect(log).toEqual(['touchcancel']);
});

test.each<[string, (n: Node) => void]>([
  ['hides', (n) => void (n.active = false)],
  ['destroys', (n) => n.destroy()],
])('a node hears the start and the end of a touch that %s what lies in it', (_, end) => {
  const node = box('node', 100, 100, 100, 100);
  const log: string[] = [];
  for (const type of ['touchstart', 'touchend', 'touchcancel'] as const) node.on(type, () => log.push(type));
  const thing = box('thing', 0, 0, 50, 50, node);
  thing.on('touchstart', () => end(thing));
  tap(100, 100);
  expect(log).toEqual(['touchstart', 'touchcancel']);
});

test('a second finger counts only where several may touch, and a pinch sees both in their new places', () => {
  const node = box('picture', 200, 200, 400, 400);
  const seen: number[][] = [];
  node.on('touchmove', ({ touches }: TouchEvent) => seen.push(touches.map((t) => t.x)));
  const pinch = (): void => {
    const { touches } = game.world;
    [150, 250].forEach((x, id) => void touches.down(x, 200, id));
    [100, 300].forEach((x, id) => void touches.move(x, 200, id));
    game.step(FRAME);
    [0, 1].forEach((id) => void touches.cancel(id));
  };
  pinch();
  game.world.touches.multiTouch = false;
  pinch();
  expect(seen).toEqual([[100, 300], [100, 300], [100]]);
});

test('where one finger may touch, one that only rests on the screen makes way for another', () => {
  const { touches } = game.world;
  touches.multiTouch = false;
  const log: string[] = [];
  const [thing, glass] = [box('thing', 100, 100, 100, 100), box('glass', 400, 400, 800, 800)];
  glass.touchThrough = true;
  hear(log, thing);
  glass.on('touchcancel', ({ touch }: TouchEvent) => log.push(`${touch.id} is gone`));
  touches.down(600, 600, 1);
  touches.down(100, 100, 2);
  expect([log.splice(0), touches.touches.map(({ id }) => id)]).toEqual([['1 is gone', 'thing touchstart'], [2]]);
  touches.down(100, 100, 3);
  touches.move(100, 100, 1);
  touches.up(100, 100, 1);
  expect(log.splice(0), 'two that do not exist').toEqual([]);
  touches.up(100, 100, 2);
  expect(log).toEqual(['thing touchend']);
});

test('a finger that has been taken over does not rest, though others could pass below it', () => {
  const { touches } = game.world;
  touches.multiTouch = false;
  const lens = box('lens', 400, 400, 800, 800);
  lens.touchThrough = true;
  lens.on('touchstart', ({ touch }: TouchEvent) => touches.take(touch, lens));
  touches.down(600, 600, 1);
  expect(touches.down(100, 100, 2)).toBeNull();
});

test('a finger rests, too, once what it held has gone, but not while that lets others through', () => {
  const { touches } = game.world;
  touches.multiTouch = false;
  const [lock, thing] = [box('lock', 400, 400, 800, 800), box('thing', 100, 100, 100, 100)];
  for (const node of [lock, thing]) node.on('touchend', () => {});
  touches.down(600, 600, 1);
  lock.touchThrough = true;
  expect(touches.down(100, 100, 2)).toBeNull();
  lock.active = false;
  expect(touches.down(100, 100, 2)).toBe(thing);
});

test('listeners come and go in the middle of an event', () => {
  const log: string[] = [];
  const events = game.world.root;
  const late = (): void => void log.push('late');
  events.on('x', () => {
    log.push('first');
    events.off('x', gone).on('x', late);
  });
  const gone = (): void => void log.push('gone');
  events
    .on('x', gone)
    .on('x', gone)
    .once('x', (what: string) => void log.push(what), log);
  events.emit('x', 'once');
  events.emit('x', 'again');
  events.offOwner(log).off('x', late);
  events.emit('x');
  expect(log).toEqual(['first', 'once', 'first', 'late', 'first']);
});

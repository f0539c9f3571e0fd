import { expect, test } from 'vitest';
import { game, type Node, type Vec2 } from '#engine';
import { ChildMoveEvent } from '#script/view/kinds/FindPicture/ChildMoveEvent.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import type { Prop, PropRule } from '#script/view/kinds/FindPicture/Prop.ts';
import { stage } from '#test/kinds/finds.ts';
import { beside, finger, run, swipe } from '#test/playing.ts';

type Moves = readonly (readonly [dx: number, dy: number])[];

/** A key in the middle and a lock 300 to its right, in a picture at half its size. */
function withKey(rule: (note: (word: string) => () => void, lock: FindPicture) => PropRule) {
  const it = stage(FindPicture, { things: { 钥匙: [0, 0, 100], 锁: [300, 0, 100] } });
  const log: string[] = [];
  const prop = it.level.prop(
    '钥匙',
    rule((word) => () => void log.push(word), it.level),
  );
  const key = it.picture.child('钥匙');
  /** A finger on the key is moved to points so far from where it began. */
  const play = (...way: Moves) => finger(key, ...way.map(([dx, dy]) => beside(key.toWorld(), dx, dy)));
  return { ...it, prop, key, log, play };
}

test.each<[string, Moves, string[], number]>([
  ['lies still when it is tapped', [[7, 7]], ['tap'], 14],
  ['opens the lock from less than 80 away', [[111, 0]], ['open'], 222],
  ['goes home from 80 away', [[110, 0]], ['missed'], 0],
])('a key %s', (_, moves, log, x) => {
  const it = withKey((note, level) => ({
    drag: true,
    back: true,
    tap: note('tap'),
    drop: { on: level.part('锁'), within: 80, do: note('open') },
    missed: note('missed'),
  }));
  it.play(...moves);
  expect([it.log, it.key.x]).toEqual([log, x]);
  expect([it.picture.x, it.level.timeDie]).toEqual([0, 999]);
});

test('a prop that has done its part is touched no more', () => {
  const it = withKey((note, level) => ({ drag: true, drop: { on: level.part('锁'), within: 80, do: note('open') } }));
  it.play([150, 0]);
  it.play([-150, 0]);
  expect([it.log, it.key.x]).toEqual([['open'], 300]);
});

test.each<[string, (prop: Prop, key: Node) => void]>([
  ['disabled', (prop) => prop.disable()],
  ['paused', (prop) => prop.pause(1)],
  ['robbed of its relay', (_, key) => key.need(ChildMoveEvent).offEvent()],
])('a prop that is %s in the middle of its drag is put down, and the picture moves again', (_, end) => {
  const it = withKey((note) => ({ drag: true, lifts: true, missed: note('missed') }));
  const { touches } = game.world;
  it.level.viewport.zoom(0.5);
  touches.down(375, 667);
  touches.move(40, 667); // at the window's edge
  run(0.05);
  end(it.prop, it.key);
  touches.up(40, 667);
  const { x } = it.picture;
  swipe({ x: 375, y: 900 }, -30);
  run(0.2);
  expect([Math.round(it.picture.x - x), it.key.scale, touches.multiTouch, it.log]).toEqual([-30, 1, true, []]);
});

test('a finger that comes down on a resting prop does nothing, also afterwards', () => {
  const it = withKey(() => ({ drag: true }));
  it.prop.pause(0.5);
  game.world.touches.down(375, 667);
  run(0.6);
  game.world.touches.move(425, 667);
  run(0.1);
  expect([it.key.x, it.picture.x]).toEqual([0, 0]);
});

test('a thing that is let go beyond the edge of the picture can be taken up again', () => {
  const it = withKey((note) => ({ drag: true, missed: note('lost') }));
  it.play([400, 600]);
  expect([it.key.x, it.key.y]).toEqual([630, 630]);
});

test.each<['left' | 'up' | 'any', number[], number]>([
  ['left', [-51, 20], 1],
  ['left', [-50, 0], 0],
  ['left', [90, 0, 50, 0], 0],
  ['up', [-30, 51], 1],
  ['any', [30, -21], 1],
])('a swipe to the %s by %j counts %i', (way, [x1 = 0, y1 = 0, x2 = x1, y2 = y1], times) => {
  const it = withKey((note) => ({ swipe: { way, over: 50, do: note('swiped') } }));
  it.play([x1, y1], [x2, y2]);
  expect(it.log.length).toBe(times);
});

test('a swipe may be measured in the picture, which shows at half its size', () => {
  const it = withKey((note) => ({ swipe: { way: 'down', over: 100, inPicture: true, do: note('torn') } }));
  for (const way of [-50, -51]) it.play([0, way]);
  expect(it.log).toEqual(['torn']);
});

test('a swipe may count before the finger is lifted', () => {
  const it = withKey((note) => ({ swipe: { way: 'up', over: 50, now: true, do: note('swiped') } }));
  const { x, y } = it.key.toWorld();
  game.world.touches.down(x, y);
  game.world.touches.move(x, y + 60);
  run(0.05);
  expect(it.log).toEqual(['swiped']);
  game.world.touches.up(x, y + 60);
  expect(it.log).toEqual(['swiped']);
});

test('one thing at a time: no second finger while a prop is held, no prop while the picture moves', () => {
  const it = withKey(() => ({ drag: true }));
  const { touches } = game.world;
  const { x, y } = it.key.toWorld();
  touches.down(x, y, 0);
  expect(touches.down(x, y + 200, 1)).toBeNull();
  touches.up(x, y, 0);
  touches.down(x, y + 200, 0);
  touches.down(x, y, 1);
  touches.move(x + 50, y, 1);
  run(0.05);
  expect(it.key.x).toBe(0);
});

test('a button takes its tap before the picture, which charges for it where nothing lies behind', () => {
  const it = stage(FindPicture, { things: { 门: [0, 0, 100] } });
  let opened = 0;
  it.level.addButton(it.level.part('门'), () => opened++);
  const at = it.picture.child('门').toWorld();
  swipe(at, 8, 8);
  expect([opened, it.level.timeDie]).toEqual([0, 999]);
  for (const _ of 'abc') finger(at);
  expect([opened, it.level.timeDie]).toEqual([3, 989]);
});

test('a plate lies behind a button, wherever that is, until it is found or gone', () => {
  const { level, picture } = stage(FindPicture, { things: { 门: [0, 0, 100] }, answers: { 灯: [300, 0, 100] } });
  const [door, lamp] = [picture.child('门'), picture.child('灯')];
  level.gameStartFlag = true;
  level.button('门', () => void (door.active = door.x === 0));
  level.button('灯', () => level.OnAnswer(lamp));
  const cost = (at: Node | Vec2): number => {
    const before = level.timeDie;
    finger(at);
    return before - level.timeDie;
  };
  const first = door.toWorld();
  expect([cost(door), cost(lamp), cost(lamp)]).toEqual([0, 0, 5]);
  door.x = -300;
  expect([cost(first), cost(door), cost(door)]).toEqual([5, 0, 5]);
});

test('a relay can be paused, also in the middle of a drag', () => {
  const it = stage(FindPicture, { things: { 猫: [0, 0, 100] } });
  const log: string[] = [];
  const relay = it.picture.child('猫').add(ChildMoveEvent);
  relay.StartSet(
    () => log.push('start'),
    null,
    () => log.push('end'),
  );
  const { x, y } = it.picture.child('猫').toWorld();
  finger({ x, y });
  game.world.touches.down(x, y);
  relay.SetCantClick(1);
  game.world.touches.cancel();
  run(1.1);
  finger({ x, y });
  relay.offEvent();
  finger({ x, y });
  expect(log).toEqual(['start', 'end', 'start', 'start', 'end']);
});

test('what is to be dragged wobbles when it is tapped', () => {
  const { key, play } = withKey(() => ({ drag: true, back: 0.25 }));
  play();
  run(0.1);
  expect(key.angle).not.toBe(0);
  run(0.4);
  expect([key.angle, key.x]).toEqual([0, 0]);
});

test('a finger left over from a pinch is lifted: the thing stays in the hand of the other', () => {
  const { key } = withKey(() => ({ drag: true }));
  const { touches } = game.world;
  const { x, y } = key.toWorld();
  touches.down(x, y - 150, 0);
  touches.down(x, y + 150, 1);
  touches.up(x, y + 150, 1);
  touches.down(x, y, 2);
  touches.up(x, y - 150, 0);
  touches.move(x + 50, y, 2);
  run(0.1);
  expect(key.toWorld().x).toBeCloseTo(x + 50);
});

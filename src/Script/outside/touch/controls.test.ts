/*
 * Sends fingers into the engine's world and checks where the nodes end up, which handlers ran and
 * what was logged. Each test gets a new fixture and a 200 by 200 node at (400, 600); `control`
 * puts a component on it, then `drag`, `move` or `spread` touch it. Handler calls land in
 * `b.calls`, while events, sounds and screen locks share `b.log`, so their order is checked too.
 */
import { beforeEach, expect, test } from 'vitest';
import { type Component, game, type Node } from '#engine';
import { GlobalData } from '#script/data/GlobalData.ts';
import { TouchClick } from '#script/outside/touch/TouchClick.ts';
import { TouchControl } from '#script/outside/touch/TouchControl.ts';
import { TouchScale } from '#script/outside/touch/TouchScale.ts';
import { TouchScaleAni } from '#script/outside/touch/TouchScaleAni.ts';
import { TouchShape } from '#script/outside/touch/TouchShape.ts';
import { TouchDirectionControl } from '#script/view/base/touch/TouchDirectionControl.ts';
import { type ComponentFixture, componentFixture } from '#test/component.ts';
import { box, FRAME, finger, run } from '#test/engine.ts';

let b: ComponentFixture;
let node: Node;
beforeEach(() => {
  b = componentFixture();
  node = box('thing', 400, 600, 200, 200);
});

/**
 * `on` is evaluated at each call, so it is the current test's node. The 0.2 seconds let the home
 * be set, which some controls do 0.1 seconds after `start`, before a finger comes down.
 */
function control<C extends Component>(type: new () => C, values: Partial<C> = {}, on = node): C {
  const made = on.add(type, values);
  run(0.2);
  return made;
}
/** From the middle of the node through these offsets. */
const drag = (...way: [number, number][]) => finger([400, 600], ...way.map(([x, y]) => [400 + x, 600 + y] as const));
function move(x: number, y: number, id = 0): void {
  game.world.touches.move(400 + x, 600 + y, id);
  game.step(FRAME);
}
/**
 * Steps count from where finger 1 came down, 20 away from finger 0, not from the step before. So
 * 30, 0, 30 opens, closes and opens again.
 */
function spread(...steps: number[]): void {
  const { touches } = game.world;
  touches.down(390, 600, 0);
  touches.down(410, 600, 1);
  for (const by of steps) move(10 + by, 0, 1);
  // Goes first, while the pinch still holds two fingers, so the gesture cannot pass for a tap.
  touches.cancel(1);
  touches.up(390, 600, 0);
  run(0.2);
}

// The finger takes two steps. For 60 the first one ends at 50, which is not yet a drag but moves
// `last` along, so the node then follows by only 10, to 410.
test.each<[string, Partial<TouchClick>, number, number, boolean]>([
  ['a short way is a tap', {}, 40, 400, true],
  ['a drag goes home', {}, 60, 400, false],
  ['or stays, behind the finger', { isBackLoacTion: false }, 60, 410, false],
  ['not to the right', { isBackLoacTion: false, touchDis: 2 }, 60, 400, false],
  ['but to the left', { isBackLoacTion: false, touchDis: 2 }, -60, 390, false],
  ['held back, it does not move', { isBackLoacTion: false, isbtLen: true }, 60, 400, true],
])('TouchClick: %s', (_, values, way, x, tapped) => {
  control(TouchClick, { handler: b.handler, ...values });
  drag([(way * 5) / 6, 0], [way, 0]);
  expect([node.x, b.calls]).toEqual([x, tapped ? [['hear', 'data']] : []]);
  expect(b.log).toEqual(tapped ? [] : ['Touch_Click_Move_POS', 'Touch_Click_up_POS']);
});

test('a TouchClick that was held back catches up with the finger', () => {
  control(TouchClick, { isBackLoacTion: false, isbtLen: true });
  game.world.touches.down(400, 600);
  // While held back, `move` returns before it updates `last`. That stays at 400, so the step to
  // 501 counts as 101.
  move(100, 0);
  run(3.1);
  move(101, 0);
  expect(node.x).toBe(501);
  game.world.touches.up(501, 600);
});

test.each<[string, (click: TouchClick) => void]>([
  ['paused', (click) => click.isTouchPuase()],
  ['stopped', (click) => click.stopTagTouch(400, 600)],
])('a TouchClick that is %s under the finger lets others be dragged, and calls nobody', (_, end) => {
  const click = control(TouchClick, { handler: b.handler });
  game.world.touches.down(400, 600);
  end(click);
  expect(GlobalData.touch_danyi).toBe('');
  game.world.touches.up(400, 600);
  // Outlasts the 0.5 seconds after which `stopTouch` resumes touches; the listeners must stay gone
  // even then.
  run(1);
  drag([90, 0]);
  expect([b.calls, b.log]).toEqual([[], []]);
});

test('TouchControl follows at once, alone, sounds once, and goes home', () => {
  const other = box('other', 100, 600, 100, 100);
  control(TouchControl, { ismoveScale: true, ismoveY: false });
  control(TouchControl, {}, other);
  game.world.touches.down(400, 600);
  game.world.touches.down(100, 600, 1);
  move(3, 3);
  move(5, 5);
  // The first node has the lock, so the second finger moves nothing.
  move(-280, 0, 1);
  expect([node.x, node.y, node.scale, node.zIndex, other.x]).toEqual([405, 600, 1.2, 999, 100]);
  game.world.touches.up(405, 605);
  expect([node.x, node.scale, node.zIndex]).toEqual([400, 1, 0]);
  expect(b.log).toEqual(['level9/拖动音效', 'TOUCH_POS_MOVE_MOVE', 'TOUCH_POS_MOVE_MOVE', 'TOUCH_POS_MOVE']);
});

// The limit is 10: 8 leaves the long press scheduled, 12 cancels it.
test.each([
  [8, 1.3],
  [12, 1],
])('a long press that trembles by %d', (by, scale) => {
  control(TouchControl, { isbtLen: true });
  game.world.touches.down(400, 600);
  move(by, 0);
  run(1.1);
  expect(node.scale).toBe(scale);
});

test.each([true, false])('TouchControl fades away (for good: %s)', (isClean) => {
  control(TouchControl, { isClean }).hideNode();
  run(0.2);
  expect([node.shown, node.isValid]).toEqual([false, !isClean]);
});

// A swipe must be longer than 300 in a straight line, so 250, 250 counts with about 354. Below 50
// it is a tap, and from 50 to 300 nothing happens.
test.each([
  [301, 0, 'TOUCH_DIRECTION 1'],
  [-301, 100, 'TOUCH_DIRECTION 2'],
  [250, 250, 'TOUCH_DIRECTION 3'],
  [0, -301, 'TOUCH_DIRECTION 4'],
  [300, 0, ''],
  [50, 0, ''],
  [49, 0, 'sound/bttt'],
])('a swipe by %d, %d', (x, y, log) => {
  control(TouchDirectionControl, { handler: b.handler, isSound: true });
  drag([x, y]);
  expect([b.log.join(), b.calls.length]).toEqual([log, Number(x === 49)]);
});

test('TouchScaleAni sums the spread of one gesture, and tells once', () => {
  control(TouchScaleAni, { handler: b.handler });
  spread(30);
  spread(30);
  expect(b.log).toEqual([]);
  // Closing takes nothing off: 30 + 30 = 60 passes 50, which two separate gestures of 30 did not.
  spread(30, 0, 30);
  spread(90);
  expect([b.log, b.calls]).toEqual([['SCALE_ANI_FANGDA'], []]);
  drag();
  expect(b.calls).toHaveLength(1);
});

// 240 zooms to 1 + 240 / 100 = 3.4, which settles at 3 and leaves the node at 420. 190 reaches
// only 2.9, so it springs back to 1 and goes home.
test.each([
  [240, 3, 420],
  [190, 1, 400],
])('TouchScale spread by %d rests at %d', (by, scale, x) => {
  control(TouchScale, { scaleTag: node, handler: b.handler });
  node.x = 420;
  spread(by);
  expect([node.scale, node.x, b.calls]).toEqual([scale, x, []]);
  expect(b.log).toEqual(['TOUCH_SCALE_Move', 'LOCK_SCREEN true', 'LOCK_SCREEN false', 'TOUCH_SCALE_UP']);
});

// Only the 15 to the side is held against the limit of 20. A miss of `clickNode` skips the
// handler, but the node still goes home and tells that it rests.
test.each([
  [200, 1],
  [-200, 0],
])('TouchScale takes %d up as a tap, which counts on its clickNode', (y, calls) => {
  control(TouchScale, { scaleTag: node, handler: b.handler, clickNode: box('', 400, 800, 50, 50) });
  drag([15, y]);
  expect([b.calls.length, node.y, b.log.at(-1)]).toEqual([calls, 600, 'TOUCH_SCALE_UP']);
});

// From a height of 40, 59 ends at 99, just short of 100, and locks the screen while it springs
// back; 60 is enough.
test.each([
  [59, ['LOCK_SCREEN true', 'boing', 'LOCK_SCREEN false']],
  [60, ['LACHANG_SUCCESS', 'boing']],
])('TouchShape pulled by %d', (by, log) => {
  const shape = box('shape', 0, 0, 10, 40);
  control(TouchShape, { shape, soundUrl: 'boing' });
  drag([0, -by]);
  run(0.3);
  expect([b.log, shape.height]).toEqual([log, 40]);
});

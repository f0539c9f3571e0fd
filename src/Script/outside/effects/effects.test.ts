/*
 * Checks the helpers that animate, shade or move a node, each on a fresh node of 100 x 100. A test
 * adds the component, lets game time pass with `run` or `game.step`, and then reads what can be
 * seen: the picture, the values of the material, positions or the log of events. Where time
 * decides, it looks shortly before and after the moment.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { emoji, puppet } from '#art/kit/index.ts';
import { type Armature, game, type Node, Skeleton, Sprite } from '#engine';
import { DragonAnimation } from '#script/outside/animation/DragonAnimation.ts';
import { DragonDestroySelf } from '#script/outside/animation/DragonDestroySelf.ts';
import { UIFrameAnimate } from '#script/outside/animation/UIFrameAnimate.ts';
import { bgMove } from '#script/outside/effects/bgMove.ts';
import { HSL } from '#script/outside/effects/HSL.ts';
import { MoveUV } from '#script/outside/effects/MoveUV.ts';
import { ShanGuan } from '#script/outside/effects/ShanGuan.ts';
import { Shui } from '#script/outside/effects/Shui.ts';
import { type ComponentFixture, componentFixture } from '#test/component.ts';
import { box, FRAME, picture, run } from '#test/engine.ts';

let b: ComponentFixture;
let node: Node;
beforeEach(() => {
  b = componentFixture();
  node = box('thing', 0, 0, 100, 100);
});

const Frames = ['0', '1', '2', '3'].map((path) => picture(path));
/**
 * Both helpers look up `node` when they are called, so they see the one that `beforeEach` made for
 * this test.
 */
const shown = () => node.need(Sprite).picture?.path;
const values = (of = node) => of.need(Sprite).material?.values;
/**
 * The armature has only the two fields given here, hence the cast. Its clip "hop" lasts one
 * second.
 */
function dog(): Skeleton {
  const { skeleton } = puppet(emoji('dog'), { hop: ['grow', 1], rest: 'idle' });
  return node.add(Skeleton, { armature: { data: skeleton, picture: () => null } as unknown as Armature });
}

test.each<[Partial<UIFrameAnimate>, string | undefined, boolean]>([
  [{}, '3', true],
  [{ endClear: true }, undefined, true],
  [{ autoRemove: true }, '3', false],
])('two passes of frames, and their end with %o', (options, last, stays) => {
  const steps: unknown[] = [];
  node.add(UIFrameAnimate, { Frames, ...options });
  node.tss?.playAnima(
    2,
    () => steps.push('end'),
    (i) => steps.push(i),
  );
  run(2);
  // With four frames the step callback hears 0 once and then 1 to 4 in each pass; "end" comes
  // last, and once.
  expect([steps.join(''), shown(), node.isValid]).toEqual(['012341234end', last, stays]);
});

test('frames play for ever, pause, and stop at one', () => {
  const player = node.add(UIFrameAnimate, { Frames, autoPlay: true, repeat: 0 });
  run(5);
  player.pause();
  const paused = shown();
  run(0.3);
  // A paused player still counts as running; only its picture stands still.
  expect([player.isRun, shown()]).toEqual([true, paused]);
  player.resume();
  player.stop(2);
  run(0.3);
  expect([player.autoPlay, shown()]).toEqual([false, '2']);
});

test('a key plays once at its speed, and not twice in a row; an unknown one changes nothing', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const skeleton = dog();
  const player = node.add(DragonAnimation);
  const done = vi.fn();
  player.addAnimation({ aniKey: 'go', animationName: 'hop', speed: 2 });
  for (let i = 0; i < 2; i++) {
    player.playAnimation('go', done);
    // At double speed the clip of one second is over after 0.5. The second round asks for the same
    // key again, and `done` is not called a second time.
    run(0.6);
    expect(done).toHaveBeenCalledTimes(1);
  }
  player.playAnimation('fly');
  expect([player.getRuningAnimationName(), skeleton.animation, error.mock.calls.length]).toEqual(['', 'hop', 2]);
});

test('an effect goes with the end of its clip', () => {
  node.add(DragonDestroySelf, { dragon: dog() });
  run(0.9);
  expect(node.isValid).toBe(true);
  run(0.2);
  expect(node.isValid).toBe(false);
});

test.each([false, true])('a gleam unlocks the screen again (its node destroyed half-way: %s)', (destroyed) => {
  // The child must be there first: without it `startSan` returns before it locks anything.
  box('fanguang', 0, 0, 10, 10, node);
  node.add(ShanGuan).startSan();
  run(0.4);
  expect(b.log).toEqual(['LOCK_SCREEN true']);
  // The lock lasts 0.5 seconds and the node goes after 0.4. The screen must still be unlocked, or
  // nothing could be touched any more.
  if (destroyed) node.destroy();
  run(0.2);
  expect(b.log).toEqual(['LOCK_SCREEN true', 'LOCK_SCREEN false']);
});

test('the panel that has left goes behind the other', () => {
  const [bg1, bg2] = [box('', 9, 0, 750, 9), box('', 9, 0, 750, 9)];
  node.add(bgMove, { bg1, bg2 });
  // `start` puts the panels at 0 and 750, whatever their x was. After 750 frames the first reaches
  // -750 and is set behind the second, which is then at 0.
  run(750 * FRAME);
  expect([bg1.x, bg2.x]).toEqual([750, 0]);
});

test('a picture moves by frames, on a diagonal of chance', () => {
  node.add(Sprite);
  // 0.9 gives -1 for `speedX` and 0.1 gives 1 for `speedY`. The spy must stand before `start`
  // draws them.
  vi.spyOn(game, 'random').mockReturnValueOnce(0.9).mockReturnValueOnce(0.1);
  node.add(MoveUV, { randFlag: true });
  // Steps of very different length each add the same 0.02.
  for (const dt of [1, 0.001]) game.step(dt);
  expect(values()).toEqual({ speedX: -1, speedY: 1, time: 0.04 });
});

test('water stands still, and begins anew after a long time', () => {
  node.add(Sprite);
  const water = node.add(Shui);
  game.step(65536);
  water.setStop(true);
  game.step(1);
  water.setStop(false);
  expect(values()).toEqual({ iTime: 65536 });
  // `update` shows the time before it adds to it. The first step shows 65536 once more and begins
  // anew at 2; the second shows that 2.
  for (const dt of [2, 2]) game.step(dt);
  expect(values()).toEqual({ iTime: 2 });
});

test('a copy shifts its colours by itself', () => {
  node.color = 0x102030;
  node.add(Sprite);
  node.add(HSL, { dH: 90 });
  // Entering the world runs the copy's `onLoad`, which sets its own `hsl` handle.
  const copy = game.world.root.addChild(node.clone());
  copy.hsl!.dS = -1;
  // With a shared material the saturation here would be -1 as well.
  expect(values()).toEqual({ u_dR: 16, u_dG: 32, u_dB: 48, u_dA: 255, hue: 90, saturation: 0, lightness: 0 });
  expect(values(copy)).toEqual({ ...values(), saturation: -1 });
});

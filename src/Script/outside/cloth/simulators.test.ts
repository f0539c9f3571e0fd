/*
 * Runs four cloth simulators through largely the same situations, to hold them to what they share:
 * falling, pins, draping over a ball and surviving degenerate input. A test hangs a cloth on a
 * node, runs frames by hand, then reads the points back. Points are numbered row by row from the
 * upper left, and y grows upwards. Chance comes from game.random, which is 0 at the start of each
 * test, so a test that needs gusts puts in its own source first.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { Drawing, game, moveBy, Node, Touch, TouchEvent } from '#engine';
import type { ClothBaseSimulator } from '#script/outside/cloth/simulator/ClothBaseSimulator.ts';
import { ClothEnhancePBDSimulator } from '#script/outside/cloth/simulator/ClothEnhancePBDSimulator.ts';
import { ClothNormalPBDSimulator } from '#script/outside/cloth/simulator/ClothNormalPBDSimulator.ts';
import { ClothNormalSimulator } from '#script/outside/cloth/simulator/ClothNormalSimulator.ts';
import { ClothSimpleSimulator } from '#script/outside/cloth/simulator/ClothSimpleSimulator.ts';
import { ball, frames, hang, pointOf, pointsOf } from '#test/hang.ts';

type Type = new () => ClothBaseSimulator;
const near = (values: number[]): unknown[] => values.map((value) => expect.closeTo(value, 9));

/** A finger comes down on a place and moves to the right. */
function pull(cloth: ClothBaseSimulator, x: number, y: number, by: number): void {
  const event = (touch: Touch): TouchEvent => new TouchEvent('touchmove', cloth.node, touch, [touch]);
  cloth.onTouchStart(event(new Touch(0, x, y)));
  cloth.onTouchMove(event(Object.assign(new Touch(0, x + by, y), { dx: by })));
}

// Without chance there is no gust.
beforeEach(() => game.reset({ random: () => 0 }));

describe('the first frame of the upper left corner, worked out by hand', () => {
  const dt = 1 / 60;
  const once = { iterationCount: 1 };
  // `falls` is how far the corner sinks in one frame, `isPushed` how far the finger takes it to
  // the right. In the last row the speed 9.8 * dt is damped by 1 - dt / mass, with a mass of 10000
  // / 3, and over dt that makes about 0.0027. Its 0.2 is PUSH, not the 5 that the finger moved.
  test.each<[string, Type, falls: number, isPushed: number]>([
    ['Verlet', ClothSimpleSimulator, (980 / 2) * dt * dt, 0.99 * 5],
    ['springs', ClothNormalSimulator, (98 * dt * 0.9 * dt) / 2, (100 * dt * 0.9 * dt) / 2],
    ['strain limits', ClothNormalPBDSimulator, 9.8 * dt * dt, 0],
    // The corner weighs a third of its cell.
    ['positions', ClothEnhancePBDSimulator, 9.8 * dt * (1 - dt / (10000 / 3)) * dt, 0.2],
  ])('%s', (_, type, falls, isPushed) => {
    const [left, pulled] = [hang(type, 100, 2, once), hang(type, 100, 2, once)];
    pull(pulled, -50, 50, 5);
    frames(1);
    expect(pointOf(left, 0)).toEqual([expect.closeTo(-50, 6), expect.closeTo(50 - falls, 6), 0]);
    expect(pointOf(pulled, 0)[0]).toBeCloseTo(-50 + isPushed, 6);
    // The strain limits show no push in the first frame, so for them it is this second one that
    // proves the pull had an effect.
    pulled.onTouchEnd();
    frames(1);
    expect(pointOf(pulled, 0)[0]).toBeGreaterThan(-50);
  });
});

// `sinksIn` is how far below the ball's radius a point may be seen.
describe.each<[string, Type, gravity: number, sinksIn: number]>([
  ['Verlet', ClothSimpleSimulator, 9.8, 1e-6],
  ['springs', ClothNormalSimulator, 9.8, 1e-6],
  ['strain limits', ClothNormalPBDSimulator, 200, 1e-6],
  // It finds a point inside a ball only in the next step, and takes it out by halves.
  ['positions', ClothEnhancePBDSimulator, 200, 6],
])('%s', (_, type, down, sinksIn) => {
  const gravity = { x: 0, y: -down, z: 0 };

  test('pins hold, a joint goes before the top row and follows its node, and lets go', () => {
    const nail = new Node().setPosition(-60, 70);
    const joint = { targetIndex: 0, targetNode: nail };
    // None of these may act: one is disabled, one has no node, and 99 lies beyond the 25 points.
    // The first aims at point 1, which must therefore stay in the pinned top row at (-25, 50).
    const idle = [
      { targetIndex: 1, targetNode: nail, enable: false },
      { targetIndex: 7, targetNode: null },
      { ...joint, targetIndex: 99 },
    ];
    const cloth = hang(type, 100, 5, { gravity, fixTop: true, attachmentsJointList: [joint, ...idle] });
    frames(30);
    nail.x = -70;
    frames(1);
    // A precision of -0.3 allows a difference of 10 ** 0.3 / 2, so about 1 unit.
    const about = (x: number, y: number): unknown[] => [expect.closeTo(x, -0.3), expect.closeTo(y, -0.3), 0];
    expect(pointOf(cloth, 1)).toEqual(about(-25, 50));
    frames(1);
    expect(pointOf(cloth, 0)).toEqual(about(-70, 70));
    cloth.attachmentsJointList = [];
    cloth.fixTop = false;
    frames(120);
    expect(pointOf(cloth, 1)[1]).toBeLessThan(30);
  });

  test('it drapes over a ball and nothing ends inside', () => {
    // The ball's top is at -170 + 60 = -110 and the cloth's lower edge at -100, so the cloth falls
    // 10 before they meet.
    const cloth = hang(type, 200, 10, { gravity, colliderList: [ball(3, -170, 60)] });
    let nearest = Number.POSITIVE_INFINITY;
    for (let frame = 0; frame < 240; frame++) {
      frames(1);
      nearest = Math.min(nearest, ...pointsOf(cloth).map(([x = 0, y = 0]) => Math.hypot(x - 3, y + 170)));
    }
    expect(nearest).toBeGreaterThan(60 - sinksIn);
    // Shows that the cloth did reach the ball. The margin has room for the SKIN of 0.05 that one
    // solver leaves outside the surface.
    expect(nearest).toBeLessThan(60.1);
  });

  test.each([380, 100, 19])('a thousand frames of gusts stay finite on a node of %i', (size) => {
    game.random = Math.random;
    const cloth = hang(type, size, 20, { fixTop: true, wind: { x: 0, y: 0, z: 1 } });
    frames(1000);
    // One NaN makes Math.max give NaN, which fails the comparison too.
    expect(Math.max(...cloth.getClothPoints().map(Math.abs))).toBeLessThan(5000);
  });

  test('points that coincide, or lie in the very middle of a ball, do no harm', () => {
    const cloth = hang(type, 100, 3, { gravity: { x: 0, y: 0, z: 0 }, colliderList: [ball(0, 0, 10)] });
    // Every point now lies in the ball's centre, so edges have no length, triangles no area, and
    // the way out of the ball no direction.
    cloth.getClothPoints().fill(0);
    frames(3);
    expect(cloth.getClothPoints().every(Number.isFinite)).toBe(true);
  });

  test.each([
    [100, 1],
    [0, 5],
  ])('a node of %i with %i points a row gives no cloth', (size, count) => {
    const cloth = hang(type, size, count, { fixTop: true });
    frames(2);
    expect(pointsOf(cloth)).toEqual([]);
  });
});

test('a resized cloth starts anew, and its top row stays pinned where it was', () => {
  const cloth = hang(ClothNormalPBDSimulator, 100, 3, { fixTop: true });
  frames(5);
  cloth.node.setSize(200, 40);
  expect([pointOf(cloth, 0), pointOf(cloth, 8)]).toEqual([
    [-100, 20, 0],
    [100, -20, 0],
  ]);
  // The resize has already rebuilt the points without a frame; this frame brings the top row back
  // to its old pins.
  frames(1);
  expect(pointOf(cloth, 0)).toEqual([-50, 50, 0]);
});

test('a stretched cell is drawn together: strain limits, by hand', () => {
  const cloth = hang(ClothNormalPBDSimulator, 100, 2, { iterationCount: 1, gravity: { x: 0, y: 0, z: 0 } });
  // Doubling puts the upper right corner at (100, 100). The expected value is (0.2 * 100 + 50 +
  // 100) / (0.2 + 2), its own place counting 0.2 beside two whole proposals.
  cloth.getClothPoints().forEach((value, at, all) => void (all[at] = 2 * value));
  frames(1);
  // The upper right corner has two edges, which propose (50, 100) and (100, 50).
  expect(pointOf(cloth, 1)).toEqual(near([170 / 2.2, 170 / 2.2, 0]));
});

test('a gust comes every half second, and the switch stops everything else', () => {
  const draws = [0.9, 0.5, 0.5, 0.1, 0.25, 0.5];
  game.random = () => draws.shift() ?? 0;
  const cloth = hang(ClothSimpleSimulator, 100, 2, { enableSimulate: false });
  // Looks after 1, 28 and 33 frames; the half second runs out between the last two.
  const gusts = [1, 27, 5].map((count) => {
    frames(count);
    return cloth.wind.x;
  });
  expect([gusts, pointOf(cloth, 0)]).toEqual([
    [1, 1, -0.5],
    [-50, 50, 0],
  ]);
});

test('a simulator that is taken off its node leaves neither gusts nor dots', () => {
  const cloth = hang(ClothSimpleSimulator, 100, 3, { debugDrawNet: true });
  frames(1);
  const { node, wind } = cloth;
  const last = wind.x;
  cloth.destroy();
  // A gust drawn from this would change wind.x, so an unchanged value means that none came.
  game.random = () => 0.9;
  frames(60);
  expect([wind.x, node.child('netCtx').need(Drawing).shapes]).toEqual([last, []]);
});

test('a copy has a wind of its own', () => {
  const cloth = hang(ClothSimpleSimulator, 100, 3, { wind: { x: 0, y: 1, z: 0 } });
  const copy = game.world.root.addChild(cloth.node.clone()).need(ClothSimpleSimulator);
  let draws = 0;
  // No two draws are alike, so equal x values would mean a shared wind.
  game.random = () => ++draws / 10;
  frames(60);
  expect([copy.wind.y, copy.wind.x === cloth.wind.x]).toEqual([1, false]);
});

test('the dots show only when asked for', () => {
  const cloth = hang(ClothSimpleSimulator, 100, 3);
  const dots = [false, true, false].map((on) => {
    cloth.debugDrawNet = on;
    frames(1);
    return cloth.node.child('netCtx').need(Drawing).shapes.length;
  });
  expect(dots).toEqual([0, 9, 0]);
});

test('a corner that is pulled too far tears off, and the rest hangs on', () => {
  const hook = game.world.root.addChild(new Node()).setPosition(-50, -50);
  const cloth = hang(ClothSimpleSimulator, 100, 3, {
    fixTop: true,
    tear_distance: 150,
    attachmentsJointList: [{ targetIndex: 6, targetNode: hook }],
  });
  frames(2);
  expect(cloth.isTorn(6, 7)).toBe(false);
  // Takes the hook from x = -50 to -1550 in 3 seconds, far beyond the tear distance of 150; the
  // 400 frames outlast it.
  hook.run(moveBy(3, -1500, 0));
  frames(400);
  expect(cloth.isTorn(6, 7)).toBe(true);
  expect(Math.abs(pointOf(cloth, 5)[0] ?? 0)).toBeLessThan(200);
});

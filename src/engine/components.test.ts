import { beforeEach, expect, test, vi } from 'vitest';
import {
  animate,
  Button,
  CameraFollow,
  Collider,
  type ColliderShape,
  Component,
  FrameAnimation,
  game,
  instantiate,
  Layout,
  Mask,
  moveBy,
  type Node,
  Particles,
  type Prefab,
  type PrefabData,
  ProgressBar,
  register,
  Sprite,
  TouchBlocker,
  Widget,
} from '#engine';
import { box, FRAME, finger, picture, run } from '#test/engine.ts';

beforeEach(() => game.reset());

const prefab = (data: PrefabData): Prefab => ({ bundle: 'test', path: 'x', data, assets: game.assets });
const tap = (x: number, y: number) => finger([x, y]);
const places = (node: Node) => node.children.map((c) => [c.x, c.y]);

test('a sprite brings its picture’s size, unless the node has its own', () => {
  const [cat, dog] = [picture('cat', 60, 40), picture('dog', 80, 90)];
  const sprite = box('a', 0, 0, 10, 10).add(Sprite, { picture: cat });
  expect([sprite.node.width, sprite.node.height]).toEqual([60, 40]);
  const own = box('b', 0, 0, 10, 10).add(Sprite, { picture: cat, sizeMode: 'custom' });
  expect(own.node.width).toBe(10);

  sprite.node.width = 33;
  const copy = sprite.node.clone();
  expect(copy.width).toBe(33);
  copy.need(Sprite).picture = dog;
  expect([copy.width, sprite.picture]).toEqual([80, cat]);

  const built = instantiate(
    prefab({ width: 20, height: 30, components: [{ type: 'Sprite', values: { picture: cat } }] }),
  );
  expect([built.width, built.height]).toEqual([20, 30]);
});

test('a copy has its own properties, and refers to its own nodes', () => {
  const bar = box('bar', 0, 0, 100, 20);
  const mark = box('mark', 0, 0, 10, 10, bar);
  bar.add(CameraFollow, { target: mark });
  const button = bar.add(Button, {
    clicks: [
      { node: mark, component: 'X', method: 'y' },
      { node: game.world.root, component: 'X', method: 'y' },
    ],
  });
  button.scaleTo = 0.9;
  const copy = bar.clone();
  const { scaleTo, clicks } = copy.need(Button);
  expect(scaleTo).toBe(0.9);
  expect([copy.need(CameraFollow).target, ...clicks.map(({ node }) => node)]).toEqual([
    copy.child('mark'),
    copy.child('mark'),
    game.world.root,
  ]);
});

test('a row, a column and a grid skip hidden children and follow changes', () => {
  const node = box('list', 0, 0, 100, 100);
  const [a] = [40, 40, 40, 40].map((size, i) => box(`${i}`, 7, 7, size, 20, node));
  const layout = node.add(Layout, { gapX: 10, gapY: 5, left: 5, top: 10 });
  expect(places(node)).toEqual([
    [-25, 7],
    [25, 7],
    [75, 7],
    [125, 7],
  ]);
  layout.kind = 'grid';
  (a as Node).active = false;
  run(FRAME);
  run(FRAME);
  expect(places(node).slice(1)).toEqual([
    [-25, 30],
    [25, 30],
    [-25, 5],
  ]);
  node.children[2]?.destroy();
  Object.assign(layout, { kind: 'column', fit: true });
  layout.apply();
  expect(node.height).toBe(10 + 20 + 5 + 20);
  expect(
    places(node)
      .slice(1)
      .map(([, y]) => y),
  ).toEqual([7.5, -17.5]);
});

test('aligned nodes follow the screen and the nodes in which they lie', () => {
  const panel = box('panel', 0, 0, 100, 100);
  const close = box('close', 0, 0, 50, 50, panel);
  const button = close.add(Widget, { right: 10, top: 10 });
  panel.add(Widget, { left: 25, right: 25, top: 100, bottom: 200 });
  expect([panel.x, panel.y, panel.width, panel.height]).toEqual([375, 717, 700, 1034]);
  game.world.resize(1000, 1334);
  expect([panel.width, close.x, close.y]).toEqual([950, 440, 482]);
  button.top = 0;
  expect(close.y).toBe(492);
  close.setScale(0.5);
  button.apply();
  expect([close.x, close.y]).toEqual([452.5, 504.5]);
});

test.each([
  ['rect', { shape: 'rect' }, [true, true, false]],
  ['ellipse', { shape: 'ellipse' }, [true, false, false]],
  ['everything but the ellipse', { shape: 'ellipse', inverted: true }, [false, true, true]],
  ['what is drawn', { shape: 'drawn' }, [true, false, true]],
  ['what is not erased', { shape: 'drawn', inverted: true }, [false, true, false]],
] as const)('a mask lets touches through to its children: %s', (_, values, open) => {
  const window = box('window', 200, 200, 100, 100);
  const listener = vi.fn();
  box('picture', 0, 0, 400, 400, window).on('touchstart', listener);
  window.add(Mask, values).circle(0, 0, 20).line(100, 0, 150, 0, 20);
  const at = [
    [200, 200],
    [245, 245],
    [305, 205],
  ] as const;
  const hits = at.map(([x, y]) => {
    listener.mockClear();
    tap(x, y);
    return listener.mock.calls.length > 0;
  });
  expect(hits).toEqual(open);
});

test('two classes of one name are told, and one that comes again is not', () => {
  const complaint = vi.spyOn(console, 'error').mockReturnValue();
  const [door, copy] = [class extends Component {}, class extends Component {}];
  for (const type of [door, door, copy]) register({ CopiedDoor: type });
  expect(complaint.mock.calls).toEqual([['two classes are called "CopiedDoor"']]);
});

test('a click calls what the prefab says, and only where the finger stays', () => {
  const log: unknown[] = [];
  class Shop extends Component {
    buy(_: Button, what?: string) {
      log.push(what);
    }
  }
  register({ Shop });
  const clicks = [{ node: { $node: [] }, component: 'Shop', method: 'buy', data: '锤子' }];
  const root = instantiate(
    prefab({
      width: 600,
      height: 600,
      components: [{ type: 'Shop' }],
      children: [
        { name: 'buy', width: 100, height: 100, components: [{ type: 'Button', values: { clicks, scaleTo: 0.9 } }] },
      ],
    }),
  );
  game.world.root.addChild(root).on('touchend', () => log.push('the shop closes'));
  const node = root.child('buy');
  game.world.touches.down(0, 0);
  run(0.2);
  expect(node.scale).toBe(0.9);
  game.world.touches.up(0, 0);
  tap(0, 0);
  tap(0, 0);
  run(0.2);
  expect([log, node.scale]).toEqual([['锤子', '锤子', '锤子'], 1]);
  const button = node.need(Button);
  for (const turn of [(on: boolean) => (node.active = on), (on: boolean) => (button.enabled = on)]) {
    game.world.touches.down(0, 0);
    run(0.05);
    turn(false);
    game.world.touches.cancel();
    turn(true);
    run(0.2);
    expect(node.scale).toBe(1);
  }
  finger([0, 0], [200, 200]);
  button.interactable = false;
  tap(0, 0);
  expect(log.length).toBe(3);
});

test('a blocker takes the finger off what lies beneath', () => {
  const log: string[] = [];
  const thing = box('thing', 100, 100, 100, 100);
  for (const type of ['touchstart', 'touchend', 'touchcancel'] as const) thing.on(type, () => log.push(type));
  const lock = box('lock', 375, 667, 750, 1334);
  lock.active = false;
  lock.add(TouchBlocker);
  game.world.touches.down(100, 100);
  lock.active = true;
  game.world.touches.up(100, 100);
  tap(100, 100);
  expect(log).toEqual(['touchstart', 'touchcancel']);
});

test.each([
  [false, -20],
  [true, 20],
])('a bar grows from the end where it stands (reverse: %s)', (reverse, x) => {
  const frame = box('frame', 0, 0, 80, 10);
  const bar = box('bar', 0, 0, 80, 10, frame).add(Sprite);
  const progress = frame.add(ProgressBar, { bar, reverse, progress: 1 });
  frame.run(animate(0.1, progress, { progress: 0.5 }));
  run(0.2);
  expect([bar.node.width, bar.node.x]).toEqual([40, x]);
});

test.each([
  ['simple', [30, -35, 1]],
  ['filled', [100, 0, 0.3]],
])('a bar with a %s picture shows its progress from the start, and so does a copy', (mode, look) => {
  const sprite = { type: 'Sprite', values: { picture: picture('bar'), mode } };
  const built = instantiate(
    prefab({
      width: 100,
      components: [{ type: 'ProgressBar', values: { progress: 0.3, bar: { $node: [0], component: 'Sprite' } } }],
      children: [{ name: 'bar', width: 100, height: 10, components: [sprite] }],
    }),
  );
  for (const node of [built, built.clone()]) {
    const bar = node.child('bar').need(Sprite);
    expect([bar.node.width, bar.node.x, bar.fill]).toEqual(look);
  }
});

test('frames play through once, or round and round', () => {
  const pictures = ['1', '2', '3'].map((p) => picture(p));
  const node = box('x', 0, 0, 0, 0);
  const frames = node.add(FrameAnimation, {
    clips: { walk: { pictures, fps: 10 }, idle: { pictures, fps: 10, loop: true } },
  });
  const shown = () => node.need(Sprite).picture?.path;
  const finished = vi.fn();
  node.on('finished', finished);
  frames.play('walk');
  run(0.15);
  expect(shown()).toBe('2');
  run(0.2);
  expect([shown(), finished.mock.calls]).toEqual(['3', [['walk']]]);
  frames.play('idle');
  run(0.35);
  expect([shown(), finished.mock.calls.length]).toEqual(['1', 1]);
  frames.timeScale = -0.5;
  frames.play('walk');
  expect(shown()).toBe('3');
  run(0.3);
  expect(shown()).toBe('2');
  run(0.35);
  expect([shown(), finished.mock.calls.length]).toEqual(['1', 2]);
  frames.play('idle');
  run(0.7);
  expect(shown()).toBe('3');
});

test('a node tells each change of its size once', () => {
  const node = box('x', 0, 0, 10, 10);
  const sizes: number[][] = [];
  node.on('size', () => sizes.push([node.width, node.height]));
  node.setSize(20, 30).setSize(20, 30).height = 40;
  expect(sizes).toEqual([[20, 30], [20, 40]]); // biome-ignore format: short
});

test('particles end with the last that was thrown, and may take their node along', () => {
  const style = { picture: null, duration: 0.5, life: 1, angle: 90, speed: 10, size: [9, 9] } as const;
  const smoke = box('x', 0, 0, 0, 0).add(Particles, { style, removeWhenOver: true });
  run(1.4);
  expect([smoke.isValid, smoke.emitting]).toEqual([true, false]);
  smoke.restart();
  run(1.4);
  expect(smoke.isValid).toBe(true);
  run(0.2);
  expect(smoke.isValid).toBe(false);
});

const hook: ColliderShape = {
  kind: 'polygon',
  points: [
    { x: 0, y: 0 },
    { x: 100, y: 0 },
    { x: 100, y: 100 },
    { x: 80, y: 20 },
  ],
};
test.each<[string, ColliderShape | null, number, ColliderShape | null, number, boolean]>([
  ['two boxes side by side', null, 0, null, 41, false],
  ['two boxes that overlap', null, 0, null, 39, true],
  ['a box within a box', { kind: 'box', x: 0, y: 0, width: 200, height: 200 }, 0, null, 9, true],
  ['a turned box whose corner sticks out', null, 45, null, 47, true],
  ['two circles', { kind: 'circle', x: 0, y: 0, radius: 10 }, 0, { kind: 'circle', x: 0, y: 0, radius: 20 }, 29, true],
  [
    'two circles apart',
    { kind: 'circle', x: 0, y: 0, radius: 10 },
    0,
    { kind: 'circle', x: 0, y: 0, radius: 20 },
    31,
    false,
  ],
  ['a box without width', null, 0, { kind: 'box', x: 0, y: 0, width: 0, height: 9 }, 0, false],
  ['a circle at a box’s edge', null, 0, { kind: 'circle', x: 0, y: 0, radius: 20 }, 39, true],
  ['a circle in the hollow of a polygon', hook, 0, { kind: 'circle', x: 0, y: 60, radius: 15 }, 30, false],
])('shapes meet: %s', (_, first, angle, second, x, met) => {
  const a = box('a', 0, 0, 40, 40).add(Collider, { shape: first });
  const b = box('b', x, 0, 40, 40).add(Collider, { shape: second });
  a.node.angle = angle;
  expect([a.hits(b), b.hits(a)]).toEqual([met, met]);
});

test('a collision is told once for each contact, and none with what is hidden', () => {
  const ball = box('ball', 0, 0, 20, 20);
  const wall = box('wall', 50, 0, 20, 20).add(Collider);
  const listener = vi.fn();
  ball.on('collide', listener).add(Collider);
  run(0.1);
  const roll = () => {
    ball.run(moveBy(0.1, 100, 0), moveBy(0.1, -100, 0));
    run(0.5);
  };
  roll();
  wall.node.active = false;
  roll();
  expect(listener.mock.calls).toEqual([[wall], [wall]]);
});

test('a camera keeps its target in the middle of the screen', () => {
  const scene = box('scene', 100, 0, 3000, 3000);
  const player = box('player', 800, 300, 50, 50, scene);
  scene.setScale(0.5).add(CameraFollow, { target: player });
  run(0.1);
  player.x += 100;
  run(0.1);
  expect(player.toWorld()).toEqual({ x: 375, y: 667 });
});

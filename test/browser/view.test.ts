/*
 * Checks that what Pixi draws follows the world's nodes. Most tests build nodes with put() and
 * block(), open the screen, change something, draw, and compare colours at places worked out by
 * hand; y grows upwards. Two tests drive a PixiView without a screen, to see whether a sync leaves
 * work and whether the two trees agree. Others refuse canvases or count textures. The world is
 * replaced before each test, so nodes have to be made inside the test that uses them.
 */
import notoSans from '@expo-google-fonts/noto-sans-sc/500Medium/NotoSansSC_500Medium.ttf?url';
import type { Container } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { Drawing, EditBox, game, Label, Mask, Node, type Picture, RichText, Sprite } from '#engine';
import { PixiView, type Skin } from '#engine/view/view.ts';
import { platform } from '#platform';
import { drawn, show } from './screen.ts';

const [RED, GREEN, WHITE] = ['ff0000', '00ff00', 'ffffff'];
/**
 * White, so that a node's colour comes out unchanged when it tints the picture.
 */
const plain: Picture = await drawn('plain', [10, 10], (c) => {
  c.fillStyle = '#fff';
  c.fillRect(0, 0, 10, 10);
});
/**
 * The default parent is looked up at each call, so it is the root of the world that the last reset
 * made.
 */
const put = (x: number, y: number, width = 100, height = width, parent = game.world.root): Node =>
  parent.addChild(new Node()).setPosition(x, y).setSize(width, height);
function block(color: number, ...place: Parameters<typeof put>): Node {
  const node = put(...place);
  node.add(Sprite, { sizeMode: 'custom', picture: plain });
  node.color = color;
  return node;
}

beforeEach(() => {
  vi.restoreAllMocks();
  game.reset();
});

test('pictures lie where their nodes are, as large, turned, and in their order', async () => {
  const back = block(0xff0000, 200, 1000, 200, 100);
  const front = block(0x00ff00, 80, 0, 40, 40, back);
  const screen = await show();
  // The back spans x 100 to 300 and y 950 to 1050; the front lies 80 to the right of its middle,
  // at 260 to 300. So 1060 is just above both.
  expect([screen.at(110, 1000), screen.at(280, 1000), screen.at(200, 1060)]).toEqual([RED, GREEN, WHITE]);

  // A quarter turn to the left takes the front's place from 280, 1000 to 200, 1080. With its
  // anchor at the lower edge it reaches from there towards smaller x, from 200 to 160, so 190 is
  // green and 200 is still red.
  back.angle = 90;
  front.anchorY = 0;
  screen.draw();
  expect([screen.at(110, 1000), screen.at(200, 1075), screen.at(190, 1080)]).toEqual([WHITE, RED, GREEN]);

  const over = block(0xff0000, 200, 1080, 300);
  over.zIndex = -1;
  screen.draw();
  expect([screen.at(190, 1080), screen.at(340, 1080)]).toEqual([GREEN, RED]);
  over.zIndex = 0;
  screen.draw();
  expect(screen.at(190, 1080)).toBe(RED);

  // The child is added and a frame drawn while its parent is out of the tree; it must show once
  // the parent is back.
  over.detach();
  block(0x00ff00, 0, 0, 50, 50, over);
  screen.draw();
  game.world.root.addChild(over);
  screen.draw();
  expect(screen.at(190, 1080)).toBe(GREEN);
  over.destroy();
  back.active = false;
  screen.draw();
  // The front goes too, since it lies in the node that was switched off.
  expect(screen.at(190, 1080)).toBe(WHITE);
});

test('masks show what lies in them, inverted ones the rest', async () => {
  const hole = put(300, 600, 100);
  const mask = hole.add(Mask, { shape: 'ellipse' });
  block(0xff0000, 0, 0, 400, 400, hole);
  const screen = await show();
  // The second place is inside the square of the node but outside the ellipse: 45 across and 45 up
  // is about 64 from the middle, and the radius is 50.
  const look = () => [screen.at(300, 600), screen.at(345, 645), screen.at(400, 600)];
  expect(look()).toEqual([RED, WHITE, WHITE]);
  // A drawn mask without strokes lets nothing through; inverted, as further down, it hides
  // nothing.
  mask.shape = 'drawn';
  screen.draw();
  expect(look()).toEqual([WHITE, WHITE, WHITE]);
  mask.circle(100, 0, 20);
  screen.draw();
  expect(look()).toEqual([WHITE, WHITE, RED]);
  mask.inverted = true;
  screen.draw();
  expect(look()).toEqual([RED, RED, WHITE]);
  mask.clear();
  screen.draw();
  expect(look()).toEqual([RED, RED, RED]);
  mask.circle(100, 0, 20);
  mask.enabled = false;
  screen.draw();
  expect(look()).toEqual([RED, RED, RED]);
  // The circle from before must still be there, as neither switching off nor inverting clears the
  // strokes.
  Object.assign(mask, { enabled: true, inverted: false });
  screen.draw();
  expect(look()).toEqual([WHITE, WHITE, RED]);
  mask.destroy();
  screen.draw();
  expect(look()).toEqual([RED, RED, RED]);
});

test('a component that is off or gone is not drawn, on a node alone or with others in it', async () => {
  const nodes = [block(0xff0000, 100, 100), block(0xff0000, 300, 100)];
  // Gives the second node a child, so that one sprite is alone on its node and the other is not.
  put(0, 0, 10, 10, nodes[1]);
  const sprites = nodes.map((node) => node.need(Sprite));
  const screen = await show();
  const look = (change: (sprite: Sprite) => void) => {
    sprites.forEach(change);
    screen.draw();
    return nodes.map(({ x, y }) => screen.at(x, y));
  };
  expect(look((s) => void (s.enabled = false))).toEqual([WHITE, WHITE]);
  expect(look((s) => void (s.enabled = true))).toEqual([RED, RED]);
  expect(look((s) => s.destroy())).toEqual([WHITE, WHITE]);
});

test('a mask that is drawn on for long keeps every stroke, in no more pieces than at first', async () => {
  const hole = put(375, 600, 100);
  const mask = hole.add(Mask, { shape: 'drawn', inverted: true });
  block(0xff0000, 0, 0, 750, 1200, hole);
  const screen = await show();
  mask.roundRect(-300, -500, 100, 60, 20).line(-100, -500, 0, -450, 20);
  mask.polygon([
    { x: 100, y: -500 },
    { x: 200, y: -500 },
    { x: 100, y: -400 },
  ]);
  // A hundred circles, 8 apart with a radius of 10, so they overlap into one band that ends with
  // the circle at 492. A frame is drawn after every twentieth, starting with the first, so strokes
  // arrive both singly and in bulk.
  for (let y = -300; y < 500; y += 8) {
    mask.circle(0, y, 10);
    if ((y + 300) % 160 === 0) screen.draw();
  }
  screen.draw();
  const at = (...places: [number, number][]) => places.map(([x, y]) => screen.at(375 + x, 600 + y));
  expect(new Set(at([-297, -470], [-50, -475], [120, -480], [0, -300], [0, 100], [0, 492]))).toEqual(new Set([WHITE]));
  // These lie just outside the strokes: in the rounded corner, about 22 from a line whose half
  // width is 10, beyond the triangle's slope, and 13 from the middle of the band.
  expect(new Set(at([-298, -498], [-50, -500], [190, -410], [13, 100]))).toEqual(new Set([RED]));
  // 103 shapes went in over several frames, so a piece for each shape or each frame would exceed
  // this.
  expect(((hole.view as Skin).box.mask as Container).children.length).toBeLessThan(4);
  mask.clear();
  screen.draw();
  expect(at([0, 100])).toEqual([RED]);
});

test('a mask ends exactly where its node does, and follows its size', async () => {
  const hole = put(300, 600, 100);
  hole.add(Mask);
  block(0xff0000, 0, 0, 400, 400, hole);
  const screen = await show();
  // The node spans 250 to 350, and a place reads the pixel that begins there: 250 is the first
  // inside and 350 the first outside. A soft edge would fail here.
  expect([249, 250, 349, 350].map((x) => screen.at(x, 600))).toEqual([WHITE, RED, RED, WHITE]);
  hole.width = 60;
  screen.draw();
  expect([269, 270, 329, 330].map((x) => screen.at(x, 600))).toEqual([WHITE, RED, RED, WHITE]);
});

test('a drawing keeps its lines while it grows, and none of those that are gone', async () => {
  const drawing = put(0, 600).add(Drawing);
  const screen = await show();
  const look = () => [40, 200, 400].map((x) => screen.at(x, 650));
  const add = (x: number) => drawing.line(x, 0, x, 100, { line: 0xff0000, width: 10 });
  for (let x = 40; x <= 400; x += 40) {
    add(x);
    screen.draw();
  }
  expect(look()).toEqual([RED, RED, RED]);
  // A new list without the first line, so the one at 40 must go although the others were drawn
  // long ago.
  drawing.shapes = drawing.shapes.slice(1);
  screen.draw();
  expect(look()).toEqual([WHITE, RED, RED]);
  // No frame comes between clearing and adding, so the view meets a list that was emptied and
  // filled again.
  drawing.clear();
  add(200);
  screen.draw();
  expect(look()).toEqual([WHITE, RED, WHITE]);
});

test('labels are as wide as they were measured, line by line', async () => {
  // Loaded before the label is made, since a measured width can match the drawn one only in the
  // same font.
  document.fonts.add(await new FontFace('text', `url(${notoSans})`).load());
  const node = put(300, 600);
  const label = node.add(Label, { text: '一W、Ag0丁\n一i一', fontSize: 60 });
  // Black, because ink() counts pixels whose green is below 128 and would miss white letters.
  node.color = 0;
  const screen = await show();
  const line = (i: number): number[] => (screen.ink(600 - i * label.lineStep, label.lineStep) ?? []).map(Math.round);
  const [left = 0, right = 0] = line(0);
  expect([left - (300 - node.width / 2), right - (300 + node.width / 2)].every((d) => Math.abs(d) < 6)).toBe(true);
  const [from = 0, to = 0] = line(1);
  // A precision of -1 allows the sum to be off by less than 5, so the middle of the line is within
  // 2.5 of 300.
  expect(from + to).toBeCloseTo(600, -1);
  expect(to - from).toBeGreaterThan(120);
  expect([line(-1), line(2)]).toEqual([[], []]);
});

test('nothing is drawn while nothing changes', () => {
  const node = block(0, 0, 0);
  const view = new PixiView(game.world);
  // The first sync takes in the new nodes; the one after it has nothing left to do.
  view.sync();
  expect(view.sync()).toBe(false);
  node.x++;
  expect(view.sync()).toBe(true);
});

test("Pixi's tree follows ours through a thousand random changes, also while canvases are refused", () => {
  const { canvas } = platform;
  let asked = 0;
  // The first canvas asked for and each third after it is refused. The real function was taken out
  // above, before the spy replaced it.
  vi.spyOn(platform, 'canvas').mockImplementation((...size) => (asked++ % 3 ? canvas(...size) : (null as never)));
  const complaint = vi.spyOn(console, 'error').mockReturnValue();
  const view = new PixiView(game.world);
  const nodes = [game.world.root];
  // A fixed seed makes each run the same, so a failure can be repeated. The products stay far
  // below 2^53 and are exact.
  let seed = 1;
  const random = (): number => {
    seed = (seed * 16807) % 2147483647;
    return seed / 2147483647;
  };
  const pick = (): Node => nodes[Math.floor(random() * nodes.length)]!;
  const changes: ((n: Node) => void)[] = [
    (n) => void nodes.push(put(random() * 99, random() * 99, 20, 20, n)),
    (n) => void nodes.push(block(0xff0000, random() * 99, random() * 99, 20, 20, n)),
    (n) => {
      // This branch is put together while hidden and only then joined to the tree.
      const hidden = new Node();
      hidden.active = false;
      nodes.push(hidden, block(0xff0000, 5, 5, 20, 20, hidden));
      n.addChild(hidden);
    },
    (n) => void n.setPosition(random() * 99, random() * 99).setScale(0.5 + random(), -0.5 - random()),
    (n) => void (n.zIndex = Math.floor(random() * 3)),
    (n) => void (n.active = random() < 0.9),
    (n) => void (n.angle = random() * 360),
    (n) => void (n.opacity = random() * 255),
    (n) => void n.add(Label, { text: `${nodes.length}` }),
    (n) => n.components[0]?.destroy(),
    (n) => {
      const to = pick();
      // A node must not be moved into its own branch, which would close a ring.
      if (to.isValid && !to.isIn(n)) to.addChild(n);
    },
    (n) => {
      if (random() < 0.1) n.destroy();
    },
  ];
  for (let step = 0; step < 1000; step++) {
    // Destroyed nodes stay in the list, so a pick may be one. The first 60 steps only add nodes;
    // after them the root is spared, as destroying or moving it would upset the whole comparison.
    const node = pick();
    if (node.isValid && (node !== game.world.root || step < 60))
      changes[step < 60 ? 0 : Math.floor(random() * changes.length)]!(node);
    // Syncing in about three of ten steps lets several changes pile up between two syncs.
    if (random() < 0.3) view.sync();
  }
  expect(complaint).toHaveBeenCalled();
  // Gives the real canvases back, so the next sync can make up for what was refused and the one
  // after it must find nothing.
  vi.restoreAllMocks();
  view.sync();
  expect(view.sync(), 'something is left to paint').toBe(false);
  const boxOf = (n: Node) => (n.view as Skin).box;
  const shown = nodes.filter((n) => n.isValid && n.shown);
  expect(shown.length).toBeGreaterThan(50);
  for (const node of shown) {
    // Pixi's y grows downwards, so 5 up is -5 there, and the world's height of 1334 turns its
    // global y around.
    const [ours, theirs] = [node.toWorld({ x: 3, y: 5 }), boxOf(node).toGlobal({ x: 3, y: -5 })];
    expect([theirs.x, 1334 - theirs.y].map(Math.round)).toEqual([ours.x, ours.y].map(Math.round));
    expect(boxOf(node).alpha).toBeCloseTo(node.opacity / 255);
    const drawnOrder = boxOf(node).children.filter((c) => c.visible);
    const wanted = node.drawOrder.filter((c) => c.active).map(boxOf);
    // Compared from the end, because a box may hold children of its own before those of the nodes:
    // with two wanted, they are at -2 and -1.
    expect(wanted.every((box, i) => box === drawnOrder.at(i - wanted.length))).toBe(true);
  }
});

test('words go while others stay empty, and leave nothing on the graphics card', async () => {
  // Set on the prototype before the screen opens, so that textures made while it starts are
  // counted as well.
  const made = vi.spyOn(WebGL2RenderingContext.prototype, 'createTexture');
  const freed = vi.spyOn(WebGL2RenderingContext.prototype, 'deleteTexture');
  const words = [Label, Label, RichText, EditBox].map((type, i) =>
    put(300, 300 + i * 200).add(type as typeof Label, { text: '' }),
  );
  const screen = await show();
  const textures = (): number => made.mock.calls.length - freed.mock.calls.length;
  const write = (text: string): number => {
    for (const some of words.slice(1)) some.text = text;
    expect(screen.draw).not.toThrow();
    return textures();
  };
  const none = textures();
  // The first label stays empty throughout, so three of the four hold a texture while there is
  // text. Going from one word to the next must free the old texture, or the count would climb to
  // six.
  expect(['猪', '', '下', '班', ''].map(write)).toEqual([none + 3, none, none + 3, none + 3, none]);
  write('明天');
  for (const { node } of words) node.destroy();
  screen.draw();
  expect(textures()).toBe(none);
});

test.each<[string, () => unknown]>([
  ['is null', () => null],
  ['has no context', () => ({ getContext: () => null })],
  [
    'throws',
    () => {
      throw new Error('out of memory');
    },
  ],
])('what meets a canvas that %s shows when there is one, and holds up nothing else', async (_, refuse) => {
  const label = put(300, 900).add(Label, { text: '' });
  label.node.color = 0;
  const rubbed = put(300, 600);
  const mask = rubbed.add(Mask, { shape: 'drawn', inverted: true }).circle(-100, 0, 10);
  block(0xff0000, 0, 0, 300, 100, rubbed);
  const cover = block(0, 375, 300, 750, 600);
  const screen = await show();
  const look = () => {
    screen.draw();
    const colors = [300, 500, 700].map((x) => screen.at(x, 300));
    return [screen.ink(850, 100) !== null, ...colors, screen.at(200, 600), screen.at(300, 600)];
  };
  const complaint = vi.spyOn(console, 'error').mockReturnValue();
  // Refusals begin after the first frame, so the stroke at 200, 600 is already cut, while the text
  // and the strokes around 300, 600 come too late.
  vi.spyOn(platform, 'canvas').mockImplementation(refuse as typeof platform.canvas);

  label.text = '猪';
  for (let x = -50; x < 50; x++) mask.circle(x, 0, 10);
  const panel = put(300, 300);
  block(0xff0000, 0, 0, 100, 100, panel).add(Drawing).circle(400, 0, 20, { fill: 0xff0000 });
  block(0x00ff00, 200, 0, 100, 100, panel);
  cover.active = false;
  // Two frames but two complaints in all: one for the label and one for the mask, not repeated in
  // the second frame. The panel's pictures and the drawn circle at 700 show meanwhile.
  for (let frame = 0; frame < 2; frame++) expect(look()).toEqual([false, RED, GREEN, RED, WHITE, RED]);
  expect(complaint, 'for each that waits').toHaveBeenCalledTimes(2);
  vi.restoreAllMocks();
  // Nothing was changed since, so both must have tried again by themselves.
  expect(look()).toEqual([true, RED, GREEN, RED, WHITE, WHITE]);
});

import { beforeEach, expect, test } from 'vitest';
import {
  CameraFollow,
  Drawing,
  EditBox,
  game,
  Material,
  Mesh,
  Node,
  Particles,
  type Picture,
  Skeleton,
  Sprite,
  TouchBlocker,
} from '#engine';
import { FRAME } from '../engine.ts';
import { drawn, show } from './screen.ts';

const [RED, GREEN, BLUE, WHITE] = ['ff0000', '00ff00', '0000ff', 'ffffff'];
/** Red on the left, blue on the right, and a green column in the middle of a sheet with white around. */
const picture: Picture = await drawn('halves', [60, 30], (c) => {
  c.fillStyle = '#f00';
  c.fillRect(10, 10, 20, 10);
  c.fillStyle = '#00f';
  c.fillRect(30, 10, 20, 10);
}).then((sheet) => ({ ...sheet, x: 10, y: 10, width: 40, height: 10, full: [40, 10], borders: [10, 0, 10, 0] }));
const green: Picture = await drawn('green', [10, 10], (c) => {
  c.fillStyle = '#0f0';
  c.fillRect(0, 0, 10, 10);
});

const put = (x: number, y: number, width = 200, height = 100, parent = game.world.root): Node =>
  parent.addChild(new Node()).setPosition(x, y).setSize(width, height);

beforeEach(() => game.reset());

test('sprites are sliced, tiled, filled, grey and shaded by their material', async () => {
  const sprite = (y: number, look: Partial<Sprite>) =>
    put(200, y).add(Sprite, { sizeMode: 'custom', picture, ...look });
  sprite(100, { mode: 'sliced' });
  sprite(250, { mode: 'tiled' });
  const bar = sprite(400, { mode: 'filled', fill: 0.6 });
  const grey = sprite(550, { grey: true });
  const material = new Material('hsl', { hue: 120 });
  sprite(700, { material }).node.color = 0x808080; // the material has a colour of its own
  sprite(850, { material: new Material('scroll', { time: 0.5 }) });
  const screen = await show();
  const row = (y: number, ...xs: number[]) => xs.map((x) => screen.at(x, y));
  expect(row(100, 105, 195, 205, 295)).toEqual([RED, RED, BLUE, BLUE]);
  expect(row(250, 110, 130, 150, 170)).toEqual([RED, BLUE, RED, BLUE]);
  expect(row(400, 110, 210, 230)).toEqual([RED, BLUE, WHITE]);
  expect(row(550, 110, 290)).toEqual(['4c4c4c', '1d1d1d']);
  expect(row(700, 110, 290)).toEqual([GREEN, RED]);
  expect(row(850, 110, 290)).toEqual([BLUE, RED]);
  grey.grey = false;
  material.set('hue', 0);
  bar.fill = 0.4;
  screen.draw();
  expect(row(400, 175, 190)).toEqual([RED, WHITE]); // cut, and not squeezed
  expect([...row(550, 110), ...row(700, 110)]).toEqual([RED, RED]);
});

test('a mesh shows its picture, and another one on its back', async () => {
  const node = put(300, 300);
  const mesh = node.add(Mesh, {
    picture,
    vertices: new Float32Array([-100, -50, 100, -50, 100, 50, -100, 50]),
    uvs: new Float32Array([0, 1, 1, 1, 1, 0, 0, 0]),
    indices: new Uint32Array([0, 1, 2, 0, 2, 3]),
  });
  const screen = await show();
  const look = () => [screen.at(250, 320), screen.at(350, 280), screen.at(350, 380)];
  expect(look()).toEqual([RED, BLUE, WHITE]);
  mesh.vertices.set([100, 100], 4);
  mesh.changed();
  screen.draw();
  expect(look()).toEqual([RED, BLUE, BLUE]);
  mesh.back = green;
  mesh.facing = new Float32Array([1, 0, 0, 1]);
  screen.draw();
  expect(look()).toEqual([RED, GREEN, GREEN]);
  mesh.back = mesh.facing = null;
  mesh.material = new Material('grey');
  screen.draw();
  expect(look()[0]).toBe('4c4c4c');
});

test('particles fly, fade away and take their node along', async () => {
  const node = put(300, 300);
  const style = { picture: green, duration: 0.2, life: 0.5, angle: 90, speed: 0, size: [50, 50] } as const;
  node.add(Particles, { style, count: 20, removeWhenOver: true });
  const screen = await show();
  const after = (seconds: number): string => {
    for (let i = 0; i < seconds / FRAME; i++) {
      game.step(FRAME);
      screen.draw();
    }
    return screen.at(300, 300);
  };
  expect([after(0.3), after(0.5), node.isValid]).toEqual([GREEN, WHITE, false]);
});

test('an armature shows the pictures of its slots where its bones lie', async () => {
  const armature = {
    bundle: 'halves',
    path: 'doll',
    picture: (name: string) => (name === 'leaf' ? green : picture),
    data: {
      name: 'doll',
      frameRate: 24,
      armature: [
        {
          name: 'doll',
          bone: [{ name: 'root' }, { name: 'arm', parent: 'root', transform: { x: 100, y: -50 } }],
          slot: [{ name: 'hand', parent: 'arm' }],
          skin: [{ slot: [{ name: 'hand', display: [{ name: 'leaf' }, { name: 'halves' }] }] }],
          animation: [],
        },
      ],
    },
  };
  const doll = put(200, 200).add(Skeleton, { armature });
  const screen = await show();
  expect([screen.at(300, 250), screen.at(315, 250)]).toEqual([GREEN, WHITE]);
  doll.show('hand', 'halves');
  screen.draw();
  expect([screen.at(290, 250), screen.at(315, 250)]).toEqual([RED, BLUE]);
  doll.show('hand', null);
  screen.draw();
  expect(screen.at(290, 250)).toBe(WHITE);
  doll.material = new Material('grey');
  doll.show('hand', 'halves');
  screen.draw();
  expect([screen.at(290, 250), screen.at(315, 250), screen.at(325, 250)]).toEqual(['4c4c4c', '1d1d1d', WHITE]);
  doll.show('hand', null);
  screen.draw();
  expect(screen.at(290, 250)).toBe(WHITE);
});

test('a camera keeps its target in the middle, and a drawing is drawn', async () => {
  const scene = put(0, 0);
  const hero = put(2000, -500, 50, 50, scene);
  hero.add(Drawing).circle(0, 0, 25, { fill: 0x0000ff }).line(0, 0, 100, 0, { line: 0xff0000, width: 10 });
  scene.add(CameraFollow, { target: hero });
  const screen = await show();
  game.step(FRAME);
  game.step(FRAME);
  screen.draw();
  expect([screen.at(375, 680), screen.at(470, 667)]).toEqual([BLUE, RED]);
});

test('an edit box is a real field over its node, and tells what was typed', async () => {
  const node = put(300, 300);
  const box = node.add(EditBox, { text: '小明', maxLength: 3 });
  let edited = '';
  node.on('edit', (text: string) => void (edited = text));
  const screen = await show();
  const input = document.querySelector('input') as HTMLInputElement;
  const place = input.getBoundingClientRect();
  expect([place.left, place.top, place.width, place.height].map(Math.round)).toEqual([200, 984, 200, 100]);
  expect(input.value).toBe('小明');
  const type = (value: string, isComposing: boolean, caret = value.length): string => {
    input.value = value;
    input.setSelectionRange(caret, caret);
    input.dispatchEvent(new InputEvent('input', { isComposing }));
    return input.value;
  };
  expect([type('wangxiao', true), type('王小𠮷吧', false)]).toEqual(['wangxiao', '王小𠮷']);
  expect([type('王大小𠮷', false, 2), input.selectionEnd]).toEqual(['王小𠮷', 1]);
  input.dispatchEvent(new Event('change'));
  expect([box.text, edited]).toEqual(['王小𠮷', '王小𠮷']);
  input.focus();
  const popup = put(300, 300);
  popup.add(TouchBlocker);
  screen.draw();
  expect([input.style.display, document.activeElement === input]).toEqual(['none', false]);
  popup.destroy();
  node.color = 0;
  screen.draw();
  expect([input.style.display, input.style.opacity, screen.ink(250, 100) !== null]).toEqual(['', '0', true]);
  node.active = false;
  screen.draw();
  expect(input.style.display).toBe('none');
  node.destroy();
  screen.draw();
  expect(document.querySelector('input')).toBeNull();
});

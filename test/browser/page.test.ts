import type {} from '@vitest/browser-playwright'; // knows the type of `cdp`
import { expect, test, vi } from 'vitest';
import { cdp, page } from 'vitest/browser';
import { Drawing, EditBox, game, Label, Node } from '#engine';
import { show } from './screen.ts';

test('a page that goes away lets go of the finger on it', async () => {
  const { canvas } = await show();
  const { touches } = game.world;
  canvas.dispatchEvent(new PointerEvent('pointerdown', { pointerId: 1 })); // the mouse, which can always be captured
  expect(touches.touches).toHaveLength(1);
  dispatchEvent(new Event('pagehide'));
  expect(touches.touches).toEqual([]);
});

test('a mouse that leaves the game still drags, and lets go where it is let go', async () => {
  await show();
  const { touches } = game.world;
  (document.querySelector('#game') as HTMLElement).style.width = '300px';
  const mouse = (type: 'mousePressed' | 'mouseMoved' | 'mouseReleased', x: number) =>
    cdp().send('Input.dispatchMouseEvent', { type, x, y: 200, button: 'left', buttons: 1, clickCount: 1 });
  await mouse('mousePressed', 100);
  await mouse('mouseMoved', 600);
  expect(touches.touches.map(({ x }) => x > game.world.root.width)).toEqual([true]);
  await mouse('mouseReleased', 600);
  expect(touches.touches).toEqual([]);
});

test('two fingers pinch until the browser takes them away, and the wheel goes the way of the page', async () => {
  const { canvas } = await show();
  const { touches, root } = game.world;
  const room = canvas.parentElement as HTMLElement;
  const fingers = (type: 'touchStart' | 'touchMove' | 'touchCancel', ...xs: number[]) =>
    cdp().send('Input.dispatchTouchEvent', { type, touchPoints: xs.map((x, id) => ({ x, y: 200, id })) });
  await fingers('touchStart', 100, 200);
  await fingers('touchMove', 50, 250);
  expect(touches.touches.map(({ x, startX }) => Math.sign(x - startX))).toEqual([-1, 1]);
  await fingers('touchCancel');
  expect(touches.touches).toEqual([]);
  const rolled = vi.fn();
  root.on('wheel', ({ scroll, across, touch, isPinch }) => rolled(scroll, across, touch.x, touch.y, isPinch));
  canvas.dispatchEvent(new WheelEvent('wheel', { clientX: 300, clientY: 300, deltaX: 20, deltaY: 100, bubbles: true }));
  expect(rolled).toHaveBeenLastCalledWith(-100, -20, 300, 1034, false);
  room.dispatchEvent(new WheelEvent('wheel', { clientX: 800, clientY: 300, deltaX: 20, deltaY: 100, ctrlKey: true }));
  expect(rolled, 'beside the game').toHaveBeenLastCalledWith(-100, -20, 375, 667, true);
});

test('the game fits its room again when the phone is turned', async () => {
  game.reset();
  const { root } = game.world;
  const ball = root.addChild(new Node());
  ball.add(Drawing).circle(0, 0, 50, { fill: 0xff0000 });
  const rolled = vi.fn();
  root.on('wheel', ({ touch }) => rolled((touch.x / root.width).toFixed(2), (touch.y / root.height).toFixed(2)));
  const { canvas, draw, at } = await show();
  Object.assign((document.querySelector('#game') as HTMLElement).style, { width: '100%', height: '100%' });
  for (const [width, height, world, seen] of [
    [400, 800, [750, 1500], [400, 800]],
    [800, 400, [1001, 1334], [300, 400]],
  ] as const) {
    await page.viewport(width, height);
    await expect.poll(() => [root.width, root.height]).toEqual(world);
    const box = canvas.getBoundingClientRect();
    expect([Math.round(box.width), Math.round(box.height), canvas.width, canvas.height]).toEqual([...seen, ...seen]);
    const [clientX, clientY] = [box.x + box.width / 2, box.y + box.height / 2];
    canvas.dispatchEvent(new WheelEvent('wheel', { clientX, clientY, bubbles: true }));
    expect(rolled).toHaveBeenLastCalledWith('0.50', '0.50');
    ball.setPosition(root.width, 0);
    draw();
    expect(at(canvas.width - 5, 1334 - canvas.height + 5), 'the lower right corner').toBe('ff0000');
  }
});

test('frames that throw are drawn and not the last, and a picture that the phone has lost comes back', async () => {
  game.reset();
  const ball = game.world.root.addChild(new Node()).setPosition(300, 300);
  ball.add(Drawing).circle(0, 0, 50, { fill: 0xff0000 });
  const screen = await show();
  const refreshes: FrameRequestCallback[] = [];
  const frames = vi.spyOn(window, 'requestAnimationFrame').mockImplementation((refresh) => refreshes.push(refresh));
  screen.run();
  for (const x of [400, 500]) {
    ball.x = x;
    game.world.after(0, () => {
      throw new Error('a fault in a level');
    });
    expect(() => refreshes.shift()?.(x)).toThrow('a fault in a level');
    screen.look();
    expect(screen.at(x, 300)).toBe('ff0000');
  }
  frames.mockRestore();
  for (const [place, event] of [
    [document, 'visibilitychange'],
    [screen.canvas, 'webglcontextrestored'],
  ] as const) {
    screen.canvas.getContext('webgl2')?.clear(WebGL2RenderingContext.COLOR_BUFFER_BIT);
    place.dispatchEvent(new Event(event));
    screen.look();
    expect(screen.at(500, 300)).toBe('ff0000');
  }
});

test('the picture is as sharp as each screen that the window comes to', async () => {
  const { canvas } = await show();
  for (const deviceScaleFactor of [2, 1.1, 1]) {
    await cdp().send('Emulation.setDeviceMetricsOverride', { width: 0, height: 0, mobile: false, deviceScaleFactor });
    const size = () => [canvas.width, canvas.getBoundingClientRect().width];
    await expect.poll(size, { timeout: 10_000 }).toEqual([Math.round(750 * deviceScaleFactor), 750]);
  }
});

test('a keyboard that takes room from the page leaves the field open, and the text is sharp again without it', async () => {
  game.reset();
  const put = (y: number) => game.world.root.addChild(new Node()).setPosition(375, y).setSize(300, 100);
  put(1100).add(EditBox);
  const label = put(700).add(Label, { text: '初恋' });
  label.node.color = 0;
  const { canvas, draw } = await show();
  const photo = (): string => {
    game.world.moved = true;
    draw();
    return canvas.toDataURL();
  };
  const sharp = photo();
  const input = document.querySelector('input') as HTMLInputElement;
  input.focus();
  label.text = '';
  for (const height of [400, 1334]) {
    (document.querySelector('#game') as HTMLElement).style.height = `${height}px`;
    await expect.poll(() => canvas.height).toBe(height);
    expect(document.activeElement).toBe(input);
    label.text = '初恋'; // painted while there is little room
    draw();
  }
  expect(photo()).toBe(sharp);

  const enter = (how: KeyboardEventInit) => input.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', ...how }));
  for (const how of [{ isComposing: true }, { keyCode: 229 }]) enter(how);
  expect(document.activeElement).toBe(input);
  enter({});
  expect(document.activeElement).not.toBe(input);
});

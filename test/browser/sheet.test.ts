/*
 * Follows the pixels of a sheet from file to graphics card and judges them by the colour on a real
 * canvas. The first four tests build a world, open the screen on it, then take something away: the
 * pixels, the card's memory, a decode or a file. They poll a function that draws anew before it
 * reads, so a sheet that comes back by itself is noticed. The last test needs no canvas: it counts
 * the requests of a bundle that is opened again after a failure.
 */
import { expect, test, vi } from 'vitest';
import { emptyFile, game, Node, type Picture, Sprite } from '#engine';
import { FetchedBundles } from '#engine/view/bundles.ts';
import { Sheet } from '#engine/view/sheet.ts';
import { addSheets } from '#engine/view/textures.ts';
import { platform } from '#platform';
import { drawn, show } from './screen.ts';

const size = { width: 40, height: 40 };

/**
 * The blob is a PNG by default, which loses nothing, so red comes back as exactly ff0000.
 */
async function redFile(): Promise<unknown> {
  const canvas = new OffscreenCanvas(size.width, size.height);
  const c = canvas.getContext('2d')!;
  c.fillStyle = '#f00';
  c.fillRect(0, 0, size.width, size.height);
  return platform.hold(await (await canvas.convertToBlob()).arrayBuffer());
}

/** A sheet, and a node at 300, 300 that shows it. */
function redSheet(read = redFile): { sheet: Sheet; node: Node } {
  const sheet = new Sheet(read, { file: '', density: 2, ...size });
  addSheets('sheet', [sheet]);
  // At density 2 the 40 pixels of the file make 20 design units, hence the full size of 20 x 20.
  const picture: Picture = { bundle: 'sheet', path: '', sheet: 0, x: 0, y: 0, ...size, full: [20, 20] };
  game.reset();
  const node = game.world.root.addChild(new Node()).setPosition(300, 300).setSize(200, 200);
  node.add(Sprite, { sizeMode: 'custom', picture });
  return { sheet, node };
}

/** The graphics card goes, and comes back. */
async function blink({ canvas }: { canvas: HTMLCanvasElement }): Promise<void> {
  // A second getContext with the same name returns the context the canvas already has, so this
  // takes away the one the screen draws with. The extension is fetched beforehand because a lost
  // context gives none.
  const card = (canvas.getContext('webgl2') as WebGL2RenderingContext).getExtension('WEBGL_lose_context')!;
  card.loseContext();
  // The loss is announced in a later task, and the context can be restored only after that event
  // was handled.
  await new Promise((done) => setTimeout(done, 50));
  card.restoreContext();
  await new Promise((done) => canvas.addEventListener('webglcontextrestored', done, { once: true }));
}

test('a sheet shows when it is loaded or drawn, and again when it was freed and when the graphics card has lost it', async () => {
  const { sheet, node } = redSheet();
  await sheet.loadPixels();
  const screen = await show();
  const seen = () => {
    screen.draw();
    return screen.at(300, 300);
  };
  expect(seen()).toBe('ff0000');
  expect(sheet.resource, 'held once, by the card').toBeNull();
  Object.assign(node.need(Sprite), { mode: 'tiled' }).changed();
  expect(seen(), 'laid side by side').toBe('ff0000');

  sheet.freePixels();
  // Without a change there would be nothing to draw anew. One unit leaves 300, 300 well inside the
  // node, which is 200 wide.
  node.x++;
  expect(seen()).toBe('ffffff');
  await expect.poll(seen).toBe('ff0000');

  await blink(screen);
  await expect.poll(seen).toBe('ff0000');
});

test('a card that was lost and has more than 16 places for textures shows what fills them', async () => {
  game.reset();
  // The places run from 20 to 685; pictures 30 wide leave gaps of 5 between them.
  const xs = Array.from({ length: 20 }, (_, i) => 20 + 35 * i);
  for (const x of xs) {
    const picture = await drawn(`${x}`, [10, 10], (c) => {
      c.fillStyle = '#f00';
      c.fillRect(0, 0, 10, 10);
    });
    game.world.root
      .addChild(new Node())
      .setPosition(x, 300)
      .setSize(30, 30)
      .add(Sprite, { sizeMode: 'custom', picture });
  }
  const screen = await show();
  const seen = () => {
    screen.draw();
    // A set with one entry proves all twenty places at once, as a single white one would add a
    // second.
    return new Set(xs.map((x) => screen.at(x, 300)));
  };
  expect(seen()).toEqual(new Set(['ff0000']));
  await blink(screen);
  await expect.poll(seen).toEqual(new Set(['ff0000']));
});

test('a picture that got no pixels shows a moment later', async () => {
  const complaint = vi.spyOn(console, 'error').mockReturnValue();
  const { sheet, node } = redSheet();
  const screen = await show();
  const seen = () => {
    screen.draw();
    return screen.at(300, 300);
  };
  await expect.poll(seen).toBe('ff0000');
  sheet.freePixels();
  // Set up after the sheet has shown once, so that the failure meets the second decoding; later
  // ones are real again.
  vi.spyOn(platform, 'decode').mockRejectedValueOnce(new Error('out of memory'));
  node.x++;
  expect(seen()).toBe('ffffff');
  await expect.poll(() => complaint).toHaveBeenCalled();
  // The node is not touched again: the new attempt has to come without help.
  await expect.poll(seen).toBe('ff0000');
});

test('a sheet that was drawn while its file was not to be had shows when that is fetched', async () => {
  const complaint = vi.spyOn(console, 'error').mockReturnValue();
  const { sheet, node } = redSheet(vi.fn(redFile).mockRejectedValueOnce(new Error('no net')));
  const screen = await show();
  const seen = () => {
    screen.draw();
    return screen.at(node.x, node.y);
  };
  expect(seen()).toBe('ffffff');
  await expect.poll(() => complaint).toHaveBeenCalled();
  await sheet.fetch();
  await expect.poll(seen).toBe('ff0000');
});

test('what is still on its way when a bundle fails is not fetched a second time unless it fails too', async () => {
  const sheets = ['slow', 'lost'].map((file) => ({ file, density: 2, late: true, ...size }));
  const gone = () => new Response(null, { status: 404 });
  const whole = () => new Response('a whole file');
  // Functions, because the body of a response can be read only once. The lists hold 3 + 3 + 2 = 8
  // answers, as many as the requests awaited at the end.
  const answers: Record<string, (() => Response)[]> = {
    'bundle.json': Array(3).fill(() => Response.json({ ...emptyFile(), sheets })),
    lost: [gone, whole, whole],
    slow: [gone, whole],
  };
  let answerSlow = (): void => {};
  const fetched = vi.spyOn(window, 'fetch').mockImplementation(async (url) => {
    const file = String(url).replace('bundles/b/', '');
    // This runs within the call to fetch, so once a request for the slow file is counted,
    // answerSlow belongs to it.
    if (file === 'slow') await new Promise<void>((done) => (answerSlow = done));
    return answers[file]!.shift()!();
  });
  const bundles = new FetchedBundles();
  await expect(bundles.open('b')).rejects.toThrow('lost is gone');
  const opening = [];
  // Five requests are two each for bundle.json and the lost file and one for the slow file, which
  // is still on its way. Its answer is then a 404, so it is asked for again, which makes eight
  // with the third opening.
  for (const requests of [5, 8]) {
    opening.push(bundles.open('b'));
    await expect.poll(() => fetched).toHaveBeenCalledTimes(requests);
    answerSlow();
  }
  for (const opened of await Promise.all(opening)) expect(opened.sheets).toEqual(sheets);
});

/** A world on a real canvas, and the colours that come out. */
import { ImageSource } from 'pixi.js';
import { game, type Picture } from '#engine';
import { Display } from '#engine/view/display.ts';
import { SMOOTH } from '#engine/view/sheet.ts';
import { addSheets } from '#engine/view/textures.ts';

/** Shows the game as it stands, 750 x 1334. */
export async function show() {
  const box = document.createElement('div');
  box.id = 'game';
  box.style.cssText = 'position:fixed;inset:0;width:750px;height:1334px';
  document.body.replaceChildren(box);
  const display = await Display.open(game);
  const copy = document.createElement('canvas');
  copy.width = display.canvas.width;
  copy.height = display.canvas.height;
  const paper = copy.getContext('2d', { willReadFrequently: true })!;
  /** Takes over what the canvas shows, at once: it is gone when the browser has shown it. */
  const look = (): void => paper.drawImage(display.canvas, 0, 0);
  const draw = (): void => {
    display.draw();
    look();
  };
  draw();
  const k = copy.width / 750;
  return {
    draw,
    look,
    /** The colour at a place of the world: "ff0000". */
    at: (x: number, y: number): string =>
      [...paper.getImageData(Math.floor(x * k), Math.floor((1334 - y) * k), 1, 1).data.slice(0, 3)]
        .map((v) => v.toString(16).padStart(2, '0'))
        .join(''),
    /** The leftmost and the rightmost place in this rectangle where something is drawn; `y` is its lower edge. */
    ink: (y: number, height: number): [left: number, right: number] | null => {
      const { data } = paper.getImageData(0, Math.floor((1334 - y - height) * k), copy.width, Math.ceil(height * k));
      const xs = data.reduce<number[]>((found, v, i) => {
        if (i % 4 === 1 && v < 128) found.push((i >> 2) % copy.width);
        return found;
      }, []);
      return xs.length ? [xs.reduce((a, b) => Math.min(a, b)) / k, xs.reduce((a, b) => Math.max(a, b)) / k] : null;
    },
    canvas: display.canvas,
    run: () => display.run(),
  };
}

/** A picture from code: a sheet of its own, `density` pixels a design unit. */
export async function drawn(
  name: string,
  [width, height]: [number, number],
  paint: (c: CanvasRenderingContext2D) => void,
  more: Partial<Picture> = {},
): Promise<Picture> {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  paint(canvas.getContext('2d')!);
  addSheets(name, [new ImageSource({ resource: await createImageBitmap(canvas), ...SMOOTH })]);
  return { bundle: name, path: name, sheet: 0, x: 0, y: 0, width, height, full: [width, height], ...more };
}

/** A host knows a file by its path: in the package, or where it has put a download. */
import type { Answer } from '../../host.ts';
import { withTimeout } from '../load.ts';
import type { Pixels, Size } from '../platform.ts';
import { failing, host } from './host.ts';
import { createCanvas } from './pixi.ts';

/** Waits for what a call of the host answers. */
const reply = <T>(call: (answer: Answer<T>) => void): Promise<T> =>
  withTimeout(() => new Promise((success, reject) => call({ success, fail: failing(reject) })));

export async function readJson(filePath: string): Promise<unknown> {
  const files = host.getFileSystemManager();
  const { data } = await reply<{ data: string }>((answer) => files.readFile({ filePath, encoding: 'utf8', ...answer }));
  return JSON.parse(data);
}

/** The host frees pixels when nobody holds them any more. */
export async function decode(path: string, size?: Size): Promise<Pixels> {
  const image = host.createImage();
  const loaded = new Promise<void>((resolve, reject) => {
    image.onload = () => resolve();
    image.onerror = () => reject(new Error(`${path} is no picture`));
    image.src = path;
  });
  await withTimeout(() => loaded);
  const pixels = Object.assign(image, { close() {} }) as unknown as Pixels;
  if (!size || (size.width === image.width && size.height === image.height)) return pixels;
  const smaller = createCanvas(size.width, size.height);
  const c = smaller.getContext('2d') as CanvasRenderingContext2D; // there may be none: then the picture has failed
  c.drawImage(pixels, 0, 0, size.width, size.height);
  return Object.assign(smaller, { close() {} }) as unknown as Pixels;
}

/** A GET that answers with text. */
export async function getText(url: string): Promise<{ status: number; text: string }> {
  const { statusCode: status, data: text } = await reply<{ statusCode: number; data: string }>((answer) =>
    host.request({ url, dataType: 'string', ...answer }),
  );
  return { status, text };
}

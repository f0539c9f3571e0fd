/** A host knows a file by its path: in the package, or where it has put a download. */
import { unlessStalled } from '../load.ts';
import type { Pixels, Size } from '../platform.ts';
import { failing, host } from './host.ts';
import { createCanvas } from './pixi.ts';

export async function readJson(filePath: string): Promise<unknown> {
  const { data } = await new Promise<{ data: string }>((success, reject) =>
    host.getFileSystemManager().readFile({ filePath, encoding: 'utf8', success, fail: failing(reject) }),
  );
  return JSON.parse(data);
}

/** The host frees pixels when nobody holds them any more. */
export async function decode(path: string, size?: Size): Promise<Pixels> {
  const image = host.createImage();
  await new Promise<void>((resolve, reject) => {
    image.onload = () => resolve();
    image.onerror = () => reject(new Error(`${path} is no picture`));
    image.src = path;
  });
  const pixels = Object.assign(image, { close() {} }) as unknown as Pixels;
  if (!size || (size.width === image.width && size.height === image.height)) return pixels;
  const smaller = createCanvas(size.width, size.height);
  smaller.getContext('2d')?.drawImage(pixels, 0, 0, size.width, size.height);
  return Object.assign(smaller, { close() {} }) as unknown as Pixels;
}

/** A GET that answers with text. */
export async function getText(url: string): Promise<{ status: number; text: string }> {
  const { statusCode, data } = await unlessStalled(
    new Promise<{ statusCode: number; data: string }>((success, reject) =>
      host.request({ url, dataType: 'string', success, fail: failing(reject) }),
    ),
  );
  return { status: statusCode, text: data };
}

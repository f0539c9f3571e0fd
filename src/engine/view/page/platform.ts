/** What a browser page gives the view. */
import { SharedFile } from '../load.ts';
import type { Platform } from '../platform.ts';
import { fetchFile } from './fetch.ts';
import { familyOf, InputField } from './field.ts';
import { PageSurface } from './surface.ts';
import { WebAudio } from './web-audio.ts';

const page: Platform<SharedFile<ArrayBuffer>> = {
  surface: () => new PageSurface(document.querySelector('#game') as HTMLElement),
  screen: () => ({ width: screen.width, height: screen.height, pixelRatio: devicePixelRatio }),
  canvas: (width, height) => Object.assign(document.createElement('canvas'), { width, height }),

  fetch: fetchFile,
  hold: (bytes) => new SharedFile(async () => bytes),
  json: (file) => file.use((bytes) => new Response(bytes).json()),
  decode: async (file, size) =>
    createImageBitmap(
      new Blob([await file.contents()]),
      size && { resizeWidth: size.width, resizeHeight: size.height, resizeQuality: 'medium' },
    ),
  async addFont(file, { family, range }) {
    const font = await file.use((bytes) => new FontFace(family, bytes, { unicodeRange: range }).load());
    document.fonts.add(font);
    return () => document.fonts.delete(font);
  },
  splitByFont: (text, font) => [[text, familyOf(font)]],

  audio: () => new WebAudio(),
  storage: () => localStorage,
  field: (box) => new InputField(box),
};

export const platform: Platform = page;

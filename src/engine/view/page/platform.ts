/** What a browser page gives the view. */
import type { Platform } from '../platform.ts';
import { fetchFile, use } from './fetch.ts';
import { familyOf, InputField } from './field.ts';
import { PageSurface } from './surface.ts';
import { WebAudio } from './web-audio.ts';

const page: Platform<ArrayBuffer> = {
  surface: () => new PageSurface(document.querySelector('#game') as HTMLElement),
  screen: () => ({ width: screen.width, height: screen.height, pixelRatio: devicePixelRatio }),
  canvas: (width, height) => Object.assign(document.createElement('canvas'), { width, height }),

  fetch: fetchFile,
  hold: (bytes) => bytes,
  json: (file) => use(file, (bytes) => new Response(bytes).json()),
  decode: (file, size) =>
    createImageBitmap(
      new Blob([file]),
      size && { resizeWidth: size.width, resizeHeight: size.height, resizeQuality: 'medium' },
    ),
  async addFont(file, { family, range }) {
    const font = await use(file, (bytes) => new FontFace(family, bytes, { unicodeRange: range }).load());
    document.fonts.add(font);
    return () => document.fonts.delete(font);
  },
  spell: (text, font) => [[text, familyOf(font)]],

  speakers: () => new WebAudio(),
  storage: () => localStorage,
  field: (box) => new InputField(box),
};

export const platform: Platform = page;

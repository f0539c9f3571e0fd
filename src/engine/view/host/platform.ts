/** What a mini-game host gives the view. */
import type { KeyValueStorage } from '../../core/storage.ts';
import type { SharedFile } from '../load.ts';
import type { Platform } from '../platform.ts';
import { HostAudio } from './audio.ts';
import { fetchFile } from './download.ts';
import { decode, readJson } from './files.ts';
import { addFont, splitByFont } from './fonts.ts';
import { host } from './host.ts';
import { KeyboardField } from './keyboard.ts';
import { createCanvas } from './pixi.ts';
import { surface } from './surface.ts';

const storage: KeyValueStorage = {
  getItem: (key) => host.getStorageSync(key) || null,
  setItem: (key, value) => host.setStorageSync(key, value),
  removeItem: (key) => host.removeStorageSync(key),
  clear: () => host.clearStorageSync(),
};

const inHost: Platform<SharedFile<string>> = {
  surface: () => surface,
  screen() {
    const { screenWidth: width, screenHeight: height, pixelRatio } = host.getSystemInfoSync();
    return { width, height, pixelRatio };
  },
  canvas: createCanvas,

  fetch: fetchFile,
  hold() {
    throw new Error('a host takes only files that it has fetched itself');
  },
  json: (file) => file.use(readJson),
  decode: (file, size) => file.use((path) => decode(path, size)),
  addFont,
  splitByFont,

  audio: () => new HostAudio(),
  storage: () => storage,
  field: (box) => new KeyboardField(box),
};

export const platform: Platform = inHost;

/** Finds the Chromium that tests and pictures run in. Plain JavaScript: the set-up needs it before packages are there. */
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome'];

/** Its path: from the setting CHROMIUM, else from the PATH, else null. */
export function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  for (const name of NAMES) {
    const found = folders.map((folder) => join(folder, name)).find(existsSync);
    if (found) return found;
  }
  return null;
}

export const NO_BROWSER =
  'Chromium is missing: install it (on Debian: apt install chromium), or set CHROMIUM to the path of one.';

export const BROWSER_FLAGS = [
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--disable-quic',
  // Draws on machines without a graphics card.
  '--use-gl=angle',
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--ignore-gpu-blocklist',
  // Sound starts without a touch.
  '--autoplay-policy=no-user-gesture-required',
];

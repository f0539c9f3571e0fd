/** Finds the browser that tests and pictures run in. Plain JavaScript: the set-up needs it before packages are there. */
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const { env } = process;
const FOLDERS = [
  ...(env.PATH ?? '').split(delimiter),
  '/Applications',
  env.ProgramFiles,
  env['ProgramFiles(x86)'],
  env.LOCALAPPDATA,
].filter(Boolean);
const NAMES = [
  'chromium',
  'chromium-browser',
  'google-chrome-stable',
  'google-chrome',
  'Chromium.app/Contents/MacOS/Chromium',
  'Chromium/Application/chrome.exe',
  'Google Chrome.app/Contents/MacOS/Google Chrome',
  'Google/Chrome/Application/chrome.exe',
  'Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
  'Microsoft/Edge/Application/msedge.exe',
];

/** The path of a Chromium, Chrome or Edge: the setting CHROMIUM, or where one lies on this system. Null if there is none. */
export function findBrowser() {
  const places = env.CHROMIUM ? [env.CHROMIUM] : NAMES.flatMap((name) => FOLDERS.map((folder) => join(folder, name)));
  return places.find(existsSync) ?? null;
}

export const NO_BROWSER = env.CHROMIUM
  ? `The setting CHROMIUM names a file that is not there: ${env.CHROMIUM}`
  : 'The tests need Chrome, Edge or Chromium: install one (on Debian: apt install chromium), or set CHROMIUM to its path.';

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

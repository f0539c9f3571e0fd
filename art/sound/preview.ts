/**
 * Draws effects that are made here, and writes a page to hear them: node tools/run.js art/sound/preview.ts 猫叫 开门
 * Without names it does so for all, and lists them in the README.
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { ownEffects } from './effects/index.ts';
import { withList } from './list.ts';
import { loudness } from './loudness.ts';
import { finished } from './make.ts';
import { mp3 } from './mp3.ts';
import { scores } from './scores.ts';
import { RATE, type Sound } from './synth.ts';

const FOLDER = join(import.meta.dirname, '../../.cache/preview/sounds/');
const [WIDTH, HEIGHT, COLUMNS] = [250, 110, 6];

const asked = process.argv.slice(2);
const README = join(import.meta.dirname, 'README.md');
// A full run also refreshes the README's list, which a test compares with what `withList` makes of
// it; a run for a few names leaves it alone.
if (!asked.length) await writeFile(README, withList(await readFile(README, 'utf8')));
/**
 * `scores` holds what instruments play, which is recorded, so a full run leaves those names out.
 * Names given on the command line are not filtered.
 */
const names = asked.length ? asked : ownEffects.filter((name) => !(name in scores));
await mkdir(FOLDER, { recursive: true });
const tiles: string[] = [];
for (const name of names) {
  const sound = finished(name);
  await writeFile(`${FOLDER}${name}.mp3`, await mp3(sound, { rate: RATE, kbit: 64 }));
  const numbers = `${(sound.length / RATE).toFixed(2)}s ${loudness(sound, RATE).toFixed(0)}dB peak ${peak(sound).toFixed(2)}`;
  tiles.push(`<image width="${WIDTH}" height="${HEIGHT - 24}" y="22" preserveAspectRatio="none" href="${await spectrogram(sound)}"/>
    <text y="16" font-size="12">${name.slice(0, 12)} ${numbers}</text>`);
}
/**
 * Seven tiles make two rows and a sheet of 1560 by 232; the seventh, i = 6, goes to 0, 116.
 */
const rows = Math.ceil(tiles.length / COLUMNS);
const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${COLUMNS * (WIDTH + 10)}" height="${rows * (HEIGHT + 6)}"><rect width="100%" height="100%" fill="#fff"/>
  ${tiles.map((tile, i) => `<g transform="translate(${(i % COLUMNS) * (WIDTH + 10)} ${Math.floor(i / COLUMNS) * (HEIGHT + 6)})">${tile}</g>`).join('')}</svg>`;
const font = createRequire(import.meta.url).resolve(
  '@expo-google-fonts/noto-sans-sc/500Medium/NotoSansSC_500Medium.ttf',
);
const drawn = new Resvg(svg, {
  font: { fontFiles: [font], loadSystemFonts: false, defaultFontFamily: 'Noto Sans SC' },
});
await writeFile(`${FOLDER}sounds.png`, drawn.render().asPng());
const players = names.map((name) => `<p><button onclick="new Audio('${name}.mp3').play()">${name}</button></p>`);
await writeFile(`${FOLDER}index.html`, `<meta charset="utf-8"><style>p{display:inline}</style>${players.join('')}`);
console.log(`${FOLDER}sounds.png\n${FOLDER}index.html`);

function peak(sound: Sound): number {
  return sound.reduce((most, x) => Math.max(most, Math.abs(x)), 0);
}

/** Time to the right, pitch upwards from 60 to 15,000 in equal musical steps. */
async function spectrogram(sound: Sound): Promise<string> {
  const [columns, lines, size] = [150, 64, 1024];
  const pixels = new Uint8Array(columns * lines * 3);
  // Fades each slice in and out, as its cut edges would otherwise smear a pure tone over many
  // bins.
  const window = Float64Array.from({ length: size }, (_, i) => 0.5 - 0.5 * Math.cos((2 * Math.PI * i) / size));
  for (let x = 0; x < columns; x++) {
    // The slice is centred on its column's moment, so the first starts at -512; what lies outside
    // the sound counts as 0.
    const start = Math.round((x / columns) * sound.length) - size / 2;
    const powers = spectrum(window.map((w, i) => w * (sound[start + i] ?? 0)));
    for (let y = 0; y < lines; y++) {
      const bin = (60 * 250 ** (y / lines) * size) / RATE;
      // Low rows are narrower than a bin, so each takes at least one, or `Math.max` would get
      // nothing. The lowest row starts at bin 1.92 and reads bin 1 alone; the top one takes the
      // loudest of about 40.
      const power = Math.max(...powers.slice(Math.floor(bin), Math.max(Math.floor(bin) + 1, bin * 250 ** (1 / lines))));
      // From -66 dB (dark) to -6 dB (full): a power of 0.001 is -30 dB and gives 36 / 60 = 0.6.
      // The tiny addend keeps the logarithm of 0 finite.
      const light = Math.min(1, Math.max(0, (10 * Math.log10(power + 1e-12) + 66) / 60));
      // Colours are capped because a Uint8Array wraps: 330 would be stored as 74. Rows are counted
      // from the bottom, as images start at the top.
      pixels.set(
        [light * 330, light ** 2 * 255, 60 + 120 * Math.sin(light * 3)].map((c) => Math.min(255, c)),
        ((lines - 1 - y) * columns + x) * 3,
      );
    }
  }
  const png = await sharp(pixels, { raw: { width: columns, height: lines, channels: 3 } })
    .png()
    .toBuffer();
  return `data:image/png;base64,${png.toString('base64')}`;
}

/** Powers of a signal whose length is a power of two. */
function spectrum(signal: Float64Array): Float64Array {
  const n = signal.length;
  const [re, im] = [new Float64Array(n), new Float64Array(n)];
  // Sorts the samples by their index with its bits reversed, which lets the passes below work in
  // place: for n = 8 the order is 0, 4, 2, 6, 1, 5, 3, 7.
  for (let i = 0, j = 0; i < n; i++) {
    re[j] = signal[i]!;
    let bit = n >> 1;
    for (; j & bit; bit >>= 1) j ^= bit;
    j ^= bit;
  }
  for (let half = 1; half < n; half *= 2) {
    for (let k = 0; k < half; k++) {
      const [c, s] = [Math.cos((Math.PI * k) / half), -Math.sin((Math.PI * k) / half)];
      for (let i = k; i < n; i += half * 2) {
        // Both parts are worked out before either is overwritten, and the upper half is written
        // first, while `re[i]` and `im[i]` are still old.
        const [x, y] = [c * re[i + half]! - s * im[i + half]!, c * im[i + half]! + s * re[i + half]!];
        re[i + half] = re[i]! - x;
        im[i + half] = im[i]! - y;
        re[i]! += x;
        im[i]! += y;
      }
    }
  }
  // The upper half only mirrors the lower for a real signal. The factor makes a full-scale sine,
  // faded by the window above, come out near 1, that is 0 dB.
  return re.slice(0, n / 2).map((r, i) => (r * r + im[i]! * im[i]!) * (4 / n) ** 2);
}

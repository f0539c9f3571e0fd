import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Packages whose drawings and letters are in the game's files. */
const ART = ['@iconify-json/fluent-emoji-flat', 'zcool-kuaile', 'noto-sans-sc', 'ma-shan-zheng', 'fredoka'].map(
  (name) => (name.startsWith('@') ? name : `@expo-google-fonts/${name}`),
);
/** The strokes of characters. Their licence asks for its own text, and for word of what was changed, how and when. */
const STROKES = 'hanzi-writer-data';
const STROKES_CHANGED = `The large characters whose strokes can be picked come from this package, which the Make Me a Hanzi project derived from fonts of Arphic Technology Co., Ltd. Changed in December 2026, and anew by each build: some characters were chosen, their strokes thickened and coloured and converted to pictures, and their centre lines scaled. These pictures and lines lie in the levels' folders under bundles/ of this site. Everybody may copy, change and pass them on under the licence below; they come without any warranty.`;
/** Tools that have made files of the game and leave nothing of their own in them. */
const TOOLS = ['wasm-media-encoders', '@resvg/resvg-js', 'sharp', 'subset-font', 'fontkit'];
/** Music and some effects are recordings of its instruments. */
const INSTRUMENTS = `MuseScore_General 0.2.1 (MIT), a sound font

Copyright (c) 2018-2021 S. Christian Collins
Copyright (c) 2014-2017 Michael Cowgill
Copyright (c) 2002 Ethan Winer
Copyright (c) 2016 Michael Schorsch
Copyright (c) 2000-2002, 2008 Frank Wen`;

interface Package {
  name: string;
  version: string;
  license?: string;
}

/** The licences of everything that the built site holds: its art, and these packages' code. */
export function credits(root: string, codePackages: readonly string[]): string {
  const folder = (name: string) => join(root, 'node_modules', name);
  const read = (name: string): Package => JSON.parse(readFileSync(join(folder(name), 'package.json'), 'utf8'));
  const line = ({ name, version, license }: Package) => `${name} ${version} (${license ?? 'see below'})`;
  const parts = [...codePackages, ...ART].map((name) => `${line(read(name))}\n\n${licenceIn(folder(name))}`);
  return [
    'This game holds work from the following packages, with thanks.',
    ...parts,
    [line(read(STROKES)), STROKES_CHANGED, readFileSync(join(folder(STROKES), 'ARPHICPL.TXT'), 'utf8')].join('\n\n'),
    `${INSTRUMENTS}\n\n${MIT}`,
    `Some of its files were made with ${TOOLS.map(read).map(line).join(', ')}, and its lines are spoken by voices of the model Kokoro-82M 1.0 (Apache-2.0).`,
  ].join(`\n\n${'-'.repeat(80)}\n\n`);
}

function licenceIn(folder: string): string {
  const files = readdirSync(folder).filter((file) => /^(licen[cs]e|copying|notice)/i.test(file));
  if (files.length) return files.map((file) => readFileSync(join(folder, file), 'utf8').trim()).join('\n\n');
  // Icon sets carry their terms as data.
  const { author, license } = JSON.parse(readFileSync(join(folder, 'info.json'), 'utf8'));
  if (license.spdx !== 'MIT') throw new Error(`${folder} has no licence text`);
  return `Copyright (c) ${author.name}, ${author.url}\n\n${MIT}`;
}

const MIT = `Permission is hereby granted, free of charge, to any person obtaining a copy of this software and associated documentation files (the "Software"), to deal in the Software without restriction, including without limitation the rights to use, copy, modify, merge, publish, distribute, sublicense, and/or sell copies of the Software, and to permit persons to whom the Software is furnished to do so, subject to the following conditions:

The above copyright notice and this permission notice shall be included in all copies or substantial portions of the Software.

THE SOFTWARE IS PROVIDED "AS IS", WITHOUT WARRANTY OF ANY KIND, EXPRESS OR IMPLIED, INCLUDING BUT NOT LIMITED TO THE WARRANTIES OF MERCHANTABILITY, FITNESS FOR A PARTICULAR PURPOSE AND NONINFRINGEMENT. IN NO EVENT SHALL THE AUTHORS OR COPYRIGHT HOLDERS BE LIABLE FOR ANY CLAIM, DAMAGES OR OTHER LIABILITY, WHETHER IN AN ACTION OF CONTRACT, TORT OR OTHERWISE, ARISING FROM, OUT OF OR IN CONNECTION WITH THE SOFTWARE OR THE USE OR OTHER DEALINGS IN THE SOFTWARE.`;

/** Cuts the fonts to the characters that are written in them. */
import { mkdir } from 'node:fs/promises';
import subsetFont from 'subset-font';
import type { FontData, FontName } from '#engine';
import { hashOf, kept, write } from '../kept.ts';
import { FAMILIES, type Face, faceOf } from './faces.ts';
import { charactersIn, rangeOf } from './ranges.ts';

/** What is written in each font. */
export type Texts = Partial<Record<FontName, string | Iterable<string>>>;

interface CutOptions {
  /** Fonts that are there already, as those of the shell are when a level is shown: their characters are left out. */
  without?: readonly FontData[];
}

/**
 * The fonts for these texts, written to a folder if one is named. What a family cannot draw, "text" does; what that
 * cannot draw either stops the build.
 */
export async function cutFonts(texts: Texts, { without = [] }: CutOptions = {}, outDir?: string): Promise<FontData[]> {
  const there = (family: string) =>
    new Set(without.filter((font) => font.family === family).flatMap((font) => [...charactersIn(font.range)]));
  const fonts: FontData[] = [];
  const lacking = new Set<string>();
  for (const family of ['title', 'brush', 'digits', 'text'] as const) {
    const known = there(family);
    let left = [...charactersOf(texts[family] ?? [])].filter((c) => !known.has(c));
    if (family === 'text') left = [...new Set([...left, ...[...lacking].filter((c) => !known.has(c))])];
    for (const name of FAMILIES[family]) {
      const face = await faceOf(name);
      const drawn = left.filter((c) => face.draws.has(c));
      left = left.filter((c) => !face.draws.has(c));
      if (drawn.length) fonts.push(await cut(family, face, drawn.sort().join(''), outDir));
    }
    for (const c of left) lacking.add(c);
    if (family === 'text' && left.length) throw new Error(complaint(left, texts));
  }
  return fonts;
}

async function cut(
  family: FontName,
  { name, file, draws }: Face,
  characters: string,
  outDir?: string,
): Promise<FontData> {
  const hash = hashOf(name, draws.size, characters);
  if (outDir) {
    const data = await kept(`fonts/${hash}.woff2`, () =>
      subsetFont(file, characters, { targetFormat: 'woff2', keepFeatures: [], noLayoutClosure: true, noHinting: true }),
    );
    await mkdir(outDir, { recursive: true });
    await write(`${outDir}/${hash}.woff2`, data);
  }
  return { family, file: `${hash}.woff2`, range: rangeOf(characters) };
}

/** All that has a shape: no line breaks, and not what only joins or changes its neighbours. */
const charactersOf = (texts: string | Iterable<string>) =>
  new Set([...texts].join('').replace(/[\p{Cc}\p{Cf}\p{Variation_Selector}]/gu, ''));

function complaint(characters: string[], texts: Texts): string {
  const places = characters.map((character) => {
    const all = Object.values(texts).flatMap((written) => (typeof written === 'string' ? [written] : [...written]));
    const text = all.find((written) => written.includes(character)) ?? '';
    const at = text.indexOf(character);
    return `"${character}" in "${text.slice(Math.max(0, at - 12), at + 12)}"`;
  });
  return `no font can draw ${places.join(', ')}`;
}

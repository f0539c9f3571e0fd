/** The whole fonts that the game's are cut from. */
import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { create, type Font } from 'fontkit';
import type { FontName } from '#engine';

export interface Face {
  name: string;
  file: Uint8Array;
  font: Font;
  draws: ReadonlySet<string>;
}

const FREDOKA = 'fredoka/500Medium/Fredoka_500Medium';
export const KUAILE = 'zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular';
const NOTO = 'noto-sans-sc/500Medium/NotoSansSC_500Medium';
const MASHAN = 'ma-shan-zheng/400Regular/MaShanZheng_400Regular';

/** What draws a family's characters: the first that can. In KuaiLe 0 and O look like 口, so Fredoka draws its Latin. */
export const FAMILIES: Record<FontName, readonly string[]> = {
  title: [FREDOKA, KUAILE],
  text: [NOTO],
  brush: [MASHAN],
  digits: [FREDOKA],
};

const { resolve } = createRequire(import.meta.url);
const faces = new Map<string, Promise<Face>>();

export function faceOf(name: string): Promise<Face> {
  const known = faces.get(name) ?? load(name);
  faces.set(name, known);
  return known;
}

async function load(name: string): Promise<Face> {
  const file = await readFile(resolve(`@expo-google-fonts/${name}.ttf`));
  const font = create(file);
  return { name, file, font, draws: new Set(font.characterSet.map((code) => String.fromCodePoint(code))) };
}

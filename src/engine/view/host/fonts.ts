/** A host does not join several files into one family, so each letter is given to the file that holds it. */
import type { FontData } from '../../assets/format.ts';
import type { FontName } from '../../components/text-measure.ts';
import type { SharedFile } from '../load.ts';
import { host } from './host.ts';

interface Font {
  /** The game's name for it, and the host's. */
  name: string;
  family: string;
  /** Of its characters. */
  codes: Set<number>;
}

const fonts = new Set<Font>();
/** The host's families by file. It cannot let go of one, so none is loaded twice. */
const families = new Map<string, string>();

async function familyIn(path: string, file: string): Promise<string> {
  const family = families.get(file) ?? host.loadFont(path);
  if (!family) throw new Error(`the host cannot load the font ${path}`);
  families.set(file, family);
  return family;
}

export async function addFont(face: SharedFile<string>, { family: name, file, range }: FontData): Promise<() => void> {
  const family = await face.use((path) => familyIn(path, file)).catch(console.error);
  if (!family) return () => {}; // the system's letters are better than no level
  const codes = new Set<number>();
  for (const stretch of range.split(',')) {
    const [first = '', last = first] = stretch.replace('U+', '').split('-');
    for (let code = Number.parseInt(first, 16); code <= Number.parseInt(last, 16); code++) codes.add(code);
  }
  const font = { name, family, codes };
  fonts.add(font);
  return () => fonts.delete(font);
}

function familyOf(code: number, name: FontName): string | undefined {
  for (const font of fonts) {
    if (font.name === name && font.codes.has(code)) return font.family;
  }
  return undefined;
}

export function splitByFont(text: string, name: FontName): [piece: string, family: string][] {
  const pieces: [string, string][] = [];
  for (const letter of text) {
    const code = letter.codePointAt(0) as number;
    const family = familyOf(code, name) ?? familyOf(code, 'text') ?? 'sans-serif';
    const last = pieces[pieces.length - 1];
    if (last?.[1] === family) last[0] += letter;
    else pieces.push([letter, family]);
  }
  return pieces;
}

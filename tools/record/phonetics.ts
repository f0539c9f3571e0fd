/** How the voice model writes what it says: each sound is a character, and each character has a number. */
const BEGINNINGS: Record<string, string> = {
  b: 'p', p: 'pʰ', m: 'm', f: 'f', d: 't', t: 'tʰ', n: 'n', l: 'l', g: 'k', k: 'kʰ', h: 'x', j: 'ʨ', q: 'ʨʰ', x: 'ɕ',
  zh: 'ꭧ', ch: 'ꭧʰ', sh: 'ʂ', r: 'ɻ', z: 'ʦ', c: 'ʦʰ', s: 's', '': '',
}; // biome-ignore format: a table
/** The tone goes to the place of "-". */
const ENDINGS: Record<string, string> = {
  a: 'a-', ai: 'ai-', an: 'a-n', ang: 'a-ŋ', ao: 'au-', e: 'ɤ-', ei: 'ei-', en: 'ə-n', eng: 'ə-ŋ', er: 'ɚ-', o: 'ɔ-', ong: 'ʊ-ŋ', ou: 'ou-',
  i: 'i-', ia: 'ja-', ian: 'jɛ-n', iang: 'ja-ŋ', iao: 'jau-', ie: 'je-', in: 'i-n', ing: 'i-ŋ', iong: 'jʊ-ŋ', iu: 'jou-', io: 'jɔ-',
  u: 'u-', ua: 'wa-', uai: 'wai-', uan: 'wa-n', uang: 'wa-ŋ', ui: 'wei-', un: 'wə-n', uo: 'wo-', ueng: 'wə-ŋ',
  v: 'y-', van: 'ɥɛ-n', ve: 'ɥe-', vn: 'y-n', ɨ: 'ɨ-', m: 'm-', n: 'n-', ng: 'ŋ-',
}; // biome-ignore format: a table
const TONES = ['→', '↗', '↓', '↘', ''];

const NUMBERS: Record<string, number> = {
  ',': 3, '.': 4, '!': 5, '?': 6, ' ': 16, ʦ: 20, ʨ: 21, ꭧ: 23, a: 43, e: 47, f: 48, i: 51, j: 52, k: 53, l: 54, m: 55, n: 56, o: 57, p: 58,
  s: 61, t: 62, u: 63, w: 65, x: 66, y: 67, ɔ: 76, ɕ: 77, ə: 83, ɚ: 85, ɛ: 86, ɥ: 99, ɨ: 101, ŋ: 112, ɻ: 126, ʂ: 130, ʊ: 135, ɤ: 140, ʰ: 162,
  '↓': 169, '→': 171, '↗': 172, '↘': 173,
}; // biome-ignore format: a table

const SIGNS: readonly (readonly [RegExp, string])[] = [
  [/[！!]/, '!'], [/[？?]/, '?'], [/[。.]/, '.'], [/[，,、；;：:…—~]/, ','],
]; // biome-ignore format: a table

/** The numbers of the sounds that make up words and signs, as `read` gives them. */
export function numbersOf(words: readonly (readonly string[])[]): number[] {
  const sounds = words.map((word) => {
    const isWord = /[\p{L}\p{N}]/u.test(word.join(''));
    return isWord ? ` ${word.map(soundsOf).join('')}` : SIGNS.find(([sign]) => sign.test(word[0]!))?.[1];
  });
  // Of several signs that follow each other the first counts, but a comma only where there is no other, and never at an end.
  const written = sounds.join('').replace(/,*([.!?])[,.!?]*|(,)+/g, '$1$2');
  return [...written.replace(/^[ ,.!?]+|,$/g, '')].map((sound) => NUMBERS[sound]!);
}

/** A syllable and its tone; 5 is none. */
export const SYLLABLE = /^([zcs]h|[bpmfdtnlgkhjqxrzcsyw]?)([a-z]*)([1-5])$/;

/** Sounds of a syllable such as "zhong4". */
export function soundsOf(syllable: string): string {
  const [, initial = '', final = '', tone] = SYLLABLE.exec(syllable) ?? [];
  const [beginning, ending] = spelled(initial, final);
  if (!tone || !ENDINGS[ending])
    throw new Error(`nobody can say "${syllable}": write behind it how it is read, OK[ou1 kei4]`);
  return BEGINNINGS[beginning]! + ENDINGS[ending].replace('-', TONES[Number(tone) - 1]!);
}

/** Pinyin writes the same ending in several ways. */
function spelled(initial: string, final: string): readonly [beginning: string, ending: string] {
  if (!final) return ['', initial];
  if (initial === 'n' && final === 'g') return ['', 'ng'];
  if (initial === 'y') return ['', Y[final] ?? `i${final}`];
  if (initial === 'w') return ['', W[final] ?? `u${final}`];
  if (/[jqx]/.test(initial) && final.startsWith('u')) return [initial, `v${final.slice(1)}`];
  if (/[zcsr]/.test(initial) && final === 'i') return [initial, 'ɨ'];
  if (/[bpmf]/.test(initial) && final === 'o') return [initial, 'uo'];
  return [initial, final];
}
const Y: Record<string, string> = {
  i: 'i',
  in: 'in',
  ing: 'ing',
  u: 'v',
  ue: 've',
  uan: 'van',
  un: 'vn',
  ong: 'iong',
  ou: 'iu',
};
const W: Record<string, string> = { u: 'u', ei: 'ui', en: 'un', eng: 'ueng', ong: 'ong' };

/** How a text is read. */
import { pinyin } from 'pinyin-pro';
import { READ_AS } from '../../art/sound/recordings.ts';
import { withNumerals } from './numerals.ts';
import { PAUSES, WORDS } from './words.ts';

/** What a line says itself about its reading, and the character or foreign word before it. */
const GIVEN = new RegExp(`(?:\\p{Script=Han}|[a-z]+)${READ_AS.source}`, 'giu');
const GAP = '\u{E000}';

const listed = (table: string) => table.trim().split(/\s+/);
const pauses = listed(PAUSES).map((words) => [words.replace('，', ''), words] as const);
const words = WORDS.trim()
  .split('\n')
  .flatMap((row) => {
    const [reading = '', ...list] = listed(row);
    return list.map((word) => ({ word: word.replace(/[[\]]/g, ''), at: word.indexOf('['), reading }));
  })
  .sort((a, b) => a.word.length - b.word.length);

/** The words of a line, each as its syllables: "zhong4", or "de5" without a tone. Signs stay as they are. */
export function read(line: string): string[][] {
  const given: string[][] = [];
  const plain = line.replace(GIVEN, (_, reading: string) => {
    given.push(reading.split(' '));
    return GAP;
  });
  const joined = withNumerals(plain.replace(/\s+|（.*?）|\p{Emoji_Presentation}/gu, ''));
  const text = pauses.reduce((text, [without, words]) => text.replace(without, words), joined);
  const syllables = readingsOf(text).map((syllable) => (syllable === GAP ? given.shift()! : [syllable]));
  const segments = new Intl.Segmenter('zh', { granularity: 'word' }).segment(text);
  return [...segments].map(({ segment, index }) => syllables.slice(index, index + segment.length).flat());
}

/** One for each character. */
function readingsOf(text: string): string[] {
  const readings = pinyin(text, { type: 'all', toneType: 'num', toneSandhi: true }).map(({ isZh, pinyin, origin }) =>
    isZh ? pinyin.replace('ü', 'v').replace(/0?$/, (none) => (none || /\D$/.test(pinyin) ? '5' : '')) : origin,
  );
  const among = `，${text.replace(/[^\p{L}\p{N}？]/gu, '，')}，`;
  for (const { word, at, reading } of words)
    for (let found = among.indexOf(word); found >= 0; found = among.indexOf(word, found + 1)) {
      const place = found + at - 1;
      readings[place] = reading === '5' ? readings[place]!.replace(/\d/, '5') : reading;
    }
  return readings;
}

/** Where Chinese text breaks: texts that grow fill their rows, while bubbles and what must fit its room have even ones. */
import { charWidth, type Glyph, type Letters, widthOf } from './text-measure.ts';

/** What may not begin a line, and what may not end one. */
const CLOSING = new Set('，。、！？：；）】》」』〉”’…—～~·％,.!?:;)]}%');
const OPENING = new Set('（【《「『〈“‘([{￥$');

/**
 * May a line end between these two? Not within a word, nor between a number and what it counts, nor so that a sign stands on
 * the wrong side.
 */
function mayBreak(before: string, after: string): boolean {
  if (CLOSING.has(after) || OPENING.has(before) || isSpace(after) || /\d/.test(before)) return false;
  return isSpace(before) || before.charCodeAt(0) > 127 || after.charCodeAt(0) > 127;
}
const isSpace = (char: string): boolean => char === ' ' || char === '\u3000';

/** A line is cut short for the sake of a word only down to this share of its room. */
const FULL = 0.45;

/** Small words that belong to the word that follows. */
const SMALL = '不没别最太还也都就再把被给在向从是有';
/** On their own these do, too: 小葱 over 拌豆腐, not 小葱拌 over 豆腐. */
const LEADING = `${SMALL}先替想拌打吃喝装当变炖煮借追挨撑绑晾垫抵挑抄吹学捏望牵搭摸玩挖躲跑压洗改买剪放喂看搬戴游掉成小大土假双金梦画`;
/** These belong to the word before. */
const TRAILING = '们的了着吗嘛呢吧长';
/** Two characters on their own are mostly a word that the build does not know (神针, 炭烤), unless one is among these. */
const ALONE = `${SMALL}的了着过得个次多上下哦我你您他她它俺咱谁这那能会要可很真又才只让和跟对去来`;
const isHan = (word: string): boolean => /^\p{Script=Han}$/u.test(word);

/** The words of each loaded bundle's texts. The build has found them, as many platforms know none. */
export const dictionary = new Map<string, ReadonlySet<string>>();
const LONGEST = 10;
const LATIN = /[\p{Script=Latin}\d.]+/uy;

/** The longest word that begins there, or else the character. */
function wordAt(text: string, index: number): string {
  for (let end = index + LONGEST; end > index + 1; end--) {
    const word = text.slice(index, end);
    for (const words of dictionary.values()) if (words.has(word)) return word;
  }
  LATIN.lastIndex = index;
  return LATIN.exec(text)?.[0] ?? String.fromCodePoint(text.codePointAt(index) as number);
}
/** A text's words, and the signs between them. */
function wordsIn(text: string): { index: number; segment: string }[] {
  const words = [];
  for (let index = 0; index < text.length; ) {
    const segment = wordAt(text, index);
    words.push({ index, segment });
    index += segment.length;
  }
  return words;
}
const isWord = (segment: string): boolean => /[\p{L}\p{N}]/u.test(segment);

/**
 * How well each glyph begins a line: 0 inside a word; 1 a character on its own, which is often the rest of a word that the
 * build does not know (番茄酱, 达不溜); 2 a longer word, or whatever follows a sign.
 */
function beginnings(glyphs: readonly Glyph[]): number[] {
  const words = new Map<number, number>();
  let followsWord = false;
  for (const { index, segment } of wordsIn(glyphs.map((g) => g.char).join(''))) {
    words.set(index, followsWord && isHan(segment) ? 1 : 2);
    followsWord = isWord(segment);
  }
  let index = 0;
  return glyphs.map(({ char }) => words.get((index += char.length) - char.length) ?? 0);
}

/**
 * Where lines begin, if none may be wider than `max`. A word wider than a line is cut, unless it must stay whole and stand
 * out.
 */
export function lineStarts(glyphs: readonly Glyph[], max: number, whole = false): number[] {
  const starts = [0];
  let from = 0; // where the present line begins
  let places: number[] = []; // where in it it may end
  let ranks: number[] | undefined;
  let width = 0;
  const begin = (at: number): void => {
    starts.push(at);
    from = at;
    places = places.filter((place) => place > at);
  };
  /** The last of the best places that leave the line full enough. */
  const best = (last: number): number => {
    const rank = (ranks ??= beginnings(glyphs));
    const late = places.filter((place) => widthOf(glyphs, from, place) >= max * FULL);
    const lastOf = (wanted: number): number | undefined => late.filter((place) => rank[place] === wanted).pop();
    const at = lastOf(2) ?? lastOf(1) ?? last;
    const beginsClause = CLOSING.has(glyphs[at - 2]?.char ?? '') && widthOf(glyphs, from, at - 1) > max * 0.7;
    return beginsClause && late.includes(at - 1) ? at - 1 : at;
  };
  for (let i = 0; i < glyphs.length; i++) {
    const { char, width: w } = glyphs[i] as Glyph;
    if (char === '\n') {
      begin(i + 1);
      width = 0;
      continue;
    }
    if (i > from && mayBreak((glyphs[i - 1] as Glyph).char, char)) places.push(i);
    width += w;
    while (width > max + 0.01 && !isSpace(char) && i > from) {
      const last = places[places.length - 1];
      if (last === undefined && whole) break;
      begin(last === undefined ? i : best(last));
      width = widthOf(glyphs, from, i + 1);
    }
  }
  return starts;
}

/** Text broken into lines, and the width of the longest. */
export function wrap(text: string, letters: Letters, max = Number.POSITIVE_INFINITY, whole = false) {
  const glyphs = Array.from(text, (char) => ({ char, width: charWidth(char, letters) }));
  const all = widthOf(glyphs);
  if (all <= max && !text.includes('\n')) return { lines: [text.trimEnd()], width: all };
  const starts = lineStarts(glyphs, max, whole);
  let width = 0;
  const lines = starts.map((from, i) => {
    const to = starts[i + 1] ?? glyphs.length;
    width = Math.max(width, widthOf(glyphs, from, to));
    return glyphs
      .slice(from, to)
      .map((g) => g.char)
      .join('')
      .trimEnd();
  });
  return { lines, width };
}

/** Where one would breathe. A sign at the end of a bubble's row takes no room of its own. */
const BREATH = /[，。；！？：…—”,;!?:]+$/;
/** Without a sign, a clause ends with one of these. */
const PARTING = '啦吗吧呢';
/** What it costs to begin another row, to end one without a breath, and to tear apart what belongs together. */
const COST = { row: 200, breathless: 36, torn: 160 };
/** A row that ends in one of these leaves one waiting. */
const AWAITING = `${LEADING.replace('是', '')}咋可才又很真更只让叫跟和与为用这那每哪各该要会能爱`;

/** Where a row may end, and what that costs. */
function endings(line: string): Map<number, number> {
  const words = wordsIn(line);
  const lone = new Set(words.filter(({ segment: s }) => isHan(s) && !ALONE.includes(s)).map(({ index }) => index));
  const awaiting = new Set(
    words
      .filter(({ segment: s }) => AWAITING.includes(s) || /.[是有]$|不能/.test(s))
      .map(({ index, segment }) => index + segment.length),
  );
  const at = (index: number): string => line.charAt(index);
  const isSign = (index: number): boolean => !/[\p{L}\p{N}]/u.test(at(index));
  /** Does it tear a word apart, or one character off its clause? */
  const tears = (end: number): boolean =>
    awaiting.has(end) ||
    (lone.has(end - 1) && (lone.has(end) || '我你他她它这那'.includes(at(end))) && !LEADING.includes(at(end))) ||
    isSign(end - 2) ||
    isSign(end + 1);
  const mayEnd = (end: number): boolean => end > 0 && mayBreak(at(end - 1), at(end)) && !TRAILING.includes(at(end));
  const pauses = (end: number): boolean => BREATH.test(at(end - 1)) || PARTING.includes(at(end - 1));
  const costOf = (end: number): number => (pauses(end) ? 0 : tears(end) ? COST.torn : COST.breathless);
  return new Map([
    ...words.flatMap(({ index }) => (mayEnd(index) ? [[index, costOf(index)] as const] : [])),
    [line.length, 0],
  ]);
}

/** Breaks a line into few rows of much the same length, of so many characters at most, between two words at least. */
export const inRows = (line: string, longest: number): string =>
  evenRows(line, longest, (row) => row.replace(BREATH, '').length)?.join('\n') ?? line;

/** The best way to write a line as far as there, row by row. */
interface Way {
  end: number;
  cost: number;
  before?: Way;
}
/** The same by any measure of a row. Null if a word is longer. */
export function evenRows(
  line: string,
  longest: number,
  lengthOf: (row: string) => number,
  costOfRow = COST.row,
): string[] | null {
  const ways: Way[] = [{ end: 0, cost: 0 }];
  for (const [end, pause] of endings(line)) {
    let best: Way | undefined;
    for (const before of [...ways].reverse()) {
      const length = lengthOf(line.slice(before.end, end));
      if (length > longest) break;
      const cost = before.cost + costOfRow + length ** 2 + pause;
      if (!best || cost < best.cost) best = { end, cost, before };
    }
    if (best) ways.push(best);
  }
  const rows: string[] = [];
  let way = ways[ways.length - 1] as Way;
  if (way.end < line.length) return null;
  for (; way.before; way = way.before) rows.unshift(line.slice(way.before.end, way.end).trimEnd());
  return rows;
}

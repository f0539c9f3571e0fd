/** Where Chinese text breaks: labels fill their rows, bubbles have even ones. */
import { charWidth, type Glyph, type Letters, widthOf } from './text-measure.ts';

/** What may not begin a line, and what may not end one. */
const CLOSING = new Set('，。、！？：；）】》」』〉”’…—～·％,.!?:;)]}%');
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

/** Knows the words of a text. Older browsers and mini-game hosts have none. */
const segmenter = typeof Intl === 'object' && Intl.Segmenter ? new Intl.Segmenter('zh', { granularity: 'word' }) : null;
/** A line is cut short for the sake of a word only down to this share of its room. */
const FULL = 0.45;

/** Small words that belong to the word that follows. */
const SMALL = '不没别最太还也都就再把被给在向从是有';
/** On their own these do, too: 小葱 over 拌豆腐, not 小葱拌 over 豆腐. */
const LEADING = `${SMALL}先替想拌打吃喝装当变炖煮借追挨撑绑晾垫抵挑抄吹学捏望牵搭摸玩挖躲跑压洗改买剪放喂看搬戴游掉成小大土假双直金`;
/** These belong to the word before. */
const TRAILING = '们的了着吗嘛呢吧长';
/** Two characters on their own are mostly a word that the platform does not know (神针, 炭烤), unless one is among these. */
const ALONE = `${SMALL}的了着过得个次多上下哦我你您他她它俺咱谁这那能会要可很真又才只让和跟对去来`;
const isHan = (word: string): boolean => /^\p{Script=Han}$/u.test(word);

/** Words that the platform does not know. */
const UNKNOWN = /三明治|萨克斯|路由器|后视镜|唐三彩|保质期|双节棍|计价器|洗发水|窝边草|躲闪|产后|搓牌/g;

/** Where words and signs begin. Where the platform knows no words, these are only those of `UNKNOWN`. */
function wordsIn(text: string): { index: number; segment: string; isWordLike?: boolean | undefined }[] {
  const unknown = Array.from(text.matchAll(UNKNOWN), ({ index, 0: segment }) => ({ index, segment, isWordLike: true }));
  const known = [...(segmenter?.segment(text) ?? [])].filter(
    ({ index: at }) => !unknown.some(({ index, segment }) => at >= index && at < index + segment.length),
  );
  return [...known, ...unknown].sort((a, b) => a.index - b.index);
}

/**
 * How well each glyph begins a line: 0 inside a word; 1 a character on its own, which is often the rest of a word that the
 * platform does not know (番茄酱, 达不溜); 2 a longer word, or whatever follows a sign.
 */
function beginnings(glyphs: readonly Glyph[]): number[] {
  const words = new Map<number, number>();
  let followsWord = false;
  for (const { index, segment, isWordLike = false } of wordsIn(glyphs.map((g) => g.char).join(''))) {
    words.set(index, followsWord && isHan(segment) ? 1 : 2);
    followsWord = isWordLike;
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
    const at = late.findLast((place) => rank[place] === 2) ?? late.findLast((place) => rank[place] === 1) ?? last;
    const leads = rank[at] === 2 && rank[at - 1] === 1 && LEADING.includes((glyphs[at - 1] as Glyph).char);
    return leads && late.includes(at - 1) && widthOf(glyphs, at - 1) <= max ? at - 1 : at;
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
      const last = places.at(-1);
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

/** Where one would breathe. A sign at the end of a row takes no room of its own. */
const BREATH = /[，。；！？：…—”]+$/;
/** What it costs to begin another row, to end one without a breath, and to do so within a word. */
const COST = { row: 200, breathless: 20, torn: 60 };

/** Breaks a line into few rows of much the same length, of so many characters at most, between two words at least. */
export function inRows(line: string, longest: number): string {
  const words = wordsIn(line);
  // Where no words are known, a row may end within one.
  const starts = segmenter ? words.map(({ index }) => index) : [...line].map((_, i) => i);
  const parts = new Set(words.filter(({ segment: s }) => isHan(s) && !ALONE.includes(s)).map(({ index }) => index));
  const tear = (end: number) => (parts.has(end - 1) && parts.has(end) ? COST.torn : COST.breathless);
  /** A surname stays with its title (王大爷). */
  const mayEnd = (before: string, after: string) =>
    mayBreak(before, after) && !TRAILING.includes(after) && before !== '王';
  const ends = starts.filter((at) => at > 0 && mayEnd(line.charAt(at - 1), line.charAt(at)));
  /** The best way to write the line as far as there. */
  const ways = new Map([[0, { cost: 0, rows: [] as string[] }]]);
  for (const end of [...ends, line.length]) {
    const all = [...ways].flatMap(([start, { cost, rows }]) => {
      const row = line.slice(start, end);
      if (row.replace(BREATH, '').length > longest) return [];
      const more = COST.row + row.length ** 2 + (BREATH.test(row) ? 0 : tear(end));
      return { cost: cost + more, rows: [...rows, row] };
    });
    const [best] = all.sort((a, b) => a.cost - b.cost);
    if (best) ways.set(end, best);
  }
  return ways.get(line.length)?.rows.join('\n') ?? line;
}

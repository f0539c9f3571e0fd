/** Where Chinese text breaks: texts that grow fill their rows, while bubbles and what must fit its room have even ones. */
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
const LEADING = `${SMALL}先替想拌打吃喝装当变炖煮借追挨撑绑晾垫抵挑抄吹学捏望牵搭摸玩挖躲跑压洗改买剪放喂看搬戴游掉成小大土假双金梦画`;
/** These belong to the word before. */
const TRAILING = '们的了着吗嘛呢吧长';
/** Two characters on their own are mostly a word that the platform does not know (神针, 炭烤), unless one is among these. */
const ALONE = `${SMALL}的了着过得个次多上下哦我你您他她它俺咱谁这那能会要可很真又才只让和跟对去来`;
const isHan = (word: string): boolean => /^\p{Script=Han}$/u.test(word);

/** Words that the platform does not know. */
const WORDS = `三明治 萨克斯 路由器 后视镜 唐三彩 保质期 双节棍 计价器 洗发水 窝边草 躲闪 产后 搓牌 湿纸团
  家人们 莫过于 没来的急 失踪案 一个人 碳纤维 天降 出了点事 练功 白眼狼 圣诞老人 计步费 行方便
  这么多 那么多 圆不回 地铁站 出站口 集市 这里面 购物车 拆迁款 情侣款 农产品 一马平川 便便
  茶钱 打不到 体育老师 识字 废品站 好不好 行不行 先走 油漆师傅 北极熊 牛魔王 饮水机 煤气罐
  小姐姐 液化气 没洗过 直饮水 跳水式 大喇叭 斑马线 想当 保险柜 扫描仪 小时候 爱鱼协会 好多 等你开黑
  广场舞 一条龙 元宝 共享单车 拿出来 定海神针 那一招 第一招 多一点 龙王 当板凳 赶鸭子 上架`;
/** What else is one: titles and numbers. */
const UNKNOWN = new RegExp(
  `${WORDS.replace(/\s+/g, '|')}|《[^》]{1,8}》|\\d+个小时|[一-龥]一下|[一两三四五六七八九十几]个|[一二两三四五六七八九十百千万]{2,}`,
  'g',
);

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
    if (!late.includes(at - 1)) return at;
    const leads = rank[at] === 2 && rank[at - 1] === 1 && LEADING.includes((glyphs[at - 1] as Glyph).char);
    const beginsClause = CLOSING.has(glyphs[at - 2]?.char ?? '') && widthOf(glyphs, from, at - 1) > max * 0.7;
    return beginsClause || (leads && widthOf(glyphs, at - 1) <= max) ? at - 1 : at;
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

/** Where one would breathe. A sign at the end of a bubble's row takes no room of its own. */
const BREATH = /[，。；！？：…—”]+$/;
/** What it costs to begin another row, to end one without a breath, and to tear apart what belongs together. */
const COST = { row: 200, breathless: 36, torn: 160 };
/** A row that ends in one of these leaves one waiting. */
const AWAITING = `${LEADING.replace('是', '')}咋可才又很真更只让叫跟和与为用这那每哪各该要会能爱`;

/** Where a row may end, and what that costs. */
function endings(line: string): Map<number, number> {
  const words = wordsIn(line);
  // Where no words are known, a row may end within one.
  const starts = segmenter ? words.map(({ index }) => index) : [...line].map((_, i) => i);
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
  /** It stays with its title (王大爷); a king (龙王) is a word of its own. */
  const isSurname = (index: number): boolean => at(index) === '王' && (lone.has(index) || !segmenter);
  const mayEnd = (end: number): boolean =>
    end > 0 && mayBreak(at(end - 1), at(end)) && !TRAILING.includes(at(end)) && !isSurname(end - 1);
  const costOf = (end: number): number => (BREATH.test(at(end - 1)) ? 0 : tears(end) ? COST.torn : COST.breathless);
  return new Map([...starts.filter(mayEnd).map((end) => [end, costOf(end)] as const), [line.length, 0]]);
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
    for (const before of ways.toReversed()) {
      const length = lengthOf(line.slice(before.end, end));
      if (length > longest) break;
      const cost = before.cost + costOfRow + length ** 2 + pause;
      if (!best || cost < best.cost) best = { end, cost, before };
    }
    if (best) ways.push(best);
  }
  const rows: string[] = [];
  let way = ways.at(-1) as Way;
  if (way.end < line.length) return null;
  for (; way.before; way = way.before) rows.unshift(line.slice(way.before.end, way.end).trimEnd());
  return rows;
}

import {
  type Art,
  C,
  centred,
  cobweb,
  cracks,
  dark,
  dice,
  doll,
  emoji as e,
  jar,
  light,
  line,
  many,
  oval,
  path,
  photo,
  pine,
  rect,
  shelf,
  table,
  torch,
  word,
} from '#art/kit/index.ts';
import { at, on, sceneryOf, shade } from '#script/view/base/drawings.ts';
import { checklist, type PersonOptions } from '#script/view/base/prefab.ts';
import { plankAskew, wine } from '#script/view/kinds/PropDrag/drawings.ts';

// ---- A log hut, cut open, in a night of snow
const NIGHT = '#39457a';
const roll = dice(213);
const flakes = (count: number, x: number, y: number, w: number, h: number): string =>
  many(count, (i) => oval(x + (roll() - 0.5) * w, y + (roll() - 0.5) * h, 6 + (i % 3) * 3, 6 + (i % 3) * 3, C.white));
export const hut = sceneryOf(2300, 2600, [
  rect(-1150, 600, 2300, 700, NIGHT),
  on(pine('#56659c'), -640, 760, 260),
  on(pine('#56659c'), 560, 760, 220),
  flakes(50, 0, 1000, 2300, 480),
  rect(-1150, -400, 2300, 860, '#a97c5b'),
  many(
    8,
    (i) => rect(-1150, -390 + i * 106, 2300, 12, dark(0.16)) + rect(-1150, -310 + i * 106, 2300, 12, light(0.08)),
  ),
  rect(-1150, 430, 2300, 380, '#6b4a3c'),
  many(13, (i) => path(`M${-1110 + i * 180} 430h44l${(6 - i) * 14} 380h-44z`, '#805a46')),
  rect(-1150, 400, 2300, 54, '#54382f'),
  line(`M-1150 830${'q96 40 192 0'.repeat(12)}`, '#f1f6ff', 84),
  path('M115 477L175 458L245 472L335 456L415 483L395 534L429 579L335 605L255 590L165 607L105 566L129 522z', NIGHT, {
    stroke: '#f1f6ff',
    'stroke-width': 16,
    'stroke-linejoin': 'round',
  }),
  rect(-1150, -1300, 2300, 900, '#7d6a68'),
  rect(-1150, -420, 2300, 30, '#54382f'),
  line('M-1150-560H1150M-1150-760H1150M-1150-1000H1150', dark(0.14), 8),
  rect(-650, -30, 420, 380, '#54382f', 12),
  rect(-622, -2, 364, 324, NIGHT),
  on(pine('#56659c'), -360, 0, 130),
  oval(-540, 250, 40, 40, C.butter),
  path('M-622 322v-130l70 40 10-40 50 130zM-258-2v150l-60-70-30 30-50-110z', 'rgba(200,235,255,0.7)'),
  line('M-640-16H-240', '#f1f6ff', 30),
  line('M640 400V-400', '#8a93a6', 64),
  line('M624 400V-400', light(0.3), 12),
  rect(596, 290, 88, 34, '#6b7488', 8),
  rect(596, -120, 88, 34, '#6b7488', 8),
  at(cracks(C.night), 640, 110, 130),
  line('M-160 340Q130 250 440 350', '#dcae6e', 8),
  at(cobweb(), -860, 300, 200),
  at(shelf(C.walnut), -884, 20, 260),
  on(e('garlic'), -924, 34, 90),
  on(e('ear-of-corn'), -830, 34, 110),
  shade(360, -500, 480),
  on(table(C.walnut, 460, 220), 360, -480, 440),
  path('M-250-660H150L200-830H-300z', '#c9a45e'),
  line('M-262-700H162M-274-745H174M-288-790H188', dark(0.14), 6),
  shade(440, -790, 260),
  shade(630, -720, 240),
  oval(-440, -440, 230, 34, '#e6effb'),
  oval(150, -430, 130, 20, '#e6effb'),
  // Somebody has lit this fire before
  at(wine, -300, -850, 90, -80),
  on(e('wood'), -620, -1200, 240),
  on(e('wood'), -440, -1230, 220),
  on(e('basket'), 560, -1230, 230),
]);
export const gust = centred(
  360,
  420,
  line('M-150-170Q-40-130 20 20M-60-190Q70-120 130 90M-150-60Q-70-10-40 150', light(0.45), 9),
  flakes(20, 0, 0, 320, 380),
);
export const spray = (reach: number): Art =>
  centred(
    320,
    300,
    line(
      `M150-110Q${60 - reach / 2}-170 ${60 - reach} 60M150-110Q${80 - reach / 3}-110 ${110 - reach / 1.6} 130`,
      '#7fd0f7',
      18,
    ),
    [e('droplet'), 50 - reach, 110, 50],
  );
export const boards = centred(
  440,
  340,
  many(
    4,
    (i) =>
      rect(-210 + (i % 2) * 10, -160 + i * 82, 410, 78, i % 2 ? '#d9a05f' : '#e3b172', 8) +
      oval(-176, -120 + i * 82, 7, 7, C.navy) +
      oval(180, -120 + i * 82, 7, 7, C.navy),
  ),
);
export const news = centred(
  300,
  250,
  rect(-144, -120, 288, 240, '#ece8e0', 6),
  [word('日报', { size: 60 }), -60, -72],
  rect(30, -96, 92, 84, C.steel, 4),
  line('M-120-10H0M-120 24H120M-120 56H120M-120 88H60', C.steel, 10),
);
export const taped = centred(300, 250, line('M-120-96L120 96M120-96L-120 96M-130 0H130', '#f2c744', 50));
export const tapeRoll = centred(
  180,
  160,
  oval(-10, -6, 70, 66, '#f2c744'),
  oval(-10, -6, 36, 34, C.paper),
  path('M-10 60H86L76 46L86 32H40z', '#f2c744'),
);
export const binding = centred(
  130,
  220,
  many(4, (i) => path(`M-52 ${-80 + i * 44}l104-24v46l-104 24z`, i % 2 ? '#e0b02c' : '#f2c744')),
);
export const sewage = centred(
  1400,
  260,
  path('M-680 0Q-600-110-200-90T400-110T680 0T200 110T-400 100T-680 0z', 'rgba(110,122,58,0.9)'),
  many(7, (i) => oval(-520 + i * 170, i % 2 ? -30 : 40, 22, 14, '#a3ad62')),
);
export const rack = centred(
  440,
  420,
  line('M-190 196L-160-170M-130 196L-176-170M190 196L160-170M130 196L176-170M-206-130H206', C.walnut, 18),
);
export const pot = centred(
  230,
  200,
  line('M-90-10Q0-170 90-10', C.steel, 9),
  path('M-104-14H104Q104 92 0 92Q-104 92-104-14z', '#4a4a5e'),
  oval(0, -14, 106, 24, '#6b7488'),
  oval(0, -12, 92, 16, '#7fd0f7'),
);
/** Straight from the snow, and so no soup for her. */
export const icyPot = centred(
  230,
  200,
  [pot, 0, 0],
  [e('ice'), -44, -30, 70, -12],
  [e('ice'), 40, -26, 64, 14],
  [e('snowflake'), 0, 44, 74],
);
export const damp = centred(280, 90, oval(0, 0, 130, 36, 'rgba(200,60,120,0.55)'), [e('sparkles'), 80, -10, 60]);

// ---- She, and what is hers
export const lady = doll('woman', {
  hair: 'wavy',
  hairColor: '#6b4433',
  on: ['earrings'],
  wear: 'dress',
  colors: [C.violet, C.amber],
  mood: 'cold',
  arms: ['cross', 'cross'],
});
const coat = { wear: 'flowery', colors: [C.red, C.green] } as const;
export const looks: PersonOptions = {
  moods: { daiji1: {}, er1: { ...coat, mood: 'happy', arms: ['heart', 'heart'] }, er2: { ...coat, mood: 'sulky' } },
};
const jacket = (color: string, ...more: string[]): Art =>
  centred(
    260,
    280,
    line('M-62-80L-100 30M62-80L100 30', color, 52),
    rect(-76, -110, 152, 190, color, 30),
    many(7, (i) => oval(((i * 0.618) % 1) * 110 - 55, -80 + i * 22, 10, 10, i % 2 ? C.leaf : C.blush)),
    line('M0-104V76', dark(0.2), 6),
    ...more,
  );
const drips = many(3, (i) => path(`M${-60 + i * 60} ${86 + (i % 2) * 14}q20 34 0 36q-20-2 0-36z`, '#7fd0f7'));
export const wetJacket = jacket('#8f3446', drips);
export const dryJacket = jacket(C.red);
const folded = (color: string, more = ''): Art =>
  centred(
    240,
    280,
    rect(-100, -90, 200, 170, color, 24),
    many(7, (i) => oval(((i * 0.618) % 1) * 150 - 75, -66 + i * 20, 10, 10, i % 2 ? C.leaf : C.blush)),
    line('M-96 40H96', dark(0.2), 6),
    more,
  );
export const [foldedWet, foldedDry] = [folded('#8f3446', drips), folded(C.red)];
export const radio = (open: boolean): Art =>
  centred(
    260,
    220,
    line('M-70-50L10-104', C.steel, 8),
    rect(-124, -52, 248, 150, C.jade, 18),
    oval(-64, 24, 44, 44, C.night),
    oval(-64, 24, 16, 16, C.steel),
    rect(0, -36, 100, 20, C.butter, 6),
    rect(0, -2, 104, 74, open ? C.night : C.sky, 8),
    open ? path('M0 66H104L122 106H-10z', C.sky) : oval(30, 34, 12, 12, C.white) + oval(74, 34, 12, 12, C.white),
  );
export const cassette = centred(
  200,
  140,
  rect(-96, -64, 192, 128, C.navy, 12),
  rect(-80, -50, 160, 76, C.blush, 8),
  rect(-56, -18, 112, 36, C.paper, 18),
  oval(-36, 0, 12, 12, C.navy),
  oval(36, 0, 12, 12, C.navy),
  path('M-50 64l12-26h76l12 26z', C.steel),
);
export const candle = (burns: boolean): Art =>
  centred(
    130,
    220,
    oval(0, 96, 56, 12, C.steel),
    rect(-22, -20, 44, 116, C.paper, 8),
    line('M0-22v-16', C.ink, 6),
    ...(burns ? [[e('fire'), 0, -66, 66] as [Art, number, number, number]] : []),
  );
export const rawYam = centred(
  200,
  120,
  path('M-96 26Q-60-60 20-46Q80-44 96-24Q60 56-20 50Q-70 52-96 26z', '#b5527a'),
  line('M-30-10l14 8M26 6l14 6M10-26l12 4', dark(0.25), 6),
);
/** A jar with a crack, in which something is stuck. */
const cracked = (text: string, color: string, food: Art, turn = 0): Art =>
  centred(
    180,
    220,
    [jar(text, color), 0, 0],
    path('M30-16L44-34L62-30L76-8L72 14L54 20L38 8z', C.night),
    [food, 62, -34, 84, turn],
    path('M30-16L42-4L52-14L62 0L76-8L74 26H34z', color),
    line('M38 6L30 36L46 58L34 88M58 20L66 44L56 66M34-20L14-30L4-46', dark(0.55), 5),
  );
export const pickles = cracked('腌', '#7f9a6a', e('cucumber'));
export const winterStore = cracked('粮', '#a8553f', rawYam, -60);
export const shard = (color: string): Art =>
  centred(150, 100, path('M-70-30L-36-6L-10-44L24-8L68-36Q64 46 0 46Q-66 46-70-30z', color));
export const rat = e('rat');
export const roastRat = centred(300, 200, line('M-144 0H144', C.wood, 12), [
  e('rat', { '#9b9b9b': C.walnut, '#636363': C.ink, '#d3d3d3': C.wood }),
  0,
  -20,
  190,
]);

// ---- The photo in the list, and the answer
export const cover = photo(
  '#a97c5b',
  rect(0, 200, 300, 50, '#7d6a68'),
  rect(36, 46, 100, 90, NIGHT, 6, { stroke: '#54382f', 'stroke-width': 8 }),
  [gust, 104, 120, 130],
  [lady, 196, 142, 134],
);
export const answer = checklist(
  ['木板补窗户\n再补房顶', plankAskew],
  ['胶带缠水管', tapeRoll],
  ['奶茶给她喝', e('bubble-tea')],
  ['录音带放进\n打开的收音机', cassette],
  ['湿衣服挂上架子', wetJacket],
  ['酒倒进火堆', wine],
  ['火把点火\n干衣服给她穿', torch()],
  ['锤子砸左边罐子\n黄瓜给她吃', e('cucumber')],
);

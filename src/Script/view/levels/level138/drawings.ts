/*
 * Draws what the pot-sorting level shows: four diners, their pots, the plates that carry the
 * words, the restaurant behind them and the cover. Diners and broths are keyed by Pot, so one name
 * picks out a matching set. The lane numbers tie the painted belts to the level layout, which
 * receives the same object; change them there and both move together.
 */
import {
  type Art,
  art,
  C,
  couplet,
  type Doll,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  plaque,
  print,
  rect,
  steam,
  stretch,
  word,
} from '#art/kit/index.ts';
import type { Pot } from './data.ts';

/**
 * The Record type demands a diner for each key of pots, so a new pot fails to compile until it has
 * a doll here and a colour in BROTHS.
 */
export const diners: Record<Pot, Doll> = {
  根: doll('grandpa', {
    hat: 'straw',
    wear: 'vest',
    arms: ['raise', 'down'],
    holds: { left: 'chopsticks' },
    mood: 'happy',
  }),
  茎: doll('aunt', { on: ['glasses'], wear: 'blazer', mood: 'smug' }),
  叶: doll('man', { wear: 'suit', colors: [C.green], on: ['stubble'], mood: 'hungry' }),
  果: doll('girl', {
    hair: 'buns',
    wear: 'hoodie',
    arms: ['down', 'raise'],
    holds: { right: 'chopsticks' },
    build: 'teen',
    mood: 'dazzled',
  }),
};
const BROTHS: Record<Pot, string> = { 根: '#a8642c', 茎: '#d99a1e', 叶: '#4f9a3c', 果: '#dc3524' };

/**
 * Later parts cover earlier ones: flames, rim and body, then the broth inside the opening,
 * bubbles, and the name on top. The bubbles alternate between x 36 and 138 and shrink as they go
 * down, from radius 7 to 4.
 */
export const pot = (name: Pot): Art =>
  mix(
    176,
    150,
    rect(22, 122, 132, 28, C.night, 8),
    many(5, (i) => path(`M${44 + i * 22} 142q-10-8 0-20q10 12 0 20z`, C.sky)),
    rect(0, 56, 176, 14, '#a85a2a', 7),
    path('M10 58Q10 128 60 128H116Q166 128 166 58z', '#d9833f'),
    oval(88, 58, 79, 54, '#f2b06b'),
    oval(88, 58, 70, 46, BROTHS[name]),
    many(4, (i) => oval(36 + (i % 2) * 102, 46 + i * 8, 7 - i, 6 - i, light(0.5))),
    [print(name, 62, C.white), 88, 58],
  );
export const plate = stretch(
  art(
    120,
    92,
    rect(14, 70, 92, 20, '#9db8dc', 10) + rect(0, 14, 120, 70, '#3f6fc0', 34) + rect(5, 18, 110, 61, C.white, 30),
  ),
  40,
  44,
  40,
  44,
);

/** Where the lowest belt runs, and the step to the next. */
export const lane = { bottom: -590, step: 122 };
/**
 * The band reaches from y - 46 to y + 60, 106 in height, so a lane step of 122 leaves 16 between
 * neighbouring belts.
 */
const belt = (y: number): string =>
  rect(-60, y - 46, 1020, 106, '#7a3a22') +
  rect(-60, y - 40, 1020, 92, '#f3dfb8') +
  line(
    many(18, (i) => `M${i * 60 - 40} ${y - 38}q-34 44 0 88`),
    dark(0.12),
    4,
  );
const slogan = (words: string, x: number): Part => [couplet(words), x, 440, 54];
export const sign = plaque('植物学家火锅');
/** A hotpot restaurant with its belts: 900 x 1700. */
export const lanterns = mix(660, 88, [e('red-paper-lantern'), 44, 44, 88], [e('red-paper-lantern'), 616, 44, 88]);
/**
 * The picture's y runs down from the top while lane.bottom counts up from the centre, hence 850,
 * half the height, minus the lane. The five belts land at 1440, 1318, 1196, 1074 and 952. The
 * floor is painted after the round window and hides its lower edge and the ends of its bars.
 */
export const restaurant = mix(
  900,
  1700,
  rect(-60, 0, 1020, 1770, '#8f2420'),
  many(22, (i) => rect(i * 46 - 46, 0, 4, 800, dark(0.14))),
  oval(450, 600, 290, 250, '#4a1c18'),
  oval(450, 600, 276, 236, '#ffd9a0'),
  line(
    `${many(7, (i) => `M${240 + i * 70} ${370 + (i - 3) ** 2 * 9}V800`)}M270 430H630M204 500H696M178 570H722`,
    '#d99a55',
    5,
  ),
  slogan('刨根问底', 122),
  slogan('自食其果', 778),
  rect(-60, 770, 1020, 1000, '#b9703f'),
  rect(-60, 770, 1020, 16, '#dd9a5c'),
  many(5, (i) => belt(850 - lane.bottom - i * lane.step)),
  ...(['carrot', 'potato', 'leafy-green', 'tomato', 'ginger-root', 'eggplant', 'hot-pepper'] as const).map(
    (name, i): Part => [e(name), 210 + i * 80, 1570 + (i % 2) * 10, 104],
  ),
  path('M140 1590H760L715 1760H185z', '#e6bd85'),
);
/** On the basket of vegetables. */
export const notice = word('今日无肉　明日也无', { size: 40, color: C.walnut });

export const cover = photo(
  '#8f2420',
  [diners.叶, 110, 160, 160],
  rect(18, 206, 264, 40, '#b9703f'),
  [e('pot-of-food'), 200, 190, 110],
  [steam(), 206, 116, 60],
);

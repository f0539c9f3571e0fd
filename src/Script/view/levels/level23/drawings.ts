/*
 * Draws the football pitch, its players and the answer picture from the one list in data.ts, so
 * that a changed position moves everywhere together. The list counts from the middle with y
 * upwards, while drawings count from the top left with y downwards. For the pitch, x becomes 450 +
 * x and y becomes 850 - y. The answer picture shrinks the same points by 0.76 and 0.6 around 278,
 * 246, which puts 厨师 (270, -60) at about 483, 282.
 */
import {
  type Art,
  art,
  C,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  photo,
  print,
  put,
  rect,
  word,
} from '#art/kit/index.ts';
import { team } from './data.ts';

/**
 * The handle comes first, so that the blade covers its top 14 units.
 */
const spatula = art(
  70,
  230,
  rect(28, 70, 14, 156, C.walnut, 7) +
    rect(4, 0, 62, 84, C.silver, 10) +
    line('M22 18V62M35 18V62M48 18V62', C.steel, 6),
);
/**
 * Keyed by the names in team, so a player without a drawing, or a misspelt name, fails to compile.
 * The prefab and the answer picture look players up by the same names.
 */
export const players: Record<(typeof team)[number]['who'], Art> = {
  外卖员: doll('man', {
    wear: 'courier',
    hat: 'rider',
    mood: 'nervous',
    arms: ['fist', 'show'],
    holds: { right: 'milkTea' },
  }),
  老板: doll('uncle', { wear: 'suit', mood: 'smug', arms: ['hip', 'show'], holds: { right: [e('flatbread'), 120] } }),
  护士: doll('woman', {
    wear: 'nurse',
    hat: 'nurse',
    mood: 'evil',
    arms: ['hip', 'raise'],
    holds: { right: 'syringe' },
  }),
  理发师: doll('man', {
    hair: 'mohawk',
    wear: 'waiter',
    mood: 'wink',
    arms: ['hip', 'show'],
    holds: { right: [e('scissors'), 100] },
  }),
  老中医: doll('grandpa', { wear: 'tang', mood: 'proud', arms: ['behind', 'show'], holds: { right: 'gourd' } }),
  演员: doll('man', { hair: 'slick', wear: 'hero', mood: 'sob', arms: ['cheer', 'cheer'] }),
  班主任: doll('aunt', {
    wear: 'blazer',
    on: ['glasses'],
    mood: 'suspicious',
    arms: ['hip', 'show'],
    holds: { right: 'book' },
  }),
  泥瓦匠: doll('uncle', {
    wear: 'worker',
    hat: 'helmet',
    mood: 'happy',
    arms: ['hip', 'raise'],
    holds: { right: 'brick' },
  }),
  保洁: doll('granny', { wear: 'apron', mood: 'angry', arms: ['hip', 'show'], holds: { right: 'duster' } }),
  厨师: doll('uncle', {
    wear: 'chef',
    hat: 'chef',
    mood: 'cheeky',
    arms: ['hip', 'show'],
    holds: { right: [spatula, 56, 0, 0.5, 0.8] },
  }),
  保安: doll('grandpa', { wear: 'guard', hat: 'police', mood: 'shout', arms: ['grab', 'grab'] }),
};

/** Covers the position of whoever has taken it. */
export const taken = art(96, 96, oval(48, 48, 48, 48, '#3a8537'));
/**
 * Prints a ring with the position and, on a strip below, the coach's demand. For 保安 at 0, -250 the
 * ring is centred on 450, 1100 and the strip runs from 1156 to 1198. The ring's stroke covers
 * radius 48 to 52, so the disc in taken, with radius 48 and the same green, hides the word but
 * leaves the dashes visible.
 */
const mark = ({ position, needs, x, y }: (typeof team)[number]): string =>
  oval(450 + x, 850 - y, 50, 50, '#3a8537', { stroke: C.white, 'stroke-width': 4, 'stroke-dasharray': '12 9' }) +
  put(print(position, 27, C.white), 450 + x, 850 - y) +
  rect(450 + x - 84, 850 - y + 56, 168, 42, C.butter, 21) +
  put(print(needs, 29), 450 + x, 850 - y + 77);
/**
 * The face is bare path data, joined to the two strokes of the eyes and drawn in the same ink.
 */
const fan = (shirt: string, face: string): Art =>
  art(
    44,
    76,
    oval(22, 56, 22, 20, shirt) +
      oval(22, 22, 17, 17, C.skin) +
      oval(22, 10, 16, 8, C.ink) +
      line(`M16 21v2M28 21v2${face}`, C.ink, 3),
  );
/** Cheering, watching, whistling and grumbling. */
const FANS = ['M16 30q6 8 12 0', 'M18 31h8', 'M21 31h2', 'M17 33q5-5 10 0'].flatMap((face, i) =>
  [C.red, C.yellow, C.blue, C.pink, C.white].map((_, k, shirts) => fan(shirts[(i + k) % 5] as string, face)),
);
/**
 * One row of twenty fans, 52 apart. Steps of 7 through the twenty drawings in FANS use each of
 * them once per row. The 60 keeps the index from going negative: the row at y = -30 starts at 30 %
 * 20 = 10, where -30 would find nothing. The term y % 40 shifts the rows against each other so
 * that heads don't line up.
 */
const stand = (y: number): string =>
  many(20, (i) => put(FANS[(i * 7 + y + 60) % FANS.length] as Art, i * 52 + (y % 40) - 52, y + 16));
/** On the hoarding below the pitch. */
export const slogan = word('幸福小区杯　友谊第一　鸡蛋第二', { size: 36, color: C.butter });

/** The pitch from above, with the coach's notes: 900 x 1700. */
export const pitch = art(
  900,
  1700,
  rect(-60, 0, 1020, 1770, '#4aa845') +
    many(9, (i) => rect(-60, 200 + i * 170, 1020, 85, light(0.08))) +
    line('M92 400V1160H808V400M92 410H808M250 1160V1010H650V1160M340 410a110 110 0 0 0 220 0', light(0.55), 6) +
    line(many(14, (i) => `M${320 + i * 20} 1160v56`) + many(3, (i) => `M320 ${1176 + i * 18}h260`), light(0.5), 3) +
    line('M316 1216V1160M584 1216V1160', C.white, 10) +
    rect(-60, -70, 1020, 360, C.navy) +
    [-30, 31, 92, 153, 214].map(stand).join('') +
    rect(-60, 1526, 1020, 56, C.red) +
    rect(-60, 1582, 1020, 188, C.navy) +
    stand(1613) +
    stand(1674) +
    stand(1735) +
    put(e('soccer-ball'), 690, 1110, 60) +
    put(e('dog'), 752, 1092, 90) +
    put(e('triangular-flag'), 118, 1126, 70) +
    team.map(mark).join(''),
);

/**
 * The eight strokes of the net stand at x = 80 to 220, between the posts at 60 and 240.
 */
export const cover = photo(
  '#4aa845',
  line('M60 190V70H240V190', C.white, 8),
  line(
    many(8, (i) => `M${80 + i * 20} 70V190`),
    light(0.4),
    3,
  ),
  [doll('uncle', { wear: 'vest', mood: 'terrified', arms: ['head', 'head'] }), 130, 150, 120],
  [e('soccer-ball'), 222, 190, 70],
);
/** The answer picture. */
export const solution = mix(
  556,
  470,
  rect(0, 0, 556, 470, '#4aa845', 20),
  ...team.flatMap(({ who, x, y }): Part[] => [
    [players[who], 278 + x * 0.76, 246 - y * 0.6, 54],
    [word(who, { size: 28, font: 'text', color: C.white, edge: [C.ink, 8] }), 278 + x * 0.76, 298 - y * 0.6],
  ]),
);

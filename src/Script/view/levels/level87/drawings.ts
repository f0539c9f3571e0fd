/*
 * Draws two shops with one and the same front, and the things and people that tell the real one
 * from its copy. Most come in pairs: a shared function draws what both have in common and takes
 * only the part that differs, such as the head of a statue or the filling of a bun. A change in
 * such a function therefore alters both sides alike, which keeps the intended difference the only
 * one.
 */
import {
  type Art,
  art,
  C,
  clip,
  cropped,
  dark,
  doll,
  type EmojiName,
  emoji as e,
  fit,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  repaint,
  steam,
  tag,
  word,
} from '#art/kit/index.ts';

/** Where the pavements of the two shops lie. */
export const [REAL, COPY] = [40, -860];

const [MUSTARD, TEAL, DEEP] = ['#e9b949', '#1f8a8a', '#155e66'];
/**
 * Markup for one house, 1500 by 900, used twice below with a shift of 900; REAL and COPY are the
 * same 900 apart. The awning has 12 strips of 64 from x 296 to 1064, so it overhangs the window
 * frame by 14 on each side.
 */
const front =
  rect(0, 0, 1500, 900, MUSTARD) +
  many(40, (i) => rect((i * 233) % 1460, 90 + ((i * 97) % 620), 70, 22, dark(0.05), 4)) +
  rect(0, 0, 1500, 66, DEEP) +
  many(25, (i) => oval(30 + i * 60, 66, 30, 18, DEEP)) +
  rect(0, 640, 1500, 130, TEAL) +
  rect(310, 250, 740, 520, DEEP, 10) +
  rect(330, 270, 700, 400, '#fff0c8') +
  many(9, (i) => line(`M${365 + i * 78} 300V670`, dark(0.05), 4)) +
  many(12, (i) => path(`M${296 + i * 64} 236h64v50a32 26 0 0 1-64 0Z`, i % 2 ? C.paper : TEAL)) +
  rect(0, 770, 1500, 130, '#cfc6b4') +
  many(11, (i) => line(`M${i * 150} 774l-40 126`, dark(0.08), 5));
/** The same house front twice, one above the other. */
export const fronts = art(1500, 1800, front + move(front, 0, 900) + rect(0, 888, 1500, 24, C.paper));
export const notice = (text: string): Art => tag(text, DEEP);

export const name = (text: string): Art =>
  mix(
    560,
    140,
    rect(0, 0, 560, 140, C.walnut, 14) + rect(12, 12, 536, 116, DEEP, 8),
    fit(word(text, { color: C.yellow, font: 'text', weight: 3 }), 280, 70, 490, 96),
  );
export const age = (text: string): Art =>
  mix(
    230,
    120,
    rect(0, 0, 230, 120, C.walnut, 10) + rect(10, 10, 210, 100, C.butter, 6),
    fit(word(text, { color: C.wine, font: 'text', weight: 3 }), 115, 60, 190, 70),
  );
/**
 * The text box ends at y 201, above the notch that is cut up to 214.
 */
export const banner = (text: string): Art =>
  mix(
    180,
    250,
    line('M10 12H170', C.walnut, 12),
    path('M30 16H150V244L90 214L30 244Z', C.paper),
    fit(word(text, { color: C.wine, vertical: true, font: 'text', weight: 3 }), 90, 116, 96, 170),
  );
/**
 * The cord and the tassel are painted first, so the shade hides their inner ends.
 */
const hung = (shade: string): Art => art(180, 200, line('M90 0V50M90 150v44', C.yellow, 9) + shade);
export const lantern = hung(
  oval(90, 100, 76, 58, C.red) +
    oval(90, 100, 38, 58, light(0.14)) +
    rect(60, 36, 60, 14, C.yellow, 4) +
    rect(60, 150, 60, 14, C.yellow, 4),
);
export const pail = hung(
  line('M26 70Q90-10 154 70', C.silver, 7) +
    path('M24 66H156L138 164H42Z', C.red) +
    rect(16, 60, 148, 18, C.wine, 8) +
    line('M40 110H140', dark(0.15), 6),
);
/**
 * Half the height at scale 0.7, less 20, puts the top of a figure 20 above the panel whatever its
 * size: a height of 400 gives 140 - 20 = 120 as its centre. The window thus shows the head, and
 * the clip cuts off the rest.
 */
const portrait = (who: Art): Art =>
  mix(
    190,
    240,
    rect(0, 0, 190, 240, C.walnut, 8),
    clip(rect(12, 12, 166, 166, '#000'), rect(0, 0, 190, 240, '#e6d6b4') + put(who, 95, (who.h * 0.7) / 2 - 20, 210)),
    fit(word('创始人', { color: C.butter }), 95, 208, 140, 44),
  );
export const founder = portrait(doll('grandpa', { wear: 'tang', on: ['long'] }));
export const infant = portrait(doll('baby', { mood: 'cry' }));
const award = (mark: EmojiName): Art =>
  mix(
    230,
    140,
    rect(0, 0, 230, 140, C.paper, 10),
    ...[45, 115, 185].map((x): Part => [e(mark), x, 44, 62]),
    fit(word('食客好评', { font: 'text', color: DEEP, weight: 1 }), 115, 108, 204, 52),
  );
export const stars = award('star');
export const fruitStars = award('lemon');
/**
 * Only the filling differs: 68 gives an oval of 68 by 40.8, 10 one of 10 by 6, under the same
 * promise.
 */
const poster = (filling: number): Art =>
  mix(
    200,
    210,
    rect(0, 0, 200, 210, TEAL, 10),
    path('M16 120Q16 44 86 32L100 16L114 32Q184 44 184 120Q184 146 100 146T16 120Z', C.paper),
    oval(100, 96, filling, filling * 0.6, C.wood),
    fit(word('皮薄馅大', { color: C.white }), 100, 178, 170, 44),
  );
export const fullBun = poster(68);
export const emptyBun = poster(10);

const cook = doll('uncle', { wear: 'chef', hair: 'crew', arms: ['hip', 'wave'], mood: 'happy' });
/**
 * The cook is wider than the picture and reaches below it, so he is cropped; the hat goes on top
 * of him.
 */
const behind = (...hat: (Part | string)[]): Art => cropped(mix(220, 320, [cook, 110, 240, 250], ...hat));
export const baker = behind(
  rect(62, 70, 96, 62, C.white, 6) +
    many(3, (i) => oval(66 + i * 44, 56 - (i % 2) * 16, 36, 34, C.white)) +
    line('M66 116H154', C.lilac, 5),
);
export const rollBaker = behind([e('roll-of-paper'), 120, 76, 136]);
/**
 * Each tier is 44 high and they are set 46 apart, so the third, from 206, ends exactly on the
 * lower edge at 250.
 */
const tier = (y: number): string => rect(10, y, 180, 44, '#d9a55c', 10) + line(`M14 ${y + 34}H186`, C.wood, 5);
const lid = put(steam(C.silver), 100, 44, 80) + path('M10 118Q100 56 190 118Z', '#c48d48');
export const steamers = art(200, 250, lid + tier(114) + tier(160) + tier(206));
/**
 * Shares the lid and the top tier with the steamers; the metal case starts at 156 and overlaps the
 * tier's end at 158.
 */
export const oven = mix(
  200,
  250,
  lid + tier(114),
  rect(4, 156, 192, 94, C.silver, 10) +
    rect(16, 168, 126, 70, C.ink, 8) +
    oval(170, 184, 13, 13, C.steel) +
    rect(156, 210, 28, 22, C.leaf, 4),
  oval(80, 214, 30, 18, C.butter),
);
const beckoner = (head: EmojiName): Art =>
  mix(
    180,
    200,
    line('M120 130Q160 120 158 66', C.amber, 30) + oval(84, 150, 58, 48, C.amber) + rect(16, 184, 140, 16, C.red, 8),
    [e(head), 80, 70, 124],
    [e('coin'), 84, 156, 56],
  );
export const luckyCat = beckoner('cat-face');
export const luckyFrog = beckoner('frog');
export const counterTop = mix(
  760,
  170,
  rect(14, 14, 732, 156, TEAL) +
    many(6, (i) => rect(30 + i * 119, 40, 104, 112, dark(0.12), 8)) +
    rect(0, 0, 760, 24, C.oak, 8),
);
/**
 * Turns each colour into a grey taken from its green part, so colours must have six digits. For
 * #ffdea7 green is 222: 70 + 137.64 rounds to 208, which is d0, giving #d0d0d0. The range of 70 to
 * 228 avoids black and white and always yields two hex digits to repeat.
 */
const stone = (piece: Art): Art =>
  repaint(
    piece,
    (color) =>
      `#${Math.round(70 + Number.parseInt(color.slice(3, 5), 16) * 0.62)
        .toString(16)
        .repeat(3)}`,
  );
const guardian = (head: EmojiName): Art =>
  mix(
    190,
    270,
    rect(10, 220, 170, 50, '#8f8f8f', 8) +
      oval(95, 170, 64, 62, '#a8a8a8') +
      line('M66 160v54M124 160v54', '#c2c2c2', 30),
    [stone(e(head)), 95, 80, 170],
  );
export const lion = guardian('lion');
export const hog = guardian('pig-face');
export const regular = doll('granny', {
  wear: 'flowery',
  arms: ['down', 'point'],
  holds: { left: 'basket' },
  mood: 'hungry',
});
/**
 * His orange jacket has its match in the coat of the mop below, which is repainted to the same
 * orange.
 */
const clerk = doll('man', { wear: 'jacket', colors: [C.orange], mood: 'idle' });
export const patron = mix(220, 340, [clerk, 110, 170, 226]);
/**
 * Has the same size as the patron, so one can stand in for the other. The strands fall over the
 * collar like hair, longest in the middle: 150 at the sixth, 125 at both ends, with darker ones in
 * the gaps.
 */
export const mopPatron = mix(
  220,
  340,
  line('M110 60V300', C.oak, 16),
  [e('bucket'), 110, 296, 96],
  [e('coat', { '#ffdea7': C.orange }), 110, 216, 140],
  line(
    many(11, (i) => `M110 40Q${20 + i * 18} 30 ${14 + i * 19.2} ${150 - Math.abs(i - 5) * 5}`),
    '#dfe7ee',
    17,
  ) +
    line(
      many(10, (i) => `M110 46Q${29 + i * 18} 40 ${24 + i * 19.2} ${140 - Math.abs(i - 4.5) * 5}`),
      '#b4c3d0',
      5,
    ) +
    rect(72, 20, 76, 34, C.blue, 12) +
    oval(88, 96, 8, 10, C.ink) +
    oval(132, 96, 8, 10, C.ink) +
    line('M92 122q18 14 36 0', C.ink, 6),
);
export const pupil = doll('boy', { wear: 'tracksuit', arms: ['down', 'show'], mood: 'chew1' });

/**
 * One cook in two moods: the two face each other across the dividing bar.
 */
export const cover = photo(
  MUSTARD,
  rect(144, 0, 12, 300, DEEP),
  [cook.as({ hat: 'chef', mood: 'suspicious', facing: 'right', arms: ['hip', 'hip'] }), 84, 160, 150],
  [cook.as({ hat: 'chef', mood: 'cheeky', facing: 'left', arms: ['hip', 'hip'] }), 216, 160, 150],
);

/*
 * Draws a round house with curved galleries and the festive things that hang or stand in it. The
 * house comes from a few curve helpers that share one formula, so roofs, railings and posts follow
 * the same bend. Ordinary decorations and their odd counterparts mostly go through a common frame
 * helper, which keeps size and hanging point equal and leaves the difference in the details.
 * Strings and parts are painted in the order given, so later ones cover earlier ones.
 */
import {
  type Art,
  banner,
  bust,
  C,
  couplet,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  plaque,
  put,
  rect,
  stand,
  stool,
  word,
} from '#art/kit/index.ts';

const [EARTH, TIMBER, TILE] = ['#c9965f', '#70402c', '#4f4550'];
/** The galleries from the top: how high the floor is in the middle, and how much it rises towards the picture's edges. */
const RINGS = [
  [640, 150],
  [1020, 100],
] as const;
/**
 * The control point lies as far below `y` as the ends lie above it, so the curve passes exactly
 * through `y` in the middle. For 640 and 150 the ends are at 490, the control point at 790 and the
 * middle at 640.
 */
const arc = (y: number, rise: number): string => `M0 ${y - rise}Q750 ${y + rise} 1500 ${y - rise}`;
/**
 * Gives the height of the `arc` curve at any x from 0 to 1500, so that upright pieces can sit on
 * it. With 640 and 150, x = 750 gives 640 and x = 0 gives 490, the same as the arc's end. Change
 * both formulas together.
 */
const along = (x: number, y: number, rise: number): number => y - rise * ((x - 750) / 750) ** 2;
/**
 * Fills everything from the curve down to 1800, so bands have to be painted from the top one down;
 * a higher band painted later would cover the lower ones.
 */
const band = (y: number, rise: number, color: string): string => path(`${arc(y, rise)}V1800H0Z`, color);
/**
 * A shadow 30 lower goes first, then the thick tile line, then 50 short ribs placed with `along`
 * so that they follow the bend.
 */
const eaves = (y: number, rise: number): string =>
  line(arc(y + 30, rise), dark(0.22), 70) +
  line(arc(y, rise), TILE, 56) +
  line(
    many(50, (i) => `M${i * 30 + 15} ${along(i * 30 + 15, y, rise) - 22}v46`),
    light(0.16),
    6,
  );
/**
 * Four posts and a railing for one floor. The posts reach from 360 above their curve to 20 below
 * it, long enough for both ends to disappear behind the eaves that `house` paints afterwards.
 */
const gallery = (y: number, rise: number): string =>
  many(4, (i) => rect(290 + i * 300, along(300 + i * 300, y, rise + 30) - 360, 20, 380, TIMBER)) +
  line(many(38, (i) => `M${i * 40 + 10} ${along(i * 40 + 10, y, rise) - 60}v60`) + arc(y - 60, rise), '#93573a', 12);
/**
 * Sky and fireworks come first, then the bands from the top down, the galleries, and the eaves
 * over the post ends. The eaves at 664 and 1044 sit 24 below the floors at 640 and 1020. Stars are
 * scattered by remainders, so they land in the same places every time.
 */
export const house = mix(
  1500,
  1800,
  rect(0, 0, 1500, 400, '#43305e') +
    many(22, (i) => oval((i * 277) % 1500, 20 + ((i * 83) % 200), 4, 4, C.butter)) +
    many(3, (k) =>
      line(
        many(12, (i) => {
          // 0.524 radians is about 30 degrees, so twelve rays close the circle. Each starts 26
          // from the centre and runs 40 further out.
          const [s, c] = [Math.sin(i * 0.524), Math.cos(i * 0.524)];
          return `M${480 + k * 280 + s * 26} ${100 + (k % 2) * 40 + c * 26}l${s * 40} ${c * 40}`;
        }),
        [C.pink, C.yellow, C.mint][k]!,
        7,
      ),
    ) +
    band(270, 200, '#b9854f') +
    band(640, 150, EARTH) +
    band(1020, 100, '#d3a36c') +
    RINGS.map(([y, rise]) => gallery(y, rise)).join('') +
    eaves(270, 200) +
    eaves(664, 150) +
    eaves(1044, 100) +
    path('M0 1500Q750 1420 1500 1500V1800H0Z', '#9a8672') +
    many(3, (i) =>
      oval(750, 1800, 420 + i * 260, 150 + i * 80, 'none', {
        stroke: dark(0.14),
        'stroke-width': 22,
        'stroke-dasharray': '44 16',
      }),
    ) +
    rect(550, 1130, 400, 336, TIMBER, 8) +
    rect(566, 1146, 180, 320, '#96302a') +
    rect(754, 1146, 180, 320, '#96302a') +
    rect(520, 1460, 460, 24, '#b8a894', 6),
  [plaque('团圆楼'), 750, 1076, 230],
);

/**
 * Everything hung this way shares one 180 by 220 canvas and a cord ending at (90, 50), so a body
 * has to be drawn around x = 90 to hang straight.
 */
const hung = (...parts: (Part | string)[]): Art => mix(180, 220, line('M90 0V50', C.ink, 5), ...parts);
const fringe = rect(66, 150, 48, 16, C.yellow, 4) + line('M78 168v44M90 168v48M102 168v44', C.yellow, 7);
export const lantern = hung(
  fringe +
    oval(90, 100, 76, 60, C.red) +
    line('M90 42V158M70 44Q26 100 70 156M110 44Q154 100 110 156', '#ff8a5c', 4) +
    rect(64, 32, 52, 16, C.yellow, 4),
);
/**
 * Cord and fringe are the lantern's own; only the body differs.
 */
export const tomato = hung(fringe, [e('tomato'), 90, 94, 164]);
/**
 * Starts with its own move command and is left open, so more strokes can be appended as text, as
 * `knot` and `earphones` do.
 */
const KNOT =
  'M90 44L142 96L90 148L38 96ZM73 61l52 52M56 78l52 52M107 61l-52 52M124 78l-52 52M38 96c-40 -36 -40 36 0 0M142 96c40 -36 40 36 0 0';
export const knot = hung(
  line(`${KNOT}M90 148l-16 20M90 148l16 20`, '#e01f26', 11) + line('M72 172v36M108 172v36', '#e01f26', 22),
);
/**
 * The same knot is stroked twice, 11 wide in steel and then 6 wide in white, which leaves a thin
 * grey rim around the white cable.
 */
export const earphones = hung(
  line(KNOT, C.steel, 11) + oval(54, 202, 22, 18, C.steel) + oval(126, 202, 22, 18, C.steel),
  line(`${KNOT}M90 148q-30 10 -26 40M90 148q30 10 26 40`, C.white, 6) +
    line('M64 170v30M116 170v30', C.white, 13) +
    oval(54, 202, 19, 15, C.white) +
    oval(126, 202, 19, 15, C.white) +
    oval(44, 202, 6, 9, C.ink) +
    oval(136, 202, 6, 9, C.ink),
);
/** A character on a red diamond, upside down as custom has it. */
export const diamond = (text: string): Art =>
  mix(190, 190, path('M95 0L190 95L95 190L0 95Z', C.red), [
    word(text, { font: 'text', color: C.yellow }),
    95,
    95,
    96,
    180,
  ]);
/**
 * Ten pieces alternate left (-1) and right (1) of the cord, from y = 40 to y = 220 in steps of 20.
 */
const string = (piece: (side: number, y: number) => string): Art =>
  mix(180, 250, line('M90 0V240', C.ink, 5) + many(10, (i) => piece(i % 2 ? 1 : -1, 40 + i * 20)));
export const crackers = string((side, y) =>
  move(rect(-30, -12, 60, 24, C.red, 4) + rect(side * 18 - 4, -12, 8, 24, C.yellow), 90 + side * 32, y, 1, side * 24),
);
export const chillies = string((side, y) => put(e('hot-pepper'), 90 + side * 32, y, 70, 0, side < 0));
/**
 * The hooks are at x = 60, 115 and 170 and end at y = 56. Pieces have to use those three places,
 * as the fish do with 60 + i * 55.
 */
const rack = (...parts: (Part | string)[]): Art =>
  mix(
    230,
    200,
    line('M30 0V36M200 0V36M60 36v20M115 36v20M170 36v20', C.ink, 4) + line('M6 36H224', '#d9c06a', 11),
    ...parts,
  );
const sausage = (x: number): string =>
  line(`M${x} 66q-8 24 0 44M${x} 140q8 22 0 42`, '#9c2b2b', 28) +
  line(`M${x - 4} 74v4m6 18v4m0 50v4m-2 16v4`, C.blush, 5);
const sock = (x: number): string =>
  line(`M${x} 70V160l-22 18`, '#9c2b2b', 34) +
  rect(x - 18, 52, 36, 22, C.white) +
  line(`M${x - 14} 92h28M${x - 14} 110h28`, C.white, 6) +
  oval(x - 26, 181, 13, 13, C.white);
export const sausages = rack(sausage(60) + sausage(115) + sausage(170));
/**
 * One real sausage stays on the first hook, and the socks keep the sausage colour, so the
 * difference shows only close up.
 */
export const socks = rack(sausage(60) + sock(115) + sock(170));
export const fish = rack(
  many(3, (i) =>
    move(
      path('M0 0Q40 44 6 112L22 140H-22L-6 112Q-40 44 0 0', '#8d9aa0') +
        line('M-16 38q16 10 32 0M0 54V100', dark(0.3), 4) +
        oval(5, 22, 5, 5, C.ink),
      60 + i * 55,
      52,
    ),
  ),
);
/**
 * The pegs are painted last so that they grip the line in front of the child.
 */
export const grandson = mix(
  230,
  250,
  line('M6 150H224M20 0V150M210 0V150', '#d9c06a', 9),
  [doll('baby', { wear: 'padded', mood: 'speechless', arms: ['reach', 'reach'] }), 115, 110, 220],
  rect(66, 136, 12, 34, C.blue, 3) + rect(152, 136, 12, 34, C.blue, 3),
);
export const strung = (text: string): Art =>
  mix(270, 130, line('M30 0V30M240 0V30', C.ink, 4), [banner(text, { w: 270, h: 96 }), 135, 74]);
/**
 * The figure sits 4 above the middle when upright and 4 below when turned, so a 180 degree turn
 * looks like the whole sheet hung upside down.
 */
const print = (who: Art, turn = 0): Art =>
  mix(176, 250, rect(6, 0, 164, 250, C.butter, 4) + oval(88, 125, 74, 110, '#ffc670'), [
    who,
    88,
    125 + (turn ? 4 : -4),
    166,
    turn,
  ]);
const general = doll('uncle', { wear: 'armour', hat: 'general', on: ['beard'], mood: 'angry', arms: ['hip', 'fist'] });
export const doorGod = print(general);
export const doorGodOnHisHead = print(general, 180);
/**
 * The red caption strip is painted over the lower end of the print, so the caption stays upright
 * and readable whichever figure is passed.
 */
const wealth = (who: Art): Art =>
  mix(176, 250, [print(who), 88, 125], rect(6, 204, 164, 46, C.red), [
    word('财神到', { color: C.yellow, size: 42 }),
    88,
    227,
  ]);
export const godOfWealth = wealth(doll('uncle', { wear: 'official', hat: 'official', on: ['goatee'], mood: 'happy' }));
export const santa = wealth(
  doll('grandpa', { wear: 'padded', colors: [C.red], hat: 'santa', on: ['beard'], mood: 'happy' }),
);
/**
 * The couplet is turned by 180 degrees inside an upright canvas, so the caller places it like any
 * other piece.
 */
export const wrongCouplet = (text: string): Art => mix(150, 330, [couplet(text), 75, 165, 98, 180]);
export const grandpa = mix(300, 520, stand(stool(C.oak), 150, 520, 170), [
  doll('grandpa', { mood: 'proud', arms: ['hip', 'thumb'] }),
  150,
  200,
]);
export const granny = doll('granny', { mood: 'shout', arms: ['point', 'raise'], holds: { right: [e('glasses'), 84] } });
export const onlooker = (kind: 'aunt' | 'girl' | 'man'): Art =>
  bust(doll(kind, { wear: 'tang', mood: 'laughing', arms: ['down', 'wave'] }));
export const diner = (kind: 'man' | 'woman' | 'boy'): Art =>
  doll(kind, { wear: 'tang', posture: 'sit', arms: ['lap', 'show'], holds: { right: 'chopsticks' }, mood: 'hungry' });

export const cover = photo(
  '#43305e',
  path('M0 50Q150 110 300 50V260H0Z', EARTH) + line('M0 50Q150 110 300 50M0 160Q150 200 300 160', TILE, 18),
  [lantern, 60, 110, 70],
  [lantern, 240, 110, 70],
  [grandpa, 150, 170, 120],
);

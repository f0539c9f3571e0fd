/*
 * Draws the throne hall, the court and the things from a later age that hide among them. Small
 * helpers such as `courtier`, `lady`, `guard` and `lion` supply both an ordinary figure and its
 * odd counterpart, so that the two differ in little more than the thing to be found. Within a
 * picture, later layers cover earlier ones, and the order of the parts matters. The prefab decides
 * which drawing is ordinary and which one is a find.
 */
import {
  type Art,
  art,
  C,
  clip,
  type Doll,
  dark,
  doll,
  emoji as e,
  faceOf,
  type Look,
  letters,
  light,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  plaque,
  rect,
} from '#art/kit/index.ts';
import { payCode } from '#script/view/kinds/FindPicture/parts/drawings.ts';

const [RED, GOLD, STONE, ROBE] = ['#c4372b', '#f0b530', '#f1e7d6', '#2f3a70'];
/**
 * `top` is the height of the ridge and `half` is half the width at the eaves, both about the
 * middle at 750. With 200 and 730 the eaves run from 20 to 1480 and the ridge from 190 to 1310.
 * The 21 tile lines fan out, the outermost from 540 off the middle at the top to 660 at the
 * bottom.
 */
const roof = (top: number, half: number): string =>
  path(
    `M${750 - half + 170} ${top}H${750 + half - 170}Q${750 + half - 110} ${top + 100} ${750 + half} ${top + 100}l-30 40H${780 - half}l-30 -40Q${860 - half} ${top + 100} ${920 - half} ${top}`,
    GOLD,
  ) +
  line(
    many(
      21,
      (i) => `M${750 + (i - 10) * (half - 190) * 0.1} ${top + 10}L${750 + (i - 10) * (half - 70) * 0.1} ${top + 134}`,
    ),
    '#d38f1c',
    7,
  );
/**
 * Draws a railing inward from both edges, `from` being its length. Posts stand about 70 apart: 210
 * gives 3 gaps and 4 posts, 120 gives 2 gaps of 60. Dividing by the rounded number puts the last
 * post exactly at the end. `from` must be at least 35, or that number is 0 and the division yields
 * NaN.
 */
const balustrade = (y: number, from: number): string =>
  many(2, (side) => {
    const x = side ? 1500 - from : 0;
    return (
      rect(x, y, from, 130, '#d9ccb8') +
      rect(x, y - 60, from, 16, C.white) +
      rect(x, y - 8, from, 20, C.white) +
      many(Math.round(from / 70) + 1, (i) =>
        rect(x + (i * from) / Math.round(from / 70) - 10, y - 84, 20, 84, C.white, 9),
      )
    );
  });
/**
 * Built from back to front: sky and wall, lattice windows, pillars, roofs, then the terrace and
 * the carpet over it. Three pillars start from 120 and three from 300, which leaves the middle
 * open between 582 and 918 for the throne. The stripes on the carpet share the spacing of 52 with
 * the stone steps and widen by 12 each time, as the carpet does, so the stairs seem to run on
 * beneath it.
 */
export const hall = mix(
  1500,
  1800,
  rect(0, 0, 1500, 800, '#ffdfae') + rect(0, 480, 1500, 300, '#a92d25') + rect(0, 460, 1500, 34, GOLD),
  rect(130, 330, 1240, 440, '#7d201d') +
    many(
      7,
      (i) =>
        rect(170 + i * 170, 430, 140, 300, '#9c2a23') +
        line(
          many(4, (k) => `M${184 + i * 170} ${456 + k * 44}h112M${190 + i * 170 + k * 33} 446v152`),
          '#d98b3a',
          4,
        ),
    ) +
    many(6, (i) => rect((i < 3 ? 120 : 300) + i * 206, 350, 50, 420, RED)),
  rect(120, 330, 1260, 66, '#1f7f86') +
    many(14, (i) => oval(165 + i * 90, 372, 26, 12, GOLD)) +
    rect(330, 160, 840, 70, RED) +
    roof(200, 730) +
    roof(40, 540),
  [plaque('太和殿'), 750, 300, 280],
  rect(0, 760, 1500, 1040, STONE) +
    many(15, (i) => rect(0, 790 + i * 52, 1500, 16, dark(0.09))) +
    rect(0, 1560, 1500, 240, '#c9b9a6') +
    line(
      many(9, (i) => `M${110 + i * 160} 1560L${i * 200 - 50} 1800M${i * 170} 1670h170`),
      dark(0.1),
      4,
    ),
  balustrade(850, 210) + balustrade(1200, 120),
  path('M630 760H870L990 1800H510Z', RED) +
    line('M644 760L530 1800M856 760L970 1800', GOLD, 9) +
    many(15, (i) => rect(626 - i * 6, 790 + i * 52, 248 + i * 12, 16, dark(0.14))),
);

/**
 * `look` is spread last, so a field given there replaces the default as a whole.
 */
const courtier = (look: Partial<Look> = {}): Doll =>
  doll('man', { wear: 'jiangshi', hat: 'mandarin', hair: 'queue', ...look });
/**
 * The patch is centred on 150, 322, the point at which both the crane and the payment code are
 * placed.
 */
const square = rect(112, 284, 76, 76, GOLD, 4);
/** With the crane of his rank on his chest. */
export const minister = (look: Partial<Look> = {}): Art =>
  mix(300, 450, [courtier(look), 150, 225], square, [e('swan'), 150, 322, 58]);
/**
 * The code is 88 wide and takes the place of the 76 wide patch, so the patch is left out.
 */
export const scanned = mix(
  300,
  450,
  [courtier({ on: ['moustache'], mood: 'happy' }), 150, 225],
  [payCode, 150, 322, 88],
);
export const lady = (color: string, look: Partial<Look> = {}): Doll =>
  doll('woman', { wear: 'qipao', hair: 'palace', colors: [color], arms: ['bow', 'bow'], ...look });
export const sipping = mix(
  300,
  450,
  [lady(C.rose, { mood: 'kiss', arms: ['down', 'hold'] }), 150, 225],
  [e('bubble-tea'), 166, 284, 130],
);
const emperor = doll('uncle', {
  wear: 'emperor',
  hat: 'mandarin',
  on: ['moustache'],
  posture: 'sit',
  arms: ['lap', 'lap'],
});
/**
 * The goggles are laid over the face in layers: the dark band, the white case, the dark front and
 * a blue gleam.
 */
export const gamer = mix(
  300,
  420,
  [emperor.as({ mood: 'laughing', arms: ['hold', 'hold'] }), 150, 210],
  rect(64, 146, 172, 22, C.night) +
    rect(80, 126, 140, 64, C.white, 22) +
    rect(92, 138, 116, 38, C.night, 16) +
    line('M108 156h44', C.blue, 7),
  [e('video-game'), 150, 316, 120],
);
/**
 * The halo runs along the same line as the blade but wider, 40 against 15, and must be drawn
 * before it. With the default `none` there is no stroke, and the sword is an ordinary one.
 */
export const guard = (blade: string, halo = 'none'): Art =>
  mix(
    300,
    450,
    [courtier({ colors: [C.amber], mood: 'angry', arms: ['hip', 'show'] }), 150, 225],
    line('M240 210L270 30', halo, 40, { opacity: 0.5 }) +
      line('M240 210L270 30', blade, 15) +
      line('M232 262L240 214', C.night, 18) +
      line('M220 210l40 8', GOLD, 9),
  );
/**
 * Shared by canopy and dish, which also have the same sheet size, so that the dish can stand as
 * the canopy's twin on the other side of the throne.
 */
const pole = line('M130 120V420', C.walnut, 12);
export const canopy = art(
  260,
  420,
  pole +
    path('M20 80Q130 -10 240 80Z', GOLD) +
    rect(20, 78, 220, 70, GOLD) +
    many(7, (i) => rect(22 + i * 31.5, 140, 26, 40, RED, 10)) +
    line('M24 86H236', RED, 8),
);
/**
 * The dish is drawn about its own origin, then moved to the top of the pole and tilted by 24
 * degrees. The tassels rise by 6 from one to the next to go with the tilt.
 */
export const dish = art(
  260,
  420,
  pole +
    move(
      oval(0, 0, 118, 80, '#d9d9e0') +
        oval(0, -8, 102, 62, C.white) +
        line('M-80 20L0 -76L80 20', C.steel, 7) +
        oval(0, -78, 15, 15, C.night),
      130,
      110,
      1,
      -24,
    ) +
    many(5, (i) => rect(60 + i * 31, 186 - i * 6, 22, 34, RED, 10)),
);
export const beast = art(
  70,
  90,
  path('M8 90Q0 50 24 40L20 8L34 22L48 8L52 26L68 36L52 50L58 90Z', '#c98716') + oval(44, 32, 3, 3, C.ink),
);
/** It squats on the ridge like the beasts beside it. */
export const camera = art(
  180,
  170,
  path('M62 168Q66 120 80 80H104Q116 120 122 168Z', '#c98716') +
    move(
      rect(-62, -28, 130, 56, C.white, 12) +
        rect(-78, -38, 148, 16, C.steel, 8) +
        oval(-60, 4, 20, 25, C.night) +
        oval(-63, 4, 9, 12, C.blue) +
        oval(40, 6, 7, 7, C.red),
      94,
      62,
      1,
      -16,
    ),
);
export const vase = art(
  110,
  190,
  path('M30 0H80L70 40Q116 80 96 140L82 188H28L14 140Q-6 80 40 40Z', RED) + line('M16 100H94M26 150H84', GOLD, 8),
);
export const extinguisher = mix(180, 190, [e('fire-extinguisher'), 90, 98, 180]);
/**
 * The ball is a parameter because it is all that tells the two lions apart. The legs are drawn
 * after it, so that a paw rests on top. Ten curls at steps of 0.63 come to 6.3, a full turn around
 * the face.
 */
export const lion = (ball: Art): Art =>
  mix(
    260,
    330,
    rect(10, 270, 240, 60, '#a99d94', 8) +
      path('M50 272Q30 160 100 130H180Q220 190 210 272Z', '#b9b2ac') +
      many(10, (i) => oval(130 + 72 * Math.cos(i * 0.63), 94 + 68 * Math.sin(i * 0.63), 25, 25, '#968e8a')) +
      oval(130, 96, 66, 62, '#cbc5bf'),
    [faceOf('proud'), 130, 104, 110],
    [ball, 180, 232, 100],
    line('M90 180V260M160 166l24 16', '#cbc5bf', 36),
  );
export const stoneBall = art(
  32,
  32,
  oval(16, 16, 14, 14, '#968e8a') + line('M5 10Q16 20 27 10M5 22Q16 12 27 22', '#cbc5bf', 1.5),
);
/**
 * Six bristles at steps of 1.05 make a full turn, flattened to 30 by 18 as if seen from the side.
 * The body comes after the brushes and hides their inner parts.
 */
export const sweeper = mix(
  200,
  170,
  many(2, (i) =>
    line(
      many(6, (k) => `M${32 + i * 136} 138l${30 * Math.cos(k * 1.05)} ${18 * Math.sin(k * 1.05)}`),
      C.butter,
      5,
    ),
  ) +
    rect(16, 92, 168, 26, '#55586b') +
    oval(100, 118, 84, 40, '#55586b') +
    oval(100, 92, 84, 40, C.white) +
    letters('清扫中', 100, 106, 30, C.blue) +
    path('M66 64Q100 8 134 64Z', C.red) +
    oval(100, 66, 44, 11, ROBE) +
    oval(100, 30, 8, 8, GOLD),
);
/** He lifts his robe to take the stairs. */
export const spy = mix(
  300,
  520,
  line('M126 380L86 470M174 380L214 470', '#5a8fd0', 38),
  clip(rect(0, 0, 300, 400, '#000'), minister({ mood: 'nervous', arms: ['hip', 'hip'] }).svg),
);
export const boot = art(
  180,
  180,
  path('M84 18H168V158H8Q-2 120 40 110Q82 98 84 18', '#c98445') +
    path('M108 18H148L142 92Q128 108 114 92Z', C.night) +
    rect(156, 0, 12, 28, GOLD, 4) +
    path('M6 154H170V178H120V166H6Z', C.night) +
    line('M28 130Q56 122 72 104', light(0.5), 7),
);

export const cover = photo(
  RED,
  rect(18, 18, 264, 40, GOLD) + rect(18, 200, 264, 44, STONE),
  [minister(), 66, 170, 90],
  [lady(C.jade), 234, 170, 90],
  [emperor, 150, 150, 130],
);

/*
 * Draws the cut through the tomb, the television people above it and the things found inside. Many
 * finds come in pairs, an ordinary one and one that gives the visitor away, and both are built by
 * the same helper (cauldron, pot, slips, plaster) or from the same string (blade), so that they
 * differ only in the telling detail. Sizes here matter to prefab.ts, which places things by the
 * floors and ceilings of dig.
 */
import {
  type Art,
  art,
  C,
  dark,
  dice,
  doll,
  emoji as e,
  faded,
  letters,
  light,
  line,
  lying,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  print,
  rect,
  repaint,
  word,
} from '#art/kit/index.ts';

const [BRONZE, PATINA, CLAY, HOLLOW] = ['#72b39c', '#4a8a76', '#c97b4e', '#5d382e'];
const STRATA = ['#d99a62', '#c27648', '#d0895a', '#a95e3e', '#8f4d36'];
/**
 * Draws a stone rim, the wall with its joints and a floor whose top lies 20 above y + h. The
 * upright joints shift by 60 in every second course, as in brickwork. A height of 420 gives 420 /
 * 60 - 1 = 6 courses, which keeps them clear of the floor.
 */
const chamber = (x: number, y: number, w: number, h: number): string =>
  rect(x - 16, y - 16, w + 32, h + 36, '#8a7568', 56) +
  rect(x, y, w, h, '#734636', 44) +
  line(
    many(
      Math.floor(h / 60) - 1,
      (i) =>
        `M${x + 20} ${y + 70 + i * 60}h${w - 40}${many(Math.floor(w / 130) - 1, (k) => `M${x + 80 + k * 130 + (i % 2) * 60} ${y + 70 + i * 60}v56`)}`,
    ),
    dark(0.14),
    4,
  ) +
  rect(x, y + h - 20, w, 30, '#a08a78');
/**
 * Rungs are 50 apart, starting 25 below the top. The 27 rungs used in dig reach from 350 to 1700,
 * through both chambers down to the lower floor.
 */
const ladder = (x: number, y: number, rungs: number): string =>
  line(`M${x} ${y}v${rungs * 50}m70 0V${y}${many(rungs, (i) => `M${x} ${y + 25 + i * 50}h70`)}`, '#ecc98a', 10);
/**
 * Each stratum is filled right down to the bottom and the next one covers it, so their order
 * counts; the first starts at 420, the third at 420 + 2 * 280 = 980. For the first, i && -50
 * yields 0, which keeps the ground flat. The curved shaft comes before the chambers, so the lower
 * one covers its end, while the two straight shafts come after them and cut through their rims.
 * Moving a floor or the shelf here means changing the heights in prefab.ts.
 */
export const dig = mix(
  1500,
  1800,
  rect(0, 0, 1500, 440, '#f6e2c4') +
    path('M0 330Q240 190 520 320T1080 280T1500 300V440H0Z', '#e2c39a') +
    STRATA.map((color, i) => path(`M0 ${420 + i * 280}q375 ${i && -50} 750 0t750 0V1800H0Z`, color)).join('') +
    rect(0, 410, 1500, 22, '#9aa552') +
    many(70, (i) => oval((i * 331) % 1500, 470 + ((i * 193) % 1320), 10 + (i % 4) * 4, 7 + (i % 3) * 2, dark(0.12))) +
    line('M1390 430Q1330 560 1390 680T1380 960Q1360 1100 1300 1260', HOLLOW, 120) +
    chamber(60, 600, 1150, 420) +
    chamber(60, 1210, 1380, 500) +
    rect(90, 410, 130, 200, HOLLOW) +
    rect(90, 1020, 130, 200, HOLLOW) +
    ladder(120, 350, 27) +
    rect(280, 1400, 420, 16, C.wood, 4) +
    line('M320 1416l20 30M660 1416l-20 30', C.wood, 10),
  rect(40, 44, 150, 70, C.red, 12) + rect(190, 44, 800, 70, C.navy, 12),
  [word('直播', { color: C.white, size: 52 }), 115, 79],
  [print('两千年来，从未有人进过此墓', 54, C.white), 590, 79],
);

export const reporter = doll('woman', {
  wear: 'blazer',
  hat: 'helmet',
  mood: 'dazzled',
  arms: ['point', 'show'],
  holds: { right: [e('microphone'), 84] },
});
export const cameraman = mix(
  400,
  450,
  [doll('man', { wear: 'worker', hat: 'cap', arms: ['reach', 'down'], facing: 'left' }), 260, 225],
  line('M90 260L40 440M90 260V440M90 260l50 180', C.ink, 9),
  [e('movie-camera'), 90, 210, 160],
);
export const expert = doll('grandpa', {
  wear: 'doctor',
  on: ['glasses', 'wrinkles'],
  mood: 'nervous',
  arms: ['head', 'show'],
  holds: { right: [e('magnifying-glass-tilted-right'), 84] },
});
export const shoe = mix(
  190,
  140,
  path('M18 30H70Q84 66 130 72Q180 78 180 112H14Z', '#5f8a3c') +
    path('M136 74Q180 80 180 112H130Z', '#39592b') +
    rect(10, 106, 174, 18, '#2e3a26', 8) +
    oval(44, 31, 26, 8, '#2e3a26') +
    line('M72 60l16 -10M88 72l14 -12M106 80l10 -12', C.paper, 6),
);
export const exit = mix(
  220,
  150,
  rect(0, 10, 220, 130, '#12a05c', 10),
  [print('安全出口', 48, C.white), 110, 50],
  line('M110 124V88m-20 18l20 -20l20 20', C.white, 11),
);
export const scrawl = mix(230, 170, rect(4, 4, 222, 162, '#7d5335', 34), [
  word('老六\n到此一游', { size: 54, color: C.paper }),
  115,
  85,
  216,
  -8,
]);
/**
 * The contents are drawn before the legs and the bowl, so the bowl hides whatever hangs below its
 * rim at 124. That is how the soup in noodles, an oval from 92 to 152, shows only its upper part.
 */
const cauldron = (...inside: (Part | string)[]): Art =>
  mix(
    200,
    260,
    ...inside,
    line('M50 200l-8 52M150 200l8 52M100 210v40M34 130V96h26v30M166 130V96h-26v30', PATINA, 15) +
      path('M20 124H180Q184 218 100 220Q16 218 20 124Z', BRONZE) +
      line('M40 170v-18h24v18h24v-18h24v18h24v-18h24v18', PATINA, 6),
  );
export const tripod = cauldron();
export const noodles = cauldron(
  line('M70 70q-14 -16 0 -32t0 -30M104 60q-14 -16 0 -28t0 -26', light(0.8), 8) +
    oval(100, 122, 66, 30, C.yellow) +
    line('M48 116q10 -20 20 0t20 0t20 0t20 0t20 0', C.orange, 5) +
    line('M120 110L176 30M132 112L192 42', C.red, 7),
  [e('fish-cake-with-swirl'), 78, 100, 44],
);
/**
 * More than two characters get the smaller plain lettering, and a line break counts as one: 酒 is
 * brushed at 62, 微波炉\n适用 is set at 44.
 */
export const pot = (text: string): Art =>
  mix(
    180,
    200,
    path('M56 6H124L114 36Q184 60 172 130Q164 180 130 196H50Q16 180 8 130Q-4 60 66 36Z', '#e2b383') +
      line('M36 62H144M38 178H142', '#a5543a', 7),
    [
      word(text, {
        size: text.length > 2 ? 44 : 62,
        color: '#6b2f22',
        font: text.length > 2 ? 'text' : 'brush',
        gap: 0.05,
      }),
      90,
      120,
    ],
  );
/**
 * Eight strips, 23 apart and 21 wide, are tied by two cords; the writing lies on top of them.
 */
const slips = (writing: string): Art =>
  mix(
    190,
    160,
    many(8, (i) => rect(4 + i * 23, 4, 21, 152, '#e0c080', 4)) + line('M0 16H190M0 146H190', C.walnut, 4) + writing,
  );
/**
 * Four marks on each of the eight strips, leaning left, upright or right by i % 3. Mark 9 is the
 * second on the second strip, starting at 33, 64.
 */
export const book = slips(
  line(
    many(32, (i) => `M${10 + (i % 8) * 23} ${36 + Math.floor(i / 8) * 28}h9m-4 -5l${(i % 3) - 1} 14`),
    C.ink,
    3,
  ),
);
const speckle = dice(7);
/**
 * A grid of nine by nine cells of 12 is blackened by chance, then three corners are overlaid with
 * the nested squares of a QR code. Each square is 36 wide, three cells, so the one at 113 ends
 * with the grid at 149. The patch under it is 4 larger on each side and wipes out the specks
 * around it.
 */
export const codedBook = slips(
  many(81, (i) => (speckle() < 0.5 ? rect(41 + (i % 9) * 12, 27 + Math.floor(i / 9) * 12, 12, 12, C.ink) : '')) +
    [
      [41, 27],
      [113, 27],
      [41, 99],
    ]
      .map(
        ([x = 0, y = 0]) =>
          rect(x - 4, y - 4, 44, 44, '#e0c080') +
          rect(x, y, 36, 36, C.ink) +
          rect(x + 6, y + 6, 24, 24, '#e0c080') +
          rect(x + 11, y + 11, 14, 14, C.ink),
      )
      .join(''),
);
const lady = doll('woman', { wear: 'hanfu', hair: 'cloud', colors: ['#b5533c', '#4f8a78'], arms: ['bow', 'bow'] });
const plaster = (...parts: (Part | string)[]): Art =>
  mix(190, 230, path('M8 14L90 2L184 12L188 130L178 226L70 220L4 226Z', '#d9b98c'), ...parts);
export const mural = plaster([faded(lady, 0.8), 95, 112, 150]);
/**
 * The same lady as in mural, moved left from 95 to 72 to make room for the stick and the phone.
 */
export const selfie = plaster(
  [faded(lady.as({ mood: 'wink', arms: ['thumb', 'reach'] }), 0.8), 72, 112, 150],
  line('M128 146L160 70', C.ink, 6),
  [e('mobile-phone'), 156, 50, 68, -18],
);
/**
 * Kept as a bare string so that it can go into two drawings of different widths. The priced one is
 * wider for its tag, and prefab.ts gives it 190 instead of 110, which leaves the two swords almost
 * equally large.
 */
const blade =
  path('M60 0L76 30V170H44V30Z', BRONZE) +
  line('M60 30V170M26 174H94M60 180V226', PATINA, 10) +
  rect(20, 224, 80, 16, C.walnut, 4);
export const sword = art(120, 240, blade);
export const pricedSword = mix(
  200,
  240,
  blade +
    line('M66 176L104 130', C.white, 4) +
    move(rect(0, 0, 140, 124, C.yellow, 8) + letters('9块9\n包邮', 70, 62, 52, C.red), 56, 50, 1, 6),
);
/**
 * The bars of the label are unevenly spaced through i % 3: they start at 32, 43, 54 and then 59.
 */
export const parcel = mix(
  190,
  150,
  rect(0, 10, 190, 140, '#d9a566', 6) +
    rect(78, 10, 34, 140, '#f0cf95') +
    rect(16, 50, 158, 84, C.white, 4) +
    letters('墓主 收', 95, 76, 38) +
    line(
      many(14, (i) => `M${32 + i * 9 + (i % 3) * 2} 104v20`),
      C.ink,
      4,
    ),
);
/**
 * The man lies between the dark back and the front, which is drawn after him and hides his lower
 * side.
 */
export const sleeper = mix(
  520,
  290,
  rect(20, 120, 480, 60, '#2b1b1e', 8),
  [lying(doll('uncle', { wear: 'striped', hat: 'beanie', on: ['stubble'], mood: 'asleep' })), 260, 116, 470],
  rect(0, 160, 520, 112, '#33222a', 12) +
    path('M0 170V70q14 -16 30 0V170ZM490 170V100q16 -14 30 0V170Z', '#33222a') +
    rect(14, 174, 492, 84, '#96302a', 8) +
    line(
      many(5, (i) => `M${50 + i * 92} 232q0 -40 34 -34q26 10 8 28q-16 6 -16 -8`),
      C.amber,
      6,
    ) +
    rect(40, 272, 60, 18, '#33222a') +
    rect(420, 272, 60, 18, '#33222a'),
);
export const bell = art(
  110,
  170,
  line('M55 0V40', PATINA, 12) +
    path('M26 36H84L104 166Q55 136 6 166Z', BRONZE) +
    many(9, (i) => oval(36 + (i % 3) * 19, 60 + Math.floor(i / 3) * 24, 5, 5, PATINA)),
);
/**
 * Turns the horse to pottery by the red part of each colour: below 140 becomes dark brown,
 * anything else clay. A colour such as #5d382e has 93 and goes dark.
 */
export const horse = repaint(e('horse'), (color) => (Number.parseInt(color.slice(1, 3), 16) < 140 ? '#8f4d36' : CLAY));
export const cover = photo(
  '#f6e2c4',
  rect(0, 170, 300, 90, STRATA[1]!) + rect(40, 170, 80, 90, HOLLOW),
  [tripod, 80, 200, 70],
  [reporter, 190, 105, 110],
);

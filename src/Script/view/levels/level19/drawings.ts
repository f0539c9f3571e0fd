/*
 * Draws what the sound-effects level shows: the director, the eight props, the two card faces, the
 * lit sign, the dubbing room and the cover. The prefab passes these to tapLevel, and the props go
 * to the answer page as well. The room's backdrop reaches 125 beyond each side of its 750 by 1624
 * frame and 63 beyond the top and bottom.
 */
import {
  art,
  C,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  neon,
  oval,
  path,
  photo,
  rect,
  table,
} from '#art/kit/index.ts';
import { TAP_CARD } from '#script/view/kinds/DrawLines/prefab.ts';

export const director = doll('man', {
  hat: 'headphones',
  on: ['beard'],
  wear: 'jacket',
  arms: ['hip', 'show'],
  holds: { right: 'megaphone' },
});
const tin = art(
  64,
  64,
  path('M6 12q13-10 26 0t26 0V54q-13 10-26 0t-26 0z', '#9fb0c4') + line('M19 9V48M32 13V53M45 18V57', C.white, 3),
);
/**
 * Six beans in a pyramid of one, two and three: the first array gives each x and the second each
 * y, so bean 3 lies at 10, 51. Both arrays need an entry for each of the six indexes, which the
 * exclamation marks promise to the type checker.
 */
const soya = art(
  64,
  64,
  many(6, (i) => oval([32, 21, 43, 10, 32, 54][i]!, [13, 32, 32, 51, 51, 51][i]!, 10, 10, i % 2 ? C.amber : '#e8a93a')),
);
/**
 * Matched to the pairs in data.ts by position: the tin sheet is first because 抖铁皮 is, and the soya
 * beans are last with 摇黄豆. Reordering one list without the other puts the wrong prop beside a
 * sound.
 */
export const pictures = [
  tin,
  e('cooking'),
  e('cucumber'),
  e('coconut'),
  e('candy'),
  e('raised-back-of-hand-light'),
  e('cut-of-meat'),
  soya,
];

/**
 * The card faces take their size from the kind's own TAP_CARD. The film's fourteen holes do not:
 * they run from x 7 to 277 at a fixed step of 20, so a different card width needs a different
 * count.
 */
const [w, h] = TAP_CARD;
/** A piece of film, and a drawer of the props chest. */
export const cards = [
  art(
    w,
    h,
    rect(0, 0, w, h, '#17121f', 6) +
      rect(6, 14, w - 12, h - 28, '#fff4d6', 5) +
      many(14, (i) => rect(i * 20 + 7, 4, 10, 6, C.white, 2) + rect(i * 20 + 7, h - 10, 10, 6, C.white, 2)),
  ),
  art(w, h, rect(0, 0, w, h, C.jade, 10) + rect(5, 4, w - 10, h - 8, '#eafaf1', 7)),
] as const;

export const recording = neon('录音中', C.red);
/** The dubbing room: foam on the walls, a microphone on its arm, and lunch on the table. */
export const studio = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#7a2f45'),
  many(112, (i) => {
    // Eight columns of 125 by 100 panels, starting left of and above the frame. Panel 10 is column
    // 2, row 1, and so begins at 125, 0.
    const [x, y] = [(i % 8) * 125 - 125, Math.floor(i / 8) * 100 - 100];
    // Column plus row decides the ribs: odd gives four lying ones, even gives five upright ones.
    // Testing i alone would make stripes, because a row holds an even number of panels. Panel 10
    // adds up to 3, so its ribs lie flat, the first at y 20.
    const ribs =
      ((i % 8) + Math.floor(i / 8)) % 2
        ? many(4, (k) => `M${x + 18} ${y + 20 + k * 20}h89`)
        : many(5, (k) => `M${x + 22 + k * 20} ${y + 16}v68`);
    return rect(x + 4, y + 4, 117, 92, dark(0.18), 8) + line(ribs, dark(0.18), 7);
  }),
  path('M340 400H410L560 1300H190z', light(0.1)),
  line('M875 400H375V450', C.silver, 8),
  [e('studio-microphone'), 375, 484, 84, 180],
  rect(-125, 1270, 1000, 417, '#4a3550'),
  line(
    many(5, (i) => `M-125 ${1330 + i * 70}H875`),
    dark(0.15),
    4,
  ),
  oval(480, 1578, 240, 18, dark(0.2)),
  [table(C.oak, 460, 130), 480, 1516],
  [e('clapper-board'), 320, 1412, 100, -8],
  [e('leafy-green'), 440, 1424, 84, 40],
  [e('pot-of-food'), 550, 1416, 96],
  [e('salt'), 650, 1426, 66],
);

export const cover = photo(
  '#7a2f45',
  path('M130 18H180L270 250H40z', light(0.14)),
  [director, 104, 186, 170],
  [e('clapper-board'), 224, 176, 96, 10],
  [e('studio-microphone'), 220, 62, 76, 180],
);

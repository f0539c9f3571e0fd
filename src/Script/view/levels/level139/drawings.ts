/*
 * Draws the scene of the snowman case, its suspects and exhibits, two comparison cards and the
 * cover. The clues are built from shared helpers: the track in the snow and those on the cards use
 * the same shoe and dots, and the berries in the puddle are the ones on the flask. A change to
 * such a helper therefore alters the evidence and the picture it is compared with at once.
 */
import {
  type Art,
  bench,
  C,
  dark,
  doll,
  emoji as e,
  letters,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  pine,
  rect,
  stand,
  table,
} from '#art/kit/index.ts';
import { cordon, scene, shadow } from '#script/view/kinds/CaseFile/drawings.ts';

/**
 * Also colours the small round mark in the middle of the snowman's face.
 */
const PRINT = '#7f9cc9';
/**
 * Drawn around its own origin first, so that the turn spins the berry in place before it is moved
 * to x, y.
 */
const goji = (x: number, y: number, turn: number): string => move(oval(0, 0, 8, 4.5, C.red), x, y, 1, turn);
/** So many steps in a row, each drawn pointing up, on its left or right. */
const track = (x: number, y: number, turn: number, steps: number, step: (side: number) => string): string =>
  move(
    many(steps, (i) => move(step(i % 2 ? 1 : -1), 0, -i * 36)),
    x,
    y,
    1,
    turn,
  );
/**
 * A side of -1 or 1 shifts the sole 13 to the left or right of the line of walking; track
 * alternates the two, starting on the left.
 */
const shoe = (side: number): string =>
  rect(side * 13 - 10, -20, 20, 42, PRINT, 9) +
  line(
    many(4, (i) => `M${side * 13 - 6} ${i * 8 - 11}h12`),
    light(0.7),
    2,
  );
/**
 * The side comes from the caller and not from the step, so the dots do not alternate. A track
 * given dot(1) alone has them all on its right, and one given both has a dot on each side of every
 * step.
 */
const dot = (side: number): string => oval(side * 40, 0, 5.5, 5.5, C.navy);
const heel = (side: number): string => path(`M${side * 9} -14l7 18h-14z`, PRINT) + oval(side * 9, 14, 2.5, 2.5, PRINT);

/**
 * Parts are painted from back to front, and many positions are repeated in the exhibits of
 * prefab.ts: the three shadows lie where the rabbit, dog and goat are placed, and the bench and
 * table stand under the flask, dryer and hotpot. Move them together. The third window is left out
 * because the door covers x 320 to 430. The snowflakes are scattered by multiplication and
 * remainder, so they fall in the same spots on each drawing: flake 4 is at x 788 % 750 = 38.
 */
export const place = scene(
  rect(0, 0, 750, 1040, '#d3e3f5'),
  // The foot of the block of flats.
  rect(0, 0, 750, 150, '#d9897a') +
    many(5, (i) =>
      i === 2
        ? ''
        : rect(34 + i * 150, 20, 84, 74, C.white, 6) +
          rect(40 + i * 150, 26, 72, 62, i % 2 ? C.butter : '#9fd3f7') +
          rect(74 + i * 150, 26, 4, 62, C.white) +
          rect(28 + i * 150, 88, 96, 14, C.white, 7),
    ),
  rect(320, 50, 110, 100, C.navy, 6) +
    rect(373, 50, 4, 100, dark(0.5)) +
    rect(300, 10, 150, 40, C.wine, 8) +
    letters('幸福小区', 375, 31, 26, C.white),
  many(13, (i) => oval(i * 62, 158, 50, 22 + (i % 3) * 5, C.white)),
  oval(375, 560, 290, 230, '#e6f0fb') + oval(60, 1040, 240, 80, '#c3d6ef') + oval(700, 1050, 220, 70, '#c3d6ef'),
  stand(pine('#3f8f78'), 34, 270, 110),
  stand(pine('#3f8f78'), 722, 270, 110),
  path('M34 100l20 40h-40zM722 100l20 40h-40z', C.white),
  // The swept path, on which no prints show.
  path('M0 850Q375 800 750 850V1000Q375 950 0 1000z', '#b9c2d6') +
    line(
      many(12, (i) => `M${30 + i * 63} ${850 - Math.sin((i / 11) * Math.PI) * 22}v140`),
      light(0.3),
      3,
    ),
  track(375, 800, 0, 6, (side) => shoe(side) + dot(-1) + dot(1)),
  shadow(170, 318, 70) + shadow(385, 312, 70) + shadow(590, 318, 66),
  stand(bench(), 112, 600, 200),
  rect(26, 476, 172, 14, C.white, 7),
  stand(table(C.steel, 300, 150), 640, 590, 170),
  // The tape keeps the onlookers off the track.
  ...[110, 640].flatMap((x): (Part | string)[] => [
    [cordon(200), x, 652, 180],
    rect(x - 94, 630, 9, 66, C.red, 4) + rect(x + 85, 630, 9, 66, C.red, 4),
  ]),
  many(34, (i) => oval((i * 197) % 750, 160 + ((i * 131) % 640), 3, 3, '#cbdcf3')),
);

/**
 * The blue patch is painted over the white body but under the face and scarf, so the melted side
 * keeps its features. Four berries lie in the puddle and the fifth is still on the body.
 */
export const snowman = mix(
  220,
  270,
  oval(110, 240, 106, 28, '#9fd3f7'),
  line('M50 140L8 104M24 118l-2-22M170 140l40 34', C.walnut, 6),
  oval(110, 170, 76, 70, '#c3d6ef') + oval(107, 167, 71, 66, C.white),
  oval(110, 74, 54, 50, '#c3d6ef') + oval(108, 72, 50, 47, C.white),
  path('M84 150q30-20 54 4q10 30-6 50l6 36h-44l2-38q-22-22-12-52', '#7fb2de'),
  line('M78 58l16 16m0-16l-16 16M124 58l16 16m0-16l-16 16M96 102q14-10 28 0', C.ink, 5),
  oval(109, 83, 6, 6, PRINT),
  line('M68 116q42 20 84 0M140 124l8 28', C.red, 13),
  path('M76 34L86 0h48l10 34z', C.blue),
  goji(60, 244, 20) + goji(100, 254, -20) + goji(150, 248, 40) + goji(176, 236, 0) + goji(112, 196, 70),
);

/**
 * Runs from y 290 to 428 with a disc just above the tip, which makes it fit figures standing about
 * that deep in their frame.
 */
const pole = (x: number, color: string): string => line(`M${x} 290V428`, color, 8) + oval(x, 418, 13, 4, C.ink);
/**
 * One stick, on the right of the picture, which is why his card has dots on that side only.
 */
export const grandpa = mix(
  300,
  432,
  [doll('grandpa', { wear: 'padded', hat: 'beanie', arms: ['behind', 'give'], mood: 'cold' }), 150, 216],
  line('M262 428V310q0-22-22-18', C.walnut, 10),
);
/**
 * Two poles, one at each edge, match the dots on both sides of the track in the scene. They are
 * painted before the doll, so her hands lie over them.
 */
export const walker = mix(300, 446, pole(34, C.violet) + pole(266, C.violet), [
  doll('aunt', { wear: 'tracksuit', colors: [C.rose], hat: 'headband', arms: ['give', 'give'], mood: 'happy' }),
  150,
  223,
]);
export const skier = mix(300, 400, line('M40 372q6 18 30 16H270M24 362q6 18 30 16H250', C.orange, 11), [
  doll('boy', { wear: 'padded', colors: [C.blue], hat: 'beanie', arms: ['fist', 'fist'], mood: 'cry' }),
  150,
  196,
]);
/**
 * The two pieces over the boots are one drawing moved to x 126 and 174; shifting the doll means
 * shifting these as well.
 */
export const lady = mix(
  300,
  470,
  [
    doll('woman', { wear: 'coat', hair: 'wavy', arms: ['hip', 'show'], holds: { right: 'phone' }, mood: 'bored' }),
    150,
    222,
  ],
  // Over her boots.
  many(2, (i) =>
    move(rect(-22, -42, 44, 18, C.ink) + path('M-18-26Q0-14 18-26L13 12H4v14h-8V12h-9z', C.red), i ? 174 : 126, 432),
  ),
);
/** Somebody beside the track that he leaves. */
const withTrack = (who: Art, step: (side: number) => string): Art =>
  mix(
    240,
    240,
    [who, 80, 120, 150],
    rect(150, 10, 88, 220, C.white, 16),
    move(track(0, 0, 0, 6, step), 194, 206, 0.95),
  );
/**
 * Differs from the track in the scene by the missing left dot alone, so the comparison turns on
 * the number of sticks and not on the shoes.
 */
export const grandpaCard = withTrack(grandpa, (side) => shoe(side) + dot(1));
/**
 * The six steps use heel in place of shoe and have no dots, so this track differs from the scene's
 * in shape.
 */
export const ladyCard = withTrack(lady, heel);

/**
 * The bars come after the rabbit and the lock after the bars, which puts the animal inside the
 * cage. Seven bars 23 apart run from x 6 to 144, the ends of the two rails.
 */
export const rabbit = mix(
  150,
  130,
  rect(4, 10, 142, 116, '#f3e6cf', 10),
  [e('rabbit'), 72, 76, 100],
  line(`${many(7, (i) => `M${6 + i * 23} 12v112`)}M6 12H144M6 124H144`, C.steel, 4),
  [e('locked'), 124, 84, 48],
);
/**
 * The orange stains and green stalks lie over the mouth, at the left of the emoji; they are the
 * evidence named in the last reason of prefab.ts.
 */
export const goat = mix(
  150,
  140,
  [e('goat'), 80, 70, 140],
  oval(24, 56, 15, 11, C.orange) + oval(30, 76, 4, 4, C.orange) + oval(18, 88, 3, 3, C.orange),
  line('M18 60L4 72M18 60L2 58', C.green, 5),
);
export const dog = mix(150, 140, [e('dog'), 80, 70, 136], [e('bone'), 26, 66, 54, 30]);
/**
 * The berry by the lid comes from the same helper as those in the puddle, which links this flask
 * to the snowman.
 */
export const flask = mix(
  110,
  160,
  rect(14, 30, 62, 128, C.jade, 14) +
    rect(22, 14, 46, 22, C.silver, 4) +
    oval(45, 14, 23, 7, C.ink) +
    rect(22, 46, 8, 96, light(0.35), 4) +
    letters('养\n生', 50, 96, 28, C.white, { gap: 0.12 }) +
    rect(78, 128, 32, 30, C.silver, 6),
  goji(62, 20, 40),
);
/**
 * Red broth with peppers is the contrast to the flask: the second reason in prefab.ts rules it out
 * because the puddle holds no red oil.
 */
export const hotpot = mix(
  160,
  120,
  line('M6 56H154', C.walnut, 12),
  path('M16 50h128q0 66-64 66t-64-66', C.oak),
  oval(80, 50, 66, 26, C.amber) +
    oval(80, 50, 58, 20, '#d92b1c') +
    many(5, (i) => oval(40 + i * 20, 46 + (i % 2) * 12, 6, 3, C.yellow)),
  [e('hot-pepper'), 60, 40, 40, 30],
  [e('hot-pepper'), 104, 42, 40, 80],
);
/**
 * Cord and handle are painted before the barrel, which covers the place where the handle joins it.
 */
export const dryer = mix(
  140,
  130,
  line('M84 104q10 30 36 10', C.ink, 4) + rect(114, 100, 18, 16, C.ink, 3) + line('M120 100v-8M127 100v-8', C.steel, 3),
  line('M92 50L82 102', C.violet, 24),
  path('M8 24L90 10v60L8 54z', C.violet) +
    oval(92, 40, 32, 31, C.violet) +
    oval(94, 40, 17, 17, C.lilac) +
    rect(2, 20, 14, 38, C.navy, 4),
);

/**
 * The tape comes last and slightly tilted, so it crosses in front of both the snowman and the
 * skier.
 */
export const cover = photo(
  '#9fd3f7',
  oval(150, 250, 180, 70, C.white),
  stand(pine('#3f8f78'), 56, 200, 80),
  [e('snowman'), 140, 136, 170],
  [skier, 240, 176, 100],
  [cordon(300), 150, 218, 300, -6],
);

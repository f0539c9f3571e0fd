/*
 * Draws the inn case: a courtyard at night, four suspects, a dead rooster, and a shadow on a paper
 * window. The shadow is made from the clerk's own figure with a cooking pot on its head, so it
 * follows him when his look changes. The other clues rest on likenesses between separate drawings:
 * the pot's ears and the hat's wings, the syrup on the wound and on the haws. Changing one side of
 * such a pair alone spoils the puzzle.
 */
import {
  C,
  dark,
  doll,
  emoji as e,
  glow,
  jar,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  plaque,
  put,
  rect,
  silhouette,
  stand,
  table,
} from '#art/kit/index.ts';
import { scene, shadow } from '#script/view/kinds/CaseFile/drawings.ts';

const pipe = mix(
  60,
  170,
  line('M14 164L36 40', C.walnut, 9) +
    path('M24 22h32q0 26-16 26t-16-26', C.amber) +
    line('M40 14q-10-6 0-12', C.lilac, 5) +
    oval(40, 112, 11, 15, C.wine) +
    line('M26 90l14 10', C.wine, 3),
);
/**
 * Three suspects share the pipe, so it does not settle the case by itself. Read as fractions of
 * the 60 by 170 drawing, 0.26 and 0.9 give about (16, 153), a point low on the stem where a hand
 * would hold it. `satisfies` checks the shape against doll's second parameter and still keeps the
 * literal types for spreading.
 */
const smoker = { arms: ['hip', 'give'], holds: { right: [pipe, 56, 0, 0.26, 0.9] } } satisfies Parameters<
  typeof doll
>[1];
export const magistrate = doll('uncle', {
  ...smoker,
  wear: 'official',
  build: 'huge',
  hair: 'topknot',
  on: ['curled'],
  mood: 'furious',
});
/**
 * As slim as the clerk, but holding a book instead of a pipe. Only the clerk is both slim and a
 * smoker, and that is what the shadow shows; giving this one a pipe would leave two answers.
 */
export const scholar = doll('man', {
  wear: 'robe',
  build: 'slim',
  hat: 'scholar',
  arms: ['mouth', 'show'],
  holds: { right: 'book' },
  mood: 'sleepy',
});
export const clerk = doll('man', {
  ...smoker,
  wear: 'robe',
  colors: [C.jade],
  build: 'slim',
  hair: 'crew',
  on: ['wisps'],
  mood: 'happy',
});
export const escort = doll('man', {
  ...smoker,
  wear: 'tang',
  colors: [C.navy],
  build: 'round',
  hat: 'headband',
  on: ['beard', 'scar'],
  mood: 'angry',
});

/**
 * A ring with no fill. The hole has to stay open, because it is what tells a pot's ear from the
 * solid wing of a hat once both are black shapes.
 */
const ear = (x: number): string => oval(x, 72, 28, 17, 'none', { stroke: '#b8672c', 'stroke-width': 9 });
export const pot = mix(
  260,
  104,
  ear(34) + ear(226),
  path('M58 94V50q0-44 72-44t72 44v44z', '#d3883e') +
    rect(52, 86, 156, 14, '#b8672c', 7) +
    line('M80 56q0-28 36-32', light(0.5), 8),
);
/**
 * The wings sit at 36 and 224, nearly where the pot has its ears at 34 and 226, so the outlines
 * are easily confused. The wings are filled and the ears are not.
 */
export const gauzeHat = mix(
  260,
  110,
  oval(36, 76, 34, 18, C.ink) + oval(224, 76, 34, 18, C.ink) + rect(50, 70, 160, 12, C.ink),
  rect(92, 2, 76, 70, C.ink, 30) + path('M66 106V76q0-34 64-34t64 34v30z', '#5a4650') + oval(130, 86, 11, 11, C.jade),
);
export const strawHat = mix(
  220,
  100,
  path('M110 4L216 80q-106 34-212 0z', C.butter) +
    line('M110 6L50 88M110 6V94M110 6l60 82M60 42q50 16 100 0', C.oak, 3),
);

/**
 * The clerk's hair is taken off for the shadow, leaving just the pot to shape the top of the head.
 */
const culprit = mix(300, 440, [clerk.as({ hair: 'bald' }), 150, 212], [pot, 150, 92, 270]);
/**
 * The silhouette comes after the glow and the window bars, so it lies dark on top of both. At this
 * size the openings in the pot's ears must still be seen.
 */
export const paperPane = mix(
  280,
  280,
  rect(0, 0, 280, 280, C.walnut, 8) +
    rect(12, 12, 256, 256, '#ffe9a8') +
    glow(140, 150, 126, C.white, 0.8) +
    line('M34 12V268M246 12V268M12 34H268M12 246H268', C.oak, 3),
  [silhouette(culprit, '#4a3550'), 136, 142, 170],
);
/**
 * The bird lies on its back with its feet in the air and a cross for an eye. The wound is small
 * and round with an amber trickle, which points to a thin sticky stick and not to a blade. The
 * four ants climb towards it: x grows by 27 a step while y goes 142, 140, 134, 124, and each is
 * turned 16 degrees further than the last.
 */
export const rooster = mix(
  200,
  150,
  oval(100, 126, 92, 20, '#e0b95c'),
  line('M150 96q40-50 44-6M150 100q30-70 8-70M150 104q44-14 42 18', C.jade, 13),
  line('M102 70V22m0 0l-12-12m12 12V6m0 16l12-12M130 72l6-46m0 0l-10-13m10 13l4-16m-4 16l14-8', C.amber, 6),
  oval(114, 96, 52, 34, C.paper) + oval(124, 104, 30, 17, C.butter) + line('M76 104L50 106', C.paper, 28),
  many(3, (i) => oval(14 + i * 2, 92 + i * 14, 12, 8, C.red)) +
    oval(42, 104, 25, 24, C.paper) +
    path('M34 84l8-22l10 22z', C.amber) +
    oval(58, 80, 7, 9, C.red),
  line('M33 97l14 14m0-14l-14 14', C.ink, 4),
  path('M82 82q8 36 16 0z', C.amber) + oval(90, 82, 7, 7, C.wine),
  many(4, (i) => put(silhouette(e('ant'), C.ink), 14 + i * 27, 142 - i * i * 2, 22, -i * 16, true)),
);
export const brush = mix(
  150,
  100,
  oval(28, 84, 26, 11, C.ink),
  line('M50 68L142 12', C.oak, 10) + path('M56 56q-34 8-38 30q28 2 46-16z', C.ink),
);
/**
 * Two haws are left on the lower part of the stick and the upper end is bare. The drop and the
 * puddle use the same amber as the rooster's wound, and that shared colour is the link between
 * them.
 */
export const haws = mix(
  150,
  100,
  oval(96, 84, 44, 10, C.amber),
  line('M6 90L144 14', C.butter, 6),
  many(2, (i) => oval(42 + i * 30, 68 - i * 17, 18, 18, C.red) + oval(37 + i * 30, 61 - i * 17, 6, 4, light(0.7))),
  path('M118 28q10 26 0 30q-10-4 0-30', C.amber),
);
export const sabre = mix(
  170,
  100,
  path('M50 62L140 6q34 20 24 46L62 82z', '#e4eaf4') +
    line('M66 70l88-26', C.steel, 3) +
    line('M50 56l12 32', C.amber, 9) +
    line('M52 74L12 90', C.wine, 12),
);

/**
 * The tiles are 10 taller than the band behind them, so their round ends hang below its edge.
 */
const roof = (y: number): string =>
  path(`M0 ${y}H750v56H0z`, '#39406b') + many(26, (i) => rect(i * 30 - 6, y, 20, 66, '#4d568a', 10));
/**
 * Furniture is set to fit the prefab's exhibits: shelves at y 300 and 410 for the hats and the
 * pot, a table at 120 for the brush, a rack around 650 for the sabre. The inner posts leave 232 to
 * 518 free, and the window, 276 wide at 375, fills 237 to 513. The paving joints come in four rows
 * of five, each as tall as the gap to the next line and shifted by 80 in odd rows. For i = 7 that
 * is column 2 of row 1: x 430, from y 550 down 80 to 630.
 */
export const place = scene(
  rect(0, 0, 750, 200, '#27244f') + many(16, (i) => oval((i * 173) % 750, 8 + ((i * 37) % 56), 2, 2, C.butter)),
  [e('crescent-moon'), 670, 40, 64],
  rect(0, 110, 750, 380, '#8d7a94') +
    rect(0, 420, 750, 70, '#5f5678') +
    many(4, (i) => rect([0, 206, 518, 724][i] ?? 0, 120, 26, 370, '#7a2f3b')),
  roof(72),
  glow(375, 300, 260, '#ffd98a', 0.5),
  [plaque('悦来客栈'), 375, 112, 230],
  glow(110, 190, 90) + glow(640, 190, 90),
  [e('red-paper-lantern'), 116, 180, 90],
  [e('red-paper-lantern'), 634, 180, 90],
  rect(30, 300, 172, 10, C.walnut) + rect(548, 300, 172, 10, C.walnut) + rect(548, 410, 172, 10, C.walnut),
  stand(jar(), 70, 496, 96),
  stand(jar(), 156, 496, 76),
  rect(0, 490, 750, 550, '#6f6a94') + path('M236 490H514L680 1040H70z', 'rgba(255,217,138,0.22)'),
  line(
    'M0 550H750M0 630H750M0 730H750M0 860H750' +
      many(
        20,
        (i) =>
          `M${(i % 5) * 160 + (Math.floor(i / 5) % 2) * 80 + 30} ${[490, 550, 630, 730][Math.floor(i / 5)]}v${[60, 80, 100, 130][Math.floor(i / 5)]}`,
      ),
    dark(0.16),
    3,
  ),
  many(5, (i) => put(e('feather', { '#00a6ed': C.white }), 250 + ((i * 97) % 260), 520 + ((i * 53) % 170), 30, i * 70)),
  // The scholar's desk, and the rack of the escort's sabre.
  shadow(120, 686, 96) + shadow(650, 640, 80),
  stand(table(C.walnut, 300, 140), 120, 688, 190),
  path('M52 592h132l10 18H42z', C.paper),
  line('M606 574V636M690 540V636M584 636H716M606 612H690', C.walnut, 10),
  shadow(100, 992, 76) + shadow(290, 992, 54) + shadow(460, 992, 54) + shadow(640, 992, 70),
);

/**
 * Uses the plain rooster emoji, alive and singing, so the cover shows nothing of the case's clues.
 */
export const cover = photo(
  '#27244f',
  [e('crescent-moon'), 240, 60, 60],
  rect(18, 196, 264, 50, '#39406b') + many(9, (i) => rect(18 + i * 30, 196, 20, 50, '#4d568a', 10)),
  [e('rooster'), 150, 134, 140],
  [e('red-paper-lantern'), 52, 66, 60],
  [e('musical-notes'), 66, 130, 44],
);

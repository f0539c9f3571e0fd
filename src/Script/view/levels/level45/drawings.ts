/*
 * Draws the flower stall and its plants, mostly in pairs: a plain plant and a twin that hides an
 * animal. Twins share blooms, leaves and pot colour, so that only the animal tells them apart; the
 * tiger and the pig have a face where the pot would be. Plants are composed on a canvas of 200 by
 * 300, from a few shared parts that are painted in the order given. A change to a shared part
 * therefore alters both twins.
 */
import {
  type Art,
  art,
  C,
  dark,
  doll,
  emoji as e,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  rect,
  repaint,
} from '#art/kit/index.ts';
import { tinted } from '#script/view/kinds/FindPicture/parts/drawings.ts';

/**
 * FUCHSIA also colours the awning; LEAF and DEEP alternate in the leaves so that neighbours stand
 * apart.
 */
const [FUCHSIA, LEAF, DEEP] = ['#e6379a', '#62b548', '#2f8446'];
/** The shelves' heights, from the top one down. */
export const [TOP, MIDDLE, LOW, GROUND] = [330, -50, -440, -850];
/** The stall: an awning, a trellis grown over, and three shelves. */
export const stall = art(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#6c2a5c') +
    line(
      many(22, (i) => `M${i * 150 - 1700} 0l1800 1800M${i * 150} 0l-1800 1800`),
      '#843a70',
      12,
    ) +
    many(170, (i) =>
      move(
        path('M0 0Q30-34 80 0Q30 34 0 0Z', i % 2 ? '#3f6a4e' : '#4d5a54'),
        (i * 337) % 1500,
        100 + ((i * 211) % 1560),
        1,
        i * 67,
      ),
    ) +
    rect(0, 1660, 1500, 140, '#c9a6ac') +
    rect(26, 0, 26, 1740, C.wood) +
    rect(1448, 0, 26, 1740, C.wood) +
    [TOP, MIDDLE, LOW]
      .map((y) => rect(0, 924 - y, 1500, 22, dark(0.3)) + rect(0, 894 - y, 1500, 34, '#e2b27a', 6))
      .join('') +
    many(12, (i) => path(`M${i * 125} 0h125v90a62 44 0 0 1-125 0Z`, i % 2 ? C.paper : FUCHSIA)),
);
const pot = (color: string): string =>
  path('M44 214H156L142 300H58Z', color) + rect(36, 204, 128, 26, color, 8) + rect(44, 228, 112, 8, dark(0.14));
/**
 * The leaf's foot is at its own origin and is moved to (100, 220), behind the pot's rim. Turning
 * it therefore fans the tip out while the foot stays put.
 */
const blade = (turn: number, color: string, scale = 1): string =>
  move(path('M0 0Q-34-90 0-190Q34-90 0 0Z', color), 100, 220, scale, turn);
/**
 * Six leaves at -57.5 to 57.5 degrees, 23 apart; at scale 0.66 each is about 125 long.
 */
const foliage = many(6, (i) => blade((i - 2.5) * 23, i % 2 ? LEAF : DEEP, 0.66));
/**
 * The pot comes last so that its rim, from 204 to 230, covers the feet of stems and leaves.
 */
const potted = (color: string, ...plant: (Part | string)[]): Art => mix(200, 300, ...plant, pot(color));
/**
 * The tips at (100, 70), (44, 110) and (156, 110) are where bunch sets its blooms; move them
 * together.
 */
const stems = line('M100 210V70M96 210L44 110M104 210L156 110', DEEP, 7);
/** Three blooms on stems; the middle one may be something else. */
const bunch = (color: string, bloom: Art, middle: Art = bloom, width = 100): Art =>
  potted(color, stems + foliage, [bloom, 42, 118, 84, -20], [bloom, 158, 118, 84, 20], [middle, 100, 70, width]);
/**
 * Twelve petals, 30 degrees apart, close the circle, and the heart goes on top to cover their
 * inner ends.
 */
const petals = (color: string, heart: string): Art =>
  art(100, 100, many(12, (i) => move(oval(0, -32, 10, 18, color), 50, 50, 1, i * 30)) + oval(50, 50, 22, 22, heart));
/**
 * Florets wind inward by 2.4 radians a step, close to the golden angle, so they don't line up in
 * rows. The radius falls from 36 to 4.5, and the outermost floret, 14 in radius, just touches the
 * edge of the canvas.
 */
const ball = (color: string): Art =>
  art(
    100,
    100,
    many(22, (i) =>
      oval(50 + Math.cos(i * 2.4) * (36 - i * 1.5), 50 + Math.sin(i * 2.4) * (36 - i * 1.5), 14, 14, color, {
        stroke: dark(0.12),
        'stroke-width': 2,
      }),
    ),
  );
const trumpet = art(
  100,
  100,
  oval(50, 50, 46, 46, C.violet) +
    line('M50 50V12M50 50L86 38M50 50L72 82M50 50L28 82M50 50L14 38', C.lilac, 6) +
    oval(50, 50, 15, 15, C.white),
);
const calla = art(
  100,
  100,
  path('M50 100Q0 50 30 20Q56 6 80 0Q100 60 50 100Z', C.white) + line('M50 76L54 34', C.yellow, 9),
);
/**
 * The lobes form an arch: their heights run 44, 37, 30, 37, 44.
 */
const comb = art(
  100,
  100,
  path('M50 100L14 44H86Z', C.wine) + many(5, (i) => oval(18 + i * 16, 30 + Math.abs(i - 2) * 7, 14, 20, C.red)),
);
const cup = art(100, 100, path('M20 14L38 34L50 6L62 34L80 14Q96 92 50 92T20 14Z', '#ffc2df'));
/**
 * Florets step down the stalk, swinging left and right by up to 15.4, and every third one is
 * violet.
 */
const spike = art(
  100,
  100,
  many(12, (i) => oval(50 + (i % 2 ? 1 : -1) * i * 1.4, 8 + i * 7.5, 11, 8, i % 3 ? C.lilac : C.violet)),
);
/**
 * Takes path data, not a finished drawing; the thick stroke serves as a grass ear and as the dog's
 * tail.
 */
const plume = (d: string): string => line(d, '#d9b56a', 22);
const daisy = petals(C.yellow, C.walnut);

export const pinks = bunch(C.paper, petals(FUCHSIA, C.yellow));
export const hibiscus = bunch(C.jade, e('hibiscus'));
export const sage = bunch(C.oak, spike);
/**
 * The pink tail lies under the foliage and the face on top of it, so the tail looks like one more
 * stem.
 */
export const rat = potted(
  C.oak,
  stems + line('M100 190Q150 120 110 60Q90 30 110 10', C.pink, 8),
  [spike, 42, 100, 90, -20],
  [spike, 160, 100, 90, 20],
  foliage,
  [tinted(e('mouse-face'), C.violet, 0.3), 96, 170, 110],
);
export const glories = bunch(C.sky, trumpet);
export const ox = potted(
  C.sky,
  stems + foliage,
  [tinted(e('cow-face'), C.violet, 0.45), 100, 110, 136],
  [trumpet, 30, 150, 70],
  [trumpet, 170, 146, 70],
  [trumpet, 100, 40, 56],
  line('M100 160q-20 30 0 50', LEAF, 7),
);
/**
 * Each leaf and its stripes get the same place, scale and turn; if one changes without the other,
 * the stripes slide off the leaf.
 */
const swords = (color: string, stripe: string): string =>
  many(
    5,
    (i) =>
      blade((i - 2) * 14, color, 1.1) +
      move(line('M-10-60h20M-13-90h26M-10-120h20M-5-150h10', stripe, 7), 100, 220, 1.1, (i - 2) * 14),
  );
export const snakePlant = potted(C.orange, swords(LEAF, DEEP));
/**
 * Made with mix and not potted, because the face takes the pot's place. The orange leaf at 7
 * degrees stands between the green ones at 0 and 14.
 */
export const tiger = mix(
  200,
  300,
  swords(LEAF, DEEP) +
    blade(7, C.orange, 1.1) +
    move(line('M-10-60h20M-13-90h26M-10-120h20M-5-150h10', C.ink, 7), 100, 220, 1.1, 7),
  [e('tiger-face'), 100, 240, 146],
);
export const cyclamen = bunch(C.rose, cup);
export const rabbit = potted(
  C.rose,
  stems,
  [tinted(e('rabbit-face'), '#ffb0d6', 0.55), 100, 110, 150],
  [cup, 32, 126, 76, -20],
  [cup, 168, 126, 76, 20],
  many(6, (i) => blade((i - 2.5) * 28, i % 2 ? LEAF : DEEP, 0.4)),
);
/**
 * The middle leaf is the largest at 0.9, and each step outward takes off 0.08, down to 0.66.
 */
const agaveLeaves = many(7, (i) => blade((i - 3) * 17, i % 2 ? '#19c070' : DEEP, 0.9 - Math.abs(i - 3) * 0.08));
export const agave = potted(C.lilac, agaveLeaves);
export const dragon = potted(C.lilac, agaveLeaves, [tinted(e('dragon'), DEEP, 0.3), 100, 126, 176]);
export const daisies = bunch(C.blue, daisy);
/**
 * The middle stem is left out, and the snake's body rises in its place. The tongue is painted
 * before the head, which hides its root.
 */
export const snake = potted(
  C.blue,
  line('M96 210L44 110M104 210L156 110', DEEP, 7) + foliage,
  [daisy, 38, 124, 80],
  [daisy, 162, 124, 80],
  line('M100 210Q60 170 104 140T96 70', C.leaf, 22) +
    line('M78 54H44l-12-10m12 10l-12 10', C.red, 5) +
    oval(98, 50, 32, 24, C.leaf) +
    oval(92, 42, 9, 9, C.yellow) +
    oval(92, 42, 3, 7, C.ink),
);
export const callas = bunch(C.steel, calla);
/**
 * The repaint reads the red part of each #rrggbb colour: above 100 it turns white like the callas,
 * otherwise brown. So #c1694f (193) becomes white and #292f33 (41) brown.
 */
export const horse = potted(
  C.steel,
  stems,
  [
    repaint(e('horse-face'), (color) => (Number.parseInt(color.slice(1, 3), 16) > 100 ? C.white : '#8a7a52')),
    98,
    76,
    140,
  ],
  foliage,
  [calla, 34, 170, 64, -34],
  [calla, 170, 134, 70, 24],
);
export const hydrangea = bunch(C.amber, ball('#ffb3dd'), ball(C.white), 124);
/**
 * The face sits on the white middle ball, which is drawn wider than the plain plant's, 150 against
 * 124, to make room for the horns.
 */
export const goat = bunch(
  C.amber,
  ball('#ffb3dd'),
  mix(
    120,
    110,
    [ball(C.white), 60, 54, 108],
    oval(60, 64, 22, 28, C.shade) +
      line('M42 36Q14 16 10 46Q14 66 28 52M78 36Q106 16 110 46Q106 66 92 52', C.oak, 10) +
      oval(51, 58, 4, 5, C.ink) +
      oval(69, 58, 4, 5, C.ink) +
      line('M54 74l6 6l6-6M60 80v6', C.ink, 3),
  ),
  150,
);
const sun = petals(C.orange, C.wood);
/**
 * The middle bloom is the same sun; it is passed again only because the width comes after it.
 */
export const marigolds = bunch(C.mint, sun, sun, 140);
export const monkey = bunch(
  C.mint,
  sun,
  mix(100, 100, [sun, 50, 50], [tinted(e('monkey-face'), C.orange, 0.2), 50, 50, 68]),
  150,
);
export const cockscomb = bunch(C.butter, comb);
export const rooster = potted(
  C.butter,
  stems,
  foliage,
  [e('chicken', { '#ffffff': '#e8604c' }), 100, 96, 130],
  path('M62 92L34 104L62 114Z', C.yellow),
  [comb, 28, 154, 64, -30],
  [comb, 172, 130, 70, 20],
);
/**
 * The left and middle ears, shared by both twins. Each twin adds its own third plume: an ear on
 * the right stem's tip for the plain plant, a tail rising from the pot for the dog.
 */
const grass =
  line('M96 210Q80 130 50 90M100 210V80M104 210Q120 130 150 90', LEAF, 5) +
  plume('M50 90Q36 60 18 60') +
  plume('M100 80Q98 40 84 22');
export const foxtail = potted(C.wood, grass + plume('M150 90Q164 60 182 60') + foliage);
export const dog = potted(C.wood, grass + plume('M140 200Q186 150 176 70') + foliage, [e('dog-face'), 92, 170, 116]);
/**
 * The point is the middle of the tube's top edge; the lid sits 12 above it.
 */
const pitcher = (x: number, y: number): string =>
  rect(x - 20, y, 40, 84, C.pink, 20) + oval(x, y + 6, 20, 10, C.wine) + oval(x + 8, y - 12, 18, 8, LEAF);
const pitchers =
  foliage + line('M100 200Q70 30 30 90M100 200Q130 30 170 90', LEAF, 6) + pitcher(28, 100) + pitcher(172, 100);
export const pitcherPlant = potted(C.pink, pitchers);
/**
 * The face stands where the pot would be, as with the tiger.
 */
export const pig = mix(200, 300, pitchers, [e('pig-face'), 100, 240, 146]);
export const florist = doll('aunt', {
  wear: 'apron',
  hat: 'flower',
  arms: ['hip', 'show'],
  holds: { right: 'flowers' },
  mood: 'happy',
});
export const buyer = doll('grandpa', { arms: ['behind', 'show'], holds: { right: 'magnifier' }, mood: 'suspicious' });
export const cover = photo('#6c2a5c', [pinks, 60, 170, 100], [hydrangea, 240, 170, 100], [florist, 150, 160, 150]);

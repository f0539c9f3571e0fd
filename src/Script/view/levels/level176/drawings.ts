/*
 * Draws a hillside of hot pools and the guests who bathe there, some of them in tubs that are
 * really dishes. A guest from animal or person goes into tub, which clips the body at the water,
 * paints the wooden front over it and lays the extras on top; those extras and the water's colour
 * tell a bath from a soup. The crab and the ram need other vessels, so they repeat that layering
 * on a canvas of the same 300 by 330. The imp is shared by the host and the one with the salt.
 */
import {
  type Art,
  art,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  faceOf,
  light,
  line,
  manor,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  pine,
  put,
  rect,
  stand,
  steam,
  word,
} from '#art/kit/index.ts';

const [CEDAR, SPRING, BROTH] = ['#c9844a', '#a9e3e0', '#f3c56b'];

/** A ledge of the hill, with a wall of boulders below its edge. */
const terrace = (y: number, ground: string, bend: number): string =>
  path(`M0 ${y}Q750 ${y + bend} 1500 ${y}V1800H0Z`, '#8d8088') +
  many(14, (i) => oval(i * 116, y + 34 + 2 * bend * (i / 13) * (1 - i / 13), 62, 40, i % 2 ? '#a3969a' : '#b3a7a6')) +
  path(`M0 ${y + 62}Q750 ${y + 62 + bend} 1500 ${y + 62}V1800H0Z`, ground);
/**
 * Twenty boulders at steps of 0.314 radians close the ring. The water is painted over them and is
 * only slightly smaller, so it hides their inner halves.
 */
const pool = (x: number, y: number, rx: number, ry: number): string =>
  many(20, (i) =>
    oval(x + Math.cos(i * 0.314) * rx, y + Math.sin(i * 0.314) * ry, 46, 28, i % 2 ? '#8d8088' : '#aaa0a2'),
  ) + oval(x, y, rx - 14, ry - 8, SPRING);
/**
 * The x is the middle, y the lip and h the drop, so the foam lies at y + h. A drop under 60 would
 * turn a streak upwards.
 */
const fall = (x: number, y: number, h: number): string =>
  rect(x - 40, y, 80, h, SPRING, 20) +
  line(`M${x - 18} ${y + 20}v${h - 50}M${x + 16} ${y + 50}v${h - 60}`, C.white, 7) +
  oval(x, y + h, 70, 18, C.white);
/**
 * Each terrace fills everything below its edge, so they go from top to bottom, and pools and falls
 * come after them. Boulders follow the edge by 2 * bend * t * (1 - t): with a bend of 60 the
 * middle lies 30 lower. The first fall ends at 460 + 250 = 710, inside the second pool, whose
 * water begins near 700; moving a pool means refitting its falls.
 */
export const hill = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#f7c987') + oval(1230, 110, 70, 70, '#fff2cf'),
  path('M0 240L200 70L430 210L900 60L1200 230L1400 120L1500 190V500H0Z', '#dca77c'),
  rect(0, 290, 1500, 300, '#e9d3b4'),
  stand(pine('#557a55'), 70, 330, 190),
  stand(pine('#557a55'), 1430, 330, 200),
  stand(manor('神仙汤', { wall: '#fbe9c8', wood: C.walnut, open: true }), 750, 350, 520),
  terrace(470, '#f0dfc6', 60),
  terrace(890, '#e6cba6', -50),
  terrace(1330, '#dcb98c', 60),
  pool(750, 440, 170, 44),
  pool(770, 770, 220, 76),
  fall(750, 460, 250),
  pool(560, 1200, 240, 84),
  fall(660, 820, 320),
  pool(800, 1660, 240, 96),
  fall(740, 1260, 330),
  many(16, (i) => oval((i * 397) % 1500, 380 + i * 80, 170, 30, light(0.3))),
);

const towel = mix(90, 40, rect(0, 4, 90, 32, C.white, 14) + line('M20 8v24M70 8v24', C.sky, 6));
/**
 * Kept apart from the rest of the tub because the empty pail uses it as well; coordinates are
 * those of the tub.
 */
const staves = (color: string): string =>
  path('M14 200Q150 262 286 200L268 296Q150 340 32 296Z', color) +
  line(
    many(6, (i) => `M${56 + i * 38} 230v76`),
    dark(0.14),
    4,
  ) +
  line('M20 234Q150 288 280 234M30 282Q150 326 270 282', C.walnut, 7);
/** A guest up to the neck in a tub; what else there is floats on the water. */
const tub = (guest: Part, water: string, ...more: (Part | string)[]): Art =>
  mix(
    300,
    330,
    [steam(), 44, 120, 70],
    [steam(), 256, 110, 70],
    oval(150, 198, 138, 46, C.walnut) + oval(150, 200, 124, 36, water),
    clip(rect(0, 0, 300, 208, '#000'), put(...guest)),
    staves(CEDAR),
    ...more,
  );
/**
 * Gives a head a plain body and a towel, as a part ready for tub. Only the shoulders show, since
 * tub cuts everything below 208.
 */
const animal = (head: Art): Part => [
  mix(160, 220, oval(80, 190, 58, 50, C.butter), [head, 80, 100, 156], [towel, 80, 32, 76, -8]),
  150,
  116,
  160,
];
const person = (who: Art): Part => [who, 150, 160, 210];
/**
 * Four places along the sides and front of the water, leaving the middle to the guest. Tub paints
 * them after the staves, so they may overlap the rim.
 */
const afloat = (thing: Art, width = 54): Part[] => [
  [thing, 58, 194, width, -20],
  [thing, 116, 214, width, 14],
  [thing, 192, 214, width, -8],
  [thing, 246, 192, width, 30],
];
const petals = afloat(e('cherry-blossom'), 42);
/**
 * The sine bends the row along the front of the water: the ends lie near 196 and the fifth blob
 * near 214.
 */
const foam = many(9, (i) => oval(44 + i * 26, 196 + Math.sin(i * 0.4) * 18, 22, 15 + (i % 3) * 4, C.white));

/**
 * Pink water and petals belong to a real bath, so coloured water alone does not mark a find.
 */
export const fox = tub(animal(e('fox')), '#ffc9d8', ...petals);
export const tiger = tub(animal(e('tiger-face')), SPRING, foam, [e('soap'), 244, 180, 60]);
export const horse = tub(animal(e('horse-face')), SPRING, [e('sponge'), 232, 196, 60], [e('bubbles'), 60, 176, 66]);
export const rabbit = tub(animal(e('rabbit-face')), SPRING, ...petals);
export const immortal = tub(
  person(doll('grandpa', { wear: 'towel', hat: 'halo', on: ['long'], mood: 'asleep' })),
  SPRING,
  foam,
);

/**
 * Mushrooms at 76 are much wider than the petals at 42, so the soup can be told from a bath.
 */
export const hen = tub(animal(e('chicken')), '#fff0c2', ...afloat(e('brown-mushroom'), 76));
export const bull = tub(animal(e('cow-face')), '#ffb45e', ...afloat(e('tomato'), 62));
export const dragon = tub(animal(e('dragon-face')), '#ffc14d', ...afloat(e('hot-pepper'), 70));
/**
 * The noodles hang from about the height of the chopsticks, 92, and end at 92 + 64 + 50 = 206, in
 * the broth. The chopsticks follow them so as to lie on top.
 */
export const pig = tub(
  animal(e('pig-face')),
  BROTH,
  line(
    many(5, (i) => `M${226 + i * 9} 92q-14 40 0 64t-16 50`),
    '#fff3d0',
    6,
  ),
  line('M206 98L296 70M208 86L296 54', C.wine, 7),
  [e('leafy-green'), 66, 190, 76, -30],
);
/**
 * The water is the ordinary colour here; the clues are the fire, painted over the lower staves,
 * and the thermometer at the rim.
 */
export const frog = tub(
  animal(e('frog')),
  SPRING,
  line('M70 322L230 312M80 310L226 324', C.walnut, 13),
  [e('fire'), 94, 292, 58],
  [e('fire'), 150, 286, 72],
  [e('fire'), 206, 292, 58],
  [e('thermometer'), 248, 166, 86],
);
/**
 * The string starts on the bag in the water and crosses the rim to the tag, so it must be painted
 * after the staves, as an extra. The word sits at the tag's centre, (226 + 32, 236 + 34).
 */
export const monk = tub(
  person(doll('man', { wear: 'towel', hair: 'bald', hat: 'monk', mood: 'happy' })),
  '#c9a23f',
  rect(196, 164, 58, 56, C.paper, 8) + rect(204, 186, 42, 28, '#8a7a3c', 6),
  line('M226 166Q276 150 258 240', C.white, 5),
  rect(226, 236, 64, 68, C.green, 8),
  [word('茶', { color: C.white, size: 50 }), 258, 270],
);
const jujube = art(50, 40, oval(25, 20, 24, 17, '#a81e22') + line('M12 16q12-6 24 0M14 26q12-4 22 0', dark(0.35), 3));
const root = mix(
  160,
  220,
  [e('herb'), 86, 40, 80],
  oval(80, 150, 50, 84, '#f3dcae'),
  line('M40 160Q10 150 8 112M120 160Q150 150 152 112M20 146L4 150M140 146l16 4', '#e5c68c', 10),
  [faceOf('happy'), 80, 136, 84],
);
/**
 * The dates are nearly as small as petals, so the colour of the broth and the root itself help to
 * tell this one.
 */
export const ginseng = tub([root, 150, 112, 170], BROTH, ...afloat(jujube, 44));
/**
 * No clip is needed: the front of the upper steamer begins at 208 and covers the crab's lower
 * part. The green string comes after the crab to bind it.
 */
export const crab = mix(
  300,
  330,
  [steam(), 50, 110, 80],
  [steam(), 250, 100, 80],
  oval(150, 200, 138, 44, '#b98f45'),
  [e('crab'), 150, 146, 190],
  line('M96 170H204M150 130V214', C.green, 8),
  [towel, 150, 104, 70],
  rect(12, 208, 276, 54, '#ecc879', 20) + rect(12, 266, 276, 54, '#ecc879', 20),
  line('M24 235H276M24 293H276', '#b98f45', 12, { 'stroke-dasharray': '4 22' }),
  [e('lemon'), 256, 192, 54],
);
/**
 * The chimney is painted before the ram, so he sits in front of it, and the pot's front wall after
 * him, so he sits inside.
 */
export const ram = mix(
  300,
  330,
  path('M100 270H200L230 326H70Z', '#a85a2c') + rect(124, 290, 52, 28, C.orange, 10),
  oval(150, 200, 138, 42, '#a85a2c') + oval(150, 200, 124, 32, C.paper),
  path('M184 200L198 60H236L250 200Z', '#e08a45') + rect(190, 50, 54, 16, '#a85a2c', 6),
  [steam(), 218, 28, 40],
  clip(rect(0, 0, 300, 214, '#000'), put(e('ram'), 112, 164, 190)),
  path('M12 200Q150 256 288 200Q270 290 150 290T12 200', '#e08a45'),
  line('M60 240a16 16 0 1 0 1 0M240 240a16 16 0 1 0 1 0', C.yellow, 6),
  [e('leafy-green'), 256, 190, 60],
  [towel, 62, 100, 60, -12],
);
const imp = doll('demon', { wear: 'apron', mood: 'evil' });
/**
 * The tub is a finished picture shrunk from 300 to 280. The grains drift left as they fall, from
 * (190, 106) to (168, 146), which takes them from the shaker to the turtle.
 */
export const salted = mix(
  400,
  340,
  stand(imp.as({ arms: ['cheer', 'hip'] }), 304, 336, 190),
  [tub([e('turtle'), 150, 130, 190], SPRING, [towel, 160, 122, 70]), 140, 186, 280],
  [e('salt'), 226, 84, 80, -120],
  many(9, (i) => oval(190 - i * 5 + (i % 3) * 9, 106 + i * 5, 4, 4, C.white)),
);

/** Somebody in one of the open pools. */
export const bather = (head: Art): Art =>
  mix(170, 160, oval(85, 138, 84, 20, light(0.6)), clip(rect(0, 0, 170, 140, '#000'), put(head, 85, 90, 140)), [
    towel,
    85,
    28,
    66,
    8,
  ]);
export const host = imp.as({ build: 'stout', wear: 'robe', arms: ['wave', 'behind'], mood: 'hungry' });
export const scrubber = doll('demon', {
  wear: 'vest',
  skin: '#8fb8e8',
  arms: ['hip', 'raise'],
  holds: { right: 'bucket' },
  mood: 'bored',
});
export const linen = mix(
  200,
  150,
  line('M30 110v36M170 110v36', C.walnut, 14),
  rect(6, 96, 188, 22, CEDAR, 8),
  [towel, 56, 80, 90],
  [towel, 144, 80, 90],
  [towel, 100, 48, 90],
);
/**
 * Borrows the rim and staves of the tub, raised by 146 so that the rim moves from 198 to 52 and no
 * empty space is left above.
 */
const pail = mix(300, 190, move(oval(150, 198, 138, 46, C.walnut) + staves(CEDAR), 0, -146));
export const pails = mix(200, 130, [pail, 52, 98, 100], [pail, 148, 98, 100], [pail, 100, 50, 100]);
export const lamp = mix(90, 240, line('M14 236V10H56v20', C.walnut, 10), [e('red-paper-lantern'), 54, 70, 76]);

/**
 * Neither the fox nor the old man is a find, so the cover gives nothing away.
 */
export const cover = photo(
  '#f7c987',
  rect(0, 140, 300, 120, '#e6cba6'),
  [fox, 90, 120, 160],
  [immortal, 220, 130, 150],
);

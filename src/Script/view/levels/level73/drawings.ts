/*
 * Draws the pictures for the camping night of level 73, each in a box of its own that the prefab
 * places and scales. Layers are painted in the order given, and several drawings rely on this to
 * hide joints and cut edges. Pieces such as envelope, stalk and twin are shared, so that an odd
 * thing is built like its plain neighbour. A shared piece must stand above the constants that use
 * it, as these are evaluated from top to bottom.
 */
import {
  type Art,
  art,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  faded,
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
  silhouette,
  stand,
  tent,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

const [NIGHT, GRASS, HAZE] = ['#232566', '#33608a', '#b9b8ec'];
/**
 * Scatters by arithmetic instead of chance, so the sky is the same on every run. In a 1500 by 1150
 * sky star 5 gets x = 1985 % 1500 = 485, y = 1630 % 1150 = 480 and radius 2 + 5 % 3 = 4.
 */
const stars = (count: number, w: number, h: number): string =>
  many(count, (i) =>
    oval((i * 397) % w, (i * i * 59 + i * 31) % h, 2 + (i % 3), 2 + (i % 3), i % 4 ? light(0.6) : C.butter),
  );
/**
 * The last layer holds three kite strings whose upper ends must meet things the prefab places.
 * Counted from the middle of the box with y upwards, (990, 480) is (240, 420), just by the
 * scorpion at (240, 390); the other two lead to the fish and the violet kite. Whoever moves one of
 * these must move its string here, and likewise the glow under the campfire.
 */
export const hilltop = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, NIGHT) +
    oval(750, 1400, 1400, 760, '#2c2f7c') +
    oval(750, 1400, 1200, 460, '#3f3c94') +
    path('M0 760Q600 260 1500 60V280Q700 420 0 960', light(0.05)) +
    stars(150, 1500, 1150),
  path('M0 1200L170 1090L340 1190L620 1120L900 1200L1240 1080L1500 1180V1500H0', '#2a3070') +
    path('M0 1330Q750 1100 1500 1320V1800H0', GRASS) +
    path('M0 1600Q750 1480 1500 1580V1800H0', '#2b5178'),
  oval(750, 1600, 420, 150, 'rgba(255,190,90,0.14)') +
    oval(750, 1610, 230, 80, 'rgba(255,190,90,0.2)') +
    line(
      many(26, (i) => `M${(i * 419) % 1480} ${1360 + ((i * 197) % 430)}l-8 -18m18 18l4 -24m8 24l12 -16`),
      '#4d86a3',
      4,
    ),
  line('M990 480Q860 900 750 1200M620 790Q700 1000 630 1200M330 980Q420 1140 560 1250', light(0.4), 3),
);

/**
 * The path in joined repeats these nine points as text, and archer hangs his bow and arrow on some
 * of them, so a star must be moved in all three. They share a 420 by 370 box, which keeps them
 * aligned when placed alike.
 */
const ARCHER = [
  [250, 30],
  [320, 110],
  [330, 200],
  [250, 300],
  [130, 170],
  [390, 160],
  [140, 70],
  [80, 330],
  [190, 330],
] as const;
export const brightStars = mix(420, 370, ...ARCHER.map(([x, y]): Part => [e('star'), x, y, 40]));
export const joined = art(
  420,
  370,
  line('M250 30L320 110L330 200L250 300L130 170ZM130 170L390 160M140 70L130 170L80 330M130 170L190 330', C.butter, 5),
);
export const archer = mix(
  420,
  370,
  [
    faded(silhouette(doll('man', { wear: 'hero', hair: 'topknot', arms: ['fist', 'reach'] }), C.sky), 0.55),
    135,
    160,
    280,
  ],
  line('M250 30Q410 160 250 300', C.amber, 12) +
    line('M130 170L390 160', C.white, 7) +
    path('M416 159L378 142V180Z', C.white) +
    line('M130 170l-22 -16m22 16l-22 18', C.white, 6),
);
/** On his card, where no night lies behind him. */
export const archerCard = mix(400, 400, oval(200, 200, 200, 200, '#1c2560'), [archer, 198, 200, 330]);

/**
 * Seven puffs 0.9 radian apart make 6.3, about a full turn, and the last oval fills the middle.
 */
export const nightCloud = mix(
  300,
  170,
  many(7, (i) => oval(150 + Math.cos(i * 0.9) * 84, 84 + Math.sin(i * 0.9) * 30, 54, 44, HAZE)) +
    oval(150, 84, 80, 40, HAZE),
);
export const ramCloud = mix(
  300,
  190,
  line('M110 140v38M150 146v34M200 140v38', '#8f8ed0', 15),
  [nightCloud, 150, 85],
  oval(54, 96, 36, 42, '#e9e8ff') +
    line('M36 96q6 6 12 0M46 120h12', C.navy, 4) +
    line('M62 62q36 -26 44 10q0 28 -22 18q-8 -10 4 -16', C.butter, 12),
);
export const maiden = mix(
  340,
  380,
  path('M210 30A165 165 0 1 0 330 270A140 140 0 0 1 210 30', '#ffe9a8'),
  [e('wing'), 286, 200, 100],
  [
    doll('woman', {
      hair: 'long',
      hairColor: '#f3cf6b',
      hat: 'flower',
      wear: 'dress',
      colors: [C.white],
      posture: 'sit',
      arms: ['show', 'lap'],
      holds: { left: [e('sheaf-of-rice'), 110] },
      mood: 'happy',
    }),
    214,
    186,
    240,
  ],
);
const envelope = (color: string): string =>
  path('M150 220Q40 160 46 90Q60 4 150 4T254 90Q260 160 150 220', color) +
  path('M150 220Q96 130 112 60Q126 4 150 4T188 60Q204 130 150 220', C.butter);
export const balloon = art(
  300,
  310,
  line('M124 200l6 66M176 200l-6 66', C.butter, 4) + envelope(C.jade) + rect(120, 260, 60, 46, C.oak, 8),
);
/**
 * Beam and pans are drawn around the beam's middle, then tilted together by 4 degrees. i * 248 -
 * 124 gives -124 and 124, the ends of the beam.
 */
export const scales = mix(
  360,
  390,
  move(envelope(C.rose), 30, 0),
  move(
    line('M-124 0H124', C.amber, 12) +
      oval(0, 0, 15, 15, C.amber) +
      many(2, (i) =>
        move(
          line('M-46 110L0 0L46 110', C.butter, 4) +
            put(e(i ? 'watermelon' : 'red-apple'), 0, 88, 56) +
            path('M-54 108H54Q40 142 0 142T-54 108', C.amber),
          i * 248 - 124,
          0,
        ),
      ),
    180,
    232,
    1,
    4,
  ),
);
export const kite = (color: string): Art =>
  art(
    200,
    300,
    path('M100 4L194 96L100 216L6 96Z', color) +
      line('M100 8V212M10 96H190', light(0.4), 4) +
      line('M100 216q-30 24 0 40t0 40', C.pink, 7),
  );
/**
 * The silhouette gives the new colour and the faint copy above it brings back the detail, so both
 * need the same place and size.
 */
export const scorpion = mix(
  240,
  280,
  line('M120 200q-30 30 0 44t0 32', C.pink, 7),
  [silhouette(e('scorpion'), C.orange), 120, 116, 230],
  [faded(e('scorpion'), 0.4), 120, 116, 230],
);
export const twoFish = mix(
  260,
  250,
  line('M130 60V246', light(0.5), 3),
  [e('fish'), 110, 66, 160, 10],
  [e('fish', { '#00a6ed': C.pink, '#26c9fc': C.pink }), 150, 176, 160, 10, true],
);
export const skyLantern = art(
  90,
  120,
  oval(45, 60, 44, 58, 'rgba(255,190,90,0.15)') +
    path('M14 24Q45 0 76 24L64 104H26Z', '#ffae57') +
    oval(45, 100, 19, 8, '#fff0b8'),
);

export const ox = mix(
  340,
  450,
  [
    headed(
      doll('uncle', {
        wear: 'suit',
        colors: [C.wine],
        skin: C.amber,
        arms: ['wave', 'show'],
        holds: { right: 'megaphone' },
      }),
      e('cow-face', { '#d3d3d3': C.amber, '#636363': C.oak }),
      220,
    ),
    160,
    225,
  ],
  line('M296 220l24 -18M304 250h30M298 278l24 16', C.white, 6),
);
/**
 * Also serves as the silhouette in litTent, so the shadows match the pair who come out.
 */
const twin = doll('boy', { mood: 'laughing', wear: 'striped', hat: 'beanie', arms: ['cheer', 'cheer'] });
export const twins = mix(
  420,
  392,
  [twin, 125, 196],
  [twin, 295, 196],
  path('M50 300H370Q390 388 340 388H80Q30 388 50 300', C.violet) + line('M56 304H364', C.lilac, 14),
);
export const chair = art(
  260,
  260,
  line('M70 170L190 256M190 170L70 256', C.silver, 10) +
    rect(60, 40, 140, 120, C.red, 26) +
    rect(44, 148, 172, 32, C.red, 14) +
    line('M64 150H196', dark(), 6),
);
/**
 * Seat and back are those of chair, shifted by 10 for the wider box. The loop sets claws at x 30
 * and 250, where the arms end, and eyes at 116 and 164, on their stalks.
 */
export const crabChair = mix(
  280,
  260,
  line(
    'M70 170L24 196L14 254M80 176L58 214V254M210 170L256 196L266 254M200 176L222 214V254M60 156L30 110M220 156L250 110M116 44V20M164 44V20',
    C.red,
    12,
  ) +
    rect(70, 40, 140, 120, C.red, 26) +
    rect(54, 148, 172, 32, C.red, 14) +
    line('M74 150H206M122 84q18 16 36 0', dark(0.3), 6) +
    many(
      2,
      (i) =>
        move(path('M0 30Q-40 10 -18 -36L0 -4L18 -36Q40 10 0 30', C.red), 30 + i * 220, 90) +
        oval(116 + i * 48, 18, 15, 15, C.white) +
        oval(116 + i * 48, 18, 7, 7, C.night),
    ),
);
/**
 * Twelve petals at steps of 30 degrees close the circle but leave its middle open, so each user
 * has to cover it, as the brown disc and the lion do.
 */
const stalk =
  line('M90 150V296', C.green, 10) +
  path('M90 250Q40 250 30 206Q80 206 90 250Q140 240 152 196Q100 200 90 250', C.leaf) +
  move(
    many(12, (i) => move(oval(0, -60, 17, 28, C.amber), 0, 0, 1, i * 30)),
    90,
    90,
  );
export const sunflower = art(
  180,
  300,
  stalk +
    oval(90, 90, 48, 48, C.wood) +
    many(7, (i) => oval(90 + Math.cos(i) * 26, 90 + Math.sin(i) * 26, 5, 5, C.walnut)),
);
export const lionFlower = mix(180, 300, stalk, [e('lion'), 90, 92, 130]);
/**
 * The clip cuts the goat off at x 136, and the tail starts at 128 to cover the cut. The rose rim
 * comes last, so that both seem to sit in the pool.
 */
export const seaGoat = mix(
  300,
  220,
  oval(150, 180, 146, 38, C.pink) + oval(150, 168, 122, 24, '#83cbff'),
  clip(rect(0, 0, 136, 176, '#000'), put(e('goat'), 112, 108, 210)),
  path('M128 84Q200 130 236 90L214 44L254 62L292 40L266 100Q240 190 120 176Q96 130 128 84', C.jade) +
    line('M130 116q10 12 20 0M160 130q10 12 20 0M192 134q10 12 20 0M132 146q10 12 20 0', C.mint, 4),
  path('M6 180Q150 214 294 180Q290 218 150 218T6 180', C.rose),
);
/**
 * The bottle is drawn upright and turned by -106, which takes its mouth from (0, -104) to about
 * (40, 199), where the water starts. Bottle and bucket are painted later than the water and cover
 * its ends.
 */
export const waterBearer = mix(
  330,
  400,
  stand(doll('girl', { mood: 'happy', arms: ['reach', 'hip'] }), 230, 400, 280),
  line('M52 196Q30 250 40 350', C.sky, 20) + line('M48 220Q36 260 40 330', C.white, 5),
  move(
    rect(-44, -70, 88, 150, '#83cbff', 28) +
      rect(-18, -104, 36, 44, '#83cbff', 6) +
      rect(-44, -24, 88, 62, C.white) +
      line('M-30 -2l15 -10l15 10l15 -10l15 10M-30 24l15 -10l15 10l15 -10l15 10', C.blue, 7),
    140,
    170,
    1,
    -106,
  ),
  [e('bucket'), 48, 356, 96],
);
/** Two sit in it, who cast the same shadow. */
export const litTent = mix(
  360,
  260,
  path('M4 256Q20 20 180 14T356 256Z', C.violet) + path('M50 256Q60 60 180 54T310 256Z', '#ffe2a0'),
  clip(
    rect(0, 0, 360, 256, '#000'),
    many(2, (i) => put(silhouette(twin, '#b9844e'), 128 + i * 104, 170, 170)),
  ),
  line('M180 56V256', C.violet, 6),
);
export const fairyLights = art(
  640,
  110,
  line('M0 6Q320 150 640 6', C.steel, 4) +
    many(11, (i) => {
      // The added half centres each bulb in its eleventh of the wire, so none hangs at the very
      // ends.
      const t = (i + 0.5) / 11;
      // The wire follows x = 640t, y = 6 + 288t(1 - t); starting from 18 hangs each bulb 12 below
      // it. Bulb 5 has t = 0.5 and lands at (320, 90).
      return oval(640 * t, 18 + 288 * t * (1 - t), 10, 13, [C.butter, C.pink, C.mint][i % 3]!);
    }),
);
export const blanket = art(
  330,
  120,
  path('M40 0H290L330 120H0Z', '#c9587a') +
    line('M28 40H302M14 80H316M104 0L84 120M165 0V120M226 0l20 120', light(0.4), 9),
);
export const campfire = mix(200, 200, line('M30 186L170 156M30 156L170 186', C.wood, 24), [e('fire'), 100, 90, 170]);
export const flyer = doll('man', { wear: 'hoodie', arms: ['high', 'high'], mood: 'happy' });

export const cover = photo(
  NIGHT,
  stars(40, 300, 180),
  oval(150, 270, 220, 80, GRASS),
  [tent(), 100, 176, 150],
  [e('telescope'), 220, 180, 90],
  [e('shooting-star'), 220, 66, 60],
);

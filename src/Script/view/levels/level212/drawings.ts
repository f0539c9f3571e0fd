/*
 * Draws a reservoir with ten fishing lines, the anglers above it and the things that hang on the
 * hooks. The table of lines fixes where hooks end, while the catches are separate pictures whose
 * own hook sits at the middle of the upper edge, so they can be hung on those ends. Plain drawings
 * without a hook exist beside the hooked ones. Small builders such as the carp are reused inside
 * larger pictures.
 */
import {
  type Art,
  C,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  stand,
  tent,
  willow,
  word,
} from '#art/kit/index.ts';

/** Each line: the angler who holds the rod, where it enters the water, and how deep its hook hangs. */
const LINES = [
  [190, 130, 780],
  [190, 290, 1500],
  [470, 410, 1060],
  [470, 560, 700],
  [760, 690, 1590],
  [760, 840, 1000],
  [1040, 990, 690],
  [1040, 1110, 1560],
  [1320, 1240, 1080],
  [1320, 1380, 840],
] as const;
/**
 * A weed of height h in two equal halves: the first bends left, and the t command mirrors the
 * curve so that the second bends right. With ground 1720 and h 130 the tip is at 1590.
 */
const frond = (x: number, ground: number, h: number, color: string): string =>
  line(`M${x} ${ground}q-34 ${-h / 4} 0 ${-h / 2}t0 ${-h / 2}`, color, 26);
export const reservoir = mix(
  1500,
  1800,
  rect(0, 0, 1500, 500, '#ffd9b0') + rect(0, 0, 1500, 110, '#f8c5b4') + oval(900, 210, 100, 100, '#ff9d6b'),
  path('M0 260Q200 90 460 250Q700 150 900 260Q1250 80 1500 250V500H0Z', '#b9b58a'),
  stand(willow(), 60, 380, 300),
  stand(tent(), 1180, 350, 220),
  rect(0, 340, 1500, 130, '#93a850') + rect(0, 440, 1500, 50, '#9a7a52'),
  ...['#9db56a', '#86a45f', '#6e9157', '#587c4e'].map((water, i) =>
    path(`M0 ${480 + i * 300}${'q75-24 150 0t150 0'.repeat(5)}V1800H0Z`, water),
  ),
  many(4, (i) => path(`M${640 + i * 150} 480h70L${234 + i * 376} 1760h-170Z`, light(0.06))),
  path('M0 1660Q300 1590 620 1700T1500 1650V1800H0Z', '#8a7850'),
  many(17, (i) => frond(40 + i * 88, 1720, 130 + ((i * 83) % 190), i % 2 ? '#3f6b3c' : '#79ab45')),
  many(24, (i) => oval((i * 331) % 1500, 560 + ((i * 197) % 1000), 7 + (i % 3) * 3, 7 + (i % 3) * 3, light(0.25))),
  ...LINES.map(
    ([angler, x, depth]) =>
      line(`M${angler} 400Q${(angler + x) / 2} 150 ${x + (x - angler) * 0.6} 130`, C.walnut, 7) +
      line(`M${x + (x - angler) * 0.6} 130L${x} 490V${depth}`, light(0.85), 6) +
      oval(x, 494, 10, 17, C.red),
  ),
);

/**
 * Shared by the five anglers below. It is spread first, so a hat named afterwards replaces the
 * straw one, and as const keeps the words as literal types instead of plain strings.
 */
const angler = { hat: 'straw', arms: ['hold', 'hold'], posture: 'sit' } as const;
export const hopeful = doll('man', { ...angler, wear: 'vest', mood: 'dazzled' });
export const dozing = doll('grandpa', { ...angler, mood: 'asleep' });
export const straining = doll('uncle', { ...angler, hat: 'cap', mood: 'furious' });
export const expert = doll('aunt', { ...angler, on: ['sunglasses'], mood: 'smug' });
export const novice = doll('man', { ...angler, hat: 'bucket', wear: 'hoodie', mood: 'nervous' });

/** A catch, with the hook in the middle of its upper edge. */
const hooked = (w: number, h: number, ...parts: (Part | string)[]): Art =>
  mix(w, h, ...parts, line(`M${w / 2} 3v36a14 14 0 1 1-26 6`, C.silver, 7));
/**
 * Faces left with the tail at the right. Tail and fin come first so that the body covers where
 * they join.
 */
export const carp = (color: string): Art =>
  mix(
    200,
    110,
    path('M140 55L196 12L184 55L196 98Z', color),
    path('M60 24L110 0L120 30Z', color),
    oval(80, 56, 76, 40, color),
    line('M56 30q16 26 0 52M88 40q10 16 0 32M112 42q8 14 0 28', dark(0.2), 5),
    oval(30, 48, 10, 10, C.white) + oval(28, 48, 5, 5, C.ink),
    line('M10 66q12 8 22 2', C.ink, 4),
  );
/**
 * The quarter turn brings the head up. At 160 long and centred at 124, the fish starts at about y
 * = 44, where the hook curls.
 */
export const caught = (color: string): Art => hooked(120, 210, [carp(color), 60, 124, 160, 90]);
/**
 * Four fish of one colour overlap, and the later ones lie in front.
 */
export const shoal = (color: string): Art =>
  mix(
    220,
    140,
    [carp(color), 48, 70, 90],
    [carp(color), 130, 28, 84],
    [carp(color), 174, 76, 80],
    [carp(color), 110, 116, 76],
  );
export const sandal = hooked(
  200,
  140,
  path('M8 84Q8 36 62 40Q100 44 126 54Q194 46 194 86Q194 122 130 114Q100 122 62 128Q8 130 8 84', '#ffa865', {
    stroke: C.orange,
    'stroke-width': 10,
  }),
  line('M120 54Q70 46 46 84Q70 124 120 116', C.blue, 13),
  oval(46, 84, 11, 11, C.yellow),
  line('M142 72v26M158 70v30M174 74v22', C.orange, 5),
);
export const tin = mix(
  190,
  170,
  rect(20, 50, 150, 110, C.silver, 20) + rect(20, 74, 150, 66, C.yellow),
  oval(95, 52, 75, 18, '#eeeeee'),
  [word('鱼罐头', { size: 44, color: C.red }), 95, 108],
);
/**
 * The spikes are about 45 degrees apart and shifted by half a step, so none points straight up
 * into the hook. They are 96 long from the centre and the ball covers 78, which leaves 18 showing.
 */
export const mine = hooked(
  220,
  230,
  line(
    many(8, (i) => `M110 130l${Math.cos(i * 0.785 + 0.39) * 96} ${Math.sin(i * 0.785 + 0.39) * 96}`),
    C.ink,
    20,
  ),
  oval(110, 130, 78, 78, '#55505f'),
  [e('skull'), 110, 130, 76],
);
/**
 * The weed is rooted at the lower edge and drawn over the wheel, as if it had come up with the
 * bicycle.
 */
export const bicycle = hooked(280, 220, [e('bicycle'), 140, 90, 250, -14], frond(70, 206, 90, '#79ab45'));
/**
 * The tank goes before the diver and so lies behind him, while the mask goes after and covers his
 * face. The price is centred on its label: 6 + 96 / 2 = 54 and 130 + 50 / 2 = 155.
 */
export const diver = hooked(
  300,
  300,
  rect(176, 120, 56, 110, C.yellow, 26),
  [doll('man', { wear: 'tracksuit', colors: [C.ink], arms: ['cheer', 'down'], mood: 'cheeky' }), 186, 162, 180, 20],
  [e('diving-mask'), 206, 104, 110, 20],
  [carp(C.silver), 112, 96, 120, 100],
  rect(6, 130, 96, 50, C.white, 8),
  [word('38元', { size: 38, color: C.red }), 54, 155],
);
export const king = hooked(
  280,
  310,
  [e('dragon'), 150, 170, 260],
  [e('crown'), 96, 44, 66, -20],
  [e('anger-symbol'), 34, 70, 56],
);
/**
 * The ring's arc ends 1 beside its start, because an SVG arc that ends exactly where it starts is
 * not drawn. It spans about y = 44 to 84, so the hook reaches into it and the lid covers its foot.
 */
export const plug = hooked(
  260,
  220,
  oval(130, 186, 122, 30, C.night),
  line('M14 150q40 30 90 30M246 150q-40 30-90 30', light(0.7), 6),
  line('M130 44a20 20 0 1 0 1 0', C.silver, 9),
  path('M30 96H230L206 164Q130 184 54 164Z', '#b8342c') + oval(130, 96, 100, 20, '#dc5a4a'),
  [word('水库塞子', { size: 38, color: C.white }), 130, 142],
);
/**
 * Has no hook, and shares its three colours with the toothed one below, so the two look like the
 * same kind of shell.
 */
export const clam = mix(
  170,
  130,
  oval(85, 92, 78, 32, '#e79aa0'),
  oval(85, 72, 60, 24, C.plum),
  oval(85, 44, 78, 32, '#f2b3b5'),
  line('M85 70L40 30M85 70V18M85 70l45-40', dark(0.16), 5),
);
/**
 * The halves are 66 apart here against 48 in the plain clam, which makes room for two rows of
 * teeth. Six teeth, 20 wide at steps of 22, run from 30 to 160, and i === 4 makes the fifth upper
 * one yellow.
 */
export const teeth = hooked(
  190,
  170,
  oval(95, 134, 80, 30, '#e79aa0'),
  oval(95, 104, 66, 26, C.plum),
  oval(95, 68, 80, 30, '#f2b3b5'),
  many(
    6,
    (i) => rect(30 + i * 22, 72, 20, 28, i === 4 ? C.yellow : C.white, 7) + rect(30 + i * 22, 110, 20, 24, C.white, 7),
  ),
);
export const longJohns = mix(
  190,
  280,
  line('M68 70q-34 50-6 100t-12 86M122 70q-20 50 12 100t-4 86', '#a9dc55', 46),
  rect(44, 40, 102, 60, '#a9dc55', 10) + rect(44, 38, 102, 18, C.paper, 6),
  line('M32 256l36 14M112 262l38 6M95 62v34', C.paper, 9),
);
/**
 * The handle stands at the right and the blade points left. Only the metal's colour varies.
 */
const axe = (metal: string): Art =>
  mix(
    90,
    140,
    line('M68 8V134', C.walnut, 12),
    path('M82 20H50L14 2Q-6 40 14 78L50 56H82Z', metal),
    line('M20 16Q8 40 20 64', C.white, 5),
  );
/**
 * The axes are 98 to either side of the hook's x of 150, with opposite tilts, so the picture hangs
 * evenly. They are painted over his raised hands.
 */
export const riverGod = hooked(
  300,
  320,
  [
    doll('grandpa', {
      wear: 'robe',
      colors: [C.white],
      hair: 'topknot',
      on: ['long'],
      arms: ['raise', 'raise'],
      mood: 'speechless',
    }),
    150,
    170,
    200,
  ],
  [axe(C.yellow), 52, 116, 84, -10],
  [axe(C.silver), 248, 116, 84, 10, true],
);

/**
 * Reuses the dozing angler and the carp. Rod and line meet at (200, 26), so both paths must change
 * together.
 */
export const cover = photo(
  '#ffd9b0',
  oval(230, 90, 36, 36, '#ff9d6b'),
  rect(0, 120, 300, 130, '#86a45f') + rect(0, 112, 130, 26, '#9a7a52'),
  line('M80 96L200 26', C.walnut, 4),
  line('M200 26V150', C.white, 2),
  [dozing, 70, 70, 80],
  [carp(C.orange), 244, 170, 70],
);

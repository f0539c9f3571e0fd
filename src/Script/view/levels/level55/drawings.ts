/*
 * Draws the cave behind the waterfall and the props of its residents. The cave is a full scene of
 * 1500 by 1800, and the other pictures are separate pieces with their own canvas, meant to be
 * placed on top. Several pieces depend on each other: the seated figure has no head of its own,
 * both furnaces are built around one cauldron, and the fan reuses a single leaf. Shapes that turn
 * are drawn around the origin first and moved into place afterwards, since a turn about any other
 * point would also shift them.
 */
import {
  type Art,
  art,
  blossomTree,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  faceOf,
  glow,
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
  steam,
  word,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

/** Where one stands on the ledges left and right of the waterfall. */
export const LEDGE = 130;

const [ROCK, DEEP, FUR] = ['#6b566f', '#4d3d58', '#d99a3f'];
/**
 * One outline serves both as the rim of the opening and as the clip for the view, so the two
 * cannot drift apart.
 */
const MOUTH = 'M400 1020Q340 640 440 400Q560 210 760 220Q980 230 1070 420Q1160 660 1100 1020Z';
/**
 * Sky, hills, trees and water run past the opening on purpose; the clip in cave trims them. The
 * eleven strips of water start 70 apart and vary in width, so gaps of view remain between them.
 */
const outside =
  rect(300, 180, 900, 860, '#ffd3c9') +
  oval(900, 480, 90, 90, '#fff3dc') +
  path('M300 800L480 520L620 740L760 600L940 800L1080 620L1200 800V1040H300', '#f0a9b4') +
  many(5, (i) => put(blossomTree(), 440 + i * 155, 860 + (i % 2) * 30, 190)) +
  many(11, (i) => rect(380 + i * 70, 180, 30 + (i % 3) * 10, 860, i % 2 ? light(0.45) : 'rgba(174,221,255,0.55)')) +
  line(
    many(24, (i) => `M${400 + ((i * 131) % 700)} ${260 + ((i * 211) % 640)}v80`),
    light(0.8),
    6,
  );
/**
 * The rim is stroked 50 wide before the view is painted, so the view covers its inner half and 25
 * remain visible. Pool and foam come later and hide the foot of the falls. The ledges' top edge
 * lies at y 766, which is 134 above the middle of the picture and so agrees with LEDGE.
 */
export const cave = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, DEEP) +
    path('M170 1100Q90 560 300 260Q500 60 780 80Q1120 100 1260 340Q1400 620 1330 1100Z', ROCK) +
    line(MOUTH, '#a17f92', 50) +
    clip(path(MOUTH, '#000'), outside),
  many(12, (i) => path(`M${i * 130 - 20} 0h130l-54 ${70 + ((i * 53) % 110)}q-10 18 -20 0Z`, '#3c2f48')),
  path('M0 1040Q750 960 1500 1040V1800H0', '#8d7087') +
    path('M420 1060H1080L1400 1800H100Z', 'rgba(255,196,190,0.3)') +
    oval(750, 1030, 420, 56, '#9fd3ec') +
    many(13, (i) => oval(400 + i * 58, 1004 - (i % 2) * 12, 44, 26, '#f4fbff')),
  path('M0 760H360Q390 800 330 850Q160 900 0 1000ZM1500 760H1140Q1110 800 1170 850Q1340 900 1500 1000Z', '#7d6580') +
    line('M0 766H356M1144 766H1500', '#b494a4', 22),
  many(9, (i) => oval((i * 457) % 1500, 1200 + ((i * 233) % 560), 70, 12, 'rgba(190,225,250,0.25)')) +
    line(
      many(12, (i) => `M${(i * 613) % 1480} ${200 + ((i * 97) % 40) + (i % 2) * 900}q20 -10 44 0`),
      light(0.15),
      6,
    ),
  line('M60 0q50 120 0 240t20 200M1440 0q-40 100 0 200', '#5e9a62', 10) +
    many(6, (i) => oval(i % 2 ? 88 : 44, 50 + i * 66, 24, 12, '#7cb86f')),
  [plaque('水帘洞养老院'), 750, 180, 430],
);

/**
 * Kept apart from the body so that it can be placed on its own; the cover sets it on the seated
 * figure.
 */
export const head = mix(
  240,
  220,
  many(2, (i) => oval(26 + i * 188, 124, 26, 30, FUR) + oval(26 + i * 188, 124, 14, 17, C.blush)) +
    path('M90 40L104 4L122 28L144 6L152 42Z', FUR) +
    oval(120, 120, 96, 92, FUR) +
    oval(86, 108, 44, 46, C.skin) +
    oval(154, 108, 44, 46, C.skin) +
    oval(120, 156, 66, 48, C.skin),
  [faceOf('wink'), 120, 138, 140],
  line('M104 80Q80 62 50 92M136 80Q160 62 190 92', C.white, 13),
);
/**
 * Fur serves as the skin colour, so that the bare arms match the separately drawn head.
 */
const retiree = doll('uncle', {
  wear: 'vest',
  skin: FUR,
  arms: ['raise', 'show'],
  holds: { right: 'tea' },
  posture: 'sit',
});
/**
 * The doll's head is replaced by an empty drawing of 1 by 1, which leaves the figure headless.
 * Whoever places it has to add head above it, as the cover does.
 */
export const seated = mix(
  420,
  330,
  rect(60, 0, 300, 250, '#584565', 70) +
    rect(20, 190, 380, 130, DEEP, 36) +
    rect(70, 180, 280, 50, C.orange, 20) +
    line(
      many(6, (i) => `M${92 + i * 47} 184l6 34`),
      C.ink,
      8,
    ),
  stand(headed(retiree, art(1, 1, ''), 1), 210, 330, 400),
);
/**
 * Both ends come from one expression and mirror each other about x 110: the bands cover 44 to 76
 * and 144 to 176, the tips sit at 28 and 192.
 */
export const swab = art(
  220,
  60,
  rect(30, 20, 160, 20, C.red) +
    many(
      2,
      (i) =>
        rect(44 + i * 100, 17, 32, 26, C.amber, 4) +
        oval(28 + i * 164, 30, 25, 20, C.white, { stroke: ROCK, 'stroke-width': 4 }),
    ),
);
/**
 * The glow goes first so that it shines from behind; the swab keeps its natural width of 220.
 */
export const shakenOut = mix(
  220,
  150,
  glow(110, 75, 75, C.butter, 0.9),
  [swab, 110, 75, 220],
  [e('sparkles'), 70, 30, 56],
);
export const slipper = mix(
  180,
  120,
  path('M14 96Q10 66 60 70L160 80Q182 96 160 110H30Q14 110 14 96', C.amber) +
    path('M16 86Q14 34 64 36Q104 40 108 90Z', C.red) +
    line('M40 70q0 -20 20 -16q14 8 0 18', C.amber, 6),
  [e('wing'), 122, 42, 80],
);
const sock = (color: string): Art =>
  art(60, 110, path('M22 0H56V80Q56 106 24 106Q0 104 4 86Q8 74 22 70Z', color) + rect(22, 0, 34, 16, C.white));
/**
 * Socks hang 58 apart. i % 3 is 0 for the first and last, which sit at y 250, while the inner two
 * sit at 266 and follow the curve of the ring's front.
 */
export const hanger = mix(
  240,
  330,
  line('M120 0V100L24 170M120 100L216 170', C.silver, 4) +
    oval(120, 176, 106, 28, 'none', { stroke: C.amber, 'stroke-width': 15 }),
  ...[C.red, C.sky, C.leaf, C.pink].map((color, i): Part => [sock(color), 26 + i * 58, i % 3 ? 266 : 250, 54]),
  line('M116 202q-6 -44 -32 -34q-12 14 6 18M124 202q6 -44 32 -34q12 14 -6 18', C.amber, 12),
);
/**
 * The stalk ends near the bottom of the canvas, which the fan relies on to join the blades at the
 * hub.
 */
const leaf = art(
  110,
  190,
  path('M55 188Q-6 120 6 50Q24 -4 55 14Q86 -4 104 50Q116 120 55 188', '#5fb84f') +
    line(`M55 186V24${many(4, (i) => `M18 ${44 + i * 26}l37 26l37 -26`)}`, C.green, 4),
);
/**
 * At width 96 a leaf is about 166 high, so centred at -84 it reaches from -167 to -1 and its stalk
 * meets the hub. Turns of 60, 180 and 300 degrees then spread the three blades evenly, and the hub
 * is painted over the joint.
 */
export const ceilingFan = mix(
  340,
  380,
  line('M170 0V220', C.steel, 12),
  move(
    many(3, (i) => move(put(leaf, 0, -84, 96), 0, 0, 1, 60 + i * 120)) +
      oval(0, 0, 30, 30, C.amber) +
      oval(0, 0, 12, 12, C.red),
    170,
    200,
  ),
);
/**
 * Storeys are drawn from the top down, so each lower roof covers the foot of the storey above. The
 * parrot goes in after the lowest one and before the bars, which puts it inside the cage.
 */
export const pagoda = mix(
  200,
  400,
  line('M100 0V80', C.silver, 5),
  many(3, (i) => {
    // The roof line and half width grow with each storey: 100 and 36, then 176 and 52, then 252
    // and 68.
    const [y, w] = [100 + i * 76, 36 + i * 16];
    return (
      rect(100 - w, y + 20, 2 * w, i < 2 ? 56 : 120, i < 2 ? C.red : '#ffe9c4') +
      path(
        `M${72 - w} ${y + 14}Q${100 - w} ${y + 16} 100 ${y - 30}Q${100 + w} ${y + 16} ${128 + w} ${y + 14}q-6 20 -24 20H${96 - w}q-18 0 -24 -20`,
        C.amber,
      )
    );
  }),
  [e('parrot'), 100, 336, 100],
  line(
    many(5, (i) => `M${34 + i * 33} 288V388`),
    C.red,
    5,
  ) + rect(20, 384, 160, 14, C.amber, 6),
);
/**
 * The rake is built around the point where handle and teeth meet, then moved to (268, 150). Its
 * nine teeth are 17 apart, from -68 to 68, within the bar of 152.
 */
export const scratcher = mix(
  360,
  450,
  [
    headed(
      doll('uncle', { wear: 'monk', build: 'round', colors: [C.navy], skin: C.blush, arms: ['hip', 'reach'] }),
      e('pig-face'),
      210,
    ),
    140,
    225,
  ],
  move(
    line('M0 0V230', C.oak, 14) +
      rect(-76, -12, 152, 22, C.silver, 6) +
      line(
        many(9, (i) => `M${i * 17 - 68} 0v38`),
        C.silver,
        7,
      ),
    268,
    150,
    1,
    -2,
  ),
  line('M236 226q-14 12 0 24M216 232q-8 10 0 18', C.white, 5),
  [e('musical-notes'), 40, 130, 56],
);
/**
 * Bare shapes, not a finished picture, laid out for a canvas of 280 by 330; both furnaces must
 * keep that size.
 */
const cauldron =
  line('M80 270l-20 52M200 270l20 52M140 280v44', '#8a6a2c', 20) +
  line('M44 190Q0 170 16 130M236 190Q280 170 264 130', '#8a6a2c', 14) +
  oval(140, 216, 104, 80, '#c2953c') +
  rect(40, 140, 200, 26, '#8a6a2c', 10) +
  put(e('yin-yang'), 140, 226, 84);
/**
 * The dome closes on the pot's rim at y 142. As pot and canvas equal those of the open furnace,
 * one can replace the other without a jump.
 */
export const shutFurnace = mix(
  280,
  330,
  [steam(), 214, 70, 80],
  cauldron + path('M52 142Q60 76 140 72T228 142Z', '#c2953c') + oval(140, 62, 20, 18, C.red),
);
/**
 * The skewers fan out by -20, 0 and 20 degrees, and come after the fire so that they stand in
 * front of it.
 */
export const furnace = mix(
  280,
  330,
  [steam(), 140, 50, 90],
  cauldron,
  [e('fire'), 140, 110, 76],
  ...[-1, 0, 1].map((i): Part => [e('oden'), 140 + i * 66, 108, 100, i * 20]),
);
/**
 * The coil is six ovals on an ellipse of 56 by 26; a step of 1.05 radians is about 60 degrees, so
 * they close the ring, and one more oval fills its middle.
 */
export const mopper = mix(
  380,
  330,
  oval(150, 306, 146, 22, 'rgba(174,221,255,0.6)'),
  [e('monkey'), 296, 226, 170],
  line('M250 60L150 220', C.oak, 16) + oval(212, 122, 16, 16, C.wood) + line('M212 122L262 210', C.wood, 18),
  path('M70 240Q20 240 4 190Q-4 290 80 300Z', C.yellow) +
    many(6, (i) => oval(140 + Math.cos(i * 1.05) * 56, 256 + Math.sin(i * 1.05) * 26, 40, 32, C.yellow)) +
    oval(140, 256, 60, 30, C.yellow) +
    line('M84 276q-14 -40 22 -38q22 10 0 22M148 288q-10 -44 30 -42q24 12 0 24', C.orange, 7) +
    rect(132, 194, 50, 22, C.red, 8),
);
/**
 * Ten flames, 36 degrees apart, alternate in colour; an even number is needed for the colours to
 * alternate across the seam as well.
 */
const fireWheel = art(
  180,
  180,
  move(
    many(10, (i) => move(path('M-20 -52Q-24 -76 12 -90Q4 -70 22 -52Z', i % 2 ? C.red : C.orange), 0, 0, 1, i * 36)) +
      oval(0, 0, 52, 52, 'none', { stroke: C.amber, 'stroke-width': 14 }) +
      line('M-46 0H46M-23 -40L23 40M23 -40L-23 40', C.amber, 6),
    90,
    90,
  ),
);
/**
 * The wheels come last and cover the edges of chair and rider. At 150 wide and centred at 344 they
 * reach y 419, the bottom of the canvas, so the chair stands on them.
 */
export const wheelchair = mix(
  360,
  420,
  rect(90, 190, 180, 150, C.navy, 16) + line('M90 196H62M270 196h28', C.steel, 12),
  stand(
    doll('grandpa', {
      wear: 'hero',
      hair: 'buns',
      posture: 'sit',
      mood: 'laughing',
      arms: ['cheer', 'cheer'],
      colors: [C.red],
    }),
    180,
    404,
  ),
  [fireWheel, 76, 344, 150],
  [fireWheel, 284, 344, 150],
);
/**
 * The left leg goes down to y 256 but the right one stops at 160, which leaves 96 open beneath it.
 */
export const table = mix(
  400,
  260,
  rect(40, 20, 30, 236, C.wood, 6) +
    rect(320, 20, 30, 140, C.wood, 6) +
    rect(40, 70, 300, 16, C.walnut) +
    rect(0, 0, 400, 36, C.oak, 12),
);
export const sutras = mix(
  180,
  110,
  rect(14, 72, 156, 34, C.navy, 4) +
    rect(22, 80, 148, 16, C.paper) +
    rect(4, 4, 164, 68, C.amber, 6) +
    rect(30, 12, 112, 52, C.paper),
  [word('真经', { size: 46, font: 'brush' }), 86, 38],
);
/**
 * The basket starts at y 80 and is drawn last, so it hides the lower part of the peaches and they
 * seem to lie in it.
 */
export const peaches = mix(
  200,
  160,
  [e('peach'), 60, 60, 84],
  [e('peach'), 140, 60, 84],
  [e('peach'), 100, 44, 84],
  path('M10 80H190L164 156H36Z', C.oak) + line('M22 106H178M30 132H170', dark(), 5),
);
/** A flat rock that things stand on. */
export const slab = (w: number): Art =>
  art(w, 110, rect(0, 30, w, 80, '#6f5873', 36) + oval(w / 2, 42, w / 2, 40, '#b394a6'));
/**
 * The middle piece hangs 8 lower because the line sags there. The names are kept as literals by as
 * const, so e receives exact names and not plain strings.
 */
export const washing = mix(
  420,
  150,
  line('M0 10Q210 60 420 10', C.butter, 5),
  ...(['t-shirt', 'shorts', 'scarf'] as const).map((name, i): Part => [e(name), 90 + i * 120, i === 1 ? 84 : 76, 110]),
);

/**
 * Order matters here: the head must follow the headless seated figure, and the water strips stay
 * behind both.
 */
export const cover = photo(
  ROCK,
  oval(150, 150, 110, 120, '#ffd3c9') + many(7, (i) => rect(66 + i * 26, 50, 12, 200, light(0.6), 6)),
  [seated, 150, 210, 190],
  [head, 150, 116, 116],
  [peaches, 250, 220, 70],
);

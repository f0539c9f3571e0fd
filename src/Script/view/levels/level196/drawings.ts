/*
 * Stages six idioms as small scenes, with the sky, the village ground and the cover around them.
 * Each entry of PLOTS ties a name to a place and a drawing, and the prefab takes all three from
 * it, so the name has to equal the word spelled in the grid. Within a scene later shapes cover
 * earlier ones: the pond comes first, then the boy, clipped at 166 though his feet are at 186, so
 * that his last 20 units seem to be under water.
 */
import {
  art,
  brick,
  C,
  clip,
  cloud,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  rect,
  stand,
} from '#art/kit/index.ts';

/**
 * Used twice through as: seated with his tea above the tigers, and with a scroll in its place on
 * the cover.
 */
const elder = doll('grandpa', {
  wear: 'tang',
  on: ['long'],
  arms: ['hold', 'hold'],
  holds: { right: 'tea' },
  mood: 'smug',
});
/**
 * Six rungs sit 24 apart, from 14 to 134, between rails that run from 2 to 148.
 */
const ladder = art(40, 150, line(`M5 2V148M35 2V148${many(6, (i) => `M5 ${14 + i * 24}h30`)}`, C.walnut, 6));
/**
 * The ring is a bare stroke: radius 17 with a width of 16 covers 9 to 25 from the centre and
 * leaves the hole open. The cord is drawn first and stops at 14 and 60, just beneath the ring's
 * outer edges at 11 and 61.
 */
const jade = art(
  60,
  80,
  line('M30 2V14M30 60V78M24 78 30 62 36 78', C.red, 4) +
    oval(30, 36, 17, 17, 'none', { stroke: '#19c79a', 'stroke-width': 16 }) +
    line('M14 30q4 -10 14 -12', light(0.8), 4),
);
/**
 * The point given is the middle of the tuft's foot; the blades reach up to 60 above it and 34 to
 * either side.
 */
const grass = (x: number, y: number) =>
  path(`M${x - 26} ${y}l-8 -40 18 22 4 -40 12 36 14 -38 2 42 18 -22 -8 40z`, C.green);

/** Who does what where, from the middle of the grid's upper edge. */
export const PLOTS = [
  {
    name: '上屋抽梯',
    x: -244,
    y: 318,
    art: mix(
      250,
      230,
      rect(14, 140, 128, 84, C.paper),
      rect(58, 168, 38, 56, C.walnut),
      path('M0 146 26 104H130L156 146z', '#5f6b86'),
      stand(doll('uncle', { wear: 'vest', mood: 'terrified', arms: ['cheer', 'cheer'] }), 78, 116, 80),
      [ladder, 214, 130, 42, 16],
      stand(doll('man', { wear: 'overalls', mood: 'evil', arms: ['hip', 'raise'] }), 186, 228, 86),
    ),
  },
  {
    name: '坐山观虎斗',
    x: 6,
    y: 324,
    art: mix(
      250,
      230,
      path('M14 220 88 100Q125 76 162 100L238 220z', '#8aa39a'),
      path('M150 94 162 100 238 220H170z', dark(0.1)),
      stand(elder.as({ posture: 'sit' }), 125, 116, 82),
      [e('tiger'), 72, 178, 100, -20, true],
      [e('tiger'), 178, 178, 100, 20],
      [e('collision'), 125, 158, 46],
    ),
  },
  {
    name: '顺手牵羊',
    x: 250,
    y: 310,
    art: mix(
      240,
      210,
      line('M4 130H110M4 156H110M14 112V176M56 112V176M100 112V176', C.oak, 8),
      [e('ewe'), 66, 152, 108, 0, true],
      line('M104 150Q128 176 152 150', C.red, 4),
      stand(
        doll('aunt', { wear: 'flowery', mood: 'kiss', arms: ['down', 'hold'], holds: { right: 'basket' } }),
        180,
        204,
        112,
      ),
      [e('musical-note'), 222, 50, 30],
    ),
  },
  {
    name: '打草惊蛇',
    x: -248,
    y: 112,
    art: mix(
      240,
      200,
      stand(doll('granny', { mood: 'angry', arms: ['hip', 'swing'] }), 60, 196, 106),
      line('M92 96 146 168', C.walnut, 7),
      [e('snake'), 190, 98, 84, 14],
      [e('red-exclamation-mark'), 222, 44, 40],
      grass(140, 192),
      grass(196, 190),
      grass(168, 198),
    ),
  },
  {
    name: '浑水摸鱼',
    x: 0,
    y: 112,
    art: mix(
      250,
      200,
      oval(125, 152, 122, 46, '#7d5f3a'),
      oval(125, 154, 112, 38, '#b08d57'),
      clip(
        rect(0, 0, 250, 166, C.white),
        mix(
          250,
          200,
          stand(doll('boy', { wear: 'vest', on: ['soot'], mood: 'laughing', arms: ['down', 'raise'] }), 116, 186, 116),
        ).svg,
      ),
      line('M76 164q40 16 80 0M30 150q14 8 28 0M176 172q14 8 28 0', '#7d5f3a', 5),
      [e('fish'), 174, 104, 66, 30],
      [e('fish'), 44, 140, 40, -60],
    ),
  },
  {
    name: '抛砖引玉',
    x: 250,
    y: 112,
    art: mix(
      240,
      200,
      rect(170, 100, 68, 92, '#d9897a'),
      line('M170 122h68M170 146h68M170 170h68M200 100v22M214 122v24M196 146v24', light(0.5), 3),
      line('M100 92Q106 72 126 66M216 92Q196 84 176 104', C.white, 4, { 'stroke-dasharray': '6 9' }),
      stand(doll('uncle', { build: 'stout', wear: 'tang', mood: 'greedy', arms: ['hip', 'high'] }), 58, 196, 108),
      [brick(), 158, 66, 54, 20],
      [jade, 142, 132, 54, 14],
    ),
  },
];

// ---- The village's green, and the bamboo slips of the book that they have all read
export const village = mix(
  750,
  1300,
  path('M-125 130Q-60 110 0 150Q100 50 220 130T470 110T750 120H875V400H-125z', '#b5d9b0'),
  path('M-125 240Q-60 250 0 230Q200 180 400 220T750 200H875V700H-125z', '#a5d873'),
  path('M-125 300H0Q300 330 750 296H875V330H750Q300 366 0 334H-125z', '#ecd9a4'),
  rect(-125, 492, 1000, 908, C.walnut),
  many(20, (i) => rect(i * 50 - 123, 496, 46, 904, i % 2 ? '#d9b36c' : '#cfa75e', 8)),
  line('M-125 626H875M-125 1012H875', C.wine, 6),
);
/**
 * The blue spreads past the 750 by 1624 frame, by 125 at each side and 63 above and below, so
 * there is colour to spare beyond the edges. The village ground overlaps its sides by the same
 * 125.
 */
export const sky = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#d6efff'),
  [cloud(), 150, 100, 220],
  [cloud(), 420, 440, 170],
);

export const cover = photo(
  '#d6efff',
  oval(150, 250, 190, 60, '#a5d873'),
  [e('house'), 236, 160, 90],
  [elder.as({ holds: { right: 'scroll' } }), 104, 166, 160],
);

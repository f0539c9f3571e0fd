/*
 * Draws the pictures of level 226: a meadow with three cabins, the closed and open faces of their
 * doors, and the people in and around the queue. Later arguments of mix() lie over earlier ones,
 * so the order in a list is also the depth. The places and colours are exported because the prefab
 * lays doors and people over the painted ground and has to meet it exactly.
 */
import {
  type Art,
  bin,
  C,
  cropped,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  recolour,
  rect,
  sign,
  silhouette,
  stand,
  tag,
  tent,
  word,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

/** The middles of the three doors, and where the two lanes of the queue stand. */
export const DOORS = [-400, 0, 400] as const;
/**
 * Heights for the prefab: the doors, the far lane of the queue and the near one. Like DOORS they
 * are counted from the middle of the scene, not from a corner of the drawing.
 */
export const [DOOR, FAR, NEAR] = [230, -410, -840];
export const COLOURS = ['#3fa7d6', '#f2864b', '#59b86c'] as const;

/**
 * x is counted from the middle of the 1500 wide meadow, hence 750 + x: the door at -400 gets its
 * cabin around 350. That lets the drawing and the prefab share DOORS.
 */
const cabin = (x: number, color: string): string =>
  move(
    oval(0, 560, 200, 22, dark(0.25)) +
      rect(-180, 0, 360, 560, color, 14) +
      rect(-180, 0, 360, 560, dark(0.2), 14) +
      path('M-196 20Q0-80 196 20V36H-196z', C.mist) +
      rect(110, -70, 24, 70, C.steel),
    750 + x,
    340,
  );
/**
 * Hangs count bows of rope, each 300 wide, between count + 1 posts: rope(1330, 30, 4) sets posts
 * at 30, 330, 630, 930 and 1230. The control point 70 down makes a bow sag by 35.
 */
const rope = (y: number, from: number, count: number): string =>
  line(
    many(count, (i) => `M${from + i * 300} ${y}q150 70 300 0`),
    C.red,
    10,
  ) + many(count + 1, (i) => rect(from - 7 + i * 300, y, 14, 130, C.silver) + oval(from + i * 300, y, 14, 14, C.amber));
/** Three portable toilets on a meadow at dusk; far behind them the stage. */
export const meadow = mix(
  1500,
  1800,
  rect(0, 0, 1500, 600, '#6b4fa3') + rect(0, 190, 1500, 400, '#b765a6') + rect(0, 330, 1500, 300, '#f29a83'),
  path('M600 300L260 0H480zM900 300L1060 0H1280zM750 300L680 0H840z', light(0.16)),
  rect(520, 110, 460, 300, C.night, 12) + line('M520 400V110H980V400', C.silver, 12),
  [word('西瓜音乐节', { size: 64, color: C.yellow }), 750, 160],
  ...(['guitar', 'watermelon', 'drum'] as const).map((name, i): Part => [e(name), 630 + i * 120, 246, 90]),
  line('M0 60Q260 170 520 110M980 110Q1240 170 1500 60', light(0.6), 4),
  many(12, (i) =>
    oval(
      i < 6 ? 40 + i * 84 : 530 + i * 84,
      136 - Math.abs((i < 6 ? i : 11 - i) - 3.6) ** 2 * 4,
      12,
      15,
      [C.yellow, C.mint, C.pink][i % 3]!,
    ),
  ),
  many(30, (i) => oval(i * 52, 560 - (i % 3) * 16, 30, 50, C.plum)),
  rect(0, 570, 1500, 1230, '#6fae6a') + path('M100 890H1400Q1500 1000 1500 1100V1360H0V1060z', '#8cc277'),
  line('M-40 1290H1380Q1560 1500 1380 1720H-40', '#d9c08f', 170),
  line(
    many(16, (i) => `M${40 + ((i * 373) % 1420)} ${930 + ((i * 131) % 200)}l8 22l10-26l6 26`),
    '#5a9a58',
    5,
  ),
  ...DOORS.map((x, i) => cabin(x, COLOURS[i]!)),
  rope(1330, 30, 4),
  stand(tent(C.violet), 70, 760, 200),
  stand(bin(C.steel), 1420, 920, 110),
  [sign('前方99人', C.wine), 1070, 1130, 220],
  [e('ticket'), 1400, 1730, 76, -20],
  [e('beverage-box'), 640, 1750, 56, 70],
);

// The doors
export const shut = (color: string): Art =>
  mix(
    300,
    440,
    rect(0, 0, 300, 440, color, 12) + line('M90 30h120M90 52h120', dark(0.25), 9) + rect(256, 220, 18, 76, C.mist, 8),
    [e('restroom'), 150, 150, 110],
    [tag('有人', C.wine), 150, 290, 130],
  );
/**
 * The sheet is 300 by 440 like that of shut(), so the two can take each other's place. Whatever is
 * inside comes after the toilet and before the door leaf, and so stands in front of the one and
 * behind the other.
 */
export const open = (color: string, ...inside: (Part | string)[]): Art =>
  mix(
    300,
    440,
    rect(0, 0, 300, 440, '#fff1c9', 12) + rect(0, 380, 300, 60, '#c9b99a'),
    [e('toilet'), 170, 340, 170],
    ...inside,
    path('M0 0L30 20V420L0 440z', color),
  );
/**
 * A part is a picture with its middle x and y and, if given, its width and turn. The customer
 * follows the barber in the list and therefore sits in front of him.
 */
export const barbers = open(
  COLOURS[0],
  [
    doll('man', {
      wear: 'waiter',
      hair: 'mohawk',
      arms: ['wave', 'raise'],
      holds: { right: [e('scissors'), 80] },
      mood: 'surprised',
    }),
    190,
    180,
    210,
  ],
  [doll('uncle', { wear: 'sheet', hat: 'curlers', posture: 'sit', mood: 'terrified' }), 130, 300, 190],
);
/**
 * Kept apart from the door's own pictures, because the prefab places it as a find of its own, and
 * finding it is what makes the first door answer to taps.
 */
export const shopSign = mix(300, 130, [e('barber-pole'), 36, 66, 120], [tag('营业中', C.rose), 184, 66, 230]);
/**
 * The turn of 180 stands her on her head, with the lotus above her upturned feet.
 */
export const yogi = mix(
  260,
  400,
  [
    doll('woman', { wear: 'tracksuit', colors: [C.violet], hair: 'bun', arms: ['reach', 'reach'], mood: 'blink' }),
    130,
    196,
    240,
    180,
  ],
  [e('lotus'), 130, 28, 70],
);
export const dancer = mix(
  270,
  400,
  [doll('uncle', { wear: 'flowery', on: ['sunglasses'], arms: ['fist', 'swing'], mood: 'cheeky' }), 140, 220, 240, -12],
  [e('mirror-ball'), 220, 40, 76],
  [e('musical-notes'), 44, 50, 70],
);

// The queue
export const waiting = [
  doll('woman', { wear: 'hoodie', hair: 'ponytail', arms: ['lap', 'lap'], mood: 'nervous' }),
  doll('man', { wear: 'print', hair: 'curly', arms: ['cross', 'cross'], mood: 'bored' }),
  doll('aunt', { arms: ['hip', 'hip'], mood: 'sulky' }),
  doll('man', { wear: 'striped', hat: 'cap', arms: ['lap', 'lap'], mood: 'hot' }),
] as const;
/**
 * The prop is drawn first, so the flat figure covers its upper end and it seems to lean from
 * behind.
 */
export const standIn = mix(
  300,
  450,
  line('M170 280l90 164', C.walnut, 14),
  [silhouette(doll('man'), '#cf9f68'), 150, 225],
  line('M112 140h2M186 140h2M120 180q30 20 60 0', C.ink, 10),
  [word('本人', { size: 56, color: C.wine }), 150, 290],
);
/**
 * The doll goes in as bare svg, without a place or width, so it keeps its own coordinates on this
 * sheet. The mushrooms are set by those coordinates and would miss it if the doll were placed
 * differently.
 */
export const mouldy = mix(
  300,
  450,
  doll('man', { wear: 'tee', colors: ['#7d9471'], on: ['long'], arms: ['flop', 'flop'], mood: 'gloomy' }).svg,
  [e('spider-web'), 240, 350, 120],
  [e('mushroom'), 120, 44, 84, -12],
  [e('mushroom'), 196, 54, 60, 20],
  [e('mushroom'), 70, 420, 60],
);
/**
 * 黄牛, a yellow ox, is Chinese slang for a ticket tout. Turning the emoji's three light greys amber
 * is what makes the pun visible.
 */
export const tout = mix(
  320,
  450,
  [
    headed(
      doll('man', { wear: 'jacket', arms: ['hip', 'raise'] }),
      recolour(e('cow-face'), { '#f3eef8': C.amber, '#e6e6e6': C.amber, '#d3d3d3': C.amber }),
      230,
    ),
    150,
    225,
  ],
  [tag('卖号', C.red), 220, 300, 190, 8],
);
/**
 * Broad white bands go on first and thin lilac creases over them. The loose end runs out to the
 * right and stops near 310, 430, where the second roll lies.
 */
export const mummy = mix(
  340,
  450,
  doll('man', { wear: 'sheet', hat: 'bandage', arms: ['carry', 'carry'], mood: 'smug' }).svg,
  line('M70 100l160 14M76 196l150-10M84 250l130 24M84 300l134-20M80 340l140 26M80 400l140-20', C.white, 26),
  line('M84 262l130 24M84 312l134-20M80 352l140 26', C.lilac, 4) + line('M220 380q60 0 50 40t40 10', C.white, 20),
  [e('roll-of-paper'), 150, 320, 110],
  [e('roll-of-paper'), 304, 414, 70],
);
/**
 * Built from back to front: the ring of earth, the dark hole, the man cut off by a sheet 280 high,
 * and six clods over the edge that hide where he ends.
 */
export const tunneller = mix(
  280,
  250,
  oval(140, 206, 136, 40, '#7a4b33') + oval(140, 200, 100, 24, C.night),
  [
    cropped(
      mix(
        300,
        280,
        doll('man', { hat: 'helmet', arms: ['wave', 'raise'], holds: { right: [e('pick'), 110] }, mood: 'suspicious' })
          .svg,
      ),
    ),
    140,
    106,
    220,
  ],
  many(6, (i) => oval(40 + i * 40, 222 + (i % 2) * 6, 28, 18, '#8f5c3e')),
);
/**
 * The strings meet at 150, 230 and come first, so the balloons cover their upper ends and the man
 * their lower one.
 */
export const balloonist = mix(
  240,
  420,
  line('M150 230L70 110M150 230L130 90M150 230L190 110', C.white, 3),
  oval(64, 76, 46, 54, C.yellow) + oval(190, 76, 46, 54, C.mint) + oval(128, 56, 48, 56, C.rose),
  [doll('man', { wear: 'tracksuit', arms: ['lap', 'high'], mood: 'cheeky' }), 110, 300, 160, 8],
);
/**
 * Dove and roll both overlap the short red string, which hides its two ends.
 */
export const pigeon = mix(
  240,
  210,
  line('M120 110v30', C.red, 6),
  [e('dove'), 120, 66, 150],
  [e('roll-of-paper'), 120, 168, 84],
);
/**
 * The same dove without a roll, used as the decoy next to the pigeon.
 */
export const bird = e('dove');

/**
 * Made from the real door and two people of the queue, so changes to them reach the cover as well.
 */
export const cover = photo(
  '#b765a6',
  rect(0, 180, 300, 80, '#6fae6a'),
  [shut(COLOURS[0]), 220, 130, 100],
  [waiting[0], 124, 166, 100],
  [waiting[3], 56, 176, 100],
);

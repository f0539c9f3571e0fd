/*
 * Draws a Tang poet's world with telephones in it, for a level that links verses to modern posts.
 * `pictures` and the data's `pairs` belong together by position: the prefab hands both lists over
 * side by side, so an entry added or moved in one needs the same in the other. The lake, the
 * pigeon, the poet and the two card faces go to the level, and the cover uses the poet again.
 */
import {
  art,
  C,
  doll,
  emoji as e,
  gourd,
  light,
  line,
  mix,
  oval,
  path,
  photo,
  rect,
  stand,
  word,
} from '#art/kit/index.ts';
import { TAP_CARD } from '#script/view/kinds/DrawLines/prefab.ts';

export const poet = doll('man', {
  hat: 'scholar',
  wear: 'robe',
  colors: [C.white],
  on: ['wisps'],
  arms: ['hip', 'raise'],
  holds: { right: 'phone' },
  mood: 'wronged',
});
/**
 * In the order of `pairs`: the fish, for example, is seventh here as 独钓寒江雪 is there.
 */
export const pictures = [
  e('alarm-clock'),
  e('round-pushpin'),
  e('elevator'),
  e('hair-pick'),
  e('woozy-face'),
  e('postbox'),
  e('fish'),
  e('fork-and-knife-with-plate'),
];

const [w, h] = TAP_CARD;
/** A scroll, and a message. */
export const cards = [
  art(
    w,
    h,
    rect(4, 5, w - 8, h - 10, '#fbf0d4') +
      line(`M10 9H${w - 10}M10 ${h - 9}H${w - 10}`, '#c9a66b', 4) +
      rect(0, 0, 12, h, C.walnut, 6) +
      rect(w - 12, 0, 12, h, C.walnut, 6),
  ),
  art(w, h, rect(0, 0, w - 12, h, '#c4f0a0', 22) + path(`M${w - 14} 22l14 10-14 12z`, '#c4f0a0')),
] as const;

/**
 * A ridge from x -125 to 875: its curves are 125, 120, 110, 130, 120, 140, 130 and 125 wide, 1000
 * in all. The fill goes down to 1300, below the shore at 1240, so the water must be painted after
 * the ridges. Each nearer ridge starts 300 lower and is darker.
 */
const peaks = (y: number, color: string) =>
  path(
    `M-125 ${y}q60 -90 125 0q50 -220 120 -90t110 -60q60 -170 130 20t120 -30q70 -190 140 10t130 40q60 -120 125 20V1300H-125z`,
    color,
  );
/** A letter by carrier pigeon has a red dot, too. */
export const pigeon = mix(120, 110, [e('dove', { '#d3d3d3': C.white }), 56, 56, 100], oval(98, 20, 21, 17, C.red), [
  word('99', { font: 'digits', size: 22, color: C.white }),
  98,
  20,
]);

/** Mountains and a lake in ink, where even the angler looks at his phone. */
export const lake = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#cfdcd6'),
  oval(375, 440, 44, 44, '#fff6d6'),
  peaks(560, '#aebfbd'),
  peaks(860, '#8aa3a3'),
  peaks(1160, '#66858a'),
  rect(-125, 1240, 1000, 447, '#a9cbd0'),
  line('M300 1420h70M600 1560h110M330 1580h120M660 1400h60', light(0.6), 5),
  path('M-125 1420L0 1400Q160 1380 250 1480T230 1687H-125z', '#6f8f6a'),
  stand(
    doll('grandpa', {
      hat: 'straw',
      wear: 'rags',
      posture: 'sit',
      mood: 'bored',
      arms: ['lap', 'hold'],
      holds: { right: 'phone' },
    }),
    500,
    1456,
    84,
  ),
  path('M390 1426Q500 1450 620 1420L586 1466H424z', C.walnut),
  line('M560 1432 680 1364', C.ink, 4),
  line('M680 1364V1440', C.white, 2),
  [e('snowflake'), 680, 1444, 34],
  oval(330, 1540, 50, 14, C.jade),
  oval(396, 1566, 34, 10, C.jade),
  [e('duck'), 560, 1550, 60],
  [gourd(), 190, 1560, 50, 24],
);

export const cover = photo(
  '#aebfbd',
  oval(236, 70, 36, 36, '#fff6d6'),
  [poet, 124, 170, 170],
  [e('red-heart'), 236, 150, 48],
  [e('thumbs-up'), 240, 204, 44],
);

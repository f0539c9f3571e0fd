/*
 * Draws the street scene of level 191: the policeman who reads, the road with its houses, the car
 * from behind, and blank stickers cut to the length of their text. The stickers' words are not
 * drawn here; the prefab sets them character by character on top. The car's drawing is tied to
 * screen places, so moving it in the prefab or changing its frame shifts it under stickers that
 * keep their own positions.
 */
import {
  type Art,
  art,
  C,
  car,
  cloud,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  path,
  photo,
  print,
  rect,
  stand,
  trafficLight,
} from '#art/kit/index.ts';

export const policeman = doll('uncle', { hat: 'police', wear: 'police', mood: 'speechless' });

/**
 * A house from its top down to the street at y 600, with nine windows in three rows. The lowest
 * row ends 116 below the top, so a top beyond 484 would push windows into the road. The road
 * cycles through 380, 468 and 424, which keeps clear of that, and its step of 130 leaves 8 between
 * houses 122 wide.
 */
const block = (x: number, top: number, color: string): string =>
  rect(x, top, 122, 600 - top, color, 6) +
  many(9, (i) => rect(x + 16 + (i % 3) * 34, top + 18 + Math.floor(i / 3) * 38, 22, 22, light(0.7), 3));
/** A road into town, on which a snail is overtaking. */
export const road = mix(
  1100,
  1700,
  rect(0, 0, 1100, 600, C.sky),
  [cloud(), 700, 120, 240],
  many(8, (i) => block(40 + i * 130, 380 + ((i * 2) % 3) * 44, i % 2 ? '#f3dcb8' : '#c5d3ea')),
  rect(0, 600, 1100, 1100, '#5b6072'),
  stand(trafficLight('green'), 260, 660, 42),
  path('M400 1520l-42 190M740 1520l42 190', 'none', {
    stroke: dark(0.3),
    'stroke-width': 34,
    'stroke-dasharray': '14 9',
  }),
  line('M500 1568h-50M510 1594h-80', light(0.7), 6),
  [e('snail'), 580, 1568, 110, 0, true],
);

/** The car from behind; places in it are those of the screen at x - 375, 220 - y. */
export const rear = mix(
  750,
  890,
  rect(60, 740, 130, 150, C.night, 30) + rect(560, 740, 130, 150, C.night, 30),
  path('M130 10H620Q690 10 706 90L744 330V720H6V330L44 90Q60 10 130 10', '#f0584a'),
  path('M130 44H620Q664 44 674 100L704 290H46L76 100Q86 44 130 44', '#35507a'),
  path('M180 44h70L130 290H60zM290 44h24L194 290h-24z', light(0.12)),
  line('M20 308H730', dark(0.18), 5),
  many(2, (i) => rect(6 + i * 684, 420, 54, 190, C.wine, 16) + rect(14 + i * 684, 432, 38, 70, C.yellow, 12)),
  rect(0, 640, 750, 130, '#3d4154', 40),
  [e('adhesive-bandage'), 680, 630, 90, 20],
  [e('herb'), 60, 640, 90, -40],
  [
    mix(230, 66, rect(0, 0, 230, 66, C.blue, 8, { stroke: C.white, 'stroke-width': 4 }), [
      print('慢A·00001', 36, C.white),
      115,
      33,
    ]),
    375,
    796,
    230,
    9,
  ],
);

/** What so many characters of that width are printed on. */
export const label = (count: number, cell: number, color: string): Art =>
  art(count * cell + 20, 90, rect(0, 0, count * cell + 20, 90, color, 22));

/**
 * Repeats the snail and the red car on a small scale, with a plain road instead of the full
 * street.
 */
export const cover = photo(
  C.sky,
  rect(0, 190, 300, 80, '#5b6072'),
  stand(car('#f0584a', { sign: '实习' }), 126, 220, 220),
  [e('snail'), 256, 214, 56, 0, true],
);

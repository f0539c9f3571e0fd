import {
  C,
  dark,
  doll,
  emoji as e,
  faceOf,
  light,
  line,
  type Mood,
  many,
  mix,
  oval,
  path,
  photo,
  rect,
} from '#art/kit/index.ts';

export const brother = doll('boy', { wear: 'pajamas', arms: ['mouth', 'raise'], holds: { right: 'pencil' } });

/** Father's head on the pillow. */
export const head = (mood: Mood) =>
  mix(
    240,
    200,
    oval(22, 112, 18, 22, C.shade),
    oval(218, 112, 18, 22, C.shade),
    oval(120, 88, 102, 84, C.ink),
    oval(120, 110, 98, 86, C.skin),
    line('M70 40q50-26 100-4', C.ink, 7),
    [faceOf(mood), 120, 116, 170],
  );

/** Father from above, on a bamboo mat: his vest is the paper. */
export const nap = mix(
  750,
  1624,
  rect(0, 0, 750, 1624, '#b9cf86'),
  line(
    many(58, (i) => `M0 ${i * 28}H750`),
    dark(0.09),
    4,
  ),
  line(
    many(6, (i) => `M${i * 140 + 25} 0V1624`),
    light(0.25),
    6,
  ),
  rect(0, 0, 750, 280, C.wood),
  many(5, (i) => rect(24 + i * 144, 24, 126, 220, C.walnut, 16)),
  rect(0, 264, 750, 30, C.oak, 10),
  rect(180, 470, 440, 190, dark(0.15), 60),
  rect(180, 458, 440, 190, '#ffb3cc', 60),
  line('M150 700Q30 760 44 1090M600 700Q720 760 706 1090', C.skin, 76),
  oval(48, 1120, 44, 50, C.skin),
  oval(702, 1120, 44, 50, C.skin),
  line('M250 1400V1580M500 1400V1580', C.skin, 130),
  path('M110 1150H640L620 1480H400L375 1400L350 1480H130z', C.blue),
  many(14, (i) => oval(170 + (i % 5) * 104, 1250 + Math.floor(i / 5) * 90 + (i % 2) * 20, 14, 14, light(0.6))),
  rect(120, 630, 510, 200, C.skin, 80),
  path(
    'M170 634H270Q375 700 480 634H580Q590 700 646 740Q690 960 650 1190Q375 1240 100 1190Q60 960 104 740Q160 700 170 634z',
    C.white,
  ),
  line('M124 1170Q375 1214 626 1170', dark(0.07), 14),
  [head('blink'), 385, 580, 230],
  [e('folding-hand-fan'), 660, 560, 130, 20],
);

export const cover = photo(
  '#b9cf86',
  rect(60, 50, 180, 90, '#ffb3cc', 30),
  oval(150, 250, 130, 100, C.white),
  [head('asleep'), 150, 110, 130],
  [e('pen'), 70, 196, 80],
);

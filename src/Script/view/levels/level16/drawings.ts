import {
  C,
  clip,
  dark,
  doll,
  emoji as e,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  rect,
  sofa,
  stand,
  table,
  tableLamp,
  word,
} from '#art/kit/index.ts';

/** A sleeper at night: its window, and below it the bunk, a lamp and their luggage. */
export const train = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#6f86b8'),
  line(
    many(9, (i) => `M${-65 + i * 110} -63V1250`),
    dark(0.1),
    5,
  ),
  rect(-60, 330, 870, 860, C.mist, 46),
  rect(-40, 350, 830, 820, '#27305f', 34),
  many(26, (i) => oval(-10 + ((i * 197) % 770), 380 + ((i * 71) % 480), 3, 3, C.butter)),
  [e('crescent-moon'), 375, 520, 74],
  clip(
    rect(-40, 350, 830, 820, '#000', 34),
    path('M-40 1170V990q150-90 320-10t300-30t230 20v200z', '#1b2247') +
      path('M-40 1170v-90q240-60 440 0t400-20v110z', '#141a38'),
  ),
  rect(-125, 1250, 1000, 437, '#a9795c'),
  rect(-125, 1240, 1000, 16, '#d9b08c'),
  stand(sofa(C.jade), 560, 1480, 400),
  stand(table(C.butter), 350, 1500, 150),
  stand(tableLamp(C.yellow, true), 350, 1434, 70),
  stand(e('luggage'), 700, 1540, 120),
);
export const stranger = doll('man', {
  wear: 'hoodie',
  colors: [C.jade, C.white],
  arms: ['shrug', 'shrug'],
  mood: 'dizzy',
});
export const pictures = [
  e('thinking-face'),
  e('relieved-face'),
  e('ok-hand-light'),
  e('cooked-rice'),
  e('money-with-wings'),
  e('busts-in-silhouette'),
  e('high-voltage'),
  e('dashing-away'),
];

export const cover = photo(
  C.navy,
  rect(150, 96, 120, 84, '#8f9fd8', 16),
  [e('crescent-moon'), 236, 128, 40],
  [stranger, 110, 196, 190],
  [word('嘎哈？', { color: C.yellow, size: 60 }), 204, 60, 150, 6],
);

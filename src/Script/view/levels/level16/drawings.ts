/*
 * Draws the train scene, the onlooker, one picture for each dialect pair, and the cover. The
 * prefab lays the scene and the onlooker under the linking game, and passes the pictures to both
 * the level and its answer page. The cover reuses the onlooker, so a change to his look shows in
 * both places.
 */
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

/** A train at sunset: its window, and below it a seat, a lamp and somebody's luggage. */
export const train = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#7fa3b8'),
  line(
    many(9, (i) => `M${-65 + i * 110} -63V1250`),
    dark(0.1),
    5,
  ),
  rect(-60, 330, 870, 860, C.mist, 46),
  rect(-40, 350, 830, 820, '#ffd3a0', 34),
  oval(375, 760, 150, 150, '#ffe3b5') + oval(375, 760, 96, 96, '#ff9d5c'),
  clip(
    rect(-40, 350, 830, 820, '#000', 34),
    path('M-40 1170V860q150-130 320-20t300-50t230 30v350z', '#d79a8a') +
      path('M-40 1170V980q240-60 440 0t400-20v210z', '#9c8a6a') +
      path('M-40 1170v-90q240-30 440 0t400-10v100z', '#7d7a55'),
  ),
  rect(-125, 1250, 1000, 437, '#a9795c'),
  rect(-125, 1240, 1000, 16, '#d9b08c'),
  stand(sofa(C.jade), 230, 1462, 380),
  stand(table(C.butter), 480, 1470, 130),
  stand(tableLamp(C.yellow, true), 480, 1410, 66),
  stand(e('luggage'), 84, 1474, 100),
);
export const stranger = doll('man', {
  wear: 'hoodie',
  colors: [C.jade, C.white],
  arms: ['shrug', 'shrug'],
  mood: 'dizzy',
});
/**
 * Kept in the order of `pairs` in data.ts, since nothing but position ties a picture to its words:
 * index 3, the cooked rice, goes with 恰饭 and 吃饭. A pair added, dropped or moved there needs the
 * same change here.
 */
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

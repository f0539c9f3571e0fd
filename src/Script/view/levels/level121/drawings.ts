/*
 * Draws a fish and a ram bathing in a tureen over a kitchen fire, the people who cook and taste,
 * and the level's cover. Small pictures are nested in larger ones, and later parts paint over
 * earlier ones, so the order of arguments decides what is hidden. The bathers and the tureen stay
 * separate because both the scene and the cover join them at sizes of their own.
 */
import {
  art,
  C,
  clip,
  doll,
  emoji as e,
  glow,
  jar,
  line,
  many,
  mix,
  oval,
  type Part,
  PHONE,
  path,
  photo,
  put,
  rect,
  room,
  stand,
  steam,
  written,
} from '#art/kit/index.ts';

// ---- A tureen in which a fish and a ram take a bath
const BLUE = '#3f74c9';
const BELLY = 'M30 130H690Q735 440 590 620H130Q-15 440 30 130z';
/**
 * The wave along the belly has 11 humps of 48, running from x 100 to 628; the clip cuts it and the
 * shade to the outline of BELLY.
 */
const tureen = art(
  720,
  680,
  rect(190, 600, 340, 70, '#dfe8f5', 16) +
    path(BELLY, '#f8fbff') +
    clip(
      path(BELLY, '#000'),
      path('M620 130Q680 430 520 620H720V130z', 'rgba(63,116,201,0.08)') +
        line(`M100 606${many(11, () => 'q24-24 48 0')}`, BLUE, 7),
    ) +
    rect(10, 106, 700, 40, BLUE, 20) +
    many(17, (i) => oval(40 + i * 40, 126, 7, 7, C.white)),
);
const towel = art(90, 34, rect(0, 0, 90, 34, C.white, 12) + line('M18 4V30M72 4V30', C.pink, 7));
const bathers = mix(
  620,
  200,
  [steam(), 310, 80, 130],
  [e('fish'), 130, 130, 190, 50],
  [e('ram'), 480, 150, 240],
  [towel, 420, 44, 64, -10],
  [e('leafy-green'), 300, 160, 100],
);
/**
 * The bathers come before the tureen, whose rim and belly then hide their lower halves. Swap the
 * two and they float in front of it.
 */
export const place = mix(
  750,
  1624,
  [room({ ...PHONE, edge: 1060, wall: '#c8503f', paper: 'bricks', ground: '#6b4433', floor: 'slabs' }), 375, 812],
  [bathers, 375, 372],
  glow(375, 1020, 260),
  rect(170, 1060, 410, 130, '#4a3a44', 20),
  ...[250, 335, 420, 505].map((x): Part => [e('fire'), x, 1016, 120]),
  [tureen, 375, 650],
  stand(jar('盐'), 690, 1066, 80),
);
/** Hangs from the ceiling. */
export const drying = mix(
  750,
  88,
  line('M0 6H750', C.walnut, 6),
  ...(['hot-pepper', 'fish', 'garlic', 'hot-pepper', 'fish', 'hot-pepper', 'garlic', 'fish'] as const).flatMap(
    (food, i): (Part | string)[] => [
      line(`M${48 + i * 93} 6v20`, C.oak, 4),
      [e(food), 48 + i * 93, 50, 66, food === 'fish' ? -90 : 0],
    ],
  ),
);
export const hostess = doll('aunt', { wear: 'apron' });
export const taster = mix(
  380,
  430,
  oval(190, 250, 170, 170, C.sky),
  clip(oval(190, 250, 170, 170, '#000'), put(doll('uncle', { hair: 'bald', mood: 'dazzled' }), 190, 400, 420)),
  oval(150, 281, 30, 13, C.skin) + oval(230, 281, 30, 13, C.skin), // they have just left
  line('M90 50q30-34 64-14M226 30q36-16 64 20', C.ink, 16),
  line('M126 70v26M254 66v26', C.steel, 6),
);

export const cover = photo(
  '#c8503f',
  [bathers, 150, 62, 170],
  [tureen, 150, 152, 190],
  [written('鲜', '#24509e'), 150, 156, 130],
);

/*
 * Draws a kite over a yellow field, the boy who flies it, the homework that flies off at the end,
 * and the cover. The kite is one picture, used large in the scene and small on the cover, and in
 * both places it is painted after its string.
 */
import {
  art,
  C,
  doll,
  emoji as e,
  land,
  line,
  mix,
  PHONE,
  paper,
  path,
  photo,
  rect,
  stand,
  willow,
  written,
} from '#art/kit/index.ts';

// ---- A kite over fields of rape; its string ends with the boy
const SAIL = 'M350 10Q520 40 660 110Q700 380 630 610Q480 660 350 700Q220 660 70 610Q0 380 40 110Q180 40 350 10z';
const kite = mix(
  700,
  710,
  path(SAIL, '#fff8e1', { stroke: C.rose, 'stroke-width': 18, 'stroke-linejoin': 'round' }),
  line('M48 116L626 604M652 116L74 604M350 20V690', '#f3e3b8', 7),
  [e('cherry-blossom'), 92, 156, 70],
  [e('cherry-blossom'), 610, 156, 70],
  [e('butterfly'), 574, 560, 70, 20],
);
const swallow = art(
  120,
  70,
  path('M4 10Q40 10 58 34Q76 6 116 4Q88 22 76 44L96 68L64 52L40 68L48 44Q34 22 4 10z', C.navy),
);
/**
 * The kite's middle is 197 above the middle of the picture, close to the 185 at which the prefab
 * sets the character. String and tails start at y 950, just inside the kite's lower tip, which
 * hides their ends.
 */
export const place = mix(
  750,
  1624,
  [
    land({ ...PHONE, edge: 1080, sky: '#a9e2ff', ground: '#ffe04d', floor: 'grass', far: 'hills', clouds: 5 }),
    375,
    812,
  ],
  stand(willow(), 680, 1170, 240),
  line('M375 950Q310 1060 190 1030Q90 1010 110 1170', C.white, 5),
  line('M390 950q70 20 60 60t70 50', C.rose, 16),
  line('M380 950q30 50 20 80t60 60', C.amber, 12),
  [kite, 375, 615, 710],
  stand(e('ox'), 520, 1168, 84),
);
export const pupil = doll('boy', { hat: ['cap', C.yellow], build: 'teen' });
export const homework = mix(
  660,
  420,
  [paper('寒假\n作业'), 130, 250, 170, -24],
  [paper('口算'), 330, 130, 160, 10],
  [paper('作文'), 540, 240, 170, 28],
  [swallow, 170, 70, 120],
  [swallow, 540, 60, 100],
);

/**
 * Kite and character share their middle and the tilt of 12, so change both together.
 */
export const cover = photo(
  '#a9e2ff',
  rect(18, 206, 264, 40, '#ffe04d'),
  line('M180 170Q140 220 70 200', C.white, 3),
  [kite, 180, 104, 150, 12],
  [written('春', C.green), 180, 104, 110, 12],
  stand(pupil.as({ mood: 'happy', arms: ['down', 'raise'] }), 58, 262, 64),
);

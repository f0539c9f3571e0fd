/*
 * Draws the scenery, the figures and the phrase pictures of level 135. Kit shapes are strung
 * together or set into sized pictures, and what comes later is painted over what came before.
 * Clouds, flowers and raindrops are spread by products and remainders instead of chance, so the
 * pictures come out the same on each run: the first flower on the road picture is at 210, -300 and
 * the second at 277, -259.
 */
import {
  art,
  blossomTree,
  C,
  car,
  centred,
  doll,
  emoji as e,
  hut,
  jar,
  light,
  line,
  many,
  mix,
  oval,
  path,
  put,
  rect,
  stand,
  willow,
  word,
} from '#art/kit/index.ts';

// ---- A road into the distance on a grey day in spring
export const road = centred(
  1100,
  1940,
  rect(-550, -970, 1100, 970, '#c4d3dc'),
  many(6, (i) => oval(-480 + i * 190, -700 + (i % 2) * 50, 150, 60, '#aebfcd')),
  path('M-550-360Q-380-560-170-410Q60-540 240-420Q420-520 550-400V0H-550z', '#9dbdb0'),
  rect(-550, -370, 1100, 1340, '#8fbf83'),
  path('M130-370Q-40-260-80-170Q-160-20-560 60V970H560V60Q160-60 150-220T200-370z', '#d9c7a3'),
  oval(-60, -30, 70, 12, light(0.45)),
  oval(70, -150, 44, 8, light(0.45)),
  stand(willow(), -340, -220, 230),
  stand(willow(), -130, -340, 110),
  many(12, (i) => oval(210 + ((i * 67) % 300), -300 + ((i * 41) % 200), 6, 5, i % 2 ? C.butter : C.white)),
);
export const dumu = doll('man', {
  hair: 'topknot',
  hat: 'official',
  on: ['moustache'],
  wear: 'robe',
  colors: [C.plum, C.butter, C.night],
  arms: ['hip', 'show'],
  holds: { right: 'gourd' },
});
const boy = doll('boy', { hair: 'tuft', hat: 'straw', wear: 'vest', arms: ['hip', 'raise'], mood: 'happy' });
/**
 * The boy comes first in the list, so the buffalo is painted over his lower half and he seems to
 * ride it.
 */
export const cowherd = mix(240, 290, [boy, 140, 94, 140], [e('water-buffalo'), 120, 190, 230]);

// ---- What the phrases look like
export const drizzle = art(
  800,
  620,
  line(
    many(70, (i) => `M${20 + ((i * 137) % 770)} ${10 + ((i * 89) % 570)}l-10 32`),
    light(0.75),
    4,
  ),
);
const PAINTS = [C.blue, C.yellow, C.white, C.jade, C.orange];
/**
 * Each car is 34 further left, 38 lower and 22 larger than the one before, from 90 at 236, 26 to
 * 178 at 100, 178, so the queue comes towards the viewer.
 */
export const jam = art(
  300,
  230,
  many(5, (i) => put(car(PAINTS[i]), 236 - i * 34, 26 + i * 38, 90 + i * 22)),
);
export const walker = doll('uncle', {
  wear: 'robe',
  colors: [C.jade, C.butter, C.green],
  arms: ['down', 'raise'],
  holds: { right: 'umbrella' },
  mood: 'gloomy',
});
export const driver = mix(
  240,
  190,
  stand(car(C.red), 120, 190, 240),
  [e('weary-face'), 120, 96, 62],
  [e('ghost'), 150, 36, 66, 14],
);
/**
 * Bare markup, not a picture: it fills x 150 to 208 and needs a host about 210 by 200 with its
 * right side free.
 */
const banner = (sign: string, color: string): string =>
  line('M150 196V8', C.walnut, 7) +
  rect(152, 10, 56, 74, color, 5) +
  put(word(sign, { size: 46, font: 'brush', color: C.white }), 180, 47);
export const inn = mix(210, 200, banner('酒', C.red), stand(hut(), 80, 200, 160), stand(jar(), 160, 200, 50));
export const privy = mix(
  210,
  200,
  banner('厕', C.blue),
  rect(20, 50, 110, 150, C.sky, 10),
  rect(12, 40, 126, 22, C.navy, 10),
  rect(36, 72, 78, 128, C.white, 6),
  [word('有人', { size: 32, color: C.red }), 75, 110],
);
export const village = mix(
  290,
  160,
  stand(blossomTree(), 50, 156, 96),
  stand(blossomTree(), 240, 156, 96),
  stand(blossomTree(), 150, 130, 90),
  stand(hut(), 112, 160, 84),
  stand(hut(), 190, 160, 70),
);
/**
 * The bar is drawn twice along one line. The red copy is dashed, 12 on and 36 off, and the white
 * one shows through the gaps.
 */
export const tollGate = mix(
  260,
  160,
  line('M24 50V154M236 50V154', C.steel, 16),
  rect(0, 4, 260, 60, C.red, 12),
  [word('收费站', { size: 44, color: C.white }), 130, 34],
  line('M30 122H210', C.white, 14),
  line('M30 122H210', C.red, 14, { 'stroke-dasharray': '12 36' }),
);

/*
 * Draws the old master, a hand sign with 666, and the mountain top where the scroll hangs. The
 * summit is painted from back to front: sky and sun, the ranges, the pine, the cloth with its
 * paper, then rollers and pupils. The paper is 520 square with its middle at 375, 922, where the
 * dashed guides cross, so paper and guides have to move together.
 */
import {
  C,
  cloud,
  dark,
  doll,
  emoji as e,
  incense,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  rect,
  sfx,
  stand,
  word,
} from '#art/kit/index.ts';

export const master = doll('grandpa', {
  hair: 'topknot',
  on: ['long'],
  wear: 'robe',
  colors: [C.white, C.navy],
  arms: ['behind', 'point'],
});

const pupil = doll('boy', { hair: 'bald', wear: 'robe', colors: [C.orange, C.walnut] });

/**
 * A tuft that sits on the branch, which runs at about y 540.
 */
const needles = (x: number): string => oval(x, 516, 76, 22, '#2f6b55') + oval(x - 10, 502, 52, 20, '#3f8f6b');
/**
 * The foot is 2w wide, at the picture's lower edge. The rounding starts 10 below `top` and rises
 * by 15: peak(200, 230, 420) reaches from -220 to 620 and has its crest at 225.
 */
const peak = (x: number, top: number, w: number, color: string): string =>
  path(
    `M${x - w} 1624Q${x - w * 0.5} ${top + 60} ${x - 30} ${top + 10}q30-30 60 0Q${x + w * 0.5} ${top + 60} ${x + w} 1624z`,
    color,
  );
/**
 * Both bars are centred on 375. Placed at 624 and 1184, the rollers cover the cloth's edges at 640
 * and 1200.
 */
const roller = (y: number): string => rect(62, y + 6, 626, 22, C.amber, 11) + rect(84, y, 582, 34, C.walnut, 12);

/** A summit at sunrise, where the secret scroll hangs from a pine. */
export const summit = mix(
  750,
  1624,
  rect(-130, 0, 1010, 1694, '#ffd9c0'),
  oval(560, 300, 250, 250, '#ffe7cf'),
  oval(560, 300, 120, 120, C.pink),
  peak(200, 230, 420, '#c9b7d6'),
  peak(480, 400, 420, '#b8a9cd'),
  peak(660, 480, 380, '#a99bc4'),
  peak(400, 540, 300, '#8f86b5'),
  [cloud(), 120, 90, 220],
  path('M-130 626H190q20 60-70 160L60 1300H-130z', '#6f6890'),
  line('M760 1260Q700 900 730 620Q720 540 600 540T300 560', C.walnut, 34),
  line('M560 540q30-40 80-44M400 552q-20-30-60-30', C.walnut, 14),
  ...[330, 480, 660].map(needles),
  line('M270 630L380 552L490 630', C.red, 6),
  path('M-130 1276Q375 1180 880 1276V1700H-130z', '#6f6890'),
  line(
    many(6, (i) => `M${40 + i * 124} ${1470 + ((i * 47) % 110)}h70`),
    dark(0.2),
    6,
  ),
  [cloud('#efe6f5'), 70, 900, 220],
  [cloud('#efe6f5'), 690, 760, 200],
  [cloud('#efe6f5'), 60, 1230, 260],
  [cloud('#efe6f5'), 690, 1250, 260],
  rect(96, 640, 558, 560, '#3f7f78'),
  rect(115, 662, 520, 520, C.paper),
  line('M375 672V1172M125 922H625', '#f3d9c8', 3, { 'stroke-dasharray': '12 12' }),
  [word('武林秘籍', { font: 'brush', size: 34, color: '#d98a7a', vertical: true }), 606, 752],
  roller(624),
  roller(1184),
  stand(incense(), 375, 1610, 110),
  stand(pupil.as({ arms: ['cheer', 'cheer'], mood: 'shout' }), 130, 1616, 116, -8),
  stand(pupil.as({ arms: ['down', 'down'], mood: 'dead' }), 610, 1616, 116, 90),
);
export const sign = mix(330, 130, [e('call-me-hand-light'), 64, 65, 124], [sfx('666'), 226, 65, 190, -8]);

export const cover = photo(
  '#ffd9c0',
  oval(220, 80, 44, 44, C.pink),
  path('M18 250Q150 120 282 250z', '#8f86b5'),
  [cloud(), 236, 186, 100],
  [master.as({ arms: ['behind', 'show'], holds: { right: 'scroll' }, mood: 'proud' }), 130, 128, 130],
);

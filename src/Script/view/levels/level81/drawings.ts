/*
 * Draws the level's ink landscape, its visitor and a picture for each of eight phrases, four that
 * belong to the poem and four decoys. One hermit figure is built once and restyled for the herb
 * gathering, the disco and the bed. Parts within a picture are painted in the order given, so
 * backdrops come first and whatever must stay in sight comes last.
 */
import {
  C,
  centred,
  cloud,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  path,
  print,
  rect,
  seated,
  word,
} from '#art/kit/index.ts';

// ---- Peaks in ink, and an old pine
const needles = (x: number, y: number, r: number): string =>
  oval(x, y, r, r * 0.34, '#2f6f62') + oval(x - 10, y - r * 0.2, r * 0.7, r * 0.28, '#43897a');
/**
 * The origin is the middle, so x runs from -550 to 550 and y from -970 to 970; the paper sky fills
 * the upper half and the last hill path the lower. The stepping stones shrink as they climb, from
 * 42 by 13 at (-110, -24) to 26 by 9 at (290, -72), which makes the track recede. The needles come
 * last to cover the branch ends.
 */
export const peaks = centred(
  1100,
  1940,
  rect(-550, -970, 1100, 970, '#f3ecd9'),
  oval(40, -590, 54, 54, '#ee8f74'),
  path('M-550-100Q-440-620-330-300Q-230-560-130-260Q-20-640 90-280Q330-900 480-330L550-460V0H-550z', '#cdd6cc'),
  path('M-30-80Q-10-300 60-340Q110-360 140-420Q190-560 250-520Q330-480 360-250Q460-380 550-200V0z', '#93aea4'),
  oval(0, -110, 560, 50, light(0.6)),
  path('M-550-110Q-100-150 550-90V970H-550z', '#a9b78c'),
  many(5, (i) => oval(-110 + i * 100, -24 - i * 12, 42 - i * 4, 13 - i, '#dcd8c4')),
  line('M-370 10Q-330-200-376-360Q-390-480-280-550M-366-440Q-260-450-170-500', '#7a5242', 36),
  needles(-290, -580, 150),
  needles(-150, -520, 100),
  needles(-400, -470, 110),
);
export const jiadao = doll('man', {
  hair: 'topknot',
  on: ['goatee'],
  wear: 'robe',
  colors: [C.navy, C.sky, C.night],
  arms: ['hip', 'show'],
  holds: { right: 'cane' },
  mood: 'hot',
});
/**
 * The disco version spells out 'long' again beside its sunglasses, so a change to this list has to
 * be made there too.
 */
const hermit = doll('grandpa', { hair: 'topknot', on: ['long'], wear: 'taoist', mood: 'happy' });

// ---- What the phrases look like
export const boy = doll('boy', {
  hair: 'buns',
  wear: 'robe',
  colors: [C.orange, C.butter, C.red],
  arms: ['behind', 'point'],
  mood: 'cheeky',
});
/**
 * The route ends at (64, 70), right under the pin, and the banner closes flush with the screen at
 * y 214.
 */
export const satnav = mix(
  140,
  230,
  rect(0, 0, 140, 230, C.night, 20),
  rect(10, 16, 120, 198, '#d8efd2', 10),
  line('M40 160V124H100V84H64V70', C.blue, 12),
  [e('round-pushpin'), 64, 48, 54],
  rect(10, 172, 120, 42, C.jade, 8),
  [print('已偏航', 32, C.white), 70, 193],
);
export const gathering = mix(
  200,
  230,
  [hermit.as({ arms: ['hold', 'show'], holds: { right: 'basket' } }), 90, 116, 150],
  [e('herb'), 166, 196, 64],
  [e('mushroom'), 26, 206, 44],
);
export const disco = mix(
  200,
  230,
  path('M160 30L0 190L60 230z', 'rgba(255,109,198,0.5)'),
  path('M160 30L110 230H200z', 'rgba(0,166,237,0.4)'),
  [hermit.as({ on: ['long', 'sunglasses'], arms: ['hip', 'high'], mood: 'laughing' }), 84, 120, 144, -8],
  [e('mirror-ball'), 166, 34, 66],
);
export const mountain = mix(
  230,
  190,
  path('M0 190Q50 20 100 10Q140 10 160 90Q200 70 230 190z', '#4f8a7a'),
  line('M110 184q-50-24-6-50t-4-60', C.paper, 7, { 'stroke-dasharray': '3 14' }),
  [e('triangular-flag'), 116, 46, 56],
);
/**
 * A seated figure turned by -40 passes for one lying down because the quilt is painted over its
 * body.
 */
export const quilt = mix(
  240,
  190,
  rect(0, 150, 240, 36, C.walnut, 12),
  rect(6, 120, 80, 34, C.white, 16),
  [seated(hermit.as({ mood: 'asleep' }), { w: 200, h: 230 }), 52, 92, 112, -40],
  path('M70 158Q90 30 150 40Q220 50 236 158z', C.red),
  many(5, (i) => oval(112 + i * 24, 124 - (i % 2) * 42, 11, 11, C.yellow)),
  [e('zzz'), 50, 30, 56],
);
export const clouds = mix(
  380,
  150,
  [cloud(), 130, 84, 250],
  [cloud(), 270, 70, 210],
  [word('？', { size: 70, color: '#93aea4' }), 200, 84],
);
/**
 * Top and height of a bar add up to 110, so the four share a baseline while growing from 18 to 54.
 */
export const noSignal = mix(
  220,
  150,
  [cloud('#8b88a3'), 110, 76, 220],
  many(4, (i) => rect(56 + i * 22, 92 - i * 12, 15, 18 + i * 12, light(0.7), 3)),
  [e('cross-mark'), 166, 90, 44],
);

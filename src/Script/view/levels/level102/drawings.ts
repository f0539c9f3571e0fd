/*
 * Draws the village twice, under the thunderstorm and after it, with the host, the ending picture
 * and the cover. Both views start from the same village function, so hut and tree keep their
 * places when one follows the other and differ just in sky and ground. The storm is then built up
 * in layers, and the order of those layers decides what is dimmed and what the cloud hides.
 */
import {
  art,
  C,
  cloud,
  dark,
  doll,
  emoji as e,
  hut,
  land,
  line,
  mix,
  move,
  oval,
  type Part,
  PHONE,
  path,
  photo,
  pine,
  rain,
  rect,
  SKINS,
  stand,
  written,
} from '#art/kit/index.ts';

// ---- A thundercloud over a village, in which somebody has just sworn an oath
const billows = (color: string) =>
  [
    [380, 330, 270],
    [150, 400, 150],
    [610, 400, 150],
    [200, 190, 140],
    [560, 180, 150],
    [380, 130, 130],
    [270, 540, 130],
    [500, 540, 140],
  ]
    .map(([x = 0, y = 0, r = 0]) => oval(x, y, r, r, color))
    .join('');
/**
 * The darker copy lies 16 lower, which leaves a pale rim along the top. Its lowest billow ends at
 * 540 + 140 + 16 = 696, inside the height of 700; a bigger shift would be cut off.
 */
const thundercloud = art(760, 700, move(billows('#8f8cc0'), 0, 0) + move(billows('#3d3a68'), 0, 16));
const bolt = art(120, 260, path('M60 0H116L74 96H112L14 260L44 136H6z', '#fff1a0'));
/**
 * Shared by the storm scene and the cover. The fair-weather scene draws him anew, without the
 * soot.
 */
const liar = doll('man', { wear: 'suit', hair: 'afro', on: ['soot'], arms: ['down', 'raise'], mood: 'dizzy' });
const fiancee = doll('woman', {
  wear: 'dress',
  arms: ['hip', 'high'],
  holds: { right: 'umbrella' },
  mood: 'speechless',
});
/**
 * Returns a list of parts and not a finished picture, so that the callers can spread it into their
 * own mix and paint over it.
 */
const village = (sky: string, ground: string): Part[] => [
  [land({ ...PHONE, edge: 1000, sky, ground, far: 'hills', clouds: 0 }), 375, 812],
  stand(hut(), 300, 1044, 150),
  stand(pine(), 410, 1036, 60),
];
/**
 * The dark sheet reaches 130 past the sides and 70 past top and bottom. It dims the village alone,
 * since clouds, bolts and people come after it. The first two bolts precede the thundercloud,
 * which hides their upper ends: the one at y 960 begins near 884, while the cloud reaches down to
 * about 936. The last two come after it and flash on its face.
 */
export const place = mix(
  750,
  1624,
  ...village('#6d6fa8', '#5f8f72'),
  rect(-130, -70, 1010, 1764, dark(0.3)),
  [cloud('#55538a'), 110, 90, 420],
  [cloud('#55538a'), 640, 230, 380],
  [rain(1000, 1750), 375, 812],
  [bolt, 180, 930, 60, 12],
  [bolt, 470, 960, 70, -8],
  [thundercloud, 375, 590, 760],
  [bolt, 60, 330, 60, 30],
  [bolt, 700, 400, 56, -30, true],
  stand(liar, 555, 1064, 84),
  stand(fiancee, 655, 1064, 84),
);
/** The same when the thunderer has gone home. */
export const fairWeather = mix(
  750,
  1624,
  ...village('#8fd3f5', '#8ccf6a'),
  [cloud(), 130, 250, 210],
  [cloud(), 640, 150, 170],
  stand(doll('man', { wear: 'suit', hair: 'afro', arms: ['cheer', 'cheer'], mood: 'happy' }), 555, 1064, 84),
  stand(doll('woman', { wear: 'dress', arms: ['hip', 'cheer'], mood: 'smug' }), 655, 1064, 84),
);
export const thunderer = doll('uncle', {
  skin: SKINS.blue,
  hair: 'spiky',
  hairColor: C.red,
  wear: 'armour',
  on: ['curled'],
});
/**
 * The five arcs share the centre x 310: the first runs from 50 to 570 with radius 260, the last
 * from 154 to 466 with radius 156. Strokes of 28 at steps of 26 overlap by 2, so no gap shows
 * between the colours. The clouds come last and cover both feet.
 */
export const clearing = mix(
  620,
  400,
  [e('sun-with-face'), 450, 130, 240],
  ...[C.red, C.orange, C.yellow, C.leaf, C.blue].map((color, i) =>
    line(`M${50 + i * 26} 350a${260 - i * 26} ${260 - i * 26} 0 0 1 ${520 - i * 52} 0`, color, 28),
  ),
  [cloud(), 110, 340, 210],
  [cloud(), 510, 340, 210],
);

export const cover = photo(
  '#8f91c8',
  [bolt, 170, 170, 40],
  [thundercloud, 150, 76, 170],
  [written('雷', '#ffe14d'), 150, 84, 110],
  stand(liar, 150, 290, 70),
);

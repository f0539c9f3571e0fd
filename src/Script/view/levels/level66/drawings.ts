import {
  type Art,
  armchair,
  art,
  C,
  cabinet,
  cropped,
  dark,
  doll,
  emoji as e,
  faceOf,
  floorLamp,
  hotpot,
  light,
  line,
  type Mood,
  many,
  mix,
  nerd,
  oval,
  type Part,
  path,
  photo,
  pine,
  print,
  put,
  rect,
  silhouette,
  sofa,
  stand,
  word,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

/** The lower edges of the three rows of photos. */
export const [FIRST, SECOND, THIRD] = [210, -244, -698];

const SIDE = 440;
/** One photo: a wall, a floor from `edge` down, and what stands there. */
const shot = (wall: string, floor: string, edge: number, ...things: (Part | string)[]): Art =>
  cropped(mix(SIDE, SIDE, rect(0, 0, SIDE, SIDE, wall), rect(0, edge, SIDE, SIDE, floor), ...things));
const balcony =
  line('M0 30H440', C.walnut, 6) + line(`M0 340H440${many(8, (i) => `M${20 + i * 58} 340v100`)}`, C.white, 12);
const flakes = many(26, (i) => oval((i * 97) % 440, (i * 61) % 330, 5, 5, C.white));
const photos = [
  shot(C.sky, '#9cc9ea', 300, balcony, [e('t-shirt'), 80, 90, 140], [e('socks'), 190, 66, 84]),
  shot(
    C.sky,
    '#9cc9ea',
    300,
    balcony,
    [e('scarf'), 360, 80, 110],
    [nerd.as({ mood: 'happy', arms: ['down', 'thumb'] }), 310, 330, 290],
  ),
  shot('#4a5596', '#eef3ff', 340, flakes, stand(pine('#2f6b4f'), 40, 340, 150), stand(pine('#2f6b4f'), 400, 340, 160), [
    e('crescent-moon'),
    370,
    56,
    70,
  ]),
  shot('#f6dfb5', '#c99a72', 390, [nerd.as({ mood: 'smug', arms: ['hip', 'wave'] }), 90, 270, 260]),
  shot('#cfe6d6', '#d6a97c', 350, [e('framed-picture'), 330, 90, 130], rect(0, 130, 104, 16, C.oak, 6)),
  shot('#cfe6d6', '#d6a97c', 350, stand(floorLamp(C.butter), 370, 410, 140)),
  shot(
    '#e6d8f2',
    '#b9a3c9',
    320,
    stand(cabinet(C.wood, 300, 220, 2), 130, 330, 240),
    [e('cactus'), 70, 110, 100],
    [e('backpack'), 180, 112, 96],
    [e('coat'), 350, 130, 170],
    [e('hiking-boot'), 70, 384, 100],
    [e('running-shoe'), 176, 392, 96],
  ),
  shot(
    '#ffe1d2',
    '#b9a3c9',
    320,
    line('M160 250V330M410 250V400', C.walnut, 18) + rect(110, 232, 340, 26, C.oak, 8),
    [e('cup-with-straw'), 404, 190, 90],
    [e('calendar'), 60, 80, 96],
  ),
  shot('#5b5490', '#433b6b', 380, stand(sofa(C.wine), 220, 420, 470), [e('popcorn'), 390, 396, 80]),
];
const written = (text: string, x: number, y: number, size: number, color: string = C.ink): string => {
  const letters = print(text, size, color);
  return put(letters, x + letters.w / 2, y);
};
const avatar = cropped(mix(170, 170, rect(0, 0, 170, 170, C.mint), [nerd, 85, 150, 210]));
/** What he has posted tonight. */
export const feed = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#f7f7fa'),
  [avatar, 161, 135],
  written('单身贵族', 276, 88, 60, '#52689c'),
  written('平安夜，一个人也挺好。真的。', 276, 178, 68),
  ...photos.map((one, i): Part => [one, 296 + (i % 3) * 454, 470 + Math.floor(i / 3) * 454]),
  rect(76, 1618, 1348, 150, '#e9e9f0', 12),
  [e('blue-heart'), 124, 1656, 50],
  written('单身贵族', 166, 1656, 50, '#52689c'),
  written('妈妈：', 100, 1726, 50, '#52689c'),
  written('今年过年，别又一个人回来。', 250, 1726, 50),
);

/** On the line; one leg reaches out to the right, into the next photo. */
export const johns = (color: string): Art =>
  art(
    230,
    300,
    path('M34 22H158L166 120L226 196L196 228L112 150L104 288H44z', color, {
      'stroke-linejoin': 'round',
      stroke: color,
      'stroke-width': 10,
    }) +
      rect(30, 16, 132, 26, dark(0.2), 8) +
      line('M50 262H102', light(0.6), 8) +
      rect(46, 0, 14, 34, C.oak, 4) +
      rect(132, 0, 14, 34, C.oak, 4) +
      put(faceOf('shy'), 100, 90, 84),
  );
export const lovebirds = mix(
  300,
  170,
  [e('bird'), 90, 100, 140, 0, true],
  [e('bird', { '#ca0b4a': C.blue }), 210, 100, 140],
  [e('red-heart'), 150, 26, 46],
);
/** It leans to the right, where the other end of its scarf is. */
export const fir = (mood: Mood): Art =>
  mix(
    190,
    300,
    [e('christmas-tree'), 104, 160, 250, 9],
    oval(108, 140, 36, 30, '#fff3d6'),
    [faceOf(mood), 108, 142, 66],
    line('M56 180Q110 206 190 184', C.red, 20),
  );
/** His shadow is not alone. */
export const shadows = mix(
  300,
  330,
  ...[nerd.as({ arms: ['hip', 'give'] }), doll('woman', { hair: 'wavy', wear: 'dress', arms: ['give', 'down'] })].map(
    (who, i): Part => [silhouette(who, '#d9bd92'), 76 + i * 146, 172, 220, 5 - i * 10],
  ),
);
export const seat = (color: string): Art =>
  mix(300, 300, [armchair(color), 150, 156, 270, 8], [faceOf('kiss'), 176, 110, 104, 8]);
export const feeding = mix(
  260,
  440,
  [nerd.as({ posture: 'sit', mood: 'chew1', arms: ['hold', 'hold'] }), 120, 296, 240],
  `<g transform="rotate(148 110 70)">${rect(54, 10, 112, 120, C.rose, 12)}${rect(54, 10, 112, 20, C.wine, 8)}</g>`,
  [word('狗粮', { size: 50, color: C.white }), 108, 66, 96, -32],
  ...[
    [176, 140],
    [206, 190],
    [200, 250],
    [176, 316],
    [130, 344],
  ].map(([x = 0, y = 0]): Part => [e('red-heart'), x, y, 38]),
  path('M76 366H184L196 408H64z', C.blue) + rect(70, 356, 120, 16, C.sky, 8),
  [e('bone'), 130, 390, 34, 45],
);
export const smitten = mix(
  200,
  190,
  oval(100, 96, 84, 84, C.wood) +
    oval(100, 96, 70, 70, C.white) +
    many(12, (i) => oval(100 + Math.sin(i * 0.524) * 60, 96 - Math.cos(i * 0.524) * 60, 3, 3, C.ink)),
  [e('red-heart'), 72, 80, 40],
  [e('red-heart'), 128, 80, 40],
  line('M68 116L100 134L136 112', C.ink, 8) + oval(100, 134, 7, 7, C.ink),
);
export const shoe = (color: string): Art =>
  mix(
    230,
    140,
    rect(4, 108, 220, 26, C.paper, 13) +
      path('M84 112Q84 22 156 26T224 112z', color) +
      line('M90 108Q84 60 108 36', C.white, 18),
    [faceOf('kiss'), 166, 78, 76],
  );
export const ducks = mix(
  320,
  270,
  [hotpot(), 160, 176, 300],
  [e('duck'), 100, 104, 124, 0, true],
  [e('duck', { '#44911b': C.orange, '#d3d3d3': C.butter, '#9b9b9b': C.amber }), 220, 104, 124],
  [e('red-heart'), 160, 36, 44],
);
export const gooseberry = mix(
  420,
  340,
  [e('teddy-bear'), 74, 250, 150, 10],
  [e('teddy-bear'), 346, 250, 150, -10],
  [e('ribbon'), 350, 186, 56],
  oval(210, 110, 104, 104, 'rgba(255,240,170,0.4)'),
  [
    headed(
      nerd.as({ posture: 'sit', arms: ['lap', 'lap'] }),
      mix(200, 240, [e('light-bulb'), 100, 110, 240], [faceOf('speechless'), 100, 88, 100]),
      200,
    ),
    210,
    180,
    250,
  ],
);

export const cover = photo(
  '#4a5596',
  many(14, (i) => oval((i * 97) % 300, (i * 61) % 200, 3, 3, C.white)),
  [nerd.as({ hat: 'santa', mood: 'wronged', arms: ['down', 'raise'], holds: { right: 'phone' } }), 130, 160, 180],
  rect(0, 212, 300, 40, C.oak),
  [e('cupcake'), 236, 186, 64],
);

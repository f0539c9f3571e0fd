import {
  type Art,
  art,
  C,
  cloud,
  cracks,
  cropped,
  dark,
  dish,
  doll,
  drawers,
  emoji as e,
  faceOf,
  granny,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  plaque,
  put,
  rect,
  vat,
  word,
} from '#art/kit/index.ts';

/** Where one stands in the clouds, where the table's top is, and the middle of the moon's window. */
export const [CLOUDS, TABLE, WINDOW] = [290, -640, 500];

const NIGHT = '#2f2a63';
const stars = (count: number, w: number, h: number): string =>
  many(count, (i) => oval((i * 397) % w, (i * i * 53) % h, 3 + (i % 3), 3 + (i % 3), C.butter));
const skyline = many(11, (i) => {
  const [x, top] = [i * 140 - 10, 1010 + ((i * 67) % 120)];
  return (
    rect(x, top, 126, 400, i % 2 ? '#4a4488' : '#403a7a') +
    many(9, (k) =>
      (k + i) % 4 ? rect(x + 16 + (k % 3) * 36, top + 24 + Math.floor(k / 3) * 50, 20, 26, '#e8c37e') : '',
    )
  );
});
const palace = mix(
  640,
  560,
  rect(70, 150, 500, 410, '#b9c4ee') + rect(70, 150, 40, 410, C.wine) + rect(530, 150, 40, 410, C.wine),
  path('M0 120Q90 130 140 20H500Q550 130 640 120Q600 176 540 170H100Q40 176 0 120', C.jade) +
    line(
      many(9, (i) => `M${160 + i * 40} 30l${(i - 4) * 9} 130`),
      dark(),
      6,
    ),
  [plaque('广寒宫'), 320, 110, 240],
  oval(320, 360, 184, 184, C.walnut) + oval(320, 360, 168, 168, C.night),
);
export const terrace = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, NIGHT) + oval(750, 1300, 1200, 480, '#3b3579') + stars(70, 1500, 1000) + skyline,
  [palace, 750, 320],
  ...[130, 370, 620, 880, 1090].map((x, i): Part => [cloud(i % 2 ? '#d9d6f7' : '#c3bfee'), x, 630 + (i % 2) * 14, 380]),
  [cloud('#d9d6f7'), 750, 712, 330], // where the lock lands
  rect(0, 1270, 1500, 140, '#a8626b') +
    line(`${many(15, (i) => `M${i * 100} 1296v52M${i * 100 + 50} 1350v56`)}M0 1350h1500`, dark(), 4) +
    rect(0, 1256, 1500, 34, '#d8a89a'),
  rect(0, 1406, 1500, 400, '#8a78a8') +
    line(`${many(9, (i) => `M${i * 190} 1406L${i * 250 - 250} 1800`)}M0 1520h1500M0 1660h1500`, dark(0.1), 5),
  line('M0 770Q750 850 1500 770', C.butter, 6),
);

/** What hangs on the string. */
const hung = (body: Part | string, ...more: (Part | string)[]): Art =>
  mix(190, 220, line('M95 0V40M95 160v50', C.amber, 7), body, rect(66, 28, 58, 18, C.amber, 6), ...more);
export const lantern = (color: string): Art =>
  hung(
    oval(95, 104, 76, 66, color) + oval(95, 104, 40, 66, 'none', { stroke: dark(), 'stroke-width': 5 }),
    rect(66, 162, 58, 16, C.amber, 6),
  );
export const cabbage = hung([e('leafy-green'), 95, 112, 160, 135]);
export const forSale = hung([e('full-moon'), 95, 104, 156], rect(30, 156, 130, 60, C.paper, 8), [
  word('16元', { size: 50, color: C.red }),
  95,
  186,
]);

export const shutters = mix(
  340,
  340,
  oval(170, 170, 170, 170, C.wood) +
    line('M170 0V340', C.yellow, 9) +
    line('M60 44V296M114 14V326M226 14V326M280 44V296', dark(0.2), 5),
  rect(60, 40, 220, 62, C.paper, 8),
  [word('请勿打扰', { size: 50, color: C.wine }), 170, 71],
);
export const sleepyMoon = mix(
  300,
  300,
  oval(150, 160, 130, 130, C.yellow),
  oval(96, 226, 22, 16, C.amber),
  oval(214, 122, 16, 12, C.amber),
  line('M82 164q24 20 46 0M172 164q24 20 46 0', C.ink, 9),
  oval(150, 214, 15, 18, C.walnut),
  oval(80, 198, 20, 12, C.pink),
  oval(220, 198, 20, 12, C.pink),
  path('M34 112Q110-30 240 20Q292 50 284 130L262 134Q262 84 226 70L250 104Q150 52 34 112', C.blue),
  oval(272, 146, 22, 22, C.white),
  [e('zzz'), 40, 50, 76],
);
export const woodcutter = mix(
  400,
  360,
  [drawers(C.oak), 296, 252, 200],
  [cracks(C.ink, 200), 256, 200, 120],
  [e('potted-plant'), 330, 106, 90],
  [
    doll('man', {
      hair: 'topknot',
      wear: 'robe',
      colors: [C.jade, C.amber],
      arms: ['hip', 'grab'],
      holds: { right: 'axe' },
      mood: 'shout',
    }),
    100,
    180,
    250,
  ],
);
/** Chang'e as a goose: all neck, with a ribbon, on her way to the moon. */
export const goose = mix(
  340,
  420,
  line('M100 330Q10 300 50 230T30 170', C.pink, 16),
  line('M226 366l34 40h24M256 360l44 26h22', C.orange, 13),
  path('M286 300Q336 256 326 320Q306 356 270 340', C.white),
  oval(214, 320, 98, 62, C.white),
  line('M152 318Q92 258 158 208T150 88', C.white, 42),
  path('M190 310Q220 180 326 170Q316 220 290 236Q300 260 270 280Q260 330 190 310', '#dfe6f2'),
  path('M118 76L74 92L120 108z', C.orange),
  oval(150, 88, 40, 34, C.white) + oval(138, 82, 7, 8, C.ink) + oval(128, 100, 11, 6, C.blush),
  path('M118 68Q150 36 190 74Q192 92 184 98Q174 66 118 68', '#181028') +
    oval(160, 36, 22, 24, '#181028') +
    oval(196, 52, 16, 18, '#181028'),
  [e('hibiscus'), 186, 76, 44],
  line('M120 330Q210 300 300 350T330 410', C.pink, 16),
);

/** They sit behind the table. */
const seated = (who: Art, ...behind: (Part | string)[]): Art =>
  cropped(mix(300, 370, ...behind, [who, 150, 390 - who.h / 2 + 40]));
export const grandma = seated(granny.as({ mood: 'happy', arms: ['hold', 'hold'], holds: { right: 'tea' } }));
export const mother = seated(doll('woman', { hair: 'bob', wear: 'sweater', mood: 'idle', arms: ['hip', 'salute'] }));
export const father = seated(doll('man', { wear: 'checked', mood: 'sleepy', arms: ['chin', 'chin'] }));
const bald = doll('uncle', { hair: 'bald', wear: 'tang', mood: 'proud', arms: ['cross', 'cross'] });
/** While the moon stays away, uncle's head stands in. */
const moonHead = mix(
  300,
  370,
  seated(bald, oval(150, 128, 126, 126, 'rgba(255,233,150,0.3)') + oval(150, 128, 104, 104, 'rgba(255,233,150,0.45)'))
    .svg,
  path('M76 126Q74 58 150 56T224 126Q150 96 76 126', '#ffe27a') +
    oval(124, 84, 15, 10, C.amber) +
    oval(176, 78, 11, 8, C.amber) +
    oval(200, 102, 8, 6, C.amber),
);
/** No trousers show above the table's edge. */
export const standIn = cropped(mix(300, 370, [moonHead, 150, 225]));
export const fisher = mix(
  330,
  400,
  [e('monkey'), 120, 110, 200, 0, true],
  [vat(), 170, 270, 280],
  oval(190, 176, 52, 20, C.yellow),
  line('M170 110L236 150', C.oak, 11) +
    path('M208 156q40 70 80 0z', light(0.6)) +
    oval(248, 156, 42, 13, 'none', { stroke: C.oak, 'stroke-width': 8 }),
  [e('full-moon'), 250, 134, 70],
);

export const table = art(
  1160,
  260,
  path('M60 0H1100L1160 130H0z', C.paper) +
    rect(0, 130, 1160, 130, C.wine) +
    many(15, (i) => oval(20 + i * 80, 130, 40, 26, C.paper)),
);
export const crab = dish({ color: '#bcd3ee' }, [e('crab'), 130, 110, 170]);
export const armedCrab = dish(
  { color: '#bcd3ee' },
  [e('crab'), 130, 110, 170],
  [e('bomb'), 52, 56, 90, -14],
  [e('bomb'), 208, 56, 90, 14, true],
  [faceOf('evil'), 130, 122, 66],
);
export const mooncakes = dish(
  { color: '#bcd3ee' },
  [e('moon-cake'), 76, 134, 104],
  [e('moon-cake'), 184, 134, 104],
  [e('moon-cake'), 130, 90, 104],
);
export const key = art(
  190,
  150,
  oval(95, 42, 30, 30, 'none', { stroke: C.sky, 'stroke-width': 17 }) +
    line('M95 76V140M95 132h36M95 104h28', C.sky, 17),
);
export const giftBox = art(
  280,
  200,
  rect(6, 40, 268, 156, C.red, 12) +
    rect(122, 40, 36, 156, C.yellow) +
    put(word('五仁', { font: 'brush', size: 56, color: C.butter }), 64, 136) +
    put(word('月饼', { font: 'brush', size: 56, color: C.butter }), 216, 136) +
    `<g transform="rotate(-7 0 60)">${rect(2, 26, 276, 46, C.wine, 12)}${rect(122, 26, 36, 46, C.yellow)}</g>`,
);
export const openBox = art(
  280,
  200,
  rect(6, 70, 268, 126, C.red, 12) + rect(20, 80, 240, 40, C.night, 10) + rect(122, 120, 36, 76, C.yellow),
);
/** Nobody wants it, so it delivers itself. */
export const drone = mix(
  280,
  240,
  line('M140 130L44 76V50M140 130L236 76V50M104 190l-14 36M176 190l14 36', C.ink, 10) +
    oval(46, 46, 44, 9, C.sky) +
    oval(234, 46, 44, 9, C.sky),
  [e('moon-cake'), 140, 136, 170],
);

export const cover = photo(
  NIGHT,
  stars(16, 300, 160),
  [cloud('#c3bfee'), 220, 66, 120],
  [word('？', { size: 50, color: C.yellow }), 226, 62],
  [doll('girl', { mood: 'thinking', arms: ['down', 'point'] }), 100, 170, 140],
  [lantern(C.red), 46, 50, 56],
  rect(0, 216, 300, 40, '#a8626b'),
  [e('telescope'), 196, 176, 96],
);

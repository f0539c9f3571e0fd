import {
  art,
  C,
  dark,
  doll,
  drawer,
  emoji as e,
  type Look,
  light,
  line,
  manor,
  many,
  mix,
  oval,
  path,
  photo,
  print,
  rect,
  word,
} from '#art/kit/index.ts';

const brush = (words: string, size: number, color: string = C.ink) => word(words, { size, color, font: 'brush' });
const TIMBER = '#8a4632';

export const bride = doll('woman', {
  hair: 'cloud',
  hat: 'flower',
  wear: 'hanfu',
  mood: 'love',
  arms: ['heart', 'wave'],
});
export const matchmaker = doll('granny', {
  hat: 'flower',
  on: ['wrinkles', 'mole', 'rouge'],
  wear: 'maid',
  colors: [C.violet, C.wine],
  build: 'stout',
  mood: 'greedy',
  arms: ['give', 'hip'],
});
/** As he can become; his box must hold that. */
export const groom = doll('man', {
  hair: 'short',
  on: ['moustache', 'freckles'],
  wear: 'servant',
  build: 'tall',
  mood: 'wronged',
  arms: ['down', 'down'],
});
export const short: Partial<Look> = { build: 'child' };
export const handsome: Partial<Look> = { hair: 'slick', on: ['sunglasses'], mood: 'happy' };

// ---- The teahouse from the street: her window above, the shop below
const eaves = (y: number) =>
  rect(0, y + 60, 1500, 50, dark(0.2)) +
  rect(0, y, 1500, 64, '#46607a') +
  many(26, (i) => rect(i * 60 - 8, y, 16, 64, light(0.15)) + oval(i * 60 + 30, y + 64, 28, 18, '#587694'));
const lattice = (x: number) =>
  rect(x, 190, 240, 280, C.butter, 6) +
  line(`${many(5, (i) => `M${x + i * 60} 190v280`)}${many(5, (i) => `M${x} ${190 + i * 70}h240`)}`, TIMBER, 10);
export const street = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1240, '#f3e4c8'),
  rect(90, 170, 420, 400, '#6a3550', 8),
  path('M90 170H190Q170 400 90 470zM510 170H410Q430 400 510 470z', C.pink),
  lattice(880),
  rect(640, 720, 780, 520, '#5a3a34'),
  many(4, (i) => rect(650 + i * 192, 720, 184, 110, '#3f6f9e', 6)),
  rect(660, 1010, 400, 16, C.oak),
  ...[30, 570, 1420].map((x) => rect(x, 0, 50, 1240, TIMBER)),
  eaves(0),
  eaves(610),
  rect(0, 1240, 1500, 560, '#c4c0c4'),
  rect(0, 1226, 1500, 40, '#9a94a2'),
  many(30, (i) =>
    rect((i % 6) * 280 - (Math.floor(i / 6) % 2) * 140, 1284 + Math.floor(i / 6) * 106, 260, 90, light(0.22), 30),
  ),
);
export const balcony = art(
  500,
  150,
  rect(0, 0, 500, 150, TIMBER, 8) + many(6, (i) => rect(22 + i * 78, 30, 64, 96, '#b8603f', 8)),
);
export const chest = art(
  420,
  400,
  rect(10, 10, 400, 370, '#7a2f2b', 12) +
    rect(0, 0, 420, 30, TIMBER, 10) +
    rect(30, 370, 40, 30, TIMBER) +
    rect(350, 370, 40, 30, TIMBER),
);
const DRAWER = { w: 380, h: 160, lip: 76, color: '#b8543c', pulled: '#d9774f', ring: true };
export const drawerLooks = { 关: drawer(false, DRAWER), 开: drawer(true, DRAWER) };
export const cupboard = (open: boolean) =>
  art(
    320,
    440,
    rect(10, 10, 300, 410, '#7a2f2b', 10) +
      rect(0, 0, 320, 28, TIMBER, 10) +
      rect(24, 416, 36, 24, TIMBER) +
      rect(260, 416, 36, 24, TIMBER) +
      (open
        ? rect(30, 40, 260, 364, '#35161a', 6) +
          rect(30, 226, 260, 14, C.oak) +
          path('M30 40L0 60V424L30 404zM290 40L320 60V424L290 404z', '#d9774f')
        : rect(28, 40, 128, 364, '#b8543c', 6) +
          rect(164, 40, 128, 364, '#b8543c', 6) +
          oval(160, 220, 40, 40, C.yellow) +
          line('M160 182v76', TIMBER, 6)),
  );

// ---- What makes a groom of him
export const mask = mix(
  170,
  180,
  oval(85, 90, 72, 86, C.yellow),
  oval(56, 74, 18, 11, C.walnut),
  oval(114, 74, 18, 11, C.walnut),
  oval(85, 134, 22, 10, C.walnut),
  [e('sparkles'), 140, 34, 56],
);
export const insoles = mix(
  200,
  160,
  path('M8 150V40Q30 24 56 44Q100 110 190 122V150z', C.sky),
  line('M10 84H76M10 118H130', C.blue, 8),
  rect(78, 8, 120, 66, C.white, 12),
  [print('增高', 52, C.rose), 138, 41],
);
export const deed = mix(
  220,
  190,
  rect(4, 4, 212, 182, C.paper, 8),
  [manor(), 110, 68, 140],
  [print('1800平', 52, C.red), 110, 152],
);
export const scarf = art(
  220,
  140,
  path('M10 130Q10 36 110 32T210 130Q110 92 10 130', C.green) +
    oval(110, 28, 36, 26, '#5cb12c') +
    path('M130 30L200 6L186 50z', '#5cb12c'),
);
/** In his own box, so high above the ground. */
export const scarfAt = (height: number) => mix(groom.w, groom.h, [scarf, 150, groom.h - height, 188]);
export const glory = mix(
  320,
  420,
  [e('sparkles'), 50, 200, 100],
  [e('sparkles'), 270, 280, 100],
  [word('升级！', { size: 84, color: C.yellow, edge: [C.red, 8] }), 160, 50],
);

// ---- What she would rather hide
export const pole = mix(
  330,
  330,
  line('M16 300L270 40', '#8fb04a', 18),
  line('M270 40l-4-34M270 40l36 0', '#8fb04a', 12),
  line('M200 112Q330 200 300 326', C.red, 7),
  [e('knot', { '#00a6ed': C.red }), 200, 116, 70],
);
export const portrait = mix(
  220,
  360,
  rect(14, 14, 192, 332, C.paper),
  line('M8 14H212M8 346H212', TIMBER, 16),
  [doll('woman', { hair: 'palace', wear: 'hanfu', on: ['mole'], mood: 'shy' }), 110, 150, 170],
  [brush('王婆近照', 46, C.wine), 110, 304],
);
export const letter = mix(
  240,
  230,
  rect(6, 60, 228, 164, C.white, 8, { stroke: C.red, 'stroke-width': 8 }),
  [e('tiger-face'), 190, 54, 96],
  [brush('哥，俺\n明天到家', 52), 116, 148],
);
export const poison = mix(
  180,
  210,
  oval(90, 130, 84, 78, '#eef2f8'),
  rect(58, 30, 64, 40, '#eef2f8'),
  rect(52, 8, 76, 34, C.red, 12),
  [e('skull-and-crossbones', { '#d3d3d3': C.night }), 90, 96, 56],
  [brush('砒霜', 58, C.wine), 90, 156],
);
export const ingot = mix(
  220,
  170,
  oval(110, 60, 54, 48, C.amber),
  path('M4 40Q110 110 216 40Q200 164 110 164T4 40', C.yellow),
  [print('西门赠', 46, C.wine), 110, 118],
);
const promise = (to: string) =>
  mix(
    120,
    190,
    rect(4, 4, 112, 182, C.red, 8),
    [brush('婚书', 44, C.yellow), 60, 44],
    [word(to, { size: 48, color: C.white, font: 'text', vertical: true }), 60, 126],
  );
export const promises = mix(250, 210, [promise('武大'), 66, 106, 120, -8], [promise('西门'), 184, 106, 120, 8]);
export const melon = mix(
  240,
  200,
  oval(96, 116, 92, 78, C.green),
  line('M50 56Q20 116 50 178M100 42V190', '#2b5f14', 12),
  oval(176, 140, 62, 56, C.green),
  oval(176, 136, 52, 46, '#f4fbe4'),
  rect(40, 2, 130, 58, C.red, 8),
  [print('包甜', 48, C.white), 105, 31],
);
export const cakes = mix(
  240,
  200,
  [e('flatbread'), 80, 64, 130],
  [e('flatbread'), 160, 60, 130],
  rect(8, 84, 224, 112, '#e0b060', 16),
  line('M12 104H228M12 178H228', dark(0.15), 7),
  [brush('炊饼', 56, C.wine), 120, 141],
);
export const loan = mix(200, 380, line('M60 370L130 10', C.oak, 24), rect(14, 110, 176, 130, C.paper, 8), [
  print('扁担贷\n还剩9期', 44, C.red),
  102,
  175,
]);

export const cover = photo(
  '#f3e4c8',
  rect(0, 18, 300, 30, '#46607a'),
  rect(0, 210, 300, 60, '#c4c0c4'),
  [bride, 60, 150, 108],
  [groom.as({ ...short, arms: ['hold', 'hold'], holds: { right: 'flowers' } }), 232, 176, 104],
  [matchmaker.as({ arms: ['shrug', 'shrug'] }), 146, 160, 120],
);

/*
 * Draws the artwork of the lantern festival street: sky, houses, lanterns, lions, singer, pot,
 * supper, cover and the answer sheet. Small helpers return bare SVG strings for use inside a
 * larger drawing, while the exported pieces are placed by the prefab. Several pieces are cut so
 * that a coloured one covers its grey forerunner, so sizes and offsets here go with positions in
 * the prefab. Later shapes lie over earlier ones, and y grows downwards, whereas the prefab counts
 * it upwards.
 */
import {
  type Art,
  art,
  bowl,
  C,
  centred,
  cropped,
  dark,
  dice,
  doll,
  emoji as e,
  faceOf,
  glow,
  landlady,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  print,
  put,
  rect,
  stall,
  steam,
  word,
} from '#art/kit/index.ts';
import { firework } from '#script/view/base/fire/prefab.ts';
import { grey, steps } from '#script/view/kinds/UpColor/drawings.ts';

const GOLD = '#ffd257';
const LACQUER = '#d32f36';
const TILES = '#2f5f78';

// ---- The street: sky, houses, gate and paving. All but the sky have (0, 0) in the middle of the screen
const luck = dice(171);
export const daySky = art(750, 720, rect(0, 0, 750, 720, '#dcdae4'));
/** Between the houses. */
export const distance = art(750, 100, rect(0, 3, 750, 94, '#9f98b6'));
/**
 * The moon sits at y = 366, six below the middle of 720; with the sky at 452 in the prefab it
 * comes to 446, where the dashed outline waits. Stars keep to the top 560 so long as the rolls run
 * from 0 to 1.
 */
export const nightSky = mix(
  750,
  720,
  rect(0, 0, 750, 720, '#262160'),
  oval(375, 720, 620, 300, '#3b2c7a'),
  oval(375, 740, 480, 190, '#5a3688'),
  many(46, () => oval(luck() * 750, luck() * 560, 2.4, 2.4, C.butter)),
  oval(375, 366, 92, 92, light(0.1)),
  oval(375, 366, 66, 66, '#ffe9a0'),
  [e('rabbit'), 375, 368, 70],
);
export const moonOutline = art(
  140,
  140,
  oval(70, 70, 64, 64, '#ecebf2', { stroke: '#a5a2b4', 'stroke-width': 4, 'stroke-dasharray': '12 9' }),
);
export const lastingFireworks = centred(
  750,
  300,
  [firework(C.rose), -250, 20, 190],
  [firework(C.sky), 240, 0, 210],
  [firework(C.leaf), -120, -90, 120],
);

/**
 * `x` is the middle and `y` the top of the wall below. The roof sticks out 26 on either side, its
 * ridge is at `y - h` and its lower edge at `y + 6`. Ribs stand 22 apart: a width of 170 gives 7 -
 * 1 = 6 of them.
 */
const eaves = (x: number, y: number, w: number, h = 44): string =>
  path(
    `M${x - w / 2 - 26} ${y - 14}q30 6 44 ${14 - h}h${w - 36}q14 ${h - 8} 44 ${h - 14}q-8 20-30 20h${-w + 8}q-22 0-30-20z`,
    TILES,
  ) + many(Math.floor(w / 22) - 1, (i) => line(`M${x - w / 2 + 26 + i * 22} ${y - h + 8}v${h - 8}`, light(0.18), 4));
const lattice = (x: number, y: number, w: number, h: number): string =>
  rect(x, y, w, h, '#ffd98a', 3, { stroke: '#7c3a2c', 'stroke-width': 4 }) +
  line(`M${x + w / 2} ${y}v${h}M${x} ${y + h / 2}h${w}`, '#7c3a2c', 3);
/**
 * `top` is negative, as the wall reaches from there down to y = 10. `windows` must be at least 2,
 * because the step divides by `windows - 1`.
 */
const shop = (x: number, top: number, w: number, wall: string, windows = 3): string => {
  const part = w / windows;
  // Leaves the same margin of 0.3 `part` at both ends. For w = 380 and 5 windows, `part` is 76 and
  // the step 71.06; the last window starts at 307.04 and ends at 357.2, which leaves 22.8 on the
  // right as on the left.
  const step = (w - part * 1.26) / (windows - 1);
  return (
    rect(x - w / 2, top, w, -top + 10, wall) +
    many(windows, (i) => lattice(x - w / 2 + part * 0.3 + i * step, top + 26, part * 0.66, part * 0.72)) +
    eaves(x, top, w, part * 0.6)
  );
};
/**
 * Mirrors about x = 0, so it fits only drawings whose zero is in the middle; writing put through
 * it would come out reversed.
 */
const bothSides = (svg: string): string => `${svg}<g transform="scale(-1 1)">${svg}</g>`;
/**
 * The dark board over the gate has its middle at y = -248 and the pillars theirs at x = ±146,
 * which is where the prefab hangs 牌匾, 牌匾1 and 牌匾2. Move one and the gilded words must follow.
 */
export const street = centred(
  750,
  740,
  bothSides(shop(-46, -96, 80, '#a8659a') + shop(-120, -124, 110, '#c4766f') + shop(-375, -150, 380, '#e3a06a', 5)),
  bothSides(
    rect(-168, -262, 44, 290, LACQUER) +
      rect(-176, 6, 60, 30, '#b9aebd', 6) +
      rect(-310, -352, 190, 14, LACQUER, 6) +
      rect(-150, -352, 14, 60, LACQUER),
  ),
  rect(-190, -282, 380, 70, LACQUER, 6),
  rect(-190, -222, 380, 8, GOLD),
  eaves(0, -284, 400, 50),
  rect(-104, -274, 208, 52, C.night, 6, { stroke: GOLD, 'stroke-width': 4 }),
);
/**
 * Perspective: the cross lines lie at 12, 31, 64, 111 and so on, ever wider apart, and the long
 * ones spread from 80 apart at the top to 250 at y = 484.
 */
export const paving = art(
  750,
  370,
  rect(-125, 4, 1000, 640, '#e2b48a') +
    path('M330 4h90l223 480v160h-536v-160z', '#d6524a') +
    many(8, (i) => line(`M-125 ${12 + i * i * 7 + i * 12}h1000`, dark(0.1), 3)) +
    many(13, (i) => line(`M${375 + (i - 6) * 80} 4L${375 + (i - 6) * 250} 484`, dark(0.08), 3)),
);
/**
 * The two glows stand at x = ±268, the same as the lantern points.
 */
export const lampGlow = centred(750, 320, glow(-268, 0, 150, '#ffc860', 0.7), glow(268, 0, 150, '#ffc860', 0.7));
export const gilded = (words: string, vertical = false): Art =>
  word(words, { font: 'brush', color: GOLD, size: vertical ? 36 : 44, vertical, weight: 2 });

export const banner = mix(200, 60, rect(0, 0, 200, 60, LACQUER, 10), [gilded('庆元宵'), 100, 30]);

// ---- The lanterns
export const lanternFrame = mix(
  150,
  170,
  line('M75 0v24', C.walnut, 4),
  oval(75, 88, 70, 58, '#fff1c4'),
  line('M75 30q-70 58 0 116M75 30q70 58 0 116', '#e8b860', 3),
  rect(48, 20, 54, 16, '#c98a2e', 5),
);
export const lanternFoot = art(
  60,
  40,
  rect(3, 0, 54, 14, '#c98a2e', 5) + many(7, (i) => line(`M${9 + i * 7} 14v22`, C.red, 4)),
);
/**
 * Frame and foot as one grey picture. The foot is centred 75 below the middle, as the prefab does
 * with the separate 底, so the coloured halves replace it without a jump.
 */
export const bareLantern = grey(mix(150, 170, [lanternFrame, 75, 85], [lanternFoot, 75, 160]));
export const paintedLantern = (color: string, flower: Art): Art =>
  mix(140, 116, oval(70, 58, 70, 56, color), line('M70 4q-76 54 0 108M70 4q76 54 0 108', light(0.4), 3), [
    flower,
    70,
    58,
    72,
  ]);
export const solved = (answer: string): Art =>
  mix(90, 90, oval(45, 45, 42, 42, GOLD), [word(answer, { font: 'brush', color: C.wine, weight: 3 }), 45, 45, 66]);
export const riddleStrip = mix(90, 110, rect(22, 4, 46, 104, '#ffe27a', 4), [
  word('点我猜', { font: 'text', size: 28, vertical: true, color: C.wine }),
  45,
  56,
]);
export const riddle = (words: string): Art =>
  mix(
    540,
    420,
    rect(0, 0, 540, 420, LACQUER, 24),
    rect(18, 18, 504, 384, '#fff3d6', 14),
    [word('灯谜', { font: 'brush', size: 64, color: LACQUER }), 270, 76],
    [print(words, 50, C.ink, { gap: 0.4 }), 270, 212],
    [print('打一字，把它拖到这盏灯上', 30, C.walnut), 270, 350],
  );
export const skyLantern = mix(
  110,
  130,
  path('M26 122Q-8 30 22 10Q55 -6 88 10Q118 30 84 122z', '#ff9a3c'),
  path('M38 122Q22 60 55 52Q88 60 72 122z', '#ffd76a'),
  oval(55, 122, 30, 7, '#b8562a'),
  [word('愿', { font: 'brush', color: C.wine }), 55, 44, 44],
);
export const wishers = mix(
  220,
  150,
  [doll('girl', { hair: 'buns', wear: 'tang', arms: ['down', 'cheer'], mood: 'happy' }), 36, 84, 96],
  [doll('boy', { wear: 'padded', arms: ['cheer', 'down'], mood: 'dazzled' }), 184, 84, 96],
);

// ---- The lions, who look to the right
export function lion(coat: string, fur: string, awake = true): Art {
  const eye = (x: number): string =>
    oval(x, 62, 19, 19, fur) +
    (awake ? oval(x, 62, 13, 13, C.white) + oval(x + 2, 63, 7, 8, C.ink) : line(`M${x - 11} 62q11 10 22 0`, C.ink, 4));
  // Legs come before the body and the mane before the head, so that each is partly covered. Twelve
  // tufts, 30 degrees apart, close the full circle.
  return mix(
    200,
    190,
    many(4, (i) => rect(20 + i * 36, 130, 24, 52, coat, 8) + oval(34 + i * 36, 180, 18, 9, fur)),
    oval(12, 84, 16, 20, fur),
    path('M10 140Q0 76 60 78H130V140z', coat),
    many(7, (i) => oval(16 + i * 19, 140, 12, 10, fur)),
    line('M28 104q12 14 24 0q12 14 24 0', fur, 5),
    many(12, (i) => move(oval(0, -56, 17, 17, fur), 132, 76, 1, i * 30)),
    oval(132, 76, 56, 54, coat),
    path('M122 26L132 -4L142 26z', C.jade),
    oval(132, 38, 9, 9, C.sky),
    eye(108),
    eye(156),
    rect(100, 94, 64, 26, C.wine, 12),
    rect(108, 94, 48, 8, C.white, 3),
    oval(132, 84, 13, 9, C.jade),
  );
}
/**
 * The script unrolls it to a height of 108, so that number has to change in both places.
 */
export const lionScroll = mix(36, 108, rect(0, 0, 36, 108, GOLD, 3), [
  word('大吉', { font: 'brush', size: 34, vertical: true, color: C.wine, weight: 3 }),
  18,
  54,
]);
export const lionMat = art(230, 50, oval(115, 25, 115, 24, GOLD) + oval(115, 25, 100, 17, C.wine));

// ---- The singer, his neighbour and her pot
export const singer = doll('man', {
  hair: 'afro',
  wear: 'flowery',
  on: ['sunglasses'],
  arms: ['cheer', 'show'],
  holds: { right: 'microphone' },
  mood: 'shout',
});
export const skewer = art(
  30,
  110,
  line('M15 4v102', C.oak, 4) + many(5, (i) => oval(15, 16 + i * 13, 13, 8, i % 2 ? '#d9822b' : '#b9601c')),
);
export const vendor = mix(
  200,
  220,
  [doll('granny', { wear: 'apron', mood: 'happy' }), 100, 128, 104],
  [stall(C.red, { text: '元宵' }), 100, 120, 200],
);
export const neighbours = mix(
  190,
  220,
  rect(14, 50, 176, 170, '#e9c8a0'),
  eaves(104, 52, 170),
  lattice(42, 76, 120, 100),
  rect(34, 176, 136, 10, C.walnut, 4),
);
export const openWindow = mix(
  170,
  104,
  rect(25, 2, 120, 100, C.night),
  [cropped(mix(170, 104, [landlady, 85, 100, 160])), 85, 50],
  lattice(0, 0, 26, 104),
  lattice(144, 0, 26, 104),
);
export const potBody = art(
  200,
  110,
  line('M24 26H6v22h20M176 26h18v22h-20', '#3f4560', 8) +
    path('M20 14h160v50q0 42-44 42H64q-44 0-44-42z', '#5b6384') +
    oval(100, 14, 82, 16, '#aab2cc'),
);
/**
 * Its middle belongs on the rim of `potBody`, at y = 14 of 110, hence 41 above the middle in the
 * prefab.
 */
export const potMouth = art(160, 28, oval(80, 14, 80, 14, '#2c3048'));
export const water = art(140, 22, oval(70, 11, 70, 11, C.sky));
export const lid = art(
  190,
  100,
  oval(95, 30, 15, 13, C.red) +
    path('M8 78Q95 -2 182 78Q95 98 8 78z', '#c8cee0') +
    line('M48 62q20-14 42-16', light(0.7), 6),
);
export const potFace = mix(100, 80, oval(50, 40, 44, 32, C.white), [faceOf('surprised'), 50, 40, 84]);
export const flames = mix(170, 70, ...[30, 85, 140].map((x): Part => [e('fire'), x, 35, 68]));
const dumpling = (x: number, y: number, color: string): string =>
  oval(x, y, 22, 20, color) + line(`M${x - 9} ${y - 4}v2M${x + 9} ${y - 4}v2M${x - 5} ${y + 5}q5 5 10 0`, C.ink, 3);
/**
 * The rear pair comes first so that the front ones overlap it.
 */
export const dumplings = art(
  140,
  56,
  dumpling(50, 22, '#ffd1dc') +
    dumpling(92, 22, '#fff1c4') +
    dumpling(26, 34, C.white) +
    dumpling(114, 34, '#d9f2c4') +
    dumpling(70, 35, C.white),
);
export const supper = mix(
  220,
  200,
  put(steam(), 110, 40, 80),
  [bowl(C.butter, C.sky), 110, 136, 200],
  [dumplings, 110, 92, 160],
);
export const greeting = word('元宵快乐', { font: 'brush', size: 150, color: C.red, weight: 3, edge: [GOLD, 6] });

export const cover = photo(
  '#3b2c7a',
  [firework(C.yellow), 224, 76, 110],
  rect(18, 200, 264, 46, '#e2b48a'),
  [grey(lion(C.red, GOLD, false)), 88, 162, 130],
  [lion(C.red, GOLD), 212, 162, 130, 0, true],
);
export const solution = steps(
  ['火+丁、花、谜', '两盏灯，各来一遍'],
  ['团', '左边的灯'],
  ['圆', '右边的灯'],
  ['花', '天空'],
  ['舞、舞', '两头狮子'],
  ['火+丁，再加火', '孔明灯'],
  ['哥+欠', '歌手，等锅飞来'],
  ['点一下', '锅盖'],
  ['宵，再加火', '锅'],
);

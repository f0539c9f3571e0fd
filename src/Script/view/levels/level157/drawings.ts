/*
 * Draws everything the level shows: the speakers, the room around them, the clues to tap, the
 * hiding place and the closing fireworks. Small helpers return lists of parts to be spread into a
 * larger drawing, so a price tag or a ringed character looks alike wherever it is used. Each
 * drawing keeps to its own small coordinates, and the prefab decides where and how large it
 * appears. The cover and the picture answer at the end are put together from the same pieces.
 */
import {
  type Art,
  art,
  C,
  cabinet,
  centred,
  curtains,
  dark,
  doll,
  emoji as e,
  lanterns,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  pane,
  path,
  photo,
  plant,
  print,
  rect,
  repaint,
  shelf,
  sofa,
  stand,
  table,
  television,
  word,
} from '#art/kit/index.ts';
import { firework } from '#script/view/base/fire/prefab.ts';
import { checklist } from '#script/view/base/prefab.ts';

const GOLD = '#ffd257';
export const boy = doll('boy', {
  wear: 'tang',
  hair: 'spiky',
  mood: 'suspicious',
  arms: ['hip', 'show'],
  holds: { right: 'magnifier' },
});
/**
 * She and the boy are exported because the prefab makes moving puppets of them; the father below
 * stays a still part of the room.
 */
export const mother = doll('aunt', { wear: 'qipao', on: ['earrings'], mood: 'smug', arms: ['cross', 'cross'] });
const father = doll('uncle', {
  wear: 'sweater',
  colors: [C.jade],
  on: ['glasses'],
  mood: 'nervous',
  posture: 'sit',
  arms: ['lap', 'mouth'],
});

/** The living room, 950 x 1050, with (0, 0) in its middle. */
export const livingRoom = centred(
  950,
  1050,
  rect(-475, -525, 950, 620, '#ffe7c4'),
  many(16, (i) => rect(-475 + i * 62, -525, 30, 620, '#ffdfb2')),
  rect(-475, -10, 950, 96, '#e8b98a'),
  rect(-475, 80, 950, 445, '#c98b5a'),
  many(7, (i) => line(`M-475 ${110 + i * 62}h950`, dark(0.1), 3)),
  rect(-475, 74, 950, 14, '#a5683f'),
  [pane({ sky: '#2b2468', cloth: C.wine, outside: firework(C.yellow) }), 0, -300, 250],
  [lanterns(), -240, -466, 300],
  [lanterns(), 240, -466, 300],
  [shelf(C.walnut), 350, -176, 220],
  line('M-400 -120V150M-440 152h80M-432 -100h64', C.walnut, 9),
  // The jersey's hanger, the stand of the rod, and what lies on the floor casts a shadow.
  line('M-402 -412v18l-44 16h88l-44 -16', C.walnut, 5) + oval(-402, -414, 6, 6, C.steel),
  oval(398, 392, 46, 10, dark(0.18)) + rect(370, 346, 54, 46, C.navy, 8),
  oval(-196, 276, 54, 11, dark(0.18)) + oval(-110, 508, 74, 11, dark(0.18)),
  stand(sofa('#6f9fd8'), 300, 150, 340),
  stand(father, 362, 136, 160),
  stand(plant(), -290, 110, 84),
  stand(cabinet(C.walnut), -340, 500, 250),
  stand(television(e('microphone')), -350, 384, 170),
  stand(table(C.oak, 460, 150), 60, 410, 400),
  [e('dumpling'), -80, 276, 54],
  [e('dumpling'), -40, 278, 54],
  [e('fish'), 36, 270, 76],
  [e('tangerine'), 210, 276, 44],
);
/**
 * Eleven rings make a row, and odd rows move half a step to the right. Ring 12 is the second one
 * of row 1: x is 100 - 125 + 50 = 25, and y is 160 + 20 = 180.
 */
export const backdrop = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#a8202e'),
  many(121, (i) =>
    oval((i % 11) * 100 - 125 + (Math.floor(i / 11) % 2) * 50, Math.floor(i / 11) * 160 + 20, 26, 26, 'none', {
      stroke: '#b93039',
      'stroke-width': 6,
    }),
  ),
);

// ---- The traces, and what the money has bought
export const emptyPacket = mix(
  110,
  100,
  move(
    rect(-30, -26, 60, 70, C.red, 6) +
      path('M-30 -26l10-22l10 14l12-18l10 16l12-12l6 22z', '#ffb9b5') +
      oval(0, 10, 14, 14, GOLD),
    50,
    52,
    1,
    24,
  ),
  path('M88 70l18 6l-10 16z', C.red),
);
export const brokenPig = mix(
  130,
  90,
  path('M8 60Q0 14 52 12l-8 18l14 12l-12 14l10 24H20z', '#ff9db0'),
  path('M18 22l-4-20l22 12z', '#f2748f'),
  oval(8, 48, 10, 13, '#f2748f'),
  line('M24 34l10 10M34 34l-10 10', C.ink, 3),
  path('M76 20q50 0 46 44l-10 20H78l-10-22l12-14l-12-12z', '#ff9db0'),
  path('M56 86l10-12l8 14z', '#f2748f'),
  [e('hammer'), 100, 30, 56, 60],
);
/**
 * Gives a plate and its time as two parts for the caller to spread, both with their middle at x
 * and y. The plate is 88 wide, so on the coat, at 72, it reaches from 28 to 116 of the 130.
 */
const tag = (time: string, x: number, y: number): (Part | string)[] => [
  rect(x - 44, y - 25, 88, 50, C.white, 7, { stroke: C.red, 'stroke-width': 2 }),
  [word(time, { font: 'text', size: 32, weight: 3 }), x, y],
];
/**
 * Moves the green value of a colour into red, sets green to a fixed 38 and keeps blue: '#1a2b3c'
 * becomes '#2b383c'. It needs the six-digit form, since it cuts by position.
 */
const wineRed = (color: string): string => `#${color.slice(3, 5)}38${color.slice(5)}`;
/**
 * 09:10 comes before the rod's 13:30 and the bag's 17:45. The third round asks for this order, so
 * a changed time must keep it.
 */
export const coat = mix(
  130,
  190,
  [repaint(e('coat'), wineRed), 65, 70, 146],
  line('M70 110v40', C.red, 2),
  ...tag('09:10', 72, 162),
);
export const rod = mix(
  110,
  230,
  line('M30 226L70 6', '#2f5f78', 7),
  line('M30 226l9-50', C.ink, 12),
  oval(54, 176, 14, 14, C.silver),
  line('M70 6q34 40 22 80', C.steel, 2),
  oval(92, 90, 7, 10, C.red),
  ...tag('13:30', 56, 126),
);
export const bag = mix(110, 150, [e('handbag'), 55, 50, 106], ...tag('17:45', 58, 122));

// ---- Things that bear a character, the one that counts in a ring
const ringed = (character: string, x: number, y: number): (Part | string)[] => [
  oval(x, y, 26, 26, C.white, { stroke: C.red, 'stroke-width': 3 }),
  [word(character, { font: 'text', size: 36, color: C.red, weight: 3 }), x, y],
];
/**
 * Small words next to a ring, to be read along with it, as '补' below '替' on the jersey. They play
 * no part in the answer.
 */
const beside = (words: string, x: number, y: number, color: string = C.ink): Part => [print(words, 27, color), x, y];
export const award = mix(
  140,
  96,
  rect(0, 0, 140, 96, C.orange, 4),
  rect(7, 7, 126, 82, '#fff3b8'),
  ...ringed('我', 40, 48),
  beside('最棒', 98, 48),
);
export const jersey = mix(
  130,
  130,
  [e('running-shirt'), 65, 65, 140],
  ...ringed('替', 65, 58),
  beside('补', 65, 103, C.white),
);
export const mat = mix(
  180,
  80,
  path('M16 0h148l16 80H0z', C.jade),
  ...ringed('你', 62, 40),
  beside('好呀', 122, 40, C.white),
);
export const wineJar = mix(
  100,
  130,
  oval(50, 78, 48, 50, '#7c3a2c'),
  rect(26, 6, 48, 30, C.red, 12),
  ...ringed('存', 50, 68),
  beside('酒', 50, 109, C.butter),
);
/**
 * The ring stands second here, so that the cushion reads 别着急 from left to right, with the middles
 * at 19, 60 and 101.
 */
export const cushion = mix(
  120,
  84,
  rect(0, 0, 120, 84, C.yellow, 26),
  beside('别', 19, 42),
  ...ringed('着', 60, 42),
  beside('急', 101, 42),
);
/**
 * Ringed like the others, though neither the vase nor the sign below belongs to the answer of the
 * last round.
 */
export const vase = mix(
  90,
  140,
  [e('tulip'), 45, 34, 68],
  path('M28 60h34q34 40 6 80H22q-28-40 6-80z', C.sky),
  ...ringed('花', 45, 104),
);
export const luckySign = mix(110, 110, path('M55 0L110 55L55 110L0 55z', C.red), ...ringed('福', 55, 55));

// ---- The hiding place
export const curtain = curtains(C.violet, 300, 340);
export const aside = mix(
  110,
  100,
  oval(55, 40, 52, 38, C.white),
  oval(76, 84, 9, 8, C.white),
  [e('backhand-index-pointing-left'), 36, 40, 46],
  [print('紫\n帘', 26, C.violet), 80, 40],
);
/**
 * Larger than the door by 5 on each side. The prefab shows them 260 and 240 wide, so a rim of 10
 * stays visible around the closed door.
 */
export const safeInside = mix(130, 130, rect(0, 0, 130, 130, '#4a5270', 10), rect(10, 10, 110, 110, C.night, 6), [
  e('coin'),
  82,
  92,
  44,
]);
export const safeDoor = mix(
  120,
  120,
  rect(0, 0, 120, 120, '#9aa4c0', 8),
  many(5, (i) => rect(10 + i * 20.5, 22, 17, 24, C.white, 3)),
  oval(60, 84, 22, 22, '#4a5270'),
  line('M60 84V68', C.white, 5),
);
/**
 * The five boxes step by 106 from 52. The last one ends at 52 + 424 + 92 = 568, which leaves 52 on
 * the right as well.
 */
export const passwordNote = mix(
  620,
  520,
  rect(0, 0, 620, 520, '#4a5270', 30),
  rect(20, 20, 580, 480, '#9aa4c0', 20),
  many(5, (i) => rect(52 + i * 106, 56, 92, 104, C.white, 12) + oval(98 + i * 106, 108, 12, 12, '#4a5270')),
  rect(56, 196, 508, 270, '#fff3b8', 8),
  [print('密码提示', 34, C.red), 310, 238],
  [print('每年收走红包时\n我说的那句话', 46, C.ink, { gap: 0.3 }), 310, 334],
  [print('五个字都圈在屋里：我……着', 32, C.walnut), 310, 430],
);
/**
 * This and the greeting start hidden; the script hands both to the fireworks as the late things.
 */
export const lastingFireworks = centred(
  750,
  500,
  [firework(C.rose), -220, -80, 260],
  [firework(C.sky), 230, -110, 240],
  [firework(C.leaf), 10, -190, 170],
);
export const greeting = mix(
  640,
  280,
  [word('新年快乐', { font: 'brush', size: 150, color: C.red, weight: 3, edge: [GOLD, 6] }), 320, 90],
  [word('余额：一块钱', { size: 60, color: C.white, edge: [C.wine, 8] }), 320, 226],
);
/**
 * The mask over it is 722 by 798, so a border of 8 shows on each side.
 */
export const frame = art(738, 814, rect(0, 0, 738, 814, GOLD, 12) + rect(4, 4, 730, 806, light(0.3), 10));

export const cover = photo(
  '#a8202e',
  [lanterns(), 150, 50, 240],
  [boy, 96, 186, 150],
  [e('red-envelope'), 214, 176, 96, 14],
  [word('?', { color: GOLD }), 246, 112, 40],
);
/**
 * Gives each thing a cell 100 wide and 130 high, and narrows what would be too tall: the jar of
 * 100 by 130 just fits at 100, while something of 65 by 260 would get 32.5.
 */
const row = (...things: Art[]): Art =>
  mix(
    things.length * 100,
    130,
    ...things.map((thing, i): Part => [thing, 50 + i * 100, 65, Math.min(100, (130 * thing.w) / thing.h)]),
  );
/**
 * The entries follow the play: one for each of the first three rounds, two for the curtain and the
 * lock, and three for the five characters.
 */
export const solution = checklist(
  ['空红包、碎存钱罐', row(emptyPacket, brokenPig)],
  ['大衣、鱼竿、包包', bag],
  ['按顺序：大衣\n鱼竿、包包', coat],
  ['点两下紫窗帘\n再选密码锁', curtain],
  ['再点一次密码锁\n看完关上', safeDoor],
  ['我（奖状）\n替（球衣）', row(award, jersey)],
  ['你（地垫）\n存（酒坛）', row(mat, wineJar)],
  ['着（靠垫）\n每轮都要点提交', cushion],
);

/*
 * Draws the market stall, its owner, the receipt and the goods the quiz asks about. Each drawing
 * has its own small coordinate space, and later shapes cover earlier ones, so the order inside an
 * expression is part of the picture. The potatoes, crabs, fish and eggs come in pairs from one
 * function each, and the arguments carry the difference that the player has to spot.
 */
import {
  type Art,
  art,
  C,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  path,
  print,
  put,
  rect,
  room,
  word,
} from '#art/kit/index.ts';
import { snapshot } from '#script/view/kinds/QuestWalk/drawings.ts';

// ---- The stall
const crate = (goods: Art, x: number, y: number) =>
  many(5, (i) => put(goods, x + 36 + (i % 3) * 54 + (i > 2 ? 27 : 0), y - (i > 2 ? 0 : 22), 72)) +
  rect(x, y + 10, 180, 62, C.oak, 8) +
  line(`M${x + 10} ${y + 41}h160`, dark(0.16), 5);
/** Hangs below the awning. */
const string = (goods: Art): Art =>
  art(80, 140, line('M40-25V120', C.oak, 5) + many(3, (i) => put(goods, 33 + (i % 2) * 14, 32 + i * 38, 62)));
/** Along the awning. */
export const strings = art(
  700,
  140,
  many(6, (i) => put(string(e(i % 2 ? 'hot-pepper' : 'garlic')), 40 + i * 124, 70)),
);
/**
 * Eleven awning strips of 100 fill the width of 1100. The board repeats the prices of question 8,
 * where three single purchases cost 9 and the offer costs 10, so a new price has to go into
 * data.ts as well. The board is drawn after its pole and hides the pole's upper end.
 */
export const market = mix(
  1100,
  1900,
  [room({ w: 1100, h: 1900, edge: 1400, wall: '#cfe9d8', paper: 'tiles' }), 550, 950],
  many(11, (i) => path(`M${i * 100} 0h100V450q-50 60-100 0z`, i % 2 ? C.paper : C.jade)),
  crate(e('eggplant'), 150, 1030) +
    crate(e('tomato'), 150, 1130) +
    crate(e('carrot'), 780, 1130) +
    crate(e('leafy-green'), 600, 1130),
  rect(752, 1040, 12, 70, C.walnut) + rect(650, 922, 220, 132, '#e6bd85', 8),
  [word('3元一斤\n10元三斤', { font: 'brush', size: 44, color: C.wine }), 760, 988],
);
/**
 * The stripes start at 40, just clear of the plank, which is 36 deep.
 */
export const counter = art(
  1100,
  690,
  rect(0, 0, 1100, 690, '#2f8f5b') +
    many(14, (i) => rect(i * 80, 40, 40, 650, light(0.06))) +
    rect(0, 0, 1100, 36, C.oak) +
    put(word('童叟无欺 · 年轻人除外', { font: 'brush', size: 56, color: C.butter }), 550, 520),
);
export const aunt = doll('aunt', { wear: 'apron', arms: ['hip', 'show'], on: ['earrings'], mood: 'smug' });
/**
 * The torn edge runs from right to left in 22 teeth of 30, which is exactly the width of 660, so
 * the path ends at x 0 before it closes. The teeth reach down from 580 to 600, the full height.
 */
export const receipt = art(
  660,
  600,
  path(`M0 0H660V580${many(22, () => 'l-15 20-15-20')}z`, C.white) +
    put(word('胖姨菜摊 · 购物小票', { size: 46, color: C.green }), 330, 58) +
    line('M30 108H630', C.lilac, 4, { 'stroke-dasharray': '12 12' }),
);

// ---- The goods
const leeks = art(
  240,
  240,
  many(3, (i) => {
    // The stalks stand at 92, 120 and 148. The added i * 26 turns the leaves from left to right:
    // the first tip lies 44 left of its stalk, the last 8 right of it.
    const x = 92 + i * 28;
    // The stalk is two strokes, 26 and then 20 wide, which leaves a darker rim of 3 on either
    // side.
    return (
      line(`M${x} 120L${x - 44 + i * 26} 16M${x} 120L${x - 10 + i * 26} 12`, i % 2 ? C.green : '#5aa82a', 17) +
      line(`M${x} 116V212`, '#cfdcae', 26) +
      line(`M${x} 130V212`, '#f6fbe6', 20) +
      line(`M${x} 224l-9 12m9-12v14m0-14l9 12`, C.oak, 3)
    );
  }) + rect(74, 150, 92, 12, C.red, 5),
);
/**
 * Fifteen blades leave the band only 3 apart and end 15 apart, so the bunch fans out. The square
 * makes the tips an arch: the middle blade ends at y 20, the outer ones at 69. The red band comes
 * last because it has to cover the blades.
 */
const chives = art(
  240,
  240,
  many(15, (i) =>
    line(`M${99 + i * 3} 200Q${99 + i * 3} 70 ${15 + i * 15} ${20 + (i - 7) ** 2}`, i % 2 ? '#2c7a1c' : C.green, 8),
  ) +
    many(7, (i) => line(`M${99 + i * 7} 200v28`, '#d9e6b0', 6)) +
    rect(90, 170, 60, 12, C.red, 5),
);
/**
 * Both potatoes share this outline; what tells them apart is laid on top as `on`.
 */
const potato = (color: string, on: string) =>
  art(240, 240, path('M24 150Q14 80 110 74T220 130Q226 206 120 208T24 150', color) + on);
/**
 * x and y are the root on the skin; stem and leaves grow upwards from there, to about 59 above it.
 */
const sprout = (x: number, y: number) =>
  line(`M${x} ${y}q-10-24 4-46`, '#e3d3f0', 11) +
  oval(x - 4, y - 52, 11, 7, C.leaf) +
  oval(x + 14, y - 52, 11, 7, C.leaf);
/**
 * The flap is the one thing that differs between the two crabs, and question 3 turns on it. The
 * two cross lines are drawn over it and are short enough to fit inside the narrow flap too.
 */
const crab = (flap: string) =>
  art(
    240,
    240,
    line(
      many(4, (i) => `M70 ${116 + i * 18}l-44 ${i * 8 - 14}l-16 26M170 ${116 + i * 18}l44 ${i * 8 - 14}l16 26`),
      '#6d7f55',
      10,
    ) +
      line('M80 90L50 56M160 90L190 56', '#6d7f55', 14) +
      path('M54 66Q10 50 40 12L52 38L70 16Q88 54 54 66M186 66Q230 50 200 12L188 38L170 16Q152 54 186 66', '#55663f') +
      oval(104, 68, 7, 9, C.ink) +
      oval(136, 68, 7, 9, C.ink) +
      oval(120, 136, 74, 68, '#6d7f55') +
      oval(120, 138, 65, 59, '#fbf3dc') +
      path(flap, '#e8cf9a', { stroke: C.wood, 'stroke-width': 4 }) +
      line('M106 176h28M110 156h20', C.wood, 3),
  );
/**
 * The fish looks to the left. The eye is a whole drawing, painted last so that the body cannot
 * cover it.
 */
const fish = (body: string, gill: string, eye: string) =>
  art(
    240,
    240,
    path('M180 120L238 70V170zM100 66L150 40L160 84z', body) +
      oval(104, 120, 100, 62, body) +
      path('M14 146Q100 176 196 144Q150 186 96 182Q44 180 14 146', light(0.5)) +
      line('M96 82Q120 120 96 158', gill, 12) +
      eye,
  );
/**
 * The egg goes between the water and a second, very thin coat of water, so it seems to lie in it.
 * The surface is at y 76 and the bottom at 230.
 */
const glass = (egg: string) =>
  art(
    240,
    240,
    path('M40 20H200L186 230H54z', '#d9ecf7') +
      path('M44 76H196L186 230H54z', '#98d7f4') +
      egg +
      path('M44 76H196L186 230H54z', 'rgba(0,166,237,0.08)') +
      line('M40 20L54 230H186L200 20', '#8fb8d4', 6),
  );

/**
 * The keys are the imgAnswers of data.ts word for word, so rename them together. The floating egg
 * has its middle on the surface at 76 and stands upright; the sunken one lies on its side and ends
 * at 226, just above the bottom.
 */
export const goods = {
  大葱: leeks,
  韭菜: chives,
  发芽土豆: potato('#c9c56a', oval(150, 124, 54, 36, '#93b84f') + sprout(70, 104) + sprout(124, 92) + sprout(178, 112)),
  泥土豆: potato(
    '#dfae6c',
    many(6, (i) => oval(60 + i * 24, 120 + (i % 3) * 26, 12 + (i % 2) * 8, 9, '#8a5a3c')),
  ),
  尖脐: crab('M88 190Q108 160 112 120Q120 96 128 120Q132 160 152 190Q120 202 88 190'),
  圆脐: crab('M120 108C186 108 186 196 120 196S54 108 120 108'),
  亮眼鱼: fish(
    '#6fb2de',
    C.red,
    oval(54, 108, 23, 23, C.white) + oval(54, 108, 16, 16, C.night) + oval(48, 101, 6, 6, C.white),
  ),
  浊眼鱼: fish(
    '#93aabb',
    '#7a6f70',
    oval(54, 114, 25, 25, dark(0.2)) +
      oval(54, 108, 22, 22, '#e4e1d2') +
      oval(54, 110, 11, 11, '#bdbdb5') +
      path('M31 106a23 23 0 0 1 46 0z', '#7f97a8'),
  ),
  浮蛋: glass(oval(120, 76, 34, 44, '#f0b479')),
  沉蛋: glass(oval(120, 192, 44, 34, '#f0b479')),
};
/**
 * Question 5 depends on this reading: 750 grams are one and a half 斤, which at 8 each makes 12.
 */
export const scales = snapshot(
  C.butter,
  many(3, (i) => put(e('tomato'), 90 + i * 60, 62, 74)),
  rect(40, 92, 220, 14, C.steel, 7) + rect(54, 106, 192, 88, C.navy, 12) + rect(70, 120, 160, 60, '#d6f5c9', 8),
  [print('750克', 46), 150, 150],
);

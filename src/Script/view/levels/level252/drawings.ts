/*
 * Draws the art for a level set in a curio dealer's parlour: the family, the room with its
 * furniture, the valuables and the cover. The drawings are constants, put together from shapes,
 * emoji and words, with later parts covering earlier ones. Things that can look different, such as
 * the drawer, the vase and the television, get their versions on equal canvases so that one can
 * replace the other in place. Some drawings are reused inside others: the uncle and the whole vase
 * appear on the television, and the broken vase supplies the shards.
 */
import {
  art,
  banknotes,
  C,
  cropped,
  dark,
  doll,
  drawer,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  paper,
  path,
  photo,
  priceTag,
  print,
  rect,
  repaint,
  room,
  television,
  toilet,
  word,
} from '#art/kit/index.ts';

/**
 * Shared by the shelf, the door, the sideboard and the plinth, so the woodwork matches.
 */
const ROSEWOOD = '#7a3328';
/**
 * Used for the whole and the broken vase, so the pieces are recognisably the same porcelain.
 */
const COBALT = '#2456b3';

// ---- The family
export const uncle = doll('uncle', {
  hair: 'balding',
  wear: 'tang',
  colors: ['#b8862e'],
  on: ['goatee'],
  mood: 'smug',
  arms: ['give', 'give'],
});
export const aunt = doll('aunt', {
  hair: 'perm',
  wear: 'qipao',
  colors: [C.plum],
  on: ['mole'],
  mood: 'suspicious',
  arms: ['hip', 'hip'],
});
export const student = doll('man', {
  build: 'teen',
  hair: 'neat',
  wear: 'tracksuit',
  on: ['glasses'],
  mood: 'wronged',
  arms: ['down', 'show'],
  holds: {
    right: [
      mix(150, 110, rect(0, 0, 150, 110, C.red, 8), [word('录取', { size: 56, color: C.yellow }), 75, 55]),
      96,
      0,
      0.4,
      0.8,
    ],
  },
});
export const cousin = doll('boy', {
  build: 'toddler',
  hair: 'tuft',
  wear: 'tang',
  mood: 'happy',
  arms: ['down', 'show'],
  holds: { right: 'lollipop' },
});

// ---- A dealer's parlour
export const parlour = mix(
  1500,
  1800,
  room({ wall: '#bcd3b4', paper: 'flowers', floor: 'planks', ground: '#c98f5e', ceiling: 'beams', panels: '#8fae8c' })
    .svg,
  // The round shelf of curios
  oval(760, 400, 290, 290, '#f1e3c2', { stroke: ROSEWOOD, 'stroke-width': 24 }),
  line('M484 470H1036M760 470V688M640 140V470M640 290H1024', ROSEWOOD, 16),
  [e('teapot'), 570, 408, 110],
  [e('amphora'), 720, 222, 120],
  [e('scroll'), 860, 232, 100],
  [e('moai'), 860, 590, 120],
  // The lavatory behind its sliding door
  rect(1190, 330, 290, 670, ROSEWOOD, 8),
  rect(1210, 350, 250, 650, '#d5eef0'),
  line(
    many(6, (i) => `M1210 ${440 + i * 100}H1460`),
    C.white,
    5,
  ),
  rect(960, 318, 530, 20, ROSEWOOD, 6),
);
/**
 * At 260 by 660 it is 10 larger each way than the lavatory's opening of 250 by 650 in the parlour.
 * The rail there is 530 long, enough for the closed leaf and for its full width beside it.
 */
export const leaf = mix(
  260,
  660,
  rect(0, 0, 260, 660, ROSEWOOD, 6),
  rect(18, 18, 224, 420, '#dff5dc'),
  oval(130, 300, 90, 110, 'rgba(0,200,130,0.3)'),
  line('M92 18V438M168 18V438M18 160H242M18 300H242', ROSEWOOD, 8),
  rect(22, 462, 216, 176, dark(0.2), 6),
  rect(222, 330, 16, 90, C.amber, 8),
  [priceTag('厕所', C.ink), 130, 88, 130],
);
/**
 * The upright joints shift by half a brick from row to row: x 150 and 250 in even rows, 100 and
 * 200 in odd ones. Six rows of 48 from y 6 end at 294, the lower edge of the panel.
 */
export const wall = mix(
  300,
  300,
  rect(6, 6, 288, 288, '#b5654a', 10),
  line(
    many(5, (r) => `M6 ${54 + r * 48}H294`) +
      many(6, (r) => `M${r % 2 ? 100 : 150} ${6 + r * 48}v48M${r % 2 ? 200 : 250} ${6 + r * 48}v48`),
    '#e8d5bd',
    6,
  ),
  line('M130 6L156 80L118 140L166 200L140 294M118 140L50 160', dark(0.7), 8),
);
export const lantern = mix(160, 260, line('M80 0V90', C.walnut, 6), [e('red-paper-lantern'), 80, 170, 180]);
/**
 * The front is left plain, 404 wide and about 200 high, which leaves room for a drawer of 370 by
 * 170.
 */
export const sideboard = art(
  420,
  250,
  rect(16, 220, 30, 30, ROSEWOOD) +
    rect(374, 220, 30, 30, ROSEWOOD) +
    rect(8, 12, 404, 216, '#9c4f3c', 8) +
    rect(0, 0, 420, 26, ROSEWOOD, 10),
);
/**
 * One set of measures for both looks, so the drawer does not jump when it opens.
 */
const DRAWER = { w: 370, h: 170, lip: 46, color: '#b8664e', ring: true };
export const drawerLooks = { 关: drawer(false, DRAWER), 开: drawer(true, DRAWER) };
/** A corner of the note shows below the vase, also when that is gone. */
export const plinth = mix(
  220,
  170,
  [paper('', 60, 60), 168, 22, 60, 30],
  rect(30, 30, 160, 140, '#9c4f3c', 6),
  rect(10, 14, 200, 28, ROSEWOOD, 10),
  line('M120 42L100 86L128 112L112 168', dark(0.6), 6),
);
/**
 * The banknote is drawn first, so only the part above the patch peeps out.
 */
export const patch = mix(
  200,
  150,
  [banknotes(), 150, 40, 90, 30],
  rect(10, 24, 170, 116, '#e8b84a', 16),
  rect(20, 34, 150, 96, 'none', 12, { stroke: C.wine, 'stroke-width': 6, 'stroke-dasharray': '14 10' }),
);
/**
 * Has the same canvas as the patch and can take its place without a shift.
 */
export const slit = art(200, 150, path('M14 80L60 40L100 56L140 34L176 82L130 126L90 112L56 130z', '#4a2530'));
export const snipping = mix(32, 32, [e('scissors'), 16, 16, 32, -90]);

// ---- What he would rather hide
export const vase = [
  mix(
    200,
    290,
    path('M64 4H136L126 60Q200 100 188 170Q176 250 140 288H60Q24 250 12 170Q0 100 74 60z', '#f6f9ff'),
    line('M68 18H132M44 92H156M48 262H152', COBALT, 12),
    many(5, (k) => oval(100 + Math.sin(k * 1.257) * 34, 176 - Math.cos(k * 1.257) * 34, 20, 20, COBALT)),
    oval(100, 176, 12, 12, C.white),
  ),
  mix(
    200,
    290,
    path('M16 180L56 214L84 160L120 210L150 170L184 190Q172 254 140 288H60Q24 250 16 180', '#f6f9ff'),
    line('M48 262H152', COBALT, 12),
    oval(84, 212, 16, 18, COBALT),
    oval(134, 226, 16, 14, COBALT),
    path('M0 288L14 244L48 288zM160 288L192 250L200 288z', COBALT),
    [e('sparkles'), 166, 166, 84],
  ),
] as const;
/**
 * Takes the broken vase, 290 high, and puts its middle on the upper edge. Its lower 145 fall
 * inside the canvas, and the rest is cropped away.
 */
export const shards = cropped(mix(200, 150, [vase[1], 100, 0]));
/**
 * Colours are compared as text: lower-case hex values starting with #e or #f become the light
 * green, darker starts such as #8 become jade. It looks at the first digits, not at the
 * brightness.
 */
export const jadeToilet = mix(190, 290, repaint(toilet(), (color) => (color > '#e' ? '#4fd6a0' : C.jade)).svg, [
  e('sparkles'),
  150,
  130,
  70,
]);
/**
 * Four stacks of 6, 9, 7 and 4 coins, each coin 16 high and 18 above the last. The tallest stack
 * has its top coin at y 168 - 8 * 18 = 24.
 */
export const coins = mix(
  200,
  190,
  many(4, (c) =>
    many([6, 9, 7, 4][c] as number, (i) => rect(4 + c * 48, 168 - i * 18, 48, 16, i % 2 ? '#8f9bb3' : '#c3ccdd', 7)),
  ),
  [e('coin'), 150, 70, 80],
);
export const savings = mix(200, 150, [banknotes(), 90, 80, 160, -14], [banknotes(), 112, 70, 160, 12]);
/**
 * The stripes lean more to the right one after another, by 0, 3, 6 and 9 at the foot, to follow
 * the bag as it widens.
 */
export const plastic = mix(
  250,
  130,
  path('M14 10H226L246 104H2z', C.white),
  many(4, (i) => path(`M${20 + i * 54} 10h26l${i * 3} 94h-28z`, i % 2 ? C.blue : C.red)),
);
export const goldRing = mix(
  120,
  130,
  oval(60, 84, 36, 36, 'none', { stroke: C.amber, 'stroke-width': 18 }),
  rect(18, 4, 84, 66, C.yellow, 14),
  [word('福', { size: 50, color: C.red }), 60, 37],
);
/**
 * Both nuts come from one outline around x. Their wrinkles alternate left and right in four rows:
 * k = 5 is on the right in row 2, at y 36 + 2 * 19 = 74.
 */
export const walnuts = mix(
  190,
  120,
  ...[50, 138].map(
    (x) =>
      path(`M${x} 2Q${x + 52} 16 ${x + 46} 70T${x} 116T${x - 46} 70T${x} 2`, '#c9803c') +
      line(
        `M${x} 8V112${many(8, (k) => `M${x + (k % 2 ? 10 : -34)} ${36 + (k >> 1) * 19}q6-10 12 0t12 0`)}`,
        '#7a3f14',
        5,
      ) +
      oval(x - 22, 38, 8, 12, light(0.6)),
  ),
);
export const parrot = mix(
  230,
  220,
  line('M30 214H150M90 214V170', C.walnut, 12),
  [e('parrot'), 86, 110, 180],
  [priceTag('有钱！'), 164, 34, 130, 8],
);
/**
 * The cricket is drawn before the bars, so it sits behind them, and the roof covers their upper
 * ends.
 */
export const cricketVilla = mix(
  220,
  190,
  rect(24, 66, 172, 120, '#ffe9a8'),
  [e('cricket'), 110, 124, 130],
  line('M26 66V186H194V66M66 66V100M110 66V90M154 66V100', C.amber, 9),
  path('M0 72Q70 56 110 2Q150 56 220 72z', C.wine),
);
export const lessons = mix(
  210,
  170,
  rect(0, 0, 210, 170, C.pink, 14),
  [e('musical-keyboard'), 105, 56, 100],
  [print('胎教课', 52, C.white), 105, 134],
);
export const foodBill = paper('饭费\n账单', 150, 180, { color: C.wine });
/**
 * The uncle is cropped to the size of the screen so that no part of him sticks out of the set, and
 * the yellow strip then covers him from y 142 down.
 */
const show = mix(
  336,
  186,
  rect(0, 0, 336, 186, C.wine),
  cropped(mix(336, 186, [uncle.as({ mood: 'greedy' }), 80, 124, 160])).svg,
  [vase[0], 280, 76, 76],
  [word('鉴宝', { size: 44, color: C.yellow }), 190, 60],
  rect(0, 142, 336, 44, C.yellow),
  [print('我家真不差钱！', 32), 168, 164],
);
export const [dimSet, litSet] = [television(), television(show)];

/**
 * A small version of the parlour. The floor is drawn before the two people so that they stand in
 * front of it, and the uncle's crossed arms apply to this picture only.
 */
export const cover = photo(
  '#bcd3b4',
  oval(200, 90, 70, 70, '#f1e3c2', { stroke: ROSEWOOD, 'stroke-width': 8 }),
  line('M132 76H268M200 22V76', ROSEWOOD, 5),
  [e('teapot'), 172, 58, 36],
  [e('amphora'), 224, 54, 40],
  [lantern, 50, 48, 42],
  rect(0, 206, 300, 60, '#c98f5e'),
  [student, 84, 156, 124],
  [uncle.as({ arms: ['cross', 'cross'] }), 204, 150, 136],
);

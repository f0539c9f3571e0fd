/*
 * Draws an airport security hall, the bags on its x-ray screen, and the people and things that
 * queue below. A bag is a shared shell with recoloured emoji or dolls inside, orange for what is
 * soft and blue for metal, while the things in the hall keep their own colours. The prefab places
 * them at the heights exported first. Those count upwards from the middle of the 1800 high hall,
 * whereas the drawing counts down from its top: TOP is 900 - 545 = 355, beside the belt line drawn
 * at 357. Move a belt in both places.
 */
import {
  type Art,
  art,
  C,
  cropped,
  dark,
  doll,
  type EmojiName,
  emoji as e,
  letters,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  repaint,
  stand,
  word,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

/** The three belts on the screen, the real belt, and the floor behind and in front. */
export const [TOP, MIDDLE, LOW, BELT, BACK, FRONT] = [545, 262, -22, -385, -520, -872];

/**
 * Shared by the big screen, the mouth of the scanner, the departures board and the cover, so a
 * change here recolours all four.
 */
const SCREEN = '#10234d';
/**
 * The pole is 14 wide, hence the 7, and ends on its foot at 1480 + 150 = 1630. The blue strap in
 * the hall touches 1496 at x 40, 380 and 740, so a post and the strap have to move together.
 */
const post = (x: number): string => rect(x - 7, 1480, 14, 150, C.steel, 6) + oval(x, 1630, 34, 10, C.steel);
/**
 * Order is depth here: the white disc, the thing on it, and the slash last so that it crosses the
 * thing. The slash reaches 23 each way from the centre, about 32.5 along the diagonal, and so
 * stays within the ring of radius 34.
 */
const forbidden = (thing: EmojiName, x: number, y: number): (Part | string)[] => [
  oval(x, y, 34, 34, C.white, { stroke: C.red, 'stroke-width': 7 }),
  [e(thing), x, y, 46],
  line(`M${x - 23} ${y - 23}l46 46`, C.red, 7),
];
/** The x-ray screen above, the hall with its scanner and gate below. */
export const hall = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#cfe2f3') + rect(0, 1370, 1500, 430, '#f3dcc0'),
  line(`${many(11, (i) => `M${i * 150} 1370L${i * 230 - 400} 1800`)}M0 1470H1500M0 1610H1500`, light(0.6), 5),
  rect(0, 0, 1500, 984, '#39476e') + rect(36, 36, 1428, 912, SCREEN, 26),
  line(
    many(17, (i) => `M${110 + i * 80} 44v896`),
    '#183263',
    3,
  ),
  many(3, (row) => rect(44, 357 + row * 283, 1412, 8, '#3f8fe0')),
  oval(1420, 966, 10, 10, C.leaf) + oval(1386, 966, 10, 10, C.orange),
  rect(250, 984, 40, 110, '#39476e'),
  // The scanner and its belt
  rect(70, 1050, 400, 370, '#8ea3c4', 36) + rect(70, 1050, 400, 90, C.orange, 30),
  letters('安全检查', 270, 1095, 60, C.white),
  rect(200, 1160, 270, 130, SCREEN, 12) + many(6, (i) => rect(206 + i * 44, 1160, 38, 118, '#4b5878', 6)),
  rect(490, 1320, 22, 100, C.steel) + rect(840, 1320, 22, 100, C.steel),
  rect(190, 1284, 700, 48, '#39476e', 24) + many(14, (i) => oval(216 + i * 50, 1308, 13, 13, C.silver)),
  ...(['fire', 'firecracker', 'bomb'] as const).flatMap((banned, i) => forbidden(banned, 140 + i * 118, 1372)),
  rect(500, 1004, 400, 136, SCREEN, 12),
  letters('北京 08:10 登机\n三亚 08:45 延误', 700, 1072, 42, C.amber),
  // The gate
  line('M1165 1410V1030H1435V1410', '#8ea3c4', 44) + rect(1230, 1014, 140, 32, C.leaf, 14),
  line('M40 1496Q200 1540 380 1496Q560 1540 740 1496', C.blue, 16) + post(40) + post(380) + post(740),
);

// On the screen: what is soft shows orange, what is metal blue
const xray = (piece: Art, shades: readonly string[]): Art =>
  repaint(piece, (color) => {
    // Adds up the red, green and blue of a "#rrggbb" colour. Dividing by 768 and not by 765 keeps
    // even white below 1 (765 / 768 = 0.996), so the index below stays inside the list.
    const bright = [1, 3, 5].reduce((sum, at) => sum + Number.parseInt(color.slice(at, at + 2), 16), 0) / 768;
    // Lighter colours pick later shades: #808080 gives 384 / 768 = 0.5, which is index 3 of six
    // oranges but index 2 of five blues. A colour like "rgba(...)" gives NaN, finds no shade and
    // stays as it is.
    return shades[Math.floor(bright * shades.length)] ?? color;
  });
/**
 * Has to run from dark to light, or the recoloured picture loses its modelling. The length is
 * free, as xray reads it.
 */
const ORANGE = ['#6b2c10', '#b9541a', '#e9782a', '#ff9f45', '#ffc078', '#ffe2b8'];
/**
 * Metal drawn by hand, such as the blade in the baguette bag or the pistol in the dinner, repeats
 * some of these values as literals because it does not pass through xray. Change both together.
 */
const BLUE = ['#1d5fc0', '#2f86e8', '#4fb0ff', '#7fd0ff', '#b5e8ff'];
const soft = (name: EmojiName): Art => xray(e(name), ORANGE);
const metal = (name: EmojiName): Art => xray(e(name), BLUE);
const EDGE = { stroke: '#e9a060', 'stroke-width': 6 };
const HAZE = '#3d3450';
/**
 * Each shell is drawn for the 320 by 260 canvas of `bag`: the wheels of the suitcase end at 246 +
 * 14 = 260, its lower edge.
 */
const SHELLS = {
  suitcase:
    line('M115 40V12h90v28', '#4fb0ff', 10) +
    rect(8, 38, 304, 200, HAZE, 30, EDGE) +
    oval(60, 246, 14, 14, '#4fb0ff') +
    oval(260, 246, 14, 14, '#4fb0ff'),
  tote: line('M100 70Q160-44 220 70', '#e9a060', 8) + path('M34 62H286L308 254H12Z', HAZE, EDGE),
  sack: path('M130 40L110 8H210L190 40Q330 90 304 254H16Q-10 90 130 40Z', HAZE, EDGE),
  tray: path('M6 170L26 254H294L314 170', HAZE, EDGE),
};
/**
 * The shell goes in first because its fill would cover the contents; these follow in the order
 * given, later ones on top.
 */
const bag = (shell: keyof typeof SHELLS, ...inside: (Part | string)[]): Art => mix(320, 260, SHELLS[shell], ...inside);

/**
 * The blue key is harmless: several usual bags hold some metal, so blue alone does not make a bag
 * an odd one.
 */
export const clothes = bag(
  'suitcase',
  [soft('t-shirt'), 96, 136, 150],
  [soft('jeans'), 214, 140, 140],
  [metal('key'), 276, 200, 50],
);
export const stowaway = bag(
  'suitcase',
  [xray(doll('uncle', { posture: 'sit', arms: ['hold', 'hold'], mood: 'asleep' }), ORANGE), 130, 140, 270, -84],
  [soft('socks'), 270, 80, 56],
);
export const snacks = bag(
  'tote',
  [soft('red-apple'), 84, 200, 90],
  [soft('banana'), 150, 130, 110],
  [metal('canned-food'), 232, 190, 104],
);
/**
 * The case is its own outline, so this does without `bag` but keeps the same canvas to match the
 * others on the belt. The blue tool is drawn around its own origin, then moved into the body and
 * turned by -40, close to the slope of the strings, which rise 94 over 120.
 */
export const guitar = mix(
  320,
  260,
  path('M310 30L290 8L170 92Q100 50 70 118Q-10 140 16 210Q70 290 140 232Q214 214 200 130Z', HAZE, EDGE),
  move(
    line('M-70 0H80', '#2f86e8', 14) + path('M-56 10H-22V-14L-6-62Q-40-76-74-62L-56-14Z', '#b5e8ff'),
    124,
    172,
    1,
    -40,
  ),
  line('M170 124L290 30M178 132L298 38', '#ffc078', 3),
);
export const toiletries = bag(
  'tote',
  [metal('toothbrush'), 84, 160, 120],
  [soft('lotion-bottle'), 160, 170, 140],
  [soft('soap'), 246, 204, 80],
);
/**
 * The bomb is laid over the bear's belly in the darkest blue, and the spark comes last, near the
 * end of the white fuse.
 */
export const teddy = bag(
  'tray',
  [soft('teddy-bear'), 160, 128, 246],
  oval(160, 180, 42, 42, '#1d5fc0') + line('M178 150l12-16', '#1d5fc0', 20) + line('M192 130q16-26 36-12', C.white, 5),
  [e('collision'), 236, 116, 44],
);
export const office = bag(
  'suitcase',
  [metal('laptop'), 110, 140, 160],
  [metal('headphone'), 248, 104, 84],
  [soft('closed-book'), 248, 190, 74],
);
/**
 * The blade rises 130 over 130 along the loaf, and the guard falls 42 over 42, at a right angle to
 * it. Turning the sword means changing blade, guard and grip.
 */
export const baguette = bag(
  'tote',
  [soft('croissant'), 246, 206, 90],
  [soft('baguette-bread'), 146, 130, 240],
  line('M96 180L226 50', '#7fd0ff', 18) + line('M78 158l42 42M96 180l-32 32', '#2f86e8', 14),
);
export const shoes = bag('sack', [soft('running-shoe'), 110, 190, 130], [soft('scarf'), 206, 150, 140]);
/**
 * The transform turns each x into 250 - x: the muzzle drawn at 204 lands at 46, pointing left.
 */
export const dinner = bag(
  'tray',
  [soft('poultry-leg'), 160, 130, 250, 0, true],
  path('M62 104H196V96H204V132H146Q148 162 114 158L106 196H68L82 132H62ZM120 134l-3 14q18 2 19-14Z', '#1d5fc0', {
    transform: 'translate(250 0) scale(-1 1)',
  }),
);
export const holiday = bag(
  'suitcase',
  [metal('camera'), 88, 110, 110],
  [soft('womans-hat'), 216, 116, 140],
  [metal('glasses'), 100, 196, 100],
  [soft('thong-sandal'), 226, 196, 74, 70],
);
/**
 * Snake and yarn are both orange, so here the shape is the clue and not the colour.
 */
export const snake = bag('sack', [soft('snake'), 130, 164, 164], [soft('yarn'), 248, 204, 84]);

// In the hall
export const tray = (thing: EmojiName): Art =>
  mix(150, 120, [e(thing), 75, 56, 104], path('M0 80H150L138 120H12Z', C.blue));
export const officer = doll('woman', {
  wear: 'police',
  hat: 'police',
  hair: 'bob',
  arms: ['hip', 'reach'],
  holds: { right: 'magnifier' },
  mood: 'bored',
});
const dynamite = mix(
  44,
  110,
  line('M22 40V16', C.ink, 5) + rect(4, 34, 36, 76, C.red, 7) + rect(4, 62, 36, 12, C.yellow),
  [e('collision'), 22, 14, 38],
);
/**
 * The sticks are painted after the doll and so lie over the hair. They stand at x 92, 150 and 208,
 * turned by -26, 0 and 26, with the middle one 16 higher.
 */
export const afro = mix(
  300,
  450,
  [
    doll('aunt', { hair: 'afro', hairColor: '#6b4433', wear: 'flowery', arms: ['reach', 'reach'], mood: 'nervous' }),
    150,
    225,
  ],
  many(3, (i) => put(dynamite, 92 + i * 58, 74 - (i % 2) * 16, 44, i * 26 - 26)),
);
export const student = doll('woman', {
  hair: 'ponytail',
  wear: 'hoodie',
  arms: ['down', 'show'],
  holds: { right: 'phone' },
});
export const commuter = doll('man', { wear: 'suit', on: ['square'], holds: { left: 'briefcase' }, mood: 'sleepy' });
export const dog = headed(
  doll('man', { wear: 'coat', arms: ['behind', 'behind'] }),
  e('dog-face'),
  176,
  [e('sunglasses'), 150, 184, 112],
  [e('top-hat'), 150, 96, 120],
  line('M200 372q56-4 54-62', C.oak, 20),
);
export const mother = doll('woman', {
  hair: 'wavy',
  wear: 'dress',
  colors: [C.jade],
  arms: ['down', 'give'],
  mood: 'wink',
});
/**
 * The gas bottle comes before the body of the pram, whose rim and hull then hide it from 152 down,
 * so that it seems to lie inside.
 */
export const pram = mix(
  270,
  300,
  line('M50 170L10 110', C.steel, 12),
  rect(122, 24, 26, 50, C.amber) + rect(100, 14, 70, 18, C.red, 8),
  rect(72, 52, 128, 160, '#5f8fc4', 44) + line('M96 56V30M176 56V30', '#3f6a9c', 12),
  letters('煤气', 136, 116, 54, C.white),
  path('M36 156H256Q256 254 146 254Q36 254 36 156Z', C.pink) + rect(30, 152, 232, 20, C.white, 10),
  [e('baby-bottle'), 226, 124, 70, 10],
  many(2, (i) => oval(86 + i * 120, 268, 30, 30, C.navy) + oval(86 + i * 120, 268, 12, 12, C.white)),
);
/**
 * The sweater and the block laid over it share this colour, so that they read as one garment.
 */
const COAT = '#3f8f78';
/**
 * The coat runs down to 262 + 260 = 522 on a canvas 470 high, so its end is cut off. The pocket is
 * not part of him: the prefab lays it on top as a node, since it has to open.
 */
export const bigMan = cropped(
  mix(
    520,
    470,
    [
      doll('uncle', {
        build: 'huge',
        wear: 'sweater',
        colors: [COAT],
        hair: 'crew',
        on: ['stubble'],
        arms: ['behind', 'behind'],
        mood: 'nervous',
      }),
      260,
      200,
      470,
    ],
    rect(96, 262, 328, 260, COAT, 90),
    line('M200 268V470', dark(0.2), 6),
    many(3, (i) => oval(178, 310 + i * 58, 10, 10, C.amber)),
  ),
);
const POUCH = '#2f7562';
const STITCH = { 'stroke-dasharray': '10 12' };
/**
 * The tail starts at 140, 60, under the flap, whose edge lies near 72 there. Painted before the
 * flap, it seems to hang out of the closed pocket, which is the player's hint.
 */
export const pocket = mix(
  190,
  190,
  rect(0, 0, 190, 190, POUCH, 24) + line('M14 80v94h162V80', C.mint, 4, STITCH),
  line('M140 60q40 34-6 56t-50 34q10 30 50 14', C.blush, 16),
  path('M0 20Q0 0 20 0H170Q190 0 190 20V56L95 86L0 56Z', '#58ad94') + oval(95, 58, 13, 13, C.amber),
);
export const openFlap = art(190, 36, path('M0 36V18L95 0L190 18V36Z', '#58ad94') + oval(95, 15, 12, 4, POUCH));
/**
 * Fabric covers the mouse from 118 down, and the paws go over its edge. It is kept apart from the
 * dark lining in `mouse` because the prefab also exports it as a picture by itself.
 */
export const pouchling = mix(
  180,
  180,
  [e('mouse-face'), 90, 68, 140],
  rect(0, 118, 180, 62, POUCH, 16) + oval(48, 120, 16, 11, C.pink) + oval(132, 120, 16, 11, C.pink),
);
export const mouse = mix(180, 180, rect(0, 0, 180, 180, '#1d4a40', 22), [pouchling, 90, 90, 180]);

export const cover = photo(
  '#cfe2f3',
  rect(24, 30, 150, 124, SCREEN, 10),
  [clothes, 99, 92, 130],
  rect(18, 212, 170, 18, '#39476e', 9),
  stand(tray('handbag'), 90, 212, 66),
  [officer, 218, 150, 150, 0, true],
  [word('嘀！', { color: C.red, size: 34 }), 236, 44],
);

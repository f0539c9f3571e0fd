/*
 * Builds the artwork for level 293: three people, the chamber, the things that hide something, the
 * things to be taken, and the bill, cover and answer. The chamber's furniture is made of plain
 * strings of shapes around a common middle, joined and moved into the room in one go; the other
 * pieces are drawings with their own box. Where a thing changes its look, its versions share one
 * box size, so they line up when put in the same place. The loot table is keyed by the names used
 * in answerMsg, which hold the spoken lines and the worth.
 */
import {
  type Art,
  art,
  burst,
  C,
  dark,
  doll,
  emoji,
  fit,
  jar,
  light,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  print,
  put,
  rect,
  room,
  steam,
  word,
} from '#art/kit/index.ts';
import { strip } from '#script/view/base/prefab.ts';

/**
 * Shared by the furniture, the wardrobes and several small things, so a new shade here changes
 * them together.
 */
const [LACQUER, GOLD, INSIDE] = ['#9c3b34', '#f6c343', '#4a2a2e'];

// ---- Who is there
export const creditor = doll('man', {
  hair: 'topknot',
  hat: 'bandage',
  wear: 'servant',
  build: 'stout',
  on: ['plaster', 'moustache'],
  mood: 'wronged',
  arms: ['heart', 'give'],
});
/**
 * Her width and height are also the frame in which the hairpin is placed, so a change of hair or
 * build can shift the key away from her head.
 */
export const wife = doll('woman', {
  hair: 'palace',
  wear: 'hanfu',
  colors: [C.pink, C.rose],
  on: ['earrings'],
  mood: 'nervous',
  arms: ['hip', 'chin'],
});
export const lover = doll('man', {
  hair: 'topknot',
  hat: 'flower',
  wear: 'robe',
  colors: [C.violet, C.yellow],
  on: ['curled'],
  mood: 'smug',
  arms: ['hip', 'show'],
  holds: { right: 'paperFan' },
});

// ---- The chamber. Its furniture is drawn from the middle of the scene, y down.
const lattice = (x: number, y: number, w: number, h: number) =>
  rect(x, y, w, h, '#f7e3b5') +
  line(`${many(Math.floor(w / 50), (i) => `M${x + 25 + i * 50} ${y}v${h}`)}M${x} ${y + h / 2}h${w}`, LACQUER, 9);
/**
 * Painted from back to front: the rear curtain, the bedding, the side drapes, then the posts, roof
 * and base that frame them. The seven folds start at 190 and end at 692, inside the curtain that
 * spans 170 to 730. The low footstool comes last, in front of the base.
 */
const canopyBed =
  rect(170, -740, 560, 520, '#f9c9cf') +
  many(7, (i) => rect(190 + i * 78, -740, 34, 520, light(0.25))) +
  rect(170, -270, 560, 70, '#fff1d6', 14) +
  rect(600, -340, 120, 80, C.jade, 34) +
  path('M170-700H330Q320-500 196-430L230-220H170z', C.wine) +
  path('M730-700H570Q580-500 704-430L690-330H730z', C.wine) +
  rect(150, -790, 34, 700, LACQUER, 8) +
  rect(716, -790, 34, 700, LACQUER, 8) +
  rect(136, -810, 628, 116, LACQUER, 14) +
  lattice(175, -788, 550, 70) +
  rect(150, -210, 600, 90, LACQUER, 10) +
  many(3, (i) => rect(186 + i * 180, -188, 168, 44, GOLD, 20, { opacity: 0.55 })) +
  rect(440, -70, 320, 30, C.walnut, 8) +
  rect(460, -44, 26, 40, C.walnut) +
  rect(714, -44, 26, 40, C.walnut);
/**
 * Only the stand belongs to the background; the vase is loot, and has to be a separate drawing to
 * be taken away.
 */
const vaseStand = rect(-80, -200, 190, 24, LACQUER, 8) + line('M-56-180V-100M86-180V-100M-56-140H86', LACQUER, 18);
const brazier =
  path('M540 350h170l-20 130H560z', '#b9715a') +
  rect(526, 336, 198, 30, '#8f5342', 12) +
  rect(590, 396, 70, 62, INSIDE, 24) +
  put(emoji('fire'), 625, 426, 64);
/**
 * The six waves leave room for the shop sign. The first three start at -660, -460 and -260, the
 * others at 140, 340 and 540, and each is 120 wide, so nothing lies between -140 and 140. The sign
 * is 240 wide around 0 and fits with 20 to spare on both sides. The four jars stand at -480, -160,
 * 160 and 480.
 */
const longTable =
  oval(0, 1190, 800, 70, dark(0.14)) +
  many(4, (i) => put(jar('空', i % 2 ? '#7d6a58' : '#a8553f'), -480 + i * 320, 1124, 180)) +
  rect(-720, 930, 70, 260, '#7a2f2b', 14) +
  rect(650, 930, 70, 260, '#7a2f2b', 14) +
  path('M-690 620H690L770 900H-770z', '#b5503f') +
  path('M-700 690H700L742 850H-742z', '#f7e3b5') +
  line('M-690 712H690M-716 828H716', GOLD, 8) +
  rect(-770, 896, 1540, 74, LACQUER, 12) +
  many(6, (i) => line(`M${(i < 3 ? -660 : -460) + i * 200} 944q30-36 60 0q30-36 60 0`, GOLD, 8)) +
  put(word('西门药铺', { font: 'brush', color: GOLD }), 0, 933, 240);
/**
 * The move by (1050, 1500), half the room's size, turns the furniture's middle into the room's
 * middle. The floor edge at 1370 is thus y -130 for the furniture, and the two pillars, which end
 * at -120, just reach the floor. Resize the room and the move has to follow.
 */
export const chamber = mix(
  2100,
  3000,
  room({
    w: 2100,
    h: 3000,
    edge: 1370,
    wall: '#ecd3a6',
    paper: 'plain',
    ground: '#b9aab0',
    floor: 'slabs',
    skirt: C.walnut,
    ceiling: 'beams',
  }).svg,
  move(
    rect(-1050, -1120, 2100, 50, LACQUER) +
      lattice(-1050, -1250, 2100, 130) +
      rect(-850, -1070, 80, 950, LACQUER) +
      rect(780, -1070, 80, 950, LACQUER) +
      path('M-560-20H420L520 560H-700z', '#5f9ea0') +
      line('M-530 14H394L478 526H-656z', GOLD, 10) +
      [
        [-530, 520],
        [-50, 478],
        [300, 478],
      ]
        .map(([x = 0, y = 0]) => oval(x, y, 130, 24, dark(0.18)))
        .join('') + // biome-ignore format: a row
      canopyBed +
      vaseStand +
      brazier +
      longTable,
    1050,
    1500,
  ),
);

// ---- What hides something
const cupboard = (color: string, inside: string) =>
  art(
    300,
    600,
    rect(16, 570, 36, 30, C.walnut, 6) +
      rect(248, 570, 36, 30, C.walnut, 6) +
      rect(6, 10, 288, 570, color, 10) +
      rect(0, 0, 300, 34, C.walnut, 10) +
      inside,
  );
/**
 * The halves span 24 to 146 and 154 to 276, and the seam at 150 runs between them. The round plate
 * is drawn over both, with the seam and handles on top of it.
 */
const doors =
  many(2, (i) => rect(24 + i * 130, 54, 122, 500, light(0.13), 8) + rect(44 + i * 130, 80, 82, 130, dark(0.16), 30)) +
  oval(150, 310, 52, 52, GOLD) +
  line('M150 50V556', dark(0.4), 5) +
  line('M130 300v36M170 300v36', C.walnut, 10);
/**
 * The folded cloths lie at y 516, 478 and 440, stacked upwards from the bottom, and stay below the
 * board that ends at 416. The two dark shapes at the sides are the open doors, seen nearly
 * edge-on.
 */
const shelves = (color: string) =>
  rect(24, 50, 252, 506, INSIDE, 6) +
  rect(24, 400, 252, 16, color) +
  rect(24, 150, 252, 16, color) +
  many(3, (i) => rect(54, 516 - i * 38, 190, 34, [C.sky, C.blush, C.butter][i] as string, 14)) +
  path('M24 50L0 30V580L24 556zM276 50L300 30V580L276 556z', dark(0.3));
/**
 * Its bottom, at 250 + 150 = 400, rests on the lower board of the shelves.
 */
const casket = rect(50, 250, 200, 150, '#8d93a8', 12) + rect(50, 290, 200, 10, dark(0.25));
/**
 * The order matters, because the locked wardrobe below is built from the second entry. The cast is
 * needed since map gives back an array of unknown length, not a pair.
 */
export const wardrobes = [LACQUER, '#3f6f6a'].map((color) => ({
  shut: cupboard(color, doors),
  open: cupboard(color, shelves(color)),
})) as [Wardrobe, Wardrobe];
type Wardrobe = { shut: Art; open: Art };
/**
 * The casket and its lock are laid over the open shelves, so this replaces the plain open view of
 * that wardrobe.
 */
export const lockedWardrobe = mix(300, 600, wardrobes[1].open.svg, casket, [emoji('locked'), 150, 322, 124]);
/**
 * It keeps the wardrobe's 300 x 600 box although it fills little of it, so the casket lines up
 * with the shelf when laid over the open view. The raised lid comes first and disappears behind
 * the casket from y 250 down.
 */
export const openCasket = art(
  300,
  600,
  rect(50, 180, 200, 130, '#6d7388', 12) + casket + rect(62, 196, 176, 130, C.wine, 8),
);
/**
 * Each second blossom sits 44 lower: with 3, 56, 76, 52 they land at (56, 76), (108, 120) and
 * (160, 76).
 */
const blossoms = (count: number, x: number, y: number, dx: number) =>
  many(count, (i) => oval(x + i * dx, y + (i % 2) * 44, 15, 15, GOLD));
/**
 * The white arrow points up and to the left, the way the quilt has to be pulled, and the pale
 * shape is its turned corner.
 */
export const quilt = art(
  440,
  190,
  path('M0 170Q-4 30 90 22Q240-10 400 40Q440 60 436 96L330 186H20z', C.red) +
    blossoms(3, 56, 76, 52) +
    path('M436 96L330 186Q300 130 316 84Q380 108 436 96', C.paper) +
    line('M290 140L220 64m0 0l4 46m-4-46l46 6', C.white, 12),
);
/**
 * Thrown back, it fills only the left 150 of the same 440 x 190 box, and what lay under the rest
 * comes into view.
 */
export const quiltBack = art(
  440,
  190,
  rect(0, 110, 150, 70, C.red, 34) + rect(0, 50, 140, 70, '#ff5a52', 34) + blossoms(2, 46, 90, 50),
);
/**
 * The height y is where the two ends of the shell meet, so one outline can serve as a closed
 * shell, a lower half or a lid.
 */
const shell = (y: number) =>
  path(
    `M14 ${y}Q10 ${y - 70} 90 ${y - 76}Q170 ${y - 96} 216 ${y - 20}Q226 ${y + 30} 130 ${y + 40}Q30 ${y + 46} 14 ${y}`,
    '#8f8a9e',
  );
const dish = (y: number, color = '#dfeef5') => oval(115, y, 114, 46, color) + oval(115, y - 4, 90, 32, dark(0.07));
export const oysterShut = art(
  230,
  200,
  dish(152) +
    shell(124) +
    line('M24 132Q120 160 212 112', INSIDE, 7) +
    line('M50 104q50-50 130-34M84 118q40-34 104-22', light(0.45), 7),
);
/**
 * The raised lid is the same shell drawn around 0, then shifted down by 92, shrunk to 0.95 and
 * turned by -12. It comes before the lower shell and the meat, which overlap it.
 */
const oyster = art(
  230,
  200,
  dish(152) +
    move(shell(0), 0, 92, 0.95, -12) +
    oval(112, 56, 76, 40, C.mist) +
    shell(134) +
    oval(116, 126, 86, 36, C.white) +
    oval(112, 124, 58, 25, '#f0d9a8') +
    many(7, (i) => oval(76 + i * 12, 118 + (i % 3) * 7, 5, 4, i % 2 ? C.red : C.green)),
);
const goldBrick = art(
  230,
  150,
  path('M50 20H190L226 130H4z', '#e9a21c') +
    path('M50 20H190L200 62H38z', '#ffe27a') +
    put(word('足金', { size: 54, color: '#9a5b0c' }), 116, 96),
);
/**
 * The crack is there from the start and hints that the box can be broken. Its box matches that of
 * the broken one.
 */
export const strongbox = art(
  240,
  200,
  rect(10, 30, 220, 160, C.wood, 12) +
    line('M10 84H230M10 138H230', dark(0.22), 5) +
    rect(34, 30, 24, 160, '#6d7388') +
    rect(182, 30, 24, 160, '#6d7388') +
    line('M120 30l-18 40 34 30-26 34 14 30', INSIDE, 15) +
    line('M120 34l-18 36 34 30-26 34', '#ffe27a', 7),
);
/**
 * The splinters come first, so the gold brick lies on top of them. It is the same brick as in the
 * loot.
 */
export const brokenBox = mix(240, 200, path('M0 190L10 110 44 150 90 170 200 150 232 100 240 190z', C.wood), [
  goldBrick,
  120,
  110,
  200,
]);
export const hammer = emoji('hammer');
export const blow = mix(300, 300, [burst(170, 130), 84, 140], [hammer, 160, 140, 270]);
/**
 * The three greys of the emoji all turn into the same gold.
 */
export const key = emoji('old-key', { '#9b9b9b': GOLD, '#d3d3d3': GOLD, '#636363': GOLD });

/**
 * The key is put in a box of her size, so x and y are measured on her figure. When it comes loose
 * it slips from (152, 34) to (216, 90) and turns from 38 to 104.
 */
const inHair = (x: number, y: number, turn: number) => mix(wife.w, wife.h, [key, x, y, 120, turn]);
/** It holds her hair up, until somebody knocks it out. */
export const hairpin = {
  钥匙: { on: 'head', shows: { 插着: inHair(152, 34, 38), 松了: inHair(216, 90, 104) }, first: '插着' },
} as const;

// ---- What can be taken
const chives = art(
  230,
  200,
  dish(152) +
    many(11, (i) =>
      line(
        `M${40 + i * 2} ${160 + (i % 3) * 4}Q${100 + i * 4} ${100 + i * 4} ${130 + i * 9} ${16 + i * 9}`,
        i % 2 ? C.green : '#62b52a',
        11,
      ),
    ) +
    line('M26 172L58 142M36 180L68 150', C.paper, 14) +
    line('M66 116L98 150', C.red, 13),
);
/**
 * The berries form rows of nine that narrow towards the top: the spacing is 22, 17, 12 and 7, and
 * each row is 20 higher. The fourth row has only 34 - 27 = 7 berries. The bowl is drawn after them
 * and hides the lower edge of the heap.
 */
const berries = art(
  230,
  200,
  many(34, (i) =>
    oval(
      115 + ((i % 9) - 4) * (22 - Math.floor(i / 9) * 5),
      96 - Math.floor(i / 9) * 20,
      15,
      9,
      i % 3 ? '#e8391f' : '#ff6a3c',
    ),
  ) +
    path('M10 98H220Q210 190 115 192T10 98', '#d9a866') +
    put(word('枸杞', { size: 56, color: C.walnut }), 115, 140),
);
const pills = art(
  190,
  200,
  rect(66, 4, 58, 40, C.red, 14) +
    rect(72, 36, 46, 30, C.paper) +
    oval(95, 126, 88, 72, C.paper) +
    rect(36, 84, 118, 88, C.red, 10) +
    put(word('十全\n大补', { size: 40, color: C.yellow, gap: 0 }), 95, 128),
);
const deed = mix(
  230,
  170,
  rect(6, 6, 218, 158, '#fff3cf', 6),
  line('M20 20H210V150H20z', C.walnut, 4),
  [word('地契', { font: 'brush', size: 84 }), 100, 82],
  rect(166, 104, 38, 38, C.red, 4),
);
const greenHat = art(
  220,
  180,
  rect(0, 118, 220, 26, '#2f9e44', 13) +
    path('M46 150V70Q50 8 110 8T174 70V150z', '#3ec94f') +
    rect(36, 122, 148, 50, '#2f9e44', 16) +
    oval(110, 146, 20, 16, C.mint) +
    line('M72 64q6-28 28-34', light(0.6), 10),
);
/**
 * The red label is a square drawn around 0, so that the turn of 45 happens about its own middle
 * before it is put on the pot.
 */
const pot = mix(
  230,
  260,
  [steam(), 110, 52, 90],
  line('M176 170L220 140', '#6b4433', 24),
  path('M50 170L4 120 30 112 70 150z', '#7d4533'),
  oval(116, 186, 84, 70, '#7d4533'),
  oval(116, 122, 56, 16, '#5c3226'),
  oval(116, 104, 14, 12, '#5c3226'),
  move(rect(-38, -38, 76, 76, C.red, 6), 116, 194, 1, 45),
  [word('药', { size: 60, color: C.paper }), 116, 194],
);
const shoe = emoji('high-heeled-shoe', { '#ca0b4a': '#ff9ad0' });
const heels = mix(240, 160, [shoe, 86, 80, 150], [shoe, 162, 84, 150]);
/**
 * The arcs of the birds end 0.1 beside their start. An SVG arc that ends exactly where it starts
 * is not drawn at all, so the small gap has to stay.
 */
const painting = mix(
  220,
  320,
  rect(14, 10, 192, 300, '#7fa39b'),
  rect(28, 40, 164, 240, C.paper),
  rect(0, 0, 220, 18, C.walnut, 9),
  rect(0, 302, 220, 18, C.walnut, 9),
  line(
    'M150 170a36 30 0 1 0 .1 0M100 188a20 20 0 1 0 .1 0M82 214l-14 20 22-8M142 230v28h-12M164 228v30h-12M184 190l6-16',
    C.ink,
    5,
  ),
  oval(100, 204, 4, 4, C.ink),
  many(5, (i) => oval(46 + i * 13, 254 + (i % 2) * 10, 4, 3, C.oak)),
  [word('百鸟\n朝凤', { font: 'brush', size: 52, gap: 0 }), 110, 102],
);
/**
 * The chopsticks come first and vanish into the bowl; the grey patch on it shows through the gold
 * as a chip.
 */
const goldBowl = art(
  230,
  200,
  line('M70 96L214 20M84 104L224 44', GOLD, 11) +
    rect(76, 170, 78, 22, '#e9a21c', 8) +
    path('M16 90H214Q206 178 115 180T16 90', GOLD) +
    oval(115, 90, 99, 20, '#e9a21c') +
    path('M128 122l30-8 26 8-14 28-34 8z', '#8d93a8') +
    line('M44 120q10 26 34 36', light(0.7), 9),
);
/**
 * The words on it say that it was made in Yiwu, which fits its worth of only 1000.
 */
const vase = mix(
  170,
  200,
  path('M52 4H118L106 44Q166 70 154 124Q146 168 120 196H50Q24 168 16 124Q4 70 64 44z', C.white),
  line('M58 16H112M34 76H136M48 182H122', '#2f5fc4', 9),
  [print('义乌\n制造', 34, '#2f5fc4'), 85, 128],
);
/**
 * Ten of these are worth exactly the debt: 4 + 6 + 6 + 16 + 20 + 20 + 4 + 10 + 4 + 10 = 100
 * thousand. The bill allows ten things, and the bowl and the vase bring only 2000 and 1000, so
 * taking either in place of another leaves part of the debt open.
 */
export const loot = {
  韭菜: chives,
  生蚝: oyster,
  枸杞: berries,
  十全大补丸: pills,
  金砖: goldBrick,
  地契: deed,
  绿帽子: greenHat,
  药罐: pot,
  高跟鞋: heels,
  画: painting,
  金碗筷: goldBowl,
  青花瓷: vase,
};

/** The bill beside the cards. */
export const bill = mix(
  164,
  282,
  rect(0, 0, 164, 282, '#fff3cf', 8),
  line('M10 10H154V272H10z', LACQUER, 3),
  [word('欠条', { font: 'brush', size: 62 }), 82, 54],
  [print('还欠', 28, C.walnut), 82, 120],
  [print('只能拿十件', 26, C.walnut), 82, 238],
);

// ---- The photo in the list, and the answer
export const cover = photo(
  '#ecd3a6',
  lattice(0, 18, 300, 50),
  rect(0, 190, 300, 60, '#5f9ea0'),
  [wife, 176, 146, 116],
  [lover.as({ mood: 'nervous' }), 244, 146, 116],
  [creditor, 76, 166, 140],
  fit(word('赔钱！', { color: C.red, edge: [C.white, 8] }), 96, 54, 130, 50),
);
/**
 * The six steps together show the ten things that pay the debt, and warn of the two decoys in the
 * first. The pictures are the ones used in play, so they stay in step with them.
 */
export const answer = strip(
  ['拿韭菜 枸杞 药罐 鞋 画\n别拿金碗和青花瓷', chives, berries, pot, heels, painting],
  ['点开生蚝和左边衣柜\n拿生蚝、绿帽子', oyster, greenHat],
  ['把被子往左上方掀\n拿地契', quilt, deed],
  ['锤子砸开木箱\n拿金砖', hammer, strongbox, goldBrick],
  ['锤子敲潘金莲两下\n掉出钥匙', hammer, wife, key],
  ['点开右边衣柜\n拖钥匙开锁，拿大补丸', lockedWardrobe, pills],
);

/*
 * Draws the pictures of the level out of emoji, paths and dolls, from single things up to the
 * whole tomb, the cover and the answer. Small drawings are used again inside larger ones: the rat
 * returns dead, roast and on the mural, and the ghost is made from the girl. These constants are
 * evaluated from top to bottom when the module loads, so a drawing must stand above those that use
 * it. The imported swatter is renamed because the finished one is exported under that name.
 */
import {
  type Art, art, burst, C, cobweb, dark, doll, emoji, faded, fit, swatter as flySwatter, glow, handprint, lamplight, light, line, many, mix, oval,
  path, photo, put, rect, SKINS, sfx, silhouette, talisman, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { at, on, scenery, shade, walls } from '#script/view/base/drawings.ts';
import { strip } from '#script/view/base/prefab.ts';

// ---- Things
export const swatter = mix(240, 240, [flySwatter(C.jade), 120, 120, 100, 35]);
export const magnifier = emoji('magnifying-glass-tilted-left');
export const paper = emoji('roll-of-paper');
export const anchor = silhouette(emoji('anchor'), '#5f7896');
/**
 * A dark copy of size 200 lies behind the bone of 186 and 4 lower, which leaves a rim of about 7
 * around it and a little more below.
 */
export const bone = mix(
  220,
  200,
  [silhouette(emoji('bone'), '#8f8478'), 110, 104, 200],
  [emoji('bone'), 110, 100, 186],
);
export const pickaxe = emoji('pick');
/**
 * Placed with the same 120, 120, 100, 35 as the swatter, so both tools lean alike.
 */
export const shovel = mix(240, 240, [art(100, 290, line('M26 10H74M50 10V180', C.oak, 16) + path('M6 170H94V230Q90 270 50 288Q10 270 6 230z', '#aab3c2') + line('M50 176v60', dark(0.2), 8)), 120, 120, 100, 35]); // biome-ignore format: a drawing
const heap = (color: string): Art =>
  art(300, 170, path('M4 156Q60 130 104 44Q146-20 190 44Q236 130 296 156Q150 184 4 156z', color) + path('M160 14Q200 60 220 100Q250 140 296 156Q240 166 190 168Q200 90 160 14z', dark(0.12)) + many(12, (i) => oval(84 + ((i * 53) % 130), 80 + ((i * 29) % 70), 4, 4, dark(0.22)))); // biome-ignore format: a drawing
export const sand = heap('#eab543');
/**
 * The same heap as the sand in another colour. Its grains are spread by remainders and not by
 * chance, so both have them at the same spots: grain 3 lies at 84 + 159 % 130 = 113 across and 80
 * + 87 % 70 = 97 down.
 */
export const cinnabar = heap('#e2352c');
export const pit = art(300, 90, oval(150, 45, 146, 42, '#c9a860') + oval(150, 48, 100, 24, dark(0.3)));
/**
 * The sticks start at 16, 62 and 108 and are 46 wide, so they touch and end at 154; the band from
 * 10 to 160 stands out by 6 on either side.
 */
export const explosive = mix(170, 190, many(3, (i) => rect(16 + i * 46, 50, 46, 136, i % 2 ? '#f8463f' : '#d92d2a', 14)), rect(10, 96, 150, 50, C.butter, 6), [word('炸药', { size: 46 }), 85, 121], line('M85 52Q80 10 130 12', C.paper, 8)); // biome-ignore format: a drawing
export const rat = emoji('rat');
export const deadRat = mix(160, 120, [rat, 80, 56, 140, 180], [emoji('dizzy'), 130, 24, 50]);
/**
 * The spit is drawn first and so passes behind the rat, the scorch marks last and so lie upon it.
 */
export const roastRat = mix(190, 120, line('M4 70H186', C.oak, 8), [silhouette(rat, '#a55a2a'), 95, 56, 130, 180], line('M66 36l-10 40M92 34l-10 44M116 38l-10 38', '#5a2c18', 6)); // biome-ignore format: a drawing
/** Something red glimmers in it. */
export const hole = art(280, 170, oval(140, 100, 134, 66, '#9a6f55') + oval(140, 104, 104, 46, '#24121c') + many(9, (i) => oval(60 + ((i * 61) % 170), 112 + ((i * 17) % 40), 9, 6, C.red))); // biome-ignore format: a drawing
export const sneer = sfx('就这？', C.white, C.violet);
export const mosquito = emoji('mosquito');
export const slab = mix(210, 130, rect(0, 0, 210, 130, '#a9a294', 18), rect(10, 8, 190, 16, light(0.25), 8), line('M150 10l-14 30 16 22M40 124l12-30', dark(0.3), 5)); // biome-ignore format: a drawing
export const down = art(70, 80, path('M22 0H48V40H70L35 80L0 40H22z', C.yellow));
export const pot = mix(210, 230, path('M20 50H190L172 226H38z', '#a8352e'), rect(8, 28, 194, 34, '#7d2622', 14), rect(84, 6, 42, 28, C.amber, 10), line('M26 84H184M36 204H174', C.amber, 9), [word('御用\n马桶', { size: 48, color: C.butter, gap: 0.05 }), 105, 144]); // biome-ignore format: a drawing
export const candlestick = (lean: number): Art =>
  art(130, 300, glow(65, 56, 62, C.yellow, 0.7) + path(`M65 84q-30-22 ${lean}-70q30 48 ${-lean} 70z`, C.orange) + oval(65, 66, 8, 14, C.butter) + rect(46, 86, 38, 84, C.paper, 6) + rect(22, 164, 86, 16, '#c99a3c', 8) + rect(57, 176, 16, 100, '#c99a3c') + oval(65, 222, 18, 14, '#c99a3c') + path('M20 298Q30 266 65 266T110 298z', '#c99a3c')); // biome-ignore format: a drawing
export const [shut, open] = [emoji('locked'), emoji('unlocked')];
export const charm = mix(180, 250, glow(90, 125, 90, C.yellow, 0.7), [talisman(), 90, 125, 90, -6]);
export const bang = mix(600, 520, [burst(600, 520, C.red), 300, 260], [burst(460, 400, C.yellow, 13), 300, 260], [sfx('轰！'), 320, 260]); // biome-ignore format: a drawing

// ---- The coffin and the cell
export const coffin = mix(
  560,
  190,
  path('M10 0H550L524 186H36z', '#4f6f6a'),
  rect(10, 0, 540, 24, dark(0.3)),
  line('M70 60h70v70H90V84h28M490 60h-70v70h50V84h-28', '#8fb5a4', 9),
  oval(280, 100, 60, 56, '#d9b85c'),
  [word('寿', { font: 'brush', size: 84, color: '#35504c' }), 280, 100],
);
/**
 * Its lower edge is 540 wide, just like the upper edge of the coffin, so at equal scale the two
 * join without a step.
 */
export const hollow = art(540, 70, path('M40 0H500L540 70H0z', '#35504c') + path('M56 12H484L510 62H30z', '#150c24'));
/**
 * The colour goes to the ornament and the word, while the wood stays as it is: the answer asks for
 * red to show the lid after the cinnabar.
 */
export const lid = (color: string): Art =>
  mix(590, 130, path('M56 0H534L586 96V126H4V96z', '#668c84'), rect(4, 96, 582, 30, dark(0.2)), line('M90 70q30-50 60-16t60-14M500 70q-30-50-60-16t-60-14', color, 10), [word('封', { font: 'brush', size: 88, color }), 295, 50]); // biome-ignore format: a drawing
export const knocking = mix(480, 170, rect(0, 0, 480, 170, '#1c2a5e', 30), [handprint(C.skin), 150, 85, 110, -10], [word('救命', { size: 70, color: C.white }), 290, 85], [handprint(C.skin), 420, 85, 100, 12]); // biome-ignore format: a drawing
export const bars = art(
  440,
  560,
  [8, 72, 136, 304, 368, 432].map((x) => line(`M${x} 6V554`, '#59606e', 15) + line(`M${x - 3} 6V554`, light(0.25), 4)).join('') +
    line('M220 6V70M220 360V554M8 8H432M8 70H432M8 360H432M8 548H432', '#4a505d', 16),
); // biome-ignore format: a drawing

// ---- People
export const girl = doll('woman', {
  hair: 'long',
  wear: 'dress',
  colors: [C.pink, C.rose],
  mood: 'wronged',
  arms: ['pray', 'pray'],
});
/**
 * Made from the girl and not drawn anew, so the two match when one fades into the other in unmask.
 */
export const ghost = girl.as({
  skin: SKINS.ghost,
  eyes: 'ghost',
  wear: 'ghost',
  colors: [],
  mood: 'evil',
  arms: ['grab', 'grab'],
});
/**
 * Takes its height from the ghost, so the dark ground still fits if the doll changes.
 */
export const ghostSeen = mix(300, ghost.h, rect(20, 0, 260, ghost.h, '#1c2a5e', 110), [ghost, 150, ghost.h / 2]);
export const spirit = faded(silhouette(ghost, '#9fe8d0'), 0.6);
export const sooty = girl.as({
  hair: 'afro',
  on: ['soot'],
  mood: 'speechless',
  colors: ['#4a4048', '#2b2030'],
  arms: ['flop', 'flop'],
});
/**
 * Odd bands slope against the even ones: band 0 runs from 30 down to 46, band 1 from 78 up to 62.
 * That makes a zigzag and not a row of stripes.
 */
export const wrapping = art(
  200,
  220,
  many(6, (i) =>
    line(`M24 ${30 + i * 32 + (i % 2) * 16}L176 ${46 + i * 32 - (i % 2) * 16}`, i % 2 ? C.white : '#e9e6f2', 30),
  ),
);
export const victim = doll('woman', { hair: 'ponytail', wear: 'hoodie', mood: 'cry', arms: ['cheer', 'cheer'] });

// ---- The tomb
/** The builders have painted on the wall how it is done. */
const RECIPES: readonly (readonly [Art, string, Art, string, Art])[] = [
  [anchor, '+', bone, '=', pickaxe],
  [sand, '+', mix(280, 240, [hole, 140, 150], [rat, 140, 90, 170]), '=', cinnabar],
  [paper, '+', emoji('ghost'), '=', word('捆住', { color: C.wine })],
  [cinnabar, '+', pickaxe, '=', word('开棺', { color: C.wine })],
  [pickaxe, '+', shut, '=', word('开门', { color: C.wine })],
];
/**
 * Cell k of row i is centred at 72 + 71k, 57 + 84i, so the last one lies at 356, 393, inside the
 * frame. Drawings fit into 96 by 74: lower than the 84 between rows, and wider than one column,
 * which works because a sign stands between two of them and keeps them 142 apart.
 */
export const mural = mix(
  430,
  450,
  rect(0, 0, 430, 450, '#efe2c4', 14),
  rect(10, 10, 410, 430, 'none', 8, { stroke: '#9c4f3c', 'stroke-width': 6 }),
  ...RECIPES.flatMap((row, i) =>
    row.map((thing, k) =>
      typeof thing === 'string'
        ? put(word(thing, { size: 50, color: '#7d4533' }), 72 + k * 71, 57 + i * 84)
        : fit(thing, 72 + k * 71, 57 + i * 84, 96, 74),
    ),
  ),
);
/** He came first, and has a leg to spare. */
const robber = mix(
  280,
  170,
  line(
    `M10 132H170${many(4, (i) => `M${64 + i * 28} ${104 - i * 3}q-16 ${28 + i * 3} 0 ${56 + i * 4}`)}`,
    '#efe8da',
    12,
  ),
  [emoji('skull'), 214, 112, 110, 14],
  path('M166 68Q176 8 232 18T276 94z', C.yellow) + line('M154 66L278 98', C.amber, 12),
);
/** It shines in the cell, behind the ghost. */
export const exit = mix(140, 70, rect(0, 0, 140, 70, C.jade, 10), [word('出口', { size: 50, color: C.white }), 70, 35]);
/**
 * Here y runs upwards: the sides rise from -60 to 440 and the arch peaks at 560 above the middle,
 * 370. From 150 to 590 the opening is 440 wide, the same as the bars, so changing one calls for
 * changing the other.
 */
const CELL = 'M150-60V440Q150 560 370 560T590 440V-60z';
/**
 * Later entries cover earlier ones, so the wall comes first, then the arch and the cell, and the
 * shadows before the robber and the jars that stand on them.
 */
const vault = scenery(
  walls(-60, { wall: '#a99c8c', paper: 'stone', floor: 'slabs', ground: '#9a9088', skirt: '#6f655e' }),
  path('M-1000 1450V560Q-620 900 0 900T1000 560V1450z', '#5e5458'),
  line('M-1000 560Q-620 900 0 900T1000 560', '#7d7270', 60),
  path(CELL, '#2a2238', { stroke: '#7d7270', 'stroke-width': 44 }),
  rect(-602, 312, 196, 120, '#2a2238', 14),
  at(cobweb(), -520, 640, 220),
  line('M-512 230V100', '#4a505d', 12, { 'stroke-dasharray': '18 10' }) + oval(-512, 236, 16, 16, '#4a505d'),
  shade(-220, -500, 700),
  path('M-550-480L-520-400H80L110-480z', '#857b7a'),
  rect(-550, -510, 660, 34, '#6a6064'),
  shade(-470, -835, 260) + shade(440, -855, 380) + shade(530, -370, 170) + shade(-20, -850, 480),
  on(robber, 40, -850),
  many(9, (i) => path(`M${-600 + ((i * 419) % 1180)} ${-90 - ((i * 53) % 70)}l14 24h26l12-24z`, '#7d7270')),
  on(emoji('amphora'), -560, -1080, 220),
  on(emoji('amphora'), 570, -1110, 250),
  many(14, (i) => oval(-380 + ((i * 173) % 760), -900 - ((i * 67) % 190), 20, 11, '#d9b85c')),
);
/**
 * Takes its size from the vault, so the three lights and the scenery share one frame.
 */
export const tomb = art(
  vault.w,
  vault.h,
  lamplight(vault, 'eerie', [
    [500, 1280, 620, '#ffd98a'],
    [1500, 1680, 700, '#ffd98a'],
    [850, 2000, 700, '#bfffe8'],
  ]),
);

// ---- The photo in the list, and the answer
export const cover = photo(
  '#44605c',
  rect(140, 40, 130, 200, '#2a2238', 40),
  [girl, 205, 150, 112],
  [bars, 205, 146, 136],
  [coffin, 84, 214, 130],
  [lid('#35504c'), 84, 184, 136, -5],
  [candlestick(0), 62, 104, 46],
);
/**
 * The steps follow what the play demands: the rat must die before its hole can take the sand, and
 * the anchor must become a pickaxe before the coffin and the lock.
 */
export const answer = strip(
  ['石板往下拉，点放大镜\n照马桶，点卫生纸', slab, magnifier, pot, paper],
  ['点“收”关掉放大镜\n卫生纸拖给妹子', paper, girl],
  ['点船锚，拖到骨头上\n做成十字镐', anchor, bone, pickaxe],
  ['苍蝇拍打老鼠\n铲子挖沙堆', swatter, rat, shovel, sand],
  ['沙子倒进老鼠洞\n朱砂撒上棺材盖', hole, cinnabar, lid(C.red)],
  ['十字镐撬开棺材盖\n再砸开门锁', pickaxe, shut],
);

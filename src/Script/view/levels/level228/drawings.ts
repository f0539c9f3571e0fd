/*
 * Draws what level 228 shows: constants and small functions give the pieces, which prefab.ts then
 * places and scales to widths of its own. Things that change come as a function of a flag or as a
 * record of looks, so that the variants stay together. The poses for the husband's remarks are
 * keyed by the chores of data.ts, which is imported for its type alone. The photo and the answer
 * at the end are put together from the same pieces and have to stand after them, for a const
 * cannot be read before its line has run.
 */
import {
  art,
  bowl,
  C,
  dark,
  doll,
  drawer,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  pillow,
  put,
  rect,
  room,
  silhouette,
  toilet,
} from '#art/kit/index.ts';
import { checklist } from '#script/view/base/prefab.ts';
import { ROOM, says } from '#script/view/kinds/TidyUp/prefab.ts';
import type { chores } from './data.ts';

// ---- What lies about
const drops = (x: number, y: number) =>
  path(`M${x} ${y}q-13 20 0 26q13-6 0-26`, C.blue) + path(`M${x + 28} ${y + 12}q-10 16 0 21q10-5 0-21`, C.blue);
/**
 * The four letters share this one drawing. charred paints over its svg, so the outline has to keep
 * to the same 130 by 120 canvas, or the burnt edge would lie beside the paper.
 */
export const letter = mix(
  130,
  120,
  path('M20 38L48 10L92 14L118 44L112 88L74 112L30 100L8 68z', C.white),
  line('M48 10L56 44L20 38M92 14L56 44L74 74L112 88M74 74L30 100M56 44L74 74', C.lilac, 4),
  [e('red-heart'), 78, 52, 46, 12],
  drops(24, 66),
);
/** What is left of one in the fire. */
export const charred = art(
  130,
  120,
  letter.svg +
    path('M8 68L30 50L48 70L70 48L92 68L117 50L112 88L74 112L30 100z', C.ink, { stroke: C.orange, 'stroke-width': 7 }),
);
/**
 * The places follow the width given: with the plate's 130 the heap lies about x 65 and is 78 wide,
 * the red bit sits at 52 and the green one at about 81.
 */
const food = (w: number) =>
  oval(w / 2, 34, w * 0.3, 12, '#b9713a') + oval(w * 0.4, 30, 12, 8, C.red) + oval(w * 0.62, 36, 13, 7, C.leaf);
/**
 * Takes dirty as its one argument, as rice and cup do, so that prefab.ts can call each of them
 * twice for the two looks of a dish. Both looks keep one canvas, and so the plate does not jump
 * when it is washed.
 */
export const plate = (dirty: boolean) =>
  art(
    130,
    66,
    oval(65, 36, 62, 28, '#dfe7f2') +
      oval(65, 32, 62, 27, C.white) +
      oval(65, 33, 44, 17, '#e8eef8') +
      (dirty ? food(130) : line('M30 30q10-10 26-10', C.sky, 5)),
  );
/**
 * Serves for 碟子1 and 碟子6, though they share their name with the plates. The food is laid over the
 * bowl; when clean, a pale oval of the same width takes its place.
 */
export const rice = (dirty: boolean) =>
  mix(
    130,
    100,
    [bowl(), 65, 54, 120],
    dirty
      ? oval(65, 22, 46, 13, '#cfa77a') + oval(52, 18, 9, 6, C.white) + oval(80, 22, 9, 6, C.leaf)
      : oval(65, 22, 46, 10, '#e8eef8'),
  );
export const cup = (dirty: boolean) =>
  art(
    90,
    100,
    path('M12 18H78L68 76Q45 92 22 76z', C.jade) +
      oval(45, 18, 33, 12, dirty ? C.wine : '#9fe0cf') +
      rect(30, 82, 30, 12, C.jade, 5) +
      (dirty ? line('M60 34q10 2 12-8', C.red, 8) : line('M24 34q0 20 6 32', light(0.6), 6)),
  );
/**
 * The colours given with the emoji are swaps: its pink turns yellow here. The thin pale line lies
 * on the thick one as a shine, so it must come second.
 */
export const pin = mix(
  190,
  90,
  line('M16 74L130 40', C.amber, 11),
  line('M20 70L126 38', '#ffe9a8', 4),
  [e('cherry-blossom', { '#ff8dc5': C.yellow }), 146, 36, 70],
  [e('sparkles'), 40, 34, 50],
);
export const boot = mix(
  130,
  150,
  path('M30 8H86V92Q118 98 120 128H24z', C.night),
  rect(20, 124, 104, 18, C.white, 8),
  rect(28, 8, 60, 18, C.amber, 6),
  line('M44 44h28M44 62h28', '#6a5a86', 5),
);
/**
 * The strands fan out: the nine blue ones start 7.5 apart and end 17 apart, from 18 to 154 of the
 * 170. They start at 344, inside the head that reaches down to 348, so no gap shows.
 */
export const mop = art(
  170,
  430,
  rect(77, 0, 16, 330, C.oak, 8) +
    rect(50, 318, 70, 30, C.steel, 10) +
    line(
      many(9, (i) => `M${56 + i * 7.5} 344Q${40 + i * 11} 380 ${18 + i * 17} 420`),
      C.sky,
      13,
    ) +
    line(
      many(4, (i) => `M${64 + i * 14} 346Q${58 + i * 17} 384 ${44 + i * 28} 416`),
      C.white,
      7,
    ),
);
/**
 * Four steps, 72 apart, alternate between the heights 88 and 42 as left and right feet do. The
 * crumbs look strewn but are reckoned: i * 37 % 50 gives 0, 37, 24, 11 and so on, the same at each
 * start.
 */
export const prints = mix(
  300,
  130,
  ...[0, 1, 2, 3].map(
    (i) =>
      `<g transform="translate(${40 + i * 72} ${i % 2 ? 42 : 88}) rotate(80)">${oval(0, -14, 17, 25, '#7a5138')}${oval(0, 26, 13, 13, '#7a5138')}</g>`,
  ),
  many(7, (i) => oval(20 + i * 43, 60 + ((i * 37) % 50) - 20, 6, 4, '#7a5138')),
);
/**
 * Painted from back to front: hanger, dress, skirt, collar, belt. In prefab.ts it is 180 wide and
 * so about 259 high; round y 160 it reaches up to 289 and thus to the peg at 292.
 */
export const clothes = art(
  320,
  460,
  line('M160 4V34M24 66H296', C.walnut, 12) +
    path(
      'M118 54L10 62L2 214L66 222L92 150V300L60 448H260L228 300V150L254 222L318 214L310 62L202 54L160 104z',
      C.pink,
      { 'stroke-linejoin': 'round' },
    ) +
    path('M92 262H228L260 448H60z', C.wine) +
    path('M116 54L160 140L204 54L190 46L160 104L130 46z', C.white) +
    rect(88, 236, 144, 28, C.amber, 6) +
    line('M158 262q-16 50-8 110M168 262q12 40 8 86', C.amber, 7) +
    line('M6 206L62 214M314 206L258 214', C.white, 10),
);

// ---- Furniture
export const home = room({
  ...ROOM,
  edge: 860,
  wall: '#f3d9a4',
  paper: 'plain',
  panels: '#c98a5a',
  floor: 'planks',
  ground: '#d9a878',
  skirt: C.walnut,
});
/**
 * The canvas is as large as the window's node in prefab.ts, 380 by 355. The shut window, 300 by
 * 280 scaled to the width 380, covers the same place, so the frame does not move when it opens.
 */
export const outdoors = mix(
  380,
  355,
  rect(0, 0, 380, 355, C.walnut, 8),
  rect(22, 22, 336, 311, '#8fd6ff'),
  [e('cloud'), 110, 90, 110],
  path('M22 280Q120 220 220 270T358 250V333H22z', C.leaf),
);
/**
 * The straw lines stand 46 apart at the far edge and 53.4 at the near one; with the slanting sides
 * this makes the mat lie flat on the floor.
 */
export const mat = art(
  900,
  200,
  path('M70 0H830L900 200H0z', '#7f9f6a') +
    path('M82 12H818L878 186H22z', '#e6d49a') +
    line(
      many(15, (i) => `M${128 + i * 46} 16L${76 + i * 53.4} 182`),
      dark(0.08),
      5,
    ),
);
export const peg = art(130, 30, rect(0, 0, 130, 30, C.walnut, 10) + oval(65, 15, 11, 11, C.amber));
/**
 * Open is the first look in prefab.ts and shut the second, which is why the script closes the lid
 * by showing number 1.
 */
export const seat = (open: boolean) =>
  mix(
    230,
    330,
    [toilet(), 115, 185, 190],
    open
      ? oval(115, 110, 80, 68, C.white) +
          oval(115, 110, 60, 49, '#dfe6f0') +
          line('M96 30q-14 14 0 28t0 28M134 22q-14 14 0 28t0 28', '#b9cf6a', 8)
      : oval(115, 172, 88, 32, C.white) + oval(115, 168, 72, 21, '#eef2f9'),
  );
/**
 * The foam's heights come from i * 7 % 13, which gives 0, 7, 1, 8, 2 and so on: uneven to the eye,
 * yet the same each time.
 */
export const basin = art(
  260,
  130,
  path('M14 40H246L224 122H36z', C.oak) +
    line('M26 74H234', C.walnut, 9) +
    oval(130, 42, 116, 26, C.walnut) +
    oval(130, 42, 102, 20, '#9fdcf5') +
    many(9, (i) => oval(46 + i * 21, 34 + ((i * 7) % 13), 15, 13, C.white)),
);
/**
 * Later pieces cover earlier ones: back cloth, posts, beam, curtains, then the bedding. Painted
 * after the pillow, the left curtain would hide a part of it.
 */
export const bed = mix(
  620,
  860,
  rect(24, 60, 572, 560, '#8c2740', 8),
  line(
    many(7, (i) => `M${70 + i * 80} 80V600`),
    dark(0.12),
    10,
  ),
  rect(10, 40, 34, 800, C.wood, 8),
  rect(576, 40, 34, 800, C.wood, 8),
  rect(0, 0, 620, 74, C.wood, 14),
  line('M40 36h540', C.amber, 8),
  path('M44 74H180Q150 330 60 560H44zM576 74H440Q470 330 560 560H576z', C.red),
  path('M44 74H110Q100 330 44 470zM576 74H510Q520 330 576 470z', light(0.12)),
  rect(36, 590, 548, 90, '#fff4df', 20),
  rect(20, 660, 580, 130, C.wood, 10),
  line('M60 725h500', C.amber, 6),
  [pillow(C.yellow), 120, 560, 150],
);
/**
 * The drops start at h - 34, inside the quilt, whose lower edge is at h - 20, and end at h - 4, so
 * they run out of it without leaving the canvas. Each fold is a dark stripe 26 above the last:
 * with 210, 130 and two folds they begin at 80 and 54.
 */
export const soaked = (w: number, h: number, folds: number) =>
  art(
    w,
    h,
    rect(4, 4, w - 8, h - 24, C.blue, 26) +
      many(folds, (i) => rect(10, h - 50 - i * 26, w - 20, 12, dark(0.14), 6)) +
      many(5, (i) => oval(w * (0.15 + i * 0.18), 36 + (i % 2) * 24, 11, 8, light(0.45))) +
      many(4, (i) => path(`M${w * (0.18 + i * 0.22)} ${h - 34}q-10 18 0 30q10-12 0-30`, '#7fd0f2')),
  );
/** A quilt that lies on the mattress and hangs over its edge. */
const spread = (color: string) =>
  path('M34 6H266Q280 6 284 22L298 78V150Q262 172 224 154T150 154T76 154T2 150V78L16 22Q20 6 34 6', color) +
  path('M34 6H266Q280 6 284 22L298 78H2L16 22Q20 6 34 6', light(0.25));
/**
 * The wet and the dry quilt share spread and the 300 by 200 canvas, and so have one outline on the
 * bed.
 */
export const soakedSpread = art(
  300,
  200,
  spread(C.blue) +
    path('M70 40q40-26 90-10t70 20q10 40-20 60t-40 40q-50 10-60-30t-40-80', dark(0.2)) +
    many(4, (i) => path(`M${50 + i * 66} ${164 + (i % 2) * 6}q-12 20 0 28q12-8 0-28`, '#7fd0f2')),
);
/**
 * The two lie evenly about the middle of the folded quilt, at 66 and 164 of 230. The spread one is
 * 300 wide and gets a third at 250.
 */
const blossoms = (y: number) => put(e('cherry-blossom'), 66, y, 44) + put(e('cherry-blossom'), 164, y, 44);
export const drySpread = art(300, 200, spread(C.rose) + blossoms(114) + put(e('cherry-blossom'), 250, 114, 44));
export const dry = art(230, 120, rect(4, 4, 222, 112, C.rose, 24) + rect(4, 74, 222, 14, light(0.35)) + blossoms(42));
/** It is caught between the doors. */
export const corner = art(
  100,
  110,
  path('M50 0Q84 30 96 84Q74 108 50 96T4 88Q30 50 50 0', C.rose) + put(e('cherry-blossom'), 52, 66, 40),
);
export const cabinet = art(
  290,
  640,
  rect(0, 0, 290, 30, C.walnut, 10) +
    rect(8, 20, 274, 590, C.oak, 10) +
    rect(20, 600, 30, 36, C.walnut, 6) +
    rect(240, 600, 30, 36, C.walnut, 6),
);
/**
 * The open leaves need 75 more on either side, hence 420 instead of 270. The inside keeps its 270
 * by 400, so prefab.ts has to give this look the width 420; at 270 it would shrink on opening.
 */
export const doors = (open: boolean) =>
  open
    ? art(
        420,
        400,
        rect(75, 0, 270, 400, '#5a3d3a', 8) +
          rect(75, 170, 270, 14, C.walnut) +
          path('M75 0L6 26V374L75 400zM345 0L414 26V374L345 400z', C.oak) +
          path('M75 0L6 26V374L75 400zM345 0L414 26V374L345 400z', dark(0.12)),
      )
    : art(
        270,
        400,
        rect(0, 0, 132, 400, '#e09a50', 8) +
          rect(138, 0, 132, 400, '#e09a50', 8) +
          rect(16, 20, 100, 360, light(0.14), 6) +
          rect(154, 20, 100, 360, light(0.14), 6) +
          oval(118, 210, 10, 18, C.amber) +
          oval(152, 210, 10, 18, C.amber),
      );
const DRAWER = { w: 270, h: 140, face: 104, lip: 90, color: '#e09a50', pulled: '#eaa85e' };
/**
 * The order counts: the script shows look 1 while the pin flies in and look 0 when it has arrived.
 */
export const drawerLooks = { 关: drawer(false, DRAWER), 开: drawer(true, DRAWER) };
export const beam = art(2400, 70, rect(0, 0, 2400, 70, C.walnut) + rect(0, 56, 2400, 14, C.wood));
export const lantern = mix(140, 260, line('M70 0V60', C.walnut, 7), [e('red-paper-lantern'), 70, 150, 190]);
/**
 * The dark oval lies 14 lower than the wooden one and its radius is 8 greater, so 22 of it show in
 * front as the thickness of the top, and nothing behind.
 */
export const table = art(
  640,
  380,
  rect(120, 150, 36, 224, C.walnut, 10) +
    rect(484, 150, 36, 224, C.walnut, 10) +
    oval(320, 118, 316, 112, C.walnut) +
    oval(320, 104, 316, 104, C.wood) +
    oval(320, 98, 280, 84, light(0.1)),
);

// ---- Who lives here, and who does not
export const wife = doll('woman', { hair: 'cloud', wear: 'hanfu', colors: [C.pink, C.wine], arms: ['hold', 'hold'] });
/**
 * The script changes her dress by playing 打扮 by name, so this key and the call there belong
 * together.
 */
export const dresses = {
  居家: { posture: 'sit', hat: 'curlers', hair: 'parted', wear: 'pajamas', on: ['cucumber'], mood: 'proud' },
  打扮: { posture: 'sit', mood: 'happy' },
} as const;
/**
 * One figure serves as walker, as judge and on the cover; what `as` is given there is the pose or
 * the facing, so a new hat or build here changes him in all of them.
 */
export const husband = doll('man', {
  hair: 'topknot',
  hat: 'headband',
  on: ['wisps'],
  wear: 'servant',
  build: 'stout',
  mood: 'happy',
  arms: ['hip', 'show'],
});
/** What he has found, and what he makes of it. */
export const finds = says<keyof typeof chores>({
  纸团在垃圾桶: { holds: { right: 'tea' }, mood: 'moved' },
  烧纸团: { holds: { right: [e('broom'), 190, 160, 0.7, 0.3] } },
  收被子: { holds: { right: [soaked(210, 130, 2), 130, 0, 0.5, 0.9] }, mood: 'idle' },
  关马桶: { holds: { right: 'phone' }, mood: 'proud' },
  穿衣服: { holds: { right: 'flowers' }, mood: 'love' },
  丢鞋子: { holds: { right: [boot, 90, 0, 0.4, 0.2] }, arms: ['head', 'swing'], mood: 'terrified' },
  洗碗: {
    holds: { right: [mix(130, 130, [rice(true), 65, 80, 130], [rice(true), 65, 48, 130]), 110, 0, 0.5, 0.9] },
    arms: ['thumb', 'show'],
    mood: 'laughing',
  },
  洗杯子: {
    holds: { left: [cup(true), 56, 0, 0.5, 0.7], right: [cup(true), 56, 0, 0.5, 0.7] },
    arms: ['show', 'show'],
  },
  拖地: { holds: { right: [mop, 100, 198, 0.5, 0.3] } },
  铺被子: { holds: { right: 'magnifier' }, mood: 'thinking' },
  收簪子: { holds: { right: [pin, 120, -50, 0.1, 0.85] }, arms: ['cheer', 'show'], mood: 'greedy' },
});
export const lover = silhouette(
  doll('man', { hat: 'scholar', wear: 'robe', arms: ['hip', 'show'], holds: { right: 'paperFan' } }),
  '#5b4a63',
);

// ---- The photo in the list, and the answer
export const cover = photo(
  '#f3d9a4',
  rect(0, 196, 300, 60, '#d9a878'),
  rect(164, 44, 110, 156, C.walnut, 6),
  rect(174, 54, 90, 146, '#8fd6ff'),
  [husband.as({ arms: ['hip', 'wave'] }), 219, 136, 90],
  [lantern, 40, 50, 40],
  [wife.as({ mood: 'terrified', arms: ['cheeks', 'cheeks'] }), 98, 142, 132],
);
/**
 * Nine entries cover the eleven chores, since letters and dishes answer for two each; the tenth is
 * the button that calls him. The numbers in the texts are written by hand: four letters, six
 * dishes, two cups and two spots have to agree with data.ts.
 */
export const answer = checklist(
  ['四个纸团进灶火\n别扔进垃圾桶', letter],
  ['六个碗碟两个杯\n都拖到灶台上', rice(true)],
  ['拖把拖过\n两处脚印', mop],
  ['点一下马桶\n合上盖子', seat(true)],
  ['把靴子\n拖到窗户上', boot],
  ['把墙上的裙子\n拖到床上', clothes],
  ['把金簪子\n拖进柜下的抽屉', pin],
  ['湿被子点两下\n点开柜子放进去', soaked(210, 130, 2)],
  ['柜里的红被子\n拖到床上', dry],
  ['最后点\n“收拾好了”', husband],
);

/*
 * Draws the level's pictures with the art kit: figures, two places, things to find, page
 * illustrations, cover and answer strip. Three dolls come first, and `as` derives the poses of the
 * chapters from them, so a change to a doll also reaches the page pictures that use it. In the
 * layered pictures later parts lie over earlier ones. The constants are built on import from top
 * to bottom, so moving one can break another that uses it.
 */
import {
  art,
  C,
  clip,
  dark,
  doll,
  emoji,
  gourd,
  line,
  many,
  mix,
  oval,
  paper,
  path,
  photo,
  place,
  print,
  put,
  recolour,
  rect,
  SKINS,
  silhouette,
  stamp,
  talisman,
  tape,
  word,
} from '#art/kit/index.ts';
import { strip } from '#script/view/base/prefab.ts';

const man = doll('man', { hair: 'messy', wear: 'jacket', on: ['stubble'] });
const woman = doll('woman', { hair: 'long', wear: 'evening', colors: [C.wine, C.yellow] });
/**
 * Hair, clothes and colours repeat those of `woman`, which keeps the two recognisable as one
 * figure; a change to one has to be made in the other too.
 */
const ghost = doll('ghost', {
  hair: 'long',
  skin: SKINS.ghost,
  wear: 'evening',
  colors: [C.wine, C.yellow],
  lashes: true,
});

// Who is afraid changes with every chapter.
export const stalker = man.as({ mood: 'evil', arms: ['hip', 'hold'], facing: 'right' });
/**
 * Faces left because prefab.ts puts her to his right, at x 350 against his -330.
 */
export const stalked = woman.as({ mood: 'scared', arms: ['cheeks', 'hold'], facing: 'left' });
export const haunter = ghost.as({ mood: 'haunting', arms: ['reach', 'reach'] });
export const haunted = man.as({ mood: 'terrified', arms: ['head', 'head'], facing: 'left' });
export const hunter = man.as({ mood: 'dazzled', arms: ['reach', 'high'], facing: 'right' });
export const hunted = ghost.as({ mood: 'terrified', arms: ['cheeks', 'cheeks'], eyes: null });

/** Behind the scene, wider and higher than it. */
const size = { w: 2000, h: 2900, around: [0, 130] } as const;
/** The moon would hide behind the buttons. */
const moonless = { '#ffe9a8': 'none' };
/**
 * The recolouring swaps #ffe9a8 for none, so whatever else the place paints in that colour
 * disappears along with the moon.
 */
export const street = recolour(place('street', { light: 'night', ...size }), moonless);
export const wilds = recolour(place('forest', { light: 'moonlight', ...size }), moonless);

// ---- What lies about.
export const news = mix(
  300,
  210,
  rect(0, 0, 300, 210, '#f1ead8', 4),
  [print('深夜快报', 50), 150, 36],
  rect(18, 74, 116, 118, '#c9c0ae', 4),
  [emoji('bust-in-silhouette'), 76, 136, 92],
  line('M156 92H280M156 120H280M156 148H280M156 176H236', '#a79f90', 9),
);
/**
 * Four nails, 30 apart from x 12 to 102. `i % 2` makes their lengths alternate, 84, 102, 84, 102,
 * before the rounded tip.
 */
export const claws = art(
  130,
  120,
  many(4, (i) => path(`M${12 + i * 30} 4h18l-5 ${84 + (i % 2) * 18}q-4 12-8 0z`, C.red)),
);
export const clothes = mix(
  400,
  262,
  [emoji('jeans'), 110, 130, 190, -70],
  [emoji('t-shirt'), 230, 110, 200, 16],
  [emoji('necktie'), 330, 130, 130, 50],
  [emoji('mans-shoe'), 90, 196, 120],
  [emoji('mans-shoe'), 300, 200, 120, 0, true],
);
/**
 * The post is drawn first and starts at y 200, so the board, which ends at 230, covers its top.
 */
export const board = art(
  380,
  430,
  rect(176, 200, 28, 226, C.wood, 8) +
    rect(0, 0, 380, 230, C.oak, 14) +
    rect(14, 14, 352, 202, '#f5e7c0', 8) +
    put(print('多名男子\n在此失踪', 60, C.wine, { gap: 0.3 }), 190, 116, 250),
);
/**
 * Five rings make a funnel: from i 0 to 4 the centre drops from 40 to 248 while rx shrinks from
 * 190 to 70. The sideways 14 changes sign from ring to ring, which makes it sway.
 */
export const whirl = art(
  420,
  300,
  many(
    5,
    (i) =>
      `<ellipse cx="${210 + (i % 2 ? 14 : -14)}" cy="${40 + i * 52}" rx="${190 - i * 30}" ry="${34 - i * 4}" fill="none" stroke="${i % 2 ? C.sky : '#dfeaf6'}" stroke-width="22"/>`,
  ),
);
/** It does not quite shut: the book sticks out from under the lid. */
export const bin = (open: boolean) =>
  art(
    290,
    380,
    (open ? '' : put(book, 94, 128, 124, -16)) +
      `<g transform="rotate(${open ? 38 : 24} 240 140)">${rect(50, 106, 210, 36, C.jade, 14)}</g>` +
      path('M50 158H240L224 372H66z', C.jade) +
      path('M50 158H240L237 190H53z', open ? C.night : dark(0.16)) +
      line('M104 210L110 350M145 210V350M186 210L180 350', dark(0.16), 10) +
      put(emoji('recycling-symbol'), 145, 280, 80),
  );
/**
 * `bin` stands above this constant and can still use it, because it reads it when called. A
 * `bin(false)` run on import above this line would throw.
 */
export const book = mix(
  190,
  240,
  rect(0, 0, 190, 240, C.walnut, 10),
  rect(12, 8, 170, 224, C.yellow, 6),
  [word('驱魔秘籍', { vertical: true, font: 'brush', size: 50, color: C.wine }), 52, 120],
  [talisman(), 130, 120, 64],
);
export const certificate = mix(
  200,
  240,
  [paper('', 200, 240), 100, 120],
  [word('单身证明', { size: 44, color: C.red }), 100, 40],
  [word('女鬼不认', { size: 44 }), 100, 104],
  [stamp('真'), 138, 186, 84, -12],
);

// ---- On the pages
export const portrait = mix(250, 300, rect(0, 0, 250, 300, '#c9c0ae', 6), [emoji('bust-in-silhouette'), 125, 150, 230]);
export const doomed = art(
  580,
  330,
  clip(
    rect(0, 0, 580, 330, '#000', 10),
    mix(
      580,
      330,
      rect(0, 0, 580, 330, '#4a4390'),
      [haunted.as({ arms: ['head', 'show'], holds: { right: [certificate, 90, 6, 0.5, 0.9] } }), 140, 200, 250],
      [
        ghost.as({ mood: 'hungry', arms: ['show', 'show'], holds: { left: [emoji('fork-and-knife'), 90] } }),
        440,
        230,
        240,
      ],
    ).svg,
  ),
);
export const saved = mix(
  628,
  620,
  rect(0, 0, 628, 620, '#4a4390', 8),
  oval(514, 104, 60, 60, '#ffe9a8'),
  [man.as({ mood: 'proud', arms: ['hip', 'raise'], holds: { right: [book, 100, 6, 0.5, 0.9] } }), 204, 344, 360],
  [gourd(), 474, 444, 190],
  [emoji('ghost'), 474, 274, 120],
);

// ---- The photo in the list, and the answer
export const cover = photo(
  C.navy,
  oval(244, 56, 24, 24, '#ffe9a8'),
  rect(0, 190, 300, 60, '#3a3566'),
  [silhouette(man.as({ arms: ['hip', 'reach'] }), '#241a4a'), 82, 132, 116],
  [woman.as({ facing: 'left' }), 204, 150, 130],
);
/**
 * Not the `tag` that prefab.ts takes from the kit: this one imitates a name label for the answer
 * strip.
 */
const tag = (name: string, color: string) =>
  mix(210, 96, [tape(color, 210, 96), 105, 48], [word(name, { size: 50, color: C.white }), 105, 48]);
/**
 * Each row is a caption followed by its pictures, in playing order.
 */
export const answer = strip(
  ['每一幕先把名字\n拖到两个人身上', tag('男人', C.blue), tag('女人', C.rose)],
  ['第一幕：两人的脸\n绳子、报纸', stalker, stalked, emoji('knot'), news],
  ['第二幕：他的脸、指甲\n衣服、告示牌', haunted, claws, clothes, board],
  ['第三幕：别捡单身证明\n点开垃圾桶，点秘籍', bin(true), book],
  ['再点两人的脸\n和他的旋风腿', hunter, hunted, whirl],
);

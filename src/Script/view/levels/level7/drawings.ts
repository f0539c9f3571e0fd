/*
 * Draws a museum whose exhibits act out internet phrases, one picture to a phrase. The exhibits
 * are painted through `canvas` at 480 by 360, and the museum wall holds a gilt frame with a
 * slightly larger opening, so any of them can hang there. `memes` is keyed by the phrases of the
 * data file, and the answer checklist is made from its entries and follows their order. Guard,
 * visitor, sign and name plate are separate drawings.
 */
import {
  type Art,
  art,
  C,
  clip,
  clock,
  cropped,
  dark,
  doll,
  emoji as e,
  faceOf,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  plaque,
  rays,
  rect,
  sfx,
  word,
} from '#art/kit/index.ts';
import { checklist } from '#script/view/base/prefab.ts';
import type { Phrase } from './data.ts';

// ---- The exhibits: 480 x 360
const canvas = (color: string, ...parts: (Part | string)[]): Art =>
  cropped(mix(480, 360, rect(0, 0, 480, 360, color), [rays(light(0.25), 480, 480), 240, 180], ...parts));
/**
 * The melon's size and place follow the doll's width: for a doll 200 wide at y 140 it lies at y
 * 180 and is 100 across. It comes second, so it is in front.
 */
const onlooker = (who: Art, x: number, y: number, width: number): Part[] => [
  [who, x, y, width],
  [e('watermelon'), x, y + width * 0.2, width * 0.5],
];
const face = mix(260, 260, oval(130, 130, 126, 126, C.yellow), [faceOf('speechless'), 130, 140, 230]);
/**
 * Starts at the top centre and comes back to x 130 at y 260, the full height of `face`. Both
 * halves are clipped along it, so their broken edges match.
 */
const CRACK = 'M130 0l-20 50 34 44-30 50 32 52-16 64';
/**
 * `edge` picks the side: 0 closes the outline along the left border, 260 along the right. Both
 * halves keep the full 260 square, so equal widths give them equal scale.
 */
const half = (edge: number): Art => art(260, 260, clip(path(`${CRACK}H${edge}V0z`, '#000'), face.svg));
const mushroom = mix(
  220,
  330,
  rect(72, 90, 76, 236, '#cfe9ff', 34),
  path('M10 110Q14 6 110 6T210 110Q110 136 10 110z', '#2f7fe0'),
  line('M88 40l44 40M132 40l-44 40', '#cfe9ff', 10),
  [faceOf('sob'), 110, 186, 120],
);
/**
 * The same man serves three exhibits, with other moods and poses through `as`.
 */
const man = doll('man', { wear: 'shirt' });
/**
 * The `Record` type makes a phrase without a picture a compile error. Parts are painted in order,
 * so in 吃瓜群众 the back row at y 140 comes before the front row at 270. The pear has its two greens
 * turned yellow and gets a bill, since 鸭梨 contains the word for duck; the man lies under it,
 * turned by -90. 糟糕糟糕 draws one fallen cake at x 90 and again at 390, with the sounds tilted
 * opposite ways.
 */
export const memes: Record<Phrase, Art> = {
  吃瓜群众: canvas(
    '#bfe8a4',
    ...onlooker(doll('granny', { mood: 'surprised' }), 150, 140, 200),
    ...onlooker(doll('uncle', { mood: 'smug' }), 330, 140, 200),
    ...onlooker(doll('aunt', { mood: 'dazzled' }), 66, 270, 210),
    ...onlooker(doll('woman', { mood: 'chew1' }), 414, 270, 210),
    ...onlooker(doll('man', { mood: 'chew2' }), 240, 270, 230),
  ),
  我裂开了: canvas(
    '#b9a8e6',
    [half(0), 212, 190, 270, -12],
    [half(260), 268, 190, 270, 12],
    [sfx('咔'), 414, 62, 90, 12],
    [word('我', { size: 60 }), 50, 56],
    line('M76 84l28 26m0-20v20h-20', C.ink, 7),
  ),
  蓝瘦香菇: canvas(
    '#fff0c4',
    oval(240, 336, 170, 20, '#83cbff'),
    [mushroom, 240, 180, 214],
    [e('cloud-with-rain'), 400, 80, 120],
    [e('broken-heart'), 80, 230, 84, -14],
  ),
  笑出猪叫: canvas(
    '#ffd0d8',
    [man.as({ mood: 'laughing', arms: ['hold', 'hold'] }), 130, 250, 320, -8],
    path('M170 200L300 110V230z', C.white),
    oval(356, 150, 112, 104, C.white),
    [e('pig-face'), 356, 136, 140],
    [sfx('哼哼'), 366, 250, 150, -8],
  ),
  鸭梨山大: canvas(
    '#bfe3ff',
    path('M0 330L80 190L150 330zM330 330L410 170L480 300V330z', '#8fa5c9'),
    rect(0, 326, 480, 34, C.leaf),
    [man.as({ mood: 'hurt' }), 232, 308, 130, -90],
    [e('pear', { '#86d72f': C.yellow, '#c3ef3c': C.yellow }), 262, 150, 310],
    many(2, (i) => oval(234 + i * 58, 146, 11, 13, C.ink) + oval(231 + i * 58, 141, 4, 4, C.white)) +
      oval(263, 196, 58, 24, '#e8741a') +
      path('M203 186Q263 150 323 186Q263 214 203 186z', '#ff9a3d') +
      oval(252, 180, 4, 3, '#b3540c') +
      oval(274, 180, 4, 3, '#b3540c'),
    [e('cloud'), 130, 70, 100],
  ),
  糟糕糟糕: canvas(
    '#ffe0b0',
    rect(0, 300, 480, 60, C.oak),
    [doll('man', { wear: 'chef', hat: 'chef', mood: 'terrified', arms: ['head', 'head'] }), 240, 186, 220],
    ...[90, 390].flatMap((x): (Part | string)[] => [
      oval(x, 316, 76, 16, C.white),
      [e('shortcake'), x, 264, 130, 170],
      [sfx('啪'), x, 140, 90, x < 240 ? -12 : 12],
    ]),
  ),
  下班变加班: canvas(
    '#c9d4ee',
    rect(0, 310, 480, 50, '#8b93b8'),
    [clock(6, 0), 250, 66, 100],
    [man.as({ mood: 'sob', arms: ['reach', 'down'], holds: { right: 'briefcase' } }), 110, 210, 200, -14],
    [doll('uncle', { wear: 'suit', mood: 'evil', arms: ['reach', 'hip'] }), 386, 200, 200, 6],
    line('M78 258Q120 276 140 244L306 216', C.red, 9),
    [e('bookmark-tabs'), 250, 300, 80],
  ),
};

// ---- The museum: 900 x 1700
const gilt = (w: number, h: number): string =>
  rect(0, 0, w, h, '#c98a1e', 10) +
  rect(8, 8, w - 16, h - 16, C.amber, 6) +
  rect(22, 22, w - 44, h - 44, '#a86d14') +
  many(4, (i) => oval(i % 2 ? w - 12 : 12, i < 2 ? 12 : h - 12, 24, 24, C.yellow));
export const name = plaque('表情包博物馆');
/**
 * The frame is 540 by 420 and its border 22, which leaves 496 by 376: an exhibit of 480 by 360 has
 * 8 to spare on each side. Its shadow goes first, 12 to the right and 16 down. Wall and floor run
 * 60 past both sides. The cord touches x 130, 450 and 770, the middles of the three posts, so they
 * must move together.
 */
export const museum = art(
  900,
  1700,
  rect(-60, 0, 1020, 1770, '#1f5d5a') +
    many(17, (i) => rect(i * 60 - 60, 0, 30, 1100, light(0.04))) +
    path('M360 140H540L800 1080H100z', 'rgba(255,240,180,0.17)') +
    rect(192, 388, 540, 420, dark(0.3), 12) +
    move(gilt(540, 420), 180, 372) +
    rect(-60, 1040, 1020, 730, '#7a4630') +
    rect(-60, 1030, 1020, 22, '#e9d3a4') +
    many(9, (i) => rect(-60, 1110 + i * 70, 1020, 3, dark(0.2))) +
    rect(80, 1110, 740, 372, '#4d2a22', 26) +
    line('M130 1570Q290 1660 450 1570Q610 1660 770 1570', C.red, 14) +
    many(3, (i) => rect(122 + i * 320, 1560, 16, 140, C.amber) + oval(130 + i * 320, 1556, 20, 20, C.yellow)),
);
/** Stands behind the cord. */
export const ban = mix(200, 60, rect(0, 0, 200, 60, C.butter, 8), [
  word('禁止斗图', { size: 40, color: C.wine }),
  100,
  30,
]);
export const guard = doll('grandpa', { wear: 'guard', hat: 'police', mood: 'suspicious', arms: ['behind', 'behind'] });
export const visitor = doll('woman', { mood: 'dazzled', arms: ['show', 'hip'], holds: { left: 'phone' } });

/**
 * The paper is 2 smaller than the frame's opening on each side, so a thin dark line stays round
 * it.
 */
export const cover = photo(
  '#1f5d5a',
  move(gilt(190, 170), 55, 40),
  rect(79, 64, 142, 122, C.paper),
  [e('rolling-on-the-floor-laughing'), 150, 125, 110],
  [guard, 250, 200, 90],
);
/** The answer picture. */
export const solution = checklist(...Object.entries(memes));

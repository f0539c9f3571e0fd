/*
 * Draws a palace bedroom to be tidied: the things lying about, the furniture, the people, the list
 * photo and the answer sheet. Things that can change state share a shape between their drawings,
 * so that the player recognises them: the wad and its charred rest use one outline, and the rags
 * and the dress one cut. The people are dolls with a base look, to which the tables of outfits and
 * finds add differences by name. The answer sheet reuses the drawings of the things themselves.
 */
import {
  art,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  type Look,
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
import { perfume } from '#script/view/kinds/TidyUp/drawings.ts';
import { ROOM, says } from '#script/view/kinds/TidyUp/prefab.ts';
import type { chores } from './data.ts';

/**
 * One red for the pillars, the skirting, the bed, the window frame and the list photo. It has to
 * stand above them, since those drawings are made as the module loads.
 */
export const LACQUER = '#b8342c';

// ---- What lies about
const film = path(
  'M8 56Q22 48 16 28Q36 32 44 8Q58 22 80 10Q86 28 112 24Q106 44 126 60Q108 70 112 94Q90 90 74 112Q60 98 34 106Q34 84 12 82Q22 68 8 56',
  '#f4faff',
);
/**
 * Keeps its outline apart in film, because charred clips the scorch marks to it. Both drawings
 * have the same size, so one can take the place of the other without a shift.
 */
export const wad = art(
  130,
  116,
  film + line('M44 24q4 22-14 30M80 24q-20 18-6 34q20-2 28-16M34 78q20-16 34 0q4 14 0 20M88 72l12 10', '#a9c3dc', 5),
);
/** What is left of one in the fire. */
export const charred = art(
  130,
  116,
  wad.svg +
    clip(
      film,
      path('M0 62L22 44L40 64L64 40L84 62L106 42L130 60V116H0z', C.ink, { stroke: C.orange, 'stroke-width': 8 }),
    ),
);
/**
 * The blade ends at 214 and the shaft begins at 200; the amber collar is drawn later and covers
 * the joint.
 */
export const blade = art(
  170,
  640,
  rect(66, 200, 18, 420, '#1f7a55', 8) +
    path('M62 612h26l-13 28z', C.amber) +
    path('M62 214Q50 150 66 110L40 96L72 80Q92 30 146 2Q170 130 96 214z', '#dfe7f2') +
    line('M142 24Q150 120 94 196', C.white, 8) +
    line('M80 190q26-20 6-44t22-50', C.jade, 9) +
    rect(54, 204, 48, 30, C.amber, 10) +
    line('M58 230q-28 20-30 70M64 232q-14 30-10 72', C.red, 11),
);
/**
 * Here hem is the rest of the skirt's path: it goes on from the right end of the waist at 212,
 * 180, and the z closes it at 88, 180. A zigzag gives torn cloth, L250 346H50 a straight edge. The
 * belt comes last and hides the seam between bodice and skirt.
 */
const gown = (color: string, skirt: string, hem: string) =>
  path('M112 14L6 30L2 140L60 148L88 104V190H212V104L240 148L298 140L294 30L188 14L150 60z', color) +
  path(`M88 180H212${hem}z`, skirt) +
  path('M110 14L150 92L190 14L178 6L150 58L122 6z', C.white) +
  rect(84, 164, 132, 24, C.amber, 6);
/**
 * The gown is drawn upright with its patches and then tipped over by 68 as a whole, so the patches
 * stay in place on the cloth.
 */
export const rags = mix(290, 260, [
  art(
    300,
    300,
    gown('#a98a6b', '#7d6650', 'L240 290L206 262L182 296L150 256L116 294L92 260L58 286') +
      rect(30, 60, 44, 40, C.blue, 4) +
      rect(160, 206, 42, 38, C.pink, 4) +
      oval(190, 120, 14, 18, C.ink),
  ),
  145,
  130,
  230,
  68,
]);
/**
 * Has the colour of the rags' bodice. It serves burnt twice, as the cloth and as the clip that
 * keeps the scorch marks on it.
 */
const scrap = path(
  'M4 70L22 28L52 40L78 10L112 34L150 22L160 62L186 84L150 104L120 92L92 116L58 96L24 104z',
  '#a98a6b',
);
/** So do her maid's clothes end. */
export const burnt = art(
  190,
  120,
  scrap +
    rect(92, 44, 40, 36, C.blue, 4) +
    clip(
      scrap,
      path('M-10-10H200V40L164 60L140 34L112 52L84 28L60 62L36 50L20 80L-10 76z', C.ink, {
        stroke: C.orange,
        'stroke-width': 8,
      }),
    ),
);
/**
 * The rail and the hook come first, so the dress hangs in front of them.
 */
export const dress = mix(300, 380, line('M150 0V26M30 40H270', C.oak, 11), [
  art(300, 350, gown(C.red, C.yellow, 'L250 346H50') + line('M146 188q-14 60-6 120M158 188q12 50 8 96', C.rose, 8)),
  150,
  200,
]);
/** It is caught between the doors. */
export const hem = art(
  80,
  110,
  path('M40 0Q74 40 78 88L60 104L42 90L24 106L4 90Q30 50 40 0', C.yellow) +
    line('M42 34Q52 60 50 84M40 40Q34 66 24 86', C.rose, 6),
);
export const dryer = art(
  160,
  140,
  path('M44 70h40l-8 64H42z', C.plum) +
    rect(112, 24, 44, 46, C.plum, 8) +
    path('M46 6L122 22V72L46 88z', C.violet) +
    oval(46, 47, 42, 42, C.violet) +
    oval(44, 47, 22, 22, C.lilac) +
    line('M32 40h24M32 54h24', C.plum, 5),
);
export const wind = art(
  190,
  150,
  line('M180 30Q100 20 20 70M180 56Q110 60 50 116M184 82Q140 96 110 140', C.orange, 10),
);
/**
 * Ten tufts in steps of 0.628, about a tenth of a full turn in radians, so the ring closes evenly.
 * The large oval then covers their inner halves.
 */
export const puff = art(
  120,
  110,
  many(10, (i) => oval(60 + Math.cos(i * 0.628) * 40, 55 + Math.sin(i * 0.628) * 35, 18, 18, '#ffe3e0')) +
    oval(60, 55, 42, 37, C.blush) +
    path('M60 55L28 38V72zM60 55L92 38V72z', C.rose) +
    oval(60, 55, 9, 9, C.wine),
);
export const scent = perfume('#ff9fd0');
/**
 * This is the strawberry that the powder puff has to cover; finds puts the same drawing into the
 * husband's hand for 粉扑.
 */
export const mark = e('strawberry');
export const grime = mix(
  230,
  400,
  path(
    'M34 230q80 40 164-2q-6 44-30 34q-4 52-24 46q-14-4-16-34q-20 20-34 0q-8 34-24 26q-12-8-8-34q-24 0-28-36',
    '#9a7a35',
  ),
  oval(118, 420, 140, 44, '#9a7a35'),
  oval(150, 130, 20, 14, '#9a7a35') + oval(116, 148, 10, 8, '#9a7a35'),
  [e('fly'), 50, 44, 62, 20],
  [e('fly'), 180, 30, 52, -30],
);
export const damp = art(
  260,
  100,
  path('M14 50Q20 8 90 12Q130 0 190 14Q262 24 244 62Q230 98 150 88Q60 104 14 50', '#9fcbe6') +
    oval(110, 46, 56, 18, '#7fb6dc') +
    line('M170 34q20 0 34 10', C.white, 6),
);
/**
 * Takes one height and then as many x positions as wanted: blossoms(36, 56, 134) gives two flowers
 * at height 36.
 */
const blossoms = (y: number, ...xs: number[]) => xs.map((x) => put(e('cherry-blossom'), x, y, 44)).join('');
/**
 * Shares its jade and its blossoms with folded(), so both read as the same quilt.
 */
export const crumpled = art(
  380,
  250,
  path(
    'M20 90Q10 30 90 34Q140 -10 210 26Q300 0 340 60Q390 110 352 170Q360 240 280 222Q220 260 160 214Q70 240 40 180Q0 150 20 90',
    C.jade,
  ) +
    line('M70 90q60-30 100 10M200 70q60 10 90 60M110 160q60-20 120 20', dark(0.2), 9) +
    blossoms(130, 70, 200, 320),
);
/**
 * Stacks the layers from the bottom up, 40 apart and 72 high, so an upper one overlaps the one
 * below. With two layers the drawing is 120 high and their tops lie at 44 and 4. The last layer
 * always starts at 4, which is why the blossoms can keep their height of 36. It needs at least one
 * layer, or the blossoms would lie on nothing.
 */
export const folded = (layers: number) =>
  art(
    190,
    40 + layers * 40,
    many(layers, (i) => rect(4, (layers - 1 - i) * 40 + 4, 182, 72, i % 2 ? '#19b990' : C.jade, 26)) +
      blossoms(36, 56, 134),
  );

// ---- The palace
export const home = mix(
  ROOM.w,
  ROOM.h,
  [
    room({
      ...ROOM,
      edge: 860,
      wall: '#cfe6cf',
      paper: 'flowers',
      panels: '#8fb89a',
      floor: 'slabs',
      ground: '#cdbba6',
      skirt: LACQUER,
    }),
    1200,
    750,
  ],
  [18, 380, 1330, 2382]
    .map(
      (x) =>
        rect(x - 32, 0, 64, 872, LACQUER) +
        rect(x - 18, 0, 14, 872, light(0.16)) +
        rect(x - 44, 850, 88, 40, '#8d8798', 12),
    )
    .join(''),
  rect(0, 0, 2400, 96, '#1f6f78') +
    rect(0, 86, 2400, 14, C.amber) +
    many(12, (i) => path(`M${20 + i * 200} 44l34-26h92l34 26-34 26h-92z`, i % 2 ? LACQUER : C.amber)),
  path('M1260 1130H2160L2270 1420H1150z', '#a3123f') + line('M1280 1152H2142L2234 1398H1186z', C.amber, 7),
);
/**
 * The red sheet beneath shows as a frame 22 wide, and the strip of grass ends with the pane at
 * 333.
 */
export const orchard = mix(
  380,
  355,
  rect(0, 0, 380, 355, LACQUER, 8),
  rect(22, 22, 336, 311, '#bfe8ff'),
  rect(22, 270, 336, 63, C.leaf),
  line('M30 200Q150 170 290 80', C.walnut, 12),
  [e('peach'), 130, 210, 70],
  [e('peach'), 250, 150, 64],
  blossoms(110, 110, 200, 310),
);
/**
 * Painted from back to front: wall hanging, headboard, posts, curtains, canopy, then sheet and
 * frame. The order matters, as the canopy hides the tops of the posts and the sheet the foot of
 * the headboard.
 */
export const bed = mix(
  760,
  900,
  rect(30, 60, 700, 560, '#f6c9cf'),
  many(7, (i) => rect(70 + i * 96, 70, 40, 540, light(0.25))),
  path('M140 620V470Q260 470 290 420Q380 380 470 420Q500 470 620 470V620z', LACQUER),
  line('M180 510H580', C.amber, 8),
  oval(380, 455, 26, 26, C.amber),
  rect(8, 40, 34, 850, LACQUER, 8) + rect(718, 40, 34, 850, LACQUER, 8),
  path('M42 70H220Q170 300 42 420zM718 70H540Q590 300 718 420z', C.yellow),
  rect(0, 10, 760, 70, LACQUER, 16),
  many(10, (i) => oval(56 + i * 72, 84, 36, 26, C.amber)),
  path('M70 600H690L730 740H30z', '#fff4df'),
  rect(26, 730, 708, 44, '#f0dfc2', 16),
  rect(16, 768, 728, 84, LACQUER, 10),
  line('M70 810H690', C.amber, 7),
  [pillow(C.rose), 120, 590, 140],
);
/**
 * The second sandal is the first one shifted by 100, woven strokes and strap included.
 */
export const sandals = art(
  220,
  260,
  line('M110 10L60 80M110 10L160 80', C.walnut, 6) +
    oval(110, 10, 10, 10, C.walnut) +
    many(
      2,
      (i) =>
        oval(60 + i * 100, 166, 42, 88, '#e0bf72') +
        line(
          many(6, (k) => `M${34 + i * 100} ${116 + k * 21}h52`),
          '#b8913f',
          4,
        ) +
        line(`M${26 + i * 100} 170l34-66 34 66`, C.walnut, 7),
    ),
);

// ---- Who lives here, and who does not
export const wife = doll('woman', {
  hair: 'bun',
  hat: 'flower',
  on: ['earrings'],
  wear: 'pajamas',
  posture: 'sit',
  arms: ['hold', 'hold'],
  mood: 'nervous',
});
/**
 * Says what differs from the wife's base look. 睡衣 is empty because she wears pajamas to begin
 * with.
 */
const clothes = {
  睡衣: {},
  破衣服: { wear: 'rags' },
  干净衣服: { wear: 'hanfu', colors: [C.red, C.yellow], mood: 'happy' },
} as const;
/**
 * Turns the three outfits into six by adding a sooty twin under the name plus 熏黑. The outfit is
 * spread first, so the dizzy mood replaces the happy one of 干净衣服.
 */
export const outfits = Object.fromEntries(
  Object.entries(clothes).flatMap(([name, look]): [string, Partial<Look>][] => [
    [name, look],
    [`${name}熏黑`, { ...look, on: ['soot'], mood: 'dizzy' }],
  ]),
);
/**
 * The base look; the list photo changes his arms through as(), and finds gives a look for each
 * listed chore, with 叠被子 left empty.
 */
export const husband = doll('man', {
  hair: 'topknot',
  hat: ['crown', C.leaf],
  on: ['goatee', 'moustache'],
  wear: 'emperor',
  mood: 'happy',
  arms: ['hip', 'show'],
});
/** What he has found, and what he makes of it. */
export const finds = says<keyof typeof chores>({
  香水爆炸: { holds: { right: 'luggage' }, mood: 'cry' },
  纸团在垃圾桶: { holds: { right: [wad, 80, 0, 0.5, 0.9] } },
  烧纸团: { holds: { right: [wad, 80, 0, 0.5, 0.9] } },
  粉扑: { holds: { right: [mark, 80, 0, 0.5, 0.9] } },
  香水: { mood: 'sick' },
  吹风机: { holds: { right: 'paperFan' } },
  偃月刀: { holds: { right: [blade, 90, 0, 0.45, 0.7] } },
  擦马桶: { mood: 'sick' },
  穿破衣服: { holds: { right: 'money' }, mood: 'cry' },
  烧衣服: { holds: { right: [rags, 130, 0, 0.5, 0.7] } },
  叠被子: {},
});
/**
 * Gets a single colour, so hat, beard and book have to be recognisable by their outline.
 */
export const brother = silhouette(
  doll('man', {
    hat: 'general',
    on: ['long'],
    wear: 'armour',
    build: 'stout',
    facing: 'left',
    arms: ['hip', 'show'],
    holds: { right: 'book' },
  }),
  '#3f6b55',
);

// ---- The photo in the list, and the answer
export const cover = photo(
  '#cfe6cf',
  rect(0, 200, 300, 60, '#cdbba6'),
  rect(140, 0, 22, 204, LACQUER),
  [husband.as({ arms: ['hip', 'wave'] }), 222, 146, 112],
  [wife.as({ posture: 'stand', mood: 'terrified', arms: ['cheeks', 'cheeks'] }), 84, 142, 128],
);
/**
 * Pairs each instruction with a drawing, and the newline splits the caption in two. The order
 * counts for the rags, which scrub the toilet before they go into the fire, and for the last line,
 * which ends the tidying.
 */
export const answer = checklist(
  ['四个纸团进火盆\n别扔进垃圾桶', wad],
  ['拖着破衣服\n擦过马桶', toilet()],
  ['再把破衣服\n扔进火盆', rags],
  ['被子\n点两下叠好', crumpled],
  ['吹风机\n拖到床上', dryer],
  ['点开柜子\n把裙子拖到床上', dress],
  ['粉扑拖到床上\n遮住草莓', puff],
  ['香水拖到床上\n别扔进火盆', scent],
  ['把大刀\n拖到窗户上', blade],
  ['最后点\n“收拾好了”', husband],
);

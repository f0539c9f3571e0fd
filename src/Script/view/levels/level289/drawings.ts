/*
 * Draws the pictures of the card trick: the faces and backs, the magician and his hands, flames,
 * speech balloons, and the theatre and table behind them. Small helpers build shapes as strings of
 * markup or as `Art` of a given size, and `mix` lays them over each other in the order given,
 * later ones on top. Some measures have to agree with the prefab, above all the proportions of a
 * card and the spacing of the columns.
 */
import {
  type Art,
  C,
  clip,
  dark,
  dice,
  doll,
  emoji,
  glow,
  light,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  puppet,
  put,
  rays,
  rect,
  word,
} from '#art/kit/index.ts';
import { strip } from '#script/view/base/prefab.ts';

// ---- The cards
const SUITS: Record<string, readonly [shape: string, color: string]> = {
  A: ['M0-50C20-20 48-10 48 14C48 38 18 42 6 24L16 50H-16L-6 24C-18 42-48 38-48 14C-48-10-20-20 0-50', C.night],
  B: ['M0 48C-20 22-48 4-48-20C-48-52-8-54 0-22C8-54 48-52 48-20C48 4 20 22 0 48', C.red],
  C: ['M-16 50L-6 20A24 24 0 1 1-18-10A24 24 0 1 1 18-10A24 24 0 1 1 6 20L16 50z', C.night],
  D: ['M0-52L42 0L0 52L-42 0z', C.red],
};
/**
 * Looked up with the rank less one: 11 finds 'J' at index 10.
 */
const RANKS = ['A', '2', '3', '4', '5', '6', '7', '8', '9', '10', 'J', 'Q', 'K'];
/**
 * Shared by faces and back, so both have the same outline of 200 x 276.
 */
const blank = rect(0, 0, 200, 276, C.lilac, 18) + rect(3, 3, 194, 270, C.white, 15);

/** Its upper edge tells it, for that is all that shows in a column. */
export function face(card: string): Art {
  // 'B12' becomes the red suit B and rank 12, a Q. The jokers' letter X has no entry in `SUITS`,
  // which is how they are told from the rest.
  const [suit, rank] = [SUITS[card[0] as string], Number(card.slice(1))];
  if (!suit) {
    const [name, color] = rank === 1 ? ['小王', C.night] : ['大王', C.red];
    return mix(200, 276, blank, [word(name, { size: 68, color }), 100, 46], [emoji('clown-face'), 100, 176, 130]);
  }
  const [shape, color] = suit;
  const index = word(RANKS[rank - 1] as string, { font: 'digits', size: 78, color });
  const pip = path(shape, color);
  // Half the width of the index is added to 18, so a broad '10' starts at the same left margin as
  // a '2'. Index and small pip stay within the upper 35 percent, about 97 of 276, which a covered
  // card still shows; the large pip may vanish.
  return mix(200, 276, blank, [index, 18 + index.w / 2, 44], move(pip, 152, 46, 0.58), move(pip, 100, 178, 1.25));
}
export const back = mix(200, 276,
  blank, rect(14, 14, 172, 248, C.violet, 10), line('M100 30L170 138L100 246L30 138z', C.yellow, 5), [emoji('star'), 100, 136, 76],
); // biome-ignore format: a drawing
const fanOf = (...cards: Art[]): Art =>
  mix(
    620,
    380,
    ...cards.map((card, i) => move(put(card, 0, -330, 180), 310, 480, 1, (i - (cards.length - 1) / 2) * 17)),
  );
/**
 * The cards turn about a point at 310, 480, below the picture's lower edge of 380, as if held
 * there. With five of them the angles are -34, -17, 0, 17 and 34.
 */
const fan = fanOf(...['A1', 'B12', 'C7', 'D10', 'B3'].map(face));
/**
 * The same fan face down.
 */
export const deck = fanOf(back, back, back, back, back);

// ---- The magician
const magician = doll('man', {
  hair: 'slick',
  hat: 'top',
  wear: 'waiter',
  colors: [C.plum],
  on: ['curled'],
  mood: 'smug',
  arms: ['hip', 'show'],
});
export const performer = puppet(magician, { shuohua: 'explain' });
export const watcher = puppet(magician.as({ mood: 'thinking', arms: ['hold', 'chin'] }), { daiji: 'idle' });
/**
 * One eye around `x`, 100 wide to either side, with the glow first so that it lies behind the
 * white.
 */
const eye = (x: number): string =>
  glow(x, 110, 110, '#7ff3ff', 0.6) +
  path(`M${x - 100} 110Q${x} 10 ${x + 100} 110Q${x} 200 ${x - 100} 110`, C.white) +
  oval(x, 108, 44, 44, '#26c9fc') +
  oval(x, 108, 14, 34, C.night) +
  oval(x + 16, 92, 9, 9, C.white);
/**
 * Centres at 110 and 300 leave a margin of 10 at both ends of the 410.
 */
export const eyes = mix(410, 220, eye(110), eye(300));

/** His hand, from below. */
const hand = (...fingers: string[]): Art =>
  mix(320, 900,
    path('M84 330H236L270 900H50z', C.white) + line('M84 340L50 900M236 340L270 900', C.lilac, 6), rect(72, 296, 176, 56, C.mist, 14), oval(210, 324, 10, 10, C.amber),
    ...fingers.map((d) => line(d, '#e0a184', 52) + line(d, C.skin, 44)),
    oval(160, 226, 84, 84, C.skin), line('M130 220v50M160 216v56M190 220v50', '#e0a184', 5),
  ); // biome-ignore format: a drawing
export const hands = [
  hand('M96 250L30 180', 'M116 180L88 60', 'M152 170L150 36', 'M186 176L208 50', 'M216 200L264 104'),
  hand('M96 240L80 150L112 110', 'M130 170L122 70', 'M160 170V120', 'M190 176L196 128', 'M218 200L230 156'),
  hand('M216 200L228 160', 'M190 180L198 140', 'M160 170L166 132', 'M104 230L116 130L146 70'),
] as const;
export const flames = [0, 1, 2].map((frame) =>
  mix(280, 150, many(5, (i) => {
    // Sizes go round 84, 106 and 128, shifted by one flame per frame: frame 0 starts 84, 106, 128
    // and frame 1 starts 106, 128, 84. Shown in turn they flicker.
    const size = 84 + ((i + frame) % 3) * 22;
    // Half the size is taken off, so large and small flames stand on the same line at 146.
    return put(emoji('fire'), 44 + i * 48, 146 - size / 2, size);
  })),
); // biome-ignore format: a drawing

export const glory = mix(750, 750, clip(oval(375, 375, 375, 375, '#000'), rays().svg));

/** What he says, in a balloon. */
export function said(text: string, size = 50): Art {
  const words = word(text, { size, gap: 0.35 });
  // Short words still get a balloon 260 wide: at a width of 150 the padding would make just 220.
  const [w, h] = [Math.max(260, words.w + 70), words.h + 56];
  // The 30 added to the height hold the tail, whose tip lies exactly at `h + 30`.
  return mix(w, h + 30, rect(0, 0, w, h, C.paper, 36), path(`M${w / 2 - 24} ${h - 2}l30 32 22-32z`, C.paper), [
    words,
    w / 2,
    h / 2,
  ]);
}
/** The same with its tail to the right. */
export function asked(text: string): Art {
  const words = word(text, { size: 40, gap: 0.3 });
  // Unlike `said`, this balloon does not grow with its words, so they must fit into 410 x 140. The
  // last 30 of the width belong to the tail.
  return mix(440, 140, rect(0, 0, 410, 140, C.paper, 30), path('M406 56l34 20-34 16z', C.paper), [words, 205, 70]);
}

// ---- The theatre: 1100 x 1700, with the screen's middle in its middle
const chance = dice(7);
/**
 * Drawn for the right half, with x counted from the middle of the stage; -1 mirrors it to the
 * left. The hem from 170 to 550 thus covers 720 to 1100, or 0 to 380.
 */
const curtain = (side: 1 | -1): string =>
  `<g transform="translate(550) scale(${side} 1)">${
    path('M170 0H550V1330H320Q350 1080 340 900Q210 560 170 0', '#b3183f') +
    line('M250 0Q280 540 380 900Q390 1100 370 1320M340 0Q350 540 420 900M450 0V1320', dark(0.22), 18) +
    line('M336 900Q440 930 550 880', C.amber, 20)
  }</g>`;
/**
 * The stars end at 1150, where the stage floor begins.
 */
const night =
  rect(0, 0, 1100, 1700, '#2a1c52') +
  many(50, (i) => oval(chance() * 1100, chance() * 1150, 2 + (i % 3), 2 + (i % 3), light(0.5)));
/**
 * Eight scallops 157 apart span the whole 1100. The amber ones reach down to 170 and the red ones
 * over them to 156, which leaves a golden fringe of 14.
 */
const valance =
  many(8, (i) => oval(i * 157, 60, 100, 110, C.amber)) + many(8, (i) => oval(i * 157, 44, 100, 112, '#8f1233'));
/**
 * Heads at `y` with shoulders 120 below. Each second person sits 26 lower, so the row looks less
 * even.
 */
const audience = (y: number): string =>
  many(
    9,
    (i) =>
      oval(60 + i * 124, y + (i % 2) * 26, 46, 52, '#3a2a66') +
      oval(60 + i * 124, y + 120 + (i % 2) * 26, 76, 80, '#3a2a66'),
  );
/**
 * The order is the depth: floor and light lie behind the curtains, and the audience comes last, in
 * front of the dark edge.
 */
export const stage = mix(1100, 1700,
  night,
  rect(0, 1150, 1100, 300, '#8c5642'), many(5, (i) => rect(0, 1180 + i * 56, 1100, 4, dark(0.2))),
  path('M490 0H610L830 1250H270z', 'rgba(255,233,168,0.16)'), oval(550, 1250, 290, 70, 'rgba(255,233,168,0.4)'),
  curtain(1), curtain(-1), valance,
  rect(0, 1440, 1100, 260, '#1d1238'), rect(0, 1430, 1100, 20, C.amber),
  many(9, (i) => oval(70 + i * 120, 1428, 18, 14, '#fff3b0')),
  audience(1590),
); // biome-ignore format: a drawing
export const drapes = mix(
  1100,
  520,
  rect(0, 0, 1100, 516, '#b3183f'),
  many(14, (i) => rect(20 + i * 80, 0, 22, 516, dark(0.2))),
  valance,
);
/**
 * The three outlines have their centres at 314, 550 and 786, that is 236 apart around the middle.
 * The card columns in the prefab use the same step, so change both together.
 */
export const felt = mix(1100, 1280,
  rect(0, 4, 1100, 1276, C.walnut), rect(0, 8, 1100, 6, light(0.2)), rect(0, 30, 1100, 1250, '#17795c'), oval(550, 460, 480, 420, light(0.06)),
  many(3, (i) => rect(204 + i * 236, 48, 220, 754, 'none', 24, { stroke: light(0.2), 'stroke-width': 4 })),
  rect(0, 1090, 1100, 190, '#1d1238'), rect(0, 1046, 1100, 50, C.walnut), rect(0, 1054, 1100, 6, light(0.2)), audience(1170),
); // biome-ignore format: a drawing

// ---- The photo in the list, and the answer
export const cover = photo(
  '#4a3480',
  path('M120 0H180L270 250H30z', light(0.16)),
  [magician, 110, 150, 160],
  [fan, 216, 170, 140],
  [emoji('sparkles'), 236, 76, 56],
);
export const answer = strip(
  ['心里记住一张牌', fan],
  ['点它所在的那一列\n再点“就这列”，一共三次', deck],
  ['见证奇迹', magician],
);

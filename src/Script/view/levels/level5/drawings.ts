/*
 * Draws what level 5 shows: the wall with the unfinished poem, the tiles of the tray, the things
 * that move, the cover and the answer sheet. The wall is laid out in the level's own coordinates,
 * from the middle and with y upwards, which `at` turns into those of the picture, from the top
 * left and with y downwards. So a ruled square lies exactly where the prefab puts the character
 * that fills it, and the two must be moved together. The poet is drawn once and lent to the coffin
 * and the cover.
 */
import {
  type Art,
  art,
  bush,
  C,
  cloud,
  coffin,
  dark,
  doll,
  emoji as e,
  jar,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  rocks,
  stand,
  word,
} from '#art/kit/index.ts';
import { checklist } from '#script/view/base/prefab.ts';
import { brushed, chevrons, strokes } from '#script/view/kinds/CharacterScene/drawings.ts';

/** A place in the garden, from one in the level. */
const at = (x: number, y: number): [number, number] => [375 + x, 850 - y];
/** What the poet wrote before he fell asleep. */
const verse = (words: string, x: number, y: number, size: number): Part[] =>
  [...words].map((character, i) => [brushed(character, size, '#6b5a5e'), ...at(x + i * size, y)]);
/** The ruled square of a character that is missing. */
const gap = (x: number, y: number, w: number, h = w): string => {
  // The top edge is at y plus half the height, as y grows upwards in the level. The square of 春,
  // `gap(-250, 220, 164)`, starts at -332 and 302 there, which is 43 from the left and 548 from
  // the top here.
  const [left, top] = at(x - w / 2, y + h / 2);
  // The dashed cross goes through the middle: 548 + 82 = 630 for the level line of that square.
  return (
    rect(left, top, w, h, '#fffdf6', 6, { stroke: '#eab3a6', 'stroke-width': 3 }) +
    line(`M${left} ${top + h / 2}h${w}M${left + w / 2} ${top}v${h}`, '#f5dcd3', 2, { 'stroke-dasharray': '7 7' })
  );
};

/** A whitewashed wall at dawn with the poem on it, and a writing table before it. */
export const garden = mix(
  750,
  1700,
  rect(-130, 0, 1010, 520, '#bfe3f2') + oval(120, 520, 620, 290, '#fde6dc') + oval(90, 540, 380, 170, '#ffd9b8'),
  [cloud(), 150, 200, 220],
  path('M-130 480Q-60 520 0 500Q110 420 230 470T480 440T750 460T880 450V520H-130z', '#a9cdb4'),
  rect(-130, 510, 1010, 660, '#f7f0e2') + rect(-130, 526, 1010, 16, dark(0.07)),
  rect(-130, 490, 1010, 34, '#5a6078') +
    rect(-130, 482, 1010, 14, '#787f9c', 6) +
    many(26, (i) => oval(i * 40 - 125, 522, 15, 11, '#787f9c')),
  gap(-250, 220, 164) +
    gap(-84, 220, 150) +
    many(2, (i) => gap(-280 + i * 100, 60, 100, 116)) +
    gap(-50, 60, 130) +
    gap(240, 60, 130) +
    gap(-45, -110, 150, 190) +
    gap(-270, -262, 84),
  ...verse('不觉晓', 60, 216, 104),
  ...verse('啼', 94, 60, 104),
  ...verse('来风雨声', 94, -76, 72),
  ...verse('落知多少', -180, -262, 82),
  rect(-130, 1164, 1010, 26, '#b9b3b0') + rect(-130, 1186, 1010, 120, '#9fd06a'),
  stand(bush(), 50, 1240, 96),
  stand(rocks(), 250, 1240, 100),
  stand(jar(), 560, 1240, 44, -14),
  rect(-130, 1262, 1010, 508, '#a56953') +
    rect(-130, 1262, 1010, 16, '#c48a6a') +
    line(
      many(4, (i) => `M-130 ${1370 + i * 90}h1010`),
      dark(0.1),
      3,
    ),
  [e('paintbrush'), 620, 1590, 110, 30],
  [e('teacup-without-handle'), 120, 1590, 100],
);

/** At the ends of the twigs, and beside them. */
const LEAVES = [[246, 26], [306, 42], [214, 142], [156, 160], [112, 54], [64, 42], [396, 124], [346, 156], [16, 112]] as const; // biome-ignore format: a table
export const tile = (character: string): Art =>
  mix(106, 106, rect(0, 0, 106, 106, '#dcc79c', 14) + rect(0, 0, 106, 99, C.paper, 14), [
    brushed(character, 88),
    53,
    50,
  ]);

/** It grows in from beyond the edge of the widest screen; its blossoms count from the middle of what a phone shows. */
export const branch = art(
  720,
  190,
  line('M730 20Q600 30 470 60Q340 110 230 96T20 120', C.walnut, 17) +
    line('M360 90Q320 40 250 30M260 98Q220 140 160 156M150 92Q120 50 70 46M420 78Q400 130 350 152', C.walnut, 9) +
    LEAVES.map(([x, y]) => oval(x, y, 13, 7, C.leaf)).join(''),
);
/** Where its blossoms grow, from its middle. */
export const BLOSSOMS = [
  [-200, -22],
  [-160, 48],
  [-110, 4],
  [-70, -58],
  [-30, 8],
  [22, 62],
  [40, -8],
  [92, 36],
  [122, -54],
  [170, 14],
] as const;

/**
 * The character has size 124 in the middle, just as in the prefab's square for 鸟, so the bird
 * covers its pale mark exactly. Beak and eye are laid over the strokes.
 */
export const bird = mix(
  130,
  130,
  [brushed('鸟', 124, '#d98200'), 65, 65],
  path('M36 28L12 38L36 46z', C.red),
  oval(64, 40, 11, 11, C.white) + oval(61, 40, 6, 6, C.ink),
);
/**
 * The pointed end is at the top, as it falls straight down.
 */
export const dropping = art(
  44,
  54,
  path('M22 2Q44 32 38 44T6 44Q0 32 22 2z', C.white, { stroke: '#8c9a7a', 'stroke-width': 3 }) +
    oval(22, 38, 8, 7, '#8c9a7a'),
);
/**
 * The height of 43 is the `HAIR` of the script, to which a strand goes back after too short a
 * pull; change both together. The wide white line under the dark one keeps it visible on dark
 * strokes.
 */
export const hair = art(
  26,
  43,
  line('M13 2q14 7 0 14t0 13t0 12', C.white, 10) + line('M13 2q14 7 0 14t0 13t0 12', '#15101a', 5),
);
/**
 * Strokes 6 to 9 of 春, at the same size of 160 as the other pieces, or they would not fit
 * together. They are centred on their own middle and not on that of the whole character, so the
 * script has to lay this piece 40 lower than 春.
 */
export const sun = mix(110, 110, oval(55, 55, 38, 38, 'rgba(255,190,40,0.4)'), [
  brushed('春', 160, C.ink, strokes(6, 9)),
  55,
  55,
]);

/**
 * The prefab makes its puppet from this same doll, so a change of dress shows there, in the coffin
 * and on the cover.
 */
export const poet = doll('man', { hat: 'scholar', wear: 'robe', on: ['goatee'] });
export const restlessCoffin = coffin({ open: true, who: poet.as({ mood: 'furious' }) });

export const cover = photo(
  '#fde6dc',
  rect(18, 110, 264, 110, '#f7f0e2') + rect(18, 100, 264, 16, '#5a6078') + rect(18, 214, 264, 40, '#9fd06a'),
  [branch, 226, 56, 300],
  [e('cherry-blossom'), 130, 60, 40],
  [e('cherry-blossom'), 210, 44, 40],
  [word('春晓', { font: 'brush', size: 62 }), 98, 166],
  stand(poet.as({ mood: 'asleep' }), 220, 256, 110),
);

/**
 * The answer sheet shows the finished character, even where a step puts in only parts of it.
 */
const whole = (character: string): Art => brushed(character, 100);
/**
 * The steps stand in the order in which the level takes them. The fourth picture is 160 wide
 * instead of 100, to leave room for the arrows that give the direction of the swipe.
 */
export const solution = checklist(
  ['依次放\n三、人、日', whole('三')],
  ['把人和日\n拖到三上', whole('春')],
  ['放目、民', whole('眠')],
  ['放夕、卜\n向右滑“处”', mix(160, 100, [whole('处'), 50, 50], [chevrons, 130, 50, 56])],
  ['放门、耳', whole('闻')],
  ['放鸟，点它', bird],
  ['放腋，月左滑\n夜右滑', whole('腋')],
  ['拔掉中间的毛', hair],
  ['点三下树枝', e('cherry-blossom')],
);

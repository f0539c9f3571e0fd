/*
 * Draws the library, its furniture and its readers as vector art for the level's prefab. Small
 * builders carry the repetition: one for a row of books, one for a stair tread, one for an open
 * book, one for a closed book, and one that puts an open book in front of a seated doll. The
 * readers and book piles are then single calls to these with different titles, colours and poses.
 * Everything here is built once when the module loads, and all variation comes from index
 * arithmetic, so the pictures come out the same each time.
 */
import {
  type Art,
  art,
  C,
  centred,
  type Doll,
  dark,
  doll,
  emoji as e,
  fit,
  glow,
  letters,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  print,
  rect,
  stand,
  steam,
  tag,
} from '#art/kit/index.ts';

const [GREEN, WOOD, BRASS] = ['#12352c', '#6b4423', '#d99a3a'];
const SPINES = ['#245544', '#2f6650', '#6e5426', '#1c473c', '#5c3a28', '#3a5f3a', '#7d622c'];
/**
 * Forty books stand on a board whose top is at y. The tallest is 114 and rows are 142 apart, so 16
 * stays free between the 12 thick board and the books below it.
 */
const shelfRow = (y: number, seed: number): string =>
  many(40, (i) => {
    // Heights cycle through 84, 94, 104 and 114. With seed 1 the first book gives 5 % 4 = 1, hence
    // 94.
    const tall = 84 + ((i * 7 + seed * 5) % 4) * 10;
    // The index stays within 0 to 6, so the fallback is there for the type checker. Squaring i
    // keeps the colours from running in a plain sequence.
    return rect(-750 + i * 38, y - tall, 34, tall, SPINES[(i * i + i * seed + seed) % SPINES.length] ?? GREEN, 3);
  }) + rect(-750, y, 1500, 12, '#3d2a18');
/** One step of the winding stair. */
const tread = (i: number): string => {
  // The sine swings the tread's end around the pole, about 13 treads to a full turn. Tread 3 ends
  // at x 124, y -778; its cosine is still positive, so it gets the bright brass, while treads on
  // the way back get the darker tone.
  const [x, y] = [Math.round(Math.sin(i * 0.48) * 125), -880 + i * 34];
  return (
    path(`M0 ${y}H${x}v22L0 ${y + 14}Z`, Math.cos(i * 0.48) > 0 ? BRASS : '#94682a') + line(`M${x} ${y}v-70`, BRASS, 5)
  );
};
/**
 * The origin is the middle and y runs downwards. Gallery edges lie at -470, -44 and 382, which the
 * prefab mirrors as its standing heights 466, 40 and -386, so the two must change together. Their
 * spacing of 426 is three shelf rows of 142. The amber handrail at the end repeats the tread's
 * sine and starts at -950, 70 above the first tread, so that it meets the tops of the posts.
 */
export const library = centred(
  1500,
  1800,
  rect(-750, -900, 1500, 1800, GREEN) + many(11, (i) => shelfRow(-760 + i * 142, i)),
  rect(-750, 740, 1500, 160, '#8a5a2b'),
  many(3, (i) => rect(-750, -470 + i * 426, 1500, 26, BRASS) + rect(-750, -444 + i * 426, 1500, 20, WOOD)),
  rect(-140, -900, 280, 1250, '#0d2821') +
    glow(0, -500, 420, C.amber, 0.3) +
    rect(-10, -900, 20, 1290, WOOD) +
    many(37, tread),
  ['哲学', '综合', '文学', '生活', '童书', '健康']
    .map((subject, i) => {
      // Two signs hang on each gallery, even ones left and odd ones right: number 3 lands at x
      // 440, y -18.
      const [x, y] = [i % 2 ? 440 : -420, -444 + Math.floor(i / 2) * 426];
      return rect(x - 60, y - 20, 120, 52, C.butter, 8) + letters(subject, x, y + 6, 48, WOOD);
    })
    .join(''),
  line(`M0 -950${many(37, (i) => `L${Math.round(Math.sin(i * 0.48) * 125)} ${-950 + i * 34}`)}`, C.amber, 8),
);
/**
 * The rails lean 32 over a height of 408, so each rung, 56 lower than the last, shifts 4.4 to the
 * left and still reaches from rail to rail.
 */
export const ladder = art(
  130,
  420,
  line(`M40 6L8 414M122 6L90 414${many(7, (i) => `M${37 - i * 4.4} ${40 + i * 56}h82`)}`, C.oak, 11),
);
/**
 * Two rows of six books. What a book loses in height is added to its top, so every book in the
 * upper row ends at y 84 and in the lower at 176, right on the silver shelves.
 */
export const trolley = art(
  240,
  220,
  many(12, (i) =>
    rect(
      22 + (i % 6) * 33,
      14 + Math.floor(i / 6) * 92 + (i % 3) * 6,
      29,
      70 - (i % 3) * 6,
      [C.rose, C.amber, C.blue, C.jade, C.paper][i % 5] ?? WOOD,
      3,
    ),
  ).concat(
    line('M10 10V182H230V10M10 90H230', C.silver, 11),
    oval(44, 204, 15, 15, C.ink),
    oval(196, 204, 15, 15, C.ink),
  ),
);
export const hush = tag('静', C.wine);

/** An open book from outside, with its title across both covers. */
const volume = (title: string, color: string): Art =>
  mix(
    220,
    130,
    path('M6 2L110 12L214 2V20H6Z', C.paper) +
      path('M0 12L110 22L220 12V122L110 130L0 122Z', color) +
      line('M110 24V128', dark(0.12), 5),
    fit(print(title, 64, C.white), 110, 72, 208, 64),
  );
/**
 * The book is hung from the neck joint, 66 below it, so it fits dolls of different heights. It
 * comes after the doll and therefore covers the chest, and turn rotates the book alone.
 */
const reading = (who: Doll, title: string, color: string, turn = 0): Art =>
  mix(300, who.h, [who, 150, who.h / 2], [volume(title, color), 150, who.joints.neck[1] + 66, 240, turn]);
/**
 * The constant assertion keeps the pose names as literals instead of plain strings. Whoever
 * spreads this must put a different pair of arms after it, or the holding arms win.
 */
const seated = { posture: 'sit', arms: ['hold', 'hold'] } as const;

export const historian = reading(doll('grandpa', { ...seated, on: ['glasses'] }), '史记', C.wood);
export const poet = reading(doll('woman', { ...seated, hair: 'long', mood: 'blink' }), '唐诗', C.jade);
export const pupil = reading(doll('girl', seated), '童话', C.rose);
export const dieter = reading(
  doll('man', {
    ...seated,
    build: 'round',
    mood: 'hungry',
    arms: ['raise', 'raise'],
    holds: { left: [e('hamburger'), 96], right: 'milkTea' },
  }),
  '减肥指南',
  C.orange,
);
export const scroller = reading(
  doll('woman', {
    ...seated,
    hair: 'bob',
    mood: 'dazzled',
    arms: ['raise', 'raise'],
    holds: { left: 'phone', right: 'phone' },
  }),
  '戒掉手机',
  C.blue,
);
export const dozer = reading(
  doll('man', { ...seated, hair: 'messy', mood: 'asleep', wear: 'pajamas' }),
  '精力管理',
  C.violet,
);
/**
 * Only the book is turned by 180 degrees; the man sits upright like the others.
 */
export const upsideDown = reading(
  doll('uncle', { ...seated, on: ['glasses'], wear: 'suit', mood: 'thinking' }),
  '高等数学',
  C.wood,
  180,
);
export const rager = reading(
  doll('aunt', { ...seated, mood: 'furious', arms: ['swing', 'swing'], holds: { right: 'slipper' } }),
  '心平气和',
  C.jade,
);
/**
 * He faces left because the prefab seats the poet to his left on the same gallery.
 */
export const admirer = reading(
  doll('man', { ...seated, mood: 'love', facing: 'left', arms: ['wave', 'hold'], holds: { left: 'rose' } }),
  '心无旁骛',
  C.wine,
);
/**
 * A book lying flat, 64 high. The title is centred at 102 rather than 110 to stay clear of the
 * paper edge on the right.
 */
const closed = (title: string, color: string): Art =>
  mix(
    220,
    64,
    rect(0, 0, 220, 64, color, 8) + rect(204, 8, 16, 48, C.paper),
    fit(print(title, 56, C.white), 102, 32, 200, 56),
  );
/**
 * The book spans y 76 to 140 and so overlaps the cup's rim at 136, lying on it as a lid.
 */
export const noodles = mix(
  220,
  250,
  [steam(), 110, 44, 76],
  path('M30 136H190L168 248H52Z', C.red) + line('M52 138q-10 24 4 44M70 138q10 16 0 30', C.butter, 7),
  letters('泡面', 112, 200, 57, C.white),
  [closed('营养学', C.jade), 110, 108],
);
/**
 * The upper book's top is at 294 and the boy's feet at 304, so he stands on its cover instead of
 * floating over it.
 */
export const climber = mix(
  260,
  420,
  [closed('爱护图书', C.blue), 130, 388],
  [closed('文明阅读', C.orange), 124, 326],
  stand(doll('boy', { arms: ['high', 'high'], mood: 'cheeky' }), 130, 304, 240),
);
/**
 * The bite is no hole but an oval in the wall's green, painted over the corner of the upper book.
 */
export const worm = mix(
  220,
  210,
  [closed('', C.wine), 110, 178],
  [closed('啃书', C.wood), 110, 116],
  oval(196, 100, 26, 24, GREEN),
  [e('bug'), 130, 56, 120],
  [e('glasses'), 100, 40, 60],
);
export const pile = mix(
  220,
  190,
  [closed('辞海', C.navy), 110, 158],
  [closed('论语', C.wood), 110, 96, 200],
  [closed('', C.jade), 110, 40, 170],
);
/**
 * The open side of the coat is drawn before the man so that it emerges from behind him. It must
 * stay wide enough for the pocket and the book, which the prefab lays over it as separate
 * pictures.
 */
export const philosopher = mix(
  480,
  450,
  // He holds his coat open
  path('M230 250L456 226Q470 340 462 446L230 424Z', '#7d2f3a', { stroke: '#d3883e', 'stroke-width': 16 }),
  line('M250 262L440 226', '#d3883e', 36) + oval(456, 224, 20, 18, C.skin),
  [
    doll('man', {
      wear: 'coat',
      build: 'round',
      hair: 'slick',
      on: ['monocle', 'curled'],
      mood: 'proud',
      arms: ['reach', 'behind'],
    }),
    200,
    225,
  ],
  [volume('西方哲学', C.navy), 84, 268, 160, -8],
);
export const pigBook = mix(
  170,
  232,
  rect(0, 0, 170, 232, C.blush, 8) + rect(0, 0, 14, 232, C.rose),
  [e('pig-face'), 92, 36, 64],
  letters('母猪的\n产后\n护理', 92, 150, 51, C.wine, { gap: 0 }),
);
/**
 * Kept apart from the coat so that the book can slide behind it. The stitched arrowhead points up,
 * the way the book has to be pulled.
 */
export const pocket = art(
  190,
  170,
  path('M0 0H190V120Q190 170 95 170T0 120Z', '#b9742f') +
    line('M14 18H176V118Q176 156 95 156T14 118Z', C.butter, 4, { 'stroke-dasharray': '10 10' }) +
    line('M70 96l25 -28l25 28', C.butter, 9),
);

export const cover = photo(
  GREEN,
  many(24, (i) => rect(22 + (i % 12) * 22, 30 + Math.floor(i / 12) * 84, 18, 70, SPINES[i % SPINES.length] ?? GREEN)),
  [historian, 150, 140, 170],
);

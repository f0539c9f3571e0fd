/*
 * Draws the classroom for level 60: two figures, six chalk sums that each hint at a saying, the
 * blackboard holding them, and the room around it. The sums are small cards that serve twice, once
 * on the board and once for the answer sheet. Their order matters, because the board and the name
 * tags both pair them with positions by index.
 */
import {
  type Art,
  art,
  C,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  type Part,
  PHONE,
  photo,
  print,
  rect,
  room,
} from '#art/kit/index.ts';

export const pupil = doll('boy', { wear: 'tracksuit', arms: ['head', 'point'], mood: 'cheeky' });
export const teacher = doll('uncle', {
  hair: 'combover',
  wear: 'checked',
  on: ['square'],
  arms: ['head', 'hold'],
  holds: { right: 'tea' },
  mood: 'speechless',
});

// ---- Six sums in chalk: 220 x 100
const GREEN = '#2f6b55';
/**
 * Every card has the board's own green as its ground, so its edges vanish once it is placed there.
 */
const sum = (...parts: (Part | string)[]): Art => mix(220, 100, rect(0, 0, 220, 100, GREEN, 10), ...parts);
/**
 * The keys are the sayings themselves, in the same order as `words` in the level's data. Inserting
 * or swapping an entry in one place alone would put a name under the wrong sum.
 */
export const SUMS: Record<string, Art> = {
  七上八下: sum([print('7', 50, C.white), 110, 22], line('M80 50h60', C.white, 5), [print('8', 50, C.white), 110, 78]),
  丢三落四: sum([print('1 2', 44, C.blush), 40, 40], line('M82 62h18M112 62h18', light(0.5), 4), [
    print('5 6', 44, C.blush),
    174,
    40,
  ]),
  得寸进尺: sum([print('9寸+1寸', 38, C.sky), 110, 28], [print('=1尺', 38, C.sky), 110, 74]),
  无独有偶: sum([print('2 4 6 8', 44, C.mint), 110, 50]),
  千方百计: sum(
    [print('1000', 38, C.white), 66, 28],
    [print('2', 26, C.white), 122, 14],
    [print('=', 38, C.white), 156, 30],
    [print('100×100×100', 26, C.white), 110, 74],
  ),
  二一添作五: sum(
    [e('abacus'), 50, 50, 90],
    [print('1÷2', 38, C.butter), 158, 28],
    [print('=0.5', 38, C.butter), 158, 74],
  ),
};
/** Where each stands on the board. */
export const PLACES = [0, 1, 2, 3, 4, 5].map((i) => [130 + (i % 3) * 235, 88 + Math.floor(i / 3) * 182] as const);

/**
 * Cards fill three columns and two rows. Card 4 sits at x 130 + 1 * 235 = 365 and y 88 + 1 * 182 =
 * 270. At 220 wide, the first column ends at 240 and the second begins at 255, which leaves room
 * for the divider at 247. A seventh sum would have no position.
 */
export const board = mix(
  730,
  400,
  rect(0, 0, 730, 400, C.oak, 14),
  rect(12, 12, 706, 376, GREEN, 6),
  ...Object.values(SUMS).map((piece, i): Part => [piece, PLACES[i]![0], PLACES[i]![1], 220]),
  line('M247 30V370M482 30V370M30 198H700', light(0.3), 3),
  rect(196, 378, 44, 10, C.white, 4),
);

// ---- The room around it
export const banner = mix(560, 84, rect(0, 0, 560, 84, C.red, 6), [print('细心审题 不许瞎编', 54, C.yellow), 280, 42]);
export const classroom = mix(750, 1624, [room({ ...PHONE, wall: '#f6ecd0', edge: 1400 }), 375, 812]);
export const lectern = art(
  750,
  820,
  rect(0, 4, 750, 816, '#b9783f') +
    rect(0, 4, 750, 16, '#e0a868') +
    line(
      many(7, (i) => `M0 ${120 + i * 110}H750`),
      dark(0.12),
      4,
    ),
);

export const cover = photo(
  GREEN,
  [print('1+1=?', 54, C.white), 176, 76],
  [e('abacus'), 214, 184, 96],
  [pupil, 90, 184, 140],
);

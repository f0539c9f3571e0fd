/*
 * Draws a border post to the past: the gate behind, the desk in front, the officer between them,
 * his travel pass and the things he asks about. The level's prefab stacks these layers, so each is
 * drawn on a canvas of its own.
 */
import {
  art,
  C,
  dark,
  doll,
  emoji as e,
  line,
  many,
  mix,
  oval,
  photo,
  print,
  put,
  rect,
  stamp,
  word,
} from '#art/kit/index.ts';

// ---- The border post between now and then
const swirl = many(6, (i) =>
  oval(420 + (i % 2) * 10, 1060, 210 - i * 34, 220 - i * 34, ['#5b3fb0', '#7b5be0', '#58c8f0'][i % 3] as string),
);
/**
 * Within the wall, every other row of joints is shifted by 65, half of the 130 between them, which
 * makes it read as brickwork. The dark oval is 22 larger than the widest ring of the swirl and so
 * leaves a rim around it. The sign's text is centred on its board: 664 + 230 / 2 = 779.
 */
export const gate = mix(
  1100,
  1900,
  rect(0, 0, 1100, 1900, '#ffc98a') + oval(830, 400, 80, 80, '#fff0c2'),
  rect(0, 600, 1100, 800, '#a8907c') + many(11, (i) => rect(14 + i * 100, 560, 70, 50, '#a8907c')),
  line(
    many(11, (r) => `M0 ${640 + r * 56}h1100${many(9, (i) => `M${i * 130 + (r % 2) * 65} ${640 + r * 56}v56`)}`),
    dark(0.1),
    4,
  ),
  oval(420, 1060, 232, 242, '#6d5a4c') + swirl,
  rect(770, 1090, 14, 130, C.walnut) + rect(664, 934, 230, 170, C.paper, 8, { stroke: C.walnut, 'stroke-width': 8 }),
  [print('今日穿越 99\n已遣返 98', 34, C.wine, { gap: 0.6 }), 779, 1020],
);
/**
 * The border is 18 hooks, 62 apart; the last starts at 1054 and ends at 1098, just inside the 1100
 * of the desk.
 */
export const desk = art(
  1100,
  690,
  rect(0, 0, 1100, 690, '#8f2a2a') +
    rect(0, 0, 1100, 34, '#5e1a1e') +
    line(
      many(18, (i) => `M${i * 62} 64v-20h44v20h-24v-10`),
      '#d9a441',
      4,
    ) +
    put(word('穿越有风险 · 主角不是你', { font: 'brush', size: 54, color: C.butter }), 550, 520),
);
/**
 * This mood is his resting face; the prefab gives him others for right and wrong answers.
 */
export const officer = doll('uncle', {
  hat: 'official',
  wear: 'official',
  colors: [C.jade],
  on: ['curled'],
  arms: ['hip', 'raise'],
  holds: { right: 'scroll' },
  mood: 'suspicious',
});
/**
 * Only the heading and the seal are drawn, above the rule at 120; the sheet below it stays blank.
 */
export const pass = mix(
  660,
  600,
  rect(0, 0, 660, 600, '#d9a441', 12) + rect(16, 16, 628, 568, '#fff6df', 6) + line('M50 120H610', C.wine, 3),
  [word('通关文牒', { font: 'brush', size: 68, color: C.wine }), 330, 68],
  [stamp('大唐'), 570, 70, 110, 12],
);

// ---- What he asks about
const cash = (x: number, y: number): string =>
  oval(x, y, 48, 48, '#9c6b22') +
  oval(x, y, 41, 41, '#d9a441') +
  rect(x - 11, y - 11, 22, 22, C.white) +
  [...'开通元宝']
    .map((sign, i) => put(print(sign, 22, C.walnut), x + [0, 26, 0, -26][i]!, y + [-26, 0, 26, 0][i]!))
    .join('');
/**
 * Each key must match a word in some question's imgAnswers, letter for letter. The two coins
 * overlap and have a radius of 48, so with centres at 52 and 90 they just fit the square of 140.
 * Their holes are painted white, not cut out, and the four signs go round clockwise from the top.
 */
export const answers = {
  辣椒: e('hot-pepper'),
  土豆: e('potato'),
  茄子: e('eggplant'),
  铜钱: art(140, 140, cash(90, 52) + cash(52, 88)),
  银票: mix(
    110,
    140,
    rect(0, 0, 110, 140, C.butter, 4) + rect(9, 9, 92, 122, 'none', 2, { stroke: C.blue, 'stroke-width': 4 }),
    [word('一百两', { font: 'brush', size: 34, vertical: true }), 55, 70],
    rect(74, 102, 20, 20, C.red),
  ),
  珍珠: e('bubble-tea'),
  葱姜: mix(140, 140, line('M30 60L12 8M30 60L44 6', C.green, 12) + line('M30 58V130', '#d6e6b0', 17), [
    e('ginger-root'),
    88,
    84,
    104,
  ]),
  冰激凌: e('soft-ice-cream'),
  卷纸: e('roll-of-paper'),
  竹片: art(
    140,
    140,
    many(3, (i) => line(`M${56 + i * 14} 110L${36 + i * 34} 12`, i % 2 ? '#d8c070' : '#b9b458', 17)) +
      rect(38, 76, 64, 62, C.green, 8) +
      line('M38 104h64', C.leaf, 5),
  ),
};

/**
 * Uses the officer as he stands at rest, before a smaller and simpler version of the gate's swirl.
 */
export const cover = photo(
  '#7b5be0',
  oval(150, 140, 120, 110, '#58c8f0') + oval(150, 140, 80, 74, '#5b3fb0'),
  [officer, 126, 180, 200],
  [e('luggage'), 244, 200, 80],
);

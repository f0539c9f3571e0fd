/*
 * Draws the scene of level 57 and the pictures for its questions. The scene comes in layers that
 * the prefab stacks: the shore at the back, then sun and gulls, the whale that asks, and the camp
 * with the pot in front of it. The pictures are keyed by the very words that the questions use for
 * them, so a renamed answer needs its key renamed here too.
 */
import {
  art,
  C,
  dark,
  doll,
  emoji as e,
  land,
  light,
  line,
  many,
  mix,
  oval,
  path,
  put,
  rect,
  stand,
  word,
} from '#art/kit/index.ts';
import { snapshot } from '#script/view/kinds/QuestWalk/drawings.ts';

// ---- On the shore of the northern sea
export const shore = mix(1100, 1900, [
  land({ w: 1100, h: 1900, edge: 1120, far: 'sea', sky: '#ffdcc2', floor: 'sand', ground: '#f7dfa8', clouds: 4 }),
  550,
  950,
]);
export const sun = art(140, 140, oval(70, 70, 70, 70, '#ff9f6e'));
export const gulls = art(140, 60, line('M5 16q14-16 28 0q14-16 28 0M95 56q10-12 20 0q10-12 20 0', C.navy, 5));
const [BACK, BELLY] = ['#3f6fc4', '#d9ecff'];
/** It has got its belly into the pot, and no more. */
const whale = art(
  700,
  340,
  path('M520 200Q600 200 610 110Q560 90 556 30Q620 40 636 76Q660 40 700 46Q696 104 660 120Q660 300 470 320z', BACK) +
    path('M4 190Q4 40 230 40Q480 40 570 230Q540 336 290 336Q4 336 4 190', BACK) +
    path('M8 226Q200 290 520 286Q450 336 290 336Q40 336 8 226', BELLY) +
    line('M90 270q30 30 60 42M170 284q20 26 44 40M260 292q10 20 26 36', 'rgba(63,111,196,0.3)', 5) +
    many(6, (i) => oval(290 + i * 36, 86 + i * i * 2.4 + (i % 2) * 22, 11, 8, light(0.3))) +
    path('M320 220q90-10 100 70q-80 10-100-70', '#2f56a0') +
    line('M20 214Q110 250 190 222l12-14', C.night, 8) +
    oval(200, 156, 30, 30, C.white) +
    oval(192, 162, 15, 16, C.night) +
    path('M164 120H238V152L164 146z', BACK) +
    line('M166 146L236 152', C.night, 7) +
    oval(240, 204, 22, 12, C.pink) +
    rect(140, 16, 130, 40, C.white, 14) +
    line('M170 20v32M240 20v32', C.pink, 7),
);
/**
 * The whale is drawn 700 by 340 and shown 560 wide, a scale of 0.8, which makes it exactly 272
 * high.
 */
export const kun = mix(560, 272, [whale, 280, 136, 560]);
const cook = doll('uncle', {
  hat: 'chef',
  wear: 'chef',
  mood: 'speechless',
  arms: ['head', 'hold'],
  holds: { right: 'ladle' },
});
/**
 * The fires come after the crossed logs and before the pot, so that the flames stand on the wood
 * and the pot hides their tips.
 */
const pot = art(
  300,
  190,
  oval(150, 174, 150, 16, dark(0.12)) +
    line('M70 178L230 152M70 152L230 178', C.walnut, 18) +
    many(3, (i) => put(e('fire'), 100 + i * 50, 138, 70)) +
    rect(16, 34, 268, 16, C.ink, 8) +
    path('M36 20H264q0 104-114 104T36 20', '#4a4458') +
    rect(26, 10, 248, 22, '#6f6c8c', 11),
);
/**
 * The sand begins at 170, and pot, cook and spices stand between 180 and 192, just inside its
 * upper edge. The board comes after them, with its shadow 10 lower.
 */
export const camp = mix(
  1100,
  820,
  rect(0, 170, 1100, 650, '#f7dfa8'),
  stand(pot, 520, 192, 190),
  stand(cook, 810, 186, 140),
  stand(e('salt'), 300, 180, 60),
  stand(e('ginger-root'), 240, 184, 64),
  rect(180, 214, 740, 500, dark(0.12), 40) + rect(180, 204, 740, 500, '#d9a066', 40),
  line('M220 300q200-20 380 0M480 440q200 20 400 0M220 590q160-16 330 0', dark(0.07), 6),
  put(word('北冥铁锅炖', { font: 'brush', size: 50, color: C.walnut }), 550, 664),
);

export const answers = {
  鱿鱼: e('squid'),
  鳄鱼: e('crocodile'),
  鲨鱼: e('shark'),
  鱼: e('fish'),
  猪肉: e('cut-of-meat'),
  辣椒: e('hot-pepper'),
  熊掌: art(
    140,
    140,
    oval(70, 76, 62, 60, C.walnut) +
      oval(70, 98, 34, 26, C.blush) +
      many(5, (i) => oval(26 + i * 22, 42 + (i - 2) ** 2 * 5, 9, 12, C.blush)),
  ),
  鸡腿: e('poultry-leg'),
  米饭: e('cooked-rice'),
};
/**
 * Four rounds with a side of -1 and 1 each make the eight arms. Head and eyes follow, to cover the
 * place where the arms meet.
 */
const octopus = art(
  200,
  200,
  many(4, (i) =>
    [-1, 1]
      .map((side) => {
        // Each round reaches 24 further out and ends 20 higher: the first arm on the right ends at
        // 122, 186, the last at 194, 126.
        const [x, y] = [100 + side * (22 + i * 24), 186 - i * 20];
        return line(
          `M100 110Q${100 + side * (10 + i * 26)} ${130 - i * 3} ${x} ${y}q${side * 20} 4 ${side * 16}-20`,
          i % 2 ? '#e2553c' : '#ff7f50',
          17,
        );
      })
      .join(''),
  ) +
    oval(100, 74, 60, 66, '#ff7f50') +
    many(2, (i) => oval(78 + i * 44, 84, 12, 15, C.white) + oval(80 + i * 40, 87, 6, 8, C.ink)) +
    line('M88 112q12 10 24 0', C.ink, 5),
);
export const neighbour = snapshot(
  '#57bdf5',
  [e('coral'), 46, 166, 80],
  [octopus, 150, 108, 150],
  [e('rose'), 240, 120, 70, 20],
  [e('love-letter'), 60, 70, 56, -14],
);

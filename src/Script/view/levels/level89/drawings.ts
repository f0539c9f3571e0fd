/*
 * Draws an icy lecture hall, its penguin professor, the ice desk, the certificate and the answer
 * pictures. Layers are painted in writing order, from the sky to the sign and the frozen penguin.
 * The aurora stacks three bands on one lower edge, 50, 96 and 142 deep, so their 0.18 opacity adds
 * up to about 0.45 at the bottom and fades upwards.
 */
import { art, C, emoji as e, light, line, many, mix, oval, path, put, rect, word } from '#art/kit/index.ts';
import { snapshot } from '#script/view/kinds/QuestWalk/drawings.ts';

// ---- The lecture hall at the pole
const aurora = (y: number, color: string) =>
  many(3, (i) =>
    path(
      `M0 ${y}Q280 ${y - 190} 560 ${y - 30}T1100 ${y - 130}v${-50 - i * 46}Q840 ${y - i * 46} 560 ${y - 80 - i * 46}T0 ${y - 50 - i * 46}z`,
      color,
    ),
  );
/**
 * The block is translucent and painted after the penguin, so the bird shows through. Everything
 * scales from size around the centre x, y: at 116 the penguin is 92.8 wide and leaves ice on both
 * sides.
 */
const frozen = (x: number, y: number, size: number) =>
  put(e('penguin'), x, y, size * 0.8) +
  rect(x - size / 2, y - size / 2, size, size, 'rgba(174,221,255,0.55)', 14) +
  line(`M${x - size * 0.36} ${y - size * 0.14}l${size * 0.2} ${-size * 0.22}`, light(0.9), 6);
/**
 * The stars are scattered by remainders, not by chance, so they stay put between runs: star 5
 * lands at x 1205 % 1100 = 105 and y 200 + 565 = 765. They can fall as low as 999, where the
 * mountains, painted later, cover them.
 */
export const pole = mix(
  1100,
  1900,
  rect(0, 0, 1100, 1900, '#14305a'),
  aurora(640, 'rgba(90,255,190,0.18)') + aurora(430, 'rgba(190,140,255,0.18)'),
  many(60, (i) => oval((i * 241) % 1100, 200 + ((i * 113) % 800), 2 + (i % 3), 2 + (i % 3), light(0.7))),
  path('M0 1120L140 900L230 1000L320 870L470 1060L620 930L760 1040L900 880L1100 1100z', '#6f9fd0'),
  rect(0, 1090, 1100, 810, '#e3f2ff'),
  line('M650 1080l-14 130M860 1080l14 130', '#8fc3ea', 16),
  rect(606, 918, 300, 200, '#aeddff', 14) + rect(620, 932, 272, 172, '#1d4a6b', 8),
  [word('今日室温\n零下40度', { font: 'brush', size: 52, color: C.white }), 756, 1018],
  frozen(236, 1150, 116),
);
/**
 * The icicle fringe is walked from the right edge back to the left: each of the 22 steps moves 14
 * + 11 + 11 + 14 = 50, which makes 1100. Change the count or a step and the fringe no longer meets
 * the left edge. The tips hang 20, 32 or 44 below the snow.
 */
export const iceDesk = art(
  1100,
  690,
  rect(0, 0, 1100, 690, '#6fb8e8') +
    line(
      many(
        5,
        (r) => `M0 ${130 + r * 120}H1100${many(5, (i) => `M${i * 240 + (r % 2) * 120 + 60} ${130 + r * 120}v120`)}`,
      ),
      light(0.25),
      5,
    ) +
    path(
      `M0 0H1100V30${many(22, (i) => `l-14 0l-11 ${20 + (i % 3) * 12}l-11 ${-20 - (i % 3) * 12}l-14 0`)}z`,
      C.white,
    ) +
    put(word('南极大学 · 冷门专业', { font: 'brush', size: 58, color: C.white }), 550, 530),
);
/**
 * The face is symmetrical about x 165: eyes at 124 and 206, cheeks at 100 and 230. The pointer
 * comes first so that the wing hides its lower end, and the body then covers the inner edges of
 * the wings.
 */
export const professor = art(
  360,
  420,
  line('M280 270L350 130', C.oak, 9) +
    path('M70 220Q0 280 14 350Q70 330 90 280zM250 220Q310 220 316 200Q330 290 250 310z', '#2f2c4d') +
    rect(56, 50, 218, 370, '#3a3760', 108) +
    oval(165, 330, 82, 110, C.white) +
    oval(124, 156, 50, 56, C.white) +
    oval(206, 156, 50, 56, C.white) +
    oval(165, 196, 84, 50, C.white) +
    many(
      2,
      (i) =>
        oval(124 + i * 82, 156, 11, 13, C.night) +
        oval(124 + i * 82, 154, 33, 33, 'none', { stroke: C.amber, 'stroke-width': 6 }) +
        oval(100 + i * 130, 202, 15, 9, C.blush),
    ) +
    path('M138 186Q165 166 192 186L165 216z', C.orange) +
    rect(58, 232, 214, 42, C.red, 20) +
    rect(198, 250, 44, 104, C.red, 10) +
    line('M204 318h32M204 336h32', C.white, 6) +
    rect(108, 40, 114, 40, C.night, 10) +
    path('M165 4L280 38L165 68L50 38z', '#4b3a6b') +
    line('M165 36L262 48V92', C.yellow, 6),
);
/**
 * Nothing is drawn between the heading and the row of frozen penguins, whose ice starts at y 432.
 * The snowflakes sit at 70 and 590, equally far from both edges.
 */
export const diploma = art(
  660,
  600,
  rect(0, 0, 660, 600, '#aeddff', 30) +
    rect(18, 18, 624, 564, '#f4fbff', 20) +
    put(word('冷知识抗冻证书', { font: 'brush', size: 60, color: C.navy }), 330, 74) +
    many(2, (i) => put(e('snowflake'), 70 + i * 520, 74, 60)) +
    many(3, (i) => frozen(190 + i * 140, 490, 116)),
);

/**
 * The keys are the answer names handed to answerPictures in prefab.ts; walk.ts also uses 香蕉 and
 * 蝴蝶, so a renamed key has to be followed there.
 */
export const answers = {
  草莓: e('strawberry'),
  樱桃: e('cherries'),
  香蕉: e('banana'),
  蝴蝶: e('butterfly'),
  鸭子: e('duck'),
  大象: e('elephant'),
};
/**
 * The emoji is only a head, so the white oval beneath it serves as the body; it starts at y 140,
 * behind the head, and leaves no gap.
 */
export const bear = snapshot(
  '#3f6fc4',
  oval(130, 220, 100, 80, C.white),
  [e('polar-bear'), 130, 96, 150],
  [e('razor'), 246, 90, 76],
);

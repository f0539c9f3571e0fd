/*
 * Builds the exam in the barn: birds are set on three lofts and the floor, whose heights come from
 * the drawings. Eight of the ten finds are plain odd pieces. The goose and the hen with the book
 * are put together by hand, since Level_86 stretches one and drags the other; it reaches their
 * children by name, so those names must stay the same in both places.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle, circle, drawn, node, pic, states } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { FLOOR, LOWER, TOP, UPPER } from './drawings.ts';
import { Level_86, SEAT } from './script.ts';

/**
 * Taken by position, so this order must match that of the candidates in the drawings.
 */
const [white, brown, duck, black] = d.candidates;

/**
 * The neck is anchored at its lower end, so added height grows upwards: it starts 170 high at
 * -140, and at its final 330 it ends at 190, just within the 400 high goose. The hen starts at
 * SEAT, the same pair to which the script returns her after a missed drop, and her two states are
 * the children it turns on and off.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_86, {
      place: d.barn,
      underCorner: e('hatching-chick'),
      picture: [
        usual(d.bale, -660, TOP, 130),
        usual(white, -510, TOP, 170),
        odd('鹤立鸡群', d.crane, -260, TOP, 290),
        usual(duck, -10, TOP, 160),
        usual(d.bell, 170, 640, 70),
        usual(d.nest, 140, TOP, 90),
        odd('金鸡独立', d.golden, 380, TOP, 180, alive({ turn: 3 })),
        usual(brown, 590, TOP, 170),

        [-680, -600].map((x) => usual(d.strung('ear-of-corn'), x, 100, 90)),
        usual(d.strung('hot-pepper'), 150, 110, 80),
        usual(d.clock, -130, UPPER, 80),
        usual(d.sack, -680, UPPER, 100),
        pic('学霸鸡', d.swot, -490, UPPER + 108, 226, { look: 'paper' }),
        usual(duck, -240, UPPER, 200),
        usual(d.chick, 190, UPPER, 70),
        odd('鸡飞蛋打', d.flown, 580, UPPER, 220),

        [130, 220].map((x) => usual(d.strung('garlic'), x, -290, 70)),
        [590, 670].map((x) => usual(d.strung('hot-pepper'), x, -280, 64)),
        usual(d.answers, -640, UPPER - 160, 130),
        // As high as it becomes.
        node('曲项向答案', { at: [-480, LOWER + 200], size: [220, 400] }, [
          // Its lower end lies on the body, white on white: a short pull is enough.
          pic('脖子', d.neck, -46, -140, undefined, { size: [120, 170], anchor: [0.5, 0], look: 'bare' }),
          pic('身子', d.goose, 0, -50, 220, { look: 'paper', z: -1 }),
          circle(220, 400),
        ]),
        usual(d.chick, -660, LOWER, 80),
        decoy(brown, -250, LOWER, 220, alive({ turn: 1.5 })),
        odd('呆若木鸡', d.wooden, -10, LOWER, 220),
        usual(black, 210, LOWER, 210),
        odd('考了个鸭蛋', d.zero, 610, LOWER, 230),

        odd('鸡蛋里挑骨头', d.picky, -550, FLOOR, 330),
        usual(white, -260, FLOOR, 240),
        odd('填鸭教学', d.stuffed, 0, FLOOR, 260),
        odd('赶鸭子上架', d.driven, 340, FLOOR, 320),
        [-330, -240].map((x) => usual(d.strung('ear-of-corn'), x, -650, 66)),
        usual(d.basket, 425, UPPER, 90),
        usual(d.bale, 650, FLOOR, 180),
        usual(d.nest, 650, FLOOR + 80, 110),

        states(
          '投鸡取巧',
          { 看书: drawn(d.reading, 200, { look: 'paper' }), 扑腾: drawn(d.flapping, 200, { look: 'paper' }) },
          ...SEAT,
          200,
          {},
          [circle(200, 220)],
        ),
        answerStep('把看书的鸡拖给学霸鸡', -220, 220),
        answerStep('往上拉鹅脖子，再点它', -60, -135),
      ],
    }),
  },
  pictures: { 'img/w投鸡取巧': drawn(d.flapping, 90), 'img/w曲项向答案': drawn(d.longGoose, 40) },
  cover: d.cover,
});

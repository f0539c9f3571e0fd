/*
 * Lays out level 77 on its ground: the traces to be found, harmless scenery, decoys and the banner
 * in its rolled and its open form. Places count from the middle of the 1500 by 1800 ground with y
 * upwards, so a point of the drawing at 835, 810 is 85, 90 here, the middle of the first parking
 * bay. Eleven answers can be seen from the start; the twelfth, the open banner, stays hidden until
 * the strip has been pulled.
 */
import { type Art, C, emoji as e } from '#art/kit/index.ts';
import { answer, bundle, circle, drawn, flat, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { BANNER, Level_77 } from './script.ts';

/** What the test has left behind, by its middle. */
const trace = (name: string, art: Art, x: number, y: number, width: number) =>
  answer(name, art, x, y, width, { look: 'paper' });
/** Where the banner's upper edge hangs. */
const [X, TOP] = [0, -450];

/**
 * The script looks up 锦旗条, 布, 锦旗 and 旗面 by these names. The strip's cloth starts with no height,
 * level with TOP, and is anchored at its lower edge: when the strip has sunk by 60, a cloth 60
 * high reaches back up to the pole. The open banner is anchored at its upper edge instead, half of
 * BANNER above its node's middle, which is TOP again, so it grows downwards.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_77, {
      place: d.ground,
      underCorner: e('snail'),
      picture: [
        flat(d.crown(), -620, 750, 250),
        flat(d.crown('#78bd52'), -400, 790, 200),
        trace('教练上树', d.treed, -190, 745, 260),
        flat(d.crown('#78bd52'), 30, 790, 190),
        trace('破墙而出', d.breach, 320, 700, 300),

        trace('顺走晾衣绳', d.laundry, -120, 400, 350),
        flat(d.car(), 570, 290, 140, { turn: -24 }),
        [-650, -560, -20, 70, 660].map((x) => usual(d.cone, x, 490, 70)),
        trace('斑马线起皱', d.rumpled, -590, 50, 220),
        trace('倒车入湖', d.diver, -230, 120, 280),
        flat(d.duck, -350, -30, 70),
        flat(d.car(), 85, 90, 126),
        flat(d.car(C.sky), 235, 90, 126),
        flat(d.car(), 385, 90, 126),
        trace('四轮朝天', d.turtle, 480, -240, 290),
        pic('摆设', d.car(C.butter, 3), 190, -280, 130, { look: 'paper', turn: -90 }),
        answer('轮胎先交卷', d.runaway, -110, -280, 210, { look: 'paper', ...alive({ turn: 3 }) }),
        [
          [-690, -190],
          [-640, -280],
          [-400, -390],
          [-410, -150],
          [-20, -160],
        ].map(([x, y]) => usual(d.cone, x!, y!, 76)),
        trace('路锥煎饼', d.pancake, -530, -310, 180),

        trace('侧方叠车', d.piggyback, -580, -680, 260),
        usual(d.examiner, -370, -660, 170),
        odd('狗都戴头盔', d.dog, -350, -865, 180),
        decoy(d.honoured, 225, -760, 220),
        usual(d.shelter, 525, -790, 370),
        usual(d.waiting[1], 420, -770, 160),
        usual(d.waiting[0], 640, -770, 160),
        [-190, 240, 340].map((x) => usual(d.tyreStack, x, -865, 90)),
        odd('方向盘拔了', d.souvenir, 535, -875, 200),

        flat(d.pole, X, TOP + 26, 300),
        pic('锦旗条', d.rolled, X, TOP - 22, 280, { look: 'paper' }, [
          pic('布', d.cloth, 0, 22, undefined, { size: [240, 0], anchor: [0.5, 0], look: 'bare' }),
        ]),
        node('锦旗', { at: [X, TOP - BANNER / 2], size: [260, BANNER], hidden: true }, [
          pic('旗面', d.banner, 0, BANNER / 2, 260, { anchor: [0.5, 1], look: 'bare' }),
          circle(260, BANNER),
        ]),
        decoy(d.giver, -195, -700, 220, alive({ turn: 2 })),
        answerStep('把锦旗往下拉，再点它', 0, -400),
      ],
    }),
  },
  pictures: { 'img/w锦旗': drawn(d.banner, 64) },
  sounds: ['锦旗'],
  cover: d.cover,
});

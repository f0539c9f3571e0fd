/*
 * Furnishes the clinic from wall to desk and hands the scene to Level_195. Names tie the two
 * together: the script looks up the four papers, and the 小票 slip inside poss机, by the names given
 * here, then opens the close view of a paper or reveals the slip. Eleven odd entries and one
 * answer make the twelve that the title promises. Scene places count from the middle with y
 * upwards, so the shelf floor drawn at 670 in the room is 900 - 670 = 230, the value of
 * HIGH_SHELF.
 */
import { books, clock, emoji as e, gourd, pillBottle } from '#art/kit/index.ts';
import { answer, bundle, pic } from '#art/prefab/index.ts';
import { pagesToRead } from '#script/view/kinds/FindPicture/parts/pages/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { DESK, HIGH_SHELF, LOW_SHELF } from './drawings.ts';
import { Level_195 } from './script.ts';

/**
 * The picture list runs from the wall through the doctor to the desk, then to what lies on it. The
 * wig follows the doctor as an entry of its own, and the slip starts hidden until the terminal is
 * found.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_195, {
      place: d.room,
      underCorner: e('microbe'),
      front: [pagesToRead(d.pages, 560, { look: 'bare' })],
      picture: [
        usual(d.praise, -455, 560, 180),
        odd('救我狗命', d.dogThanks, -262, 560, 180),
        usual(d.thanks, -70, 560, 180),
        odd('剪狗毛的', d.licence, 190, 590, 300),
        odd('鱼骨片', d.film, 545, 590, 280),
        usual(clock(), -195, 385, 120),

        usual(d.herb('灵芝', 'brown-mushroom'), -600, HIGH_SHELF, 180),
        odd('萝卜人参', d.ginseng, -400, HIGH_SHELF, 180),
        usual(d.herb('生姜', 'ginger-root'), -600, LOW_SHELF, 180),
        usual(d.herb('艾草', 'herb'), -400, LOW_SHELF, 180),
        usual(d.eyeChart, 360, 130, 130),
        odd('奶茶吊瓶', d.drip, 540, 110, 190),

        usual(d.doctor, 0, DESK - 10, 800),
        answer('祖传假发', d.wig, 80, 345, 420, { look: 'paper', turn: 24 }),
        odd('防舔圈', d.patient, 520, DESK, 400),
        usual(d.desk, 0, -900, 1500),
        decoy(d.dog, -560, DESK, 240, alive({ turn: 2 })),

        usual(books(170), -330, -390, 170),
        usual(gourd(), -210, -400, 80),
        usual(e('abacus'), -610, -520, 200),
        usual(d.teaSet, -330, -530, 250),
        odd('钱包把脉', d.wallet, 40, -490, 340),
        usual(d.penCup, 260, -440, 80),
        usual(pillBottle('内服'), 460, -450, 90),
        usual(pillBottle('外用'), 545, -470, 80),
        decoy(pillBottle('神药'), 365, -470, 100),
        usual(e('potted-plant'), 645, -490, 190),
        usual(d.instruments, 130, -645, 300),
        odd('食谱', d.cookbook, -560, -850, 260),
        odd('诊断书', d.diagnosis, -230, -850, 270),
        odd('诊疗卡', d.card, 150, -850, 290),
        odd('poss机', d.terminal, 500, -860, 200, {}, [
          pic('金额', d.amount, 0, 73, 140, { look: 'bare' }),
          pic('小票', d.slip, 0, 190, 130, { hidden: true, look: 'paper' }),
        ]),
        usual(e('bellhop-bell'), 665, -780, 100),
        tapArea(0, 90, 380, 300), // the doctor's smirk
      ],
    }),
  },
  cover: d.cover,
});

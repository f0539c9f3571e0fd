/*
 * Places the wedding procession in the wood and bundles it with a card picture and the cover. Ten
 * parts are odd, and several have a decoy or an ordinary likeness nearby, such as the bearer, the
 * piper and the red lantern. One of the ten, 礼金纸钱, starts hidden: Level_190 reveals it when the
 * envelope 红包 is swiped up. The script finds the envelope, its opened look 拆开 and the money by
 * these names.
 */
import { bush, emoji as e, grave, jar, lanterns, rocks } from '#art/kit/index.ts';
import { bundle, drawn, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_190 } from './script.ts';

/**
 * Shared by the ordinary piper and the footless matchmaker, so movement alone does not tell which
 * of them is odd.
 */
const sways = alive({ turn: 3, seconds: 2 });

/**
 * The envelope holds both looks, with 拆开 hidden until the script shows it in place of 封着. The
 * money lies almost on the same spot, at 200, -630 against 200, -670, so it seems to come out of
 * the envelope. The answer carries an extra step for the swipe, because nine of the ten can be
 * found without it but the money cannot. The entry under pictures uses the name of the bone stalk,
 * so renaming that part means renaming it there too.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_190, {
      place: d.wood,
      underCorner: e('lady-beetle'),
      picture: [
        usual(d.farWalker, 150, 470, 80),
        usual(d.farWalker, 90, 430, 100),
        usual(d.farWalker, 210, 410, 110),
        odd('白骨竹', d.boneStalk, -425, 400, 180),
        decoy(d.perchedOwl, 540, 550, 140),
        usual(lanterns(7), 75, 650, 810),
        usual(d.quilts, -90, 350, 100),
        usual(d.dowry, 20, 350, 130),
        usual(d.dowry, 130, 310, 140),
        odd('棺材嫁妆', d.coffinDowry, 350, 290, 290),
        usual(rocks('#7f9c8a'), -200, 380, 170),
        odd('喜宴路牌', grave('喜宴'), 590, 60, 220),

        usual(d.placard('迎\n亲'), -340, 40, 90),
        usual(d.placard('大\n吉'), 385, -60, 90),
        usual(d.chair, 0, -80, 560),
        decoy(d.bearer, 250, -70, 220),
        odd('纸扎轿夫', d.paperBearer, -240, -70, 160),
        odd('骷髅吹手', d.bonePiper, -490, 10, 230),
        decoy(d.piper, -590, -320, 240, sways),
        usual(d.shoots, -640, 130, 130),
        usual(d.shoots, -430, -170, 130),
        usual(bush('#2f5c46'), -610, -430, 220),
        usual(rocks('#7f9c8a'), 620, -520, 190),
        usual(d.shoots, 500, -520, 110),

        odd('公鸡新郎', d.groom, -260, -520, 340),
        odd('媒婆没脚', d.matchmaker, 60, -500, 240, sways),
        usual(d.lanternBoy, 560, -420, 290),
        odd('白事灯笼', d.mourningLantern, 440, -190, 160),
        decoy(d.gongMan, 290, -500, 220),

        usual(d.lanternBoy, -470, -880, 300),
        decoy(d.redLantern, -600, -640, 160),
        decoy(d.guest, -180, -890, 250),
        usual(d.giftTable, 230, -890, 500),
        usual(e('candle'), 20, -730, 90),
        usual(e('tangerine'), 90, -730, 60),
        usual(jar('喜'), 330, -728, 90),
        usual(d.quilts, 425, -728, 100),
        usual(d.dowry, -340, -880, 120),
        odd('贺喜花圈', d.wreath, 600, -850, 210),
        odd('礼金纸钱', d.spiritMoney, 200, -630, 200, { hidden: true }),
        node('红包', { at: [200, -670], size: [180, 190] }, [
          pic('封着', d.shutEnvelope, 0, 0, 130, { look: 'paper' }),
          pic('拆开', d.openEnvelope, 0, -20, 130, { look: 'paper', hidden: true }),
        ]),
        tapArea(0, 130, 240, 300), // the veiled bride
        tapArea(150, 500, 220, 200), // the shapes in the fog

        answerStep('向上划开红包', 200, -800),
      ],
    }),
  },
  pictures: { 'img/w白骨竹': drawn(d.boneAtNight, 85) },
  cover: d.cover,
});

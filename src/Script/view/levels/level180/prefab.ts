/*
 * Lays out the siege as a picture with twelve odd things, and the bullet in front of it. The chain
 * of events sits in nodes that start hidden: finding the basket of rockets brings out a loose
 * rocket, dropping that on the bottle lights up the sky, and the sniper who then shows up can be
 * found too. The script looks the nodes and their children up by name.
 */
import { C, cracks, drum, emoji as e, jar, lanterns, rocks, torch } from '#art/kit/index.ts';
import { bundle, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { FAR, NEAR, WALL } from './drawings.ts';
import { Level_180 } from './script.ts';

/**
 * For effects that the script switches on at their moment: the figure in the sky, the cork, the
 * crack, the flame and the burst.
 */
const later = { hidden: true, look: 'bare' } as const;

/**
 * The loose rocket and its body are hidden separately: the find switches on the node, so that it
 * can be grasped, and a press shows the body. The cork starts at a scale of 0.05, and the script
 * lets it grow to 1 as it flies at the player.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_180, {
      place: d.field,
      underCorner: e('dove'),
      front: [
        node('子弹', { hidden: true }, [
          pic('弹头', d.cork, 0, 0, 160, { ...later, scale: 0.05 }),
          pic('裂纹', cracks(C.white), 0, 0, 300, later),
        ]),
      ],
      picture: [
        pic('人影', d.apparition, -250, 660, 280, later),
        usual(e('crescent-moon'), 620, 730, 120),
        decoy(e('eagle'), -430, 640, 130, alive({ rise: 10, seconds: 1.8 })),
        odd('气球伞兵', d.balloonist, -480, 150, 230, alive({ rise: 12, turn: 2, seconds: 2 })),
        odd('狙击手', d.sniper, 470, 478, 320, { hidden: true }),

        usual(lanterns(4), 480, 230, 420),
        usual(d.banner('守', C.jade), 200, WALL + 70, 170),
        odd('滋水枪', d.squirter, -130, WALL + 10, 293),
        usual(d.bowman, 150, WALL + 10, 230),
        odd('糖葫芦箭', d.sweetBowman, 390, WALL + 10, 230),
        usual(d.sentry, 610, WALL + 10, 230),
        usual(d.battlements, 280, WALL - 20, 940),

        usual(d.climber, -165, -400, 200),
        odd('外卖先登', d.courier, 150, -320, 220),
        odd('可视门铃', d.caller, 610, FAR - 20, 230),
        usual(torch(), 325, -330, 44),
        usual(torch(), 670, -190, 44),
        usual(d.banner('攻', C.wine), -640, -300, 150),
        odd('饺子炮', d.catapult, -500, FAR - 10, 350),
        usual(rocks(), -10, FAR - 20, 190),
        usual(d.spearRack, 360, FAR - 60, 140),
        usual(drum(), 220, FAR - 70, 140),
        usual(jar('水'), 470, FAR - 70, 80),

        odd('木马骑兵', d.rider, -570, NEAR, 300),
        usual(d.spearman, -340, NEAR + 110, 220),
        odd('平底锅盾', d.panman, -190, NEAR, 220),
        odd('仙女棒', d.sparkler, 30, NEAR + 20, 220),
        usual(d.shieldman, 205, NEAR - 10, 210),
        odd('加特林', d.gunner, 420, NEAR, 260),
        odd('窜天猴', d.rocketBasket, 640, NEAR + 10, 180),

        decoy(d.launchSign, 10, 238, 170), // no ring lies over it
        pic('窜天猴发射点', d.bottle, -10, 420, 180, { look: 'paper' }),
        node('窜天猴动', { at: [640, NEAR + 130], size: [180, 240], hidden: true }, [
          pic('箭', d.rocket, 0, 40, 100, { hidden: true }, [
            pic('火', e('fire'), 0, -76, 80, { ...later, turn: 180 }),
          ]),
          pic('烟花', d.firework, 0, 0, 340, later),
        ]),

        answerStep('点窜天猴，再拖到瓶子上', -240, 615),
        answerStep('烟花放完才现身', 380, 790),
      ],
    }),
  },
  sounds: ['穿云箭', '火铳', '窜天猴', '烟花爆', '羊笑', '点击狙击手', '子弹飞行', '破碎'],
  cover: d.cover,
});

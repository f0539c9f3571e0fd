/*
 * Places the village scene: ordinary things, ten finds among them, two decoys, the steps of the
 * answer and a web page in front. Nine finds are pictures of their own, while the digging place is
 * a bare spot with a hole and a farmer laid over it. Level_270 looks up the hole, the farmer, the
 * oil and the page by the names given here, so these have to match its script.
 */
import { actor, bundle, drawn, pic, spot } from '#art/prefab/index.ts';
import { answerStep, cutPaper, growingPages } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, looks, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_270 } from './script.ts';

/**
 * The hole's looks are keyed 0 to 3 because the script shows the one whose key is the number of
 * blows done. The oil is a hidden child of the farmer until the third blow ends.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_270, {
      place: d.terraces,
      picture: [
        usual(d.sheep, -630, 460, 150),
        usual(d.sheep, -470, 500, 130),
        usual(d.sheep, -320, 440, 150),
        odd('无人机放羊', d.drone, -190, 610, 270, alive({ turn: 4 })),
        usual(d.sunflower, 300, 480, 150),
        odd('光伏葵花', d.solar, 470, 470, 180),
        decoy(d.sunflower, 640, 480, 150, alive({ turn: 2 })),

        usual(d.planter, -600, 90, 200),
        odd('机器人插秧', d.robot, -340, 90, 220),
        odd('梯田扶梯', d.escalator, 0, -30, 270),
        odd('水牛充电', d.buffalo, 470, 90, 400),

        usual(d.cabbages, -480, -140, 420),
        usual(d.cabbages, 40, -340, 260),
        odd('跑车耕地', d.racer, -350, -350, 480),
        spot('挖石油', 450, -160, 460, 360),
        looks('坑', { 0: d.hole(0), 1: d.hole(1), 2: d.hole(2), 3: d.hole(3) }, 560, -300, 260),
        actor('挖石油人物', cutPaper(d.digger), 350, -150, 370, { clips: ['Move', 'Rich'], plays: 'Idle' }, [
          pic('石油', d.gusher, 210, 40, 230, { look: 'paper', hidden: true }),
        ]),

        odd('网店', d.shop, -520, -830, 390),
        decoy(d.visitor, -170, -860, 260, alive({ turn: 1, seconds: 0.3 })),
        usual(d.hen, 60, -600, 140),
        odd('公鸡打卡', d.clockingIn, 170, -850, 270),
        usual(d.pig, 370, -610, 170),
        odd('猪敷面膜', d.pampered, 580, -810, 240),

        answerStep('慢慢挖三下，再点', 380, -390),
        answerStep('点开网页再关上', -420, -400),
      ],
      // The page is shown at 0.4 of its size.
      front: [{ ...growingPages('新农村网页', { 网页: d.page }, 1550), density: 0.7 }],
    }),
  },
  pictures: { 'img/w挖石油': drawn(d.strike, 100) },
  cover: d.cover,
});

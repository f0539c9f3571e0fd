import { C, tag } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.nursery,
      picture: [
        usual(d.dozing, -610, 500, 190, { turn: -10 }),
        usual(d.cub, -610, 705, 160, { turn: -8 }),
        usual(d.eating, -240, 500, 200),
        odd('企鹅', d.penguin, -425, 500, 185),
        decoy(d.cub, 10, 500, 200, alive({ turn: 4, seconds: 1.4 })),
        decoy(d.turnedAway, 215, 550, 195),
        usual(d.withApple, 610, 550, 200, { turn: 6 }),
        odd('浣熊', d.raccoon, 410, 550, 200),

        usual(d.eating, -430, 160, 205, { flip: true }),
        usual(d.withMilk, -30, 160, 200, { turn: -12 }),
        usual(d.sitting, 136, 160, 180, { turn: 8 }),
        usual(d.dozing, 506, 160, 190, { turn: 12 }),
        usual(d.cub, 640, 160, 170, { flip: true }),
        odd('奶牛', d.cow, -610, 160, 195),
        odd('饭团', d.riceBall, -230, 160, 185),
        odd('小狗', d.dog, 320, 160, 195, alive({ turn: 2 })),

        usual(tag('今日全员在岗', C.green), -390, 30, 380),
        decoy(d.turnedAway, 0, -130, 180, { turn: 6 }),
        decoy(d.dozing, 300, -70, 170, { turn: 180 }),
        usual(d.sitting, -620, -270, 190),
        usual(d.withApple, -240, -270, 195, { turn: -6 }),
        usual(d.basket, 330, -270, 180),
        usual(d.eating, 160, -320, 200),
        odd('斑马', d.zebra, -430, -290, 200),
        odd('北极熊', d.polarBear, 550, -270, 215),

        decoy(d.turnedAway, -420, -560, 210),
        usual(d.cub, -70, -340, 200),
        usual(d.withMilk, 10, -590, 215, { turn: 10 }),
        usual(d.eating, 430, -570, 215, { flip: true }),
        usual(d.cub, 610, -420, 210),
        odd('程序员', d.coder, -610, -580, 200),
        odd('小猪', d.pig, -205, -590, 210),
        odd('汤圆', d.dumpling, 225, -560, 185),
        odd('足球', d.football, 620, -630, 180),

        usual(d.basket, -620, -840, 200),
        usual(d.dozing, -430, -860, 230, { turn: -14 }),
        usual(d.cub, -260, -870, 220),
        decoy(d.eating, -60, -865, 225, alive({ turn: 2 })),
        usual(d.withApple, 400, -865, 230),
        usual(d.cub, 595, -860, 240),
        odd('饲养员', d.keeper, 175, -865, 230),
      ],
    }),
  },
  cover: d.cover,
});

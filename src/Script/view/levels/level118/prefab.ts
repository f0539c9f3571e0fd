import { C, emoji as e, flip, tree } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_118 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_118, 118, {
      place: d.desk,
      picture: [
        usual(tree('#a5cc7c'), -620, 690, 140),
        usual(tree('#a5cc7c'), 120, 720, 120),
        usual(tree('#a5cc7c'), 620, 700, 130),
        usual(d.drone, 330, 770, 160),
        odd('广播体操', d.drill, -450, 420, 470, alive({ turn: 1.5 })),
        decoy(d.scroller, -80, 430, 170, alive({ turn: 1.5 })),
        usual(e('soccer-ball'), 60, 430, 60),
        odd('橡皮筋', d.elastic(C.yellow), 260, 420, 210),
        odd('橡皮筋', flip(d.elastic(C.mint)), 470, 420, 210),
        decoy(d.skipper, 365, 500, 160, { turn: 6 }),
        usual(e('potted-plant'), 650, 360, 130),

        usual(d.tablet, -520, 60, 340, { turn: -4 }),
        usual(e('bubble-tea'), -250, 160, 140),
        usual(d.earbuds, -140, 80, 100),
        odd('三八线', d.border, 10, -110, 180),
        odd('铁皮文具盒', d.pencilTin, 290, 80, 320),
        usual(e('straight-ruler'), 560, 170, 140),
        usual(e('pen'), 660, 90, 110),
        usual(d.workbook('少儿\n编程', C.mint), -610, -340, 200, { turn: 6 }),
        odd('东南西北', d.fortune, -380, -170, 190),
        usual(e('mobile-phone'), -190, -130, 170, { turn: 12 }),
        usual(e('crayon'), -380, -340, 110),
        usual(e('watch'), -200, -350, 130),
        usual(e('scissors'), -20, -340, 140),
        usual(d.workbook('周末\n补习', C.blush), 240, -290, 220, { turn: -7 }),
        usual(e('green-apple'), 450, -80, 130),
        odd('电子宠物', d.pet, 620, -150, 180),
        usual(e('triangular-ruler'), 640, -360, 120),
        odd('铁皮青蛙', d.frog, 465, -370, 190),

        usual(d.powerBank, -540, -640, 110, { turn: -10 }),
        odd('铅笔卷磁带', d.cassette, -350, -660, 230),
        usual(e('video-game'), -500, -810, 160),
        usual(e('candy'), -320, -790, 90),
        usual(e('headphone'), -130, -630, 160),
        odd('玻璃弹珠', d.marbles, -120, -800, 190),
        usual(d.workbook('口算\n天天练', C.sky), 90, -760, 190, { turn: 5 }),
        usual(e('credit-card'), 260, -630, 120, { turn: 20 }),
        usual(e('key'), 270, -790, 100),
        odd('方块游戏机', d.brickGame, 420, -770, 180),
        usual(e('battery'), 555, -620, 100),
        usual(e('cookie'), 555, -780, 90),
      ],
    }),
  },
  lines: {
    广播体操: [
      'speaker',
      '广播体操，现在开始！第一节，伸懒腰运动。一二三四，五六七八。二二三四，最后一排的同学，不要偷懒！',
    ],
  },
  cover: d.cover,
});

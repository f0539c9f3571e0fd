/*
 * Lays out level 118, from the yard at the top down over the desk. Ten things count as odd, among
 * modern belongings and decoys, and the two girls with the elastic count as one of them. Names tie
 * this layout to the script: it treats the girls' shared name as twins, and it uses the drill's
 * name both to find the part and to play the spoken line below.
 */
import { C, emoji as e, flip, tree } from '#art/kit/index.ts';
import { type Art, bundle, circle, pic } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_118 } from './script.ts';

/** Both girls have the same ring, around the two of them. */
const girl = (art: Art, x: number) => pic('橡皮筋', art, x, 540, 210, { look: 'paper' }, [circle(420, 240, 365 - x)]);

/**
 * The girls stand at 260 and 470, so their ring offsets are 105 and -105, and both rings centre on
 * 365. Their pictures are 210 wide and also meet at 365, where the two halves of the elastic join;
 * moving one girl alone would split it. The drill needs its movement from the start, since the
 * script looks up a Wobble on it during set-up and makes it livelier once found.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_118, {
      place: d.desk,
      picture: [
        usual(tree('#a5cc7c'), -620, 690, 140),
        usual(tree('#a5cc7c'), 120, 720, 120),
        usual(tree('#a5cc7c'), 620, 700, 130),
        usual(d.drone, 330, 770, 160),
        odd('广播体操', d.drill, -450, 420, 470, alive({ turn: 1.5 })),
        decoy(d.scroller, -80, 430, 170, alive({ turn: 1.5 })),
        usual(e('soccer-ball'), 60, 430, 60),
        girl(d.elastic(C.yellow), 260),
        girl(flip(d.elastic(C.mint)), 470),
        decoy(d.skipper, 365, 500, 160, { turn: 6 }),
        usual(e('potted-plant'), 650, 360, 130),

        usual(d.copybook, -370, -350, 440, { turn: 5 }),
        usual(d.workbook('少儿\n编程', C.mint), -610, -250, 200, { turn: 6 }),
        usual(d.tablet, -520, 30, 340, { turn: -4 }),
        usual(e('bubble-tea'), -290, 140, 140),
        usual(e('mobile-phone'), -200, 10, 170, { turn: 12 }),
        usual(d.earbuds, -170, 130, 100),
        usual(e('crayon'), -260, -300, 110),
        usual(e('scissors'), -130, -350, 140, { turn: 30 }),
        odd('东南西北', d.fortune, -380, -150, 190),
        odd('三八线', d.border, 10, -110, 180),
        usual(d.copybook, 520, 10, 370, { turn: -8 }),
        usual(e('straight-ruler'), 560, 100, 150),
        usual(e('pen'), 640, 60, 110),
        odd('铁皮文具盒', d.pencilTin, 290, 80, 320),
        usual(d.workbook('英语\n听力', C.butter), 190, -345, 220, { turn: 14 }),
        usual(d.workbook('周末\n补习', C.blush), 250, -270, 220, { turn: -7 }),
        usual(e('triangular-ruler'), 130, -350, 120),
        usual(e('green-apple'), 400, -110, 130),
        odd('电子宠物', d.pet, 620, -190, 180),
        odd('铁皮青蛙', d.frog, 465, -370, 190),

        usual(d.copybook, -400, -790, 400, { turn: -6 }),
        usual(d.powerBank, -540, -640, 110, { turn: -10 }),
        odd('铅笔卷磁带', d.cassette, -350, -660, 230),
        decoy(e('video-game'), -480, -810, 160),
        usual(d.workbook('奥数\n题库', C.mint), 190, -720, 190, { turn: -14 }),
        usual(d.workbook('口算\n天天练', C.sky), 80, -780, 190, { turn: 5 }),
        usual(e('headphone'), -70, -640, 170, { turn: -20 }),
        odd('玻璃弹珠', d.marbles, -120, -800, 190),
        usual(e('credit-card'), 240, -790, 120, { turn: 20 }),
        odd('方块游戏机', d.brickGame, 420, -770, 180),
        usual(e('battery'), 540, -700, 90),
        usual(e('battery'), 570, -760, 90, { turn: 24 }),
      ],
    }),
  },
  lines: {
    广播体操: [
      'speaker',
      '广播体操，现在开始！第一节，伸懒腰运动。一二三四，五六七八。二二三四，最后一排的同学，不要偷懒！再来一次，精神一点！',
    ],
  },
  cover: d.cover,
});

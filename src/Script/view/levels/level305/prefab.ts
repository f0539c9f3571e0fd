/*
 * Places the drawings of a farm scene for a find-the-picture level and marks what each one is.
 * Entries made with odd carry a name and are the twelve rabbits to find, while usual and decoy
 * entries have none. The three numbers after a drawing are its x, its y and its size, with y
 * growing upwards: the clouds sit above 500, the dens and the vault near -850. The finished list
 * goes to findLevel together with the Level_305 script.
 */
import { bush, C, cloud, emoji as e, fence, hut, pine, tree, well } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_305 } from './script.ts';

/**
 * One drift is shared by a plain cloud and by the cloud that counts as an answer, so movement
 * alone does not give the answer away. Keep both on the same value.
 */
const drifts = alive({ turn: 0, rise: 8, seconds: 4 });

/**
 * The names given to odd are also what the walk taps, so renaming, adding or dropping one has to
 * be repeated there, and a changed count in the title text as well.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_305, {
      place: d.farm,
      picture: [
        decoy(cloud(), -530, 720, 320, drifts),
        odd('兔飞猛进', d.leapingCloud, -170, 600, 290, drifts),
        decoy(cloud(), 170, 730, 260),
        usual(cloud(), 600, 530, 230),
        odd('玉兔', d.moon, 500, 640, 210),

        usual(pine(), 180, 380, 70),
        usual(pine(), 250, 370, 90),
        usual(tree(C.leaf, C.red), 590, 220, 230),
        usual(bush(), 400, 270, 170),
        usual(hut(), -540, 250, 340),
        usual(fence(C.oak), -240, 270, 260),
        usual(well(), -180, 170, 130),
        decoy(e('rooster'), -660, 150, 100, alive({ turn: 5, seconds: 1.3 })),
        decoy(e('ewe'), 420, 190, 100),
        decoy(e('goat'), -30, 20, 120),
        usual(d.finish, 60, 270, 110),
        odd('龟兔赛跑', d.race, 160, 100, 220, alive({ turn: 0, rise: 3, seconds: 2 })),

        odd('扬眉兔气', d.scarecrow, -400, 10, 230),
        usual(d.cabbage, -660, -110, 150),
        usual(d.cabbage, -510, -110, 150),
        usual(d.cabbage, -330, -110, 150),
        usual(d.cabbage, -670, -270, 170),
        odd('兔生兔长', d.cabbageRabbit, -495, -270, 180),
        usual(d.cabbage, -320, -270, 170),

        usual(d.pigs, 605, -90, 240),
        odd('兔槽', d.critic, 400, -90, 180),
        usual(d.board('等兔第三天'), 165, -90, 226),
        usual(d.farmer, -150, -310, 260),
        odd('守株待兔', d.stump, 30, -316, 190),
        usual(d.lunch, 400, -305, 400),
        usual(e('bread'), 420, -260, 110),
        usual(e('teapot'), 525, -285, 100),
        odd('兔司', d.toast, 289, -316, 180),
        usual(e('sunflower'), 670, -310, 130),

        usual(d.carrot, -700, -470, 70),
        usual(d.carrot, -620, -490, 76),
        usual(d.potato, -500, -520, 160),
        odd('兔豆', d.potatoRabbit, -340, -540, 180),
        usual(d.potato, -190, -500, 140),
        usual(d.neighbour, 90, -600, 250),
        odd('不吃窝边草', d.takeaway, 500, -610, 310),
        decoy(e('worm'), -620, -690, 80, alive({ turn: 8, seconds: 1.5 })),
        usual(e('amphora'), -600, -850, 130, { turn: 50 }),
        odd('狡兔三窟', d.threeDens, -200, -850, 420),
        odd('兔豪', d.vault, 420, -856, 330),
      ],
    }),
  },
  cover: d.cover,
});

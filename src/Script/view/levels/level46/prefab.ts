/*
 * Builds a picture hunt in a kitchen: findLevel gets the station as its setting and one flat list
 * of things, each made by usual or odd with a drawing, a place and a size. Entries made by odd
 * carry a name as well, and that name is what the walk taps and what Level_46 lists in its twins.
 * Renaming one here therefore means renaming it there too.
 */
import { C, cleaver, emoji as e, ladle } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { alive, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_46 } from './script.ts';

/**
 * Eleven entries are odd but they carry ten different names, because 太太乐 stands for both powder at
 * -600, 400 and coveredPowder at 600, -800. That agrees with the ten that the level title asks
 * for, so adding an odd thing under a new name also changes the number in the title.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_46, {
      place: d.station,
      picture: [
        usual(ladle(), -680, 690, 60),
        usual(cleaver(), -600, 700, 70, { turn: 180 }),
        usual(ladle(), -540, 715, 50),
        usual(d.cloth, 620, 725, 140, { turn: 90 }),
        usual(d.pan(e('garlic')), -400, 520, 150),
        usual(d.pan(e('ginger-root')), -235, 520, 150),
        usual(d.pan(e('lemon')), 170, 520, 150),
        usual(d.pan(e('peanuts')), 335, 520, 150),
        usual(d.pan(e('bell-pepper')), 660, -590, 130),
        odd('太太乐', d.powder, -600, 400, 180),
        usual(d.spice(C.red), -340, 390, 130),
        usual(d.spice(C.paper), -200, 390, 130),
        odd('祖传秘方', d.tubes, -30, 385, 216),
        usual(d.spice(C.walnut), 135, 390, 120),
        usual(d.spice(C.amber), 260, 390, 120),
        odd('隔壁的外卖', d.takeaway, 560, 340, 240),

        usual(e('leafy-green'), -630, 170, 160),
        usual(e('leafy-green'), -490, 190, 140),
        usual(e('leafy-green'), -640, 40, 150),
        odd('充气青菜', d.inflatable, -490, 30, 250),
        odd('锅气喷雾', d.spray, 440, 20, 234),
        usual(d.served(e('dumpling')), 640, 130, 170),
        usual(e('chopsticks'), 680, 130, 110),
        usual(d.pan(e('hot-pepper')), 650, 0, 150),

        odd('胶水牛排', d.glued, -555, -260, 280),
        usual(cleaver(), -620, -430, 80, { turn: 60 }),
        usual(d.rings, -480, -410, 130),
        odd('预制大厨', d.pouch, 160, -270, 280),
        odd('红烧油漆', d.painted, 570, -280, 280),
        usual(d.served(e('fried-shrimp')), 620, -480, 180),
        usual(d.pan(e('onion')), 450, -410, 140),

        usual(d.eggs, -620, -620, 170),
        odd('乒乓土鸡蛋', d.balls, -460, -790, 200),
        usual(d.pan(e('brown-mushroom')), -650, -770, 150),
        usual(d.pan(e('carrot')), -440, -575, 160),
        usual(d.pan(e('tomato')), 215, -790, 130),
        odd('炒菜录音', d.sizzle, 20, -740, 250, alive({ turn: 2, seconds: 0.5 })),
        usual(d.cloth, 490, -600, 130),
        odd('太太乐', d.coveredPowder, 600, -800, 200),
      ],
    }),
  },
  cover: d.cover,
});

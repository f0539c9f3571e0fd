import { C, cleaver, emoji as e, ladle } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { alive, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_46 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_46, 46, {
      place: d.station,
      picture: [
        usual(ladle(), -620, 690, 60),
        usual(d.cloth, 620, 720, 140, { turn: 90 }),
        usual(e('garlic'), -450, 500, 100),
        usual(e('lemon'), 390, 540, 90),
        usual(e('spoon'), -300, 290, 100),
        usual(e('bell-pepper'), 680, -570, 80),
        odd('太太乐', d.powder, -600, 400, 180),
        usual(d.spice(C.red), -340, 390, 130),
        usual(d.spice(C.paper), -200, 390, 130),
        odd('祖传秘方', d.tubes, -30, 385, 190),
        usual(d.spice(C.walnut), 135, 390, 120),
        usual(e('salt'), 270, 430, 130),
        odd('隔壁的外卖', d.takeaway, 560, 340, 240),
        usual(e('chopsticks'), 380, 300, 110),

        usual(e('leafy-green'), -650, 200, 150),
        odd('充气青菜', d.inflatable, -490, 30, 250),
        usual(e('ginger-root'), -440, 280, 90),
        usual(e('tomato'), -670, 50, 90),
        odd('锅气喷雾', d.spray, 440, 20, 220),
        usual(d.served(e('dumpling')), 640, 130, 170),
        usual(e('hot-pepper'), 650, 10, 90),

        odd('胶水牛排', d.glued, -555, -260, 280),
        usual(cleaver(), -620, -430, 80, { turn: 60 }),
        usual(d.rings, -480, -410, 130),
        odd('预制大厨', d.pouch, 160, -270, 280),
        odd('红烧油漆', d.painted, 570, -280, 280),
        usual(d.served(e('fried-shrimp')), 620, -480, 180),
        usual(e('onion'), 450, -440, 90),

        usual(d.eggs, -620, -620, 170),
        odd('乒乓土鸡蛋', d.balls, -460, -790, 200),
        usual(e('brown-mushroom'), -660, -760, 90),
        usual(e('carrot'), -420, -570, 110),
        odd('炒菜录音', d.sizzle, 40, -740, 250, alive({ turn: 2, seconds: 0.5 })),
        usual(d.cloth, 490, -600, 130),
        odd('太太乐', d.coveredPowder, 600, -800, 200),
      ],
    }),
  },
  cover: d.cover,
});

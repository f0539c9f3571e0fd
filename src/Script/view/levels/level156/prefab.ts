import { jar } from '#art/kit/index.ts';
import { answer, bundle, pic } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, step, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { FAR, NEAR, OWN, SCREENS } from './drawings.ts';
import { Level_156 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_156, 156, {
      place: d.hall,
      picture: [
        odd('项庄舞剑', d.swordDance, -540, SCREENS, 350),
        usual(d.servant, -180, SCREENS, 350),
        odd('刀斧手', d.axeMaid, 180, SCREENS, 350),
        odd('暗箭难防', d.archer, 540, SCREENS, 350),

        odd('摔杯为号', d.signaller, -420, FAR, 360),
        odd('笑里藏刀', d.smiler, 420, FAR, 360),
        decoy(d.host, 0, FAR + 70, 320),
        usual(d.lamp, -670, FAR + 40, 90),
        usual(d.lamp, 670, FAR + 40, 90),
        usual(d.toaster, -500, NEAR, 420),
        answer('青龙匕首', d.dagger, -365, NEAR + 235, 190, { hidden: true, look: 'paper' }),
        pic('袖子', d.sleeve, -380, NEAR + 130, 190, { look: 'paper', ...alive({ turn: 1 }) }),
        usual(d.eater, 500, NEAR + 70, 420),
        odd('桌下伏兵', d.ambush, 500, NEAR - 10, 430),
        decoy(d.cauldron, 0, -300, 220),
        usual(jar(), -190, NEAR - 60, 120),
        usual(jar(), 200, NEAR - 60, 120),

        odd('鱼肠剑', d.fishSword, -500, OWN + 10, 340),
        usual(d.fruit, -190, OWN + 90, 240),
        odd('断肠酒', d.poison, 50, OWN, 190),
        usual(d.cup, 220, OWN + 110, 90),
        odd('炸弹包', d.bombBuns, 480, OWN + 10, 320),
        usual(d.chopsticks, 670, OWN - 40, 50),
        usual(d.hand, -220, -900, 170),
        usual(d.hand, 240, -900, 170),

        step('把长袖子划开', -380, -470),
      ],
    }),
  },
  cover: d.cover,
});

/*
 * Places the decorations, people and food over the house picture and marks each as `odd`, `usual`
 * or `decoy`. Positions count from the middle of the 1500 by 1800 house with y growing upwards,
 * while the drawing counts down from its top: the door's upper edge, drawn at 1130, is at -230
 * here. The names given to `odd` are the ones the walk taps.
 */
import { drum, emoji as e, feast, jar, well } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_106 } from './script.ts';

/**
 * Shared by two odd pieces and by one decoy lantern, so swinging alone does not give an answer
 * away.
 */
const sways = alive({ turn: 3, seconds: 1.6 });

/**
 * Eleven odd pieces carry ten names, the number in the title, because both couplets are called 春联.
 * The level class lists that name in `twins`, so a rename has to be made there and in the walk
 * too.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_106, {
      place: d.house,
      picture: [
        usual(d.lantern, -640, 520, 170),
        usual(d.knot, -520, 450, 130),
        odd('腊袜子', d.socks, -300, 430, 230),
        usual(d.strung('新春大吉'), 0, 480, 260),
        usual(d.onlooker('girl'), 0, 322, 140),
        usual(d.lantern, 230, 440, 140),
        odd('辣椒鞭炮', d.chillies, 370, 390, 180),
        odd('番茄灯笼', d.tomato, 620, 510, 180, sways),
        decoy(d.diamond('福'), -600, 310, 130),
        decoy(d.diamond('福'), -150, 230, 130),
        decoy(d.diamond('福'), 160, 230, 130),
        decoy(d.diamond('福'), 600, 310, 130),

        odd('耳机结', d.earphones, -630, 90, 180),
        usual(d.crackers, -500, 50, 140),
        odd('晾外孙', d.grandson, -300, -24, 230, sways),
        usual(d.sausages, 0, 14, 230),
        odd('中秋横幅', d.strung('中秋快乐'), 300, 106, 270),
        usual(d.onlooker('aunt'), 300, -44, 140),
        usual(d.fish, 545, 90, 180),
        usual(d.knot, 680, 140, 104),
        decoy(d.diamond('福'), -590, -120, 180),
        odd('胖到了', d.diamond('胖'), 590, -120, 180),

        usual(d.godOfWealth, -620, -440, 170),
        usual(d.lantern, -450, -350, 150),
        odd('春联', d.wrongCouplet('一帆风顺'), -275, -550, 150),
        usual(d.doorGod, -94, -530, 176),
        odd('倒立门神', d.doorGodOnHisHead, 94, -530, 176),
        odd('春联', d.wrongCouplet('万事如意'), 275, -550, 150),
        decoy(d.lantern, 440, -350, 150, sways),
        odd('圣诞财神', d.santa, 620, -440, 180),

        usual(jar('酒'), -670, -640, 120),
        usual(jar('米'), 670, -640, 120),
        usual(jar('醋'), -590, -660, 90),
        usual(e('rooster'), 470, -640, 100),
        usual(well(), 590, -870, 230),
        usual(drum(), -640, -850, 170),
        decoy(d.grandpa, -450, -870, 230),
        usual(e('bucket'), 480, -875, 80),
        usual(d.diner('man'), -220, -790, 180),
        usual(d.diner('boy'), -50, -760, 170),
        usual(d.diner('woman'), 130, -780, 180),
        usual(feast('pot-of-food', 'dumpling', 'fish', 'shrimp', 'poultry-leg', 'tangerine'), -50, -920, 430),
        decoy(d.granny, 330, -880, 230),
      ],
    }),
  },
  cover: d.cover,
});

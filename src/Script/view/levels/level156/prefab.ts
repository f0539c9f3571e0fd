/*
 * Lays out the feast as a picture to search, with ten threats among harmless guests, food and
 * lamps. `odd` marks nine of them; the tenth, the dagger, is an `answer` that starts hidden and is
 * shown by the script once the sleeve is swiped. The list goes roughly from the screens at the
 * back to one's own table, with heights taken from the constants of the drawings.
 */
import { emoji as e, jar } from '#art/kit/index.ts';
import { answer, bundle, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { FAR, NEAR, OWN, SCREENS } from './drawings.ts';
import { Level_156 } from './script.ts';

/**
 * The script looks up the sleeve and the dagger by name, so neither can be renamed here alone.
 * They lie almost on the same spot, at x -370 and -365, so the dagger appears where the sleeve
 * was. The candles stand at 205 and then 229 from the middle, moving outwards as the carpet widens
 * towards the viewer.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_156, {
      place: d.hall,
      picture: [
        odd('项庄舞剑', d.swordDance, -540, SCREENS, 350),
        decoy(d.servant, -180, SCREENS, 350),
        odd('刀斧手', d.axeMaid, 180, SCREENS, 350),
        odd('暗箭难防', d.archer, 540, SCREENS, 350),

        odd('摔杯为号', d.signaller, -420, FAR, 360),
        odd('笑里藏刀', d.smiler, 420, FAR, 360),
        [-200, 200].map((x) => usual(d.standard, x, FAR + 100, 84)),
        decoy(d.host, 0, FAR + 70, 320),
        usual(d.lamp, -670, FAR + 40, 90),
        usual(d.lamp, 670, FAR + 40, 90),
        [-1, 1].map((side) => [0, 1].map((i) => usual(d.candle, side * (205 + i * 24), -140 - i * 130, 50))),
        usual(d.toaster, -500, NEAR, 420),
        answer('青龙匕首', d.dagger, -365, NEAR + 235, 190, { hidden: true, look: 'paper' }),
        pic('袖子', d.sleeve, -370, NEAR + 130, 210, { look: 'paper', ...alive({ turn: 1 }) }),
        usual(d.eater, 500, NEAR + 70, 420),
        odd('桌下伏兵', d.ambush, 500, NEAR - 10, 430),
        decoy(d.cauldron, 0, -300, 220),
        usual(d.bells, -110, NEAR - 80, 230),
        usual(jar(), 150, NEAR - 50, 100),
        [95, 205].map((x) => usual(jar(), x, NEAR - 85, 110)),

        odd('鱼肠剑', d.fishSword, -500, OWN + 10, 340),
        usual(d.fruit, -190, OWN + 90, 240),
        odd('断肠酒', d.poison, 50, OWN, 190),
        usual(d.cup, 220, OWN + 145, 76),
        odd('炸弹包', d.bombBuns, 480, OWN + 10, 320),
        usual(d.roast, 250, OWN + 40, 140),
        usual(e('teapot'), -90, OWN - 70, 110),
        usual(e('cooked-rice'), 90, OWN - 95, 90),
        usual(d.chopsticks, 670, OWN - 40, 50),
        usual(d.hand, -220, -900, 170),
        usual(d.hand, 240, -900, 170),

        answerStep('划开长袖子，再点匕首', -260, -470),
      ],
    }),
  },
  cover: d.cover,
});

/*
 * Builds the level from the Level_120 class, the harbour and a list of pictures, and adds the
 * hidden parts that taps bring out. The beam is a child of the lighthouse and the bat sign a
 * separate answer; script.ts finds both by name, shows the beam at the first tap and fades in the
 * sign at the second. The shut and open booths are handed to the level as tempNode1 and tempNode2.
 */
import { emoji as e } from '#art/kit/index.ts';
import { answer, bundle, pic, ref } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, opens, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { QUAY, ROAD } from './drawings.ts';
import { Level_120 } from './script.ts';

/**
 * Nine odd pictures and the bat sign make up the ten heroes. Both booths have the same x, height
 * and size, so that opening looks like a change in place; move them together. The beam's anchor of
 * [0, 0.5] fixes its left end, so it grows away from the tower when script.ts stretches it to
 * 1.45. The tap area shares its centre with the bat sign.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_120, {
      values: { tempNode1: ref('更衣室'), tempNode2: ref('内裤外穿') },
      place: d.harbour,
      picture: [
        usual(d.gull, -330, 780, 110),
        decoy(d.gull, 100, 800, 120, alive({ rise: 8 })),
        usual(d.gull, 620, 470, 100),
        pic('灯塔', d.lighthouse, -590, 400, 270, { look: 'paper' }, [
          pic('光束', d.beam, 0, 264, 620, { hidden: true, look: 'bare', anchor: [0, 0.5] }),
        ]),
        answer('蝙蝠印记', d.batSignal, 340, 664, 320, { hidden: true, look: 'bare' }),
        odd('飞天外卖', d.courier, -230, 370, 330, alive({ rise: 10 })),

        usual(d.barrel, -450, ROAD, 60),
        usual(d.containers, -310, ROAD, 240),
        usual(d.porter, -150, ROAD, 200),
        odd('单手卸货', d.strongman, 70, ROAD, 270),
        usual(d.barrel, 225, ROAD, 70),
        usual(e('package'), 225, ROAD + 76, 66),
        odd('隐身保安', d.unseen, 380, ROAD, 220),
        opens('更衣室', d.shutBooth, 610, ROAD, 190),
        odd('内裤外穿', d.openBooth, 610, ROAD, 190, { hidden: true }),

        usual(e('ring-buoy'), -420, -130, 110),
        usual(e('anchor'), 660, -120, 100),
        usual(d.driedFish, -170, -110, 200),
        usual(e('ring-buoy'), 130, -110, 90),
        usual(d.driedFish, 530, -100, 170),
        odd('激光烤鱼', d.griller, -560, QUAY, 320),
        usual(d.foreman, -290, QUAY, 240),
        usual(d.barrel, -150, QUAY + 20, 90),
        usual(d.fishCrate, -150, QUAY + 125, 100),
        usual(d.bollard, -385, QUAY - 20, 60),
        usual(d.bollard, 120, QUAY - 20, 60),
        odd('猪头', d.pig, 0, QUAY, 240),
        usual(d.porter, 220, QUAY, 230),
        odd('口气保鲜', d.freezer, 500, QUAY, 320),
        usual(d.fishCrate, 680, QUAY + 40, 100),
        usual(d.fishCrate, 675, QUAY - 10, 110),

        odd('吐丝补网', d.spinner, -500, -740, 400, alive({ turn: 1.5 })),
        usual(d.buoy, -200, -620, 90),
        decoy(d.fisher, 120, -690, 300, alive({ turn: 1.5 })),
        odd('水上漂', d.runner, 520, -790, 260),
        usual(d.buoy, 680, -860, 80),
        usual(d.fishCrate, 0, -830, 120),
        usual(d.rope, -130, -875, 150),
        usual(e('bucket'), 130, -875, 110),

        tapArea(340, 664, 500, 240), // whoever suspects the clouds is right
        answerStep('灯塔点两下', -440, 760),
        answerStep('点开更衣室', -440, 660),
      ],
    }),
  },
  sounds: ['猪头'],
  cover: d.cover,
});

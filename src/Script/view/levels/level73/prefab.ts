/*
 * Places the camping scene of level 73 with its twelve things to find. Two begin hidden: the
 * Archer, whom the script fades in once the bright stars are tapped and joined by lines, and the
 * twins, who belong to the lit tent. The script looks parts up by name, so 星空, its child 连线, 射手座
 * and 社牛 must be spelt alike in both places.
 */
import { C, emoji as e, pine, tent } from '#art/kit/index.ts';
import { answer, bundle, drawn, pic, ref } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, opens, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_73 } from './script.ts';

/**
 * Shared by odd things and decoys in the air, so that the motion gives nobody away.
 */
const floats = alive({ turn: 3, rise: 8, seconds: 2.2 });
/**
 * One position for the Archer and his stars, so they cannot drift apart. The tuple type from as
 * const is what lets it be spread into separate x and y arguments.
 */
const STARS = [-490, 650] as const;

/**
 * The two refs must name entries of the picture list. Tent and twins have the same place and size,
 * so the twins appear where the tent stood. The ox goes by 社牛 and not by his sign, and the script
 * plays his line under that same key.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_73, {
      values: { tempNode1: ref('帐篷'), tempNode2: ref('双子座') },
      place: d.hilltop,
      picture: [
        answer('射手座', d.archer, ...STARS, 420, { hidden: true, look: 'bare' }),
        pic('星空', d.brightStars, ...STARS, 420, { look: 'bare' }, [
          pic('连线', d.joined, 0, 0, 420, { hidden: true, look: 'bare' }),
        ]),
        odd('处女座', d.maiden, 540, 490, 330),
        usual(d.nightCloud, -60, 690, 260),
        usual(d.nightCloud, -590, 240, 240),
        odd('白羊座', d.ramCloud, -130, 400, 280),
        usual(d.nightCloud, 620, -90, 220),
        odd('天蝎座', d.scorpion, 240, 390, 220, floats),
        odd('天秤座', d.scales, 510, 60, 320, floats),
        decoy(d.balloon, 60, 130, 170, floats),
        odd('双鱼座', d.twoFish, -130, 90, 220, floats),
        decoy(d.kite(C.violet), -420, -90, 160, floats),
        usual(d.skyLantern, -650, 30, 70),
        usual(d.skyLantern, -340, 290, 56),
        usual(d.skyLantern, 330, -70, 64),
        usual(d.skyLantern, 90, -60, 50),
        usual(d.skyLantern, 210, 760, 50),

        usual(pine('#23577a'), -690, -440, 170),
        usual(pine('#23577a'), 690, -430, 150),
        usual(pine('#23577a'), 590, -390, 110),
        usual(d.fairyLights, 75, -300, 650),
        usual(tent(C.jade), -250, -390, 300),
        usual(tent(), 400, -400, 320),
        usual(d.flyer, -60, -480, 190),
        usual(e('telescope'), 90, -380, 130),
        opens('帐篷', d.litTent, -500, -560, 300),
        odd('双子座', d.twins, -500, -560, 300, { hidden: true }),
        odd('社牛', d.ox, 230, -610, 270, alive({ turn: 3, seconds: 0.8 })),
        usual(d.sunflower, 430, -620, 130),
        usual(d.sunflower, 680, -620, 130),
        odd('狮子座', d.lionFlower, 555, -650, 165),
        usual(e('backpack'), -680, -570, 90),
        usual(e('hiking-boot'), -335, -570, 60),
        usual(e('wood'), -95, -700, 80),
        usual(d.chair, -210, -640, 180),
        usual(d.campfire, 0, -740, 170),
        odd('摩羯座', d.seaGoat, -560, -850, 300),
        odd('巨蟹座', d.crabChair, -240, -865, 220),
        usual(d.blanket, 30, -875, 310),
        usual(e('basket'), 110, -810, 90),
        usual(e('pot-of-food'), -40, -850, 100),
        usual(e('sandwich'), 45, -860, 60),
        usual(e('beverage-box'), 125, -865, 60),
        odd('水瓶座', d.waterBearer, 350, -870, 250),
        usual(d.chair, 590, -860, 190),
        usual(e('guitar'), 660, -860, 140, { turn: -30 }),

        answerStep('先点这片亮星', -420, 400),
      ],
    }),
  },
  sounds: ['星空'],
  lines: { 社牛: ['boss', '来来来，都是朋友！'] },
  pictures: { 'img/w射手座': drawn(d.archerCard, 150, { look: 'bare' }) },
  cover: d.cover,
});

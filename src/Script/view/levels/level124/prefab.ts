/*
 * Lays out the film set as a picture to search: ordinary things, ten gaffes, one decoy, and parts
 * that answer to taps in other ways. The list runs from the back of the tent to the front, so
 * nearer things cover farther ones. Eight gaffes are in view from the start; the braces and the
 * man in the trunk stay hidden until the slaps or the opening of the trunk bring them out.
 */
import { jar } from '#art/kit/index.ts';
import { answer, bundle, pic, ref } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, opens, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { BACK, FRONT, MIDDLE } from './drawings.ts';
import { Level_124 } from './script.ts';

/**
 * The script finds 曹操, 巴掌 and 牙套 by name, so rename them in both places. The braces' place here,
 * 750, 100, is where their flight ends. Things that stand are placed by their foot and the hidden
 * answers by their middle: the open trunk is about 343 high at width 320, so its y is 170 above
 * that of the shut one. Things on the desk stand at BACK + 105, just under its top at about BACK +
 * 108.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_124, {
      values: { tempNode1: ref('粮箱'), tempNode2: ref('箱中导演') },
      place: d.tent,
      size: [1800, 2160],
      density: 1,
      picture: [
        usual(d.standard, -740, 530, 216),
        usual(d.standard, -480, 530, 216),
        usual(d.weaponRack, 750, BACK + 20, 230),
        odd('军旗招租', d.advert, 700, 530, 216),
        usual(d.screenLegs, 290, BACK + 10, 230),
        odd('绿幕大军', d.greenScreen, 290, 335, 230),
        odd('话筒入镜', d.boom, 190, 660, 360, alive({ turn: 2, rise: 6 })),

        usual(d.guard, -760, BACK - 40, 270),
        odd('洞洞鞋', d.clogs, -540, BACK - 40, 270),
        usual(d.oldGuard, 520, BACK - 40, 270),
        pic('曹操', d.warlord, -20, BACK + 295, 340, { look: 'paper' }),
        usual(d.desk, 0, BACK - 80, 620),
        usual(d.goblet, 170, BACK + 105, 80),
        usual(d.goblet, 260, BACK + 105, 80),
        odd('赞助饮料', d.soda, -260, BACK + 105, 190),
        usual(d.slips, -140, BACK + 60, 90),
        usual(d.quiver, -375, BACK - 40, 70),
        usual(d.quiver, 375, BACK - 40, 70),
        usual(d.warDrum, 750, MIDDLE + 40, 220),

        usual(d.adviser, -740, MIDDLE, 300),
        odd('数字台词', d.prompter, -470, MIDDLE, 310),
        usual(d.brazier, -230, MIDDLE + 60, 150),
        pic('巴掌', d.punishment, 220, MIDDLE + 220, 520, { look: 'paper' }, [
          pic('耳光', d.blow, 0, 0, 520, { hidden: true, look: 'bare' }),
        ]),
        answer('牙套', d.braces, 750, 100, 210, { hidden: true, look: 'paper' }),
        usual(d.brazier, 560, MIDDLE + 60, 150),

        odd('摇摇赤兔', d.rider, -610, FRONT - 50, 440, alive({ turn: 3, seconds: 1.4 })),
        decoy(d.fallen, -90, -690, 440),
        odd('尸体干饭', d.diner, 70, FRONT - 60, 480),
        usual(d.sacks, 540, -620, 220),
        usual(jar(), 770, -620, 150),
        usual(jar(), 690, -660, 160),
        usual(d.sacks, 650, -790, 240),
        usual(d.quiver, 820, FRONT - 40, 80),
        usual(d.shield, -230, -760, 110, { turn: 70 }),
        opens('粮箱', d.shutTrunk, 620, FRONT - 60, 320),
        answer('箱中导演', d.director, 620, FRONT + 110, 320, { hidden: true, look: 'paper' }),
        tapArea(701, 850, 60, 60, '军旗招租'), // the tip of its pole

        answerStep('点三下巴掌，再点牙套', 330, -440),
        answerStep('点开粮箱', 660, -550),
      ],
    }),
  },
  sounds: ['甩耳光'],
  lines: { 曹操: ['boss', '来人，给我掌嘴！打三下！'] },
  cover: d.cover,
});

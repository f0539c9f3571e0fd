/*
 * Lays out the level: the yard as background, then the hut, the animals, the finds, the decoys and
 * the harmless things, in groups from the back to the front. The names given here are the keys by
 * which the script, the test and the walk reach the parts, so renaming one means changing it there
 * as well. The helicopter and the whale start hidden, and the script shows them once the hut is
 * swiped away or the fish has been fed.
 */
import { bundle, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_241 } from './script.ts';

/**
 * Positions count from the middle of the 1500 by 1800 yard with y upwards. The dark water drawn at
 * 1190, 600 is therefore the tap area at 440, 300, and its radii of 190 and 56 give the size 380
 * by 112. The areas for the leash and the sign are derived likewise, so they must move whenever
 * the yard is redrawn.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_241, {
      place: d.yard,
      picture: [
        node('房子', { at: [-340, 410], size: [760, 540] }, [
          pic('墙', d.wall, 0, -110, 640, { look: 'paper' }),
          pic('屋顶', d.roof, 0, 160, 760, { look: 'paper' }),
        ]),
        odd('私人直升机', d.helicopter, -340, 170, 520, { hidden: true }),
        odd('宠物鲸鱼', d.whale, 440, 230, 400, { hidden: true }),
        usual(d.rack, 570, -70, 280),
        pic('小鱼干', d.fish, 570, 105, 190, { look: 'paper' }),

        usual(d.hay, -620, -100, 190),
        odd('藏红花', d.saffron, -410, -110, 220),
        usual(d.hay, -200, -80, 180),
        usual(d.scarecrow, 100, -830, 170),
        odd('保镖稻草人', d.bodyguard, 620, -500, 230),

        odd('钞票当柴烧', d.stove, -580, -470, 270),
        odd('房本当板凳', d.onDeeds, -320, -540, 220),
        odd('青花垫桌脚', d.table, -60, -510, 270),
        decoy(d.suitor, 190, -500, 260, alive({ turn: 1, seconds: 0.3 })),
        decoy(d.claim, 260, -135, 290),
        usual(d.jar, 20, -230, 150),
        odd('钻石压咸菜', d.gemJar, 412, -490, 180),

        usual(d.radish, -630, -840, 160),
        usual(d.radish, -460, -840, 160),
        odd('人参当萝卜', d.ginseng, -280, -850, 180),
        usual(d.radish, -100, -840, 160),
        usual(d.hen, 270, -800, 160),
        odd('孔雀当鸡养', d.peacock, 460, -790, 200, alive({ turn: 2 })),
        decoy(d.hen, 640, -790, 150, alive({ turn: 3 })),
        usual(d.trough, 460, -870, 500),
        // Where the pet is kept: the dark water, the leash and the sign.
        tapArea(440, 300, 380, 112),
        tapArea(340, 180, 220, 240),
        tapArea(65, 70, 320, 80),

        answerStep('划开房子', -340, 760),
        answerStep('先点小鱼干', 480, 720),
      ],
    }),
  },
  cover: d.cover,
});

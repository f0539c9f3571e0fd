/*
 * Sets the furniture, the crew and the hazards on the floors of the site and bundles the level
 * with its photo. Positions count from the middle of the picture with y upwards. Ordinary things,
 * decoys and hazards give the y of their foot, so the floor constants serve as they are, sometimes
 * lowered by a few units; the cabinet gives its middle. The twelve hazards, one of them hidden at
 * first, have to match the number in the title.
 */
import { C } from '#art/kit/index.ts';
import { bundle, pic, ref } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { GROUND, ROOF, SECOND, THIRD } from './drawings.ts';
import { Level_215 } from './script.ts';

/**
 * The refs find their nodes by name, so renaming the cabinet or the petrol can means changing them
 * too. The can takes the cabinet's place: the middle at -630 less half of 220 gives -740, the foot
 * of the can. Hanging things are worked out from above: 一线牵 is 260 by 400, so at 240 wide it is
 * about 369 high and reaches from 410 to 779, where the arm of the crane runs at 780. The upper
 * lamps end at about 350, against a slab whose underside is at 352.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_215, {
      values: { tempNode1: ref('消防箱'), tempNode2: ref('汽油灭火') },
      place: d.site,
      picture: [
        [-380, -200, 130].map((x, i) => usual(d.flag([C.red, C.yellow, C.jade][i]!), x + 30, 835, 36)),
        usual(d.motto, 660, 60, 80),
        usual(d.pipes, 75, ROOF, 110),
        usual(d.rebar, -630, ROOF, 170),
        odd('辣条钢筋', d.snacks, -450, ROOF, 180),
        usual(d.rebar, -270, ROOF, 170),
        odd('塔吊午睡', d.hammock, -30, 530, 320, alive({ turn: 2 })),
        usual(d.cement, -60, ROOF, 140),
        usual(d.rebar, 220, ROOF, 170),
        odd('一线牵', d.bow, 450, 410, 240, alive({ turn: 2 })),

        [-450, 190].map((x) => usual(d.lamp, x, 265, 66)),
        usual(d.workers[0], -570, THIRD, 200),
        odd('创可贴补墙', d.patched, -230, THIRD + 70, 200),
        usual(d.bricks, -400, THIRD, 130),
        [C.white, C.yellow].map((color, i) => usual(d.paint(color), -270 + i * 66, THIRD, 56)),
        odd('泡面安全帽', d.noodles, 0, THIRD, 200),
        odd('狗当配重', d.seesaw, 380, THIRD - 4, 460),

        usual(d.pillar, -600, SECOND, 180),
        odd('豆腐承重柱', d.tofu, -410, SECOND, 180),
        odd('板凳叠罗汉', d.stools, -200, SECOND, 204),
        decoy(d.workers[1], 0, SECOND, 200, alive({ turn: 2 })),
        usual(d.lamp, -20, -125, 66),
        usual(d.pillar, 160, SECOND, 180),
        usual(d.paint(C.red), 245, SECOND, 56),
        odd('气球安全绳', d.balloon, 400, SECOND - 6, 200),

        odd('煤气罐烤肠', d.barbecue, -540, GROUND, 300),
        usual(d.toolbox, -330, GROUND - 6, 100),
        pic('消防箱', d.cabinet, -270, -630, 180, { look: 'paper' }, [
          pic('打开', d.emptied, 0, 0, 180, { hidden: true, look: 'paper' }),
        ]),
        odd('汽油灭火', d.petrol, -270, -740, 180, { hidden: true }),
        odd('纸板安全员', d.cutout, -50, GROUND, 220),
        usual(d.cement, 130, GROUND, 150),
        usual(d.bricks, 130, GROUND + 104, 120),
        usual(d.barrier, 670, GROUND, 110),
        decoy(d.foreman, 320, GROUND - 10, 230),
        decoy(d.inspector, 530, GROUND - 10, 230),
        answerStep('点开消防箱，点汽油', -100, -790),
      ],
    }),
  },
  cover: d.cover,
});

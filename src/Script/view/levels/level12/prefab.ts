/*
 * Builds the level from the Level_12 class, the yard and one list of pictures, each with x, y and
 * size. Finds are made with odd under a name, tempting but innocent things with decoy, and the
 * rest with usual. Level_12 reaches this place through script.ts, which only passes it on from the
 * FindPicture variants, so nothing here adds behaviour of its own.
 */
import { bench, bush, C, emoji as e, tree } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_12 } from './script.ts';

/**
 * What carries comes before what is carried: the tree before its nest, the bench before the
 * English book, the platform before the head. Keep that order, and shift both when one moves. The
 * ten names given to odd are those walk.ts taps. Where alive gets no seconds, as for the duck, the
 * pace is left to alive itself.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_12, {
      place: d.yard,
      picture: [
        usual(e('bus'), -600, 735, 170),
        usual(e('bicycle'), -440, 735, 120),
        usual(e('bicycle'), -340, 735, 120),
        odd('远走高飞', d.flyingOff, 610, 560, 190, alive({ turn: 3, seconds: 2 })),
        usual(d.guard, -150, 500, 160),
        usual(d.pupils.late, 70, 510, 150),
        usual(tree(C.green), -570, 250, 320),
        odd('鸟窝装修', d.nest, -580, 450, 180),
        usual(tree('#6fbf4a'), 370, 400, 200),
        usual(bush(), -340, 500, 160),
        usual(bench(), -340, 340, 190),
        decoy(d.textbook('英语', C.orange), -350, 378, 84),
        odd('爷爷代笔', d.ghostwriter, 570, 130, 270),
        decoy(d.pupils.painting, 330, 190, 250),
        usual(d.flowerBed, 330, 60, 220),
        usual(bush(C.green), -640, 70, 180),
        odd('五笔输入法', d.fivePens, -370, 10, 250),

        odd('灯下黑', d.platform, 0, 30, 236),
        decoy(d.head, 0, 126, 240),
        decoy(d.teacher, 210, -140, 200),
        usual(d.emptyBox, 30, -130, 150),
        usual(d.drain, 640, -90, 150),
        odd('井盖夹心', d.stuffedDrain, -590, -110, 210),
        decoy(d.pupils.reading, -190, -230, 190),
        usual(d.sortedBin(C.blue, '回收'), 400, -330, 130),
        odd('有害垃圾', d.binned, 540, -350, 180),
        usual(d.sortedBin(C.jade, '厨余'), 665, -340, 120),

        odd('作业放生', d.setFree, -450, -450, 240, alive({ turn: 2, seconds: 1.6 })),
        decoy(e('duck'), -630, -390, 90, alive({ turn: 4 })),
        usual(d.pupils.sweeping, -160, -500, 190),
        decoy(d.pupils.muddy, 170, -440, 190),
        odd('入土为安', d.grave, 490, -570, 250),
        usual(d.flowerBed, 640, -500, 200),
        usual(d.flowerBed, -500, -215, 320),
        odd('求狗吃作业', d.begging, -500, -860, 400),
        decoy(d.pupils.packing, -170, -800, 250),
        usual(d.pupils.kicking, 270, -720, 210),
        usual(d.pupils.waving, 570, -870, 230),
      ],
    }),
  },
  cover: d.cover,
});

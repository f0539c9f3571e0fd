/*
 * Lays out the court portrait and marks what can be found in it. `usual` places scenery, while
 * `odd` gives a drawing the name under which it is found. There are ten such names, the number the
 * title asks for; the boots are two drawings under one name, which the level lists among its
 * `twins`. Several odd things mirror an ordinary one across the middle, like the dish and the
 * canopy or the two lions.
 */
import { C, emoji as e, incense, throne } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { alive, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_30 } from './script.ts';

/**
 * Places are measured from the middle of the hall, with y upwards: the first beast, at -680, 595,
 * comes to 70 from the left and 305 from the top of the 1500 by 1800 drawing, on the eaves of the
 * lower roof. The boots come after the spy who wears them, and the named tap area covers the
 * narrow gap between the two.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_30, {
      place: d.hall,
      picture: [
        usual(d.beast, -680, 595, 60),
        usual(d.beast, -615, 610, 60),
        usual(d.beast, -550, 665, 60),
        usual(d.beast, 685, 595, 60, { flip: true }),
        odd('监控脊兽', d.camera, 580, 615, 180),
        usual(d.beast, -360, 825, 50),
        usual(d.beast, 360, 825, 50, { flip: true }),
        usual(e('red-paper-lantern'), -500, 390, 110),
        usual(e('red-paper-lantern'), 500, 390, 110),

        usual(d.canopy, 260, 170, 230),
        odd('卫星华盖', d.dish, -260, 170, 230, { pen: C.white }),
        usual(throne(), 0, 110, 360),
        odd('皇上', d.gamer, 0, 90, 270, { pen: C.white }),
        usual(d.vase, 610, 130, 96),
        odd('御前灭火器', d.extinguisher, -610, 120, 180, { pen: C.white }),
        usual(d.guard(C.silver), -450, 50, 200, { flip: true }),
        odd('光剑侍卫', d.guard('#eafcff', C.blue), 440, 50, 200, { pen: C.white }),

        usual(d.lady(C.jade), -530, -250, 210),
        odd('御膳奶茶', d.sipping, -360, -250, 210),
        usual(d.lady(C.violet, { mood: 'happy' }), -185, -250, 210),
        usual(d.lady(C.blue), 185, -250, 210),
        usual(d.lady(C.orange, { arms: ['down', 'show'], holds: { right: 'fan' } }), 360, -250, 210),
        usual(d.lady(C.pink, { mood: 'shy' }), 530, -250, 210),

        usual(d.minister({ on: ['goatee'] }), -580, -590, 230),
        usual(d.minister({ on: ['wisps'] }), -400, -590, 230),
        usual(d.minister({ on: ['beard'] }), -225, -590, 230),
        odd('扫码补子', d.scanned, 420, -590, 230),
        usual(d.minister({ on: ['curled'] }), 250, -570, 215),
        usual(d.minister({ on: ['long'], mood: 'blink' }), 595, -590, 230),
        odd('扫地小太监', d.sweeper, 0, -240, 190, { ...alive({ turn: 3 }), pen: C.white }),

        usual(d.lion(d.stoneBall), 600, -880, 250, { flip: true }),
        odd('石狮踢球', d.lion(e('soccer-ball')), -600, -880, 250),
        usual(incense(), -330, -860, 130),
        usual(incense(), 330, -860, 130),
        usual(d.spy, 0, -790, 290),
        odd('切尔西', d.boot, -104, -880, 190, { pen: C.white }),
        odd('切尔西', d.boot, 104, -880, 190, { flip: true, pen: C.white }),
        tapArea(0, -520, 200, 420),
        tapArea(0, -880, 220, 190, '切尔西'), // between them
      ],
    }),
  },
  cover: d.cover,
});

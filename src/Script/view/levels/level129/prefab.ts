import { C, emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, 129, {
      place: d.heaven,
      picture: [
        odd('投币望织女', d.spyglass, -570, 540, 260),
        usual(e('ringed-planet'), -320, 720, 130),
        odd('付费流星', d.wish, -40, 640, 290),
        usual(d.magpie, 220, 760, 110),
        usual(d.magpie, 240, 610, 90),
        usual(e('glowing-star'), -340, 560, 70),
        odd('月亮招租', d.moon, 530, 560, 280),
        usual(e('sparkles'), 660, 420, 80),
        usual(d.magpie, -640, 380, 100, { flip: true }),
        usual(e('red-paper-lantern'), 420, 400, 90),
        usual(e('red-paper-lantern'), -440, 380, 90),

        odd('娃要补票', d.halfFare, -590, -10, 220),
        decoy(d.cowherd, -370, 110, 200, alive({ turn: 2 })),
        odd('王母收费站', d.toll, -60, 200, 330),
        usual(d.guard, 190, 175, 180),
        odd('织女带货', d.weaver, 490, 30, 320),
        odd('喜鹊计步费', d.hiredBird, 30, -90, 220),
        usual(d.magpie, -200, -40, 130, { flip: true }),
        usual(d.magpie, 240, -70, 130),
        usual(d.magpie, -130, -170, 100, { flip: true }),

        odd('老牛停车费', d.parkedOx, -550, -440, 320),
        usual(d.sister(C.amber, 'speechless'), -290, -440, 180),
        decoy(d.ferry, 0, -440, 270, alive({ turn: 3 })),
        usual(e('star'), 130, -230, 60),
        usual(d.tag('七夕快乐'), 220, 450, 200),
        usual(d.tag('天长地久', C.jade), 330, -180, 180),
        usual(d.tag('河深危险', C.blue), 0, -510, 190),
        usual(d.sister(C.sky, 'surprised'), 310, -440, 180),
        odd('天价玫瑰', d.florist, 560, -440, 250),

        odd('星星论斤卖', d.starSeller, -550, -850, 320),
        usual(d.sister(C.violet, 'dazzled'), -290, -850, 190),
        odd('瓶装银河', d.bottler, -10, -850, 320),
        usual(e('glowing-star'), 170, -560, 70),
        usual(d.sister(C.orange, 'shy'), 270, -850, 190),
        odd('同心锁摊', d.lockpicker, 540, -850, 320),
      ],
    }),
  },
  cover: d.cover,
});

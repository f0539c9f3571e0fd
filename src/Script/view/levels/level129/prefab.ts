/*
 * Lays out the picture in which twelve businesses have to be found among ordinary things.
 * Positions count from the centre of the 1500 by 1800 sky with y pointing up, so a drawing at
 * height h in the sky belongs at 900 - h here: the side clouds at 1330 carry the figures near
 * -440. Entries made with odd are the twelve finds, those made with usual fill the scene, and
 * three decoys stand among them.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { bundle, drawn } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * The names given to odd are also what the walk taps. The extra picture of the bare telescope ends
 * in the name of one of them, so renaming that find means changing the key as well.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.heaven,
      picture: [
        odd('投币望织女', d.spyglass, -570, 580, 260),
        usual(e('ringed-planet'), -320, 720, 130),
        odd('付费流星', d.wish, -40, 640, 290),
        usual(d.magpie, 220, 760, 110),
        usual(d.magpie, 240, 610, 90),
        usual(e('glowing-star'), -340, 610, 70),
        odd('月亮招租', d.moon, 530, 585, 280),
        usual(d.garland, 0, 370, 1500),
        usual(e('sparkles'), 680, 350, 70),
        usual(d.magpie, -640, 320, 100, { flip: true }),

        odd('娃要补票', d.halfFare, -590, -10, 220),
        decoy(d.cowherd, -370, 110, 200, alive({ turn: 2 })),
        odd('王母收费站', d.toll, -60, 200, 330),
        decoy(d.guard, 190, 175, 180),
        odd('织女带货', d.weaver, 490, 30, 320),
        odd('喜鹊计步费', d.hiredBird, 30, -90, 220),
        usual(d.magpie, -200, -40, 130, { flip: true }),
        usual(d.magpie, 240, -70, 130),
        usual(d.magpie, -130, -170, 100, { flip: true }),

        odd('老牛停车费', d.parkedOx, -550, -440, 320),
        usual(d.sister(C.amber, 'speechless'), -290, -440, 180),
        decoy(d.ferry, 0, -440, 270, alive({ turn: 3 })),
        usual(e('star'), 130, -230, 60),
        usual(d.post('天长地久', C.jade), 318, -430, 180),
        usual(d.sister(C.sky, 'surprised'), 290, -440, 180),
        odd('天价玫瑰', d.florist, 560, -440, 250),

        odd('星星论斤卖', d.starSeller, -550, -850, 320),
        usual(d.post('银河东岸', C.navy), -278, -810, 170),
        usual(d.sister(C.red, 'happy'), -205, -820, 170),
        usual(d.sister(C.violet, 'dazzled'), -300, -860, 190),
        odd('瓶装银河', d.bottler, -10, -850, 320),
        usual(e('glowing-star'), 40, -540, 70),
        usual(d.post('小心云滑', C.rose), 265, -820, 175),
        usual(d.sister(C.orange, 'shy'), 300, -850, 190),
        usual(e('swan'), 200, -865, 110),
        odd('同心锁摊', d.lockpicker, 540, -850, 320),
      ],
    }),
  },
  pictures: { 'img/w投币望织女': drawn(d.telescope, 90) },
  cover: d.cover,
});

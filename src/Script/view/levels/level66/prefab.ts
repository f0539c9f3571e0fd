/*
 * Lays out a find-the-picture level: a background, fourteen named drawings along three floor
 * heights, a nameless tap area and the cover. The drawings share ten names, since 拖鞋, 秋裤, 圣诞树 and
 * 沙发 stand twice. Those four names are repeated in `Level_66.twins`, so renaming one here means
 * renaming it there too. In each such pair the second drawing is flipped.
 */
import { C } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { alive, findLevel, odd, tapArea } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { FIRST, SECOND, THIRD } from './drawings.ts';
import { Level_66 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_66, {
      place: d.feed,
      picture: [
        odd('比翼鸟', d.lovebirds, -550, FIRST + 96, 220),
        odd('秋裤', d.johns('#d8485c'), -320, FIRST + 170, 195),
        odd('秋裤', d.johns('#7f8fb0'), -134, FIRST + 170, 195, { flip: true }),
        odd('圣诞树', d.fir('wink'), 366, FIRST + 30, 180),
        odd('圣诞树', d.fir('shy'), 542, FIRST + 30, 180, { flip: true }),

        odd('形影不离', d.shadows, -374, SECOND + 50, 260, { look: 'bare' }),
        odd('撒狗粮', d.feeding, -110, SECOND + 16, 230),
        odd('沙发', d.seat(C.rose), 116, SECOND + 24, 230),
        odd('沙发', d.seat(C.blue), 338, SECOND + 24, 230, { flip: true }),
        odd('一见钟情', d.smitten, 400, SECOND + 258, 180),

        odd('拖鞋', d.shoe(C.blue), -318, THIRD + 4, 190),
        odd('拖鞋', d.shoe(C.rose), -136, THIRD + 4, 190, { flip: true }),
        odd('鸳鸯锅', d.ducks, 14, THIRD + 204, 250, alive({ turn: 0, rise: 2, seconds: 0.8 })),
        odd('电灯泡', d.gooseberry, 454, THIRD + 70, 380),
        tapArea(-590, SECOND + 170, 170, 340),
      ],
    }),
  },
  cover: d.cover,
});

/*
 * Builds the level's house as one long list of placed pictures, which `findLevel` combines with
 * the `Level_313` script and the attic background. The twelve answers go in through `odd`, and the
 * first argument of each is the breed name that the walk later taps. Everything else goes in as
 * `usual` or `decoy` and carries no name. Several heights are written relative to `LOFT` or
 * `FLOOR`, so those pictures move along when the drawing's floors move.
 */
import { C, clock, drawers, emoji as e, pillow, plant, roundTable, shelf, tableLamp } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { FLOOR, LOFT } from './drawings.ts';
import { Level_313 } from './script.ts';

/**
 * Shared by both butterflies and the papillon, so movement alone does not tell the dog from the
 * insects. Give all three the same motion if it changes.
 */
const flutters = alive({ turn: 6, rise: 10, seconds: 1.6 });

/**
 * The tip promises 12 dogs, so adding or dropping an `odd` entry also means changing the texts and
 * the walk.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_313, {
      place: d.attic,
      picture: [
        decoy(d.butterfly, -590, 640, 120, flutters),
        decoy(d.butterfly, -400, 750, 100, flutters),
        odd('蝴蝶犬', d.papillon, 620, 660, 180, flutters),

        usual(e('blackbird'), 40, 548, 90),
        usual(d.pillow, -520, LOFT + 80, 150),
        odd('斑点狗', d.dalmatian, -345, LOFT + 88, 180),
        usual(d.mattress, -350, LOFT, 540),
        usual(tableLamp(), -20, LOFT, 110),
        usual(d.bear, 105, LOFT, 150),
        odd('泰迪', d.teddy, 255, LOFT, 180),
        odd('吉娃娃', d.chihuahua, 430, LOFT, 180),
        usual(d.luckyDoll, 565, LOFT, 125),
        usual(d.luckyDoll, 660, LOFT, 85),

        usual(d.ban, -580, 150, 250),
        decoy(d.inspection, -575, FLOOR - 10, 280),
        usual(d.sausages, -370, 30, 125),
        usual(shelf(C.oak, 300), -150, 20, 290),
        odd('腊肠犬', d.dachshund, -150, 56, 270),
        usual(d.spring, 110, 30, 200),
        odd('秋田犬', d.autumn, 340, 10, 230),
        usual(clock(7, 0, C.walnut), 665, 110, 100),
        usual(d.stove, 540, FLOOR - 40, 238),
        usual(d.couch, 90, FLOOR - 70, 640),
        usual(pillow(C.jade), -100, FLOOR + 50, 110, { turn: -10 }),
        odd('沙皮狗', d.sharPei, 200, FLOOR + 50, 200),
        odd('柴犬', d.firewood, 610, FLOOR - 250, 230),

        decoy(d.tenant, -320, -540, 290, alive({ turn: 1.5, seconds: 0.4 })),
        odd('金毛', d.mop, -485, -790, 200),
        usual(e('bucket'), -650, -790, 150),
        odd('拉布拉多', d.labrador, -140, -856, 380, alive({ turn: 1, seconds: 0.5 })),
        usual(drawers(C.wood, { w: 300, rows: 1 }), 610, -860, 220),
        usual(plant(undefined, C.navy), 610, -770, 110),
        usual(roundTable(), 10, -640, 280),
        odd('松狮', d.chow, 10, -520, 190),
        odd('贵宾犬', d.guest, 320, -860, 340),
      ],
    }),
  },
  cover: d.cover,
});

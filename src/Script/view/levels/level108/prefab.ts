/*
 * Builds the typhoon street: a list of drawings laid over one backdrop and handed to the
 * find-the-odd-ones level. Entries give a drawing, its x and y and its size, with y growing
 * upwards, so the sky comes first and the flooded street last. The string in front of an odd entry
 * is its identity: walk.ts taps by the same ten strings, so a renamed entry must be renamed there
 * too.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * Ten entries are odd, the number that the title in texts.ts promises; adding or dropping one
 * means changing both. The seven decoys carry no name and aren't tapped in walk.ts. Movement is
 * set per entry: the rooster gets a turn of 12 with 0.5 seconds, while the drawing at 520, 290
 * gives only a turn and leaves the time to alive.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.street,
      picture: [
        usual(e('newspaper'), -650, 730, 100, { turn: 30 }),
        odd('雷打不动', d.sleeper, -400, 540, 370, alive({ turn: 3, seconds: 1.4 })),
        usual(e('newspaper'), -130, 740, 90, { turn: 60 }),
        usual(e('page-facing-up'), -60, 700, 70, { turn: -70 }),
        usual(e('page-facing-up'), -10, 770, 56, { turn: 20 }),
        odd('顺风上班', d.commuter, 180, 430, 300),
        usual(e('billed-cap'), 380, 760, 90, { turn: 40 }),
        odd('风口上的猪', d.pig, 560, 560, 250),
        usual(d.washing, -450, 275, 500),
        usual(d.roofTiles, -110, 180, 290),
        decoy(e('rooster'), -90, 460, 140, alive({ turn: 12, seconds: 0.5 })),
        usual(e('feather'), -180, 450, 56, { turn: 50 }),
        usual(e('sweat-droplets'), 0, 530, 60),
        usual(e('potted-plant'), 110, 240, 100, { turn: 50 }),
        usual(e('leaf-fluttering-in-wind'), 200, 300, 80),
        usual(e('chair'), 290, 220, 110, { turn: 50 }),
        decoy(d.blownAway, 520, 290, 370, alive({ turn: 4 })),

        usual(d.palm, -350, -300, 350),
        decoy(d.clinger, 330, -330, 310),
        odd('免费吹头发', d.blowDry, -570, -410, 320),
        odd('借风烧烤', d.griller, -250, -410, 290),
        odd('风力充电', d.charger, 50, -430, 230),
        decoy(d.runner, 300, -430, 200, alive({ turn: 3, seconds: 0.5 })),
        odd('照常遛狗', d.walker, 570, -410, 310),

        usual(d.adrift('thong-sandal'), -660, -570, 120),
        usual(d.adrift('watermelon'), -400, -570, 120),
        decoy(d.reporter, -260, -700, 210),
        usual(d.adrift('wastebasket'), 390, -550, 110),
        decoy(d.swimmer, 290, -740, 190),
        decoy(d.adrift('duck'), 660, -560, 130),
        usual(e('sweat-droplets'), 590, -480, 56, { flip: true }),
        odd('街心品茶', d.teaTime, -520, -850, 330),
        usual(d.adrift('leafy-green'), -230, -800, 100),
        usual(d.adrift('bucket'), -280, -860, 130),
        odd('车顶垂钓', d.angler, 10, -840, 380),
        usual(d.adrift('package'), 250, -860, 120),
        odd('门板冲浪', d.surfer, 500, -850, 340, alive({ turn: 3 })),
      ],
    }),
  },
  cover: d.cover,
});

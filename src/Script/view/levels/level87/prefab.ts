/*
 * Builds a spot-the-fakes level from two shop fronts in one picture, a real one at REAL and a copy
 * at COPY. What both shops share comes from one function run for each front, while the differences
 * are listed twice: as decoys on the real shop and as odd items on the copy. The names given to
 * the odd items are also what walk.ts taps, so the two must change together.
 */
import { C, emoji as e, stool } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { COPY, REAL } from './drawings.ts';

/** What the copy got right. */
const alike = (pavement: number) => [
  usual(d.lantern, 310, pavement + 610, 180),
  usual(d.counterTop, -70, pavement + 70, 760),
  usual(d.notice('现包现蒸'), -70, pavement + 110, 250),
  usual(e('teapot'), 70, pavement + 232, 70),
  usual(e('potted-plant'), -450, pavement + 20, 130),
  usual(stool(C.red), -290, pavement + 6, 100),
  usual(e('bowl-with-spoon'), -290, pavement + 98, 64),
  usual(stool(C.red), -180, pavement - 6, 100),
  usual(e('dog'), 100, pavement - 6, 130, { flip: true }),
  usual(d.pupil, 220, pavement, 150),
  usual(d.regular, 620, pavement + 10, 220, { flip: true }),
];

/**
 * The twelve odd entries mirror the twelve decoys in order, offset and size, so that only the
 * drawing differs: the founder stands at 410, REAL + 380 and the infant at 410, COPY + 380, both
 * 180 in size. Move or resize one and its partner has to follow, or position gives the answer
 * away. The cat and the frog share the same alive setting for that reason too.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.fronts,
      picture: [
        [REAL, COPY].map(alike),

        // What the old shop has and the copy lacks
        decoy(d.name('王记包子铺'), -70, REAL + 635, 520),
        decoy(d.age('百年老店'), 560, REAL + 640, 230),
        decoy(d.lantern, -450, REAL + 610, 180),
        decoy(d.banner('正宗'), -630, REAL + 540, 180),
        decoy(d.founder, 410, REAL + 380, 180),
        decoy(d.stars, 620, REAL + 470, 200),
        decoy(d.fullBun, -580, REAL + 315, 195),
        decoy(d.steamers, -320, REAL + 230, 190),
        decoy(d.baker, -70, REAL + 230, 220),
        decoy(d.luckyCat, 190, REAL + 230, 180, alive({ turn: 2 })),
        decoy(d.lion, -600, REAL + 20, 190),
        decoy(d.patron, 420, REAL + 10, 220),

        odd('王记多一点', d.name('玉记包子铺'), -70, COPY + 635, 520),
        odd('百天老店', d.age('百天老店'), 560, COPY + 640, 230),
        odd('水桶灯笼', d.pail, -450, COPY + 610, 180),
        odd('正宗变正粽', d.banner('正粽'), -630, COPY + 540, 180),
        odd('创始人满月', d.infant, 410, COPY + 380, 180),
        odd('好评有点酸', d.fruitStars, 620, COPY + 470, 200),
        odd('三口不见馅', d.emptyBun, -580, COPY + 315, 195),
        odd('微波蒸笼', d.oven, -320, COPY + 230, 190),
        odd('卷纸厨师帽', d.rollBaker, -70, COPY + 230, 220),
        odd('招财蛙', d.luckyFrog, 190, COPY + 230, 180, alive({ turn: 2 })),
        odd('镇店石猪', d.hog, -600, COPY + 20, 190),
        odd('拖把顾客', d.mopPatron, 420, COPY + 10, 220),
      ],
    }),
  },
  cover: d.cover,
});

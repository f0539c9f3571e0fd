/*
 * Sets up the village corner with ten listeners to find, one behind a door curtain and one in a
 * water vat. Level_53 moves the curtain through the names 窗帘, 帘布 and 垂帘听政, so these must match its
 * script. The vat needs no code there: opens marks the ajar one, and two node references in values
 * tie it to its hidden occupant, placed at the same spot and width.
 */
import { C, emoji as e, fence, jar, paperWindow, plaque } from '#art/kit/index.ts';
import { bundle, node, pic, ref } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, opens, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { Level_53 } from './script.ts';

/**
 * Given to the plain hen and to the spy hen alike, so that pecking does not set the find apart.
 */
const pecks = alive({ turn: 4, seconds: 1.2 });

/**
 * The cloth is anchored at its own top right corner and placed at (106, 225), half the node's 212
 * by 450, so it swings about the node's top right corner. The node is taller than the cloth and
 * reaches down over the shoes. The dowager is listed before the curtain so that the cloth covers
 * her, and the plaque after it.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_53, {
      values: { tempNode1: ref('水缸'), tempNode2: ref('缸精') },
      place: d.corner,
      picture: [
        usual(d.elm, -690, 150, 170),
        usual(d.chimney, 610, 470, 100),
        usual(d.sparrow, -130, 640, 80, { flip: true }),
        usual(d.sparrow, -20, 628, 80),
        usual(d.sparrow, 610, 620, 70),
        odd('上房揭瓦', d.roofer, 300, 430, 230),
        usual(paperWindow(), 620, 90, 190),
        usual(d.string(e('ear-of-corn')), 470, 110, 80),
        usual(d.string(e('hot-pepper')), -250, 170, 80),
        odd('隔墙有耳', d.wallEar, 350, 90, 180),
        usual(d.shoes, 60, -146, 120),
        odd('垂帘听政', d.dowager, 60, -154, 210, { hidden: true }),
        node('窗帘', { at: [60, 51], size: [212, 450] }, [
          pic('帘布', d.curtain, 106, 225, 212, { anchor: [1, 1], look: 'paper' }),
        ]),
        decoy(plaque('村口情报站'), 60, 302, 270), // it flies up behind that

        usual(d.haystack, -400, -90, 220),
        usual(d.firewood, -290, -160, 160),
        odd('招风耳', d.earedElm, -590, -190, 300),
        usual(d.closedVat, 320, -190, 180),
        opens('水缸', d.ajarVat, 490, -200, 180),
        odd('缸精', d.mannedVat, 490, -200, 180, { hidden: true }),
        usual(d.closedVat, 660, -180, 180),
        usual(jar('酱'), -195, -185, 90),
        usual(jar('醋'), -125, -190, 80),
        odd('井底之娃', d.wellChild, -540, -580, 330),
        usual(e('bucket', { '#00a6ed': C.oak }), -375, -585, 100),
        decoy(d.gossips, -50, -665, 420),
        decoy(d.whisper, -60, -290, 400),
        odd('看报大爷', d.reader, 300, -580, 260),
        usual(fence(C.oak), 600, -400, 340),
        usual(d.haystack, 640, -480, 250),
        usual(d.coop, 490, -560, 190),
        odd('卧草', d.mannedHaystack, 530, -860, 380),

        usual(d.melonBed, -480, -900, 560),
        usual(d.melon, -660, -700, 130),
        usual(d.melon, -470, -740, 180),
        usual(d.melon, -650, -800, 180),
        odd('吃瓜群众', d.melonEater, -520, -868, 180),
        usual(d.melon, -345, -850, 180),
        decoy(d.hen, -110, -855, 170, { ...pecks, flip: true }),
        usual(e('baby-chick'), 20, -860, 70),
        usual(e('baby-chick'), 50, -770, 70, { flip: true }),
        odd('窃听鸡', d.spyHen, 200, -850, 190, pecks),

        answerStep('向右快划，掀开门帘', -200, 760),
      ],
    }),
  },
  cover: d.cover,
});

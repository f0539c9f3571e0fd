/*
 * Places the pictures of level 61 on the valley, roughly from the sky down to the nest. The twelve
 * `odd` entries have names and are the things to find; `usual` entries fill the scene with
 * ordinary animals and plants, and the two `decoy` entries are ordinary animals as well. Heights
 * grow upwards from the middle, so the eggs near -850 lie in the nest at the bottom of the
 * backdrop.
 */
import { emoji as e } from '#art/kit/index.ts';
import { bundle } from '#art/prefab/index.ts';
import { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';

/**
 * Most odd pictures have a plain relative nearby or in the same colour, so the difference lies in
 * a detail and not in the kind of animal. The purple plated animal appears once plain and once
 * with plates 1 and 3 as pizza, and the teal long-necked one with and without scarves. The luggage
 * carrier and the flying decoy are given the same motion, so movement does not reveal the answer.
 * A colour changed on one of a pair should be changed on the other.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(FindPicture, {
      place: d.valley,
      picture: [
        usual(d.pterosaur(), -570, 700, 220),
        usual(d.pterosaur(), 30, 730, 170, { turn: 12 }),
        odd('行李托运', d.porter, -240, 560, 290, alive({ turn: 4 })),
        decoy(d.pterosaur(), 600, 520, 190, alive({ turn: 4 })),
        odd('火山火锅', d.hotSpring, 320, 530, 300),

        usual(d.treeFern, -30, 210, 140),
        usual(d.treeFern, -660, 150, 250),
        usual(d.longNeck('#7f9fb8'), 130, 160, 210),
        usual(d.treeFern, 340, 130, 210),
        usual(d.treeFern, 690, 110, 250),
        odd('雨伞树', d.umbrellaTree, 520, 110, 220),
        usual(d.longNeck('#4aa5a0'), -500, 60, 260, { flip: true }),
        odd('围巾不够用', d.muffled, -190, 20, 370),
        usual(d.fern(), 190, -10, 190),
        usual(d.stegosaur('#8f79b8'), 350, -30, 250),
        usual(d.triceratops('#b0704a'), 610, -40, 230),

        usual(d.fern(), -690, -60, 220),
        odd('披萨背甲', d.stegosaur('#8f79b8', [1, 3]), -520, -190, 380),
        usual(d.ammonite, -200, -110, 180),
        usual(d.fern(), -90, -130, 150),
        usual(d.triceratops('#dba06c'), -170, -200, 130),
        usual(d.longNeck('#7f9fb8'), 660, -290, 170),
        usual(d.fern(), -650, -270, 170),
        usual(d.dragonfly, -40, -260, 90, { turn: 30 }),
        usual(d.dragonfly, 150, -80, 70, { turn: -20 }),
        usual(e('turtle'), -50, -470, 110),
        usual(d.rock, 110, -440, 200),
        decoy(d.longNeck('#c98450'), 110, -350, 160, alive({ turn: 2 })),
        odd('加长牙刷', d.rex, 480, -440, 400),
        usual(d.fern(), 690, -500, 240),
        odd('路锥犄角', d.coned, -210, -420, 340),
        odd('共享单车', d.bike, -570, -450, 280),
        usual(d.rock, 520, -560, 150),
        odd('手机化石', d.fossilPhone, 320, -570, 210),

        odd('衣架筑巢', d.hanger, -230, -630, 210),
        usual(d.egg, -650, -850, 170, { turn: -14 }),
        usual(d.hatchling(), -470, -880, 260, { flip: true }),
        usual(d.egg, -130, -840, 150, { turn: 8 }),
        usual(d.egg, -270, -900, 180, { turn: -8 }),
        odd('破壳喝奶', d.bottleFed, 60, -880, 270),
        usual(d.egg, 290, -850, 170, { turn: 10 }),
        usual(d.egg, 630, -870, 180, { turn: 16 }),
        odd('排球蛋', d.ballEgg, 460, -880, 220),
      ],
    }),
  },
  cover: d.cover,
});

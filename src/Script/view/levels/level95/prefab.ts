/*
 * Lays out level 95 as data for findLevel, with Level_95 as its script. The picture list runs down
 * the hill in four bands, each measured from a height constant in the drawings: SUMMIT, SHOP, BEND
 * and FOOT. Entries made with odd are the twelve spirits the title asks for, while usual and decoy
 * fill the scene around them. Two spirits start hidden, and the script wakes them by name.
 */
import { bamboo, bush, C, cart, emoji as e, fence, hut, manor, tree, well } from '#art/kit/index.ts';
import { bundle, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { BEND, FOOT, SHOP, SUMMIT } from './drawings.ts';
import { Level_95 } from './script.ts';

/**
 * Level_95 finds 帽子, 精神小伙, 马屁 and 马屁精 by these exact names, so rename them in both places. It
 * reaches 屁 as the first child of the first child of 马屁; put 马 ahead of it and the horse would
 * move on the third slap instead. The hidden 精神小伙 shares position and size with d.lad, so he
 * appears exactly where the lad stands.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_95, {
      place: d.hill,
      underCorner: e('hedgehog'),
      picture: [
        usual(tree(C.green), -610, SUMMIT + 20, 300),
        usual(hut(), -230, SUMMIT + 60, 300),
        usual(manor('村委会'), 330, SUMMIT + 40, 520),
        usual(bamboo(), 660, SUMMIT + 20, 170),
        odd('蜘蛛精', d.spinner, -490, SUMMIT - 20, 240),
        odd('狐狸精', d.vixen, -60, SUMMIT - 10, 240),
        decoy(d.elder, 200, SUMMIT - 10, 210, alive({ turn: 2, seconds: 1 })),
        odd('白骨精', d.bones, 520, SUMMIT - 30, 235),

        usual(d.lemonTree, -500, SHOP + 10, 390),
        odd('柠檬精', d.sour, -430, SHOP + 140, 180),
        usual(d.shop, 170, SHOP + 20, 760),
        odd('酒精', d.drunk, -100, SHOP + 110, 160),
        usual(d.vinegar, 40, SHOP + 112, 130),
        odd('洗洁精', d.soap, 175, SHOP + 108, 155),
        usual(d.salt, 305, SHOP + 112, 145),
        odd('味精', d.msg, 440, SHOP + 112, 155),
        usual(bush(), 650, SHOP + 150, 170),

        usual(d.ban, -545, BEND + 130, 340),
        usual(well(), 600, BEND + 90, 220),
        usual(fence(C.oak), 100, BEND + 110, 420),
        odd('戏精', d.drama, -290, BEND - 20, 260, alive({ turn: 2, seconds: 1 })),
        decoy(d.priest, -30, BEND - 10, 240),
        odd('学人精', d.copycat, 210, BEND - 10, 220),
        usual(d.farmer, 430, BEND - 20, 220),

        usual(cart(), 20, FOOT + 190, 260),
        usual(e('sunflower'), -690, FOOT + 100, 120),
        usual(d.lad, -520, FOOT - 16, 240),
        odd('精神小伙', d.spirited, -520, FOOT - 16, 240, { hidden: true }),
        pic('帽子', d.hat, -520, FOOT + 262, 240, { look: 'paper' }),
        odd('杠精', d.quarrel, -190, FOOT - 14, 320),
        odd('马屁精', d.flatterer, 620, FOOT + 110, 200, { hidden: true }),
        node('马屁', { at: [340, FOOT + 140], size: [330, 300] }, [
          node('后面', { at: [130, 0] }, [
            pic('屁', d.wind, -80, -20, 70, { look: 'bare' }),
            pic('马', d.horse, -130, 10, 340, { look: 'paper' }),
          ]),
        ]),

        tapArea(-520, FOOT + 130, 200, 290, '精神小伙'), // the same lad, before he shows what he is

        answerStep('点掉斗笠，再点他', -230, -510),
        answerStep('拍三下马屁，再点它', 340, -830),
      ],
    }),
  },
  sounds: ['pi'],
  cover: d.cover,
});

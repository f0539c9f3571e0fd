/*
 * Lays out the card party as a level of odd things to find: the tea house behind, then players,
 * props and tap areas in the picture list. The script looks up parts and children by the names
 * given here. Eleven odd entries make ten finds, because both earpieces carry one name, which the
 * script lists under twins; the two tap areas point to that name as well.
 */
import { bundle, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, tapArea, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { BEAM, EDGE, FLOOR } from './drawings.ts';
import { Level_198 } from './script.ts';

const paper = { look: 'paper' } as const;

/**
 * Under 点击搓牌 the left picture shows first, with the old three above its ace, while the right one
 * and the aura start hidden. The script swaps left and right, fades the three and then shows
 * 特异功能搓牌, so the hidden flags and child names must stay in step with it.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_198, {
      place: d.teaHouse,
      picture: [
        odd('梁上君子', d.thief, 350, BEAM - 364, 230, alive({ turn: 2 })),
        usual(d.waitress, -570, FLOOR, 240),
        odd('蓝牙耳机', d.earpiece, -490, FLOOR + 125, 180),
        usual(d.pot, -330, FLOOR + 20, 150),
        decoy(d.referee, 110, FLOOR + 10, 220, alive({ turn: 2, seconds: 2 })),
        odd('潜望镜', d.periscope, 590, FLOOR + 20, 234),

        usual(d.scanner, -550, EDGE, 340),
        odd('科技眼镜', d.glasses, -550, EDGE + 127, 250, {}, [
          pic('闪光', d.glint, -90, 40, 90, { look: 'bare', scale: 0 }),
        ]),
        odd('三只手', d.thirdHand, -180, EDGE, 410),
        usual(d.listener, 190, EDGE, 340),
        odd('蓝牙耳机', d.earpiece, 295, EDGE + 97, 180),
        odd('袖里藏牌', d.sleeves, 550, EDGE, 340),

        usual(d.tea, -620, -320, 130),
        usual(d.run, -370, -400, 270),
        usual(d.stakes, -40, -330, 240),
        odd('五张A', d.fiveAces, 340, -420, 370),
        usual(d.tea, 630, -320, 130),
        usual(d.faceDown, -200, -610, 140, { turn: -6 }),
        odd('记号牌', d.marked, -20, -610, 180),
        usual(d.faceDown, -30, -830, 140, { turn: 80 }),
        usual(d.die, -640, -500, 110),
        odd('遥控骰子', d.remoteDie, 610, -590, 180),
        usual(d.ownCards, -470, -900, 400),

        node('点击搓牌', { at: [320, -680], size: [400, 440] }, [
          pic('左搓', d.underneath, 0, 0, 420, paper, [pic('旧牌', d.three, 0, 0, 420, { look: 'bare' })]),
          pic('右搓', d.rubbedRight, 0, 0, 420, { ...paper, hidden: true }),
          pic('神光', d.aura, 0, 50, 460, { look: 'bare', hidden: true }),
        ]),
        odd('特异功能搓牌', d.ace, 320, -900, 420, { hidden: true }),

        tapArea(-570, FLOOR + 170, 200, 320, '蓝牙耳机'),
        tapArea(190, EDGE + 130, 220, 260, '蓝牙耳机'),
        answerStep('搓三下，等它变了再点', 250, -800),
      ],
    }),
  },
  sounds: [['牌王登场', '神龙']],
  cover: d.cover,
});

/*
 * Places the equipment, members and finds of the gym on its mezzanine, at the back wall and in
 * front. A small puzzle is built into it: the card, the door of locker 04 and the hidden backpack
 * behind it are looked up by name in the script, which opens the door when the card is dragged
 * close. The other finds are there from the start.
 */
import { C, emoji as e } from '#art/kit/index.ts';
import { answer, bundle, node, pic } from '#art/prefab/index.ts';
import { answerStep } from '#script/view/base/prefab.ts';
import { alive, decoy, findLevel, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { BACK, DECK, FRONT } from './drawings.ts';
import { Level_153 } from './script.ts';

/**
 * The door fills the gap above locker 03: that one stands at -290, and half of its 270 added gives
 * the door's centre, -155. Its open picture must stay second, because the script shows child 1.
 * The card starts some 230 below the door, well outside the 100 at which it is sensed. Things on
 * the rack stand at FRONT + 220 or about FRONT + 10, which follows from the rack's foot at FRONT -
 * 20 and its shelves 210 apart. 瑜伽裤 and 运动鞋 appear twice each, as the script lists them in twins.
 */
export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_153, {
      place: d.hall,
      underCorner: e('sloth'),
      picture: [
        odd('回转寿司', d.sushiBelt, -520, DECK, 390),
        odd('运动鞋', d.shoePot, -170, DECK + 50, 180),
        odd('板凳引体', d.pullUp, 250, DECK, 290),
        odd('气球减重', d.floating, 550, DECK, 236, alive({ rise: 4 })),
        usual(d.idleTreadmill, -110, DECK, 380),

        usual(d.locker('01'), -610, -20, 210),
        usual(d.locker('02'), -400, -20, 210),
        usual(d.locker('03'), -610, -290, 210),
        node('柜门', { at: [-400, -155], size: [210, 270] }, [
          pic('关', d.cardLocker, 0, 0, 210, { look: 'paper' }),
          pic('开', d.openLocker, 0, 0, 210, { hidden: true, look: 'paper' }),
        ]),
        odd('健身背包', d.snackBag, -400, -280, 195, { hidden: true }),
        odd('瑜伽裤', d.shoppingLeggings, -610, -50, 170),
        usual(d.towel(C.blue), -340, 50, 80),
        usual(d.towel(C.rose), -240, 110, 80),
        usual(e('three-oclock'), -60, 195, 90),
        odd('照骗镜', d.flattered, -20, BACK, 450),
        odd('沙袋烤肉', d.kebab, 450, -150, 190, alive({ turn: 1 })),
        decoy(d.punchBag, 630, -150, 190, alive({ turn: 1 })),
        usual(d.punchBag, 285, -110, 170),
        usual(d.ironBarbell, 490, BACK - 10, 400),

        usual(d.bench, -510, -560, 400),
        usual(d.bottle, -670, -452, 50),
        usual(e('running-shoe'), -590, -565, 80),
        usual(d.matRoll(C.rose), -440, -560, 170),
        usual(d.cooler, -250, -480, 84),
        usual(d.mat(C.steel), 200, -460, 330),
        [60, 72, 86].map((width, i) => usual(d.kettlebell, 110 + i * 84, -445, width)),
        usual(d.mat(C.pink), 550, -545, 360),
        odd('瑜伽卷', d.rolledUp, 560, -530, 320),
        odd('甜甜圈杠铃', d.doughnutLifter, -90, FRONT, 390),
        odd('人工汗水', d.sprayed, -540, FRONT - 20, 260),
        usual(d.rack, 320, FRONT - 20, 400),
        [190, 310].map((x) => usual(d.dumbbell, x, FRONT + 220, 110)),
        usual(e('basketball'), 440, FRONT + 214, 90),
        odd('运动鞋', d.shoePot, 230, FRONT + 8, 180),
        usual(d.trainer, 420, FRONT + 10, 160),
        usual(d.rail, 630, FRONT - 20, 190),
        odd('瑜伽裤', d.shoppingLeggings, 630, FRONT + 10, 170, { flip: true }),
        usual(d.bottle, -615, -452, 50),
        answer('电子卡', d.card, -420, -385, 200, { look: 'paper' }, [
          pic('信号', d.signal, 0, 110, 120, { hidden: true, look: 'paper' }),
        ]),

        answerStep('点卡，拖到04号柜，再点背包', 0, 840),
      ],
    }),
  },
  sounds: ['感应', '开门'],
  cover: d.cover,
});

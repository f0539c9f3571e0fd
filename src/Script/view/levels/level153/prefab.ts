import { C, emoji as e } from '#art/kit/index.ts';
import { answer, bundle, node, pic } from '#art/prefab/index.ts';
import { alive, decoy, findLevel, odd, step, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import * as d from './drawings.ts';
import { BACK, DECK, FRONT } from './drawings.ts';
import { Level_153 } from './script.ts';

export default bundle({
  prefabs: {
    'prefab/level': findLevel(Level_153, 153, {
      place: d.hall,
      picture: [
        odd('回转寿司', d.sushiBelt, -520, DECK, 390),
        odd('运动鞋', d.shoePot, -170, DECK + 50, 180),
        odd('板凳引体', d.pullUp, 250, DECK, 290),
        odd('气球减重', d.floating, 565, DECK, 290, alive({ rise: 4 })),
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
        odd('照骗镜', d.flattered, -20, BACK, 450),
        odd('沙袋烤肉', d.kebab, 450, -150, 190, alive({ turn: 1 })),
        decoy(d.punchBag, 630, -150, 190, alive({ turn: 1 })),
        usual(d.punchBag, 285, -110, 170),
        usual(d.ironBarbell, 490, BACK - 10, 400),

        usual(d.bench, -510, -560, 400),
        usual(d.bottle, -670, -452, 50),
        usual(d.kettlebell, -200, -470, 100),
        usual(d.kettlebell, 190, -450, 80),
        usual(d.dumbbell, 60, -420, 130),
        usual(d.matRoll(C.rose), 270, -580, 220),
        odd('瑜伽卷', d.rolledUp, 560, -530, 320),
        odd('甜甜圈杠铃', d.doughnutLifter, -90, FRONT, 390),
        odd('人工汗水', d.sprayed, -540, FRONT - 20, 260),
        odd('运动鞋', d.shoePot, 220, FRONT + 10, 180),
        odd('瑜伽裤', d.shoppingLeggings, 620, FRONT, 170, { flip: true }),
        usual(e('basketball'), 420, FRONT + 110, 130),
        usual(d.dumbbell, 430, FRONT, 140),
        usual(d.bottle, -340, FRONT, 56),
        answer('电子卡', d.card, -420, -385, 200, { look: 'paper' }, [
          pic('信号', d.signal, 0, 110, 120, { hidden: true, look: 'paper' }),
        ]),

        step('点电子卡，再拖到04号柜', 0, 840),
      ],
    }),
  },
  sounds: ['感应', '开门'],
  cover: d.cover,
});

/*
 * Builds the prefab of a level in which finds change a weight until it should land on GOAL.
 * Level_273, the price data and the scene go to debtLevel together, and the script then reaches
 * the nodes by the names given here, such as 蚊子动作 or 气泡框节点. A node renamed here must be renamed in
 * the script too. GOAL feeds both minMoney and the tag on the floor, so rule and label cannot
 * drift apart.
 */
import { bubble, C, emoji, table } from '#art/kit/index.ts';
import { actor, node, pic, ref, text } from '#art/prefab/index.ts';
import { Label } from '#engine';
import { growingPages, person } from '#script/view/base/prefab.ts';
import { checkButton, debtLevel, floorTag } from '#script/view/kinds/DebtLevel/prefab.ts';
import { alive, odd, usual } from '#script/view/kinds/FindPicture/prefab.ts';
import debt, { BITE, GOAL } from './data.ts';
import * as d from './drawings.ts';
import { Level_273 } from './script.ts';

/**
 * Lets options be written as a bare { hidden }. Nodes marked so wait for the script: the bite
 * shows the bubble and 蚊子动作, and 轻食 is swapped for 干净又卫生的轻食 once the sauce is on.
 */
const hidden = true;

/**
 * 挤酱动作 is a child of the sauce, so it turns with it when the script sets the angle to 180. The
 * bubble breaks BITE after its first full-width comma only, as replace with a string stops at one
 * match.
 */
export default debtLevel(Level_273, debt, {
  bill: '体重/斤',
  emblem: emoji('balance-scale'),
  voices: { 大嫂: 'auntie', 蚊子动作: 'cat' },
  lines: { [BITE]: ['cat', BITE, 2.9] },
  sounds: [['屁', 'pi'], ['电视弹窗', '消息'], '挤酱'],
  steps: [
    ['蚊子拖给大嫂', d.mosquito, d.wife],
    ['酱挤在轻食上', d.sauce, d.salad],
    ['看完再点一下', d.portrait],
  ],
  cover: d.cover,
  values: { minMoney: GOAL, minMoneyLabel: ref('minMoneyLabel', Label), nowCheckBtn: ref('nowCheckBtn') },
  place: d.attic,
  picture: [
    // Along the wall
    pic('架子', d.shelves, -520, 230, 400, { look: 'paper' }),
    odd('男神的照片', d.portrait, -600, 394, 185),
    odd('代餐饼干', d.biscuits, -425, 392, 175),
    odd('书里的炸鸡', d.book, -565, 108, 240),
    odd('保温杯奶茶', d.flask, -610, -178, 180),
    odd('盆栽烤肠', d.sausages, -440, -178, 180),
    odd('外卖吊篮', d.basket, 590, 240, 210),
    odd('电视新闻', d.telly, 495, -132, 380),

    // On the scales
    pic('放屁动作', d.wind, 220, -250, 220, { hidden, look: 'paper', ...alive({ turn: 8 }) }),
    node('大嫂动作', { at: [-50, -50], size: [360, 660] }, [
      person('大嫂', d.wife, 0, -330, { size: 1.5, ...d.shapes }),
    ]),

    // In front
    usual(d.treadmill, -450, -800, 520),
    odd('跑步机衣架', d.washing, -550, -600, 260),
    odd('代跑的狗', d.runner, -320, -722, 230),
    odd('鸡腿哑铃', d.dumbbell, -10, -740, 270),
    usual(table(C.oak, 560, 220), 440, -745, 560),
    pic('轻食', d.salad, 290, -465, 220, { look: 'paper' }),
    odd('干净又卫生的轻食', d.seasoned, 290, -556, 220, { hidden }),
    odd('无糖蛋糕', d.cake, 490, -545, 180),
    pic('玛莎拉酱', d.sauce, 640, -425, 165, { look: 'paper' }, [
      pic('挤酱动作', d.squirt, 0, 190, 60, { hidden, look: 'bare' }),
    ]),

    // In the air
    odd('蚊子', d.mosquito, 220, 60, 175),
    actor('蚊子动作', d.biter, 130, 60, 240, { hidden }),
    node('气泡框节点', { at: [330, 330], scale: 2, hidden }, [
      pic('bg', bubble('left'), 0, 0, undefined, { size: [340, 170], density: 2 }),
      text('文字', BITE.replace('，', '，\n'), 0, 22, { size: 36, font: 'text' }),
    ]),
  ],
  over: [floorTag(`${GOAL}`, '目标'), checkButton('不减了')],
  front: [growingPages('男神的照片', { 照片: d.invitation }, 560), growingPages('电视新闻', { 新闻: d.headline }, 440)],
});

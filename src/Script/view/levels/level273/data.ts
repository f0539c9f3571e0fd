import type { Debt } from '#script/view/kinds/DebtLevel/Debt.ts';

/** What she wants to weigh. The meal, the mosquito and any eight other finds make exactly that. */
export const GOAL = 90;
export const BITE = '这血也太甜了，我先抽十二斤！';

export default {
  owes: 200,
  finds: 10,
  claimant: '大嫂',
  entries: {
    点击大嫂: '我只吃代餐和无糖的，怎么还长肉？',
    失败: '算了，吃饱了才有力气减肥！',
  },
  clues: {
    干净又卫生的轻食: [18, '这酱劲儿真大……厕所！让一让！'],
    男神的照片: [10, '他要来同学会？我这就去跑十公里！'],
    电视新闻: [10, '奶茶店全关了？那我只好喝水了。'],
    蚊子: [12, `蚊子动作|${BITE}`],
    书里的炸鸡: [10, '书中自有黄金鸡……行，我交出来。'],
    保温杯奶茶: [10, '那不是珍珠，是黑枸杞！好吧，没收。'],
    鸡腿哑铃: [10, '我就说嘛，怎么越举越轻。'],
    跑步机衣架: [10, '原来它还能跑步？我试试！'],
    代跑的狗: [10, '它的步数也是步数！好，我自己走。'],
    盆栽烤肠: [10, '地里长的，不算蔬菜吗？'],
    外卖吊篮: [10, '别剪绳子！那是我的生命线！'],
    代餐饼干: [10, '代餐不是饭后吃的吗？好吧，戒了。'],
    无糖蛋糕: [10, '无糖是无糖，可照样长肉。不吃了！'],
  },
} satisfies Debt;

import type { Debt } from '#script/view/kinds/DebtLevel/Debt.ts';

/** What he says in another way than usual. */
export const SAID = {
  demand: '你看你碰的，赔钱！',
  boast: '我这可是大G！见过吗你？',
  threat: '社会上的事情少打听~',
  excuse: '这被你撞了，不得叫人来修嘛~',
  offer: '怎么，你也想坐我后座吗？',
  praise: '这制冷效果不错吧？',
};

/** 人物1 is the owner, 人物2 the rider, and 人物3 the owner as he looks in his car. */
export default {
  owes: 83000,
  finds: 10,
  claimant: '人物1',
  entries: {
    点击人物1: SAID.demand,
    点击人物2: '人物2|大哥，我推着车走的，都没挨着你！',
    结束: '不用赔了！我给你五星好评，别报警！',
    结束1: '人物3|不用赔了！求你带我下车，我害怕！',
  },
  clues: {
    碰瓷王者荣誉证书: [14000, SAID.threat],
    女骑手: [13000, '上回讹的那位？她怎么还在等我签收！'],
    后视镜的女人: [13000, `人物3|${SAID.offer}`],
    老头乐: [11000, SAID.boast],
    修车师傅: [11000, SAID.excuse],
    阴风空调: [11000, `人物3|${SAID.praise}`],
    蹲点计划: [10000, '人物3|干哪行没有指标？你是今天第三个。'],
    砖头后轮: [9000, '少个轮子怎么了？我都停这儿三年了！'],
    贴纸划痕: [8000, '划痕翘边了？你等我再按按！'],
    手画驾照: [8000, '人物3|驾照是自己画的，科目一是美术。'],
    超载: [7000, '人物3|才坐九个，都是我请的目击证人！'],
    半瓶白酒: [7000, '人物3|这是玻璃水，我先替车尝尝。'],
    禁停牌: [6000, '牌子怕冷，我给它披件衣服！'],
    锅盖方向盘: [6000, '人物3|反正也不开，盖泡面正好。'],
    洒了的外卖: [-3000, '汤都溅我鞋上了，再加三千！'],
  },
} satisfies Debt;

import type { Debt } from '#script/view/kinds/DebtLevel/Debt.ts';

export const PLEA = '帮帮我吧。';
/** What she says when he is still rich in her eyes, and when he is not. */
export const FOOLED = '亲爱的是我错怪你了！';
export const CURED = '骗子，这顿你自己结！';

export default {
  owes: 10000000,
  finds: 10,
  claimant: '男生',
  entries: {
    结束: `女生|${CURED}`,
    失败: `女生|${FOOLED}`,
  },
  clues: {
    脚踏游艇: [3000000, '游艇烧油不环保，我都是自己蹬。'],
    风筝飞机: [2500000, '私人飞机嘛，有风的时候才飞。'],
    车钥匙打火机: [2000000, '跑车钥匙，不就是用来点火的？'],
    画的名表: [1000000, '限量手绘款，一天能准两回！'],
    澡堂黑卡: [800000, '这卡全城通用，还送一次搓背。'],
    保镖老爸: [400000, '女生|你的保镖，怎么喊你回家吃饭？'],
    拼单西装: [200000, '六个人拼的，八点得脱给老三。'],
    二手鲜花: [60000, '女生|“一路走好”？这花你哪儿捡的！'],
    折扣套餐: [30000, '九块九怎么了？我请了八十人帮砍！'],
    电话欠费通知: [9950, '女生|刚才那三个亿，你是跟谁谈的？'],
  },
} satisfies Debt;

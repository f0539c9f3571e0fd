/*
 * Sets the bill, the ten finds allowed and the owner's reply to each clue, keyed by the name of
 * the picture part. The two clues with negative numbers add to the bill instead of cutting it.
 */
import type { Debt } from '#script/view/kinds/DebtLevel/Debt.ts';

/** What the guests say, by who of them was asked first: he begins, the other one agrees. */
export const guests: Record<string, Record<string, string>> = {
  大壮: { 大壮: '十串肉要八千八？', 小美: '对呀，这羊是镀金的吗？' },
  小美: { 小美: '亲爱的，账单是不是多打了个零？', 大壮: '不，是他多长了个胆！' },
};

/**
 * The field also turns guests inside out, from line to speaker: '十串肉要八千八？' gives 大壮. A line used
 * by both guests would keep only the later speaker.
 */
export default {
  owes: 8888,
  finds: 10,
  claimant: '老板',
  closing: '付不起？洗碗去，洗到天亮！',
  taps: { 老板: '本店明码标价，看不清是你近视！' },
  clues: {
    坑人烧烤: [1300, '谁把油擦掉了？那层油才是我的招牌！'],
    头皮屑: [1300, '什么头皮屑？那是手工椒盐！'],
    鸭肉羊串: [1200, '鸭子就不能有当羊的梦想吗？'],
    地沟油: [1200, '地沟怎么了？这叫绿色循环！'],
    没洗过的锅: [1200, '这不是脏，是二十年的锅气！'],
    缺斤少两: [1200, '吸铁石？那、那是给肉补铁的！'],
    抠脚: [1100, '我抠脚用左手，串肉用右手，讲究！'],
    试吃蟑螂: [900, '那是本店试吃员，不领工资的！'],
    过期鸡翅: [900, '过期三年？那叫陈年风味！'],
    掺水啤酒: [700, '多加点水，这是为你们的肝好！'],
    回收竹签: [700, '这签子有包浆，年轻人不懂。'],
    自送锦旗: [700, '我妈送的怎么了？我妈也是顾客！'],
    天价菜单: [700, '肉串十块，竹签另收八百，哪里贵了？'],
    收费纸巾: [-600, '纸巾一碰六百，拆了不退！'],
    餐前花生: [-800, '花生米动一粒，收一盘！'],
  },
  also: Object.fromEntries(
    Object.values(guests).flatMap((talk) => Object.entries(talk).map(([who, line]) => [line, who])),
  ),
} satisfies Debt;

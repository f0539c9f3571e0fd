/** What names are made of. */
export interface NameFile {
  /** Surnames and given names. */
  xing: readonly string[];
  ming: readonly string[];
  /** For each surname the given names that make a true name with it, counted from 1. */
  goodIds: readonly (readonly number[])[];
}

const SURNAMES = ['王', '李', '张', '刘', '陈', '杨', '林', '周'];
export const names: NameFile = {
  xing: SURNAMES,
  ming: [
    '子涵',
    '欣怡',
    '浩然',
    '雨桐',
    '思远',
    '晓彤',
    '一诺',
    '嘉宁',
    '铁蛋',
    '狗剩',
    '大锤',
    '二丫',
    '富贵',
    '翠花',
  ],
  goodIds: SURNAMES.map(() => [1, 2, 3, 4, 5, 6, 7, 8]),
};

/** The wrong name of one who was asked for the true one. */
export const JOKE_NAMES = ['翠花', '王二狗', '李狗蛋', '张铁柱', '赵大锤', '猪八戒', '牛魔王', '班主任', '五花肉', '小龙虾', '年终奖']; // biome-ignore format: a list

/** The seconds for which each caption stays. */
export const soundTime = {
  我是一个占卜师: 1.8,
  你是否相信我能算到你初恋的名字: 3.5,
  '请把你初恋的名字写在手上，注意不要让我看见。': 3.8,
  '现在，心中默念她（他）的名字，嘘！不要说出来': 5,
  '请用你的手指触碰我的手，我将与你建立心灵感应。': 4.7,
  '好，可以了！': 1.2,
  现在就是见证奇迹的时刻: 2.7,
  '你准备好了吗？我将唤醒你尘封的回忆！': 3.9,
  '嗯？不对吗？搞错了，再来一次！': 3.3,
  '你初恋的名字应该是......': 3,
};

/** The clips of the two hands. */
export const HandClip = {
  左手待机: 'daiji_L',
  右手待机: 'daiji_R',
  左手盖住: 'gaizhu_L',
  右手盖住: 'gaizhu_R',
  请: 'qing_L',
  请回默认: 'qingMoRen_L',
  伸: 'shen_R',
  伸左: 'shen_L',
  嘘: 'xu_L',
  嘘回伸: 'xuShen_L',
  抓卷轴: 'reng_R',
  开卷轴: 'kai_R',
} as const;

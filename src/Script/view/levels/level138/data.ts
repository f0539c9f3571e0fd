/** What goes into whose pot, and what he says of it. Those that share a belt are equally long. */
export const pots = {
  根: {
    words: ['红薯', '胡萝卜', '人参', '白萝卜', '葛根'],
    remarks: { 红薯: '待会儿都离我远点！', 人参: '这盘谁买单？', wrong: '你这是没根没据！' },
  },
  茎: {
    words: ['土豆', '莲藕片', '生姜', '莴笋条', '芋头'],
    remarks: {
      土豆: '没想到吧，它是茎！',
      生姜: '又想冒充土豆！',
      莲藕片: '就数它心眼多！',
      wrong: '生物课睡着了吧？',
    },
  },
  叶: {
    words: ['菠菜', '大白菜', '韭菜', '油麦菜', '生菜'],
    remarks: { 韭菜: '同是天涯被割人！', 生菜: '煮熟了还叫生菜？', wrong: '这不是我的菜！' },
  },
  果: {
    words: ['黄瓜', '西红柿', '辣椒', '四季豆', '茄子'],
    remarks: { 辣椒: '这果子会咬人！', 茄子: '谁在拍照？', 黄瓜: '明明是绿的！', wrong: '后果自负哦！' },
  },
};
export type Pot = keyof typeof pots;

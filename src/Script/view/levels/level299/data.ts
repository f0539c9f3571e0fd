const BROTHERS = '能参加自己兄弟的婚礼是件非常幸福的事。';

/** Each token of love: the `name` on its card, and the `sound` that the caption shows and says. */
export const answerMsg = {
  钻戒1: { name: '钻戒', sound: '这颗钻戒据说一人只能定一次。' },
  父母: { name: '父母', sound: '最幸福的婚姻莫过于父母的见证。' },
  兄弟1: { name: '兄弟', sound: BROTHERS },
  兄弟2: { name: '兄弟', sound: BROTHERS },
  同心锁1: { name: '同心锁', sound: '这是他们爱情的信物。' },
  誓词: { name: '誓词', sound: '希望他们的婚姻如誓言中那么坚定。' },
  摄影机: { name: '摄影机', sound: '它记录了他们最幸福的时刻。' },
  钻戒2: { name: '钻戒', sound: '看起来她是多么的心痛。' },
  爱的结晶: { name: '爱的结晶', sound: '这是他们爱的结晶。' },
  爱的牵挂: { name: '爱的牵挂', sound: '看来他是个恋家的男人。' },
  爱的记录: { name: '爱的记录', sound: '他还是没吃上幸福的晚宴。' },
  爱的便当: { name: '爱的便当', sound: '她多么希望他能够起来吃一口。' },
  爱的期望: { name: '爱的期望', sound: '这条门缝集聚了她所有的期望。' },
  爱的礼物: { name: '爱的礼物', sound: '看来他准备的礼物没能亲手给到妻子。' },
  同心锁2: { name: '同心锁', sound: '他无数的话语都在深藏在这了。' },
};
export type Token = keyof typeof answerMsg;

export const OPENING = '这是一场令人羡慕且幸福的婚礼';

import type { Pieces } from '#script/view/kinds/JoinPieces/CharCombineRecord.ts';

/** What lies on the table at first, what can be made of it, and what the scale has to say. */
export const pieces: Pieces = {
  雪: { combination: ['雨', '彐'], description: '0.02克，还在化' },
  冷: { combination: ['冫', '令'], description: '5克，冻得直抖' },
  尘: { combination: ['小', '土'], description: '0.001克，别喘气' },
  毛: { description: '0.01克，鸿毛本毛' },
  羽: { description: '0.05克，差点飞了' },
  山: { description: '超重！秤要塌了' },
  零: { combination: ['雨', '令'], description: '0克！！！', right: true, sound: '零蛋' },
  翎: { combination: ['令', '羽'], description: '0.3克，孔雀在找它' },
  岭: { combination: ['山', '令'], description: '超重！翻不过去' },
  雨: { description: '2克，越称越湿' },
  令: { description: '1克，立即执行' },
  彐: { description: '8斤，念jì，是猪头' },
  冫: { description: '2克，两滴冰水' },
  小: { description: '1克，真的很小' },
  土: { description: '1斤，有点土' },
};

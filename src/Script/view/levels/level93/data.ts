import type { Pieces } from '#script/view/kinds/JoinPieces/CharCombineRecord.ts';

/** What lies on the bench at first, what can be made of it, and what the meter shows. */
export const pieces: Pieces = {
  雷: { combination: ['雨', '田'], description: '120分贝，雨点小' },
  鸣: { combination: ['口', '鸟'], description: '80分贝，没惊到人' },
  好: { combination: ['女', '子'], description: '90分贝，满堂彩' },
  闯: { combination: ['门', '马'], description: '85分贝，门没了' },
  犬: { description: '0分贝，它缺张嘴' },
  虫: { description: '20分贝，专挑半夜' },
  妈: { combination: ['女', '马'], description: '999分贝！！！', right: true, sound: '全名' },
  吠: { combination: ['口', '犬'], description: '100分贝，快递到了' },
  吗: { combination: ['口', '马'], description: '40分贝，在吗？' },
  问: { combination: ['门', '口'], description: '0分贝，没人举手' },
  如: { combination: ['女', '口'], description: '如雷贯耳？只是如' },
  蚂: { combination: ['虫', '马'], description: '1分贝，正在搬家' },
  闽: { combination: ['门', '虫'], description: '70分贝，爱拼才会赢' },
  虽: { combination: ['口', '虫'], description: '30分贝，但是……' },
  独: { combination: ['犬', '虫'], description: '0分贝，没人搭话' },
  犸: { combination: ['犬', '马'], description: '0分贝，猛犸灭绝了' },
  雨: { description: '45分贝，正好睡觉' },
  田: { description: '60分贝，蛙声一片' },
  口: { description: '50分贝，光说不练' },
  鸟: { description: '55分贝，起得太早' },
  女: { description: '50分贝，还没当妈' },
  子: { description: '0分贝，准在闯祸' },
  门: { description: '75分贝，谁摔的？' },
  马: { description: '70分贝，马马虎虎' },
};

/*
 * The wheels and patterned replies of one talking puzzle, with the sentence that wins it.
 */
import { type Phrases, WINS } from '#script/view/kinds/PhraseWheels/PhraseWheelData.ts';

/** What a doctor may say to get a granny back on her feet. */
export const phrases: Phrases = {
  wheels: [
    ['医院', '广场', '学校', '超市', '银行'],
    ['床位', '舞伴', '鸡蛋', '大米', '假牙'],
    ['涨价了', '被抢了', '免费送', '打九折', '不见了'],
  ],
  replies: {
    '超市 鸡蛋 免费送': WINS,
    '* 鸡蛋 免费送': '那儿的早领过了，\n换个地方！',
    '* 鸡蛋 打九折': '才九折？\n我脚趾头动了一下。',
    '* 鸡蛋 *': '鸡蛋？有点感觉了，\n来个好消息！',
    '广场 舞伴 被抢了': '抢就抢吧，\n他老踩我脚。',
    '* 大米 免费送': '大米扛不动，\n有没有轻点儿的？',
    '* * 免费送': '免费是好，\n可这个我不缺。',
    '* 床位 *': '床位咋了？\n我自带轮椅。',
    '* 假牙 *': '我这口牙，\n还能嗑核桃！',
    '超市 * *': '超市？地方对了，\n你接着说！',
  },
  other: ['哎哟，腿更软了……', '跟我有啥关系？', '大夫，\n你这药不对症啊。'],
};
/**
 * One word from each wheel, in wheel order. Joined by spaces they give the key in replies that
 * leads to WINS, so change both together.
 */
export const solution = ['超市', '鸡蛋', '免费送'];

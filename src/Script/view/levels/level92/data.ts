/*
 * The wheels and replies of a phone call, with the sentence that wins it. Where two keys can fit
 * one sentence, the narrower stands above the broader.
 */
import { type Phrases, WINS } from '#script/view/kinds/PhraseWheels/PhraseWheelData.ts';

/** What a son may say to fetch his father home from the river. */
export const phrases: Phrases = {
  wheels: [
    ['我', '小偷', '奶奶', '妈妈', '狗子'],
    ['想要', '做好了', '挖出了', '弄丢了', '吃光了'],
    ['作业', '红烧肉', '遥控器', '私房钱', '仙人掌'],
  ],
  replies: {
    '妈妈 挖出了 私房钱': WINS,
    '奶奶 挖出了 私房钱': '没事，\n你奶奶跟我一伙的。',
    '小偷 * *': '咱家有你妈在，\n小偷自求多福吧。',
    '* 挖出了 私房钱': '快埋回去！\n别让那个人看见！',
    '* * 私房钱': '嘘！埋得那么深，\n谁也动不了。',
    '* 吃光了 仙人掌': '不扎嘴吗？\n花盆没动就行。',
    '* * 仙人掌': '仙人掌不要紧，\n要紧的在它底下。',
    '* * 作业': '作业的事，\n找你妈去。',
    '* * 红烧肉': '给我留两块，\n鱼还没开口呢。',
    '* 挖出了 *': '挖？！吓死我了，\n不是那个就好。',
  },
  other: ['小点声，\n鱼都吓跑了！', '多大点事，挂了！', '喂？信号不好——'],
};
/**
 * Must spell the WINS key of replies, one word per wheel in order.
 */
export const solution = ['妈妈', '挖出了', '私房钱'];

export const REAL = '真悟空';
export const FAKE = '假悟空';
export type Identity = typeof REAL | typeof FAKE;
/** Where the answers of each are among the sounds. */
export const FOLDERS: Record<Identity, string> = { [REAL]: '悟空', [FAKE]: '六耳猕猴' };
export const PRINCESS = '铁扇公主';

/** A question, who cuts in, both answers, and who has a word for each; '' is nobody and nothing. */
export type QuestionRow = Record<
  '人物' | '问题' | `${'问题' | Identity}互动${'人物' | '对话'}` | `${Identity}回答`,
  string
>;

/** Both answer this one at once, and one of them forgets somebody. */
export const HEAD_COUNT = '我有几个徒弟？';
/** After this the companions want their share too. */
export const MY_SHARE = '那我的呢？';
/** Whoever says one of these stays a second longer, to let it sink in. */
export const POINTED = ['你有问过我吗？', '好你个老牛，你给我等着', '看人真准', '老弟，你别睁眼说瞎话'];

type Aside = readonly [who?: string, line?: string];
type Answer = readonly [answer: string, ...Aside];
const row = (人物: string, 问题: string, real: Answer, fake: Answer, cutIn: Aside = []): QuestionRow => ({
  人物,
  问题,
  问题互动人物: cutIn[0] ?? '',
  问题互动对话: cutIn[1] ?? '',
  真悟空回答: real[0],
  真悟空互动人物: real[1] ?? '',
  真悟空互动对话: real[2] ?? '',
  假悟空回答: fake[0],
  假悟空互动人物: fake[1] ?? '',
  假悟空互动对话: fake[2] ?? '',
});

export const questions = [
  row('唐僧', HEAD_COUNT, ['三个，外加一匹马。'], ['两个，俺和八戒。']),
  row('唐僧', '为师念的咒，好听吗？', ['别念了，头要炸了！'], ['好听，再来一段！']),
  row(
    PRINCESS,
    '借扇子那天，你躲在哪儿？',
    ['嫂嫂肚里，挺宽敞。', PRINCESS, '你有问过我吗？'],
    ['陪牛哥在外头相亲。', PRINCESS, '好你个老牛，你给我等着'],
  ),
  row(PRINCESS, '我的扇子有什么用？', ['能灭火，还能扇飞俺。'], ['三档风，还会摇头。']),
  row(
    '牛魔王',
    '你嫂子脾气怎么样？',
    ['见面就砍了俺十几剑。'],
    ['温柔，从不动手。', '牛魔王', '老弟，你别睁眼说瞎话'],
    [PRINCESS, '想好了再说！'],
  ),
  row('牛魔王', '当年结拜，我排第几？', ['你老大，俺老七。'], ['排第八，可您最帅！', '牛魔王', '看人真准']),
  row('龙王', '定海神针有多重？', ['一万三千五百斤，不还！'], ['二斤半，明天就还。']),
  row('老君', '我那五葫芦金丹呢？', ['当炒豆吃光了。', '唐僧', MY_SHARE], ['俺从来不偷嘴！']),
];

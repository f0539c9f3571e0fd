/** Every line, and who says it. */
export const lines = {
  '怪你！': 'woman',
  '都怪你！': 'granny',
  '小孩考成这样，都是你惯的！': 'woman',
  '小孩考成这样，你怎么管的？': 'granny',
  '怎么办，怎么办。': 'man',
  '这瓜真香！': 'boy',
  '钱都花到这上面了？不知道孩子读书用啊？': 'granny',
  '老是买这些骗人的东西，真当钱好赚啊？': 'woman',
  '孩子还小，他懂什么？': 'woman',
  '孩子还小，他懂什么？ ': 'granny',
  '你知道这多少钱买的嘛？说丢就丢？': 'granny',
  '精力都用在这上面，小孩子不管！': 'granny',
  '办卡只办一张，不想活了？': 'woman',
  '老娘白养你几十年！！': 'granny',
  '你不爱我了！': 'woman',
  '和你结婚这么多年了，大饼我都快吃吐了！': 'woman',
  '我吃你爸的饼吃了一辈子，你还给我吃？': 'granny',
  '我是阳老师，来家访，有人嘛？': 'scholar',
} as const;
export type Line = keyof typeof lines;

export type Woman = '老婆' | '老妈';
export const SCOLDS = 'datou_fengnu_shuohua';
export const SMILES = 'weixiao_daiji';

/** How she takes a present, and who then says what, in which clip and for how long. */
export type Complaint = readonly [takes: string, speaker: Woman, clip: string, seconds: number, line: Line];

/** Presents that only lead to words, by who gets them. */
export const presents = {
  美容卡: {
    老婆: [SMILES, '老妈', SCOLDS, 2.5, '精力都用在这上面，小孩子不管！'],
    老妈: [SMILES, '老婆', SCOLDS, 2.5, '办卡只办一张，不想活了？'],
  },
  红包: {
    老婆: [SMILES, '老妈', 'kuqi_shuohua_da', 2, '老娘白养你几十年！！'],
    老妈: [SMILES, '老婆', 'datou_kuqi_shuohua', 2, '你不爱我了！'],
  },
  大饼: {
    老婆: ['datou_kuqi', '老婆', 'datou_kuqi_shuohua', 2.5, '和你结婚这么多年了，大饼我都快吃吐了！'],
    老妈: ['datou_fengnu', '老妈', SCOLDS, 2.5, '我吃你爸的饼吃了一辈子，你还给我吃？'],
  },
} as const satisfies Record<string, Record<Woman, Complaint>>;

/** Every line, and who says it. The player's own are told in the caption. */
export const lines = {
  '终于找到个兼职了。': 'lad',
  '结账！': 'woman',
  '我手机没电了。': 'woman',
  '那还是下次再买吧。': 'woman',
  '哥哥，能帮我拿一下这个玩具嘛？': 'boy',
  '谢谢哥哥。': 'boy',
  '这不是隔壁的班花么？': 'lad',
  '这么晚还不回宿舍？': 'lad',
  '你不是6班的小博嘛？怎么在这上班？': 'beauty',
  '是啊，我在这里做兼职。': 'lad',
  '你怎么这么晚还在这买东西？': 'lad',
  '不说话，装什么高冷，哼！': 'beauty',
  '多少钱？': 'ghost',
  '扫码枪坏了，扫不了。': 'lad',
  '下班了吧，等你开黑呢，快点来。': 'man',
} as const;
export type Line = keyof typeof lines;

/** What the player could say to a girl who knows his name. */
export const replies = { 选择1: '是啊，我在这里做兼职。', 选择2: '你怎么这么晚还在这买东西？' } as const;

/** What lies on the counter when the shift begins. Each line has cost somebody his life. */
export const rules = [
  '只收扫码，不收现金。\n客人扫不了码，就把商品收回来。',
  '货架顶上的玩具，不要亲手去碰。\n客人够不着，就给他一张凳子。',
  '听见敲门声，躲进柜子。\n仓库里没有人，门外也没有。',
  '叫得出你名字的客人，\n只管扫码，不要答话。',
  '穿红裙、遮着脸的客人不能结账。\n指指扫码枪，说它坏了。',
  '六点下班，一分钟也不能早。\n钟要是停了，找工具把它拨到六点。',
] as const;

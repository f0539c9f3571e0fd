/** Every line, and who says it. */
export const lines = {
  '老板，下班了，我先回家了。': 'woman',
  '美女，搭车嘛？送你一程。': 'boss',
  '你别不识抬举。': 'boss',
  '不用了，我朋友在前面等我。': 'woman',
  '需要我帮忙嘛？你不是说我是你朋友嘛？': 'monster',
  '姑娘，回幸福小区吧？走左边这条路更近。': 'granny',
  '我的玩具掉垃圾桶了，能帮我捡一下嘛？': 'boy',
  '谢谢！': 'boy',
  '希希，我去上班了，我带了早餐，你要不要吃？': 'scholar',
  '我把你早餐吃了，你吃什么？': 'woman',
  真是可惜了: 'woman',
  '亲爱的，时间快到了，赶紧和我回家吧。': 'man',
} as const;
export type Line = keyof typeof lines;

/** Seconds that are left to her at the gate. */
export const LAST_SECONDS = 10;

export const rules = [
  '别上陌生人的车，也别顶撞他。\n指着远处的人影，说那是你朋友。',
  '身后有人说话，千万别回头。\n你的包里有防狼喷雾。',
  '不要相信任何人说的近路。\n看看手机，跟着导航走。',
  '不要把手伸进垃圾桶。\n要捡东西，请用工具。',
  '凌晨两点，没有人去上班。\n别接他的早餐，猫会帮你。',
  '记住：你没有男朋友。\n十秒内转路牌，搬路障，走小巷。',
] as const;

/** Every line, and who says it. The driver's own are told in the caption. */
export const lines = {
  '第一天上班，希望出车能顺利。': 'man',
  '这么晚了，怎么还堵车？': 'man',
  '师傅，这车到黄泉站嘛？': 'boss',
  还有五站: 'man',
  '我也不太清楚。': 'man',
  '谢谢！': 'boss',
  '小哥哥，我行李太多了，能帮我拿一下嘛？': 'woman',
  怎么什么奇怪的人都有: 'man',
  '哥哥，能帮我拿一下交通卡嘛？': 'beauty',
  '谢谢哥哥。': 'beauty',
  '辛苦了兄弟，下班吧！': 'worker',
  '终于下班了。': 'man',
} as const;
export type Line = keyof typeof lines;

/** Who waits at a stop. */
export type Passenger = '胖子' | '行李女' | '僵尸' | '屁股女';
export const PLATFORM = '站台人/站台';

export const rules = [
  '本线路夜里不会堵车。\n前面那辆是纸糊的，踩油门。',
  '有人问路，不要开口。\n让他自己看路线牌。',
  '行李比人还多的乘客，不载。\n别问箱子里是谁，关门。',
  '听到尖叫，五秒内踩油门，\n再急刹车。千万别看后视镜。',
  '不要用手碰乘客的任何东西。\n车上备有夹子。',
  '终点站没有调度员，别开门。\n看手机，六点整才算下班。',
] as const;

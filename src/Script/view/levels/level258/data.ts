/** The rounds of the night, in their order, by what comes into the room or by what must be done. */
export const HauntRound = {
  棺材: 0,
  纸钱: 1,
  脚印: 2,
  绣花鞋: 3,
  纸人: 4,
  牌位: 5,
  长明灯: 6,
  八卦镜拖到画上: 7,
  剪刀剪绳子: 8,
  人物放柜子: 9,
  游戏结束: 10,
} as const;

/** What the guest says. */
export const GUEST = {
  arrives: '今晚只好待在这了，先把房间收拾下吧！',
  sniffs: '嗯~有味道！',
  repents: '额，我错了！',
  hangs: '救我救我',
  hides: '好像有人来了先找个地方躲起来',
};
export const WATCH_OUT = '请仔细观察房间的变化';
export const INVITATION = '既然来了，就多留一会吧！';

/** How far from the middle the eyelids are while the eyes are open. */
export const EYES_OPEN = 1500;

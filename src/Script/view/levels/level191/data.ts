/** A sticker: its words, its middle on the screen, how far it slants counter-clockwise, and its colour. */
export type Sticker = readonly [marked: string, x: number, y: number, angle: number, color: string];

export const stickers: readonly Sticker[] = [
  ['新手请多包函{涵}', 0, 104, 2, '#ffe14d'],
  ['驾照考了八便{遍}', 0, -4, -2, '#ffffff'],
  ['分不青{清}刹车油门', 0, -142, 1, '#ffffff'],
  ['转湾{弯}全靠缘分', -30, -248, -2, '#c8ef8f'],
  ['上坡必定息{熄}火', 26, -356, 2, '#ffd5e2'],
  ['别按了越摧{催}越慢', 0, -484, 0, '#ffe14d'],
];

/** The policeman has plenty of time: so has the car. */
export const remarks = {
  函: '罚单会发函给你！',
  便: '教练给你行方便了吧？',
  青: '我脸都吓青了！',
  湾: '难怪刚从河湾捞上来。',
  息: '你还是歇息吧！',
  摧: '护栏就是你摧毁的？',
  miss: '这个字没违章！',
};

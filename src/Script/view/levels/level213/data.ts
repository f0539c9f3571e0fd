/** What she says, and for how many seconds. */
export const seconds = {
  从来没有过的感觉: 2,
  你怎么知道我在减肥: 1.5,
  暖和多了: 2,
  吃这个人家会漏气的: 2.5,
  '我什么档次，你给我吃这个!': 2.2,
  '喝在嘴里，暖在心里！': 2,
  '什么味道，好奇怪': 1.5,
  '哎！一人我饮酒醉': 2.5,
} as const;
export type Line = keyof typeof seconds;

/** The patches that do not hold, and the clip in which each comes off. */
export const patches = { 窗户报纸: '1', 窗户胶带: '2', 水管报纸: '3', 房顶胶带: '4', 房顶报纸: '5' } as const;
export type Patch = keyof typeof patches;

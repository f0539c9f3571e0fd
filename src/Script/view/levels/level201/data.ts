/** What the mother says at each tap, and how many seconds that pang takes. */
export const PANGS = { 点击第一下: 2.3, 点击第二下: 2, 点击第三下: 0.5 };

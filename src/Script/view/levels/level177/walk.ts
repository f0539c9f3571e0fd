/*
 * Plays the level to its end, taking five answers in plain view, then the pillow, then the other
 * five.
 */
import { walk } from '#workbench';

/**
 * The two swipes must come before 充电器 is tapped, as it stays inactive until the second push; 80 is
 * well over the 50 a push needs.
 */
export default walk(async (p) => {
  for (const trace of ['病号炸鸡', '发烫手柄', '自签假条', '糖豆药片', '被窝球鞋']) await p.tap(trace);
  for (let push = 0; push < 2; push++) await p.swipe('枕芯', -80, 0);
  await p.shot('pillow');
  for (const trace of ['充电器', '小熊代打', '装病指南', '开水体温', '盆栽喝药']) await p.tap(trace);
});

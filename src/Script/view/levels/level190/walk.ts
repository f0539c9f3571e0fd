/*
 * Opens the envelope of level 190, then taps the ten odd things.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  // Has to come first, as 礼金纸钱 is hidden until the envelope opens.
  await p.swipe('红包', 0, 90);
  await p.shot('envelope');
  for (const odd of [
    '礼金纸钱',
    '白骨竹',
    '棺材嫁妆',
    '喜宴路牌',
    '纸扎轿夫',
    '骷髅吹手',
    '公鸡新郎',
    '媒婆没脚',
    '白事灯笼',
    '贺喜花圈',
  ])
    await p.tap(odd);
});

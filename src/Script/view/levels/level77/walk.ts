/*
 * Unrolls the banner first, as it is hidden until then, and taps all twelve answers.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.swipe('锦旗条', 0, -90);
  await p.wait(0.6);
  await p.shot('banner');
  for (const odd of [
    '锦旗',
    '教练上树',
    '破墙而出',
    '顺走晾衣绳',
    '斑马线起皱',
    '倒车入湖',
    '四轮朝天',
    '轮胎先交卷',
    '路锥煎饼',
    '侧方叠车',
    '狗都戴头盔',
    '方向盘拔了',
  ])
    await p.tap(odd);
});

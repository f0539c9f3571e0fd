/*
 * Plays the level with real taps and drags, uncovering the hidden finds first and picking them
 * afterwards, with pictures taken on the way.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const fitting of ['智能空调', '电线短路', '高端淋浴', '马桶喷泉', '海藻过滤系统', '窗户']) await p.tap(fitting);
  await p.drag('锤子', '二手抵押房');
  // Outlasts the hammer's cooldown of 1 s.
  await p.wait(1.1);
  await p.drag('锤子', '砸地板点');
  await p.wait(1.1);
  await p.drag('抹布', '墙');
  await p.wait(1.4);
  await p.drag('大力', '床');
  // Short enough to catch him still on his way up and down.
  await p.wait(0.3);
  await p.shot('defects');
  await p.wait(1.2);
  await p.drag('锤子', '销售');
  await p.wait(0.8);
  await p.shot('hurt');
  for (const [clue, page] of [
    ['假新闻', '电视'],
    ['天价物业费', '物业费'],
  ] as const) {
    await p.tap(clue);
    await p.wait(0.6);
    await p.shot(page === '电视' ? 'news' : 'fees');
    await p.tap(page);
  }
  for (const clue of ['二手抵押房', '幼儿园', '绿草地', '隔热层', '电线短路', '马桶喷泉', '高端淋浴'])
    await p.tap(clue);
  await p.tap('吊灯');
  await p.wait(1.6);
  await p.shot('lamp');
  // With the 1.6 s above this makes 2.1 s, just past the 2 s the lamp needs to count.
  await p.wait(0.5);
});

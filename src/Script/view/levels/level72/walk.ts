/*
 * Taps the filter first, for a picture without it, then the other nine oddities.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('网红滤镜');
  await p.wait(1);
  await p.shot('unfiltered');
  for (const odd of [
    '大葱椰树',
    '公鸡海鸥',
    '咸蛋落日',
    '半艘游艇',
    '手举海豚',
    '墨水染海',
    '洗衣粉浪花',
    '现刷粉沙',
    '三档海风',
  ])
    await p.tap(odd);
});

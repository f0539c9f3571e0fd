import { walk } from '#workbench';

export default walk(async (p) => {
  await p.swipe('屏风', -120, 0);
  await p.swipe('盖子', 100, 60);
  await p.wait(1.1);
  await p.shot('served');
  for (const odd of [
    '生日应援',
    '九转大肠',
    '火冒三丈',
    '高压警报',
    '偷拔插头',
    '齁死对手',
    '厨艺全靠剪',
    '外卖代厨',
    '甲鱼越狱',
    '评委加餐',
  ])
    await p.tap(odd);
});

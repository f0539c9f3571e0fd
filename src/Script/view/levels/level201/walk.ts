import { walk } from '#workbench';

export default walk(async (p) => {
  await p.swipe('小白龙云', 320, 0);
  await p.drag('鸡翅', 'showImg/摆设');
  for (let i = 0; i < 3; i++) await p.drag('蛋挞', '小二');
  await p.swipe('女儿国牌匾', 0, -2 * 92 * p.level.child('照片/showMask/showImg').scale); // two names on
  for (let i = 0; i < 3; i++) {
    await p.tap('孕妇');
    await p.wait(2.4);
  }
  await p.shot('unmasked');
  for (const odd of ['哪吒', '小白龙', '托塔天王', '唐僧', '女儿国国王', '孙悟空', '猪八戒', '沙僧', '红孩儿'])
    await p.tap(odd);
});

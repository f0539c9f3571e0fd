import { walk } from '#workbench';

export default walk(async (p) => {
  await p.swipe('窗户', 120, 0);
  for (let i = 0; i < 3; i++) await p.tap('敲门');
  await p.drag('硬币', '鬼推磨');
  await p.drag('鬼吹灯', '鬼吹灯点');
  await p.wait(1);
  await p.shot('dark');
  await p.tap('鬼火');
  await p.drag('笔', '鬼画符');
  await p.wait(4.6);
  await p.shot('all');
  for (const odd of ['鬼画符', '有钱能使鬼推磨', '鬼鬼祟祟', '小气鬼', '鬼压床', '酒鬼', '捣蛋鬼']) await p.tap(odd);
});

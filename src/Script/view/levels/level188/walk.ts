import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['旱鸭子', '落汤鸡', '白眼狼', '铁公鸡', '替罪羊']) await p.tap(odd);
  await p.swipe('老虎', 120, 0);
  await p.wait(0.9);
  await p.shot('torn');
  for (const odd of ['纸老虎', '绿胶鞋', '地头蛇', '三脚猫', '井底之蛙']) await p.tap(odd);
});

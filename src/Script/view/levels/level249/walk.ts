import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['机器学习', '深度学习', '云计算', '程序猿']) await p.tap(odd);
  await p.tap('人工智能门');
  await p.tap('智能音箱');
  await p.wait(1);
  await p.tap('人工智能门');
  await p.wait(0.6);
  await p.shot('door');
  for (const device of ['充电口', '智能眼']) {
    await p.bringIntoView('扫描仪');
    await p.drag('扫描仪', p.beside(device, 0, -95));
    await p.shot(device);
    await p.tap(device);
  }
  await p.tap('closeViewBtn');
  await p.shot('closed');
  for (const odd of ['人工售货', '真人机器人', '无人驾驶', '鼠标']) await p.tap(odd);
});

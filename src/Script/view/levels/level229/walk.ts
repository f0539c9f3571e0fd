/*
 * Finds all fourteen oddities of level 229, with three screenshots on the way.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(0.5);
  await p.shot('dinner');
  // 透明女孩 has to be tapped before the camera hides her.
  for (const odd of ['饭上插香', '敲碗', '炸毛黑猫', '透明女孩']) await p.tap(odd);
  await p.tap('手机');
  await p.tap('柜门');
  await p.wait(0.5);
  await p.shot('camera');
  for (const odd of ['祭字', '挂山纸', '诡异的纸灯', '黑影', '木匣子', '长明灯']) await p.tap(odd);
  await p.tap('关闭相机');
  await p.wait(0.3);
  await p.shot('closed');
  // The cabinet was left open, so the watch shows again at once.
  await p.tap('手机');
  for (const odd of ['满头白发', '纸房子', '纸钱', '破旧的手表']) await p.tap(odd);
});

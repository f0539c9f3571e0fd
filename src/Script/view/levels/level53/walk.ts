/*
 * Plays the level through; the curtain is flicked away before the dowager behind it is tapped.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['上房揭瓦', '隔墙有耳', '招风耳']) await p.tap(odd);
  await p.swipe('窗帘', 120, 0);
  await p.wait(0.7);
  await p.shot('curtain');
  for (const odd of ['垂帘听政', '水缸', '井底之娃', '看报大爷', '卧草', '吃瓜群众', '窃听鸡']) await p.tap(odd);
});

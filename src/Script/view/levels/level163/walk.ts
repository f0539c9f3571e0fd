/*
 * Taps the ten odd ones in two halves, with a picture taken between them.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['摇摇车', '八十岁公主', '地中海小辫', '奶瓶装咖啡', '退休小朋友']) await p.tap(odd);
  await p.wait(1);
  await p.shot('half');
  for (const odd of ['兔耳总裁', '棒棒糖下酒', '跪求免票', '络腮胡宝宝', '打滚的老爸']) await p.tap(odd);
});

/*
 * Taps 灯塔 alone for the first picture, then again with ten other finds, photographing midway.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('灯塔');
  await p.shot('faint');
  for (const odd of ['灯塔', '更衣室', '飞天外卖', '单手卸货', '隐身保安']) await p.tap(odd);
  await p.wait(0.5);
  await p.shot('signal');
  for (const odd of ['蝙蝠印记', '激光烤鱼', '口气保鲜', '吐丝补网', '水上漂', '猪头']) await p.tap(odd);
});

/*
 * Plays the level from the cupboard to the last finds, opening, dragging and waiting in the order
 * the scene needs, with named shots at the moments when the picture has changed.
 */
import { find } from '#script/view/kinds/DebtLevel/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('柜子');
  await find(p, '抽屉下');
  await p.shot('open');
  await p.drag('金面膜', '武大郎区域');
  await p.wait(1.2);
  await p.tap('抽屉上');
  await p.shot('handsome');
  await p.drag('增高鞋垫', '武大郎区域');
  await p.wait(0.7);
  await p.shot('growing');
  await p.wait(1.3);
  await p.tap('武大郎');
  await p.wait(0.3);
  await p.shot('tall');
  await find(p, ...['1800平豪宅', '头巾', '武松家书', '砒霜', '西门回扣', '两份婚书']);
  await p.shot('bare');
  await find(p, ...['美颜画像', '自夸的瓜', '叉竿', '炊饼']);
});

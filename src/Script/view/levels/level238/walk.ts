/*
 * Uncovers the hidden things first, then gathers ten: the stocking tapped on the way, five more,
 * and the last four.
 */
import { find } from '#script/view/kinds/DebtLevel/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.wait(0.5);
  await p.shot('opening');
  await p.drag('锤子', '地砖');
  await p.drag('男士钱包', '窗户');
  await p.tap('抽屉');
  await p.tap('丝袜1');
  // Works only after the tap above, since taking one stocking is what makes the other draggable.
  await p.drag('丝袜2', '大嫂的腿');
  await p.wait(4);
  await p.shot('ready');
  await find(p, ...['大哥的馈赠', '地上人间金卡', '男士金项链', '穿过的丝袜', '粉色贵宾']);
  await p.wait(0.6);
  await p.shot('poodle');
  await find(p, ...['美容欠条', '萝卜公章', '磨牙饼干', '可洗红漆']);
});

/*
 * Plays level 236 with its hidden finds brought out first: the wall is broken, then one stocking
 * is worn and the other brewed, before the collecting begins.
 */
import { find } from '#script/view/kinds/DebtLevel/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.wait(0.5);
  await p.shot('opening');
  await p.drag('锤子', '补墙缝');
  await p.waitFor('私房钱');
  await p.drag('丝袜1', '大嫂的腿');
  await p.drag('丝袜2', 'ad钙');
  await p.wait(3);
  await p.shot('ready');
  await find(p, ...['私房钱', '丝袜奶茶', '大嫂穿过的丝袜', '招生海报', '轻功钢丝', '面馆老板']);
  await p.wait(0.6);
  await p.shot('both');
  await find(p, ...['香蕉皮', '饼干砖', '徒弟工资', '赊账牌', '橡皮大刀']);
});

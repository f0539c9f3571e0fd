/*
 * Plays the level to its verdict. The flowers and the phone are tapped directly; the other finds
 * go through inspect, which works the glass.
 */
import { inspect } from '#script/view/kinds/DebtLevel/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('女的事件');
  await p.tap('二手鲜花');
  await p.tap('showImg/电话欠费通知');
  await p.wait(0.3);
  await p.shot('arrears');
  await p.tap('短信');
  await inspect(p, '镜下/折扣套餐');
  await p.wait(0.3);
  await p.tap('订单');
  await inspect(p, '澡堂黑卡', '车钥匙打火机', '画的名表', '保镖老爸', '风筝飞机', '脚踏游艇', '拼单西装');
  await p.wait(20);
  await p.tap('nowCheckBtn');
  await p.wait(1.5);
  await p.shot('unmasked');
});

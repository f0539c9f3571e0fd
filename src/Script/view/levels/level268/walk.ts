/*
 * Walks through all ten finds: five by lamplight, then the morgue, the greeter after her flicker,
 * and three in the dark.
 */
import { inspect } from '#script/view/kinds/DebtLevel/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(0.6);
  await p.shot('corridor');
  await inspect(p, '兽医执照', '医者人心', '心跳计价器', '可乐吊瓶', '杀猪刀');
  await p.tap(p.beside('showImg/太平间', 0, 0));
  await p.wait(3.5);
  await p.shot('dark');
  await p.hold('迎宾小姐姐', 1.2);
  await p.wait(2.2);
  await p.tap('迎宾小姐姐');
  await inspect(p, '肥羊名单', '死亡预约', '老病号');
});

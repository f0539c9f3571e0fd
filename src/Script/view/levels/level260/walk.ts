/*
 * Plays a winning round and takes three pictures on the way: the street, the certificate and the
 * mirror. Its ten finds add up to 108000, more than the 83000 owed, and avoid the spilt meal,
 * which costs 3000.
 */
import { inspect } from '#script/view/kinds/DebtLevel/walk.ts';
import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await p.wait(2.4);
  await p.shot('street');
  // Has to come before the glass is used: the lens rule for 女骑手 asks for the cat on the roof, and
  // the mirror shows the woman only if the cat was placed before the first look.
  await p.drag('黑猫', '黑猫点');
  for (const clue of ['砖头后轮', '贴纸划痕']) await p.tap(clue);
  await inspect(p, '女骑手', '修车师傅', '老头乐', '碰瓷王者荣誉证书');
  await p.wait(0.6);
  await p.shot('certificate');
  await p.tap('荣誉证书');
  await p.wait(2.2);
  await p.tap('进门');
  await p.wait(2.5);
  await p.tap('手画驾照');
  await inspect(p, '后视镜的女人');
  await p.wait(0.3);
  await p.shot('mirror');
  await p.tap('后视镜UI');
  await inspect(p, '阴风空调', '蹲点计划');
});

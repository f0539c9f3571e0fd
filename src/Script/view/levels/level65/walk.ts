import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['十六元', '人造月亮', '水中捞月', '大炸蟹', '长鹅奔月', '吴刚砍柜', '张灯结菜']) await p.tap(odd);
  await p.tap('礼盒'); // the same tap finds what is in it
  await p.tap('钥匙');
  await p.shot('key');
  await p.drag('钥匙', '锁');
  await p.wait(1);
  await p.shot('moon');
  await p.tap('月亮');
});

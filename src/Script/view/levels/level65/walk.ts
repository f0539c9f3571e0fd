import { walk } from '#workbench';

export default walk(async (p) => {
  for (const odd of ['十三点', '番茄灯笼', '水中捞月', '兔子壶', '拳击蟹', '跑鞋凳', '柚子帽']) await p.tap(odd);
  await p.tap('礼盒'); // the same tap finds what is in it
  await p.tap('钥匙');
  await p.shot('key');
  await p.drag('钥匙', '锁');
  await p.wait(1);
  await p.shot('moon');
  await p.tap('月亮');
});

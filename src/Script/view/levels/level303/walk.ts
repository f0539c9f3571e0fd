import { walk } from '#workbench';

export default walk(async (p) => {
  await p.tap('是');
  await p.waitFor('scene1');
  await p.wait(1.3);
  await p.shot('shop');
  await p.tap('黄皮纸');
  await p.wait(0.5);
  await p.shot('rules');
  await p.tap('alertTX/bg');

  await p.waitFor('酒吧女');
  await p.shot('door');
  await p.waitFor('酒吧女钱');
  await p.wait(0.5);
  await p.shot('girl');
  await p.tap('二维码');
  await p.wait(1.1);
  await p.tap('酒吧女商品');

  await p.waitFor('小孩');
  await p.wait(2.8);
  await p.shot('asks');
  await p.wait(2.4);
  await p.shot('child');
  await p.tap('凳子');
  await p.wait(0.5);
  await p.shot('carries');
  await p.wait(1);
  await p.shot('climbs');
  await p.wait(1.4);
  await p.shot('thanks');

  await p.waitFor('柜子');
  await p.wait(0.6);
  await p.shot('knock');
  await p.tap('柜子');
  await p.wait(1.6);
  await p.shot('hidden');
  await p.waitFor('眼睛');
  await p.wait(0.5);
  await p.shot('eyes');
  await p.tap('离开');

  await p.waitFor('班花');
  await p.waitFor('是啊，我在这里做兼职。');
  await p.wait(0.5);
  await p.shot('classmate');
  await p.tap('班花商品');

  await p.waitFor('付款码');
  await p.wait(0.5);
  await p.shot('red');
  await p.tap('扫码枪');
  await p.wait(1);
  await p.shot('broken');

  await p.wait(3);
  await p.tap('电话');
  await p.wait(1);
  await p.shot('phone');
  await p.wait(1.5);
  await p.shot('arrow');
  await p.drag('移动商品', p.beside('移动商品', -230, 40));
  await p.wait(0.4);
  await p.shot('screwdriver');
  await p.drag('螺丝刀', '钟');
  await p.wait(1);
  await p.shot('clock');
  await p.wait(1.3);
  await p.tap('下班');
});

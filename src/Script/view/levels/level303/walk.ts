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

  await p.waitFor('点击钱');
  await p.wait(0.5);
  await p.shot('girl');
  await p.tap('二维码');
  await p.wait(1.3);
  await p.shot('battery');
  await p.tap('点击商品');

  await p.waitFor('小孩1');
  await p.wait(2.8);
  await p.shot('asks');
  await p.wait(2.4);
  await p.tap('凳子');
  await p.wait(0.5);
  await p.shot('carries');
  await p.wait(1);
  await p.wait(1.4);
  await p.shot('thanks');

  await p.waitFor('柜门');
  await p.wait(0.6);
  await p.shot('knock');
  await p.tap('柜门');
  await p.wait(1.6);
  await p.waitFor('眼睛');
  await p.wait(0.5);
  await p.shot('eyes');
  await p.tap('离开');

  await p.waitFor('选择1');
  await p.wait(0.5);
  await p.shot('classmate');
  await p.tap('点击扫码');

  await p.waitFor('点击二维码');
  await p.wait(0.5);
  await p.shot('red');
  await p.tap('扫码枪');
  await p.wait(1);

  await p.wait(3);
  await p.shot('rings');
  await p.tap('电话');
  await p.wait(1);
  await p.shot('call');
  await p.wait(1.5);
  await p.shot('arrow');
  await p.drag('移动商品', p.beside('移动商品', -230, 40));
  await p.wait(0.4);
  await p.shot('screwdriver');
  await p.drag('螺丝刀', 'shijian');
  await p.wait(1);
  await p.wait(1.3);
  await p.tap('下班');
  await p.wait(1);
  await p.shot('dawn');
});

import { walk } from '#workbench';

export default walk(async (p) => {
  await p.wait(0.5);
  await p.shot('tied');
  await p.drag('铁桶', '被绑貂蝉');
  await p.wait(3);
  await p.drag('菠菜罐头', '被绑貂蝉');
  await p.wait(5.3);
  await p.drag('木板', '梯子破洞');
  await p.wait(0.4);
  await p.shot('strong');
  await p.drag('扫把', '地面上的绷带');
  await p.wait(2.2);
  await p.drag('props/晾衣杆', '窗户');
  await p.wait(1.2);
  await p.shot('rider');
  await p.drag('律师函', '窗户');
  await p.wait(5.4);
  await p.tap('离婚协议书');
  await p.wait(1);
  await p.shot('free');
});

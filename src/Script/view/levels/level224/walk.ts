import { walk } from '#workbench';
export default walk(async (p) => {
  await p.drag('车', { x: 0, y: 0 });
  await p.wait(2.1); await p.shot('car');
  await p.wait(4.5);
  await p.drag('钥匙', '狗笼'); await p.wait(2.2); await p.shot('dog');
  await p.drag('水桶', '大妈'); await p.wait(0.8); await p.shot('water'); await p.wait(0.9); await p.shot('cold'); await p.wait(3);
  await p.drag('喇叭', '围观群众2'); await p.wait(1); await p.shot('shout'); await p.wait(3.5);
  await p.drag('刮炮', '大妈'); await p.wait(0.2); await p.shot('bang'); await p.wait(1.5); await p.shot('black'); await p.wait(5.5); await p.shot('lost');
  await p.tap('resetBtn'); await p.wait(1);
  await p.drag('香蕉', '大妈'); await p.wait(1.6); await p.shot('peel'); await p.wait(1.5);
  await p.drag('香蕉皮', '大妈'); await p.wait(1.5); await p.shot('slipped');
});

import { walk } from '#workbench';

export default walk(async (p) => {
  /** The middle of the glass; its handle sticks out to the upper right. */
  const glass = () => p.beside('镜子', -43, -43);
  await p.tap('是');
  await p.wait(0.6);
  for (const hidden of ['泳圈轮胎', '脚蹬动力', '纸糊尾翼', '风扇引擎']) {
    await p.drag(glass(), p.beside(hidden, 0, 0));
    await p.shot(hidden);
    await p.tap(glass());
  }
  await p.drag('钥匙', '防盗锁');
  await p.wait(1.2);
  await p.shot('open');
  await p.wait(2.2);
  await p.tap('飞机门');
  await p.wait(1.8);
  await p.shot('cabin');
  for (const clue of ['储物盒', '香炉', '纸人空姐', '平躺大床', '喇叭']) await p.tap(clue);
  await p.wait(5.5);
  await p.shot('ghost');
});

import { walk } from '#workbench';

/** Only the bolt is needed. The rest is what most players try first. */
export default walk(async (p) => {
  const read = async (thing: string, shot?: string): Promise<void> => {
    await p.tap(thing);
    await p.waitFor('alertTexie');
    await p.wait(1.8);
    if (shot) await p.shot(shot);
    await p.wait(3.1);
  };
  await p.tap('是');
  await p.wait(0.6);
  await p.shot('classroom');
  await p.tap('密码锁');
  await p.tap('btns/4');
  await p.tap('btns/0');
  await p.wait(0.3);
  await p.shot('keypad');
  await p.tap({ x: 0, y: -560 });

  await p.drag('content/棒球棍', '地板');
  await p.wait(1);
  await p.swipe('黑板1', -80, 0);
  await p.swipe('黑板2', 80, 0);
  await p.swipe('课本1', 0, 80);
  await p.wait(0.4);
  await p.shot('clues');
  await read('content/药瓶', 'pills');
  await read('content/绝句', 'poem');
  await read('content/试卷');
  await read('黑板牌');
  await p.swipe('content/书籍', -80, 0);
  await p.wait(4.5);
  await p.tap('时钟');
  await p.tap('shizhen');
  await p.wait(1.2);
  await p.shot('clock');
  await p.waitFor('tips4');
  await p.wait(1);
  await p.shot('code');

  await p.down('门栓');
  await p.wait(1.1);
  await p.move(p.beside('门栓', 40, 0));
  await p.up();
  await p.wait(2);
  await p.shot('doctor');
});

/*
 * Walks through the level from the first blow to the last proof and takes a picture at each stage
 * worth seeing. The waits outlast the animations in between.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  const take = async (name: string): Promise<void> => {
    await p.tap(name);
    await p.wait(2.2);
  };
  const read = async (name: string): Promise<void> => {
    await p.tap(name);
    await p.wait(0.5);
    if (name === '通知单') await p.shot('notice');
    await take('alertTX/bg');
  };
  await p.ready();
  await p.shot('house');
  for (let blows = 0; blows < 4; blows++) {
    await p.drag('锤子', '猪八戒');
    // The first blow needs longer, since the mask is picked after it.
    await p.wait(blows ? 1.8 : 3.2);
  }
  for (const name of ['衣柜', '抽屉']) if (!p.sees(`${name}里`)) await p.tap(name);
  await p.tap('窗户');
  await p.shot('pig');
  await read('夜店卡');
  await take('墓景房');
  await p.drag('JK服', '猪八戒');
  await p.wait(1);
  await p.shot('uniform');
  // With the second before, this passes the three seconds in uniform; the television needs the
  // pig.
  await p.wait(3.2);
  await p.tap('电视');
  await p.wait(1);
  await p.shot('news');
  await take('dianshiA');
  await read('通知单');
  await p.tap('笔记本');
  await p.wait(0.4);
  await p.shot('notebook');
  // More than the 160 that turns the page, so the falling chart is chosen.
  await p.swipe('alertBJB/mask', 0, 170);
  await p.wait(0.4);
  await take('alertBJB/mask');
  await p.drag('锤子', '地板');
  await p.wait(1.2);
  await p.shot('letter');
  await take('情书');
  await p.drag('抹布', '屋子');
  await p.wait(1.7);
  await p.shot('ruin');
  await take('危房');
  await p.tap('冒牌包包');
  await p.wait(1.3);
  await p.shot('over');
});

/*
 * Plays the whole level to its rescue, taking pictures on the way. The paper must bind her before
 * the lid is pried, or the level restarts.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  // The seconds include the first one, after which the picture is taken: 2.6 waits 1 and then 1.6.
  // They should not be less than 1.
  const use = async (thing: string, on: string, seconds: number, shot?: string): Promise<void> => {
    await p.drag(`wuping/${thing}`, on);
    await p.wait(1);
    if (shot) await p.shot(shot);
    await p.wait(seconds - 1);
  };
  await p.tap('是');
  await p.wait(1);
  await p.shot('tomb');
  await p.swipe('石头', 0, -90);
  await p.tap(p.beside('content/放大镜', 0, 20));
  await p.wait(1);
  await use('放大镜', '妹子脸', 1, 'ghost');
  await p.drag('触摸', '马桶');
  await p.shot('paper');
  await p.tap('触摸');
  await p.tap('maskBtn');
  await p.wait(0.4);

  await p.tap('content/船锚');
  await p.wait(1);
  await use('船锚', '骨头', 2.6);
  await use('苍蝇拍', 'content/老鼠', 2.8);
  await use('铲子', '沙堆', 3, 'dig');
  await use('沙子', '老鼠洞', 1.6);
  await use('卫生纸', '妹子', 1);
  await use('朱砂', '棺材盖', 1.7, 'bound');
  await use('十字镐', '棺材盖', 3.3);
  await p.shot('open');
  await use('十字镐', '门锁', 3, 'lock');
});

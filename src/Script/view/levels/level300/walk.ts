/*
 * Plays the level by hand, as it were, and takes pictures on the way to the win. The doors come
 * first, because the props need the people and the cable behind them.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  // Takes the picture partway through a skit, then waits out the rest and 0.3 more, so the lock is
  // gone before the next step.
  const watch = async (name: string, at: number, seconds: number) => {
    await p.wait(at);
    await p.shot(name);
    await p.wait(seconds - at + 0.3);
  };
  await p.waitFor('scene1');
  await p.wait(1.3);
  await p.tap('scene1/背景');
  await watch('stalls', 1, 1);
  for (const door of ['点击门1', '点击门2', '点击门3']) {
    await p.tap(door);
    await p.wait(2.8);
  }
  await p.drag('propBox/直播架', '点击包租婆');
  await watch('live', 1, 2);
  await p.drag('propBox/锤子', '水管');
  await watch('pipe', 1.8, 3);
  await p.drag('propBox/剪刀', '电线1');
  await p.wait(3.3);
  await p.drag('propBox/老鼠', p.beside('点击包租婆', 100, -100));
  await watch('mouse', 1.2, 2);
  await p.tap('scene2/报纸');
  await watch('paper', 1, 3.2);
  await p.tap('alertTX/bg');
  await p.wait(2.4);
  await p.down('长按电子表');
  await p.wait(1.2);
  await p.shot('held');
  await p.move(p.beside('长按电子表', 0, 150));
  await p.up();
  await watch('clock', 1, 4);
  await p.shot('off');
});

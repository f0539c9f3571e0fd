/*
 * Plays the level from the opening to the final tap, taking pictures on the way. The waits outlast
 * the level's own timers, such as 2.2 seconds for an opening of 2.
 */
import { type Player, walk } from '#workbench';

async function collect(p: Player, tokens: readonly string[]): Promise<void> {
  for (const token of tokens) {
    await p.tap(`答案${token}`);
    await p.wait(0.7);
    // Answers without a close-up are done at this point; the others count when the page is tapped
    // shut.
    if (!p.sees('alertTX')) continue;
    await p.shot(token);
    await p.tap('alertTX/bg');
    await p.wait(0.7);
  }
}

export default walk(async (p) => {
  await p.wait(2.2);
  await collect(p, ['钻戒1', '父母', '兄弟2', '同心锁1', '誓词TX', '摄影机']);
  await p.shot('wedding');
  // With the 0.7 at the end of `collect` this makes 9.3 seconds, past the unlocking at 9.
  await p.wait(8.6);
  await collect(p, ['钻戒2', '爱的结晶', '爱的牵挂TX', '爱的记录TX', '爱的便当', '爱的期望', '爱的礼物']);
  await p.wait(2.6);
  await p.shot('ward');
  await p.tap('点击摄像头');
  await p.wait(2.1);
  await p.shot('last');
  await collect(p, ['同心锁2TX']);
  await p.wait(11);
  await p.shot('proposal');
  await p.waitFor('alertEnd/继续');
  await p.wait(0.6);
  await p.shot('end');
  await p.tap('alertEnd/bg');
});

/*
 * Plays the level through to the fireworks and takes pictures on the way. Before the last round
 * the lock is tapped once more and its note closed, since the characters are not accepted until
 * then.
 */
import { walk } from '#workbench';

export default walk(async (p) => {
  p.patience = 30;
  const submit = async (...clues: string[]): Promise<void> => {
    for (const clue of clues) await p.tap(`showImg/${clue}`);
    await p.wait(1);
    if (clues.length > 2) await p.shot(`${clues.length}-${clues[0]}`);
    await p.tap('pushBtn');
  };
  await submit('空红包', '碎存钱罐');
  await p.wait(1);
  await p.shot('talk');
  await submit('鱼竿', '包包', '大衣');
  await p.waitFor('对话框2');
  await p.shot('excuse');
  await submit('大衣', '鱼竿', '包包');
  await submit('窗帘', '窗帘', '密码锁');
  await p.tap('密码锁');
  await p.shot('lock');
  await p.tap('关闭按钮');
  await submit('奖状', '球衣', '地垫', '酒坛', '靠垫');
  await p.wait(2.3);
  await p.shot('fireworks');
});

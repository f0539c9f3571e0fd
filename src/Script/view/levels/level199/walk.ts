/*
 * Plays level 199 to its end by asking one role after another. While a role's question is open, it
 * waits for something it can act on: a choice, a contestant to ask, or 八戒, whose scene it only
 * photographs.
 */
import { walk } from '#workbench';
import { REAL } from './data.ts';
import { Level_199 } from './script.ts';

export default walk(async (p) => {
  if (p.sees('GameFail')) {
    await p.tap('重来');
    await p.wait(2);
  }
  if (p.sees('GameTips')) await p.tap('开始');
  const level = p.level.need(Level_199);
  // Contestants count from 0 but the Choose nodes from 1: a REAL one at index 1 is tapped as
  // Choose2. Looked up after a restart, since that may swap the two.
  const real = level.contestants.findIndex(({ is }) => is === REAL) + 1;
  const mayAnswer = () => ['Player1', 'Player2'].find((name) => p.sees(`${name}/问他`));
  for (const role of ['唐僧', '老君', '牛魔王', '铁扇公主', '龙王', '唐僧', '牛魔王', '铁扇公主']) {
    if (level.hasEnded) return;
    await p.tap(`RoleList/${role}`);
    await p.wait(role === '唐僧' ? 3.4 : 1.2);
    if (['唐僧', '铁扇公主'].includes(role)) await p.shot('asks');
    while (level.NowGameData) {
      await p.waitFor(() => p.sees('ChooseView') || p.sees('八戒') || mayAnswer() !== undefined);
      const who = mayAnswer();
      if (p.sees('八戒')) {
        await p.wait(2);
        await p.shot('companions');
        await p.wait(1.5);
      } else {
        if (role === '龙王' && who !== 'Player2') await p.shot('turn');
        await p.tap(who ?? `Choose${real}`);
      }
    }
  }
});

/*
 * Plays single rounds through the test helpers and checks the log of sounds and sayings, the round
 * number and which parts are active. haunted jumps straight to the round under test. Simulated
 * time is run to just before and just after a delay to pin down when a restart comes.
 */
import { expect, test, vi } from 'vitest';
import { GlobalData } from '#script/data/GlobalData.ts';
import { HauntRound } from '#script/view/levels/level258/data.ts';
import type { Level_258 } from '#script/view/levels/level258/script.ts';
import { act, play, ready, run } from '#test/playing.ts';

/** The haunted room, just after that round's change. */
async function haunted(round: number) {
  const played = await ready<Level_258>(258);
  played.level.part('人').active = true;
  // NextRound(true) does not count up, so this very round's change runs, 0.7 s later and within
  // the run(1) below.
  played.level.m_GameType = round;
  played.level.NextRound(true);
  run(1);
  return played;
}

test('shoes thrown out of the window, and time that runs out, end the night', async () => {
  const trap = await haunted(HauntRound.绣花鞋);
  act(trap.level, ['绣花鞋', '鞋子窗户点'], 3.5);
  expect(trap.log.slice(-3)).toEqual(['嗯~有味道！', '滑动2', '额，我错了！']);
  // 3.5 + 0.3 reaches the 3.8 s that throwOut gives to restart.
  run(0.3);
  expect(trap.log.at(-1)).toBe('restart');

  const late = await haunted(HauntRound.纸人);
  late.level.TimeEnd();
  late.dare(false);
  run(3.4);
  expect([late.level.part('失败女鬼').active, late.log.at(-1)]).toEqual([true, '诡异笑声']);
  run(0.2);
  expect(late.log.at(-1)).toBe('restart');
});

test('only who crouches fits into the cabinet, and only when it is open', async () => {
  const { level } = await haunted(HauntRound.人物放柜子);
  // The first drag fails because he stands, the second because the cabinet has been shut again.
  // The waits of 0.6 outlast propCooldown.
  act(level, '柜子', ['人', '柜子'], 0.6, '柜子', '人', 0.6, ['人', '柜子'], 1);
  expect([level.m_GameType, level.timeDie > 990]).toEqual([HauntRound.人物放柜子, true]);
  act(level, '柜子', ['人', '柜子'], 1);
  expect(level.m_GameType).toBe(HauntRound.游戏结束);
});

test('it begins when the warning is declined and there is no next level', async () => {
  const { log, dare } = await play(258);
  vi.spyOn(GlobalData, 'getNextLevelId').mockReturnValue(null as never);
  dare(false);
  run(1.4);
  expect(log.at(-1)).toBe('雷');
});

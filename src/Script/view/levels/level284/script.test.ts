/*
 * Plays the level through touches and simulated seconds and checks how it ends, by the events sent
 * out and the sounds logged. Each test starts with a fresh classroom, and several set `gameTime`
 * by hand, so that they need not wait for the bar. The running times are chosen to outlast the
 * check of the keypad or the scene at the end, so they depend on the delays in the scripts.
 */
import { expect, test } from 'vitest';
import { game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { dared } from '#test/kinds/stories.ts';
import { act, finger, run, swipe, touch } from '#test/playing.ts';
import type { Level_284 } from './script.ts';

/**
 * A point on the backdrop, outside the keypad and the dial; touching it closes the popup.
 */
const BESIDE = { x: 30, y: 100 };
const classroom = () => dared<Level_284>(284, 3.5);
/**
 * Taps the keys one after the other, so a code may also be too short or too long.
 */
const type = (level: Level_284, code: string): void =>
  act(level, ...[...code].map((digit) => `alertMimasuo/btns/${digit}`));

// The right code loses, because the iron door is the trap. A seventh digit does not spoil it, five
// are too few, and the fingerprint pad refuses even the right six. The sound of failure must be
// heard exactly when the level goes on.
test.each([
  ['736081', '确定', ['restart']],
  ['7360815', '确定', ['restart']],
  ['73608', '确定', []],
  ['736081', 'zhiwen', []],
])('%s and %s end in %j', async (code, key, end) => {
  const { level, events, log } = await classroom();
  act(level, '密码锁', 0.2);
  type(level, code);
  // Long enough for the check and for the three seconds until the restart.
  act(level, `alertMimasuo/${key}`, 4.6);
  expect([events, log.includes('验证失败')]).toEqual([end, end.length === 0]);
});

// Closing the keypad brings the axe one second later, hence the 1.1 seconds. The check that was
// under way must not report a failure after that, not even into the keypad opened again.
test('a keypad that is closed during its check opens empty and ready', async () => {
  const { level, log } = await classroom();
  act(level, '密码锁', 0.2);
  touch(level, 'alertMimasuo/确定');
  finger(BESIDE);
  run(1.1);
  act(level, '密码锁', 0.9);
  expect([log.includes('斧头砍门'), log.includes('验证失败')]).toEqual([true, false]);
});

// Only 0.2 seconds are left, which the swing outlasts. Hitting the lamp stops the clock first, so
// no offer of more time may appear before the restart.
test('the bat on the lamp loses, and time is not up meanwhile', async () => {
  const { level, events } = await classroom();
  level.gameTime = 0.2;
  touch(level, '棒球棍', '灯');
  run(4.7);
  expect(events).toEqual(['restart']);
});

// A watched video fills the bar to 100, and after 4.1 more seconds about 95.9 are left. Refused,
// the level is lost.
test.each([true, false])('when time is up and a video is watched: %s', async (watched) => {
  const { level, events, dare } = await classroom();
  level.gameTime = 0.5;
  run(1);
  dare(watched);
  run(4.1);
  expect(events).toEqual(watched ? ['open gameconfirm'] : ['open gameconfirm', 'restart']);
  expect(level.gameTime > 95).toBe(watched);
});

// The bolt needs a full second of holding and a pull of more than 30, so 29 slides back. The pull
// is multiplied by 0.55, the scale of the scene, to turn it into the finger's way.
test.each([
  [0.5, 50, []],
  [1.1, 29, []],
  [1.1, 32, ['open gamesucess']],
])('the bolt held %d s and pulled by %d ends in %j', async (held, way, end) => {
  const { level, events } = await classroom();
  swipe(level.part('门锁/门栓'), way * 0.55, 0, held);
  // Time now runs out during the winning scene, which must not bring the offer of more time.
  if (end.length) level.gameTime = 1;
  run(4.1);
  expect(events).toEqual(end);
});

test('the bashing is fast in the last seconds; a video calms it, and the hint stops the bar', async () => {
  const { level, log } = await classroom();
  // Counts from an emptied log, so each call sees only its own seconds.
  const bashesIn = (seconds: number): number => {
    log.length = 0;
    run(seconds);
    return log.filter((sound) => sound === '撞门').length;
  };
  // Below 15 the door is bashed at once and then every second: at 0, 1, 2 and 3, which makes 4.
  // The video leaves 14 - 3.5 + 60 = 70.5 seconds and one blow every three seconds. The open hint
  // then holds the bar there, while the bashing goes on.
  level.gameTime = 14;
  expect(bashesIn(3.5)).toBe(4);
  touch(level, 'addTimeBtn');
  game.events.emit(GameEventName.POP_CHANG_OPEN, GameResourcesPath.gametip);
  expect([bashesIn(3.5), Math.floor(level.gameTime)]).toEqual([1, 70]);
});

// The first close-up is tried with the boards still closed, and must fail.
test('the poem is read only between the open boards, and not through the eraser', async () => {
  const { level } = await classroom();
  act(level, '密码锁', 0.2);
  finger(BESIDE);
  const opens = (part: string): boolean => {
    act(level, part, 0.2);
    return level.part('alertTexie').active;
  };
  expect(opens('绝句')).toBe(false);
  swipe(level.part('黑板1'), -80);
  swipe(level.part('黑板2'), 80);
  run(0.2);
  // The eraser overlaps the lower edge of the poem. A point slightly above its middle lies on
  // both, so this shows that the eraser keeps the touch to itself.
  const { x, y } = level.part('黑板擦').toWorld();
  finger({ x, y: y + 6 });
  expect([level.part('alertTexie').active, opens('绝句')]).toEqual([false, true]);
});

// Against the door, away and back again. The bolt has no width while the lectern is in front of
// it, and so cannot be touched.
test('the lectern gains time once, and is in the way of the bolt', async () => {
  const { level } = await classroom();
  const before = level.gameTime;
  const widths = [-200, 200, -200].map((dx) => {
    swipe(level.part('讲台'), dx);
    run(0.3);
    return level.part('门锁/门栓').width > 0;
  });
  // Ten seconds gained once, less the 0.9 that have passed, round to 9; a second gain would give
  // 19.
  expect([widths, Math.round(level.gameTime - before)]).toEqual([[false, true, false], 9]);
});

// The second tap arrives while the first is still closing the clock. It must not leave a closing
// behind that would hit the clock when it is opened again.
test('two quick taps beside the clock do not shut it when it is opened again', async () => {
  const { level } = await classroom();
  const open = (): void => {
    level.show('alertShizhong');
    run(0.6);
  };
  open();
  finger(BESIDE);
  finger(BESIDE);
  run(0.5);
  open();
  expect(level.part('alertShizhong').active).toBe(true);
});

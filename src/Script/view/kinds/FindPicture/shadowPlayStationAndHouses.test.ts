/** The shadow play, the station, the guest house and the house search: their thresholds, times and what may happen only once. */
import { expect, test, vi } from 'vitest';
import { game } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { play, run, touch } from '#test/playing.ts';

async function ready(id: number) {
  const played = await play<FindPicture>(id);
  run(0.2);
  const { level } = played;
  /** The point of the screen so far from a part. */
  const beside = (name: string, dx: number, dy: number) => {
    // These distances are in units of the screen and are not scaled. A test that means the
    // picture's units has to multiply by the scale itself.
    const { x, y } = level.part(name).toWorld();
    return { x: x + dx, y: y + dy };
  };
  const swipe = (name: string, dx: number, dy: number) => touch(level, name, beside(name, dx, dy));
  // Asks whether a part is really seen, which also depends on what it lies in, not just on its own
  // switch.
  const sees = (...names: string[]) => names.map((name) => level.part(name).shown);
  return { ...played, beside, swipe, sees };
}

// The limit is about 30 downwards. The -80 is a long pull upwards, which must not switch the
// light.
test.each([
  [29, false],
  [-80, false],
  [31, true],
])('232: the cord pulled %i down', async (down, dark) => {
  const { level, swipe, sees } = await ready(232);
  swipe('灯笼开关', 0, -down);
  run(0.3);
  expect(sees('回头客', '挂票', '鬼火', '长明灯')).toEqual([!dark, dark, dark, false]);
  // The cord is back at its own height after any pull, long enough or not.
  expect(level.part('灯笼开关').y).toBe(470);
});

test('232: the lamp is lit from near by and stays lit, and the music plays in the dark only', async () => {
  const { level, swipe, sees, beside } = await ready(232);
  const paused = vi.spyOn(MySoundMag.instance, 'puaseMusic');
  const pull = () => {
    swipe('灯笼开关', 0, -40);
    run(0.3);
  };
  // The first pull makes it dark, which the ghost fire needs in order to show and be carried.
  pull();
  // Let go 101 from the lamp the fire stays a fire; at 99 it lights the lamp and is gone. The
  // second try starts from wherever the first left it.
  for (const [away, lit] of [
    [101, false],
    [99, true],
  ] as const) {
    touch(level, '鬼火', beside('壁灯', away * level.showImg.scale, 0));
    run(0.3);
    expect(sees('长明灯', '鬼火')).toEqual([lit, !lit]);
  }
  pull();
  // After one pull into the dark and one back to light the music has been stopped exactly once.
  // This is checked before the third pull, which makes it dark again.
  expect(paused).toHaveBeenCalledOnce();
  pull();
  expect(sees('长明灯', '鬼火')).toEqual([true, false]);
});

test('234: the ticket is found before it opens the station, which a bare spot leaves for free and its button for a miss', async () => {
  const { level, sees, heard } = await ready(234);
  // Takes away the free first tap, so that each miss below shows in the time.
  level.gameStartFlag = true;
  // The ticket has not been found yet, so this first drag only finds it and must not open the
  // station.
  touch(level, '车票', '进站口');
  expect([level.answerNum, ...sees('蒙版')]).toEqual([1, false]);
  // The bare spot closes the station and costs nothing, leaving 999. The button then counts as a
  // miss, 999 - 5 = 994.
  for (const [exit, left] of [
    ['蒙版', 999],
    ['closeBtn', 994],
  ] as const) {
    touch(level, '车票', '进站口');
    expect(sees('月台', '春运')).toEqual([true, false]);
    touch(level, exit);
    expect(sees('月台', '春运', '请注意倒车')).toEqual([false, true, false]);
    expect(level.timeDie).toBe(left);
  }
  // The station was opened twice, but the train arrives only the first time.
  expect(heard.filter((sound) => sound === '列车到站')).toHaveLength(1);
});

test.each([
  [49, 0],
  [-90, 0],
  [51, 100],
])('234: the tricycle pushed %i to the right', async (push, way) => {
  const { level, swipe, sees } = await ready(234);
  const from = level.part('行车记录仪').x;
  touch(level, '三轮车');
  // Pushing twice checks two things: 49 and 49 don't add up to a push that is long enough, and a
  // second push of 51 moves nothing further, so the way stays 100 and not 200.
  for (let i = 0; i < 2; i++) swipe('三轮车拖动', push, 0);
  run(3.1);
  expect(level.part('行车记录仪').x - from).toBeCloseTo(way);
  expect(sees('请注意倒车')).toEqual([way > 0]);
});

test.each([
  [49, '墙'],
  [182, '女鬼'],
  [182, '皮球点'],
  [232, '壁灯'],
])('%i: a tap passes over %s, and is a miss', async (id, scenery) => {
  const { level } = await ready(id);
  level.gameStartFlag = true;
  const before = level.timeDie;
  touch(level, scenery);
  expect(before - level.timeDie).toBe(5);
});

test('182: the wild man counts only after his first swing, and costs nothing before', async () => {
  const { level, dare, heard } = await ready(182);
  dare(true);
  run(6.1);
  level.gameStartFlag = true;
  touch(level, '隔壁的野人');
  expect(level.answerNum).toBe(0);
  // A miss would have taken 5 s from about 120, so more than 118 left means that this tap was not
  // judged as one.
  expect(level.timeDie).toBeGreaterThan(118);
  // By now 13.4 s have gone by and he has swung once, so the same tap counts.
  run(7.3);
  touch(level, '隔壁的野人');
  expect(level.answerNum).toBe(1);
  expect(heard.filter((sound) => sound === '黑影')).toHaveLength(1);
});

test.each([
  ['摇椅', '摇椅', false],
  ['缝纫机', '缝纫机', false],
  ['灯', '灯电流', true],
])('182: %s found, and whether %s is still heard', async (answer, sound, still) => {
  const { level, dare, heard } = await ready(182);
  dare(true);
  run(1);
  touch(level, answer);
  // Empties the list in place, because the level goes on adding to this same array. Only what
  // sounds after the find is looked at.
  heard.length = 0;
  run(12);
  expect(heard.includes(sound)).toBe(still);
});

// At 149 the ball counts as put back on its spot, at 151 it doesn't.
test.each([
  [151, 0],
  [149, 1],
])('182: the ball let go %i from its spot, and touched', async (away, found) => {
  const { level, dare, beside } = await ready(182);
  dare(true);
  run(0.4);
  touch(level, '皮球', beside('皮球点', away, 0));
  run(1);
  touch(level, '皮球');
  // Measured twice, 0.3 s apart: once touched, the ball must not go on bouncing, even where it was
  // not found.
  const { y } = level.part('皮球');
  run(0.3);
  expect([level.answerNum, level.part('皮球').y]).toEqual([found, y]);
});

test('186: only the key opens the locked door, and it does not come back to its drawer', async () => {
  const { level, beside, sees } = await ready(186);
  // Noted while the key still lies there, since the part moves away later.
  const drawer = beside('钥匙', 0, 0);
  // Taps on the drawer, beside the lock and on the sign. None may open the door, and none may cost
  // the 5 s of a miss.
  for (const place of [drawer, beside('锁', 60, 0), beside('牌匾', 0, 0)]) touch(level, place);
  run(0.2);
  expect([level.timeDie > 198, ...sees('钥匙', '账本')]).toEqual([true, true, false]);
  // 81 from the lock is too far, 79 is near enough.
  touch(level, '钥匙', beside('锁', -81, 0));
  expect(sees('账本')).toEqual([false]);
  touch(level, '钥匙', beside('锁', -79, 0));
  // The drawer is tapped again after the key was used, and must not bring it out a second time.
  touch(level, drawer);
  run(0.2);
  expect(sees('钥匙', '锁', '账本')).toEqual([false, false, true]);
});

test('186: the cabinet takes its things aside and back, and the win stays locked', async () => {
  const { level, beside, swipe, told } = await ready(186);
  // The deed has to stand at the same x as the cabinet at each look, or it would not be moving
  // along with it.
  const places = () => ['左柜子', '地契'].map((name) => level.part(name).x);
  touch(level, beside('地契', 0, 0));
  for (let i = 0; i < 2; i++) swipe('墙壁机关', 31, 0);
  run(1.5);
  expect(places()).toEqual([-566, -566]);
  run(2.2);
  expect(places()).toEqual([-1135, -1135]);
  const locks: boolean[] = [];
  // Listening begins only after the cabinet's first moves, so the list holds just what happens
  // from the last find on.
  game.events.on(GameEventName.LOCK_SCREEN, (locked: boolean) => void locks.push(locked), locks);
  level.answerNum = level.answerCount - 1;
  touch(level, '黄金屋');
  run(2.1);
  expect(places()).toEqual([-566, -566]);
  // The cabinet comes back while the win is waiting. If the end of that move unlocked the screen,
  // the player could tap in the meantime.
  expect(locks).not.toContain(false);
  expect(told).toEqual(['open gamesucess']);
});

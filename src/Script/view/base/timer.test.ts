import { beforeEach, expect, test, vi } from 'vitest';
import { game, Label, Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { furtherVideos, type VideoOptions } from '#script/control/platform/host.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import type { ClockOptions } from '#script/view/base/LevelTimer.ts';
import { finger, readHint, run } from '#test/playing.ts';

let offered: { sureFunc(watched: boolean, count?: number): void; cancelFunc(): void }[];
beforeEach(() => {
  offered = [];
  vi.spyOn(PopupMag.instance, 'open').mockImplementation((_, data) => void offered.push(data as (typeof offered)[0]));
});

function clock(options: ClockOptions = {}): { level: LevelGameBase; text: () => string; button: Node } {
  game.reset();
  const root = game.world.root.addChild(new Node('level'));
  const label = root.addChild(new Node('time')).add(Label);
  label.node.addChild(new Node('-5').setPosition(0, -10)).add(Label).node.active = false;
  const button = root.addChild(new Node('addTimeBtn').setPosition(100, 100).setSize(50, 50));
  const level = root.add(LevelGameBase, { time: label, addTimeBtn: button, clock: options });
  run(0.02);
  return { level, text: () => label.text, button };
}
/** Watches so many videos at the add-time button; 0 is one that is closed early. Gives what the host was asked to offer. */
function watch(button: Node, count: number): VideoOptions | undefined {
  const video = vi.spyOn(GamePlatform, 'showRewardedVideoAd').mockImplementation((done) => void done(count > 0, count));
  finger(button);
  return video.mock.lastCall?.[2];
}

test('the clock waits for the first move, pauses while the hint is open, and offers more time at the end', () => {
  const { level, text } = clock({ seconds: 4 });
  run(2);
  level.TimePunish();
  expect(text()).toBe('时间:4s');
  level.gameStartFlag = true;
  run(1.1);
  readHint(5);
  expect(text()).toBe('时间:3s');
  level.TimePunish();
  level.TimePunish();
  expect([text(), offered.length]).toEqual(['时间:0', 1]);
  run(3);
  expect(text()).toBe('时间:0');
  offered[0]?.sureFunc(true, 2);
  run(1.1);
  expect(text()).toBe(`时间:${GlobalData.videoAddTime + 119}s`);
});

test.each<[string, (level: LevelGameBase) => void]>([
  ['win the level', (level) => level.win(9)],
  ['begin its last skit', (level) => level.stopClock()],
])('a finger that must let go because time is up can still %s with that', (_, drops) => {
  const { level } = clock({ seconds: 1 });
  game.events.on(GameEventName.LOCK_SCREEN, () => drops(level));
  level.gameStartFlag = true;
  run(1.1);
  expect([level.timeDie, offered.length]).toEqual([0, 0]);
});

test.each<[string, () => void]>([
  ['more time', () => offered[0]?.sureFunc(true, 1)],
  ['a new start', () => offered[0]?.cancelFunc()],
])('whoever chooses %s when the level has been won behind the offer changes nothing', (_, choose) => {
  const { level } = clock({ seconds: 1 });
  const log: unknown[] = [];
  level.gameStartFlag = true;
  level.scheduleOnce(() => level.win(999), 1.5);
  run(1.6);
  game.events.on(GameEventName.GAME_RESET_DEL, () => log.push('restart'));
  game.events.on(GameEventName.LOCK_SCREEN, (on) => void log.push(on));
  choose();
  run(GlobalData.videoAddTime + 5);
  expect([log, offered.length]).toEqual([[], 1]);
});

test.each<[string, (level: LevelGameBase) => void]>([
  ['won', (level) => level.win(2)],
  ['lost', (level) => level.restart(2)],
])('the offer goes when the level is %s behind it', (_, ends) => {
  const { level } = clock({ seconds: 1 });
  const close = vi.spyOn(PopupMag.instance, 'close');
  level.gameStartFlag = true;
  level.scheduleOnce(() => ends(level), 1.5);
  run(3);
  expect(close).not.toHaveBeenCalled();
  run(1);
  expect(close).toHaveBeenCalledWith(GameResourcesPath.gameconfirm);
});

test('a level that has ended has no time-up', () => {
  const { level } = clock({ seconds: 2 });
  level.gameStartFlag = true;
  level.win(9);
  level.gameStartFlag = true;
  run(5);
  expect([level.timeDie, offered.length]).toEqual([2, 0]);
});

test.each<[ClockOptions['videos'], number[]]>([
  ['several', [0, 180, 300, 999_899]],
  ['one', [0, 180, 180, 180]],
  ['kept', [0, 90, 90, 90]],
])('videos of the kind "%s" give %j seconds, and the clock still beats once a second', (videos, gains) => {
  const more = videos === 'several' ? furtherVideos(GlobalData.lookVideoStr_Time) : undefined;
  const given = gains.map((_, count) => {
    const { level, button } = clock({ videos, seconds: 100 });
    const before = level.timeDie;
    level.gameStartFlag = true;
    expect(watch(button, count)).toEqual(more);
    const gained = level.timeDie - before;
    run(2.1);
    expect(level.timeDie - before).toBe(button.active ? gained - 2 : gained);
    return gained;
  });
  expect(given).toEqual(gains);
  expect(GlobalData.llk_videoCount).toBe(videos === 'kept' ? 3 : 0);
});

test('what a class may choose', () => {
  const log: number[] = [];
  const ended: string[] = [];
  const { level, text } = clock({
    seconds: 12,
    unit: '',
    autoStart: true,
    cost: 10,
    changed: (seconds) => void log.push(seconds),
    timeUp: () => void ended.push('judged'),
  });
  run(1.1);
  expect(text()).toBe('时间:11');
  level.TimePunish();
  const lost = level.time!.node.child('-5');
  expect([lost.shown, lost.need(Label).text]).toEqual([true, '-10']);
  run(1.1);
  expect([[...new Set(log)], ended, offered.length]).toEqual([[12, 11, 1, 0], ['judged'], 0]);
});

test.each<[ClockOptions, number, number, number]>([
  [{}, 0.9, 0.8, 1],
  [{ pulse: 'swells', loud: false }, 1.1, 1, 0],
])('in the last five seconds of %j the button goes to %d and stays at %d', (options, beat, rest, sounds) => {
  const played = vi.spyOn(MySoundMag.instance, 'playSound').mockReturnValue().mockClear();
  const { button } = clock({ seconds: 7, autoStart: true, ...options });
  run(1.9);
  expect(button.scale).toBe(1);
  run(0.3);
  expect(button.scale).toBeCloseTo(beat, 1);
  run(0.5);
  expect([button.scale, played.mock.calls.length]).toEqual([expect.closeTo(rest), sounds]);
});

test('a level learns that the player has seen its answer', () => {
  const { level } = clock();
  const seen = ([false, 'ok'] as const).map((unlocked) => {
    vi.spyOn(GmData.instance, 'isLock').mockReturnValueOnce(unlocked);
    game.events.emit(GameEventName.POP_CHANG_CLOSE, 'prefab/gametip');
    return level.isAdd;
  });
  expect(seen).toEqual([false, true]);
});

test('a level that begins anew under the open hint waits for the player', () => {
  const { nowpops } = PopupMag.instance;
  nowpops.push(GameResourcesPath.gametip);
  const { text } = clock({ seconds: 4, autoStart: true });
  run(2);
  expect(text()).toBe('时间:4s');
  nowpops.pop();
  game.events.emit(GameEventName.POP_CHANG_CLOSE, GameResourcesPath.gametip);
  run(1.1);
  expect(text()).toBe('时间:3s');
});

test('a blank clock sleeps until the first second has passed', () => {
  const { level, text, button } = clock({ autoStart: true });
  const pill = level.node.addChild(new Node('pill'));
  pill.addChild(level.time!.node);
  const snore = pill.addChild(new Node('睡着'));
  level.blankClock();
  expect([text(), snore.active, button.active]).toEqual(['', true, true]);
  run(1);
  expect([text(), snore.active]).toEqual(['时间:998s', false]);
});

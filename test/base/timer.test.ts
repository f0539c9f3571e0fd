import { beforeEach, expect, test, vi } from 'vitest';
import { game, Label, Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { type ClockForm, LevelTimer } from '#script/view/base/LevelTimer.ts';
import { run } from '../playing.ts';

let offered: { sureFunc(watched: boolean, count?: number): void }[];
beforeEach(() => {
  GlobalData.llk_videoCount = 0;
  offered = [];
  vi.spyOn(PopupMag.instance, 'open').mockImplementation((_, data) => void offered.push(data as (typeof offered)[0]));
});

function clock(form: ClockForm = {}): { timer: LevelTimer; text: () => string; button: Node } {
  game.reset();
  const level = game.world.root.addChild(new Node('level'));
  const label = level.addChild(new Node('time')).add(Label);
  label.node.addChild(new Node('-5').setPosition(0, -10)).add(Label);
  const button = level.addChild(new Node('addTimeBtn'));
  return { timer: level.add(LevelTimer, { label, button, ...form }), text: () => label.text, button };
}
/** Watches so many videos at the add-time button. */
function watch(button: Node, count: number): void {
  vi.spyOn(GamePlatform, 'showRewardedVideoAd').mockImplementation((done) => void done(true, count));
  button.emit('touchend');
}

test('the clock waits for the first move, pauses while the hint is open, and offers more time at the end', () => {
  const { timer, text } = clock({ seconds: 4 });
  run(2);
  timer.punish();
  expect(text()).toBe('时间:4s');
  timer.begin();
  run(1.1);
  game.events.emit(GameEventName.POP_CHANG_OPEN, 'prefab/gametip');
  run(5);
  game.events.emit(GameEventName.POP_CHANG_CLOSE, 'prefab/gametip');
  expect(text()).toBe('时间:3s');
  timer.punish();
  timer.punish();
  expect([text(), offered.length]).toEqual(['时间:0', 1]);
  run(3);
  expect(text()).toBe('时间:0');
  offered[0]?.sureFunc(true, 2);
  run(1.1);
  expect(text()).toBe(`时间:${GlobalData.videoAddTime + 119}s`);
});

test('a finger that must let go because time is up can still win the level with that', () => {
  const { timer } = clock({ seconds: 1 });
  game.events.on(GameEventName.LOCK_SCREEN, () => timer.stop());
  timer.begin();
  run(1.1);
  expect([timer.seconds, offered.length]).toEqual([0, 0]);
});

test('a decided level has no time-up', () => {
  const { timer } = clock({ seconds: 2 });
  timer.begin();
  timer.stop();
  timer.begin();
  run(5);
  expect([timer.seconds, offered.length]).toEqual([2, 0]);
});

test.each<[ClockForm['videos'], number[]]>([
  ['several', [60, 180, 0]],
  ['one', [60, 60, 60]],
  ['kept', [90, 90, 90]],
])('videos of the kind "%s" give %j seconds, and the clock still beats once a second', (videos, gains) => {
  const given = [1, 2, 3].map((count) => {
    const { timer, button } = clock({ videos, seconds: 100 });
    const before = timer.seconds;
    timer.begin();
    watch(button, count);
    const gained = timer.seconds - before;
    run(2.1);
    expect(timer.seconds - before).toBe(gained && gained - 2);
    return gained;
  });
  expect(given).toEqual(gains);
  expect(GlobalData.llk_videoCount).toBe(videos === 'kept' ? 3 : 0);
});

test('what a class may choose', () => {
  const told: number[] = [];
  const ended: string[] = [];
  const { timer, text } = clock({
    seconds: 12,
    unit: '',
    atOnce: true,
    cost: 10,
    told: (seconds) => void told.push(seconds),
    timeUp: () => void ended.push('judged'),
  });
  run(1.1);
  expect(text()).toBe('时间:11');
  timer.punish();
  run(1.1);
  expect([told, ended, offered.length]).toEqual([[12, 11, 1, 0], ['judged'], 0]);
});

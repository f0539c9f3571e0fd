import { beforeEach, expect, test } from 'vitest';
import { Assets, game, Label, Node, type Playback } from '#engine';
import { CenterEvent } from '#script/control/event/CenterEvent.ts';
import { EventCenter } from '#script/control/event/EventCenter.ts';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { LoadHeiPing } from '#script/control/overlay/LoadHeiPing.ts';
import { LockScreen } from '#script/control/overlay/LockScreen.ts';
import { Power } from '#script/control/overlay/Power.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { run } from '#test/engine.ts';
import { bundleFile } from '#test/shell/run.ts';

const sounds = Object.fromEntries(['a', 'b', 'song'].map((name) => [name, { file: '', seconds: 2 }]));
beforeEach(async () => {
  game.reset({ assets: new Assets({ open: async () => bundleFile({ sounds }) }) });
  await game.assets.load('level1');
});
const add = (name = ''): Node => game.world.root.addChild(new Node(name));

test('the cover fades in and out with touches locked; one release ends any number of locks', () => {
  const [heibg, locknode] = [add(), add()];
  heibg.active = false;
  add().add(LoadHeiPing, { heibg, waiting: new Node() });
  add().add(LockScreen, { locknode });
  run(0.01);
  const after = (seconds: number, mode: 1 | 2 | 4): unknown[] => {
    game.events.emit(GameEventName.load_Screen, mode);
    run(seconds);
    return [heibg.active && Math.round(heibg.opacity), locknode.active];
  };
  expect([after(0.55, 1), after(0.55, 2), after(0.55, 4), after(0.7, 4), after(0.1, 4)]).toEqual([
    [255, false],
    [255, true],
    [0, true],
    [false, false],
    [0, true], // there was no cover: nothing flashes
  ]);
  for (const on of [true, true, false]) game.events.emit(GameEventName.LOCK_SCREEN, on);
  expect(locknode.active).toBe(false);
});

test.each([1, 2] as const)('whoever waits long under the black cover is told so; it came by mode %i', (mode) => {
  const [heibg, waiting] = [add(), add()];
  for (const node of [heibg, waiting]) node.active = false;
  add().add(LoadHeiPing, { heibg, waiting });
  run(0.01);
  game.events.emit(GameEventName.load_Screen, mode);
  const seen = [1, 1].map((seconds) => {
    run(seconds);
    return waiting.active;
  });
  game.events.emit(GameEventName.load_Screen, 4);
  expect([...seen, waiting.active]).toEqual([false, true, false]);
});

test('one present adds one stamina point, however often the display was hidden', () => {
  const node = add();
  node.add(Power, { powerhuifutime: add().add(Label) });
  for (const active of [false, true, false, true]) node.active = active;
  BaseData.instance.power = 0;
  game.events.emit(GameEventName.AWARD_POWER);
  expect(BaseData.instance.power).toBe(1);
});

test('the same effect twice in a row is heard once; switched off, nothing starts', () => {
  const playbacks: Playback[] = [];
  const play = game.audio.play.bind(game.audio);
  game.audio.play = (sound, options) => {
    const playback = play(sound, options) as Playback;
    playbacks.push(playback);
    return playback;
  };
  const mag = new MySoundMag();
  for (const path of ['a', 'b', 'a', 'a', 'missing']) mag.playSound(path, 'level1');
  mag.playSound('a', 'level2');
  expect(playbacks.map((v) => v.state)).toEqual(['playing', 'playing', 'stopped', 'playing']);
  mag.stopNameSound('a');
  expect(playbacks.map((v) => v.state)).toEqual(['playing', 'playing', 'stopped', 'stopped']);
  mag.stopBundle('level2');
  expect(playbacks[1]?.state).toBe('playing');
  mag.stopBundle('level1');
  expect(playbacks[1]?.state).toBe('stopped');
  mag.playBGM('song', 'level1', true);
  mag.closeSound = mag.closeMusic = true;
  mag.playSound('b', 'level1');
  mag.playBGM('song', 'level1');
  expect([playbacks.length, mag.getBgmState]).toEqual([4, 'stopped']);
});

test('an event with a wrong name or wrong contents does not compile', () => {
  // @ts-expect-error
  game.events.emit('lockscren', true);
  // @ts-expect-error
  game.events.emit(GameEventName.LOCK_SCREEN, 'nonsense', 42);
  // @ts-expect-error
  game.events.on(GameEventName.LOCK_SCREEN, (word: string) => word);
  // @ts-expect-error
  EventCenter.emit(CenterEvent.enterCategory, 'nonsense');
});

test('a listener for one time still hears what it sends itself; added twice it runs twice', () => {
  const { enterCategory } = CenterEvent;
  const log: string[] = [];
  const again = (n: number): void => {
    log.push(`once ${n}`);
    if (n < 2) EventCenter.emit(enterCategory, n + 1);
  };
  const plain = (n: number): void => void log.push(`plain ${n}`);
  EventCenter.once(enterCategory, again);
  EventCenter.on(enterCategory, plain, log);
  EventCenter.on(enterCategory, plain, log);
  EventCenter.emit(enterCategory, 1);
  EventCenter.off(enterCategory, plain, log);
  EventCenter.emit(enterCategory, 3);
  expect(log).toEqual(['once 1', 'once 2', 'plain 2', 'plain 2', 'plain 1', 'plain 1']);
});

test.each([
  [-5, 1, '00:00:00'],
  [5, 1, '00:05'],
  [59.9, 1, '00:59'],
  [65, 1, '1:05'],
  [600, 1, '10:00'],
  [3600, 1, '01:00:00'],
  [3725, 1, '01:2:05'],
  [65, 2, '1分05秒'],
  [3725, 2, '01小时2分05秒'],
])('%s seconds in mode %s read %s', (seconds, mode, text) => {
  expect(GameUtil.getFormatBySecond(seconds, mode)).toBe(text);
});

test.each([
  ['02:00-22:00', '12:00', true],
  ['22:00-02:00', '23:00', false],
  ['22:00-02:00', '01:00', false],
  ['0', '12:00', true],
  ['', '12:00', true],
])('the window %j at %s: %s', (range, time, open) => {
  game.now = () => new Date(`2024-05-06T${time}`);
  expect(GameUtil.judgeTime(range)).toBe(open);
});

test('scripts from outside find the shell itself', async () => {
  await import('#script/VexoGame_Zento.ts');
  const { GlobalData } = await import('#script/data/GlobalData.ts');
  const { VexoSubGame } = globalThis as unknown as { VexoSubGame: { VexoGame_Zento: Record<string, unknown> } };
  expect(Object.keys(VexoSubGame.VexoGame_Zento).length).toBe(14);
  expect(VexoSubGame.VexoGame_Zento.GlobalData).toBe(GlobalData);
});

import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { EditBox, game, Label, type Node, Skeleton, type SkeletonFile, Sprite } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { AvoidOverlap } from '#script/view/base/AvoidOverlap.ts';
import { growCloseUp, openCloseUp } from '#script/view/base/closeUp.ts';
import { LevelGameBase } from '#script/view/base/LevelGameBase.ts';
import { Lives } from '#script/view/base/Lives.ts';
import { LongPress } from '#script/view/base/LongPress.ts';
import { beckon, calm, fadeIn, fadeOut, popUp, shake, shakeHead, showNow, startle } from '#script/view/base/moves.ts';
import { playOnce } from '#script/view/base/playOnce.ts';
import { Slider } from '#script/view/base/Slider.ts';
import { showTips } from '#script/view/base/tipBanner.ts';
import { box, FRAME, finger, run } from '#test/engine.ts';
import { Hand } from '../../../../tools/workbench/hand.ts';

let node: Node;
let log: string[];
const hear = (what: string) => () => void log.push(what);
const hand = new Hand({
  game,
  level: () => game.world.root,
  frame: async () => game.step(FRAME),
  closed: () => false,
});
beforeEach(() => {
  game.reset();
  node = box('thing', 300, 300, 100, 100);
  log = [];
});
afterEach(() => void vi.restoreAllMocks());

test('what follows a clip waits for the end of that clip, and happens once', () => {
  const animation = ['daiji', 'da'].map((name) => ({ name, duration: 10 }));
  const data: SkeletonFile = {
    name: 'd',
    frameRate: 10,
    armature: [{ name: 'd', bone: [], slot: [], skin: [], animation }],
  };
  const doll = node.add(Skeleton, { armature: { bundle: '', path: '', data, picture: () => null } });
  playOnce(node, 'da', hear('done'));
  doll.play('daiji', 1);
  run(1.2);
  expect(log).toEqual([]);
  for (const _ of 'ab') {
    doll.play('da', 1);
    run(1.2);
  }
  expect(log).toEqual(['done']);
});

test('of two sounds in one frame none is swallowed, though the second was due first', () => {
  const play = vi.spyOn(MySoundMag.instance, 'playSound').mockReturnValue();
  const level = node.add(LevelGameBase);
  for (const due of [0.015, 0.005]) level.scheduleOnce(() => void level.PlaySound(`${due}`), due);
  run(0.1);
  expect(play.mock.calls.map(([path]) => path)).toEqual(['sound/0.015', 'sound/0.005']);
});

test.each([
  [1.7, []],
  [2.1, ['held', 'released', 'held', 'released']],
])('two presses of %f s, where 2 are long', async (seconds, expected) => {
  node.add(LongPress, { seconds: 2, held: hear('held'), released: hear('released') });
  await hand.hold(node, seconds);
  await hand.hold(node, seconds);
  run(3);
  expect(log).toEqual(expected);
});

test.each<[string, Partial<Slider>, number[], number]>([
  ['stays under the finger in a scene of half the size', {}, [20], 40],
  ['stops at its bounds', {}, [200, 195], 90],
  ['goes by a gain of its own', { gain: 1 }, [20], 20],
  ['does not give way at once', { stuckFor: 1 }, [20], 0],
  ['does not move out of turn', { when: () => false }, [20], 0],
])('a slider %s', (_, options, way, value) => {
  const bolt = box('bolt', 10, 0, 100, 100, node.setScale(0.5));
  const slider = bolt.add(Slider, options);
  finger([300, 300], ...way.map((dx) => [300 + dx, 310] as const));
  expect([slider.value, bolt.x, bolt.y]).toEqual([value, 10 + value, 0]);
});

test('a slider that was held long enough moves, leaves the scene alone, and slides home', async () => {
  game.world.root.on('touchmove', hear('scene'));
  const released = (value: number) => slider.slideTo(0, 0.2, hear(`home from ${value}`));
  const slider: Slider = node.add(Slider, { axis: 'y', range: [-80, 0], stuckFor: 1, released });
  await hand.down(node);
  await hand.wait(1);
  await hand.move({ x: 300, y: 100 }, 0.1);
  await hand.up();
  run(0.3);
  expect([log, node.y]).toEqual([['home from -80'], 300]);
});

test('a close-up grows, and finds once each time that it is closed', () => {
  const page = box('page', 0, 0, 50, 50, node).setScale(0.6);
  node.active = false;
  for (const seconds of [0.1, 0.6]) {
    growCloseUp(node, { page: 'page', closed: hear('closed') });
    growCloseUp(node, { page: 'page', closed: hear('twice') });
    run(seconds);
    expect(page.scale).toBeCloseTo(Math.min(0.6, seconds * 1.2), 1);
    finger([300, 300]);
  }
  expect([log, node.active]).toEqual([['closed', 'closed'], false]);
});

test('a page that there is not is an error, and no dark screen', () => {
  for (const part of ['bg', 'group']) box(part, 0, 0, 100, 100, node);
  expect(() => openCloseUp(node, '纸条')).toThrow('纸条');
});

test('a tip cuts the one before it short', () => {
  const label = box('words', 0, 0, 0, 0, node).add(Label);
  showTips(node, '一', { gone: hear('一') });
  run(2.5);
  showTips(node, '二', { stays: 1, gone: hear('二') });
  run(0.9);
  expect([label.text, node.opacity, node.active]).toEqual(['二', 255, true]);
  run(1.2);
  expect([log, node.active]).toEqual([['二'], false]);
});

test.each([(n: Node) => fadeIn(n, 0.1), popUp, showNow])('what is hidden and shown again at once stays: %#', (show) => {
  for (const _ of 'ab') {
    fadeOut(node, 0.2);
    run(0.1);
    show(node);
    run(0.05);
  }
  run(1);
  expect([node.active, node.opacity, node.scale]).toEqual([true, 255, 1]);
});

test('the last life opens the revive popup once, which gives new ones or begins anew', () => {
  const open = vi.spyOn(PopupMag.instance, 'open').mockReturnValue();
  game.events.on(GameEventName.GAME_RESET_DEL, hear('restart'));
  const failLabel = node.add(Label);
  const lives = node.add(Lives, { failLabel, failTime: 2, revivedWith: 5, revived: hear('revived') });
  expect([failLabel.text, lives.lose(), lives.lose(), lives.lose(), failLabel.text]).toEqual([
    '2',
    true,
    false,
    false,
    '0',
  ]);
  expect(open).toHaveBeenCalledOnce();
  const popup = open.mock.calls[0]?.[1] as { sureFunc(): void; cancelFunc(): void };
  popup.sureFunc();
  popup.cancelFunc();
  expect([failLabel.text, log]).toEqual(['5', ['revived', 'restart']]);
});

test.each([
  [false, 2, 1, 3],
  [true, undefined, 1, 4],
  [true, 2, 1, 1e9 + 3],
  [true, undefined, 2, 1e9 + 3],
])('a video for lives: watched %s, %s of them, %i where untold', (watched, count, untoldVideos, left) => {
  const video = vi.spyOn(GamePlatform, 'showRewardedVideoAd').mockImplementation((done) => done(watched, count));
  const lives = game.world.root.add(Lives, { addCountBtn: node, untoldVideos });
  finger([300, 300]);
  expect(video.mock.lastCall?.[2]).toMatchObject({ multiton: true, multitonRewardTimes: 1 });
  expect([lives.left, node.active]).toEqual([left, left < 1e9]);
});

test('a walkthrough types as much as an edit box takes', async () => {
  node.add(EditBox, { maxLength: 2 });
  node.on('edit', (text: string) => log.push(text));
  await hand.type('thing', '𠮷小明');
  expect(log).toEqual(['𠮷小']);
});

test('what is taken while it beckons or trembles knows where it lay', () => {
  const { x, y } = node;
  for (const move of [beckon(30, 0), shake()]) {
    node.run(move);
    run(0.1);
    expect(calm(node)).toEqual({ x, y });
  }
  run(0.7);
  expect([node.x, node.y]).toEqual([x, y]);
});

test.each([
  ['trembles', shake],
  ['shakes its head', shakeHead],
  ['swells', startle],
  ['beckons', () => beckon(30, 0)],
])('what %s again and again comes to rest as it was, even if it is stopped each time', (_, move) => {
  const { x, y, angle, scale } = node;
  for (let i = 0; i < 20; i++) {
    if (i % 2) node.stop();
    node.run(move());
    run(0.1);
  }
  run(0.7);
  expect([node.x, node.y]).toEqual([x, y]);
  expect([node.angle, node.scale]).toEqual([expect.closeTo(angle), expect.closeTo(scale)]);
});

test.each([
  ['free', 500, 0, 255, 500],
  ['under the title, which leaves it no room', 1130, 0, 0, 999],
  ['under the title, with room below', 1130, 200, 255, 999],
  ['cut off by the tray', 200, 0, 0, 200],
  ['cut off by the edge', 30, 0, 0, 30],
])('a piece of the scene that shows whole or not at all: %s', (_, y, drop, opacity, at) => {
  const [title, tray] = [box('title', 375, 1100, 400, 100), box('tray', 375, 100, 750, 150)];
  title.add(SafeWidget, { top: 184 });
  tray.add(SafeWidget, { bottom: 25 });
  for (const seen of [title, tray]) seen.add(Sprite);
  box('holder', 375, 667, 750, 1334).add(SafeWidget, { bottom: 0 }); // nothing of it can be seen
  const sign = box('sign', 375, y, 100, 100);
  sign.add(AvoidOverlap, { drop });
  run(0.3);
  expect([sign.opacity, Math.round(sign.y)]).toEqual([opacity, at]);
});

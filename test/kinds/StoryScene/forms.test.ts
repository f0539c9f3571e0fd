/*
 * Tests what stories share, apart from any single plot: the opening question, the endings, speech
 * and captions, dragging and tapping, searching, the clock and the bag. A bare subclass is put on
 * a small stage, actions go in through its methods or a touch, and results are read from nodes,
 * locks and the sounds and events in `heard`. Game time moves as a test lets it run, so checks can
 * sit shortly before and after the moment when something is due.
 */
import { expect, test, vi } from 'vitest';
import { game, Label, Node, type Rect } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import { broken } from '#script/view/base/Speech.ts';
import { UIJumpText } from '#script/view/base/UIJumpText.ts';
import { Bag } from '#script/view/kinds/StoryScene/Bag.ts';
import { FindScene } from '#script/view/kinds/StoryScene/clues/FindScene.ts';
import type { DragRule } from '#script/view/kinds/StoryScene/Drag.ts';
import { endings } from '#script/view/kinds/StoryScene/endings.ts';
import { StoryScene, storyClock } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { run, touch } from '../../playing.ts';
import { stage, type Things } from './stage.ts';

/**
 * A story without a plot that counts its beginnings, so a test can tell one from none or two.
 */
class Tale extends StoryScene {
  begun = 0;
  protected override begin(): void {
    this.begun++;
  }
}

// ---- How it begins

test('a frightening story asks first, and begins 0.3 seconds after a yes', () => {
  expect(stage(Tale).level.begun).toBe(1);
  const { level, heard, dare } = stage(Tale, {}, { frightening: true });
  expect([heard, level.begun, level.viewport.enabled]).toEqual([['open choiceView'], 0, false]);
  dare(true);
  run(0.2);
  expect(level.begun).toBe(0);
  run(0.2);
  expect([level.begun, level.viewport.enabled]).toEqual([1, true]);
});

test.each([
  ['goes on to the next level', true, 318, ['关卡进入']],
  [
    'says so when that cannot be loaded, and asks again',
    false,
    317,
    ['关卡进入', '关卡加载失败,请检查网络', 'open choiceView'],
  ],
  ['does nothing when there is none', null, 317, []],
])('a no %s', async (_, loads, level, heard) => {
  const { dare, ...story } = stage(Tale, {}, { frightening: true });
  // Level numbers start at 1 and indices at 0: index 316 is level 317, and the entry 317 fetched
  // below is level 318.
  GlobalData.curGameLevelId = 316;
  const next = loads === null ? undefined : GlobalData.gmData.level[317];
  vi.spyOn(GlobalData, 'getNextLevelId').mockReturnValue(next as never);
  vi.spyOn(GmData.instance, 'addLevel').mockReturnValue(undefined as never);
  vi.spyOn(GameUtil, 'showTip').mockImplementation((tip) => void story.heard.push(tip));
  vi.spyOn(ResourcesMag.instance, 'audoLoadImage').mockImplementation(async (_index, done) => {
    done?.(loads === true);
    return loads === true;
  });
  const cover: number[] = [];
  game.events.on(GameEventName.load_Screen, (mode: number) => void cover.push(mode));
  dare(false);
  // The answer is dealt with in promise callbacks, which need a few turns of the queue but no game
  // time.
  await Promise.resolve();
  await Promise.resolve();
  await Promise.resolve();
  expect(GlobalData.curGameLevelId + 1).toBe(level);
  // The first entry is the opening question itself; an 'open choiceView' after it means that the
  // question was asked again.
  expect(story.heard.slice(1)).toEqual(heard);
  expect(cover).toEqual(loads === null ? [] : [1, 3]);
});

// ---- How it ends

test.each([
  ['plain', 1, []],
  ['card', 2.5, [['alertSB', 1.5]]],
  [
    'scream',
    2.5,
    [
      ['hei', 1],
      ['尖叫声', 1],
      ['咀嚼声', 1.5],
    ],
  ],
  [
    'blackout',
    1.5,
    [
      ['hei', 0],
      ['咀嚼声', 0.5],
    ],
  ],
] as const)('a lost story with the ending "%s" begins anew after %d seconds', (name, after, steps) => {
  const { level, heard } = stage(Tale, {}, { ending: endings[name] });
  const found: [string, number][] = [];
  level.restart();
  level.win();
  const start = game.world.time;
  let told = 0;
  while (game.world.time < start + 4) {
    const at = Math.round((game.world.time - start) * 10) / 10;
    // Covers are noted once, when first seen, and before the sounds of the same pass. The stable
    // sort below keeps that order at equal times, so 'hei' stands before '尖叫声' at 1, as in the
    // table.
    for (const cover of ['hei', 'alertSB']) if (level.part(cover).active && !found.some(([what]) => what === cover)) found.push([cover, at]);
    for (; told < heard.length; told++) found.push([heard[told] as string, at]);
    run(0.02);
  } // biome-ignore format: short
  const byTime = (a: readonly [string, number], b: readonly [string, number]) => a[1] - b[1];
  expect(found.sort(byTime)).toEqual([...steps, ['restart', after]]);
});

test('the first outcome stands', () => {
  for (const [first, second, end] of [['win', 'restart', 'open gamesucess'], ['restart', 'win', 'restart']] as const) {
    const { level, heard } = stage(Tale);
    level.timer.begin();
    level.timer.seconds = 1;
    // The first outcome is due after 2 seconds, the second at once, and the clock runs out after
    // 1. What was called first still stands, and alone.
    level[first](2);
    level[second](0);
    run(5);
    expect(heard).toEqual([end]);
  } // biome-ignore format: short
});

// ---- Lines

test.each([
  ['nothing', false, []],
  ['scene', true, []],
  ['screen', false, [true, false]],
] as const)('while somebody speaks, %s is locked', (linesLock, locked, screen) => {
  // A locked scene shows as busy, while a locked screen is told by an event instead, on at the
  // start of the line and off at its end.
  const { level, heard } = stage(Tale, { 人: [0, 0, 300] }, { linesLock });
  const locks: boolean[] = [];
  game.events.on(GameEventName.LOCK_SCREEN, (on: boolean) => void locks.push(on));
  level.say('人', '你好', 1);
  expect([level.busy, heard]).toEqual([locked, ['你好']]);
  run(1.1);
  expect([level.busy, locks]).toEqual([false, screen]);
});

test('bubbles stand over the heads, on the screen, and make room for each other', () => {
  const line = '你不爱我了么？还不赶紧救我！';
  // Left and right stand far to the sides, where bubbles centred on them would leave the screen.
  // The two in the middle are only 120 apart, so their bubbles have to move aside.
  const { level } = stage(Tale, {
    左: [-700, 500, 200, 800],
    右: [700, 520, 200, 800],
    中: [60, 500, 200, 800],
    中二: [-60, 500, 200, 800],
  });
  const bubbles = () => level.content.children.filter((n) => n.name === 'speakItem').map((n) => n.worldBox());
  level.say(['左', '右'], line);
  run(0.3);
  for (const { x, y, width, height } of bubbles()) {
    expect(x).toBeGreaterThan(0);
    expect(x + width).toBeLessThan(750);
    expect(y + height).toBeLessThan(1334 - 140);
  }
  run(2);
  expect(bubbles()).toEqual([]);
  level.say('中二', '走开，关你什么事！', 1);
  level.say('中', '走开，关你什么事！', 2);
  run(0.3);
  const [left, right] = bubbles().sort((a, b) => a.x - b.x) as [Rect, Rect];
  expect(left.x + left.width).toBeLessThanOrEqual(right.x + 1);
  // At 1.3 seconds the line of 1 second is over and the one of 2 is not.
  run(1);
  expect(bubbles()).toHaveLength(1);
});

// A row counts its punctuation: 腿断了就不能轮滑？ has 9 characters, so it fits into 10, but at 7 it is cut
// into 3 and 6. Rows end at marks first, and what is still too long is cut further.
test.each([
  ['结账！', 7, '结账！'],
  ['好啊，你个负心汉！', 7, '好啊，/你个负心汉！'],
  ['腿断了就不能轮滑？我练的是单脚！', 10, '腿断了就不能轮滑？/我练的是单脚！'],
  ['腿断了就不能轮滑？我练的是单脚！', 7, '腿断了/就不能轮滑？/我练的是单脚！'],
  ['今天我考试打了个零分。', 7, '今天我考试/打了个零分。'],
])('%s in rows of %i', (line, longest, rows) => {
  expect(broken(line, longest)).toBe(rows.replaceAll('/', '\n'));
});

test('a new caption takes the place of the old one, for its own time', () => {
  const { level } = stage(Tale);
  const tips = level.part('tips');
  level.tell('一', 2);
  run(1.5);
  level.tell('二', 2);
  // Now 3.3 seconds in: the first caption would have ended at 2, the second ends at 3.5.
  run(1.8);
  expect([tips.child('文字').need(Label).text, tips.opacity]).toEqual(['二', 255]);
  run(0.5);
  expect(tips.active).toBe(false);
});

// ---- Things

const KITCHEN: Things = {
  盘子: [0, 600, 200],
  空的: [400, 600, 0],
  锅: [400, 0, 300],
  灶: [400, 0, 300],
  鱼: [0, 0, 100],
};
// 空的 has no size and cannot be hit; 锅 and 灶 share one place, and the one named first in `onto`
// gets the thing.
test.each<[string, Omit<DragRule, 'onto'>, string, string[], [number, number]]>([
  ['goes home when it is dropped on nothing', {}, '空的', [], [0, 0]],
  ['lies where it was dropped on something', {}, '盘子', ['盘子'], [0, 600]],
  ['goes home if it can be used again', { again: true }, '盘子', ['盘子'], [0, 0]],
  ['is taken by the first of two', {}, '锅', ['锅'], [400, 0]],
  ['moves only across', { along: 'x' }, '锅', ['锅'], [400, 0]],
  ['stays and is rubbed', { along: 'nowhere' }, '盘子', ['盘子'], [0, 0]],
])('a thing that is dragged %s', (_, rule, to, hits, place) => {
  const { level } = stage(Tale, KITCHEN);
  const hit: string[] = [];
  level.drag('鱼', { onto: ['空的', '盘子', '锅', '灶'], hit: (target) => void hit.push(target.name), ...rule });
  touch(level, '鱼', to);
  const fish = level.part('鱼');
  expect([hit, [fish.x, fish.y], [level.content.x, level.content.y]]).toEqual([hits, place, [0, 0]]);
  // After a miss, or with `again`, the thing can be taken up once more; after any other hit it
  // listens no longer.
  expect(fish.listens('touchstart')).toBe(hits.length === 0 || Boolean(rule.again));
});

test('what lies under the finger takes a thing, or else what lies under its middle', () => {
  const { level } = stage(Tale, { 伞: [0, 0, 100, 600], 架子: [0, 700, 100], 手: [0, 440, 100] });
  const hit: string[] = [];
  level.drag('伞', { onto: ['架子', '手'], again: true, hit: (target) => void hit.push(target.name) });
  const { touches } = game.world;
  // The umbrella is held 130 below its middle. Moved up by 350, the finger ends 220 above the
  // middle of the screen and the umbrella's middle 350; moved by 220, they end at 90 and 220. So
  // the same height is reached first by the finger and then by the middle, and the hand wins both
  // times although the shelf comes first in `onto`.
  for (const up of [350, 220]) {
    touches.down(375, 667 - 130);
    touches.move(375, 667 - 130 + up);
    touches.up(375, 667 - 130 + up);
    run(0.05);
  }
  expect(hit).toEqual(['手', '手']);
});

test('nothing can be taken up or tapped while the scene is locked, and what is held goes home', () => {
  const { level } = stage(Tale, KITCHEN);
  const done: string[] = [];
  const note = (what: string) => () => void done.push(what);
  level.drag('鱼', { onto: [level.part('盘子')], hit: note('hit'), missed: note('missed') });
  level.onTap('锅', note('once'), { once: true });
  level.onTap('盘子', note('always'), { always: true });
  touch(level, '鱼', { x: 400, y: 700 });
  // While locked, the drag does not begin and the tap with `once` is not used up; `always` answers
  // all the same.
  level.locked = true;
  touch(level, '鱼', '盘子');
  for (const part of ['锅', '盘子']) touch(level, part);
  expect(done).toEqual(['missed', 'always']);
  level.locked = false;
  for (const part of ['锅', '锅']) touch(level, part);
  const { x, y } = level.part('鱼').toWorld();
  game.world.touches.down(x, y);
  game.world.touches.move(x, y + 300);
  run(0.05);
  // The lock falls while the thing is held: it goes home, and neither 'hit' nor 'missed' is noted.
  level.locked = true;
  game.world.touches.up(x, y + 300);
  expect([done, level.part('鱼').toWorld()]).toEqual([['missed', 'always', 'once'], { x, y }]);
});

test('near the edge of the screen the scene moves on, and the thing stays under the finger', () => {
  const { level } = stage(Tale, KITCHEN);
  const { content, viewport } = level;
  level.drag('鱼', { scrolls: true });
  viewport.zoom(0.5);
  // The edge begins 75 from the side: at 675 nothing moves, at 676 the scene goes 4 to the left in
  // each of 10 frames, 40 in all.
  for (const [x, moved] of [[675, 0], [676, -4 * 10]] as const) {
    game.world.touches.down(375, 667);
    game.world.touches.move(x, 667);
    run(10 / 58);
    expect([Math.round(content.x), Math.round(level.part('鱼').toWorld().x)]).toEqual([moved, x]);
    game.world.touches.up(x, 667);
  } // biome-ignore format: short
});

test('of several ways to go on only one can be taken', () => {
  const { level } = stage(Tale, KITCHEN);
  const taken: string[] = [];
  level.choose({ 锅: () => void taken.push('锅'), 盘子: () => void taken.push('盘子') });
  for (const part of ['盘子', '锅', '盘子']) touch(level, part);
  expect(taken).toEqual(['盘子']);
});

// ---- Finds

class Search extends FindScene {
  /**
   * Counts kinds, not things: two cats are one find.
   */
  override finds = 2;
  protected override begin(): void {
    this.search();
  }
}
test.each([
  ['costs time', true, '时间:94', ['错误']],
  ['costs nothing', false, '时间:99', []],
])('a tap on nothing %s, and what has no size is never found', (_, missCosts, time, buzz) => {
  const label = new Node('time').add(Label);
  const clock = { ...storyClock, seconds: 100 };
  const { level, heard } = stage(Search, {}, { missCosts, clock, time: label });
  const add = (name: string, x: number, y: number, size: number): void => {
    const thing = level.content.addChild(new Node(name).setPosition(x, y).setSize(size, size));
    thing.addChild(new Node('Circle')).active = false;
  };
  add('猫', 0, 0, 200);
  add('猫', 0, 500, 200);
  add('狗', 50, 0, 200);
  add('没了', -500, 0, 0);
  // Called when the things are in place, so the search can see them.
  level.start();
  run(1);
  // One second has gone by and the miss takes 5 more: 100 - 1 - 5 = 94. A thing of size 0 is
  // missed even at its own place.
  touch(level, '没了');
  expect([level.answerCount, label.text, heard]).toEqual([0, time, buzz]);
  touch(level, { x: 385, y: 667 }); // two lie there: the first is found, with the other one of its kind
  expect(level.answerCount).toBe(1);
  touch(level, { x: 385, y: 667 });
  run(2);
  expect(heard.slice(buzz.length)).toEqual(['成功', '成功', 'open gamesucess']);
});

test("a story with a clock runs against it from the player's yes, and not beyond its end", () => {
  const label = new Node('time').add(Label);
  const clock = { ...storyClock, seconds: 3 };
  const { level, heard, dare } = stage(Tale, {}, { frightening: true, clock, time: label });
  run(5);
  expect(label.text).toBe('时间:3');
  dare(true);
  // The story begins 0.3 seconds after the yes, so 2.2 seconds of the clock are gone here and 1 is
  // shown.
  run(2.5);
  expect(label.text).toBe('时间:1');
  level.restart(3);
  // Long enough for the clock to run out, but a decided story stops it, so no second 'restart' is
  // heard.
  run(4);
  expect([label.text, heard]).toEqual(['时间:1', ['open choiceView', 'restart']]);
});

// ---- What the player has picked up

const SHELF = { x: -330, y: -588, gapX: 165, gapY: 164, columns: 2 };
// When tidy, the two that remain take the first places, at -330 and -330 + 165 = -165. Otherwise
// 铃铛 keeps the second place at -165, and 锤子, third in two columns, the start of the next row at
// -330.
test.each([
  ['lie in their own order and close the gap that one leaves', true, [-330, -165]],
  ['keep the places that they got', false, [-165, -330]],
])('things in a bag %s', (_, tidy, places) => {
  const { level } = stage(Tale, { 包: [0, 0, 0] });
  const node = level.part('包');
  for (const name of ['铃铛', '糯米', '锤子']) node.addChild(new Node(name)).active = false;
  const bag = new Bag(level, node, { ...SHELF, tidy });
  bag.hold('糯米');
  bag.hold('铃铛');
  bag.hold('锤子');
  bag.hold('糯米', false);
  expect([bag.count, node.child('铃铛').x, node.child('锤子').x]).toEqual([2, ...places]);
});

test('what is picked up flies into the bag, and nothing answers meanwhile', () => {
  const { level, heard } = stage(Tale, { 包: [0, 0, 0], 糯米: [300, 0, 100] });
  const node = level.part('包');
  node.addChild(new Node('米')).active = false;
  const bag = new Bag(level, node, { ...SHELF, tidy: true });
  bag.pickUp(level.part('糯米'), '米');
  expect([level.busy, heard]).toEqual([true, ['成功']]);
  run(1);
  expect([level.busy, bag.count, level.part('糯米').active]).toEqual([false, 1, false]);
});

test('a counting label comes to rest on the last number it was given', () => {
  const node = stage(Tale).level.node.addChild(new Node('钱'));
  const label = node.add(Label, { text: '8000元' });
  const jump = node.add(UIJumpText, { prefix: '还差', suffix: '元' });
  run(0.1);
  jump.countTo(0);
  run(0.5);
  // The label shows a whole number that is not yet 0, so the next target replaces a count that is
  // still running.
  expect(label.text).toMatch(/^还差[1-9]\d*元$/);
  jump.countTo(499.5);
  run(1.1);
  expect([label.text, jump.shown]).toEqual(['还差500元', 500]);
});

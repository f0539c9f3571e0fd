/*
 * Checks what stories have in common on a bare `Tale`, which `stage` sets up with the given people
 * and settings, so that no real level is needed. `log` gathers sounds, opened views and outcomes
 * in the order in which they come, and `dare` answers the question of a frightening story. The
 * tests follow a story from its beginning through its endings to lines, captions and clock, and
 * close with effects shared by many stories. Several replace global services by spies, and time
 * passes only through `run`.
 */
import { expect, test, vi } from 'vitest';
import { game, Label, Node, type Rect, Sprite } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { ScreenHold } from '#script/control/overlay/ScreenHold.ts';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { GmData } from '#script/data/GmData.ts';
import { UIJumpText } from '#script/view/base/UIJumpText.ts';
import { blackout, knock, slideToEdge } from '#script/view/kinds/StoryScene/effects.ts';
import { endings } from '#script/view/kinds/StoryScene/endings.ts';
import { storyClock } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { stage, Tale } from '#test/kinds/stories.ts';
import { finger, put, run } from '#test/playing.ts';

// ---- How it begins

test('a frightening story asks first, and begins 0.3 seconds after a yes', () => {
  // Without the question the story has begun as soon as it is staged. With it, the view stays
  // locked until the beginning, which must fall between 0.2 and 0.4 seconds after the yes.
  expect(stage(Tale).level.begun).toBe(1);
  const { level, log, dare } = stage(Tale, {}, { frightening: true });
  expect([log, level.begun, level.viewport.enabled]).toEqual([['open choiceView'], 0, false]);
  dare(true);
  run(0.2);
  expect(level.begun).toBe(0);
  run(0.2);
  expect([level.begun, level.viewport.enabled]).toEqual([1, true]);
});

// `loads` tells whether the next level's pictures arrive; null means that there is no next level.
// The number is one more than the current id at the end: 318 when 316 has become 317, and 317 when
// nothing has moved.
test.each([
  ['goes on to the next level', true, 318, ['关卡进入']],
  [
    'says so when that cannot be loaded, and asks again',
    false,
    317,
    ['关卡进入', '关卡加载失败,请检查网络', 'open choiceView'],
  ],
  ['does nothing when there is none', null, 317, []],
])('a no %s', async (_, loads, level, log) => {
  const { dare, ...story } = stage(Tale, {}, { frightening: true });
  GlobalData.curGameLevelId = 316;
  const next = loads === null ? undefined : GlobalData.gmData.level[317];
  vi.spyOn(GlobalData, 'getNextLevelId').mockReturnValue(next as never);
  vi.spyOn(GmData.instance, 'addLevel').mockReturnValue(undefined as never);
  vi.spyOn(GameUtil, 'showTip').mockImplementation((tip) => void story.log.push(tip));
  vi.spyOn(ResourcesMag.instance, 'audoLoadImage').mockResolvedValue(loads === true);
  const cover: number[] = [];
  game.events.on(GameEventName.load_Screen, (mode) => void cover.push(mode));
  dare(false);
  // The mocked loading settles in microtasks, not in game time; these turns let the steps chained
  // to it finish.
  await Promise.resolve();
  await Promise.resolve();
  await Promise.resolve();
  expect(GlobalData.curGameLevelId + 1).toBe(level);
  // The first entry is the question that was just answered.
  expect(story.log.slice(1)).toEqual(log);
  // The loading screen gets 1 and then 3 whether or not the loading succeeds, so a failure does
  // not leave it up.
  expect(cover).toEqual(loads === null ? [] : [1, 3]);
});

// ---- How it ends

test.each([
  ['plain', 1, []],
  [
    'cry',
    1.5,
    [
      ['hei', 0],
      ['尖叫', 0],
    ],
  ],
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
  const { level, log } = stage(Tale, {}, { ending: endings[name] });
  const found: [string, number][] = [];
  level.restart();
  // Comes too late: the story is already lost, and the restart must still follow.
  level.win();
  const start = game.world.time;
  let seen = 0;
  // Steps of 0.02 seconds, rounded to tenths, are fine enough to place each event. A cover is
  // noted once, when it is first seen active; a log entry as soon as it appears.
  while (game.world.time < start + 4) {
    const at = Math.round((game.world.time - start) * 10) / 10;
    for (const cover of ['hei', 'alertSB']) if (level.part(cover).active && !found.some(([what]) => what === cover)) found.push([cover, at]);
    for (; seen < log.length; seen++) found.push([log[seen] as string, at]);
    run(0.02);
  } // biome-ignore format: short
  const byTime = (a: readonly [string, number], b: readonly [string, number]) => a[1] - b[1];
  // The sort is stable, so of two events in the same tenth the cover stays before the sound, as in
  // the table.
  expect(found.sort(byTime)).toEqual([...steps, ['restart', after]]);
});

test('the first outcome stands', () => {
  // The second outcome asks for no delay while the first waits two seconds, and still it must not
  // overtake. With `timeDie` down to 1, the five seconds also outlast the clock. The card shows
  // only when the loss came first.
  for (const [first, second, end] of [['win', 'restart', 'open gamesucess'], ['restart', 'win', 'restart']] as const) {
    const { level, log } = stage(Tale, {}, { ending: endings.card });
    level.gameStartFlag = true;
    level.timeDie = 1;
    level[first](2);
    level[second](0);
    run(5);
    expect([log, level.part('alertSB').active]).toEqual([[end], first === 'restart']);
  } // biome-ignore format: short
});

// The music counts as the story's own once `music()` was called. Without that call it must play on
// after the node is destroyed.
test('a story that ends stops its own music, and no other', () => {
  for (const own of [false, true]) {
    const { level } = stage(Tale);
    if (own) level.music();
    const music = game.audio.music({ bundle: 'level1', path: 'bgm', file: '', seconds: 60 });
    level.node.destroy();
    expect(music?.state).toBe(own ? 'stopped' : 'playing');
  }
});

// ---- Lines

test.each([
  ['nothing', false, []],
  ['scene', true, []],
  ['screen', false, [true, false]],
] as const)('while somebody speaks, %s is locked', (linesLock, locked, screen) => {
  const { level, log } = stage(Tale, { 人: [0, 0, 300] }, { linesLock });
  const locks: boolean[] = [];
  game.events.on(GameEventName.LOCK_SCREEN, (on) => void locks.push(on));
  level.say('人', '你好', 1);
  expect([level.busy, log]).toEqual([locked, ['你好']]);
  run(1.1);
  expect([level.busy, locks]).toEqual([false, screen]);
});

// The first line lasts from 0 to 1, the second from 0.5 to 1.5. At 0.9 the screen is locked; at
// 1.1 it is free, although the second still has 0.4 seconds to go.
test('of two lines that overlap, the first to end unlocks the screen', () => {
  const { level } = stage(Tale, { 甲: [0, 0, 300], 乙: [300, 0, 300] }, { linesLock: 'screen' });
  const isLocked = (): boolean => level.world.root.all(ScreenHold).length > 0;
  level.say('甲', '你好', 1);
  run(0.5);
  level.say('乙', '你好', 1);
  run(0.4);
  expect(isLocked()).toBe(true);
  run(0.2);
  expect(isLocked()).toBe(false);
});

test('bubbles stand over the heads, on the screen, below the clock, and make room for each other', () => {
  const line = '你不爱我了么？还不赶紧救我！';
  const { level } = stage(Tale, {
    左: [-700, 500, 200, 800],
    右: [700, 520, 200, 800],
    中: [60, 500, 200, 800],
    中二: [-60, 500, 200, 800],
  });
  // Measured on the screen, as the bubbles are children of the content and move and scale with it.
  const bubbles = () => level.content.children.filter((n) => n.name === 'speakItem').map((n) => n.worldBox());
  const clock = put(level.node, '时钟', 0, 0, 700, 62);
  clock.add(SafeWidget, { top: 159 });
  const minus = put(clock, '-5', 0, -900, 700, 60);
  minus.opacity = 0; // what has faded at the finger is in nobody's way
  // Only with something drawn on them can the clock and the faded part stand in a bubble's way at
  // all.
  for (const node of [clock, minus]) node.add(Sprite);
  level.say(['左', '右'], line);
  run(0.3);
  // The speakers stand far out to both sides, yet each bubble must lie within the width of 750, in
  // the upper half and under the clock.
  for (const { x, y, width, height } of bubbles()) {
    expect(x).toBeGreaterThan(0);
    expect(x + width).toBeLessThan(750);
    expect(y).toBeGreaterThan(667);
    expect(y + height).toBeLessThan(clock.worldBox().y);
  }
  run(2);
  expect(bubbles()).toEqual([]);
  // These two stand only 120 apart in the scene, so their bubbles would overlap if each kept to
  // its head. They may touch within 1 for rounding.
  level.say('中二', '走开，关你什么事！', 1);
  level.say('中', '走开，关你什么事！', 2);
  run(0.3);
  const [left, right] = bubbles().sort((a, b) => a.x - b.x) as [Rect, Rect];
  expect(left.x + left.width).toBeLessThanOrEqual(right.x + 1);
  // After 1.3 seconds the line of one second is gone and the line of two remains.
  run(1);
  expect(bubbles()).toHaveLength(1);
});
test('where two bubbles are too wide for the screen, one stands above the other', () => {
  const { level } = stage(Tale, { 左: [-300, 0, 200, 800], 右: [300, 20, 200, 800] }, { bubbleRow: 17 });
  level.say(['左', '右'], '腿断了就不能轮滑我练的是单脚');
  run(0.3);
  const [low, high] = level.content.children
    .filter((n) => n.name === 'speakItem')
    .map((n) => n.worldBox())
    .sort((a, b) => a.y - b.y) as [Rect, Rect];
  // Together they are wider than the screen, which makes sure that standing side by side was no
  // way out.
  expect(low.width + high.width).toBeGreaterThan(750);
  expect(low.y + low.height).toBeLessThanOrEqual(high.y + 1);
});

// The null in place of a sound keeps the log empty, while the returned node already holds the
// text.
test('a line may be silent, and its bubble is handed to the story', () => {
  const { level, log } = stage(Tale, { 人: [0, 0, 300] });
  expect([level.say('人', '嘘', 1, null).all(Label)[0]?.text, log]).toEqual(['嘘', []]);
});

// The first caption would end at 2 seconds, the second, begun at 1.5, at 3.5. At 3.3 it must still
// be fully opaque: the end of the old one must not take it along. At 3.8 it is gone.
test('a new caption takes the place of the old one, for its own time', () => {
  const { level } = stage(Tale);
  const tips = level.part('tips');
  level.showCaption('一', 2);
  run(1.5);
  level.showCaption('二', 2);
  run(1.8);
  expect([tips.child('文字').need(Label).text, tips.opacity]).toEqual(['二', 255]);
  run(0.5);
  expect(tips.active).toBe(false);
});

// The five seconds before the yes cost nothing. Of the 2.5 after it, 0.3 pass before the
// beginning, so two whole seconds are gone and 1 is left. The restart then stops the clock: in the
// four seconds that follow it neither moves nor brings a second restart.
test("a story with a clock runs against it from the player's yes, and not beyond its end", () => {
  const label = new Node('time').add(Label);
  const clock = { ...storyClock, seconds: 3 };
  const { level, log, dare } = stage(Tale, {}, { frightening: true, clock, time: label });
  run(5);
  expect(label.text).toBe('时间:3');
  dare(true);
  run(2.5);
  expect(label.text).toBe('时间:1');
  level.restart(3);
  run(4);
  expect([label.text, log]).toEqual(['时间:1', ['open choiceView', 'restart']]);
});

// Only the button rewards a second video, with 120 seconds on top; at the popup the count makes no
// difference.
test.each([
  ['the button', 1, 0],
  ['the button', 2, 120],
  ['the time-up popup', 2, 0],
  ['the time-up popup', 3, 0],
])('at %s, %i videos give the usual time and %i seconds more', (where, count, more) => {
  const { level } = stage(Tale, {}, (root) => ({
    time: new Node('time').add(Label),
    addTimeBtn: put(root, 'button', 0, 0, 50),
  }));
  // The video counts as watched at once, with the row's `count`. Earlier calls are cleared, as the
  // first call is looked at below.
  const video = vi.spyOn(GamePlatform, 'showRewardedVideoAd').mockImplementation((done) => void done(true, count));
  video.mockClear();
  if (where === 'the button') finger(level.addTimeBtn as Node);
  else level.VideoCallBack(false, count);
  expect(level.timeDie).toBe(999 + GlobalData.videoAddTime + more);
  // The button passes no third argument. At the popup the callback is called directly, so there
  // may be no call to look at.
  expect(video.mock.calls[0]?.[2]).toBeUndefined();
});

// The label stays empty until the first second is over, and then shows the full 999.
test('a clock may be blank in its first second', () => {
  const time = new Node('time').add(Label);
  stage(Tale, {}, { time, clockBlank: true });
  expect(time.text).toBe('');
  run(1);
  expect(time.text).toBe('时间:999');
});

// ---- What happens in many stories

test('somebody knocks twice, and the light flickers for 1.3 seconds', () => {
  const { level, log } = stage(Tale, { 咚: [0, 0, 0] });
  const mark = level.part('咚');
  for (const name of ['一', '二', '三']) mark.addChild(new Node(name));
  knock(level);
  const seen: string[] = [];
  run(0.1);
  // One look every 0.2 seconds, in the middle of each state. The second knock starts after six
  // looks, 1.2 seconds after the first; a dash means that no state shows.
  for (let i = 0; i < 10; i++, run(0.2)) seen.push(mark.children.find((state) => state.shown)?.name ?? '-');
  expect([seen.join(''), log]).toEqual(['一二三---一二三-', ['敲门声', '敲门声']]);

  const hei = level.part('hei');
  const start = game.world.time;
  const changes: number[] = [];
  // Notes the time and the opacity of the dark in pairs. Both callbacks must come at full opacity,
  // 0.1 and 1.2 seconds in, so that a change of scene is not seen; by 1.4 the dark is gone.
  const change = (): void => void changes.push(Math.round((game.world.time - start) * 10) / 10, hei.opacity);
  blackout(level, change, change);
  run(1.4);
  expect([changes, hei.active]).toEqual([[0.1, 255, 1.2, 255], false]);
});

// At speed 2 the view has moved by about 116 after a second, give or take 5, and it rests at the
// edge at -375. The pan by 100 must last: a slide still at work would pull the view back.
test('the view slides to an edge, and then leaves the picture to the player', () => {
  const { level } = stage(Tale);
  level.viewport.zoom(0.5);
  slideToEdge(level, 'right', 2);
  run(1);
  expect(level.content.x).toBeCloseTo(-2 * 58, -1);
  run(3);
  expect(level.content.x).toBe(-375);
  level.viewport.pan(100, 0);
  run(1);
  expect(level.content.x).toBe(-275);
});

test.each([true, false])('a second finger exists only in a story that pinches: %s', (pinches) => {
  stage(Tale, {}, { pinches });
  expect(game.world.touches.multiTouch).toBe(pinches);
});

// The 2 in the prefix is not part of the number: both texts are read as 8000.
test.each(['8000元', '第2笔8000元'])(
  'a counting label counts from "%s" and comes to rest on its last number',
  (text) => {
    const node = stage(Tale).level.node.addChild(new Node('钱'));
    const label = node.add(Label, { text });
    const jump = node.add(UIJumpText, { prefix: '第2笔', suffix: '元' });
    run(0.1);
    expect(jump.string).toBe(8000);
    jump.string = 0;
    run(0.5);
    // Halfway to 0 the label shows whole numbers without a leading zero, and the prefix even if
    // the first text had none.
    expect(label.text).toMatch(/^第2笔[1-9]\d*元$/);
    // A target of 499.5 comes to rest as 500, in the text and in `strNum` alike.
    jump.string = 499.5;
    run(1.1);
    expect([label.text, jump.strNum]).toEqual(['第2笔500元', 500]);
  },
);

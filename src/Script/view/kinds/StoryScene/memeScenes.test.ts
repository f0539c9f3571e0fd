/*
 * Plays the levels 293, 296, 300 and 304, mostly from tables of moves. `open` brings a level to
 * where its props answer, `act` carries out taps and drags with a pause after each, and `swipe`
 * pulls a part by a distance in pixels. The checks then look at parts, counters and the `told`
 * list. Many cases sit on either side of a limit, so their distances and seconds must fit the
 * levels exactly.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { game, type Node, Sprite } from '#engine';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import type { StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import type { Level_293 } from '#script/view/levels/level293/script.ts';
import type { Level_296 } from '#script/view/levels/level296/script.ts';
import type { Level_304 } from '#script/view/levels/level304/script.ts';
import { finger, type Played, play, run, touch } from '#test/playing.ts';

// One test replaces a method of `GamePlatform`, which all tests here share, so it is put back
// after each.
afterEach(() => vi.restoreAllMocks());

/** A level whose props are wired; in 300 the washroom has been entered. */
async function open<L extends StoryScene>(id: number): Promise<Played<L>> {
  const played = await play<L>(id);
  run(1);
  if (id === 300) act(played.level, ['背景', 0.6]);
  return played;
}
/** Taps a part, or drags it onto another; then so many seconds pass. */
type Move = readonly [part: string, ...onto: string[], seconds: number];
function act(level: StoryScene, ...moves: readonly Move[]): void {
  for (const [part, ...rest] of moves) {
    // The last entry is the pause, and what lies between is where the drag goes. `['锤子', '金砖',
    // 0.7]` drags the hammer onto the brick and waits 0.7 seconds; `['闹钟', 0]` has nothing in
    // between and is a plain tap.
    touch(level, part, ...(rest.slice(0, -1) as string[]));
    run(rest.at(-1) as number);
  }
}
function swipe(part: Node, dx: number, dy: number): void {
  // The pull starts at the part's own place on the screen, so distances are in screen pixels
  // whatever the scale of the picture.
  const { x, y } = part.toWorld();
  finger({ x, y }, { x: x + dx, y: y + dy });
  run(0.1);
}
const take = (...keys: string[]): Move[] => keys.map((key) => [`答案${key}`, 0.1]);

describe('a lose road begins the level anew', () => {
  const uncover: Move[] = [['生蚝', 0.1], ['衣柜1', 0.1], ['锤子', '金砖', 0.7]]; // biome-ignore format: a list
  const nine = take('韭菜', '枸杞', '药罐', '高跟鞋', '画', '生蚝', '绿帽子', '金砖', '青花瓷');
  // biome-ignore format: a table
  test.each<[string, number, Move[], number]>([
    ['cheap things among the ten', 293, [...uncover, ...nine, ['答案金碗筷', 0]], 3],
    ['the alarm clock', 296, [['闹钟', 0]], 3],
    ['the rocket', 300, [['propBox/窜天猴', '点击门2', 0]], 6.2],
    ['the massage gun', 300, [['点击门1', 2.6], ['propBox/筋膜枪', '点击美女', 0]], 7],
    ['boarding too early', 304, [['抹布', '脏东西', 2.1], ['submit', 0]], 3],
  ])('%s (%i)', async (_, id, moves, seconds) => {
    const { level, told } = await open(id);
    act(level, ...moves);
    // The last move of each row has no pause, so the time runs from that move. With 3 seconds,
    // nothing may have happened at 2.85, and the level must have begun anew by 3.2.
    run(seconds - 0.15);
    expect(told).toEqual([]);
    run(0.35);
    expect(told).toEqual(['restart']);
  });
});

// biome-ignore format: a table
test.each<[string, number, Move[], string]>([
  ['one blow drops no key', 293, [['锤子', 'rolepjl', 1.5]], '钥匙'],
  ['the key needs the wardrobe open', 293, [['锤子', 'rolepjl', 0.7], ['锤子', 'rolepjl', 1.3], ['钥匙', '衣柜2', 0.1]], '十全大补丸'],
  ['the mouse needs the landlady', 300, [['propBox/老鼠', '点击门2', 0.1]], '老鼠'],
  ['the cable cannot be cut behind its door', 300, [['propBox/剪刀', '电线/电线1', 0.2]], '电线/剪刀1'],
  ['a dressed cleaner eats no durian', 304, [['空姐服', '大妈', 0.7], ['榴莲', '大妈空姐', 0.1]], '大妈/一口'],
])('%s', async (_, id, moves, absent) => {
  const { level } = await open(id);
  act(level, ...moves);
  // The scene must also be free again: the move was refused, and not merely held up by a lock.
  expect([level.part(absent).active, level.locked]).toEqual([false, false]);
});

// biome-ignore format: a table
test.each<[id: number, part: string, short: [number, number], enough: [number, number], shows: string]>([
  [293, '被子x', [-20, 50], [-20, 51], '答案地契'],
  [293, '被子x', [5, 90], [-5, 90], '答案地契'],
  [296, '绳子', [0, -90], [0, -91], '探照灯/光'],
  [296, '窗户', [100, 0], [101, 0], '窗户/开'],
  [304, '醉汉', [0, -74], [0, -76], '醉汉2'],
])('%i: %s gives way beyond %j', async (id, part, short, enough, shows) => {
  const { level } = await open(id);
  const after = (way: [number, number]): boolean => {
    swipe(level.part(part), ...way);
    run(0.3);
    return level.part(shows).active;
  };
  // Both pulls are made on the same level, so the short one must not spoil the next. For the
  // blanket 50 px up are too few and 51 enough, and even 90 do nothing if the finger drifts to the
  // right.
  expect([after(short), after(enough)]).toEqual([false, true]);
});

test('296: the rope goes by where the finger began, however far it was pulled in between', async () => {
  const { level } = await open<Level_296>(296);
  const { x, y } = level.part('绳子').toWorld();
  // The finger goes down 200 px and comes back 80, so it is let go 120 below its start. That is
  // beyond the 90 that the rope needs, although the last stroke went up.
  finger({ x, y }, { x, y: y - 200 }, { x, y: y - 120 });
  run(0.3);
  expect([level.part('探照灯/光').active, level.part('绳子').y, level.part('探照灯').y]).toEqual([true, 777, 777]);
});

test('293: a speaker has one bubble at a time', async () => {
  const { level } = await open<Level_293>(293);
  act(level, ...take('韭菜', '枸杞'), ['rolewdl', 0.1]);
  // Three moves have made somebody speak, yet two bubbles remain, as a new one replaces the same
  // speaker's last.
  expect(level.content.children.filter(({ name }) => name === 'speakItem')).toHaveLength(2);
});

test('293: the tap that opens the oyster does not take it', async () => {
  const { level } = await open<Level_293>(293);
  act(level, ['生蚝', 0.1]);
  expect(level.piece).toBe(100_000);
  act(level, ['生蚝', 0.1]);
  // The second tap takes the oyster, and its 6,000 comes off the 100,000.
  expect(level.piece).toBe(94_000);
});

test.each([
  [false, 5],
  [true, 9],
])('296: with the video watched (%s) the frog takes %i seconds, and fills an eighth', async (watched, seconds) => {
  vi.spyOn(GamePlatform, 'showRewardedVideoAd').mockImplementation((done) => done(watched));
  const { level } = await open<Level_296>(296);
  act(level, ['caidanBtn', 0.3], ['alertCD/btn', 0.1]);
  expect(level.alertCD.active).toBe(!watched);
  // The offer stays open when the video was not watched. It is put away by hand here, so that both
  // cases go on from the same state.
  level.alertCD.active = false;
  act(level, ['青蛙', '鱼缸', seconds - 0.2]);
  expect(level.count).toBe(0);
  run(0.5);
  // The check comes 0.3 seconds after the frog's time, and 0.2 before it the count was still 0.
  expect(level.part('进度条/值').need(Sprite).fill).toBe(1 / 8);
});

test.each([
  [0.5, 200, []],
  [1.1, 100, []],
  [1.1, 101, ['open gamesucess']],
])('300: the watch held for %f seconds and wound by %i', async (held, way, outcome) => {
  const { level, told } = await open(300);
  const { x, y } = level.part('长按电子表').toWorld();
  const { touches } = game.world;
  // Press, move and release are sent one by one, because the time between press and move is what
  // is tested.
  touches.down(x, y);
  run(held);
  touches.move(x, y + way);
  run(0.05);
  touches.up(x, y + way);
  run(8.2);
  expect(told).toEqual(outcome);
});

describe('304', () => {
  test('the cushion stays down only on glue', async () => {
    const { level } = await open<Level_304>(304);
    const push = (way: number): number => {
      swipe(level.part('坐垫'), 0, way);
      run(0.6);
      return level.checkCount;
    };
    act(level, ['坐垫', 0.6]);
    // Without glue even 330 px, more than enough later on, leave the count at 0.
    expect(push(-330)).toBe(0);
    act(level, ['胶水502', '座位', 1.8]);
    // With glue the limit lies between 299 and 301 px: the short push leaves the count at 1, the
    // longer one brings it to 2.
    expect([push(-299), push(-301)]).toEqual([1, 2]);
  });

  test('time that is bought fills the bar; time that is declined lets her board', async () => {
    const { level, told, dare } = await open<Level_304>(304);
    // The time is cut down to a moment, so that the bar runs out within the next 0.2 seconds.
    level.timeDie = 0.1;
    run(0.2);
    expect([level.timeV.fill, level.timeS.x]).toEqual([0, -400]);
    dare(true);
    run(GlobalData.videoAddTime / 2);
    expect(level.timeV.fill).toBeCloseTo(0.5);
    // Half of the bought time is left, so this runs it out and the question comes a second time.
    run(GlobalData.videoAddTime);
    dare(false);
    run(3.2);
    expect(told).toEqual(['open gameconfirm', 'open gameconfirm', 'restart']);
  });

  // Kind 2 adds to the 500 seconds that are left, and kind 3 sets a fixed number and hides the
  // label. The maximum is set to the same value in both, which is why the bar is full.
  test.each([
    [2, 500 + GlobalData.videoAddTime + 120, true],
    [3, 999_999, false],
  ])('a reward of kind %i fills the bar with %i seconds', async (kind, seconds, labelled) => {
    const { level } = await open<Level_304>(304);
    level.timeDie = 500;
    level.VideoCallBack(true, kind);
    expect([level.timeDie, level.timeMax, level.timeLab.node.active]).toEqual([seconds, seconds, labelled]);
  });

  test('a video after she has boarded does not start the bar again', async () => {
    const { level } = await open<Level_304>(304);
    // Boarding has set the time to 0, and the button for more time must leave it there.
    act(level, ['submit', 0.1], ['addTimeBtn', 0.1]);
    expect(level.timeDie).toBe(0);
  });
});

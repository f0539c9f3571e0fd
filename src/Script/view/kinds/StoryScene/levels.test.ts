/*
 * Plays the levels 295, 303 and 317 by touch and checks what the player would see. Helpers bring a
 * level to the wanted point: `soon` waits for a part to answer, `nightShift` serves a number of
 * customers, and `nightStory` adds steps for placing names and finding clues. The outcome is read
 * from `told`, the list of screens opened and restarts, so the seconds between two checks matter.
 */
import { expect, test } from 'vitest';
import { Label } from '#engine';
import type { StoryScene } from '#script/view/kinds/StoryScene/StoryScene.ts';
import { type Played, play, run, touch } from '#test/playing.ts';

/** Waits until a part answers, and taps it. */
function soon(level: StoryScene, part: string): void {
  // A part can be shown and still be deaf, or the story may be busy; a tap in either case would be
  // lost.
  const answers = (): boolean => level.part(part).shown && level.part(part).listens('touchend') && !level.busy;
  run(0.7); // it may lie in another scene
  for (let i = 0; i < 200 && !answers(); i++) run(0.1);
  // After 20 seconds of waiting in vain the test fails here with the name of the part, rather than
  // later for no clear reason.
  expect([part, answers()]).toEqual([part, true]);
  touch(level, part);
}

// ---- 295

test.each(['游泳圈', '气球'])('whoever saves one woman with the %s has the other one against him', async (by) => {
  for (const woman of ['老婆', '老妈']) {
    const story = await play<StoryScene>(295);
    run(4);
    // Let go where there is no woman, the thing must have no effect, and it must still be there
    // for the second drag.
    touch(story.level, by, { x: 375, y: 800 });
    run(5);
    expect(story.told).toEqual([]);
    touch(story.level, by, woman);
    run(0.6);
    // The thing itself is gone, and its copy in the group of the saved woman shows instead.
    expect([story.level.part(by).active, story.level.part(`group1/${woman}2/${by}`).shown]).toEqual([false, true]);
    run(4.4);
    expect(story.told).toEqual(['restart']);
  }
});

test('pump, notice board and phone change nothing, and the sun sets only beyond the middle', async () => {
  const { level } = await play<StoryScene>(295);
  run(4);
  const { x, y } = level.part('告示牌').toWorld();
  const rub = (times: number) => {
    // Each stroke ends 50 px to the other side of the board, so the finger rubs to and fro across
    // it.
    const strokes = Array.from({ length: times }, (_, i) => ({ x: x + (i % 2 ? 50 : -50), y }));
    touch(level, '告示牌', ...strokes);
  };
  rub(4);
  expect(level.part('告示牌/泥巴').opacity).toBe(255);
  rub(8);
  run(1);
  touch(level, '手机'); // also while the guard is talking
  run(7);
  touch(level, '电池', '水泵');
  run(5);
  const sun = level.part('太阳');
  const home = sun.x;
  // The middle of the screen is 375. Let go at 400 the sun returns home; at 350 it has crossed
  // over and goes on to the mirrored place, `-home`.
  touch(level, '太阳', { x: 400, y: 900 });
  run(1);
  expect([sun.x, level.busy, level.part('儿子').active]).toEqual([home, false, false]);
  touch(level, '太阳', { x: 350, y: 900 });
  run(2);
  expect([Math.round(sun.x), level.busy, level.part('儿子').active]).toEqual([-home, true, true]);
});

// ---- 303

/** The right thing to do, customer by customer. */
const shift = [['二维码', '点击商品'], ['凳子'], ['柜门', '离开'], ['点击扫码'], ['扫码枪'], ['电话']];

/** The night shift after so many customers. */
async function nightShift(served: number): Promise<Played<StoryScene>> {
  const story = await play<StoryScene>(303);
  story.dare(true);
  run(2);
  soon(story.level, '黄皮纸');
  run(0.5);
  // A tap at the foot of the screen, away from the paper that has just been opened.
  touch(story.level, { x: 375, y: 40 });
  // After 2 customers, for example, three taps have been made: the code, the goods and the stool.
  for (const part of shift.slice(0, served).flat()) soon(story.level, part);
  return story;
}

test('her goods answer only after the code, and then they say so', async () => {
  const { level, heard } = await nightShift(0);
  run(6);
  touch(level, '点击商品');
  // The early tap neither takes the goods nor brings up their hint.
  expect([level.part('点击商品').active, level.part('点击商品/提示').active]).toEqual([true, false]);
  touch(level, '二维码');
  run(1.1);
  expect([heard.at(-1), level.part('点击商品/提示').active]).toEqual(['我手机没电了。', true]);
});

test('the intruder is gone before the cupboard can be left', async () => {
  const { level } = await nightShift(2);
  soon(level, '柜门');
  run(8.4);
  expect([level.part('男人/人').shown, level.part('离开').shown]).toEqual([false, true]);
});

// The number is how many customers were served rightly before the trap is tapped, so it picks the
// moment of the night.
test.each([
  [0, '点击钱'],
  [1, '玩具车'],
  [2, '仓库门'],
  [2, '下班'],
  [3, '选择1'],
  [3, '选择2'],
  [4, '二维码'],
  [4, '点击二维码'],
  [6, '下班'],
])('after %i customers the night ends with "%s"', async (served, trap) => {
  const story = await nightShift(served);
  const { level } = story;
  // The trap may not answer until the next customer has come, so the tap waits for it.
  soon(level, trap);
  run(2);
  expect(story.told).toEqual(['open choiceView']);
  run(4);
  expect(story.told).toEqual(['open choiceView', 'restart']);
  // The card must give a reason for the loss; which one it is does not matter here.
  expect(level.part('alertSB/工牌/原因').need(Label).text).not.toBe('');
});

// ---- 317

async function nightStory(): Promise<
  Played<StoryScene> & { find(...clues: string[]): void; chapter(number: number): void }
> {
  const story = await play<StoryScene>(317);
  const { level } = story;
  story.dare(true);
  const chapter = (number: number): void => {
    // Later chapters need longer, as the scene before them has to give way first.
    run(number === 1 ? 1 : 3);
    // `filter` makes a new list, so labels that vanish during the loop do not upset it. Labels
    // that are not active are passed over.
    for (const label of level.part('roleProp').children.filter((l) => l.active)) {
      const { x, y } = label.toWorld();
      // Dropped far from any shadow, the label must come back to the very place it had.
      touch(level, `roleProp/${label.name}`, { x: 375, y: 1250 });
      expect([label.active, label.toWorld()]).toEqual([true, { x, y }]);
      touch(level, `roleProp/${label.name}`, label.name);
      expect(label.active).toBe(false);
    }
    run(0.3);
  };
  const find = (...clues: string[]): void => {
    for (const clue of clues) {
      // The bin is touched by its own name, the clues by their node with an X at the end.
      touch(level, clue === '垃圾桶' ? clue : `${clue}X`);
      // A page cannot be closed at once: the test below shows a tap after 0.5 seconds doing
      // nothing.
      run(1.2);
      if (level.part('alertTX').active) touch(level, { x: 375, y: 40 });
    }
  };
  return { ...story, chapter, find };
}
const count = (level: StoryScene) => (level as StoryScene & { answerCount: number }).answerCount;

test('clues count once: two of a kind together, and one with a page when that is closed', async () => {
  const { level, find, chapter } = await nightStory();
  chapter(1);
  touch(level, '报纸X');
  run(0.5);
  touch(level, { x: 375, y: 40 });
  expect(count(level)).toBe(0);
  run(1);
  touch(level, { x: 375, y: 40 });
  expect(count(level)).toBe(1);
  find('报纸', '绳子', '阴笑', '害怕1');
  chapter(2);
  const [left, right] = level.scene.children.filter((clue) => clue.name.startsWith('指甲'));
  touch(level, left!.toWorld());
  touch(level, right!.toWorld());
  // The count began anew with this chapter, so 1 stands for the pair, and both are circled.
  expect([count(level), left!.child('Circle').active, right!.child('Circle').active]).toEqual([1, true, true]);
});

// `first` is what he is given to tap, `clue` what that yields. For the certificate they are the
// same, so it is tapped twice and must count once.
test.each([
  ['the book from the bin', '垃圾桶', '驱魔秘籍', '单身证明', 'open gamesucess'],
  ['the certificate', '单身证明', '单身证明', '垃圾桶', 'restart'],
])('he takes %s, and can no longer have the other thing', async (_, first, clue, other, end) => {
  const story = await nightStory();
  const { level, find, chapter } = story;
  chapter(1);
  find('害怕1', '绳子', '阴笑', '报纸');
  chapter(2);
  find('害怕2', '指甲2', '衣服', '告示牌');
  chapter(3);
  find(first, clue);
  expect(count(level)).toBe(1);
  find(other, '驱魔秘籍', '单身证明');
  expect(count(level)).toBe(1);
  // These three bring the chapter to its end; the earlier choice alone decides between success and
  // a new beginning.
  find('害怕3', '旋风腿', '兴奋');
  run(4);
  touch(level, { x: 375, y: 40 });
  run(2);
  expect(story.told).toEqual(['open choiceView', end]);
});

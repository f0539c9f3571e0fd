/*
 * Plays the level from its opening and looks at what is shown, counted and reported. A course
 * strings together seconds to wait, parts to touch and whole sets of clues, and `after` starts a
 * level and runs one. The longer courses are built from the shorter, so a changed delay in the
 * script is put right here in one place.
 */
import { expect, test, vi } from 'vitest';
import { game, Label } from '#engine';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { inCabin, onHusband, onParents } from '#script/view/levels/level318/data.ts';
import type { Level_318 } from '#script/view/levels/level318/script.ts';
import { type Course, dared, go } from '#test/kinds/stories.ts';
import { finger, type Played, run, touch } from '#test/playing.ts';

const ANYWHERE = 'window';
/**
 * The opening accepts a touch only from its fifth second on, hence 5.1. The rest is time for the
 * fade and the husband's question.
 */
const toInvitation: Course = [5.1, ANYWHERE, 3.7];
const toCabin: Course = [...toInvitation, 'ChooseBtn1/不去', 2.7];
/**
 * The watch is touched while the forecast still runs, since the television does not lock the
 * cabin. The 2.6 seconds then outlast the 2.5 after which the television is counted, so the
 * fishing rod is the fifth and last clue.
 */
const cabin: Course = ['手机', '手机特写', 1.5, '纸团', '照片特写', 1.7, '电视', '手表', 2.6, '钓鱼竿'];
/**
 * The 10.3 seconds cover the pause of 2, the notice of 3, one second of swell, the fade and the
 * start of the next scene.
 */
const toTrust: Course = [...toCabin, ...cabin, 10.3, onHusband, 4.6, onParents, 4.3];

async function after(...steps: Course): Promise<Played<Level_318>> {
  const story = await dared<Level_318>(318, 0.35);
  go(story.level, ...steps);
  return story;
}

// In the last two courses the screen is touched once before the ending is ready. That touch must
// not count: five seconds later there is still no event, and the card is up.
test.each<[string, Course, string, string]>([
  ['she goes fishing', [...toInvitation, 'ChooseBtn1/去'], '经过多日搜索', 'restart'],
  ['she believes her husband', [...toTrust, 'ChooseBtn2/相信老公', 5.8, ANYWHERE], '本市新闻报道1', 'restart'],
  ['she believes her parents', [...toTrust, 'ChooseBtn2/相信爸妈', 8, ANYWHERE], '本市新闻报道2', 'open gamesucess'],
])('%s: the ending waits for a touch', async (_, steps, card, end) => {
  const { level, events } = await after(...steps, 5);
  expect([events, level.part(card).shown]).toEqual([[], true]);
  go(level, ANYWHERE, 0.1);
  expect(events).toEqual([end]);
});

test('a close-up closes at its label too', async () => {
  const { level } = await after(...toCabin);
  go(level, '纸团', '照片特写/继续');
  expect([level.part('tips/文字').need(Label).text, level.answerCount]).toEqual([inCabin.clues.纸团, 1]);
});

// The finger comes down where the paper lies, but the phone's page covers it. So the touch closes
// that page, which counts the phone, and that is the 1.
test('no close-up opens over another', async () => {
  const { level } = await after(...toCabin);
  go(level, '手机');
  finger(level.part('纸团'));
  expect([level.part('照片特写').shown, level.answerCount]).toEqual([false, 1]);
});

test('a clue is found where a finger comes down, and not where it is lifted', async () => {
  const { level } = await after(...toCabin);
  // Panned to its limit, the view cannot shift under the finger and spoil the places measured
  // next.
  level.viewport.pan(500, 0); // it goes no further
  const { x, y } = level.part('手表').worldBox();
  // Comes down 4 outside the left edge and is lifted 4 inside it.
  finger({ x: x - 4, y: y + 50 }, { x: x + 4, y: y + 50 });
  expect(level.answerCount).toBe(0);
  finger({ x: x + 4, y: y + 50 });
  expect(level.answerCount).toBe(1);
});

test('the television does not shake its head at whoever finds it', async () => {
  const { level } = await after(...toCabin);
  touch(level, '电视');
  run(0.05);
  expect([level.part('电视').angle, level.part('电视/电视开').shown]).toEqual([0, true]);
});

// The finger is never lifted. After one second the set still follows it; after three, the end of
// the forecast at 2.5 has taken it away and the set is home.
test('the television is found though it is dragged, and goes back to the wall', async () => {
  const { level } = await after(...toCabin);
  const television = level.part('电视');
  const home = television.x;
  game.world.touches.down(television.toWorld().x, television.toWorld().y);
  game.world.touches.move(300, 600);
  run(1);
  expect(television.x).toBeLessThan(home);
  run(2);
  expect([television.x, level.answerCount]).toEqual([home, 1]);
});

// In the first case the earlier finger was lifted, which ended the dragging for good. In the
// second the finger came down while touches were locked, and staying down until she has finished
// must not turn it into a drag.
test.each<[string, Course]>([
  ['whoever has found it before', ['电视']],
  ['a finger that came while she spoke', ['手表']],
])('the television is not dragged by %s', async (_, before) => {
  const { level } = await after(...toCabin, ...before);
  const television = level.part('电视');
  const home = television.x;
  const { x, y } = television.toWorld();
  game.world.touches.down(x, y);
  run(2.2);
  game.world.touches.move(x - 100, y);
  run(0.1);
  expect(television.x).toBe(home);
});

test.each<[string, (level: Level_318) => void]>([
  ['the good ending', (level) => touch(level, 'ChooseBtn2/相信爸妈')],
  ['the level', (level) => level.node.destroy()],
])('rain and gale end with %s', async (_, end) => {
  const { level } = await after(...toTrust);
  const stop = vi.spyOn(MySoundMag.instance, 'stopNameSound');
  // Forgets the calls made on the way here, so that only those caused by `end` are judged.
  stop.mockClear();
  end(level);
  run(2.5);
  expect(stop.mock.calls.flat()).toEqual(expect.arrayContaining(['sound/暴雨音效', 'sound/狂风音效']));
});

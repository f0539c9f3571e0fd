import { expect, test } from 'vitest';
import { game } from '#engine';
import type { ClueStory } from '#script/view/kinds/StoryScene/clues/ClueStory.ts';
import type { FindScene } from '#script/view/kinds/StoryScene/clues/FindScene.ts';
import { FRAME, play, run, touch } from '#test/playing.ts';

async function dared<L extends FindScene>(id: number) {
  const played = await play<L>(id);
  played.dare(true);
  played.told.length = 0;
  run(0.7);
  return played;
}
/** How long it takes until that is so, to a tenth of a second. */
function until(happened: () => boolean): number {
  const from = game.world.time;
  while (!happened() && game.world.time < from + 20) game.step(FRAME);
  return Math.round((game.world.time - from) * 10) / 10;
}
function solve(level: ClueStory): void {
  const { roles = [], clues, twins } = level.story[level.chapter - 1]!;
  for (const role of roles) touch(level, level.roleProp!.child(role), role);
  for (const clue of Object.keys(clues)) {
    touch(level, `${twins?.[clue]?.at(-1) ?? clue}X`);
    if (!level.alertTX?.active) continue;
    run(1.1);
    touch(level, 'alertTX/bg');
    run(0.3);
  }
}

test.each([
  ['A', 'restart', 3.5, '老人笑'],
  ['BAA', 'restart', 2.5, '惨叫声'],
  ['BBB', 'restart', 3.5, '惨叫声'],
  ['BAB', 'open gamesucess', 9, '老婆，那天多亏了有你。'],
])('the rider who chooses %s comes to "%s" after %d s', async (choices, end, seconds, last) => {
  const { level, told, heard } = await dared<ClueStory>(319);
  run(2);
  touch(level, 'alertTX/bg');
  for (const choice of choices) {
    run(5.5);
    touch(level, '敲门');
    run(2.6);
    solve(level);
    run(2.1);
    touch(level, `btns/选择${choice}`);
  }
  expect(until(() => told.length > 0)).toBeCloseTo(seconds, 0);
  expect(heard.slice(-2)).toEqual([last, end]);
});

test.each([
  [320, [2.5, 2.5, 2.5, 4, 3], '线索:5/5'],
  [324, [3.5, 3.5, 3.5, 3.5, 3], '线索：3/3'],
])('the chapters of story %d follow each other in their own time', async (id, waits, counted) => {
  const { level, told } = await play<ClueStory>(id);
  for (const [i, seconds] of waits.entries()) {
    run(0.6);
    solve(level);
    expect(Math.abs(until(() => level.chapter > i + 1 || told.length > 0) - seconds)).toBeLessThan(0.15);
  }
  expect([told, level.counter?.text]).toEqual([['open gamesucess'], counted]);
});

test('what a name reveals comes with that name, on its own figure', async () => {
  const { level } = await play<ClueStory>(320);
  run(0.6);
  touch(level, 'roleProp/女人', '男人');
  touch(level, 'roleProp/男人', '男人');
  expect(level.part('上半身').active).toBe(false);
  touch(level, 'roleProp/女人', '女人');
  expect(level.part('上半身').active).toBe(true);
});

test.each([
  [316, '阴笑'],
  [323, 'mask9'],
  [323, 'mask11'],
])('in %d a tap on the very corner of %s finds what is under it', async (id, cover) => {
  const { level, heard } = await dared(id);
  const node = level.part(cover);
  touch(level, node.toWorld({ x: node.width / 2 - 8, y: 8 - node.height / 2 }));
  expect([level.answerCount, heard.includes('错误')]).toEqual([1, false]);
});

test('the writing on the wall is found only after the rag has wiped it', async () => {
  const { level } = await dared(316);
  touch(level, '抹布', '破门X');
  touch(level, '墙壁');
  expect([level.answerCount, level.timeDie]).toEqual([0, 994]);
  touch(level, '抹布', '墙壁');
  touch(level, '我不甘心X');
  run(1.5);
  expect([level.answerCount, level.part('抹布').active]).toEqual([1, false]);
});

test.each([
  [11, 'open gameconfirm'],
  [12, 'open gamesucess'],
])('with %d eyes found, a miss in the last seconds leads to "%s" alone', async (found, popup) => {
  const { level, told } = await dared(323);
  expect(level.timeDie).toBe(60);
  for (let eye = 1; eye <= found; eye++) touch(level, level.content.find(`mask${eye}`) ?? `${eye}X`);
  level.timeDie = 3;
  touch(level, '1X');
  run(2);
  expect(told).toEqual([popup]);
});

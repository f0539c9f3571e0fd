/** Finds with rules of their own: what must come first, what a wrong move costs, and how long things take. */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import type { Level_43 } from '#script/view/levels/level43/script.ts';
import { finger, play, run, touch } from '#test/playing.ts';

async function ready<L extends FindPicture>(id: number) {
  const played = await play<L>(id);
  run(0.2);
  return played;
}
/** The point of the screen that lies so far right of a part, in the picture's own units. */
function beside(level: FindPicture, name: string, dx: number) {
  const { x, y } = level.part(name).toWorld();
  return { x: x + dx * level.showImg.scale, y };
}

test('42: hat and sunflower wait for the sun, the cloud for a tap and then 16 moves; a miss is free', async () => {
  const { level } = await ready(42);
  const swipe = (moves: number) =>
    touch(level, '祥云', ...Array.from({ length: moves }, (_, i) => beside(level, '祥云', 8 * (i + 1))));
  for (const early of ['帽子', '向日葵', '人']) touch(level, early);
  swipe(20);
  expect([level.answerNum, level.part('香炉').active, level.timeDie]).toEqual([0, false, 999]);
  touch(level, '祥云');
  swipe(15);
  touch(level, '向日葵');
  expect(level.answerNum).toBe(1);
  swipe(16);
  touch(level, '向日葵');
  touch(level, '太阳', '太阳触发点');
  touch(level, '帽子');
  expect([level.answerNum, level.part('太阳').x, level.part('香炉').active]).toEqual([2, 500, true]);
});

test.each([
  ['公鸡', '相机', 460, 0, 70],
  ['公鸡', '相机', 440, 1, -500],
  ['蚌壳', '象拔蚌', 460, 0, 630],
])('42: %s let go from %s by %i', async (animal, answer, away, found, x) => {
  const { level } = await ready(42);
  touch(level, animal, beside(level, answer, away));
  expect([level.answerNum, Math.round(level.part(animal).x)]).toEqual([found, x]);
});

test('42: a stroke across the cloud is still a tap, and the rooster can be taken off his elephant', async () => {
  const { level } = await ready(42);
  const { x, y } = level.part('祥云').toWorld();
  touch(level, '祥云', { x, y: y - 40 });
  touch(level, '公鸡', '相机');
  touch(level, '公鸡', '箱子');
  expect([level.answerNum, level.part('公鸡').x]).toEqual([2, 70]);
});

test('49: the hammer stays where it misses; at the wall it takes 4.2 s, and the cry comes at 6', async () => {
  const { level, heard } = await ready(49);
  touch(level, '80大锤');
  touch(level, '隐藏锤子', beside(level, '墙', 460));
  run(0.6);
  expect([Math.round(level.part('隐藏锤子').x), level.part('隐藏锤子').width]).toEqual([490, 579]);
  touch(level, '隐藏锤子', '墙');
  run(4.1);
  expect(level.part('隔壁邻居').active).toBe(false);
  run(1.8);
  expect([level.part('隔壁邻居').active, heard.slice(1)]).toEqual([true, ['大锤八十', '碎石']]);
  run(0.2);
  expect(heard.at(-1)).toBe('惊呼');
});

test('218: the search counts once and has no ring; lifting and waking are free, a miss is not', async () => {
  const { level } = await ready(218);
  const screen = level.part('电脑').toWorld();
  touch(level, '氛围灯');
  touch(level, level.part('床').child('被子'));
  for (let i = 0; i < 4; i++) finger(screen);
  expect([level.answerNum, level.answerLabels[1]?.text, level.timeDie]).toEqual([2, '如何遇见高富帅', 999]);
  finger(beside(level, '大杠铃', -400));
  expect(level.timeDie).toBe(994);
});

test('8: a pan finds what it ends on, the close-up stays 2 s, and the win takes 3', async () => {
  const { level, told } = await ready(8);
  const closeUp = level.part('窗里的人').child('tu');
  level.answerNum = 9;
  touch(level, beside(level, '窗里的人', 300));
  touch(level, beside(level, '窗里的人', 300), '窗里的人');
  run(1.9);
  expect([closeUp.active, level.timeDie > 995]).toEqual([true, true]);
  run(1);
  expect([closeUp.active, told]).toEqual([false, ['open choiceView']]);
  run(0.2);
  expect(told.at(-1)).toBe('open gamesucess');
});

const itemOf = (level: Level_43, name: string) => level.answerArray[level.levelData.Answer.indexOf(name)]!;

test('43: the sea costs nothing, and the third wrong island begins the level anew', async () => {
  const { level, told } = await ready<Level_43>(43);
  const left = [level.showImg.toWorld({ x: 240, y: 0 }), '四川', '湖南', '广东'].map((place) => {
    touch(level, itemOf(level, '豆汁'), place);
    return level.failLabel?.text;
  });
  expect([left, told]).toEqual([['3', '2', '1', '0'], []]);
  run(0.5);
  expect(told).toEqual(['restart']);
});

test('43: an island that a zoomed map has pushed under the bar takes nothing', async () => {
  const { level } = await ready<Level_43>(43);
  level.viewport.zoom(0.4);
  touch(level, itemOf(level, '豆汁'), '湖南');
  expect(level.failLabel?.text).toBe('3');
});

test.each([
  ['豆汁', '北京', 4],
  ['冻梨', '黑龙江', 1],
])('43: with %s as the last one in %s the win takes %i s', async (item, region, seconds) => {
  const { level, told } = await ready<Level_43>(43);
  level.answerNum = 9;
  touch(level, itemOf(level, item), region);
  run(seconds - 0.1);
  expect(told).toEqual([]);
  run(0.2);
  expect(told).toEqual(['open gamesucess']);
});

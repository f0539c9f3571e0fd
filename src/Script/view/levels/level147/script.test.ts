import { expect, test, vi } from 'vitest';
import { game, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameUtil } from '#script/control/GameUtil.ts';
import { PopupMag } from '#script/control/PopupMag.ts';
import { ResourcesMag } from '#script/control/ResourcesMag.ts';
import { BaseData } from '#script/data/BaseData.ts';
import { GlobalData } from '#script/data/GlobalData.ts';
import { Level_147_Result } from '#script/view/levels/level147/Level_147_Result.ts';
import type { Level_147 } from '#script/view/levels/level147/script.ts';
import { finger, play, run } from '#test/playing.ts';

async function order(choices: readonly number[]) {
  const { level } = await play<Level_147>(147);
  for (const option of choices) {
    const page = level.pages[0]!;
    for (const node of [page.child('selectGroup').children[option]!, page.child('下一步')]) finger(node);
    run(0.7);
  }
  finger(level.createBtn);
  run(7.6);
  return level;
}

test.each([
  [[1, 0, 0, 0, 0], 'AA BB C DD EE'],
  [[2, 1, 0, 2, 3], 'AAX BB C DD EE'],
  [[0, 3, 1, 1, 1], 'A B C D E'],
  [[3, 2, 3, 3, 2], 'AX B C D E'],
])('the choices %j show the layers %s', async (choices, names) => {
  const { resultView } = await order(choices);
  const layers = resultView.child('男友').children.filter(({ active }) => active);
  layers.sort((a, b) => a.name.localeCompare(b.name));
  const chosen = (node: Node): number => node.children.findIndex(({ active }) => active);
  expect(layers.map(({ name }) => name.replace('check', '')).join(' ')).toBe(names);
  expect([layers.map(chosen), resultView.child('itemGroup').children.map(chosen)]).toEqual([choices, choices]);
});

test('a page needs a choice, and two quick taps turn one page', async () => {
  const toast = vi.spyOn(GameUtil, 'showTip').mockReturnValue();
  const { level } = await play<Level_147>(147);
  finger(level.pages[0]!.child('下一步'));
  expect(toast).toHaveBeenCalledWith('请点选关键词');
  finger(level.randomBtn);
  finger(level.randomBtn);
  expect(level.pages).toHaveLength(5);
});

test('"next" answers again after the offer of stamina', async () => {
  const { resultView } = await order([0, 0, 0, 0, 0]);
  vi.spyOn(GlobalData, 'getNextLevelId').mockReturnValue({ id: 148, levelResId: 'level148' } as never);
  BaseData.instance.power = 0;
  const open = vi.spyOn(PopupMag.instance, 'open').mockReturnValue();
  const page = resultView.need(Level_147_Result);
  await page.onClickNext();
  await page.onClickNext();
  expect(open).toHaveBeenCalledTimes(2);
});

test('"next" runs once at a time, and a level that does not load lifts the cover', async () => {
  const toast = vi.spyOn(GameUtil, 'showTip').mockReturnValue();
  vi.spyOn(GlobalData, 'getNextLevelId').mockReturnValue({ id: 148, levelResId: 'level148' } as never);
  const { resultView } = await order([0, 0, 0, 0, 0]);
  const covers: number[] = [];
  BaseData.instance.power = 5;
  game.events.on(GameEventName.load_Screen, (mode) => void covers.push(mode));
  vi.spyOn(ResourcesMag.instance, 'audoLoadImage').mockResolvedValueOnce(false);
  finger(resultView.child('nextBtn'));
  finger(resultView.child('nextBtn'));
  await vi.waitFor(() => expect(covers).toEqual([1, 3]));
  expect(toast).toHaveBeenCalledWith('关卡加载失败,请检查网络');
});

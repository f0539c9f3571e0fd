import { expect, test, vi } from 'vitest';
import { card } from '#art/kit/index.ts';
import { node } from '#art/prefab/index.ts';
import { Drawing, Label } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { Level_31 } from '#script/view/kinds/DrawSteps/Level_31.ts';
import { drawLevel } from '#script/view/kinds/DrawSteps/prefab.ts';
import { finger, play, playPrefab, run } from '#test/playing.ts';

const stroke = ({ huaBu }: Level_31): void => finger(huaBu.node, huaBu.node.toWorld({ x: 90, y: 40 }));

test('each step wants a stroke, and only its own strokes can be taken back', async () => {
  const { level } = await play<Level_31>(36);
  const toast = vi.spyOn(GameUtil, 'showTip').mockReturnValue();
  const drawn = (): number => level.huaBu.node.need(Drawing).shapes.length;
  finger(level.nextBtn);
  stroke(level);
  finger(level.nextBtn);
  finger(level.backBtn);
  expect(toast.mock.calls.flat()).toEqual(['请先按照提示作画', '无可撤回的操作']);
  expect([level.levelLabel.text, level.nextBtnLabel.text, drawn()]).toEqual(['（2/4）', '下一步', 1]);
  stroke(level);
  stroke(level);
  finger(level.backBtn);
  expect(drawn()).toBe(2);
});

test('one step is the last at once, and answers without a button get one', async () => {
  const lesson = { character: '一', steps: [], answers: '一' };
  const spec = drawLevel(Level_31, { lesson, place: card(), teacher: node('老师') });
  const { level } = await playPrefab<Level_31>(spec, {
    'json/levelData': { tipList: ['横'], answerList: [...'一二三'] },
  });
  expect(level.nextBtnLabel.text).toBe('完成');
  stroke(level);
  finger(level.nextBtn);
  expect([level.answerView.active, level.nextBtn.active, level.backBtn.active]).toEqual([true, false, false]);
  expect(level.answerBtnFather.children.map((button) => button.child('zi').need(Label).text)).toEqual([...'一二三']);
});

test.each([
  [31, '控挖', 1, 'restart'],
  [32, '玩完', 1, 'restart'],
  [36, '六大', 2.5, 'open gamesucess'],
])('level %i: of the picks %s the first stands', async (id, picks, seconds, outcome) => {
  const { level, events } = await play<Level_31>(id);
  for (const _ of level.levelData.tipList) {
    stroke(level);
    finger(level.nextBtn);
  }
  for (const pick of picks) finger(level.answerBtnFather.child(pick));
  run(seconds - 0.1);
  expect(events).toEqual([]);
  run(3);
  expect(events).toEqual([outcome]);
});

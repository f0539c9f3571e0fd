/*
 * Plays the level by simulated taps and drags and checks the rules that a plain walk through it
 * would not meet: declined warning, late finds, close looks and the order in the bedroom. Time
 * moves on through run and act.
 */
import { expect, test, vi } from 'vitest';
import { GlobalData } from '#script/data/GlobalData.ts';
import type { Level_259 } from '#script/view/levels/level259/script.ts';
import { dared } from '#test/kinds/stories.ts';
import { act, finger, play, run } from '#test/playing.ts';

test('it begins when the warning is declined and there is no next level', async () => {
  const { log, dare } = await play(259);
  vi.spyOn(GlobalData, 'getNextLevelId').mockReturnValue(null as never);
  dare(false);
  run(1.4);
  expect(log.at(-1)).toBe('朵朵家到了，静得出奇。');
});

test('a find between two scenes does not count, and a tip without a length lasts 2 s', async () => {
  const { level } = await dared<Level_259>(259, 0.3);
  // Without lengths, tell falls back to its usual 2 s.
  level.levelJsonData = { ...level.levelJsonData, soundTime: {} };
  // One find now completes the landing, so 寻人启事, tapped second, comes too late to be circled.
  level.answerCount = 1;
  act(level, '小脚印', '寻人启事', 1.7);
  expect([level.part('寻人启事').child('Circle').active, level.part('客厅').active]).toEqual([false, false]);
  run(0.2);
  expect([level.part('客厅').active, level.answerNum, level.answerCount]).toEqual([true, 0, 5]);
});

test('a close look shows all of itself, wherever the picture is, and brings that back', async () => {
  const { level } = await dared<Level_259>(259, 0.3);
  level.SceneSwitch(1);
  // Outlasts the dark cover, which takes 1 s and a fade of 0.5 s.
  run(2);
  const { showImg, viewport } = level;
  viewport.zoom(0.3);
  // Moves the picture well off its middle, or the return to the old place would prove nothing.
  viewport.pan(-100, -2000);
  const { x, y, scale } = showImg;
  act(level, '阳台', '阳台', 0.2);
  expect([showImg.x, showImg.y, showImg.scale]).toEqual([0, 0, level.minImageScale]);
  // A point beside the shoes, where a tap leaves the close look.
  finger(showImg.toWorld({ x: 0, y: 600 }));
  expect([level.part('阳台UI').active, showImg.x, showImg.y, showImg.scale]).toEqual([false, x, y, scale]);
});

test('the dog waits for the children, and the key for the dog', async () => {
  const { level } = await dared<Level_259>(259, 0.3);
  level.SceneSwitch(2);
  const [dog, wardrobe] = [level.part('旺财炸毛'), level.part('打开的柜子')];
  const leave = () => finger(level.showImg.toWorld({ x: 0, y: 600 }));
  // Dragged before the children are found, the dog must not bristle; the one find is theirs.
  act(level, ['旺财炸毛', '拖狗子点'], '看床底', 0.2, '奇怪的孩子们');
  expect([dog.child('炸毛').active, level.answerNum]).toEqual([false, 1]);
  leave();
  act(level, ['旺财炸毛', '拖狗子点'], '旺财炸毛', ['衣柜钥匙', '锁住的衣柜'], 2.5);
  expect([wardrobe.active, level.answerNum]).toEqual([false, 2]);
  act(level, ['衣柜钥匙', '锁住的衣柜'], '打开的柜子');
  expect(level.answerNum).toBe(3);
});

import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, ready, shown, touch } from '#test/playing.ts';

test('the door opens after the password only', async () => {
  const { level, heard } = await ready<FindPicture>(249);
  for (const thing of ['人工智能门', '智能音箱', '人工智能门']) touch(level, thing);
  expect([level.answerNum, heard]).toEqual([2, ['cuowu', '芝麻开门', '成功', '成功']]);
});

test('a device shows while the scanner is over it, and not once that is put away', async () => {
  const { level } = await ready<FindPicture>(249);
  level.viewport.pan(0, 999); // down to the scanner
  const scanner = level.part('扫描仪');
  const home = { x: scanner.x, y: scanner.y };
  const device = level.part('智能眼').toWorld();
  touch(level, '扫描仪');
  touch(level, '扫描仪/屏幕', device); // it can be pulled by its screen
  expect(shown(level, '智能眼', '充电口', '扫描仪大')).toEqual([true, false, true]);
  const aside = { x: device.x - 200, y: device.y };
  touch(level, '智能眼', aside); // and by what it shows
  expect([level.answerNum, ...shown(level, '智能眼')]).toEqual([0, false]);
  touch(level, aside, device);
  touch(level, '智能眼');
  expect([level.answerNum, level.gameStartFlag]).toEqual([1, true]);
  touch(level, '照片/showMask/closeViewBtn');
  expect(shown(level, '智能眼', '充电口', '扫描仪大')).toEqual([false, false, false]);
  expect(scanner).toMatchObject(home);
});

test('a tap on the screen is one on what shows through it', async () => {
  const { level } = await ready<FindPicture>(249);
  level.viewport.pan(0, 999);
  touch(level, '扫描仪');
  for (const [under, found] of [
    ['程序猿', 1],
    ['智能音箱', 2],
    ['摆设', 2],
  ] as const) {
    touch(level, '扫描仪/屏幕', beside(level.part(under), 0, 120)); // it shows at the lower edge
    touch(level, under);
    expect([under, level.answerNum]).toEqual([under, found]);
  }
});

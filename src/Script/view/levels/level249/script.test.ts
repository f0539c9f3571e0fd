/*
 * Plays level 249 by touch and checks the password, the scanner and what a wrong tap costs.
 * Touches with a target are drags, and the screen can be dragged as well as tapped through, so the
 * tests watch both the finds and the positions.
 */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { beside, ready, shown, touch } from '#test/playing.ts';

test('the door opens after the password only', async () => {
  const { level, log } = await ready<FindPicture>(249);
  for (const thing of ['人工智能门', '智能音箱', '人工智能门']) touch(level, thing);
  // The first tap on the door fails, the speaker then counts and says the password, and only the
  // second tap on the door counts.
  expect([level.answerNum, log]).toEqual([2, ['cuowu', '芝麻开门', '成功', '成功']]);
});

test('a device shows while the scanner is over it, and not once that is put away', async () => {
  const { level } = await ready<FindPicture>(249);
  level.viewport.pan(0, 999); // down to the scanner
  const scanner = level.part('扫描仪');
  // Copied as plain numbers before any drag, to compare with once the scanner is put away.
  const home = { x: scanner.x, y: scanner.y, width: scanner.width };
  const device = level.part('智能眼').toWorld();
  touch(level, '扫描仪');
  touch(level, '扫描仪/屏幕', device); // it can be pulled by its screen
  expect(shown(level, '智能眼', '充电口', '扫描仪大')).toEqual([true, false, true]);
  const aside = { x: device.x - 200, y: device.y };
  touch(level, '智能眼', aside); // and by what it shows
  // A drag that starts on a visible device moves the scanner and is not taken for a find.
  expect([level.answerNum, ...shown(level, '智能眼')]).toEqual([0, false]);
  touch(level, aside, device);
  touch(level, '智能眼');
  expect([level.answerNum, level.gameStartFlag]).toEqual([1, true]);
  touch(level, '照片/showMask/closeViewBtn');
  expect(shown(level, '智能眼', '充电口', '扫描仪大')).toEqual([false, false, false]);
  expect(scanner).toMatchObject(home);
});

test('a tap on the screen is one on what shows through it, and the handle covers nothing beside it', async () => {
  const { level } = await ready<FindPicture>(249);
  level.viewport.pan(0, 999);
  touch(level, '扫描仪');
  for (const [under, dx, dy, found] of [
    ['程序猿', 0, 120, 1], // it shows at the lower edge
    ['智能音箱', 0, 120, 2],
    ['鼠标', 60, 195, 3], // it lies beside the handle
    ['摆设', 0, 120, 3],
  ] as const) {
    // The screen's centre is 195 above the handle's, so an offset of 195 brings the handle level
    // with the thing, and 60 sets it to the side.
    touch(level, '扫描仪/屏幕', beside(level.part(under), dx, dy));
    touch(level, under);
    expect([under, level.answerNum]).toEqual([under, found]);
  }
});

test('a tap on the bare floor costs time, but not through the screen', async () => {
  const { level } = await ready<FindPicture>(249);
  level.viewport.pan(0, 999);
  touch(level, '智能音箱'); // the clock runs
  touch(level, '扫描仪');
  const floor = level.showImg.toWorld({ x: -90, y: -60 });
  // First the screen lies over the tapped spot and nothing is lost; then it is 300 away, more than
  // half its width of 340, and the same tap costs 5.
  const lost = [floor, beside(floor, 300)].map((place) => {
    const before = level.timeDie;
    touch(level, '扫描仪/屏幕', place);
    touch(level, floor);
    return before - level.timeDie;
  });
  expect(lost).toEqual([0, 5]);
});

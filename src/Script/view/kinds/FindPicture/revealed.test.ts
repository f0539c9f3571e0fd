/** Answers behind doors, under a scanner, in a camera. */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { RingedFind } from '#script/view/kinds/FindPicture/forms.ts';
import { stage } from '#test/finds.ts';
import { play, run, touch } from '#test/playing.ts';

/** A place with nothing to be found: the first tap is free and starts the clock. */
const bare = { x: 375, y: 1200 };
const sees = (level: FindPicture, ...names: string[]): boolean[] => names.map((name) => level.part(name).active);

test('rings take the size of what they ring, and begin hidden', () => {
  const { level, picture } = stage(RingedFind, { answers: { 兔子: [0, 0, 100] } });
  const ring = picture.child('兔子/Circle');
  // A wrong size and a visible ring are set on purpose before the start, so that the result can
  // come only from the start itself. The enlargement there is a scale and leaves width and height
  // at 100.
  ring.setSize(7, 7).active = true;
  level.start();
  expect([ring.active, ring.width, ring.height]).toEqual([false, 100, 100]);
  expect(level.OnAnswer(picture.child('兔子'))).toBe(true);
});

test.each([
  ['关门1', '马桶'],
  ['关门3', '高跟鞋'],
  ['关门4', '狗撒尿'],
])('210: the tap that opens %s neither finds %s nor costs time', async (door, who) => {
  const { level } = await play<FindPicture>(210);
  // Uses up the free tap. Without it the tap on the door would be the free one, and the unchanged
  // 120 s would prove nothing.
  touch(level, bare);
  touch(level, door);
  // This comes at once after the door is tapped, so it must neither find what is behind nor count
  // as a miss. After a quarter of a second the same tap finds it.
  touch(level, who);
  expect([level.answerNum, level.timeDie]).toEqual([0, 120]);
  run(0.25);
  touch(level, who);
  expect(level.answerNum).toBe(1);
});

test('210: one door shuts again, as often as it is opened', async () => {
  const { level, heard } = await play<FindPicture>(210);
  touch(level, bare);
  // The string only serves to go round twice, once for each letter.
  for (const _ of 'ab') {
    touch(level, '关门2');
    expect(sees(level, '关门2', '开门2')).toEqual([false, true]);
    run(1.1);
    expect(sees(level, '关门2', '开门2')).toEqual([true, false]);
  }
  expect(heard).toEqual(['女声', '女声']);
  // Two rounds of 1.1 s take two whole seconds off 120. The taps on the door cost nothing beyond
  // that.
  expect(level.timeDie).toBe(118);
});

test('249: the door opens after the password only', async () => {
  const { level, heard } = await play<FindPicture>(249);
  for (const thing of ['人工智能门', '智能音箱', '人工智能门']) touch(level, thing);
  // The first tap on the door gives only the sound of refusal. The speaker says the password and
  // is itself a find, and then the same door counts as the second.
  expect([level.answerNum, heard]).toEqual([2, ['cuowu', '芝麻开门', '成功', '成功']]);
});

test('249: a device shows while the scanner is over it, and not once that is put away', async () => {
  const { level } = await play<FindPicture>(249);
  const scanner = level.part('扫描仪');
  const home = { x: scanner.x, y: scanner.y };
  const device = level.part('智能眼').toWorld();
  // The scanner is let go 195 below the device, not on it. That distance is in the picture's
  // units, while the device's place is a point of the screen, hence the scale.
  const below = { x: device.x, y: device.y - 195 * level.showImg.scale };
  touch(level, '扫描仪', below);
  // Only the device under the scanner shows; the other one stays hidden.
  expect(sees(level, '智能眼', '充电口', '扫描仪大')).toEqual([true, false, true]);
  touch(level, '智能眼');
  expect(level.answerNum).toBe(1);
  touch(level, '照片/showMask/closeViewBtn');
  expect(sees(level, '智能眼', '充电口', '扫描仪大')).toEqual([false, false, false]);
  // The drag moved the scanner, so its place was noted beforehand: putting it away must bring it
  // back there.
  expect(scanner).toMatchObject(home);
});

test('229: what the eye sees, what the camera sees, and what lies in the cabinet', async () => {
  const { level, heard } = await play<FindPicture>(229);
  const seen = () => sees(level, '透明女孩', '黑影', '敲碗', '破旧的手表');
  expect([heard, seen()]).toEqual([['open choiceView'], [true, false, true, false]]);
  touch(level, '柜门');
  // Opening the cabinet changes nothing for the bare eye; the watch in it shows only once the
  // camera is on as well.
  expect(seen()).toEqual([true, false, true, false]);
  touch(level, '手机');
  expect(seen()).toEqual([false, true, true, true]);
  touch(level, '手机');
  touch(level, '柜门');
  // The camera is still on, but the cabinet is shut again, so the watch alone disappears.
  expect(seen()).toEqual([false, true, true, false]);
  touch(level, '照片/showMask/关闭相机');
  expect(seen()).toEqual([true, false, true, false]);
  // Of the two taps on the cabinet and two on the phone the first is free. The other three cost 5
  // s each, which takes 120 down to 105.
  expect([level.answerNum, level.timeDie]).toEqual([0, 105]); // phone and cabinet are misses too, but for the first tap
});

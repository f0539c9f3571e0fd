/** Things that are pulled, stretched and carried in levels 77, 85, 86 and 107: how far is far enough. */
import { expect, test } from 'vitest';
import type { Node } from '#engine';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { finger, play, run, touch } from '#test/playing.ts';

async function ready(id: number): Promise<FindPicture> {
  const { level } = await play<FindPicture>(id);
  run(0.2);
  return level;
}
/** The point of the screen that lies so far from a part, in the picture's own units. */
const beside = (level: FindPicture, { x, y }: Node, dx: number, dy: number) =>
  level.showImg.toWorld({ x: x + dx, y: y + dy });
/**
 * The heights are measured from where the part lies at the start, and all points are worked out
 * before the finger comes down. They are therefore places on one path and don't add up: 45, 90,
 * 102 ends 102 away, not 237.
 */
const pulls = (level: FindPicture, part: Node, heights: number[]): void =>
  finger(beside(level, part, 0, 0), ...heights.map((dy) => beside(level, part, 0, dy)));

// For the banner the limit lies between 98 and 102 upwards. The single jump of 300 shows that
// distance alone is not enough, for it goes much farther and still brings nothing out. The last
// row pulls the trouser leg the wrong way.
test.each([
  [77, '锦旗条', '锦旗', [-45, -90, -102], true],
  [77, '锦旗条', '锦旗', [-45, -90, -98], false],
  [77, '锦旗条', '锦旗', [-300], false],
  [85, '搂裤腿', '东北裤衩', [45, 90, 102], true],
  [85, '搂裤腿', '东北裤衩', [-45, -90, -135], false],
])('%i: %s shows %s after a pull by %j: %s', async (id, name, hidden, heights, shows) => {
  const level = await ready(id);
  const part = level.part(name);
  // Read before the pull, since the part itself moves.
  const rest = part.y;
  pulls(level, part, heights);
  // Both values must equal the same flag: a pull that fails has to leave the part at its old
  // height, and one that works must not.
  expect([level.part(hidden).active, part.y !== rest]).toEqual([shows, shows]);
});

test('86: the goose counts only with a long neck, and keeps what it has gained', async () => {
  const level = await ready(86);
  const goose = level.part('曲项向答案');
  // The pull alone finds nothing, and the tap after it shows that 118 is still too short.
  pulls(level, goose, [45, 90, 118]);
  finger(goose);
  expect(level.answerNum).toBe(0);
  // 40 is far less than the 118 that was not enough, so the next tap can count only if the goose
  // kept the length from the first pull.
  pulls(level, goose, [40]);
  expect(level.answerNum).toBe(0);
  finger(goose);
  expect(level.answerNum).toBe(1);
});

// The limit is between 149 and 151 on either side. The sign of the angle is opposite to the side
// on which the hen is let go: 149 to the right gives -60, 149 to the left gives 60.
test.each([
  [149, -60, 1],
  [-149, 60, 1],
  [151, 0, 0],
])('86: the hen let go %i beside the swot turns to %i and counts %i', async (dx, angle, found) => {
  const level = await ready(86);
  const hen = level.part('投鸡取巧');
  finger(hen, beside(level, level.part('学霸鸡'), dx, 0));
  run(0.6);
  // 13.339 is the hen's own place. The exact comparison holds only for the row that finds nothing,
  // so a hen let go too far off must come back all the way, and one that counts must not.
  expect([hen.angle, level.answerNum, hen.x === 13.339]).toEqual([angle, found, !found]);
});

// The first row lets the star go exactly on its place, but with the window shut, and that is not
// enough. The second row is about 406 away in a straight line and shines, while 405 straight to
// the side does not, so each direction has its own limit instead of one circle round the place.
test.each([
  [false, 0, 0, false],
  [true, 395, 95, true],
  [true, 405, 0, false],
  [true, 0, -105, false],
])('107: window open %s, the star let go at %i, %i from its place shines: %s', async (open, dx, dy, shines) => {
  const level = await ready(107);
  if (open) touch(level, '开春大吉');
  run(3);
  touch(level, '吉星', beside(level, level.part('吉星高照'), dx, dy));
  // Opening the window is a find of its own. With the window open and the star in place the count
  // is 1 + 1 = 2; with the star let go too far off it stays at 1.
  expect([level.part('吉星').active, level.answerNum]).toEqual([!shines, Number(open) + Number(shines)]);
});

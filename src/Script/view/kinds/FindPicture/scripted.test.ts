/** What single levels add to the plain find: their distances, times and sounds. */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { finger, play, run, touch } from '#test/playing.ts';

/** A level whose picture has been fitted. */
async function ready(id: number) {
  const played = await play<FindPicture>(id);
  run(0.2);
  return played;
}
const sees = (level: FindPicture, ...names: string[]): boolean[] => names.map((name) => level.part(name).active);
/** The point of the screen that lies so far from a part, in the picture's own units. */
function beside(level: FindPicture, name: string, dx: number, dy: number) {
  // Starts from the part's place on the screen, so only the distance has to be scaled from the
  // picture's units.
  const { x, y } = level.part(name).toWorld();
  return { x: x + dx * level.showImg.scale, y: y + dy * level.showImg.scale };
}

test('33: a tap beside the window is a miss too, and the last second asks for more time', async () => {
  const { level, told } = await ready(33);
  const margin = { x: 10, y: 667 };
  // The first tap is free and the second costs 5 s, so 999 becomes 994.
  finger(margin);
  finger(margin);
  expect(level.timeDie).toBe(994);
  // Exactly the cost of one miss, so the next tap brings the time to nothing.
  level.timeDie = 5;
  finger(margin);
  expect(told).toEqual(['open gameconfirm']);
});

test.each([
  [33, '苹果歌', 8],
  [66, '电灯泡', 2],
  [95, '杠精', 2],
])('%i: after %s as the last find the win takes %i s', async (id, last, seconds) => {
  const { level, told } = await ready(id);
  // Leaves one find to go, so that the tap below is the last one whichever answer it meets.
  level.answerNum = level.answerCount - 1;
  touch(level, last);
  // Stops 0.1 s before the win is due; the next run ends 0.1 s after it. For a wait of 8 s the
  // looks are at 7.9 s and 8.1 s.
  run(seconds - 0.1);
  expect(told).toEqual([]);
  run(0.2);
  expect(told).toEqual(['open gamesucess']);
});

test.each([
  [81, [true, false], []],
  [79, [false, true], ['开锁', '锁掉落']],
])('65: the key let go %i from the lock', async (away, seen, sounds) => {
  const { level, heard } = await ready(65);
  // This first touch finds the key, and only the second carries it to the lock. The find has a
  // sound of its own, which is left out of the comparison below.
  touch(level, '钥匙');
  touch(level, '钥匙', beside(level, '锁', away, 0));
  run(0.6);
  expect([sees(level, '窗户', '月亮'), heard.slice(1)]).toEqual([seen, sounds]);
  // In both rows the key stays where it was let go, whether it opened the lock or not.
  expect(level.part('钥匙').x).toBeCloseTo(away);
});

test('65: the tap that opens the box finds what is in it', async () => {
  const { level } = await ready(65);
  touch(level, '礼盒');
  // The box loses its width before the tap is judged, so the same tap goes through to what lies
  // inside and is credited with that.
  expect([level.part('礼盒').width, level.answerLabels[0]?.text]).toEqual([0, '无人月饼']);
});

test('95: only the third slap brings the spirit out, and none starts the clock', async () => {
  const { level, heard } = await ready(95);
  // Notes after each slap whether the spirit shows. The sound is heard only once for all three.
  const out = [1, 2, 3].flatMap(() => {
    touch(level, '马屁');
    return sees(level, '马屁精');
  });
  expect([out, heard, level.gameStartFlag]).toEqual([[false, false, true], ['pi'], false]);
});

test('127: the rocket counts 4 s after the tablet, also when the stream was closed at once', async () => {
  const { level } = await ready(127);
  touch(level, '平板');
  // Closing the stream must not stop the rocket that the tablet has set off.
  finger(level.part('zhiBoJian').child('关闭'));
  // The count stands at 1 for the tablet at 3.8 s, and goes to 2 by 4.1 s.
  run(3.8);
  expect([sees(level, 'zhiBoJian'), level.answerNum]).toEqual([[false], 1]);
  run(0.3);
  expect(level.answerNum).toBe(2);
});

const BANNER = ['横幅盖', -151, 0] as const;
const COUPLET = ['对联盖右', 0, -101] as const;
// The banner needs more than about 150 sideways, the couplet more than about 100 down. One cover
// pulled far enough is not enough by itself, and the order of the two doesn't matter.
test.each([
  [[BANNER, ['对联盖左', 0, -99] as const], 0],
  [[['横幅盖', -149, 0] as const, COUPLET], 0],
  [[BANNER, COUPLET], 3],
  [[COUPLET, BANNER], 3],
])('133: the pulls %j set off %i fireworks', async (pulls, bangs) => {
  const { level, heard } = await ready(133);
  touch(level, '调解书');
  touch(level, 'otherView');
  for (const [cover, dx, dy] of pulls) touch(level, cover, beside(level, cover, dx, dy));
  run(1.1);
  // The first sound comes before the pulls and is left out. What remains must be the fireworks and
  // nothing else.
  expect(heard.slice(1)).toEqual(Array(bangs).fill('烟花'));
});

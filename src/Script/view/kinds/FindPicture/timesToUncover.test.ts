/** Finds that must be uncovered first: what it takes, and how long. */
import { expect, test } from 'vitest';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { finger, play, run, touch } from '#test/playing.ts';

/** A level whose picture has been fitted. */
async function ready(id: number) {
  const played = await play<FindPicture>(id);
  run(0.3);
  return played;
}
/** Taps a part, and waits so long after each tap. */
function taps(level: FindPicture, name: string, pauses: readonly number[]): void {
  for (const pause of pauses) {
    touch(level, name);
    run(pause);
  }
}

// A way of 0 is a plain tap. The house has to be dragged, with the limit between 49 and 52. The
// lid is the opposite: it opens for a touch that moves 14 and no longer for one that moves 16.
test.each([
  [241, '房子', 49, '私人直升机', false],
  [241, '房子', 52, '私人直升机', true],
  [241, '小鱼干', 0, '宠物鲸鱼', true],
  [253, '盖', 14, '佛跳墙泡面', true],
  [253, '盖', 16, '佛跳墙泡面', false],
  [226, '门2', 0, '奇怪的姿势', true],
  [226, '门3', 0, '大叔躲闪摇', true],
  [274, '天花板', 0, '弄坏天花板', true],
])('%i: a touch on %s that travels %i shows %s half a second later: %s', async (id, cover, way, hidden, shows) => {
  const { level } = await ready(id);
  const from = level.part(cover).toWorld();
  finger(from, ...(way ? [{ x: from.x + way, y: from.y }] : []));
  run(0.4);
  // Nothing may show yet at 0.4 s, in any row. The answer is looked for again at 0.6 s.
  expect(level.part(hidden).active).toBe(false);
  run(0.2);
  expect(level.part(hidden).active).toBe(shows);
});

test('214: a wobble that is cut short does not count', async () => {
  const { level } = await ready(214);
  // The third tap comes 0.3 s after the second and cuts its wobble short, so three taps make only
  // two whole wobbles. The next tap gives the third, and the ghost comes out.
  taps(level, '滚筒', [0.7, 0.3, 0.7]);
  expect(level.part('洗头女鬼').active).toBe(false);
  taps(level, '滚筒', [0.7]);
  expect(level.part('洗头女鬼').active).toBe(true);
});

test('226: the first door opens only after its sign is found, and then again and again', async () => {
  const { level, heard } = await ready(226);
  // Tried before the sign is found, when the door must stay shut and silent.
  taps(level, '门1', [0.3]);
  taps(level, '营业中', [0.6]);
  expect(heard).not.toContain('哎呀');
  taps(level, '门1', [0.3, 0.3]);
  expect(heard.filter((sound) => sound === '哎呀')).toHaveLength(2);
  // After two openings the door must be shut again, ready for the next tap.
  expect(level.part('门1').child('关').active).toBe(true);
});

test('270: taps during a blow do nothing, and the one after the third blow finds the oil', async () => {
  const { level } = await ready(270);
  // The first, third and fourth taps each start a blow. The second and fifth come 0.3 s after one
  // and fall into it, so they must not count. Five taps thus make three blows, and the oil shows
  // without being found yet.
  taps(level, '挖石油', [0.3, 0.5, 0.8, 0.3, 0.5]);
  expect([level.answerNum, level.part('挖石油人物').child('石油').active]).toEqual([0, true]);
  touch(level, '挖石油');
  expect(level.answerNum).toBe(1);
  // All six taps together must not cost even one miss of 5 s.
  expect(level.timeDie).toBeGreaterThan(115);
});

test.each([
  [270, '网店', '新农村网页', '网店'],
  [274, '手机', '手机屏幕', '表情包轰炸'],
])('%i: %s opens %s, and closing that finds %s', async (id, opener, page, found) => {
  const { level } = await ready(id);
  taps(level, opener, [0.6]);
  // Opening the page is not a find by itself.
  expect([level.part(page).active, level.answerNum]).toEqual([true, 0]);
  touch(level, page);
  // The tap meets the page, but the slot must carry the name of the answer, which is a different
  // part.
  expect([level.part(page).active, level.answerLabels[0]?.text]).toEqual([false, found]);
});

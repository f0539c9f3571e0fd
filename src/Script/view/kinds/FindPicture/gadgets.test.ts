/** Drawers, a time clock, a rocket and papers to read. */
import { expect, test } from 'vitest';
import { Label } from '#engine';
import type { FindPicture } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { swipe } from '#test/finds.ts';
import { play, run, touch } from '#test/playing.ts';

async function ready(id: number) {
  const played = await play<FindPicture>(id);
  run(0.3);
  return played;
}

// The count is checked after each tap, so a first tap that both opened and found would fail.
test('172: the first tap only opens the pocket', async () => {
  const { level } = await ready(172);
  touch(level, '袋鼠');
  expect([level.part('开').active, level.answerNum]).toEqual([true, 0]);
  touch(level, '袋鼠');
  expect(level.answerNum).toBe(1);
});

test('178: a drawer opens once, and the picture judges the same tap', async () => {
  const { level, heard } = await ready(178);
  touch(level, '抽屉3');
  expect(level.answerLabels[0]).toMatchObject({ text: 'Δ体', fontSize: 34 });
  const before = level.timeDie;
  touch(level, '抽屉1');
  // Opening drawer 1 does not use the tap up: the picture charges it as a miss. The next tap on
  // the same drawer makes no sound, so two sounds stand for drawers 3 and 1.
  expect(before - level.timeDie).toBe(5);
  touch(level, '抽屉1');
  expect(heard.filter((sound) => sound === '抽屉开')).toHaveLength(2);
});

test.each([
  [15, 1],
  [16, 0],
])('179: a way of %i on the reader finds %i', async (way, found) => {
  const { level } = await ready(179);
  // Starting from a whole x keeps fractions from tipping a way of 15 or 16 over the limit between
  // them.
  swipe({ x: Math.round(level.part('电子打卡机').toWorld().x), y: level.part('电子打卡机').toWorld().y }, [way, 0]);
  expect(level.answerNum).toBe(found);
});

// The display takes four digits at most. `esc`, `ok` and `指纹` all leave it empty, but after `esc`
// the last sound is that of a key, after the other two 'cuowu'.
test.each([
  [['1', '2', '3', '4', '5', 'shang'], '1234', '点击按键'],
  [['1', 'esc'], '', '点击按键'],
  [['1', 'ok'], '', 'cuowu'],
  [['1', '指纹'], '', 'cuowu'],
])('179: the keys %j leave "%s" and the door shut', async (keys, shown, sound) => {
  const { level, heard } = await ready(179);
  for (const _ of [1, 2]) touch(level, '电子打卡机');
  const pad = level.part('打卡机/打卡机按键');
  for (const key of keys) touch(level, pad.child(key));
  // Longer than the 2.2 s that the badge needs to open the door, so a door wrongly set off would
  // have moved from 0 by now.
  run(3);
  expect([pad.child('文本').need(Label).text, heard.at(-1), level.part('感应门动').x]).toEqual([shown, sound, 0]);
});

test('179: a badge that misses goes back; on the reader it opens the door after 2.2 s', async () => {
  const { level } = await ready(179);
  const badge = level.part('工作证动');
  // The place among its siblings belongs to home too: a badge that came back to the right spot but
  // lay over other things would fail.
  const home = { x: badge.x, y: badge.y, siblingIndex: badge.siblingIndex };
  touch(level, '工作证');
  touch(level, badge, '财神收款码');
  expect(badge).toMatchObject(home);
  touch(level, badge, '电子打卡机');
  // Checked at 2.1 s and again at 2.3 s, on either side of the delay; an open door stands at x
  // 400.
  run(2.1);
  expect(level.part('服务台').active).toBe(false);
  run(0.2);
  expect([level.part('服务台').active, level.part('感应门动').x]).toEqual([true, 400]);
});

test('180: a rocket that misses is put away; from the bottle it shows the sniper after 7.2 s', async () => {
  const { level, heard } = await ready(180);
  touch(level, '窜天猴');
  touch(level, '窜天猴动', '饺子炮');
  expect(level.part('窜天猴动/箭').active).toBe(false);
  touch(level, '窜天猴动', '窜天猴发射点');
  // At 7.1 s the rocket has arrived and the sniper is still hidden. The 1.2 s that follow go well
  // past 7.2 s, as he must also be fully opaque. The sounds are compared as a whole list, so their
  // order and the four repeats count.
  run(7.1);
  expect(level.part('窜天猴动')).toMatchObject({ x: 35, y: 800, angle: 45 });
  expect(level.part('狙击手').active).toBe(false);
  run(1.2);
  expect(level.part('狙击手')).toMatchObject({ active: true, opacity: 255 });
  expect(heard).toEqual(['成功', '穿云箭', '火铳', ...Array(4).fill('窜天猴'), '烟花爆', '羊笑']);
});

test('195: a paper counts once, and can be read again', async () => {
  const { level } = await ready(195);
  const view = level.part('otherView');
  // An open paper is closed by a touch before the next is read. Three readings of two papers make
  // 2 finds, and only the page read last may show.
  for (const paper of ['食谱', 'poss机', '食谱']) {
    if (view.active) touch(level, view);
    touch(level, paper);
  }
  expect([level.answerNum, ...view.children.filter((page) => page.shown).map((page) => page.name)]).toEqual([
    2,
    '食谱大',
  ]);
});

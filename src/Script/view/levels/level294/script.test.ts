/*
 * Plays the level with taps and carried things and checks which of them are taken, which are
 * refused and which chores count as done. Chores are asked for by their keys in the table, things
 * by their node names.
 */
import { expect, test, vi } from 'vitest';
import { GamePlatform } from '#script/control/platform/GamePlatform.ts';
import { carry, press } from '#test/kinds/items.ts';
import { beside, finger, readHint, ready, run, shown, tapHintCross, touch } from '#test/playing.ts';
import { chores } from './data.ts';
import type { Level_294 } from './script.ts';

test.each([
  [true, 80],
  [false, 240],
])('the wife names the first undone chore when the bar is full (short host: %s)', async (short, seconds) => {
  const host = vi.spyOn(GamePlatform, 'is_TT_GAME').mockReturnValue(short);
  const { level, log, events } = await ready<Level_294>(294);
  // The mocked answer is needed only while the level loads; the time limit that follows from it
  // stays.
  host.mockRestore();
  // With the child seen to, the next chore in the table is 铁锅, whose words are expected at the
  // end.
  press(level, '厕所关', '厕所儿子');
  run(20);
  touch(level, 'addTimeBtn');
  readHint(5);
  run(seconds - 0.5);
  expect(level.part('女人').active).toBe(false);
  run(4);
  expect([log.at(-2), events]).toEqual([chores.铁锅, ['restart']]);
});

test('window and full bin refuse everything, an empty bin takes one sort, and a bottle counts only behind the shut door', async () => {
  const { level } = await ready<Level_294>(294);
  carry(level, '移动啤酒', '窗户', 0.2);
  carry(level, '移动锅/移动菜', '垃圾桶', 0.1);
  carry(level, '移动啤酒', '垃圾桶', 0.2);
  expect(shown(level, '字幕/提示1', '字幕/提示2', '移动锅/移动菜', '移动啤酒')).toEqual([true, true, true, true]);

  // Emptied by hand, as the full bin takes nothing.
  for (const rubbish of level.part('垃圾桶').children) rubbish.active = false;
  carry(level, '移动锅/移动菜', '垃圾桶', 0.1);
  carry(level, '移动啤酒', '垃圾桶', 0.1);
  // The dish went in first, so the bottle is refused, and a dish thrown away does not count as 菜.
  expect([...shown(level, '垃圾桶/剩菜', '移动啤酒'), level.isDone('菜')]).toEqual([true, true, false]);

  carry(level, '移动啤酒', '移动灶台啤酒');
  carry(level, '移动灶台啤酒', '冰箱/啤酒水');
  expect(level.part('冰箱/啤酒水').active).toBe(false);
  press(level, '冰箱打开上');
  carry(level, '移动灶台啤酒', '冰箱/啤酒水');
  // The first press shuts the door and the bottle counts; the second opens it again and the count
  // is lost.
  const counts = [1, 2].map(() => {
    press(level, '冰箱打开上');
    return level.isDone('酒瓶');
  });
  expect(counts).toEqual([true, false]);
});

test('pulled by the cold pan, the dish gets to the friend at the edge of the screen', async () => {
  const { level } = await ready<Level_294>(294);
  const [pot, mouth] = [level.part('移动锅'), level.part('点击朋友姿势1/菜')];
  touch(level, '移动锅/anim', '灶台锅');
  run(2.5);
  // Moves the view so that the friend comes to the edge of the screen, where a drag could also
  // slide the view.
  level.viewport.pan(-100, 0);
  const [from, to] = [beside(pot, 150, -60), beside(mouth, 0)];
  // The finger reaches the friend's height halfway over, then goes straight across to him.
  finger(from, { x: (from.x + to.x) / 2, y: to.y }, to, beside(to, 1));
  run(1.2);
  expect([level.isDone('铁锅'), level.isDone('菜')]).toEqual([true, true]);
});

test('the heavy friend does not follow a hasty finger, and giggles at a poke', async () => {
  const { level, log } = await ready<Level_294>(294);
  touch(level, '移动朋友1');
  expect(log).toEqual(['痴汉笑死']);
  // Carried without the long press that he needs, he stays where he is, even with the window as
  // the target.
  carry(level, '移动朋友1', '窗户');
  expect(level.part('移动朋友1').active).toBe(true);
});

test('nobody calls the wife by closing the hint', async () => {
  const { level } = await ready<Level_294>(294);
  await tapHintCross();
  expect(level.part('女人').active).toBe(false);
});

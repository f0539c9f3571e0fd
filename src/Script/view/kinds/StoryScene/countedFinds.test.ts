/** Stories that move on at a count: what must not count yet, or not twice. */
import { expect, test } from 'vitest';
import type { XrayScene } from '#script/view/kinds/Xray/XrayScene.ts';
import { stages } from '#script/view/levels/level291/data.ts';
import type { Level_291 } from '#script/view/levels/level291/script.ts';
import type { Level_297 } from '#script/view/levels/level297/script.ts';
import type { Level_298 } from '#script/view/levels/level298/script.ts';
import type { Level_299 } from '#script/view/levels/level299/script.ts';
import { finger, play, run, touch } from '#test/playing.ts';

/**
 * The dialog is answered yes, and 0.4 seconds pass before the test takes over. The type parameter
 * gives the caller the fields of its own level.
 */
async function dare<L extends XrayScene | Level_298>(id: number) {
  const played = await play<L>(id);
  played.dare(true);
  run(0.4);
  return played;
}
/** Drags the lens to each thing and taps it. */
function uncover(level: XrayScene, ...things: readonly string[]): void {
  for (const thing of things) {
    // The lens goes by way of a fixed point in the scene and ends on the thing. The tap that
    // follows is a touch of its own.
    touch(level, 'maskItem', { x: 375, y: 300 }, thing);
    touch(level, thing);
  }
}

test('291: the curtain waits for two finds and counts once; the price ends at 0', async () => {
  const { level, heard, told } = await dare<Level_291>(291);
  uncover(level, '透视电视', ...stages[0]);
  run(3.4);
  expect([level.scence, level.piece]).toEqual([1, 6000]);

  // Only one other find has been made when the clown is tapped, so this tap must not set off the
  // change of scene.
  uncover(level, '透视木板', '透视小丑');
  expect(heard).not.toContain('诡异转场1');
  // The stain is the second find. Of the two taps on the clown that follow, one counts: board,
  // stain and clown make 3.
  uncover(level, '透视血渍', '透视小丑', '透视小丑');
  run(1.6);
  expect([level.answerCount, level.piece]).toEqual([3, 3500]);

  uncover(level, '透视腰子', '透视手持', '透视盒子', '透视电视');
  run(5.8);
  expect([level.font.strNum, told.at(-1)]).toEqual([0, 'open choiceView']);
  // The price has reached 0 and the choice is open by now; the success screen follows within these
  // 0.3 seconds.
  run(0.3);
  expect(told.at(-1)).toBe('open gamesucess');
});

test('297: later secrets cannot be found early, and the bill counts when it has been read', async () => {
  const { level } = await dare<Level_297>(297);
  run(2);
  touch(level, '点击门');
  run(4.6);
  uncover(level, '透视C头发', '透视C血手印', '透视C皮鞭', '透视C安眠药', '透视C雕像', '透视C水费单');
  run(1);
  // Six things were tapped, but the count is 3 and the scene is free: the bill, tapped last, is
  // still to be read.
  expect([level.answerCount, level.locked]).toEqual([3, false]);
  finger({ x: 375, y: 667 });
  expect([level.answerCount, level.locked]).toEqual([4, true]);
});

test('298: the tap that pulls the shower curtain finds nothing yet', async () => {
  const { level } = await dare<Level_298>(298);
  run(2);
  touch(level, '点击望远镜');
  run(1.3);
  level.resetView(-675, -777, 1.5);
  touch(level, '洗澡帘子');
  // The curtain has taken this tap for itself. The same touch 0.6 seconds later is the one that
  // counts.
  expect(level.answerCount).toBe(0);
  run(0.6);
  touch(level, '洗澡帘子');
  expect(level.answerCount).toBe(1);
});

test('299: nothing counts during the opening, and the brothers count as one', async () => {
  const { level } = await play<Level_299>(299);
  touch(level, '答案父母');
  run(2);
  for (const brother of ['答案兄弟1', '答案兄弟2']) touch(level, brother);
  // A total of 1 proves two things: the tap on the parents before the two seconds was lost, and
  // the second brother added nothing.
  expect(level.answerCount).toBe(1);
});

/*
 * Plays level 311 with dragged riders and a clock that the tests push forward by hand. They cover
 * four things: who finds a hold and when, the clock under the hint, the last rider against the end
 * of time, and the panning at the screen's sides. A rider counts as seated when he is gone from
 * the tray, since a refused one is put back into his slot.
 */
import { expect, test } from 'vitest';
import { game, type Node } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { GameResourcesPath } from '#script/data/GameResourcesPath.ts';
import type { level_311 } from '#script/view/levels/level311/script.ts';
import { finger, play, run } from '#test/playing.ts';

test('a rider stays only in his own place, and when those who carry him are there', async () => {
  const { level, events } = await play<level_311>(311);
  const seats = level.carNode.child('显示节点');
  const waiting = (id: number) =>
    level.propNode.children.flatMap((slot) => slot.children).find(({ name }) => name === `${id}`);
  const stays = (id: number, place = id): boolean => {
    finger(waiting(id) as Node, seats.child(`${place}`));
    return !waiting(id);
  };
  // The order is the point. The fourth is refused until the second sits, the third needs the first
  // and the second, and the ninth fails before the eighth is there and succeeds after. The tenth
  // fails at the end because the seventh was never seated.
  const tries = [[4, false], [2, true], [3, false], [1, true], [3, true], [5, true], [9, false], [8, true], [9, true], [10, false]] as const; // biome-ignore format: one after another
  const strengthOf = (id: number): number => level.carNode.child(`圈/影子/${id}`).opacity;
  // Nobody who carries the tenth is seated in this test, so his shadow stays at the weak strength
  // and serves as the measure for the others.
  const faint = strengthOf(10);
  // The first rider needs no carrier, so only the wrong place can be the reason for this refusal.
  expect(stays(1, 6)).toBe(false);
  for (const [id, held] of tries) {
    expect(strengthOf(id) > faint, `${id}`).toBe(held);
    expect(stays(id), `${id}`).toBe(held);
  }
  level.timeDie = 1;
  run(1.1);
  expect(events).toEqual(['open gameconfirm']);
});

test('the clock runs on under the hint', async () => {
  const { level } = await play<level_311>(311);
  const seconds = level.timeDie;
  // Announces the hint as if it had opened. The clock goes on because the level overrides openPop
  // with an empty method.
  game.events.emit(GameEventName.POP_CHANG_OPEN, GameResourcesPath.gametip);
  run(2.1);
  expect(seconds - level.timeDie).toBe(2);
});

test('time cannot be up once the last rider sits', async () => {
  const { level, events } = await play<level_311>(311);
  // Switches the seats on directly, without nine drags, and leaves only the tenth open.
  for (const seat of level.carNode.child('显示节点').children) seat.active = seat.name !== '10';
  const last = level.propNode.children.flatMap((slot) => slot.children).find(({ name }) => name === '10') as Node;
  level.timeDie = 1;
  // Leaves 0.3 seconds on the clock, less than the 0.5 the level waits before it drives off. The
  // clock must therefore stop at the moment of the drop, or time would run out first.
  run(0.7);
  finger(last, level.carNode.child('显示节点').child('10'));
  // Long enough for the pause of 0.5 seconds and the drive of 5.1 that come before the win.
  run(9);
  expect(events).toEqual(['open gamesucess']);
});

test("a rider who is dragged to the screen's side moves the picture the other way", async () => {
  const { level } = await play<level_311>(311);
  const rider = level.propNode.children[2]?.children[0] as Node;
  finger(rider, { x: level.world.root.width - 5, y: 800 });
  // Read between the two drags, since the second one pushes the picture back to the right.
  const left = level.showImg.x;
  finger(rider, { x: 5, y: 800 });
  expect([left < 0, level.showImg.x > left]).toEqual([true, true]);
});

import { expect } from 'vitest';
import { game, Label, type Vec2 } from '#engine';
import type { TidyUpLevel } from '#script/view/kinds/TidyUp/TidyUpLevel.ts';
import { FRAME, finger, play, run } from '../playing.ts';

/**
 * A tidy-up of the game after moves such as "柜子" (a tap) and "香水>点火点" (a drag), each played to its end, and a hand
 * that moves the room to whatever it touches.
 */
export async function enter<L extends TidyUpLevel>(id: number, moves = '') {
  const { level, log, events } = await play<L>(id);
  const { touches } = game.world;
  run(0.3);
  /** Moves the room until the part lies in the middle of the screen. */
  const find = (name: string): Vec2 => {
    level.viewport.pan(375 - level.part(name).toWorld().x, 0);
    return level.part(name).toWorld();
  };
  const tap = (name: string): void => finger(find(name));
  const swipe = (name: string, dx: number, dy = 0): void => {
    const { x, y } = find(name);
    finger({ x, y }, { x: x + dx, y: y + dy });
  };
  const drag = (name: string, to: string): void => {
    const from = find(name);
    touches.down(from.x, from.y);
    touches.move(from.x + 20, from.y);
    const { x, y } = find(to);
    touches.move(x, y);
    game.step(FRAME);
    touches.up(x, y);
    game.step(FRAME);
  };
  /** Counts every chore as done. */
  const finish = (): void => {
    for (const [chore, [times]] of Object.entries(level.chores)) level.done[chore] = times;
  };
  const bubble = () => level.node.children.find((n) => n.name === 'speakItem' && n.active)?.all(Label)[0]?.text;
  /** Calls whoever comes home, with that throw of the dice, and gives the chore that he speaks of. */
  const verdict = (dice = 0): string | undefined => {
    game.random = () => dice;
    level.NowCheck();
    run(0.5);
    return Object.entries(level.chores).find(([, [, line]]) => log.includes(line))?.[0];
  };
  for (const move of moves.split(' ').filter(Boolean)) {
    const [thing, to] = move.split('>') as [string, string?];
    if (to) drag(thing, to);
    else tap(thing);
    run(1.5);
  }
  return { level, log, events, find, tap, swipe, drag, finish, bubble, verdict };
}

/** After these moves he complains of that chore, and everything begins anew. */
export async function expectCaught(id: number, moves: string, dice: number, chore: string): Promise<void> {
  const { events, verdict } = await enter(id, moves);
  expect(verdict(dice)).toBe(chore);
  run(7);
  expect(events).toEqual(['restart']);
}

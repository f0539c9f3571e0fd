/** Grey scenes that loose characters colour. */
import { expect } from 'vitest';
import type { Node } from '#engine';
import type { UpColorBase } from '#script/view/kinds/UpColor/UpColorBase.ts';
import { finger, play } from '../playing.ts';

/** A grey scene of the game, and a hand for its loose characters. */
export async function greyScene<L extends UpColorBase>(id: number) {
  const { level, log } = await play<L>(id);
  const loose = [...level.ziFather.children];
  /** Takes a character to a point ("木柚子"), or so far beside it, and tells whether it stays. */
  const drop = (move: string, dx = 0): boolean => {
    const tile = loose.find(({ name }) => name === move[0]) as Node;
    const home = tile.toWorld();
    finger(tile, level.pointFather.child(move.slice(1)).toWorld({ x: dx, y: 0 }));
    const stays = tile.toWorld().y !== home.y;
    if (stays) loose.splice(loose.indexOf(tile), 1);
    else expect([tile.toWorld(), log.at(-1)]).toEqual([home, '拖动弹回']);
    return stays;
  };
  const dropAll = (moves: string): void => {
    for (const move of moves.split(' ')) expect(drop(move), move).toBe(true);
  };
  return { level, log, drop, dropAll };
}

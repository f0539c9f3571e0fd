/** Characters that are picked out of larger ones. */
import { vi } from 'vitest';
import type { Node } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import type { level_99 } from '#script/view/kinds/PickStrokes/level_99.ts';
import type { PickStrokes } from '#script/view/kinds/PickStrokes/PickStrokes.ts';
import { characterOf, placeOf } from '#script/view/kinds/PickStrokes/walk.ts';
import { finger, type Played, play } from '../playing.ts';

/**
 * The scripts are read as raw text, so no level code runs while the list is made. A level belongs
 * here when its source mentions '/PickStrokes/', and its number is the first run of digits in the
 * path: a path with level99 gives 99.
 */
const scripts = import.meta.glob<string>('/src/Script/view/levels/*/script.ts', {
  query: '?raw',
  import: 'default',
  eager: true,
});
/** All levels of this kind. */
export const strokeLevels = Object.keys(scripts)
  .filter((file) => scripts[file]?.includes('/PickStrokes/'))
  .map((file) => Number(/\d+/.exec(file)));

/** Hands that pick strokes, named as in the level's data. */
export function hands<L extends PickStrokes>({ level, log, events }: Played<L>) {
  // The mock keeps tips off the screen and is handed out, so that a test can ask which tip was
  // asked for.
  const toast = vi.spyOn(GameUtil, 'showTip').mockReturnValue();
  const large = (name: string): Node => characterOf(level, `${name}1`);
  const isPicked = (stroke: string): boolean => level.inkOf(characterOf(level, stroke).child(stroke)).active;
  const pick = (...ids: string[]): void => {
    for (const stroke of ids) finger(placeOf(level, stroke));
  };
  // Taps the strokes in the order given and commits at once. The id is read with no wait after
  // that tap.
  const write = (...ids: string[]): number => {
    pick(...ids);
    finger(level.commitBtn);
    return level.curAnswerId;
  };
  const sets = Object.values(level.levelData.answer) as string[][][];
  return { level, log, events, toast, sets, large, isPicked, pick, write };
}
/** Such a level of the game. */
export const strokes = async (id: number) => hands(await play<level_99>(id));

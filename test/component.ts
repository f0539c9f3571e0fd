/** A bare world for one component, and what the game hears of it. */
import { vi } from 'vitest';
import { type ClickHandler, Component, type GameEvents, game, Node, register } from '#engine';
import { GameEventName } from '#script/control/GameEventName.ts';
import { MySoundMag } from '#script/control/MySoundMag.ts';
import { GlobalData } from '#script/data/GlobalData.ts';

/** Takes the calls of a prefab's handlers. */
class Listener extends Component {
  calls: unknown[][] = [];
  hear(...args: unknown[]): void {
    this.calls.push(args);
  }
}
register({ Listener });

export interface ComponentFixture {
  /** Events by their constant, with the numbers, words and flags that they carry, and sounds by path, as they come. */
  log: string[];
  handler: ClickHandler;
  /** What the handler was called with. */
  calls: unknown[][];
}

/** Starts a new world. */
export function componentFixture(): ComponentFixture {
  game.reset();
  GlobalData.touch_danyi = '';
  const log: string[] = [];
  for (const [name, event] of Object.entries(GameEventName))
    game.events.on(
      event as keyof GameEvents,
      (...args: unknown[]) => void log.push([name, ...args.filter((a) => typeof a !== 'object')].join(' ')),
    );
  vi.spyOn(MySoundMag.instance, 'playSound').mockImplementation((path) => void log.push(path));
  const node = new Node();
  return {
    log,
    handler: { node, component: 'Listener', method: 'hear', data: 'data' },
    calls: node.add(Listener).calls,
  };
}

import type { CenterEvents } from './CenterEvent.ts';

type Name = keyof CenterEvents;
type Callback<T extends Name> = (...args: CenterEvents[T]) => void;

interface Listener {
  eventName: Name;
  func: unknown;
  /** Called on it; all of an object's listeners can be removed together. */
  target: unknown;
  isOnce: boolean;
}

/** A small bus beside `game.events`, for the home screen's categories and a few levels. The same listener may be added twice. */
export const EventCenter = {
  events: [] as Listener[],

  on<T extends Name>(eventName: T, func: Callback<T>, target?: unknown): void {
    this.events.push({ eventName, func, target, isOnce: false });
  },

  /** Dropped after the event's next emission. */
  once<T extends Name>(eventName: T, func: Callback<T>, target?: unknown): void {
    this.events.push({ eventName, func, target, isOnce: true });
  },

  /** Removes the listeners with this name, callback and target; or, given only an object, all of that target. */
  off<T extends Name>(eventName: T | object, func?: Callback<T>, target?: unknown): void {
    if (typeof eventName !== 'string') this.removeAllListeners(eventName);
    else this.events = this.events.filter((e) => e.eventName !== eventName || e.func !== func || e.target !== target);
  },

  /** Listeners added on the way are not called yet, those removed are called for the last time. */
  emit<T extends Name>(eventName: T, ...args: CenterEvents[T]): void {
    const called = this.events.filter((e) => e.eventName === eventName);
    for (const e of called) (e.func as (...args: unknown[]) => void).apply(e.target, args);
    this.events = this.events.filter((e) => e.eventName !== eventName || !e.isOnce);
  },

  removeAllListeners(target: unknown): void {
    this.events = this.events.filter((e) => e.target !== target);
  },
  removeAllListenersByName(eventName: Name): void {
    this.events = this.events.filter((e) => e.eventName !== eventName);
  },
  clean(): void {
    this.events = [];
  },
};

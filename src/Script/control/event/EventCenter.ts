type Callback = (...args: never[]) => void;

interface Listener {
  eventName: string;
  func: Callback;
  /** Called on it; all of an object's listeners can be removed together. */
  target: unknown;
  isOnce: boolean;
}

/** A small bus beside `game.events`, for the home screen's categories and a few levels. The same listener may be added twice. */
export const EventCenter = {
  events: [] as Listener[],

  on(eventName: string, func: Callback, target?: unknown): void {
    this.events.push({ eventName, func, target, isOnce: false });
  },

  /** Dropped after the event's next emission. */
  once(eventName: string, func: Callback, target?: unknown): void {
    this.events.push({ eventName, func, target, isOnce: true });
  },

  /** Removes the listeners with this name, callback and target; or, given only an object, all of that target. */
  off(eventName: string | object, func?: Callback, target?: unknown): void {
    if (typeof eventName !== 'string') this.removeAllListeners(eventName);
    else this.events = this.events.filter((e) => e.eventName !== eventName || e.func !== func || e.target !== target);
  },

  /** Listeners added on the way are not called yet, those removed are called for the last time. */
  emit(eventName: string, ...args: unknown[]): void {
    const called = this.events.filter((e) => e.eventName === eventName);
    for (const e of called) (e.func as (...args: unknown[]) => void).apply(e.target, args);
    this.events = this.events.filter((e) => e.eventName !== eventName || !e.isOnce);
  },

  removeAllListeners(target: unknown): void {
    this.events = this.events.filter((e) => e.target !== target);
  },
  removeAllListenersByName(eventName: string): void {
    this.events = this.events.filter((e) => e.eventName !== eventName);
  },
  clean(): void {
    this.events = [];
  },
};

/** Where an event may carry anything, the listener knows what. */
type Listener<Args extends unknown[]> = (...args: unknown[] extends Args ? never[] : Args) => void;

interface Entry {
  readonly fn: unknown;
  readonly owner: unknown;
  readonly once: boolean;
  gone: boolean;
}

/**
 * Named events; `Events` says what each carries. A listener is the triple (type, callback, owner), so that an owner can
 * drop all of its own together.
 */
export class Emitter<Events extends Record<keyof Events, unknown[]>> {
  /** The lists are replaced, never changed in place, so that `emit` can walk one safely. */
  private table: Map<keyof Events, readonly Entry[]> | null = null;

  /** Adds a listener, called on `owner`; the same triple again adds nothing. */
  on<T extends keyof Events>(type: T, fn: Listener<Events[T]>, owner?: unknown, once = false): this {
    this.table ??= new Map();
    const list = this.table.get(type) ?? [];
    if (list.some((e) => e.fn === fn && e.owner === owner)) return this;
    this.table.set(type, [...list, { fn, owner, once, gone: false }]);
    return this;
  }

  /** Adds a listener that hears the event once. */
  once<T extends keyof Events>(type: T, fn: Listener<Events[T]>, owner?: unknown): this {
    return this.on(type, fn, owner, true);
  }

  /** Drops the listeners of a type: all, those with the callback, those of the owner, or the one that has both. */
  off<T extends keyof Events>(type: T, fn?: Listener<Events[T]>, owner?: unknown): this {
    this.drop(type, (e) => (fn === undefined || e.fn === fn) && (owner === undefined || e.owner === owner));
    return this;
  }

  /** Drops everything that belongs to the owner. */
  offOwner(owner: unknown): this {
    for (const type of [...(this.table?.keys() ?? [])]) this.drop(type, (e) => e.owner === owner);
    return this;
  }

  /** Drops every listener. */
  offAll(): void {
    for (const type of [...(this.table?.keys() ?? [])]) this.drop(type, () => true);
  }

  /** Does anybody listen to this type? */
  listens(type: keyof Events): boolean {
    return this.table?.has(type) ?? false;
  }

  /** How many listeners there are, over all types. */
  get listenerCount(): number {
    let sum = 0;
    for (const list of this.table?.values() ?? []) sum += list.length;
    return sum;
  }

  /** Calls the listeners in order of arrival. One dropped on the way is not called any more, one added is not called yet. */
  emit<T extends keyof Events>(type: T, ...args: Events[T]): void {
    const list = this.table?.get(type);
    if (!list) return;
    for (const e of list) {
      if (e.gone) continue;
      if (e.once) this.drop(type, (other) => other === e);
      (e.fn as (...args: unknown[]) => void).apply(e.owner, args);
    }
  }

  private drop(type: keyof Events, which: (e: Entry) => boolean): void {
    const list = this.table?.get(type);
    if (!list) return;
    const kept = list.filter((e) => {
      if (!which(e)) return true;
      e.gone = true;
      return false;
    });
    if (kept.length) this.table?.set(type, kept);
    else this.table?.delete(type);
  }
}

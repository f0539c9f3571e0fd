/** Text kept by key between runs. The browser's own storage fits it. */
export interface KeyValueStorage {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
  clear(): void;
}

/** Storage for tests. */
export class MemoryStorage implements KeyValueStorage {
  private readonly values = new Map<string, string>();

  getItem(key: string): string | null {
    return this.values.get(key) ?? null;
  }
  setItem(key: string, value: string): void {
    this.values.set(key, value);
  }
  removeItem(key: string): void {
    this.values.delete(key);
  }
  clear(): void {
    this.values.clear();
  }
}

/**
 * Storage that never throws. What the real one refuses, because it is full or forbidden, is remembered for this run, and each
 * later change tries it again, unless the real one holds by then what the game has never seen: that stays until it is read.
 */
export class ForgivingStorage implements KeyValueStorage {
  /** What the game goes on with where the real one did not answer; null for nothing. */
  private readonly own = new Map<string, string | null>();
  /** What the real one held when it last answered. */
  private readonly seen = new Map<string, string | null>();

  /** `real` may throw too: a browser can refuse the very look at it. */
  constructor(private readonly real: () => KeyValueStorage) {}

  getItem(key: string): string | null {
    try {
      const stored = this.read(key);
      if (!this.own.has(key) || !this.hasSeen(key, stored)) this.agree(key, stored);
    } catch {
      if (!this.own.has(key)) this.own.set(key, this.seen.get(key) ?? null);
    }
    return (this.own.has(key) ? this.own : this.seen).get(key) ?? null;
  }
  /** Null removes it. */
  setItem(changed: string, to: string | null): void {
    const isUnsure = this.own.has(changed);
    this.own.set(changed, to);
    for (const [key, value] of this.own) {
      try {
        if ((isUnsure || key !== changed) && !this.hasSeen(key, this.read(key))) continue;
        this.retry((real) => (value === null ? real.removeItem(key) : real.setItem(key, value)));
        this.agree(key, value);
      } catch {}
    }
  }
  removeItem(key: string): void {
    this.own.delete(key); // it may go unseen
    this.setItem(key, null);
  }
  clear(): void {
    this.own.clear();
    this.seen.clear();
    try {
      this.retry((real) => real.clear());
    } catch {}
  }

  private read(key: string): string | null {
    return this.retry((real) => real.getItem(key));
  }
  /** Some give an empty text for nothing. */
  private hasSeen(key: string, stored: string | null): boolean {
    return (stored ?? '') === (this.seen.get(key) ?? '');
  }
  private agree(key: string, value: string | null): void {
    this.seen.set(key, value);
    this.own.delete(key);
  }

  /** A phone that is short of memory may refuse once what works the next time. */
  private retry<T>(call: (real: KeyValueStorage) => T, tries = 3): T {
    try {
      return call(this.real());
    } catch (error) {
      if (tries === 1) throw error;
      return this.retry(call, tries - 1);
    }
  }
}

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
 * later change tries it again. Nothing is written over what could not be read.
 */
export class ForgivingStorage implements KeyValueStorage {
  /** Values that the real one lacks; null for those that it could not remove. */
  private readonly refused = new Map<string, string | null>();
  /** Keys at which the game has looked in vain. */
  private readonly unread = new Set<string>();

  /** `real` may throw too: a browser can refuse the very look at it. */
  constructor(private readonly real: () => KeyValueStorage) {}

  getItem(key: string): string | null {
    const own = this.refused.get(key);
    if (own !== undefined && !this.unread.has(key)) return own;
    try {
      const stored = this.insist((real) => real.getItem(key));
      if (stored) this.refused.delete(key); // made without knowing of it
      this.unread.delete(key);
      return stored || (own ?? stored);
    } catch {
      this.unread.add(key);
      return own ?? null;
    }
  }
  setItem(key: string, value: string): void {
    this.change(key, value);
  }
  removeItem(key: string): void {
    this.unread.delete(key);
    this.change(key, null);
  }
  clear(): void {
    this.refused.clear();
    this.unread.clear();
    try {
      this.insist((real) => real.clear());
    } catch {}
  }

  private change(changed: string, to: string | null): void {
    this.refused.set(changed, to);
    for (const [key, value] of this.refused) {
      try {
        if (this.unread.has(key) && this.insist((real) => real.getItem(key))) continue;
        this.insist((real) => (value === null ? real.removeItem(key) : real.setItem(key, value)));
        this.unread.delete(key);
        this.refused.delete(key);
      } catch {}
    }
  }

  /** A phone that is short of memory may refuse once what works the next time. */
  private insist<T>(call: (real: KeyValueStorage) => T, tries = 3): T {
    try {
      return call(this.real());
    } catch (error) {
      if (tries === 1) throw error;
      return this.insist(call, tries - 1);
    }
  }
}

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

/** Storage that never throws. What the real one refuses, because it is full or forbidden, is remembered for this run. */
export class ForgivingStorage implements KeyValueStorage {
  /** Values that the real one lacks; null for those that it could not remove. */
  private readonly refused = new Map<string, string | null>();

  /** `real` may throw too: a browser can refuse the very look at it. */
  constructor(private readonly real: () => KeyValueStorage) {}

  getItem(key: string): string | null {
    if (this.refused.has(key)) return this.refused.get(key) ?? null;
    try {
      return this.real().getItem(key);
    } catch {
      return null;
    }
  }
  setItem(key: string, value: string): void {
    this.change(key, value);
  }
  removeItem(key: string): void {
    this.change(key, null);
  }
  clear(): void {
    this.refused.clear();
    try {
      this.real().clear();
    } catch {}
  }

  private change(key: string, value: string | null): void {
    try {
      if (value === null) this.real().removeItem(key);
      else this.real().setItem(key, value);
      this.refused.delete(key);
    } catch {
      this.refused.set(key, value);
    }
  }
}

import type { Component } from './component.ts';

/**
 * Defines a component's properties with their defaults. The class only declares them (`declare text: string;`). Setting one
 * tells the component and the view (`changed`), and a copy of the node takes it over.
 */
export function defineProperties<T extends Component>(type: { readonly prototype: T }, defaults: Partial<T>): void {
  for (const [key, value] of Object.entries(defaults)) {
    const slot = Symbol(key);
    Object.defineProperty(type.prototype, slot, { value: Object.freeze(value), writable: true });
    Object.defineProperty(type.prototype, key, {
      get(this: Record<symbol, unknown>) {
        return this[slot];
      },
      set(this: T & Record<symbol, unknown>, v: unknown) {
        if (this[slot] === v) return;
        (this as Record<symbol, unknown>)[slot] = v;
        this.given.add(key);
        this.changed();
      },
    });
  }
}

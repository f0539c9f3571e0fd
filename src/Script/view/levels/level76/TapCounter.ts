import type { Node } from '#engine';

/** Counts the touches on one node, and forgets one every half second: a finger that stays down is no tap. */
export class TapCounter {
  private count = 0;
  private last: Node | null = null;
  private elapsed = 0;

  get isTap(): boolean {
    return this.count > 0;
  }
  touch(node: Node): void {
    this.count = node === this.last ? this.count + 1 : 1;
    this.last = node;
  }
  clear(): void {
    this.count = this.elapsed = 0;
    this.last = null;
  }
  pass(dt: number): void {
    if (!this.count) return;
    this.elapsed += dt;
    if (this.elapsed < 0.5) return;
    this.elapsed = 0;
    if (!--this.count) this.clear();
  }
}

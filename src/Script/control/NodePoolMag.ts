import { instantiate, type Node, NodePool, type Prefab } from '#engine';

/** Pools of short-lived nodes, by name. */
export class NodePoolMag {
  static readonly instance = new NodePoolMag();
  private readonly pools = new Map<string, NodePool>();

  /** Makes a pool with so many nodes ready; an existing one stays as it is. */
  createNodeCount(key: string, count: number, prefab: Prefab): void {
    if (this.pools.has(key)) {
      console.log('对象池已经创建');
      return;
    }
    const pool = new NodePool(() => instantiate(prefab));
    for (let i = 0; i < count; i++) pool.put(instantiate(prefab));
    this.pools.set(key, pool);
  }

  /** A node that waits, or a new one; null without such a pool. */
  getNode(key: string): Node | null {
    return this.pools.get(key)?.get() ?? null;
  }

  /** Puts a node back and off the screen. */
  recycleNode(key: string, node: Node): void {
    this.pools.get(key)?.put(node);
  }

  /** Ends a pool and the nodes that wait in it. */
  clearNode(key: string): void {
    this.pools.get(key)?.clear();
    this.pools.delete(key);
  }
}

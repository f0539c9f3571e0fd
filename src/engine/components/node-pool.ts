import type { Node } from '../core/node.ts';

/** Nodes that are kept for later use instead of being built anew. */
export class NodePool {
  private readonly nodes: Node[] = [];

  constructor(private readonly make: () => Node) {}

  /** How many wait. */
  get size(): number {
    return this.nodes.length;
  }
  /** One that waits, else a new one. */
  get(): Node {
    return this.nodes.pop() ?? this.make();
  }
  /** Takes a node out of the tree, ends its actions and keeps it. */
  put(node: Node): void {
    if (!node.isValid || this.nodes.includes(node)) return;
    for (const n of node.subtree()) n.stop();
    node.detach();
    this.nodes.push(node);
  }
  /** Destroys those that wait. */
  clear(): void {
    for (const node of this.nodes.splice(0)) node.destroy();
  }
}

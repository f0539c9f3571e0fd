import type { Node } from '#engine';

/** Puts a copy of a hidden template at the end of a node, and shows it. */
export function appendCopy(holder: Node, template: Node): Node {
  const copy = holder.addChild(template.clone());
  copy.active = true;
  return copy;
}

import type { Container } from 'pixi.js';
import type { Node } from '../../core/node.ts';

/** Puts a drawing that begins at its upper left corner on the node's rectangle. Pixi's y goes down, ours up. */
export const placeCorner = (view: Container, n: Node): void => {
  view.position.set(-n.anchorX * n.width, (n.anchorY - 1) * n.height);
};

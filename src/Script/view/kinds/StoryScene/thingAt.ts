import { type Node, Skeleton, Sprite, type Vec2 } from '#engine';

/** What is larger on the screen is part of the place. */
const LARGEST = { width: 460, height: 720 };

/** The front-most thing or person of a scene at a point of the screen; null where only the place is painted. */
export function thingAt(scene: Node, at: Vec2): Node | null {
  const thing = [...scene.drawOrder].reverse().find((node) => isDrawnAt(node, at));
  if (!thing?.width) return thing ? thingAt(thing, at) : null;
  const { width, height } = thing.worldBox();
  return width <= LARGEST.width && height <= LARGEST.height ? thing : null;
}

const isDrawnAt = (node: Node, at: Vec2): boolean =>
  node.active &&
  node.opacity > 0 &&
  ((Boolean(node.get(Sprite) ?? node.get(Skeleton)) && node.contains(at)) ||
    node.children.some((child) => isDrawnAt(child, at)));

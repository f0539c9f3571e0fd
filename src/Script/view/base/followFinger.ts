import type { Node, Touch, TouchEvent, Vec2 } from '#engine';

type Handler = (event: TouchEvent) => void;

/** Tells `owner` of a finger on a node from first to last. It is `up` too when it is lifted outside the node or its touch is cancelled. */
export function followFinger(
  node: Node,
  owner: object,
  { down, move, up }: Record<'down' | 'move' | 'up', Handler>,
): void {
  node
    .on('touchstart', down, owner)
    .on('touchmove', move, owner)
    .on('touchend', up, owner)
    .on('touchcancel', up, owner);
}

/** Where a finger was before it moved. */
export const cameFrom = ({ x, y, dx, dy }: Touch): Vec2 => ({ x: x - dx, y: y - dy });

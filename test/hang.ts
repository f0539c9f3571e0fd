import { Collider, game, Node } from '#engine';
import type { ClothBaseSimulator } from '#script/outside/cloth/simulator/ClothBaseSimulator.ts';
import { SphereColliderProxy } from '#script/outside/cloth/simulator/enhancePBDSimulator/Colliders/SphereColliderProxy.ts';

/** A square cloth of `count` x `count` points in the running scene, around the world's origin. */
export function hang<T extends ClothBaseSimulator>(
  type: new () => T,
  size: number,
  count: number,
  values: Partial<T> = {},
): T {
  const node = new Node('cloth').setSize(size, size);
  const cloth = node.add(type, { gridSize: { width: count, height: count }, ...values });
  game.world.root.addChild(node);
  return cloth;
}

/** What any of the cloths can meet. */
export function ball(x: number, y: number, radius: number): Collider {
  const node = new Node('ball').setPosition(x, y);
  node.add(SphereColliderProxy);
  return node.add(Collider, { shape: { kind: 'circle', x: 0, y: 0, radius } });
}

export function frames(count: number): void {
  for (let frame = 0; frame < count; frame++) game.step(1 / 60);
}

/** x, y and z of one point. */
export const pointOf = (cloth: ClothBaseSimulator, i: number): number[] => [
  ...cloth.getClothPoints().subarray(3 * i, 3 * i + 3),
];

export const pointsOf = (cloth: ClothBaseSimulator): number[][] =>
  Array.from({ length: cloth.getClothPoints().length / 3 }, (_, i) => pointOf(cloth, i));

/** Cloths to measure: hung by their top row, with a ball in their way and a wind that bends them. */
import { Collider, Node, World } from '#engine';
import type { ClothBaseSimulator } from '#script/cloth/simulator/ClothBaseSimulator.ts';
import { ClothEnhancePBDSimulator } from '#script/cloth/simulator/ClothEnhancePBDSimulator.ts';
import { ClothNormalPBDSimulator } from '#script/cloth/simulator/ClothNormalPBDSimulator.ts';
import { ClothNormalSimulator } from '#script/cloth/simulator/ClothNormalSimulator.ts';
import { ClothSimpleSimulator } from '#script/cloth/simulator/ClothSimpleSimulator.ts';
import { SphereColliderProxy } from '#script/cloth/simulator/enhancePBDSimulator/Colliders/SphereColliderProxy.ts';

export const CLOTHS = {
  Verlet: ClothSimpleSimulator,
  'mass-spring': ClothNormalSimulator,
  'strain-limited': ClothNormalPBDSimulator,
  'position-based': ClothEnhancePBDSimulator,
};

/** One frame of a cloth of `count` x `count` points. */
export function clothFrame(type: new () => ClothBaseSimulator, count: number): () => void {
  const node = new Node().setSize(600, 600);
  const ball = node.addChild(new Node()).setPosition(0, -320);
  ball.add(SphereColliderProxy);
  const cloth = node.add(type, {
    gridSize: { width: count, height: count },
    fixTop: true,
    wind: { x: 0, y: 0, z: 1 },
    colliderList: [ball.add(Collider, { shape: { kind: 'circle', x: 0, y: 0, radius: 60 } })],
  });
  new World().root.addChild(node);
  return () => cloth.update();
}

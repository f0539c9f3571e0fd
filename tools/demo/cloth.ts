/*
 * Builds the page of four cloths and decides what a finger on a card does. A touch close to a
 * cloth point pins that point to an unseen node that follows the finger, and a touch elsewhere
 * goes to the simulator's own touch handlers. Lifting or cancelling ends both. Each card has its
 * own hand and closures, so the four cloths share no state here.
 */
import { Node, type TouchEvent, type Vec2 } from '#engine';
import { ClothMeshRender } from '#script/outside/cloth/render/ClothMeshRender.ts';
import { ClothBaseSimulator } from '#script/outside/cloth/simulator/ClothBaseSimulator.ts';
import { ClothEnhancePBDSimulator } from '#script/outside/cloth/simulator/ClothEnhancePBDSimulator.ts';
import { ClothNormalPBDSimulator } from '#script/outside/cloth/simulator/ClothNormalPBDSimulator.ts';
import { ClothNormalSimulator } from '#script/outside/cloth/simulator/ClothNormalSimulator.ts';
import { ClothSimpleSimulator } from '#script/outside/cloth/simulator/ClothSimpleSimulator.ts';
import { SphereColliderProxy } from '#script/outside/cloth/simulator/enhancePBDSimulator/Colliders/SphereColliderProxy.ts';
import { Sheet } from './Sheet.ts';

/** The four cloths, each with a ball. A finger takes a cloth by a point, or blows at it from beside; the card's name mends it. */
export default async function cloths(stage: Node): Promise<void> {
  const sheet = await Sheet.show('cloth', stage, {
    ClothEnhancePBDSimulator,
    ClothMeshRender,
    ClothNormalPBDSimulator,
    ClothNormalSimulator,
    ClothSimpleSimulator,
    SphereColliderProxy,
  });
  for (const card of sheet.node.children) {
    // Asking for the base class finds whichever of the four simulators this card carries.
    const cloth = card.child('cloth').need(ClothBaseSimulator);
    const ball = cloth.node.child('ball');
    // Never added to the stage: it only holds the finger's place, in the cloth's own coordinates.
    const hand = new Node('hand');
    const follow = (node: Node, { touch }: TouchEvent): Node => Object.assign(node, cloth.node.toLocal(touch));
    const letGo = (): void => {
      cloth.attachmentsJointList = [];
      cloth.onTouchEnd();
    };
    // The ball lies inside the cloth and the card, so without this a touch on it would also grab
    // or blow the cloth.
    ball.on('touchstart', (event) => event.stopPropagation());
    ball.on('touchmove', (event) => {
      event.stopPropagation();
      follow(ball, event);
    });
    card.child('name').on('touchend', () => void cloth.initCloth());
    card.on('touchstart', (event) => {
      // The hand moves first, so the joint starts at the finger and not where the last touch
      // ended.
      const targetIndex = pointAt(cloth, follow(hand, event));
      if (targetIndex < 0) cloth.onTouchStart(event);
      else cloth.attachmentsJointList = [{ targetIndex, targetNode: hand }];
    });
    card.on('touchmove', (event) => {
      follow(hand, event);
      cloth.onTouchMove(event);
    });
    card.on('touchend', letGo).on('touchcancel', letGo);
  }
}

/** The last point under a finger there, or -1. */
function pointAt(cloth: ClothBaseSimulator, { x, y }: Vec2): number {
  // A flat list of three numbers a point: point 2 has its x at index 6 and its y at index 7.
  const points = cloth.getClothPoints();
  const isNear = (_: unknown, i: number): boolean => Math.hypot(points[3 * i]! - x, points[3 * i + 1]! - y) < 24;
  return Array.from({ length: points.length / 3 }).findLastIndex(isNear);
}

import { Collider } from '#engine';
import { radiusOf } from '#script/outside/cloth/simulator/obstacles.ts';
import { ColliderProxy } from './ColliderProxy.ts';
import { type CollidersGroup, RigidbodyDesc, SphereDesc } from './ColliderStructs.ts';

/** A round collider as a ball at rest. */
export class SphereColliderProxy extends ColliderProxy {
  private readonly sphere = new SphereDesc();
  private readonly body = new RigidbodyDesc(1, 0);
  private circle: Collider | null = null;

  get collider(): Collider {
    this.circle ??= this.node.need(Collider);
    return this.circle;
  }

  /** Around the node's place; neither the circle's offset nor the node's scale counts. */
  get desc(): SphereDesc {
    this.sphere.center.set(this.node.x, this.node.y, 0);
    this.sphere.radius = radiusOf(this.collider);
    return this.sphere;
  }

  override FillColliderDesc(group: CollidersGroup): void {
    group.AddSphere(this.desc, this.body, this.entityId);
  }
}

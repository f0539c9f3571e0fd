import { Vector } from '../Utils/Vector.ts';

/** The one shape that there is. */
export class SphereDesc {
  readonly type = 'SphereDesc';
  readonly center = new Vector();
  radius = 0;
}

/** The body behind a shape, as a cloth that meets it feels it. */
export class RigidbodyDesc {
  readonly velocity = new Vector();

  constructor(
    public mass = 0,
    public bounciness = 0,
  ) {}
}

/** Where a point meets a shape. */
export class ConcatInfo {
  /** On the surface. */
  readonly position = new Vector();
  /** Outwards, of length 1. */
  readonly normal = new Vector();
}

export interface Sphere {
  collider: SphereDesc;
  rigidbody: RigidbodyDesc;
  entityId: string;
}

/** The shapes in one step's way. Its entries are used again from step to step: only the first `count` are meant. */
export class CollidersGroup {
  readonly spheres: Sphere[] = [];
  count = 0;

  AddSphere(collider: SphereDesc, rigidbody: RigidbodyDesc, entityId: string): void {
    const sphere = (this.spheres[this.count++] ??= { collider, rigidbody, entityId });
    sphere.collider = collider;
    sphere.rigidbody = rigidbody;
    sphere.entityId = entityId;
  }

  Clear(): void {
    this.count = 0;
  }
}

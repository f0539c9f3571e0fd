import { Vector } from '#script/outside/cloth/simulator/enhancePBDSimulator/Utils/Vector.ts';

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

/** The shapes in one step's way. */
export class CollidersGroup {
  readonly spheres: Sphere[] = [];

  AddSphere(collider: SphereDesc, rigidbody: RigidbodyDesc, entityId: string): void {
    this.spheres.push({ collider, rigidbody, entityId });
  }

  Clear(): void {
    this.spheres.length = 0;
  }
}

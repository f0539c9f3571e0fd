/*
 * Hands a cloth's rest mesh to a position-based solver and drives it frame by frame. Every start
 * of the cloth builds a new solver, so no speed or pin outlives a restart; each frame then passes
 * on pins and wind before the solver steps.
 */
import type { RestMesh } from '../grid.ts';
import { ClothBaseSimulator } from './ClothBaseSimulator.ts';
import { ClothMeshModifier } from './enhancePBDSimulator/Cloth/ClothMeshModifier.ts';
import { ClothSetting } from './enhancePBDSimulator/Cloth/ClothSetting.ts';
import { ClothSimulator } from './enhancePBDSimulator/Cloth/ClothSimulator.ts';
import { ColliderProxy } from './enhancePBDSimulator/Colliders/ColliderProxy.ts';

/** The position-based cloth, with weight and stiffness against bending. Each of its colliders' nodes carries a proxy too. */
export class ClothEnhancePBDSimulator extends ClothBaseSimulator {
  private _simulator: ClothSimulator | null = null;

  /** A change of `colliderList` counts from here on. */
  protected override begin(mesh: RestMesh): void {
    const setting = new ClothSetting();
    // Replacing `gravity` with another object has no effect until the next start.
    setting.gravity = this.gravity;
    this._simulator = new ClothSimulator(ClothMeshModifier.createFromMeshFilter(mesh), setting, this.touchData);
    for (const { node } of this.colliderList) {
      const proxy = node.get(ColliderProxy);
      if (proxy) this._simulator.AddCollider(proxy);
    }
    // Taken before `initCloth` emits the grid, because the renderer reads the points at once.
    this.points = this._simulator.positions;
  }

  protected override simulate(): void {
    const { _simulator: solver, attachmentsMap, iterationCount } = this;
    if (!solver) return;
    for (let i = 0; i < solver.vertexCount; i++) {
      const pin = attachmentsMap.get(i);
      // A joint without a node maps to null, so its point gets no pin here.
      if (pin) solver.AddPinConstraint(i, pin);
    }
    solver.updateAttachmentsMap(attachmentsMap);
    solver.SetFieldForce(this.wind);
    for (let step = 0; step < iterationCount; step++) {
      // The frame is shared out: 3 iterations of 1/60 s make steps of 1/180 s.
      solver.Step(this.timeStep / iterationCount);
      solver.ComputeAsyncJobs();
    }
  }
}

/*
 * Checks the cloth solver on small square grids against numbers worked out by hand. A solver is
 * built from a flat grid; the tests then read its starting state, run single constraint jobs on
 * changed predicted positions, or let it take a whole step. A job writes to `positionCorrects` and
 * is checked there, while a whole step shows in `positions` and `velocities`.
 */
import { expect, test } from 'vitest';
import { Node } from '#engine';
import { ClothBaseSimulator } from '#script/outside/cloth/simulator/ClothBaseSimulator.ts';
import { ClothMeshModifier } from '#script/outside/cloth/simulator/enhancePBDSimulator/Cloth/ClothMeshModifier.ts';
import { ClothSetting } from '#script/outside/cloth/simulator/enhancePBDSimulator/Cloth/ClothSetting.ts';
import { ClothSimulator } from '#script/outside/cloth/simulator/enhancePBDSimulator/Cloth/ClothSimulator.ts';
import {
  BendConstaintsGenerateJob,
  DistanceConstraintJob,
} from '#script/outside/cloth/simulator/enhancePBDSimulator/Cloth/constraintJobs.ts';
import { ColliderProxy } from '#script/outside/cloth/simulator/enhancePBDSimulator/Colliders/ColliderProxy.ts';
import { TouchData } from '#script/outside/cloth/simulator/TouchData.ts';
import { ball } from '#test/hang.ts';

/**
 * Vertices count row by row from the upper left, with three numbers each in the flat arrays. For
 * size 6 and count 2, vertex 0 lies at (-3, 3) and index 3 is the x of vertex 1.
 */
function solverOf(size: number, count: number): ClothSimulator {
  const base = new Node().setSize(size, size).add(ClothBaseSimulator, { gridSize: { width: count, height: count } });
  return new ClothSimulator(
    ClothMeshModifier.createFromMeshFilter(base.initVerts()),
    new ClothSetting(),
    new TouchData(),
  );
}
const near = (values: number[]): unknown[] => values.map((value) => expect.closeTo(value, 9));

test('a grid of 20 x 20 has its edges, hinges and weight', () => {
  const { mesh, distanceConstraints, bendConstraints, masses } = solverOf(190, 20).state;
  expect(mesh.edges.slice(0, 3)).toEqual([
    { vIndex0: 0, vIndex1: 1, triangleIndexes: [0] },
    { vIndex0: 1, vIndex1: 21, triangleIndexes: [0, 3] },
    { vIndex0: 0, vIndex1: 21, triangleIndexes: [0, 1] },
  ]);
  // 380 edges across, 380 down and 361 diagonals make 1121. The 76 on the border have one triangle
  // and cannot bend, which leaves 1045 hinges.
  expect([distanceConstraints.length, bendConstraints.length]).toEqual([1121, 1045]);
  expect(bendConstraints.every(({ rest }) => rest === Math.PI)).toBe(true);
  // Each triangle of area 50 gives a third to each corner. These vertices touch 2, 3, 1 and 6
  // triangles.
  expect([0, 1, 19, 21].map((i) => masses[i])).toEqual(near([100 / 3, 50, 100 / 6, 100]));
});

test.each([
  ['constraintSolverIteratorCount', 0, 2],
  ['constraintSolverIteratorCount', 2.5, 4],
  ['constraintSolverIteratorCount', 11, 10],
  ['damper', 20, 10],
  ['density', 0, 0.01],
] as const)('%s set to %d is %d', (name, given, kept) => {
  // `Object.assign` goes through the setters, so reading back gives the kept value.
  expect(Object.assign(new ClothSetting(), { [name]: given })[name]).toBe(kept);
});

test('a step does nothing until it is computed, and runs once', () => {
  const solver = solverOf(6, 2);
  solver.Step(0.1);
  const heights = [solver.positions[1]];
  for (let i = 0; i < 2; i++) {
    solver.ComputeAsyncJobs();
    heights.push(solver.positions[1]);
  }
  expect([heights[0], heights[1] === heights[2], heights[1]! < 3]).toEqual([3, true, true]);
});

test('of a stretched edge the lighter end moves more, by hand', () => {
  const { state } = solverOf(6, 2);
  state.predictPositions[3]! += 3;
  // The expected numbers hold edge 0 alone. Edge 1-3 is stretched too, and its share would change
  // the result for vertex 1.
  new DistanceConstraintJob(state, 0).Schedule(1).Complete();
  // The edge is 9 instead of 6 long. Weights of 12 and 6 split the mending 1 to 2.
  const mended = (3 * (1 - Math.sqrt(0.2))) / 2;
  expect([state.positionCorrects[0], state.positionCorrects[3]]).toEqual(near([mended / 3, (-2 * mended) / 3]));
});

test('a corner folded up at a right angle is turned back, by hand', () => {
  // The hinge is the diagonal, 6√2 long; each wing is 3√2 high and weighs 6, each end of the hinge 12.
  const { state } = solverOf(6, 2);
  const height = 3 * Math.SQRT2;
  // Vertex 1 now stands straight above the middle of the hinge.
  state.predictPositions.set([0, 0, height], 3);
  new BendConstaintsGenerateJob(state, 1).Schedule(1).Complete();
  const sum = 2 * (1 / 18 / 6) + 2 * (1 / 36 / 12);
  // A wing turns across its own height, so the push is level and √2 splits it between x and y.
  const outwards = ((Math.PI / 2 / sum) * (1 - Math.sqrt(0.9))) / height / 6 / Math.SQRT2;
  expect([...state.positionCorrects.subarray(3, 6)]).toEqual(near([outwards, outwards, 0]));
});

test('a point inside a ball ends halfway to just outside it, and loses a little of its speed into it', () => {
  const solver = solverOf(6, 2);
  solver.AddCollider(ball(-3, 2, 2).node.need(ColliderProxy));
  solver.Step(0.1);
  solver.ComputeAsyncJobs();
  const falling = -0.98 * (1 - 0.1 / 12);
  expect([solver.positions[1], solver.state.velocities[1]]).toEqual(near([(3 + 4.05) / 2, (falling * 12) / 13]));
});

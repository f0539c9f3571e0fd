/*
 * Checks what a cloth's points become on the `Mesh` of its node. The tests hang a small square
 * grid, move points, let frames pass where needed, and read the mesh's facing, indices, vertices
 * or picture.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { game, Mesh, Node, type Picture } from '#engine';
import { ClothMeshRender } from '#script/outside/cloth/render/ClothMeshRender.ts';
import { ClothSimpleSimulator } from '#script/outside/cloth/simulator/ClothSimpleSimulator.ts';
import { frames, hang, pointOf } from '#test/hang.ts';

beforeEach(() => game.reset({ random: () => 0 }));

test('a point shows the back where most of its triangles are turned over, and only if that is wanted', () => {
  // Without simulation the points stay where the test puts them.
  const cloth = hang(ClothSimpleSimulator, 100, 3, { enableSimulate: false });
  const render = cloth.node.add(ClothMeshRender);
  // The lowest row is folded up over the middle one.
  for (const i of [6, 7, 8]) cloth.getClothPoints()[3 * i + 1] = 40;
  const sides = [false, true].map((twoSided) => {
    render.useRenderBack(twoSided);
    frames(1);
    return cloth.node.need(Mesh).facing?.join('');
  });
  // Point 3 has one upright triangle and two turned over, so it shows the back; point 4 has three
  // of each, and a tie stays front.
  expect(sides).toEqual(['111111111', '111011000']);
});

test('a tear is a hole in the picture', () => {
  const hook = new Node().setPosition(50, -50);
  const cloth = hang(ClothSimpleSimulator, 100, 2, {
    fixTop: true,
    attachmentsJointList: [{ targetIndex: 2, targetNode: hook }],
  });
  cloth.node.add(ClothMeshRender);
  hook.x = -5000;
  frames(1);
  // The triangles are 0 1 3 and 3 2 0. Only the second has point 2, which the hook pulls away, so
  // it shrinks to its first corner, 3.
  expect(cloth.node.need(Mesh).indices.slice(3)).toEqual(Uint32Array.of(3, 3, 3));
});

test('a cloth that a timer shows is drawn in the same frame', () => {
  const { node } = hang(ClothSimpleSimulator, 100, 2);
  const frontTexture = { full: [100, 100] } as unknown as Picture;
  node.add(ClothMeshRender, { frontTexture });
  node.active = false;
  game.world.after(0, () => void (node.active = true));
  frames(1);
  const { picture, vertices } = node.need(Mesh);
  expect([picture, ...vertices]).toEqual([frontTexture, -50, 50, 50, 50, -50, -50, 50, -50]);
});

test('a new picture restarts the cloth only when it brings its size', () => {
  const cloth = hang(ClothSimpleSimulator, 100, 2);
  const render = cloth.node.add(ClothMeshRender);
  const picture = { full: [300, 80] } as unknown as Picture;
  frames(10);
  render.cutRenderTexture(picture, false);
  expect(pointOf(cloth, 0)[1]).toBeLessThan(50);
  render.cutRenderTexture(picture);
  // Half of 300 by 80: the top left corner is back at rest, in the new size.
  expect(pointOf(cloth, 0)).toEqual([-150, 40, 0]);
});

test('a simulator that builds its points after the grid has grown leaves no corner without a place', () => {
  const cloth = hang(ClothSimpleSimulator, 100, 2);
  cloth.node.add(ClothMeshRender);
  const before = cloth.getClothPoints();
  vi.spyOn(cloth, 'getClothPoints').mockReturnValue(before);
  // Nine corners need 27 numbers and the old points have 12; reading past their end would put NaN
  // into the vertices.
  cloth.gridSize = { width: 3, height: 3 };
  expect([...cloth.node.need(Mesh).vertices].filter(Number.isNaN)).toEqual([]);
});

/*
 * Checks the tools that erase, paint, draw and scratch, on an area of 200 x 200 around (400, 600)
 * that carries a drawn mask. `finger` presses at its first point, moves through the others and
 * lets go; the tests then compare the cells left, the shapes in the mask and the logged events.
 * Components that lay their cells 0.1 seconds after `start` need the `run(0.2)` before the first
 * touch.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Collider, game, Mask, type Node, type Prefab } from '#engine';
import { DarwImage } from '#script/outside/erase/DarwImage.ts';
import { TouchCha } from '#script/outside/erase/TouchCha.ts';
import { TouchChachu } from '#script/outside/erase/TouchChachu.ts';
import { TouchTuMo } from '#script/outside/erase/TouchTuMo.ts';
import { Cells, gridLines } from '#script/view/base/erase/Cells.ts';
import { ScratchCover } from '#script/view/base/erase/ScratchCover.ts';
import { type ComponentFixture, componentFixture } from '#test/component.ts';
import { box, finger, run } from '#test/engine.ts';

let b: ComponentFixture;
let area: Node;
let mask: Mask;
beforeEach(() => {
  b = componentFixture();
  area = box('area', 400, 600, 200, 200);
  mask = area.add(Mask, { shape: 'drawn' });
});

test('the last column of an odd area', () => expect(gridLines(25)).toEqual([-7.5, 2.5, 19]));

// The area has 20 x 20 cells, 10 apart. A rectangle of 10 takes none and one of 11 takes one, so a
// cell must lie strictly inside the brush.
test.each<[string, (cells: Cells) => void, number]>([
  ['a circle on a cell', (cells) => cells.takeCircle({ x: 410, y: 610 }, 25), 9],
  ['a circle on a corner of the area', (cells) => cells.takeCircle({ x: 500, y: 500 }, 25), 2],
  ['a rectangle as large as a cell', (cells) => cells.takeRect({ x: 410, y: 610 }, 10, 10), 0],
  ['a little larger', (cells) => cells.takeRect({ x: 410, y: 610 }, 11, 11), 1],
  ['beside the area', (cells) => cells.takeRect({ x: 0, y: 610 }, 99, 99), 0],
  ['over all of it', (cells) => cells.takeRect({ x: 400, y: 600 }, 999, 999), 400],
])('%s takes its cells', (_, brush, taken) => {
  const cells = new Cells(area, 'corner');
  brush(cells);
  expect(cells.total - cells.left).toBe(taken);
});

test('a step looks at no more cells in a large area than in a small one', () => {
  const looks = [200, 800].map((side) => {
    const node = box('', 400, 600, side, side);
    const cells = new Cells(node, 'corner');
    // Spied on only after the cells are laid, so that just the calls of the brush count.
    const toWorld = vi.spyOn(node, 'toWorld');
    cells.takeCircle({ x: 400, y: 600 }, 25);
    return toWorld.mock.calls.length;
  });
  expect(looks[1]).toBe(looks[0]);
});

test('a tool erases, draws only where something was left, and goes home', () => {
  const tool = box('rag', 410, 300, 50, 50);
  const erased = area.add(TouchChachu, { mask, chachutag: area });
  tool.add(TouchCha, { cha: area, guachu: box('', 0, 0, 60, 60, tool), type: 1 });
  run(0.2);
  // Three moves: the first is too far from the area to work on it, the second takes 9 of 400
  // cells, and the third, at the same place, finds nothing left.
  finger([410, 300], [410, 300], [410, 610], [410, 610]);
  const step = ['TOUCH_CHA_MOVE1 rag', 'TOUCH_CHA_MOVE 1 60 60', `CHACHU_MOVE ${391 / 400} 391`];
  expect(b.log).toEqual(['TOUCH_CHA_MOVE 1 60 60', 'CHACHU_MOVE 1 400', ...step, ...step, 'TOUCH_CHA_UP 1 rag']);
  // One circle, since the third move took no cell. It is drawn with half the brush's width, 30,
  // though the cells were measured with 25.
  expect([mask.shapes, tool.y]).toEqual([[{ kind: 'ellipse', x: 10, y: 10, radiusX: 30, radiusY: 30 }], 300]);

  area.add(Collider, {
    shape: {
      kind: 'polygon',
      points: [
        { x: 6, y: 6 },
        { x: 19, y: 6 },
        { x: 6, y: 19 },
      ],
    },
  });
  // The collider is read only when cells are laid, so it has to be added before this call. Its
  // triangle then replaces the rectangle of the area.
  erased.resetGra();
  expect([mask.shapes, erased.maxLen]).toEqual([[], 3]);
});

test.each([
  ['too little', 200, 100, false],
  ['enough', 200, 160, true],
  ['a small area', 140, 1, true],
])('painting %s', (_, side, dab, covered) => {
  const tool = box('brush', 400, 300, 50, 50);
  // One unit more than the cells to cover, as those on the very edge do not count. 101 takes 10 x
  // 10 of 400 and leaves 300, too many; 161 takes 16 x 16 and leaves 144, below the limit of 200.
  // The small area has only 196 from the start.
  const tumo = { path: 'dab', data: { name: 'dab', width: dab + 1, height: dab + 1 } } as Prefab;
  tool.add(TouchTuMo, { tumo, tumoTag: area.setSize(side, side), tumopos: box('', 0, 0, 1, 1, tool) });
  run(0.2);
  finger([400, 300], [400, 600], [450, 650]); // the second dab would come too soon
  expect([area.children.length, b.log.at(-1), tool.y]).toEqual([1, `TOUCH_TUMO_UP ${covered}`, 300]);
  // Clears the pool for "dab": the rows share that path, but their dabs differ in size.
  tool.destroy();
});

test('a drawn line trails the finger, and the next begins anew', () => {
  area.add(DarwImage, { mask });
  finger([400, 600], [400, 600], [410, 600], [420, 600], [430, 600]);
  finger([450, 600], [450, 600]);
  const drawn = mask.shapes.map((s) => (s.kind === 'line' ? `${s.from.x}-${s.to.x}` : s.kind === 'ellipse' && s.x));
  // The first two moves have no two earlier points and make dots. From the third on, the line
  // joins the two points before the finger, so 430 is never reached. Letting go forgets them, and
  // 450 begins with a dot.
  expect(drawn).toEqual([0, 10, '0-10', '10-20', 50]);
});

test('a quick stroke scratches all that it passes, and nothing between two strokes', () => {
  const cover = area.setSize(400, 200).add(ScratchCover, { mask, cellSize: 40, brush: { x: 60, y: 15 } });
  const scratched = vi.fn();
  area.on('scratch', scratched);
  game.world.touches.down(210, 680);
  game.world.touches.up(210, 680);
  expect([cover.calcProgress(), scratched.mock.calls.length]).toEqual([4, 0]);
  finger([210, 520], [590, 520]);
  // 400 x 200 in cells of 40 makes 50. The tap took 2 of them, or 4 percent; the single long move
  // adds a row of 10, which makes 24. The point at (-190, 0) lies between the strokes and stays
  // covered.
  expect([cover.calcProgress(), area.clip?.({ x: 0, y: -70 }), area.clip?.({ x: -190, y: 0 })]).toEqual([
    24,
    true,
    false,
  ]);
  expect(scratched).toHaveBeenCalled();
  cover.reset();
  expect([cover.calcProgress(), mask.shapes]).toEqual([0, []]);
});

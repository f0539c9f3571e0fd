import type { Player } from '#workbench';

/** Draws one step and goes on. A stroke is the x and y of its points, from the middle of the canvas. */
export async function drawStep(p: Player, ...strokes: (readonly [x: number, y: number])[][]): Promise<void> {
  await p.ready();
  for (const stroke of strokes) {
    const [from, ...way] = stroke.map(([x, y]) => p.beside('huaBu', x, y));
    if (from) await p.drag(from, ...way);
  }
  await p.tap('nextBtn');
}

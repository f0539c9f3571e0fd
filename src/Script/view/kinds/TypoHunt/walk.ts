import type { Node } from '#engine';
import type { Player, Target } from '#workbench';

/** The cells of wrong characters below a node, as they are written. */
export const wrongCells = (node: Node): Node[] =>
  node.find('Circle') ? [node] : node.children.filter((child) => child.active).flatMap(wrongCells);

/** Taps something that is right, and then all that is wrong, pulling the text along where it must. */
export async function proofread(p: Player, right: Target, wrong?: readonly Target[]): Promise<void> {
  await p.wait(1.2);
  await p.tap(right);
  const targets = wrong ?? wrongCells(p.level);
  for (const [i, target] of targets.entries()) {
    await p.bringIntoView(target);
    await p.tap(target);
    await p.wait(0.3);
    if (i === 1) await p.shot('two');
  }
  await p.shot('all');
}

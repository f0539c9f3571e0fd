import type { Contents } from '#art/build/contents.ts';
import type { Job } from '#art/build/job.ts';
import { type Writing, writingIn } from '#art/build/writing.ts';
import { type Node, Sprite, type Vec2, within } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { tiedTo } from '#script/view/base/tiedTo.ts';
import { lettersOf } from '../workbench/lettering.ts';

/** A sign of which a smaller share is hidden can be read, and one of which more is hidden does not show. */
const [READ, GONE] = [0.1, 0.95];
/** Where a sign is looked at, as shares of its width and height. */
const GRID = Array.from({ length: 48 }, (_, i) => [((i % 12) + 0.5) / 12, (Math.floor(i / 12) + 0.5) / 4] as const);

/** What is drawn on the level's pictures and is half hidden by the title, the clock and the buttons, or by the screen's edge. */
export function hiddenSigns(screen: Node, level: Node, { name, jobs }: Contents): string[] {
  const frame = tiedTo(screen, 'top');
  const isUnder = (at: Vec2): boolean => frame.some((box) => within(at, box));
  const faults: string[] = [];
  for (const { node, picture } of level.all(Sprite)) {
    const job = picture?.bundle === name ? jobs.get(picture.path) : undefined;
    if (!job || !node.shown || node.opacity < 100 || isTied(node)) continue;
    for (const sign of writingIn(job).filter(isSign)) {
      const places = placesOn(sign, job, node);
      const hidden = places.filter((at) => isUnder(at) || !screen.containsLocal(at)).length / places.length;
      if (hidden < READ || hidden > GONE || places.some((at) => node.cutOffAt(at))) continue;
      const how = places.some(isUnder) ? 'half under the title, the clock or a button' : 'cut off by the edge';
      faults.push(`the sign "${sign.text}" is ${how}`);
    }
  }
  return faults;
}

/** A single character is an ornament. */
const isSign = ({ text }: Writing): boolean => [...lettersOf(text)].length > 1;
const isTied = (node: Node): boolean => node.get(SafeWidget) !== null || (node.parent !== null && isTied(node.parent));

/** Places all over a sign, on the screen: its node shows the job, perhaps in another size. */
function placesOn(
  { corners: [from = [0, 0], right = from, , down = from] }: Writing,
  { full }: Job,
  node: Node,
): Vec2[] {
  const along = (axis: 0 | 1, u: number, v: number): number =>
    from[axis] + (right[axis] - from[axis]) * u + (down[axis] - from[axis]) * v;
  return GRID.map(([u, v]) =>
    node.toWorld({
      x: (0.5 - node.anchorX + along(0, u, v) / full[0]) * node.width,
      y: (0.5 - node.anchorY - along(1, u, v) / full[1]) * node.height,
    }),
  );
}

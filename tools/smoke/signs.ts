import type { Contents } from '#art/build/contents.ts';
import { type Writing, writingIn } from '#art/build/writing.ts';
import { type Node, type Rect, Sprite } from '#engine';
import { SafeWidget, tiedTo } from '#script/control/widgets/parts/SafeWidget.ts';
import { lettersOf } from '../workbench/lettering.ts';

/** A single character is an ornament. */
const isSign = ({ text }: Writing): boolean => [...lettersOf(text)].length > 1;
/** A sign of which a smaller share is hidden can be read, and one of which more is hidden does not show. */
const [READ, GONE] = [0.1, 0.95];

/** What is drawn on the level's pictures and is half hidden by the title, the clock and the buttons, or by the screen's edge. */
export function hiddenSigns(screen: Node, level: Node, { name, jobs }: Contents): string[] {
  const frame = tiedTo(screen, 'top');
  return level.all(Sprite).flatMap(({ node, picture }) => {
    const job = picture?.bundle === name ? jobs.get(picture.path) : undefined;
    if (!job || !node.shown || node.opacity < 100 || isTied(node)) return [];
    const [kx, ky] = [node.width / job.full[0], node.height / job.full[1]];
    const [mx, my] = [(0.5 - node.anchorX) * node.width, (0.5 - node.anchorY) * node.height];
    return writingIn(job)
      .filter(isSign)
      .flatMap(({ text, corners: [from = [0, 0], right = from, , down = from] }) => {
        const places = GRID.map(([u, v]) => {
          const x = from[0] + (right[0] - from[0]) * u + (down[0] - from[0]) * v;
          const y = from[1] + (right[1] - from[1]) * u + (down[1] - from[1]) * v;
          return node.toWorld({ x: mx + x * kx, y: my - y * ky });
        });
        if (places.some((at) => node.cutOffAt(at))) return [];
        const shareOf = (hides: (at: { x: number; y: number }) => boolean) =>
          places.filter(hides).length / places.length;
        const isOff = (at: { x: number; y: number }): boolean => !screen.holds(at);
        const isUnder = (at: { x: number; y: number }): boolean => frame.some((box) => holds(box, at));
        const hidden = shareOf((at) => isOff(at) || isUnder(at));
        if (hidden < READ || hidden > GONE) return [];
        return [
          `the sign "${text}" is ${shareOf(isUnder) ? 'half under the title, the clock or a button' : 'cut off by the edge'}`,
        ];
      });
  });
}

const GRID = Array.from({ length: 48 }, (_, i) => [((i % 12) + 0.5) / 12, (Math.floor(i / 12) + 0.5) / 4] as const);
const holds = ({ x, y, width, height }: Rect, at: { x: number; y: number }): boolean =>
  at.x > x && at.x < x + width && at.y > y && at.y < y + height;
const isTied = (node: Node): boolean => node.get(SafeWidget) !== null || (node.parent !== null && isTied(node.parent));

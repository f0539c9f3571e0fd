/*
 * Makes two figures draggable as one pair. Dragging either shifts both by the same step; a miss or
 * a tap sends them back to a shared home, and a drop on the spot moves that home there, drives the
 * youth aside and then reports the answer.
 */
import { call, moveTo, type Node, type Vec2 } from '#engine';
import type { DebtLevel } from '#script/view/kinds/DebtLevel/DebtLevel.ts';
import { makeFindable } from '#script/view/kinds/DebtLevel/tools.ts';

/** Where the second auntie stands, seen from the first. */
const BESIDE = { x: 200, y: -50 };

/** Two aunties who go everywhere together. Dropped at the head of the queue they stay there, and the young man gives way. */
export function jumpQueue(level: DebtLevel): void {
  const [first, second] = [level.part('大妈'), level.part('大妈2')];
  const [spot, youth] = [level.part('大妈插队'), level.part('小哥')];
  // Holds copied numbers, because dragging changes the position of first itself.
  let home: Vec2 = { x: first.x, y: first.y };
  let jumped = false;

  const layer = (z: number): void => {
    first.zIndex = second.zIndex = z;
  };
  const walkHome = (seconds: number): void => {
    const arrived = call(() => layer(0));
    first.run(moveTo(seconds, home.x, home.y));
    // Both walks last equally long, so one callback can lower both figures.
    second.run(moveTo(seconds, home.x + BESIDE.x, home.y + BESIDE.y), arrived);
  };
  const giveUp = (): void => {
    for (const prop of props) prop.pause(0.5);
    walkHome(0.25);
  };
  const follow = (dx: number, dy: number): void => {
    if (jumped) return;
    for (const auntie of [first, second]) auntie.setPosition(auntie.x + dx, auntie.y + dy);
  };
  const turnRound = (): void => {
    for (const auntie of [first, second]) auntie.scaleX *= -1;
    makeFindable(spot);
    level.OnAnswer(spot);
  };
  const jump = (): void => {
    jumped = true;
    home = { x: spot.x, y: spot.y };
    walkHome(0.2);
    youth.run(moveTo(0.2, youth.x + 400, spot.y - 50), call(turnRound));
  };
  const lead = (auntie: Node) =>
    level.prop(auntie, {
      pressed: () => layer(1),
      moved: follow,
      tap: () => {
        level.say(`点击${auntie.name}`);
        giveUp();
      },
      drop: { on: spot, when: () => !jumped, again: true, do: jump },
      missed: giveUp,
    });
  // The handlers read props only when they run, after this line has filled it.
  const props = [lead(first), lead(second)];
}

import type { Node, Vec2 } from '#engine';
import { GameUtil } from '#script/control/GameUtil.ts';
import { around } from '#script/view/base/erase/Cells.ts';

/** Is a brush, at that world point, near enough to the node to work on it? */
export const inWorkingBox = (brush: Vec2, of: Node): boolean =>
  GameUtil.pointInPolygon(brush, around(of.toWorld(), 601, 284));

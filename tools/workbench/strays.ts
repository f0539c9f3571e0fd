/** What belongs to a picture moves with it. These find touch areas that have stayed behind. */
import { game, type Node } from '#engine';
import { HitArea } from '#script/view/base/HitArea.ts';
import { PictureViewport } from '#script/view/base/PictureViewport.ts';
import { Lens } from '#script/view/kinds/FindPicture/Lens.ts';
import { FINGER, listens } from './sight.ts';

/** From now on tells the console of boxes that a viewport takes to lie around their anchor, though they don't. */
export function watchBoxes(): void {
  const { CheckInRect } = PictureViewport.prototype;
  PictureViewport.prototype.CheckInRect = function (point, node, pad) {
    if (node.anchorX !== 0.5 || node.anchorY !== 0.5)
      console.warn(`the anchor of "${node.name}" is not in its middle, so that touches beside it count`);
    return CheckInRect.call(this, point, node, pad);
  };
}

/** Hit areas that keep a touch from what lies beneath them, although nothing that holds them hears it. */
export function idleHitAreas(level: Node): string[] {
  return level.all(HitArea).flatMap(({ node }) => {
    const beneath = node.touchThrough || isHeard(node) ? undefined : beneathOf(node);
    if (!beneath || node.isIn(beneath)) return [];
    return [`"${node.name}" in "${node.parent?.name}" keeps touches from "${beneath.name}", and nobody hears them`];
  });
}
function isHeard(area: Node): boolean {
  let holder = area.parent;
  while (holder && (holder.get(HitArea) || !listens(holder))) holder = holder.parent;
  return holder !== null && !holder.get(PictureViewport);
}
/** What would take a touch on its anchor if the hit area did not. */
function beneathOf(area: Node): Node | undefined {
  area.touchThrough = true;
  const takers = game.world.touches.pick(area.toWorld(), FINGER);
  area.touchThrough = false;
  return takers.includes(area) ? takers[takers.indexOf(area) + 1] : undefined;
}

/** Finds that show under a glass which nobody has moved: a tap beside it would make them. Some glasses hide nothing. */
export function givenAway(level: Node): string[] {
  const glasses = level.all(Lens).filter(({ node, reveals }) => node.shown && reveals !== 'untouched');
  const finds = glasses.flatMap(({ hidden }) => hidden.children.filter((thing) => thing.shown && thing.find('Circle')));
  return finds.map(({ name }) => `the glass rests on "${name}"`);
}

import { Drawing, Label, type Node, type Rect, RichText, Skeleton, Sprite } from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';

/** What can be seen of a node: one without any of these only holds others. */
const LOOKS = [Sprite, Label, RichText, Drawing, Skeleton];

/** The boxes of all that is tied to the screen's upper or lower edge and shows, without what belongs to `but`. */
export function tiedTo(screen: Node, edge: 'top' | 'bottom', but?: Node): Rect[] {
  const other = edge === 'top' ? 'bottom' : 'top';
  return screen
    .all(SafeWidget)
    .filter((widget) => widget.node.shown && widget[edge] !== undefined && widget[other] === undefined)
    .flatMap(({ node }) => (but?.isIn(node) ? [] : node.subtree()))
    .filter(({ shown, opacity }) => shown && opacity === 255) // no "-5" that fades
    .filter(({ components }) => components.some((one) => LOOKS.some((look) => one instanceof look)))
    .map((part) => part.worldBox());
}

import { type Art, art, C, clip, dark, line, many, mix, path, rect } from '#art/kit/index.ts';
import { type Flat, type NodeSpec, node, pic } from '#art/prefab/index.ts';

/** How large the corner's box is, and how much of that the page is turned down; and how much the photo's frame covers. */
const [EAR, FAR, FRAMED] = [230, 205, 8];
/** Where it may lie, right or left and up or down, and how far the drawing is turned for that. */
const CORNERS = [
  [1, 1, 0],
  [-1, 1, -90],
  [1, -1, 90],
  [-1, -1, 180],
] as const;
type Corner = (typeof CORNERS)[number];

/** How large the thing under it is, and how far from the middle of the box towards the tip. */
const [SMALL, INSIDE] = [130, 35];
const PAPER = '#d8bd94';
/** The upper right corner of a page, turned down: its striped back shows, and the album beneath. */
const folded = (): string => {
  const left = EAR - FAR;
  const flap = `M${left} 0L${EAR} ${FAR}H${left + 16}Q${left} ${FAR} ${left} ${FAR - 16}Z`;
  const shadow = `M${left - 8} 0L${EAR} ${FAR + 8}H${left + 4}Q${left - 10} ${FAR + 8} ${left - 10} ${FAR - 10}Z`;
  const stripes = many(11, (i) => `M${left - 20} ${i * 30 - 40}l${FAR + 40} ${FAR + 40}`);
  return (
    path(`M${left} 0H${EAR}V${FAR}Z`, PAPER) +
    path(shadow, dark(0.25)) +
    clip(path(flap, '#000'), rect(0, 0, EAR, EAR, C.butter) + line(stripes, C.amber, 9)) +
    line(`M${left} 0L${EAR} ${FAR}`, C.white, 7)
  );
};
/** The same rolled up: it covers no more of the picture. */
const rolled = (): string => {
  const rim = (r: number) => `M${EAR - r} 0A${r} ${r} 0 0 0 ${EAR} ${r}`;
  return (
    path(`${rim(FAR)}V0Z`, PAPER) +
    line(rim(FAR - 20), dark(0.18), 10) +
    line(rim(FAR - 9), C.butter, 18) +
    path(rim(FAR - 9), 'none', { stroke: C.amber, 'stroke-width': 18, 'stroke-dasharray': '9 15' })
  );
};

function sizeOf(thing: Flat | NodeSpec): readonly [width: number, height: number] {
  const look = 'flat' in thing ? thing.flat : thing.art;
  if (!look || !('w' in look)) return ('size' in thing && thing.size) || [200, 200];
  const { width = look.w } = thing;
  return [width, (width * look.h) / look.w];
}

/**
 * The turned-down corner of an album's page, in the emptiest where no answer lies. A tap rolls it up, and there is something
 * small. For levels that open something by a tap, where the picture has nothing of that kind.
 */
export function pageCorner(
  [width, height]: readonly [number, number],
  answers: readonly NodeSpec[],
  things: readonly (Flat | NodeSpec)[],
  small: Art,
): [corner: NodeSpec, beneath: NodeSpec] {
  const placeOf = ([right, up]: Corner, size = EAR) =>
    [right * (width / 2 - FRAMED - size / 2), up * (height / 2 - FRAMED - size / 2)] as const;
  /** How far it is from the corner to the nearest of these. */
  const space = (corner: Corner, all: readonly (Flat | NodeSpec)[]): number => {
    const [x, y] = placeOf(corner);
    const gaps = all.map((thing) => {
      const [w, h] = sizeOf(thing);
      const [dx = 0, dy = 0] = thing.at ?? [];
      return Math.max(Math.abs(dx - x) - (EAR + w) / 2, Math.abs(dy - y) - (EAR + h) / 2);
    });
    return Math.min(...gaps);
  };
  /** Below 0 where it would lie over an answer: it is so much smaller there. */
  const room = (corner: Corner): number => Math.min(0, space(corner, answers));
  const [corner] = CORNERS.toSorted((a, b) => room(b) - room(a) || space(b, things) - space(a, things)) as [Corner];
  const [right, up, turn] = corner;
  const size = EAR + room(corner);
  const at = placeOf(corner, size);
  const page = (drawing: string): Art => mix(EAR, EAR, [art(EAR, EAR, drawing), EAR / 2, EAR / 2, EAR, turn]);
  const inside = (INSIDE * size) / EAR;
  const across = (SMALL * size * small.w) / EAR / Math.max(small.w, small.h);
  return [
    pic('折角', page(folded()), ...at, size, { look: 'bare' }, [
      pic('翻开', page(rolled()), 0, 0, size, { look: 'bare', hidden: true }),
    ]),
    node('折角下', { at, size: [size, size], hidden: true }, [
      pic('小东西', small, right * inside, up * inside, across, { look: 'bare' }),
    ]),
  ];
}

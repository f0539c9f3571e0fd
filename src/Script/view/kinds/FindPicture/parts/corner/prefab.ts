import { type Art, art, C, mix, path } from '#art/kit/index.ts';
import { type NodeSpec, node, pic, text } from '#art/prefab/index.ts';

/** How large the corner is, and once it is turned over; and how much of the picture the photo's frame covers. */
const [EAR, OPEN, FRAMED] = [130, 220, 8];
/** Where it may lie, right or left and up or down, and how far the drawing is turned for that. */
const CORNERS = [
  [1, 1, 0],
  [-1, 1, -90],
  [1, -1, 90],
  [-1, -1, 180],
] as const;

/** The upper right corner of a page, folded so far from its tip. The album shows beneath. */
const folded = (far: number, turn: number): Art => {
  const [left, back] = [EAR - far, far * 0.86];
  const ear = art(
    EAR,
    EAR,
    path(`M${left} 0H${EAR}V${far}Z`, '#ecd6b6') +
      path(`M${left} 0L${EAR} ${far}L${left + 14} ${far}Q${left} ${far} ${left} ${back}Z`, C.white) +
      path(`M${left} 0L${EAR} ${far}L${left + far * 0.3} ${far * 0.7}Z`, '#e3dbe6'),
  );
  return mix(EAR, EAR, [ear, EAR / 2, EAR / 2, EAR, turn]);
};

/**
 * The turned-down corner of an album's page, in one where no answer lies: a tap turns it over, and it says so. For levels
 * that open something by a tap, where the picture has nothing of that kind.
 */
export function pageCorner(
  [width, height]: readonly [number, number],
  answers: readonly NodeSpec[],
): [corner: NodeSpec, beneath: NodeSpec] {
  const placeOf = ([right, up]: readonly [number, number, number], size = EAR) =>
    [right * (width / 2 - FRAMED - size / 2), up * (height / 2 - FRAMED - size / 2)] as const;
  const isFree = (corner: (typeof CORNERS)[number]): boolean => {
    const [x, y] = placeOf(corner, OPEN);
    return !answers.some(
      ({ at = [0, 0], width: wide = 200 }) => Math.hypot(at[0] - x, at[1] - y) < OPEN / 2 + wide / 2,
    );
  };
  const corner = CORNERS.find(isFree) ?? CORNERS[0];
  const [right, up, turn] = corner;
  const [at, open] = [placeOf(corner), placeOf(corner, OPEN)];
  return [
    pic('折角', folded(44, turn), ...at, EAR, { look: 'bare' }, [
      pic('翻开', folded(120, turn), open[0] - at[0], open[1] - at[1], OPEN, { look: 'bare', hidden: true }),
    ]),
    node('折角下', { at: open, size: [OPEN, OPEN], hidden: true }, [
      text('字', '没有', right * 41, up * 44, { size: 56, font: 'text', color: C.walnut, fit: [112, 66] }),
    ]),
  ];
}

import { type Art, art, C, clip, dark, line, many, mix, path, rect } from '#art/kit/index.ts';
import { type Flat, type NodeSpec, node, pic } from '#art/prefab/index.ts';

/** How large the corner is, and once it is turned over; and how much of the picture the photo's frame covers. */
const [EAR, OPEN, FRAMED] = [190, 270, 8];
/** Where it may lie, right or left and up or down, and how far the drawing is turned for that. */
const CORNERS = [
  [1, 1, 0],
  [-1, 1, -90],
  [1, -1, 90],
  [-1, -1, 180],
] as const;

/** The upper right corner of a page, folded so far from its tip: its striped back shows, and the album beneath. */
const folded = (far: number, turn: number): Art => {
  const left = EAR - far;
  const flap = `M${left} 0L${EAR} ${far}H${left + 16}Q${left} ${far} ${left} ${far - 16}Z`;
  const ear = art(
    EAR,
    EAR,
    path(`M${left} 0H${EAR}V${far}Z`, '#d8bd94') +
      path(
        `M${left - 8} 0L${EAR} ${far + 8}H${left + 4}Q${left - 10} ${far + 8} ${left - 10} ${far - 10}Z`,
        dark(0.25),
      ) +
      clip(
        path(flap, '#000'),
        rect(0, 0, EAR, EAR, C.butter) +
          line(
            many(9, (i) => `M${left - 20} ${i * 30 - 40}l${far + 40} ${far + 40}`),
            C.amber,
            9,
          ),
      ) +
      line(`M${left} 0L${EAR} ${far}`, C.white, 7),
  );
  return mix(EAR, EAR, [ear, EAR / 2, EAR / 2, EAR, turn]);
};

/**
 * The turned-down corner of an album's page, in the emptiest where no answer lies: a tap turns it over. For levels that open
 * something by a tap, where the picture has nothing of that kind.
 */
export function pageCorner(
  [width, height]: readonly [number, number],
  answers: readonly NodeSpec[],
  things: readonly (Flat | NodeSpec)[],
): [corner: NodeSpec, beneath: NodeSpec] {
  const placeOf = ([right, up]: readonly [number, number, number], size = EAR) =>
    [right * (width / 2 - FRAMED - size / 2), up * (height / 2 - FRAMED - size / 2)] as const;
  const space = (corner: (typeof CORNERS)[number], all: readonly (Flat | NodeSpec)[]): number => {
    const [x, y] = placeOf(corner, OPEN);
    return Math.min(
      ...all.map(({ at = [0, 0], width = 200 }) => Math.hypot(at[0] - x, at[1] - y) - (OPEN + width) / 2),
    );
  };
  const free = CORNERS.filter((corner) => space(corner, answers) > 0);
  const [corner = CORNERS[0]] = free.sort((a, b) => space(b, things) - space(a, things));
  const turn = corner[2];
  const [at, open] = [placeOf(corner), placeOf(corner, OPEN)];
  return [
    pic('折角', folded(150, turn), ...at, EAR, { look: 'bare' }, [
      pic('翻开', folded(180, turn), open[0] - at[0], open[1] - at[1], OPEN, { look: 'bare', hidden: true }),
    ]),
    node('折角下', { at: open, size: [OPEN, OPEN], hidden: true }),
  ];
}

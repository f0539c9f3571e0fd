/*
 * Draws the living room and the layers of a window that goes from dusk to night and is then
 * curtained. W and H are the size of the pane, and the layers are cut to it so that the prefab can
 * stack them without scaling. The hills have one outline in dusk, skyline and night, so nothing
 * jumps when one layer fades in over another.
 */
import {
  art,
  books,
  C,
  cabinet,
  dark,
  emoji as e,
  light,
  line,
  many,
  mix,
  nightSky,
  oval,
  PHONE,
  pane,
  path,
  photo,
  picture,
  place,
  plant,
  rect,
  shelf,
  sofa,
  stand,
  television,
  word,
} from '#art/kit/index.ts';

/**
 * The pale sheet comes last and lies over the whole room, so that the characters in front stand
 * out.
 */
export const wall = mix(
  750,
  1624,
  [place('livingRoom', { ...PHONE, wall: '#cfe6f5', bare: true }), 375, 812],
  [pane(), -4, 478, 450],
  [picture(e('national-park')), 393, 442, 180],
  stand(shelf(), 763, 487, 360),
  stand(books(), 709, 467),
  stand(sofa(), 204, 1019, 704),
  stand(cabinet(), 790, 974, 434),
  stand(television(), 790, 786, 306),
  rect(-130, -70, 1010, 1764, light(0.45)),
);

// ---- The window: its pane, and what is seen in it
export const [W, H] = [270, 216] as const;
const hills = path(`M0 ${H}V150Q60 96 130 140Q200 90 ${W} 146V${H}z`, '#8a5a83');
/**
 * The hills without a sky. The prefab puts them over the sun, which can then sink behind them, and
 * they match the hills of the dusk below.
 */
export const skyline = art(W, H, hills);
export const dusk = art(
  W,
  H,
  rect(0, 0, W, H, '#ffb46b') + rect(0, 70, W, H - 70, '#ff8f6b', 0, { opacity: 0.6 }) + hills,
);
export const sun = mix(130, 130, oval(65, 65, 62, 62, C.yellow), [word('夕', { color: C.red, size: 84 }), 65, 66]);
export const night = art(
  W,
  H,
  rect(0, 0, W, H, '#3d3673') +
    nightSky(W, H, 'none') +
    path(`M0 ${H}V150Q60 96 130 140Q200 90 ${W} 146V${H}z`, '#2a2450'),
);
/**
 * One curtain covers half the pane, 135 wide. The dark folds run at 20, 56, 92 and 128, with a
 * light one 16 to the right of each; the last light one, at 144, falls outside the picture.
 */
export const cloth = art(
  W / 2,
  H,
  rect(0, 0, W / 2, H, C.rose) +
    line(
      many(4, (i) => `M${20 + i * 36} 0V${H}`),
      dark(0.14),
      10,
    ) +
    line(
      many(4, (i) => `M${36 + i * 36} 0V${H}`),
      light(0.25),
      6,
    ),
);
/**
 * The stroke is centred on its rectangle, so 24 wide at an inset of 12 it just touches the
 * picture's edge. It covers the outer 24, while the pane begins 20 in, so the frame hides 4 of the
 * pane on each side and no seam shows.
 */
export const frame = art(
  W + 40,
  H + 40,
  `<rect x="12" y="12" width="${W + 16}" height="${H + 16}" rx="14" fill="none" stroke="${C.oak}" stroke-width="24"/>`,
);

export const cover = photo(
  '#cfe6f5',
  [dusk, 150, 124, 190],
  many(5, (i) => rect(55, 50 + i * 17, 190, 12, C.paper, 3)),
  [frame, 150, 124, 216],
  stand(plant(), 250, 250, 70),
);

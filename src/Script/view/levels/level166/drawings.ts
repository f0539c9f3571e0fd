/*
 * Draws everything level 166 shows: the clerk, ten animals, the office, a banner and the cover.
 * Small pieces such as the lamp and the barred window are built once and set into larger pictures
 * by position and size.
 */
import { C, dark, doll, emoji as e, light, line, many, mix, path, photo, rect, repaint, word } from '#art/kit/index.ts';

export const clerk = doll('man', {
  hair: 'messy',
  on: ['square'],
  wear: 'shirt',
  arms: ['raise', 'down'],
  holds: { left: 'tea' },
  mood: 'speechless',
});

/** The grey that is as light as a colour's green. */
const iron = (color: string): string => `#${color.slice(3, 5).repeat(3)}`;
/**
 * The keys must match those of `captions`. The rooster's colours pass through `iron`, which
 * repeats the middle pair of digits: '#3fbf8a' becomes '#bfbfbf'.
 */
export const pictures = {
  铁公鸡: repaint(e('rooster', { '#ffffff': C.steel }), iron),
  笑面虎: e('tiger-face'),
  变色龙: e('lizard'),
  应声虫: e('bug'),
  老狐狸: e('fox'),
  老黄牛: e('ox'),
  夜猫子: e('owl'),
  替罪羊: e('goat'),
  千里马: e('horse'),
  单身狗: e('dog-face'),
};

/**
 * `x` is the middle of the lamp; its beam widens from 180 to 280.
 */
const lamp = (x: number): string =>
  line(`M${x - 60} -63V60M${x + 60} -63V60`, C.steel, 3) +
  path(`M${x - 90} 76h180l50 250H${x - 140}z`, light(0.25)) +
  rect(x - 96, 56, 192, 22, C.white, 10);
/** It is night outside, and the window has bars. */
const barred = mix(
  180,
  220,
  rect(0, 0, 180, 220, C.white, 10),
  rect(10, 10, 160, 200, C.navy, 4),
  [e('crescent-moon'), 124, 52, 54],
  many(
    4,
    (i) =>
      rect(12 + i * 40, 110 + (i % 2) * 34, 36, 100 - (i % 2) * 34, C.night) + rect(22 + i * 40, 156, 12, 12, C.yellow),
  ),
  many(4, (i) => rect(36 + i * 34, 10, 6, 200, C.silver)),
);
/**
 * Wall and floor reach 125 past both sides and 63 past top and bottom, so larger screens show no
 * bare edge.
 */
export const office = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#bfdcd6'),
  lamp(170),
  lamp(580),
  [barred, 110, 430, 180],
  rect(214, 342, 534, 350, C.oak, 14),
  rect(224, 352, 514, 330, '#e6bd85', 8),
  rect(-125, 690, 1000, 997, '#7d8aa8'),
  many(10, (i) => rect(-125, 760 + i * 90, 1000, 4, dark(0.12))),
  rect(-125, 680, 1000, 22, '#e8ecf4'),
);
export const honours = mix(
  452,
  60,
  rect(84, 0, 284, 60, C.red, 6),
  [word('本月优秀员工', { size: 40, color: C.butter }), 226, 30],
  [e('paw-prints'), 24, 32, 48, -14],
  [e('paw-prints'), 428, 32, 48, 14],
);

export const cover = photo(
  '#bfdcd6',
  [barred, 222, 100, 96],
  [clerk, 116, 176, 176],
  rect(18, 206, 264, 40, '#7d8aa8'),
  [e('laptop'), 218, 186, 84],
  [e('paw-prints'), 56, 54, 44],
);

import {
  art,
  bowl,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  fence,
  hut,
  land,
  line,
  mix,
  move,
  oval,
  PHONE,
  path,
  photo,
  rect,
  stand,
  word,
} from '#art/kit/index.ts';

// ---- A sheet on the washing line is the white flag between a rooster and a goose
const SHEET = 'M20 20Q360 50 700 20Q716 250 696 470Q600 440 520 466T350 466T180 466T24 470Q4 250 20 20z';
const whiteFlag = art(
  720,
  490,
  move(path(SHEET, dark(0.12)), 6, 12) +
    path(SHEET, C.white) +
    clip(path(SHEET, '#000'), line('M0 430H720', C.blush, 12) + line('M0 408H720', C.sky, 6)) +
    [70, 360, 650].map((x) => rect(x - 9, x === 360 ? 14 : 4, 18, 50, C.orange, 6)).join(''),
);
const [rooster, goose] = [e('rooster'), e('goose')];
/** Without the two: they have gone off together. */
export const yard = mix(
  750,
  1624,
  [land({ ...PHONE, edge: 930, sky: '#ffd9a8', ground: '#e6c27a', floor: 'earth', far: 'hills', clouds: 4 }), 375, 812],
  stand(hut(), 560, 960, 230),
  stand(fence(C.oak), 190, 960, 360),
  line('M10 360V1000M740 360V1000', C.walnut, 18),
  line('M10 390Q375 440 740 390', C.wood, 6),
  [whiteFlag, 375, 628],
  [e('dove'), 672, 348, 92],
  [e('feather'), 150, 356, 56, -30],
);
export const place = mix(
  750,
  1624,
  [yard, 375, 812],
  oval(470, 1052, 220, 14, dark(0.12)),
  stand(rooster, 340, 1058, 150, 0, true),
  stand(bowl(C.yellow), 474, 1058, 74),
  stand(goose, 610, 1058, 165),
  [e('anger-symbol'), 430, 930, 42],
  [e('anger-symbol'), 700, 916, 42],
  [e('feather'), 476, 982, 40, 40],
);
export const umpire = doll('girl', { build: 'teen' });
export const friends = mix(
  600,
  380,
  [rooster, 160, 230, 290, 0, true],
  [goose, 440, 220, 310],
  [e('red-heart'), 300, 70, 120],
);

export const cover = photo(
  '#ffd9a8',
  [whiteFlag, 150, 100, 210],
  [word('和平', { font: 'brush', size: 80, color: '#2b6cb0' }), 150, 98],
  stand(rooster, 80, 244, 84, 0, true),
  stand(goose, 220, 244, 90),
);

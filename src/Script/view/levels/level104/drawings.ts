/*
 * Draws the bedroom at night, the mosquito, the bites, the pictures for the answers and the cover.
 * Helpers such as bump and net return pieces of SVG and not finished pictures, so they can be
 * joined with other shapes inside art, mix or clip. The room is split into a back, a window and a
 * quilt, which the prefab stacks as separate layers.
 */
import {
  type Art,
  art,
  C,
  clip,
  emoji as e,
  light,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  put,
  rect,
  stand,
  word,
} from '#art/kit/index.ts';
import { snapshot } from '#script/view/kinds/QuestWalk/drawings.ts';

/**
 * The pale swelling goes first and the red centre on top; in the other order the centre would
 * vanish.
 */
const bump = (x: number, y: number): string => oval(x, y, 22, 17, '#ffb0a0') + oval(x, y, 11, 9, '#f76f6f');
/**
 * The swelling has radii 22 and 17 and so fills the 44 by 34 canvas exactly.
 */
export const bite = art(44, 34, bump(22, 17));
/**
 * Rounding up carries the mesh to within one step of the far edges. For a width of 140 and a step
 * of 12 there are 12 upright threads, from 0 to 132, and none on the edge itself.
 */
const net = (w: number, h: number, step: number, color: string): string =>
  line(
    many(Math.ceil(w / step), (i) => `M${i * step} 0v${h}`) + many(Math.ceil(h / step), (i) => `M0 ${i * step}h${w}`),
    color,
    2,
  );

// ---- Three in the morning, inside the net
const veil =
  net(1100, 1250, 26, light(0.1)) +
  path('M0 0H520Q380 520 150 900V1250H0zM1100 0H580Q720 520 950 900V1250H1100z', light(0.16));
/**
 * The window is a layer of its own over the bedroom and would hide the net painted there, so it
 * brings its own piece. The shift of -400 puts the middle of the veil, x 550, at the window's
 * middle, 150, and the clip cuts off the rest.
 */
export const nightWindow = mix(
  300,
  250,
  rect(0, 0, 300, 250, '#6a5a9c', 14) + rect(14, 14, 272, 222, '#1b2050', 8),
  [e('crescent-moon'), 225, 151, 62],
  line('M150 14V236', '#6a5a9c', 10),
  clip(rect(0, 0, 300, 250, '#000', 14), move(veil, -400, -360)),
);
/**
 * The veil comes last, so that the bedside table and the clock are seen through the net. It ends
 * at 1250, a little below the table's foot at 1220.
 */
export const bedroom = mix(
  1100,
  1900,
  rect(0, 0, 1100, 1900, '#3a2f63'),
  rect(660, 1110, 240, 110, C.walnut, 10) + rect(690, 1020, 180, 90, C.night, 16),
  [word('03:00', { font: 'digits', size: 56, color: '#ff6b6b' }), 780, 1064],
  veil,
);
/** The quilt, and the arm that has slipped out of it. */
export const quilt = art(
  1100,
  730,
  rect(0, 70, 1100, 660, '#4f86b8') +
    many(9, (i) => rect(i * 130, 70, 56, 660, light(0.08))) +
    many(5, (i) => rect(0, 150 + i * 130, 1100, 56, light(0.08))) +
    line('M0 50H720', C.skin, 96) +
    oval(750, 52, 70, 48, C.skin) +
    line('M780 24h80M790 48h86M790 70h76M770 90h60', C.skin, 22) +
    rect(0, 0, 240, 104, C.mint, 16) +
    bump(300, 52) +
    bump(560, 40) +
    bump(640, 66) +
    bump(752, 46) +
    put(word('深夜食堂 · 你是主菜', { font: 'brush', size: 56, color: C.white }), 550, 570),
);
/** Dressed for dinner. */
export const diner = mix(
  420,
  380,
  put(art(200, 80, oval(100, 40, 100, 38, '#cfe9ff')), 100, 130, 200, 30) +
    put(art(200, 80, oval(100, 40, 100, 38, '#a9d2f5')), 130, 100, 180, 56),
  line('M170 280l-30 40l10 56M220 280l30 40l-10 56M190 220L110 230L70 200M250 220l70 20l40-30', '#9a93b8', 10),
  oval(140, 278, 96, 54, '#d9485f') + line('M84 240q-14 38 0 76M124 228q-14 50 0 100', C.white, 9),
  oval(216, 232, 52, 60, '#7d76a3') + path('M176 190H266L224 276z', C.white),
  line('M206 60q-6-40-36-50M250 60q10-40 40-48', '#9a93b8', 6),
  oval(226, 122, 80, 72, '#9a93b8'),
  many(
    2,
    (i) =>
      oval(198 + i * 62, 110, 29, 33, C.white) +
      oval(206 + i * 62, 116, 13, 15, C.night) +
      path(`M${169 + i * 62} 106a29 31 0 0 1 58 0z`, C.violet) +
      line(`M${169 + i * 62} 106h58l8-10`, C.night, 5),
  ),
  oval(180, 156, 14, 9, C.pink) + path('M236 146L400 176L234 166z', C.butter),
  [e('ribbon'), 170, 58, 64, -24],
  [e('spoon'), 62, 180, 70, -50],
);
/**
 * The five drops stand at 190 to 470 in steps of 70, so their middle is 330, that of the sheet.
 * Another number of drops needs another start.
 */
export const review = mix(
  660,
  600,
  rect(0, 0, 660, 600, C.paper, 26) + path('M0 110V26Q0 0 26 0H634Q660 0 660 26V110z', C.rose),
  [word('蚊氏美食榜 · 食材鉴定', { size: 48, color: C.white }), 330, 56],
  many(5, (i) => put(e('drop-of-blood'), 190 + i * 70, 470, 60)),
  [word('皮薄馅大，还会再来', { font: 'brush', size: 46, color: C.wine }), 330, 544],
);

// ---- What she asks about
const shirt = (color: string): Art =>
  art(
    140,
    140,
    path('M48 12Q70 32 92 12L136 38L120 68L106 60V130H34V60L20 68L4 38z', color, {
      stroke: C.steel,
      'stroke-width': 3,
    }),
  );
/**
 * The keys must be spelt like the imgAnswers in the quests, which name their pictures by them. For
 * 蚊帐 the same outline is drawn twice, once as the tinted cloth and once as the clip that ends the
 * threads at its edge; the colour of the clip doesn't show.
 */
export const answers = {
  白衣服: shirt(C.white),
  黑衣服: shirt('#2a2733'),
  米缸: mix(140, 140, oval(70, 40, 50, 26, '#f1e7cf') + path('M12 42H128Q140 110 104 136H36Q0 110 12 42', C.wood), [
    word('米', { size: 54, color: C.butter }),
    70,
    90,
  ]),
  花盆积水: mix(140, 140, oval(70, 118, 68, 21, C.wood) + oval(70, 115, 60, 15, C.blue), [
    e('potted-plant'),
    70,
    62,
    120,
  ]),
  旧书堆: e('books'),
  驱蚊软件: mix(140, 140, [e('mobile-phone'), 70, 70, 140], [e('musical-notes'), 70, 66, 54]),
  一盆绿植: e('potted-plant'),
  蚊帐: art(
    140,
    140,
    rect(16, 104, 108, 26, C.rose, 8) +
      path('M70 4Q130 50 138 136H2Q10 50 70 4', 'rgba(120,190,240,0.5)') +
      clip(path('M70 4Q130 50 138 136H2Q10 50 70 4', '#000'), net(140, 140, 12, '#4f86b8')),
  ),
};
/**
 * The picture that question 5 names in its imgList: a swollen bite with a cross pressed into it.
 */
export const gift = snapshot(
  C.skin,
  oval(150, 110, 84, 66, '#ffb0a0') + oval(150, 110, 54, 44, '#f76f6f') + line('M126 110h48M150 88v44', C.wine, 6),
);

/**
 * The strip of skin begins at 212 and the mosquito is stood at 220, so she sits on the skin and
 * doesn't hover above it.
 */
export const cover = photo(
  '#3a2f63',
  [e('crescent-moon'), 250, 56, 56],
  rect(0, 212, 300, 60, C.skin),
  stand(diner, 146, 220, 210),
);

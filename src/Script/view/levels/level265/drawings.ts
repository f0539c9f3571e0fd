/*
 * Draws the pictures of level 265: the saucer's inside, the pilot, the screen, the things he asks
 * about and the answers. Smaller drawings are strings or parts that go into larger ones, where the
 * later lie over the earlier. The keys of specimens and choices are the names used in the
 * questions of data.ts, and the prefab registers the pictures under them, so a key must change
 * together with its question.
 */
import {
  art,
  C,
  clip,
  dark,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  path,
  print,
  put,
  rect,
  slipper,
  word,
} from '#art/kit/index.ts';
import { snapshot } from '#script/view/kinds/QuestWalk/drawings.ts';

// ---- In the saucer
const planet =
  oval(770, 1060, 196, 196, 'rgba(131,203,255,0.2)') +
  clip(
    oval(770, 1060, 176, 176, '#000'),
    rect(590, 880, 360, 360, C.blue) +
      path(
        'M640 950q70-60 120-10t-10 80q-20 60-80 30t-30-100M820 1020q70-40 110 20t-50 110q-60 0-50-60t-10-70',
        C.leaf,
      ) +
      line('M690 1130h70M800 950h60', light(0.8), 16) +
      path('M946 1060a176 176 0 0 1-300 125q230 10 270-225z', dark(0.25)),
  );
/**
 * The window spans x from 206 to 894, but the planet reaches 946 and its glow 966, so the clip
 * cuts both off at the frame. The stars are scattered by remainders instead of chance, which gives
 * the same sky each time: star 0 is at 250, 400, star 1 at 423, 531 and star 4 at 342, 924. Their
 * radius runs from 2 to 4.
 */
export const cockpit = mix(
  1100,
  1900,
  rect(0, 0, 1100, 1900, '#5b5f8f'),
  rect(186, 270, 728, 1100, '#8489bd', 250) + rect(206, 290, 688, 1060, '#150f33', 232),
  many(70, (i) =>
    oval(250 + ((i * 173) % 600), 400 + ((i * 131) % 760), 2 + (i % 3), 2 + (i % 3), light(0.4 + (i % 4) * 0.2)),
  ),
  [e('satellite'), 660, 870, 80],
  clip(rect(206, 290, 688, 1060, '#000', 232), planet),
  many(4, (i) =>
    put(word('？', { size: 52, color: C.yellow }), 680 + i * 56, 990 + (i % 2) * 90, undefined, i * 14 - 20),
  ),
);
/**
 * The prefab hangs this sign over the title, so it is drawn small and without a background.
 */
export const vacant = mix(180, 64, rect(0, 0, 180, 64, C.jade, 16), [
  word('空车', { size: 44, color: C.white }),
  90,
  32,
]);
/**
 * The 13 lamps follow the bend of the panel: lamp 6 is in the middle at y 33, and lamps 0 and 12
 * are about 22 lower, at 55. The radar rings start at their left end and stop one unit below it,
 * because an SVG arc that ends on its own start is not drawn. Ring 0 is 90 wide from the centre at
 * 550, and ring 3 is 360.
 */
export const dashboard = art(
  1100,
  720,
  path('M0 70Q550-50 1100 70V720H0z', '#8489bd') +
    path('M0 110Q550-10 1100 110V720H0z', '#2c2a57') +
    many(13, (i) => oval(214 + i * 56, 33 + (i - 6) ** 2 * 0.62, 11, 9, [C.yellow, C.pink, C.leaf][i % 3] as string)) +
    line(
      many(4, (i) => `M${550 - 90 * (i + 1)} 330a${90 * (i + 1)} ${60 * (i + 1)} 0 1 1 0 1`),
      'rgba(110,255,200,0.12)',
      4,
    ) +
    rect(290, 550, 520, 70, '#150f33', 16) +
    put(print('起步价：三光年', 40, '#6effc8'), 550, 585),
);
const SKIN = '#a5e36f';
/**
 * Head and feelers mirror around x 170. The three eyes are at 104, 170 and 236, the middle one 14
 * higher, and the pupils are set 6 to the right so that he glances aside.
 */
export const pilot = art(
  340,
  420,
  line('M110 100Q96 50 66 30M230 100Q244 50 274 30', SKIN, 12) +
    oval(62, 26, 20, 20, C.yellow) +
    oval(278, 26, 20, 20, C.yellow) +
    rect(80, 280, 180, 140, C.violet, 56) +
    line('M96 330Q30 340 26 280', C.violet, 36) +
    oval(26, 262, 22, 24, SKIN) +
    path('M40 170Q40 70 170 70T300 170Q300 270 170 306Q40 270 40 170', SKIN) +
    path('M66 122Q170 10 274 122z', C.navy) +
    rect(56, 110, 228, 22, C.night, 11) +
    put(e('star'), 170, 90, 34) +
    many(
      3,
      (i) =>
        oval(104 + i * 66, 186 - (i % 2) * 14, 28, 32, C.white) +
        oval(110 + i * 66, 190 - (i % 2) * 14, 14, 17, C.night),
    ) +
    path('M140 244q30 40 60 0z', C.wine) +
    line('M160 232q-30-4-44 34M180 232q30-4 44 34', C.night, 6) +
    path('M170 312l16 16-16 56-16-56z', C.yellow),
);
/**
 * The 24 faint scan lines are 20 apart, from y 36 to 496, and so stay inside the inner pane, which
 * ends at 524.
 */
export const screen = art(
  660,
  540,
  rect(0, 0, 660, 540, '#8489bd', 36) +
    rect(16, 16, 628, 508, '#0b2a26', 24) +
    many(24, (i) => rect(24, 36 + i * 20, 612, 3, 'rgba(110,255,200,0.07)')) +
    put(print('半仙系统 · 天桥底下购入', 28, '#3fae8b'), 330, 48),
);

// ---- His catalogue
export const specimens = {
  搓澡巾: art(
    130,
    170,
    rect(6, 4, 118, 160, C.rose, 22) +
      many(3, (i) => rect(6, 44 + i * 22, 118, 8, C.night)) +
      rect(2, 138, 126, 30, C.yellow, 8),
  ),
  蟑螂: e('cockroach'),
  麻将: e('mahjong-red-dragon'),
  音箱: art(
    120,
    180,
    line('M36 40V6H84V40', C.steel, 8) +
      rect(4, 30, 112, 140, C.navy, 14) +
      oval(60, 120, 38, 38, C.rose) +
      oval(60, 120, 24, 24, C.night) +
      oval(60, 58, 16, 16, C.yellow) +
      oval(26, 170, 10, 10, C.ink) +
      oval(94, 170, 10, 10, C.ink),
  ),
  烤串: art(
    150,
    180,
    many(
      3,
      (i) =>
        line(`M${25 + i * 50} 6V176`, C.oak, 6) +
        many(4, (k) => rect(7 + i * 50, 16 + k * 28, 36, 25, k === 1 ? C.butter : '#a8452c', 10)),
    ),
  ),
  手机: e('mobile-phone'),
};
/**
 * This is the picture for 被窝. That name has no entry in imgName, so the level shows it plain,
 * without frame or caption; it therefore brings its own background.
 */
export const radar = snapshot(
  '#0b2a26',
  rect(30, 140, 240, 30, '#2f8f70', 10) + rect(36, 116, 70, 28, '#3fae8b', 14),
  [e('relieved-face'), 80, 96, 66],
  path('M96 146Q100 60 180 70T266 146z', '#4fd6a6') + put(e('mobile-phone'), 126, 60, 44, 20),
  line('M26 50V26H54M246 26H274V50M274 160V184H246M54 184H26V160', C.red, 6),
);
/** What can be chosen, by the names that he has for it. */
export const choices = {
  带馅的耳朵: e('dumpling'),
  白色小行星: art(
    180,
    140,
    many(4, (i) => oval(42 + i * 32, 52 - (i % 3 ? 18 : 0), 26, 25, i % 2 ? C.white : '#f1e6dc')) +
      path('M4 58H176q-6 80-86 80T4 58', C.blue) +
      line('M30 84H150', light(0.6), 6),
  ),
  贴身宇航服: art(
    130,
    180,
    path('M20 8H110L122 160H80L65 60L50 160H8z', C.red) +
      rect(18, 0, 94, 20, C.wine, 6) +
      rect(10, 156, 38, 22, C.wine, 6) +
      rect(82, 156, 38, 22, C.wine, 6),
  ),
  家用导弹: slipper(C.blue),
  碳水: e('steaming-bowl'),
  糖水: e('bubble-tea'),
  老板的饼: e('flatbread'),
};

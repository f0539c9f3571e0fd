/*
 * Draws the night estate, the rider with his crate and receipt, and the pictures for the
 * questions. The first group is scenery, built from plain shapes with the repeated ones set out by
 * arithmetic, so they come out the same each time. The second is looked up by name: `answers`
 * holds what can be chosen and `prints` what is shown with a question, under the very words that
 * the question data uses.
 */
import {
  airConditioner,
  art,
  C,
  cart,
  dark,
  doll,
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
  signpost,
  stand,
  word,
} from '#art/kit/index.ts';
import { snapshot } from '#script/view/kinds/QuestWalk/drawings.ts';

// ---- An estate in which every block is number 3
const block = (x: number, top: number, w: number, color: string) =>
  rect(x, top, w, 1300 - top, color, 8) +
  many(Math.floor((1130 - top) / 70) * 3, (i) =>
    rect(
      x + 22 + ((i % 3) * (w - 30)) / 3,
      top + 90 + Math.floor(i / 3) * 70,
      w / 3 - 26,
      38,
      (i * 7 + x) % 5 < 2 ? '#ffd97a' : dark(0.3),
      5,
    ),
  );
/**
 * What comes later lies on top, so the three dark blocks stand behind the two lighter ones. The
 * stars are spread by remainders: number 5 is at 1315 - 1100 = 215 across and 150 + 65 = 215 down.
 * A block that begins at 520 gets 8 rows of 3 windows.
 */
export const estate = mix(
  1100,
  1900,
  rect(0, 0, 1100, 1900, '#27305e'),
  many(40, (i) => oval((i * 263) % 1100, 150 + ((i * 97) % 420), 3, 3, light(0.7))),
  block(-20, 560, 210, '#3f4a86') + block(420, 480, 230, '#3f4a86') + block(900, 600, 210, '#3f4a86'),
  block(186, 520, 220, '#56619f') + block(672, 540, 230, '#56619f'),
  rect(0, 1140, 1100, 760, '#38365c'),
  stand(signpost('3号楼', '也是3号楼', '还是3号楼'), 780, 1215, 270),
);
/**
 * The picture is 700 wide, but the moon is at its right end, with a faint ring around it.
 */
export const moon = art(700, 84, oval(610, 42, 42, 42, light(0.1)) + oval(610, 42, 30, 30, '#fff0b8'));
/** The box on his scooter. */
export const crate = art(
  1100,
  700,
  rect(150, 20, 800, 680, '#1f9c85', 40) +
    rect(140, 0, 820, 60, '#4cc4a8', 26) +
    line('M196 90V700M904 90V700', dark(0.12), 8) +
    rect(150, 520, 800, 110, '#157866') +
    put(word('半仙跑腿 · 随缘送达', { font: 'brush', size: 58, color: C.white }), 550, 565),
);
export const rider = doll('man', {
  hat: ['cap', C.orange],
  on: ['wisps'],
  wear: 'courier',
  colors: [C.orange],
  arms: ['ear', 'shrug'],
  holds: { left: 'phone' },
  mood: 'wronged',
});
/**
 * The torn edge runs from right to left in 22 teeth of 30, which make up the width of 660. They
 * reach 20 below 520, to the full height of 540.
 */
export const receipt = art(
  660,
  540,
  path(`M0 0H660V520${many(22, () => 'l-15 20-15-20')}z`, C.paper) +
    put(print('半仙跑腿 · 第250号签', 32, C.walnut), 330, 36) +
    line('M30 68H630', C.lilac, 4, { 'stroke-dasharray': '12 12' }),
);

// ---- What he asks about
const leek = art(
  40,
  200,
  path('M12 110L0 6l16 40L20 0l6 46L40 10L28 110z', C.green) + rect(12, 100, 16, 96, '#f4ffe0', 8),
);
/**
 * Eleven leeks, 20 apart, lean from -25 to 25 degrees like a fan. Those with an odd index stand 12
 * higher, so the bunch looks uneven.
 */
const leeks = mix(
  260,
  150,
  ...Array.from(
    { length: 11 },
    (_, i): Parameters<typeof put> => [leek, 30 + i * 20, 84 - (i % 2) * 12, 32, i * 5 - 25],
  ),
);
/**
 * The frame is 10 thick, which leaves an opening from 10 to 130. `inside` is painted last and in
 * the coordinates of the whole picture, so it has to keep within that by itself.
 */
const framed = (inside: string) =>
  art(140, 140, rect(0, 0, 140, 140, C.oak, 10) + rect(10, 10, 120, 120, '#27305e') + inside);

/**
 * The keys are the words in `imgAnswers`; a new answer there needs its drawing here. 没有窗 does
 * without the frame, as there is no window.
 */
export const answers = {
  空调: airConditioner(true),
  热水袋: art(
    110,
    150,
    rect(38, 0, 34, 40, C.wine, 8) +
      rect(4, 28, 102, 120, C.rose, 34) +
      line(
        many(4, (i) => `M28 ${62 + i * 18}h54`),
        light(0.45),
        6,
      ),
  ),
  一身正气: e('cold-face'),
  月亮: framed(put(e('crescent-moon'), 70, 70, 84)),
  对面的墙: framed(
    rect(10, 10, 120, 120, '#d9897a') +
      line(
        many(4, (i) => `M12 ${34 + i * 24}H128M${45 + (i % 2) * 40} ${34 + i * 24}v22`),
        light(0.6),
        4,
      ),
  ),
  没有窗: art(
    140,
    140,
    rect(0, 0, 140, 140, C.lilac, 10) +
      line('M26 26H114V114H26zM70 26V114M26 70H114', C.white, 5, { 'stroke-dasharray': '8 11' }),
  ),
};
/**
 * The keys are the words in `imgList`. Of the nine peppers, five lie in the upper row from x 80 to
 * 224, and four lie 30 lower and 16 to the right, in the gaps.
 */
export const prints = {
  一根葱: snapshot('#f6dcae', oval(150, 112, 116, 66, C.white), [leek, 150, 110, 36, 70]),
  一车葱: snapshot(C.sky, rect(0, 150, 300, 65, C.leaf), stand(cart(leeks), 150, 200, 260)),
  红锅: snapshot(
    '#7a2f2b',
    rect(14, 92, 272, 20, C.steel, 10) +
      path('M36 100q0 92 114 92t114-92z', C.silver) +
      oval(150, 100, 114, 48, C.white) +
      oval(150, 100, 104, 40, '#c4162a'),
    many(9, (i) => put(e('hot-pepper'), 80 + (i % 5) * 36 + (i > 4 ? 16 : 0), 76 + (i > 4 ? 30 : 0), 50, i * 70)),
    [e('fire'), 46, 46, 56],
    [e('fire'), 256, 44, 56],
  ),
};

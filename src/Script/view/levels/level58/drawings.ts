/*
 * Draws the gorge of level 58, its poet and pictures for phrases of the poem. The pictures cover
 * both what the poem says and what has been put in its place: censer and grill, fall and crowd,
 * rule and ticket, Milky Way and pipe. Rows of like things are computed from their index, so
 * nothing here is left to chance.
 */
import {
  art,
  C,
  centred,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  path,
  pine,
  put,
  rect,
  rocks,
  stand,
  word,
} from '#art/kit/index.ts';

// ---- A gorge
export const gorge = centred(
  1100,
  1940,
  rect(-550, -970, 1100, 970, '#d9e4fb'),
  path('M-550-300L-420-640L-300-440L-190-560L0-280V0H-550z', '#b3bfe3'),
  path('M-170-60L-120-300Q-60-350 10-300L60-60z', '#7fa5ae'),
  path('M40-40L80-300L130-380H300L350-520L550-640V0z', '#5d8790'),
  line('M120-280l-16 100M340-400l14 150M400-500l10 90M310-200l10 90', light(0.16), 12),
  stand(pine(), 356, -508, 80),
  stand(pine(), 98, -318, 52),
  rect(-550, -90, 1100, 1060, '#5fb9cf'),
  many(14, (i) =>
    line(`M${-520 + ((i * 170) % 1050)} ${i % 2 ? -50 : 712 + (i % 4) * 30}q20-12 40 0t40 0`, light(0.5), 5),
  ),
  path('M-550-130Q-200-150-90-50L-70 40Q-220 60-380 110T-560 190z', '#93a58a'),
  stand(rocks(), -380, -80, 200),
);
export const libai = doll('man', {
  hair: 'topknot',
  hat: 'scholar',
  on: ['wisps'],
  wear: 'robe',
  colors: [C.white, C.blue, C.navy],
  arms: ['hip', 'peer'],
  mood: 'speechless',
});

// ---- What the phrases look like
const haze = (color: string): string => line('M60 100q-30-24 0-46t0-44M120 96q-30-24 0-46t0-40', color, 16);
/**
 * It has the size and the smoke of the grill below, so the two differ only in what stands under
 * the smoke.
 */
export const censer = mix(
  180,
  210,
  haze('#b98be0'),
  path('M18 210L44 120Q90 150 136 120L162 210z', '#7fa5ae'),
  oval(90, 124, 48, 14, '#5d8790'),
);
export const grill = mix(
  180,
  210,
  haze('#b98be0'),
  line('M36 170l-10 36M144 170l10 36', C.night, 9),
  rect(10, 146, 160, 36, C.night, 10),
  many(4, (i) => line(`M${34 + i * 38} 160V110`, C.butter, 5) + line(`M${34 + i * 38} 142V100`, '#e2553c', 24)),
);
/**
 * The foam is drawn last, to hide the lower edge of the water.
 */
export const fall = art(
  220,
  440,
  path('M50 0H170L184 400H36z', '#bfe9ff') +
    line('M72 20V200M110 60V330M148 10V150M66 250V380M154 200V380', C.white, 10) +
    many(5, (i) => oval(34 + i * 38, 404 - (i % 2) * 14, 33, 30, C.white)),
);
/**
 * With five colours and steps of three, the five people of a row all wear different shirts, in the
 * same order in each row.
 */
const SHIRTS = [C.red, C.yellow, C.blue, C.pink, C.jade];
const tourist = (i: number): string => {
  // Five to a row, with every second row moved 30 to the right so that heads show in the gaps.
  // Number 7 is third in the second row: x is 44 + 132 + 30 = 206, y is 84 + 46 = 130.
  const [x, y] = [44 + (i % 5) * 66 + (Math.floor(i / 5) % 2) * 30, 84 + Math.floor(i / 5) * 46];
  const phone =
    line(`M${x + 20} ${y + 30}l8-70`, C.skin, 9) +
    rect(x + 14, y - 74, 28, 42, C.navy, 5) +
    rect(x + 18, y - 70, 20, 32, C.sky, 2);
  // Every third one holds up a phone, drawn first so that the arm comes from behind the body.
  return (
    (i % 3 ? '' : phone) +
    oval(x, y + 48, 36, 30, SHIRTS[(i * 3) % 5] as string) +
    oval(x, y + 6, 29, 22, C.skin) +
    oval(x, y - 2, 26, 26, i % 4 === 2 ? '#9b9b9b' : C.ink)
  );
};
/**
 * Fifteen people fill three rows. The front row is drawn last and covers the bodies behind it. The
 * size just holds them: the lowest body ends at 254 of 256.
 */
export const crowd = art(380, 256, many(15, tourist));
/**
 * Thirteen marks run from 20 to 380 in steps of 30, long and short by turns.
 */
export const rule = mix(
  110,
  400,
  rect(70, 0, 34, 400, C.yellow, 6),
  line(
    many(13, (i) => `M72 ${20 + i * 30}h${i % 2 ? 10 : 20}`),
    C.ink,
    4,
  ),
  [word('三千尺', { size: 44, font: 'brush', vertical: true, color: C.white }), 34, 200],
);
export const ticket = mix(
  200,
  130,
  rect(0, 0, 200, 130, C.red, 14),
  [word('门票', { size: 40, color: C.white }), 100, 36],
  [word('3000', { size: 58, color: C.yellow }), 100, 90],
);
/**
 * The cube keeps the stars along the bend: nearly level at first, then falling steeply to about
 * 146 at x 340, where the band ends.
 */
export const milkyWay = mix(
  400,
  190,
  line('M40 40Q260 20 340 150', '#6d5bc4', 70),
  line('M40 40Q260 20 340 150', light(0.3), 26),
  many(7, (i) => put(e('star'), 40 + i * 50, 34 + i ** 3 * 0.52 + (i % 2) * 12, 26 + (i % 3) * 8)),
);
/**
 * Both drops hang at x 50, straight under the mouth of the pipe.
 */
export const pipe = mix(
  260,
  260,
  line('M240 70H80Q50 70 50 100V120', C.steel, 44),
  rect(236, 32, 24, 76, '#6f7b91', 8),
  rect(18, 116, 64, 22, '#6f7b91', 6),
  line('M150 50V20', '#6f7b91', 12),
  line('M120 16H180', C.red, 16),
  [e('droplet'), 50, 172, 44],
  [e('droplet'), 50, 230, 34],
);

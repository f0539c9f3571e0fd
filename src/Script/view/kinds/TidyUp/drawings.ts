/** What several of the rooms hold. Build time only. */
import {
  type Art,
  art,
  bin,
  C,
  dark,
  emoji,
  faded,
  light,
  line,
  many,
  mix,
  oval,
  path,
  rect,
  word,
} from '#art/kit/index.ts';

/** A cupboard without its doors, with a shelf so far down. */
export const carcass = (color: string, w: number, h: number, shelf = 0) =>
  art(
    w,
    h,
    rect(0, 0, w, h, color, 12) +
      rect(0, 0, w, h, dark(0.2), 12) +
      rect(14, 14, w - 28, h - 28, '#4b3340', 6) +
      (shelf ? rect(14, shelf, w - 28, 14, color) : ''),
  );
/** Its two doors: shut, and swung open, which is 110 wider. */
export function doors(color: string, w: number, h: number) {
  const leaf = (x: number, knob: number) =>
    rect(x, 0, w / 2 - 2, h, color, 8) +
    rect(x + 16, 18, w / 2 - 34, h - 36, light(0.16), 6) +
    oval(knob, h / 2, 9, 17, C.amber);
  const swung = `M62 0L4 22V${h - 22}L62 ${h}zM${w + 48} 0L${w + 106} 22V${h - 22}L${w + 48} ${h}z`;
  return {
    关: {
      art: art(w, h, rect(w / 2 - 9, 3, 18, h - 6, color) + leaf(0, w / 2 - 17) + leaf(w / 2 + 2, w / 2 + 17)),
      look: 'paper',
    },
    开: { art: art(w + 110, h, path(swung, color) + path(swung, light(0.2))), width: w + 110, look: 'paper' },
  } as const;
}

/** A quilt that was thrown together once: its lower half hangs out, and a corner sticks up. */
export const halfFolded = (color: string) =>
  art(
    290,
    200,
    path('M14 70L270 84L284 166Q250 190 216 170T150 176T84 172T8 168z', color) +
      path('M14 70L270 84L284 166Q250 190 216 170T150 176T84 172T8 168z', dark(0.16)) +
      path('M22 54Q30 22 84 30L232 12Q262 0 276 20L262 108Q200 96 150 118Q90 138 30 112Q10 90 22 54', color) +
      path('M232 12Q262 0 276 20L268 66Q236 52 232 12', light(0.5)) +
      line('M40 62q50-16 92 2M150 86q40-22 84-8', dark(0.18), 8),
  );

export const brazier = mix(
  260,
  270,
  line('M70 210L50 262M190 210L210 262M130 220V262', '#5b4636', 18),
  oval(130, 150, 120, 30, '#4a3330'),
  [emoji('fire'), 78, 112, 90],
  [emoji('fire'), 184, 112, 90],
  [emoji('fire'), 130, 82, 160],
  path('M8 150Q130 196 252 150Q236 232 130 234Q24 232 8 150', '#b0803f'),
  line('M14 156Q130 200 246 156', C.amber, 10),
  many(5, (i) => oval(62 + i * 34, 206 - Math.abs(i - 2) * 5, 7, 7, '#7a552a')),
);
/** A bin, and who empties it. */
export const binOf = (who: string, color: string) =>
  mix(150, 190, [bin(color), 75, 95], rect(21, 62, 108, 104, C.paper, 6), [word(`${who}\n来倒`), 75, 114, 94]);
/** Fine drops that fly to the left. */
export const mist = (color: string) =>
  art(
    200,
    150,
    path('M198 75L20 10Q-10 75 20 140z', light(0.5)) +
      many(14, (i) =>
        oval(20 + ((i * 47) % 140), 75 + (((i * 29) % 100) - 50) * (1.1 - ((i * 47) % 140) / 170), 7, 7, color),
      ),
  );
export const stink = (color: string) =>
  art(
    260,
    220,
    many(3, (i) => line(`M${50 + i * 80} ${200 - (i % 2) * 30}q-34-36 0-76t0-80`, color, 16, { opacity: 0.8 })),
  );
export const perfume = (color: string) =>
  art(
    120,
    140,
    rect(48, 14, 28, 36, C.amber, 6) +
      line('M76 26h14', C.amber, 7) +
      oval(100, 30, 17, 14, C.rose) +
      oval(60, 92, 50, 45, color) +
      line('M28 88q4-22 24-26', light(0.7), 8) +
      path('M62 116l-19-20q-6-18 10-17l9 7 9-7q16-1 10 17z', C.white),
  );
export const hammer = art(
  150,
  240,
  rect(62, 50, 26, 186, C.oak, 12) +
    rect(60, 160, 30, 78, C.red, 12) +
    rect(8, 6, 134, 66, '#7d8496', 14) +
    rect(8, 6, 134, 20, light(0.3), 10) +
    rect(8, 6, 26, 66, dark(0.18), 12),
);
/** What falls through a window onto the floor. */
export const sunlight = (color = light(0.2)) => art(800, 400, path('M240 0H640L560 400H0z', color));

// ---- A flat in town
/** A bed without its mattress, in front of a headboard that is 660 wide and 230 high. */
export const bedstead = (wood: string, headboard: string) =>
  art(
    720,
    470,
    headboard +
      rect(30, 420, 40, 50, C.walnut, 8) +
      rect(650, 420, 40, 50, C.walnut, 8) +
      path('M60 190H660L714 370H6z', '#5a3d3a') +
      line(
        many(9, (i) => `M${88 + i * 68} 202L${46 + i * 78.5} 360`),
        '#d9a878',
        30,
      ) +
      rect(0, 364, 720, 68, wood, 14) +
      rect(0, 364, 720, 68, dark(0.12), 14),
  );
export const mattress = (sheet: string) =>
  art(
    660,
    230,
    path('M56 4H604Q622 4 626 20L658 140H2L34 20Q38 4 56 4', sheet) +
      many(14, (i) => oval(80 + (i % 7) * 84, 44 + Math.floor(i / 7) * 54, 12, 7, light(0.5))) +
      rect(0, 130, 660, 96, '#fffaf0', 26) +
      line('M20 146H640M20 210H640', sheet, 6),
  );
/** They point the way in which something slides. */
export const arrows = art(
  100,
  42,
  line(
    many(3, (i) => `M${4 + i * 36} 5l20 16-20 16`),
    C.orange,
    9,
  ),
);
/** Where a thing would fit: its shadow, inside this outline of it. */
export const gapFor = (thing: Art, outline: string): Art =>
  art(
    thing.w,
    thing.h,
    faded(thing, 0.4).svg +
      path(outline, dark(0.2), { stroke: C.white, 'stroke-width': 7, 'stroke-dasharray': '15 11' }),
  );
/** A wide window on the town, its left half open. */
export const townWindow = (sky: string, houses: string) =>
  art(
    600,
    460,
    rect(0, 0, 600, 440, C.white, 12) +
      rect(18, 18, 564, 404, sky) +
      oval(110, 100, 36, 36, '#fff3c4') +
      many(
        7,
        (i) =>
          rect(18 + i * 80.6, 200 + ((i * 53) % 110), 76, 222 - ((i * 53) % 110), houses) +
          many(4, (k) =>
            rect(32 + i * 80.6 + (k % 2) * 30, 220 + ((i * 53) % 110) + Math.floor(k / 2) * 40, 18, 22, '#ffe9a8'),
          ),
      ) +
      rect(292, 18, 16, 404, C.white) +
      rect(0, 424, 600, 36, '#e4dcd2', 8) +
      rect(308, 18, 274, 404, light(0.3)) +
      line('M340 130l80-80M340 190L470 60', light(0.6), 9) +
      path('M12 14L74 50V392L12 428z', light(0.55), { stroke: C.white, 'stroke-width': 12 }),
  );
export const outdoorUnit = art(
  240,
  190,
  line('M40 160v26M200 160v26', C.steel, 12) +
    rect(0, 0, 240, 166, '#eef2f9', 14) +
    oval(84, 83, 66, 66, '#6d7488') +
    many(3, (i) => oval(84, 52, 18, 30, C.silver, { transform: `rotate(${i * 120} 84 83)` })) +
    oval(84, 83, 12, 12, C.white) +
    line(
      many(5, (i) => `M172 ${40 + i * 22}h48`),
      C.lilac,
      7,
    ),
);
/** A hole in the wall, and the cracked plaster that hides it. */
const RAGGED = 'M30 20L110 4L190 24L236 90L226 190L240 270L170 312L80 304L12 260L22 170L4 90z';
export const wallHole = art(
  244,
  316,
  path(RAGGED, '#b9694f') + path(RAGGED, '#3b2a45', { transform: 'translate(17 22) scale(0.86)' }),
);
export const crackedWall = (wall: string) =>
  art(
    244,
    316,
    path(RAGGED, wall, { stroke: wall, 'stroke-width': 6 }) +
      path(RAGGED, dark(0.06)) +
      line(
        'M120 160L96 110L112 60L92 24M120 160L170 130L214 142M120 160L142 214L126 280M120 160L66 190L30 176M142 214L196 246M96 110L48 92',
        '#5b4a63',
        7,
      ),
  );
export const floorHole = art(
  300,
  150,
  path('M26 0H274L300 150H0z', '#3b2a45') + path('M26 0H274L279 30H21z', '#5a3d3a'),
);

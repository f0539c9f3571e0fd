/** What lies over a picture: steam, cracks, stains, rays, weather, blows. */
import { burst } from './screens.ts';
import { type Art, art, C, clip, dark, dice, light, line, many, oval, path, put, rect } from './svg.ts';
import { word } from './words.ts';

/**
 * The three strands share one path. In each, q bends the lower half to the left and t mirrors that
 * bend for the upper half, which gives the S shape. The first strand climbs from y 150 to 26 in
 * two steps of 62.
 */
export const steam = (color = light(0.85)): Art =>
  art(140, 160, line('M34 150q-24-32 0-62t0-62M74 130q-24-32 0-62t0-62M112 150q-24-32 0-62t0-62', color, 11));
/**
 * Puffs are stacked from the bottom up: i = 0 sits at y 200 with radii 56 and 46, i = 8 at y 40
 * with 32 and 22. The dice move them sideways only. Later ovals paint over earlier ones, so the
 * pale highlight has to come last.
 */
export const smoke = (color = '#c9c3d6', seed = 1): Art => {
  const roll = dice(seed);
  return art(
    260,
    240,
    many(9, (i) => oval(60 + roll() * 140, 200 - i * 20, 56 - i * 3, 46 - i * 3, color, { opacity: 0.9 })) +
      oval(110, 150, 40, 26, light(0.35)),
  );
};
export const cracks = (color = '#3b2a45', size = 260): Art =>
  art(
    size,
    size,
    `<g transform="scale(${size / 260})">${line('M130 130L96 84L104 40L78 4M130 130L180 96L196 40L240 20M130 130L190 150L220 200L256 210M130 130L120 190L140 230L128 258M130 130L70 150L40 200L6 214M96 84L40 70L6 84M190 150L220 130L252 136M120 190L90 216', color, 5)}${oval(130, 130, 9, 9, color)}</g>`,
  );
/**
 * Nine blobs go round the middle oval in steps of 0.7 radians. The last stands at 5.6, short of a
 * full turn of 6.28, so it does not land on the first. Opacity belongs to the group: put on the
 * single ovals, it would show darker patches wherever they overlap.
 */
export const stain = (color = '#8a5a3c', seed = 1): Art => {
  const roll = dice(seed);
  return art(
    200,
    150,
    `<g opacity="0.8">${oval(100, 74, 66, 44, color)}${many(9, (i) => oval(100 + Math.cos(i * 0.7) * (56 + roll() * 26), 74 + Math.sin(i * 0.7) * (36 + roll() * 22), 12 + roll() * 16, 9 + roll() * 12, color))}${oval(80, 60, 22, 11, light(0.3))}</g>`,
  );
};
/**
 * The drips start at y 20, inside the bar that is 40 high, so their upper ends are hidden in it.
 */
export const blood = (seed = 1): Art => {
  const roll = dice(seed);
  // Even drips can run much longer than odd ones, which keeps the edge ragged. With a roll of 0.5,
  // i = 0 ends at 50 + 95 = 145 and i = 1 at 50 + 30 = 80.
  const drip = (i: number) => `M${22 + i * 25} 20V${Math.round(50 + roll() * (i % 2 ? 60 : 190))}`;
  return art(
    220,
    260,
    rect(0, 0, 220, 40, '#c4162a', 18) + line(many(8, drip), '#c4162a', 20) + line('M24 10H120', light(0.25), 7),
  );
};
export const handprint = (color = '#c4162a'): Art =>
  art(
    160,
    200,
    path('M40 110Q40 90 80 90T124 116Q130 180 84 190T40 110', color) +
      line('M52 104L34 52M72 92L66 26M94 92L100 28M114 104L130 56M122 130L150 106', color, 19),
  );
/**
 * A print is drawn upright with its heel below the sole. The turn by 90 degrees brings the heel to
 * the left, so the steps lead to the right. They alternate between y 34 and 84, and the picture
 * grows by 90 for each step.
 */
export const footprints = (count = 4, color = dark(0.4)): Art =>
  art(
    count * 90,
    120,
    many(
      count,
      (i) =>
        `<g transform="translate(${40 + i * 90} ${i % 2 ? 84 : 34}) rotate(90)">${oval(0, 0, 14, 22, color)}${oval(0, 32, 11, 9, color)}</g>`,
    ),
  );
export const splash = (color = '#83cbff'): Art =>
  art(
    260,
    160,
    path('M20 150Q40 80 30 40Q70 70 86 100Q90 40 128 6Q150 50 156 98Q190 60 232 44Q214 90 240 150z', color) +
      oval(20, 20, 9, 13, color) +
      oval(196, 20, 8, 12, color) +
      oval(244, 74, 7, 9, color) +
      path('M60 150Q80 110 128 90Q170 110 196 150z', light(0.55)),
  );
export const puddle = (color = '#83cbff'): Art =>
  art(320, 90, oval(160, 46, 156, 40, color) + oval(110, 32, 60, 12, light(0.55)));
/**
 * The brown shape is painted first and the smaller one over it, so what stays visible of the brown
 * is the broken rim.
 */
export const hole = (inside: string = C.night): Art =>
  art(
    240,
    220,
    path('M30 60L70 20L120 34L170 8L214 60L204 110L234 160L170 206L110 190L50 212L8 150L36 110z', '#8a6a55') +
      path('M48 70L80 40L122 52L166 30L196 70L186 112L208 154L164 184L110 170L60 188L32 148L56 112z', inside),
  );
/** Sunbeams behind something grand; lay it below. */
export const rays = (color = '#ffe9a8', w = 750, h = 750, count = 12): Art =>
  art(
    w,
    h,
    clip(
      rect(0, 0, w, h, '#000'),
      many(
        count,
        (i) =>
          `<g transform="rotate(${(i * 360) / count} ${w / 2} ${h / 2})">${path(`M${w / 2} ${h / 2}L${w / 2 - (w * 1.1) / count} -${h * 0.25}H${w / 2 + (w * 1.1) / count}z`, color)}</g>`,
      ),
    ),
  );
/** Lines that run to the middle: a fright, a sudden thought. */
export const focus = (color = '#2a1f33', w = 750, h = 1334, seed = 1): Art => {
  const roll = dice(seed);
  return art(
    w,
    h,
    clip(
      rect(0, 0, w, h, '#000'),
      path(
        many(64, (i) => {
          // Each wedge keeps to its own sixty-fourth of the circle and is shifted by a part of it,
          // which makes the spacing uneven without changing the order. For i = 16 and a roll of
          // 0.5, 16.3 / 64 of a turn is about 1.6 radians.
          const a = ((i + roll() * 0.6) / 64) * Math.PI * 2;
          // How far from the middle the tip stops. The base of 0.5 keeps the centre free for
          // whatever the lines point at.
          const r = 0.5 + roll() * 0.36;
          // Turns an angle and a distance into a point on an ellipse with the picture's
          // proportions. With w = 750, k = 0.5 lies 232.5 to the side of the middle.
          const at = (angle: number, k: number) =>
            `${(w / 2 + Math.cos(angle) * k * w * 0.62).toFixed(0)} ${(h / 2 + Math.sin(angle) * k * h * 0.62).toFixed(0)}`;
          // The tip is at r and the two base corners at 1.8, or 1.116 times the width and height
          // from the middle. That is beyond the corners of the picture, so the clip hides the
          // bases.
          return `M${at(a, r)}L${at(a - 0.022, 1.8)}L${at(a + 0.022, 1.8)}z`;
        }),
        color,
      ),
    ),
  );
};
/**
 * The streaks go into one path as relative moves, 12 to the left and 46 down. A start near the
 * left or lower edge therefore runs out of the picture.
 */
export const rain = (w = 750, h = 1334, seed = 1): Art => {
  const roll = dice(seed);
  return art(
    w,
    h,
    line(
      many(90, () => `M${Math.round(roll() * w)} ${Math.round(roll() * h)}l-12 46`),
      'rgba(190,225,255,0.7)',
      4,
    ),
  );
};
/**
 * The two radii are rolled separately, so flakes come out slightly oval. Every flake takes four
 * rolls, in the order x, y, width, height; another order would give a different picture for the
 * same seed.
 */
export const snow = (w = 750, h = 1334, seed = 1): Art => {
  const roll = dice(seed);
  return art(
    w,
    h,
    many(80, () => oval(Math.round(roll() * w), Math.round(roll() * h), 5 + roll() * 6, 5 + roll() * 6, light(0.9))),
  );
};
/**
 * Centres are w / 7 apart while the ovals reach 0.24 w to each side, so neighbours overlap. The
 * opacity is set per oval, which makes the mist thicker where they meet. Heights cycle through
 * 0.35, 0.53 and 0.71 of h.
 */
export const mist = (w = 750, h = 400, color = '#ffffff'): Art =>
  art(
    w,
    h,
    many(7, (i) =>
      oval(((i + 0.5) * w) / 7, h * (0.35 + (i % 3) * 0.18), w * 0.24, h * 0.16, color, { opacity: 0.22 }),
    ),
  );
export const lightning = (color: string = C.yellow): Art =>
  art(
    160,
    340,
    path('M100 4L20 180H78L44 336L150 130H92L134 4z', color, {
      stroke: color,
      'stroke-width': 8,
      'stroke-linejoin': 'round',
    }) + path('M96 20L50 160H90z', light(0.5)),
  );
/** A word that makes a noise: sfx('啪！'). */
export const sfx = (text: string, color: string = C.yellow, edge: string = C.red): Art => {
  // The letters are made first because the picture takes its width from them. Letters 200 wide
  // give a picture of 240 with their centre at 120, which leaves 20 on both sides for the edge and
  // the tilt.
  const letters = word(text, { size: 120, color, weight: 2, edge: [edge, 7] });
  return art(letters.w + 40, 170, put(letters, letters.w / 2 + 20, 85, letters.w, -7));
};
/** Something blows up. */
export const boom = (): Art =>
  art(
    600,
    520,
    put(burst(600, 520, C.red), 300, 260) +
      put(burst(470, 400, C.yellow, 13), 300, 260) +
      put(sfx('轰！', C.red, C.white), 320, 260),
  );
export const arrow = (color: string = C.red): Art =>
  art(220, 120, path('M6 84Q60 20 140 34L136 6L214 56L148 112L146 80Q80 66 6 84', color));
/** The finger that shows a newcomer where to tap. */
export const finger = (): Art =>
  art(
    160,
    190,
    path(
      'M52 100V30q0-18 17-18t17 18v52l40 8q22 4 20 28l-6 38q-4 26-32 26H82q-18 0-28-16L16 116q-8-14 4-22t22 4z',
      C.skin,
      { stroke: C.white, 'stroke-width': 9, 'stroke-linejoin': 'round' },
    ) + line('M86 84v24M108 90v20M128 96v16', C.shade, 6),
  );

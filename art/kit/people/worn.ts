/** Hats, glasses, beards and whatever else a head wears, in the head's own space. */
import { named } from '#art/named.ts';
import { C, dark, light, line, many, oval, path, rect } from '../svg.ts';

/**
 * Heights follow SVG, where y grows downward, so a brim of -40 sits higher than one of -30. Hats
 * that leave the hair standing, such as the crown or the halo, give no brim at all.
 */
interface Hat {
  /**
   * Ready SVG markup, joined in painting order: what comes later in the string covers what came
   * before.
   */
  front: string;
  /** Behind the head and the body. */
  back?: string;
  /** It presses the hair down: whatever stands higher than this is cut off. */
  brim?: number;
}
/**
 * Calls the drawing for the left side (-1) and then the right (1), so a drawing mirrors itself by
 * multiplying its x values with the side. Sizes must stay out of that: a negative width would not
 * draw.
 */
const pair = (draw: (side: number) => string) => draw(-1) + draw(1);
/**
 * The lower corners lie at x -72 and 72 on the brim height. The lower edge bends up between them
 * by half of the 22, so a brim of -36 gives -47 in the middle. In the path text the minus sign of
 * the next number also serves as the separator, so -40 and -72 must stay negative there.
 */
const dome = (color: string, brim = -36, top = -108) =>
  path(`M-72 ${brim}C-76 ${top + 14}-40 ${top} 0 ${top}S76 ${top + 14} 72 ${brim}Q0 ${brim - 22}-72 ${brim}z`, color);
/**
 * An open curve and not a filled shape: the height belongs to its two ends, and the middle lies
 * 11.5 higher, so -36 rises to -47.5.
 */
const band = (color: string, y = -36, width = 15) => line(`M-68 ${y}Q0 ${y - 23} 68 ${y}`, color, width);
/**
 * Ten points, 36 degrees apart: the tip at the top is the starting point, and the nine others
 * alternate between 0.45 of the radius (even i) and the full radius (odd i). With r 15 at (0, -84)
 * the tip is at -99 and the next point, on the inner radius of 6.75, is at (4.0, -89.5).
 */
const star = (x: number, y: number, r: number, color: string) =>
  path(
    `M${x} ${y - r}${many(9, (i) => {
      const [a, k] = [((i + 1) * Math.PI) / 5, i % 2 ? r : r * 0.45];
      return `L${(x + Math.sin(a) * k).toFixed(1)} ${(y - Math.cos(a) * k).toFixed(1)}`;
    })}z`,
    color,
  );
/**
 * Beads hang downward from y, nine units apart: four from -84 end at -57.
 */
const beads = (x: number, y: number, count: number, color: string) =>
  many(count, (i) => oval(x, y + i * 9, 3.6, 4, color));

// biome-ignore format: a table of drawings
const HATS = {
  // The peak is drawn twice with the same outline, first in the hat's colour and then in a dark
  // tint, so it comes out as a deeper shade of whatever colour is asked for. Both outlines must
  // change together.
  cap: (c = C.red) => ({ brim: -40, front: dome(c, -40, -104) + path('M-66-44Q0-66 66-44Q92-34 84-22Q0-52-78-24Q-80-36-66-44', c)
    + path('M-66-44Q0-66 66-44Q92-34 84-22Q0-52-78-24Q-80-36-66-44', dark(0.2)) + oval(0, -104, 8, 5, dark(0.2))
    + oval(0, -78, 15, 12, light(0.8)) }),
  // The bobble comes first so that the dome covers its lower part. The six ribs start at -50 on
  // the outside and, by the sine, up to about 8.6 higher near the middle, which follows the curve
  // of the rim.
  beanie: (c = C.violet) => ({ brim: -36, front: oval(0, -116, 19, 18, C.white) + dome(c, -34, -106)
    + line('M-71-40Q0-64 71-40', light(0.4), 24) + many(6, (i) => line(`M${-50 + i * 20} ${-50 - Math.sin((i / 5) * 3.14) * 9}v14`,
    dark(0.15), 4)) }),
  straw: (c = C.yellow) => ({ brim: -40, front: oval(0, -42, 108, 24, c) + oval(0, -46, 84, 17, dark(0.12))
    + path('M-56-44C-56-104-30-112 0-112S56-104 56-44Q0-28-56-44', c) + line('M-55-54Q0-38 55-54', C.red, 11)
    + line('M-40-80q40 12 80 0M-34-94q34 9 68 0', dark(0.12), 4) }),
  chef: () => ({ brim: -50, front: pair((s) => oval(s * 42, -112, 38, 30, C.white)) + oval(0, -126, 42, 32, C.white)
    + path('M-56-104h112l-6 58Q0-62-50-46z', C.white) + line('M-50-50Q0-66 50-50', C.silver, 7)
    + line('M-26-76v-22M0-80v-24M26-76v-22', C.silver, 4) }),
  nurse: () => ({ brim: -66, front: path('M-50-72L-40-112H40L50-72Q0-92-50-72', C.white) + rect(-5, -108, 10, 24, C.red, 2)
    + rect(-12, -101, 24, 10, C.red, 2) }),
  police: () => ({ brim: -46, front: path('M-82-88Q0-134 82-88Q78-66 62-58H-62Q-78-66-82-88', '#2b4a8c')
    + rect(-64, -66, 128, 20, C.night, 6) + path('M-62-48Q0-60 62-48Q40-26 0-26T-62-48', C.night) + star(0, -84, 15, C.yellow) }),
  helmet: (c = C.yellow) => ({ brim: -34, front: dome(c, -34, -114) + path('M-13-112h26l5 62q-18-5-36 0z', light(0.4))
    + line('M-80-33Q0-58 80-33', c, 15) + line('M-80-28Q0-52 80-28', dark(0.16), 5) }),
  // The outline runs over the top on the outside and returns along the inside, which leaves the
  // face open. The ears come first, so the helmet hides their roots.
  rider: (c = C.yellow) => ({ brim: -30, front: pair((s) => path(`M${s * 20}-104L${s * 46}-142L${s * 62}-84z`, c)
    + path(`M${s * 34}-104L${s * 46}-128L${s * 54}-92z`, dark(0.2)))
    + path('M-78 4C-88-78-50-114 0-114S88-78 78 4Q66 10 60 0Q62-30 50-40Q0-58-50-40Q-62-30-60 0Q-66 10-78 4', c)
    + line('M-46-52Q0-70 46-52', C.navy, 10) }),
  scholar: (c = C.navy) => ({ brim: -42, front: path('M-54-44C-64-118-30-136 0-136S64-118 54-44Q0-62-54-44', c)
    + path('M-22-134Q0-122 22-134V-60Q0-66-22-60z', light(0.13)) + line('M-60-42Q0-62 60-42', C.blue, 15)
    + rect(-9, -62, 18, 21, C.yellow, 5) }),
  // Relative steps are mirrored too, hence factors such as -6 and -68. On the right the wing goes
  // from x 58 to 132, 126 and back to 58. The wings are drawn before the dome, which reaches out
  // to 72 and covers where they begin.
  official: () => ({ brim: -42, front: pair((s) => path(`M${s * 58}-62q${s * 30}-22 ${s * 74}-14q${s * 8} 18 ${s * -6} 22q${s * -40} 4 ${s * -68}-2z`,
    C.night)) + dome(C.night, -40, -102) + path('M-40-80C-40-140 40-140 40-80z', C.night) + line('M-64-42Q0-64 64-42', '#4c3a5e', 10)
    + oval(0, -76, 10, 11, C.jade) }),
  // Seven strings stand 22 apart from x -66 to 66, under the board; the even ones, the outermost
  // included, are red and the odd ones jade.
  emperor: () => ({ brim: -44, front: dome(C.night, -42, -96) + line('M-66-42Q0-64 66-42', C.yellow, 11)
    + path('M-92-112H92L82-92H-82z', C.night) + line('M-92-112H92', C.yellow, 7)
    + many(7, (i) => beads(-66 + i * 22, -84, 4, i % 2 ? C.jade : C.red)) }),
  // The side strings run from -34 to 20 in seven beads, so the red drop at 32 hangs just below the
  // last one. Adding beads means moving the drop.
  phoenix: () => ({ brim: -46, front: path('M-72-38C-86-96-50-134 0-134S86-96 72-38Q40-58 0-58T-72-38', C.red)
    + many(7, (i) => oval(-54 + i * 18, -58 - Math.sin((i / 6) * 3.14) * 16, 8, 8, C.yellow))
    + many(3, (i) => oval(-26 + i * 26, -102 - (i % 2) * 6, 9, 9, C.yellow)) + oval(0, -136, 14, 14, C.yellow) + oval(0, -108, 4, 4, C.red)
    + pair((s) => beads(s * 74, -34, 7, C.yellow) + oval(s * 74, 32, 6, 9, C.red)) }),
  // The two squares are 40 and 26 wide but share the centre (0, -8), and both turn about that
  // point, so the red one leaves an even yellow border.
  veil: () => ({ front: path('M-84 62C-98-60-60-116 0-116S98-60 84 62Q70 84 56 68T28 76T0 70T-28 76T-56 68T-84 62', C.red)
    + line('M-82 50Q-66 66-54 52T-27 60T0 54T27 60T54 52T82 50', C.yellow, 6)
    + path('M-20-28h40v40h-40z', C.yellow, { transform: 'rotate(45 0 -8)' })
    + path('M-13-21h26v26h-26z', C.red, { transform: 'rotate(45 0 -8)' }) }),
  mandarin: () => ({ brim: -38, front: dome(C.night, -34, -100) + path('M-86-30C-70-62 70-62 86-30L78-46C50-78-50-78-78-46z', '#3a4f9e')
    + line('M-84-32Q0-66 84-32', '#3a4f9e', 17) + dome(C.red, -60, -108) + oval(0, -112, 11, 11, C.yellow) }),
  // One upright leaf is drawn five times, turned by -52, -26, 0, 26 and 52 degrees about the
  // head's origin. Its red jewel gets the same turn and so stays on its leaf.
  monk: () => ({ front: many(5, (i) => path('M-15-50L-22-96Q0-118 22-96L15-50z', i % 2 ? C.yellow : C.amber,
    { transform: `rotate(${-52 + i * 26})` }) + oval(0, -86, 6, 7, C.red, { transform: `rotate(${-52 + i * 26})` }))
    + line('M-64-34Q0-66 64-34', C.red, 10), brim: -46 }),
  // The dark half starts at the top of the circle, -99, goes round the right side to -69 and comes
  // back in two half circles of 7.5, which make the S-shaped border. Moving the circle means
  // moving this path as well.
  taoist: () => ({ brim: -46, front: path('M-54-44L-44-112H44L54-44Q0-62-54-44', C.yellow) + line('M-55-44Q0-62 55-44', C.night, 11)
    + `<circle cx="0" cy="-84" r="15" fill="${C.white}"/>` + path('M0-99a15 15 0 0 1 0 30a7.500 7.500 0 0 1 0-15a7.500 7.500 0 0 0 0-15',
    C.night) }),
  jiangshi: () => ({ brim: -38, front: path('M-90-30Q0-84 90-30L78-52Q0-94-78-52z', C.night) + dome('#33386e', -50, -112)
    + line('M-84-34Q0-76 84-34', C.night, 16) + oval(0, -112, 11, 11, C.red) + talisman(0, -52) }),
  // The outline has the crown's own colour and round joins: it only softens the points and
  // thickens the shape. The jewel list needs as many colours as there are jewels.
  crown: (c = C.yellow) => ({ front: path('M-50-66L-62-118L-28-92L0-128L28-92L62-118L50-66Q0-86-50-66', c,
    { stroke: c, 'stroke-width': 7, 'stroke-linejoin': 'round' })
    + many(3, (i) => oval(-28 + i * 28, -82 - (i % 2) * 4, 7, 8, [C.red, C.blue, C.red][i]!)) }),
  top: (c = C.night) => ({ brim: -50, front: path('M-46-58L-52-138Q0-150 52-138L46-58z', c)
    + path('M-47-74l-1-16Q0-78 48-90l-1 16Q0-60-47-74', C.red) + oval(0, -54, 84, 17, c) + line('M-34-130l4 44', light(0.2), 7) }),
  graduate: () => ({ brim: -44, front: dome(C.night, -42, -92) + path('M0-132L96-98L0-64L-96-98z', C.night)
    + path('M0-122L68-98L0-74L-68-98z', light(0.12)) + line('M0-98L74-88V-52', C.yellow, 5) + path('M68-56h12l4 22H64z', C.yellow) }),
  party: (c = C.blue) => ({ front: path('M-36-74L0-150L36-74Q0-92-36-74', c) + line('M-26-92l30 10M-16-112l28 10M-8-130l14 5', C.yellow, 7)
    + oval(0, -150, 12, 12, C.rose) }),
  santa: () => ({ brim: -44, front: path('M-64-46C-62-112-10-132 36-118Q84-102 82-50Q66-84 46-84L56-46z', C.red)
    + line('M-64-42Q0-64 64-42', C.white, 26) + oval(82, -46, 15, 15, C.white) }),
  wizard: (c = C.violet) => ({ brim: -50, front: path('M-48-58C-38-110-30-148 30-164Q18-140 30-126Q44-90 48-58z', c)
    + oval(0, -54, 92, 19, c) + line('M-48-66Q0-50 48-66', C.yellow, 9) + star(-4, -102, 13, C.yellow) }),
  horns: (c = C.red) => ({ front: pair((s) => path(`M${s * 26}-72C${s * 34}-104 ${s * 62}-98 ${s * 54}-132C${s * 92}-104 ${s * 76}-62 ${s * 50}-54z`,
    c)) }),
  cat: (c = C.night) => ({ front: pair((s) => path(`M${s * 18}-84L${s * 50}-128L${s * 66}-58z`, c,
    { stroke: c, 'stroke-width': 6, 'stroke-linejoin': 'round' }) + path(`M${s * 34}-86L${s * 50}-112L${s * 58}-72z`, C.pink)) }),
  // Every ear part turns about its own centre, by 10 degrees times the side, so the ears lean
  // apart as mirror images.
  rabbit: (c = C.white) => ({ front: pair((s) => oval(s * 30, -126, 17, 44, c, { transform: `rotate(${s * 10} ${s * 30} -126)` })
    + oval(s * 30, -122, 8, 30, C.pink, { transform: `rotate(${s * 10} ${s * 30} -122)` })) }),
  halo: () => ({ front: `<ellipse cx="0" cy="-122" rx="48" ry="13" fill="none" stroke="${C.yellow}" stroke-width="10"/>` }),
  bow: (c = C.rose) => ({ front: path('M0-88l-38-20v40zM0-88l38-20v40z', c, { stroke: c, 'stroke-width': 8, 'stroke-linejoin': 'round' })
    + oval(0, -88, 11, 11, dark(0.25)) }),
  // A step of 1.257 is a fifth of a full turn in radians, so five petals close the ring, 14 units
  // from the centre.
  flower: (c = C.rose) => ({ front: many(5, (i) => oval(44 + Math.cos(i * 1.257) * 14, -64 + Math.sin(i * 1.257) * 14, 12, 12, c))
    + oval(44, -64, 9, 9, C.yellow) }),
  headband: (c = C.red) => ({ front: band(c, -34, 14) + path('M62-42l30-12-4 16 12 12-34-4z', c) }),
  bandage: () => ({ front: band(C.white, -34, 26) + line('M-66-46Q0-62 62-26M-66-30Q0-52 66-44', C.silver, 3)
    + oval(26, -50, 11, 8, C.red, { opacity: 0.8 }) }),
  scarf: (c = C.rose) => ({ brim: -34, front: path('M-78 40C-98-70-50-112 0-112S98-70 78 40Q60 78 26 76L40 58C66 40 66-30 40-50Q0-64-40-50C-66-30-66 40-40 58L-26 76Q-60 78-78 40',
    c) + path('M-14 70h28l16 34-22-8-8 10-8-10-22 8z', c) + oval(0, 76, 15, 11, dark(0.16))
    + many(6, (i) => oval(-58 + i * 23, -74 - Math.sin((i / 5) * 3.14) * 16, 5, 5, light(0.7))) }),
  // The two middle curlers sit 9 higher: i % 3 is zero for 0 and 3 only. The same offset is
  // repeated for the lines on them, at -92 or -101, and must stay equal to the one in the
  // rectangle.
  curlers: () => ({ front: many(4, (i) => rect(-54 + i * 28, -104 - (i % 3 ? 9 : 0), 24, 32, [C.pink, C.sky, C.yellow, C.mint][i]!, 10)
    + line(`M${-50 + i * 28} ${-92 - (i % 3 ? 9 : 0)}h16M${-50 + i * 28} ${-82 - (i % 3 ? 9 : 0)}h16`, dark(0.15), 3)) }),
  // The dots look scattered, but come from plain remainders and not from dice, so the cap is the
  // same each time. Their x values run -42, -5, 32, -19, 18, -33, 4.
  shower: (c = C.sky) => ({ brim: -34, front: dome(c, -34, -120)
    + many(9, (i) => oval(-64 + i * 16, -38 - Math.sin((i / 8) * 3.14) * 12, 10, 8, c))
    + many(7, (i) => oval(-42 + (i * 37) % 88, -70 - (i * 13) % 32, 5, 5, C.white)) }),
  headphones: (c = C.red) => ({ front: line('M-72 4C-82-112 82-112 72 4', c, 11)
    + pair((s) => rect(s * 72 - 14, -12, 28, 42, C.night, 12)) }),
  bucket: (c = C.leaf) => ({ brim: -44, front: path('M-56-46L-44-108Q0-120 44-108L56-46z', c)
    + path('M-56-54Q0-68 56-54Q92-34 84-22Q0-46-84-22Q-92-34-56-54', c) + path('M-56-54Q0-68 56-54L58-46Q0-60-58-46z', dark(0.16)) }),
  general: () => ({ brim: -40, front: dome(C.steel, -36, -108) + path('M-82 24C-92-20-78-50-64-50L-58 18zM82 24C92-20 78-50 64-50L58 18z',
    C.steel) + line('M-70-38Q0-62 70-38', C.yellow, 11) + line('M0-108V-128', C.yellow, 7)
    + path('M0-168Q26-140 0-122Q-26-140 0-168', C.red) + oval(0, -76, 13, 13, C.yellow) }),
};
/**
 * Takes the middle of the top edge, not a corner. The strip is 34 wide and 84 high, so from -52 it
 * hangs down to 32. It serves both tables, as part of a hat and as a thing worn alone.
 */
function talisman(x: number, y: number): string {
  return (
    rect(x - 17, y, 34, 84, '#ffe35a', 3) +
    line(
      `M${x - 8} ${y + 14}h16M${x} ${y + 8}v22M${x - 8} ${y + 30}h16l-16 14h16l-14 14M${x + 6} ${y + 58}q-12 4-8 14`,
      C.red,
      4,
    )
  );
}

// biome-ignore format: a table of drawings
const WORN = {
  // Lenses are written as raw circles because they need an outline around a see-through fill.
  glasses: () => pair((s) => `<circle cx="${s * 28}" cy="10" r="21" fill="${light(0.25)}" stroke="${C.ink}" stroke-width="5"/>`)
    + line('M-8 7q8-5 16 0M-49 6l-14-3M49 6l14-3', C.ink, 5),
  square: () => pair((s) => rect(s * 29 - 22, -7, 44, 33, light(0.25), 9, { stroke: C.ink, 'stroke-width': 6 }))
    + line('M-8 6h16M-50 4h-12M50 4h12', C.ink, 5),
  sunglasses: () => pair((s) => path(`M${s * 6}-4H${s * 54}q${s * 2} 34 ${s * -24} 34T${s * 6}-4`, C.night)
    + line(`M${s * 20} 4l${s * 10} 14`, light(0.4), 5)) + line('M-62-2H62', C.night, 6),
  monocle: () => `<circle cx="28" cy="10" r="21" fill="${light(0.25)}" stroke="${C.yellow}" stroke-width="5"/>`
    + line('M46 22q10 24 2 56', C.yellow, 3),
  eyepatch: () => line('M-60-34L62-6', C.night, 5) + oval(28, 8, 20, 21, C.night),
  // Entries with a plain c have no colour of their own and draw in whatever the caller hands to
  // worn; entries without a parameter ignore it.
  moustache: (c) => path('M0 34C-12 24-32 30-40 42C-24 46-8 46 0 38C8 46 24 46 40 42C32 30 12 24 0 34', c),
  curled: (c) => line('M-3 36Q-22 44-34 36Q-44 28-38 22M3 36Q22 44 34 36Q44 28 38 22', c, 6),
  wisps: (c) => line('M-8 34Q-30 42-30 74M8 34Q30 42 30 74', c, 6),
  goatee: (c) => path('M-13 58Q0 54 13 58Q10 92 0 98Q-10 92-13 58', c),
  // The second loop in the path is the mouth. With the even-odd rule it becomes a hole whichever
  // way the loops run, so the face shows through.
  beard: (c) => path('M-63 4C-64 60-34 90 0 90S64 60 63 4Q56 28 36 30Q0 22-36 30Q-56 28-63 4M-18 40Q0 34 18 40Q16 58 0 58T-18 40', c,
    { 'fill-rule': 'evenodd' }),
  long: (c) => path('M-62 10C-60 40-50 60-44 70Q-36 130 0 152Q36 130 44 70C50 60 60 40 62 10Q52 32 34 34Q0 26-34 34Q-52 32-62 10M-18 40Q0 36 18 40Q14 54 0 54T-18 40',
    c, { 'fill-rule': 'evenodd' }) + line('M-16 84q4 30 12 46M14 82q-2 28-8 50', dark(0.12), 4),
  // Fourteen dots from x -36 to 36.8 along an arc that hangs 12 lower in the middle. Every second
  // dot is lifted by 6, so they do not read as a line.
  stubble: () => many(14, (i) => oval(-36 + i * 5.6, 54 + Math.sin((i / 13) * 3.14) * 12 - (i % 2) * 6, 1.8, 1.8, dark(0.45))),
  wrinkles: () => line('M-24-46q24-6 48 0M-18-34q18-5 36 0M-52 20l-8-4M52 20l8-4M-32 30q-8 8-8 18M32 30q8 8 8 18', dark(0.2), 3.4),
  freckles: () => pair((s) => many(4, (i) => oval(s * (34 + (i % 2) * 10), 24 + i * 4, 2.2, 2.2, C.wood))),
  soot: () => oval(-42, 34, 15, 9, dark(0.38), { transform: 'rotate(-20 -42 34)' }) + oval(44, 28, 11, 7, dark(0.32))
    + line('M-26-34l22-6M14-40l18 6M34 44l12-5', dark(0.34), 7)
    + line('M-44-92l-8-12 10-6-8-14M0-104l8-12-10-8 8-12M44-92l10-10-8-10 10-10', C.ink, 4)
    + oval(-56, -138, 11, 9, '#b9b3c2') + oval(10, -148, 9, 7, '#cdc4d6') + oval(60, -136, 12, 9, '#b9b3c2'),
  mole: () => oval(20, 36, 5, 5, C.ink) + line('M20 36l8 9', C.ink, 1.8),
  rouge: () => pair((s) => oval(s * 42, 28, 15, 15, C.red, { opacity: 0.75 })),
  scar: () => line('M36-26L26 36M24-6l14 4M22 10l14 4M20 24l14 4', '#c9625c', 4),
  plaster: () => `<g transform="rotate(-24 36 30)">${rect(18, 22, 38, 16, C.butter, 7) + rect(30, 22, 14, 16, dark(0.1))}</g>`,
  // Ink is swapped for sky blue, and other colours are kept. The default applies only when the
  // colour is undefined.
  mask: (c = C.sky) => path('M-52 22Q0 4 52 22Q50 66 0 72T-52 22', c === C.ink ? C.sky : c)
    + line('M-52 24l-12-12M52 24l12-12M-48 44l-14-6M48 44l14-6', C.white, 4) + line('M-34 36Q0 28 34 36M-30 50Q0 44 30 50', light(0.6), 4),
  // The call reaches the function above and not this entry, since a property name is no variable.
  // Hung from -66, the strip ends at 18.
  talisman: () => talisman(0, -66),
  earrings: () => pair((s) => oval(s * 66, 32, 4, 4, C.yellow) + oval(s * 66, 42, 6, 8, C.jade)),
  snout: () => oval(0, 32, 21, 15, C.pink) + oval(-7, 32, 4, 6, C.wine) + oval(7, 32, 4, 6, C.wine),
  cucumber: () => pair((s) => oval(s * 27, 10, 19, 19, C.green) + oval(s * 27, 10, 15, 15, '#c9ef9a')
    + many(5, (i) => oval(s * 27 + Math.cos(i * 1.257) * 7, 10 + Math.sin(i * 1.257) * 7, 2, 3, C.white))),
  pipe: () => line('M16 48l40 14', C.walnut, 7) + rect(50, 44, 17, 24, C.walnut, 5),
  cigarette: () => line('M12 46l30 4', C.white, 7) + line('M40 50l5 1', C.orange, 7) + line('M48 42q10-10 2-20t4-20', light(0.7), 5),
} satisfies Record<string, (color: string) => string>;

/**
 * The names come from the tables themselves, so a new drawing extends the type, the list of names
 * and the lookup at once.
 */
export type HatName = keyof typeof HATS;
export type WornName = keyof typeof WORN;
/**
 * Object.keys is typed as plain strings, hence the cast. The names come in the order of the table.
 */
export const hatNames = Object.keys(HATS) as HatName[];
export const wornNames = Object.keys(WORN) as WornName[];
/**
 * The cast evens out entries that take a colour and entries that take none. An omitted colour
 * arrives as undefined and lets the entry's default work: a cap turns red, while a chef's hat
 * stays white whatever is passed.
 */
export const hat = (name: HatName, color?: string): Hat => (named('hat', HATS, name) as (color?: string) => Hat)(color);
/**
 * Here the colour is required, because beards and moustaches have no default to fall back on.
 */
export const worn = (name: WornName, color: string): string => named('thing to wear', WORN, name)(color);

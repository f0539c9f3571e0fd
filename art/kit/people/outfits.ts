/** Clothes, in the body's own space: (0, 0) lies between the feet, the shoulders at -164, the belt at -92. */
import { named } from '#art/named.ts';
import { C, dark, light, line, many, oval, path, rect } from '../svg.ts';

/**
 * The strings are SVG fragments joined with `+`, and SVG paints in the order of the text, so
 * whatever is added later covers what came before. The sleeve alone is described by values instead
 * of being drawn here. `legs` may be an empty string, as in `evening` or `ghost`, where the trunk
 * reaches down to the ground.
 */
export interface Outfit {
  /** Behind the trunk: legs, shoes, a cape. */
  legs: string;
  /**
   * Where cloth leaves the shoulders or chest bare, as in `vest`, `towel` or `swimsuit`, this
   * starts with the whole trunk in the skin colour and the cloth is laid over it. Turned round,
   * the skin would hide the cloth.
   */
  trunk: string;
  /** What only the front shows. */
  front: string;
  /**
   * `color` is needed even when the length is 'none': the outfits in the table then give the skin
   * colour, so that the arm matches the bare shoulders. `cuff` and `stripe` are colours too, not
   * switches, and leaving them out means there is none. In the table `wide` goes only with long
   * sleeves.
   */
  sleeve: { color: string; length: 'long' | 'short' | 'none'; wide?: boolean; cuff?: string; stripe?: string };
  /** The skirt reaches the ground: there are no legs to bend when sitting. */
  gown?: boolean;
}
/** White cloth, a shade darker than the sticker's edge around it. */
const LINEN = '#e6ebf7';
/**
 * The length is fixed at three, because `outfit` fills exactly these places from the caller's
 * list. What a place means is up to each drawing: the third is the shoes in `tee`, but the
 * trousers in `striped` and the picture on the chest in `print`. Reordering an entry's colours
 * changes what callers recolour.
 */
type Colors = [main: string, second: string, third: string];
/**
 * The colours arrive complete, with the gaps already filled by `outfit`, so a drawing needs no
 * defaults of its own. TypeScript accepts a function with fewer parameters, which is why entries
 * that show no skin simply leave `skin` out.
 */
type Draw = (a: string, b: string, c: string, skin: string) => Outfit;

/**
 * Both shoes stand on y = 0, the ground, and rise to y = -27. The legs drawn by `shorts` and
 * `bare` run down to -20, so they end hidden inside the shoes. The pale line at -3 is 5 thick and
 * marks the sole.
 */
const shoes = (c: string) =>
  path('M-44 0v-10q2-17 22-17 19 0 19 16V0zM3 0v-11q0-16 19-16 20 0 22 17V0z', c) +
  line('M-40-3h33M7-3h33', light(0.3), 5);
/**
 * Each leg is a thick stroke: 36 wide around x = -19 and 19, it covers -37 to -1 and 1 to 37. The
 * dark line at x = 0 fills the narrow gap and parts the legs. They begin at -100, above the
 * trunk's hem at -92, so that no gap opens at the waist.
 */
const trousers = (cloth: string, shoe: string) =>
  line('M-19-100V-30M19-100V-30', cloth, 36) + line('M0-84V-20', dark(0.16), 3) + shoes(shoe);
/**
 * The skin is painted first and the cloth over it, then the shoes over the lower end of the skin.
 * The cloth is 39 wide against 25 for the leg, so it stands out 7 on either side like a loose
 * trouser leg.
 */
const shorts = (cloth: string, shoe: string, skin: string) =>
  line('M-19-60V-20M19-60V-20', skin, 25) + line('M-20-98V-72M20-98V-72', cloth, 39) + shoes(shoe);
/**
 * For outfits with a skirt or a short dress. The legs start at -100, well above hems such as -48,
 * and the trunk covers their upper part. They end at -20, 7 below the top of the shoes, so shoe
 * and leg overlap.
 */
const bare = (shoe: string, skin: string) => line('M-18-100V-20M18-100V-20', skin, 25) + shoes(shoe);
/**
 * The feet take the place of `shoes` and stand on the same ground. The leg runs to -14 and the
 * foot begins at -19; as both have one colour, the overlap of 5 leaves no seam.
 */
const barefoot = (skin: string) =>
  line('M-18-100V-14M18-100V-14', skin, 25) + path('M-42 0q-2-18 20-19 17 0 17 19zM5 0q0-19 17-19 22 1 20 19z', skin);

/**
 * The basic upper body, from the shoulders at y = -180 to the hem at -92. A quadratic curve goes
 * only half way to its control point: the neck rises to -188, not -196, and the hem sinks to -85,
 * not -78. Details on the front, such as the seam of `tracksuit` ending at -86, are fitted to
 * that.
 */
const TRUNK = 'M-39-180Q0-196 39-180L48-92Q0-78-48-92z';
/**
 * It takes any colour: that of the cloth, or the skin when the garment itself is a smaller shape
 * laid on top.
 */
const top = (c: string) => path(TRUNK, c);
/**
 * Narrow to the waist at y = -124, then flaring to 72 on either side. The hem lies at -16 at the
 * sides and -7 in the middle, which leaves the tips of the shoes in sight. So the outfits that use
 * it need `shoes` but no legs.
 */
const GOWN = 'M-40-180Q0-197 40-180L50-124L72-16Q0 2-72-16L-50-124z';
/**
 * This draws the shape and nothing more. An outfit that uses it must also set `gown: true` itself,
 * or it would count as having legs that can bend.
 */
const gown = (c: string) => path(GOWN, c);
/**
 * `hem` is the y of the lower corners; the middle hangs 10 lower, so -50 gives -40. `wide` is half
 * the width and must be positive, since its minus sign is written in the path's text. Order
 * matters at the waist: `blazer` lays the top over the skirt, while `pinafore` lays the skirt over
 * the top.
 */
const skirt = (c: string, hem = -50, wide = 70) => path(`M-46-112H46L${wide} ${hem}Q0 ${hem + 20}-${wide} ${hem}z`, c);
/**
 * A trunk that goes on over the upper part of the trousers. The hem's middle hangs 6.5 below its
 * corners: -52 gives -45.5. The front seams of `coat` and `doctor` stop at -46 to fit this, so
 * another hem there needs another seam.
 */
const coat = (c: string, hem = -52) => path(`M-40-181Q0-197 40-181L54 ${hem}Q0 ${hem + 13}-54 ${hem}z`, c);

/**
 * `y` is the topmost button and the rest follow downwards, since y grows towards the feet.
 * `buttons(-154, 4, color, 18)` puts them at -154, -136, -118 and -100, all above the trunk's hem.
 * With a count of 1 the gap plays no part.
 */
const buttons = (y: number, count: number, color: string, gap = 20) =>
  many(count, (i) => oval(0, y + i * gap, 3.6, 3.6, color));
/**
 * First the piece around the neck, then the two folded flaps. All three meet at (0, -164), which
 * is where the button line of `shirt` and `nurse` begins; move that point and those lines have to
 * follow.
 */
const collar = (c: string) =>
  path('M-25-189L0-164L25-189L12-194H-12z', c) + path('M-25-189l-6 16 22 8 9 1zM25-189l6 16-22 8-9 1z', c);
/**
 * An opening at the neck, filled with whatever shows in it: a shirt, or skin. `depth` is the y of
 * the lower tip, not a length, so -168 is shallow and -120 deep. Lapels drawn along it, as in
 * `suit`, have their own coordinates and must be changed with it.
 */
const vee = (c: string, depth = -140) => path(`M-21-188L0 ${depth}L21-188Q0-195-21-188`, c);
/**
 * Two mirrored bands from the shoulders, crossing near y = -149 and ending at -128. The ends are
 * open strokes, so the outfits with a `belt` add it afterwards, to cover them or close them off.
 */
const crossed = (c: string, width = 11) =>
  line('M25-186Q18-158-26-128', c, width) + line('M-25-186Q-18-158 26-128', c, width);
/**
 * `y` is the upper edge, and the height goes down from there: the defaults cover -124 to -106. It
 * reaches 51 to either side, a little beyond the trunk and the gown's waist, so that no cloth
 * shows past its ends.
 */
const belt = (c: string, y = -124, height = 18) => rect(-51, y, 102, height, c, 8);
/**
 * `x` and `y` are the upper left corner, so a matching pocket on the other side needs -(x + w). In
 * `doctor` the partner of x = 14 is -(14 + 24) = -38. The shade is fixed, so no cloth colour has
 * to be passed.
 */
const pocket = (x: number, y: number, w = 24, h = 22) => rect(x, y, w, h, dark(0.14), 5);
/**
 * Five petals, 1.257 radians or a fifth of a turn apart, the first pointing right. They sit at
 * distance r and are 0.75 r in radius, so neighbours overlap and the flower reaches 1.75 r: about
 * 16 for r = 9. The middle comes last, to cover the place where the petals meet.
 */
const blossom = (x: number, y: number, r: number, c: string, mid: string) =>
  many(5, (i) => oval(x + Math.cos(i * 1.257) * r, y + Math.sin(i * 1.257) * r, r * 0.75, r * 0.75, c)) +
  oval(x, y, r * 0.5, r * 0.5, mid);
/**
 * The body is one winding stroke that ends at (4, -140), under the oval of the head; the horns
 * follow. The `t` and `T` segments mirror the control point before them, so changing one `q` also
 * bends what follows. The place is fixed, and `emperor` shifts it with a transform: scaled first,
 * then moved, the head's y of -142 becomes -142 × 1.05 + 12 = -137.1.
 */
const dragon = (c: string) =>
  line('M-20-96q14-18 30-6t16-14q-12-16-30-6T-22-136q12-14 26-4', c, 8) +
  oval(8, -142, 9, 8, c) +
  line('M4-150l-6-8M12-150l4-9', c, 4);
/**
 * Without a fill, so the cloth shows inside. The stroke lies half within and half outside the
 * radius: r = 9 covers 6 to 12 from the centre. The width stays 6 at any size, so very small rings
 * close up.
 */
const ring = (x: number, y: number, r: number, c: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${c}" stroke-width="6"/>`;
/**
 * `as const` keeps the length as the literal 'long'; as a plain string it would not fit `Outfit`.
 * `more` is spread last and adds `wide`, `cuff` or `stripe`, whose names must be spelled as they
 * are in `Outfit`.
 */
const long = (color: string, more = {}) => ({ color, length: 'long' as const, ...more });
/**
 * The same for short sleeves. Sleeveless outfits have no helper and write the object out with the
 * skin as its colour. The `short` that puppet.ts imports from svg.ts is a different function, used
 * on numbers.
 */
const short = (color: string, more = {}) => ({ color, length: 'short' as const, ...more });

// The colours say what they are for: main, second, shoes unless said otherwise.
// biome-ignore format: a table of drawings
const OUTFITS = {
  tee: [[C.blue, C.navy, LINEN], (a, b, c) => ({ legs: trousers(b, c), trunk: top(a), front: path('M-18-189Q0-172 18-189', dark(0.2)),
    sleeve: short(a) })],
  print: [[C.yellow, C.navy, C.red], (a, b, c) => ({ legs: trousers(b, C.white), trunk: top(a),
    front: path('M-18-189Q0-172 18-189', dark(0.2)) + path('M0-112C-26-130-24-150-10-150q8 0 10 8 2-8 10-8c14 0 16 20-10 38', c),
    sleeve: short(a) })],
  striped: [[LINEN, C.blue, C.navy], (a, b, c) => ({ legs: trousers(c, C.red), trunk: top(a),
    front: line('M-40-164H40M-42-140H42M-44-116H44M-46-94H46', b, 10), sleeve: long(a, { stripe: b }) })],
  shirt: [[LINEN, C.navy, C.walnut], (a, b, c) => ({ legs: trousers(b, c), trunk: top(a), front: line('M0-164V-88', dark(0.14), 3)
    + collar(dark(0.1)) + buttons(-154, 4, dark(0.3), 18) + pocket(12, -150), sleeve: long(a) })],
  checked: [[C.red, C.navy, C.walnut], (a, b, c) => ({ legs: trousers(b, c), trunk: top(a),
    front: line('M-24-186V-88M24-186V-88M-41-156H41M-45-120H45', dark(0.22), 9)
    + line('M-10-190V-84M10-190V-84M-41-138H41M-45-102H45', light(0.35), 3) + collar(a), sleeve: long(a) })],
  vest: [[LINEN, C.blue, C.walnut], (a, b, c, s) => ({ legs: shorts(b, c, s), trunk: top(s)
    + path('M-30-184L-20-187Q-16-160 0-160T20-187L30-184L32-168Q30-150 46-140L48-92Q0-78-48-92L-46-140Q-30-150-32-168z', a),
    front: line('M-20-130V-90M0-134V-86M20-130V-90', dark(0.08), 3), sleeve: { color: s, length: 'none' } })],
  hoodie: [[C.orange, C.navy, LINEN], (a, b, c) => ({ legs: trousers(b, c), trunk: path('M-46-176Q0-206 46-176Q40-160 0-160T-46-176', a)
    + top(a), front: path('M-44-178Q0-200 44-178Q30-156 0-154T-44-178', dark(0.2)) + line('M-12-158v26M12-158v26', C.white, 4)
    + path('M-30-118H30L36-94Q0-86-36-94z', dark(0.14)), sleeve: long(a, { cuff: dark(0.2) }) })],
  sweater: [[C.wine, C.navy, C.walnut], (a, b, c) => ({ legs: trousers(b, c), trunk: top(a),
    front: line('M-18-190Q0-178 18-190', dark(0.25), 10) + line('M-42-140l14-12 14 12 14-12 14 12 14-12 14 12', light(0.75), 6)
    + line('M-47-94Q0-82 47-94', dark(0.2), 9), sleeve: long(a, { cuff: dark(0.2) }) })],
  tracksuit: [['#2f6fd0', LINEN, LINEN], (a, b, c) => ({ legs: trousers(a, c) + line('M-32-88V-34M32-88V-34', b, 5), trunk: top(a),
    front: path('M-43-142H43L46-118H-46z', b) + line('M0-176V-86', C.silver, 4) + path('M-22-189L0-168L22-189L10-194H-10z', b),
    sleeve: long(a, { stripe: b }) })],
  suit: [[C.navy, C.red, C.ink], (a, b, c) => ({ legs: trousers(a, c), trunk: top(a), front: vee(C.white, -120)
    + path('M-6-176H6L11-138L0-122L-11-138z', b) + line('M-21-181L0-118M21-181L0-118', dark(0.3), 6) + line('M0-118V-86', dark(0.25), 3)
    + buttons(-108, 2, C.yellow, 14), sleeve: long(a, { cuff: C.white }) })],
  blazer: [[C.plum, LINEN, C.ink], (a, b, c, s) => ({ legs: bare(c, s), trunk: skirt(a, -48, 48) + top(a), front: vee(b, -124)
    + line('M-22-188L0-122M22-188L0-122', dark(0.3), 6) + buttons(-110, 1, C.yellow) + line('M-48-92Q0-78 48-92', dark(0.25), 5),
    sleeve: long(a, { cuff: b }) })],
  waiter: [[C.ink, C.red, C.ink], (a, b, c) => ({ legs: trousers(a, c), trunk: top(LINEN),
    front: path('M-34-182L0-130L34-182L46-140L47-92Q0-78-47-92L-46-140z', a) + path('M0-168l-15-9v18zM0-168l15-9v18z', b)
    + buttons(-120, 2, C.yellow, 16), sleeve: long(LINEN) })],
  jacket: [[C.ink, LINEN, C.ink], (a, b, c) => ({ legs: trousers(C.navy, c), trunk: top(b),
    front: path('M-39-180L-14-190L-10-86Q-30-84-48-92zM39-180L14-190L10-86Q30-84 48-92z', a)
    + path('M-15-190l-17 8 12 34zM15-190l17 8-12 34z', dark(0.35)) + line('M-10-150L-9-88', C.silver, 3)
    + line('M-40-100h22M18-100h22', C.silver, 3), sleeve: long(a) })],
  padded: [[C.rose, C.navy, C.walnut], (a, b, c) => ({ legs: trousers(b, c),
    trunk: path('M-44-180Q0-204 44-180Q62-168 54-150Q64-132 56-116Q62-98 50-84Q0-70-50-84Q-62-98-56-116Q-64-132-54-150Q-62-168-44-180', a),
    front: line('M-52-150Q0-138 52-150M-54-116Q0-104 54-116', dark(0.18), 5) + line('M0-188V-78', light(0.6), 5),
    sleeve: long(a, { cuff: dark(0.2) }) })],
  flowery: [[C.red, C.green, C.ink], (a, b, c) => ({ legs: trousers(b, c), trunk: path('M-43-181Q0-200 43-181L56-86Q0-70-56-86z', a),
    front: blossom(-24, -152, 9, C.pink, C.yellow) + blossom(24, -126, 11, '#ff9ec4', C.yellow) + blossom(-22, -106, 9, C.white, C.yellow)
    + blossom(22, -166, 6, C.white, C.yellow) + oval(-2, -128, 7, 4, C.leaf) + oval(2, -98, 7, 4, C.leaf)
    + line('M-18-190Q0-180 18-190', b, 9), sleeve: long(a, { cuff: b }) })],
  coat: [[C.oak, LINEN, C.walnut], (a, b, c) => ({ legs: trousers(C.ink, c), trunk: coat(a), front: vee(b, -146)
    + line('M-23-188L0-142L23-188', dark(0.2), 9) + line('M0-140V-46', dark(0.18), 3) + belt(dark(0.22), -118, 12)
    + many(2, (i) => oval(-14, -100 + i * 24, 4, 4, C.walnut) + oval(14, -100 + i * 24, 4, 4, C.walnut)), sleeve: long(a) })],
  tang: [[C.red, C.ink, C.yellow], (a, b, c) => ({ legs: trousers(b, C.ink), trunk: top(a), front: ring(-24, -124, 9, c)
    + ring(26, -148, 8, c) + ring(26, -106, 8, c) + line('M-16-190Q0-182 16-190', c, 8) + line('M0-184V-86', dark(0.2), 3)
    + many(4, (i) => line(`M-9 ${-168 + i * 22}H9`, c, 5)), sleeve: long(a, { cuff: C.white }) })],
  apron: [[C.violet, C.navy, C.red], (a, b, c) => ({ legs: trousers(b, c), trunk: top(a),
    front: path('M-22-172H22V-138L42-133L45-68Q0-54-45-68L-42-133L-22-138z', C.white) + rect(-18, -112, 36, 22, C.silver, 6)
    + line('M-22-170l-6-16M22-170l6-16', C.white, 6), sleeve: long(a) })],
  chef: [[LINEN, C.red, C.ink], (a, b, c) => ({ legs: trousers(C.steel, c), trunk: top(a),
    front: path('M-20-190L0-166L20-190L28-180L8-156L0-150L-8-156L-28-180z', b)
    + many(3, (i) => oval(-13, -140 + i * 18, 3.6, 3.6, C.steel) + oval(13, -140 + i * 18, 3.6, 3.6, C.steel))
    + line('M0-150V-86', dark(0.08), 3), sleeve: long(a, { cuff: C.silver }) })],
  doctor: [[LINEN, C.blue, C.ink], (a, b, c) => ({ legs: trousers(C.navy, c), trunk: coat(a), front: vee(b, -130)
    + line('M-23-188L0-126L23-188', C.silver, 7) + line('M0-126V-46', C.silver, 3) + pocket(14, -90) + pocket(-38, -90)
    + line('M-17-188Q-24-150-8-140M17-188Q24-156 10-144', C.navy, 4) + oval(-6, -138, 7, 7, C.steel), sleeve: long(a) })],
  nurse: [['#ffd3df', LINEN, LINEN], (a, b, c, s) => ({ legs: bare(c, s), trunk: skirt(a, -52, 56) + top(a), front: collar(b)
    + line('M0-164V-54', dark(0.1), 3) + rect(14, -152, 16, 5, C.red, 2) + rect(19.5, -157.5, 5, 16, C.red, 2) + belt(b, -112, 9),
    sleeve: short(a, { cuff: b }) })],
  patient: [[LINEN, '#7aa7e0', C.sky], (a, b, c) => { const stripes = line('M-32-182V-92M-16-186V-88M0-188V-86M16-186V-88M32-182V-92', b,
    6); return { legs: trousers(a, c) + line('M-28-86V-34M-12-86V-34M12-86V-34M28-86V-34', b, 5), trunk: top(a) + stripes,
    front: vee(C.skin, -164), sleeve: long(a, { stripe: b }) }; }],
  police: [['#2b4a8c', '#8fb6ea', C.ink], (a, b, c) => ({ legs: trousers(a, c), trunk: top(b), front: collar(b)
    + path('M-5-170H5L9-120L0-108L-9-120z', C.night) + belt(C.ink, -98, 12) + rect(-8, -98, 16, 12, C.silver, 3)
    + oval(24, -146, 8, 9, C.yellow) + rect(-36, -152, 20, 7, C.night, 2), sleeve: long(b, { cuff: a }) })],
  guard: [[C.ink, C.yellow, C.ink], (a, b, c) => ({ legs: trousers(a, c), trunk: top(a), front: collar(C.white)
    + line('M-30-140H30', C.silver, 7) + belt(b, -104, 10) + oval(-22, -156, 7, 8, b), sleeve: long(a, { stripe: C.silver }) })],
  worker: [[C.orange, C.navy, C.walnut], (a, b, c) => ({ legs: trousers(b, c), trunk: top(C.steel),
    front: path('M-36-181L-16-189L-8-170V-86Q-30-84-48-92L-44-140zM36-181L16-189L8-170V-86Q30-84 48-92L44-140z', a)
    + line('M-42-140H-10M10-140H42M-45-112H-10M10-112H45', '#f4ff9c', 8), sleeve: long(C.steel) })],
  courier: [[C.yellow, C.ink, C.ink], (a, b, c) => ({ legs: trousers(b, c), trunk: top(a),
    front: path('M-39-180Q0-196 39-180L41-156H-41z', b) + line('M0-156V-86', b, 4) + rect(12, -140, 24, 16, C.white, 4)
    + line('M-46-106H46', C.white, 6), sleeve: long(a, { cuff: b }) })],
  overalls: [[C.yellow, '#3f6fb5', C.walnut], (a, b, c) => ({ legs: trousers(b, c), trunk: top(a)
    + path('M-47-124H47L48-90Q0-76-48-90z', b), front: path('M-24-150H24V-110H-24z', b) + line('M-24-146L-30-182M24-146L30-182', b, 9)
    + oval(-22, -144, 5, 5, C.yellow) + oval(22, -144, 5, 5, C.yellow) + pocket(-14, -138, 28, 20), sleeve: long(a) })],
  dress: [[C.red, C.wine, C.navy], (a, b, c, s) => ({ legs: bare(c, s),
    trunk: path('M-36-181Q0-195 36-181Q48-156 45-142Q37-128 38-116L60-36Q0-18-60-36L-38-116Q-37-128-45-142Q-48-156-36-181', a),
    front: vee(s, -152) + line('M-34-147Q-18-137-5-148M34-147Q18-137 5-148', dark(0.16), 4)
    + path('M-38-127Q0-117 38-127L39-114Q0-103-39-114z', b) + line('M-14-96L-20-34M14-96L20-34', dark(0.1), 4), sleeve: short(a) })],
  frock: [[C.red, C.wine, C.navy], (a, b, c, s) => ({ legs: bare(c, s),
    trunk: path('M-36-181Q0-195 36-181L42-135L66-61Q0-39-66-61L-42-135z', a), front: path('M-43-137Q0-126 43-137L46-125Q0-113-46-125z', b),
    sleeve: short(a) })],
  pinafore: [[C.navy, LINEN, C.ink], (a, b, c, s) => ({ legs: bare(c, s) + line('M-18-46V-22M18-46V-22', C.white, 25), trunk: top(b)
    + skirt(a, -56, 60), front: collar(b) + path('M0-166l-16-8v18zM0-166l16-8v18z', C.red) + line('M-30-182V-110M30-182V-110', a, 10)
    + line('M-24-100L-32-56M0-102V-48M24-100L32-56', dark(0.2), 3), sleeve: short(b) })],
  floral: [['#ffd3df', C.rose, C.violet], (a, b, c, s) => ({ legs: bare(c, s),
    trunk: path('M-36-181Q0-195 36-181L42-135L62-40Q0-22-62-40L-42-135z', a), front: blossom(-18, -150, 6, b, C.white)
    + blossom(16, -128, 7, b, C.white) + blossom(-26, -98, 8, b, C.white) + blossom(26, -84, 8, b, C.white)
    + blossom(-4, -64, 8, b, C.white), sleeve: short(a) })],
  evening: [[C.wine, C.yellow, C.wine], (a, b, _, s) => ({ legs: '', trunk: top(s)
    + path('M-36-168Q-16-150 0-160T36-168L42-130L66-12Q0 4-66-12L-42-130z', a), front: path('M-43-134Q0-124 43-134L44-124Q0-114-44-124z', b)
    + line('M10-110Q26-60 20-8', light(0.2), 6) + many(6, (i) => oval(-14 + i * 5.6, -178 + Math.sin((i / 5) * 3.14) * 7, 3.2, 3.2,
    C.white)), sleeve: { color: s, length: 'none' }, gown: true })],
  qipao: [[C.jade, C.yellow, C.ink], (a, b, c, s) => ({ legs: bare(c, s),
    trunk: path('M-37-181Q0-196 37-181L38-134L50-36Q0-24-50-36L-38-134z', a), front: line('M-16-190Q0-180 16-190', b, 8)
    + line('M0-184Q20-170 38-156', b, 5) + path('M30-34L38-84L50-36z', s) + blossom(-16, -110, 9, C.white, b)
    + blossom(10, -70, 8, C.white, b) + line('M-16-98Q-6-80 4-72', b, 3), sleeve: short(a, { cuff: b }) })],
  wedding: [[LINEN, '#dfe9f5', LINEN], (a, b) => ({ legs: '', trunk: path('M-36-174Q-16-158 0-166T36-174L38-130L92-10Q0 10-92-10L-38-130z',
    a), front: line('M-38-132Q0-122 38-132', C.pink, 7) + line('M-28-116Q-40-60-60-12M0-118V0M28-116Q40-60 60-12', b, 6)
    + line('M-88-14Q-74-28-60-10T-30-4T0 0T30-4T60-10T88-14', b, 7), sleeve: long(b, { cuff: a }), gown: true })],
  pajamas: [['#cdb8ea', C.yellow, C.pink], (a, b, c) => ({ legs: trousers(a, c), trunk: top(a), front: collar(light(0.5))
    + buttons(-150, 3, b, 22) + many(6, (i) => oval([-30, 26, -24, 30, -32, 20][i]!, [-160, -164, -130, -134, -102, -104][i]!, 5, 5, b)),
    sleeve: long(a, { cuff: light(0.5) }) })],
  trunks: [[C.red, LINEN, C.skin], (a, b, _, s) => ({ legs: barefoot(s) + line('M-20-98V-78M20-98V-78', a, 40), trunk: top(s)
    + path('M-46-106Q0-94 46-106L48-90Q0-76-48-90z', a), front: line('M-20-150q10 6 18 0M2-150q10 6 18 0', dark(0.12), 4)
    + oval(0, -118, 3, 3.5, dark(0.3)) + line('M-6-98l6 8 6-8', b, 3), sleeve: { color: s, length: 'none' } })],
  towel: [[LINEN, C.sky, C.skin], (a, b, _, s) => ({ legs: barefoot(s), trunk: top(s) + path('M-46-150Q0-138 46-150L54-54Q0-40-54-54z', a),
    front: line('M-46-146Q0-134 46-146', b, 8) + line('M20-142L26-50', dark(0.1), 4), sleeve: { color: s, length: 'none' } })],
  swimsuit: [[C.blue, C.yellow, C.skin], (a, b, _, s) => ({ legs: barefoot(s), trunk: top(s)
    + path('M-28-186L-20-188Q-14-160 0-160T20-188L28-186Q30-160 44-148L48-92Q24-96 14-78H-14Q-24-96-48-92L-44-148Q-30-160-28-186', a),
    front: line('M-46-118Q0-108 46-118', b, 7), sleeve: { color: s, length: 'none' } })],
  rags: [['#b08a6a', '#7d6a5a', C.skin], (a, b, _, s) => ({ legs: barefoot(s)
    + path('M-38-104H38L36-50l-9 8-8-10-9 12-8-12-8 10-9-12-8 12-10-8z', b), trunk: top(a), front: rect(-34, -150, 24, 22, C.mint, 3)
    + rect(12, -120, 22, 20, C.butter, 3) + line('M-36-146l6 2M-30-152v6M-12-132l6 2M10-112l6 1M32-104l5 3', C.ink, 2.6) + vee(s, -168)
    + line('M-44-100l12 8M20-92l10-6', dark(0.3), 4), sleeve: long(a) })],
  prisoner: [[LINEN, C.navy, C.ink], (a, b, c) => ({ legs: trousers(a, c)
    + line('M-36-84H-4M4-84H36M-36-62H-4M4-62H36M-36-40H-4M4-40H36', b, 8), trunk: top(a) + line('M-40-162H40M-43-138H43M-45-114H45', b, 9),
    front: rect(-16, -152, 32, 16, C.white, 3) + line('M-10-144h20', C.ink, 4), sleeve: long(a, { stripe: b }) })],
  hero: [['#2f6fd0', C.red, C.red], (a, b, c) => ({ legs: path('M-42-178L-78-24Q0 4 78-24L42-178z', b) + trousers(a, c), trunk: top(a),
    front: path('M0-118L-24-146L-14-160H14L24-146z', C.yellow) + belt(C.yellow, -100, 11), sleeve: long(a, { cuff: b }) })],
  robe: [[C.blue, LINEN, C.navy], (a, b, c) => ({ legs: shoes(c), trunk: gown(a), front: path('M0-118L-11-10Q0-8 11-10z', b)
    + crossed(b, 12) + belt(c) + path('M-7-110H7L12-62H-12z', c), sleeve: long(a, { wide: true, cuff: b }), gown: true })],
  servant: [['#8fa86a', C.navy, C.ink], (a, b, c) => ({ legs: trousers(b, c), trunk: coat(a, -66), front: crossed(C.white, 9)
    + belt(b, -120, 13), sleeve: long(a) })],
  maid: [['#ffb9b5', C.jade, C.ink], (a, b, c) => ({ legs: shoes(c), trunk: path('M-44-132H44L66-14Q0 2-66-14z', b) + top(a),
    front: crossed(C.white, 9) + path('M-50-126Q0-114 50-126L51-110Q0-98-51-110z', C.white)
    + line('M-16-102L-24-8M16-102L24-8', dark(0.14), 4), sleeve: long(a, { wide: true }), gown: true })],
  hanfu: [['#cdb8ea', LINEN, C.rose], (a, b, c) => ({ legs: shoes(c), trunk: gown(a) + path('M-47-146H47L70-16Q0 2-70-16z', b),
    front: crossed(c, 9) + path('M-47-148Q0-138 47-148L49-132Q0-122-49-132z', c) + line('M8-126Q14-80 8-50M-2-126Q-8-90-4-58', c, 6)
    + line('M-24-120L-38-12M28-120L40-12', dark(0.08), 4), sleeve: long(a, { wide: true, cuff: b }), gown: true })],
  bride: [[C.red, C.yellow, C.wine], (a, b, c) => ({ legs: shoes(c), trunk: gown(a), front: crossed(b) + belt(c, -126, 16)
    + path('M-14-112H14L20-14Q0-10-20-14z', c) + line('M-66-24Q0-6 66-24', b, 7) + ring(0, -60, 10, b) + ring(0, -88, 6, b),
    sleeve: long(a, { wide: true, cuff: b }), gown: true })],
  groom: [[C.red, C.yellow, C.ink], (a, b, c) => ({ legs: shoes(c), trunk: gown(a), front: line('M-16-190Q0-182 16-190', b, 8)
    + line('M-34-180L36-100', C.rose, 13) + blossom(2, -138, 13, C.rose, b) + belt(b, -112, 10) + line('M-66-22Q0-4 66-22', b, 6),
    sleeve: long(a, { wide: true, cuff: b }), gown: true })],
  official: [[C.wine, C.yellow, C.ink], (a, b, c) => ({ legs: shoes(c), trunk: gown(a), front: rect(-26, -160, 52, 46, C.navy, 4)
    + rect(-21, -155, 42, 36, b, 3) + path('M-14-128Q0-152 14-128Q0-120-14-128', C.white) + oval(8, -144, 4, 4, C.white)
    + line('M-15-190Q0-182 15-190', C.white, 7) + belt(C.ink, -108, 12) + many(3, (i) => rect(-30 + i * 24, -107, 12, 10, C.jade, 3))
    + line('M-66-24Q-44-40-22-22T22-22T66-24', C.blue, 7), sleeve: long(a, { wide: true, cuff: C.white }), gown: true })],
  emperor: [[C.yellow, C.red, C.ink], (a, b, c) => ({ legs: shoes(c), trunk: gown(a),
    front: `<g transform="translate(0 12) scale(1.05)">${dragon(b)}</g>` + line('M-16-190Q0-182 16-190', b, 9) + belt(C.jade, -74, 11)
    + line('M-66-26Q-44-42-22-24T22-24T66-26', C.blue, 8) + line('M-68-16Q0 2 68-16', b, 6), sleeve: long(a, { wide: true, cuff: b }),
    gown: true })],
  monk: [[C.amber, C.red, C.walnut], (a, b, c) => ({ legs: shoes(c), trunk: gown(a),
    front: path('M-34-181L-16-190L50-104L70-22Q30-4-26-6L-44-60z', b)
    + line('M-16-128L46-118M-30-84L58-74M-20-42L66-36M-2-168L-16-12M22-140L30-10', C.yellow, 4)
    + many(9, (i) => oval(-22 + i * 5.5, -180 + Math.sin((i / 8) * 3.14) * 34, 5, 5, C.walnut)), sleeve: long(a, { wide: true }),
    gown: true })],
  taoist: [[C.yellow, C.night, C.ink], (a, b, c) => ({ legs: shoes(c), trunk: gown(a), front: crossed(b, 13) + belt(b, -122, 14)
    + `<circle cx="0" cy="-74" r="19" fill="${C.white}"/>` + path('M0-93a19 19 0 0 1 0 38a9.500 9.500 0 0 1 0-19a9.500 9.500 0 0 0 0-19',
    C.night) + `<circle cx="0" cy="-74" r="19" fill="none" stroke="${C.night}" stroke-width="4"/>`,
    sleeve: long(a, { wide: true, cuff: b }), gown: true })],
  armour: [[C.steel, C.red, C.ink], (a, b, c) => ({ legs: path('M-40-178L-66-18Q0 0 66-18L40-178z', b) + trousers(C.ink, c), trunk: top(a)
    + path('M-50-100H50L54-54Q0-42-54-54z', a), front: oval(-19, -148, 15, 15, light(0.45)) + oval(19, -148, 15, 15, light(0.45))
    + belt(b, -112, 12) + oval(0, -106, 10, 9, C.yellow) + many(10,
    (i) => line(`M${-42 + (i % 5) * 21} ${-84 + Math.floor(i / 5) * 18}q8 8 16 0`, dark(0.25), 4)), sleeve: long(a, { cuff: b }) })],
  jiangshi: [['#33386e', C.yellow, C.ink], (a, b, c) => ({ legs: shoes(c), trunk: gown(a), front: ring(0, -134, 21, b)
    + oval(0, -134, 9, 9, C.red) + line('M-16-190Q0-182 16-190', b, 8) + line('M-66-26Q-44-42-22-24T22-24T66-26', C.red, 7)
    + line('M-68-14Q0 4 68-14', b, 6), sleeve: long(a, { wide: true, cuff: C.red }), gown: true })],
  ghost: [[C.red, C.yellow, C.wine], (a, b, c) => ({ legs: '', trunk: path('M-40-180Q0-197 40-180L50-120L64-48Q72-14 52 8Q44-14 26-18Q18 8-6 22Q-10-4-30-18Q-44-10-58-16Q-70-42-64-66L-50-120z',
    a), front: crossed(b) + belt(c, -132, 16), sleeve: long(a, { wide: true, cuff: b }), gown: true })],
  sheet: [[LINEN, '#dfe3f5', LINEN], (a, b) => ({ legs: '', trunk: path('M-40-181Q0-198 40-181Q60-120 66-30Q58 2 44-12Q30-24 20 2Q8 16-4-4Q-16-16-28 6Q-42 12-50-8Q-62-14-66-30Q-60-120-40-181',
    a), front: line('M-26-120Q-32-60-28-20M20-130Q30-70 24-24', b, 6), sleeve: long(a, { wide: true }), gown: true })],
} satisfies Record<string, [Colors, Draw]>;

/**
 * The names come from the table itself, so a new entry is allowed at once. This works because the
 * table uses `satisfies`: annotated as a Record<string, ...> it would lose its keys, and any
 * string would pass.
 */
export type OutfitName = keyof typeof OUTFITS;
/**
 * In the order of the table, from `tee` to `sheet`. The cast is needed because Object.keys is
 * typed as giving plain strings.
 */
export const outfitNames = Object.keys(OUTFITS) as OutfitName[];
/** The clothes in the colours given; those left out keep the outfit's own. */
export function outfit(name: OutfitName, colors: readonly (string | undefined)[], skin: string): Outfit {
  // The table holds functions, so nothing is drawn until an outfit is asked for. The cast gives
  // all entries one common type, so that `draw` can be called with four arguments even where the
  // entry declares fewer.
  const [own, draw] = named('outfit', OUTFITS, name) as [Colors, Draw];
  // The loop goes over the outfit's own three colours, not the caller's list, so a short list is
  // filled up and anything after the third is ignored. For `tee` with `[undefined, C.red]`, a
  // stays C.blue, b becomes C.red and c stays LINEN: a blue shirt, red trousers and pale shoes.
  const [a, b, c] = own.map((color, i) => colors[i] ?? color) as Colors;
  // The skin should be the colour the body is painted in, since bare legs, shoulders and necklines
  // are drawn here as part of the clothes. Each call builds a new object and leaves the table as
  // it was.
  return draw(a, b, c, skin);
}

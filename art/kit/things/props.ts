/** Small things that the emoji set lacks. */
import { type Art, art, C, dark, light, line, many, mix, oval, type Part, path, put, rect } from '../svg.ts';
import { type FontName, type WordStyle, word } from '../words.ts';

/**
 * The white cutting edge ends on the same curve as the blade's left side, H44Q10 110 14 10, so
 * both paths must be reshaped together.
 */
export const cleaver = () =>
  art(
    120,
    200,
    rect(46, 120, 28, 78, C.walnut, 12) +
      oval(60, 180, 5, 5, C.silver) +
      path('M14 10H100q8 0 8 8v100q0 8-8 8H44Q10 110 14 10', '#c3ccd6') +
      path('M14 10h12Q24 100 56 126H44Q10 110 14 10', C.white) +
      oval(92, 26, 6, 6, dark(0.4)),
  );
/** A rooster's feathers on a rattan stick. */
export const duster = () =>
  art(
    110,
    260,
    line('M55 130V236q0 20 13 17', C.oak, 9) +
      many(34, (i) => {
        // The sign flips from feather to feather, and the angle stays between 24 and 73 degrees:
        // the first three turn by -24, 53 and -32.
        const turn = (i % 2 ? 1 : -1) * (24 + ((i * 29) % 50));
        // The remainder keeps the index between 0 and 4, which is why the assertion holds; a sixth
        // colour needs the divisor raised as well.
        const color = ['#8f3f1f', '#c9752f', '#5c2b1c', '#b5622c', '#3f4a35'][i % 5]!;
        // A feather is drawn around its quill at 0 0, turned there and then moved onto the stick,
        // since the rightmost transform applies first. They climb from y 128 to 9.2, so upper
        // feathers overlap the lower ones, as on a bird.
        return `<g transform="translate(55 ${128 - i * 3.6}) rotate(${turn})">${path('M0-8Q20 14 5 46Q-14 28 0-8', color)}</g>`;
      }) +
      path('M55 40Q34 26 48 0Q76 18 55 40', '#c9752f'),
  );
/**
 * The handle reaches 10 units under the head and is painted before it, which hides the joint. The
 * grid has a pitch of 18 in both directions.
 */
export const swatter = (color: string = C.jade) =>
  art(
    110,
    260,
    rect(49, 100, 12, 156, C.yellow, 6) +
      rect(8, 6, 94, 104, color, 20) +
      line('M28 22v72M46 22v72M64 22v72M82 22v72M22 34h66M22 52h66M22 70h66M22 88h66', light(0.55), 4),
  );
/**
 * The leaf is painted over the upper end of the handle. The ribs start close together near its
 * foot and spread towards the rim, ending short of the edge.
 */
export const palmFan = () =>
  art(
    180,
    240,
    rect(82, 130, 16, 106, C.oak, 8) +
      path('M90 8C20 8 0 70 10 110C20 150 60 162 90 158C120 162 160 150 170 110C180 70 160 8 90 8', '#e9cf8d') +
      line(
        'M90 154L90 24M88 150L52 30M92 150L128 30M84 148L22 62M96 148L158 62M80 150L16 104M100 150L164 104',
        '#c9a45c',
        4,
      ),
  );
/**
 * The tint covers the blade from the centre line x 40 to the right and makes a ridge. The guard is
 * painted after the blade to cover its lower end at y 220.
 */
export const peachSword = () =>
  art(
    80,
    330,
    path('M28 220V40L40 6L52 40V220z', C.oak) +
      path('M40 6L52 40V220H40z', dark(0.14)) +
      rect(10, 216, 60, 18, C.wood, 8) +
      rect(30, 234, 20, 66, C.walnut, 6) +
      oval(40, 306, 14, 12, C.wood) +
      line('M40 316q-10 8-4 14M40 316q10 8 6 14', C.red, 5),
  );
/**
 * Three faces meet at the corner 124 26: the top, the darker right side and the front. Moving that
 * corner means changing all three.
 */
export const brick = () =>
  art(
    150,
    90,
    path('M12 26L34 6H140L124 26z', '#e0745a') +
      path('M124 26L140 6V62L124 84z', '#a84632') +
      rect(12, 26, 112, 58, '#c9583f', 4) +
      line('M28 42h30M80 60h30M40 70h16', dark(0.16), 5),
  );
/**
 * The dark sole lies slightly lower than the light one, so it shows as a rim at the heel. The
 * strap runs from x 2 to 98, wider than the sole, and so seems to wrap round the foot.
 */
export const slipper = (color: string = C.blue) =>
  art(
    100,
    220,
    path(
      'M50 4C84 4 98 36 94 78C90 108 82 126 84 158C86 198 70 216 50 216S14 198 16 158C18 126 10 108 6 78C2 36 16 4 50 4',
      dark(0.3),
    ) +
      path(
        'M50 2C84 2 98 34 94 74C90 104 82 122 84 154C86 194 70 210 50 210S14 194 16 154C18 122 10 104 6 74C2 34 16 2 50 2',
        '#f6e3c0',
      ) +
      line('M36 176h28M34 188h32M38 200h24', '#d9bd8b', 4) +
      path('M2 66Q50 14 98 66L92 116Q50 78 8 116z', color) +
      line('M10 74Q50 34 90 74', light(0.5), 5),
  );
/**
 * The wood narrows to x 20 to 40 at its lower end, the same width as the grip, so the two meet
 * without a step.
 */
export const bat = () =>
  art(
    60,
    300,
    path('M30 4q22 0 20 40l-10 170H20L10 44Q8 4 30 4', C.oak) +
      rect(20, 210, 20, 78, C.walnut, 6) +
      oval(30, 290, 15, 8, C.walnut) +
      line('M20 30l4 100', light(0.4), 6),
  );
/**
 * The second line is as thick as the first and repeats its lowest bit in ink, which gives the
 * stick a dark tip.
 */
export const cane = (color: string = C.walnut) =>
  art(110, 330, line('M70 320V60Q70 16 38 16T14 50', color, 15) + line('M70 322v-6', C.ink, 15));
/**
 * The pale oval is as wide as the bowl, 20 to 92, and comes last: it forms the opening and covers
 * the end of the handle.
 */
export const ladle = () =>
  art(
    110,
    260,
    rect(74, 6, 12, 190, '#c3ccd6', 6) +
      path('M20 190H92q0 56-36 56t-36-56', '#aeb8c4') +
      oval(56, 190, 36, 9, C.white),
  );
/**
 * One long stick lies behind the roller, so what sticks out at both ends, 40 units each, becomes
 * the grips.
 */
export const rollingPin = () =>
  art(
    60,
    300,
    rect(20, 6, 20, 288, C.walnut, 9) + rect(6, 46, 48, 208, C.oak, 16) + line('M18 64v160', light(0.35), 6),
  );
/**
 * The outer prongs are one curve that T mirrors about x 45, where the middle prong and the handle
 * are centred. The prongs go over the handle's top.
 */
export const fork = () =>
  art(90, 300, rect(38, 90, 14, 206, C.walnut, 6) + line('M14 10v60q0 24 31 24t31-24V10M45 10v84', C.steel, 10));
/**
 * The lash starts exactly where the handle ends, at 60 130; keep the two points equal.
 */
export const whip = () =>
  art(200, 200, line('M20 190L60 130', C.walnut, 14) + line('M60 130C90 70 150 130 160 70S90 20 120 10', C.ink, 6));
/**
 * The red cord sits at the waist, where both sides pinch in at y 88. The stem is a path with fill
 * 'none', so that only its stroke shows.
 */
export const gourd = () =>
  art(
    120,
    190,
    path('M60 34C92 34 92 78 74 88C118 100 114 182 60 182S2 100 46 88C28 78 28 34 60 34', C.amber) +
      path('M60 34V14q10-10 18-4', 'none', { stroke: C.green, 'stroke-width': 9, 'stroke-linecap': 'round' }) +
      line('M40 90Q60 98 80 90', C.red, 9) +
      oval(40, 130, 9, 20, light(0.5)),
  );
/** A bowl with a pattern; `food` shows above its rim. */
export const bowl = (food: string = C.white, color: string = C.white) =>
  art(
    180,
    130,
    oval(90, 46, 74, 34, food) +
      path('M6 44H174Q170 118 118 122H62Q10 118 6 44', color) +
      line('M20 64q14 14 28 0t28 0t28 0t28 0t28 0', C.blue, 6) +
      rect(58, 116, 64, 12, dark(0.14), 4),
  );
/** A pill of medicine, a letter, a contract: paper with lines, or with words. */
export function paper(text = '', w = 160, h = 210, style: WordStyle = {}): Art {
  // Words are scaled to fill at most 82% of the sheet in either direction, and `style` is spread
  // last so that the caller's font wins. Without words, five lines stand at 20% to 80% of the
  // height; the last stops at 55% of the width, like the end of a paragraph.
  const lines = text
    ? fit(word(text, { font: 'text', size: 40, ...style }), w / 2, h / 2, w * 0.82, h * 0.82)
    : line(
        many(5, (i) => `M${w * 0.16} ${h * (0.2 + i * 0.15)}H${w * (i === 4 ? 0.55 : 0.84)}`),
        C.lilac,
        7,
      );
  // The folded corner measures 30 units whatever the size of the sheet.
  return art(w, h, rect(0, 0, w, h, C.paper, 5) + path(`M${w - 30} 0v30h30z`, dark(0.14)) + lines);
}
/** A coloured board with words: what a thing is called, what it costs, what nobody may do. */
export function tag(text: string, color: string = C.red, style: WordStyle = {}): Art {
  // The board grows with its words here, where `paper` and `banner` shrink the words to the space.
  // So the letters have to be measured first.
  const letters = word(text, { color: C.white, size: 60, ...style });
  // This leaves 25 at the sides and 18 above and below: letters of 200 by 60 make a board of 250
  // by 96. The outline runs 7 inside the edge.
  const [w, h] = [letters.w + 50, letters.h + 36];
  return art(
    w,
    h,
    rect(0, 0, w, h, color, 14) +
      `<rect x="7" y="7" width="${w - 14}" height="${h - 14}" rx="9" fill="none" stroke="${light(0.7)}" stroke-width="4"/>` +
      put(letters, w / 2, h / 2),
  );
}
/** The same on a stick. */
export function sign(text: string, color?: string, style?: WordStyle): Art {
  // An omitted colour or style arrives as undefined, which lets the defaults of `tag` apply, so
  // they are kept in one place.
  const { w, h, svg } = tag(text, color, style);
  // The stick starts 10 above the board's lower edge, is painted behind it and ends at h + 150,
  // the foot of the new box.
  return art(w, h + 150, rect(w / 2 - 8, h - 10, 16, 160, C.oak, 6) + svg);
}
/**
 * All fields may be left out; the defaults stand in the parameter list of `banner`.
 */
interface BannerStyle {
  w?: number;
  h?: number;
  color?: string;
  /**
   * The colour of the letters, passed to `word` as its `color`, because `color` here means the
   * cloth.
   */
  ink?: string;
  font?: FontName;
}
/** A strip of cloth with words, as it hangs over an entrance or a stage. */
export const banner = (
  text: string,
  { w = 520, h = 80, color = C.red, ink = C.yellow, font = 'title' }: BannerStyle = {},
): Art =>
  art(w, h, rect(0, 0, w, h, color, 6) + fit(word(text, { color: ink, font }), w / 2, h / 2, w * 0.92, h * 0.7));
/** What grateful people hang up: velvet with a golden hem. */
export const pennant = (text: string, color: string = C.wine, { w = 220, h = 330, ...style }: PennantStyle = {}): Art =>
  mix(
    w,
    h,
    line(`M10 30L${w / 2} 4L${w - 10} 30`, C.amber, 5) +
      path(`M16 30H${w - 16}V${h - 50}L${w / 2} ${h - 2}L16 ${h - 50}Z`, color) +
      line(`M20 ${h - 50}L${w / 2} ${h - 8}L${w - 20} ${h - 50}M6 32H${w - 6}`, C.amber, 11),
    [word(text, { font: 'brush', color: C.yellow, size: 84, ...style }), w / 2, h * 0.485],
  );
/**
 * `pennant` takes w and h out for the cloth and spreads the rest over its defaults for `word`. Its
 * words do not pass through `fit`, so a long text calls for a smaller `size` or a larger cloth.
 */
type PennantStyle = WordStyle & { w?: number; h?: number };
/** A plate and what is on it; `deep` is how much one looks down on it. */
export const dish = (
  { w = 260, h = 200, deep = 56, color = C.white as string, inside = '#dfe9f5' } = {},
  ...food: (Part | string)[]
): Art => {
  // The plate's centre is set so that its lower rim stays 2 above the bottom, however large `deep`
  // is. With the defaults y is 170 and the plate reaches from 142 to 198.
  const y = h - deep / 2 - 2;
  // Food is passed after the plate so that it lies on top, and its positions count in the whole w
  // by h box, not from the plate.
  return mix(
    w,
    h,
    oval(w / 2, y, w / 2 - 2, deep / 2, color) + oval(w / 2, y - deep * 0.07, w * 0.39, deep * 0.34, inside),
    ...food,
  );
};
/** Puts a piece into a space, as big as it goes. */
export const fit = (piece: Art, x: number, y: number, w: number, h: number) =>
  put(piece, x, y, piece.w * Math.min(w / piece.w, h / piece.h));
/** A yellow paper charm. */
export const talisman = () =>
  art(
    70,
    180,
    rect(0, 0, 70, 180, '#ffe35a', 4) +
      line('M18 24h34M35 14v40M20 54h30L22 82h28L24 112M46 118q-22-6-18 18t26 10', C.red, 7) +
      oval(35, 160, 8, 8, C.red),
  );
/**
 * The notes turn by -12, 0 and 12 degrees about 90 110, below their lower edge, so they spread
 * like a hand of cards with the last on top. The list of colours must have as many entries as
 * there are notes.
 */
export const banknotes = () =>
  art(
    180,
    110,
    many(
      3,
      (i) =>
        `<g transform="rotate(${-12 + i * 12} 90 110)">${rect(10, 14, 160, 80, ['#ff9a8f', '#f8716a', '#ff8687'][i]!, 8)}${oval(90, 54, 24, 24, light(0.45))}${rect(22, 26, 24, 12, light(0.5), 3)}</g>`,
    ),
  );

/** A brown bottle of pills with its label. */
export const pillBottle = (label = '安眠药'): Art =>
  art(
    150,
    200,
    rect(10, 36, 130, 164, C.orange, 22) +
      rect(22, 0, 106, 44, C.white, 10) +
      rect(10, 82, 130, 76, C.paper) +
      fit(word(label, { font: 'text', color: C.wine }), 75, 120, 120, 60),
  );
/**
 * The cord starts just inside the hollow on the right and is painted first, so the body hides its
 * end.
 */
export const kidney = (): Art =>
  art(
    130,
    170,
    line('M74 84q34 4 36 76', C.butter, 12) +
      path('M66 6C20 6 2 48 2 88s22 76 62 76c30 0 38-26 24-44-12-14-16-44-2-60C104 38 98 6 66 6', '#b8324b') +
      line('M28 70q4-32 30-42', light(0.45), 10),
  );
/** A camera on the wall to its right; its lamp is off (0), on (1) or glares (2). */
export const securityCamera = (lamp: 0 | 1 | 2 = 0): Art =>
  art(
    240,
    200,
    rect(214, 30, 26, 110, C.steel, 8) +
      line('M216 84H170L150 100', C.steel, 20) +
      `<g transform="rotate(-16 110 110)">${rect(36, 76, 140, 72, C.mist, 16) + rect(24, 64, 156, 24, C.silver, 10) + oval(40, 116, 22, 28, C.night) + oval(37, 116, 10, 14, lamp ? C.red : C.navy)}</g>` +
      (lamp === 2 ? line('M110 44V14M72 52 54 28M148 42 164 18', C.red, 10) : '') +
      oval(112, 116, 11 + lamp * 3, 11 + lamp * 3, lamp ? C.red : C.steel),
  );
/** Its head points left. */
export const massageGun = (color: string = C.violet): Art =>
  art(
    220,
    200,
    rect(110, 70, 54, 126, C.navy, 22) +
      rect(92, 24, 124, 76, color, 36) +
      rect(50, 53, 46, 18, C.silver) +
      oval(32, 62, 27, 27, C.ink) +
      line('M14 24Q32 12 50 24M14 100Q32 112 50 100', C.orange, 7) +
      oval(180, 62, 16, 16, C.leaf),
  );
/** The face of a clown whom nobody invited. */
export const clownFace = (): Art =>
  art(
    300,
    280,
    many(8, (i) => oval(150 + Math.cos(2.75 + i * 0.56) * 108, 140 + Math.sin(2.75 + i * 0.56) * 96, 42, 42, C.red)) +
      oval(150, 160, 100, 114, C.mist) +
      many(2, (i) => {
        // The eyes sit at 110 and 190, 40 to either side of the face's middle at 150. The diamond
        // is widest at y 134, the height of the eye drawn on it.
        const x = 110 + i * 80;
        return (
          path(`M${x} 84l20 50-20 56-20-56z`, C.violet) + oval(x, 134, 21, 15, C.night) + oval(x, 134, 7, 7, C.yellow)
        );
      }) +
      line('M84 104l46 16M216 104l-46 16', C.night, 8) +
      path('M68 184q82 52 164 0-14 80-82 80t-82-80', C.wine) +
      path('M86 204q64 30 128 0l-10 24-12-8-10 20-14-14-18 18-18-18-14 14-10-20-12 8z', C.white) +
      oval(150, 176, 20, 18, C.red) +
      oval(144, 170, 6, 5, light(0.7)),
  );

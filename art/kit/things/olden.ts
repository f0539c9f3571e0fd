/** Old China and its ghosts: halls, temples, courts, weddings, funerals. */
import { shine } from '../light.ts';
import { type Art, art, C, clip, dark, emoji, light, line, many, oval, path, put, rect } from '../svg.ts';
import { word } from '../words.ts';
import { fit } from './props.ts';

// ---- Halls
/** The double happiness of a wedding. */
export const happiness = (color: string = C.yellow, paper: string | null = C.red): Art =>
  art(
    110,
    110,
    (paper ? rect(4, 4, 102, 102, paper, 10) : '') +
      [33, 77]
        .map((x) => `<g transform="translate(${x} 55) scale(0.52 1)">${put(word('喜', { color }), 0, 0, 84)}</g>`)
        .join('') +
      rect(40, 31, 30, 5, color),
  );
/** Two strips of red paper beside a door, and one above it. */
export const couplet = (text: string, color: string = C.red): Art => {
  // The letters are laid out before the paper because the strip has no length of its own: the
  // height of the finished column decides it.
  const letters = word(text, { font: 'brush', vertical: true, size: 70, color: C.ink, gap: 0.05 });
  // The extra 36 is 18 of bare paper above the column and 18 below, which is why the centre sits
  // at half the letter height plus 18. Change both numbers together or the text slides off centre.
  return art(100, letters.h + 36, rect(0, 0, 100, letters.h + 36, color, 5) + put(letters, 50, letters.h / 2 + 18));
};
/**
 * The board widens with its text while the height stays at 150, so a long name gives a longer
 * plaque and not smaller letters.
 */
export const plaque = (text: string, color: string = C.yellow): Art => {
  const letters = word(text, { font: 'brush', size: 90, color });
  // Letters 200 wide give a board of 280 and a dark field of 252, which leaves a 14-unit oak
  // border on both sides. The 80 and the 52 must keep their difference of 28 for that border to
  // stay even.
  return art(
    letters.w + 80,
    150,
    rect(0, 0, letters.w + 80, 150, C.oak, 12) +
      rect(14, 14, letters.w + 52, 122, C.night, 6) +
      put(letters, (letters.w + 80) / 2, 76),
  );
};
/**
 * What lies on the paper depends on the argument: a string with text becomes a vertical brush
 * column, an Art is fitted as a picture, and the default empty string draws a mountain under a red
 * sun. The paper is inset 22 at the sides and 50 at top and bottom, so at 170 by 360 it measures
 * 126 by 260 and the text gets a box of 110 by 240. Keep w above 60 and h above 120, or that box
 * has no size left.
 */
export const scrollPainting = (inside: Art | string = '', w = 170, h = 360): Art =>
  art(
    w,
    h,
    rect(0, 6, w, 16, C.wood, 7) +
      rect(0, h - 22, w, 16, C.wood, 7) +
      rect(12, 16, w - 24, h - 32, '#cdb894') +
      rect(22, 50, w - 44, h - 100, C.paper) +
      (typeof inside === 'string'
        ? inside
          ? fit(word(inside, { font: 'brush', vertical: true, size: 80 }), w / 2, h / 2, w - 60, h - 120)
          : path(
              `M22 ${h - 50}V${h * 0.6}L${w * 0.4} ${h * 0.4}L${w * 0.6} ${h * 0.62}L${w - 22} ${h * 0.5}V${h - 50}z`,
              '#9aa6ad',
            ) + oval(w * 0.68, h * 0.26, 13, 13, C.red)
        : fit(inside, w / 2, h / 2, w - 56, h - 120)),
  );
/**
 * Returns bare markup in the caller's coordinates, not an Art. Two upright bars stand at the
 * thirds, and the crossbars come from rounding h / 56 to a number of rows: a height of 244 gives 4
 * rows, so 3 bars spaced 61 apart. The same rounding appears in the count and in the spacing and
 * must stay equal in both for the rows to come out even. Heights below 28 round to zero rows, so h
 * has to be larger.
 */
const lattice = (x: number, y: number, w: number, h: number, wood: string) =>
  rect(x, y, w, h, '#f5e7c0') +
  line(
    `M${x + w / 3} ${y}v${h}M${x + (w * 2) / 3} ${y}v${h}` +
      many(Math.round(h / 56) - 1, (i) => `M${x} ${y + ((i + 1) * h) / Math.round(h / 56)}h${w}`),
    wood,
    6,
  );
/**
 * The frame is 18 wide on all sides, and the lattice fills the rest. The shadow is painted after
 * the lattice, so it falls across the bars as well as the paper, and the clip keeps it off the
 * outer frame. At the default size it is scaled to 240 wide and centred at 150, 173.6, a little
 * below the middle.
 */
export const paperWindow = (wood: string = C.walnut, shadow: Art | null = null, w = 300, h = 280): Art =>
  art(
    w,
    h,
    rect(0, 0, w, h, wood, 8) +
      lattice(18, 18, w - 36, h - 36, wood) +
      (shadow ? clip(rect(18, 18, w - 36, h - 36, '#000'), put(shadow, w / 2, h * 0.62, w * 0.8)) : ''),
  );
/** A round window on the night or the day. */
export const moonWindow = (night = true, frame = '#8a6bb0'): Art =>
  art(
    300,
    300,
    oval(150, 150, 150, 150, frame) +
      oval(150, 150, 134, 134, night ? '#2a1f4d' : '#8fd6ff') +
      (night
        ? oval(195, 110, 50, 50, '#ffe9a8') +
          oval(175, 100, 46, 46, '#2a1f4d') +
          many(7, (i) => oval(65 + ((i * 53) % 150), 70 + ((i * 37) % 160), 3, 3, C.white))
        : clip(
            oval(150, 150, 134, 134, '#000'),
            line('M290 250Q190 220 60 90M200 210Q160 150 200 100', C.wood, 13) +
              many(9, (i) => oval(70 + ((i * 41) % 170), 90 + ((i * 29) % 130), 14, 14, '#ffb3cc')),
          )) +
      line('M150 4V296M4 150H296', frame, 9),
  );
/**
 * Shut, the leaves span 28 to 208 and 212 to 392, and the gap of 4 lets the dark backing show as
 * the seam. The 12 studs of a leaf fill three columns and four rows: on the left leaf, stud 11
 * lands at x 176, y 248. Open, the leaves become slanted shapes against the jambs and the dark
 * backing is the doorway. The sill deliberately comes last, covering the foot of both versions,
 * and reaches 10 past the box on either side.
 */
export const redDoor = (open = false, color = '#b8342c'): Art =>
  art(
    420,
    520,
    rect(0, 0, 420, 520, C.walnut, 8) +
      rect(26, 26, 368, 494, C.night) +
      (open
        ? path('M26 26L96 56V500L26 520zM394 26L324 56V500L394 520z', color)
        : rect(28, 28, 180, 492, color) +
          rect(212, 28, 180, 492, color) +
          many(
            2,
            (s) =>
              many(12, (i) => oval(60 + s * 184 + (i % 3) * 58, 80 + Math.floor(i / 3) * 56, 11, 11, C.yellow)) +
              ring(s ? 240 : 180, 340),
          )) +
      rect(-10, 500, 440, 22, C.wood, 6),
  );
/**
 * A door ring with its knob at the top, as bare markup; at y 340 the knob sits at 318. It is a
 * const declared below redDoor, which works because redDoor reads it only when called. Calling
 * redDoor earlier in this module's own loading would throw.
 */
const ring = (x: number, y: number, r = 22) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${C.yellow}" stroke-width="8"/>` +
  oval(x, y - r, 12, 12, C.amber);
/**
 * Four panels of 140 make up the width, and the odd ones hang 10 lower to suggest the folds, hence
 * a box of 420 for panels of 400. The blossoms are scattered by remainders instead of chance, so
 * the screen looks the same on each call. In panel 1, blossom 2 falls at x 34 + 79 % 76 = 37 and y
 * 130 + 123 % 160 = 253. The remainders 76 and 160 keep the flowers inside the coloured field.
 */
export const foldingScreen = (color = '#e9dcc0', wood: string = C.walnut): Art =>
  art(
    560,
    420,
    many(
      4,
      (i) =>
        `<g transform="translate(${i * 140} ${(i % 2) * 10})">${rect(0, 0, 140, 400, wood, 6) + rect(14, 14, 112, 330, color) + rect(14, 354, 112, 34, dark(0.3)) + line(`M${30 + i * 14} 344Q${50 + i * 8} 220 ${90 - i * 6} 150`, C.wood, 7) + many(5, (j) => oval(34 + ((j * 31 + i * 17) % 76), 130 + ((j * 47 + i * 29) % 160), 12, 12, j % 2 ? C.rose : '#ffb3cc'))}</g>`,
    ),
  );
/**
 * Order does the joining here: the red bar covers the flat foot of the backrest, the armrests
 * cover the ends of that bar, and the seat covers its lower edge. Moving a piece earlier would
 * expose those seams.
 */
export const throne = (): Art =>
  art(
    420,
    460,
    path('M60 210V90Q90 10 210 6Q330 10 360 90V210z', C.amber) +
      path('M90 210V104Q120 44 210 40Q300 44 330 104V210z', C.red) +
      put(emoji('dragon'), 210, 126, 120) +
      rect(20, 200, 380, 60, C.red, 20) +
      rect(10, 180, 56, 150, C.amber, 18) +
      rect(354, 180, 56, 150, C.amber, 18) +
      rect(40, 250, 340, 130, C.amber, 10) +
      rect(70, 276, 280, 80, dark(0.14), 8) +
      rect(0, 380, 420, 76, C.wood, 10) +
      rect(0, 380, 420, 18, light(0.25), 8),
  );
/**
 * Only the top, the rails and the apron stretch with w; the legs keep their thickness and stay 36
 * in from the ends. The apron's lower edge runs from right to left in four equal curves, 76 wide
 * at the default 420, and because t mirrors the previous control point they bend up and down by
 * turns. Keep w above 116: the minus signs are written into the path text, so a negative width
 * would produce a double minus.
 */
export const oldTable = (color = '#9c4f3c', w = 420): Art =>
  art(
    w,
    260,
    path(`M20 10Q6 8 2 26H${w - 2}Q${w - 6} 8 ${w - 20} 10z`, color) +
      rect(0, 18, w, 28, color, 8) +
      rect(0, 36, w, 10, dark(0.2), 5) +
      rect(36, 44, 22, 212, color, 6) +
      rect(w - 58, 44, 22, 212, color, 6) +
      path(
        `M58 46H${w - 58}V84q-${(w - 116) / 8} -20-${(w - 116) / 4} 0t-${(w - 116) / 4} 0t-${(w - 116) / 4} 0t-${(w - 116) / 4} 0z`,
        dark(0.25),
      ) +
      rect(58, 190, w - 116, 14, color),
  );
/**
 * The posts and the middle slat run down to the seat or behind it, and the seat is painted
 * afterwards to hide where they end. The parts mirror around x 115, so a shift on one side needs
 * its match on the other.
 */
export const oldChair = (color = '#9c4f3c'): Art =>
  art(
    230,
    340,
    line('M34 170V60Q34 20 115 16T196 60V170', color, 16) +
      rect(92, 20, 46, 160, color, 6) +
      oval(115, 80, 13, 13, light(0.3)) +
      rect(12, 170, 206, 30, color, 8) +
      rect(12, 190, 206, 10, dark(0.2), 4) +
      rect(26, 196, 18, 140, color, 5) +
      rect(186, 196, 18, 140, color, 5) +
      rect(40, 290, 150, 12, color),
  );
/** The judge's desk. */
export const judgeDesk = (color: string = C.red): Art =>
  art(
    560,
    300,
    path('M30 40H530L556 290H4z', color) +
      path('M160 60H400V250H160z', C.navy, { 'stroke-linejoin': 'round' }) +
      oval(280, 150, 66, 66, C.yellow) +
      path('M214 160q33-30 66 0t66 0q-10 56-66 56t-66-56', C.blue) +
      oval(280, 120, 18, 18, C.red) +
      rect(10, 16, 540, 34, C.walnut, 10) +
      rect(90, 0, 60, 24, C.ink, 5) +
      rect(420, -44, 46, 62, C.wood, 6) +
      line('M432-40V-80M444-40V-90M456-40V-76', C.oak, 7),
  );
/**
 * Only the lid and the contents depend on open; the body, bands and lock are shared. The coins are
 * drawn before the body, whose top at y 120 hides the bottoms of the lowest ones. They step
 * through heights 108, 98 and 88, and coins 2 and 6 are red.
 */
export const treasureChest = (open = false): Art =>
  art(
    320,
    260,
    (open
      ? path('M20 120Q10 20 160 20T300 120z', C.wood) +
        rect(34, 90, 252, 50, C.night, 8) +
        many(9, (i) => oval(60 + i * 25, 108 - (i % 3) * 10, 20, 17, i % 4 === 2 ? C.red : C.yellow))
      : path('M16 124Q10 20 160 20T304 124z', C.wood) + path('M60 30h24v94H60zM236 30h24v94h-24z', C.yellow)) +
      rect(16, 120, 288, 130, C.oak, 10) +
      rect(60, 120, 24, 130, C.yellow) +
      rect(236, 120, 24, 130, C.yellow) +
      rect(16, 118, 288, 16, C.yellow, 6) +
      rect(138, 112, 44, 54, C.amber, 8) +
      oval(160, 134, 8, 8, C.ink) +
      rect(156, 136, 8, 18, C.ink, 3),
  );
/**
 * The carrying pole goes first so that the cabin hides its middle and only the ends stick out. A
 * passenger is scaled to 230 wide, more than the 192 of the window, and the clip trims what
 * overflows; with nobody inside, a curtain with two scallops hangs there instead.
 */
export const sedan = (color: string = C.red, who: Art | null = null): Art =>
  art(
    600,
    480,
    line('M6 300H594', C.oak, 18) +
      rect(160, 110, 280, 340, color, 12) +
      rect(204, 180, 192, 180, C.night, 10) +
      (who
        ? clip(rect(204, 180, 192, 180, '#000', 10), put(who, 300, 330, 230))
        : path('M204 180h192v60q-48 30-96 0-48 30-96 0z', C.wine)) +
      path('M130 120Q210 100 240 40H360Q390 100 470 120z', C.wine) +
      oval(300, 34, 22, 22, C.yellow) +
      line('M150 124q20 30 0 50M450 124q-20 30 0 50', C.yellow, 9) +
      rect(170, 390, 260, 40, C.yellow, 6) +
      rect(160, 440, 30, 36, C.oak) +
      rect(410, 440, 30, 36, C.oak),
  );
export const silk = (w = 750, color = '#a3123f'): Art => {
  // Rounding to a whole number of swags lets them fill the width exactly: 750 gives 4 swags of
  // 187.5, and 300 gives 2 of 150. The minimum of 2 guarantees at least one knot, since knots sit
  // only between swags.
  const n = Math.max(2, Math.round(w / 188));
  const s = w / n;
  // The path goes down the right side and then draws the hem leftwards, hence the negative steps,
  // which add up to w before z closes the left side. A control point 60 lower makes the cloth sag
  // 30, to y 180. The knots cover the points where two swags meet.
  return art(
    w,
    220,
    path(`M0 0H${w}V150${many(n, () => `q-${s / 2} 60-${s} 0`)}z`, color) +
      many(n - 1, (i) => oval((i + 1) * s, 156, 24, 24, C.red) + line(`M${(i + 1) * s} 180v34`, C.yellow, 6)),
  );
};
/** Lanterns on a string. */
export const lanterns = (count = 4, text = ''): Art =>
  art(
    count * 130,
    210,
    line(`M0 6Q${count * 65} 50 ${count * 130} 6`, C.walnut, 6) +
      many(count, (i) => {
        // The sine lowers the middle lanterns by up to 12 to follow the sagging string. With 4
        // lanterns the first hangs at about y 30.6 and the second at about 37.1.
        const [x, y] = [65 + i * 130, 26 + Math.sin(((i + 0.5) / count) * Math.PI) * 12];
        // Letters repeat when there are more lanterns than characters, so two characters on four
        // lanterns read 1, 2, 1, 2. The check for empty text also keeps the remainder from being
        // taken with a length of zero. The letter is placed after the lantern so that it lies on
        // top.
        return (
          line(`M${x} ${y - 12}v36`, C.walnut, 6) +
          shine(put(emoji('red-paper-lantern'), x, y + 70, 130)) +
          (text ? put(word(text[i % text.length]!, { font: 'brush', size: 46, color: C.yellow }), x, y + 68) : '')
        );
      }),
  );
/**
 * The text is set at a fixed size of 96 and is not passed through fit, so it suits a single
 * character. It is drawn after the ribs to keep them from crossing it.
 */
export const whiteLantern = (text = '奠'): Art =>
  art(
    170,
    260,
    line('M85 0V24', C.walnut, 6) +
      rect(50, 22, 70, 16, C.ink, 6) +
      oval(85, 118, 80, 88, '#f4efe2') +
      line('M45 40Q20 118 45 196M85 34V202M125 40Q150 118 125 196', dark(0.1), 4) +
      put(word(text, { font: 'brush', size: 96 }), 85, 120) +
      rect(50, 198, 70, 16, C.ink, 6) +
      line('M85 214V256', C.white, 7),
  );

// ---- Temples and funerals
export const incense = (): Art =>
  art(
    160,
    180,
    line('M56 96V30M80 96V16M104 96V30', C.wood, 6) +
      oval(56, 28, 4, 5, C.red) +
      oval(80, 14, 4, 5, C.red) +
      oval(104, 28, 4, 5, C.red) +
      path('M14 92H146Q144 150 110 160H50Q16 150 14 92', C.amber) +
      rect(6, 82, 148, 20, C.yellow, 9) +
      line('M46 158L40 176M114 158L120 176', C.amber, 13),
  );
/**
 * The text goes through fit with a box of 46 by 134, centred on the pale plate, which leaves
 * margins of 7 at the sides and 8 above and below.
 */
export const spiritTablet = (text = '之位'): Art =>
  art(
    120,
    260,
    path('M14 60Q14 10 60 6T106 60V210H14z', C.ink) +
      rect(30, 44, 60, 150, '#d9b86a', 6) +
      fit(word(text, { font: 'brush', vertical: true, size: 50 }), 60, 119, 46, 134) +
      rect(0, 208, 120, 44, C.wood, 8),
  );
/** Shut, ajar, or open with somebody in it. */
export const coffin = ({ open = false, who = null as Art | null, color = '#7a2f2b' } = {}): Art =>
  art(
    680,
    300,
    (open
      ? path('M90 30L620 4L650 50L110 84z', color) +
        path('M90 30L620 4L650 50L110 84z', light(0.12)) +
        path('M30 110H650L636 150H50z', C.night) +
        (who ? clip(rect(0, -200, 680, 340, '#000'), put(who, who.w / 2 + 70, 96, who.w)) : '')
      : path('M6 100Q20 50 60 48H624Q664 50 676 100z', color) + line('M60 66H620', light(0.22), 9)) +
      path('M24 110H656L632 270H56z', color) +
      path('M24 110H656L652 136H30z', dark(0.25)) +
      oval(340, 196, 52, 42, C.yellow) +
      put(word('福', { font: 'brush', color, size: 70 }), 340, 198) +
      rect(90, 266, 70, 30, C.wood, 5) +
      rect(520, 266, 70, 30, C.wood, 5),
  );
/**
 * Leaving out the mound does not change the size of the picture, so the stone keeps its place in a
 * scene either way. The plinth is drawn last, over the foot of the stone.
 */
export const grave = (text = '之墓', mound = true): Art =>
  art(
    340,
    330,
    (mound
      ? path('M6 320Q20 120 170 110T334 320z', '#8a7a63') +
        path('M40 200q30-20 50-10M250 190q30 0 40 20', 'none', {
          stroke: C.green,
          'stroke-width': 9,
          'stroke-linecap': 'round',
        })
      : '') +
      path('M94 320V110Q94 40 170 36T246 110V320z', '#aeb1bf') +
      path('M110 320V116Q112 58 170 54T230 116V320z', light(0.25)) +
      fit(word(text, { font: 'brush', vertical: true, size: 70 }), 170, 200, 90, 200) +
      rect(74, 300, 192, 26, '#8d90a0', 6),
  );
/** A paper servant of a funeral. */
export const paperServant = (color: string = C.jade): Art =>
  art(
    200,
    430,
    path('M40 420L62 190Q100 170 138 190L160 420z', color) +
      path('M62 190L40 300L20 290L46 196zM138 190L160 300L180 290L154 196z', color) +
      line('M100 190V410', light(0.5), 6) +
      path('M60 200L100 240L140 200', 'none', { stroke: C.white, 'stroke-width': 9 }) +
      oval(100, 110, 64, 70, '#f7f3ea') +
      path('M36 100Q34 34 100 34T164 100Q130 70 100 74T36 100', C.ink) +
      oval(42, 60, 16, 16, C.ink) +
      oval(158, 60, 16, 16, C.ink) +
      oval(66, 132, 15, 13, C.rose) +
      oval(134, 132, 15, 13, C.rose) +
      line('M70 104h16M114 104h16', C.ink, 6) +
      oval(100, 146, 9, 6, C.red),
  );
/**
 * The hair curls follow half a sine wave, from y 100 at the ears up to 74 at the middle curl. The
 * head is painted after the robe and covers its collar, and the seven petals come last so that
 * they stand in front of the lap.
 */
export const buddha = (): Art =>
  art(
    400,
    460,
    oval(200, 150, 150, 146, C.amber) +
      oval(200, 150, 126, 122, C.butter) +
      path('M60 390Q60 250 200 240T340 390z', C.yellow) +
      path('M130 260Q200 340 270 260L290 390H110z', C.amber) +
      oval(200, 160, 78, 84, C.yellow) +
      many(9, (i) => oval(134 + i * 16.5, 100 - Math.sin((i / 8) * 3.14) * 26, 13, 13, C.walnut)) +
      oval(200, 70, 24, 20, C.walnut) +
      line('M160 160q12 8 24 0M216 160q12 8 24 0M184 200q16 12 32 0', C.walnut, 6) +
      oval(200, 128, 6, 6, C.red) +
      oval(118, 176, 13, 28, C.yellow) +
      oval(282, 176, 13, 28, C.yellow) +
      path('M150 350q50-30 100 0q-50 30-100 0', C.yellow) +
      many(7, (i) => path(`M${20 + i * 52} 440q24-70 48 0z`, i % 2 ? C.pink : '#ffb3cc')),
  );
/**
 * The web hangs from its top left corner at 0, 0. The cross threads bend where they meet the four
 * spokes, for example at 77, 47 on the spoke to 180, 110, so moving a spoke means moving those
 * points too.
 */
export const cobweb = (): Art =>
  art(
    220,
    220,
    line(
      'M0 0L210 30M0 0L180 110M0 0L110 180M0 0L30 210M90 13Q84 56 77 47T47 77T13 90M150 22Q142 80 128 78T78 128T22 150M205 30Q190 110 176 108T108 176T30 205',
      light(0.6),
      4,
    ),
  );
/**
 * The captive is drawn first to stand behind the bars. Its centre is worked out from its scaled
 * height so that its feet stay at y 450 whatever its shape: an Art of 200 by 240 becomes 300 by
 * 360 and is centred at 270. The feet dip 4 behind the floor beam, which begins at 446.
 */
export const cage = (who: Art | null = null): Art =>
  art(
    420,
    480,
    (who ? put(who, 210, 450 - (300 * who.h) / who.w / 2, 300) : '') +
      rect(10, 20, 400, 26, C.wood, 8) +
      rect(10, 446, 400, 28, C.wood, 8) +
      many(7, (i) => rect(22 + i * 60, 30, 17, 430, C.oak, 6)) +
      rect(10, 220, 400, 18, C.oak, 6),
  );

// ---- Yards
export const well = (): Art =>
  art(
    320,
    360,
    rect(36, 40, 18, 210, C.wood) +
      rect(266, 40, 18, 210, C.wood) +
      path('M10 60L160 4L310 60z', '#6b6f86') +
      line('M44 110H276', C.oak, 16) +
      line('M160 116V200', C.walnut, 5) +
      path('M134 196H186L180 236H140z', C.oak) +
      oval(160, 240, 140, 34, '#9b98ac') +
      oval(160, 238, 114, 22, C.night) +
      path('M20 240Q20 340 50 350H270Q300 340 300 240Q290 274 160 274T20 240', '#b6b3c4') +
      line('M60 290h50M130 320h60M210 292h50', dark(0.14), 6),
  );
export const vat = (water = true): Art =>
  art(
    260,
    240,
    path('M20 50Q-10 190 70 230H190Q270 190 240 50z', '#7d5a4a') +
      path('M44 110q86 30 172 0', 'none', { stroke: light(0.2), 'stroke-width': 9 }) +
      oval(130, 50, 118, 34, '#98705c') +
      oval(130, 50, 96, 23, water ? '#57bdf5' : C.night),
  );
/**
 * The shift of -4 moves the diamond's centre from 136 to 132, the height at which the text is put.
 */
export const jar = (text = '酒', color = '#a8553f'): Art =>
  art(
    180,
    220,
    path('M60 50Q0 80 8 140T60 212H120Q166 200 172 140T120 50z', color) +
      rect(52, 36, 76, 24, dark(0.3), 8) +
      path('M46 40Q50 4 90 4T134 40z', C.red) +
      path('M60 136L90 100L120 136L90 172z', C.red, { transform: 'translate(0 -4)' }) +
      put(word(text, { color: C.yellow, size: 40 }), 90, 132),
  );
/**
 * The studs drop from y 194 at the edges to 206 in the middle to follow the curved foot of the
 * body. The rim and skin come last and cover its flat top edge.
 */
export const drum = (): Art =>
  art(
    260,
    260,
    path('M20 60Q-6 130 20 200Q130 240 240 200Q266 130 240 60z', C.red) +
      many(9, (i) => oval(34 + i * 24, 206 - Math.abs(i - 4) * 3, 5, 5, C.yellow)) +
      oval(130, 60, 112, 36, C.walnut) +
      oval(130, 56, 104, 31, '#f5e7c0'),
  );
/**
 * Without a fire the mouth simply stays dark. The flame is centred at 106, the middle of an
 * opening that runs from 60 to 152, so both have to move together.
 */
export const earthStove = (burns = true): Art =>
  art(
    420,
    260,
    rect(10, 60, 400, 196, '#b98f6b', 14) +
      line('M10 110H410M10 170H410', dark(0.08), 6) +
      path('M60 256V180q46-50 92 0v76z', C.night) +
      (burns ? shine(put(emoji('fire'), 106, 216, 66)) : '') +
      oval(140, 62, 100, 24, C.ink) +
      oval(310, 62, 70, 18, C.ink) +
      oval(140, 54, 84, 16, '#8a6a55') +
      oval(140, 50, 14, 9, C.oak),
  );
/**
 * The bowl is drawn over the top of the handle, and the flame, 110 wide in a box of 120, is added
 * last.
 */
export const torch = (): Art =>
  art(
    120,
    320,
    rect(48, 120, 24, 196, C.wood, 8) + path('M26 110H94L82 160H38z', C.ink) + shine(put(emoji('fire'), 60, 62, 110)),
  );
/** A ghost's blue fire. */
export const wisp = (): Art => emoji('fire', { '#ff6723': '#3f7fff', '#ffb02e': '#26c9fc', '#fff478': '#e6fbff' });

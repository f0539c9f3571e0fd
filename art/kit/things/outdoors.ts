/** Out of doors: trees, houses, fences, vehicles, signs. */
import { shine } from '../light.ts';
import { type Art, art, C, clip, dark, light, line, many, oval, path, put, rect } from '../svg.ts';
import { word } from '../words.ts';
import { fit } from './props.ts';

// ---- Plants and ground
export const tree = (color: string = C.leaf, fruit: string | null = null): Art =>
  art(
    340,
    500,
    path('M146 280H194L206 496H134z', C.wood) +
      line('M170 330L110 260M172 300L230 240', C.wood, 18) +
      oval(170, 150, 140, 130, color) +
      oval(84, 200, 82, 76, color) +
      oval(256, 200, 82, 76, color) +
      path('M60 250Q170 300 290 240Q250 280 170 280T60 250', dark(0.12)) +
      oval(130, 100, 44, 30, light(0.25)) +
      (fruit ? many(7, (i) => oval(70 + ((i * 83) % 210), 90 + ((i * 61) % 150), 15, 15, fruit)) : ''),
  );
/**
 * The three triangles are one path, so a single colour and stroke apply to them all; the stroke is
 * in the fill colour with round joins, which blunts the sharp corners and adds 6 units all round.
 * The trunk comes first and starts at y 400, so the lowest triangle, which ends at 420, hides its
 * top. The dark halves share the centre line x 140 and must move with the triangles.
 */
export const pine = (color: string = C.green): Art =>
  art(
    280,
    500,
    rect(122, 400, 36, 96, C.wood) +
      path('M140 10L60 180H220zM140 110L36 290H244zM140 220L14 420H266z', color, {
        stroke: color,
        'stroke-width': 12,
        'stroke-linejoin': 'round',
      }) +
      path('M140 10L220 180H140zM140 110L244 290H140zM140 220L266 420H140z', dark(0.12)),
  );
/**
 * Fifteen strands hang from an arc over the crown: the sine lifts the middle ones by 40 and leaves
 * the ends at y 150. The factor (i - 7) is zero in the middle and changes sign there, so strand 0
 * swings 14 to the left, strand 7 hangs straight and strand 14 swings 14 to the right. Lengths
 * come from (i * 37) % 90, giving 210, 247, 284, 231 and so on, uneven but the same on every call.
 */
export const willow = (color = '#8fc95a'): Art =>
  art(
    420,
    520,
    path('M196 516Q214 340 180 190L220 170Q246 340 244 516z', C.wood) +
      oval(206, 140, 150, 96, color) +
      line(
        many(
          15,
          (i) =>
            `M${66 + i * 20} ${150 - Math.sin((i / 14) * 3.14) * 40}q${(i - 7) * 3} 130 ${(i - 7) * 2} ${210 + ((i * 37) % 90)}`,
        ),
        color,
        13,
      ),
  );
/**
 * The three main branches start inside the trunk, at y 300, 260 and 230, so their ends leave no
 * visible joint while both share one colour. The twigs start again with M at a bend of a branch,
 * such as 90 200; if a bend moves, its twig has to move too.
 */
export const deadTree = (color = '#5a4658'): Art =>
  art(
    380,
    520,
    path('M164 516Q190 360 176 220H212Q216 360 240 516z', color) +
      line(
        'M188 300L90 200L40 210M90 200L80 110M200 260L300 150L350 170M300 150L296 60M192 230L200 110L150 40M200 110L240 50',
        color,
        17,
      ),
  );
/**
 * Blossoms are scattered by multiplying the index and taking a remainder, so the tree looks
 * irregular yet draws the same each time. Cluster 3 has 273 % 290 = 273 and 201 % 180 = 21, which
 * puts it at 333, 81. The small petals come last to lie on the clusters, rose for even indexes and
 * white for odd ones.
 */
export const blossomTree = (color = '#ffb3cc'): Art =>
  art(
    400,
    500,
    line('M200 490V300L110 200M200 320L300 200M200 300V170', C.wood, 30) +
      many(9, (i) => oval(60 + ((i * 91) % 290), 60 + ((i * 67) % 180), 66, 54, color)) +
      many(16, (i) => oval(50 + ((i * 53) % 310), 50 + ((i * 79) % 190), 9, 9, i % 2 ? C.white : C.rose)),
  );
/**
 * The long rectangle fills the gaps between the three ovals and gives the bush a level foot. A
 * flower and its yellow heart repeat the same position formula and have to be changed together.
 * Passing null leaves the bush bare, while leaving the argument out gives pink flowers.
 */
export const bush = (color: string = C.leaf, flowers: string | null = C.pink): Art =>
  art(
    320,
    150,
    oval(70, 100, 68, 50, color) +
      oval(160, 76, 84, 74, color) +
      oval(250, 100, 68, 50, color) +
      rect(10, 100, 300, 46, color, 20) +
      (flowers
        ? many(
            7,
            (i) =>
              oval(40 + ((i * 67) % 250), 56 + ((i * 31) % 70), 10, 10, flowers) +
              oval(40 + ((i * 67) % 250), 56 + ((i * 31) % 70), 4, 4, C.yellow),
          )
        : ''),
  );
/**
 * The order inside one cane matters: the joints go over the stem and the leaves over both. A cane
 * is finished before the next begins, so leaves of a later cane may cover an earlier one.
 */
export const bamboo = (): Art =>
  art(
    260,
    520,
    many(4, (i) => {
      // Canes stand 58 apart, at x 40, 98, 156 and 214. The odd ones are set 40 lower with their
      // joints 30 lower, so the rings of neighbours do not line up.
      const x = 40 + i * 58;
      return (
        rect(x, 10 + (i % 2) * 40, 24, 500, i % 2 ? C.green : '#6cbb3c', 8) +
        line(
          many(5, (j) => `M${x} ${100 + j * 90 + (i % 2) * 30}h24`),
          dark(0.25),
          5,
        ) +
        path(
          `M${x + 20} ${120 + i * 60}q40-30 60-10q-30 24-60 10zM${x + 4} ${180 + i * 50}q-40-26-58-4q28 22 58 4z`,
          C.leaf,
        )
      );
    }),
  );
/**
 * The right stone is drawn twice with the same outline, once in the colour and once as a tint,
 * which sets it off from the left stone it overlaps. Both outlines must stay identical or the tint
 * spills over the edge.
 */
export const rocks = (color = '#b6b3c4'): Art =>
  art(
    300,
    150,
    path('M10 146Q20 60 90 40Q150 30 170 146z', color) +
      path('M130 146Q150 80 210 76Q280 80 292 146z', color) +
      path('M130 146Q150 80 210 76Q280 80 292 146z', dark(0.12)) +
      line('M60 76q20-16 40-14', light(0.5), 8),
  );
/**
 * The ovals together span x 4 to 256 and y 4 to 106, which leaves a margin of 4 inside the 260 by
 * 110 box.
 */
export const cloud = (color: string = C.white): Art =>
  art(260, 110, oval(80, 74, 76, 32, color) + oval(130, 50, 56, 46, color) + oval(186, 72, 70, 34, color));

// ---- Fences, posts, signs
export const fence = (color: string = C.paper, w = 520): Art =>
  art(
    w,
    180,
    rect(0, 60, w, 18, color, 6) +
      rect(0, 120, w, 18, color, 6) +
      rect(0, 60, w, 18, dark(0.12), 6) +
      rect(0, 120, w, 18, dark(0.12), 6) +
      many(Math.floor(w / 52), (i) => path(`M${i * 52 + 8} 30l18-22 18 22V176H${i * 52 + 8}z`, color)),
  );
/**
 * Courses are 36 high and bricks 80 wide; odd courses shift by 40, half a brick, so the upright
 * joints alternate. With h 260 there are floor(244 / 36) = 6 courses, and the 28 units left at the
 * bottom stay without upright joints. The coping is painted last, covers the top of the first
 * course and juts out 8 on both sides.
 */
export const brickWall = (color = '#d9897a', w = 600, h = 260): Art =>
  art(
    w,
    h,
    rect(0, 16, w, h - 16, color) +
      line(
        many(
          Math.floor((h - 16) / 36),
          (r) =>
            `M0 ${52 + r * 36}H${w}${many(Math.ceil(w / 80), (i) => `M${i * 80 + (r % 2) * 40} ${16 + r * 36}v36`)}`,
        ),
        light(0.35),
        5,
      ) +
      rect(-8, 0, w + 16, 28, dark(0.3), 8),
  );
/**
 * The legs start at y 110, behind the seat that begins at 104, so they have to be painted before
 * it. The tint over the lower 12 units of the seat reads as its front edge.
 */
export const bench = (color: string = C.oak): Art =>
  art(
    420,
    200,
    line('M60 110V190M360 110V190', C.ink, 14) +
      rect(10, 20, 400, 26, color, 10) +
      rect(10, 54, 400, 26, color, 10) +
      rect(0, 104, 420, 30, color, 10) +
      rect(0, 122, 420, 12, dark(0.15), 6),
  );
/**
 * The cone of light is painted first so that the post and the lamp stand in front of it. The glass
 * has the same outline whether lit or not; when `on` is set it takes another colour and passes
 * through `shine`, as the cone does. The cap and the collar follow the glass to cover its upper
 * and lower edges.
 */
export const streetLamp = (on = false): Art =>
  art(
    200,
    620,
    (on ? shine(path('M60 110L0 420H200L140 110z', 'rgba(255,226,130,0.28)')) : '') +
      rect(92, 120, 16, 480, C.navy, 5) +
      rect(70, 590, 60, 26, C.navy, 8) +
      (on ? shine(path('M58 50H142L128 118H72z', '#fff0a8')) : path('M58 50H142L128 118H72z', '#dfe9f5')) +
      path('M46 50Q100-10 154 50z', C.navy) +
      rect(66, 112, 68, 12, C.navy, 5),
  );
/**
 * The order of the array is the order from top to bottom, at y 50, 124 and 198. Only the lamp
 * equal to `lit` looks up its colour, the other two get the dull one: with 'yellow', index 1
 * lights up at y 124.
 */
export const trafficLight = (lit: 'red' | 'yellow' | 'green' = 'red'): Art =>
  art(
    120,
    560,
    rect(52, 230, 16, 326, C.steel) +
      rect(14, 6, 92, 236, C.ink, 24) +
      (['red', 'yellow', 'green'] as const)
        .map((c, i) =>
          oval(60, 50 + i * 74, 28, 28, c === lit ? { red: C.red, yellow: C.yellow, green: C.leaf }[c] : '#5c4a58'),
        )
        .join(''),
  );
/**
 * Painting goes from back to front: posts, glass, bench, then the name board over the tops of the
 * posts. `fit` scales the name to at most 500 by 40 around 280, 41, the middle of the board, so a
 * long name becomes smaller and does not run over.
 */
export const busStop = (text = '公交站'): Art =>
  art(
    560,
    460,
    rect(20, 40, 18, 416, C.steel) +
      rect(522, 40, 18, 416, C.steel) +
      rect(44, 80, 470, 250, 'rgba(200,235,250,0.7)', 6) +
      rect(80, 330, 400, 26, C.oak, 8) +
      line('M120 356V440M440 356V440', C.steel, 12) +
      rect(0, 16, 560, 50, C.blue, 14) +
      fit(word(text, { color: C.white, size: 40 }), 280, 41, 500, 40),
  );
/**
 * Without texts a single board is drawn. Even boards point right and odd ones left, 72 high and 92
 * apart, which leaves gaps of 20. The fourth board ends at y 388, inside the height of 420; a
 * fifth would run from 408 to 480, so more names need a taller post and box.
 */
export const signpost = (...texts: string[]): Art =>
  art(
    320,
    420,
    rect(150, 10, 20, 406, C.wood, 6) +
      (texts.length ? texts : ['村口'])
        .map(
          (t, i) =>
            path(i % 2 ? `M300 ${40 + i * 92}H60l-40 36 40 36H300z` : `M20 ${40 + i * 92}H260l40 36-40 36H20z`, C.oak) +
            fit(word(t, { color: C.paper, size: 44 }), 160, 76 + i * 92, 210, 48),
        )
        .join(''),
  );
/**
 * The frame is two outlines on the same rectangle, a thick one in the colour and a thin white one
 * over it, which looks like a glass tube with a bright core. Only the tube and the letters go
 * through `shine`; the night-coloured board stays outside it.
 */
export const neon = (text: string, color: string = C.rose): Art => {
  // The letters are made first because their width sets all the rest. Letters 300 wide give a
  // board of 380 and a frame of 352, from 14 to 366, with the words centred at 190.
  const letters = word(text, { size: 110, color: C.white, weight: 1.5, edge: [color, 4] });
  return art(
    letters.w + 80,
    190,
    rect(0, 0, letters.w + 80, 190, C.night, 24) +
      shine(
        `<rect x="14" y="14" width="${letters.w + 52}" height="162" rx="16" fill="none" stroke="${color}" stroke-width="8"/><rect x="14" y="14" width="${letters.w + 52}" height="162" rx="16" fill="none" stroke="${C.white}" stroke-width="2.500"/>` +
          put(letters, (letters.w + 80) / 2, 92),
      ),
  );
};
/**
 * The hem has five scallops of 88 units, and the paper-coloured panels are the second and fourth.
 * Their lower edges repeat the hem's curves through 98, 186, 274 and 362, so a change to the hem
 * needs the same change in both panels.
 */
export const parasol = (color: string = C.red): Art =>
  art(
    460,
    520,
    rect(224, 40, 14, 470, C.oak, 5) +
      path(
        'M10 190Q40 20 230 16T450 190Q405 160 362 190Q318 160 274 190Q230 160 186 190Q142 160 98 190Q54 160 10 190',
        color,
      ) +
      path(
        'M98 190Q110 60 230 16Q186 80 186 190Q142 160 98 190M274 190Q274 80 230 16Q350 60 362 190Q318 160 274 190',
        C.paper,
      ),
  );
/**
 * The light tint covers just the left slope: its inner edge runs down the seam and then along the
 * left side of the opening, which therefore keeps its darkness.
 */
export const tent = (color: string = C.orange): Art =>
  art(
    460,
    300,
    path('M230 10L450 290H10z', color, { stroke: color, 'stroke-width': 10, 'stroke-linejoin': 'round' }) +
      path('M230 90L300 290H160z', C.night) +
      path('M230 10L230 90L160 290H10z', light(0.15)),
  );

// ---- Buildings
/** A house front: its ground floor is a shop when it has a name. */
export function house(
  color = '#ffe08a',
  { shop = '', floors = 3, w = 320, lit = 0, seed = 1, roof = 'flat' as 'flat' | 'tiles' | 'gable' } = {},
): Art {
  // Height grows from the floors: 60 for the top, 130 a floor and 190 for a shop. Three floors
  // make 450, or 640 with a shop. The shop front is measured upwards from h, so it lands below the
  // last row of windows.
  const h = 60 + floors * 130 + (shop ? 190 : 0);
  // Windows are numbered from left to right and then downwards, three to a floor. That number
  // decides the place, the light and the flower box, so the same arguments give the same house.
  const windows = many(floors * 3, (i) => {
    // The width without margins is split into three columns and a window of 62 is centred in its
    // column. With w 320 a column is 84 wide, the inset is 11, and the windows start at x 45, 129
    // and 213.
    const [x, y] = [34 + (i % 3) * ((w - 68) / 3) + ((w - 68) / 3 - 62) / 2, 74 + Math.floor(i / 3) * 130];
    // Steps of 7 modulo 10 run through all ten digits, so `lit` is close to the share of bright
    // windows: 0 lights none and 1 lights all. With seed 1, window 0 gives 0.5 and window 1 gives
    // 0.2, so `lit` 0.5 lights the second but not the first. For whole numbers, seed * 5 adds
    // either 0 or 5, so only odd or even matters here.
    const bright = ((i * 7 + seed * 5) % 10) / 10 < lit;
    // Any `lit` above 0 also means night: windows that stay dark turn violet, not the pale blue of
    // the day.
    const glass = bright ? '#ffd873' : lit ? '#5d5a86' : '#c9ecff';
    // The flower box appears on every fourth window, and a whole-number seed shifts which: with
    // seed 1 these are windows 3 and 7.
    return (
      rect(x - 6, y - 6, 74, 94, C.paper, 8) +
      (bright ? shine(rect(x, y, 62, 80, glass, 5)) : rect(x, y, 62, 80, glass, 5)) +
      line(`M${x + 31} ${y}v80M${x} ${y + 34}h62`, C.paper, 5) +
      ((i * 5 + seed) % 4 === 0
        ? rect(x - 8, y + 76, 78, 16, C.wood, 5) +
          many(3, (j) => oval(x + 10 + j * 21, y + 74, 12, 9, j % 2 ? C.rose : C.leaf))
        : '')
    );
  });
  // All three roofs are built and one is picked by name, so a new kind needs an entry here and in
  // the type of `roof`. The roofs reach past the walls on both sides, and the gable rises to y
  // -90, which h does not count.
  const top = {
    flat:
      rect(-12, 0, w + 24, 36, dark(0.28), 12) +
      rect(-12, 0, w + 24, 36, color, 12) +
      rect(-12, 0, w + 24, 36, dark(0.22), 12),
    tiles:
      path(`M-30 54Q10 40 30-6H${w - 30}Q${w - 10} 40 ${w + 30} 54z`, '#6b6f86') +
      line(
        many(Math.floor(w / 30), (i) => `M${24 + i * 30} 0v48`),
        dark(0.25),
        6,
      ),
    gable:
      path(`M-20 50L${w / 2}-90L${w + 20} 50z`, C.red, {
        stroke: C.red,
        'stroke-width': 10,
        'stroke-linejoin': 'round',
      }) + oval(w / 2, -8, 26, 26, '#c9ecff'),
  }[roof];
  // The awning comes last because it has to hide the upper edges of the shop window and the door.
  // Its six stripes divide w - 28, about 48.7 each when w is 320. An empty `shop` gives an empty
  // string here and no extra height above.
  const front = shop
    ? rect(14, h - 186, w - 28, 56, C.wine, 8) +
      fit(word(shop, { color: C.yellow, size: 50 }), w / 2, h - 158, w - 60, 46) +
      (lit ? shine(rect(26, h - 120, w * 0.5, 86, '#ffe9a8', 6)) : rect(26, h - 120, w * 0.5, 86, '#bfe9fb', 6)) +
      rect(w * 0.68, h - 122, w * 0.24, 122, C.wood, 5) +
      oval(w * 0.72, h - 60, 6, 6, C.yellow) +
      many(6, (i) =>
        path(
          `M${14 + (i * (w - 28)) / 6} ${h - 132}h${(w - 28) / 6}v14q-${(w - 28) / 12} 22-${(w - 28) / 6} 0z`,
          i % 2 ? C.paper : C.red,
        ),
      )
    : '';
  // The roof goes last to cover the top edge of the wall, which starts at y 20. The shade on the
  // right is painted before the windows and so darkens only the wall.
  return art(
    w,
    h,
    rect(0, 20, w, h - 20, color, 8) + rect(w - 26, 20, 26, h - 20, dark(0.07), 8) + windows + front + top,
  );
}
/** An old Chinese house with a curved roof; doors shut or open on the dark. */
export const manor = (name = '', { w = 620, open = false, wall = '#e8dcc8', wood = '#9c3b34' } = {}): Art =>
  art(
    w,
    520,
    rect(30, 190, w - 60, 320, wall) +
      rect(30, 470, w - 60, 50, '#a9a4b5') +
      many(4, (i) => rect(36 + (i * (w - 100)) / 3, 180, 28, 300, wood, 6)) +
      rect(w / 2 - 86, 250, 172, 226, C.walnut, 4) +
      (open
        ? rect(w / 2 - 74, 262, 148, 214, C.night) +
          path(`M${w / 2 - 74} 262l-34 20v204l34-10zM${w / 2 + 74} 262l34 20v204l-34-10z`, wood)
        : rect(w / 2 - 74, 262, 72, 214, wood) +
          rect(w / 2 + 2, 262, 72, 214, wood) +
          `<circle cx="${w / 2 - 20}" cy="370" r="11" fill="none" stroke="${C.yellow}" stroke-width="6"/><circle cx="${w / 2 + 20}" cy="370" r="11" fill="none" stroke="${C.yellow}" stroke-width="6"/>`) +
      many(2, (i) => {
        // The windows mirror each other: the left one runs from 84 to 176, the right one from w -
        // 176 to w - 84. The door frame starts at w / 2 - 86, so they stay clear of it while w is
        // over 524.
        const x = i ? w - 176 : 84;
        return (
          rect(x, 276, 92, 110, C.walnut, 4) +
          rect(x + 8, 284, 76, 94, '#f5e7c0') +
          line(`M${x + 33} 284v94M${x + 59} 284v94M${x + 8} 315h76M${x + 8} 347h76`, C.walnut, 5)
        );
      }) +
      path(
        `M-20 196Q50 176 90 60H${w - 90}Q${w - 50} 176 ${w + 20} 196Q${w + 14} 214 ${w - 20} 214H20Q-14 214-20 196`,
        '#565a72',
      ) +
      line(
        many(Math.floor((w - 180) / 34), (i) => {
          // Ribs lean away from the middle by a fifth of their distance to it. With w 620 the
          // first goes from 106 to 65.2, the seventh drops straight at 310 and the twelfth goes
          // from 480 to 514, which follows the spread of the roof.
          const x = 106 + i * 34;
          return `M${x} 70L${x + (x - w / 2) * 0.2} 200`;
        }),
        dark(0.3),
        8,
      ) +
      rect(70, 40, w - 140, 30, '#43475e', 12) +
      (name
        ? rect(w / 2 - 110, 196, 220, 52, C.night, 6) +
          fit(word(name, { font: 'brush', color: C.yellow, size: 50 }), w / 2, 222, 190, 44)
        : ''),
  );
/**
 * Door and window are painted over the wall's two lines to interrupt them. The roof comes after
 * the wall because it hangs over by 50 on both sides and hides the wall's upper edge; its straws
 * all start from one point, 210 24, under the ridge.
 */
export const hut = (): Art =>
  art(
    420,
    380,
    rect(50, 160, 320, 214, '#d8b483', 8) +
      line('M50 220H370M50 290H370', dark(0.1), 5) +
      rect(220, 220, 90, 154, C.wood, 5) +
      rect(90, 210, 86, 76, C.walnut, 5) +
      rect(98, 218, 70, 60, '#fff1c9') +
      path('M0 190Q120 110 210 14Q300 110 420 190Q210 150 0 190', '#e0b95a') +
      line('M210 24L60 168M210 24L140 158M210 24V152M210 24L280 158M210 24L360 168', '#b98c35', 7),
  );

// ---- Vehicles, seen from the side, heading left
const wheel = (x: number, y: number, r = 44) =>
  oval(x, y, r, r, C.ink) + oval(x, y, r * 0.55, r * 0.55, C.silver) + oval(x, y, r * 0.2, r * 0.2, C.ink);
/** `driver` looks out of the front window. */
export const car = (color: string = C.red, { sign = '' as string, driver = null as Art | null } = {}): Art =>
  art(
    620,
    300,
    (sign ? rect(280, 0, 110, 34, C.yellow, 8) + fit(word(sign, { font: 'text', size: 26 }), 335, 16, 96, 26) : '') +
      path('M150 150Q190 34 260 30H400Q470 34 510 150z', color) +
      path('M182 146Q212 56 266 54H316V146z', '#c9ecff') +
      path('M336 54H396Q444 58 474 146H336z', '#c9ecff') +
      (driver
        ? clip(path('M182 146Q212 56 266 54H316V146z', '#000'), put(driver, 254, 204, 130))
        : path('M216 146L258 58h26l-42 88z', light(0.6))) +
      path('M16 222Q10 160 60 150L160 138H510Q596 146 606 200V236Q606 250 590 250H30Q16 250 16 222', color) +
      rect(16, 220, 590, 32, dark(0.16), 14) +
      line('M326 150V240', dark(0.18), 5) +
      rect(344, 166, 44, 11, light(0.7), 5) +
      path('M22 176q30-8 40 10t-44 16z', '#fff0a8') +
      rect(582, 172, 24, 34, '#ff8687', 8) +
      wheel(136, 244) +
      wheel(490, 244),
  );
/**
 * Windows of 122 repeat every 142, from x 170 to 860, and their glints move by the same step to
 * stay on the glass. The line at x 91 splits the front pane in its middle and uses the body colour
 * so that it looks like a frame. The route board ends at y 72, just above the windows at 80.
 */
export const bus = (color: string = C.jade, text = '404路'): Art =>
  art(
    900,
    420,
    rect(10, 30, 880, 340, color, 40) +
      rect(10, 290, 880, 80, dark(0.14), 30) +
      many(
        5,
        (i) =>
          rect(170 + i * 142, 80, 122, 130, '#c9ecff', 14) +
          path(`M${200 + i * 142} 80h30l-40 130h-20V170z`, light(0.5)),
      ) +
      rect(36, 80, 110, 270, '#c9ecff', 14) +
      line('M91 84V346', color, 9) +
      rect(300, 38, 240, 34, C.night, 8) +
      fit(word(text, { color: C.orange, size: 30 }), 420, 55, 220, 28) +
      wheel(230, 368, 46) +
      wheel(720, 368, 46),
  );
/**
 * The load is painted first so that the side of the bed hides its foot. A square load is drawn 260
 * wide around y 150 and ends at 280, behind the planks between 230 and 310. With null the bed
 * stays empty.
 */
export const truck = (color: string = C.blue, load: Art | null = null): Art =>
  art(
    760,
    380,
    (load ? put(load, 500, 240 - (220 * load.h) / load.w / 2 + 20, 260) : '') +
      rect(240, 230, 510, 80, C.oak, 8) +
      line('M330 232V308M430 232V308M530 232V308M630 232V308', dark(0.2), 6) +
      path('M20 310V200L70 80Q76 66 94 66H220V310z', color) +
      path('M54 190L92 92H190V190z', '#c9ecff') +
      rect(10, 296, 740, 24, C.ink, 8) +
      wheel(120, 326, 48) +
      wheel(560, 326, 48) +
      wheel(664, 326, 48),
  );
/**
 * The light band along the rim starts with the same curve as the hull's upper edge, so both paths
 * have to change together. T mirrors the first half of the curve, which keeps bow and stern alike.
 */
export const boat = (color: string = C.wood): Art =>
  art(
    560,
    200,
    path('M6 60Q80 100 280 100T554 60Q520 190 420 190H140Q40 190 6 60', color) +
      path('M6 60Q80 100 280 100T554 60L548 84Q470 122 280 122T12 84z', light(0.25)) +
      line('M140 150H420', dark(0.2), 6),
  );
/**
 * The load is scaled to a width of 260 and its centre is raised by half the scaled height, so its
 * foot rests at y 168 whatever its proportions. That is 8 below the top of the bed, which is
 * painted later and hides the foot. A load of 200 by 100 becomes 130 high and is centred at y 103.
 * The wheel follows from rim to spokes to hub, each over the last.
 */
export const cart = (load: Art | null = null): Art =>
  art(
    480,
    300,
    (load ? put(load, 270, 168 - (260 * load.h) / load.w / 2, 260) : '') +
      rect(110, 160, 320, 60, C.oak, 8) +
      line('M110 176L10 140', C.wood, 16) +
      oval(280, 232, 62, 62, C.walnut) +
      oval(280, 232, 46, 46, C.butter) +
      line('M280 186V278M234 232H326M248 200L312 264M312 200L248 264', C.walnut, 8) +
      oval(280, 232, 12, 12, C.walnut),
  );

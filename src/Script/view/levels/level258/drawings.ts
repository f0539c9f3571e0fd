/*
 * Draws the haunted inn: the guest in his several states, the room with its furniture, what enters
 * it by night, and the closing picture and cover. Things that change have one drawing per state on
 * the same canvas or width, such as the cabinet shut, ajar and open, so one can replace another
 * without shifting. Small builders, `scroll`, `cupboard`, `leaf`, `coin`, `sole` and `shoe`, give
 * strings or pictures that the exports put together. Within a picture, later shapes cover earlier
 * ones.
 */
import {
  type Art,
  art,
  C,
  clip,
  cobweb,
  cut,
  dark,
  doll,
  emoji as e,
  glow,
  light,
  line,
  many,
  mix,
  oldTable,
  oval,
  path,
  photo,
  print,
  put,
  rect,
  sfx,
  silhouette,
  spiritTablet,
  whiteLantern,
  word,
} from '#art/kit/index.ts';

const [WALL, BEAM, LACQUER, GOLD, MOON] = ['#56627a', '#35283a', '#6e2f2c', '#d9a23a', '#a9d4dc'];
const brush = (text: string, size: number, color: string = C.ink) => word(text, { size, color, font: 'brush' });

export const guest = doll('man', {
  hair: 'spiky',
  wear: 'courier',
  colors: [C.orange],
  hat: ['beanie', C.jade],
  mood: 'nervous',
  arms: ['down', 'hold'],
});
/** Caught in a net, head down: what hangs swings by its lower end. */
export const caught = (() => {
  // Works from the guest's own width and height, so net and man keep fitting if the doll's size
  // changes.
  const man = guest.as({ mood: 'terrified', arms: ['high', 'high'] });
  const [w, h] = [man.w, man.h];
  // The outline starts at the knot in the top middle, bulges to both sides and closes below. The
  // control point at 1.06 of the height lies outside the picture, but the curve itself sinks only
  // to 0.96.
  const bag = `M${w / 2} 6C${w * 0.1} ${h * 0.16} ${w * 0.02} ${h * 0.5} ${w * 0.12} ${h * 0.86}Q${w / 2} ${h * 1.06} ${w * 0.88} ${h * 0.86}C${w * 0.98} ${h * 0.5} ${w * 0.9} ${h * 0.16} ${w / 2} 6z`;
  // Two sets of slanting lines, 60 apart, each running the full height `h` down and the same
  // distance to the right or left, which makes the meshes. They overshoot the bag and are clipped
  // to it below.
  const mesh = many(16, (i) => `M${i * 60 - h} 0l${h} ${h}M${i * 60} 0l${-h} ${h}`);
  const net = mix(
    w,
    h,
    [man, w / 2, h / 2, w * 0.92],
    clip(path(bag, '#000'), line(mesh, '#c9a86a', 6)),
    path(bag, 'none', { stroke: '#c9a86a', 'stroke-width': 9 }),
    oval(w / 2, 14, 15, 14, '#a88a50'),
  );
  // The upright drawing is turned by 180 degrees as a whole, which brings the knot to the lower
  // end and the man's head down. Half a turn keeps the box, so `w` and `h` still hold.
  return mix(w, h, [net, w / 2, h / 2, w, 180]);
})();
export const crouching = guest.as({ posture: 'kneel', arms: ['head', 'head'], mood: 'scared' });
export const ghost = doll('ghost', {
  wear: 'qipao',
  colors: ['#b8142c'],
  hat: ['flower', C.white],
  eyes: 'hollow',
  mood: 'evil',
});

// ---- The room
const lattice = (x: number, y: number) =>
  rect(x - 210, y - 190, 420, 380, BEAM, 10) +
  rect(x - 186, y - 166, 372, 332, '#1c2748') +
  oval(x + 130, y - 110, 34, 34, '#f4f0d0') +
  line(`M${x + 186} ${y + 60}q-90-10-130-70m60 50l-70 20`, '#0f1428', 12) +
  rect(x - 186, y - 166, 170, 332, MOON) +
  line(
    `M${x - 130} ${y - 166}v332M${x - 72} ${y - 166}v332M${x - 14} ${y - 166}v332${many(4, (i) => `M${x - 186} ${y - 100 + i * 66}h170`)}`,
    BEAM,
    10,
  );
/**
 * The house rules double as hints and follow the order of `HauntRound` in data.ts: coffin 0, paper
 * money 1, shoes 3, tablet 5, lamp 6, mirror 7, cabinet 9. If the rounds change places, these
 * lines have to follow.
 */
const rules = mix(
  500,
  420,
  rect(0, 0, 500, 420, '#e3d2a4', 6),
  [brush('住店须知', 72, C.wine), 250, 70],
  [print('棺盖严，纸烧净\n鞋摆床前莫出窗\n牌位上桌灯不灭\n镜照邪画，蹲进柜', 54, C.ink, { gap: 0.3 }), 250, 260],
);
/**
 * The content is clipped to the paper, from 16 to 244 across and 10 to 390 down. The rods come
 * last, to cover its upper and lower edges.
 */
const scroll = (...inside: string[]) =>
  mix(
    260,
    400,
    rect(16, 10, 228, 380, '#d9cfae'),
    clip(rect(16, 10, 228, 380, '#000'), inside.join('')),
    rect(0, 0, 260, 22, BEAM, 11),
    rect(0, 378, 260, 22, BEAM, 11),
  );
/**
 * Shared by the harmless scroll on the wall and by `painting`, so that the haunted one is
 * recognisably the same landscape.
 */
const hills = path('M16 330L90 170L140 250L180 200L244 330V390H16z', '#7d9088');
/**
 * The floorboards fan out from the middle: the first runs from x 0 to -740, the last from 1494 to
 * 2230. The dark opening at the left, 338 by 584, has rain in it and is slightly smaller than
 * `door`, 340 by 590, which is a picture of its own. The rain streaks start between y 760 and 1159
 * and are 80 long, so they end above the sill at 1300.
 */
export const room = art(
  1500,
  2400,
  rect(0, 0, 1500, 1300, WALL) +
    rect(0, 1130, 1500, 170, '#414a62') +
    rect(0, 0, 1500, 200, '#221a2e') +
    many(10, (i) => line(`M${i * 166} 190L${i * 120 + 210} 0`, BEAM, 34)) +
    rect(0, 170, 1500, 80, BEAM) +
    rect(0, 1300, 1500, 1100, '#5a4650') +
    many(10, (i) => line(`M${i * 166} 1300L${i * 330 - 740} 2400`, dark(0.22), 7)) +
    path('M620 1300H900L760 2100H260z', 'rgba(169,212,220,0.1)') +
    rect(40, 690, 390, 610, BEAM, 8) +
    rect(66, 716, 338, 584, '#131a32') +
    line(
      many(7, (i) => `M${100 + i * 46} ${760 + ((i * 173) % 400)}l-14 80`),
      light(0.3),
      5,
    ) +
    lattice(720, 730) +
    put(rules, 280, 460, 460, -1) +
    put(scroll(hills, oval(180, 90, 28, 28, C.pink)), 1240, 480) +
    put(cobweb(), 1400, 350, 200, 0, true) +
    put(whiteLantern('宿'), 620, 360, 150) +
    rect(190, 1950, 400, 150, '#7a5a48', 14) +
    rect(190, 2080, 400, 30, BEAM, 8) +
    [330, 450]
      .map((x) => oval(x, 2014, 40, 52, 'none', { stroke: C.butter, 'stroke-width': 6, 'stroke-dasharray': '14 12' }))
      .join('') +
    glow(1240, 2140, 420, '#ff9a3d', 0.3),
);
export const door = mix(
  340,
  590,
  rect(0, 0, 340, 590, LACQUER),
  line('M170 0V590', BEAM, 8),
  [0, 170]
    .map(
      (x) =>
        rect(x + 24, 30, 122, 200, MOON, 4) +
        line(`M${x + 85} 30v200M${x + 24} 96h122M${x + 24} 164h122`, BEAM, 8) +
        rect(x + 24, 380, 122, 170, dark(0.25), 4),
    )
    .join(''),
  rect(104, 256, 132, 96, C.butter, 8),
  [brush('开门', 56, C.wine), 170, 304],
);
export const knock = sfx('咚咚', C.white, C.night);
export const bolt = art(140, 300, path('M90 0L20 150H66L36 300L130 110H80L126 0z', '#e9fbff'));
export const table = oldTable('#7c3f34');
/**
 * The body that the three cabinets share. Feet and top come first, so whatever is passed in is
 * drawn over them.
 */
const cupboard = (...inside: string[]) =>
  mix(420, 640, rect(30, 600, 50, 40, BEAM), rect(340, 600, 50, 40, BEAM), rect(0, 0, 420, 40, BEAM, 8), ...inside);
/**
 * A door leaf whose sunken panel keeps 14 percent of the width free on both sides, so it looks
 * right for any `w`: at 198 the margin is about 28 and the panel about 143.
 */
const leaf = (x: number, w: number) =>
  rect(x, 40, w, 566, LACQUER) + rect(x + w * 0.14, 74, w * 0.72, 490, dark(0.2), 8);
/**
 * Two leaves of 198 fill the body from 12 to 408 and meet at 210, where the lock sits.
 */
export const cabinetShut = cupboard(
  leaf(12, 198),
  leaf(210, 198),
  oval(210, 310, 56, 56, GOLD),
  line('M210 40V606', BEAM, 6),
  oval(188, 316, 8, 20, BEAM),
  oval(232, 316, 8, 20, BEAM),
);
/**
 * The leaves are only 70 wide and reach from -20 to 50 and from 370 to 440, beyond the body on
 * both sides, as if swung outwards.
 */
export const cabinetOpen = cupboard(
  rect(12, 40, 396, 566, '#1c1424'),
  rect(12, 180, 396, 20, LACQUER),
  put(e('amphora'), 130, 126, 110),
  put(cobweb(), 300, 110, 130, 0, true),
  leaf(-20, 70),
  leaf(370, 70),
);
/**
 * The leaves end at 162 and begin again at 258, a gap of 96. The dark back goes down only to 240,
 * so below that the gap is left unpainted. `peeking` brings a back of the same colour with it.
 */
export const cabinetAjar = cupboard(
  rect(12, 40, 396, 200, '#1c1424'),
  leaf(12, 150),
  leaf(258, 150),
  rect(12, 590, 396, 16, LACQUER),
);
export const peeking = mix(300, 450, rect(30, 0, 240, 400, '#1c1424'), [crouching, 150, 180, 280]);
export const bed = mix(
  720,
  380,
  rect(10, 20, 44, 360, LACQUER, 12),
  rect(666, 20, 44, 360, LACQUER, 12),
  rect(40, 50, 640, 130, '#57262a'),
  line(
    many(9, (i) => `M${90 + i * 68} 64v100`),
    GOLD,
    6,
  ),
  rect(40, 170, 640, 100, '#d9cfae', 16),
  rect(66, 130, 150, 70, C.butter, 30),
  path('M240 150H650Q680 150 680 190V280H220z', '#3f7f86'),
  many(5, (i) => oval(290 + i * 82, 214, 16, 16, light(0.5))),
  rect(30, 266, 660, 56, LACQUER, 8),
);

// ---- What comes into it
export const coffin = mix(
  720,
  380,
  oval(360, 130, 300, 30, '#0d0812'),
  oval(590, 122, 13, 10, '#9dffe4'),
  oval(626, 122, 13, 10, '#9dffe4'),
  path('M30 134H690L640 350H70z', '#2a2030', { stroke: '#6d5a78', 'stroke-width': 6 }),
  line('M90 180H270M450 180H620M104 312H280M440 312H606', GOLD, 6),
  rect(50, 340, 620, 34, BEAM, 8),
  oval(360, 246, 74, 74, GOLD),
  [brush('寿', 104), 360, 246],
  line('M650 160v-40M668 160v-46M686 160v-36', '#d6e8f5', 13),
);
/**
 * Apart from the coffin but just as wide, 720, so it can be moved on its own and still fit.
 */
export const lid = mix(720, 110, path('M0 20Q360 50 720 10L696 100H24z', '#43304a'), line('M40 76H680', GOLD, 7));
/**
 * `flat` squeezes coin and hole in height alone: at 0.6 it is 92 by about 55 and seems to lie on
 * the floor, at 1 it is round. The hole has the colour of the floor in `room`, so it seems to be
 * open.
 */
const coin = (x: number, y: number, flat = 0.6) =>
  oval(x, y, 46, 46 * flat, '#efe3b0') + rect(x - 12, y - 12 * flat, 24, 24 * flat, '#5a4650');
/**
 * Coin 3 lies at x 50 + 291 % 205 = 136 and y 40 + 63 = 103. As y grows with the number, nearer
 * coins cover farther ones.
 */
export const money = mix(
  300,
  200,
  many(7, (i) => coin(50 + ((i * 97) % 205), 40 + i * 21)),
);
/**
 * Held in a fan: coins 0 and 3 sit at 110, the two between them 26 higher. The step of 46 equals
 * the radius, so neighbours overlap by half.
 */
export const heldMoney = mix(
  300,
  200,
  many(4, (i) => coin(80 + i * 46, 110 - (i % 3 ? 26 : 0), 1)),
);
export const brazier = mix(
  360,
  240,
  line('M80 170L56 232M280 170l24 62M180 190v44', BEAM, 24),
  path('M14 90H346Q320 200 180 200T14 90z', '#7d6a58'),
  oval(180, 90, 170, 40, '#a08a6c'),
  oval(180, 92, 144, 28, '#c8401e'),
);
export const flame = e('fire');
export const rag = mix(
  220,
  150,
  path('M12 44Q80 12 152 22L210 100Q140 104 80 142z', C.yellow),
  line('M46 38L108 128M92 26L158 106M36 76L172 44M58 110L196 78', C.orange, 8),
  path('M152 22L210 100L128 84z', C.amber),
);
/**
 * The toes follow a curve: their x offsets are 50, 54, 50 and 46, so the second one sticks out
 * farthest.
 */
const sole = (x: number, y: number) =>
  oval(x, y, 44, 20, '#a9e2d8') +
  oval(x - 52, y + 2, 20, 15, '#a9e2d8') +
  many(4, (i) => oval(x + 54 - Math.abs(i - 1) * 4, y - 18 + i * 12, 8, 6, '#a9e2d8'));
export const footprint = mix(220, 150, sole(90, 44), sole(140, 108));
const shoe = (x: number) =>
  oval(x, 96, 46, 84, '#d61f3a') + oval(x, 66, 28, 42, '#4a1020') + put(e('cherry-blossom'), x, 140, 52);
export const shoes = mix(230, 190, shoe(58), shoe(172));
export const tablet = spiritTablet('房客之位');
/**
 * Lying and standing tablet are both 300 wide and use the same `tablet`, so its inscription is
 * changed in one place. This one is tipped by -74 degrees.
 */
export const fallenTablet = mix(300, 190, [tablet, 150, 95, 130, -74]);
export const standingTablet = mix(300, 260, [tablet, 150, 130, 115]);
/**
 * Drawn unlit, with smoke above the wick. The light is a separate picture of the same width,
 * `lampFlame`, so it can come and go without the lamp.
 */
export const lamp = mix(
  190,
  260,
  oval(95, 244, 70, 16, GOLD),
  rect(82, 140, 26, 104, GOLD),
  path('M20 110H170Q150 164 95 164T20 110z', '#f2c45a'),
  line('M95 110V84', C.night, 8),
  line('M95 74q-22-22 0-36t0-34', light(0.55), 8),
);
export const lampFlame = mix(
  190,
  190,
  oval(95, 95, 92, 92, 'rgba(255,220,130,0.25)'),
  path('M95 30Q150 110 95 146Q40 110 95 30z', C.yellow),
  path('M95 80Q120 122 95 142Q70 122 95 80z', C.white),
);
/**
 * One mark, a whole bar over a broken one, is drawn at the top and repeated eight times at steps
 * of 45 degrees, which closes the circle of 360.
 */
export const mirror = mix(
  210,
  210,
  path('M62 2h86l60 60v86l-60 60H62L2 148V62z', C.red),
  many(8, (i) => put(art(210, 210, line('M86 18h38M88 31h13m8 0h13', C.yellow, 7)), 105, 105, 210, i * 45)),
  oval(105, 105, 58, 58, GOLD),
  oval(105, 105, 48, 48, '#dff6ff'),
  line('M82 104l30-28', C.white, 9),
);
/**
 * The ghost is part of the scroll's content and therefore cut off at the edge of the paper.
 */
export const painting = scroll(rect(0, 0, 260, 400, '#4a1020'), hills, put(ghost, 130, 230, 290));
/**
 * The dashes give the twist: 4 dark and 30 bare, a strand every 34.
 */
export const rope = mix(
  200,
  620,
  line('M100 0V620', '#c9a86a', 18),
  line('M100 0V620', dark(0.3), 18, { 'stroke-dasharray': '4 30' }),
  rect(68, 0, 64, 70, '#c9a86a', 14),
);
export const scissors = e('scissors');
export const closedScissors = mix(
  200,
  200,
  path('M90 130L100 4L112 130z', C.silver),
  [78, 124].map((x) => oval(x, 160, 20, 28, 'none', { stroke: C.red, 'stroke-width': 13 })).join(''),
);

/** Its curved edge lies at this part of its height. */
export const LID_EDGE = 0.23;
/**
 * The lower edge is curved: it lies at 150 in the corners and at 118 in the middle, halfway
 * between 150 and the control point's 86. Changing the path means checking `LID_EDGE` too.
 */
export const eyelid = art(150, 150, path('M0 0H150V150Q75 86 0 150z', '#0d0812'));
/** A door of the cabinet from within. */
export const doorInside = art(
  225,
  600,
  rect(0, 0, 225, 600, '#1f1016') +
    line('M56 0V600M112 0V600M168 0V600', '#2e171c', 4) +
    rect(0, 90, 225, 26, '#3a1c20') +
    rect(0, 480, 225, 26, '#3a1c20'),
);

/**
 * The order tells the story: sign, strip of orange cloth and eyes lie over the shut cabinet, and
 * the ghost with the key stands in front of it.
 */
export const ending: Art = mix(
  540,
  540,
  clip(
    rect(0, 0, 540, 540, '#000', 30),
    rect(0, 0, 540, 540, '#2c3248') +
      rect(0, 460, 540, 80, '#3a2e38') +
      glow(270, 260, 280, '#7dffd9', 0.25) +
      put(cabinetShut, 210, 270, 300) +
      put(mix(150, 90, rect(0, 0, 150, 90, C.butter, 8), [brush('客满', 62, C.wine), 75, 45]), 210, 190, 150, -6) +
      path('M210 330l44 30-10 40-34-8z', C.orange) +
      put(e('eyes'), 210, 290, 70) +
      put(ghost.as({ arms: ['down', 'show'], holds: { right: 'key' } }), 420, 350, 220),
  ),
);
/**
 * `cut` takes away the part of the shadow below 154, the lower edge of the window, which runs from
 * 44 to 154. The bars are drawn after it, so the figure seems to stand behind the panes.
 */
export const cover = photo(
  '#3c4660',
  rect(0, 200, 300, 60, '#5a4650'),
  rect(160, 44, 100, 110, MOON),
  cut(rect(0, 154, 300, 120, '#000'), put(silhouette(ghost), 210, 130, 100)),
  line('M160 44h100v110H160zM210 44v110M160 100h100', BEAM, 6),
  [whiteLantern('宿'), 46, 60, 46],
  [guest, 104, 170, 116],
);

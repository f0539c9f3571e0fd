/*
 * Draws a polar station, the penguins who live there and the strangers hidden among them. The ice
 * shelf is layered from the night sky through mountains and sea to the front floe, and waves are
 * drawn before the floes so that the ice covers them. The penguins share one body, and the panda
 * borrows it, so a change to the suit reaches them together. Swimmers are cut off at the waterline
 * and get a ripple over the cut. Sizes here matter to prefab.ts, which scales and places the
 * finished drawings.
 */
import {
  type Art,
  art,
  C,
  clip,
  dice,
  doll,
  emoji as e,
  fit,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  put,
  recolour,
  rect,
  word,
} from '#art/kit/index.ts';

const [SNOW, ICE, SEA] = ['#eef9ff', '#9fd6ee', '#1d6f9e'];
/**
 * The same outline twice: ice shifted 34 down, then snow on top, which leaves a rim 34 high along
 * the lower edge.
 */
const floe = (d: string): string => move(path(d, ICE), 0, 34) + path(d, SNOW);
/**
 * One sequence feeds the whole shelf: the 60 stars take 120 numbers before the waves take theirs,
 * so adding a star also moves the waves.
 */
const flakes = dice(90);
/** The station on its ice shelf, and the floes before it. */
export const shelfIce = art(
  1500,
  1800,
  rect(0, 0, 1500, 700, '#173a63') +
    many(60, () => oval(flakes() * 1500, flakes() * 460, 3, 3, light(0.8))) +
    many(3, (i) =>
      line(`M-50 ${250 - i * 30}Q250 ${20 - i * 20} 620 ${190 - i * 30}T1550 ${90 - i * 30}`, '#5df2b0', 150 - i * 55, {
        opacity: 0.2 + i * 0.06,
      }),
    ) +
    line('M300 380Q700 250 1000 350T1550 280', '#7fe6e0', 60, { opacity: 0.25 }) +
    path('M0 560L130 390L260 500L420 350L620 520L800 420L960 520L1180 370L1340 480L1500 400V700H0Z', '#7db6dc') +
    path('M420 350l-60 150l70-50l60 30ZM1180 370l-70 130l80-40l60 20Z', SNOW) +
    rect(0, 600, 1500, 1200, SEA) +
    many(36, () => line(`M${flakes() * 1450} ${1000 + flakes() * 780}q20-14 40 0t40 0`, light(0.2), 6)) +
    floe('M0 560Q700 520 1500 570V930L1280 980L1020 950L760 1000L440 960L200 990L0 950Z') +
    oval(420, 690, 400, 26, '#d5ecf8') +
    oval(1150, 900, 280, 22, '#d5ecf8') +
    many(16, (i) => oval(330 + i * 46, 712 + Math.sin(i / 2) * 14 + (i % 2) * 14, 11, 5, ICE)) +
    floe('M0 1120L260 1080L700 1110L880 1200L820 1320L420 1350L0 1320Z') +
    floe('M1130 1250L1330 1210L1500 1240V1370L1200 1370Z') +
    floe('M440 1570L700 1490L1150 1510L1500 1480V1800H380Z'),
);
/**
 * Legs come first so that the wall hides their tops. The name is fitted into 280 by 50, which lets
 * signs of four and five characters share one cabin.
 */
const cabin = (color: string, text: string): Art =>
  mix(
    400,
    260,
    line('M60 200v56M340 200v56M60 250L140 200M340 250L260 200', C.navy, 12) +
      rect(10, 40, 380, 170, color, 26) +
      rect(0, 22, 400, 40, SNOW, 20) +
      many(4, (i) => oval(70 + i * 86, 106, 27, 27, C.butter)),
    fit(word(text, { color: C.white }), 200, 172, 280, 50),
  );
export const station = cabin(C.red, '企鹅科考站');
export const canteen = cabin(C.orange, '小鱼食堂');
const girder = line('M70 350L92 20L114 350M76 280h32M80 210h24M86 130h14', C.silver, 8);
export const mast = mix(180, 360, girder, [e('satellite-antenna'), 96, 50, 100]);
/**
 * The antenna is painted after the giraffe and sits on its head, so the animal takes the place of
 * the girder in the ordinary mast.
 */
export const giraffeMast = mix(260, 300, [e('giraffe'), 130, 176, 250], [e('satellite-antenna'), 70, 36, 76]);
/**
 * The rope is left empty between the socks, which end at 112, and the scarf, which starts at 305.
 * In prefab.ts the sloth hangs there at a width of 180, so keep the gap wider than that.
 */
export const washing = mix(
  420,
  250,
  line('M10 246V20M410 246V20', C.walnut, 12) + line('M10 30Q210 60 410 30', C.navy, 5),
  [e('socks'), 70, 80, 84],
  [e('scarf'), 350, 82, 90],
);
export const sloth = mix(180, 170, [e('sloth'), 90, 85, 170]);

/**
 * Shared by the suit and the head, and used as the key when the chick is recoloured, so it can be
 * changed here alone.
 */
const BLACK = '#33304d';
/**
 * Pass false to leave out the orange feet, as the panda does to bring its own black ones. The arms
 * are drawn before the body, which covers their shoulders.
 */
const suit = (feet = true): string =>
  (feet ? oval(68, 210, 26, 10, C.orange) + oval(122, 210, 26, 10, C.orange) : '') +
  line('M44 104L14 164M146 104L176 164', BLACK, 22) +
  oval(95, 136, 62, 74, BLACK) +
  oval(95, 148, 44, 58, C.white);
const eyes = oval(76, 62, 6, 8, C.ink) + oval(114, 62, 6, 8, C.ink);
/**
 * Also worn by the impostors: the panda lifts it by 2, and the aubergine lowers it by 16 to clear
 * its eyes, so that the tip at 114 just meets the white belly.
 */
const beak = path('M80 76H110L95 98Z', C.orange);
/** One of those who live here, with what it wears or carries. */
const penguin = (...more: (Part | string)[]): Art =>
  mix(
    190,
    220,
    suit() + oval(95, 62, 52, 50, BLACK) + oval(76, 68, 22, 27, C.white) + oval(114, 68, 22, 27, C.white) + eyes + beak,
    ...more,
  );
export const plain = penguin();
export const muffled = penguin(line('M52 106Q95 126 138 106M124 116l8 44', C.red, 16));
export const surveyor = penguin([e('clipboard'), 150, 150, 74, 10]);
export const diner = penguin([e('fish'), 120, 104, 70, 20]);
/**
 * Made from the finished penguin by swapping its dark colour for grey; prefab.ts draws it smaller.
 */
export const chick = recolour(plain, { [BLACK]: '#9aa3b8' });
/**
 * Uses the penguins' canvas and suit, so only head, feet and bamboo give it away. The head goes
 * over the body, and the beak over the head.
 */
export const panda = mix(
  190,
  220,
  suit(false) + oval(64, 206, 26, 14, BLACK) + oval(126, 206, 26, 14, BLACK),
  [e('panda'), 95, 60, 124],
  move(beak, 0, -2),
  line('M166 210L176 90', C.green, 9),
  [e('herb'), 168, 86, 44],
);
/**
 * Has its own outline instead of the suit, but keeps the 190 by 220 canvas, the white belly and
 * the beak, which make it pass for a penguin at a glance.
 */
export const aubergine = mix(
  190,
  220,
  path('M66 50Q95 20 124 50Q130 96 152 140Q170 214 95 216T38 140Q60 96 66 50Z', '#6a3a96') +
    oval(95, 160, 38, 46, C.white),
  path('M58 60L70 30L95 22L120 30L132 60L110 48L95 62L80 48Z', C.green) + line('M95 26q0-16 14-20', C.green, 11),
  oval(82, 78, 11, 12, C.white) +
    oval(108, 78, 11, 12, C.white) +
    oval(83, 79, 5, 6, C.ink) +
    oval(107, 79, 5, 6, C.ink),
  move(beak, 0, 16),
);
/**
 * A doll with a beak and orange feet added. The canvas is 290 high instead of 220, so at equal
 * width he stands taller than the penguins.
 */
export const waiter = mix(
  190,
  290,
  [doll('man', { wear: 'waiter', hair: 'slick', arms: ['flop', 'flop'], mood: 'cold' }), 95, 135, 216],
  path('M82 136H108L95 158Z', C.orange),
  oval(72, 280, 28, 10, C.orange) + oval(118, 280, 28, 10, C.orange),
);
/**
 * The last 180 turns the map upside down, which is the joke behind his name in prefab.ts. Map and
 * question mark come last so that they lie over the fur.
 */
export const bear = mix(
  260,
  290,
  line('M86 240v36M154 240v36M62 150L36 200M180 150L206 190', '#dde3ec', 44) +
    oval(120, 186, 78, 80, '#dde3ec') +
    oval(120, 196, 54, 60, C.white),
  [e('polar-bear'), 120, 72, 150],
  [e('world-map'), 130, 180, 124, 180],
  [e('red-question-mark'), 222, 46, 70],
);
/**
 * The deer is drawn first because Santa overlaps it, and the present goes in front of both.
 */
export const santa = mix(
  280,
  300,
  [e('deer'), 196, 214, 166],
  [
    doll('grandpa', {
      hat: 'santa',
      wear: 'padded',
      colors: [C.red, C.red],
      on: ['beard'],
      arms: ['down', 'head'],
      mood: 'thinking',
    }),
    84,
    160,
    196,
  ],
  [e('wrapped-gift'), 36, 266, 66],
);
export const camel = mix(
  260,
  230,
  [e('two-hump-camel'), 130, 112, 230],
  [e('scarf'), 62, 104, 70],
  line('M30 222H230q16 0 22-14', C.red, 9),
);
/**
 * The pouch is painted last and starts around y 146, so it hides the lower part of the chick and
 * leaves the head peeping out.
 */
export const nanny = mix(
  240,
  240,
  [e('kangaroo'), 120, 120, 240],
  [chick, 84, 134, 62],
  path('M56 146Q86 160 116 144Q112 186 84 184T56 146Z', '#e29a52'),
);
export const flamingo = mix(190, 220, [e('flamingo'), 95, 106, 210], [e('ice-skate'), 100, 196, 50]);
/** Somebody up to the neck in the sea. */
const swimming = (who: Art, sunk: number): Art =>
  mix(
    220,
    170,
    oval(110, 146, 106, 22, light(0.3)),
    clip(rect(0, 0, 220, 148, '#000'), put(who, 110, sunk, 200)),
    line('M14 148q24-12 48 0t48 0t48 0t48 0', ICE, 8),
  );
/**
 * The second number is the height of the animal's centre; a larger one sinks it deeper. The seal
 * is 200 across, reaches down to 190 and is cut at 148, so its lowest 42 vanish; the hippo at 84
 * loses 36.
 */
export const seal = swimming(e('seal'), 90);
export const whale = swimming(e('spouting-whale'), 92);
export const hippo = swimming(e('hippopotamus'), 84);
/**
 * Drawn by hand as a low shape already at the surface, so it does not go through the swimming cut.
 * The five teeth hang from y 90, and the mouth line is painted over their roots.
 */
export const crocodile = mix(
  300,
  130,
  oval(150, 106, 146, 20, light(0.3)),
  path('M10 104Q6 72 40 72H120Q126 34 156 40Q180 42 186 66L206 52L220 70L240 56L254 76L274 68L292 104Z', '#4e9c78'),
  oval(152, 58, 13, 13, C.butter) +
    oval(150, 58, 4, 10, C.ink) +
    many(5, (i) => path(`M${24 + i * 20} 90h16l-8 16Z`, C.white)),
  line('M20 90H136', C.ink, 4),
  [e('ice'), 226, 40, 66],
);

/**
 * The snow mound comes before the three penguins, and the chick last, so it stands in front.
 */
export const cover = photo(
  '#173a63',
  line('M0 90Q90 20 170 70T300 40', '#5df2b0', 40, { opacity: 0.5 }),
  oval(150, 250, 190, 70, SNOW),
  [muffled, 100, 160, 120],
  [surveyor, 200, 166, 110],
  [chick, 150, 210, 54],
);

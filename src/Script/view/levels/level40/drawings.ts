/*
 * Draws a dragon boat race seen from above, with the ordinary crews and the odd things hidden
 * among them. A lane number from 0 at the top to 3 at the bottom picks colour and hair, so a
 * figure belongs to the boat whose number it is given. People in the boats share one canvas of 200
 * by 310, which lets the prefab seat them all alike. The river and the prefab both take the
 * position of a boat from keel, and have to go on doing so for the crews to sit in their hulls.
 */
import {
  type Art,
  art,
  C,
  cropped,
  dark,
  doll,
  emoji as e,
  faceOf,
  flip,
  type Look,
  light,
  line,
  type Mood,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  rect,
  silhouette,
} from '#art/kit/index.ts';

/** The boats head up to the right by this slope. */
const SLOPE = 0.2;
/**
 * About -11.3 degrees. It is negative because y grows downwards in a drawing, where a negative
 * turn lifts the right end.
 */
const TILT = (-Math.atan(SLOPE) * 180) / Math.PI;
/**
 * Indexed by lane, from the top boat to the bottom one, like HAIRS below.
 */
const TEAMS = [C.red, C.amber, C.blue, C.violet] as const;
/** How high the keel of a boat lies at x, as the prefab counts. */
export const keel = (lane: number, x: number): number => 500 - lane * 375 + x * SLOPE;
/**
 * Drawn level around its own origin, bow to the right, from -600 to 560; the caller moves and
 * tilts it. Wake and shadow come first, then the hull, the open inside, nine benches and a row of
 * scales along the near side.
 */
const hull = (color: string): string =>
  line('M-720-70Q-500-120 380-100M-720 70Q-500 130 380 104', light(0.45), 9) +
  path('M-600 14Q-540-66-400-66H380Q500-60 560 14Q500 94 380 98H-400Q-540 94-600 14Z', dark(0.2)) +
  path('M-600 0Q-540-80-400-80H380Q500-74 560 0Q500 80 380 84H-400Q-540 80-600 0Z', color) +
  rect(-500, -56, 960, 100, '#e0ad6e', 46) +
  line(
    many(9, (i) => `M${i * 100 - 430} -52v92`),
    C.wood,
    12,
  ) +
  line(
    many(22, (i) => `M${i * 40 - 440} 56q20 26 40 0`),
    C.paper,
    5,
  );
/** The river from above: four lanes between two banks. */
export const river = art(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#3db497') +
    many(90, (i) =>
      line(`M${(i * 379) % 1500} ${(i * 163) % 1800}q20 8 40-8t40-8`, i % 2 ? light(0.22) : '#2c9c84', 6),
    ) +
    path('M0 0H1150L0 240Z', '#d8cdb6') +
    line('M1150 0L0 240', '#a79c8b', 24) +
    path('M1500 1550V1800H250Z', '#d8cdb6') +
    line('M1500 1550L250 1800', '#a79c8b', 24) +
    TEAMS.map((color, lane) =>
      move(
        hull(color) +
          (lane < 3
            ? line('M-780 160H780', light(0.6), 3) +
              many(26, (i) => oval(i * 60 - 760, 160, 11, 9, i % 2 ? C.white : C.red))
            : ''),
        750,
        900 - keel(lane, 0),
        1,
        TILT,
      ),
    ).join(''),
);
/**
 * Measured on the canvas of seated. The body is cropped at 220 there, and the blade reaches almost
 * 300, so it hangs over the side of the boat.
 */
const paddle =
  line('M140 150L70 250', C.walnut, 10) + line('M66 256L40 294', C.butter, 30) + line('M10 296q24 14 60 0', C.white, 7);
const HAIRS = ['crew', 'spiky', 'bald', 'bowl'] as const;
/** Somebody of a team, down to the gunwale, and what he has instead of a paddle. */
const seated = (lane: number, look: Partial<Look>, ...gear: (Part | string)[]): Art =>
  mix(
    200,
    310,
    [
      cropped(
        mix(200, 220, [
          doll('man', {
            wear: 'tee',
            colors: [TEAMS[lane]],
            hair: HAIRS[lane]!,
            hat: 'headband',
            arms: ['hold', 'hold'],
            mood: 'angry',
            facing: 'right',
            ...look,
          }),
          100,
          148,
          210,
        ]),
      ),
      100,
      110,
    ],
    ...gear,
  );
/**
 * The gear is drawn over the body, and what is given as look replaces the defaults of seated, here
 * just the mood.
 */
export const rower = (lane: number, mood: Mood = 'angry'): Art => seated(lane, { mood }, paddle);
/**
 * Shared by the drummers and the diner, so that his pot sits on the same drum.
 */
const drumTop = rect(64, 196, 120, 54, C.wine, 22) + oval(124, 196, 60, 28, C.butter);
/**
 * Faces left, towards the rowers, who look to the right.
 */
export const drummer = (lane: number): Art =>
  seated(
    lane,
    { mood: 'shout', facing: 'left', arms: ['raise', 'raise'] },
    drumTop + line('M38 112L20 60M162 112L182 60', C.walnut, 9),
  );
/**
 * Replaces one green of the emoji with the colour of the team. It is drawn unflipped; the prefab
 * turns it to the front.
 */
export const dragon = (lane: number): Art => e('dragon-face', { '#00d26a': TEAMS[lane]! });
export const tail = (lane: number): Art =>
  art(
    140,
    130,
    path('M136 110Q60 130 10 70L50 74L14 24L66 48L60 2Q100 60 140 64Z', TEAMS[lane]!) +
      line('M120 92L56 62', C.paper, 6),
  );

/**
 * The blanket covers the place where the paddle would be; its six dots form two rows of three.
 */
export const sleeper = seated(
  0,
  { mood: 'asleep', hat: 'beanie', facing: 'front' },
  path('M30 160Q100 140 170 160L180 230H20Z', C.sky) +
    many(6, (i) => oval(50 + (i % 3) * 50, 178 + (i > 2 ? 32 : 0), 9, 9, C.white)),
);
/**
 * The rod and line take the place of the paddle, and the fish hangs at the end of the line.
 */
export const angler = seated(
  1,
  { mood: 'happy', hat: 'straw' },
  line('M100 196L190 90', C.walnut, 7) + line('M190 90L168 250', C.white, 3),
  [e('fish'), 160, 272, 76, 70],
);
/**
 * The flip turns the man together with his paddle, so he rows to the left while the rest of boat 2
 * rows to the right.
 */
export const backwards = flip(seated(2, { mood: 'proud' }, paddle));
/**
 * The holes make a grid of three by three around (54, 268), the middle of the round scoop.
 */
export const strainer = seated(
  3,
  { mood: 'nervous' },
  line('M140 150L74 240', C.silver, 9) +
    oval(54, 268, 42, 42, C.silver) +
    many(9, (i) => oval(38 + (i % 3) * 16, 252 + Math.floor(i / 3) * 16, 5, 5, '#22806c')),
);
/**
 * The red oval is centred two above the drum top and a little smaller, so the rim of the drum
 * still shows around the pot. The pale path fills one half of it for the second broth.
 */
export const diner = seated(
  2,
  { mood: 'hungry', facing: 'front', arms: ['down', 'show'], holds: { right: 'chopsticks' } },
  drumTop +
    oval(124, 194, 52, 22, C.red) +
    path('M124 172a52 22 0 0 1 0 44q-24-12 0-22t0-22', C.paper) +
    line('M96 166q-12-16 0-30M160 166q-12-16 0-30', light(0.9), 7),
  [e('hot-pepper'), 96, 192, 38],
  [e('leafy-green'), 152, 186, 44],
);
/**
 * Not made by seated, but on a canvas of the same size, so that it takes a seat like a rower and
 * the paddle lands in the right place.
 */
export const dumpling = mix(
  200,
  310,
  path('M100 30Q124 30 186 190Q194 222 150 222H50Q6 222 14 190Q76 30 100 30Z', '#4f9a34') +
    line('M84 60L150 216M60 110L104 218', '#7cc254', 6) +
    line('M32 176H170', C.butter, 7) +
    line('M68 80H134', C.red, 14),
  [faceOf('nervous'), 100, 130, 84],
  paddle,
);
/**
 * Sits in lane 1, whose colour is amber, but wears the blue of lane 2; that is the sign that he
 * belongs to another boat. The colour is set here because seated would give him the one of his
 * lane.
 */
export const driller = seated(
  1,
  { mood: 'evil', on: ['sunglasses'], colors: [C.blue] },
  path('M100 236l16-18l22 4l20-10l10 16l24 6l-14 16l4 14l-34-2l-22 10l-8-18Z', C.night) +
    line('M146 244Q150 150 176 130Q194 130 194 176M140 244Q128 190 112 200', C.sky, 13) +
    oval(190, 200, 7, 10, C.sky) +
    oval(186, 108, 7, 10, C.sky),
  line('M96 236L76 176', C.steel, 14) + line('M74 170L64 140', C.amber, 20),
  [e('hammer'), 40, 112, 100, 20],
);
export const motor = mix(
  200,
  200,
  many(6, (i) => oval(20 + (i % 3) * 24, 140 + (i % 2) * 34, 22, 20, light(0.8))) +
    rect(104, 80, 26, 90, C.steel, 8) +
    line('M116 162H74', C.steel, 12) +
    oval(72, 142, 11, 22, C.ink) +
    oval(72, 182, 11, 20, C.ink) +
    rect(60, 20, 120, 76, C.ink, 24) +
    rect(60, 58, 120, 14, C.red) +
    line('M176 74h22', C.ink, 12) +
    oval(34, 44, 20, 16, C.lilac) +
    oval(12, 20, 12, 10, C.lilac),
);
/**
 * The dashed rope is drawn from the upper right, where the stern is, to the anchor, which is a
 * plain dark shape on a pale patch.
 */
export const anchor = mix(
  200,
  220,
  line('M180 10Q90 10 90 80', C.ink, 10, { 'stroke-dasharray': '10 13' }) + oval(90, 170, 84, 40, light(0.25)),
  [silhouette(e('anchor'), C.navy), 90, 140, 150, 10],
);
export const goose = mix(
  200,
  200,
  line('M40 180Q110 170 84 70', C.white, 44) +
    oval(102, 54, 44, 36, C.white) +
    path('M136 36L198 58L138 74Z', C.orange) +
    oval(112, 46, 7, 7, C.ink) +
    line('M84 24L70 2M102 20L104 0', C.amber, 9) +
    line('M62 112l50 6', C.red, 12),
);
/**
 * The rope starts at the left edge, so it seems to come from the dragon head behind when the shark
 * is placed ahead of the boat.
 */
export const shark = mix(
  240,
  200,
  line('M0 110L110 100', C.butter, 8),
  [e('shark'), 144, 100, 190, 0, true],
  line('M70 176q30 16 60 0t60 0', C.white, 8),
);
/**
 * Wears the violet of lane 3, whose boat he pushes. The water is painted after him and hides his
 * legs.
 */
export const wader = mix(
  200,
  290,
  [
    doll('uncle', {
      wear: 'tee',
      colors: [C.violet],
      hat: 'headband',
      arms: ['reach', 'reach'],
      mood: 'hot',
      facing: 'right',
    }),
    100,
    140,
    200,
    14,
  ],
  oval(76, 264, 74, 26, '#3db497') + line('M6 250q70 -22 140 0M6 270q66 30 132 0', C.white, 7),
);
export const fan = (kind: 'granny' | 'aunt' | 'boy' | 'girl' | 'grandpa'): Art =>
  doll(kind, { arms: ['cheer', 'cheer'], mood: 'laughing' });
/**
 * The same hull at 0.3 of its size and with the same tilt, so the two rowers and the head stand
 * higher the further right they are.
 */
export const cover = photo(
  '#3db497',
  move(hull(C.red), 130, 180, 0.3, TILT),
  [rower(0), 70, 162, 76],
  [rower(0, 'shout'), 146, 148, 76],
  [dragon(0), 240, 126, 90, 0, true],
);

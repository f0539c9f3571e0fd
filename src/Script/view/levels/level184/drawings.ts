/*
 * Draws the museum at night: the atrium, its exhibits, the masked thieves and the props that the
 * script swaps or moves. The thieves are built from shared pieces, with `burglar` posed through
 * `as`, `masked` laying the eye mask over a doll, and `painting` and `plinth` carrying what is on
 * show. Parts are painted in the order given, so a later one covers an earlier one. Drawings that
 * take each other's place share one canvas size, and the prefab repeats a few offsets measured
 * here, so moving a detail can mean moving a node.
 */
import {
  type Art,
  art,
  C,
  centred,
  clip,
  type Doll,
  dark,
  doll,
  emoji as e,
  glow,
  letters,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  seated,
  silhouette,
  stand,
  tag,
} from '#art/kit/index.ts';

const [MARBLE, GOLD, LASER] = ['#d5d9ee', '#d9a63f', '#ff3b55'];
/**
 * Used twice in the atrium: filled as the floor, and as the clip that trims the 9 x 6 diamond
 * tiles, which run past the walls. Only the shape matters for the clip, not its black fill.
 */
const FLOOR = 'M-600 -110H600L700 900H-700Z';
/**
 * Four beams, stroked once 22 wide and faint for the glow and once 6 wide for the core. The four
 * round lamps in the atrium sit on the ends of the first two beams, so these must be moved
 * together.
 */
const BEAMS = 'M-640 120L600 330M-620 560L640 60M-600 300L560 740M-560 760L620 470';
/** Brass posts with a velvet rope between them. */
const cordon = (x: number, y: number, posts: number): string =>
  line(`M${x} ${y - 62}${many(posts - 1, () => 'q65 56 130 0')}`, '#a3123f', 10) +
  many(posts, (i) => line(`M${x + i * 130} ${y}v-66m-14 66h28`, GOLD, 9) + oval(x + i * 130, y - 74, 10, 10, GOLD));
/** Seen from the skylight: the walls run down to the floor, and a gallery crosses the far one. */
export const atrium = centred(
  1500,
  1800,
  rect(-750, -900, 1500, 1800, '#20234d') + path('M-750 -900H750L600 -110H-600Z', '#363b78'),
  path(FLOOR, '#555d9e'),
  clip(
    path(FLOOR, '#000'),
    many(54, (i) =>
      path(`M${-680 + (i % 9) * 170} ${-110 + Math.floor(i / 9) * 170}l85 85l-85 85l-85 -85Z`, '#474e8c'),
    ),
  ),
  line(
    many(
      4,
      (i) =>
        `M-750 ${-500 + i * 380}L${-620 - i * 24} ${-40 + i * 260}M750 ${-500 + i * 380}L${620 + i * 24} ${-40 + i * 260}`,
    ),
    '#2f3468',
    26,
  ),
  path('M-670 -560H670L700 -450H-700Z', '#6a72b4') + path('M-700 -450H700L690 -416H-690Z', '#262a58'),
  line(
    many(29, (i) => `M${-644 + i * 46} -560v-64`),
    '#4d549a',
    9,
  ) + line('M-664 -626H664', '#8f96d0', 12),
  path('M-110 -280V-110H110V-280a110 70 0 0 0 -220 0Z', '#20234d'),
  cordon(-400, 130, 5) + cordon(-330, 830, 3) + cordon(330, 500, 3),
  path('M-120 -900H260L420 560Q0 700 -380 560Z', light(0.07)) + oval(20, 480, 420, 200, light(0.08)),
  line(BEAMS, LASER, 22, { opacity: 0.2 }) + line(BEAMS, LASER, 6),
  oval(-640, 120, 16, 16, LASER) +
    oval(640, 60, 16, 16, LASER) +
    oval(600, 330, 16, 16, LASER) +
    oval(-620, 560, 16, 16, LASER),
  line('M30 -900V-560', '#c99a5b', 14) + line('M30 -900V-560', dark(0.3), 14, { 'stroke-dasharray': '2 26' }),
);

/**
 * The pupils stand 8 to the right of the eyes' middles, which gives every wearer the same sidelong
 * look.
 */
const eyeMask = art(
  160,
  56,
  path('M2 14Q80 -8 158 14V40Q110 62 80 42Q50 62 2 40Z', '#1c1626') +
    many(2, (i) => oval(48 + i * 64, 28, 19, 14, C.white) + oval(56 + i * 64, 28, 8, 10, C.night)),
);
const burglar = doll('man', { wear: 'prisoner', hat: ['beanie', C.plum], mood: 'smug' });
/**
 * Keeps the doll's own height but fixes the width at 300, with the mask at (150, 170); a doll
 * whose face lies elsewhere would wear it in the wrong place.
 */
const masked = (who: Doll): Art => mix(300, who.h, [who, 150, who.h / 2], [eyeMask, 150, 170, 146]);
const sack = mix(
  170,
  190,
  path('M60 40L44 6H126L110 40Q180 90 160 160Q85 206 10 160Q-10 90 60 40Z', '#c9a066'),
  line('M58 42h54', C.walnut, 9),
  letters('赃', 85, 116, 70, C.walnut),
);
/**
 * The tail's tip is at (104, 104), so the balloon belongs above its speaker. The tail starts at
 * 74, inside the balloon that ends at 78, and no seam shows.
 */
const cry = (words: string): Art =>
  mix(210, 104, rect(0, 0, 210, 78, C.paper, 36) + path('M90 74l14 30l22 -30', C.paper), letters(words, 105, 39, 48));
const plinth = art(180, 110, path('M8 24H172L156 110H24Z', '#9aa1cf') + path('M20 0H160L180 28H0Z', MARBLE));
/** Something on show. */
export const exhibit = (what: Art): Art => mix(180, 250, stand(plinth, 90, 250), stand(what, 90, 160, 140));
/**
 * The frame is 16 wide, leaving a ground of 188 x 178. `shows` are placed in the coordinates of
 * the whole frame, so the middle is (110, 105), and they are painted over the ground without being
 * clipped to it.
 */
export const painting = (ground: string, ...shows: (Part | string)[]): Art =>
  mix(220, 210, rect(0, 0, 220, 210, GOLD, 8) + rect(16, 16, 188, 178, ground), ...shows);

/**
 * Drawn as a left wing with its root at the right edge; a right wing is the same drawing mirrored
 * by the `true` at the end of its part.
 */
const wing = (color: string): Art =>
  art(130, 100, path('M128 70Q80 -10 2 8Q10 34 34 40Q22 60 56 66Q54 92 128 92Z', color));
/**
 * The boots under the owl and the wings, which `flyer` wears too, give the disguise away. Both
 * drawings are 380 x 380 and shown at one size, so the thief does not jump when he is unmasked.
 */
export const specimen = mix(
  380,
  380,
  line('M160 270V340M220 270V340', C.ink, 34) + oval(152, 356, 30, 16, C.white) + oval(228, 356, 30, 16, C.white),
  [wing('#a56953'), 76, 130, 150],
  [wing('#a56953'), 304, 130, 150, 0, true],
  [e('owl'), 190, 140, 290],
  [tag('请勿长按', C.wine), 190, 262, 220],
);
export const flyer = mix(
  380,
  380,
  [wing('#a56953'), 76, 220, 150],
  [wing('#a56953'), 304, 220, 150, 0, true],
  [masked(burglar.as({ arms: ['reach', 'reach'], mood: 'nervous' })), 190, 180, 270],
);
/**
 * The hearts are painted before the bag, which hides their lower parts. They climb as they go:
 * (196, 296), (226, 276) turned 14, and (196, 246) turned 28. His face is at x 116 of 260, left of
 * the middle, and the prefab shifts the face mask to match.
 */
export const star = mix(
  260,
  450,
  ...[0, 1, 2].map(
    (i): Part => [e('red-heart'), 196 + (i % 2) * 30, 296 - (i % 2) * 20 + (i > 1 ? -50 : 0), 66, i * 14],
  ),
  path('M160 306H260L248 420H172Z', '#c9a066'),
  [
    doll('man', {
      wear: 'suit',
      colors: [C.white],
      hair: 'parted',
      hairColor: '#f3cf6b',
      mood: 'wink',
      arms: ['heart', 'heart'],
    }),
    116,
    225,
  ],
);
/**
 * Kept apart from `star` because the script hides it on its own when it is swiped down.
 */
export const faceMask = mix(
  150,
  70,
  line('M2 4L30 20M148 4L120 20', C.white, 5) + path('M20 8Q75 -4 130 8Q130 60 75 68Q20 60 20 8Z', '#aeddff'),
  line('M56 22l19 22l19 -22', C.blue, 8),
);
const admirer = doll('woman', { wear: 'dress', colors: [C.pink], facing: 'right' });
/**
 * The plain heart silhouette on the chest marks where the stolen heart was. The fixed 240 x 450
 * canvas lets the puzzled and the smitten fan change places without a jump.
 */
const heartless = (who: Doll): Art => mix(240, 450, [who, 120, 225], [silhouette(e('red-heart')), 120, 300, 56]);
export const puzzledFan = heartless(admirer.as({ mood: 'thinking', arms: ['hip', 'head'] }));
export const smittenFan = heartless(admirer.as({ mood: 'love', arms: ['cheer', 'cheer'] }));
/**
 * The sack comes first so that the thief stands in front of it.
 */
export const crier = mix(
  330,
  500,
  [sack, 86, 370],
  [masked(burglar.as({ mood: 'shout', arms: ['fist', 'point'] })), 180, 275],
  [cry('抓贼啊'), 200, 54],
);
export const guard = doll('uncle', {
  wear: 'police',
  hat: 'police',
  mood: 'surprised',
  arms: ['head', 'show'],
  holds: { right: 'torch' },
  facing: 'right',
});
export const father = mix(
  390,
  450,
  [masked(burglar.as({ build: 'stout', mood: 'nervous', arms: ['shrug', 'down'] })), 260, 225],
  stand(doll('boy', { mood: 'happy', arms: ['reach', 'reach'] }), 120, 450, 220, 8),
  [cry('爸爸！'), 100, 116, 180],
);
/**
 * The framed picture is painted after the thief, so he appears to hold it before him.
 */
export const memeThief = mix(
  280,
  420,
  [masked(burglar.as({ arms: ['shrug', 'shrug'] })), 140, 210, 280],
  [
    painting(C.white, [e('rolling-on-the-floor-laughing'), 110, 84, 120], letters('已存图', 110, 168, 44)),
    140,
    316,
    200,
    -6,
  ],
);
/**
 * Two stems but one flower in the painting: the stem that ends at (110, 86) stays bare, because
 * its sunflower is in the thief's hand.
 */
export const flowerThief = mix(
  400,
  380,
  [
    painting(
      '#bfe0d6',
      line('M100 130L70 80M110 130V86', C.green, 7),
      [e('sunflower'), 62, 66, 76],
      path('M80 124h60l12 66H68Z', C.blue),
    ),
    112,
    130,
  ],
  [
    masked(burglar.as({ arms: ['grab', 'down'], holds: { left: [e('sunflower'), 130, -10, 0.5, 0.9] }, mood: 'kiss' })),
    280,
    194,
    250,
  ],
);
/**
 * The eye mask goes on after the squid and the tank, otherwise they would cover it and the squid
 * would look like an ordinary exhibit.
 */
export const squid = mix(
  220,
  300,
  stand(plinth, 110, 300),
  rect(6, 0, 208, 206, '#5fb6dc', 16) + line('M26 24V90', light(0.6), 8),
  [e('squid', { '#1c1c1c': '#f70a8d' }), 106, 104, 190],
  [eyeMask, 108, 92, 136],
  [e('gem-stone'), 174, 166, 66],
);
export const rooster = mix(200, 200, [sack, 146, 70, 96, 20], [e('rooster'), 96, 106, 190], [eyeMask, 54, 56, 92]);
const mouse = mix(
  180,
  170,
  [e('mouse-face', { '#1c1c1c': '#cdc4d6' }), 90, 86, 170],
  line('M38 66l38 16M142 66l-38 16', C.ink, 15) +
    many(2, (i) => oval(62 + i * 56, 102, 17, 11, C.white) + oval(70 + i * 56, 102, 7, 8, C.night)),
);
export const mousePortrait = painting('#7d4560', path('M40 194Q110 110 180 194Z', C.navy), [mouse, 110, 96, 170]);
/**
 * The mask and the letter both sit on the sail, which spans y 20 to 136; the mast is drawn first
 * and passes behind it.
 */
export const ship = mix(
  240,
  300,
  stand(plinth, 120, 300),
  line('M120 6V170', C.walnut, 8) +
    path('M40 20H200Q220 80 200 136H40Q60 80 40 20Z', C.paper) +
    path('M6 150H234L196 208H44Z', C.oak),
  [eyeMask, 126, 50, 120],
  letters('贼', 128, 104, 56),
);
/**
 * The plinth goes first, so the bust overlaps its top and seems to rest on it.
 */
const sculpted = (who: Doll): Art =>
  mix(180, 290, stand(plinth, 90, 290), [seated(who, { h: 230, w: 200, up: 62 }), 90, 100, 176]);
/**
 * Skin and robe share the marble colour and the hair is only a little darker, which turns an
 * ordinary doll into a statue. The busts and the wizard all start from it.
 */
const stone = doll('man', {
  skin: MARBLE,
  hairColor: '#aab0d6',
  wear: 'robe',
  colors: [MARBLE, MARBLE, MARBLE],
  mood: 'blink',
});
export const curlyBust = sculpted(stone.as({ hair: 'curly' }));
/**
 * The same 180 x 290 canvas as `curlyBust`, so that only the bald head, the shine and the mask set
 * it apart from its harmless neighbours.
 */
export const shinyBust = mix(
  180,
  290,
  line('M24 34L8 20M50 14L42 4M14 64H4', C.butter, 7),
  [sculpted(stone.as({ hair: 'bald', mood: 'smug' })), 90, 145],
  [eyeMask, 90, 94, 128],
  [e('sparkles'), 128, 36, 72],
);

export const wizard = mix(300, 500, stand(plinth, 150, 500, 200), [
  stone.as({ hat: ['wizard', '#aab0d6'], on: ['long'], arms: ['down', 'give'], mood: 'sad' }),
  150,
  205,
  270,
]);
/**
 * The plate has a fixed size for either wording, so the wizard's sign can change in place.
 */
export const need = (words: string): Art =>
  mix(170, 56, rect(0, 0, 170, 56, MARBLE, 8), letters(words, 85, 28, 44, C.navy));
/**
 * The orb's middle is at y 44 of 300, which is 106 above the middle of the drawing. The prefab
 * uses that 106 to put the light on the orb, at the same scale of 130 wide; moving the orb means
 * changing it there as well.
 */
export const staff = mix(
  130,
  300,
  line('M65 292V80', C.oak, 16) +
    line('M65 90Q16 70 34 24M65 90Q114 70 96 24', GOLD, 10) +
    oval(65, 44, 27, 27, '#6fe3a8') +
    oval(56, 36, 8, 8, C.white),
);
export const spark = art(
  180,
  180,
  glow(90, 90, 88, '#6fe3a8', 0.9) + path('M90 20L104 76L160 90L104 104L90 160L76 104L20 90L76 76Z', '#e8fff2'),
);
export const rack = art(130, 70, oval(65, 52, 62, 17, '#9aa1cf') + rect(35, 6, 60, 48, MARBLE, 8));
export const dais = art(280, 80, oval(140, 40, 138, 38, C.wine));
/** A gold ingot that has grown wings. */
export const goldenThief = (beat: number): Art =>
  mix(
    240,
    180,
    [wing(C.white), 52, 70 - beat, 100, beat],
    [wing(C.white), 188, 70 - beat, 100, -beat, true],
    oval(120, 84, 42, 40, '#ffe07a') + path('M40 76Q120 124 200 76Q190 164 120 164Q50 164 40 76Z', C.yellow),
    [eyeMask, 120, 126, 112],
  );

export const cover = photo(
  '#363b78',
  line('M150 0V70', '#c99a5b', 6) + line('M10 200L290 110M10 120L290 230', LASER, 4),
  [guard, 84, 170, 130],
  [exhibit(e('gem-stone')), 210, 170, 100],
);

/*
 * Draws the laboratory, the tank and everything a boyfriend can be ordered with in level 147. All
 * hair, faces and clothes are taken as separate layers from one model, so any choice of each fits
 * the others when they are stacked. The position of an entry in its record is the number of that
 * choice, and pages turns the keys of the same records into the keywords to pick from. Reordering
 * a record therefore moves keyword and picture together, but the result page also tests some of
 * the numbers.
 */
import {
  type Art,
  art,
  C,
  centred,
  dark,
  doll,
  emoji as e,
  HAIR,
  type Look,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  put,
  rays,
  rect,
  word,
} from '#art/kit/index.ts';

/**
 * The single figure behind every layer; a change to his build shifts hair, face and clothes alike.
 */
const model = doll('man', { build: 'tall' });
const TEAL = '#35d0c5';
const SHADOW = '#178f8f';

// ---- The laboratory
const scientist = doll('woman', { wear: 'doctor', on: ['glasses'], mood: 'love', arms: ['cheeks', 'cheeks'] });
/** Hers, with its tail below. */
export const balloon = art(200, 150, rect(0, 0, 200, 124, C.white, 30) + path('M80 120l20 30l22-30z', C.white));
/**
 * The origin is the middle, and the shapes reach beyond the 750 by 1624 frame on all sides. The
 * desk begins at y 130, where the tank's foot comes to stand, and the pipe ends at 0, 40, behind
 * the tank. The dark screen from y 172 to 522 is the ground for the questions, keywords and status
 * lines.
 */
export const lab = centred(
  750,
  1624,
  rect(-500, -875, 1000, 1750, '#f9d3e3'),
  many(88, (i) => rect(-497 + (i % 8) * 125, -908 + Math.floor(i / 8) * 100, 119, 94, light(0.35), 10)),
  line('M-500-250H-260q40 0 40 40V40q0 40 40 40H0', '#b79ad6', 30),
  line('M-500-256H-260', light(0.5), 8),
  [e('stopwatch'), -220, -110, 96],
  [scientist, 268, 60, 220],
  rect(-500, 130, 1000, 745, C.navy),
  rect(-500, 130, 1000, 22, '#6c62a3'),
  [e('alembic'), -300, 78, 110],
  rect(-345, 172, 690, 350, '#2c2650', 28),
  many(9, (i) => oval(-280 + i * 70, 716, 13, 13, [C.rose, C.yellow, TEAL][i % 3] as string)),
  many(3, (i) => rect(-300, 752 + i * 18, 600, 8, dark(0.35), 4)),
);
/**
 * The remainders scatter the bubbles without chance, so the drawing is the same each time. For i =
 * 3, 249 % 210 = 39 gives x -66, and 183 gives y 83. Both ranges keep the bubbles inside the
 * liquid.
 */
export const tank = centred(
  320,
  430,
  rect(-130, -180, 260, 360, '#a6f0ea', 30),
  rect(-130, -130, 260, 310, TEAL, 20),
  many(9, (i) => oval(-105 + ((i * 83) % 210), -100 + ((i * 61) % 260), 5 + (i % 3) * 3, 5 + (i % 3) * 3, light(0.55))),
  rect(-114, -160, 18, 310, light(0.5), 9),
  rect(-150, -212, 300, 50, C.violet, 20),
  rect(-160, 160, 320, 55, C.violet, 18),
  [e('red-heart'), 0, 188, 44],
);
/** A grown man in suit and tie. */
export const unknown = mix(
  300,
  480,
  oval(150, 56, 37, 46, SHADOW) + path('M110 50Q104 0 156 2Q196 4 190 50Q170 26 110 50z', SHADOW),
  rect(132, 90, 36, 50, SHADOW),
  path(
    'M132 114Q150 126 168 114L222 134Q240 142 243 168L252 292Q252 310 238 310T222 294L208 190V306H92V190L78 294Q76 310 62 310T48 292L57 168Q60 142 78 134z',
    SHADOW,
  ),
  rect(96, 290, 50, 178, SHADOW, 8) + rect(154, 290, 50, 178, SHADOW, 8),
  oval(114, 466, 34, 13, SHADOW) + oval(186, 466, 34, 13, SHADOW),
  path('M130 116L150 216L170 116L150 128z', light(0.3)) + path('M143 132H157L162 196L150 212L138 196z', SHADOW),
  [word('?', { font: 'digits', size: 72, color: C.white }), 150, 54],
);
/**
 * Has the size of a chip, 214 by 76, so that a chip laid on it covers it exactly.
 */
export const socket = art(
  214,
  76,
  rect(3, 3, 208, 70, light(0.6), 35, { stroke: '#d98bb0', 'stroke-width': 4, 'stroke-dasharray': '12 9' }),
);
/**
 * The lighter shape is 8 shorter than the chip, which leaves a darker rim along the bottom.
 */
export const chip = (color: string): Art =>
  art(214, 76, rect(0, 0, 214, 76, color, 38) + rect(0, 0, 214, 68, light(0.18), 34));
/**
 * The violet disc, around -110, 320, is what the boyfriend stands on; the prefab puts his feet at
 * x -120, 345 below the middle.
 */
export const showroom = centred(
  750,
  1624,
  rect(-500, -875, 1000, 1750, '#ffc4d9'),
  [rays('#ffe0ec', 1500, 1800), -110, -40],
  rect(-500, 330, 1000, 545, C.navy),
  oval(-110, 346, 250, 56, '#5d3f96'),
  oval(-110, 320, 250, 56, C.violet),
  [e('sparkling-heart'), -310, -350, 80, -14],
  [e('sparkles'), 70, -330, 70],
);

// ---- What can be ordered
/** A layer of the head, in a box whose middle is that of the face. */
const ofHead = (look: Partial<Look>, ...layers: ('head' | 'over' | 'eyes' | 'mouth')[]): Art =>
  art(300, 328, layers.map((layer) => model.as(look).part(layer).svg).join(''));
const hair = (look: Partial<Look>): Art => ofHead(look, 'head', 'over');
/**
 * Bald, so that the model's own hair does not come along and cover the chosen one. The look is
 * spread last and could override this.
 */
const face = (look: Partial<Look>): Art => ofHead({ hair: 'bald', ...look }, 'eyes', 'mouth', 'over');

/**
 * The order matters beyond the keywords: the result page shows choices 0 and 1 on one layer and
 * those from 2 on another, so the last two must stay behind the first two.
 */
export const hairs = {
  清爽短发: hair({ hair: 'neat' }),
  金色卷毛: hair({ hair: 'curly', hairColor: HAIR.blond }),
  聪明绝顶: hair({ hair: 'balding' }),
  怒发冲冠: hair({ hair: 'mohawk', hairColor: C.red }),
};
export const faces = {
  满眼是你: face({ mood: 'love' }),
  高冷霸道: face({ mood: 'smug', on: ['sunglasses'] }),
  成熟稳重: face({ mood: 'speechless', on: ['wrinkles', 'moustache'] }),
  爱哭鼻子: face({ mood: 'cry' }),
};
/**
 * Drawn for one side only; the angel below gets his second wing by a negative x scale.
 */
const wing =
  path('M0 0Q70-130 190-120Q200-70 160-50Q180-10 130 6Q130 50 70 50Q30 60 0 30z', C.white) +
  line('M60-10L160-50M50 20l80-14', '#dcd6ee', 6);
/** What lies behind him, around his chest. */
export const kinds = {
  财神外甥: centred(420, 520, oval(0, -10, 172, 172, C.amber), oval(0, -10, 152, 152, C.yellow), [
    word('财', { font: 'brush', size: 52, color: C.red }),
    106,
    -90,
  ]),
  天使下凡: centred(
    420,
    520,
    `<g transform="translate(4 20) scale(0.9)">${wing}</g><g transform="translate(-4 20) scale(-0.9 0.9)">${wing}</g>`,
    oval(0, -232, 60, 15, 'none', { stroke: C.yellow, 'stroke-width': 11 }),
  ),
  狐狸成精: centred(
    420,
    520,
    path('M10 130Q190 170 190-30Q120 0 110 50Q70 80 10 80z', C.orange),
    path('M190-30Q140-8 122 24Q160 50 184 34z', C.white),
    path('M-66-150L-84-240L-14-192zM66-150L84-240L14-192z', C.orange),
  ),
  发条驱动: centred(
    420,
    520,
    line('M0 20H-136', C.steel, 20),
    ...[-18, 58].map((y) => oval(-146, y, 30, 30, 'none', { stroke: C.amber, 'stroke-width': 20 })),
  ),
};
/**
 * The keys serve as keywords and the values as clothes for both builds, so one entry adds a choice
 * to each.
 */
const OUTFITS = {
  公司总裁: { wear: 'suit' },
  外卖骑手: { wear: 'courier' },
  白衣医生: { wear: 'doctor' },
  在家躺平: { wear: 'pajamas' },
} satisfies Record<string, Partial<Look>>;
/** The two builds: the first choice of `kinds`, and all others. */
export const builds = [model.as({ build: 'round' }), model].map((who) => ({
  h: who.h,
  clothes: Object.values(OUTFITS).map((outfit) => {
    // The head is left out on purpose, as hair and face are laid on it separately. The arms are
    // the same for every outfit, so the hand meant for the gift stays in place.
    const { body, left, right } = who.as({ ...outfit, arms: ['wave', 'show'] }).layers();
    return art(300, who.h, body + left + right);
  }),
}));
const washboard = mix(
  100,
  130,
  rect(10, 0, 80, 130, C.oak, 10),
  many(8, (i) => rect(18, 30 + i * 12, 64, 5, dark(0.25), 2)),
);
export const gifts = {
  做饭好吃: e('pot-of-food'),
  工资上交: e('money-bag'),
  带你上分: e('video-game'),
  会跪搓板: washboard,
};

/** The pages: question, colour, keywords. */
export const pages = [
  ['他留什么发型？', C.rose, Object.keys(hairs)],
  ['他是什么性格？', C.orange, Object.keys(faces)],
  ['他有什么来头？', C.violet, Object.keys(kinds)],
  ['他做什么工作？', C.blue, Object.keys(OUTFITS)],
  ['他有什么特长？', C.jade, Object.keys(gifts)],
] as const;

/**
 * The man follows the tank in the list, so he appears inside it and not behind it.
 */
export const cover = photo(
  '#f9d3e3',
  rect(18, 214, 264, 30, C.navy),
  put(tank, 190, 128, 150),
  [unknown, 190, 128, 84],
  [scientist, 76, 160, 120],
);

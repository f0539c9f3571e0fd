/*
 * Draws the pictures of level 295 and describes how its people pose. Figures, water layers, props
 * and composed scenes are built as constants when the module loads, so a drawing has to stand
 * above any constant that uses it. The pose options are passed to the people in prefab.ts, and
 * their clip names are what script.ts plays. Scattered details such as ripples, grass and stars
 * come from seeded dice or index arithmetic.
 */
import {
  art,
  boat,
  burst,
  C,
  clip,
  dark,
  dice,
  doll,
  emoji,
  glow,
  icon,
  land,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  put,
  rect,
  round,
  sfx,
  word,
} from '#art/kit/index.ts';
import { type PersonOptions, strip } from '#script/view/base/prefab.ts';

// ---- Who is there
export const husband = doll('man', {
  hair: 'messy',
  wear: 'shirt',
  colors: ['#a8dcc6', C.navy, C.walnut],
  mood: 'scared',
});
export const wife = doll('woman', {
  hair: 'long',
  wear: 'swimsuit',
  colors: [C.rose, C.yellow],
  mood: 'angry',
  facing: 'right',
});
export const mother = doll('granny', {
  wear: 'swimsuit',
  colors: [C.violet, C.mint],
  mood: 'angry',
  build: 'stout',
  facing: 'left',
});
export const guard = doll('uncle', { wear: 'guard', hat: 'police', mood: 'angry' });
/**
 * Has to stand before the boy, who takes it in hand as soon as his constant is evaluated.
 */
const exam = mix(110, 140, rect(0, 0, 110, 140, C.paper, 4), [word('0', { color: C.red, size: 100 }), 55, 66]);
export const boy = doll('boy', { mood: 'shy', arms: ['head', 'give'], holds: { right: [exam, 84, 4, 0.5, 0.9] } });
const rescuer = doll('man', { wear: 'worker', hat: 'helmet', mood: 'happy' });

/**
 * A function and not a constant, for two reasons: the weapon differs, and `bucket` is declared
 * further down, so reading it while the module loads would throw. The keys 泡着, 得救, 倒水 and 追打 are
 * clip names played by script.ts and must be renamed in both places. The duster swings in the
 * right hand, the slipper in the left.
 */
export const bathing = (weapon: 'duster' | 'slipper'): PersonOptions => ({
  moods: { 泡着: [{ arms: ['cross', 'cross'] }, { arms: ['high', 'wave'], mood: 'shout' }] },
  acts: {
    得救: { does: 'idle', arms: ['high', 'wave'], mood: 'happy' },
    倒水: { does: 'still', arms: ['hip', 'reach'], mood: 'sulky', holds: { right: [bucket, 150, 0, 0.6, 0.2] } },
    追打:
      weapon === 'duster'
        ? { does: 'still', arms: ['reach', 'swing'], mood: 'shout', holds: { right: weapon } }
        : { does: 'still', arms: ['swing', 'hip'], mood: 'shout', holds: { left: weapon } },
  },
});
/**
 * script.ts plays daiji_tou by name when a woman leaps out of the water.
 */
export const worrying: PersonOptions = {
  moods: { 着急: { arms: ['head', 'head'] } },
  acts: { daiji_tou: { does: 'shake', mood: 'terrified', arms: ['head', 'head'] } },
};
export const guarding: PersonOptions = {
  moods: { 站着: [{ arms: ['hip', 'hip'] }, { arms: ['hip', 'point'], mood: 'shout' }] },
  acts: { daiji_haipa: { does: 'shake', mood: 'terrified', arms: ['cheeks', 'cheeks'] } },
};

// ---- The lake: layers as wide as the widest screen, from the far shore to the near one
const WIDE = 2100;
/**
 * The same seed gives the same ripples. Each is 120 wide, one arc up and its mirror down, and its
 * height stays 30 away from the top and bottom: between 30 and 1070 for h = 1100.
 */
const ripples = (h: number, count: number, seed: number) => {
  const roll = dice(seed);
  const ripple = () => `M${Math.round(roll() * WIDE)} ${Math.round(30 + roll() * (h - 60))}q30-16 60 0t60 0`;
  return line(many(count, ripple), light(0.55), 8);
};
/** The nearer the water, the deeper its colour and the longer its waves. */
const depth = (y: number, wave: number, color: string) =>
  path(
    `M0 ${y}${many(Math.ceil(WIDE / wave / 2), () => `q${wave / 2}-${wave / 7} ${wave} 0t${wave} 0`)}V1100H0z`,
    color,
  );
/**
 * The 1090 here recurs in farShore, where the glow is clipped at it and the hills end on it.
 * Change them together, or a gap or an overlap appears.
 */
const sky = land({
  w: WIDE,
  h: 2250,
  edge: 1090,
  ground: '#b98f6b',
  floor: 'earth',
  far: 'nothing',
  clouds: 6,
  seed: 4,
});
/** Evening waits in a valley, and the sun stands on its slope. */
export const farShore = mix(
  WIDE,
  2250,
  [sky, WIDE / 2, 1125],
  clip(
    rect(0, 0, WIDE, 1090, C.white),
    glow(800, 1030, 700, '#ffb3cf', 1) + glow(800, 1030, 480, '#ff9a5a', 1) + glow(800, 1030, 300, '#ffe680', 1),
  ),
  path(
    'M0 1090V900Q240 800 470 850C640 890 660 1040 800 1040S930 860 1080 845Q1400 790 1640 850T2100 900V1090z',
    '#a9dba0',
  ),
  path('M0 1090V1000Q300 950 560 1020T800 1074Q1100 1040 1300 980T2100 1010V1090z', '#8fcf83'),
);
/**
 * Every depth band reaches down to 1100, so each later one covers the lower part of those before
 * it; they have to run from the top down. A wave of 350 is repeated ceil(2100 / 350 / 2) = 3
 * times, 700 wide each, which just fills the width.
 */
export const lake = art(
  WIDE,
  1100,
  rect(0, 0, WIDE, 1100, '#a5e1f7') +
    rect(0, 0, WIDE, 14, light(0.7)) +
    depth(70, 90, '#84d3f7') +
    depth(170, 150, '#68c5f5') +
    depth(330, 240, '#4fb6f0') +
    depth(560, 350, '#3aa5e6') +
    ripples(1100, 40, 3),
);
/**
 * Twenty-one waves of 100 make exactly 2100. The path is used twice below, as the upper edge of
 * the water and as the foam line, so the two cannot drift apart.
 */
const crest = `M0 30${many(WIDE / 100, () => 'q25-22 50 0t50 0')}`;
export const surface = art(
  WIDE,
  460,
  path(`${crest}V460H0z`, 'rgba(44,150,220,0.8)') + line(crest, light(0.9), 12) + ripples(460, 14, 8),
);
const roll = dice(5);
/**
 * Three blades per tuft: the relative moves `m14 26` and `m-5 32` lead back to the root before the
 * next blade. Roots lie between 170 and 1170, below the edge of the bank. Each tuft draws x and
 * then y from one dice, so another order or count changes the scatter.
 */
const tufts = many(
  90,
  () => `M${Math.round(roll() * WIDE)} ${Math.round(170 + roll() * 1000)}q-4-20-14-26m14 26q0-22 5-32m-5 32q8-18 18-22`,
);
/**
 * All heights hang on y, so two banks are the same curve shifted: 70 and 136 leave an even strip
 * of 66 between sand and grass.
 */
const bank = (y: number) => `M0 ${y}Q650 ${y - 60} 1300 ${y - 14}T${WIDE} ${y - 30}V1250H0z`;
export const shore = art(
  WIDE,
  1250,
  path(bank(70), '#e9d19c') + path(bank(136), '#b5dd7f') + line(tufts, dark(0.13), 6),
);
/**
 * Half as wide as the other layers; prefab.ts shows it at double width. Star 1 lands at x = 617 /
 * 2 = 308.5 and y = 10 + 331 / 3, about 120, with radius 3.
 */
export const stars = art(
  WIDE / 2,
  370,
  many(55, (i) => oval(((i * 617) % WIDE) / 2, 10 + ((i * 331) % 1050) / 3, 2 + (i % 3), 2 + (i % 3), light(0.85))),
);

// ---- What can be tried
const ring =
  path('M20 84Q20 170 190 170T360 84Q330 118 190 118T20 84', C.red) +
  path('M96 112l-10 48 50 8 6-50zM240 118l6 50 50-8-10-48z', C.white);
export const swimRing = emoji('ring-buoy');
/** What shows of it in front of somebody who floats in it. */
export const ringFront = art(380, 180, ring);
export const balloon = art(
  200,
  470,
  line('M100 240q-30 60 0 110t0 112', C.walnut, 6) +
    path('M100 6c76 0 98 62 88 118c-10 54-50 100-88 112c-38-12-78-58-88-112C2 68 24 6 100 6', C.red) +
    path('M84 232h32l10 20H74z', C.wine) +
    line('M52 60q10-24 34-30', light(0.7), 14),
);
export const notice = art(
  360,
  470,
  rect(60, 200, 22, 266, C.wood, 8) +
    rect(278, 200, 22, 266, C.wood, 8) +
    rect(0, 0, 360, 270, C.red, 18) +
    rect(14, 14, 332, 242, C.white, 10) +
    put(word('水深危险\n禁止游泳', { size: 76, color: C.red, gap: 0.2 }), 180, 134),
);
/**
 * Kept apart from the notice so that script.ts can fade it alone. Every third blob is darker: blob
 * 4 is a light one at x = 50 + 332 % 240 = 142 and y = 46 + 244 % 150 = 140.
 */
export const mud = art(
  330,
  240,
  many(15, (i) => oval(50 + ((i * 83) % 240), 46 + ((i * 61) % 150), 58, 42, i % 3 ? '#8a5f43' : '#7a5138')) +
    many(6, (i) => oval(40 + i * 50, 206 + (i % 2) * 12, 11, 22, '#8a5f43')),
);
export const rag = art(
  150,
  110,
  path('M10 20Q70 0 140 16Q150 60 136 98Q70 110 14 96Q0 60 10 20', '#ffe08a') +
    line('M18 40Q70 26 138 40M18 76Q70 64 136 76', C.orange, 9),
);
/** Empty, running, and with an empty tank and a full battery. */
export const pump = (on: boolean, shows = on ? '满' : '缺电') =>
  art(
    400,
    330,
    line('M96 150V70Q96 24 50 24H16', '#8d93a8', 40) +
      line('M300 120V90Q300 60 330 60H384', '#8d93a8', 36) +
      rect(40, 120, 320, 180, C.jade, 26) +
      rect(40, 250, 320, 50, dark(0.16), 22) +
      oval(130, 206, 54, 54, C.paper) +
      line(on ? 'M130 206l32-26' : 'M130 206l-34-24', C.red, 10) +
      rect(220, 164, 116, 84, on ? C.leaf : dark(0.4), 12) +
      put(word(shows, { size: 46, color: C.white }), 278, 206) +
      rect(66, 292, 50, 36, C.ink, 8) +
      rect(284, 292, 50, 36, C.ink, 8),
  );

// ---- What comes of it
const bucket = mix(220, 330, line('M50 90Q20 130 26 320M78 96Q50 150 62 320', '#57bdf5', 26), [
  emoji('bucket'),
  120,
  76,
  140,
  -70,
]);
/**
 * The boat comes last, so that it covers the lower part of both rescuers.
 */
export const kayak = mix(
  600,
  420,
  [rescuer.as({ arms: ['hold', 'hold'] }), 190, 190],
  [rescuer.as({ arms: ['down', 'wave'] }), 400, 190],
  [boat(C.orange), 300, 318],
);
/**
 * Drawn without words: prefab.ts lays the name and the question over it as text.
 */
export const phone = mix(
  460,
  640,
  rect(0, 0, 460, 640, C.ink, 60),
  rect(22, 30, 416, 580, '#2f6b8f', 40),
  [emoji('rescue-workers-helmet'), 230, 200, 190],
  [round(icon('close'), C.red), 130, 530],
  [round(emoji('telephone-receiver', { '#f8312f': C.white }), C.leaf), 330, 530],
);
const fist = emoji('oncoming-fist-light');
export const beating = mix(
  760,
  700,
  [burst(760, 640, C.yellow), 380, 350],
  [burst(620, 520, C.orange), 380, 350],
  [husband.as({ mood: 'beaten', arms: ['cheeks', 'cheeks'] }), 380, 390, 380],
  [fist, 150, 270, 190, -20],
  [fist, 620, 250, 190, 20, true],
  [sfx('啪！'), 400, 90, 260],
);

// ---- The photo in the list, and the answer
export const cover = photo(
  C.sky,
  rect(0, 96, 300, 160, '#57bdf5'),
  [wife.as({ mood: 'shout', arms: ['high', 'wave'] }), 70, 108, 104],
  [mother.as({ mood: 'shout', arms: ['wave', 'high'] }), 230, 108, 104],
  rect(0, 138, 300, 70, 'rgba(44,150,220,0.85)'),
  path('M0 204Q150 184 300 204V250H0z', '#b5dd7f'),
  [husband.as({ arms: ['head', 'head'] }), 150, 196, 124],
);
/**
 * The order matters: the boy is shown only after the sun has set.
 */
export const answer = strip(
  ['把太阳拖到天空左边\n让天黑下来', emoji('sun-with-face'), emoji('full-moon-face')],
  ['儿子放学回来了\n点他', boy],
);

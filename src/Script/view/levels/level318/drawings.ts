/*
 * Draws the level's pictures as SVG built from kit parts: the family before and after the
 * accident, the sea in calm and storm, the cabin, the helm and the newspaper's illustrations. Four
 * dolls come first, and `as` derives later poses from them, so a change to one carries on into the
 * photograph, the mirror and the press pictures. Small helpers return pieces that several scenes
 * share. Parts are painted in the order given, later ones on top, so reordering them changes what
 * is covered. Constants are evaluated on import from top to bottom and can use just those already
 * defined above them.
 */
import {
  type Art, art, C, centred, chat, clip, cut, dark, define, dice, doll, emoji, faded, glow, HAIR, light, lightning, line, lit, many, mix,
  move, oval, path, photo, print, put, rect, SKINS, sofa, stand, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { band, dim, hills, marked, painting, sky } from '#script/view/kinds/DialogueClue/drawings.ts';

// ---- The family
const WEED = '#2f9e63';
/**
 * `atHelm` does not use this doll: it draws her from behind by hand, with the same yellow, orange
 * and brown. New colours here have to be repeated there, or she changes her dress between two
 * scenes.
 */
export const wife = doll('woman', {
  hair: 'ponytail',
  hairColor: HAIR.brown,
  wear: 'dress',
  colors: [C.yellow, C.orange],
});
/**
 * The base for `soaked`, which empties `on` and replaces the third colour with skin; that is how
 * he loses his glasses and shoes. `widower` starts from here too, but changes the clothes and
 * leaves `on` alone.
 */
export const groom = doll('man', {
  hair: 'slick',
  wear: 'tee',
  colors: ['#eef2fb', '#4d5fa8', C.walnut],
  on: ['square'],
});
/**
 * The shirt colour is written out again in `lateDad`, where `belly` paints a swollen stomach over
 * the doll. Change both together, or the patch will stand out from the shirt.
 */
export const dad = doll('grandpa', {
  build: 'adult',
  wear: 'shirt',
  colors: ['#5fa3c7'],
  on: ['wrinkles', 'moustache'],
});
/**
 * As with `dad`, `lateMum` repeats the colour of the top for the drawn belly, so the two values
 * must stay equal.
 */
export const mum = doll('aunt', {
  build: 'adult',
  hairColor: HAIR.grey,
  wear: 'tee',
  colors: ['#e9799b'],
  on: ['wrinkles'],
});

/**
 * A strand that starts at x, y and hangs down 48. The `t` mirrors the control point of the first
 * curve, so the second half bends the other way and gives an S; a shorter, lighter strand lies
 * beside it. `turn` tilts the whole about its upper end.
 */
const weed = (x: number, y: number, turn = 0) =>
  move(line('M0 0q-12 12 0 24t0 24', WEED, 10) + line('M12 2q12 10 2 22', '#57c785', 8), x, y, 1, turn);
/**
 * x, y is the tip at the top, and the drop reaches 17 below it: `drop(-74, -20)` runs from y -20
 * to -3. The two curves have mirrored control points, 10 to either side, and meet again at the
 * tip, so the shape closes by itself.
 */
const drop = (x: number, y: number) => path(`M${x} ${y}q10 14 0 17q-10-3 0-17`, '#8fd6ff');
/**
 * `side` is -1 or 1 and mirrors the foot. The toes go outwards from 16 to 46 in steps of 10, each
 * a little higher and smaller than the one before, with rx falling from 7 to 4.6. The foot itself
 * is painted after them and hides their upper ends.
 */
const foot = (side: number) =>
  many(4, (i) => oval(side * (16 + i * 10), 1 - i * 2.5, 7 - i * 0.8, 8 - i * 0.6, C.skin, { stroke: '#d9987a', 'stroke-width': 1.5 })) + oval(side * 27, -11, 23, 12, C.skin); // biome-ignore format: a drawing
/** As he comes back: without glasses and shoes, and somebody has held on to him. */
export const soaked = marked(
  groom.as({ hair: 'spiky', on: [], arms: ['give', 'hip'], mood: 'nervous', colors: ['#eef2fb', '#4d5fa8', C.skin] }),
  () => ({
    face:
      [-1, 1].map((s) => rect(s * 29 - 23, -8, 46, 35, 'none', 9, { stroke: '#e8836f', 'stroke-width': 3, 'stroke-dasharray': '7 5' })).join('') +
      weed(-42, -92, 24) + weed(34, -96, -32) + put(emoji('tropical-fish'), 0, -98, 50, -20) + drop(-74, -20) + drop(72, 24),
    body:
      path('M-30-160l14 8 6-14 10 14 16-8-4 16 14 8-14 8 6 16-18-6-8 16-8-16-16 4 6-16-10-12z', C.skin, { stroke: '#59628c', 'stroke-width': 3.5, 'stroke-linejoin': 'round' }) +
      line('M-14-140q10 6 20 0', '#e2a98c', 3) + path('M-40-92l8 20 8-16 8 12 6-16z', '#eef2fb') +
      rect(-38, -44, 76, 36, C.skin) + line('M-36-44H-4M4-44H36', '#7f90d6', 12) + path('M0-40L7 2H-7z', '#4a4560') + foot(-1) + foot(1),
    arms: { give: line('M30 18l5 26M40 19l5 25M50 18l5 24', '#d81e3a', 4.5) },
  }),
); // biome-ignore format: a drawing

const glasses = centred(130, 44, [-1, 1].map((s) => rect(s * 29 - 22, -17, 44, 33, light(0.7), 9, { stroke: C.ink, 'stroke-width': 7 })).join('') + line('M-8-4h16M-50-6h-12M50-6h12', C.ink, 6) + line('M20-12l10 12-6 6M30 0l14 4', C.steel, 2)); // biome-ignore format: a drawing
const belly = (cloth: string) =>
  oval(0, -116, 64, 52, cloth) + path('M-60-100Q0-118 60-100Q46-64 0-64T-60-100', SKINS.blue) + oval(0, -86, 4, 5, dark(0.4)) + line('M-44-134q8-16 24-20', light(0.5), 6); // biome-ignore format: a drawing
const drowned = { skin: SKINS.blue, mood: 'gloomy', eyes: null } as const;
/** As they come back. Their legs are a picture of their own. */
export const lateDad = marked(dad.as({ ...drowned, arms: ['show', 'down'], holds: { left: [glasses, 112, -14, 0.2, 0.9] } }), () => ({
  face: weed(36, -76, -24) + drop(-70, 30),
  body: belly('#5fa3c7'),
  endsAt: 72,
})); // biome-ignore format: a drawing
export const lateMum = marked(mum.as({ ...drowned, arms: ['down', 'shrug'] }), () => ({
  face: weed(-50, -80, 26),
  body: belly('#e9799b'),
  arms: { shrug: oval(44, 22, 17, 14, '#5b2a86') + line('M32 16l-2-8M41 12l-1-9M50 9l-1-9M58 8l-1-8', '#5b2a86', 6) + oval(44, 24, 8, 6, '#b0316b') },
  endsAt: 72,
})); // biome-ignore format: a drawing
const [mistPaint, mist] = define(
  'linearGradient',
  '<stop stop-color="#9fd8ff" stop-opacity="0.95"/><stop offset="1" stop-color="#c9f0ff" stop-opacity="0.15"/>',
  { x2: 0, y2: 1 },
);
/**
 * `mistPaint` is the gradient's definition and `mist` the reference to it used as the fill, so the
 * definition has to be part of this picture for the fill to work. The gradient runs from top to
 * bottom, from an opacity of 0.95 to 0.15, so the legs dissolve towards the feet. The outline
 * leaves a gap 8 wide between them, from y -20 down.
 */
export const fadingLegs = centred(110, 84, mistPaint, path('M-38-42H38V14q12 6 10 24H4V-20H-4V38H-48q-2-18 10-24z', mist, { stroke: '#d8f4ff', 'stroke-width': 2.5, 'stroke-dasharray': '7 7' })); // biome-ignore format: a drawing
const policy = centred(150, 190, rect(-75, -95, 150, 190, C.paper, 8, { stroke: '#d9c9a8', 'stroke-width': 3 }), [word('保险单', { size: 42, color: C.wine }), 0, -58], line('M-52-16H52M-52 6H52', '#c9bda5', 6), [word('500万', { size: 44, color: C.red }), 0, 48]); // biome-ignore format: a drawing
export const policies = centred(
  340,
  250,
  [policy, -84, 10, 150, -22],
  [policy, 84, 10, 150, 22],
  [policy, 0, -14, 150],
);

// ---- Sea and weather
const cloud = (x: number, y: number, size: number, color: string) =>
  move(rect(-130, -20, 260, 60, color, 30) + oval(-44, -24, 56, 48, color) + oval(36, -40, 66, 62, color), x, y, size);
/**
 * Scatters `count` small waves between the heights `from` and `to`, joined into one path so that
 * they share a single stroke. Each is two shallow dips of 28, 56 wide in total.
 */
function ripples(from: number, to: number, color: string, count = 30): string {
  // The number given to the dice depends on `from`, so bands that start at different heights start
  // from different numbers. Adding 3000 keeps it positive for the heights used here: the lowest,
  // -400, gives 2600.
  const roll = dice(from + 3000);
  // The first roll sets x, from -470 to 430, the second y. A roll of 0.5 in the band from -400 to
  // 980 gives x -20 and y 290. Since the rolls are taken in sequence, changing their order or
  // number per wave rearranges the whole band.
  return line(many(count, () => `M${Math.round(roll() * 900 - 470)} ${Math.round(from + roll() * (to - from))}q14 10 28 0q14 10 28 0`), color, 5);
} // biome-ignore format: a drawing
/** A row of pointed waves with foam on them, and the water below. */
const breakers = (y: number, color: string, length: number, shift = 0, foam = '#a9cfe0', reach = 480) => {
  // One wave is a long rise and a short fall that curls back under the tip. Its steps add up to
  // exactly one length across, 0.86 + 0.14, and to zero in height, -0.3 + 0.3, so copies join
  // without a jog. The count is rounded up until the row reaches at least `reach` + 20 on the
  // right: with length 130, shift 40 and reach 480 that is 1020 / 130, so 8 waves from -520 to
  // 520.
  const crest = `M${-reach - shift} ${y}${`c${length * 0.4} 0 ${length * 0.45} ${-length * 0.36} ${length * 0.86} ${-length * 0.3}q${-length * 0.16} ${length * 0.22} ${length * 0.14} ${length * 0.3}`.repeat(Math.ceil((2 * reach + 20 + shift) / length))}`;
  // The water closes the crest downwards to 2.2 times `reach`, 1056 by default and 308 for the 140
  // used on the cover. That depth is absolute, not counted from `y`, so `y` has to lie above it.
  // The foam follows the open crest alone, otherwise it would outline the sides and bottom too; at
  // length / 30 it thickens with the waves, from about 4 at 130 to 11 at 340.
  return path(`${crest}V${2.2 * reach}H${-reach - shift}z`, color) + line(crest, foam, length / 30);
};
/**
 * Two wing strokes, 60 wide together, that meet just below x, y. `size` scales them about that
 * point, so 0.5 gives a bird 30 wide. The stroke is white and needs a coloured sky behind it.
 */
const gull = (x: number, y: number, size = 1) => move(line('M-30 0q16-18 30 2q14-20 30-2', C.white, 7), x, y, size);
/**
 * Both rings are strokes without a fill, so the hole stays open and shows what lies behind. At
 * radius 72 and width 46 the ring runs from 49 to 95 and fits the 200 frame. Its circumference is
 * about 452, and dashes of 56.5 divide that by eight: four red fields with white between them. A
 * new radius needs new dashes, or the last field comes out uneven.
 */
const buoy = centred(200, 200, oval(0, 0, 72, 72, 'none', { stroke: C.white, 'stroke-width': 46 }), oval(0, 0, 72, 72, 'none', { stroke: C.red, 'stroke-width': 46, 'stroke-dasharray': '56.5 56.5' })); // biome-ignore format: a drawing
export const bolts = centred(420, 620, glow(0, -40, 210, '#ffffff', 0.45), [lightning('#fff6b8'), -30, 0, 250, 6], [lightning('#fff6b8'), 130, -130, 120, -14]); // biome-ignore format: a drawing
/** Three streaks of rain; many of them fall. */
export const raindrop = art(200, 260, line('M17 63l-14 74M197 3l-14 74M120 183l-14 74', 'rgba(205,232,255,0.55)', 3.5));

/**
 * The hull is painted after the rail, whose posts run to y 44, and covers their ends from 40 down.
 * The portholes stand 62 apart from x -170 to 78, which leaves room for the name at 176; a sixth
 * at 140 would run into it.
 */
const yacht = centred(
  560, 300,
  line('M-190-60V-146', C.white, 6), path('M-187-146l58 18-58 18z', C.red),
  path('M-230 40L-206-70H-90L-40 40z', '#f4f7fc'), path('M-196-46H-104L-82 0H-206z', '#3d6fa8'),
  line('M-40 4H262M0 4V44M70 4V44M140 4V44M210 4V44', C.white, 6),
  path('M-262 40H276L200 146H-236z', C.white), path('M-250 96H236L222 116H-244z', '#2f6fd0'),
  many(5, (i) => oval(-170 + i * 62, 70, 11, 11, '#3d6fa8')), [word('幸福号', { size: 32, color: C.wine }), 176, 68],
); // biome-ignore format: a drawing
const dinghy = (front: boolean) =>
  front
    ? path('M-230-6Q0 76 230-6Q250 60 170 96Q0 136-170 96Q-250 60-230-6', '#f26a1b') + line('M-190 44q40 44 84 26q46 40 106 12q60 28 106-12q44 18 84-26', C.butter, 6)
    : oval(0, 0, 234, 82, C.orange) + oval(0, 4, 186, 54, '#4a4560'); // biome-ignore format: a drawing
export const boat = centred(490, 260, dinghy(false), dinghy(true));
/**
 * The near side of the dinghy alone, in the same 490 by 260 frame as `boat`. Placed at the same
 * spot and size the two coincide, so a figure layered between them looks as if it sat inside.
 */
export const bow = centred(490, 260, dinghy(true));
/**
 * The outline jags at both ends, from -218 to 220, and just fits the width of 440. The darker
 * strip below is the board's thickness: it begins on the lower edge, y 38 from -206 to 204, so
 * those three numbers must follow the outline if that changes, or a gap opens.
 */
export const plank = centred(440, 110, path('M-196-34H200l16 18-14 12 18 16-16 26H-206l14-20-26-14 20-16z', '#8a5f48'), path('M-206 38H204l-6 16H-200z', '#5e3d30'), line('M-180-10H60M-60 16H190', dark(0.3), 4), weed(150, 10), weed(-170, 8)); // biome-ignore format: a drawing

// ---- The night of the search
export const search = painting(
  sky(-420, '#120f2e', '#2c3566'),
  many(26, (i) => oval(((i * 173) % 900) - 450, -980 + ((i * 97) % 520), 2.5, 2.5, light(0.7))),
  band('#1b2a52', -420), ripples(-400, 980, '#2f4577', 70),
  path('M330-440L-520 180V620z', 'rgba(255,244,190,0.1)'), path('M-330-440L520 60V420z', 'rgba(255,244,190,0.08)'),
  ...[-330, 330].map((x) => path(`M${x - 46}-430h92l-14 24h-66zM${x - 16}-452h32v22h-32z`, '#0c0a20') + glow(x, -444, 46, '#fff4be', 0.9)),
  oval(230, 700, 150, 34, 'none', { stroke: '#3b548c', 'stroke-width': 5 }),
  `<g transform="translate(230 684) scale(1 0.45)">${put(lit(buoy, 'moonlight'), 0, 0, 220)}</g>`,
  [lit(emoji('mans-shoe'), 'moonlight'), -230, 660, 110, -20], line('M-300 700q35 16 70 0t70 0', '#3b548c', 6),
); // biome-ignore format: a drawing
const waving = [
  dad.as({ mood: 'suspicious', arms: ['cross', 'cross'], facing: 'right' }),
  mum.as({ mood: 'happy', arms: ['wave', 'down'] }),
  wife.as({ mood: 'laughing', arms: ['cheer', 'cheer'] }),
  groom.as({ mood: 'smug', arms: ['behind', 'thumb'] }),
];
/**
 * The picture is clipped to 616 by 450, which leaves 22 of paper at the top and sides and 68 at
 * the bottom for the caption. The sky reaches 2 past the clip at the top and sides, so no paper
 * shows along the edge. The four people stand 96 apart, at x -52, 44, 140 and 236, and are painted
 * before the yacht so that they seem to be on board behind its rail and hull. `dawn` hangs the
 * same photograph small at the helm.
 */
export const snapshot = centred(
  660, 540,
  rect(-330, -270, 660, 540, C.paper, 10),
  clip(rect(-308, -248, 616, 450, '#000', 4), mix(0, 0,
    rect(-310, -250, 620, 460, '#9edcff'), oval(-230, -180, 46, 46, '#ffe680'), cloud(190, -190, 0.6, C.white), gull(-80, -200, 0.7), rect(-310, 60, 620, 150, '#35b0e6'),
    ...waving.map((who, i) => stand(who, -52 + i * 96, 96, 180)), [yacht, 0, 34, 620], hills(184, '#1f97d4', 120, 16),
  ).svg),
  [word('结婚一周年留念', { font: 'brush', size: 44, color: C.walnut }), 0, 236],
); // biome-ignore format: a drawing

// ---- From the yacht's deck
const deck = (y: number) =>
  band('#c98f5a', y) + line(many(9, (i) => `M${(i - 4) * 110} ${y}L${(i - 4) * 170} 1015`), dark(0.16), 5) + band('#b57e4c', 862); // biome-ignore format: a drawing
const railing = (y: number) =>
  deck(y + 170) + band('#f4f7fc', y + 140, y + 180) +
  line(`${many(6, (i) => `M${i * 190 - 475} ${y}v140`)}M-520 ${y + 70}H520`, '#c8d3e6', 12) + line(`M-520 ${y}H520`, C.white, 22) + put(buoy, -285, y + 84, 170); // biome-ignore format: a drawing
export const fineDay = painting(
  sky(-150, '#4db8f5', '#d6f3ff'), glow(250, -560, 220, '#fff6c9', 0.9), oval(250, -560, 70, 70, '#ffe680'),
  cloud(-220, -590, 1, C.white), cloud(330, -300, 0.6, C.white), gull(40, -740), gull(-60, -690, 0.7),
  cloud(-350, -190, 0.8, '#6f7ba0'), cloud(-230, -168, 0.5, '#8792b3'), [lightning(), -310, -170, 22],
  band('#46bdec', -150), hills(-40, '#35b0e6', 240, 20), hills(140, '#27a3dd', 300, 28, 90), hills(340, '#1f97d4', 360, 34),
  ripples(-130, 440, light(0.55)), oval(10, 250, 370, 86, light(0.3)), line('M300 220Q400 330 286 440', C.butter, 9), railing(440),
  [emoji('bucket'), -270, 720, 150], many(3, (i) => oval(270, 740, 90 - i * 26, 36 - i * 10, 'none', { stroke: C.butter, 'stroke-width': 9 })), line('M286 440Q330 600 300 706', C.butter, 9),
); // biome-ignore format: a drawing
const tempest = (glare: string) => [
  sky(-60, '#14162f', glare),
  cloud(-260, -820, 2, '#23264a'), cloud(260, -740, 2.2, '#2b2f57'), band('#23264a', undefined, -862), cloud(-300, -560, 1.6, '#343a66'), cloud(330, -440, 1.3, '#3d4573'), cloud(-120, -250, 1, '#4a5683'),
  breakers(-70, '#2d557a', 130, 40, '#6f9bb8'), breakers(50, '#27496e', 200, 110, '#7faac4'), breakers(250, '#203e62', 280, 30),
]; // biome-ignore format: a drawing
export const storm = painting(
  ...tempest('#5b7299'),
  breakers(470, '#1a3355', 340, 200),
  lit(art(0, 0, railing(500)), 'storm').svg,
);
/**
 * Shares its sky and first three rows of waves with `storm`, with a red glare at the horizon.
 * Instead of the deck rail it adds two bolts and two nearer rows. The wave lengths grow from row
 * to row, 130, 200, 280, 340, 420, and give the sea its depth; a new row should fit into that
 * sequence by height and length.
 */
export const redStorm = painting(...tempest('#b03a55'), [lightning('#ffd0d8'), -270, -330, 190, 8], [lightning('#ffd0d8'), 300, -250, 130, -10], breakers(560, '#1a3355', 340, 200), breakers(800, '#132745', 420, 60)); // biome-ignore format: a drawing

// ---- The cabin
export const WINDOW = { x: -165, y: 300, w: 340, h: 270 };
/**
 * The frame of the picture is 40 larger than `WINDOW`, which leaves space for half the rim's
 * width, 12, on each side. The numbers inside repeat the window's size by hand, 340 by 270 and
 * half of each, so a change to `WINDOW` has to be carried over to them. The rim is painted after
 * the clipped view and hides its cut edge. The rivets sit at x -99, -33, 33 and 99, the first four
 * on top and the others below.
 */
export const seaView = centred(
  WINDOW.w + 40, WINDOW.h + 40,
  clip(rect(-170, -135, 340, 270, '#000', 70), rect(-170, -135, 340, 270, '#a9c4dc') + cloud(-80, -90, 0.8, '#66739a') + cloud(110, -70, 0.6, '#7f8db0') + hills(40, '#3f8dbb', 110, 14) + hills(90, '#3179a8', 140, 18, 40) + put(boat, 70, 34, 50) + line('M-120 60L-40-120M-84 60L-20-84', light(0.2), 14)),
  rect(-170, -135, 340, 270, 'none', 70, { stroke: '#e7b955', 'stroke-width': 24 }),
  many(8, (i) => oval((i % 4) * 66 - 99, i < 4 ? -135 : 135, 5, 5, '#a87c26')),
); // biome-ignore format: a drawing
const rod = (color: string) =>
  line('M0 200L14-200', C.ink, 11) + line('M0 200L14-200', color, 5) + line('M0 200L4 90', color, 16) + oval(18, 70, 19, 19, C.silver) + oval(18, 70, 7, 7, C.ink) + line('M14-200q40 40 34 130q0 22-14 16', C.white, 3) + oval(47, -120, 8, 12, C.red); // biome-ignore format: a drawing
const watch = centred(130, 90, rect(-65, -15, 130, 30, '#d9a520', 10), line('M-52-14v28M-40-14v28M40-14v28M52-14v28', dark(0.25), 3), oval(0, 0, 34, 34, C.yellow), oval(0, 0, 25, 25, '#0f6b53'), line('M0-17V0l12 7', C.white, 4), path('M40-44l5 12 12 5-12 5-5 12-5-12-12-5 12-5z', C.white)); // biome-ignore format: a drawing
const phone = centred(80, 130, rect(-38, -62, 76, 124, C.ink, 14), rect(-31, -52, 62, 102, '#dff6e6', 7), rect(-25, -42, 42, 18, C.white, 6), rect(-16, -16, 42, 18, C.leaf, 6), rect(-25, 10, 46, 18, C.white, 6), oval(32, -56, 15, 15, C.red), [word('3', { size: 22, color: C.white }), 32, -57]); // biome-ignore format: a drawing
const paperBall = centred(110, 100, path('M-44-20l20-24 34 2 30 12 12 32-16 34-36 10-36-12-14-26z', C.paper), path('M-24-44l10 30 32-6-8-22zM18-20l-6 34 40-12z', '#9edcff'), path('M-14-14l-30 18 26 16 30-6z', C.skin), line('M-24-44l10 30-32 18M-14-14l32-6 22-10M18-20l-6 34 24 22M12 14l-30 6-18 14', '#b9ab92', 3), line('M-22-4l16 16M-6-4l-16 16', C.red, 5)); // biome-ignore format: a drawing
export const television = centred(280, 200, rect(-30, 70, 60, 30, '#4a4560', 4), rect(-140, -98, 280, 176, C.ink, 14), rect(-128, -86, 256, 146, '#39405e', 6), path('M-40-86h50L-60 60h-50z', light(0.08)), oval(112, 69, 6, 6, C.red)); // biome-ignore format: a drawing
export const forecast = centred(256, 146, rect(-128, -73, 256, 146, '#2f6fd0', 6), [emoji('cloud-with-lightning-and-rain'), -62, -16, 100], [emoji('cyclone'), 60, -16, 84], rect(-128, 34, 256, 39, C.red), [print('天气预报', 30, C.white), 0, 53]); // biome-ignore format: a drawing
export const cabin = painting(
  band('#e9cfa4'), line(many(12, (i) => `M-520 ${i * 62 - 560}H520`), dark(0.07), 4),
  band('#7d4f38', undefined, -590), line(many(7, (i) => `M${(i - 3) * 150}-590L${(i - 3) * 230}-1015`), dark(0.22), 22), band('#5e3a2a', undefined, -862), band('#5e3a2a', -600, -570),
  band('#a8704c', -20, 150), band('#8a583c', -30, -12), band('#b9835a', 150), line(many(11, (i) => `M${(i - 5) * 96} 150L${(i - 5) * 210} 1015`), dark(0.13), 4), band('#a8704c', 862), band(dark(0.2), 150, 166),
  line('M-520-560Q-230-470 0-560Q230-470 520-560', C.walnut, 4),
  many(10, (i) => move(path('M-24 0H24L0 50z', [C.red, C.blue, C.yellow, C.white, C.jade][i % 5] as string), -423 + i * 94, [-545, -523, -515, -523, -545][i % 5] as number, 1, [14, 7, 0, -7, -14][i % 5])),
  rect(70, -206, 290, 14, C.walnut, 6), [emoji('sailboat'), 150, -112, 110], rect(80, -62, 150, 12, C.walnut, 6),
  [sofa('#3f7fb8'), -150, 80, 440], [phone, -262, 48, 70, -16],
  move(rod(C.red), 282, 10, 0.95, -5), move(rod(C.blue), 312, 14, 0.95, 2), path('M258 120H346L338 226H266z', '#5fa3c7'), oval(302, 120, 44, 10, '#3f7fb8'),
  oval(-110, 404, 200, 26, dark(0.14)), rect(-128, 300, 36, 100, C.walnut), oval(-110, 398, 84, 16, C.walnut), oval(-110, 292, 214, 62, C.walnut), oval(-110, 278, 214, 62, '#f7efe0'),
  [emoji('teapot'), -240, 236, 96], [emoji('hot-beverage'), -156, 268, 62], [watch, -14, 274, 124, -12],
  path('M240 268H350L336 400H254z', '#8792b3'), oval(295, 268, 55, 14, '#4a4560'), line('M272 296l4 88M295 298v88M318 296l-4 88', dark(0.16), 5), oval(178, 396, 46, 10, dark(0.16)), [paperBall, 178, 356, 98],
  dim(0.55),
); // biome-ignore format: a drawing

export const messages = chat(
  '爸爸',
  [
    [dad, '他非要给全家买保险，\n受益人全写他自己'],
    [null, '爸，他那是孝顺'],
    [dad, '孝顺？他昨天还问我\n会不会游泳'],
    [null, '你怎么说的？'],
    [dad, '我说不会。他笑了'],
  ],
  780,
);
/**
 * Two strokes that cross out a face: 100 wide and centred on `x`, from y -142 down to -32. The
 * minus of -142 also separates it from the number before it, so a positive height there would need
 * a space.
 */
const struck = (x: number) => line(`M${x - 50}-142l100 110M${x + 50}-142l-100 110`, C.red, 13);
/**
 * The paper's uneven outline, given as steps from the upper left corner. It stays within about 324
 * to either side and 236 up and down, inside the 660 by 490 frame. The creases in `crumpled` start
 * from some of these corners, such as -170, -218 and 150, -220, so corners moved here must be
 * moved there too.
 */
const sheet = 'M-320-230l150 12 140-18 180 16 170-10-12 150 16 140-10 170-170-10-150 16-150-14-164 8 12-170-14-130z';
/**
 * The same four people as in `snapshot`, now 144 apart, at x -216, -72, 72 and 216, so each face
 * has room for its own mark. The marks rely on that order: the crosses fall on father and mother,
 * the circle on the wife, and the question mark stands between her and the husband. Shadows and
 * creases come last, so they run across the marks as well and the ink looks crumpled with the
 * paper.
 */
export const crumpled = centred(
  660, 490,
  path(sheet, C.paper),
  clip(rect(-292, -208, 584, 382, '#000'), rect(-300, -210, 600, 400, '#ffd9d0') + waving.map((who, i) => put(who, -216 + i * 144, -22, 262)).join('')),
  struck(-216), struck(-72), oval(72, -84, 74, 84, 'none', { stroke: C.red, 'stroke-width': 10 }), [word('？', { size: 96, color: C.red }), 150, -160],
  path('M-170-218L-90 20L-316-70zM150-220L40 60L324 60zM-90 20L0 236L40 60z', dark(0.1)), line('M-170-218L-90 20L-316-70M-90 20L0 236M-90 20L40 60L150-220M40 60H324M40 60L150 220', light(0.7), 4),
); // biome-ignore format: a drawing

// ---- At the helm, in the morning
export const dawn = painting(
  sky(-20, '#6f7fd0', '#f7a9b8', '#ffe3a8'), glow(170, -30, 300, '#fff3c4', 0.9), oval(170, -26, 76, 76, '#fff0b0'), cloud(-260, -150, 0.7, '#ffd6d6'), gull(290, -170, 0.7), gull(220, -130, 0.5),
  path('M-520-20V-60Q-330-110-190-20z', '#7a6aa8'), path('M-300-70l6-70h18l6 70z', C.white), oval(-285, -146, 12, 12, C.yellow),
  band('#6fa9d8', -20), ripples(0, 200, light(0.45), 16), line('M120 6h100M100 40h140M130 76h80M90 116h160', '#ffe9b0', 9),
  cut(path('M-330-560H330Q360-560 364-520L420 200H-420L-364-520Q-360-560-330-560', '#000'), band('#f0e6da')), band('#d8c8b8', undefined, -600),
  path('M-520 190Q0 140 520 190V1015H-520z', '#f0e6da'), path('M-520 190Q0 140 520 190V230Q0 180-470 230z', '#8a5a44'),
  band('#d8c8b8', 480, 640), deck(640), oval(-40, 768, 110, 18, dark(0.2)),
  rect(204, 250, 152, 60, '#3b0f1a', 10), [print('油量 0', 38, C.pink), 280, 279], oval(280, 380, 60, 60, '#e7b955'), oval(280, 380, 49, 49, C.paper), line('M246 370a36 36 0 0 1 68 0', C.jade, 6), line('M280 390l-36 6', C.red, 7),
  [snapshot, -282, 126, 160, -6],
  rect(-12, -600, 24, 170, '#4a4560'),
); // biome-ignore format: a drawing
/** She, from behind, with both hands on the wheel. */
export const atHelm = centred(
  480, 760,
  move(oval(0, 0, 170, 170, 'none', { stroke: C.oak, 'stroke-width': 26 }) + many(4, (i) => move(line('M-218 0H218', C.oak, 18), 0, 0, 1, i * 45 + 22)), 0, -130),
  line('M-62 20Q-150 30-160-60M62 20Q150 30 160-60', C.skin, 38), oval(-160, -72, 25, 25, C.skin), oval(160, -72, 25, 25, C.skin),
  line('M-34 270V340M34 270V340', C.skin, 40), oval(-36, 356, 30, 18, C.walnut), oval(36, 356, 30, 18, C.walnut),
  rect(-24, -50, 48, 60, C.shade), path('M-56-10H56L112 4L100 54L66 48L120 280Q0 312-120 280L-66 48L-100 54L-112 4z', C.yellow), line('M-74 112H74', C.orange, 20), path('M0 112l-52-30v60zM0 112l52-30v60z', C.orange), oval(0, 112, 13, 13, C.red),
  oval(-106, -120, 17, 23, C.skin), oval(106, -120, 17, 23, C.skin), oval(0, -146, 108, 112, HAIR.brown),
  line('M-84-110Q-60-150-16-166M84-110Q60-150 16-166M-64-218Q-40-190-14-180M64-218Q40-190 14-180', dark(0.18), 5), line('M-70-204Q-44-240 0-244', light(0.3), 10),
  path('M0-176C64-150 52-60 26 24C-8-16-62-120 0-176', HAIR.brown), path('M0-176C64-150 52-60 26 24C-8-16-62-120 0-176', dark(0.22)), oval(0, -172, 22, 14, C.red),
); // biome-ignore format: a drawing
const GLASS = rect(-230, -115, 460, 230, '#000', 70);
/**
 * The empty mirror: `GLASS` leaves a rim of 15 all round in the 490 by 260 frame. `reflected`
 * clips to the same shape, so a reflection centred on this picture at the same scale fills the
 * glass and leaves the rim free.
 */
export const mirror = centred(490, 260, rect(-245, -130, 490, 260, '#3b3148', 84), clip(GLASS, rect(-230, -115, 460, 230, '#b9c7e6') + rect(-230, 50, 460, 70, '#7f9cc9') + line('M-150 120L-60-120M-104 120L-30-80', light(0.3), 18))); // biome-ignore format: a drawing
const reflected = (left: Art, right: Art, back = ''): Art =>
  centred(460, 230, clip(GLASS, back + put(left, -92, 62, 262) + put(right, 92, 62, 262)));
/**
 * Taken from the drowned figures, with their weeds and blue bellies. The arms hang down, and
 * `holds: {}` takes away the glasses that `lateDad` otherwise carries. No background is given, so
 * the mirror's own glass shows between the two.
 */
export const grim = reflected(
  lateMum.as({ arms: ['down', 'down'] }),
  lateDad.as({ arms: ['down', 'down'], holds: {} }),
);
/**
 * Mother left and father right, at the same places as in `grim`, so one picture can take the
 * other's place without the figures jumping. These come from the plain dolls, hence the dry
 * clothes, and the pale yellow back covers the mirror's bluish glass.
 */
export const smiling = reflected(mum.as({ mood: 'moved', hat: 'halo', arms: ['wave', 'down'] }), dad.as({ mood: 'happy', hat: 'halo', arms: ['down', 'wave'] }), rect(-230, -115, 460, 230, '#fff0b0')); // biome-ignore format: a drawing

// ---- What the newspaper prints
const press = (...parts: Parameters<typeof mix>[2][]): Art =>
  centred(580, 340, clip(rect(-290, -170, 580, 340, '#000', 6), mix(0, 0, ...parts).svg));
/**
 * Built from `groom`, not from `soaked`, so he appears without weeds or torn clothes. Both press
 * pictures of him use it: `soleSurvivor` as it stands, `heir` with another mood and arms, so the
 * black suit is set once for both.
 */
const widower = groom.as({ mood: 'sob', arms: ['eyes', 'show'], wear: 'suit', colors: [C.ink, C.ink] });
/**
 * The dinghy is turned by 172 degrees, almost upside down. The onion is a separate picture painted
 * last, over his open hand; nothing ties it to the arm, so it must be moved along if he is moved
 * or resized. `press` cuts off whatever reaches beyond 580 by 340.
 */
export const soleSurvivor = press(rect(-290, -170, 580, 340, '#9fb4cc'), hills(60, '#5d83ab', 140, 18), [boat, -150, 80, 240, 172], [widower, 120, 70, 340], [emoji('onion'), 216, 92, 84]); // biome-ignore format: a drawing
export const heir = press(rect(-290, -170, 580, 340, '#e8c98a'), [widower.as({ mood: 'greedy', arms: ['thumb', 'show'] }), -120, 70, 340], [policies, 120, 10, 310, 6]); // biome-ignore format: a drawing
export const pushedHome = press(
  rect(-290, -170, 580, 340, '#ffe3b8'), glow(-190, 0, 200, '#ffffff', 0.9), stand(wife.as({ mood: 'cry' }), 170, 76, 130), [yacht, 110, 30, 400],
  stand(faded(mum.as({ mood: 'happy', hat: 'halo', facing: 'right', arms: ['down', 'reach'] }), 0.6), -216, 180, 190), stand(faded(dad.as({ mood: 'happy', hat: 'halo', facing: 'right', arms: ['down', 'reach'] }), 0.6), -136, 186, 190),
  hills(126, '#46a9dc', 120, 16),
); // biome-ignore format: a drawing

export const cover = photo(
  '#2b2f57',
  rect(18, 18, 264, 226, '#2b2f57'), glow(226, 80, 130, '#b9c7ff', 0.7), cloud(80, 36, 0.6, '#1c1f40'), put(lightning(), 250, 80, 44, 8), cloud(240, 28, 0.5, '#4a5683'),
  put(yacht, 196, 134, 170, -16), move(breakers(0, '#3570a8', 90, 20, undefined, 140), 150, 190),
  put(wife.as({ mood: 'terrified', arms: ['cheeks', 'cheeks'] }), 88, 178, 196), move(breakers(0, '#203e62', 120, 70, undefined, 140), 150, 252), put(buoy, 232, 222, 70, 20),
  line('M166 30l-8 30M40 70l-8 30M200 60l-8 30M272 140l-8 30M160 170l-8 30', light(0.5), 3),
); // biome-ignore format: a drawing

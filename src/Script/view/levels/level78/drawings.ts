/*
 * Draws the pictures for level 78: a desert in low sun and things whose shadows belong to
 * something else. Plain shapes are built first, some as ordinary figures and some as black
 * outlines meant only for shadows. sunlit then joins a thing with a shadow on one sheet, and the
 * pairs near the end use it to give each thing a wrong one. The things exported by themselves can
 * be passed to sunlit alone and then cast their own.
 */
import {
  type Art,
  art,
  C,
  doll,
  emoji as e,
  faded,
  flip,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  silhouette,
  stand,
  tent,
} from '#art/kit/index.ts';

/**
 * The same violet stands in dune as 122, 86, 168 with little opacity; the two should be changed
 * together.
 */
const SHADE = '#7a56a8';
/**
 * Stroked twice in desert, once broad and pale and once as short dark dashes along its middle.
 */
const TRACK = 'M0 570Q560 640 1000 860T1400 1180Q1300 1330 1000 1400T720 1620';
/**
 * Three layers: the sand, the shaded side beyond the crest and nine ripples. The crest lies 40
 * above y, at peak. The sand is filled down to 1800, so nearer dunes have to be drawn later. The
 * ripples are spread by remainders and not by chance: for y 380 the first begins at 380, 490 and
 * the fifth at 472, 502.
 */
const dune = (y: number, peak: number, color: string): string =>
  path(`M0 ${y + 50}Q${peak - 200} ${y + 50} ${peak} ${y - 40}Q${peak + 260} ${y + 60} 1500 ${y + 30}V1800H0Z`, color) +
  path(
    `M${peak} ${y - 40}Q${peak + 260} ${y + 60} 1500 ${y + 30}Q${peak + 300} ${y + 110} ${peak + 30} ${y + 50}Q${peak + 50} ${y} ${peak} ${y - 40}Z`,
    'rgba(122,86,168,0.2)',
  ) +
  line(
    many(9, (i) => `M${(i * 373 + y) % 1400} ${y + 110 + ((i * 53) % 200)}q30-12 60 0t60 0`),
    light(0.3),
    5,
  );
/**
 * Each band of sky is 300 high but starts only 100 below the last, so the next one covers most of
 * it. The tilted dunes are also shifted up or down, because the tilt moves their right side far
 * more than their left.
 */
export const desert = mix(
  1500,
  1800,
  many(4, (i) => rect(0, i * 100, 1500, 300, ['#9f9be0', '#c5aee0', '#f2c4cc', '#ffe0b8'][i] as string)),
  oval(170, 250, 150, 150, light(0.3)),
  oval(170, 250, 100, 100, '#fff6d0'),
  dune(380, 520, '#fbdc9a'),
  `<g transform="translate(0 -150) skewY(9)">${dune(700, 1050, '#f7cd7c')}</g>`,
  `<g transform="translate(0 130) skewY(-7)">${dune(1000, 380, '#f3bf66')}</g>`,
  `<g transform="translate(0 -60) skewY(5)">${dune(1360, 980, '#f8d184')}</g>`,
  line(TRACK, light(0.28), 70),
  line(TRACK, 'rgba(125,69,51,0.25)', 12, { 'stroke-dasharray': '10 34' }),
  oval(280, 1740, 520, 200, '#b5c468'),
  oval(290, 1760, 450, 150, '#8fbf5a'),
  oval(280, 1776, 410, 130, '#4fc0d0'),
  line('M60 1710h90M440 1716h120M230 1760h110', light(0.6), 7),
);

/** A thing in the low sun, and its shadow on the sand: its own, unless another is given. */
export const sunlit = (thing: Art, shadow: Art = thing): Art => {
  // The greatest width that fits into 200 by 300 without distortion. A piece of 150 by 300 stays
  // 150 wide, while one of 240 by 130 is held at 200 and is then about 108 high.
  const size = (piece: Art): number => Math.min(200, (300 * piece.w) / piece.h);
  // Thing and shadow are measured separately, so an outline of quite another shape still gets a
  // fitting size.
  const cast = silhouette(mix(200, 300, stand(shadow, 100, 300, size(shadow))), SHADE);
  // The shadow's foot lands at about 254, 294, and its top leans to the right. The upper right
  // corner comes to 214 + 0.86 * 200 = 386, which is the width of the sheet below; a larger shift
  // or scale would be cut off.
  const slanted = `<g transform="translate(214 36) skewX(-10) scale(0.86)">${cast.svg}</g>`;
  // The thing comes last and stands over its shadows. The flat oval joins its foot to the slanted
  // one.
  return mix(386, 300, slanted, oval(170, 290, 110, 7, SHADE), stand(thing, 96, 298, size(thing)));
};

const beast = e('two-hump-camel', { '#f3ad61': '#c07f45', '#ffce7c': '#d99a5b' });
/**
 * The saddle cloth goes on after the animal, and any further load on top of it.
 */
const loaded = (color: string, ...load: Part[]): Art =>
  mix(200, 200, [beast, 100, 106, 210], rect(88, 84, 66, 54, color, 8), line('M92 126h58', C.yellow, 6), ...load);
export const camel = loaded(C.wine);
export const packCamel = loaded(C.jade, [e('amphora'), 122, 62, 60]);
export const blueCamel = loaded(C.blue);
export const cactus = e('cactus', { '#86d72f': '#4f9d45' });
export const palm = e('palm-tree');
export const jar = e('amphora');
const camp = tent(C.wine);
export const boulder = e('rock');
export const beacon = art(
  170,
  220,
  path('M10 220L32 40H22V0H52V18H70V0H100V18H118V0H148V40H138L160 220Z', '#cf8f52') +
    line('M30 80H140M24 130H146', '#b9773f', 6) +
    path('M64 220V176Q85 146 106 176V220Z', C.walnut),
);
export const guide = doll('grandpa', {
  wear: 'robe',
  hat: 'straw',
  on: ['long'],
  arms: ['point', 'down'],
  mood: 'hot',
});
export const porter = doll('man', { wear: 'servant', hat: 'headband', arms: ['flop', 'flop'], mood: 'hot' });
export const lady = doll('woman', { wear: 'hanfu', hair: 'ponytail', arms: ['hip', 'hip'], mood: 'surprised' });
const merchant = doll('uncle', { wear: 'robe', colors: [C.jade], on: ['curled'], arms: ['bow', 'bow'], mood: 'happy' });
const guard = doll('man', { wear: 'armour', hat: 'general', on: ['beard'], arms: ['hip', 'hip'], mood: 'angry' });
const walker = doll('man', { wear: 'robe', hat: 'scholar', mood: 'proud' });

/**
 * Only the outline matters, as sunlit recolours the whole shape. The three humps stand 48 apart,
 * at 84, 132 and 180.
 */
const threeHumps = art(
  220,
  200,
  oval(130, 116, 80, 32, C.ink) +
    many(3, (i) => oval(84 + i * 48, 84, 19, 44, C.ink)) +
    line('M64 118Q30 116 32 50H12', C.ink, 24) +
    line('M72 130v66M96 130v66M170 130v66M194 130v66', C.ink, 13),
);
/**
 * The ring has no filling, so light still falls between the blades, which are one oval turned by
 * 0, 120 and 240 degrees round the hub.
 */
const electricFan = art(
  170,
  250,
  oval(85, 82, 76, 76, 'none', { stroke: C.ink, 'stroke-width': 9 }) +
    many(3, (i) => oval(85, 46, 22, 30, C.ink, { transform: `rotate(${i * 120} 85 82)` })) +
    oval(85, 82, 14, 14, C.ink) +
    rect(77, 156, 16, 80, C.ink) +
    rect(30, 228, 110, 22, C.ink, 10),
);
const victory = art(
  170,
  250,
  rect(40, 120, 100, 90, C.ink, 34) + rect(60, 190, 64, 60, C.ink) + line('M66 130L36 20M100 130L122 16', C.ink, 32),
);
const prone = mix(
  240,
  130,
  oval(36, 84, 34, 34, C.ink),
  line('M70 106H150L186 50L226 116M90 100L60 40L30 50', C.ink, 26),
);

const rabbit = art(
  180,
  270,
  oval(56, 56, 17, 56, C.ink) +
    oval(104, 56, 17, 56, C.ink) +
    oval(80, 136, 52, 44, C.ink) +
    oval(88, 214, 58, 54, C.ink) +
    oval(158, 238, 21, 21, C.ink) +
    oval(44, 260, 36, 10, C.ink),
);
/**
 * Twice as high as it is wide, so in sunlit its height sets the size and it comes out narrower
 * than 200.
 */
const cornet = art(
  150,
  300,
  oval(75, 46, 42, 42, C.ink) +
    oval(75, 116, 56, 44, C.ink) +
    rect(8, 136, 134, 24, C.ink, 12) +
    path('M28 168H122L75 300Z', C.ink),
);
/**
 * Stroked wheels without a filling keep the shadow from closing up into two discs.
 */
const bicycle = art(
  220,
  150,
  many(2, (i) => oval(46 + i * 128, 104, 40, 40, 'none', { stroke: C.ink, 'stroke-width': 10 })) +
    line('M46 104L80 44L104 104H46M104 104L158 44M174 104L152 14M62 34h36M136 12h36', C.ink, 11),
);
const giraffe = art(
  200,
  300,
  oval(128, 186, 58, 28, C.ink) +
    line('M88 176L58 40L20 52', C.ink, 26) +
    line('M54 30V6M70 32l6-24M182 180l12 44', C.ink, 7) +
    line('M88 196v100M108 196v100M152 196v100M172 196v100', C.ink, 12),
);
const snail = art(
  220,
  190,
  oval(86, 100, 68, 68, C.ink) +
    line('M12 176H160q26-4 26-80', C.ink, 28) +
    line('M182 90L168 30M192 90L210 34', C.ink, 7) +
    oval(168, 26, 10, 10, C.ink) +
    oval(210, 30, 10, 10, C.ink),
);

/**
 * From here to grand, twelve things get a shadow that is not theirs. The first argument is what
 * stands in the sun, the second what lies on the sand.
 */
export const threeHumped = sunlit(camel, threeHumps);
export const spotted = sunlit(blueCamel, giraffe);
export const motorised = sunlit(packCamel, bicycle);
export const fanPalm = sunlit(palm, electricFan);
export const posing = sunlit(cactus, victory);
export const stingy = sunlit(merchant, e('rooster'));
export const timid = sunlit(guard, rabbit);
export const wornOut = sunlit(walker, prone);
export const creeping = sunlit(boulder, snail);
export const thirsty = sunlit(porter.as({ mood: 'hungry', hat: 'straw' }), cornet);
/**
 * The teapot is mirrored before it becomes a shadow, which turns its spout to the other side.
 */
export const brewing = sunlit(jar, flip(e('teapot')));
export const grand = sunlit(camp, e('castle'));

export const grass = art(100, 60, line('M50 58L10 20M50 58L32 6M50 58L54 2M50 58L76 8M50 58L94 26', '#9a9a3e', 6));
/**
 * The fading applies to the finished group, and the second palm is the first one mirrored.
 */
export const mirage = faded(
  mix(
    620,
    220,
    [e('fountain'), 310, 110, 220],
    [palm, 150, 140, 160],
    [palm, 470, 140, 160, 0, true],
    line('M30 214H590', C.white, 10),
  ),
  0.35,
);
export const vulture = faded(silhouette(e('eagle'), C.plum), 0.7);

/**
 * The camel here gets no second argument and so casts its own shadow.
 */
export const cover = photo(
  '#f2c4cc',
  oval(70, 70, 32, 32, '#fff6d0'),
  path('M0 150Q100 150 170 110Q230 160 300 150V250H0Z', '#f7cd7c'),
  put(sunlit(camel), 156, 156, 250),
);

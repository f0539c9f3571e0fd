/*
 * Draws everything in the courtroom: the hall, its people, the exhibits, the papers to read and
 * the decorations unveiled later. Strings are raw shapes in the canvas's own units, while an array
 * places another picture by its centre x, y, width and sometimes a turn. Later parts lie over
 * earlier ones, so the order of arguments decides what hides what. Small helpers keep related
 * pictures alike: pair for the jars, kneeling for the two parties, letter for the papers and
 * wrapped for the covers.
 */
import {
  type Art,
  art,
  banner,
  C,
  cropped,
  dark,
  doll,
  emoji as e,
  faceOf,
  jar,
  judgeDesk,
  type Look,
  light,
  line,
  many,
  mix,
  monk,
  oldTable,
  oval,
  type Part,
  path,
  photo,
  print,
  put,
  rect,
  stand,
  tag,
  word,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

/**
 * The foot is 90 wide under a shaft of 70, so it sticks out 10 on both sides. Placed at 0 and
 * 1430, the shafts touch the hall's edges (1430 + 70 = 1500) and the outer 10 of each foot falls
 * outside.
 */
const pillar = (x: number): string =>
  rect(x, 0, 70, 900, '#9c2f2b') + rect(x + 10, 0, 12, 900, light(0.15)) + rect(x - 10, 860, 90, 50, C.ink, 8);
/**
 * The floor lines fan out from the middle: i = 4 runs straight down at 750, while i = 0 goes from
 * 150 to -570. The cross lines lie at 980, 1120, 1340 and 1640, with widening gaps that make the
 * floor seem to come nearer. Three waves 186 wide, set 185 apart, fill the painted panel exactly
 * from 472 to 1028.
 */
export const hall = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#a8b6c9') +
    rect(0, 880, 1500, 920, '#d4c7bb') +
    line(
      many(9, (i) => `M${150 + i * 150} 880L${i * 330 - 570} 1800`) +
        many(4, (i) => `M0 ${980 + i * i * 40 + i * 100}h1500`),
      dark(0.09),
      5,
    ),
  rect(0, 0, 1500, 76, C.walnut) + many(15, (i) => rect(14 + i * 100, 30, 72, 30, i % 2 ? C.jade : C.amber, 8)),
  pillar(0),
  pillar(1430),
  rect(456, 226, 588, 600, C.walnut, 10) + rect(472, 242, 556, 570, '#dfeaf2'),
  ...[0, 1, 2].map((i): Part => [e('water-wave'), 565 + i * 185, 640, 186]),
  [e('cloud'), 550, 400, 120],
  [e('cloud'), 950, 340, 120],
  rect(410, 880, 680, 56, C.wood, 6),
);
export const board = (text: string): Art =>
  mix(130, 620, rect(57, 150, 16, 460, C.oak) + rect(15, 590, 100, 30, C.walnut, 8), [
    tag(text, C.wine, { vertical: true }),
    65,
    100,
    130,
  ]);
/** Where the sun should be painted, somebody has hung a real mirror. */
export const mirror = mix(
  200,
  220,
  line('M100 0V50', C.red, 7),
  oval(100, 126, 84, 84, C.pink) + oval(100, 126, 68, 68, '#bfe6ff') + line('M64 130l56-50M84 158l56-50', C.white, 11),
  [e('ribbon'), 100, 44, 66],
);

/**
 * Base for both the judge in the hall and the one on the cover, so a change of clothes here shows
 * in both.
 */
const magistrate = doll('uncle', { hat: 'official', wear: 'official', on: ['moustache'] });
export const judge = magistrate.as({ arms: ['head', 'head'], mood: 'speechless' });
export const abbot = monk.as({ arms: ['hip', 'give'], mood: 'nervous' });
/**
 * He does not hold the staff himself: stamping draws it over him, with a skin-coloured oval on top
 * as the closed hand. The hand stays at 242 while both halves of the staff drop by 36 (40 to 76,
 * 210 to 246), so the staff seems to slide through his grip.
 */
const runner = doll('man', { hat: 'mandarin', wear: 'servant', colors: [C.wine, C.ink, C.ink], arms: ['hip', 'show'] });
/** With his staff up, or down on the floor. */
export const stamping = (up: boolean): Art =>
  mix(
    320,
    450,
    [runner.as({ mood: up ? 'idle' : 'shout' }), 150, 230, 300],
    rect(222, up ? 40 : 76, 18, 180, C.red, 6) + rect(222, up ? 210 : 246, 18, 180, C.ink, 6),
    oval(230, 242, 15, 15, C.skin),
  );
/**
 * The table and its cloth come after the man and so hide his lower half. The abacus comes last, to
 * lie on top.
 */
export const clerk = mix(
  330,
  420,
  [
    headed(
      doll('man', { wear: 'robe', colors: [C.jade, C.amber], arms: ['hip', 'show'], holds: { right: 'paperFan' } }),
      e('lion'),
      190,
    ),
    165,
    180,
    280,
  ],
  stand(oldTable(), 165, 420, 270),
  rect(44, 270, 242, 110, C.navy, 6),
  [e('abacus'), 70, 226, 70],
);

/**
 * Mirrored about x = 100, so a point moved on one side needs its partner moved too: 4 on the left
 * answers to 196 on the right.
 */
const hat = art(
  200,
  90,
  path('M50 80Q48 10 100 6T150 80z', C.night) +
    path('M46 70L4 56Q0 70 6 80L50 84zM154 70L196 56Q200 70 194 80L150 84z', C.night) +
    oval(100, 50, 9, 9, C.jade),
);
/**
 * The jars sit at 88 and 232, equally far from the middle at 160. Whatever is passed in is drawn
 * over them.
 */
const pair = (...more: (Part | string)[]): Art =>
  mix(320, 250, [jar('证', '#c2684c'), 88, 156, 150], [jar('物', '#7f9bb5'), 232, 156, 150], ...more);
export const exhibits = pair();
/**
 * Faces and hats reuse the jars' x values and have to move with them. The arms cross the middle,
 * from 140 to 270 and from 180 to 52, so that each jar hugs the other. Apart from these additions
 * it equals the harmless exhibits.
 */
export const cronies = pair(
  [faceOf('smug'), 88, 130, 70],
  [faceOf('wink'), 232, 130, 70],
  line('M140 170Q190 216 270 204M180 176Q130 222 52 206', C.ink, 10),
  [hat, 88, 62, 130],
  [hat, 232, 62, 130],
);

/**
 * The cushion goes first and the label last, so the figure kneels on the one and never covers the
 * other.
 */
const kneeling = (label: string, color: string, ...who: (Part | string)[]): Art =>
  mix(260, 340, rect(20, 300, 220, 38, C.amber, 18), ...who, [tag(label, color), 130, 290, 140]);
export const ape = kneeling('原告', C.blue, [e('orangutan'), 126, 170, 250], [e('scroll'), 214, 110, 90, 16]);
/**
 * The ribs all start at 130,296, just above the shell's lowest point, and spread from there. The
 * face is added after them, or they would run across it.
 */
export const shell = kneeling(
  '被告',
  C.wine,
  path(
    'M130 300Q20 260 16 170Q20 90 60 100Q80 64 112 84Q130 60 148 84Q180 64 200 100Q240 90 244 170Q240 260 130 300',
    '#ffb9a8',
  ) +
    line('M130 296L60 110M130 296L112 90M130 296L148 90M130 296L200 110M130 296L24 170M130 296L236 170', '#ef8d83', 8),
  [faceOf('wronged'), 130, 180, 120],
);
/**
 * The face sits low, at 190, which leaves the forehead free for the character at 108.
 */
const bighead = mix(
  330,
  300,
  oval(34, 160, 26, 34, C.shade) +
    oval(296, 160, 26, 34, C.shade) +
    oval(165, 155, 134, 132, C.skin) +
    path('M36 130Q44 20 165 20T294 130Q240 70 165 72T36 130', '#2b2230') +
    oval(165, 18, 26, 22, '#2b2230'),
  [faceOf('sob'), 165, 190, 200],
  [word('冤', { font: 'brush', size: 64, color: C.red }), 165, 108],
);
/**
 * The head is placed 330 wide, its own size, on a canvas of 320, so 5 units hang over on each
 * side. The ears reach from 8 to 322 in the head's drawing, which lands them at 3 to 317, still
 * inside.
 */
export const wronged = mix(
  320,
  440,
  [doll('man', { hair: 'bald', wear: 'prisoner', posture: 'kneel', arms: ['shrug', 'shrug'] }), 160, 280, 250],
  [bighead, 160, 176, 330],
);

/** An onlooker from behind. */
export const onlooker = (look: Partial<Look>): Art =>
  cropped(mix(240, 330, [doll('man', { wear: 'robe', facing: 'back', ...look }), 120, 230]));
/**
 * Starts from the same robed man seen from behind as the onlookers, so he blends into their row.
 * Leaves, veins and string are laid over him in that order.
 */
export const dumpling = cropped(
  mix(
    240,
    290,
    [doll('man', { wear: 'robe', colors: [C.amber], hair: 'bald', facing: 'back' }), 120, 190],
    path('M120 8Q140 8 230 186Q236 216 200 218H40Q4 216 10 186Q100 8 120 8', '#3f7a3a') +
      line('M120 20L70 210M120 20V214M120 20L170 210', light(0.2), 5) +
      line('M44 130Q120 160 196 130M120 146l-22 34M120 146l24 32', C.butter, 8),
  ),
);
/**
 * Sixteen posts, 100 apart, run from 0 to 1500, so the first and last are centred on the edges and
 * show half their thickness.
 */
export const rail = art(1500, 200, line(`M0 20H1500${many(16, (i) => `M${i * 100} 20v180`)}`, '#9c2f2b', 20));

// The monk's bowl, and who lives in it
export const bowl = art(
  200,
  170,
  line('M84 50L60 6M100 50L88 2', C.walnut, 7) +
    oval(100, 56, 94, 26, C.oak) +
    line('M130 56q30-10 14-30t16-18', C.white, 13) +
    path('M6 56Q8 160 70 164H130Q192 160 194 56Q150 86 100 84T6 56', C.amber) +
    line('M30 104Q100 132 170 104', C.oak, 9) +
    line('M20 76Q26 126 54 146', light(0.6), 9),
);
/**
 * The beam is narrow at the top left and widens towards the bottom right, because the bowl hangs
 * at the upper left when it lets its guest out. Turning it round would also mean moving it in the
 * 金钵 node.
 */
export const ray = art(
  700,
  800,
  path('M20 20L60 0L700 560L430 800z', 'rgba(255,233,150,0.5)') +
    path('M34 16L50 8L600 640L500 720z', 'rgba(255,255,255,0.45)'),
);
/**
 * The tail is drawn before the doll so that it curls out from behind her; placed later it would
 * lie across her robe.
 */
export const lady = mix(
  330,
  420,
  path('M190 330Q330 300 300 380Q250 440 120 396Q60 380 120 340', C.paper) +
    line('M212 372l20-14M250 376l20-18M170 380l14-18', C.silver, 7) +
    line('M296 360q40-40 20-60', C.paper, 18),
  [
    doll('woman', {
      hair: 'cloud',
      hat: 'flower',
      wear: 'hanfu',
      colors: [C.white, C.sky, C.silver],
      arms: ['carry', 'show'],
      holds: { left: 'bowl', right: 'drumstick' },
      mood: 'chew1',
    }),
    150,
    200,
    290,
  ],
);

// Papers
export const settlement = mix(
  220,
  170,
  rect(4, 4, 212, 162, C.paper, 8),
  [word('调解书', { size: 62, color: C.red }), 110, 54],
  line('M30 106H130M30 134H110', C.lilac, 8),
  [word('和', { font: 'brush', size: 56, color: C.red }), 174, 122],
);
export const envelope = mix(230, 170, rect(6, 10, 218, 150, C.butter, 8), line('M10 16L115 86L220 16', C.oak, 8), [
  word('家书', { size: 60, color: C.red }),
  115,
  122,
]);
/**
 * put wants a centre, so half the measured width is added to start the lines at 70, and subtracted
 * to end the signature at 550. Lines are 76 apart from 230: four end at 458 and a fifth would fit
 * at 534, but a sixth at 610 would run into the signature at 590.
 */
const letter = (title: string, lines: readonly string[], signed: string): Art => {
  const written = (text: string): Art => print(text, 40);
  return mix(
    620,
    680,
    rect(0, 0, 620, 680, '#fff6df', 18) + rect(20, 20, 580, 640, 'none', 10, { stroke: C.red, 'stroke-width': 6 }),
    [word(title, { size: 86, color: C.red }), 310, 110],
    ...lines.map(written).map((words, i) => put(words, 70 + words.w / 2, 230 + i * 76)),
    put(written(signed), 550 - written(signed).w / 2, 590),
  );
};
export const letterHome = letter(
  '家书',
  ['官人：', '碗里一切都好，', '包吃包住，水电全免，', '就是没有窗户。勿念。'],
  '娘子 写于碗中',
);
/**
 * The last clause announces the new couplet, whose wrapped covers appear when 调解书 is tapped.
 */
export const terms = letter(
  '调解书',
  ['一、和尚不许再拿碗装人。', '二、娘子发大水，水费自理。', '三、官人归娘子，碗归和尚。', '四、大喜，公堂换新对联！'],
  '县太爷 头疼中',
);

// The hall is decorated
const BOARD = { w: 620, h: 110, font: 'brush' } as const;
export const oldBanner = banner('公正廉明', { ...BOARD, color: '#4c5a75', ink: C.paper });
/**
 * Shares BOARD with the old banner, so it fits the same spot at the same width. The frame lies 10
 * inside the edge.
 */
export const newBanner = mix(
  620,
  110,
  banner('老爷想静静', { ...BOARD, color: C.amber, ink: C.wine }).svg,
  rect(10, 10, 600, 90, 'none', 5, { stroke: C.wine, 'stroke-width': 5 }),
);
/** Wrapping paper; its arrow says which way to pull. */
const wrapped = (w: number, h: number, arrow: string, loose: string): Art =>
  art(w, h, rect(0, 0, w, h, '#d9b98c', 8) + path(loose, C.paper) + line(arrow, C.red, 13));
/**
 * The arrow points left because coverBanner accepts a pull that way; the two must agree. At 620
 * wide in the level it overlaps the 580 banner by 20 at either end.
 */
export const bannerWrap = wrapped(660, 140, 'M430 70H250M290 36L250 70L290 104', 'M660 140H560L660 50z');
/**
 * Points down, as coverCouplet's swipe does.
 */
export const stripWrap = wrapped(150, 500, 'M75 190V330M45 294L75 330L105 294', 'M0 0H110L0 100z');
/**
 * Twelve rays, 30 degrees apart, close the circle. They alternate between 60 long for odd i (74 to
 * 14) and 38 long for even i (74 to 36).
 */
export const firework = (color: string): Art =>
  art(
    220,
    220,
    many(12, (i) => line(`M110 74V${i % 2 ? 14 : 36}`, color, 13, { transform: `rotate(${i * 30} 110 110)` })) +
      oval(110, 110, 18, 18, C.butter),
  );

/**
 * The desk follows the judge and hides his legs.
 */
export const cover = photo(
  '#a8b6c9',
  rect(18, 0, 20, 260, '#9c2f2b') + rect(262, 0, 20, 260, '#9c2f2b'),
  [magistrate.as({ mood: 'shout', arms: ['hip', 'raise'], holds: { right: 'brick' } }), 150, 134, 170],
  stand(judgeDesk(), 150, 276, 220),
);

/*
 * Draws all the pictures of the lantern fair: 口 in his many moods, the clues, the fair itself, the
 * dragon, the cover and the answer picture. Most of the figures of 口 come from `kou`, which sets a
 * face on the common `body`; clues that need another shape draw their own frame. Parts are painted
 * in the order in which they are listed, so a later one covers an earlier one. The clues in
 * `moving` go by their answers, and the prefab makes an armature of each. The dragon and the
 * answer picture both follow the order of the riddles.
 */
import {
  type Art,
  art,
  C,
  dark,
  dice,
  doll,
  emoji as e,
  faceOf,
  light,
  line,
  type Mood,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  print,
  put,
  rect,
  smoke,
  word,
  written,
} from '#art/kit/index.ts';
import { type Answer, riddles } from './data.ts';

// ---- 口 himself
const legs = (left: number, right: number, top: number): string =>
  line(`M${left} ${top}v46h-18M${right} ${top}v46h18`, C.walnut, 13);
/**
 * The legs come first so that the frame hides their tops: they start at y 176, and the bottom bar,
 * 26 wide around y 164, reaches down to 177. The fill ends beneath the strokes, so no gap shows
 * between them. The sides run on to 184, below the bar, as they do in the written character.
 */
const body = (fill = '#fff3dc'): string =>
  legs(68, 132, 176) + rect(22, 20, 156, 146, fill) + line('M20 16V184M20 20H180V184M20 164H180', C.red, 26);
/** 200 x 232. */
const kou = (mood: Mood, ...more: (Part | string)[]): Art =>
  mix(200, 232, body(), [faceOf(mood), 100, 94, 140], ...more);
/** Another character who has come alive: he is the body below his head. */
const friend = (character: string, mood: Mood, color: string): Art =>
  mix(
    190,
    310,
    [written(character, color), 95, 204, 210],
    oval(95, 54, 54, 48, '#fff3dc', { stroke: color, 'stroke-width': 7 }),
    [faceOf(mood), 95, 58, 100],
  );

// ---- The clues
const teeth = (y: number, way: number): string =>
  many(5, (i) => path(`M${35 + i * 26} ${y}h26l-13 ${28 * way}z`, C.white));
/**
 * The upper teeth point down from y 32 to 60 and the lower ones up from 152 to 124, five in a row
 * from x 35 to 165. The tongue is painted before them so that the lower teeth stand in front of
 * it. The pupils sit 7 to the right of the eyes' middles, towards the friend whom the prefab puts
 * on that side.
 */
export const biter = mix(
  200,
  232,
  body(C.wine),
  oval(100, 146, 40, 20, C.pink),
  teeth(32, 1),
  teeth(152, -1),
  ...[66, 134].map((x) => oval(x, 18, 20, 18, C.white) + oval(x + 7, 20, 8, 9, C.ink)),
  line('M46 4l40 8M154 4l-40 8', C.ink, 7),
);
export const bitten = friend('交', 'terrified', C.blue);
/**
 * 口 keeps his full size at the left, and the canvas is 90 wider than he is to make room for the
 * megaphone. It opens to the right, where the prefab puts the neighbour.
 */
export const shouter = mix(
  290,
  232,
  [kou('shout'), 100, 116],
  path('M116 116L246 70V186L116 140z', C.blue),
  oval(246, 128, 20, 58, C.navy),
  line('M274 84l12-12M278 128h10M274 172l12 12', C.orange, 7),
);
export const deafened = friend('少', 'dizzy', C.jade);
export const gate = mix(400, 400, [written('门', C.wood), 200, 200, 440]);
export const asker = kou('thinking');
export const why = word('？', { size: 110, color: C.violet, weight: 5 });
export const sigher = mix(250, 232, [kou('gloomy'), 100, 116], [e('dashing-away'), 200, 140, 96]);
export const monday = mix(
  150,
  230,
  rect(0, 0, 150, 230, C.white, 14),
  rect(0, 0, 150, 70, C.blue, 14),
  [word('星期一', { size: 40, color: C.white }), 75, 36],
  [written('又', C.navy), 75, 150, 150],
);
/**
 * Too large for `body`, so the frame is drawn here with thicker strokes, and 木 stands inside it.
 * The nightcap follows the frame in order to cover its top bar.
 */
const sleeper = mix(
  360,
  380,
  legs(130, 230, 326),
  rect(50, 50, 260, 270, '#fff3dc'),
  line('M46 46V338M46 50H314V338M46 318H314', C.red, 28),
  [written('木', C.wood), 180, 232, 160],
  [e('leaf-fluttering-in-wind'), 256, 200, 54],
  [faceOf('sleepy'), 180, 112, 130],
  path('M30 56Q90-30 230 14L160 56z', C.blue),
  oval(236, 16, 16, 16, C.white),
  [e('zzz'), 322, 38, 76],
);
/**
 * 口 leans 8 degrees towards the 土 that he has eaten. The green stream is painted after him so that
 * it runs over his mouth, and it ends at (214, 290), where the puddle begins.
 */
const vomiter = mix(
  400,
  320,
  path('M170 314Q210 250 290 250T400 314z', C.wood),
  [written('土', C.walnut), 304, 186, 180],
  [kou('sick'), 112, 190, 216, 8],
  line('M126 210Q200 190 214 290', C.leaf, 24),
  oval(216, 302, 44, 12, C.leaf),
  [e('spoon'), 360, 262, 70],
);
/**
 * The smoke is painted first, so 口 stands in front of it. The short red stroke above him is the
 * one that 囱 has on top. His two spots of soot are given in his own 200 x 232 measure and shrink
 * with him. He is about 220 high around y 226 and so reaches down to 336; the roof starts at 306
 * and hides his feet.
 */
const chimney = mix(
  400,
  400,
  [smoke(), 290, 70, 130],
  line('M206 76L176 128', C.red, 24),
  [kou('hot', oval(52, 132, 16, 9, dark(0.4)), oval(146, 56, 14, 8, dark(0.4))), 190, 226, 190],
  path('M70 306H330L396 384H4z', C.navy),
  line(
    many(7, (i) => `M${92 + i * 36} 314L${50 + i * 50} 378`),
    light(0.25),
    6,
  ),
);
const clerk = doll('man', { wear: 'suit', mood: 'terrified', arms: ['cheer', 'cheer'] });
/**
 * The square frame has become round. The clerk and the character 员 are both painted after it, so
 * they show inside the belly.
 */
const glutton = mix(
  380,
  400,
  legs(150, 230, 346),
  oval(190, 186, 170, 164, '#fff3dc', { stroke: C.red, 'stroke-width': 28 }),
  [faceOf('proud'), 190, 104, 120],
  [clerk, 128, 226, 124, -10],
  [written('员', C.navy), 248, 228, 150],
);
/** Clues that move as a whole, and how. */
export const moving = {
  困: [sleeper, 'float'],
  吐: [vomiter, 'tremble'],
  囱: [chimney, 'pulse'],
  圆: [glutton, 'hop'],
} as const;

// ---- The fair: 900 x 1700
const luck = dice(1);
/**
 * All the widths are shares of `w`, and the windows stay centred: they start 0.29 to the left of
 * `x`, and the last one ends at -0.29 + 2 * 0.21 + 0.16 = 0.29 to the right. With x 120 and w 250
 * they run from 47.5 to 192.5, inside a wall from 25 to 215. The eaves reach 14 beyond `w` on
 * either side and hang 10 over the top of the wall.
 */
const roof = (x: number, y: number, w: number): string =>
  rect(x - w * 0.38, y, w * 0.76, 260, '#3a2560') +
  many(3, (i) => rect(x - w * 0.29 + i * w * 0.21, y + 26, w * 0.16, 46, '#ffb454', 5)) +
  path(
    `M${x - w / 2 - 14} ${y - 18}q${w * 0.2} 10 ${w * 0.3} -52H${x + w * 0.2 + 14}q${w * 0.1} 62 ${w * 0.3} 52l-20 28H${x - w / 2 + 6}z`,
    '#241443',
  );
const firework = (x: number, y: number, r: number, color: string): string =>
  line(
    many(14, (i) => {
      // A step of 0.449 is a fourteenth of a full turn, so the 14 rays close the circle evenly;
      // another number of rays needs another step.
      const [dx, dy] = [Math.cos(i * 0.449) * r, Math.sin(i * 0.449) * r];
      // A ray starts at 45% of the radius, which leaves the middle empty. With x 170 and r 64, the
      // first one runs from 198.8 to 234.
      return `M${x + dx * 0.45} ${y + dy * 0.45}L${x + dx} ${y + dy}`;
    }),
    color,
    6,
  );
/** His brothers have come to watch. */
const AUDIENCE = ['thinking', 'happy', 'dazzled', 'surprised', 'laughing', 'wink'] as const;
/**
 * Painted from back to front, and wider than its canvas so that the edges stay covered. The moon's
 * middle, y 670, is 180 above the picture's middle at 850, which matches the place of
 * `gameContent` in the prefab: move one and the other must follow. The stars take two numbers from
 * `luck` apiece, so another count or order scatters them differently.
 */
export const fair = art(
  900,
  1700,
  rect(-60, 0, 1020, 1770, '#2c2166') +
    many(4, (i) => oval(450, 1250, 1100, 900 - i * 170, 'rgba(190,80,160,0.16)')) +
    many(60, () => oval(luck() * 1000 - 50, luck() * 900, 3, 3, light(0.7))) +
    firework(170, 110, 64, C.pink) +
    firework(700, 96, 50, C.yellow) +
    firework(140, 640, 52, C.mint) +
    firework(770, 690, 58, C.pink) +
    many(3, (i) => oval(450, 670, 330 - i * 30, 330 - i * 30, 'rgba(255,226,150,0.13)')) +
    roof(120, 950, 250) +
    roof(790, 930, 260) +
    oval(450, 670, 246, 246, '#ffe9ae') +
    oval(330, 540, 36, 30, '#ffdf94') +
    oval(600, 600, 26, 24, '#ffdf94') +
    oval(540, 810, 42, 32, '#ffdf94') +
    rect(-60, 1050, 1020, 720, '#5b1f3a') +
    many(11, (i) => rect(i * 90, 1050, 4, 720, dark(0.25))) +
    rect(-60, 1030, 1020, 36, '#c22b35') +
    rect(-60, 1060, 1020, 7, C.amber) +
    many(3, (i) => line(`M-60 ${1084 + i * 142}H960`, C.amber, 4)) +
    AUDIENCE.map((mood, i) => put(kou(mood), 125 + i * 130, 1598 + (i % 2) * 14, 100, i % 2 ? 6 : -6)).join(''),
);
/**
 * Three ovals of nearly the same height and shrinking width give the ribs and the glow. The red
 * caps come last and cover the points where the ovals meet.
 */
export const lantern = art(
  150,
  140,
  line('M75 0V14', C.amber, 5) +
    line('M67 122v14M75 122v16M83 122v14', C.red, 5) +
    oval(75, 66, 72, 54, C.orange) +
    oval(75, 66, 60, 54, '#ffc85a') +
    oval(75, 66, 44, 52, '#ffe9ae') +
    rect(47, 8, 56, 11, C.red, 4) +
    rect(47, 114, 56, 11, C.red, 4),
);
/** A scroll, unrolled sideways. */
export const slip = art(
  620,
  150,
  rect(14, 10, 592, 130, C.paper) +
    line('M30 20H590M30 130H590', C.pink, 4) +
    rect(0, 0, 26, 150, C.red, 12) +
    rect(594, 0, 26, 150, C.red, 12),
);

/**
 * The cast is needed because Object.keys returns plain strings. The keys keep the order in which
 * the riddles are written, which numbers the answer picture and lines up the dragon.
 */
const answers = Object.keys(riddles) as Answer[];
/**
 * The height of the dragon's back at its i-th disc, between 74 and 146: 110 for i = 0 and about
 * 145 for i = 1. Poles, back and discs all use it, so they meet.
 */
const wave = (i: number): number => 110 + Math.sin(i * 1.3) * 36;
/** All eight are the dragon, and 口 and his brothers carry it. */
export const dragon = mix(
  960,
  440,
  ...[1, 4, 7].flatMap((i, k): (Part | string)[] => [
    line(`M${190 + i * 98} ${wave(i)}V340`, C.oak, 10),
    [kou((['happy', 'laughing', 'dazzled'] as const)[k] as Mood), 130 + i * 98, 350, 140, k % 2 ? 8 : -8],
  ]),
  line(`M110 110${many(8, (i) => `L${190 + i * 98} ${wave(i)}`)}`, C.jade, 70),
  ...answers.map(
    (answer, i) =>
      oval(190 + i * 98, wave(i), 54, 54, C.yellow) + put(written(answer, C.wine), 190 + i * 98, wave(i), 84),
  ),
  [e('dragon-face'), 84, 100, 168],
);

export const cover = photo(
  '#2c2166',
  oval(150, 130, 92, 92, '#ffe9ae'),
  [e('red-paper-lantern'), 50, 60, 76],
  [e('red-paper-lantern'), 252, 70, 76],
  [kou('wink'), 146, 156, 124, -6],
  [why, 214, 104, 60, 14],
);

/**
 * The type demands an entry for each riddle, so a new riddle does not compile without one. 困 and 圆
 * use the enclosing frame 囗, which is a different character from 口. The entry for 囱 is a phrase
 * and not a sum, and is printed smaller so that it fits.
 */
const SUMS: Record<Answer, string> = {
  咬: '口＋交',
  吵: '口＋少',
  问: '门＋口',
  困: '囗＋木',
  吐: '口＋土',
  叹: '口＋又',
  囱: '屋顶的烟囱',
  圆: '囗＋员',
};
/** The answer picture. */
export const solution = mix(
  556,
  470,
  ...answers.flatMap((answer, i): (Part | string)[] => {
    // Fills a column of four from top to bottom before it starts the next: i = 5 lands at (280,
    // 118). Eight cards just fill the 556 x 470 canvas; a ninth would start at x 560, outside it.
    const [x, y] = [Math.floor(i / 4) * 280, (i % 4) * 118];
    return [
      rect(x + 3, y + 3, 270, 110, C.white, 16),
      [word(`${i + 1}`, { size: 34, color: C.steel }), x + 26, y + 58],
      [written(answer, C.red), x + 90, y + 58, 90],
      [print(SUMS[answer], answer === '囱' ? 24 : 34), x + 204, y + 58],
    ];
  }),
);

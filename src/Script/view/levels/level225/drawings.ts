/*
 * Draws the pictures for a night scene around a lonely house, all built when the module loads.
 * Several things come as a pair of equal size, an unfinished and a finished one, so that the
 * prefab can put one in place of the other without moving anything. Shared pieces such as
 * `strips`, `bricks` and `OUTLINE` keep the members of a pair or set in line. Apart from the
 * centred valley, positions count from a picture's top left corner, with y growing downwards.
 */
import {
  type Art,
  art,
  C,
  centred,
  dark,
  deadTree,
  dice,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  print,
  put,
  rect,
  word,
} from '#art/kit/index.ts';
import { dusky, steps } from '#script/view/kinds/UpColor/drawings.ts';

/**
 * One sequence of numbers feeds both `valley` and, further down, `noise`. Adding a star or a tuft
 * to the valley shifts all the numbers that the noise gets.
 */
const luck = dice(225);
/** Sky, hills and the path to the door; (0, 0) is the middle of the screen. */
export const valley = centred(
  750,
  1624,
  rect(-500, -875, 1000, 863, '#231c54'),
  many(54, () => oval(luck() * 960 - 480, -850 + luck() * 518, 2, 2, '#cfd6ff')),
  path('M-500 -340Q-440 -330 -375 -350Q-240 -460 -90 -330T200 -340T375 -330Q440 -370 500 -330V0H-500z', '#35306e'),
  path('M-500 -210L-375 -210Q-200 -290 0 -220T375 -230L500 -210V0H-500z', '#2a4560'),
  rect(-500, -80, 1000, 450, '#3d6260'),
  path('M-56 -50Q-70 100 -10 200T-20 370H90Q130 260 70 160T56 -50z', '#7b7f7c'),
  many(30, () => line(`M${luck() * 960 - 480} ${luck() * 380 - 40}l5-14l5 14l6-10`, '#5f9480', 3)),
  oval(-220, -72, 210, 16, light(0.12)),
  oval(260, -90, 170, 14, light(0.12)),
);
/**
 * The dashed circle shows the part still missing. Its radius of 78 around 85 puts its top at 7,
 * where the lit shape begins, so the two edges meet.
 */
export const crescent = art(
  170,
  170,
  oval(85, 85, 78, 78, 'none', { stroke: '#b9b7c9', 'stroke-width': 3, 'stroke-dasharray': '10 9' }) +
    path('M85 7a78 78 0 0 1 0 156q64-78 0-156z', '#d8d6e4'),
);
/**
 * The glow, with radius 104 around 85, reaches beyond the 170 of the picture on purpose of size:
 * the disc itself must match `crescent`.
 */
export const fullMoon = mix(
  170,
  170,
  oval(85, 85, 104, 104, light(0.1)),
  oval(85, 85, 80, 80, '#ffdf8a'),
  oval(54, 60, 14, 12, '#f2c766'),
  oval(116, 118, 18, 14, '#f2c766'),
  [e('bat'), 96, 72, 84, -14],
);

/**
 * The dark opening is 120 by 156, exactly the size of `door`. Its middle lies 74 below that of the
 * picture, so with the house at y 220 the door belongs at 146.
 */
export const cottage = mix(
  440,
  340,
  rect(44, 110, 352, 214, '#a5683f'),
  many(10, (i) => line(`M${76 + i * 32} 112v210`, dark(0.2), 3)),
  rect(30, 320, 380, 20, '#7d7f94', 4),
  path('M0 118Q60 90 84 14H356Q380 90 440 118Q220 140 0 118z', '#39466e'),
  many(11, (i) => line(`M${100 + i * 24} 22L${50 + i * 34} 118`, light(0.13), 4)),
  rect(72, 4, 296, 16, '#2a3354', 8),
  rect(160, 166, 120, 156, '#120a1e'),
);
/**
 * The ring handles sit at 46 and 74, equally far from the gap at 60. The yellow slip is drawn last
 * and tilted across the gap.
 */
export const door = art(
  120,
  156,
  rect(0, 0, 120, 156, '#8f2430') +
    line('M60 0v156', dark(0.5), 3) +
    many(2, (i) => oval(46 + i * 28, 84, 8, 8, 'none', { stroke: C.amber, 'stroke-width': 3 })) +
    move(rect(-11, -30, 22, 60, C.yellow) + line('M0 -22v44M-6 -12h12M-6 0l12 8', C.red, 3), 60, 38, 1, 14),
);
/**
 * Vertical unless told otherwise, as for the two side strips; the strip on top passes false.
 */
const brush = (words: string, size: number, vertical = true): Art =>
  word(words, { font: 'brush', size, vertical, weight: 3 });
const strips = rect(0, 40, 42, 156, C.red) + rect(178, 40, 42, 156, C.red) + rect(46, 0, 128, 36, C.red);
/**
 * Works on the finished drawing as text: each C.red in `strips` turns pale. A red detail added
 * there would lose its colour here too.
 */
export const blankCouplet = art(220, 196, strips.replaceAll(C.red, '#efe6d8'));
/**
 * Each text is centred on its strip: the left one spans 0 to 42 and 40 to 196, which gives 21,
 * 118.
 */
export const couplet = mix(
  220,
  196,
  strips,
  [brush('晚上蹦迪', 34), 21, 118],
  [brush('白天躺平', 34), 199, 118],
  [brush('死宅', 30, false), 110, 18],
);
export const lantern = mix(
  84,
  120,
  line('M42 0v18', C.ink, 3),
  oval(42, 58, 40, 36, '#ff5a3c'),
  oval(42, 58, 22, 34, '#ffb04a'),
  rect(26, 16, 32, 10, C.amber, 3),
  rect(26, 90, 32, 9, C.amber, 3),
  line('M36 100v16M42 100v19M48 100v16', C.red, 3),
);

export const bareTree = deadTree('#8a6f66');
/**
 * Eight ovals ring the crown in steps of 0.785, an eighth of a turn. For i = 2 the sine is about 1
 * and the cosine about 0, which puts one at 302, 130.
 */
export const hauntedTree = mix(
  380,
  520,
  oval(190, 130, 100, 90, '#7a3f9a'),
  many(8, (i) =>
    oval(190 + 112 * Math.sin(i * 0.785), 130 + 96 * Math.cos(i * 0.785), 84, 72, i % 2 ? '#7a3f9a' : '#9450b0'),
  ),
  [deadTree('#6b4636'), 190, 260],
  [e('owl'), 290, 170, 110],
);
/**
 * Rows are listed from the ground up, each with its first brick and the one to stop before. Odd
 * rows shift by 20 for the bond. The entry [2, 5] as third row gives bricks at x 92, 138 and 184,
 * at y 60.
 */
const bricks = (rows: readonly (readonly [from: number, to: number])[], color: string): string =>
  rows
    .map(([from, to], row) =>
      many(to - from, (i) => rect((from + i) * 46 + (row % 2) * 20, 112 - row * 26, 44, 24, color, 3)),
    )
    .join('');
/**
 * The upper rows start further right, so the left side looks broken away. The two lowest rows
 * equal those of `wall`, which lets the finished wall cover the ruin brick by brick.
 */
export const ruin = art(
  270,
  140,
  bricks(
    [
      [0, 5],
      [0, 5],
      [2, 5],
      [3, 5],
      [4, 5],
    ],
    '#c99a88',
  ),
);
/**
 * The shifted rows end at 20 + 4 * 46 + 44 = 248, just inside the 252 of the backing, whose dark
 * colour shows as mortar.
 */
export const wall = mix(
  270,
  140,
  rect(0, 4, 252, 134, '#6d3b38'),
  bricks(
    [
      [0, 5],
      [0, 5],
      [0, 5],
      [0, 5],
      [0, 5],
    ],
    '#c0604e',
  ),
  rect(-8, -6, 268, 16, '#39466e', 6),
  oval(126, 72, 40, 40, 'none', { stroke: C.white, 'stroke-width': 5 }),
  [word('拆', { font: 'brush', color: C.white, weight: 3 }), 126, 72, 58],
);

/**
 * Shared by the box, its inside and the lid, so the lid fits whatever shape is set here.
 */
const OUTLINE = 'M0 34L62 0L240 26V94L62 120L0 86z';
/**
 * A darker copy 16 lower gives the box its depth and makes the picture 136 high instead of 120.
 * The copy at 0.89 is the hollow, leaving a rim around it.
 */
export const coffin = art(
  240,
  136,
  move(path(OUTLINE, '#54202a'), 0, 16) + path(OUTLINE, '#8f3a34') + move(path(OUTLINE, '#22101c'), 12, 7, 0.89),
);
export const coffinLid = mix(240, 120, path(OUTLINE, '#a8453a'), move(line(OUTLINE, C.amber, 3), 16, 9, 0.86), [
  print('请勿打扰', 30, C.butter),
  120,
  60,
]);
export const mummy = mix(
  210,
  90,
  rect(60, 18, 146, 54, '#f3e6c4', 26),
  oval(42, 45, 38, 38, '#f3e6c4'),
  many(7, (i) => line(`M${84 + i * 17} 20l${i % 2 ? 9 : -7} 50`, '#c9b486', 3)),
  line('M12 26l58-4M10 64l60 6', '#c9b486', 3),
  rect(10, 33, 64, 22, C.ink, 10),
  many(2, (i) => oval(29 + i * 26, 44, 8, 8, '#b6ff7a') + oval(30 + i * 26, 44, 3, 4, C.ink)),
);
export const ghost = doll('ghost', { mood: 'haunting' });
/**
 * Derived from `ghost`, so that build and pose stay the same when the colours come in.
 */
export const groomedGhost = ghost.as({ mood: 'happy', hat: 'flower', colors: [C.pink], on: ['rouge'] });
export const cross = art(
  120,
  180,
  oval(60, 172, 56, 10, '#2b4545') +
    rect(47, 0, 26, 174, '#d9b26a', 4) +
    rect(4, 44, 112, 26, '#d9b26a', 4) +
    oval(60, 57, 9, 9, C.red),
);
const count = doll('vampire', { arms: ['grab', 'grab'], mood: 'terrified' });
/**
 * The cape hangs from the doll's own neck joint and so follows if the figure changes. The red
 * lining is narrower than the night side, 88 against 104 at the collar, and both are drawn before
 * the body to lie behind it.
 */
export const vampire = (() => {
  const [x, y] = count.joints.neck;
  return mix(
    count.w,
    count.h,
    path(
      `M${x} ${y + 10}L${x - 104} ${y - 40}Q${x - 84} ${y + 60} ${x - 96} ${y + 176}H${x + 96}Q${x + 84} ${y + 60} ${x + 104} ${y - 40}z`,
      C.night,
    ),
    path(
      `M${x} ${y + 10}L${x - 88} ${y - 20}Q${x - 70} ${y + 60} ${x - 80} ${y + 164}H${x + 80}Q${x + 70} ${y + 60} ${x + 88} ${y - 20}z`,
      C.red,
    ),
    [count, count.w / 2, count.h / 2],
  );
})();
export const zombie = doll('jiangshi', { build: 'child' });
/**
 * Rounding y to multiples of 3 lines the specks up in 240 rows, like the lines of a screen. They
 * are 3 to 10 wide.
 */
export const noise = art(
  600,
  720,
  rect(0, 0, 600, 720, '#77777f') +
    many(9000, () =>
      rect(
        Math.floor(luck() * 600),
        Math.floor(luck() * 240) * 3,
        3 + Math.floor(luck() * 8),
        3,
        luck() < 0.5 ? '#16161c' : '#ececf2',
      ),
    ),
);
export const lastWords = word('大半夜的，谁开的灯？', { font: 'brush', size: 66, color: C.plum, weight: 2 });

/**
 * The two green ovals lie in the dark doorway of the small house, like eyes.
 */
export const cover = photo(
  '#231c54',
  rect(18, 200, 264, 46, '#3d6260'),
  put(crescent, 244, 58, 56),
  [dusky(cottage), 150, 146, 200],
  oval(141, 176, 5, 6, '#b6ff7a'),
  oval(159, 176, 5, 6, '#b6ff7a'),
  [lantern, 76, 148, 34],
);
/**
 * Pairs the characters to drop with the thing they complete. Steps that build on each other are in
 * playing order: the well before the woman, the wall before the coffin, the coffin before the
 * mummy.
 */
export const solution = steps(
  ['火、火', '两盏灯笼'],
  ['耳（左）关（右）', '对联'],
  ['月', '月亮'],
  ['木+又+寸', '左边的树'],
  ['加+木', '十字架'],
  ['井，再放女', '井，井上的女鬼'],
  ['墙', '破墙，棺材出现'],
  ['木+官', '棺材'],
  ['木', '棺材里的木乃伊'],
);

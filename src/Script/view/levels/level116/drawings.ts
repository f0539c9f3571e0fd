/*
 * Draws level 116's computer desktop and the things that lie on it. Small pictures become labelled
 * icons through shortcut, while windows share the frame built by dialog, and progress narrows that
 * frame to a bar. The fairies are built from one base figure whose look each caller adjusts. Later
 * entries of a mix cover earlier ones, which is what the layering below relies on.
 */
import {
  type Art,
  art,
  bust,
  C,
  cloud,
  type Doll,
  dark,
  doll,
  emoji as e,
  type Look,
  letters,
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
  rect,
  repaint,
  word,
} from '#art/kit/index.ts';

const [BAR, PANEL] = ['#3f74c9', '#f1eee2'];
/**
 * The sky is six bands, 800 high and 200 apart, each covering the lower part of the one before, so
 * 200 of each earlier band stays visible. Remainders scatter the flowers without chance: for i =
 * 5, x is 480 + 55 = 535 and y is 1480 + 165 = 1645. Their centres stay at or above 1649, clear of
 * the task bar at 1670.
 */
export const desktop = mix(
  1500,
  1800,
  many(6, (i) => rect(0, i * 200, 1500, 800, ['#4d9be6', '#5ca7ea', '#6db3ee', '#80bff1', '#95cbf4', '#abd7f7'][i]!)),
  [cloud(), 760, 90, 240],
  [cloud(), 1380, 520, 200],
  [cloud(), 620, 1060, 200],
  path('M0 1330Q400 1260 800 1300T1500 1120V1800H0Z', '#8ccb4c') +
    path('M0 1480Q600 1330 1500 1500V1800H0Z', '#66b03a') +
    many(24, (i) => oval(480 + ((i * 211) % 1000), 1480 + ((i * 67) % 170), 7, 7, i % 2 ? C.yellow : C.white)) +
    rect(0, 1670, 1500, 130, BAR) +
    rect(0, 1670, 1500, 8, light()) +
    rect(36, 1688, 220, 76, C.violet, 16) +
    letters('开始', 146, 1726, 48, C.white) +
    ['天庭微机课', '织女的作业']
      .map(
        (task, i) =>
          rect(290 + i * 330, 1690, 310, 72, light(0.2), 10) + letters(task, 445 + i * 330, 1726, 42, C.white),
      )
      .join('') +
    letters('午时三刻', 1360, 1726, 44, C.white),
  [e('speaker-high-volume'), 1210, 1726, 60],
);
/** An icon with its name below it. */
export const shortcut = (name: string, picture: Art): Art =>
  mix(
    200,
    220,
    [picture, 100, 82, Math.min(picture.w > 40 ? 190 : 140, (164 * picture.w) / picture.h)],
    [word(name, { size: 44, font: 'text', color: C.white, edge: ['#2b5596', 7] }), 100, 194],
  );
/**
 * Letters are placed by their middle, so half of the 38 size per character keeps the title's left
 * edge at 24: four characters put the middle at 100. The estimate suits full-width characters.
 * Parts come after the frame and use the window's own coordinates, with the panel starting at y
 * 60.
 */
const dialog = (title: string, w: number, h: number, ...parts: (Part | string)[]): Art =>
  mix(
    w,
    h,
    rect(0, 0, w, h, BAR, 14) +
      rect(8, 60, w - 16, h - 68, PANEL, 6) +
      letters(title, 24 + title.length * 19, 31, 38, C.white) +
      rect(w - 54, 10, 42, 42, C.red, 8) +
      line(`M${w - 43} 21l20 20m0 -20l-20 20`, C.white, 5),
    ...parts,
  );
/**
 * The given look is spread last, so it can replace the dress, hair or colour set here.
 */
const fairy = (color: string, look: Partial<Look> = {}): Doll =>
  doll('woman', { wear: 'hanfu', hair: 'cloud', colors: [color], ...look });
/**
 * The cloud follows the figure and so hides its feet.
 */
const onCloud = (who: Art): Art => mix(300, 500, [who, 150, 225], [cloud(), 150, 440, 240]);
export const teacher = onCloud(fairy(C.pink, { on: ['glasses'], mood: 'speechless', arms: ['point', 'hip'] }));
export const pupil = onCloud(
  fairy(C.mint, { mood: 'thinking', arms: ['chin', 'hold'], holds: { right: [e('floppy-disk'), 84] } }),
);
export const welcome = dialog(
  '开机成功',
  500,
  380,
  [bust(fairy(C.yellow, { mood: 'happy', arms: ['wave', 'down'] })), 130, 246],
  letters('欢迎\n下凡', 360, 210, 80, BAR),
);
/**
 * Pleats start 52 apart and bend left and right in turn. The sign comes last, centred on x 270,
 * over the seam.
 */
export const curtain = mix(
  540,
  430,
  rect(10, 20, 520, 400, '#c22a3d', 8) +
    line(
      many(10, (i) => `M${38 + i * 52} 40q${i % 2 ? 10 : -10} 190 0 370`),
      dark(0.2),
      12,
    ) +
    line('M270 30V416', dark(0.5), 6) +
    many(6, (i) => oval(53 + i * 87, 40, 46, 40, '#9c1f33')) +
    line('M10 14H530', C.yellow, 22) +
    rect(10, 408, 520, 16, C.yellow) +
    rect(120, 180, 300, 84, C.paper, 8) +
    letters('屏幕保护中', 270, 222, 52),
);
/**
 * The canvas of 190 by 164 is the largest that shortcut leaves for an icon, so nothing is scaled
 * down there. The bun and the burning wall use the same size.
 */
export const scrapDealer = mix(
  190,
  164,
  [bust(doll('grandpa', { wear: 'vest', hat: 'straw', mood: 'shout' })), 70, 80, 140],
  [e('megaphone'), 150, 84, 70, 0, true],
  rect(20, 134, 150, 30, C.oak, 3) + line('M70 134v30M120 134v30', C.walnut, 4),
);
export const squeezedBun = mix(
  190,
  164,
  path('M16 104Q6 60 95 56Q184 60 174 104Q170 120 95 120T16 104', C.paper) +
    line('M95 58l-34 16M95 58l-10 20M95 58l14 20M95 58l36 16', C.shade, 4) +
    line('M56 86l14 8l-14 8M134 86l-14 8l14 8M86 106q9 -10 18 0', C.ink, 5) +
    line('M40 48H150M40 130H150M95 44V8M70 8h50', '#5d6470', 15),
);
export const fireWall = mix(
  190,
  164,
  [e('fire'), 56, 46, 90],
  [e('fire'), 130, 50, 80],
  rect(6, 72, 178, 90, '#c9603f', 4) +
    line('M8 102H182M8 132H182M66 74v28M124 74v28M38 102v30M96 102v30M154 102v30M66 132v28M124 132v28', C.butter, 4),
);
/**
 * Repainting keeps the horse's light and dark parts apart by the red channel, read from the two
 * hex digits after the leading sign: 8b is 139 and turns walnut, 8c is 140 and turns oak.
 */
export const woodenHorse = mix(
  280,
  270,
  [repaint(e('horse'), (color) => (Number.parseInt(color.slice(1, 3), 16) < 140 ? C.walnut : C.oak)), 140, 120, 240],
  rect(122, 118, 64, 44, C.night, 6) +
    many(2, (i) => oval(141 + i * 27, 140, 11, 12, C.white) + oval(137 + i * 27, 140, 5, 6, C.night)) +
    rect(20, 226, 250, 18, C.wood, 4) +
    many(2, (i) => oval(70 + i * 150, 246, 23, 23, C.walnut) + oval(70 + i * 150, 246, 7, 7, C.amber)),
);
/**
 * The bar is given in window coordinates and has to fit the white trough, x 30 to 410 and y 88 to
 * 148.
 */
const progress = (title: string, bar: string): Art => dialog(title, 440, 180, rect(30, 88, 380, 60, C.white, 10) + bar);
/**
 * The last block ends at 38 + 5 × 36 + 28 = 246, so the trough stays partly empty and looks
 * unfinished.
 */
export const copying = progress(
  '正在复制',
  many(6, (i) => rect(38 + i * 36, 96, 28, 44, C.leaf, 4)),
);
/**
 * The dough runs from x 56 to 316, which leaves the trough's right end free for the steam.
 */
export const frying = progress(
  '正在下载',
  line('M56 106q60 -8 130 0t130 0M56 130q60 8 130 0t130 0', '#e39a35', 32) +
    line('M56 118H316', '#b06a22', 5) +
    line('M70 102h40M160 104h50M250 130h40M100 134h30', C.butter, 6) +
    line('M340 110q-10 -12 0 -22t0 -20M368 116q-10 -12 0 -22t0 -20', C.silver, 6),
);
export const deadHen = dialog(
  '系统提示',
  400,
  250,
  [e('rooster'), 106, 160, 150, 180],
  letters('电脑已\n死鸡', 286, 152, 52),
);
/**
 * Pictures and prices are paired by index, so both lists need the same length and order. Rows lie
 * at 110, 196 and 282.
 */
export const dishes = dialog(
  '菜单',
  360,
  340,
  ...(['dumpling', 'steaming-bowl', 'poultry-leg'] as const).flatMap((dish, i): (Part | string)[] => [
    [e(dish), 60, 110 + i * 86, 70],
    letters(['水饺 8元', '拉面 6元', '鸡腿 5元'][i]!, 220, 110 + i * 86, 46),
  ]),
);
/**
 * The net comes first, behind the surfer. Its cross strings shift 8 left for each 24 down, close
 * to the slant of the long strings, 24 left over 74 down.
 */
export const surfer = mix(
  360,
  420,
  line(many(7, (i) => `M${40 + i * 44} 340l-24 74`) + many(4, (i) => `M${40 - i * 8} ${340 + i * 24}h276`), C.white, 5),
  [fairy(C.violet, { on: ['sunglasses'], mood: 'laughing', arms: ['reach', 'wave'] }), 190, 176, 240, -10],
  oval(190, 352, 150, 20, C.orange, { transform: 'rotate(-10 190 352)' }),
);
/**
 * Drawn around the origin so that the final move can tilt it by 8 about its own middle. Stitches
 * straddle the cloth's edge: the upper ones run from -70 to -52 across the edge at -62.
 */
export const patch = mix(
  190,
  170,
  move(
    rect(-76, -62, 152, 124, '#d9705c', 8) +
      many(3, (i) => put(e('blossom'), -44 + i * 44, -30, 34)) +
      letters('补丁', 0, 18, 54, C.white) +
      line(
        many(5, (i) => `M${-56 + i * 28} -70v18M${-56 + i * 28} 52v18`) +
          many(4, (i) => `M-84 ${-42 + i * 28}h18M66 ${-42 + i * 28}h18`),
        C.white,
        5,
      ),
    95,
    85,
    1,
    8,
  ),
);
export const pointer = art(
  70,
  100,
  path('M6 4V80L26 64L40 96L54 90L40 58H66Z', C.white, {
    stroke: C.ink,
    'stroke-width': 5,
    'stroke-linejoin': 'round',
  }),
);
export const cover = photo(
  '#6db3ee',
  path('M0 200Q150 150 300 190V260H0Z', '#66b03a'),
  [e('file-folder'), 56, 60, 50],
  [e('envelope'), 56, 120, 50],
  [pupil, 180, 130, 120],
  [pointer, 250, 170, 30],
);

/*
 * Draws the artwork of the overtime level as constants and small builder functions: people, office
 * furniture, the things that take hours off, the documents and the cover. Each drawing has its own
 * canvas with the origin at the top left, and a drawing placed inside another is given as centre
 * x, centre y and width. Later parts cover earlier ones. Variants of one thing share a canvas
 * size, so the prefab can swap or stack them without a shift, and several positions here have to
 * agree with numbers in the prefab.
 */
import {
  type Art,
  art,
  banner,
  bubble,
  C,
  clock,
  dark,
  doll,
  emoji as e,
  flip,
  line,
  many,
  mix,
  oval,
  paper,
  path,
  photo,
  print,
  rect,
  room,
  television,
  word,
} from '#art/kit/index.ts';
import { handset } from '#script/view/kinds/DebtLevel/safe/prefab.ts';

// ---- Who is still here at midnight
export const boss = doll('uncle', {
  hair: 'tuft',
  wear: 'striped',
  colors: [C.wine],
  on: ['square'],
  mood: 'proud',
  arms: ['point', 'hip'],
});
export const worker = doll('man', { hair: 'messy', wear: 'checked', mood: 'gloomy', arms: ['hold', 'hold'] });
export const sleeper = doll('man', { hair: 'curly', wear: 'hoodie', colors: [C.jade], mood: 'asleep' });
/**
 * Builds a figure from shirt, tie and a given head. The head comes last so that it covers the
 * collar.
 */
const suited = (head: Art) =>
  mix(240, 330, rect(40, 170, 160, 160, C.white, 50), path('M120 186l20 22l-20 84l-20-84z', C.red), [
    head,
    120,
    106,
    220,
  ]);
export const [ox, fish] = [suited(e('cow-face')), suited(e('blowfish'))];

// ---- The office, and the city that has gone to bed
export const office = mix(
  1500,
  1800,
  room({ wall: '#8f9fc9', floor: 'carpet', ground: '#5d6690', ceiling: 'lights', edge: 860 }).svg,
  rect(40, 130, 560, 300, '#1f1a45', 8),
  [e('crescent-moon'), 150, 204, 100],
  many(7, (i) => rect(48 + i * 78, 270 + ((i * 53) % 90), 68, 160 - ((i * 53) % 90), '#38326b')),
  line('M40 130H600V430H40zM320 130V430', C.silver, 14),
  [clock(11, 58, C.navy), 720, 230, 150],
  rect(840, 130, 420, 330, C.silver, 12),
  rect(852, 142, 396, 306, C.white, 6),
  [word('明年上市', { size: 60, color: C.blue }), 1050, 188],
  line('M875 409L924 350M900 348H926V375M1225 409L1176 350M1200 348H1174V375', C.red, 9),
  oval(1050, 336, 100, 100, 'none', { stroke: C.lilac, 'stroke-width': 6, 'stroke-dasharray': '16 12' }),
  [banner('下班是一种逃避', { h: 72 }), 320, 400, 520],
);
/**
 * The red-framed box has its centre 210 from the left and 127 from the top. With the bench centred
 * at (0, -745) in the prefab that is about (-500, -757), where the hammer is put, so move both
 * together.
 */
export const bench = art(
  1420,
  230,
  rect(30, 40, 26, 190, C.steel) +
    rect(1364, 40, 26, 190, C.steel) +
    rect(20, 30, 1380, 170, '#c6d2ea', 8) +
    line('M480 40V200M940 40V200', dark(0.14), 8) +
    rect(0, 0, 1420, 40, '#f3eef8', 12) +
    rect(80, 60, 260, 134, C.white, 12, { stroke: C.red, 'stroke-width': 8 }),
);
/** Tonight's coffee, one cup in the other. */
export const cups = art(
  120,
  230,
  many(
    5,
    (i) =>
      path(`M12 ${14 + i * 30}h96l-14 94H26z`, i % 2 ? C.paper : '#d9a066') + rect(4, 4 + i * 30, 112, 16, C.white, 8),
  ) + oval(60, 184, 20, 20, C.walnut),
);
/** The pocket in which the résumés hang. */
export const tray = art(230, 60, rect(0, 0, 230, 60, C.steel, 10) + rect(80, 20, 70, 18, C.white, 6));
/**
 * Sixteen keys in two rows of eight: the remainder gives the column and the shift by 3 the row.
 * Key 9 is in column 1 of row 1, at x 36 and y 24.
 */
export const keyboard = art(
  220,
  44,
  rect(0, 0, 220, 44, C.ink, 8) + many(16, (i) => rect(10 + (i % 8) * 26, 7 + (i >> 3) * 17, 20, 12, C.silver, 3)),
);
/**
 * Without an argument the screen is dark. With one it is lit and the picture sits at (85, 61), the
 * middle of the screen. The size never changes, so the prefab can lay the lit versions exactly
 * over the dark one.
 */
export const monitor = (shows?: Art) =>
  mix(
    170,
    160,
    rect(72, 110, 26, 44, C.ink),
    rect(44, 148, 82, 12, C.ink, 6),
    rect(0, 0, 170, 122, C.ink, 10),
    rect(9, 9, 152, 104, shows ? C.sky : C.navy, 5),
    ...(shows ? [mix(170, 160, [shows, 85, 61, 96]).svg] : []),
  );
/**
 * Open, the front is a low strip in front of a dark hole; closed, it fills the frame and has a
 * handle. Both share one canvas, so the cabinet stays put when the look changes.
 */
export const cabinet = (open: boolean) =>
  art(
    360,
    220,
    rect(0, 0, 360, 196, '#d9a066', 10) +
      oval(50, 204, 16, 16, C.ink) +
      oval(310, 204, 16, 16, C.ink) +
      (open
        ? rect(20, 20, 320, 156, dark(0.7), 8) + rect(14, 146, 332, 44, C.butter, 8)
        : rect(20, 20, 320, 156, C.butter, 8) + rect(140, 86, 80, 18, C.walnut, 9)),
  );
/**
 * The picture is 336 by 186, the same as the news, which the prefab lays over this screen at that
 * width.
 */
export const dimSet = television(mix(336, 186, rect(0, 0, 336, 186, C.navy)));
/** What shows of the note behind it. */
export const corner = art(50, 80, path('M0 8L50 0V74L8 80z', '#fff27a'));
export const news = mix(
  336,
  186,
  rect(0, 0, 336, 186, C.blue),
  [e('man-bald'), 84, 74, 130],
  [word('突发', { size: 64, color: C.yellow }), 236, 70],
  rect(0, 138, 336, 48, C.red),
  [print('员工加班，老板秃头', 33, C.white), 168, 162],
);
/**
 * Each entry is the middle of one pair of eyes, 22 to either side, with the pupils 4 further
 * right. The prefab shows this at double size, so (x, y) lands at (2x - 750, 900 - 2y): the first
 * pair at (410, 240), by the boss's head, the others at x -480 and -90, where the sleeper and the
 * worker sit. Both numbers are present in each entry, so the defaults are not used.
 */
export const eyesInTheDark = mix(
  750,
  900,
  rect(0, 0, 750, 900, '#120c22'),
  ...[
    [580, 330],
    [135, 610],
    [330, 600],
  ].map(([x = 0, y = 0]) =>
    [-22, 22].map((dx) => oval(x + dx, y, 16, 20, C.white) + oval(x + dx + 4, y, 7, 9, C.ink)).join(''),
  ),
);

// ---- What takes hours off
export const pie = mix(
  200,
  200,
  oval(100, 100, 96, 96, '#e9a94a', { stroke: '#b8742a', 'stroke-width': 7 }),
  many(12, (i) => oval(100 + Math.cos(i * 0.524) * 74, 100 + Math.sin(i * 0.524) * 74, 6, 4, C.paper)),
  [word('饼', { size: 100, font: 'brush', color: C.walnut }), 100, 100],
);
/** What the sleeper is longing for. */
export const dream = mix(190, 190, [flip(bubble('think', 190, 146)), 95, 95], [pie, 95, 73, 124]);
export const breaker = mix(
  170,
  230,
  rect(0, 0, 170, 230, C.silver, 12),
  [e('high-voltage'), 85, 52, 84],
  rect(52, 100, 66, 112, C.ink, 8),
  rect(34, 108, 102, 34, C.red, 12),
);
/**
 * The plate fills only the top of the canvas. The height of 380 matches the plug drawings, which
 * hang down to the phone and are stacked on this one at the same centre.
 */
export const socket = mix(190, 380, rect(20, 10, 130, 130, C.white, 18), line('M68 56V88M102 56V88', C.ink, 10));
export const spark = mix(190, 380, socket.svg, [e('collision'), 60, 50, 90]);
/** The boss charges his phone there, and plays cards on it. */
const charging = (screen: string): string =>
  rect(42, 222, 100, 150, C.ink, 16) + rect(51, 234, 82, 126, screen, 8) + rect(22, 368, 140, 12, C.oak, 4);
/**
 * The cord runs to y 230, a little past the top of the phone at 222, so no gap shows between them.
 */
export const plug = mix(190, 380, line('M85 90V230', C.ink, 12), rect(48, 40, 74, 68, C.orange, 16), charging(C.jade), [
  e('joker'),
  92,
  301,
  92,
]);
/**
 * Shared by the pulled plug and the icon, so the plug lies at the same spot in both.
 */
const loose = mix(190, 190, [e('electric-plug'), 130, 140, 110]);
/**
 * The cord now bends aside to the loose plug, and the phone's screen has gone dark.
 */
export const pulledPlug = mix(190, 380, line('M92 230Q96 180 130 176', C.ink, 12), loose.svg, charging(C.navy));
/**
 * A square icon: the sparks and the loose plug lie within the top 190 of their canvases, so
 * nothing is lost below.
 */
export const unplugged = mix(190, 190, spark.svg, loose.svg);
export const tape = mix(
  200,
  140,
  rect(0, 0, 200, 140, C.ink, 10),
  rect(14, 12, 172, 62, C.paper, 6),
  [print('假新闻', 50, C.red), 100, 43],
  oval(54, 106, 22, 22, C.silver),
  oval(146, 106, 22, 22, C.silver),
);
/**
 * The pins are full lines across the chip, five down and three across. The body is drawn over
 * them, which leaves only their ends showing.
 */
export const chip = mix(
  200,
  150,
  line(many(5, (i) => `M${48 + i * 26} 4V146`) + many(3, (i) => `M4 ${48 + i * 27}H196`), C.yellow, 9),
  rect(24, 20, 152, 110, C.jade, 14),
  [print('AI', 84, C.white), 100, 75],
);
export const phone = mix(130, 200, rect(6, 0, 118, 200, C.ink, 20), rect(15, 10, 100, 180, C.pink, 12), [
  e('locked'),
  65,
  100,
  84,
]);
export const chat = handset(
  '#ffe4ec',
  [print('小甜甜', 54), 260, 130],
  rect(50, 220, 400, 190, C.white, 30),
  [print('今晚有空吗？\n过时不候哦', 54), 250, 315],
  [e('love-letter'), 260, 620, 260],
);
const sheet = (title: string, shows: Art) =>
  mix(170, 210, rect(0, 0, 170, 210, C.paper, 6), [print(title, 46, C.wine), 85, 46], [shows, 85, 140, 116]);
/**
 * The large version for reading, with a line of words below the picture; sheet is the small slip
 * that lies about in the room.
 */
const page = (title: string, shows: Art, words: string) =>
  mix(
    560,
    720,
    rect(0, 0, 560, 720, C.paper, 12),
    [print(title, 76, C.wine), 280, 90],
    line('M50 156H510', C.wine, 5),
    [shows, 280, 320, 250],
    [print(words, 52, C.ink, { gap: 0.3 }), 280, 570],
  );
const finger = mix(120, 120, [e('index-pointing-up'), 60, 62, 116], [e('adhesive-bandage'), 50, 30, 56]);
export const slips = {
  finger: sheet('诊断', finger),
  eyes: sheet('诊断', e('panda')),
  leave: sheet('辞职', e('person-running')),
};
/**
 * The keys must equal the names of the finds in the picture, because the script passes a find's
 * name on as the page to open.
 */
export const pages = {
  手指骨折诊断书: page('诊断书', finger, '十根手指，断了一根\n键盘伤势更重'),
  眼圈发黑诊断书: page('诊断书', e('panda'), '眼圈发黑，疑似熊猫\n建议转动物园'),
  辞职报告: page('辞职报告', e('person-running'), '听说外面有太阳\n我想去看看世界'),
};
export const pile = mix(200, 170, rect(14, 0, 180, 150, C.lilac, 6), [paper('简历', 180, 150, { size: 64 }), 92, 92]);
/**
 * At width 172 a suited figure is about 236 high, so around y 160 it reaches from 42 to 278 and
 * just fits the photo's 30 to 280.
 */
export const resume = (who: Art, words: string) =>
  mix(
    380,
    640,
    rect(0, 0, 380, 640, C.paper, 12, { stroke: C.lilac, 'stroke-width': 6 }),
    rect(90, 30, 200, 250, C.sky, 8),
    [who, 190, 160, 172],
    [print(words, 40, C.ink, { gap: 0.3 }), 190, 390],
  );

/**
 * The desk strip comes after the two people and hides them below y 214; the keyboard then lies on
 * top of it.
 */
export const cover = photo(
  '#38326b',
  [e('crescent-moon'), 60, 56, 56],
  [boss, 216, 140, 124],
  [worker, 100, 170, 120],
  rect(0, 214, 300, 40, '#c6d2ea'),
  [keyboard, 100, 212, 90],
);

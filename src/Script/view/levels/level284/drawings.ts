/*
 * Draws the pictures of the level, from the night classroom down to the digits on the keypad, as
 * constants that the prefab places and scales. Small drawings are nested in larger ones, so a
 * change to the broken door also reaches the cover, and a change to the doctor reaches his shadow.
 * The clue pages take their digits from `digitAt` and follow the code when it changes, while the
 * words around each digit are fixed here. Some positions are matched by numbers in the prefab,
 * such as the cells of the screen and the blank in the poem, and have to be moved in both places.
 */
import {
  type Art, art, C, centred, clip, clock, bat as club, cobweb, cracks, dark, doll, emoji, fit, glow, lamplight, light, line, many, mix,
  move, oval, path, photo, pillBottle, podium, print, put, rect, silhouette, tag, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { at, scenery, shade, walls } from '#script/view/base/drawings.ts';
import { strip } from '#script/view/base/prefab.ts';
import { digitAt } from './data.ts';

/**
 * Takes a place of the code, not a digit: with '736081', place 0 gives 7 and place 4 gives 8.
 * Places count from 0.
 */
const figure = (place: number, size: number, color: string = C.red) => word(`${digitAt(place)}`, { size, color });

// ---- The classroom
export const desk = art(500, 400, oval(250, 376, 240, 22, dark(0.25)) + line('M84 200V330M416 200V330', '#24564a', 18) + line('M44 200V380M456 200V380', '#3f7a68', 22) + rect(30, 170, 440, 90, '#7d4f38', 8) + rect(70, 190, 360, 52, '#3a2630', 6) + path('M54 0H446L498 160H2z', '#c08f5c') + rect(2, 160, 496, 22, '#96693f', 6)); // biome-ignore format: a drawing
const chalked = (words: string): Art => word(words, { font: 'brush', size: 76, color: C.white, vertical: true });
/**
 * A sheet without any digit, for decoration only; `room` strews seven of them over the floor.
 */
const examSheet = art(120, 90, rect(0, 0, 120, 90, '#e9e6f2', 4) + line('M16 24h80M16 46h60M16 68h74', '#b9b2c4', 6));
export const eraser = art(110, 44, rect(0, 0, 110, 28, C.orange, 10) + rect(4, 26, 102, 18, C.paper, 4));
const room = scenery(
  walls(-150, { wall: '#dfe6dc', paper: 'shabby', floor: 'tiles', ground: '#b9b6b4', panels: '#7fb3a0' }),
  rect(-1000, 930, 2000, 520, '#a9b0b4'),
  line(
    many(9, (i) => `M${i * 240 - 960} 930L${i * 330 - 1320} 1450`),
    dark(0.15),
    6,
  ),
  rect(-1000, 916, 2000, 24, '#7d858c'),
  at(cobweb(), 580, 820, 200, 0, true),
  rect(-335, 150, 670, 360, '#8a5a3c', 12),
  rect(-320, 165, 640, 330, '#3f8a70', 6),
  at(chalked('别回头'), -262, 330) + at(chalked('别出声'), 262, 330),
  rect(-345, 140, 690, 24, '#b98a63', 8),
  shade(-440, -1110, 300) + shade(0, -290, 340),
  many(7, (i) => at(examSheet, -620 + ((i * 331) % 760), -270 - ((i * 397) % 960), 120, i * 47)),
);
/**
 * Lights the bare room with a warm and a cold glow and keeps its width and height, so the places
 * chosen in the prefab still fit the picture.
 */
export const classroom = art(room.w, room.h, lamplight(room, 'night', [[740, 820, 620, '#fff2c0'], [900, 2100, 620, '#9fc4ff']])); // biome-ignore format: a drawing
export const lamp = (burns: boolean): Art =>
  art(260, 330, (burns ? glow(130, 230, 100, C.butter, 0.9) : '') + line('M130 0V150', C.ink, 7) + oval(130, 226, 36, 40, burns ? '#fff6c8' : '#8f93a0') + path('M40 214Q60 140 130 140T220 214z', '#3f7a68')); // biome-ignore format: a drawing
export const wallClock = clock(10, 10, C.navy);
export const lectern = podium();
/**
 * Serves both as the bat that lies about and as the one that swings. The prefab shows the first
 * 200 wide and the second 330 high, which is the same scale, so the bat does not change its size
 * when one replaces the other.
 */
export const bat = mix(200, 330, [club(), 100, 165, 66, 22]);
/**
 * The words stand at height 120, above the middle at 165, to leave the foot of the board free. The
 * prefab puts the arrow there, 101 below the middle.
 */
export const board = (words: string): Art =>
  mix(200, 330, rect(0, 0, 200, 330, '#2f6a56', 4, { stroke: '#b98a63', 'stroke-width': 10 }), [chalked(words), 100, 120]); // biome-ignore format: a drawing
export const arrow = art(100, 56, line('M6 28H94M70 6L94 28L70 50', C.butter, 9));
/**
 * The two rows of the small poem on the wall. `poemPage` writes them out again with a blank for
 * the first sign of the second row, which `zero` fills. That blank is at 190, 74 on a page of 540
 * by 640, so it is at -80, 246 from the middle, where the prefab lays the sign.
 */
const VERSE = ['惶恐滩头说惶恐', '零丁洋里叹零丁'];
/**
 * The columns are read from right to left: the first row stands at 155 and the second at 75.
 */
export const poem = mix(230, 300, rect(0, 0, 230, 300, '#f3e6c4', 6), ...VERSE.map((row, i) => put(word(row, { font: 'brush', size: 31, vertical: true }), 155 - i * 80, 128))); // biome-ignore format: a drawing
export const countdownSign = mix(440, 100, rect(0, 0, 440, 100, '#b8342c', 10), [print('距离高考', 52, C.white), 126, 50], rect(252, 12, 90, 76, C.paper, 8), [print('天', 52, C.white), 386, 50]); // biome-ignore format: a drawing
export const signDigit = figure(4, 76);
/**
 * Seen at a slant from above: the cover, the edge of the pages and the back below. The same shape
 * makes the two schoolbooks and the closed novel, which differ only in title and colour.
 */
export const textbook = (title: string, color: string): Art =>
  mix(190, 130, path('M26 0H164L188 104H2z', color), rect(2, 104, 186, 16, C.paper), rect(2, 118, 186, 10, color, 4), [print(title, 48, C.white, { gap: 0.25 }), 95, 54]); // biome-ignore format: a drawing
export const examPaper = art(380, 130, path('M36 0H344L378 128H2z', C.paper) + line('M60 30H200M52 60H300M44 92H250', '#b9b2c4', 7) + line('M290 108h60', C.red, 7)); // biome-ignore format: a drawing
export const book = { 合: textbook('小说', '#a3283c'), 开: emoji('open-book') };
/**
 * Has the same outline and size as `pit`, so that the hole appears exactly where the tile was.
 */
export const tile = mix(280, 150, path('M30 4H250L276 146H4z', '#c9c2b4', { stroke: '#4a4658', 'stroke-width': 7 }), [cracks(), 140, 76, 130]); // biome-ignore format: a drawing
export const pit = art(280, 150, path('M30 4H250L276 146H4z', '#1d1430'));
/**
 * One half of the broken tile. The prefab uses it twice and turns the second by 180 degrees.
 */
export const shard = art(110, 130, path('M20 4H70L50 50L84 84L60 126H2z', '#c9c2b4'));
/**
 * The small bottle, seen on the floor and in the doctor's hand. The close-up draws its own,
 * because its label has other words.
 */
export const pills = pillBottle('药');

// ---- The two doors
export const doorway = (color: string): Art =>
  art(340, 650, rect(0, 0, 340, 650, '#4a3a3c', 8) + rect(20, 20, 300, 630, color));
/**
 * Used twice in `woodenDoor`, to cut the hole and to paint the pane in it, so that both keep the
 * same edge.
 */
const GLASS = 'M60 50H240V230H60z';
/**
 * The ragged hole of the axe in coordinates of its own; `woodenDoor` moves it to its place on the
 * door.
 */
const AXED = 'M40 420l40-24 16 26 44-36 4 44 36 10-40 30 6 44-46-26-40 24z';
/**
 * The window is a real hole, through which the shadow placed behind the door is seen. That needs
 * 'evenodd': both outlines run in the same direction, so the usual rule would fill the window with
 * wood. Broken or whole, the door keeps its 300 by 630, and the damage is laid on top, so changing
 * the picture does not shift it.
 */
export const woodenDoor = (broken: boolean): Art =>
  art(
    300,
    630,
    path(`M0 0H300V630H0z${GLASS}`, '#a9714b', { 'fill-rule': 'evenodd' }) +
      path(GLASS, 'rgba(220,240,255,0.3)', { stroke: '#7d4533', 'stroke-width': 12 }) +
      rect(44, 470, 212, 120, dark(0.14), 8) +
      (broken ? move(path(AXED, '#ffe9a8', { stroke: '#5a2c18', 'stroke-width': 8 }), 160, 207, 0.74) + put(cracks(C.white), 170, 130, 150) : ''),
  ); // biome-ignore format: a drawing
/** The axe has laid bare how its bolt works. */
export const axedDoor = mix(300, 630, [woodenDoor(true), 150, 315], path('M6 500L30 492L110 498L190 490L198 520L190 560L200 604L180 620L100 612L12 620L18 570z', '#e6bd92', { stroke: '#7d4533', 'stroke-width': 5 }), [print('按住不放\n再往右拉', 41, C.ink, { gap: 0.2 }), 104, 555]); // biome-ignore format: a drawing
export const doorAjar = art(300, 630, path('M0 0L50 40V600L0 630z', '#8a5a3c'));
/**
 * The wide plate ends at 170 and the catch begins at 200; the gap lets the bolt be seen between
 * them. The four screws come from the bits of i: 0 is at 14, 22 and 3 is at 156, 78.
 */
export const boltPlate = art(250, 100, rect(0, 10, 170, 80, '#6f7684', 10) + rect(200, 0, 46, 100, '#6f7684', 8) + many(4, (i) => oval(14 + (i % 2) * 142, 22 + (i >> 1) * 56, 5, 5, dark(0.5)))); // biome-ignore format: a drawing
export const bolt = art(230, 90, rect(0, 28, 230, 34, '#d9925a', 16) + many(5, (i) => oval(24 + i * 44, 40 + (i % 2) * 10, 10, 6, '#8a4a28')) + oval(140, 45, 30, 40, '#efb073') + oval(132, 32, 9, 13, light(0.6))); // biome-ignore format: a drawing
export const boltNote = mix(230, 116, rect(0, 0, 230, 116, C.butter, 6), [
  print('外面有斧头\n千万别开！', 41, C.ink, { gap: 0.25 }),
  115,
  58,
]);
/**
 * The rivets run in two columns of eight: an even i goes to the left edge at 13, an odd one to the
 * right at 287, and each pair is 82 lower than the last. The green sign promises an exit, the
 * scrawl below warns against opening.
 */
export const ironDoor = mix(300, 630, rect(0, 0, 300, 630, '#7c8798'), rect(26, 26, 248, 578, 'none', 8, { stroke: dark(0.3), 'stroke-width': 8 }), many(16, (i) => oval(13 + (i % 2) * 274, 30 + (i >> 1) * 82, 6, 6, light(0.5))), [tag('安全出口', C.jade), 150, 110, 230], [word('别开', { font: 'brush', size: 70, color: '#8c2b3a' }), 170, 530, 120, -12]); // biome-ignore format: a drawing
export const lock = art(120, 170, rect(0, 0, 120, 170, '#2b2f3d', 14) + rect(14, 14, 92, 30, '#7df0c0', 5) + many(9, (i) => oval(28 + (i % 3) * 32, 72 + Math.floor(i / 3) * 34, 11, 11, C.silver))); // biome-ignore format: a drawing
/** Six empty cells, each so wide. */
export const cells = (each: number): Art =>
  art(each * 6 + 20, each * 1.5, rect(0, 0, each * 6 + 20, each * 1.5, '#10231f', 12) + many(6, (i) => rect(16 + i * each, each * 1.28, each - 12, 5, '#7df0c0'))); // biome-ignore format: a drawing
export const digits = Array.from({ length: 10 }, (_, i) =>
  centred(60, 80, [word(`${i}`, { size: 74, color: '#7df0c0' }), 0, 0]),
);

// ---- People
export const heroine = doll('woman', { hair: 'bob', wear: 'patient', mood: 'scared', arms: ['hold', 'hold'] });
/**
 * `shadow` is made from this same doll, but with the right arm raised and a syringe in place of
 * the pills. So the figure behind the glass has his build and looks like a threat until the door
 * is open.
 */
export const doctor = doll('man', {
  wear: 'doctor',
  on: ['glasses'],
  mood: 'bored',
  arms: ['hip', 'show'],
  holds: { right: [pills, 70] },
});
/** What is seen of him against the light. */
export const shadow = art(
  300,
  630,
  clip(
    rect(0, 0, 300, 630, '#000'),
    put(silhouette(doctor.as({ arms: ['down', 'raise'], holds: { right: 'syringe' } }), '#2a1c34'), 130, 345, 470),
  ),
);
/**
 * The one ghost for the iron door, both frights and the answer; the prefab only scales it.
 */
export const ghost = doll('ghost', { hair: 'long', wear: 'pinafore', mood: 'haunting', arms: ['grab', 'grab'] });

// ---- What is looked at closely
const page = (color: string, ...parts: Parameters<typeof mix>[2][]): Art =>
  mix(540, 640, rect(0, 0, 540, 640, color, 20), ...parts);
/**
 * The keys become the names of the nodes under 'alertTexie/页', so renaming one here renames the
 * node. With the code '736081' the pages read 7 pills a day, the 6th sense, 8 days to go and 1
 * mark. Place 3 belongs to `zero` on the poem, and place 1 is drawn on none of these pages.
 */
export const pages = {
  药瓶: page(C.sky, fit(pillBottle('别停药'), 270, 220, 380, 360), [print('每日', 70), 130, 520], [figure(0, 170), 270, 510], [print('片', 70), 380, 520]),
  书籍: page('#a3283c', rect(0, 0, 50, 640, dark(0.25), 20), [print('第', 110, C.butter), 160, 220], [figure(2, 240, C.white), 295, 210], [print('感', 110, C.butter), 430, 220], [print('你觉得危险的\n未必危险', 52, C.butter, { gap: 0.25 }), 295, 480]),
  黑板: page('#2f6a56', [print('距离高考', 84, C.white), 270, 130], [figure(4, 280, C.yellow), 230, 380], [print('天', 84, C.white), 400, 450]),
  试卷: page(C.paper, [print('期末考试', 64), 270, 80], line('M60 420H480M60 480H480M60 540H360', C.lilac, 10), [figure(5, 220), 250, 250], [print('分', 70, C.red), 380, 300], line('M170 366l190-10', C.red, 10)),
}; // biome-ignore format: a table
export const poemPage = page('#f3e6c4', ...['惶恐滩头说惶恐', '　丁洋里叹零丁'].flatMap((row, i) => [...row].map((sign, k) => (sign === '　' ? '' : put(word(sign, { font: 'brush', size: 76 }), 350 - i * 160, 74 + k * 82))))); // biome-ignore format: a drawing
export const zero = { 零: word('零', { font: 'brush', size: 76 }), digit: figure(3, 120) };
/**
 * Only the casing: the screen, the keys and the fingerprint pad are nodes of their own laid over
 * it. Centred at -60 in the prefab, its 860 reach from 370 down to -490, which leaves room for the
 * last row of keys at -350.
 */
export const keypad = art(560, 860, rect(0, 0, 560, 860, '#2b2f3d', 40) + rect(14, 14, 532, 832, 'none', 30, { stroke: '#59606e', 'stroke-width': 6 })); // biome-ignore format: a drawing
export const fingerprint = art(140, 120, rect(0, 0, 140, 120, '#10231f', 20) + line(many(4, (i) => `M${58 - i * 12} ${92 - i * 4}V60a${12 + i * 12} ${12 + i * 12} 0 0 1 ${24 + i * 24} 0V${96 - i * 6}`), '#7df0c0', 5)); // biome-ignore format: a drawing
export const dial = centred(600, 600, oval(0, 0, 298, 298, C.navy), oval(0, 0, 262, 262, C.paper), many(12, (i) => put(word(`${i + 1}`, { size: 60, color: C.ink }), 214 * Math.sin(((i + 1) * Math.PI) / 6), -214 * Math.cos(((i + 1) * Math.PI) / 6)))); // biome-ignore format: a drawing
export const hand = (length: number, color: string): Art => art(length, 90, path(`M0 33H${length - 44}V19L${length} 45L${length - 44} 71V57H0z`, color)); // biome-ignore format: a drawing
export const hub = art(50, 50, oval(25, 25, 24, 24, C.amber));

// ---- The photo in the list, and the answer
export const cover = photo('#4c6480', rect(190, 44, 84, 176, '#ffe9a8'), [woodenDoor(true), 232, 132, 84], [shadow, 232, 83, 48], rect(30, 50, 130, 76, '#2f6a56', 4), [heroine.as({ mood: 'terrified', arms: ['cheeks', 'cheeks'] }), 100, 176, 130]); // biome-ignore format: a drawing
export const answer = strip(
  ['别输密码\n铁门后面是鬼', ironDoor, ghost],
  ['讲台别挡着木门\n按住门栓1秒不松手', lectern, bolt],
  ['再向右拉开，松手\n门外是医生', bolt, doctor],
);

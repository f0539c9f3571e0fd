/*
 * Draws a murder case in a seafood restaurant: the room, the people, the body and the things lying
 * about, down to a chat on a phone. Raw shape strings and placed pictures are mixed on small
 * canvases, later ones covering earlier ones. Scattered details such as rain, houses, ice and
 * white blotches get their places from a multiplied index and a remainder, so they look random yet
 * come out the same on every drawing. The victim's doll also serves the cover, with another mood.
 */
import {
  type Art,
  C,
  dark,
  doll,
  emoji as e,
  jar,
  letters,
  light,
  line,
  lying,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  plaque,
  rect,
  stand,
} from '#art/kit/index.ts';
import { cordon, scene, shadow } from '#script/view/kinds/CaseFile/drawings.ts';

/**
 * The point given is the upper tip; the drop hangs 22 below it and is about 12 wide.
 */
const drop = (x: number, y: number): string => path(`M${x} ${y}q12 18 0 22q-12-4 0-22`, '#4db8ff');
/**
 * Houses rise from the lower edge of the glass to between 60 and 129: for i = 0 to 3 the heights
 * are 60, 107, 84 and 61. The remainders for the rain are taken from w - 18 and h - 36, which
 * leaves room for the slant and length of a stroke. With a width of 190 the strokes stay between 5
 * and 185 from the left edge.
 */
const rainyWindow = (x: number, w: number, h: number): string =>
  rect(x - 10, 120, w + 20, h + 20, C.walnut, 8) +
  rect(x, 130, w, h, '#27305e') +
  many(Math.floor(w / 40), (i) =>
    rect(x + i * 40 + 3, 130 + h - 60 - ((i * 47) % 70), 34, 60 + ((i * 47) % 70), '#3a4682'),
  ) +
  line(
    many(44, (i) => `M${x + 14 + ((i * 53) % (w - 18))} ${134 + ((i * 71) % (h - 36))}l-9 28`),
    '#9fd3f7',
    3,
  );
/**
 * Given by its top left corner. It is 90 high, so y = 136 sets it down on the shelf at 226.
 */
const tank = (x: number, y: number): string =>
  rect(x, y, 150, 90, C.silver, 6) +
  rect(x + 5, y + 5, 140, 80, '#5cc8e8', 4) +
  rect(x + 5, y + 5, 140, 12, light(0.5)) +
  rect(x + 5, y + 73, 140, 12, C.butter);

/**
 * The wall ends at 470, where the floor begins. Its lines fan out around x = 375, where i = 5 runs
 * straight down, and the cross lines lie 80, 105, 135 and 160 apart to suggest depth. Tanks come
 * before the animals in them, and the cordon comes last, across the front. The window bar at 631
 * is 8 wide and so centred in a pane running from 540 to 730.
 */
export const place = scene(
  rect(0, 0, 750, 470, '#f3d3a0') +
    rect(0, 350, 750, 120, '#2f8f8a') +
    rect(0, 344, 750, 10, C.walnut) +
    rect(0, 0, 750, 30, C.walnut),
  rect(0, 470, 750, 570, '#d9b48c'),
  line(
    many(11, (i) => `M${i * 100 - 125} 470L${i * 170 - 475} 1040`) +
      'M0 530H750M0 610H750M0 715H750M0 850H750M0 1010H750',
    dark(0.09),
    3,
  ),
  rainyWindow(540, 190, 330) + rect(631, 130, 8, 330, C.walnut),
  [e('high-voltage'), 690, 186, 70],
  [plaque('金记海鲜'), 365, 84, 250],
  [e('red-paper-lantern'), 190, 70, 84],
  [e('red-paper-lantern'), 540, 70, 84],
  tank(20, 136) + tank(176, 136) + rect(12, 226, 322, 10, C.walnut),
  [e('lobster'), 96, 184, 60, 80],
  [e('tropical-fish'), 224, 178, 50],
  [e('crab'), 286, 194, 48],
  rect(360, 226, 150, 10, C.walnut),
  stand(jar(), 400, 228, 58),
  stand(jar(), 468, 228, 58),
  // The freezer stands open.
  path('M24 356L44 280H194L214 356z', '#e4eaf4') +
    path('M40 352L54 292H184L198 352z', '#aedcf5') +
    rect(20, 352, 198, 134, C.white, 10) +
    rect(30, 352, 178, 16, '#7fb2de') +
    letters('冻带鱼', 119, 402, 30, C.blue) +
    letters('-18℃', 119, 444, 26, C.navy),
  // The counter, on which the books lie.
  rect(244, 384, 280, 108, '#9c3b34', 6) +
    rect(234, 370, 300, 18, C.oak, 6) +
    letters('概不赊账', 384, 420, 26, C.butter),
  oval(655, 720, 84, 22, '#83cbff') + oval(640, 530, 30, 8, '#83cbff') + oval(700, 496, 40, 9, '#83cbff'),
  shadow(100, 716, 60) + shadow(280, 700, 64) + shadow(470, 700, 60),
  line(
    'M200 860q-10-100 90-84q50 4 60 20l90-24q26 0 20 22l80 10q30 50 0 96l-84 10q6 30-24 26l-82-20q-20 24-70 22q-76-4-80-78',
    C.white,
    7,
  ),
  [cordon(790), 375, 1016, 790, -2],
);

export const wife = doll('aunt', {
  wear: 'pajamas',
  hat: 'curlers',
  skin: '#c9ecc9',
  on: ['cucumber'],
  arms: ['hip', 'cheeks'],
});
/**
 * Blotches alternate between his two sides, even i around 62 and odd i around 236, shifted by -12
 * to 11. For i = 3 that gives 236 + 15 - 12 = 239.
 */
export const cook = mix(
  300,
  450,
  [doll('uncle', { wear: 'chef', hat: 'chef', arms: ['wave', 'wave'], mood: 'nervous' }), 150, 227],
  many(10, (i) => oval((i % 2 ? 236 : 62) + ((i * 13) % 24) - 12, 236 + ((i * 17) % 50), 14, 11, C.white)),
  oval(110, 206, 20, 10, C.white),
);
export const partner = doll('man', {
  wear: 'suit',
  colors: [C.butter, C.red],
  hair: 'afro',
  on: ['moustache'],
  arms: ['hip', 'chin'],
  mood: 'wronged',
});
/**
 * The drops follow the doll, so they run down over his clothes.
 */
export const courier = mix(
  300,
  450,
  [
    doll('man', { wear: 'courier', hat: 'rider', arms: ['flop', 'down'], holds: { right: 'shopping' }, mood: 'cold' }),
    150,
    225,
  ],
  drop(70, 120) +
    drop(232, 130) +
    drop(66, 200) +
    drop(236, 214) +
    drop(126, 290) +
    drop(170, 320) +
    drop(60, 370) +
    drop(130, 370) +
    drop(150, 70) +
    drop(110, 90),
);

/**
 * Kept apart from victim because the cover shows the same man still frightened; clothes changed
 * here change in both.
 */
const dead = doll('uncle', { wear: 'tang', hair: 'bald', colors: [C.wine], arms: ['shrug', 'shrug'], mood: 'dead' });
/**
 * The two ovals precede the body, which overlaps them. Each ice cube has its glint 3 to the right
 * and 2 down, using the same remainder, so the two expressions must stay alike.
 */
export const victim = mix(
  450,
  260,
  oval(72, 130, 46, 34, C.skin),
  oval(58, 130, 26, 22, C.pink),
  [lying(dead), 228, 130],
  many(
    4,
    (i) =>
      rect(20 + ((i * 17) % 44), 104 + i * 13, 13, 11, '#9fdcf7', 3) +
      rect(23 + ((i * 17) % 44), 106 + i * 13, 5, 3, C.white, 1),
  ),
  drop(40, 160) + drop(70, 190),
);
/**
 * The body is two strokes: a dark one 32 wide and a pale one 24 wide, set lower. At the left end
 * they cover 46 to 78 and 54 to 78, leaving a dark rim of 8 along the back and none on the belly.
 */
export const hairtail = mix(
  240,
  120,
  oval(120, 84, 118, 32, '#83cbff'),
  line('M56 62Q100 30 130 66T196 76', '#8fa0b5', 32),
  line('M56 66Q100 36 130 70T196 80', '#e9f0f7', 24),
  path('M186 64Q220 54 236 22Q228 84 192 94z', '#e9f0f7'),
  path('M64 42L6 74l30 2l-22 12l56-8z', '#dbe4ee'),
  oval(44, 64, 7, 7, C.white) + oval(44, 64, 4, 4, C.ink),
);
/**
 * The pin is drawn level around 0,0 and then moved to the middle and tilted by -12, so it turns
 * about its own centre. The pale cloud stays outside the move and keeps level.
 */
export const pin = mix(
  200,
  100,
  path('M4 70q10-30 50-24q40-24 80-8q56-4 62 30q-20 30-90 26q-80 6-102-24', light(0.75)),
  move(
    rect(-94, -7, 188, 14, C.walnut, 7) +
      rect(-62, -19, 124, 38, C.oak, 6) +
      path('M-58 -19H58v10q-14 14-28 2q-16 16-32 2q-18 12-30-2q-14 8-26-2z', C.white),
    100,
    50,
    1,
    -12,
  ),
);
/**
 * The bag is drawn nearly last, from 134 down, to hide the ends of the clubs at 150, the lower
 * threads of the web and the bottom of the ball. Drawn earlier, it would have them all lying on
 * its front.
 */
export const club = mix(
  130,
  220,
  line('M86 30L60 150M52 44L46 150M106 52L74 150', C.steel, 6),
  path('M92 34Q84 44 62 40Q36 34 40 14Q46-2 70 2Q92 8 92 34z', C.navy) + line('M50 12q10-6 24 0', light(0.5), 5),
  path('M54 52L28 60L20 40L30 34z', C.silver) + path('M104 60L126 40L130 56L112 68z', C.silver),
  line(
    'M66 50L124 60M66 50L120 120M66 50L96 170M60 90Q84 92 88 54M55 126Q100 124 108 58M51 160Q112 160 122 60',
    C.white,
    3,
  ),
  [e('spider'), 108, 116, 34],
  oval(32, 130, 13, 13, C.white) + oval(28, 126, 2, 2, C.steel) + oval(36, 130, 2, 2, C.steel),
  rect(14, 140, 104, 80, C.walnut, 12) + rect(8, 134, 116, 16, C.wood, 8) + letters('高尔夫', 66, 184, 28, C.butter),
);
/**
 * The paper reaches 6 beyond the cover on the right and below, which shows as the edge of the
 * pages. The title is centred at 54, the middle of its label from 22 to 86.
 */
const book = (title: string, color: string): Art =>
  mix(
    100,
    124,
    rect(4, 4, 96, 120, C.paper, 6) +
      rect(0, 0, 94, 118, color, 6) +
      rect(0, 0, 12, 118, dark(0.2), 4) +
      rect(22, 28, 64, 42, C.paper, 4),
    letters(title, 54, 49, 28),
  );
/**
 * The red cover of 账本 matters: the first chat message speaks of a red book, so the colour and that
 * text belong together.
 */
export const [recipes, ledger, diary] = [book('菜谱', C.blue), book('账本', C.red), book('日记', C.violet)];
/**
 * Drawn around 0,0 like the pin, so that the tilt of 16 turns it about its middle.
 */
export const phone = mix(
  120,
  140,
  move(
    rect(-36, -60, 72, 120, C.ink, 12) +
      rect(-30, -50, 60, 98, C.mist, 4) +
      rect(-10, -40, 36, 18, C.leaf, 5) +
      rect(-26, -14, 36, 18, C.white, 5) +
      rect(-10, 12, 36, 18, C.leaf, 5),
    60,
    70,
    1,
    16,
  ),
);

/**
 * A bubble allows 17 per character plus 20 of padding. Own messages end at 276, beside the badge
 * at 282; the others start at 54, after the badge at 18. The nine characters of the first message
 * give 9 * 17 + 20 = 173, so it begins at 103. The sum suits full-width characters; narrow letters
 * would leave the bubble too wide.
 */
const message = (words: string, y: number, mine: boolean): string => {
  const w = words.length * 17 + 20;
  const x = mine ? 276 - w : 54;
  return (
    rect(x, y, w, 34, mine ? '#b5ec7e' : C.white, 9) +
    letters(words, x + w / 2, y + 17, 17) +
    rect(mine ? 282 : 18, y + 2, 30, 30, mine ? C.amber : C.steel, 7) +
    letters(mine ? '金' : '?', mine ? 297 : 33, y + 17, 18, C.white)
  );
};
/**
 * Messages are 42 apart and 34 high, leaving gaps of 8. The fourth ends at 200, inside the
 * screen's lower edge at 212, so a fifth would need a taller phone.
 */
export const chat = mix(
  330,
  220,
  rect(0, 0, 330, 220, C.ink, 18) + rect(8, 8, 314, 204, '#e9e6ee', 12),
  letters('昨晚 23:10', 165, 24, 14, '#77707f'),
  message('红皮本子我看过了。', 40, true),
  message('哥，你听我解释……', 82, false),
  message('天一亮我就报警！', 124, true),
  message('别！我就在店里。', 166, false),
);

/**
 * Rain is scattered as in the window, and being drawn first it falls behind the man and the
 * lobster.
 */
export const cover = photo(
  '#27305e',
  line(
    many(20, (i) => `M${30 + ((i * 53) % 250)} ${20 + ((i * 71) % 200)}l-8 24`),
    '#9fd3f7',
    3,
  ),
  [e('high-voltage'), 240, 66, 70],
  [dead.as({ mood: 'scared' }), 130, 170, 180],
  [e('lobster'), 240, 196, 80, 20],
);

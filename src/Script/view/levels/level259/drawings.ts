/*
 * Draws the pictures of the level as vector art, from the three rooms down to single clues. Small
 * factories fix what must stay alike, such as a shared frame, size or doll, and the exported
 * drawings fill them in. Inside a drawing, x and y run from the top left corner, while parts
 * placed with put or in a list are given by their middle, then a width and a turn. Later parts lie
 * over earlier ones, so the order within a drawing matters. The rooms leave out what can be found,
 * since the prefab lays those things over them.
 */
import {
  type Art,
  art,
  bed as bedstead,
  C,
  cabinet,
  clip,
  cropped,
  dark,
  doll,
  emoji as e,
  faded,
  glow,
  letters,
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
  sfx,
  sofa,
  streetLamp,
  table,
  wardrobe,
  word,
} from '#art/kit/index.ts';

/**
 * NIGHT is the sky behind the balcony and the bedroom window. PALE is the playmates' skin and also
 * colours the eyes and the writing under the bed, which ties the three together.
 */
const [NIGHT, PALE] = ['#1c2244', '#d6e8f5'];
/**
 * The prefab shows these at a width of 1500, so one unit here is one unit there. Its origin is the
 * middle with y upwards: the door at (-10, 70) there is at (740, 830) here.
 */
const view = (...parts: string[]) => art(1500, 1800, parts.join(''));

/**
 * The notice, the television, the photo, the wardrobe and the ending all draw this doll, so a
 * change of hair or dress shows in each of them.
 */
const child = doll('girl', { hair: 'bob', hat: ['bow', C.yellow], colors: [C.red], mood: 'happy' });
const father = doll('man', { hair: 'neat', on: ['square'], wear: 'sweater' });
const mother = doll('woman', { hair: 'ponytail', wear: 'coat' });
/**
 * What the playmates and the rag doll have in common: pale skin, hollow eyes, rouge and the same
 * dress.
 */
const playmate = (kind: 'boy' | 'girl') =>
  doll(kind, { skin: PALE, eyes: 'hollow', on: ['rouge'], wear: 'tang', colors: [C.lilac], mood: 'silent' });
/**
 * There are three, and three is also the number in the crayon drawing, the eyes under the bed, the
 * later writing there and the ending's last words. Change them together.
 */
const PLAYMATES = [
  playmate('boy'),
  playmate('girl').as({ arms: ['down', 'mouth'] }),
  playmate('boy').as({ hair: 'bowl' }),
];
/**
 * Draws the figure 320 wide, so half its height is 160 * h / w; taking 44 off sets its top edge 44
 * above the canvas. A doll of 200 by 400 would be 640 tall with its middle at 276, and the upper
 * part of it fills the 250.
 */
const head = (who: Art) => cropped(mix(240, 250, [who, 120, (160 * who.h) / who.w - 44, 320]));
/**
 * The height follows as w * 250 / 240, which has to fit the frame around it: 148 wide gives 154 on
 * the notice, where the photo is 156 high.
 */
const bust = (who: Art, x: number, y: number, w: number) => put(head(who), x, y, w);

// ---- The landing
export const landing = view(
  rect(0, 0, 1500, 1250, '#a9b0a8'),
  rect(0, 780, 1500, 470, '#3f6e64'),
  rect(0, 770, 1500, 16, '#2c5048'),
  rect(0, 0, 1500, 110, '#6f7878'),
  line('M0 170H1500M1120 170V1250', '#59626a', 26),
  rect(0, 1250, 1500, 550, '#6c6a78'),
  line('M0 1400H1500M0 1600H1500M400 1250L200 1800M1000 1250L1150 1800', dark(0.14), 7),
  path('M1160 110H1500V1250H1160z', '#2a3040'),
  many(8, (i) => rect(1160 + i * 44, 1190 - i * 90, 400, 92, i % 2 ? '#555a6c' : '#5e6376')),
  line('M1170 950L1500 280M1180 930v260M1290 710v300M1400 490v340', '#8a4a3c', 16),
  rect(500, 380, 480, 870, '#3a2c34', 8),
  put(word('404', { size: 70, font: 'digits', color: C.white, edge: [C.navy, 14] }), 740, 320),
  letters('开\n锁', 1046, 900, 54, '#8fb0a6'),
  letters('通下水道', 250, 1150, 54, '#8fb0a6'),
  line('M740 110V170', C.night, 8),
  oval(740, 206, 36, 42, '#fff1c2'),
  path('M740 200L1180 1500H300z', 'rgba(255,240,190,0.1)'),
  rect(540, 1262, 400, 90, '#8a3a44', 12),
  put(e('bicycle'), 230, 1330, 440),
  put(e('potted-plant'), 1330, 1430, 280),
);
/**
 * Placed at (740, 830) of the landing and 840 tall, it ends at y 1250, exactly where the floor
 * begins, inside the slightly larger dark frame. The red square is turned by 45 and the sign on it
 * by 135, together 180, so 福 hangs upside down, as is the custom at New Year.
 */
export const door = mix(
  430,
  840,
  rect(0, 0, 430, 840, '#7a4a44'),
  rect(40, 50, 350, 330, dark(0.16), 8),
  rect(40, 540, 350, 250, dark(0.16), 8),
  oval(215, 110, 14, 14, C.amber),
  put(
    mix(170, 170, rect(0, 0, 170, 170, '#c8404a'), [
      word('福', { size: 120, font: 'brush', color: C.butter }),
      85,
      85,
      undefined,
      135,
    ]),
    215,
    250,
    150,
    45,
  ),
  rect(340, 420, 46, 110, C.silver, 12),
  rect(280, 446, 90, 20, C.silver, 10),
);
/**
 * Lies hidden on the door; a knock shows it for 0.3 s.
 */
export const knock = sfx('咚咚', C.white, C.night);
/**
 * Both states share this 340 by 400 box, so that swapping one for the other moves nothing.
 */
const hydrant = (...inside: string[]) => mix(340, 400, rect(0, 0, 340, 400, '#c8302c', 12), ...inside);
export const hydrantShut = hydrant(
  rect(30, 30, 280, 340, '#e9dcd6', 6),
  letters('消防栓', 170, 180, 80, C.red),
  rect(276, 240, 18, 70, C.steel, 8),
  line('M170 372v50', C.yellow, 8),
);
/**
 * The open leaf reaches x = -30, beyond the left side of the box. The hose is three rings with
 * radii 90, 62 and 34.
 */
export const hydrantOpen = hydrant(
  rect(30, 30, 280, 340, '#3a1c24', 6),
  many(3, (i) => oval(170, 140, 90 - i * 28, 90 - i * 28, 'none', { stroke: C.lilac, 'stroke-width': 18 })),
  path('M30 30L-30 0V400L30 370z', '#e9dcd6'),
);
export const key = e('key');
/**
 * The key's look while it is held, turned by 45; the prefab gives both looks the same width.
 */
export const heldKey = mix(180, 180, [key, 90, 90, 190, 45]);
export const notice = mix(
  240,
  300,
  rect(0, 0, 240, 300, C.paper, 4),
  letters('寻人启事', 120, 40, 52, C.red),
  rect(46, 76, 148, 156, C.sky),
  bust(child, 120, 154, 148),
  letters('朵朵 6岁', 120, 264, 44),
);
/**
 * Goes up the picture in five steps that shrink with distance.
 */
export const prints = mix(
  260,
  380,
  many(5, (i) => {
    // x swings between 90 and 160 for left and right, y climbs from 340 to 44, and the size falls
    // from 1 to 0.68.
    const [x, y, k] = [90 + (i % 2) * 70, 340 - i * 74, 1 - i * 0.08];
    // The heel lies below the sole, so the prints point up towards the door. The tip says that
    // they only go in, and turning one round would contradict it.
    return oval(x, y - 10, 24 * k, 30 * k, '#d9c8a8') + oval(x, y + 28 * k, 16 * k, 12 * k, '#d9c8a8');
  }),
);

// ---- The living room
const indoors = (wall: string, floor: string) =>
  rect(0, 0, 1500, 1080, wall) +
  rect(0, 0, 1500, 80, dark(0.25)) +
  rect(0, 1080, 1500, 720, floor) +
  rect(0, 1056, 1500, 28, dark(0.3)) +
  many(9, (i) => line(`M${i * 187} 1084L${i * 320 - 530} 1800`, dark(0.14), 6));
/**
 * Eight windows in two columns (i % 2) and four rows (i >> 1); those with i = 0, 3 and 6 are lit.
 * The last row ends 274 below the top, so a house needs at least that height; the lowest one here
 * has 280.
 */
const flats = (x: number, y: number, w: number, h: number) =>
  rect(x, y, w, h, '#12162e') +
  many(8, (i) => rect(x + 20 + (i % 2) * (w / 2), y + 30 + (i >> 1) * 70, w / 4, 34, i % 3 ? '#2c3460' : '#f2d27a'));
/**
 * The four birthday signs hang 135 apart, the middle two 10 lower than the outer ones to follow
 * the sagging string. The glow comes last and so lies over the furniture, around the place where
 * the prefab sets the cake.
 */
export const livingRoom = view(
  indoors('#6a7396', '#6a5660'),
  line('M0 204Q400 344 800 214T1500 234', C.lilac, 5),
  [...'生日快乐']
    .map((sign, i) =>
      put(
        mix(
          110,
          130,
          path('M0 0H110V130L55 100L0 130z', i % 2 ? '#d97a8a' : '#d9b05a'),
          letters(sign, 55, 52, 70, C.white),
        ),
        190 + i * 135,
        319 + (i % 3 ? 10 : 0),
        96,
      ),
    )
    .join(''),
  put(cabinet('#8a6650', 560, 200), 340, 1050, 560),
  path('M900 1084H1400L1300 1600H560z', 'rgba(190,215,255,0.1)'),
  put(sofa('#4f7f86'), 1160, 1440, 640),
  put(e('teddy-bear'), 1270, 1400, 190),
  put(table('#8a6650'), 440, 1560, 620),
  line('M790 1100Q770 960 800 840', C.lilac, 4),
  put(e('balloon'), 790, 800, 170),
  put(e('wrapped-gift'), 790, 1130, 150),
  glow(380, 1300, 330, '#ffc46a', 0.3),
);
/**
 * The rail and its seven posts are one path, because many joins its pieces into a single string.
 * The pale curtain comes last and veils the houses behind it.
 */
export const balcony = mix(
  500,
  800,
  rect(0, 0, 500, 800, C.lilac, 6),
  rect(20, 20, 460, 780, NIGHT),
  oval(380, 120, 50, 50, '#f4f0d0'),
  flats(40, 300, 150, 400),
  flats(300, 380, 160, 320),
  line(`M20 540H480${many(7, (i) => `M${50 + i * 66} 540V790`)}`, C.silver, 12),
  rect(230, 700, 130, 26, C.pink, 10),
  line('M246 726v66M344 726v66', C.pink, 16),
  path('M20 20H170Q200 400 90 790H20z', light(0.55)),
);
/**
 * Serves twice, as the set in the room and as the page that opens from it. The bust, 190 wide and
 * so 198 high, ends at y 229, just above the band that starts at 236.
 */
export const television = mix(
  500,
  320,
  rect(0, 0, 500, 320, C.night, 14),
  rect(14, 14, 472, 292, '#4f8fd0', 6),
  bust(child, 130, 130, 190),
  letters('全城寻找\n6岁女童', 356, 124, 56, C.white),
  rect(14, 236, 472, 70, C.wine),
  letters('监控：她没下过楼', 250, 270, 50, C.white),
);
/**
 * The tear runs the full height of the photo, from y 16 to 224, and passes through the child
 * between her parents. The two strips of tape are drawn after it, since the photo was torn first
 * and mended later.
 */
export const portrait = mix(
  300,
  240,
  rect(0, 0, 300, 240, C.oak, 8),
  clip(
    rect(16, 16, 268, 208, '#000'),
    rect(0, 0, 300, 240, C.butter) + put(father, 70, 140, 140) + put(mother, 230, 140, 140) + put(child, 150, 150, 110),
  ),
  line('M156 16l-18 50 24 44-22 50 16 64', C.night, 9),
  put(art(90, 30, rect(0, 0, 90, 30, C.pink, 14)), 150, 56, 90, 14),
  put(art(90, 30, rect(0, 0, 90, 30, C.pink, 14)), 150, 200, 90, -12),
);
export const cake = e('birthday-cake');
/**
 * x is the middle of the figure. The arms reach 28 to either side, so neighbours need more than 56
 * between them.
 */
const stick = (x: number, color: string) =>
  oval(x, 100, 20, 20, 'none', { stroke: color, 'stroke-width': 7 }) +
  line(`M${x} 120v40l-16 26m16-26l16 26M${x - 28} 136h56`, color, 7);
/**
 * One figure in red, like the child's dress, and three dark ones at 116, 184 and 252. With 68
 * between them, 12 stay free between their hands.
 */
export const crayons = mix(
  300,
  210,
  rect(0, 0, 300, 210, C.white, 4),
  letters('捉迷藏', 150, 38, 50, C.orange),
  stick(48, C.red),
  many(3, (i) => stick(116 + i * 68, C.night)),
);
/** A close look, on a dark ground that fills the picture. */
const closeLook = (...parts: string[]) =>
  view(
    rect(0, 0, 1500, 1800, 'rgba(13,8,18,0.8)'),
    rect(90, 290, 1320, 1120, C.lilac, 50),
    clip(rect(110, 310, 1280, 1080, '#000', 36), parts.join('')),
    letters('点这里返回', 750, 1490, 64, C.lilac),
  );
/**
 * Draws for the window that closeLook leaves open, x 110 to 1390 and y 310 to 1390. The windows of
 * the tower grow and spread downwards: in row 0 they are 100 wide and 130 from the middle, in row
 * 2 they are 156 wide and 270 away. The striped awning is where the prefab lays the shoes.
 */
export const below = closeLook(
  rect(0, 0, 1500, 1800, '#12162e'),
  path('M110 1390L500 310H1000L1390 1390z', '#3a4268'),
  many(3, (i) =>
    [-1, 1]
      .map((side) =>
        rect(
          750 + side * (130 + i * 70) - 50 - i * 14,
          370 + i * 190,
          100 + i * 28,
          70 + i * 14,
          i === 1 && side > 0 ? '#f2d27a' : '#232a50',
          6,
        ),
      )
      .join(''),
  ),
  path('M480 820H1020L1090 1130H410z', '#4f8f96'),
  line('M590 820l-40 310M750 820v310M910 820l40 310', light(0.3), 40),
  line(`M110 1220H1390${many(9, (i) => `M${150 + i * 150} 1220V1400`)}`, C.silver, 34),
);
/**
 * One shape for the red pair and for the paper shoe, so that just colour and trim tell them apart.
 */
const shoe = (color: string, trim: string) =>
  mix(
    200,
    110,
    path('M8 20H70Q90 54 150 54Q196 56 194 96H8z', color),
    rect(4, 90, 194, 18, trim, 9),
    line('M84 44l-10 30', trim, 10),
  );
export const shoes = mix(
  340,
  200,
  [shoe(C.red, C.white), 110, 66, 200, -14],
  [shoe(C.red, C.white), 230, 136, 200, 10],
);

// ---- The bedroom
export const bedroom = view(
  indoors('#7a6a9a', '#5e5068'),
  many(16, (i) =>
    put(faded(e('star'), 0.25), 90 + (i % 6) * 250 + (Math.floor(i / 6) % 2) * 120, 150 + Math.floor(i / 6) * 330, 60),
  ),
  put(e('unicorn'), 200, 376, 120), // both on the wardrobe
  put(e('books'), 380, 380, 120),
  path('M680 1084H1080L1200 1700H500z', 'rgba(190,215,255,0.08)'),
  put(cabinet('#b08a70', 300, 260, 1), 1330, 990, 280),
  put(e('alarm-clock'), 1420, 810, 110),
  put(bedstead('#d97a9a', { wood: '#b08a70' }), 1060, 1090, 820),
  oval(1250, 1490, 200, 50, 'none', { stroke: light(0.35), 'stroke-width': 8, 'stroke-dasharray': '22 18' }),
  put(faded(e('paw-prints'), 0.5), 1250, 1490, 80),
);
/**
 * A soft shadow with the dark hollow over it. The prefab puts the eyes 39 above its middle, at y
 * 56, where the hollow is still dark.
 */
export const gap = mix(
  640,
  190,
  path('M20 0H620Q660 120 560 130Q320 170 80 130Q-20 120 20 0z', 'rgba(18,12,28,0.45)'),
  path('M30 0H610Q630 90 540 100Q320 126 100 100Q10 90 30 0z', '#120c1c'),
);
/**
 * The width is the right edge of the last eye: 51 + 2 * 170 + 11 = 402. A fourth pair would need a
 * wider canvas.
 */
export const eyes = art(
  402,
  28,
  many(3, (i) => oval(11 + i * 170, 14, 11, 14, PALE) + oval(51 + i * 170, 14, 11, 14, PALE)),
);
/**
 * The parts lie over the night sky but under the curtain rod and the sill, which are drawn after
 * them. Both looks of the window use this frame and therefore swap in place.
 */
const casement = (...parts: string[]) =>
  mix(
    480,
    520,
    rect(20, 20, 440, 460, C.lilac, 6),
    rect(40, 40, 400, 420, NIGHT),
    ...parts,
    rect(0, 0, 480, 26, C.walnut, 13),
    rect(0, 480, 480, 34, C.mist, 8),
  );
/**
 * The three folds divide the width into quarters; a drape of 232 has them at 58, 116 and 174.
 */
const drape = (x: number, w: number) =>
  rect(x, 20, w, 456, '#4f7f86', 10) +
  line(
    many(3, (i) => `M${x + (w * (i + 1)) / 4} 30V466`),
    dark(0.2),
    8,
  );
/**
 * The left half ends at 242 and the right one begins at 238, so no night shows between them.
 */
export const curtained = casement(drape(10, 232), drape(238, 232));
/**
 * With 80 covered at either side, x 80 to 400 stays open, and the moon and the house have to lie
 * within it.
 */
export const uncurtained = casement(
  oval(330, 130, 44, 44, '#f4f0d0'),
  flats(110, 180, 120, 280),
  line('M240 40V460', C.lilac, 12),
  drape(0, 80),
  drape(400, 80),
);
/**
 * Not in the red of the child's own shoes, because the tip says that it is not hers.
 */
export const paperShoe = shoe(C.paper, C.jade);
/**
 * The beam starts under the lamp at x 400 and widens to the edges of the pool of light, 760 plus
 * and minus about 520. The prefab lays the shadow into that pool. The bright patch comes after the
 * lamp, or the lamp would cover it.
 */
export const street = closeLook(
  rect(0, 0, 1500, 1800, '#12162e'),
  flats(150, 340, 260, 420),
  flats(1080, 340, 260, 420),
  rect(0, 760, 1500, 700, '#2c3050'),
  oval(760, 1090, 520, 230, '#a89a70'),
  path('M366 516H434L1276 1060Q760 1500 244 1060z', 'rgba(255,230,160,0.14)'),
  put(streetLamp(), 400, 730, 220),
  path('M354 444H446L431 516H369z', '#fff0a8'),
);
/**
 * Limbs, body and head overlap and must have one colour to melt into a single shape. The eyes have
 * the colour of the pool of light in street and so look like holes.
 */
const SHADE = '#1c1830';
/** A child waves, drawn out long by the lamp. */
export const shadow = mix(
  520,
  300,
  line('M14 110L200 140M24 180L200 180', SHADE, 30),
  path('M170 104L370 130V196L160 216z', SHADE),
  line('M350 136L400 70L480 44M350 190L290 240L210 256', SHADE, 26),
  oval(440, 166, 72, 52, SHADE),
  oval(448, 146, 12, 8, '#a89a70'),
  oval(448, 184, 12, 8, '#a89a70'),
);
/**
 * Looks out from beneath the bed: six slats of 170 with gaps of 50 end at 1380, just inside the
 * window's edge at 1390. The writing comes last, over the floor.
 */
const slats = (...more: string[]) =>
  closeLook(
    rect(0, 0, 1500, 1800, '#17101f'),
    rect(0, 1060, 1500, 400, '#3a3044'),
    oval(750, 900, 520, 350, '#4a5878'),
    many(6, (i) => rect(110 + i * 220, 310, 170, 190, '#6a5040', 8)),
    rect(0, 480, 1500, 50, '#8a6a54'),
    rect(150, 520, 90, 680, '#8a6a54'),
    rect(1260, 520, 90, 680, '#8a6a54'),
    ...more,
  );
export const underBed = slats(letters('嘘——我们在捉迷藏', 750, 1290, 76, PALE));
/**
 * Differs from underBed in the writing alone, so the view seems to stay the same while the message
 * changes.
 */
export const underBedLater = slats(letters('还差三个没找到哦', 750, 1290, 76, PALE));
/**
 * At x 160, 420 and 680 with a width of 220 they keep 40 apart; the middle one stands 20 lower.
 */
export const playmates = mix(
  840,
  480,
  ...PLAYMATES.map((who, i): Part => [who, 160 + i * 260, 220, i === 1 ? 350 : 330]),
);
/**
 * Built from a playmate rather than from the child, so that it belongs with the three who were
 * there before.
 */
export const ragDoll = mix(300, 400, [
  playmate('girl').as({ posture: 'sit', on: ['rouge', 'scar'], mood: 'evil', arms: ['flop', 'flop'] }),
  150,
  170,
  300,
  10,
]);
/**
 * The case is drawn over the foot of its handle, and the label over the crossing of the ropes.
 */
export const suitcase = mix(
  280,
  210,
  rect(100, 0, 80, 40, C.night, 14),
  rect(0, 24, 280, 186, '#3f5f9a', 24),
  line('M0 80L280 150M0 160L280 70M140 24V210', C.pink, 12),
  rect(50, 84, 180, 66, C.white, 6),
  letters('不许走', 140, 117, 52, C.red),
);
export const envelope = mix(220, 170, [e('envelope'), 110, 85, 210], [e('broken-heart'), 110, 96, 84]);
/**
 * Title, text and signature have fixed middles, so a longer text grows both up and down from y
 * 360. At size 48 about 12 full-width signs fit into a line of 620.
 */
const page = (color: string, title: string, text: string, signed: string, ink: string) =>
  mix(
    620,
    720,
    rect(0, 0, 620, 720, color, 10),
    letters(title, 310, 100, 72, ink),
    letters(text, 310, 360, 48, ink),
    letters(signed, 420, 630, 44, ink),
  );
export const letter = page(
  C.paper,
  '我们分开吧',
  '天天吵，我也累了。\n等朵朵过完生日，\n我就搬走。\n先别告诉她。',
  '——朵朵爸',
  C.ink,
);
/**
 * Paper and ink differ from the father's letter, as the child is the one who speaks here.
 */
export const verdict = page(
  C.butter,
  '判决书',
  '判爸爸妈妈\n一起来找我。\n找不到，\n生日就不算过完！',
  '法官：朵朵',
  C.wine,
);
/**
 * Has the wood colour of openWardrobe, so that when one replaces the other it still looks like the
 * same piece.
 */
export const lockedWardrobe = mix(380, 560, [wardrobe('#b08a70'), 190, 280], [e('locked'), 190, 310, 110]);
export const openWardrobe = wardrobe('#b08a70', {
  open: true,
  inside: child.as({ mood: 'cry', arms: ['reach', 'reach'] }),
});
export const shaking = sfx('砰砰', C.white, C.night);
export const dog = e('dog');
/**
 * The tufts are drawn before the dog, which covers their roots and leaves the tips standing out.
 */
export const bristling = mix(
  220,
  220,
  path('M70 110l10-60 22 36 16-52 20 46 24-40 8 46 30-20-10 60z', '#c98a4a'),
  [e('dog'), 110, 110, 220],
  [e('anger-symbol'), 30, 16, 60],
);

/**
 * The order gives the depth: the dark opening, the faded playmates, the door's edge over their
 * left side, and the family in front. The heads are 105 apart and about 115 high, so each overlaps
 * the one before a little.
 */
export const ending = mix(
  540,
  540,
  clip(
    rect(0, 0, 540, 540, '#000', 30),
    rect(0, 0, 540, 540, '#3a3258') +
      rect(0, 450, 540, 90, '#2c2438') +
      glow(200, 330, 260, '#ffc46a', 0.45) +
      rect(380, 100, 150, 350, '#120c1c') +
      PLAYMATES.map((who, i) => put(faded(head(who), 0.8), 440, 170 + i * 105, 110)).join('') +
      rect(350, 90, 44, 366, '#b08a70') +
      put(father.as({ mood: 'moved' }), 100, 340, 220) +
      put(mother.as({ mood: 'moved' }), 290, 340, 220) +
      put(child.as({ arms: ['down', 'wave'] }), 196, 390, 190),
  ),
);
/**
 * The door leaf hides 66 of the opening's 100, and light falls out of the gap below. The child
 * herself is left out.
 */
export const cover = photo(
  '#5a6488',
  rect(0, 210, 300, 50, '#4a4058'),
  rect(160, 40, 100, 172, '#120c1c'),
  path('M160 40L226 56V226L160 212z', '#7a4a44'),
  path('M226 212H260L290 250H200z', light(0.2)),
  [e('teddy-bear'), 90, 196, 96],
  [e('balloon'), 70, 90, 90],
);

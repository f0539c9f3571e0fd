/*
 * Draws the pictures for a night of three deliveries: the tenants, the things lying about their
 * flats, the flats and front doors, the phone and newspaper pages, two close-up frights and the
 * cover. Inside `art` and `mix` y counts down from the top left corner, while inside `scenery` it
 * counts up from the middle. Clues are pictures of their own that prefab.ts sets down on the
 * furniture by coordinates, so a shelf or cord moved here needs its clue moved there. Later parts
 * cover earlier ones, so the order of arguments matters throughout. People are posed from one base
 * doll with `as`.
 */
import {
  type Art, art, bowl, C, cabinet, chair, cleaver, clothTable, counter, couplet, cropped, dark, doll, door, emoji, focus, fridge, HAIR,
  handprint, light, line, many, mix, move, oval, pane, path, photo, plant, print, put, rect, sink, table, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { at, on, scenery, shade, walls } from '#script/view/base/drawings.ts';

/**
 * One red for the stains on saw, knife, wrench, floor and hands, and for the edge of the words in
 * the close-ups. The mince from the grinder has its own pink.
 */
const BLOOD = '#b3142a';

/**
 * Not exported, because he is seen only in the newspaper photo and on the cover, both drawn below.
 * Each of them poses him anew with `as`.
 */
const rider = doll('man', { wear: 'courier', hat: 'rider' });
export const granny = doll('granny', { wear: 'apron', mood: 'chew2', arms: ['behind', 'wave'] });
/**
 * The newspaper puts this same doll in a wedding dress with the wrench in her hand, so a change of
 * hair here also changes the bride.
 */
export const beauty = doll('woman', {
  hair: 'wavy',
  hairColor: HAIR.red,
  wear: 'overalls',
  mood: 'sleepy',
  arms: ['head', 'hip'],
});
export const lady = doll('woman', {
  hair: 'princess',
  wear: 'qipao',
  colors: [C.jade],
  mood: 'wink',
  arms: ['hold', 'chin'],
});

// ---- The first flat
/** Room at the corners, which its ring would cut off. */
const roomy = (thing: Art, w: number, h: number): Art => mix(w, h, [thing, w / 2, h / 2]);
/**
 * Each of the 12 teeth steps 25 to the left and 3 down, so the edge runs from 410,130 to 110,166
 * beneath the blade's upper corner. The blood repeats the first three of those teeth, reaches
 * 335,139 and curves back to its start at 300,66. If the tooth steps change, they must change in
 * both paths, or the stain will stick out over the edge.
 */
const sawing = art(
  420,
  190,
  path(`M110 30L410 84V130${many(12, () => 'l-12 26l-13-23')}z`, '#c9d2de') +
    path('M300 66L410 84V130l-12 26-13-23-12 26-13-23-12 26-13-23q-50-20-35-73', BLOOD) +
    rect(18, 30, 100, 130, 'none', 36, { stroke: C.oak, 'stroke-width': 32 }),
);
/**
 * The saw is 420 by 190, so this frame leaves 10 free on either side and 50 above and below. The
 * granny's close-up uses the same framed picture.
 */
export const saw = roomy(sawing, 440, 290);
/**
 * Two ovals 12 apart give the board its thickness. The blood comes before the cleaver, so the
 * blade lies on top of it.
 */
export const knife = mix(
  240,
  260,
  oval(120, 226, 116, 32, C.oak),
  oval(120, 214, 116, 30, '#ecc48e'),
  oval(140, 216, 50, 12, BLOOD),
  [cleaver(), 116, 116, 132, 160],
);
/** A washing line, wound up. */
export const rope = art(
  200,
  300,
  oval(100, 14, 14, 14, C.ink) +
    line('M100 14V60', '#a97f3c', 12) +
    many(5, (i) =>
      oval(100, 168, 34 + i * 13, 122 - i * 5, 'none', { stroke: i % 2 ? '#c2974f' : '#e0bb77', 'stroke-width': 13 }),
    ) +
    rect(42, 128, 116, 46, '#c2974f', 14) +
    line('M46 140H154M46 152H154M46 164H154', '#8f6a30', 4) +
    line('M128 174q40 50 20 112', '#e0bb77', 12),
);
/**
 * The bulb is turned by 180 degrees so that its socket points up to the cord which `grannysFlat`
 * ends at -130,560. The two glows add up: 0.3 at the rim, and about 0.6 where both overlap (1 -
 * 0.7 × 0.55).
 */
export const bulb = mix(
  260,
  260,
  oval(130, 130, 130, 130, 'rgba(255,230,130,0.3)'),
  oval(130, 130, 96, 96, 'rgba(255,230,130,0.45)'),
  [emoji('light-bulb'), 130, 100, 190, 180],
);
/**
 * The four strands are drawn after the plate they come out of and end at y 270, with x at 14, 28,
 * 42 and 56. The heap comes last, reaching from 0 to 88 and up to y 266, and so hides their ends.
 */
export const grinder = art(
  330,
  300,
  path('M90 10H240L196 100H134z', '#aab4c2') +
    oval(165, 12, 75, 12, C.ink) +
    rect(70, 96, 190, 96, '#8d98a8', 40) +
    path('M140 190h50l36 104H104z', '#76808f') +
    line('M260 144h40V60h24', C.ink, 14) +
    rect(54, 90, 30, 108, '#c9d2de', 10) +
    many(4, (i) => line(`M56 ${112 + i * 22}Q${8 + i * 10} ${130 + i * 18} ${14 + i * 14} 270`, '#e5687a', 13)) +
    oval(44, 282, 44, 16, '#e5687a'),
);
/**
 * Here y is the bottom of the stack and counts upwards. The fourth basket ends at y + 290 and the
 * buns are centred at y + 310 with a radius of 36, so they overlap its rim by 16 and seem to sit
 * in it. The caller draws the shadow first.
 */
const steamers = (x: number, y: number) =>
  many(
    4,
    (i) => rect(x - 130, y + i * 74, 260, 68, '#d9a860', 14) + rect(x - 130, y + i * 74 + 22, 260, 12, dark(0.14)),
  ) + many(3, (i) => oval(x - 76 + i * 76, y + 310, 44, 36, C.paper));
/** The frame of the open door, through which he looks in: phones show only its threshold. */
const doorway = (color: string) =>
  rect(-1000, -1450, 240, 2900, color) + rect(760, -1450, 240, 2900, color) + rect(-1000, -1450, 2000, 150, color);

/**
 * The dark veil lies over the walls alone, because furniture and lamplight are drawn after it. The
 * cord ends at y 560 just above the bulb clue, which prefab.ts centres at -130,450. The three
 * domes on the shelf match the three missing riders on the note at the door. The six hanging
 * pieces share a top at y 750, since the longer ones start 40 lower: 560 + 190 and 600 + 150.
 */
export const grannysFlat = scenery(
  walls(-350, {
    wall: '#8fa382',
    paper: 'shabby',
    ground: '#7a6a5c',
    floor: 'slabs',
    panels: '#5d7a62',
    ceiling: 'beams',
  }),
  rect(-1000, -1450, 2000, 2900, dark(0.2)),
  line('M-130 1450V560', C.ink, 10) + path('M-130 470L-720-1000H460z', 'rgba(255,230,130,0.13)'),
  on(door('#6b4a3a', { open: true, behind: '#120a1a' }), 250, -352, 400),
  oval(-630, 300, 10, 10, C.ink),
  rect(-690, 560, 440, 22, C.walnut, 8) +
    many(
      3,
      (i) =>
        path(`M${-670 + i * 140} 582q0 110 60 110t60-110z`, i === 1 ? C.blue : C.yellow) +
        rect(-660 + i * 140, 590, 100, 34, dark(0.55), 12),
    ),
  line('M60 780Q380 720 720 790', C.ink, 8) +
    many(6, (i) => rect(130 + i * 92, 560 + (i % 2) * 40, 44, 190 - (i % 2) * 40, '#8a3a34', 22)),
  shade(-360, -930, 800) + on(table('#8a5a44', 700, 300), -360, -920),
  shade(-520, -1250, 340) + steamers(-520, -1240),
  shade(330, -1040, 380),
  doorway('#4a2f28'),
);

// ---- The second
export const pills = mix(
  170,
  230,
  rect(30, 0, 110, 46, C.blue, 10),
  rect(6, 40, 158, 188, C.white, 24),
  rect(6, 84, 158, 112, C.navy),
  [print('安眠药', 48, C.white), 85, 118],
  [word('z z z', { font: 'digits', size: 40, color: C.sky }), 85, 166],
);
export const bill = mix(
  200,
  250,
  rect(0, 10, 200, 240, C.white, 6),
  oval(100, 14, 16, 16, C.red),
  [print('水费单', 54, C.blue), 100, 74],
  line('M26 126H174M26 152H140', C.silver, 9),
  [print('￥998', 56, C.red), 100, 202],
);
/**
 * Both bars must end at y 520, just above the base line: 500 + 20 and 310 + 210. They are not to
 * scale, for 200 tons against 3 would need a bar over 1300 high. The single resident printed above
 * is what makes the amount suspicious.
 */
export const billPage = mix(
  620,
  780,
  rect(0, 0, 620, 780, C.white, 14),
  [print('水费单', 92, C.blue), 310, 100],
  [print('502室　常住1人', 42), 310, 200],
  rect(130, 500, 130, 20, C.sky) + rect(360, 310, 130, 210, C.blue) + line('M70 522H550', C.ink, 5),
  [print('3吨', 44), 195, 466],
  [print('200吨', 44, C.red), 425, 276],
  [print('上月', 38), 195, 560],
  [print('本月', 38), 425, 560],
  [print('抄表员留言：\n您家水管漏了，快修！', 42, C.wine, { gap: 0.3 }), 310, 684],
);
/**
 * The outline comes back to its starting point 20,100 by itself, so it needs no closing `z`.
 */
export const smear = mix(
  440,
  200,
  path(
    'M20 100Q0 40 110 44Q160 0 240 36Q330 40 436 20Q400 60 330 76L430 96Q380 130 300 130Q220 200 130 160Q30 170 20 100',
    BLOOD,
  ),
  oval(130, 80, 44, 9, light(0.25)),
);
/**
 * The rust is a thinner stroke along the same shape: 24 wide on a jaw of 34 and a handle of 38,
 * which leaves 5 and 7 of steel showing on either side.
 */
export const wrench = art(
  220,
  220,
  line('M86 86L194 194', '#3d4658', 38) +
    line('M60 24A40 40 0 1 1 24 60', '#3d4658', 34) +
    line('M76 28A40 40 0 0 1 102 72M116 116l22 22', '#b8401c', 24) +
    line('M104 80v34', BLOOD, 9),
);
export const prints = mix(
  280,
  280,
  [handprint(BLOOD), 80, 100, 140, -14],
  [handprint(BLOOD), 196, 160, 140, 12],
  line('M70 180v70M186 240v36', BLOOD, 9),
);
/**
 * The four jets leave from 130,24 and land at x 170, 236, 302 and 368, inside a puddle that
 * reaches from 24 to 416. Set down at -100,-540 with a width of 420, they start at about
 * -180,-354, right by the open end of the pipe at -190,-360 in `kitchen`.
 */
export const leak = art(
  420,
  420,
  oval(220, 372, 196, 42, '#83cbff') +
    many(4, (i) =>
      line(`M130 24Q${200 + i * 50} ${-10 + i * 6} ${170 + i * 66} 360`, i % 2 ? '#c8ebff' : '#57bdf5', 13),
    ),
);
/**
 * The jets of water are missing here on purpose of order: they are a prop which the script
 * switches off once the pipe is mended, while the floor puddle, bucket and duck are scenery and
 * stay. The trophy and the framed title prepare the newspaper headline, which names the same
 * champion.
 */
export const kitchen = scenery(
  walls(-350, { wall: '#b5d6dc', paper: 'tiles', ground: '#9fb0bc', floor: 'tiles', ceiling: 'plaster' }),
  rect(-1000, -1450, 2000, 2900, 'rgba(30,50,90,0.14)'),
  at(pane({ sky: '#1d2452', cloth: C.jade, outside: emoji('crescent-moon') }), 200, 640, 560),
  on(fridge(), -540, -420, 370),
  on(sink(), -90, -160, 260) +
    on(counter('#e8a89a', 520), -80, -420) +
    line('M-90-230v-90q0-40-50-40h-50', '#76808f', 34),
  rect(30, -172, 160, 22, C.oak, 8) + at(emoji('fish'), 110, -110, 130),
  rect(-720, 500, 520, 22, C.oak, 8) + on(emoji('trophy'), -610, 520, 190),
  rect(-500, 522, 270, 120, C.amber, 8) +
    rect(-490, 532, 250, 100, C.paper, 4) +
    at(print('散打冠军', 54, C.wine), -365, 582),
  rect(420, 290, 290, 22, C.oak, 8),
  on(emoji('toolbox'), -560, -900, 250),
  at(emoji('boxing-glove'), 650, 40, 140, 170) + line('M650 100v80', C.ink, 6),
  oval(-400, -1200, 300, 60, 'rgba(131,203,255,0.6)') +
    on(emoji('bucket'), -520, -1230, 260) +
    on(emoji('duck'), -250, -1220, 110),
  shade(380, -1040, 380),
  doorway('#3d5a6c'),
);

// ---- The third
const gun = art(
  260,
  240,
  oval(34, 56, 34, 34, C.silver) +
    rect(50, 46, 50, 20, C.silver) +
    rect(90, 10, 166, 92, '#5f9fd8', 40) +
    path('M150 90h66l14 146h-66z', '#5f9fd8') +
    oval(200, 56, 26, 26, C.red) +
    line('M14 6l-8-4M4 104l10-8', C.white, 6) +
    put(print('筋膜枪', 40, C.white), 190, 168, 110, 84),
);
/**
 * Leaves 30 free on each side of the 260 by 240 picture.
 */
export const massager = roomy(gun, 320, 300);
export const candles = art(
  220,
  260,
  oval(110, 96, 110, 96, 'rgba(255,214,120,0.28)') +
    many(3, (i) => {
      // The middle candle is taller: it starts at y 80 rather than 120, so it measures 170 against
      // 130. Since the height is 250 - y, all three end at 250, inside the tray that begins at
      // 244.
      const [x, y] = [50 + i * 60, i === 1 ? 80 : 120];
      return (
        rect(x - 19, y, 38, 250 - y, C.paper, 8) +
        oval(x, y - 30, 14, 26, '#ffb02e') +
        oval(x, y - 22, 7, 13, '#fff478')
      );
    }) +
    rect(14, 244, 192, 16, C.amber, 8),
);
export const urn = mix(
  260,
  220,
  rect(18, 50, 224, 150, '#3a1f22', 8),
  path('M40 6H220L258 56H2z', '#5c2f2c'),
  rect(4, 194, 252, 24, '#5c2f2c', 6),
  oval(130, 124, 52, 60, '#d9d6dc'),
  [emoji('man-light'), 130, 126, 84],
  [print('奠', 46, C.amber), 50, 124],
  [print('七', 46, C.amber), 210, 124],
);
/**
 * Three pairs, drawn at scales 0.86, 0.93 and 1, so they cannot belong to one man as the tenant
 * claims. `i` picks the pair and its column, `k` the shoe within the pair, the second set 14 to
 * the right and 76 lower.
 */
export const shoes = mix(
  520,
  220,
  ...['#5c3a2a', '#2b2030', '#b9794e'].flatMap((color, i) =>
    [0, 1].map((k) =>
      move(
        path('M0 0h56q10 34 70 44q26 8 22 36H0z', color) +
          rect(0, 74, 150, 12, '#150b1c', 5) +
          oval(106, 56, 20, 5, light(0.4)),
        6 + i * 170 + k * 14,
        30 + k * 76,
        0.86 + i * 0.07,
      ),
    ),
  ),
);
/**
 * One place setting, which prefab.ts lays twice, although the tenant says she lives alone.
 */
export const place = mix(190, 170, [bowl(), 86, 106, 160], line('M150 160L170 20M168 162L186 24', C.amber, 10));
/**
 * The frames fill three columns 150 apart and two rows 190 apart: number 4 has column 1 and row 1,
 * so it hangs at -510,650. The chairs stand at x -520 and -160, where prefab.ts lays the two
 * bowls. They are drawn before the table so that its cloth covers them.
 */
export const parlour = scenery(
  walls(-350, {
    wall: '#6b4a78',
    paper: 'flowers',
    ground: '#6a4448',
    floor: 'planks',
    skirt: '#3a1f3c',
    ceiling: 'plaster',
  }),
  rect(-1000, -1450, 2000, 2900, dark(0.28)),
  at(pane({ sky: '#171233', cloth: C.wine }), 330, 620, 560),
  rect(-700, 150, 500, 26, C.oak, 8),
  many(
    6,
    (i) =>
      rect(-660 + (i % 3) * 150, 460 + Math.floor(i / 3) * 190, 120, 160, '#241a2a', 6) +
      rect(-648 + (i % 3) * 150, 472 + Math.floor(i / 3) * 190, 96, 136, '#a9a2b0') +
      on(emoji('bust-in-silhouette'), -600 + (i % 3) * 150, 468 + Math.floor(i / 3) * 190, 96),
  ),
  on(cabinet('#8a5a44', 460, 220), -450, -380),
  on(chair('#8a5a44'), -520, -700, 220) +
    on(chair('#8a5a44'), -160, -700, 220) +
    shade(-340, -860, 760) +
    on(clothTable('#d9c8dc', 680, 280), -340, -850),
  rect(-640, -1110, 620, 230, '#c9a98a', 24),
  on(plant(undefined, C.wine), 640, -400, 200),
  shade(380, -1040, 380),
  doorway('#2c1830'),
);

// ---- Before the doors
/** The landing with a shut door; `hung` is what its tenant has put on it. */
const landing = (number: string, color: string, ...hung: string[]) =>
  scenery(
    walls(-950, { wall: '#7f8796', paper: 'plain', ground: '#565468', floor: 'slabs', panels: '#46685f' }),
    path('M-120 1300H120L760-950H-760z', 'rgba(255,236,170,0.16)'),
    rect(-450, -950, 900, 1540, '#2f2633', 14) +
      rect(-410, -950, 820, 1500, color) +
      rect(-330, -860, 660, 520, dark(0.12), 16) +
      rect(-330, -260, 660, 560, dark(0.12), 16),
    rect(-130, 360, 260, 130, C.amber, 20) +
      at(print(number, 100, C.ink, { gap: 0.3 }), 0, 428) +
      rect(336, -400, 50, 190, C.silver, 14) +
      line('M360-270h-90', C.silver, 28),
    rect(-360, -1130, 720, 140, '#a8343c', 20) + line('M-330-1106H330V-1014H-330z', C.amber, 8),
    ...hung,
  );
const note = (text: string, x: number, y: number, turn: number) => {
  // The text is set first, because the paper takes its size from it.
  const words = print(text, 54, C.ink, { gap: 0.3 });
  // A margin of 25 all round: words 300 wide get paper 350 wide and are centred at 175. The
  // `undefined` leaves the size as drawn, so only the turn is applied.
  return at(
    mix(words.w + 50, words.h + 50, rect(0, 0, words.w + 50, words.h + 50, C.paper, 6), [
      words,
      words.w / 2 + 25,
      words.h / 2 + 25,
    ]),
    x,
    y,
    undefined,
    turn,
  );
};
/**
 * In the order of the chapters, since prefab.ts picks them by index. The room numbers are repeated
 * by hand on the phone in `orders`. Each note hints at what waits inside.
 */
export const doors = [
  landing(
    '404',
    '#8a4a3a',
    at(couplet('鲜肉包子'), -560, 60, 150),
    at(couplet('每日现做'), 560, 60, 150),
    note('本楼已有三名\n外卖员失联', -20, -600, -4),
  ),
  landing('502', '#3f7f8c', note('楼上的！\n你家又漏水了！', 0, -600, 5), oval(420, -980, 260, 44, '#83cbff')),
  landing('603', '#6b3a6c', note('征婚\n要求：身体好', 0, -600, -3), on(emoji('wilted-flower'), -580, -960, 240)),
] as const;
export const knocker = mix(
  320,
  340,
  oval(160, 130, 126, 126, light(0.28)),
  [emoji('raised-fist-light'), 160, 130, 170, -20],
  [word('敲门', { size: 84, color: C.white }), 160, 296],
);

/** Much too near. */
const looming = (who: Art, says: string, ...more: string[]) =>
  cropped(
    mix(
      750,
      1400,
      rect(0, 0, 750, 1400, '#3c0716'),
      focus('#12060f', 750, 1400).svg,
      [who, 375, 860, 1000],
      ...more,
      put(word(says, { font: 'brush', size: 96, color: C.white, edge: [BLOOD, 12] }), 375, 1050, 480),
    ),
  );
/**
 * The saw is passed as an extra, which `looming` draws after the figure and before the words, so
 * it covers her and leaves the text readable.
 */
export const grannyNear = looming(
  granny.as({ mood: 'evil', arms: ['down', 'down'] }),
  '馅儿送到了',
  put(saw, 400, 1010, 640, -24),
);
export const ladyNear = looming(lady.as({ mood: 'haunting', arms: ['grab', 'grab'] }), '没人会来救你');

/**
 * The cards are 176 high and 196 apart, starting at y 224, so the third ends at 792, above the
 * screen's lower edge at 842. A fourth would not fit. Rooms and dishes must agree with the doors
 * and with the openings in data.ts.
 */
export const orders = mix(
  520,
  860,
  rect(0, 0, 520, 860, C.ink, 60) + rect(18, 18, 484, 824, C.mist, 46) + rect(18, 70, 484, 130, C.yellow),
  [print('23:44', 30), 260, 46],
  [print('还剩 3 单', 64), 260, 134],
  ...[
    ['404室　大肠刺身', '备注：要胖一点的骑手'],
    ['502室　炭烤生蚝', '备注：进门请穿雨靴'],
    ['603室　韭菜炒蛋', '备注：骑手最好单身'],
  ].map(([order = '', remark = ''], i) =>
    move(
      rect(0, 0, 444, 176, C.white, 20) +
        put(print(order, 44, C.ink, { gap: 0.3 }), 222, 56) +
        put(print(remark, 36, C.wine, { gap: 0.3 }), 222, 124),
      38,
      224 + i * 196,
    ),
  ),
);
/**
 * The photo is cropped to 540 by 440 so that the figures cannot spill over the page. Placed at
 * 40,224 it leaves 40 on either side and ends at 664, above the caption.
 */
export const news = mix(
  620,
  820,
  rect(0, 0, 620, 820, '#f1ead8', 10),
  [word('都市早报', { size: 84 }), 310, 76],
  [print('散打冠军一扳手救下外卖员', 45, C.red), 310, 176],
  move(
    cropped(
      mix(
        540,
        440,
        rect(0, 0, 540, 440, C.blush),
        [
          beauty.as({ wear: 'wedding', mood: 'proud', arms: ['raise', 'give'], holds: { left: 'wrench' } }),
          180,
          250,
          310,
        ],
        [rider.as({ mood: 'love', arms: ['give', 'thumb'] }), 390, 250, 310],
      ),
    ).svg,
    40,
    224,
  ),
  [print('两人昨日完婚，两名凶犯落网\n新娘：他修水管的样子真帅', 38, C.ink, { gap: 0.3 }), 310, 738],
);

/** The door is ajar, and a hand asks him in. */
export const cover = photo(
  C.navy,
  rect(18, 18, 264, 226, '#565d74'), rect(18, 170, 264, 74, '#3a5650'), path('M130 18h30l90 226H20z', 'rgba(255,236,170,0.2)'),
  rect(150, 40, 132, 204, '#2f2633', 4), rect(158, 48, 124, 196, '#12060f'), rect(208, 48, 74, 196, '#8a4a3a'), rect(222, 64, 52, 26, C.amber, 5), put(print('404', 22), 248, 77),
  oval(173, 104, 8, 5, '#ffe14d'), oval(196, 104, 8, 5, '#ffe14d'), put(emoji('palm-up-hand-light'), 178, 166, 62, 0, true),
  put(rider.as({ mood: 'nervous', arms: ['down', 'show'], holds: { right: 'bag' }, facing: 'right' }), 82, 170, 180),
); // biome-ignore format: a drawing

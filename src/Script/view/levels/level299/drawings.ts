/*
 * Draws the people, places, tokens and readable pages of a wedding story that later moves to a
 * hospital corridor. A few base dolls are varied with as, so a person stays recognisable from
 * scene to scene, and a change to a base reaches its variations. Smaller drawings are built into
 * larger ones, such as the family picture in a frame, on the supper table and on a page. These
 * constants are worked out from top to bottom as the module loads, so a drawing must stand above
 * those that use it.
 */
import {
  type Art, art, bench, blossomTree, bush, C, clock, clothTable, cropped, type Doll, dark, doll, emoji, flower, glow, land, light, line,
  lit, lying, many, mix, oval, paper, path, picture, print, put, rect, room, stand, steam, tag, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list

const him = doll('man', { hair: 'crew', wear: 'suit', mood: 'happy' });
const her = doll('woman', { hair: 'bun', wear: 'wedding', hat: 'flower', mood: 'moved' });
export const ring = emoji('ring');
/**
 * Faces right with a hand held out, while the bride faces left with hers; they are drawn to stand
 * on either side of the ring.
 */
export const groom = him.as({ arms: ['down', 'give'], facing: 'right' });
export const bride = her.as({ arms: ['give', 'hold'], holds: { right: 'flowers' }, facing: 'left' });
/**
 * Has to undo what the base wears for the wedding: a sweater replaces the gown, and the null hat
 * takes off the flower that would otherwise carry over.
 */
export const wife = her.as({ wear: 'sweater', colors: [C.lilac], hat: null, mood: 'cry', arms: ['pray', 'pray'] });
export const child = doll('girl', {
  mood: 'wronged',
  arms: ['hold', 'hold'],
  holds: { right: [emoji('teddy-bear'), 110] },
});
/**
 * An entry places a drawing by its middle, with the width as the last number. In this frame, 480
 * wide, the two stand at 150 and 330, each 150 from the nearer side.
 */
export const parents = mix(480, 440, [doll('grandpa', { mood: 'happy' }), 150, 220], [doll('granny', { mood: 'moved', arms: ['pray', 'pray'] }), 330, 224]); // biome-ignore format: a drawing
const [tall, broad] = [doll('man', { hair: 'spiky' }), doll('man', { hair: 'curly', build: 'stout' })];
/**
 * The tall friend comes first here and in comrades, so the same index means the same man in both
 * scenes. The const assertion keeps the length known, so indexing gives a drawing and not a
 * possible undefined.
 */
export const bestMen = [
  tall.as({ wear: 'waiter', mood: 'laughing', arms: ['cheer', 'cheer'] }),
  broad.as({ wear: 'waiter', mood: 'happy', arms: ['thumb', 'thumb'] }),
] as const;
/**
 * Dresses a doll for work and adds a plaster; whoever wants the uniform without the plaster must
 * empty the on list afterwards, as proposal does.
 */
const onDuty = (who: Doll): Doll => who.as({ wear: 'worker', colors: [C.navy, C.yellow], on: ['plaster'] });
export const comrades = [
  onDuty(tall).as({ mood: 'sad', arms: ['carry', 'carry'] }),
  onDuty(broad).as({ mood: 'cry', arms: ['carry', 'carry'] }),
] as const;
export const doctor = doll('man', { wear: 'doctor', on: ['mask'], mood: 'sad', arms: ['carry', 'carry'] });

/** Every place is 1700 x 3300, its middle at (850, 1650). */
const SIZE = { w: 1700, h: 3300 };

/**
 * An odd number, so one flower sits exactly at the top of the arch.
 */
const ARCH = 17;
/**
 * Shapes are painted in list order, later ones on top. The petals look scattered but come from
 * remainders, so the picture is the same each time: petal 3 lands at 560 + 99 = 659 across and
 * 1950 + 1137 = 3087 down.
 */
const party = mix(
  SIZE.w,
  SIZE.h,
  stand(blossomTree(), 130, 1480, 560),
  stand(blossomTree(), 1580, 1480, 560),
  path('M640 1700H1060L1260 3300H440z', C.pink) + oval(850, 1740, 520, 130, C.paper),
  line('M430 1720V1130a420 420 0 0 1 840 0V1720', C.white, 44),
  many(ARCH, (i) => {
    // Runs over the upper half circle from the left foot to the right. Flower 0 sits at (430,
    // 1130), flower 8 at (850, 710) and flower 16 at (1270, 1130); dividing by ARCH - 1 is what
    // puts the last one on the far end. Middle and radius repeat those of the white arch line, so
    // change them together.
    const turn = Math.PI * (1 + i / (ARCH - 1));
    return put(
      flower(C.yellow, [C.pink, C.white, C.rose][i % 3]),
      850 + Math.cos(turn) * 420,
      1130 + Math.sin(turn) * 420,
      120,
    );
  }),
  line('M850 720V860', C.red, 10),
  stand(bush(), 400, 1780, 300),
  stand(bush(), 1300, 1780, 300),
  many(26, (i) => oval(560 + ((i * 233) % 600), 1950 + ((i * 379) % 1200), 16, 9, i % 2 ? C.white : C.rose)),
  stand(clothTable(C.white, 360, 200), 850, 2690, 400),
  [emoji('birthday-cake'), 850, 2370, 240],
);
/** Wide enough for whole trees on a tablet. */
export const garden = mix(2100, SIZE.h, land({ w: 2100, h: SIZE.h, edge: 1400, far: 'hills', floor: 'grass' }).svg, [
  party,
  1050,
  SIZE.h / 2,
]);
/**
 * The silver shackle is painted first, so the yellow body covers its lower ends.
 */
export const lock = mix(200, 230, line('M62 100V60a38 38 0 0 1 76 0v40', C.silver, 18), path('M100 100Q70 62 34 84-14 130 100 224 214 130 166 84q-36-22-66 16', C.yellow), [word('同心', { font: 'brush', color: C.wine, size: 50 }), 100, 140]); // biome-ignore format: a drawing
export const vows = mix(260, 440, line('M130 20 40 436M130 20l90 416', C.oak, 16), [paper('誓词', 230, 270, { font: 'brush', color: C.wine, size: 90 }), 130, 170], [emoji('two-hearts'), 200, 60, 80]); // biome-ignore format: a drawing
export const movieCamera = mix(260, 460, line('M130 190 40 456M130 190V456M130 190l90 266', C.ink, 12), [emoji('movie-camera'), 130, 116, 240]); // biome-ignore format: a drawing

export const doors = mix(
  640,
  800,
  rect(0, 0, 640, 800, C.steel, 10) + rect(20, 20, 600, 780, '#fff6c9'),
  many(2, (i) => rect(20 + i * 322, 20, 278, 780, '#8fb8c4') + oval(160 + i * 320, 220, 74, 74, '#dff3ff') + rect(262 + i * 96, 400, 20, 130, C.mist, 10) + rect(20 + i * 322, 620, 278, 60, dark(0.12))), // biome-ignore format: a row
  glow(320, 400, 150, '#fff6c9', 0.6),
);
/** The light that falls through between them. */
export const seam = art(200, 780, `<g transform="scale(1 3.9)">${glow(100, 100, 100, '#fff6c9', 0.9)}</g>`);
/**
 * The storm light is laid over the room, clock and benches alone. The beam, the doors and the red
 * sign are painted afterwards and so stay bright. The doors are 800 high around 1250, which puts
 * their foot at 1650, where the beam starts and the floor begins.
 */
export const ward = mix(
  SIZE.w,
  SIZE.h,
  lit(
    mix(
      SIZE.w,
      SIZE.h,
      room({
        ...SIZE,
        edge: 1650,
        wall: C.white,
        paper: 'plain',
        panels: C.mint,
        floor: 'tiles',
        ground: C.mist,
        ceiling: 'lights',
      }).svg,
      [clock(3, 10, C.steel), 330, 850, 220],
      [word('静', { font: 'text', color: C.blue }), 1400, 1080, 170],
      stand(bench(C.sky), 400, 2640, 620),
      stand(bench(C.sky), 1320, 2720, 560),
    ),
    'storm',
  ).svg,
  path('M828 1650h44l150 1000H680z', 'rgba(255,246,201,0.3)'),
  [doors, 850, 1250],
  [tag('急救室', C.red, { font: 'text' }), 850, 770, 340],
);
export const helmet = art(260, 190, path('M36 140a94 110 0 0 1 188 0z', C.red) + rect(4, 130, 252, 36, C.wine, 18) + rect(114, 24, 32, 110, light(0.3), 12) + oval(130, 96, 26, 26, C.yellow) + oval(76, 110, 26, 16, dark(0.4))); // biome-ignore format: a drawing
const three = mix(400, 340, rect(0, 0, 400, 340, C.sky), [him.as({ wear: 'tee' }), 100, 190, 220], [wife.as({ mood: 'happy', arms: ['down', 'down'] }), 300, 194, 220], [child.as({ mood: 'laughing' }), 200, 270, 180]); // biome-ignore format: a drawing
export const familyPhoto = mix(440, 380, rect(0, 0, 440, 380, C.white, 8), [cropped(three), 220, 190]);
export const lunch = emoji('bento-box');
/**
 * Also used inside jacket, where it is painted before the cloth and so peeps out from behind it.
 */
export const gift = emoji('wrapped-gift');
/** Folded over his hands. */
export const jacket = mix(340, 236, [gift, 226, 66, 124, 10], path('M34 96Q170 62 306 96L334 206Q170 244 6 206z', C.navy), path('M104 86q66 34 132 0l-16 34q-50 22-100 0z', '#332c57'), line('M22 154Q170 186 318 154M14 186Q170 220 326 186', C.yellow, 12)); // biome-ignore format: a drawing
export const mobile = mix(130, 220, rect(0, 0, 130, 220, C.ink, 18), rect(8, 14, 114, 190, C.mist, 10), rect(40, 34, 74, 34, C.pink, 10) + rect(16, 82, 74, 34, C.white, 10) + rect(40, 130, 74, 34, C.pink, 10), oval(118, 12, 14, 14, C.red)); // biome-ignore format: a drawing

export const gurney = art(1000, 300, line('M180 0 780 230M820 0 220 230M160 230H840', C.silver, 22) + many(2, (i) => oval(190 + i * 620, 254, 44, 44, C.ink) + oval(190 + i * 620, 254, 16, 16, C.silver))); // biome-ignore format: a drawing
export const atRest = mix(
  1000,
  460,
  rect(0, 300, 1000, 70, C.sky, 30) + rect(30, 260, 300, 60, C.white, 30),
  [lying(him.as({ wear: 'patient', mood: 'blink', hat: 'bandage' })), 440, 190, 860],
  path('M510 110q140-40 300 20 160 20 170 200v60H490z', C.white) + line('M540 130q-20 120-10 250', dark(0.08), 14),
  line('M620 230q30 50 40 110', C.skin, 44),
);
/**
 * The empty lists clear what the variations would pass on: the plaster from onDuty and the lilac
 * from wife.
 */
export const proposal = mix(
  700,
  700,
  oval(350, 350, 350, 350, '#ffe2c2') + oval(350, 350, 300, 300, light(0.35)),
  [
    onDuty(him).as({ on: [], posture: 'kneel', arms: ['down', 'give'], holds: { right: [ring, 70] }, facing: 'right' }),
    230,
    400,
    300,
  ],
  [wife.as({ wear: 'dress', colors: [], mood: 'moved', arms: ['cheeks', 'cheeks'] }), 480, 376, 300],
  [word('嫁给我吧', { font: 'brush', color: C.wine, size: 76 }), 350, 110],
);

/** His place is still laid. */
export const supper = mix(
  600,
  400,
  glow(300, 200, 200, C.amber, 0.55) + line('M300 0V50', C.walnut, 6) + path('M250 96l24-48h52l24 48z', C.butter),
  rect(40, 320, 520, 26, C.oak, 10) + line('M90 346V396M510 346V396', C.walnut, 22),
  stand(helmet, 150, 334, 170),
  stand(emoji('cooked-rice'), 310, 326, 120),
  [steam(), 310, 180, 70],
  stand(picture(three, 220, 190, C.white), 464, 322, 150),
);

/**
 * A sheet of 560 by 720 with rounded corners, so its middle is at x 280. The rest type is borrowed
 * from mix, which lets a page take the same strings and placed drawings.
 */
const leaf = (color: string, ...parts: Parameters<typeof mix>[2][]): Art =>
  mix(560, 720, rect(0, 0, 560, 720, color, 20), ...parts);
const handwritten = (words: string): Art => word(words, { font: 'brush', size: 56, gap: 0.5, color: C.walnut });
/**
 * Returns raw shapes and not a finished drawing, so several bubbles can be joined with + into one
 * part of a page; y is the top of the bubble.
 */
function message(words: string, y: number, hers: boolean): string {
  const said = print(words, 34);
  // Both sides keep a margin of 24. For words 100 wide, hers starts at 400 and is 136 wide, ending
  // at 536 on a sheet of 560; his starts at 24 whatever the length.
  const x = hers ? 500 - said.w : 24;
  // The 36 added to the width is a padding of 18 on each side, and y + 38 is the middle of the
  // bubble's 76.
  return rect(x, y, said.w + 36, 76, hers ? C.blush : C.white, 18) + put(said, x + 18 + said.w / 2, y + 38);
}
/**
 * The keys become the names of the page nodes in the prefab, so they have to match the tokens they
 * belong to. Messages stand 100 apart, which leaves a gap of 24 between bubbles.
 */
export const pages = {
  誓词: leaf(C.paper, [emoji('two-hearts'), 280, 110, 130], [handwritten('我守护万家灯火\n也守护你这一盏\n不管多晚\n我一定回家吃饭'), 280, 420]),
  爱的牵挂: leaf(C.paper, [picture(three, 440, 380, C.white), 280, 240, 460, -3], [handwritten('放在头盔里\n就像你们在身边'), 280, 570]),
  爱的记录: leaf(C.lilac, [print('老公', 44), 280, 56], message('七周年，做了你爱吃的', 120, true) + message('马上到家！', 220, false) + message('有警情，你们先吃', 320, false) + message('等你，菜给你热着', 420, true) + message('又热了一遍', 520, true), [print('未读', 30, C.wine), 490, 630]),
  同心锁2: leaf(C.paper, [lock, 280, 190, 260], [handwritten('要是我回来晚了\n别等我，好好吃饭\n下辈子还娶你'), 280, 520]),
}; // biome-ignore format: a table

/*
 * Draws a siege under a red sky, with defenders on the wall, attackers in the field and toys mixed
 * in among the weapons. Soldiers go through one helper that dresses a doll in armour on a frame
 * 300 wide and 450 high; their weapons are given as strokes in that same frame, so the coordinates
 * must meet the hands. Parts are laid down in order and later ones cover earlier ones. Shared
 * heights for the wall and the field keep the prefab's placing in step with the painted
 * background.
 */
import {
  type Art,
  art,
  C,
  cropped,
  dark,
  doll,
  emoji as e,
  faded,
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
  stand,
  word,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

/** The wall's top, and the field before it from far to near. */
export const [WALL, FAR, NEAR] = [20, -490, -865];

const [STONE, ROOF, WOOD] = ['#a9757a', '#4a2a4d', '#8a5236'];
/**
 * Six bands from the top down, each 400 high but starting 170 below the one before. The last runs
 * from 850 to 1250 and so passes behind the ground, which starts at 1080.
 */
const SKY = ['#5d1f4d', '#7e2450', '#a52c50', '#cc3f4f', '#ea6650', '#f8955c'];
/**
 * Lays stones of 88 by 42 row by row on a grid of 100 by 54, with odd rows shifted by 44 for the
 * bond. With nine columns, stone 10 is column 1 of row 1, so it sits at x + 144 and y + 54.
 */
const masonry = (x: number, y: number, columns: number, rows: number): string =>
  many(columns * rows, (i) => {
    const row = Math.floor(i / columns);
    // Every fifth stone comes out light, since i * 7 divides by 5 just when i does.
    return rect(
      x + (i % columns) * 100 + (row % 2) * 44,
      y + row * 54,
      88,
      42,
      (i * 7) % 5 ? dark(0.07) : light(0.1),
      6,
    );
  });
/**
 * The rails lean 130 to the left on their way down, and each rung moves 15.5 left, about 130 /
 * 8.4, to stay on them. For the ladder at x 640 from 890 to 1410, the first rung starts near 632,
 * 921 and the eighth near 524, 1354.
 */
const ladder = (x: number, top: number, foot: number): string =>
  line(
    `M${x} ${top}L${x - 130} ${foot}M${x + 80} ${top}L${x - 50} ${foot}${many(8, (i) => `M${x - 8 - i * 15.5} ${top + ((foot - top) * (i + 0.5)) / 8.4}h80`)}`,
    '#e0a765',
    13,
  );
const farSpearman = (x: number, y: number): string =>
  line(`M${x + 17} ${y}v-84`, '#7d3a44', 4) +
  rect(x - 13, y - 36, 26, 40, '#9c3c44', 9) +
  oval(x, y - 46, 13, 13, '#e8b48c') +
  path(`M${x - 15} ${y - 48}q15-32 30 0Z`, '#7d6670');
/** The town's wall on the right, the field before it, and a high sky. */
export const field = mix(
  1500,
  1800,
  SKY.map((color, i) => rect(0, i * 170, 1500, 400, color)).join(''),
  many(14, (i) => oval(60 + ((i * 331) % 1400), 50 + ((i * 97) % 280), 4, 4, C.butter)),
  oval(230, 930, 150, 150, '#ffd27a'),
  many(4, (i) => rect(40 + ((i * 390) % 900), 320 + i * 150, 300, 34, light(0.13), 17)),
  path('M0 960L130 880L290 990L440 900L700 1020V1200H0Z', '#8f3a58'),
  rect(0, 1080, 1500, 720, '#cc8156') + path('M0 1440Q700 1380 1500 1450V1800H0Z', '#e3a970'),
  many(5, (i) => path(`M${20 + i * 110} 1090l46-64l46 64Z`, i % 2 ? '#f0c090' : '#dba178')),
  many(22, (i) => farSpearman(40 + (i % 11) * 46 + Math.floor(i / 11) * 20, 1130 + Math.floor(i / 11) * 44)),
  // The beacon, the gatehouse, the wall
  path('M660 620H820L840 900H640Z', '#96646f') + rect(676, 596, 168, 34, STONE, 6) + masonry(672, 660, 1, 4),
  rect(1010, 560, 440, 330, '#8c2f39') + many(3, (i) => rect(1044 + i * 136, 610, 100, 110, '#ffc56b', 8)),
  path('M920 520Q1010 540 1060 420H1400Q1450 540 1530 520Q1510 590 1440 590H1010Q940 590 920 520Z', ROOF),
  path('M560 880H1500V1400H500Z', STONE) + masonry(570, 910, 9, 9),
  path('M1110 1400V1190a130 130 0 0 1 260 0V1400Z', ROOF) +
    path('M1130 1400V1190a110 110 0 0 1 220 0V1400Z', '#a3262f'),
  line('M1240 1084V1398', ROOF, 6) +
    many(16, (i) => oval(1164 + (i % 4) * 51, 1190 + Math.floor(i / 4) * 54, 8, 8, C.amber)),
  rect(1150, 950, 180, 84, ROOF, 8),
  [word('年关', { font: 'brush', color: C.amber, size: 70 }), 1240, 992],
  ladder(640, 890, 1410) + ladder(900, 890, 1410),
);
export const battlements = art(
  940,
  50,
  many(10, (i) => rect(i * 96, 0, 66, 50, '#bd8a88', 5)) + rect(0, 30, 940, 20, '#bd8a88'),
);

/**
 * The look is spread after the defaults, so a caller can replace the hat or mood and keep the
 * rest. Extra parts land on top of the doll, in the order given.
 */
const soldier = (color: string, look: Partial<Look>, ...more: (Part | string)[]): Art =>
  mix(
    300,
    450,
    [doll('man', { wear: 'armour', hat: 'general', colors: [color], mood: 'shout', ...look }), 150, 225],
    ...more,
  );
/**
 * Bare strokes in the soldier's frame, with the shaft at x 250 for the raised hand. The rack
 * reuses them and shifts the shafts to 70, 150 and 230.
 */
const spear = line('M250 430V90', WOOD, 10) + path('M250 20L270 90H230Z', C.silver) + oval(250, 98, 17, 12, C.red);
const lifted = { arms: ['hip', 'raise'] } as const;

// On the wall: they face left, and the battlements hide their legs
const defender = (look: Partial<Look>, ...more: (Part | string)[]): Art => {
  const whole = soldier(C.jade, look, ...more);
  // The frame shrinks from 450 to 370, which cuts the lowest 80 off the finished figure, weapons
  // included.
  return cropped({ ...whole, h: 370 });
};
/**
 * The string is drawn back to 160, 280, so an arrow passed in has to lie at height 280 and point
 * to the left.
 */
const archer = (arrow: string): Art =>
  defender(
    { arms: ['reach', 'hold'], mood: 'suspicious' },
    line('M70 170Q-10 274 70 366', C.amber, 11) + line('M70 170L160 280L70 366', C.paper, 3),
    arrow,
  );
export const bowman = archer(line('M160 280H24', C.butter, 7) + path('M0 280l34-15v30Z', C.silver));
export const sweetBowman = archer(
  line('M170 280H4', C.butter, 6) +
    many(4, (i) => oval(26 + i * 35, 280, 20, 20, C.red) + oval(20 + i * 35, 273, 6, 5, light(0.8))),
);
export const sentry = defender({ ...lifted, mood: 'sleepy' }, spear);
const waterGun = art(
  300,
  150,
  rect(216, 80, 44, 70, C.rose, 12) +
    rect(110, 50, 176, 58, C.yellow, 26) +
    rect(76, 64, 48, 30, C.rose, 8) +
    rect(160, 0, 110, 56, C.blue, 28) +
    rect(176, 10, 50, 12, light(0.7), 6) +
    line('M72 78Q26 76 14 136', C.sky, 20) +
    oval(52, 122, 9, 14, C.sky),
);
/**
 * The frame is 100 wider than a defender's and he stands at the right of it, which leaves room on
 * the left for the gun and its jet.
 */
export const squirter = mix(
  400,
  370,
  [defender({ arms: ['give', 'hip'], mood: 'cheeky' }), 250, 185],
  [waterGun, 160, 294],
);
export const bottle = mix(
  200,
  260,
  path('M84 110h32v44q24 14 24 40v66H60V194q0-26 24-40Z', C.leaf) +
    rect(80, 104, 40, 12, C.green, 5) +
    rect(60, 200, 80, 36, C.paper),
  line('M100 20v56m-22-22l22 24l22-24', C.butter, 9),
);
export const launchSign = mix(180, 70, rect(0, 0, 180, 70, C.butter, 8), letters('发射点', 90, 35, 52, C.wine));
export const sniper = mix(
  340,
  230,
  [
    cropped({
      ...soldier(C.navy, { hat: ['bucket', C.oak], on: ['eyepatch'], arms: ['hold', 'hold'], mood: 'evil' }),
      h: 330,
    }),
    220,
    96,
    240,
  ],
  line('M20 186H220', C.silver, 14) +
    rect(150, 174, 130, 36, WOOD, 10) +
    rect(110, 148, 84, 22, C.silver, 8) +
    line('M70 190l-16 36M70 190l16 36', C.silver, 7) +
    rect(0, 174, 28, 24, C.oak, 5),
  [e('sparkles'), 104, 140, 50],
);
/**
 * Nine pores wind outwards from the centre: each turns by 2.4 radians and moves 7 further out, so
 * the last is 56 away, inside the inner disc of 76.
 */
export const cork = art(
  200,
  200,
  oval(100, 100, 96, 96, C.oak) +
    oval(100, 100, 76, 76, C.butter) +
    many(9, (i) => oval(100 + Math.cos(i * 2.4) * i * 7, 100 + Math.sin(i * 2.4) * i * 7, 8, 5, C.oak)),
);

// In the sky
export const rocket = mix(
  110,
  240,
  line('M55 130V238', C.butter, 7) + rect(23, 50, 64, 104, C.red, 8) + path('M55 0L98 56H12Z', C.yellow),
  [e('monkey-face'), 55, 100, 62],
);
/**
 * Twenty rays at 18 degrees close the circle. Odd ones start and end 30 further out; their dots
 * reach 178 from the centre, so they just fit the half width of 180.
 */
export const firework = art(
  360,
  360,
  many(20, (i) =>
    move(
      line(`M0 ${-40 - (i % 2) * 30}V${-120 - (i % 2) * 30}`, i % 2 ? C.yellow : C.pink, 9) +
        oval(0, -140 - (i % 2) * 30, 8, 8, C.white),
      180,
      180,
      1,
      i * 18,
    ),
  ),
);
/** The year's own beast looks down on it all, and laughs. */
export const apparition = faded(
  headed(
    doll('man', { wear: 'robe', colors: [C.white, C.butter], arms: ['hip', 'thumb'] }),
    mix(
      200,
      200,
      many(9, (i) => oval(100 + Math.cos(i * 0.7) * 66, 96 + Math.sin(i * 0.7) * 62, 32, 32, C.white)),
      oval(100, 112, 58, 60, C.skin),
      line('M60 50Q0 20 16 90M140 50Q200 20 184 90', C.oak, 18),
      line('M66 102q12-16 24 0M110 102q12-16 24 0', C.ink, 6),
      path('M72 126H128Q100 176 72 126Z', C.wine),
    ),
    200,
  ),
  0.75,
);
export const balloonist = mix(
  300,
  560,
  line('M236 320L110 130M236 320L180 110M236 320L250 140', C.paper, 3),
  oval(100, 90, 54, 64, C.blue) + oval(246, 96, 52, 62, C.leaf) + oval(176, 66, 56, 66, C.yellow),
  [soldier(C.red, { arms: ['flop', 'raise'], mood: 'scared' }), 138, 335],
);
export const banner = (text: string, color: string): Art =>
  mix(170, 400, line('M10 396V10', WOOD, 11) + path('M14 16H166L140 90L166 164H14Z', color), [
    word(text, { font: 'brush', color: C.white, size: 100 }),
    80,
    90,
  ]);

// The attack
export const spearman = soldier(C.red, lifted, spear);
export const climber = soldier(C.red, { arms: ['high', 'raise'], facing: 'right', mood: 'angry' });
export const courier = mix(
  300,
  450,
  [doll('man', { wear: 'courier', hat: 'rider', arms: ['high', 'reach'], mood: 'nervous' }), 150, 225],
  [e('takeout-box'), 252, 316, 96],
);
export const caller = soldier(
  C.red,
  { arms: ['point', 'hip'], mood: 'shy' },
  rect(0, 150, 74, 150, C.white, 16) + oval(37, 190, 23, 23, C.night) + oval(37, 190, 9, 9, C.blue),
  [e('bell'), 37, 256, 48],
  letters('叮\n咚', 37, 94, 48, C.butter, { gap: 0.1 }),
);
/**
 * Sixteen points at 22.5 degrees make a full star round the tip of the stick at 232, 72, long and
 * short in turn.
 */
export const sparkler = soldier(
  C.red,
  { ...lifted, mood: 'love' },
  line('M250 230L232 72', C.steel, 9),
  many(16, (i) => move(path(`M-7 0L0 ${i % 2 ? -44 : -70}L7 0Z`, i % 2 ? C.rose : C.white), 232, 72, 1, i * 22.5)),
  oval(232, 72, 17, 17, C.yellow),
);
const shield = (face: string): Art =>
  soldier(C.red, { arms: ['raise', 'hold'], holds: { left: 'sword' }, mood: 'angry' }, face);
export const shieldman = shield(
  oval(190, 330, 76, 76, WOOD) + oval(190, 330, 60, 60, C.oak) + oval(190, 330, 18, 18, C.silver),
);
/**
 * Pan and shield are both discs of 76 round 190, 330, so the pan passes for a shield at first
 * sight.
 */
export const panman = shield(
  line('M240 290L290 240', C.ink, 20) +
    oval(190, 330, 76, 76, C.ink) +
    oval(190, 330, 62, 62, '#5a4650') +
    oval(186, 332, 42, 36, C.white) +
    oval(190, 328, 17, 17, C.yellow),
);
/**
 * The barrel is drawn from the origin, tilted by 22 degrees and moved to 110, 340. Its far end
 * comes to about 286, 269, just short of the burst at 324, 240.
 */
export const gunner = mix(
  380,
  450,
  [
    doll('uncle', {
      wear: 'armour',
      hat: 'general',
      colors: [C.amber],
      on: ['beard'],
      arms: ['hold', 'give'],
      mood: 'laughing',
    }),
    120,
    225,
  ],
  move(
    many(4, (i) => rect(0, i * 20 - 40, 190, 19, i % 2 ? C.rose : C.blue, 8)) +
      rect(30, -46, 20, 92, C.yellow, 5) +
      rect(140, -46, 20, 92, C.yellow, 5),
    110,
    340,
    1,
    -22,
  ),
  [firework, 324, 240, 112],
);
export const rider = mix(
  340,
  400,
  line('M90 290L60 370M240 290L270 370', C.butter, 22) + line('M16 346Q166 430 324 346', C.blue, 18),
  [soldier(C.red, { posture: 'sit', arms: ['raise', 'give'], holds: { left: 'whip' } }), 140, 130, 240],
  rect(60, 256, 210, 62, C.butter, 30) +
    line('M244 280L270 200', C.butter, 44) +
    line('M62 272q-40 0-40 44', C.rose, 14),
  [e('horse-face'), 280, 190, 116, 0, true],
  many(3, (i) => oval(110 + i * 54, 288, 11, 11, C.rose)),
);
/**
 * The bowl follows the dumpling and hides its lower half.
 */
export const catapult = mix(
  380,
  340,
  line('M130 290L220 160L310 290', WOOD, 20) + line('M80 130L330 206', C.oak, 18) + rect(296, 200, 70, 62, C.steel, 8),
  [e('dumpling'), 74, 70, 140],
  path('M6 106H146Q76 186 6 106Z', WOOD) + rect(70, 276, 300, 26, WOOD, 8),
  many(2, (i) => oval(120 + i * 200, 302, 38, 38, ROOF) + oval(120 + i * 200, 302, 13, 13, C.oak)),
);
export const spearRack = art(
  300,
  450,
  many(3, (i) => move(spear, i * 80 - 180, 0)) + line('M24 440V250H276V440M24 380H276', C.oak, 18),
);
/**
 * The rockets fan out at -14, 0 and 14 degrees, with the middle one 14 higher; the basket comes
 * last and hides the ends of their sticks.
 */
export const rocketBasket = mix(
  200,
  270,
  many(3, (i) => put(rocket, 52 + i * 48, 116 + ((i + 1) % 2) * 14, 96, i * 14 - 14)),
  path('M24 180H176L160 270H40Z', C.oak) + line('M32 210H168M36 240H164', WOOD, 6),
);

export const cover = photo(
  '#cc3f4f',
  oval(70, 170, 50, 50, '#ffd27a'),
  [sentry, 220, 96, 110],
  rect(150, 140, 132, 104, STONE),
  many(4, (i) => rect(150 + i * 36, 126, 24, 16, STONE)),
  rect(18, 214, 264, 30, '#cc8156'),
  stand(banner('攻', C.wine), 52, 226, 64),
  stand(spearman, 108, 240, 104),
);

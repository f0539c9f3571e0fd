/*
 * Draws the trade fair of level 249, where exhibits sold as machines turn out to be people,
 * animals or puns. Layers are painted in argument order, and many drawings rely on it: a body
 * hides the tops of its legs, a hand closes over what it holds. Harmless twins such as the plain
 * cloud and the jade vending machine are drawn beside the finds for comparison. The two devices
 * and the big scanner screen are separate pieces, because the level shows and moves them on their
 * own.
 */
import {
  type Art,
  art,
  boss,
  C,
  car,
  clip,
  cloud,
  computer,
  dark,
  doll,
  emoji as e,
  faceOf,
  fit,
  girl,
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
  schoolDesk,
  stand,
  vendingMachine,
  word,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

/** The aisle of a trade fair, which runs to the door in its far wall. */
export const aisle = art(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#c9cff0') +
    path('M0 0H1500L1150 170H350z', '#4c4a8a') +
    path('M0 0L350 170V740L0 1030zM1500 0L1150 170V740L1500 1030z', '#7d86d0') +
    rect(350, 170, 800, 570, '#a3b1ea') +
    line('M0 110L350 230H1150L1500 110M0 1020L350 734H1150L1500 1020', '#8ff0ff', 10) +
    line(
      'M350 900L-600 1800M1150 900L2100 1800M510 740L-200 1800M990 740L1700 1800M220 850H1280M0 1040H1500M0 1290H1500M0 1620H1500',
      light(0.4),
      5,
    ) +
    path('M620 740H880L1130 1800H370z', '#6f7fd6') +
    line('M636 744L400 1800M864 744L1100 1800', '#8ff0ff', 7) +
    many(3, (i) => oval(430 + i * 320, 70, 70, 18, '#fffbe0')),
);
/** What an exhibit stands on, with its name. */
export const plinth = (text: string, w = 280, h = 110): Art =>
  mix(
    w,
    h,
    path(`M18 0H${w - 18}L${w} 24H0z`, C.white),
    rect(0, 24, w, h - 24, '#e9edfb'),
    rect(0, h - 12, w, 12, '#8ff0ff'),
    fit(word(text, { color: C.navy }), w / 2, 62, w - 30, 52),
  );

// Machines with people in them
export const doorway = art(
  330,
  460,
  rect(0, 0, 330, 460, '#55608a', 14) +
    rect(22, 64, 286, 396, C.night) +
    put(doll('uncle', { wear: 'vest', on: ['stubble'], arms: ['hip', 'reach'], mood: 'hot' }), 96, 300, 220) +
    fit(word('人工智能门', { color: '#8ff0ff' }), 165, 33, 280, 50),
);
/** Its middle is that of the doorway. */
export const panel = art(
  286,
  460,
  rect(0, 64, 286, 396, '#cdeafb') +
    path('M40 460L200 64h50L90 460z', light(0.5)) +
    rect(250, 240, 14, 80, C.steel, 7) +
    rect(24, 130, 214, 130, C.white, 12) +
    fit(word('请音箱\n喊口令', { color: C.navy, gap: 0.15 }), 131, 195, 190, 112),
);
/**
 * The dots form three rows of six, from x = 48 to 133 and from y = 156 to 186, which keeps them
 * below the face.
 */
export const speaker = mix(
  180,
  210,
  rect(26, 10, 128, 200, C.violet, 50),
  oval(90, 30, 50, 14, '#8ff0ff'),
  many(3, (r) => many(6, (i) => oval(48 + i * 17, 156 + r * 15, 4, 4, C.lilac))),
  oval(90, 96, 46, 42, C.skin),
  [faceOf('bored'), 90, 96, 88],
);
/**
 * The ordinary machine, built from the same kit piece as the manned one, so that only the eyes and
 * the arm tell them apart.
 */
export const drinks = vendingMachine(C.jade);
/**
 * The skin is painted inside the dark slot, 10 narrower on either side, so that someone seems to
 * look out. The hand comes after the drink and therefore closes over it.
 */
export const mannedDrinks = mix(
  270,
  500,
  [vendingMachine(C.rose), 135, 250],
  rect(36, 180, 150, 76, C.night, 8),
  rect(46, 186, 130, 70, C.skin, 22),
  oval(84, 220, 10, 13, C.ink) + oval(138, 220, 10, 13, C.ink) + line('M68 200h28M126 200h28', C.ink, 6),
  line('M100 430L150 446', C.skin, 26),
  [e('beverage-box'), 176, 426, 64],
  oval(156, 448, 17, 16, C.skin),
);
/**
 * The lean moves the foot, not the hip: `leg(126, -14)` runs from 126 down to 112, and its shoe
 * from 88 to 122. The shoe reaches 24 to the left of the ankle and 10 to the right, so all feet
 * point left.
 */
const leg = (x: number, lean: number): string =>
  line(`M${x} 230l${lean} 72`, C.skin, 24) + line(`M${x + lean - 24} 316h34`, C.blue, 16);
/**
 * The clip keeps only the upper 206 of the car. The amber band from 186 to 256 then covers both
 * that cut and the hips at 230, so it has to come after the legs and the car.
 */
export const walkingCar = art(
  620,
  330,
  leg(126, -14) +
    leg(170, 14) +
    leg(450, -14) +
    leg(494, 14) +
    clip(rect(0, 0, 620, 206, '#000'), car(C.amber).svg) +
    rect(20, 186, 580, 70, C.amber, 26) +
    fit(word('无人驾驶', { color: C.navy }), 310, 204, 260, 64),
);
/**
 * The legs begin at 290 and the body, painted later, ends at 306, which hides their upper ends.
 * Skin at the hands, the legs and the slit for the eyes gives the wearer away.
 */
export const showRobot = art(
  240,
  400,
  line('M92 290V372M148 290V372', C.skin, 26) +
    line('M66 388h40M134 388h40', C.rose, 16) +
    line('M60 190L20 250M180 190L222 130', C.silver, 26) +
    oval(18, 256, 15, 15, C.skin) +
    oval(224, 122, 15, 15, C.skin) +
    rect(52, 160, 136, 146, C.silver, 8) +
    rect(78, 190, 84, 44, C.navy, 6) +
    many(3, (i) => oval(90 + i * 30, 266, 9, 9, [C.red, C.yellow, C.jade][i] as string)) +
    line('M120 50V16', C.steel, 7) +
    oval(120, 14, 11, 11, C.red) +
    rect(60, 48, 120, 106, C.silver, 8) +
    rect(76, 74, 88, 36, C.skin, 8) +
    oval(102, 92, 7, 9, C.ink) +
    oval(138, 92, 7, 9, C.ink) +
    line('M94 132h52', C.steel, 8) +
    path('M192 56q20 30 0 36q-20-6 0-36', C.blue),
);

// People with machines in them
export const guard = doll('man', {
  wear: 'guard',
  hair: 'crew',
  hat: ['cap', C.navy],
  on: ['sunglasses'],
  mood: 'silent',
});
/**
 * The cable is painted before the woman, so it seems to come out from behind her. The port itself
 * is not drawn here, as it may show only under the scanner.
 */
export const hostess = mix(
  420,
  450,
  line('M160 330Q250 340 250 400T340 428Q400 424 396 400', C.ink, 7),
  rect(372, 372, 48, 40, C.white, 8) + put(e('high-voltage'), 396, 392, 32),
  [doll('woman', { hair: 'bun', wear: 'blazer', colors: [C.rose], arms: ['give', 'down'], mood: 'happy' }), 150, 225],
);
/**
 * Circles of 70, 54, 38 and 18 around one centre; each has to follow the larger one or it would
 * vanish beneath it.
 */
export const eye = mix(
  180,
  150,
  oval(90, 75, 70, 70, '#55608a'),
  oval(90, 75, 54, 54, C.silver),
  oval(90, 75, 38, 38, C.red),
  oval(90, 75, 18, 18, C.night),
  oval(102, 60, 9, 9, C.white),
);
/**
 * The red bar fills 16 of the battery's 84, so it reads as nearly empty.
 */
export const port = mix(
  180,
  150,
  rect(14, 14, 152, 122, '#55608a', 22),
  rect(44, 34, 92, 34, C.night, 17),
  rect(60, 46, 60, 10, C.amber, 4),
  rect(44, 86, 84, 34, C.white, 6) + rect(128, 96, 8, 14, C.white) + rect(49, 91, 16, 24, C.red, 3),
);

// Words taken at their word
export const student = mix(
  280,
  330,
  [e('robot'), 140, 84, 150],
  rect(92, 146, 96, 50, C.lilac, 10),
  [schoolDesk(), 140, 240, 210],
  [e('open-book'), 140, 140, 100],
  [e('pencil'), 222, 126, 56],
);
/**
 * The clip has the size of the tank and keeps the diver inside its glass; its black fill only
 * gives the shape. The thin blue layer comes after the diver, the book and the fish, so that all
 * three look submerged. The snorkel ends at y = 8, above the water that starts at 20.
 */
export const diver = mix(
  300,
  300,
  rect(6, 20, 288, 276, '#67c7f2', 12) +
    rect(6, 20, 288, 26, '#d9f3ff', 10) +
    many(4, (i) => oval(214 + (i % 2) * 22, 150 - i * 28, 8, 8, light(0.7))),
  clip(
    rect(6, 20, 288, 276, '#000'),
    put(doll('man', { wear: 'swimsuit', arms: ['hold', 'thumb'], mood: 'happy' }), 140, 186, 240),
  ),
  rect(92, 130, 96, 42, light(0.4), 18, { stroke: C.orange, 'stroke-width': 8 }) +
    line('M156 186Q200 196 200 150V8', C.yellow, 11),
  [e('open-book'), 124, 258, 90],
  [e('tropical-fish'), 46, 110, 56],
  rect(6, 46, 288, 250, 'rgba(103,199,242,0.15)') + line('M6 24V296H294V24', C.white, 9),
);
/**
 * The strings go in before the cloud, which covers their lower ends. Whatever is passed in lies on
 * top, and both clouds keep the same canvas and outline.
 */
const hung = (...more: (Part | string)[]): Art =>
  mix(260, 300, line('M80 0V130M180 0V130', light(0.6), 4), [cloud(), 130, 150], ...more);
export const plainCloud = hung();
/**
 * The arms mirror each other around x = 130 and come last, so that they reach over the abacus.
 */
export const reckoningCloud = hung(
  [faceOf('thinking'), 130, 150, 84],
  [e('abacus'), 130, 236, 104],
  line('M60 190L84 232M200 190L176 232', C.white, 14),
);
const ape = headed(doll('man', { wear: 'checked', arms: ['hold', 'hold'] }), e('monkey-face'), 170, [
  e('glasses'),
  150,
  186,
  110,
]);
/**
 * Back to front: the tail, the ape, the laptop and then the desk, whose top at 256 cuts off the
 * laptop and the legs.
 */
export const coder = mix(
  280,
  330,
  line('M210 250q70 0 56-70q-10-26-30-10', C.wood, 12),
  [ape, 140, 150, 250],
  rect(70, 176, 140, 84, C.silver, 8) + oval(140, 216, 12, 12, C.white),
  rect(10, 256, 260, 74, '#e9edfb', 6) + rect(10, 318, 260, 12, '#8ff0ff'),
);
export const terminal = computer();
/**
 * The tail is drawn as a thin cord and the animal sits on a blue mat, so next to the terminal it
 * can pass for the other kind of mouse.
 */
export const mouse = mix(180, 130, line('M120 96Q170 90 150 50T176 20', C.ink, 5), rect(6, 112, 160, 18, C.blue, 8), [
  e('mouse'),
  80,
  68,
  104,
]);

// The scanner
export const scanner = mix(
  160,
  220,
  rect(58, 120, 44, 96, C.navy, 16),
  rect(4, 6, 152, 130, C.navy, 20),
  rect(16, 18, 128, 106, C.jade, 10),
  fit(word('拖动\n扫描', { color: C.white, gap: 0.1 }), 80, 71, 112, 96),
);
/**
 * The glass is half transparent, so the picture behind it stays visible. With its stroke of 24 the
 * frame covers 340 by 280, and its opening is 316 - 24 = 292 wide and 256 - 24 = 232 high. The
 * scanner's touch nodes in the prefab repeat these sizes, so a change here has to be made there
 * too.
 */
export const screen = art(
  340,
  430,
  rect(130, 270, 80, 156, C.navy, 24) +
    rect(152, 300, 36, 14, C.leaf, 7) +
    rect(12, 12, 316, 256, 'rgba(10,60,80,0.55)', 18, { stroke: C.navy, 'stroke-width': 24 }) +
    line(
      many(5, (i) => `M${72 + i * 49} 26V254`) + many(4, (i) => `M26 ${70 + i * 46}H314`),
      'rgba(134,215,47,0.4)',
      3,
    ),
);

export const director = boss.as({ arms: ['show', 'hip'], holds: { left: 'microphone' }, mood: 'proud' });
export const visitor = girl.as({ arms: ['cheeks', 'cheeks'], mood: 'dazzled' });
export const grandpa = doll('grandpa', { facing: 'left', arms: ['behind', 'behind'], mood: 'suspicious' });
export const tourist = doll('aunt', {
  facing: 'right',
  hat: ['bucket', C.orange],
  arms: ['down', 'show'],
  holds: { right: 'camera' },
  mood: 'surprised',
});
/**
 * `stand` takes the foot of a thing. The plinth, 130 wide, is about 51 high and its top lies near
 * 185, so an arm with its foot at 190 rests on the upper face.
 */
export const cover = photo(
  '#7d86d0',
  rect(0, 200, 300, 60, dark(0.2)),
  stand(plinth('未来已来'), 206, 236, 130),
  stand(e('mechanical-arm'), 206, 190, 100),
  stand(visitor, 80, 246, 140),
);

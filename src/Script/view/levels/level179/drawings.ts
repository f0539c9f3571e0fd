/*
 * Draws a heavenly palace run like an office: the gate and its cloud terraces, the gods and their
 * gadgets, and a time clock seen from close by. The background is built from string helpers in the
 * coordinates of a 1500 by 1800 picture, and the figures are dolls with props layered around them.
 * Order in each list decides what covers what. The exported heights count up from the picture's
 * middle, so GATE, 40, and MIDDLE, -410, are the terraces drawn at 900 - 40 = 860 and 900 + 410 =
 * 1310.
 */
import {
  type Art,
  art,
  blossomTree,
  C,
  dark,
  doll,
  emoji as e,
  HAIR,
  letters,
  light,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  plaque,
  put,
  rays,
  rect,
  stand,
} from '#art/kit/index.ts';
import { payCode } from '#script/view/kinds/FindPicture/parts/drawings.ts';

/** The terraces of cloud, from the gate down, and the middle of the doorway. */
export const [GATE, MIDDLE, LOW, DOORWAY] = [40, -410, -850, 270];

const [GOLD, DEEP_GOLD, MARBLE] = ['#f6c453', '#d99a2b', '#fdf6e6'];
/**
 * A bank of cloud that fills everything from y + 150 down to 1800, as the two numbers in the rect
 * add up to that. It paints over whatever was there, so terraces have to be drawn from the far one
 * to the near one, each before the things that stand on it.
 */
const terrace = (y: number, shade: string): string =>
  many(9, (i) => oval(i * 190 - 10, y + 26 + (i % 2) * 14, 130, 62, C.white)) +
  many(8, (i) => oval(i * 200 + 50, y + 150, 150, 74, shade)) +
  rect(0, y + 150, 1500, 1650 - y, shade) +
  many(6, (i) => line(`M${70 + i * 260} ${y + 56}q30-34 58-6q10 26-20 22`, '#f3dfae', 7));
/**
 * Symmetrical about x = 750, with half as the reach to each side. For 380 the tiles make 13 lines
 * from 510 to 990, both 240 from the middle. That balance holds while half is a multiple of 20,
 * because the count is rounded down.
 */
const roof = (y: number, half: number): string =>
  path(
    `M${750 - half} ${y + 30}Q${830 - half} ${y + 70} ${900 - half} ${y}H${600 + half}Q${670 + half} ${y + 70} ${750 + half} ${y + 30}Q${730 + half} ${y + 116} ${650 + half} ${y + 116}H${850 - half}Q${770 - half} ${y + 116} ${750 - half} ${y + 30}Z`,
    GOLD,
  ) +
  line(
    many(Math.floor(half / 20) - 6, (i) => `M${890 - half + i * 40} ${y + 14}v92`),
    DEEP_GOLD,
    5,
  ) +
  rect(840 - half, y + 108, 2 * half - 180, 22, '#5fb7c9', 8);
/**
 * Each roof comes after the wall below it and covers the wall's upper edge. The opening is 400 by
 * 470, the same as the door, so at full size the door fills it exactly. It stays a plain string
 * because both the background and the cover use it.
 */
const gate =
  rect(500, 170, 500, 120, MARBLE) +
  roof(56, 380) +
  path('M190 380H1310L1340 880H160Z', MARBLE) +
  roof(250, 660) +
  rect(534, 384, 432, 490, GOLD, 10) +
  rect(550, 400, 400, 470, '#ffe9b8') +
  rect(550, 790, 400, 80, '#f3d08a') +
  line('M215 392L190 870M1285 392L1310 870', '#e8604c', 46) +
  put(plaque('南天门'), 750, 246, 330);
/** A marble rail that stands on a cloud, so many posts long. */
const balustrade = (x: number, y: number, posts: number): string =>
  line(`M${x} ${y - 96}h${posts * 110 - 110}M${x} ${y - 40}h${posts * 110 - 110}`, MARBLE, 16) +
  many(posts, (i) => rect(x + i * 110 - 13, y - 124, 26, 140, MARBLE, 6) + oval(x + i * 110, y - 132, 17, 17, GOLD));
/** A far pavilion, by the middle of its floor. */
const pavilion = (x: number, y: number): string =>
  line(`M${x - 44} ${y}v-80M${x} ${y}v-80M${x + 44} ${y}v-80`, '#ee9484', 11) +
  path(`M${x - 86} ${y - 92}q56 6 86-52q30 58 86 52q-14 26-44 26h-84q-30 0-44-26Z`, '#f8d88a') +
  oval(x, y + 6, 96, 24, C.white);
/** The Southern Gate, seen from the lowest cloud. */
export const heaven = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#a9d8f7'),
  [rays('#c9e8fb', 1500, 1000, 16), 750, 500],
  gate,
  terrace(860, '#cfe6f8'),
  pavilion(410, 1110) + pavilion(1240, 1100),
  many(12, (i) => rect(560 - i * 5, 868 + i * 38, 380 + i * 10, 38, i % 2 ? MARBLE : '#f0d9a0', 6)),
  balustrade(50, 1290, 5) + balustrade(1010, 1290, 5),
  terrace(1310, '#b9d9f4'),
  pavilion(350, 1550) + pavilion(1230, 1540) + balustrade(35, 1730, 14),
  many(9, (i) => oval(i * 190, 1780 + (i % 2) * 14, 130, 62, C.white)),
);

// The gate
export const door = mix(
  400,
  470,
  rect(0, 0, 400, 470, '#d9503f', 6) + line('M14 14H386V456H14Z', GOLD, 8),
  many(25, (i) => oval(64 + (i % 5) * 68, [56, 112, 168, 350, 410][Math.floor(i / 5)] ?? 0, 13, 13, GOLD)),
  rect(60, 214, 280, 90, C.butter, 8),
  letters('凭证入内', 200, 259, 58, '#a8322a'),
);
/**
 * Nine keys in a grid on the left, with the green finger pad beside them.
 */
export const reader = mix(
  180,
  220,
  rect(10, 0, 160, 220, '#59617a', 22) + rect(26, 18, 128, 70, '#bff0d0', 8),
  letters('9:01', 90, 52, 50),
  many(9, (i) => rect(28 + (i % 3) * 26, 108 + Math.floor(i / 3) * 32, 20, 24, C.silver, 4)),
  rect(112, 116, 44, 76, C.leaf, 18),
);
/**
 * The desk is drawn over the attendant, who therefore seems to stand behind it, and the bell over
 * the desk.
 */
export const counter = mix(
  360,
  270,
  [
    doll('woman', { hair: 'cloud', wear: 'hanfu', hat: 'headphones', arms: ['down', 'wave'], mood: 'happy' }),
    180,
    110,
    210,
  ],
  rect(16, 170, 328, 100, '#5fb7c9', 8) + rect(0, 160, 360, 22, C.white, 10),
  letters('服务台', 180, 226, 60, C.white),
  [e('bellhop-bell'), 56, 134, 60],
);
export const award = mix(
  340,
  160,
  rect(0, 0, 340, 160, DEEP_GOLD, 12) + rect(12, 12, 316, 136, '#ffe07a', 8),
  [e('rosette'), 170, 42, 52],
  letters('先进集体', 170, 106, 66, C.wine),
);
/**
 * A picture in its own right that erlang also wears, scaled to 116 wide.
 */
export const badge = mix(
  130,
  160,
  rect(0, 10, 130, 150, C.blue, 12) + rect(8, 24, 114, 128, C.white, 6) + rect(50, 0, 30, 22, C.steel, 5),
  [e('bust-in-silhouette'), 65, 66, 70],
  letters('工作证', 65, 126, 36, C.navy),
);
/**
 * Kept apart from its props so that erlang can put the weapon behind it and the badge in front.
 */
const general = doll('man', {
  wear: 'armour',
  hat: 'general',
  colors: [GOLD],
  build: 'stout',
  arms: ['hip', 'hip'],
  mood: 'sleepy',
});
/**
 * The figure's middle is at (150, 225), the centre of the canvas. The weapon comes first and stays
 * behind him; the third eye, the ribbon and the badge lie on top.
 */
export const erlang = mix(
  300,
  450,
  line('M40 436V70M14 60v50h52V60M40 70V34', C.steel, 10),
  [general, 150, 225],
  oval(150, 150, 7, 13, C.wine),
  line('M116 254L150 296L184 254', C.blue, 9),
  [badge, 150, 356, 116],
);
export const guardian = doll('uncle', {
  wear: 'armour',
  hat: 'general',
  colors: ['#5fb7c9'],
  on: ['beard'],
  arms: ['hip', 'raise'],
  holds: { right: 'sword' },
  mood: 'angry',
});

// In the air
const puff = oval(130, 110, 124, 44, C.white) + oval(90, 74, 58, 50, C.white) + oval(164, 64, 64, 58, C.white);
export const cloudlet = art(260, 160, puff);
/**
 * The plug is drawn before the cloud, which hides its inner end so that it seems to grow out of
 * it.
 */
export const cloudDrive = mix(
  330,
  160,
  rect(236, 82, 90, 58, '#8c93a3', 5) + rect(288, 94, 18, 12, C.ink) + rect(288, 116, 18, 12, C.ink),
  puff,
  letters('2TB', 128, 100, 54, '#5f9fd0'),
);
/**
 * Built from back to front: cloud, swan, parcel, and the red label over the parcel's lower part.
 */
export const courier = mix(
  240,
  250,
  [cloudlet, 120, 206, 150],
  [e('swan'), 112, 120, 210],
  [e('package'), 166, 96, 140, 6],
  rect(104, 150, 128, 58, C.red, 8),
  letters('加急', 168, 179, 50, C.white),
);

// The gods
const sage = doll('grandpa', { hair: 'topknot', hairColor: HAIR.white, on: ['long'], wear: 'robe' });
/**
 * One pose for all fairies; only the colour and the thing in the right hand vary, and the type
 * limits that thing to three props.
 */
export const fairy = (color: string, thing: 'flowers' | 'paperFan' | 'lantern'): Art =>
  doll('woman', {
    hair: 'cloud',
    wear: 'hanfu',
    colors: [color],
    arms: ['down', 'show'],
    holds: { right: thing },
    mood: 'happy',
  });
/**
 * The two screens are 66 apart with middles at 117 and 183, evenly to either side of the face at
 * 150. Changing the step means moving the first one too.
 */
export const lookout = mix(
  300,
  450,
  [doll('man', { hair: 'topknot', wear: 'armour', colors: [C.jade], arms: ['hip', 'salute'] }), 150, 225],
  many(
    2,
    (i) =>
      rect(86 + i * 66, 158, 62, 56, C.white, 12, { stroke: C.steel, 'stroke-width': 4 }) +
      oval(117 + i * 66, 187, 21, 21, C.night) +
      oval(117 + i * 66, 187, 9, 9, C.blue) +
      oval(139 + i * 66, 166, 5, 5, C.red),
  ),
  rect(70, 290, 160, 58, C.yellow, 8),
  letters('监控中', 150, 319, 48),
);
/**
 * Starts from the shared sage and overrides only what differs. A blue cable takes the place of a
 * thread: the plug covers its start at (50, 300) and the box with four lights covers its end at
 * (290, 400).
 */
export const matchmaker = mix(
  340,
  450,
  [sage.as({ colors: [C.rose], arms: ['give', 'give'], mood: 'thinking' }), 150, 225],
  line('M50 300Q20 420 130 400T250 300Q330 300 290 400', C.blue, 10),
  rect(34, 270, 32, 38, C.silver, 4),
  line('M222 400l-8-70M318 400l10-70', C.ink, 8) +
    rect(204, 390, 130, 46, C.ink, 12) +
    many(4, (i) => oval(230 + i * 26, 414, 6, 6, C.leaf)),
  [e('red-heart'), 60, 130, 60, -14],
);
/**
 * The stream ends at 326, just below the cup's rim at 322, and the cup is drawn over it to close
 * the gap.
 */
export const dispenser = mix(
  220,
  400,
  rect(30, 150, 160, 250, '#f4f8fc', 16, { stroke: '#9fb9d4', 'stroke-width': 5 }) +
    rect(44, 10, 132, 146, '#6fc3f5', 40) +
    line('M50 60h120M50 100h120', light(0.5), 7),
  [e('dragon-face'), 110, 212, 150],
  line('M110 276v50', C.blue, 10) + path('M82 322h56l-8 62H90Z', C.orange),
);
/**
 * The skin-coloured oval goes behind the bald head to make the forehead taller, so it must stay
 * before the sage. The laptop hides his hands' level and carries the peach as its mark.
 */
export const longLife = mix(
  300,
  450,
  oval(150, 116, 58, 76, C.skin),
  [sage.as({ hair: 'bald', colors: [C.orange], arms: ['hold', 'hold'], mood: 'cry' }), 150, 225],
  rect(70, 296, 160, 106, '#8c93a3', 10) + rect(56, 398, 188, 12, C.silver, 6),
  [e('peach'), 150, 348, 64],
);
/**
 * The code sits at (271, 291), the exact middle of the 130 wide board, and at 108 leaves a margin
 * of 11 all round.
 */
export const wealth = mix(
  340,
  450,
  [
    doll('uncle', {
      hat: 'official',
      wear: 'official',
      colors: [C.red],
      on: ['goatee'],
      arms: ['hip', 'give'],
      mood: 'greedy',
    }),
    140,
    225,
  ],
  rect(206, 226, 130, 130, C.jade, 12),
  [payCode, 271, 291, 108],
);
/**
 * Shared by the robe and both loose sleeves, which have to match it to pass for part of the same
 * garment.
 */
const ROBE = '#8d65c5';
/** An earphone's cord runs into his sleeve. */
export const minister = mix(
  300,
  450,
  [
    doll('man', {
      hat: 'scholar',
      wear: 'robe',
      colors: [ROBE],
      on: ['wisps'],
      arms: ['down', 'reach'],
      mood: 'moved',
    }),
    150,
    225,
  ],
  oval(218, 196, 10, 12, C.white) + line('M220 200q34 30 20 70', C.white, 6),
);
/**
 * Has the same 190 by 190 canvas as the drama, so at one place and size the cloth lies over the
 * phone.
 */
export const sleeve = art(
  190,
  190,
  path('M0 8Q90-6 172 12Q200 110 168 186Q30 200 0 70Z', ROBE) +
    line('M170 18Q194 110 166 180', C.butter, 14) +
    line('M50 50q20 70 70 100', dark(0.14), 7),
);
export const rolledSleeve = art(60, 110, rect(0, 0, 60, 110, ROBE, 26) + line('M24 10v90M42 12v86', dark(0.16), 6));
/**
 * The skin-coloured oval at the left edge is the thumb that holds the phone, which is why it is
 * drawn last.
 */
export const drama = mix(
  190,
  190,
  rect(34, 30, 156, 112, C.ink, 14) + rect(44, 40, 136, 92, C.blush, 6),
  [e('princess'), 84, 90, 70],
  [e('prince'), 142, 90, 70],
  oval(44, 120, 22, 18, C.skin),
);
/**
 * Two peaches side by side at 84 and 156, and the third above them at their midpoint, 120.
 */
export const peachTable = mix(
  240,
  250,
  line('M40 150V244M200 150V244', '#a8322a', 16) +
    rect(6, 136, 228, 24, '#d9503f', 8) +
    path('M40 116H200L176 138H64Z', GOLD),
  [e('peach'), 84, 88, 76],
  [e('peach'), 156, 88, 76],
  [e('peach'), 120, 40, 76],
);
export const lotusPond = mix(
  260,
  130,
  oval(130, 92, 128, 36, MARBLE) + oval(130, 88, 110, 26, '#5fb7c9') + oval(190, 88, 34, 11, C.jade),
  [e('lotus'), 84, 56, 96],
  [e('lotus'), 160, 62, 64],
);
export const peachTree = blossomTree();

// The time clock from close by
export const casing = art(560, 760, rect(0, 0, 560, 760, '#59617a', 50) + rect(40, 96, 480, 120, '#bff0d0', 18));
/**
 * The dark shape lies 6 lower than the face and shows as the key's edge; the text is centred on
 * the face, at 44 of its 88. One character is set at 52 and anything longer at 36, so '9' is large
 * and '10' small. An emoji may count as two.
 */
export const keyCap = (text: string, color: string = C.white): Art =>
  mix(
    104,
    96,
    rect(0, 6, 104, 90, dark(0.4), 18) + rect(0, 0, 104, 88, color, 18),
    letters(text, 52, 44, text.length > 1 ? 36 : 52),
  );
/**
 * Four rings around one centre, from 8 by 16 to 38 by 70, so the widest stays inside the pad's
 * half width of 52.
 */
export const fingerPad = art(
  104,
  300,
  rect(0, 0, 104, 300, C.night, 30) +
    many(4, (i) => oval(52, 150, 8 + i * 10, 16 + i * 18, 'none', { stroke: C.leaf, 'stroke-width': 4 })),
);

/**
 * The gate at a scale of 0.2 is 300 wide. Its opening, 400 wide around (750, 635), lands at x =
 * 150 and y = 635 * 0.2 + 20 = 147 with a width of 80, which are the numbers given to the door.
 * Changing the scale or the shift means working these out again.
 */
export const cover = photo(
  '#a9d8f7',
  move(gate, 0, 20, 0.2),
  [door, 150, 147, 80],
  [cloudlet, 70, 220, 170],
  [cloudlet, 230, 220, 170],
  stand(guardian, 62, 226, 96),
  stand(fairy(C.pink, 'flowers'), 236, 228, 96),
);

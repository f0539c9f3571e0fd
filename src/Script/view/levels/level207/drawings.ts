/*
 * Draws a clerk asleep in a dark office at night and, in a cloud above him, the wonderful office
 * he dreams of. The background joins both worlds, and the other drawings are separate pieces for
 * the prefab to place. Things that cover, swap with or point at one another are drawn to matching
 * sizes and positions, so a change to one usually needs a look at its partner. Within a drawing,
 * later parts cover earlier ones.
 */
import {
  type Art,
  art,
  banknotes,
  bin,
  boss,
  C,
  clip,
  clock,
  cloud,
  cropped,
  dark,
  doll,
  drawers,
  emoji as e,
  laptop,
  light,
  line,
  many,
  mix,
  nerd,
  officeChair,
  oval,
  type Part,
  path,
  photo,
  picture,
  pillBottle,
  plant,
  print,
  printer,
  rect,
  stand,
  tag,
  word,
} from '#art/kit/index.ts';

/** In the dream: where the wall ends, and the near row. Below it, the real desk. */
export const [WALL, ROW, DESK] = [40, -470, -830];

/**
 * Serves only as the shape that clips the dream, so its black is never seen. The ovals along the
 * top stand 187 apart and are 280 wide; they overlap and leave no notch between the puffs.
 */
const bubble =
  rect(60, 70, 1380, 1290, '#000', 120) +
  many(7, (i) => oval(190 + i * 187, 130, 140, 105, '#000') + oval(190 + i * 187, 1320, 140, 105, '#000')) +
  many(6, (i) => oval(120, 240 + i * 196, 104, 140, '#000') + oval(1380, 240 + i * 196, 104, 140, '#000'));
/**
 * Painted as a full rectangle and cut to the cloud later. The floor lines start 170 apart and end
 * 230 apart, shifted by 280, so they fan out towards the viewer. The window's middle is at x 320,
 * which is -430 from the middle of the 1500 wide picture: the x at which the prefab hangs the
 * blind.
 */
const dream =
  rect(0, 0, 1500, 800, '#ffe3ee') +
  many(8, (i) => rect(i * 200, 0, 100, 800, light(0.3))) +
  rect(0, 780, 1500, 24, C.white) +
  rect(0, 800, 1500, 700, '#d9d0ff') +
  line(
    many(10, (i) => `M${i * 170} 804L${i * 230 - 280} 1500`),
    light(0.45),
    6,
  ) +
  rect(110, 170, 420, 400, C.white, 14) +
  rect(128, 188, 384, 364, C.sky);
/** A dark office, and over it the dream of the one who is left in it. */
export const office = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#2c2a52') +
    many(
      5,
      (i) =>
        rect(960 + i * 104, 1490 + ((i * 47) % 80), 84, 260, '#1d1b3a') + rect(980 + i * 104, 1590, 18, 22, C.amber),
    ),
  clip(bubble, dream),
  [cloud(), 300, 300, 220],
  line('M940 1730V1490H1500M1220 1490V1730', '#4a4578', 12),
  oval(700, 1470, 50, 38, '#d9d0ff') + oval(630, 1530, 28, 22, '#d9d0ff') + rect(0, 1730, 1500, 70, '#6b5570'),
  // In the dream
  [picture(e('desert-island'), 220, 180, C.white), 630, 470, 120],
  [clock(3, 0, C.rose), 924, 470, 90],
  oval(690, 1340, 230, 56, '#c3b5f7'),
  stand(drawers(C.white, { rows: 2 }), 110, 1130, 130),
  stand(e('tulip'), 110, 1030, 80),
  stand(officeChair(C.rose), 500, 1010, 110),
  stand(e('package'), 1330, 1060, 110),
  stand(e('package'), 1410, 1070, 76),
  stand(bin(C.pink), 850, 1380, 70),
  stand(e('briefcase'), 530, 1390, 90),
  // On the real desk
  stand(e('hot-beverage'), 650, 1740, 80),
  stand(e('cactus'), 856, 1736, 80),
  stand(e('canned-food'), 1104, 1736, 70),
  stand(pillBottle('生发'), 1432, 1736, 64),
);

/**
 * One doll for the sleeper and for the man being massaged, so the dreamer is recognisable in his
 * own dream.
 */
const clerk = doll('man', { hair: 'messy', wear: 'shirt' });
/**
 * The clerk is 300 wide and centred at y 190 in a frame only 250 high, so his lower part falls
 * outside and he ends at the desk.
 */
export const sleeper = cropped(
  mix(320, 250, [clerk.as({ mood: 'asleep', arms: ['cheeks', 'cheeks'] }), 150, 190, 300, 10], [e('zzz'), 280, 60, 70]),
);
/**
 * Eight folders, 29 apart and 26 high, pile up from y 210 to 7. The remainder of i * 13 shifts
 * them sideways, and each third one, from the bottom, is blue.
 */
export const files = art(
  220,
  240,
  many(8, (i) => rect(10 + ((i * 13) % 30), 210 - i * 29, 180, 26, i % 3 ? '#b9b5cc' : '#7f8fc4', 4)),
);
/**
 * The real time, against the three o'clock on the dream's wall.
 */
export const midnight = tag('03:27', '#15122e', { font: 'digits', color: C.red });
export const supper = e('steaming-bowl');

/**
 * The note is painted before the bottom rail and pokes out beneath it, a hint at what is behind.
 * The white arrow shows which way to pull.
 */
export const blind = mix(
  400,
  440,
  rect(8, 10, 384, 370, '#8fd0c0') +
    line(
      many(8, (i) => `M14 ${56 + i * 42}H386`),
      dark(0.12),
      5,
    ) +
    rect(0, 0, 400, 30, C.jade, 12),
  [banknotes(), 310, 388, 110, 14],
  rect(0, 364, 400, 20, C.jade, 10) + line('M200 330V240M170 270l30-32l30 32', C.white, 14),
);
/**
 * The notes form a pyramid: three at y 320, two at 256 with x 132 and 246, and one at 196 with x
 * 190. The bag stands on top.
 */
export const bonus = mix(
  380,
  360,
  ...[0, 1, 2, 3, 4, 5].map(
    (i): Part => [
      banknotes(),
      i < 3 ? 76 + i * 114 : i < 5 ? i * 114 - 210 : 190,
      i < 3 ? 320 : i < 5 ? 256 : 196,
      140,
    ],
  ),
  [e('money-bag'), 190, 126, 140],
  [tag('项目奖金', C.red), 190, 40, 250],
);
/**
 * The string is the week itself, one character a day in rows of three. Index 0 is the single
 * working day and is dark; the six days off are green, the last one alone in the third row.
 */
export const calendar = mix(
  250,
  280,
  rect(0, 10, 250, 270, C.white, 14) + rect(0, 10, 250, 70, C.red, 14),
  [word('本周', { size: 50, color: C.white }), 125, 46],
  ...[...'班休休休休休休'].map(
    (day, i): Part => [print(day, 54, i ? C.jade : C.ink), 50 + (i % 3) * 75, 116 + Math.floor(i / 3) * 64],
  ),
);
/**
 * The frame is the same for both curves. SVG's y grows downwards, so a positive step in way makes
 * the price fall.
 */
const chart = (color: string, way: string): Art =>
  art(
    380,
    290,
    rect(0, 0, 380, 270, C.navy, 16) +
      rect(14, 14, 352, 242, '#1d1b3a', 8) +
      line('M24 80H356M24 140H356M24 200H356', light(0.12), 3) +
      line(way, color, 12) +
      oval(190, 278, 20, 9, C.navy),
  );
/**
 * Keeps the 380 by 290 of chart, so the rising curve can take its place without a jump. The words
 * on the screen tell the player to tap it.
 */
export const falling = mix(380, 290, chart(C.leaf, 'M34 60l60 50l40-24l70 90l40-20l90 76').svg, [
  word('点击刷新', { size: 48, color: C.white }),
  250,
  56,
]);
/**
 * Ends at y 24 after starting at 230. The prefab also uses it as the slot picture for the soaring
 * shares.
 */
export const rising = chart(C.red, 'M34 230l60-30l40 14l70-80l40 20l70-130');
export const rocket = mix(
  380,
  380,
  [e('rocket'), 310, 76, 150],
  [word('涨停', { size: 84, color: C.red, edge: [C.white, 14] }), 120, 170],
);

/**
 * The tea is a second shape inside the bottle's outline, so the glass shows as a rim around it.
 * Nine pearls settle at the neck end: five at y 154 and four at 136, shifted by 9 to lie between
 * them.
 */
export const cooler = mix(
  190,
  400,
  rect(20, 190, 150, 210, C.white, 14) +
    rect(50, 240, 90, 90, C.lilac, 8) +
    rect(84, 232, 22, 26, C.blue, 6) +
    line('M110 50L130 8', C.rose, 14),
  // A water bottle upside down, but with tea in it.
  path('M70 196V178Q22 168 22 132V56Q22 34 44 34H146Q168 34 168 56V132Q168 168 120 178V196z', '#dff3fd') +
    path('M78 194V170Q30 162 30 130V74Q62 60 95 74T160 74V130Q160 162 112 170V194z', '#c98d5a') +
    many(9, (i) => oval(58 + (i % 5) * 19 + (i > 4 ? 9 : 0), i > 4 ? 136 : 154, 9, 9, C.ink)) +
    line('M42 58V126', light(0.7), 9) +
    line('M22 104H168', light(0.35), 6),
  [e('bubble-tea'), 95, 296, 66],
);
/**
 * The notes are painted after the printer and the cabinet, so they come out in front of both.
 */
export const mint = mix(
  280,
  330,
  rect(30, 190, 220, 140, C.oak, 10) + line('M140 200V320', dark(0.2), 4),
  [printer(), 140, 116, 230],
  [banknotes(), 140, 190, 130, 8],
  [banknotes(), 196, 262, 110, 40],
);
export const palm = plant();
/**
 * The doll goes in as raw svg and keeps its own coordinates; the white badge at x 106 to 194 is
 * placed to suit them.
 */
export const client = mix(
  330,
  450,
  doll('woman', { hair: 'bob', wear: 'blazer', arms: ['thumb', 'thumb'], mood: 'moved' }).svg,
  rect(106, 310, 88, 52, C.white, 6),
  [word('甲方', { size: 40 }), 150, 336],
  [tag('一个字不改', C.jade), 165, 40, 310],
);
/**
 * Boss, chair, clerk, in this order: the boss has to stand behind the chair and the clerk has to
 * sit in it.
 */
export const massage = mix(
  400,
  480,
  [boss.as({ arms: ['fist', 'fist'], mood: 'nervous' }), 270, 200, 290],
  rect(40, 280, 230, 170, C.rose, 44),
  [
    clerk.as({ posture: 'sit', arms: ['head', 'show'], holds: { right: 'tea' }, on: ['cucumber'], mood: 'happy' }),
    150,
    280,
    280,
  ],
  line('M340 196l26-14M344 226h30', C.orange, 7),
);
/**
 * The desk front is painted over the person from y 362 down and the laptop goes on top, so any
 * standing doll seems to sit at work.
 */
const atDesk = (who: Art): Art =>
  mix(
    320,
    480,
    [who, 160, 225, 300],
    rect(20, 380, 18, 100, C.oak) +
      rect(282, 380, 18, 100, C.oak) +
      rect(30, 380, 260, 70, '#e8a865') +
      rect(0, 362, 320, 26, C.oak, 8),
    [laptop(), 100, 314, 150],
  );
/**
 * Nine puffs at steps of 0.5 radians, from 2.7 to 6.7, run over the top of the head and leave the
 * chin free. They come first, so that the face stays in front.
 */
export const coder = mix(
  320,
  480,
  many(9, (i) => oval(160 + Math.cos(i * 0.5 + 2.7) * 100, 150 + Math.sin(i * 0.5 + 2.7) * 96, 54, 54, '#2b2233')),
  atDesk(nerd.as({ hair: 'afro', mood: 'proud' })).svg,
  [word('程序员', { size: 48, color: C.white }), 160, 418],
  [e('sparkles'), 270, 50, 80],
);
/**
 * Sits at the same desk as the coder, but the prefab places her as a decoy.
 */
export const colleague = atDesk(doll('woman', { hair: 'ponytail', wear: 'shirt', mood: 'happy' }));
/**
 * The tag agrees with the three o'clock on the dream's clock.
 */
export const leaver = mix(
  300,
  450,
  doll('man', {
    wear: 'print',
    on: ['sunglasses'],
    hat: 'straw',
    arms: ['wave', 'down'],
    holds: { right: 'luggage' },
    mood: 'happy',
  }).svg,
  [tag('三点下班', C.orange), 150, 30, 250],
);
/**
 * The top is painted last and hides the upper end of the leg. The phone is a separate drawing, so
 * it can move without the table.
 */
export const sideTable = art(
  240,
  150,
  rect(108, 20, 24, 120, C.white) + oval(120, 140, 70, 10, C.white) + oval(120, 20, 120, 20, C.white),
);
/**
 * The red 1 announces the message that paid shows.
 */
export const phone = mix(180, 190, [e('mobile-phone'), 90, 100, 170], oval(136, 32, 28, 28, C.red), [
  word('1', { size: 44, color: C.white, font: 'digits' }),
  136,
  32,
]);
/**
 * The tail's tip is at x 160 of 330, nearly the middle, so it points at the phone when both share
 * the same x.
 */
export const paid = mix(
  330,
  180,
  rect(0, 0, 330, 150, C.white, 26) + path('M130 146l30 34l20-34z', C.white),
  [word('今日到账', { size: 48, color: C.blue }), 165, 40],
  [word('1000000', { size: 70, font: 'digits', color: C.red }), 165, 106],
);

/**
 * The desk strip is painted over the sleeper and before the files, which stand on it.
 */
export const cover = photo(
  '#2c2a52',
  [cloud('#ffe3ee'), 190, 66, 170],
  [sleeper, 130, 160, 170],
  rect(0, 220, 300, 40, '#6b5570'),
  [files, 250, 184, 70],
);

/*
 * Draws the wedding on the quay twice over: as everyone sees it, and as the magnifying glass shows
 * it. The man behind the bride is derived from her own doll with only head and face changed, so he
 * covers her exactly when shown at the same size and place. The wig and the two mouths are
 * separate pieces, which lets prefab.ts lay them over him and swap them. The same pieces also make
 * up the portraits used as icons.
 */
import {
  art,
  bust,
  C,
  centred,
  cloud,
  dark,
  doll,
  emoji as e,
  happiness,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  print,
  put,
  rect,
  tag,
  word,
} from '#art/kit/index.ts';

// ---- The wedding party
export const bride = doll('woman', {
  hair: 'long',
  hat: 'flower',
  wear: 'bride',
  on: ['rouge'],
  mood: 'wink',
  arms: ['bow', 'give'],
});
export const groom = doll('man', {
  hat: 'straw',
  wear: 'apron',
  colors: [C.blue],
  mood: 'nervous',
  arms: ['head', 'show'],
  holds: { right: [e('fish'), 120, 0, 0.5, 0.8] },
});
export const mother = doll('granny', { wear: 'tang', colors: [C.violet], mood: 'greedy', arms: ['give', 'hip'] });

// ---- The bride under the glass. Hair and mouths lie over him in his own measures.
export const swindler = bride.as({ hair: 'balding', hat: null, on: [], lashes: false, mood: 'suspicious' });
export const wig = mix(
  220,
  110,
  path('M14 100Q10 6 110 6T206 84Q150 50 110 62T14 100', '#2a1f33'),
  line('M50 50Q70 24 104 24', light(0.3), 7),
  [tag('假发', C.orange), 120, 36, 58, -8],
);
/**
 * The remainders spread 26 dots of stubble between x 22 and 111 and y 22 and 51, the same way each
 * time.
 */
const jaw =
  path('M4 8Q20 66 66 66T128 8Q100 20 66 14T4 8', '#c9b4ad') +
  many(26, (i) => oval(22 + ((i * 37) % 90), 22 + ((i * 13) % 30), 1.6, 1.6, C.ink));
/**
 * The two teeth run from x 53 to 79, centred on 66, the middle of the 132 wide jaw. Only their
 * length varies, so both mouths keep them in the same spot.
 */
const teeth = (long: number) =>
  many(2, (i) => rect(53 + i * 13.5, 26, 12.5, long, C.white, 3, { stroke: C.ink, 'stroke-width': 1 }));
export const stubble = art(132, 70, jaw + teeth(8) + line('M44 26H88', C.wine, 5));
/**
 * The teeth start at y 26 and are 32 long, so they end at 58, past the lower edge of the mouth at
 * 52. In `stubble` they are just 8 long.
 */
export const buckTeeth = art(132, 70, jaw + path('M38 22H94Q90 52 66 52T38 22', C.wine) + teeth(32));
export const bald = bust(swindler);
/**
 * The wig is 200 wide and the jaw keeps its own 132, the proportions that prefab.ts uses on the
 * large figure.
 */
export const bare = mix(220, 250, bald.svg, [wig, 110, 60, 200], [stubble, 110, 180]);
export const toothy = mix(220, 250, bald.svg, [buckTeeth, 110, 180]);

// ---- The quay
export const quay = centred(
  1500,
  2100,
  rect(-750, -1050, 1500, 500, '#bfe6fb'),
  [cloud(), -480, -900, 300],
  [cloud(), 520, -940, 240],
  rect(-750, -680, 1500, 460, '#4aa9dd'),
  line(
    many(16, (i) => `M${-720 + ((i * 331) % 1380)} ${-650 + i * 24}q20-16 40 0t40 0`),
    light(0.45),
    7,
  ),
  [e('sailboat'), 600, -700, 170],
  [e('ship'), -190, -560, 170],
  line('M430 -820q24-26 44 0q24-26 44 0M-640 -990q20-22 36 0q20-22 36 0', C.navy, 7),
  rect(-750, -260, 1500, 1310, '#d9b284'),
  line(
    many(10, (i) => `M-750 ${-200 + i * i * 9 + i * 56}H750`),
    dark(0.13),
    6,
  ),
  path('M-190 -260H190L400 1050H-400z', '#f59a9a'),
  line('M-170 -260L-370 1050M170 -260L370 1050', C.yellow, 8),
  many(30, (i) => rect(((i * 263) % 1000) - 500, 500 + ((i * 149) % 520), 24, 12, i % 3 ? C.red : C.yellow, 3)),
  line('M-380 -200V-800Q0 -1040 380 -800V-200', C.walnut, 30),
  line('M-380 -790Q0 -1030 380 -790', C.red, 60),
  many(
    5,
    (i) =>
      line(`M${(i - 2) * 140} ${-880 + (i - 2) ** 2 * 16}v40`, C.ink, 4) +
      put(e(i % 2 ? 'red-paper-lantern' : 'fish'), (i - 2) * 140, -790 + (i - 2) ** 2 * 16, 110, i % 2 ? 0 : 90),
  ),
  line('M-660 -200V-720M-480 -200V-720', C.walnut, 18),
  rect(-710, -760, 280, 320, C.wood, 12),
  [happiness(), -570, -600, 220],
  oval(0, 520, 260, 36, dark(0.2)),
);
export const barrel = mix(
  240,
  290,
  path('M30 10H210Q250 150 210 286H30Q-10 150 30 10', C.oak),
  line('M18 70H222M18 226H222', C.walnut, 14),
  oval(120, 14, 92, 14, C.walnut),
  [word('咸鱼', { size: 70, color: C.paper }), 120, 148],
);
export const chest = mix(
  340,
  250,
  rect(0, 60, 340, 190, C.wine, 14),
  path('M0 90Q0 0 90 0H250Q340 0 340 90z', C.red),
  line('M0 92H340M50 10V246M290 10V246', C.amber, 12),
  [word('嫁妆', { size: 76, color: C.yellow, font: 'brush' }), 170, 170],
);
/**
 * `x` is the middle and `y` the top. A bar is 80 wide above, 112 below and 50 high, so the next
 * one up belongs about 50 higher.
 */
const bar = (x: number, y: number, color: string) =>
  path(`M${x - 40} ${y}h80l16 50h-112z`, color) + line(`M${x - 30} ${y + 12}h50`, light(0.5), 6);
/**
 * The lower bars begin at 74 and end at 124, right on the table top; the third ends at 72 and
 * rests across both.
 */
export const gold = art(
  320,
  230,
  line('M50 150V226M270 150V226', C.walnut, 18) +
    rect(0, 124, 320, 36, C.wine, 12) +
    bar(100, 74, C.yellow) +
    bar(220, 74, C.yellow) +
    bar(160, 22, C.amber),
);
/**
 * The board is drawn last and hides the lower part of the catch, which seems to stick out from
 * behind it.
 */
export const catchOfDay = mix(
  380,
  230,
  ...[0, 1, 2, 3].map((i) => put(e(i === 2 ? 'lobster' : 'fish'), 70 + i * 80, 70, 130, 60)),
  rect(0, 96, 380, 134, C.white, 12),
  [print('鲜鱼8元', 64, C.blue), 190, 164],
);

// ---- What else the glass shows: each fits into it
/** What it is, as high as the round glass has room for its letters. */
const label = (text: string, color: string): Part => [
  mix(170, 66, rect(0, 0, 170, 66, color), [word(text, { size: 45, color: C.white }), 91, 24]),
  85,
  143,
];
/**
 * Reuses the bare, toothy face, so the man on the poster is recognisably the one under the veil.
 */
export const wanted = mix(
  170,
  180,
  rect(10, 0, 150, 180, C.butter, 6),
  [toothy, 85, 126, 110],
  [word('通缉', { size: 46, color: C.red }), 85, 44],
);
export const wife = mix(170, 180, [bust(doll('aunt', { mood: 'cheeky' })), 85, 72, 116], label('老婆', C.wine));
export const next = mix(
  170,
  180,
  [bust(doll('man', { wear: 'groom', on: ['glasses'], mood: 'love' })), 85, 72, 116],
  label('2号', C.red),
);
/**
 * Three copies of one booklet, each 22 further right and turned a little more, fan out with the
 * last on top.
 */
export const licences = mix(
  170,
  170,
  ...[-26, -10, 8].map((turn, i) =>
    put(
      mix(90, 150, rect(0, 0, 90, 150, C.red, 8, { stroke: C.yellow, 'stroke-width': 4 }), [
        word('结婚证', { size: 45, color: C.yellow, vertical: true, gap: 0 }),
        45,
        75,
      ]),
      50 + i * 22,
      86,
      90,
      turn,
    ),
  ),
);
export const changer = mix(170, 180, [e('studio-microphone'), 85, 60, 104], label('变声', C.navy));
/**
 * The wrapper's red is swapped for yellow, so the bar passes for gold.
 */
export const chocolate = mix(
  170,
  170,
  [e('chocolate-bar', { '#f8312f': C.yellow }), 85, 76, 140],
  path('M20 150Q50 124 90 136T156 150Q90 176 20 150', C.walnut),
);
/**
 * Odd and even marks start 16 apart in height, which gives a zigzag row over the foot.
 */
export const feet = mix(
  170,
  180,
  [e('foot-light'), 85, 62, 120],
  line(
    many(5, (i) => `M${84 + i * 8} ${20 + (i % 2) * 16}l8 8`),
    C.ink,
    3,
  ),
  label('46码', C.jade),
);

export const cover = photo(
  '#bfe6fb',
  rect(0, 110, 300, 70, '#4aa9dd'),
  rect(0, 180, 300, 70, '#d9b284'),
  [groom, 86, 156, 120],
  [bride, 208, 150, 126],
);

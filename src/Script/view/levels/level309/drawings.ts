import {
  type Art, art, brickWall, buddha, C, dark, doll, emoji, HAIR, happiness, jar, light, line, many, mix, oval, type Part, paper, path,
  print, put, rect, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import type { Dish } from './data.ts';

const label = (text: string, x: number, y: number, size: number, color: string = C.red) =>
  put(print(text, size, color), x, y);

// ---- The kitchen
export const hearth = art(
  760,
  620,
  rect(20, 90, 720, 530, '#efe6d6', 16) +
    line(
      many(4, (i) => `M24 ${220 + i * 100}H736`) +
        many(14, (i) => `M${110 + (i % 4) * 170 + (Math.floor(i / 4) % 2) * 70} ${220 + Math.floor(i / 4) * 100}v100`),
      dark(0.1),
      6,
    ) +
    rect(0, 0, 760, 150, '#b9aa98', 30) +
    path('M250 620V470Q380 360 510 470V620z', C.night) +
    put(emoji('fire'), 380, 525, 165) +
    line('M280 606L480 580M290 580L470 610', C.walnut, 26),
);
export const pot = art(
  600,
  380,
  line('M40 150H-0M560 150H600', C.ink, 30) +
    path('M30 160Q60 330 300 330Q540 330 570 160z', '#3c3844') +
    oval(300, 160, 274, 96, '#615c6c') +
    oval(300, 164, 246, 76, '#2b2733') +
    line('M120 140Q170 108 260 104', light(0.18), 10),
);
export const water = art(
  440,
  120,
  oval(220, 60, 220, 60, '#8fd6ff') + many(5, (i) => oval(70 + i * 74, 46 + (i % 2) * 30, 16, 10, light(0.7))),
);
export const stream = art(200, 240, line('M14 14Q130 20 170 226', '#8fd6ff', 28));
export const larder = art(
  440,
  820,
  rect(0, 0, 440, 820, '#a8dcc6', 36) +
    rect(28, 28, 384, 420, '#eef9ff', 18) +
    rect(28, 410, 384, 38, C.silver, 8) +
    oval(220, 44, 60, 14, C.butter) +
    rect(20, 476, 400, 322, light(0.3), 20) +
    rect(150, 510, 140, 22, C.steel, 11),
);
export const basin = art(
  720,
  380,
  path('M10 150L70 350Q360 410 650 350L710 150z', C.red) +
    oval(360, 150, 356, 146, '#ff6b62') +
    oval(360, 156, 326, 122, '#9fdcff') +
    line('M120 200q30-16 60 0t60 0M440 90q30-16 60 0t60 0', light(0.7), 8),
);
export const shrine = art(
  400,
  500,
  path('M0 110L200 0L400 110z', C.walnut) +
    rect(40, 110, 320, 350, '#8f2d2b') +
    rect(66, 130, 268, 330, '#5e1f24', 20) +
    rect(10, 456, 380, 44, C.walnut, 8),
);
export const rail = art(
  520,
  140,
  line('M130 20V110q0 24 20 20M390 20V110q0 24 20 20', C.steel, 10) + rect(0, 0, 520, 30, C.walnut, 14),
);
export const chillies = mix(
  130,
  480,
  line('M65 0V440', C.oak, 8),
  many(7, (i) => put(emoji('hot-pepper'), 46 + (i % 2) * 38, 80 + i * 58, 100, 0, i % 2 === 0)),
);
export const straw = art(
  560,
  200,
  oval(280, 100, 280, 96, '#ecc964') +
    line(
      many(12, (i) => `M${50 + i * 40} ${60 + (i % 3) * 40}l40 ${i % 2 ? 14 : -14}`),
      '#c99b3a',
      7,
    ),
);
export const signpost = art(
  900,
  130,
  rect(0, 0, 900, 130, C.paper, 20) +
    label('两边还有食材，拖进锅里', 450, 65, 60, C.walnut) +
    path('M24 65L84 26V104zM876 65L816 26V104z', C.red),
);
export const boy = doll('boy', {
  mood: 'cheeky',
  arms: ['hip', 'show'],
  holds: { right: [paper('0分', 160, 210, { color: C.red }), 96, 8, 0.3, 0.8] },
});

// ---- What goes into the pot
const plate = (w: number, y: number) =>
  oval(w / 2, y, w / 2, w / 5.6, '#5b8fd6') + oval(w / 2, y - 3, w / 2 - 9, w / 5.6 - 8, C.white);
const ball = (x: number, y: number, r: number, color: string) =>
  oval(x, y, r, r, color) + oval(x - r / 3, y - r / 3, r / 3.4, r / 4.6, light(0.4));
const wing = (color: string): Art =>
  art(
    140,
    110,
    line('M24 80L62 34L104 70', color, 42) +
      line('M104 70L130 26', color, 18) +
      line('M20 86L8 100', C.paper, 14) +
      line('M44 46L60 26', light(0.4), 7),
  );
const rib = (color: string): Art =>
  art(130, 60, line('M10 30H120', C.paper, 18) + rect(26, 2, 78, 56, color, 18) + line('M42 16H80', light(0.35), 6));
const rose = doll('woman', {
  hair: 'wavy',
  hairColor: HAIR.red,
  wear: 'evening',
  mood: 'proud',
  arms: ['reach', 'reach'],
});
const cola = mix(
  120,
  260,
  path('M44 20H76V56Q112 84 112 124V240Q112 258 92 258H28Q8 258 8 240V124Q8 84 44 56z', '#4a2620') +
    rect(40, 0, 40, 24, C.blue, 6) +
    rect(8, 130, 104, 76, C.blue) +
    label('可乐', 60, 168, 46, C.white),
);
const wall = brickWall('#d9796a', 420, 240);

export const raw = {
  猪: emoji('pig'),
  尼克号: mix(
    440,
    330,
    many(3, (i) => rect(190 + i * 70, 110, 42, 90, C.amber, 4) + rect(190 + i * 70, 110, 42, 22, C.ink, 4)) +
      rect(160, 180, 250, 60, C.white, 8),
    [rose, 84, 122, 168],
    path('M0 226H440L410 326H64z', C.navy) +
      path('M52 306H416L410 326H64z', C.red) +
      label('露丝与杰克', 234, 266, 52, C.white),
  ),
  喜: happiness(),
  排骨: art(
    220,
    260,
    many(4, (i) => line(`M12 ${50 + i * 56}H208`, C.paper, 22)) +
      rect(36, 4, 148, 252, '#e8626c', 34) +
      line('M46 78H174M46 134H174M46 190H174', C.blush, 9),
  ),
  可乐: cola,
  佛像: buddha(),
  丸子: art(
    260,
    190,
    plate(260, 140) + ball(84, 116, 44, '#e0a987') + ball(176, 116, 44, '#e0a987') + ball(130, 56, 44, '#e8b696'),
  ),
  水晶球: emoji('crystal-ball'),
  牛奶: mix(
    150,
    250,
    path('M0 70L24 20H126L150 70V250H0z', C.white) +
      path('M0 70L24 20V0H126V20L150 70z', C.blue) +
      label('牛奶', 75, 114, 58, C.blue),
    [emoji('cow-face'), 75, 196, 90],
  ),
  猪肉: art(
    170,
    290,
    rect(14, 4, 146, 282, '#f0858c', 40) +
      line('M52 30Q36 150 56 262M104 26Q90 150 108 266', '#fff0ea', 20) +
      line('M150 44V246', '#e9b48f', 18),
  ),
  竹子: art(
    190,
    700,
    rect(66, 0, 56, 700, '#6fbf3f', 20) +
      line(
        many(5, (i) => `M62 ${100 + i * 124}H126`),
        C.green,
        14,
      ) +
      path(
        'M120 100Q150 30 190 30Q180 90 120 100M68 224Q20 190 0 130Q64 150 68 224M120 348Q150 290 190 280Q180 340 120 348',
        C.leaf,
      ),
  ),
  墙: wall,
  白糖: mix(
    190,
    220,
    rect(6, 36, 178, 184, '#d8effb', 34) +
      rect(18, 84, 154, 124, C.white, 24) +
      rect(22, 0, 146, 44, C.orange, 12) +
      label('白糖', 95, 146, 60),
  ),
  开水瓶: mix(
    190,
    320,
    line('M40 100H12V230H40', C.wine, 16) +
      rect(76, 0, 58, 40, C.oak, 8) +
      path('M62 30H176L152 56L170 90H40z', C.silver) +
      rect(40, 86, 130, 232, C.red, 16),
    [word('开水', { vertical: true, font: 'text', size: 66, color: C.white }), 105, 200],
  ),
  虾: emoji('shrimp'),
  螃蟹: emoji('crab'),
  酒: jar(),
  鱼: emoji('fish'),
  鸡翅: mix(270, 180, plate(270, 130), [wing('#f3bfa0'), 92, 92, 150, -10], [wing('#eeb08e'), 184, 100, 150, 10]),
};

// ---- What comes out of it
const served = (...parts: (Part | string)[]): Art =>
  mix(300, 240, plate(300, 184), oval(56, 182, 36, 16, C.leaf) + oval(246, 186, 34, 15, C.leaf), ...parts);
const pile = (piece: Art, width: number): Part[] => [
  [piece, 96, 160, width, -14],
  [piece, 200, 164, width, 12],
  [piece, 146, 114, width, -4],
];
const shreds = (colors: readonly string[]) =>
  many(22, (i) =>
    line(
      `M${64 + ((i * 53) % 130)} ${190 - ((i * 29) % 64)}l44 ${((i * 17) % 40) - 20}`,
      colors[i % colors.length] as string,
      12,
    ),
  );

/** A dish with its name under it. */
export const labelled = (name: string, dish: Art): Art =>
  mix(300, 296, [dish, 150, 120], rect(40, 234, 220, 62, C.wine, 31) + label(name, 150, 265, 44, C.white));

export const dishes: Record<Dish, Art> = {
  烤乳猪: served(
    [
      mix(
        200,
        170,
        oval(116, 100, 84, 60, '#c9682e') +
          line('M90 64l-10 40M124 60l-10 44M156 68l-10 38', '#8f4019', 7) +
          path('M22 60L26 16L62 44zM70 44L104 22L98 66z', '#a8501f') +
          oval(58, 96, 56, 54, '#d97a3a') +
          oval(44, 114, 26, 19, '#f0a56b') +
          line('M36 110v8M52 110v8M24 84q9 9 18 0M64 84q9 9 18 0', C.ink, 5),
      ),
      160,
      126,
      220,
    ],
    [emoji('baby-bottle'), 56, 166, 84],
  ),
  水晶虾仁: served(...pile(emoji('shrimp'), 104), [emoji('sparkles'), 236, 70, 80], [emoji('gem-stone'), 62, 84, 60]),
  四喜丸子: served(
    ball(116, 116, 42, '#9c4a26') +
      ball(190, 116, 42, '#9c4a26') +
      ball(100, 166, 42, '#b0562c') +
      ball(202, 166, 42, '#b0562c'),
    [raw.喜, 152, 56, 76, 8],
  ),
  醉蟹: served([raw.酒, 232, 96, 100, 14], [emoji('crab'), 134, 130, 180, -10], [emoji('dizzy'), 100, 40, 70]),
  糖醋排骨: served(...pile(rib('#a83a1c'), 130), [rib('#b8481f'), 156, 72, 110, 16]),
  水煮肉片: mix(
    300,
    240,
    path('M10 100Q20 236 150 236Q280 236 290 100z', '#5b8fd6') +
      oval(150, 100, 142, 62, C.white) +
      oval(150, 102, 126, 50, '#dc3a1e') +
      many(5, (i) => oval(74 + i * 38, 88 + (i % 2) * 28, 30, 15, '#f0bd98')),
    [emoji('hot-pepper'), 160, 60, 80],
  ),
  可乐鸡翅: served([cola, 236, 92, 76, 10], ...pile(wing('#8f4520'), 124)),
  鱼香肉丝: served([raw.尼克号, 130, 84, 190, 6], shreds(['#b8562c', C.orange, '#b8562c', C.green]), [
    raw.鱼,
    250,
    140,
    84,
  ]),
  佛跳墙: served([wall, 150, 166, 170], line('M40 130Q50 60 96 44', C.amber, 8, { 'stroke-dasharray': '4 16' }), [
    raw.佛像,
    168,
    62,
    104,
    18,
  ]),
  竹笋炒肉: mix(
    300,
    240,
    [raw.竹子, 70, 110, 56, 34],
    [boy.as({ mood: 'sob', holds: {}, arms: ['behind', 'behind'] }), 216, 116, 180],
    [served(shreds(['#e9dc8a', '#b8562c', '#cfe08a'])), 92, 166, 180],
  ),
};

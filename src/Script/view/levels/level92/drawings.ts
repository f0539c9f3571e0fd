/*
 * Draws the strip, the cards, the night background and the cover for a phone call between a son at
 * home and his father at the river. Three base dolls are varied from frame to frame, and one
 * helper paints the river at either frame width. The angler's rod and the flying hat are separate
 * pieces, placed by hand beside the father, so moving him means moving them too.
 */
import {
  boat,
  C,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  sfx,
  splash,
  willow,
} from '#art/kit/index.ts';
import { balloon, frameOf, HALF, WHOLE } from '#script/view/kinds/PhraseWheels/drawings.ts';

/**
 * The two arm poses go with the left and the right hand in that order: the first, at the ear,
 * belongs to the phone in holds.left. The son and the mother follow the same order.
 */
const dad = doll('uncle', {
  hat: 'straw',
  wear: 'vest',
  on: ['stubble'],
  arms: ['ear', 'give'],
  holds: { left: 'phone' },
});
const son = doll('boy', { arms: ['ear', 'down'], holds: { left: 'phone' }, mood: 'cheeky' });
const mum = doll('aunt', { wear: 'apron', mood: 'evil', arms: ['hip', 'raise'], holds: { right: 'ladle' } });

/**
 * Sun, hills, water and bank are all reckoned from w, so one scene serves both HALF and WHOLE. One
 * ripple comes every 70 units, and its height is scattered by i * 37 % 90: the first four lie at
 * 222, 259, 296 and 243, always below the water's edge at 200. The given parts come last and so
 * stand in front of the bank.
 */
const river = (number: number, w: number, ...parts: (Part | string)[]) =>
  frameOf(
    number,
    w,
    '#ffd9a0',
    oval(w - 70, 170, 44, 44, C.orange),
    path(`M0 190q${w / 4}-70 ${w / 2}-10t${w / 2}-10V220H0z`, '#8fbf8a'),
    rect(0, 200, w, 140, '#6cc3e8'),
    line(
      many(Math.floor(w / 70), (i) => `M${i * 70 + 20} ${222 + ((i * 37) % 90)}h34`),
      light(0.6),
      5,
    ),
    path(`M0 250H${w * 0.45}q50 20 70 90H0z`, '#9ccf5a'),
    ...parts,
  );
/**
 * The rod rises from x, 290 to its tip at x + 150, 140, where the line drops to the float. With x
 * at 186 the float hangs at 336, so the frame must reach that far.
 */
const rod = (x: number): string =>
  line(`M${x} 290Q${x + 70} 160 ${x + 150} 140`, C.walnut, 7) +
  line(`M${x + 150} 140V272`, C.white, 2) +
  oval(x + 150, 276, 7, 11, C.red);
/**
 * Drawn by itself for the third picture, where the father has hat set to null and his hat flies
 * off behind him.
 */
const strawHat = mix(
  120,
  56,
  oval(60, 42, 58, 12, C.amber),
  path('M30 40q0-36 30-36t30 36z', C.yellow),
  rect(30, 30, 60, 9, C.red),
);
const pot = mix(120, 100, path('M10 10H110L96 96H24z', C.orange), rect(2, 0, 116, 24, '#e06a1b', 8));

/**
 * The second picture is the one the answer page shows. In it the mother comes before the spilt
 * soil and the pot, so these lie in front of her.
 */
export const pictures = [
  river(1, HALF, [dad.as({ mood: 'proud' }), 112, 250, 190], rod(186), balloon('今晚钓通宵，\n天塌了也不回家！', 190)),
  frameOf(
    2,
    HALF,
    '#f7d6dc',
    rect(0, 280, HALF, 60, C.oak),
    [mum, 276, 206, 146],
    path('M150 326Q200 280 250 300T346 326z', C.walnut),
    [e('cactus'), 312, 290, 76, 24],
    [pot, 196, 282, 92, 70],
    [e('red-envelope'), 256, 300, 44, 60],
    [son, 80, 262, 180],
    balloon('', 100),
  ),
  river(
    3,
    WHOLE,
    [willow(), 70, 170, 190],
    [e('fishing-pole'), 560, 280, 96, 50],
    [splash(), 640, 286, 96],
    [e('fish'), 650, 222, 76, 24],
    [e('dashing-away'), 340, 296, 70],
    line('M330 190h90M350 220h110M330 250h70', C.white, 7),
    [dad.as({ mood: 'terrified', hat: null, arms: ['cheer', 'cheer'], holds: {} }), 232, 210, 166, -18],
    [strawHat, 450, 156, 90, 24],
    balloon('坏了！\n那个花盆不能动啊！', 320, 430),
  ),
];
/**
 * Both cards are WHOLE wide and numbered 3, as the last picture is. In the won card the keyboard
 * is painted before the father, at the same x of 350, so that he kneels on top of it.
 */
export const cards = {
  reply: river(
    3,
    WHOLE,
    [willow(), 70, 170, 190],
    [dad.as({ mood: 'bored' }), 250, 254, 200],
    rod(326),
    [e('bucket'), 126, 298, 60],
    balloon('', 340, WHOLE / 2),
  ),
  won: frameOf(
    3,
    WHOLE,
    '#f7d6dc',
    rect(0, 290, WHOLE, 50, C.oak),
    [mum.as({ mood: 'greedy', holds: { right: 'money' } }), 590, 196, 190],
    [e('keyboard'), 350, 306, 150],
    [dad.as({ mood: 'sob', hat: null, posture: 'kneel', arms: ['pray', 'pray'], holds: {} }), 350, 204, 150],
    [son.as({ mood: 'happy', arms: ['down', 'hold'], holds: { right: 'drumstick' } }), 120, 226, 150],
    [sfx('充公'), 84, 56, 140],
    balloon('老婆，\n那是花自己长的！', 290, WHOLE / 2),
  ),
};

/** The river by night, with the fish that he will not catch. */
export const night = mix(
  750,
  1624,
  rect(-130, 0, 1010, 1694, '#2d3566'),
  many(26, (i) => oval(((i * 173) % 1000) - 125, (i * 67) % 290, 3, 3, C.butter)),
  rect(-130, 990, 1010, 704, '#2a6f9e'),
  path(`M-150 1400${many(7, () => 'q37-26 75 0t75 0')}V1700H-150z`, dark(0.2)),
  rect(70, 1300, 40, 200, C.walnut, 10),
  rect(640, 1300, 40, 200, C.walnut, 10),
  rect(20, 1008, 710, 308, C.wood, 24),
  line(
    many(5, (i) => `M24 ${1060 + i * 52}H726`),
    dark(0.25),
    4,
  ),
  [e('tropical-fish'), 160, 1556, 96, 0, true],
  [e('running-shoe'), 380, 1596, 84, 20],
  [e('blowfish'), 584, 1546, 90],
  many(6, (i) =>
    oval(226 + (i % 3) * 12 + Math.floor(i / 3) * 290, 1536 - (i % 3) * 18, 5 + (i % 3), 5 + (i % 3), light(0.5)),
  ),
);

/**
 * The sleeper is painted before the boat, so the hull covers his lower half, and the rod comes
 * last.
 */
export const cover = photo(
  '#ffd9a0',
  oval(230, 80, 30, 30, C.orange),
  rect(18, 160, 264, 90, '#6cc3e8'),
  [dad.as({ mood: 'asleep' }), 116, 130, 124],
  [boat(), 130, 204, 200],
  line('M160 170Q210 80 256 96V200', C.walnut, 4),
);

/*
 * Draws the room of level 181 and whatever stands in it. Shapes are painted in the order they are
 * written, so later ones cover earlier ones. The groom, the best man and the bridesmaid are each
 * built once and varied through `as`, so a change to the base reaches each figure made from it.
 * `WALL`, `SILL` and `TABLE` turn heights in `chamber` into level heights: the picture is 1800
 * high and counts down from its top, the level counts up from the middle, so the floor line at
 * 1000 becomes 900 - 1000 = -100. Moving the wall, the transom or the table in the picture means
 * changing these numbers too.
 */
import {
  type Art,
  art,
  bubble,
  C,
  clip,
  cropped,
  dark,
  doll,
  emoji as e,
  faceOf,
  fit,
  happiness,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  print,
  put,
  rect,
  silk,
  word,
} from '#art/kit/index.ts';

import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

/** Where the wall stands on the floor, the transom's sill, and the top of the tea table. */
export const [WALL, SILL, TABLE] = [-100, 510, -720];

/**
 * The room shows him as he is, and the cover only changes his arms and adds flowers.
 */
const groom = doll('man', { hair: 'slick', wear: 'groom', arms: ['wave', 'wave'], mood: 'nervous' });
/**
 * One door leaf, with `x` as its left edge and panels set in by 22 on both sides. The left leaf
 * ends at 458 + 226 = 684 and the right one starts at 816, which leaves a gap of 132. Both are
 * painted after the groom, so he shows only in that gap.
 */
const leaf = (x: number, w: number): string =>
  rect(x, 410, w, 590, '#c98d5b') +
  rect(x + 22, 436, w - 44, 250, light(0.12), 8) +
  rect(x + 22, 716, w - 44, 256, light(0.12), 8);
/** The bride's room from the foot of her bed. The groom has got the door open by a hand's breadth. */
export const chamber = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1000, '#ffd9cf') + many(15, (i) => rect(i * 100, 0, 50, 1000, light(0.25))),
  rect(0, 1000, 1500, 800, '#dba283') +
    line(
      many(13, (i) => `M${i * 125} 1004L${i * 210 - 510} 1800`),
      dark(0.1),
      5,
    ),
  rect(0, 970, 1500, 34, C.paper),
  rect(52, 200, 336, 376, C.paper, 12) +
    rect(70, 218, 300, 340, '#33295e') +
    many(9, (i) => oval(90 + ((i * 97) % 270), 236 + ((i * 61) % 300), 4, 4, C.butter)),
  path('M36 186H120Q110 400 70 450L84 590H36zM404 186H320Q330 400 370 450L356 590H404z', C.rose) +
    rect(24, 176, 392, 18, C.walnut, 9),
  rect(436, 160, 628, 844, C.walnut, 10) + rect(458, 182, 584, 208, '#fff0c4') + rect(458, 410, 584, 592, '#fff0c4'),
  [groom, 750, 680, 300],
  rect(684, 790, 132, 190, C.red) +
    line('M722 800V972M750 796V976M778 800V972', dark(0.2), 6) +
    rect(684, 966, 132, 18, C.amber) +
    oval(722, 994, 25, 11, C.ink) +
    oval(778, 994, 25, 11, C.ink),
  leaf(458, 226) + leaf(816, 226),
  path('M684 1004H816L930 1420H570z', 'rgba(255,240,196,0.4)'),
  [e('red-envelope'), 716, 1040, 70, 70],
  [e('red-envelope'), 790, 1070, 70, 110],
  [silk(1500, C.red), 750, 50, 1500],
  rect(-40, 1470, 860, 400, '#ff9db0', 60) +
    rect(-40, 1470, 860, 50, light(0.16), 25) +
    line('M0 1740H816', C.amber, 12),
  [happiness(C.red, null), 130, 1630, 150],
  [happiness(C.red, null), 700, 1630, 150],
  rect(930, 1690, 600, 120, C.wine) + rect(910, 1570, 640, 130, '#9c4f3c', 20) + rect(930, 1584, 560, 84, C.amber, 16),
);

// At the door
const bestMan = doll('man', { wear: 'waiter', arms: ['fist', 'fist'] });
/**
 * Gives the heads over the door one common frame. A figure 220 wide centred at 95 reaches from -15
 * to 205, so the crop takes 15 off each side of the 190 wide frame.
 */
const peering = (who: Art): Art => cropped(mix(190, 208, [who, 95, 140, 220]));
export const eager = peering(bestMan.as({ hair: 'crew', mood: 'shout' }));
export const hopeful = peering(bestMan.as({ hair: 'curly', on: ['glasses'], mood: 'happy' }));
/**
 * Body, frame and size are those of the two men above; only the head differs.
 */
export const wolf = peering(headed(bestMan, e('wolf'), 210));
export const joy = mix(190, 190, [happiness(C.red, C.amber), 95, 95, 170]);
/**
 * Two 洗 take the place of the paired 喜. Each is drawn at 0, 0 inside its own group, so the squeeze
 * to 0.55 works around the middle of the character and does not shift it. At size 140 that makes
 * about 77 wide, close to the 74 between the two centres. The frame matches `joy`, so both hang at
 * the same size.
 */
export const laundry = mix(
  190,
  190,
  rect(14, 14, 162, 162, C.amber, 18),
  ...[58, 132].map(
    (x) => `<g transform="translate(${x} 95) scale(0.55 1)">${put(word('洗', { color: C.red, size: 140 }), 0, 0)}</g>`,
  ),
);
/**
 * Base of the pusher, the turtle and the three looks of the thirsty one.
 */
const bridesmaid = doll('woman', { wear: 'dress', colors: [C.pink, C.rose, C.pink] });
export const pusher = bridesmaid.as({ hair: 'bob', arms: ['reach', 'reach'], mood: 'angry' });
/**
 * Used for head, neck and body alike, so that no seam shows where `turtle` joins them.
 */
const SHELLED = '#a5d67a';
/**
 * The neck runs down to the lower edge of the frame at 170, where the head meets the body.
 */
const turtleHead = mix(
  190,
  170,
  rect(70, 90, 50, 80, SHELLED, 20) + oval(100, 74, 70, 50, SHELLED) + oval(146, 88, 40, 28, SHELLED),
  oval(116, 60, 10, 12, C.ink) +
    line('M112 48l-10-10M122 46v-12M130 98q26 8 50-4', C.ink, 5) +
    oval(96, 90, 15, 9, C.pink),
  [e('ribbon'), 62, 36, 70],
);
/**
 * The shell comes first so that it lies behind her. Her figure goes in as plain `.svg`, at its own
 * size and from the top left corner, so the shell's middle at 150 has to agree with the middle of
 * the figure.
 */
export const turtle = mix(
  300,
  450,
  oval(150, 310, 126, 116, C.walnut) +
    oval(150, 310, 110, 100, C.green) +
    line('M60 250l40 30l-16 50l-40 14M240 250l-40 30l16 50l40 14M84 330l24 66M216 330l-24 66', '#a5d67a', 7),
  headed(bridesmaid.as({ skin: SHELLED, arms: ['reach', 'show'] }), turtleHead, 190).svg,
  [e('honey-pot'), 240, 236, 100],
);
/**
 * `drinking` and `quenched` are made from her and keep her hair, so the change from one look to
 * the next passes for the same person.
 */
export const thirsty = bridesmaid.as({ hair: 'ponytail', arms: ['hip', 'down'], mood: 'hot' });
export const drinking = thirsty.as({ arms: ['hip', 'show'], holds: { right: 'milkTea' }, mood: 'happy' });
export const quenched = thirsty.as({ mood: 'happy' });
/**
 * The words are fitted into a box 290 wide inside a bubble of 320, which leaves 15 free on each
 * side however long the text gets.
 */
export const terms = mix(
  330,
  150,
  [bubble('left', 320, 100), 165, 75],
  fit(word('渴了，不给钥匙', { size: 60 }), 165, 52, 290, 66),
);

// Along the walls
export const honeymoon = mix(
  260,
  280,
  oval(130, 122, 102, 102, C.yellow) + oval(76, 186, 16, 12, C.amber) + oval(180, 190, 12, 9, C.amber),
  path(
    'M30 108Q34 16 130 14T230 108V150Q218 166 206 150V92Q196 76 186 90V100Q174 114 162 100V76Q132 62 106 74V92Q94 104 82 92V84Q70 74 60 88V134Q46 150 32 134Z',
    '#f2930d',
  ) + line('M60 70Q80 36 120 32', light(0.7), 9),
  [faceOf('love'), 130, 150, 120],
  [e('honeybee'), 226, 246, 60],
);
/**
 * The clock is painted last because it overlaps both mice: it spans 85 to 177, while the left one
 * ends at 112 and the right one begins at 150.
 */
export const burrow = mix(
  260,
  220,
  path('M16 216V120Q20 10 130 10T244 120V216z', C.walnut) + path('M34 216V122Q38 28 130 28T226 122V216z', C.night),
  [happiness(C.amber, C.red), 130, 66, 56],
  [e('mouse-face'), 70, 168, 84],
  [e('mouse-face'), 192, 168, 84],
  [e('alarm-clock'), 131, 152, 92],
);
/**
 * The inner opening, 328 by 436 at 26, 36, has exactly the size of `doors`. With the wardrobe
 * standing at -130 and 500 high, the middle of the opening lies at 370 - 36 - 218 = 116, which is
 * the height the prefab gives the doors.
 */
export const wardrobe = art(
  380,
  500,
  rect(0, 0, 380, 26, C.walnut, 8) +
    rect(8, 16, 364, 476, C.wood, 10) +
    rect(26, 36, 328, 436, '#5a3d3a', 6) +
    line('M30 66H350M26 340H354', C.silver, 8) +
    put(e('dress'), 96, 160, 150) +
    put(e('kimono'), 200, 160, 130) +
    put(e('coat'), 294, 160, 110),
);
/**
 * A picture of its own, so that the script can fade it out and leave the clothes behind it in
 * view.
 */
export const doors = art(
  328,
  436,
  rect(0, 0, 328, 436, C.red, 6) +
    rect(14, 16, 140, 404, light(0.14), 8) +
    rect(174, 16, 140, 404, light(0.14), 8) +
    line('M164 0V436', dark(0.3), 6) +
    put(happiness(C.amber, null), 164, 120, 190),
);
/**
 * Centres shared by `balloons` and `molecule`, which keeps the two bunches alike at first sight.
 * The third point is also the hub of the molecule.
 */
const BALLS = [
  [50, 56],
  [150, 46],
  [100, 130],
  [170, 150],
  [34, 160],
] as const;
/**
 * All strings are drawn in a first pass and the balloons in a second, or strings would run across
 * balloons drawn before them.
 */
export const balloons = art(
  210,
  300,
  BALLS.map(([x, y]) => line(`M${x} ${y}L104 298`, C.paper, 3)).join('') +
    BALLS.map(
      ([x, y], i) => oval(x, y, 33, 39, i % 2 ? C.amber : C.red) + oval(x - 11, y - 14, 7, 10, light(0.5)),
    ).join(''),
);
/**
 * The rods run from each ball to 100, 130. The third ball lies on that very point, so its rod has
 * no length, and the single string starts there.
 */
export const molecule = art(
  210,
  300,
  line('M100 130L104 298', C.paper, 3) +
    BALLS.map(([x, y]) => line(`M${x} ${y}L100 130`, C.steel, 12)).join('') +
    BALLS.map(([x, y], i) => oval(x, y, 30, 30, i % 2 ? C.amber : C.red) + put(print('¥', 42, C.paper), x, y)).join(''),
);
/** On the dress stand, in a faint. */
export const shark = mix(
  280,
  460,
  rect(132, 380, 16, 70, C.walnut) + oval(140, 448, 70, 11, C.walnut),
  path('M140 30Q30 90 24 280H256Q250 90 140 30', light(0.75)),
  path('M92 170L30 230L96 220zM188 170L250 230L184 220zM140 16Q214 80 196 240H84Q66 80 140 16', '#8fa3b8'),
  oval(140, 170, 46, 60, '#eef2f9') +
    path('M104 140q36 50 72 0z', C.wine) +
    path('M106 140l8 14 9-14 8 14 9-14 9 14 8-14 9 14 8-14z', C.white),
  line('M104 92l20 20m0-20l-20 20M156 92l20 20m0-20l-20 20', C.ink, 6),
  path('M88 206H192Q250 300 262 400Q140 430 18 400Q30 300 88 206', C.white) +
    rect(86, 214, 108, 16, C.pink, 8) +
    line('M52 330q88 30 176 0M36 372q104 30 208 0', C.lilac, 5),
  [e('dizzy'), 196, 44, 70],
);
/**
 * One scale, an arc that ends 24 below its start and bulges to the right.
 */
const scale = (x: number, y: number) => `M${x} ${y}q12 12 0 24`;
/**
 * The fins come before the body, which hides their roots, and the clip cuts the coloured patches
 * to the outline of the body. The scales fill three columns and three rows: number 4 gets column 1
 * and row 1, so it starts at 146, 142.
 */
const carp = mix(
  330,
  280,
  path('M226 150Q266 84 318 74Q300 130 308 152Q302 180 322 232Q268 216 226 166z', C.red) +
    path('M92 92Q130 34 200 94z', C.orange),
  clip(
    path('M14 158Q40 84 132 82Q216 86 256 156Q214 226 132 230Q44 228 14 158z', C.ink),
    rect(0, 60, 270, 190, '#fff4ec') +
      oval(120, 90, 66, 44, C.red) +
      oval(206, 190, 56, 40, C.red) +
      oval(40, 176, 40, 30, C.orange) +
      line(
        many(9, (i) => scale(112 + (i % 3) * 34, 112 + Math.floor(i / 3) * 30)),
        dark(0.14),
        5,
      ),
  ),
  oval(62, 140, 9, 10, C.ink) +
    oval(65, 136, 3, 3, C.white) +
    path('M96 108q20 44-2 92', 'none', { stroke: C.amber, 'stroke-width': 8, 'stroke-linecap': 'round' }) +
    line('M20 172q-12 18-6 34M34 184q-4 18 6 30', C.amber, 7),
  [e('ribbon'), 142, 56, 110],
  rect(96, 196, 150, 70, C.amber, 34),
  fit(word('88万', { size: 60, color: C.red }), 171, 231, 118, 52),
);
/**
 * A copy of the carp gets height 232 in place of 280, so the crop drops its lowest 48; `carp`
 * itself stays whole. At width 290 the rest is about 204 high and, before the tilt, reaches from 4
 * to 208. The red front, painted later from 180 on, hides the cut edge.
 */
export const gift = mix(
  340,
  300,
  rect(30, 60, 280, 130, C.wine, 14),
  [cropped({ ...carp, h: 232 }), 170, 106, 290, -10],
  rect(20, 180, 300, 116, C.red, 10) + rect(20, 180, 300, 18, C.amber, 6),
  [word('八万八', { size: 64, color: C.amber }), 170, 248],
);

// In front
export const bride = doll('woman', {
  hair: 'bun',
  hat: 'phoenix',
  wear: 'bride',
  posture: 'sit',
  arms: ['lap', 'mouth'],
  mood: 'cheeky',
});
/**
 * Put first in both `cup` and `milkTea`, so that the vessel stands on it.
 */
const saucer = oval(90, 176, 80, 14, C.paper);
export const cup = mix(
  180,
  190,
  saucer,
  path('M26 96H154Q146 172 90 172T26 96', C.red) + path('M30 92Q90 44 150 92z', C.wine) + oval(90, 62, 14, 9, C.amber),
  [happiness(C.amber, null), 90, 130, 50],
);
/** The bride's shoe sounds like one of meat. */
export const meatShoe = mix(
  200,
  200,
  [e('bone'), 168, 142, 96, 45], // its heel
  [e('high-heeled-shoe', { '#ca0b4a': '#e8635a' }), 100, 100, 190],
  line('M44 66Q60 110 100 140M62 60Q80 100 122 128M30 90Q44 120 74 146', '#ffe3d6', 9),
);
/**
 * Frame and saucer are those of `cup`, so only the vessel gives it away on the table.
 */
export const milkTea = mix(180, 190, saucer, [e('bubble-tea'), 90, 92, 180]);

/**
 * The groom is painted last and covers the left part of the door.
 */
export const cover = photo(
  '#ffd9cf',
  rect(130, 30, 140, 220, C.walnut, 6) + rect(140, 40, 120, 210, '#c98d5b'),
  [happiness(C.red, C.amber), 200, 96, 66],
  [groom.as({ arms: ['hold', 'fist'], holds: { left: 'flowers' } }), 96, 160, 170],
);

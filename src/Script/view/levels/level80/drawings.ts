/*
 * Draws the football match: the stadium with its crowd and goal, ordinary players, and players who
 * are doing something else entirely. Small helpers give the figures a common frame: home and away
 * set the shirts, scene adds the shadow on the ground, and running leans a player forward on top
 * of that. Parts are painted in the order given, so many of the jokes depend on what is drawn
 * before or after the player.
 */
import {
  type Art,
  art,
  banner,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  fit,
  type Look,
  light,
  line,
  lying,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  stand,
  word,
} from '#art/kit/index.ts';

const fans = many(130, (i) => {
  // Five rows of 26, with odd rows moved by 28 so that heads do not line up.
  const [x, y] = [(i % 26) * 58 + (Math.floor(i / 26) % 2) * 28, 240 + Math.floor(i / 26) * 40];
  // Two of every five places are empty seats: i = 0 and 3 give 0 and 1, while 1, 2 and 4 give 2, 4
  // and 3.
  return (i * 7) % 5 < 2
    ? rect(x - 18, y + 8, 36, 22, '#3d4a86', 6)
    : rect(x - 19, y + 10, 38, 30, i % 3 ? '#b8405a' : '#5a86c8', 12) + oval(x, y, 13, 14, '#d9b3a4');
});
/**
 * A faint beam that widens from 100 to 660 on its way down, a halo, and two rows of four lamps.
 */
const floodlight = (x: number): string =>
  path(`M${x - 50} 170L${x - 330} 1000H${x + 330}L${x + 50} 170Z`, light(0.07)) +
  oval(x, 160, 110, 70, light(0.15)) +
  many(8, (i) => oval(x - 48 + (i % 4) * 32, 146 + Math.floor(i / 4) * 30, 13, 13, '#fffbe0'));
export const cheer = (words: string): Art => banner(words, { w: 340, h: 74, ink: C.white });
export const scoreboard = art(
  446,
  136,
  rect(3, 3, 440, 130, C.night, 14, { stroke: C.steel, 'stroke-width': 6 }) +
    fit(word('主队 0:18 客队', { color: C.yellow, font: 'text' }), 223, 68, 400, 80),
);
/**
 * The net covers only a border: the sides, the top and a curved strip along the ground. The middle
 * stays open, so the pitch and players are not crossed by mesh.
 */
const NET = 'M0 0H1500V1800L1420 1500V96H80V1500L0 1800ZM0 1800L80 1680Q750 1790 1420 1680L1500 1800Z';
/**
 * The mesh is two sets of diagonals clipped to that border. They start as far out as x -1800 and
 * 3300 so that they still cover the corners after running 1800 sideways. The ropes end at x 340
 * and 1160, which are 820 apart, the width prefab.ts gives the sleeping keeper; change them
 * together.
 */
const goal =
  clip(
    path(NET, '#000'),
    line(
      many(56, (i) => `M${i * 60 - 1800} 0l1800 1800M${i * 60} 0l-1800 1800`),
      light(0.6),
      4,
    ),
  ) +
  line('M80 1500V96H1420V1500', C.white, 26) +
  line('M80 1370L340 1458M1420 1370L1160 1458', C.butter, 9); // the hammock hangs there
/**
 * Each stripe of grass is 400 high but mostly covered by the next. The visible parts grow from 100
 * to 120 to 140 and so on, which makes the pitch come nearer, and the last one runs past the
 * bottom edge. The goal is painted last, over everything.
 */
export const stadium = mix(
  1500,
  1800,
  rect(0, 0, 1500, 460, '#1d2450'),
  fans,
  rect(0, 430, 1500, 56, C.amber),
  many(8, (i) => rect(0, 486 + i * 90 + i * i * 10, 1500, 400, i % 2 ? '#3fa34d' : '#4db458')),
  line(
    'M0 560H1500M560 560a190 36 0 0 0 380 0M0 1180L170 860H1330L1500 1180M560 860q190-110 380 0M0 1500H1500',
    light(0.75),
    9,
  ),
  floodlight(260),
  floodlight(1240),
  goal,
);

/**
 * Shared by the dribbler, the golfer, the shoveller and the loose balls in prefab.ts.
 */
export const ball = e('soccer-ball', { '#3f5fff': C.ink });
const home = (look: Partial<Look> = {}) => doll('man', { wear: 'tee', colors: [C.red, C.white], ...look });
const away = (look: Partial<Look> = {}) => doll('man', { wear: 'tee', colors: [C.blue, C.navy], ...look });
/**
 * Figures here are 450 high with the shadow at 434, spanning four fifths of the width. It is drawn
 * first, so feet and props stand on it.
 */
const scene = (w: number, ...parts: (Part | string)[]): Art =>
  mix(w, 450, oval(w / 2, 434, w * 0.4, 15, dark(0.2)), ...parts);
const running = (who: Art, ...more: Part[]): Art => scene(340, [who, 160, 222, 300, 10], ...more);

export const runner = running(away({ hair: 'spiky', arms: ['fist', 'flop'], mood: 'shout' }));
export const dribbler = running(away({ hair: 'curly', arms: ['flop', 'fist'], mood: 'smug' }), [ball, 250, 396, 100]);
export const defender = running(home({ hair: 'crew', arms: ['fist', 'fist'], mood: 'nervous' }));
export const puzzled = scene(300, [away({ hair: 'mohawk', arms: ['shrug', 'shrug'], mood: 'speechless' }), 150, 225]);
export const photographer = scene(300, [
  doll('woman', {
    wear: 'hoodie',
    colors: [C.amber],
    hair: 'ponytail',
    posture: 'kneel',
    arms: ['down', 'show'],
    holds: { right: 'camera' },
  }),
  150,
  240,
]);
export const winger = running(away({ hair: 'neat', arms: ['wave', 'flop'], mood: 'happy' }));
export const coach = scene(300, [doll('uncle', { wear: 'suit', arms: ['head', 'head'], mood: 'cry' }), 150, 225]);

/**
 * The same pose as the ordinary runners, with a melon about where the dribbler has the ball.
 */
export const melonKicker = running(home({ hair: 'bowl', arms: ['flop', 'fist'], mood: 'hungry' }), [
  art(
    100,
    100,
    oval(50, 50, 48, 48, '#a6e06a') +
      line('M50 4V96M34 8Q6 50 34 92M66 8Q94 50 66 92', '#17552c', 9) +
      path('M60 50L98 30Q104 52 96 70Z', C.red),
  ),
  260,
  388,
  120,
]);
/**
 * Raised above the usual height, with two short strokes underneath to show the jump.
 */
export const dunker = scene(
  340,
  [home({ hat: 'headband', arms: ['flop', 'high'], mood: 'shout' }), 150, 200, 290, 8],
  [e('basketball'), 270, 84, 120],
  line('M110 420v14M160 424v14', C.white, 5),
);
/**
 * The hands are an oval over the top of the club, and the ball is drawn after the tee so that it
 * sits in front of it.
 */
export const golfer = scene(
  400,
  [home({ hat: ['cap', C.white], arms: ['carry', 'carry'], mood: 'thinking' }), 130, 225],
  line('M130 330L250 424', C.silver, 9),
  line('M244 426h36', C.silver, 22),
  oval(130, 330, 19, 17, C.white),
  path('M322 416h36l-14 14v16h-8v-16Z', C.yellow),
  [ball, 340, 374, 96],
);
/**
 * Blade, soil and ball are stacked in that order. The last oval is a hand laid over the shaft, so
 * it must stay at the end.
 */
export const shoveller = scene(
  420,
  [home({ hair: 'messy', arms: ['hold', 'give'], mood: 'angry' }), 120, 225],
  oval(330, 430, 80, 17, C.walnut),
  line('M80 290L290 356', C.oak, 14),
  path('M280 326L380 346Q420 384 366 402L268 384Z', C.silver),
  oval(334, 356, 46, 15, C.walnut),
  [ball, 336, 308, 96],
  oval(218, 326, 17, 16, C.skin),
);
/**
 * The rabbit comes before the upturned hat, which hides its lower part and makes it look out.
 */
export const conjurer = scene(
  380,
  [away({ hair: 'slick', on: ['curled'], arms: ['wave', 'give'], mood: 'wink' }), 140, 225],
  [e('rabbit-face'), 290, 196, 130],
  [e('top-hat'), 290, 290, 140, 180],
  [e('sparkles'), 340, 100, 64],
);
export const referee = scene(
  340,
  [
    doll('uncle', { wear: 'tee', colors: [C.ink, C.ink], hair: 'balding', arms: ['hip', 'high'], mood: 'greedy' }),
    150,
    228,
  ],
  rect(222, 8, 70, 50, C.blush, 4),
  [e('red-envelope'), 256, 84, 130, 8],
  line('M126 262L150 310L174 262', C.yellow, 4),
  oval(150, 314, 13, 10, C.silver),
);
/**
 * Swimmer, goggles and ring are one inner drawing, so the turn of 118 degrees moves them together,
 * while the splash behind stays upright.
 */
export const diver = mix(430, 320, path('M250 316L220 250L280 280L300 220L336 276L400 230L386 316Z', '#83cbff'), [
  mix(
    300,
    450,
    [doll('man', { wear: 'trunks', hat: ['shower', C.red], arms: ['high', 'high'], mood: 'proud' }), 150, 225],
    [e('goggles'), 150, 156, 150],
    rect(70, 320, 160, 48, C.yellow, 24),
  ),
  200,
  150,
  270,
  118,
]);
export const gardener = scene(
  440,
  [home({ hat: 'straw', posture: 'kneel', arms: ['lap', 'reach'], mood: 'happy' }), 120, 240],
  rect(180, 380, 256, 62, C.walnut, 28),
  [e('pouring-liquid'), 290, 290, 110],
  [e('leafy-green'), 226, 378, 84, -40],
  [e('leafy-green'), 310, 384, 84, -40],
  [e('leafy-green'), 390, 376, 84, -40],
);
/**
 * The table is drawn after all three players and hides their lower parts; the tiles go on top of
 * it.
 */
export const wall = scene(
  600,
  [home({ hair: 'neat', arms: ['cheer', 'cheer'], mood: 'laughing' }), 300, 190, 270],
  [home({ hair: 'afro', posture: 'sit', arms: ['chin', 'give'], facing: 'right', mood: 'thinking' }), 110, 236],
  [home({ hair: 'bald', posture: 'sit', arms: ['give', 'head'], facing: 'left', mood: 'wronged' }), 490, 236],
  line('M190 390v50M410 390v50', C.walnut, 16),
  path('M190 300H410L446 394H154Z', '#17705a', { stroke: C.oak, 'stroke-width': 10 }),
  many(4, (i) => put(e('mahjong-red-dragon'), 222 + i * 52, 340, 68)),
);
/**
 * The plain corner flag and the one with washing share this pole, so they differ only in what
 * hangs there.
 */
const pole = (...on: (Part | string)[]): Art =>
  mix(230, 300, line('M30 296V10', C.white, 9), path('M34 10L110 36L34 64Z', C.yellow), ...on);
const pin = art(
  70,
  190,
  oval(35, 26, 21, 26, C.white) +
    path('M24 44H46Q46 70 64 110Q72 150 54 190H16Q-2 150 6 110Q24 70 24 44Z', C.white) +
    path('M19 76H51L64 110L66 140H4L6 110Z', C.red) +
    line('M25 56h20', C.red, 6),
);
export const skittles = mix(
  230,
  220,
  oval(115, 206, 110, 13, dark(0.2)),
  [pin, 45, 100],
  [pin, 185, 100],
  [pin, 115, 120],
);
export const cornerFlag = pole();
export const laundryFlag = pole(
  line('M30 84Q130 116 220 90V296', C.white, 5),
  [e('socks'), 84, 140, 86],
  [e('briefs'), 170, 136, 90],
);
/**
 * The sleeper lies between two layers of cloth: the far side is drawn before him and the near side
 * after him. The ropes start at the upper corners, where those of the goal end.
 */
export const keeper = mix(
  900,
  330,
  line('M0 10L190 170M900 10L710 170', C.butter, 9),
  path('M170 150Q450 230 730 150Q640 320 450 320T170 150Z', '#d96a2a'),
  [
    lying(doll('uncle', { wear: 'tracksuit', colors: [C.yellow], arms: ['behind', 'behind'], mood: 'asleep' })),
    440,
    160,
    480,
    6,
  ],
  path('M170 160Q450 290 730 160Q640 326 450 326T170 160Z', C.orange),
  line('M230 226Q450 340 670 226', C.butter, 10),
  [e('gloves'), 560, 256, 90],
);

export const cover = photo(
  '#4db458',
  rect(0, 0, 300, 80, '#1d2450'),
  line('M44 250V44H256V250', C.white, 9),
  stand(dribbler, 156, 230, 130),
  line('M0 232H300', light(0.7), 4),
);

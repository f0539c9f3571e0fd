/*
 * Draws a feast full of hidden threats: the hall, the guests at their low tables, the screens
 * behind them and the food in front. Small builders carry the shared parts: `screened` sets a
 * person before a shadow, `seated` puts a table over somebody's knees, and `dish` lays food on a
 * common plate. Within each picture later parts cover earlier ones, and several jokes depend on
 * that order. The exported heights count upwards, as the prefab uses them, while the drawings
 * count downwards, which is why the hall writes `-SCREENS`.
 */
import {
  type Art,
  art,
  C,
  centred,
  type Doll,
  dark,
  dish,
  doll,
  emoji as e,
  letters,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  silhouette,
  steam,
} from '#art/kit/index.ts';

/** The foot of the screens, the far and the near pair of tables, and one's own. */
export const [SCREENS, FAR, NEAR, OWN] = [380, -10, -430, -800];

/**
 * Shared by the hall, the tables, the vessels and the screens, so one change recolours the whole
 * feast.
 */
const [LACQUER, RED, GOLD, BRONZE, SHADOW] = ['#21161a', '#a8231f', '#e0ab4a', '#5f9484', '#7a5230'];
/**
 * A band of square hooks, 60 apart and 36 wide. With 25 of them from -740, the last ends at 736,
 * just inside the hall's edge at 750.
 */
const scrolls = (x: number, y: number, count: number): string =>
  line(
    many(count, (i) => `M${x + i * 60} ${y}v-22h36v14h-18`),
    GOLD,
    5,
  );
/**
 * The origin is the middle of the hall. The floor lines leave the foot of the screens 120 apart
 * and reach the bottom edge 260 apart, and the carpet widens with them. The table at the very
 * bottom is one's own, drawn last so that it lies over the floor.
 */
export const hall = centred(
  1500,
  1800,
  rect(-750, -900, 1500, 540, LACQUER) + rect(-750, -SCREENS, 1500, 1300, '#4a2c28'),
  line(
    many(13, (i) => `M${i * 120 - 720} ${-SCREENS}L${i * 260 - 1560} 900`),
    dark(0.35),
    5,
  ),
  path(`M-110 ${-SCREENS}H110L300 560H-300z`, RED) + line(`M-92 ${-SCREENS}L-266 560M92 ${-SCREENS}L266 560`, GOLD, 8),
  path('M-190-200H190L220-50H-220z', LACQUER) + rect(-220, -50, 440, 26, GOLD, 6),
  oval(0, 260, 150, 80, 'none', { stroke: GOLD, 'stroke-width': 7 }) + oval(0, 260, 110, 54, dark(0.2)),
  rect(-750, -900, 1500, 76, RED) + scrolls(-740, -836, 25),
  path('M-660 520H660L800 900H-800z', RED) + path('M-636 544H636L760 900H-760z', LACQUER) + scrolls(-590, 586, 20),
);
/** One's own hands, at the table's edge. */
export const hand = art(
  170,
  150,
  oval(85, 60, 50, 50, C.skin) +
    line('M62 24v30M85 16v36M108 24v30', C.shade, 6) +
    path('M14 80H156L170 150H0z', C.jade) +
    rect(12, 74, 146, 20, C.paper, 8),
);

/** Somebody before a lit screen, and the shadow on it. */
const screened = (who: Doll, shadow: Art = who): Art =>
  mix(
    350,
    440,
    rect(0, 0, 350, 420, RED, 8) + rect(14, 14, 322, 392, '#f3cf8a') + oval(200, 210, 130, 170, light(0.3)),
    [silhouette(shadow, SHADOW), 206, 220, 240],
    [who, 84, 302, 184],
  );
/**
 * Lays a weapon over the figure without changing the figure's own height, so the shadow keeps the
 * proportions of its owner.
 */
const armed = (who: Doll, ...arms: (Part | string)[]): Art => mix(300, who.h, who.svg, ...arms);
/**
 * Holds flowers in front of the screen; the shadow is made from the same figure with empty hands
 * and a sword added. The two can differ only in what is held, as pose and clothes are shared.
 */
const dancer = doll('man', {
  hair: 'topknot',
  wear: 'robe',
  colors: [C.paper, RED, RED],
  mood: 'happy',
  arms: ['hip', 'raise'],
  holds: { right: 'flowers' },
});
/**
 * Her fan becomes an axe in the shadow.
 */
const maid = doll('woman', {
  hair: 'bun',
  wear: 'maid',
  mood: 'shy',
  arms: ['down', 'raise'],
  holds: { right: 'fan' },
});
/**
 * His scroll becomes a bow with an arrow in the shadow.
 */
const piper = doll('man', {
  hat: 'scholar',
  wear: 'robe',
  colors: [C.jade, C.paper, C.ink],
  mood: 'proud',
  arms: ['hold', 'reach'],
  holds: { right: 'scroll' },
});
export const swordDance = screened(
  dancer,
  armed(
    dancer.as({ holds: {} }),
    path('M250 186V10L264-24L278 10V186z', C.ink) + line('M230 186h68M264 190v50', C.ink, 14),
  ),
);
export const axeMaid = screened(
  maid,
  armed(
    maid.as({ holds: {} }),
    line('M258 300V10', C.ink, 14) +
      path('M258 30Q226 30 206-10Q176 40 206 90Q226 56 258 56Q286 56 300 90Q322 40 300-10Q286 30 258 30', C.ink),
  ),
);
export const archer = screened(
  piper,
  armed(
    piper.as({ holds: {} }),
    line('M236 180Q330 296 236 420', C.ink, 13) +
      line('M236 180L190 296L236 420M170 296H300', C.ink, 6) +
      path('M288 278L316 296L288 314z', C.ink),
  ),
);
/**
 * No second figure is given, so the shadow is her own, umbrella included. That makes her the
 * harmless one among the four screens.
 */
export const servant = screened(
  doll('woman', { hair: 'palace', wear: 'hanfu', mood: 'idle', arms: ['down', 'raise'], holds: { right: 'umbrella' } }),
);

export const cup = art(
  90,
  100,
  path('M0 6L24 16H70L90 2Q76 30 68 62H24Q18 30 0 6', BRONZE) +
    line('M30 60L20 96M62 60L72 96M46 60V92', BRONZE, 9) +
    line('M28 38H64', GOLD, 5),
);
/**
 * What is passed in comes after the dark hollow but before the legs and the top, so it looks as if
 * it were under the table.
 */
const lowTable = (...under: (Part | string)[]): Art =>
  mix(
    400,
    130,
    rect(30, 40, 340, 86, '#150d10'),
    ...under,
    rect(20, 40, 26, 90, RED) +
      rect(354, 40, 26, 90, RED) +
      path('M30 0H370L400 34H0z', '#382227') +
      rect(0, 32, 400, 18, RED, 5),
  );
/**
 * The table reaches from y 270 to 400 and covers the knees. Further parts come last, so a cup at
 * about y 255 stands on the table top.
 */
const seated = (who: Art, ...more: (Part | string)[]): Art =>
  mix(400, 400, [who, 200, 176, 270], [lowTable(), 200, 335], ...more);
/**
 * The common look of the guests; each one then changes mood, arms or beard with `as`.
 */
const guest = (kind: 'man' | 'uncle' | 'grandpa', color: string): Doll =>
  doll(kind, { hair: 'topknot', wear: 'robe', colors: [color, C.paper, C.ink], posture: 'kneel' });
export const host = seated(
  doll('uncle', {
    hat: 'general',
    wear: 'armour',
    on: ['beard'],
    posture: 'kneel',
    mood: 'laughing',
    arms: ['give', 'give'],
  }),
  [e('meat-on-bone'), 100, 260, 80],
  [cup, 310, 254, 60],
);
/**
 * The raised cup is tilted by 140 and has lines of movement beside it, and the note on the front
 * of the table says that its fall is the signal.
 */
export const signaller = seated(
  guest('grandpa', C.plum).as({ on: ['long'], mood: 'evil', arms: ['down', 'raise'] }),
  [cup, 320, 90, 90, 140],
  line('M370 140q10 30 0 60M346 160q8 24 0 46', C.butter, 6),
  ...[60, 110].map((x): Part => [cup, x, 260, 50]),
  rect(110, 322, 180, 64, C.paper, 6) + letters('摔了就上', 200, 354, 42, RED),
);
/**
 * The blade and its hilt come after the figure, so they lie over the sleeves of his bow and stay
 * visible.
 */
export const smiler = seated(
  guest('uncle', C.blue).as({ mood: 'laughing', arms: ['bow', 'bow'] }),
  path('M160 186H290Q276 218 230 216H160z', '#e9eef5') +
    line('M112 198H156', C.walnut, 20) +
    line('M160 182v38', GOLD, 8),
  [e('sparkles'), 300, 176, 50],
  [e('grapes'), 80, 258, 74],
  [cup, 330, 254, 56],
);
/**
 * His robe has the same green as `sleeve`, which is a picture of its own so that it can be taken
 * away. Change both colours together, or the sleeve no longer looks like part of him.
 */
export const toaster = seated(
  guest('man', '#3e7a5a').as({ on: ['moustache'], mood: 'happy', arms: ['down', 'reach'] }),
  [e('peach'), 80, 262, 64],
  [cup, 140, 256, 52],
);
/**
 * The small pale triangle sticks out past the cuff: the tip of a blade, and the one sign of what
 * the sleeve hides.
 */
export const sleeve = art(
  210,
  230,
  path('M4 34Q70 0 170 20Q196 130 164 222Q70 236 40 150z', '#3e7a5a') +
    line('M170 24Q194 130 164 216', C.paper, 16) +
    line('M60 70Q70 150 110 196', dark(0.25), 6) +
    path('M176 60L204 30L190 86z', '#e9eef5'),
);
export const dagger = mix(
  180,
  230,
  path('M70 130V40L90 0L110 40V130z', '#dff5ee') +
    line('M90 124q-14-20 0-40t0-44', C.jade, 7) +
    line('M50 134H130', GOLD, 14) +
    line('M90 144V190', C.jade, 22) +
    oval(90, 166, 28, 22, C.skin),
  [e('dragon-face'), 90, 206, 56],
);
/**
 * He has no table here. It comes with `ambush`, so that the table with the soldiers can be tapped
 * apart from him.
 */
export const eater = mix(400, 330, [
  guest('uncle', C.oak).as({ build: 'round', mood: 'hungry', arms: ['hold', 'raise'], holds: { right: 'chopsticks' } }),
  200,
  176,
  270,
]);
/**
 * Three helmets, 76 wide and 94 apart, run from x 70 to 334 and so fit between the table legs. The
 * bowl and the cup are added outside `lowTable`, since its own parts would end up underneath the
 * top.
 */
export const ambush = mix(
  400,
  170,
  [
    lowTable(
      many(
        3,
        (i) =>
          path(`M${70 + i * 94} 128v-30a38 40 0 0 1 76 0v30z`, C.steel) +
          rect(80 + i * 94, 92, 56, 34, C.skin, 8) +
          oval(97 + i * 94, 106, 6, 8, C.ink) +
          oval(121 + i * 94, 106, 6, 8, C.ink) +
          oval(108 + i * 94, 60, 9, 9, C.red),
      ),
    ),
    200,
    105,
  ],
  [e('bowl-with-spoon'), 90, 30, 70],
  [cup, 320, 26, 54],
);
export const lamp = mix(
  100,
  300,
  oval(50, 46, 48, 48, 'rgba(255,210,120,0.3)'),
  line('M50 90V286M16 292H84', BRONZE, 12) + path('M10 76H90L70 100H30z', BRONZE),
  [e('fire'), 50, 48, 56],
);
/**
 * The body is drawn after the legs and handles and hides where they join; the broth and the
 * pattern then go over the body.
 */
export const cauldron = mix(
  220,
  260,
  [steam(), 110, 50, 110],
  line('M56 200L44 254M164 200L176 254M110 200V246M44 120V88h26M176 120V88h-26', BRONZE, 16) +
    path('M20 116H200Q204 216 110 216T20 116', BRONZE) +
    oval(110, 116, 90, 16, '#c98a3e') +
    scrolls(36, 174, 3),
);

/**
 * One plate for the four dishes, so the two with a threat do not stand out by their tableware.
 */
const PLATE = { w: 300, h: 210, deep: 96, color: RED, inside: '#e9d7b4' };
/**
 * The fish is drawn over the sword and covers about x 85 to 255, which leaves the hilt at one end
 * and the point, at 300, to be seen.
 */
export const fishSword = dish(
  PLATE,
  line('M20 116H70', C.walnut, 20) + line('M72 88v56', GOLD, 12) + path('M76 102H262L300 116L262 130H76z', '#e9eef5'),
  [e('fish'), 170, 116, 170, 0, true],
);
/**
 * Three creases meet near the top of the bun, at 38 above its middle, so they move along with it.
 */
const bun = (x: number, y: number, color: string = C.paper): string =>
  oval(x, y, 50, 42, color) + line(`M${x} ${y - 38}l-20 22M${x} ${y - 38}v26M${x} ${y - 38}l20 22`, dark(0.2), 5);
/**
 * The fuse starts at y 44, inside the grey bun whose top is at 38. It is drawn before that bun, so
 * its end disappears behind it.
 */
export const bombBuns = dish(
  PLATE,
  bun(96, 130) + bun(204, 130, '#f4ead6') + line('M150 44q4-30 36-24', C.oak, 8) + bun(150, 80, '#77727c'),
  [e('collision'), 198, 22, 56],
);
export const fruit = dish(PLATE, [e('grapes'), 100, 110, 120], [e('peach'), 196, 124, 96]);
/**
 * The skull's greys are replaced by the green of the vapour. The green surface comes last because
 * it has to lie over the cup.
 */
export const poison = mix(
  180,
  270,
  line('M90 150q-26-24 0-50', '#9be06a', 14),
  [e('skull', { '#d3d3d3': '#9be06a', '#e6e6e6': '#9be06a' }), 90, 62, 104],
  [cup, 90, 200, 126],
  oval(92, 152, 34, 8, '#9be06a'),
);
export const chopsticks = art(50, 180, line('M10 6L14 174M36 6L40 174', GOLD, 9));
export const standard = mix(
  90,
  300,
  line('M45 0V296M20 296H70M4 20H86', GOLD, 7),
  path('M6 24H84V170L45 200L6 170z', RED) + letters('楚', 45, 92, 60, GOLD),
);
/**
 * Each bell is 12 shorter than the one to its left, from 84 down to 48.
 */
export const bells = mix(
  260,
  150,
  line('M10 146V12H250V146', GOLD, 14),
  many(
    4,
    (i) =>
      line(`M${50 + i * 54} 18v20`, GOLD, 4) + path(`M${36 + i * 54} 36h28l10 ${84 - i * 12}q-24-14-48 0z`, BRONZE),
  ),
);
export const candle = mix(
  50,
  110,
  line('M25 60V104M8 106H42M8 62H42', BRONZE, 8) + rect(17, 30, 16, 30, C.paper, 3),
  oval(25, 18, 22, 22, 'rgba(255,210,120,0.3)') + oval(25, 18, 7, 13, C.yellow),
);
export const roast = dish(PLATE, [e('meat-on-bone'), 150, 116, 150]);

export const cover = photo(
  LACQUER,
  path('M110 120H190L250 244H50z', RED),
  [host, 150, 130, 200],
  [lamp, 46, 140, 46],
  [lamp, 254, 140, 46],
);

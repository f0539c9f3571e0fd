/*
 * Draws the room, its figures and its props as vector pictures, each in its own pixel grid with y
 * growing downward. Small builders such as the lamp, bird and burner hold the shared shape, and
 * the exports pass in what differs, so an ordinary thing and its modern twin keep the same
 * outline. In a mix, a bare string is drawn straight in the picture's grid, while a list places
 * another picture by its middle and a size. What comes later is painted over what came before, so
 * many pieces depend on their order to hide ends and joints. The prefab sets the finished pictures
 * in the room.
 */
import {
  type Art,
  art,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  faded,
  glow,
  jar,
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
  silhouette,
  stand,
  treasureChest,
  word,
} from '#art/kit/index.ts';

/** Where the wall meets the floor, and the tops of the sideboard and of the desk. */
export const [FLOOR, SIDEBOARD, DESK] = [-300, -80, -600];

const [WALL, WOOD, SILK, NIGHT, LED] = ['#4f9488', '#5a3a3c', '#bfe6d6', '#1f3556', '#5ff2ff'];
/**
 * The night scene is a plain string in the chamber's own grid, not a picture of its own. It fills
 * x 70 to 670 and y 220 to 820, a little more than the round window of radius 260 at 370, 520 that
 * clips it. The remainders scatter the stars the same way each time: star 3 gets x 120 + 591 % 520
 * = 191 and y 260 + 279 % 340 = 539. The hills come last and cover the low stars.
 */
const view =
  rect(70, 220, 600, 600, NIGHT) +
  glow(250, 400, 230, '#fff6c9', 0.6) +
  oval(250, 400, 84, 84, '#fff3c0') +
  many(14, (i) => oval(120 + ((i * 197) % 520), 260 + ((i * i * 31) % 340), 3, 3, C.butter)) +
  path('M70 700L200 590L300 680L440 570L670 720V820H70z', '#2c5468') +
  path('M70 760Q300 660 670 770V820H70z', '#2f6d70');
/**
 * Measured from the middle of this 1500 by 1800 picture with y pointing up, the floor edge at 1200
 * is 900 - 1200 = -300 and the sideboard top at 980 is -80. These are FLOOR and SIDEBOARD, so move
 * the drawing and the constants together. The floor boards fan out for depth: board 0 runs from x
 * 0 to -330, board 4 from 760 to 750, almost upright. The bed's posts and rails are painted after
 * its curtains and so cover their edges.
 */
export const chamber = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1200, WALL) + glow(370, 520, 700, '#e6fff0', 0.45) + rect(0, 1010, 1500, 190, '#3d756f'),
  rect(0, 1200, 1500, 600, '#35605f') +
    line(
      `${many(9, (i) => `M${i * 190} 1200L${i * 270 - 330} 1800`)}M0 1320h1500M0 1470h1500M0 1660h1500`,
      dark(0.2),
      5,
    ) +
    oval(720, 1440, 400, 120, light(0.16)) +
    rect(0, 1186, 1500, 18, WOOD),
  rect(0, 0, 1500, 70, WOOD) + many(15, (i) => rect(22 + i * 100, 70, 56, 22, WOOD, 4)),
  oval(370, 520, 284, 284, WOOD) + clip(oval(370, 520, 260, 260, '#000'), view),
  // The bed, with its curtains drawn back.
  rect(820, 430, 620, 680, '#2b4d55') +
    line(many(7, (i) => `M${880 + i * 84} 470V1000`) + many(6, (i) => `M830 ${520 + i * 84}h600`), light(0.1), 6) +
    rect(810, 1010, 640, 90, '#f1e6c8', 24) +
    rect(1250, 950, 160, 70, C.wine, 30) +
    path(
      'M830 440H950Q930 700 866 800Q900 920 890 1060H830zM1430 440H1310Q1330 700 1394 800Q1360 920 1370 1060H1430z',
      SILK,
    ) +
    rect(800, 400, 36, 850, WOOD) +
    rect(1424, 400, 36, 850, WOOD) +
    rect(776, 370, 708, 70, WOOD, 14) +
    rect(800, 1090, 660, 110, WOOD) +
    many(4, (i) => rect(852 + i * 144, 1114, 124, 60, '#7c5148', 22) + oval(914 + i * 144, 1144, 12, 12, C.amber)),
  rect(50, 980, 660, 34, WOOD, 10) +
    rect(74, 1014, 612, 200, '#7c5148') +
    many(3, (i) => rect(94 + i * 196, 1036, 180, 150, WOOD, 10) + oval(184 + i * 196, 1110, 14, 14, C.amber)) +
    rect(74, 1210, 34, 34, WOOD) +
    rect(652, 1210, 34, 34, WOOD),
);

/**
 * The content goes on after the glowing body but before the two wooden caps, so whatever reaches y
 * 180 is tucked under the lower cap. Content has to stay inside x 20 to 160 to look enclosed.
 */
const lamp = (inside: string): Art =>
  mix(
    180,
    230,
    line('M90 0V50M90 190v36', C.amber, 7) + rect(20, 50, 140, 136, '#ffe9b8', 44) + inside,
    rect(50, 38, 80, 18, WOOD, 6) + rect(50, 180, 80, 18, WOOD, 6),
  );
export const lantern = lamp(rect(78, 128, 24, 52, C.red, 4) + path('M90 76Q116 112 90 126Q64 112 90 76', C.orange));
/**
 * Only the content differs from the lantern, three slanted bars of light on a screw base in place
 * of a candle and flame, so the player has to look inside.
 */
export const bulbLantern = lamp(
  line('M66 88l48-10M66 108l48-10M66 128l48-10', '#7cc7e8', 15) +
    rect(70, 136, 40, 22, C.white, 5) +
    rect(78, 156, 24, 24, C.steel),
);
/**
 * The panel ends at y 150 and the lower 60 are kept for the breeze, whose five strokes run from
 * 160 to 204. The brush words sit left of the middle, at 172, to leave room for the temperature at
 * 352.
 */
export const airPlaque = mix(
  460,
  210,
  rect(0, 0, 460, 150, '#eef3ee', 26) + rect(24, 112, 412, 24, '#51606a', 10),
  [word('清风徐来', { font: 'brush', size: 58, color: WOOD }), 172, 60], // the ring leaves the corners free
  letters('26℃', 352, 60, 49, C.jade) +
    line(
      many(5, (i) => `M${70 + i * 80} 160q-14 22 0 44`),
      C.sky,
      8,
    ),
);
/**
 * The extra parts are painted after the body, so they lie in front of it. They use the bird's 240
 * by 220 grid, where the body's middle is at 130, 92.
 */
const bird = (...more: (Part | string)[]): Art =>
  mix(
    240,
    220,
    line('M150 96l76 14M150 100l70 30', C.amber, 5) +
      oval(130, 92, 50, 24, C.white) +
      line('M96 88Q60 90 46 62', C.white, 15),
    oval(42, 58, 14, 12, C.white) + oval(44, 48, 8, 5, C.red) + path('M30 54L2 64L32 66z', C.amber),
    ...more,
  );
/**
 * The masts start at y 80, on the bird's back, and end under the rotors. The parcel hangs from a
 * cord that runs from 114 to 140 and ends at 214, just inside the height of 220.
 */
export const craneDrone = bird(
  line('M126 80L96 40V26M136 80L186 40V26', C.silver, 8) + oval(96, 22, 42, 7, C.sky) + oval(186, 22, 42, 7, C.sky),
  line('M130 114v26', C.silver, 5) + rect(74, 136, 112, 78, C.oak, 6) + letters('快递', 130, 176, 50),
);

/**
 * The proportions must stay 590 by 650, the size of the node that holds the cloth. The folds stand
 * 59 apart and bend by 12 to the left or right in turn. The sitting shadow at 0.3 hints at who is
 * behind, and the paper note is painted over it.
 */
export const curtain = art(
  590,
  650,
  rect(0, 0, 590, 650, SILK) +
    line(
      many(10, (i) => `M${30 + i * 59} 0q${i % 2 ? 12 : -12} 320 0 650`),
      '#93ccb8',
      9,
    ) +
    line('M295 0V650', '#5fa48f', 8) +
    put(
      faded(silhouette(doll('man', { hat: 'scholar', posture: 'sit', wear: 'robe' }), '#2f6d70'), 0.3),
      295,
      420,
      400,
    ) +
    rect(250, 130, 90, 170, C.paper, 8) +
    put(word('勿扰', { font: 'brush', size: 64, color: C.wine, vertical: true }), 295, 215),
);
/**
 * The words repeat WAKE in script.ts, which also names the voice line, so a change to one needs
 * the same change in the other. The bubble's body stops at y 130, and the tail uses the rest.
 */
export const wakeCall = mix(
  560,
  170,
  rect(0, 0, 560, 130, C.white, 50) +
    path('M70 120l-30 50l90-50z', C.white) +
    letters('小白小白，起床写诗啦！', 280, 65, 46),
);
/**
 * As wide as the curtain, 590, and placed at that same width, so the rail spans the opening that
 * the cloth leaves.
 */
export const motor = mix(
  590,
  150,
  rect(0, 14, 590, 30, C.silver, 14) + many(12, (i) => oval(22 + i * 50, 29, 7, 7, C.steel)),
  rect(170, 0, 250, 130, C.white, 22) + rect(188, 20, 214, 90, C.night, 12) + letters('已打开', 295, 65, 58, LED),
  line('M130 70l-36 26l36 26M460 70l36 26l-36 26', LED, 14),
);
/**
 * Shared by the gamer and the cover. Each calls as() with only what differs, so a change of robe
 * or beard here reaches both.
 */
const poet = doll('man', { hair: 'topknot', hat: 'scholar', wear: 'robe', colors: [C.paper, C.jade], on: ['goatee'] });
/**
 * The game controller comes after the figure, which puts it in front of the two holding hands.
 */
export const gamer = mix(
  300,
  400,
  stand(poet.as({ hat: 'headphones', posture: 'sit', arms: ['hold', 'hold'], mood: 'shout' }), 150, 400),
  [e('video-game'), 150, 326, 140],
);

/**
 * The sticks are painted first and start at y 122, so the rim, which covers y 120 to 140, hides
 * their lower ends. Sticks that ended above 120 would float.
 */
const burner = (sticks: string): Art =>
  mix(
    200,
    220,
    sticks,
    line('M60 190l-8 24M140 190l8 24', C.oak, 16) +
      path('M26 130H174Q174 204 100 204T26 130', C.amber) +
      rect(14, 120, 172, 20, C.oak, 10),
  );
/**
 * The burner's markup is taken out through svg and laid in a picture of the same 200 by 220, so
 * its coordinates need no shift. The three thick antennas replace incense sticks, and the four
 * lamps take the two colours in turn, at x 64, 88, 112 and 136.
 */
export const router = mix(
  200,
  220,
  burner(line('M48 122L30 56M100 122V76M152 122L170 56', C.ink, 13)).svg,
  line('M62 26q38-34 76 0M78 46q22-20 44 0', LED, 9) +
    many(4, (i) => oval(64 + i * 24, 164, 7, 7, i % 2 ? C.leaf : LED)),
);
/**
 * The plain partner of the router: the same vessel with thin sticks, and smoke where the router
 * has its signal arcs.
 */
export const censer = burner(
  line('M72 122L64 66M100 122V56M128 122L136 66', C.wood, 6) + line('M100 48q-16-14 0-24t0-22', light(0.7), 6),
);
/**
 * The cable comes first because it begins at y 380, inside the scabbard, which then covers its
 * end. The charge blocks rise in steps of 38, from y 326 to 212. The lower three are green and the
 * top one is grey, so it reads as three quarters full.
 */
export const sword = mix(
  180,
  440,
  line('M80 380Q80 430 130 424T150 350', C.white, 8) +
    rect(122, 296, 56, 62, C.white, 10) +
    rect(136, 322, 28, 34, C.silver, 4),
  line('M80 20V90', C.wine, 20) + oval(80, 18, 17, 17, C.amber) + rect(34, 86, 92, 20, C.amber, 10),
  rect(52, 104, 56, 280, C.ink, 20) + many(4, (i) => rect(64, 326 - i * 38, 32, 30, i < 3 ? C.leaf : C.steel, 5)),
  [e('high-voltage'), 80, 156, 62],
);
/**
 * The vase is painted last, and its mouth at y 130 hides the stems, which start at 140. The
 * blossoms step 21 to the right while the remainder spreads their heights, giving y 30, 67, 44,
 * 81, 58 and 35.
 */
export const vase = mix(
  160,
  270,
  line('M80 140Q70 70 30 30M78 110Q100 60 136 44', WOOD, 7),
  many(6, (i) => oval(30 + i * 21, 30 + ((i * 37) % 60), 12, 12, C.blush)),
  path('M60 130H100V160Q150 200 112 270H48Q10 200 60 160z', '#e3f0f4') + line('M40 214q20-16 40 0t40 0', C.blue, 7),
);
/**
 * The pile is built from the bottom up: scroll 0 lies at y 90, scroll 1 at 50 and scroll 2 at 10,
 * each 8 further right. Rows 40 apart with scrolls 38 thick leave a thin gap.
 */
export const scrolls = mix(
  190,
  130,
  many(
    3,
    (i) =>
      rect(6 + i * 8, 90 - i * 40, 170, 38, i % 2 ? C.butter : C.paper, 19) +
      rect(80 + i * 8, 90 - i * 40, 14, 38, C.wine),
  ),
);
/**
 * The handles reach down to y 100 and the pot starts at 90, so the pot has to come last to hold
 * them.
 */
export const brushes = mix(
  110,
  170,
  line('M36 100L22 36M56 100V24M76 100L90 40', C.oak, 9) +
    line('M22 36L17 12M56 24V2M90 40l5-24', C.ink, 13) +
    rect(20, 90, 72, 80, C.jade, 10),
);
export const draft = mix(220, 90, path('M24 0H196L220 90H0z', C.paper), [
  word('床前明', { font: 'brush', size: 52, color: C.ink }),
  110,
  46,
]);
/**
 * The desk top is seen from above between y 0 and 110. At its place in the room that covers
 * heights from -540 down to -650, with DESK at -600 in between, so the things on the desk take a y
 * near DESK.
 */
export const lowDesk = art(
  760,
  290,
  rect(40, 110, 44, 180, WOOD) +
    rect(676, 110, 44, 180, WOOD) +
    path('M50 0H710L760 110H0z', '#96604f') +
    rect(0, 110, 760, 40, WOOD, 8),
);
/**
 * The badge has radius 32 around 178, 32, so it just touches the top and right edges of the
 * picture. Moving it outward would cut it off.
 */
export const tablet = mix(
  210,
  170,
  rect(0, 0, 210, 156, C.ink, 16) + rect(12, 12, 186, 132, '#e9efe9', 6) + rect(60, 156, 90, 14, WOOD),
  rect(24, 28, 110, 26, C.white, 10) + rect(90, 66, 96, 26, C.leaf, 10) + rect(24, 104, 130, 26, C.white, 10),
  oval(178, 32, 32, 32, C.red) + letters('9', 178, 32, 54, C.white),
);
/**
 * Makes one chat line as markup in the chat's grid. Rows count from 0 and are 88 apart; row 4 has
 * its middle at 482, and a row 5 at 570 would run into the closing hint at 580.
 */
const message = (words: string, row: number, own: boolean): string => {
  // The width allows 30 for each character plus 36 of padding, so 8 characters give 276. A line of
  // 13 characters from the other side still ends at 526, but 14 would end at 556, past the
  // screen's edge at 544.
  const [w, y] = [words.length * 30 + 36, 130 + row * 88];
  // Own lines are fixed at their right end: with a width of 276 the bubble starts at 184 and ends
  // at 460. The others start at 100 and grow to the right.
  const [face, left] = own ? [500, 460 - w] : [60, 100];
  // The name plate is 56 wide, which leaves 12 between it and the bubble on both sides. The words
  // are centred on the bubble, at 238 for an incoming line of 276.
  return (
    rect(face - 28, y - 28, 56, 56, own ? C.jade : C.oak, 10) +
    letters(own ? '白' : '甫', face, y, 34, C.white) +
    rect(left, y - 30, w, 60, own ? '#b5ea8c' : C.white, 14) +
    letters(words, left + w / 2, y, 28)
  );
};
/**
 * The screen runs down to the lower edge without a frame. The script raises the middle of the
 * picture to only 0.4 of its height above the mask's lower edge, so the last tenth, below y 630,
 * hangs out of sight. Keep words above that.
 */
export const chat = art(
  560,
  700,
  rect(0, 0, 560, 700, C.ink, 36) +
    rect(16, 16, 528, 684, '#e9efe9', 22) +
    letters('杜甫', 280, 56, 36) +
    message('白哥，又梦见你了', 0, false) +
    message('给你写了十五首诗', 1, false) +
    message('在吗？', 2, false) +
    message('刚写好《赠汪伦》', 3, true) +
    message('……汪伦是谁？', 4, false) +
    letters('点一下收起', 280, 580, 26, C.steel),
);
/**
 * One even colour, so the small tile can be stretched over a large node without showing it.
 */
export const shade = art(8, 8, rect(0, 0, 8, 8, dark(0.55)));

export const skate = mix(
  200,
  150,
  path('M4 36Q10 70 60 62Q110 76 176 30Q196 60 190 106H30Q0 90 4 36', C.rose) + rect(24, 98, 168, 14, C.paper, 7),
  [e('cherry-blossom'), 64, 80, 42],
  [e('cherry-blossom'), 150, 76, 36],
  many(3, (i) => oval(52 + i * 56, 128, 20, 20, LED) + oval(52 + i * 56, 128, 7, 7, C.ink)),
);
/**
 * The second boot is the same shape in another colour, moved 84 right and 8 down, and partly
 * covers the first. The pair ends at x 190 and y 130, inside the picture.
 */
export const boots = mix(
  200,
  130,
  many(2, (i) =>
    move(path('M50 0H104V110H0Q0 76 50 70z', i ? C.night : C.ink) + rect(0, 106, 106, 16, C.paper, 6), i * 84, i * 8),
  ),
);
/**
 * The side brushes come first so that the round body covers their inner ends. The shell and its
 * markings follow, then the white plate with the power sign and the strip of light.
 */
export const turtle = mix(
  260,
  150,
  line('M60 124l-44 18M60 124l-50-4M200 124l44 18M200 124l50-4', C.silver, 6),
  oval(30, 76, 28, 22, '#8fc95a') + oval(22, 70, 5, 5, C.ink),
  rect(40, 70, 200, 62, C.ink, 28) +
    oval(140, 70, 100, 42, '#6fae58') +
    line('M70 48l30 22l-24 28M210 48l-30 22l24 28', dark(0.3), 6),
  oval(140, 68, 34, 22, C.white) +
    line('M130 60a15 11 0 1 0 20 0M140 54v14', C.blue, 5) +
    rect(110, 116, 60, 8, LED, 4),
);
const servant = doll('boy', { hair: 'buns', wear: 'servant' });
/**
 * The ring has no fill, only a stroke 18 wide, so the phone shows in its middle. The lamp stand is
 * painted first and ends behind the ring.
 */
export const streamer = mix(
  340,
  400,
  stand(servant.as({ mood: 'wink', arms: ['heart', 'heart'] }), 110, 400),
  line('M268 230V350l-40 44M268 350l40 44', C.ink, 9) +
    oval(268, 170, 56, 56, 'none', { stroke: '#fffbe0', 'stroke-width': 18 }),
  [e('mobile-phone'), 268, 174, 80],
);
export const maid = doll('woman', {
  hair: 'cloud',
  wear: 'maid',
  mood: 'sleepy',
  arms: ['down', 'show'],
  holds: { right: 'paperFan' },
});
export const chest = treasureChest();
/**
 * The order is lid, food, body. The cup reaches below y 124, where the body begins, so the body
 * must come last for the food to seem to stand inside.
 */
export const coldChest = mix(
  280,
  240,
  rect(14, 0, 252, 110, C.wood, 24) + rect(32, 16, 216, 94, '#d8f6ff', 12),
  [e('cup-with-straw'), 76, 84, 110],
  [e('soft-ice-cream'), 146, 76, 110],
  [e('ice'), 212, 100, 80],
  rect(6, 124, 268, 116, C.oak, 12) + rect(70, 150, 140, 62, C.night, 10) + letters('-18℃', 140, 181, 44, LED),
);
export const footboard = art(
  520,
  90,
  path('M24 0H496L520 56H0z', '#96604f') +
    rect(0, 56, 520, 16, WOOD) +
    rect(20, 70, 30, 20, WOOD) +
    rect(470, 70, 30, 20, WOOD),
);
export const mat = art(
  860,
  250,
  path('M50 0H800L860 250H0z', '#8fa074') +
    path('M66 16H786L838 234H22z', 'none', { stroke: C.wine, 'stroke-width': 8 }),
);
/**
 * Placed with its foot at -875 and at its full height of 60, the stand has its top at -815. The
 * middle jar stands exactly there, and the outer two are 15 lower, nearer the viewer.
 */
export const jarStand = art(
  320,
  60,
  rect(0, 0, 320, 30, '#96604f', 8) + rect(16, 28, 30, 32, WOOD) + rect(274, 28, 30, 32, WOOD),
);
export const inkstone = art(
  100,
  50,
  rect(0, 6, 100, 44, '#51606a', 14) + oval(42, 26, 30, 13, C.night) + rect(76, 0, 12, 34, C.ink, 3),
);
/**
 * A stroke of 14 around radius 22 makes a ring from 15 to 29, which just fits the width of 60. The
 * cord breaks off between y 60 and 110, so the hole of the ring stays open.
 */
export const pendant = (color: string): Art =>
  art(
    60,
    170,
    line('M30 0V60M22 110v56M30 110v58M38 110v56', C.red, 5) +
      oval(30, 82, 22, 22, 'none', { stroke: color, 'stroke-width': 14 }),
  );

export const cover = photo(
  WALL,
  oval(200, 110, 82, 82, WOOD) + oval(200, 110, 72, 72, NIGHT) + oval(216, 90, 28, 28, '#fff3c0'),
  [poet.as({ mood: 'drunk', arms: ['hip', 'raise'], holds: { right: 'gourd' } }), 100, 160, 150],
  [jar(), 240, 214, 70],
);

/*
 * Draws the undersea palace, its feast and the creatures that hide or quarrel there, and the
 * cover. Small helpers return strings of shapes, which are joined with + and become a picture only
 * inside art or mix; finished pictures are placed as lists of position, width and angle. Later
 * shapes cover earlier ones, so the order within a picture decides what is in front.
 */
import {
  type Art,
  art,
  C,
  clip,
  dark,
  dish,
  doll,
  emoji as e,
  flip,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  plaque,
  put,
  rect,
  steam,
  word,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

/** Where dishes stand on the table. */
export const TABLE = -200;

/**
 * Shared by the sea floor and smaller pieces: REEF also colours the portholes, the needle's eye
 * and the hole in the net.
 */
const [SEA, SAND, REEF] = ['#0f6674', '#4f9c94', '#0c4a5c'];
/**
 * Returns shapes, not a picture, so it can be joined to others in the sea floor and on the cover.
 */
const bubble = (x: number, y: number, r: number): string =>
  oval(x, y, r, r, light(0.1), { stroke: light(0.45), 'stroke-width': 3 });
/**
 * A curved roof with x at its middle and w as half its width. The ridge runs from 120 - w to w -
 * 120, so w must be greater than 120; for 290 it spans -170 to 170. The nine ribs are then 40
 * apart and lean further outwards the further they are from the middle.
 */
const roof = (x: number, y: number, w: number): string =>
  move(
    path(
      `M${-w} 50Q${70 - w} 70 ${120 - w} -30H${w - 120}Q${w - 70} 70 ${w} 50Q${w - 20} 104 ${w - 80} 100H${80 - w}Q${20 - w} 104 ${-w} 50`,
      '#35b5a5',
    ) +
      line(
        many(9, (i) => `M${((i - 4) * (w - 130)) / 4} -22l${(i - 4) * 10} 114`),
        dark(),
        6,
      ) +
      line(`M${115 - w} -32H${w - 115}`, C.amber, 14),
    x,
    y,
  );
/**
 * Both storeys are centred on x 570. Columns and arches share the step of 215, which keeps the
 * arches between the columns: the first arch, 275 to 435, stands between columns ending at 268 and
 * starting at 441.
 */
const palace =
  rect(400, 330, 340, 160, '#187f8c') +
  roof(570, 270, 290) +
  rect(220, 560, 700, 470, '#187f8c') +
  many(3, (i) => path(`M${275 + i * 215} 1030V740a80 80 0 0 1 160 0v290`, '#0d5666')) +
  many(4, (i) => rect(226 + i * 215, 560, 42, 470, '#c4586a')) +
  roof(570, 490, 460) +
  put(plaque('东海龙宫'), 570, 420, 280);
/**
 * Drawn around its own origin and then moved as a whole, so mast, sail and hull tilt together by
 * 12.
 */
const wreck = move(
  line('M20 -40V-380M-90 -290H130', '#3d4f55', 18) +
    path('M-80 -284H120L104 -170L70 -200L40 -130L0 -190L-70 -150Z', '#7fb3ad') +
    path('M-260 -90L-150 -40H260V130H-120Q-220 60 -260 -90', '#4b5a58') +
    line('M-215 10H260M-175 70H260', dark(0.3), 6) +
    many(3, (i) => oval(i * 100 - 70, 4, 26, 26, REEF, { stroke: '#a39a62', 'stroke-width': 8 })),
  1290,
  790,
  1,
  12,
);
/**
 * The sand is painted after palace and wreck and buries their lower edges. Ripples and bubbles are
 * scattered by remainders instead of chance, so the picture is the same at each drawing. Bubble 4,
 * for example, lands at 1724 % 1480 = 244 and 1072 % 960 = 112, with radius 7.
 */
export const seaFloor = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, SEA) +
    path('M0 0H1500V150Q1100 230 750 160T0 190', '#178494') +
    many(4, (i) => path(`M${200 + i * 350} 0h120L${160 + i * 350} 1100h-260Z`, light(0.05))),
  path('M0 760Q120 640 260 800T700 820T1500 640V1200H0', '#0e5868') + palace + wreck,
  path('M0 1020Q500 980 980 1010Q1100 880 1500 900V1800H0', SAND) +
    path('M0 1440Q400 1360 800 1430T1500 1400V1800H0', '#69b0a0') +
    line(
      many(16, (i) => `M${(i * 397) % 1400} ${1120 + ((i * 173) % 640)}q30 -14 60 0t60 0`),
      light(0.14),
      6,
    ),
  path('M0 1560Q140 1520 230 1680T520 1800H0ZM1500 1600Q1380 1600 1330 1720T1120 1800H1500Z', REEF),
  many(26, (i) => bubble((i * 431) % 1480, (i * i * 67) % 960, 7 + (i % 4) * 5)),
);

/**
 * The three strands start near the lower edge, so the picture can be stood on the ground by its
 * foot.
 */
export const kelp = (color: string): Art =>
  art(
    120,
    380,
    line('M30 374q-36 -60 0 -120t0 -120M62 374q40 -86 0 -180t6 -180M92 374q30 -50 0 -100t6 -90', color, 20),
  );
/**
 * It looks to the left, with the tail at the right edge; whoever needs it the other way has to
 * mirror it. The belly colour also paints the fin on its back.
 */
export const fish = (color: string, belly: string = C.butter): Art =>
  art(
    200,
    120,
    path('M140 60L196 18Q180 60 196 102Z', color) +
      path('M60 24Q90 -6 120 30Z', belly) +
      oval(80, 62, 76, 42, color) +
      path('M14 80Q80 122 144 82Q80 92 14 80', belly) +
      path('M84 58l32 -10v28Z', dark()) +
      oval(38, 52, 12, 12, C.white) +
      oval(35, 52, 7, 7, C.night),
  );
/**
 * One fish leads on the left and two follow, all looking the way they swim.
 */
export const school = (color: string): Art =>
  mix(260, 150, [fish(color), 60, 80, 100], [fish(color), 170, 36, 100], [fish(color), 200, 116, 100]);

/**
 * The emoji is flipped to turn the dragon's face round. The doll's skin is set to green because
 * his hands still show beside the new head.
 */
export const king = headed(
  doll('uncle', { wear: 'emperor', arms: ['cheer', 'show'], skin: '#00d26a', holds: { left: 'wine' } }),
  flip(e('dragon-face')),
  210,
);
/**
 * The skin is pink for the same reason as the king's green: hands and head have to match.
 */
export const guest = headed(
  doll('aunt', { wear: 'hanfu', arms: ['show', 'hip'], skin: C.pink, holds: { left: 'chopsticks' } }),
  e('octopus'),
  210,
);
/**
 * The scallops of the cloth follow the round edge by a sine: the outer ones hang at y 150, the
 * middle one at 198. The table top comes last and covers their upper parts.
 */
export const table = art(
  980,
  290,
  rect(110, 120, 90, 166, '#b25a6c', 30) +
    rect(780, 120, 90, 166, '#b25a6c', 30) +
    oval(490, 120, 486, 90, '#d98591') +
    many(13, (i) => oval(70 + i * 70, 150 + Math.sin((i / 12) * Math.PI) * 48, 40, 26, '#d98591')) +
    oval(490, 96, 486, 90, '#fbe0d4'),
);
/**
 * Any food is brought to a width of 110, so different dishes look alike in size on the table.
 */
export const served = (food: Art): Art => dish({ w: 180, h: 130, deep: 44, inside: C.sky }, [food, 90, 62, 110]);
/**
 * The red oval inside the rim is the soup, painted after the pot so that it appears to fill it.
 */
export const pot = mix(
  280,
  190,
  line('M34 60H10v40h28M246 60h24v40h-28', '#b0762c', 12) +
    path('M26 26H254V120Q250 186 180 186H100Q30 186 26 120Z', '#dd9c3e') +
    oval(140, 26, 116, 22, '#b0762c') +
    oval(140, 28, 102, 15, '#e8553d'),
  [word('汤', { size: 84, color: C.walnut, font: 'brush' }), 140, 112],
);
/**
 * Feet, tail and head come before the shell, which hides where they join. With its amber knob and
 * rim the shell looks like a lid, and the picture is 280 wide, just like the pot.
 */
export const turtle = mix(
  280,
  130,
  oval(70, 116, 30, 12, C.leaf) +
    oval(210, 116, 30, 12, C.leaf) +
    path('M244 96l32 8l-32 10', C.leaf) +
    oval(34, 84, 32, 28, C.leaf) +
    oval(26, 76, 6, 7, C.night) +
    line('M12 96q12 6 22 0', C.green, 4),
  oval(150, 16, 20, 14, C.amber) +
    path('M52 108Q60 22 150 22T248 108Z', C.green) +
    line('M120 48h60l20 30l-20 26h-60l-20 -26ZM100 78H66M200 78h34', '#7fc24a', 6) +
    rect(46, 100, 208, 14, C.amber, 7),
);
export const fright = mix(90, 110, oval(44, 82, 15, 16, C.white) + oval(42, 82, 5, 5, C.night), [
  word('！', { size: 64, color: C.yellow }),
  40,
  30,
]);
/**
 * The fish is clipped at y 204 so that its tilted body does not stick out below the bath. The foam
 * comes later and hides the cut, its blobs alternating between y 194 and 186.
 */
export const bather = mix(
  220,
  210,
  [steam(), 180, 60, 70],
  clip(rect(0, 0, 220, 204, '#000'), put(fish(C.orange), 128, 128, 236, 32)),
  move(
    path('M-44 10Q-44-46 0-46Q44-46 44 10Z', C.pink) + many(5, (i) => oval(-40 + i * 20, 12, 13, 9, C.blush)),
    56,
    56,
    0.8,
    -30,
  ),
  many(6, (i) => oval(28 + i * 32, 194 - (i % 2) * 8, 22, 15, C.white)),
  [e('hot-pepper'), 180, 170, 64],
);

/**
 * The shrimps mirror each other about x 200: both stand 126 away from it and tilt by 14 in
 * opposite directions.
 */
export const tugOfWar = mix(
  400,
  180,
  path('M100 100Q150 88 170 50Q200 20 230 50Q250 88 300 100Q250 112 230 144Q200 172 170 144Q150 112 100 100', C.white) +
    oval(200, 97, 40, 32, C.amber) +
    oval(188, 86, 10, 7, light(0.6)),
  [e('shrimp'), 74, 98, 150, -14, true],
  [e('shrimp'), 326, 98, 150, 14],
);
/**
 * A picture of its own, so that the diver can hold it at an angle.
 */
const needle = art(40, 220, path('M20 218L9 40Q6 2 20 2T31 40Z', '#f1f4fa') + oval(20, 30, 5, 16, REEF));
/**
 * The tank is painted before the man and so hangs behind him, while the glass of the helmet comes
 * after and lies over his face. The needle and its thread are placed before the net bag, which is
 * therefore in front of them.
 */
export const diver = mix(
  400,
  450,
  rect(66, 262, 46, 110, C.amber, 20),
  [doll('man', { wear: 'tracksuit', colors: [C.orange, C.orange], arms: ['hip', 'reach'], mood: 'dazzled' }), 150, 225],
  oval(150, 160, 98, 102, light(0.2), { stroke: C.amber, 'stroke-width': 14 }),
  line('M230 300L290 296', C.oak, 12),
  [needle, 340, 230, 44, 10],
  line('M352 146q50 -40 20 -70t10 -50', C.red, 6),
  path('M284 296Q296 390 340 390T396 296Z', light(0.3)) +
    line('M300 300l50 86M334 300l42 56M380 300l-50 86M346 300l-42 56', C.white, 3) +
    oval(340, 296, 55, 12, 'none', { stroke: C.oak, 'stroke-width': 8 }),
);
/**
 * One outline used for the dark inside, the clip of the mesh and the rim, so the three cannot come
 * apart.
 */
const sack = 'M150 70Q10 200 30 310Q60 390 150 386Q280 380 276 290Q270 190 150 70';
/**
 * The mesh is two sets of slanting lines, drawn well beyond the sack and cut to its outline. The
 * four fish tilt by -20, -6, 8 and 22, and the second and fourth are mirrored, so they look
 * tumbled together.
 */
export const net = mix(
  300,
  390,
  line('M150 0V80', C.butter, 8) + path(sack, dark(0.2)),
  ...[
    [140, 200],
    [100, 270],
    [200, 262],
    [150, 334],
  ].map(([x = 0, y = 0], i): Part => [fish('#8fc7e8'), x, y, 120, i * 14 - 20, i % 2 === 1]),
  clip(
    path(sack, '#000'),
    line(
      many(14, (i) => `M${i * 44 - 300} 60l330 330M${i * 44} 60l-330 330`),
      C.butter,
      4,
    ),
  ) + line(sack, C.butter, 6),
);
/** He alone, as he shows on his card. */
export const fugitive = mix(200, 170, [fish('#8fc7e8'), 100, 96, 180, -18], [e('victory-hand'), 74, 40, 64]);
/**
 * The hole is painted first and shows behind his tail. He looks left, away from it, so he is seen
 * to be slipping out.
 */
export const escapee = mix(
  240,
  170,
  oval(196, 70, 38, 52, REEF) + line('M170 30l-18 -14M196 18l-2 -16M180 118l-14 18M220 112l10 18', C.butter, 5),
  [fugitive, 110, 85],
);
/**
 * The fin is painted last, over the grip, so that he holds the gun instead of standing behind it.
 */
export const gunman = mix(
  270,
  160,
  [fish('#5b8fd6', C.silver), 170, 62, 200],
  path('M6 84H120V112L132 156H98L88 116H6Z', C.amber) +
    rect(12, 76, 12, 10, C.amber) +
    line('M66 116q0 22 26 16', C.amber, 6) +
    line('M16 94H100', light(0.7), 5) +
    path('M160 84L108 116L124 136Z', '#3f6fb5'),
);
/**
 * Its root is at the lower left and its tip at the upper right; the left wing is the same picture
 * mirrored.
 */
const eagleWing = art(
  200,
  130,
  path(
    'M4 126Q10 20 196 4Q180 36 150 44Q176 48 166 60Q146 78 116 76Q138 86 124 96Q100 106 78 100Q90 116 60 122Z',
    C.wood,
  ) + line('M30 104Q60 50 140 26', C.walnut, 8),
);
/**
 * One wing and the legs lie behind the body and the other wing in front, which gives the creature
 * depth.
 */
export const sharkEagle = mix(
  340,
  280,
  [eagleWing, 100, 66, 170, 0, true],
  line('M140 200v50m-20 18l20 -18l18 20M190 200v50m-20 18l20 -18l18 20', C.amber, 10),
  path('M6 160Q90 90 200 126L270 150L332 104L312 166L330 216L266 184Q120 250 6 160', '#9db4c4') +
    path('M20 168Q120 240 250 188Q120 200 20 168', C.white) +
    path('M36 172L110 184L76 204Z', C.wine) +
    path('M44 172l8 14l8 -12l8 16l8 -13l8 14l8 -11Z', C.white) +
    oval(70, 148, 8, 8, C.night) +
    line('M122 150v26M136 150v26', dark(0.3), 4),
  [eagleWing, 250, 90, 180],
);
/**
 * The pearl is centred at (95, 94) with radius 36. What is passed as inside is painted on top of
 * it in the same coordinates, so it should stay within that circle.
 */
const shell = (inside: string): Art =>
  art(
    190,
    170,
    path('M95 130L14 70Q20 10 95 6Q170 10 176 70Z', '#c9a6e6') +
      line('M95 124L44 34M95 124V14M95 124L146 34', dark(), 5) +
      path('M6 120Q95 96 184 120Q170 168 95 168T6 120', '#a983d1') +
      oval(95, 122, 76, 16, C.blush) +
      oval(95, 94, 36, 36, C.white) +
      inside,
  );
/**
 * The white oval is set up and to the left of the grey one, which leaves a shadow at the lower
 * right.
 */
export const clam = shell(oval(104, 104, 20, 16, '#e4def2') + oval(96, 94, 20, 18, C.white));
/**
 * Iris and pupil share the centre of the pearl and turn it into an eye; the glint sits off centre.
 */
export const staringClam = shell(
  oval(95, 94, 23, 23, C.amber) + oval(95, 94, 15, 15, C.night) + oval(102, 86, 5, 5, C.white),
);
/**
 * The pale glow has the same centre as the bulb, (140, 70), but is painted first, so the body
 * passes in front of it.
 */
export const eel = mix(
  220,
  380,
  oval(140, 70, 70, 70, 'rgba(255,230,130,0.25)'),
  line('M110 370q-80 -40 -20 -90t-10 -90q-30 -50 50 -50', '#6cb85a', 40) +
    oval(140, 142, 38, 27, '#6cb85a') +
    oval(134, 138, 9, 9, C.white) +
    oval(136, 138, 5, 5, C.night) +
    line('M150 154h22', C.green, 4),
  [e('light-bulb'), 140, 70, 110],
  [e('high-voltage'), 170, 250, 76],
  [e('high-voltage'), 30, 220, 56],
);
/**
 * The helmet goes over the shrimp's head, and the crab covers the foot of its flagpole. The crab's
 * eyes are drawn again on top of the emoji.
 */
export const guards = mix(
  360,
  300,
  line('M40 296V60', C.oak, 10) + path('M40 4L58 64H22Z', C.silver) + oval(40, 70, 16, 10, C.red),
  [e('shrimp'), 100, 214, 170, 0, true],
  path('M76 160Q80 106 122 106T168 160Z', C.silver) + rect(68, 154, 108, 12, C.steel, 6) + oval(122, 98, 10, 14, C.red),
  line('M320 210V50', C.oak, 8) + path('M320 50H230L250 90L230 130H320Z', C.amber),
  [word('将', { size: 58, color: C.red }), 284, 90],
  [e('crab'), 262, 226, 170],
  many(2, (i) => oval(246 + i * 32, 214, 13, 14, C.white) + oval(246 + i * 32, 216, 6, 7, C.night)),
);
/** A bank of rock on which things grow. */
export const reef = (w: number): Art =>
  art(
    w,
    130,
    path(`M0 130Q10 30 90 26Q${w / 2} -8 ${w - 90} 26Q${w - 10} 30 ${w} 130Z`, '#2f7480') +
      path(`M40 50Q${w / 2} -16 ${w - 40} 50Q${w / 2} 84 40 50`, '#418d92') +
      many(Math.floor(w / 70), (i) => oval(40 + i * 70, 96 + (i % 2) * 14, 12, 7, light(0.2))),
  );
export const pearlLamp = art(
  80,
  130,
  line('M40 0V44', C.amber, 5) +
    oval(40, 80, 38, 38, 'rgba(255,240,180,0.3)') +
    oval(40, 80, 26, 26, '#fff3cf') +
    rect(24, 44, 32, 14, C.amber, 5) +
    line('M40 106v22', C.red, 8),
);
/**
 * The tops differ by a remainder, 20, 67 and 44, and the heights make up for it, so all three end
 * at y 150 on the ground.
 */
export const sponges = art(
  130,
  150,
  many(
    3,
    (i) =>
      rect(6 + i * 40, 20 + ((i * 47) % 70), 36, 130 - ((i * 47) % 70), '#e9a04c', 14) +
      oval(24 + i * 40, 30 + ((i * 47) % 70), 12, 6, C.walnut),
  ),
);
export const cups = mix(150, 90, [e('teapot'), 50, 46, 96], [e('teacup-without-handle'), 122, 64, 52]);

/**
 * Takes the sea colour as its ground and reuses the level's own pictures at small widths, with the
 * king in front of the bubbles and the kelp.
 */
export const cover = photo(
  SEA,
  many(8, (i) => bubble(40 + i * 32, 40 + ((i * 53) % 110), 6)),
  [kelp(C.jade), 44, 180, 56],
  [king, 150, 150, 170],
  [school(C.orange), 240, 70, 80],
  [e('coral'), 250, 210, 80],
);

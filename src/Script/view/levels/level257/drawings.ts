/*
 * Draws the paper jet level: the scene outside, what the magnifying glass shows of it, the cabin,
 * the finds, the closing picture and the cover. `apron` and `skeleton` are both 1500 by 1800 and
 * use the same outlines of the jet, so the frame lies exactly under the skin when the glass passes
 * over it. Strings of shapes are joined with `+` in drawing order, later ones on top; `mix` also
 * takes lists of a piece, its middle, its width and a turn. Positions in prefab.ts are fitted to
 * the numbers here, so the two change together.
 */
import {
  type Art,
  art,
  C,
  clip,
  coffin,
  dark,
  doll,
  emoji as e,
  faded,
  glow,
  incense,
  light,
  line,
  many,
  mix,
  oval,
  paperServant,
  path,
  photo,
  print,
  put,
  rect,
  word,
} from '#art/kit/index.ts';

const GOLD = '#f2b632';
const BAMBOO = '#cdbb72';
/**
 * Not the same as the kit's `C.night`, which is used here as well. Sky, portholes, closing cover
 * and apron share this one.
 */
const NIGHT = '#2c2a5e';

export const salesman = doll('man', {
  hair: 'slick',
  on: ['rouge'],
  wear: 'suit',
  colors: [C.night, C.white],
  mood: 'smug',
  arms: ['hold', 'show'],
});
/**
 * Prefab.ts registers this as the act `gui1`, which the script plays at half speed once the game
 * has ended. `ending` repeats its mood and skin, so he looks the same on the last page.
 */
export const unmasked = { does: 'grab', mood: 'evil', skin: '#cfe6df', seconds: 0.8 } as const;

// ---- The jet, in the numbers of the whole picture
const HULL =
  'M50 600Q110 470 260 410Q330 380 430 380H1180L1460 400Q1440 520 1200 660Q1130 700 1020 700H260Q70 690 50 600z';
/**
 * Like `HULL` and `WING`, drawn once filled in `jet` and once as a bamboo outline in `skeleton`.
 * Changing the path here moves both; a copy in either place would let them drift apart.
 */
const FIN = 'M1090 390L1290 130H1450L1410 410z';
const WING = 'M690 620H1030L1400 850H1270z';
/**
 * The tyre's middle is at 825 and its radius 72, so it touches the ground at 897, where `apron`
 * lays the jet's shadow (middle at 895).
 */
const wheel = (x: number) =>
  line(`M${x} 690V810`, C.steel, 22) + oval(x, 825, 72, 72, '#23202e') + oval(x, 825, 32, 32, C.silver);
/**
 * Fin, crown and wheel come before the hull, which covers their ends; wing and engine come after
 * it. The stripes are plain bars 1500 wide that `clip` trims to the hull. The six windows start at
 * 660 and stand 100 apart, 60 wide, so the last one ends at 1220. There is no door: the prefab
 * places it as a thing of its own, and `small` paints one in.
 */
const jet =
  path(FIN, C.wine) +
  put(e('crown'), 1315, 270, 130) +
  wheel(250) +
  path(HULL, '#f4f1fa') +
  clip(
    path(HULL, '#000'),
    rect(0, 640, 1500, 70, dark(0.12)) + rect(0, 578, 1500, 24, C.wine) + rect(0, 610, 1500, 9, GOLD),
  ) +
  path('M190 490Q235 440 320 425V500H190z', C.navy) +
  many(6, (i) => rect(660 + i * 100, 490, 60, 74, '#ffe9a8', 28)) +
  put(word('尊享·直达天堂号', { size: 58, color: C.wine }), 930, 436) +
  path(WING, '#d9d4e8') +
  rect(800, 700, 260, 170, C.silver, 70) +
  rect(930, 700, 34, 170, C.wine) +
  oval(830, 785, 50, 85, '#8f8aa5') +
  oval(826, 785, 34, 66, C.night);

/**
 * Stars and coins are scattered by remainders instead of chance, so the picture is the same on
 * each drawing. Star 4, for example, gets x = 1588 % 1500 = 88 and y = 40 + 604 % 320 = 324. Star
 * heights stay below 360, clear of the paler band that starts at 430.
 */
export const apron = art(
  1500,
  1800,
  rect(0, 0, 1500, 800, NIGHT) +
    rect(0, 430, 1500, 370, '#3d3a7a') +
    many(26, (i) => oval((i * 397) % 1500, 40 + ((i * 151) % 320), 4, 4, light(0.7))) +
    oval(820, 210, 130, 130, light(0.08)) +
    oval(820, 210, 88, 88, '#fff1c2') +
    rect(0, 760, 1500, 1040, '#55527f') +
    path('M330 760H1170L1700 1800H-200z', '#615e8c') +
    many(5, (i) => {
      // Rows of lamps grow and spread towards the viewer. Row 0 lies at y 960 in size 1; row 4 at
      // 960 + 480 + 280 = 1720 in size 2.2.
      const [y, k] = [960 + i * i * 30 + i * 70, 1 + i * 0.3];
      // The pairs move apart as they come nearer: 210 and 1290 in row 0, -30 and 1470 in row 4.
      // There the left lamp's middle is outside the picture, but its glow, 88 wide to each side,
      // still reaches in.
      return [210 - i * 60, 1290 + i * 45]
        .map((x) => oval(x, y, 40 * k, 16 * k, 'rgba(120,255,220,0.18)') + oval(x, y - 8, 11 * k, 13 * k, '#9dffe4'))
        .join('');
    }) +
    oval(760, 895, 700, 44, dark(0.25)) +
    jet +
    path('M400 690H590L640 960H390z', C.silver) +
    many(5, (i) => rect(398 - i * 2, 726 + i * 48, 198 + i * 10, 14, dark(0.22))) +
    line('M392 620L376 950M600 620L650 950', GOLD, 12) +
    many(9, (i) => {
      // Keeps the coins between x 620 and 1439 and y 960 and 1289, to the right of the steps. Coin
      // 3 lands at 620 + 789 = 1409 and 960 + 411 % 330 = 1041.
      const [x, y] = [620 + ((i * 263) % 820), 960 + ((i * 137) % 330)];
      return oval(x, y, 26, 13, '#efe9d8') + rect(x - 6, y - 3, 12, 7, '#615e8c');
    }),
);
export const nose = mix(
  190,
  190,
  path('M4 110Q36 40 110 4Q150 90 130 186Q22 176 4 110z', GOLD),
  path('M110 4L184 26L128 76z', '#fff0b8'),
  line('M36 100Q50 66 84 46M70 120l24-14 14 24', light(0.6), 8),
);
/**
 * One frame for four doors, 200 by 290: shut and open outside, and their two counterparts in the
 * glass. The equal size lets the script fade one state into the other, and lets the glass version
 * cover the real door, without a jump.
 */
const hatch = (fill: string, ...inside: string[]) =>
  mix(200, 290, rect(4, 4, 192, 282, C.lilac, 44), rect(16, 16, 168, 262, fill, 34), ...inside);
export const doorShut = hatch(C.white, oval(100, 74, 34, 38, C.navy), rect(40, 160, 120, 18, C.steel, 9));
export const doorOpen = hatch(
  '#1f4a48',
  put(word('请进', { size: 62, color: '#9dffe4' }), 100, 100),
  path('M100 160l50 56h-30v44H80v-44H50z', '#9dffe4'),
);
export const bikeLock = mix(
  190,
  190,
  line('M50 130V66a45 45 0 0 1 90 0V130', C.blue, 22),
  rect(16, 116, 158, 58, C.red, 22),
  oval(95, 140, 11, 11, C.night),
  rect(90, 142, 10, 22, C.night),
);
/**
 * Narrow at the top and wide at the bottom, to lie on the apron in perspective. Prefab.ts shows it
 * 450 wide, its drawn size.
 */
export const carpet = mix(
  450,
  720,
  path('M10 4H250L446 716H70z', C.red),
  line('M30 8L102 712M232 8L414 712', GOLD, 9),
  [word('VIP', { size: 110, color: GOLD }), 226, 450],
  [print('按步收费', 52, C.butter), 246, 580],
);
/**
 * The pale oval is drawn first and is 16 wider and 20 higher on each side than the paper, which
 * leaves a halo around it.
 */
export const lantern = mix(
  170,
  230,
  oval(85, 110, 84, 100, 'rgba(157,255,228,0.25)'),
  oval(85, 110, 68, 80, C.paper),
  rect(52, 20, 66, 20, C.night, 6),
  rect(52, 180, 66, 20, C.night, 6),
  line('M70 200v24M85 200v28M100 200v24', C.paper, 6),
  [word('引路', { size: 56, font: 'brush', vertical: true }), 85, 110],
);
export const desk = mix(
  600,
  360,
  rect(30, 70, 540, 286, C.paper, 10),
  path('M40 4H560L598 84H2z', C.white),
  rect(30, 84, 540, 22, dark(0.1)),
  [word('清明特惠\n只飞单程', { size: 92, font: 'brush', color: C.night }), 300, 226],
);

// ---- What the glass shows of it
export const skeleton = art(
  1500,
  1800,
  rect(0, 0, 1500, 1800, 'rgba(40,200,170,0.22)') +
    rect(0, 0, 1500, 930, '#12383c') +
    [FIN, HULL, WING].map((shape) => path(shape, '#2b5f5c') + line(shape, BAMBOO, 12)).join('') +
    clip(path(HULL, '#000'), line(`${many(12, (i) => `M${130 + i * 115} 370q-36 170 0 340`)}M0 540H1500`, BAMBOO, 7)) +
    line('M250 700V780', BAMBOO, 14) +
    put(faded(e('ghost'), 0.7), 1130, 520, 130) +
    put(faded(e('skull'), 0.7), 820, 210, 170),
);
/**
 * The glass shows this while the door is shut and `porter` once it is open; `openDoor` in the
 * script changes both doors together.
 */
export const paperDoor = hatch('#e8e2c8', put(word('奠', { size: 110, font: 'brush' }), 100, 145));
export const porter = hatch(C.night, put(e('ghost'), 100, 150, 160));
/**
 * One blade, drawn above the middle of its own square, is set three times at 0, 120 and 240
 * degrees. The wire cage comes later and so lies in front of the blades.
 */
export const engine = mix(
  210,
  230,
  line('M105 150V214M60 218H150', C.sky, 18),
  oval(105, 100, 94, 94, light(0.2)),
  many(3, (i) => put(art(180, 180, oval(90, 44, 32, 42, C.blue)), 105, 100, 180, i * 120)),
  oval(105, 100, 94, 94, 'none', { stroke: C.sky, 'stroke-width': 9 }),
  line('M11 100H199M105 6V194M39 34L171 166M171 34L39 166', C.sky, 3),
  oval(105, 100, 20, 20, C.white),
);
export const cyclist = mix(
  230,
  230,
  [e('bicycle'), 115, 130, 220],
  line('M140 110L112 66L62 104M140 112L104 146L122 186', C.paper, 12),
  line('M112 86l26-12M120 100l26-12', C.paper, 7),
  [e('skull'), 100, 42, 84],
);
/**
 * The three notes sit at heights 42, 110 and 178 and lean by -5, 5 and -5 degrees. Being about 82
 * high and 68 apart, each covers the lower edge of the one before.
 */
export const tail = mix(
  210,
  220,
  ...[0, 1, 2].map((i): string =>
    put(
      mix(190, 84, rect(0, 0, 190, 84, i % 2 ? C.butter : C.blush, 6), [
        word(['天地', '银行', '一亿'][i] ?? '', { size: 58, font: 'brush', color: C.wine }),
        95,
        42,
      ]),
      105,
      42 + i * 68,
      186,
      i % 2 ? 5 : -5,
    ),
  ),
);
/**
 * The white bands come from the dashes: 30 drawn and 74 left out make 104, and the ring's
 * circumference is 2π × 66, about 415, so four bands fit around it with no visible seam. A new
 * radius needs new dashes.
 */
export const float = mix(
  210,
  210,
  oval(105, 115, 66, 66, 'none', { stroke: C.yellow, 'stroke-width': 48 }),
  oval(105, 115, 66, 66, 'none', { stroke: C.white, 'stroke-width': 48, 'stroke-dasharray': '30 74' }),
  oval(52, 44, 36, 36, C.yellow),
  oval(16, 52, 16, 9, C.orange),
  oval(44, 36, 6, 7, C.ink),
);

// ---- The cabin, seen towards the cockpit
const porthole = (x: number, y: number, k: number) =>
  oval(x, y, 62 * k, 110 * k, '#f4ead2') +
  oval(x, y, 46 * k, 90 * k, NIGHT) +
  oval(x + 8 * k, y - 30 * k, 5, 5, C.white);
/**
 * The furniture is part of this picture, but what stands on it is placed in prefab.ts, counted
 * from the middle with y upwards. `储物盒` at 540, 456 comes to 750 + 540 = 1290 and 900 - 456 = 444
 * here, at the top of the shelf drawn from 440. Moving a shelf or table means moving its thing as
 * well. The portholes mirror each other about x 750, and the farther pair is smaller, 0.85 against
 * 1.2.
 */
export const cabin = art(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#cdbf9f') +
    line('M-40 1300V420Q750-420 1540 420V1300M170 1100V440Q750-130 1330 440V1100', dark(0.1), 26) +
    path('M360 930V430Q750 40 1140 430V930z', '#e9dec2') +
    path('M0 1300L360 930H1140L1500 1300V1800H0z', '#4b3a5e') +
    path('M620 930H880L1080 1800H420z', '#7c2a48') +
    line('M620 930L420 1800M880 930L1080 1800', '#9dffe4', 9, { 'stroke-dasharray': '4 46' }) +
    rect(580, 430, 340, 500, C.night, 50) +
    path('M606 480H894V620H606z', '#3d3a7a') +
    oval(830, 530, 26, 26, '#fff1c2') +
    rect(600, 700, 300, 110, '#55527f', 20) +
    many(4, (i) => oval(645 + i * 70, 770, 20, 20, i % 2 ? C.red : '#9dffe4')) +
    rect(560, 300, 380, 100, C.night, 16) +
    put(word('一路走好', { size: 76, font: 'brush', color: C.white }), 750, 350) +
    porthole(80, 760, 1.2) +
    porthole(270, 720, 0.85) +
    porthole(1420, 760, 1.2) +
    porthole(1230, 720, 0.85) +
    rect(1130, 440, 370, 34, C.walnut, 10) +
    line('M1180 474l60 60M1440 474l40 50', C.walnut, 14) +
    line('M230 330V390', C.walnut, 12) +
    rect(330, 800, 230, 30, C.wood, 8) +
    line('M356 830V970M534 830V970', C.walnut, 20) +
    oval(1350, 1000, 130, 30, C.wood) +
    line('M1350 1020V1220M1290 1226H1410', C.walnut, 22) +
    glow(750, 700, 620, '#7dffd9', 0.2),
);
export const urn = mix(
  240,
  200,
  rect(20, 50, 200, 130, '#5a2d28', 8),
  path('M2 60L40 12H200L238 60z', '#7a3d32'),
  rect(8, 172, 224, 24, '#7a3d32', 6),
  oval(120, 112, 44, 52, C.silver),
  [e('old-man'), 120, 112, 76],
  line('M44 80v70M196 80v70', GOLD, 8),
);
export const burner = incense();
export const hostess = paperServant(C.blue);
/**
 * The label is a small picture of its own inside the list, so its text stays centred on the gold
 * plate when the plate is moved.
 */
export const berth = mix(
  640,
  380,
  [coffin({ color: '#8c3a32' }), 320, 200, 620],
  [mix(250, 90, rect(0, 0, 250, 90, GOLD, 14), [word('头等舱', { size: 62, color: C.wine }), 125, 45]), 320, 110],
);
export const bell = mix(
  220,
  170,
  line('M14 96Q50 120 110 120T206 96M110 120V166', C.silver, 18),
  line('M12 94l30 14M208 94l-30 14', C.red, 24),
  path('M62 92a48 60 0 0 1 96 0z', GOLD),
  rect(56, 88, 108, 16, '#c98d1c', 8),
  line('M84 66q6-14 20-18M40 50L22 34M180 50l18-16', C.white, 7),
);
export const parachute = mix(220, 270, [e('umbrella'), 110, 110, 220], rect(14, 196, 192, 70, C.orange, 12), [
  word('降落伞', { size: 54, color: C.white }),
  110,
  231,
]);
export const champagne = mix(
  230,
  210,
  [e('bottle-with-popping-cork'), 90, 105, 190],
  [e('tropical-drink'), 180, 150, 110],
);

/**
 * The jet without its surroundings, for `ending` and `cover`. The lilac shape stands in the place
 * where the prefab hangs the real door.
 */
const small: Art = art(1500, 1000, jet + path('M400 420h170v250H400z', C.lilac));
/**
 * `clip` trims the whole scene to a square with rounded corners. One fire lies behind the jet and
 * two lie in front, so it seems to stand in the flames; the tray is drawn last and covers their
 * feet.
 */
export const ending = mix(
  540,
  540,
  clip(
    rect(0, 0, 540, 540, '#000', 30),
    rect(0, 0, 540, 540, '#1b1830') +
      glow(270, 340, 280, '#ff822d', 0.55) +
      put(faded(salesman.as({ mood: 'evil', skin: '#cfe6df', arms: ['hold', 'wave'] }), 0.55), 400, 220, 250) +
      put(e('fire'), 250, 330, 280) +
      put(small, 240, 330, 400, -14) +
      put(e('fire'), 340, 410, 130) +
      put(e('fire'), 170, 420, 110) +
      path('M100 450H420L380 530H140z', '#55527f') +
      rect(86, 440, 348, 24, '#8f8aa5', 12),
  ),
);
export const cover = photo(
  NIGHT,
  oval(236, 60, 26, 26, '#fff1c2'),
  rect(0, 160, 300, 100, '#55527f'),
  [small, 160, 110, 250],
  [salesman, 76, 200, 110],
);

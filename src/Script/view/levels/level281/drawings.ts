import {
  type Art,
  art,
  banknotes,
  bush,
  C,
  chandelier,
  sofa as couch,
  cracks,
  dark,
  doll,
  drawers,
  emoji as e,
  letters,
  light,
  line,
  many,
  mix,
  oval,
  pane,
  path,
  photo,
  picture,
  put,
  rect,
  sfx,
  cabinet as sideboard,
} from '#art/kit/index.ts';

const [GOLD, CLAY, CASH] = ['#f2b632', '#9a8a7a', '#f58b8b'];
const patch = (x: number, y: number, color: string, turn = 0) =>
  put(
    art(
      90,
      70,
      rect(0, 0, 90, 70, color, 6) +
        rect(8, 8, 74, 54, 'none', 4, { stroke: C.paper, 'stroke-width': 4, 'stroke-dasharray': '8 8' }),
    ),
    x,
    y,
    90,
    turn,
  );
const placard = (text: string, x: number, y: number, w: number, turn: number) =>
  put(mix(w, 110, rect(0, 0, w, 110, '#d9b382', 6), letters(text, w / 2, 55, 62, C.wine)), x, y, w, turn);

export const debtor = doll('uncle', {
  hair: 'bald',
  build: 'round',
  wear: 'rags',
  on: ['moustache'],
  mood: 'wronged',
  arms: ['shrug', 'hold'],
  holds: { right: 'bowl' },
});
export const wife = doll('woman', {
  hair: 'wavy',
  hairColor: '#6b4433',
  on: ['cucumber', 'earrings'],
  wear: 'pajamas',
  colors: [C.rose],
  mood: 'sulky',
  arms: ['cross', 'cross'],
});

// ---- The porch
const column = (x: number) =>
  rect(x - 44, 330, 88, 720, C.white) +
  line(`M${x - 20} 360V1020M${x + 20} 360V1020`, dark(0.08), 10) +
  rect(x - 64, 310, 128, 44, C.mist, 10) +
  rect(x - 64, 1030, 128, 44, C.mist, 10);
export const porch = art(
  1500,
  1800,
  rect(0, 0, 1500, 400, '#9fdcff') +
    rect(0, 220, 1500, 860, '#f6dfba') +
    many(8, (i) => line(`M0 ${320 + i * 100}H1500`, dark(0.05), 5)) +
    path('M0 130H1500V250H0z', '#4d6a9a') +
    path('M330 320L750 50L1170 320z', C.white) +
    path('M460 286L750 104L1040 286z', '#e8cfa4') +
    placard('特困户', 750, 226, 260, -5) +
    [190, 1310]
      .map(
        (x) =>
          rect(x - 120, 400, 240, 360, C.white, 110) +
          rect(x - 100, 420, 200, 320, '#7fb6dd', 96) +
          line(`M${x} 420V740M${x - 100} 560h200`, C.white, 10) +
          patch(x + 40, 650, '#d9b382', 12),
      )
      .join('') +
    rect(0, 1060, 1500, 740, '#8cc46a') +
    path('M380 1060H1120L1200 1290H300z', '#e9e2ea') +
    rect(300, 1290, 900, 36, '#c9c0d2') +
    path('M480 1326H1020L1500 1620V1800H380z', '#cfc4bd') +
    column(440) +
    column(1060) +
    put(bush(C.green), 150, 1020, 340) +
    put(bush(C.green, C.yellow), 1360, 1020, 340),
);
export const door = mix(
  400,
  660,
  rect(0, 0, 400, 660, GOLD, 14),
  rect(20, 20, 360, 640, '#6e3a2c', 8),
  rect(56, 56, 288, 220, dark(0.2), 10),
  rect(56, 440, 288, 180, dark(0.2), 10),
  rect(220, 300, 110, 130, C.night, 12),
  oval(275, 330, 10, 10, C.red),
  letters('刷卡', 275, 386, 44, C.white),
  placard('家里没人', 200, 160, 300, 4),
);
export const knock = sfx('咚咚');
export const mat = mix(
  420,
  170,
  path('M40 0H380L420 170H0z', C.wine),
  letters('恭喜发财', 200, 84, 66, GOLD),
  path('M420 170L404 104L350 170z', C.pink),
  path('M398 140l20-6v30h-40z', GOLD),
);
export const card = mix(
  190,
  130,
  rect(0, 0, 190, 130, GOLD, 16),
  rect(0, 22, 190, 22, C.night),
  letters('门卡', 95, 86, 54),
);
export const heldCard = mix(190, 190, [card, 95, 66, 180, -12], [e('pinching-hand-light'), 130, 136, 110]);
const lion = (...more: string[]) =>
  mix(
    220,
    330,
    rect(10, 270, 200, 60, C.lilac, 8),
    path('M44 272Q40 150 110 140T176 272z', CLAY),
    line('M84 200v66M136 200v66', dark(0.2), 10),
    many(9, (i) => oval(110 + 70 * Math.cos(i * 0.7), 96 + 66 * Math.sin(i * 0.7), 30, 30, '#857565')),
    oval(110, 98, 62, 58, CLAY),
    ...more,
    oval(86, 86, 9, 11, C.ink),
    oval(134, 86, 9, 11, C.ink),
    path('M96 106h28l-14 16z', C.ink),
    line('M86 132q24 14 48 0', C.ink, 6),
  );
export const clayLion = lion();
export const goldLion = lion(
  path('M110 42q60 4 60 60l-30 14-14-24-26-10z', C.yellow),
  path('M120 190l46-8 10 88h-44z', C.yellow),
  put(e('sparkles'), 184, 50, 70),
);
export const car = mix(
  640,
  290,
  path('M10 220Q10 160 130 140L250 70H420L520 130L626 140V230H10z', C.red),
  path('M170 140L262 86H330V140z', '#bfe6ff'),
  oval(40, 182, 22, 10, C.butter),
  [150, 510].map((x) => oval(x, 230, 58, 58, C.night) + oval(x, 230, 30, 30, GOLD)).join(''),
  path('M330 56Q470 30 636 110V226l-70-20-60 16-80-22-90 18z', '#7f9a8a'),
  patch(570, 140, C.oak, 10),
  placard('拖拉机', 430, 130, 230, -6),
);
export const lobster = mix(
  220,
  220,
  [e('lobster'), 110, 80, 170, 14],
  rect(14, 110, 192, 108, C.white, 8),
  letters('咸菜', 110, 164, 60, C.jade),
);

// ---- The living room
const indoors = (wall: string, floor: string, ...more: string[]) =>
  art(
    1500,
    1800,
    rect(0, 0, 1500, 1000, wall) +
      rect(0, 0, 1500, 70, dark(0.16)) +
      rect(0, 70, 1500, 14, GOLD) +
      rect(0, 1000, 1500, 800, floor) +
      many(9, (i) => line(`M${i * 187} 1000L${i * 300 - 450} 1800`, dark(0.07), 6)) +
      line('M0 1130H1500M0 1310H1500M0 1540H1500', dark(0.07), 6) +
      rect(0, 970, 1500, 34, C.white) +
      more.join(''),
  );
export const livingRoom = indoors(
  '#bcd8cf',
  '#ecdcc4',
  rect(500, 330, 640, 640, '#e8e2ea'),
  line('M520 380l160 120-40 140M1120 420l-120 180 80 160', dark(0.07), 8),
  put(chandelier(), 820, 200, 360),
  put(pane({ cloth: C.wine }), 240, 400, 420),
  placard('家徒四壁', 1310, 250, 310, 5),
  patch(1260, 720, '#d9b382', -8),
  patch(1370, 820, C.paper, 14),
  rect(700, 840, 200, 130, C.night, 8),
  path('M70 1004H410L620 1330H130z', light(0.35)),
  oval(270, 1062, 260, 22, dark(0.12)),
  oval(810, 1056, 250, 20, dark(0.12)),
);
const screen = (...show: string[]) => mix(520, 310, rect(0, 0, 520, 310, C.night, 14), ...show);
export const tvOff = screen(
  rect(14, 14, 492, 282, '#3d3450', 6),
  path('M60 296L260 14h80L140 296z', light(0.08)),
  oval(480, 276, 9, 9, C.red),
);
export const tvOn = screen(
  rect(14, 14, 492, 282, C.wine, 6),
  put(debtor.as({ wear: 'suit', mood: 'laughing', arms: ['cheer', 'cheer'], holds: {} }), 130, 150, 190),
  rect(240, 70, 250, 110, C.paper, 8),
  letters('500万', 365, 124, 72, C.red),
  rect(14, 232, 492, 64, C.navy),
  letters('本市男子喜中头奖', 260, 264, 50, C.white),
);
export const cabinet = mix(520, 250, [sideboard(C.walnut, 460, 220), 280, 134, 470], [banknotes(), 30, 190, 70, -70]);
export const savings = mix(200, 160, [banknotes(), 100, 110, 190], [banknotes(), 100, 60, 180, -8]);
export const sofa = mix(
  520,
  280,
  [couch('#a4562f'), 260, 150, 520],
  patch(150, 110, '#7f9a8a', -10),
  patch(330, 190, C.blue, 8),
  line('M420 50l20 30', C.white, 4),
  rect(390, 76, 116, 62, GOLD, 8),
  letters('真皮', 448, 107, 46),
);
export const carpet = mix(
  500,
  170,
  path('M50 0H450L500 170H0z', C.navy),
  path('M70 16H430L472 154H28z', C.wine),
  path('M250 28L400 85L250 142L100 85z', GOLD),
  path('M250 56L324 85L250 114L176 85z', C.jade),
  line('M8 168H492', C.butter, 10, { 'stroke-dasharray': '2 16' }),
);
const TILE = 'M30 0H290L320 190H0z';
export const tile = mix(320, 190, path(TILE, '#d8c3a2'), line(TILE, dark(0.25), 6), [cracks(), 160, 95, 170]);
export const cellar = mix(320, 190, path(TILE, C.night));
export const shards = mix(
  320,
  220,
  many(7, (i) =>
    put(art(60, 50, path('M0 40L26 0L60 50z', '#d8c3a2')), 30 + i * 44, 40 + ((i * 67) % 150), 60, i * 50),
  ),
);
const bottle = (x: number, y: number) =>
  rect(x - 14, y, 28, 50, C.red, 6) +
  rect(x - 38, y + 40, 76, 120, C.white, 20) +
  rect(x - 30, y + 70, 60, 64, C.red, 6) +
  letters('酒', x, y + 102, 48, C.yellow);
export const liquor = mix(280, 190, bottle(50, 24), bottle(230, 24), bottle(140, 6));
export const props = mix(
  240,
  170,
  rect(0, 0, 240, 170, '#d9b382', 6),
  rect(0, 0, 240, 26, dark(0.12)),
  letters('装穷\n道具', 120, 98, 54, C.wine),
);
export const noodles = e('steaming-bowl');
export const portrait = picture(mix(200, 160, [debtor, 64, 100, 120], [wife, 140, 100, 110]), 240, 200, GOLD);

// ---- The bedroom
export const bedroom = indoors(
  '#e6c8de',
  '#c99a6c',
  many(10, (i) => rect(i * 150 + 40, 84, 60, 886, light(0.18))),
  put(pane({ cloth: C.violet }), 720, 400, 460),
  rect(1060, 470, 400, 24, C.white, 8),
  rect(1060, 750, 400, 24, C.white, 8),
  path('M560 1290H1360L1440 1480H480z', '#f3e2ea'),
  line('M590 1316H1336L1396 1456H524z', C.pink, 8),
  put(e('thong-sandal'), 870, 1390, 100, 40),
  put(e('thong-sandal'), 1000, 1376, 100, 75),
  oval(790, 1716, 200, 62, GOLD),
  oval(790, 1700, 164, 42, C.wine),
  put(e('bone'), 1030, 1730, 100, 30),
  placard('穷', 220, 260, 150, -8),
);
const vault = (...inside: string[]) => mix(300, 340, rect(0, 0, 300, 340, '#6f7688', 18), ...inside);
export const safeShut = vault(
  rect(18, 18, 264, 304, C.silver, 12),
  rect(70, 44, 160, 150, C.navy, 12),
  line('M86 90V60h30M214 90V60h-30M86 148v30h30M214 148v30h-30', '#9dffe4', 7),
  put(e('paw-prints', { '#321b41': '#9dffe4' }), 150, 120, 84),
  letters('狗脸识别', 150, 254, 56),
);
export const safeOpen = vault(rect(18, 18, 264, 304, C.night, 12), path('M18 18L-30-10V350L18 322z', C.silver));
export const iou = mix(
  200,
  240,
  rect(0, 0, 200, 240, C.paper, 6),
  letters('借条', 100, 50, 64),
  letters('欠他6万', 100, 126, 46),
  oval(146, 194, 26, 30, C.red),
  line('M26 190h70', C.steel, 7),
);
export const dog = e('poodle');
export const scanned = mix(
  220,
  220,
  [e('poodle'), 110, 110, 220],
  rect(0, 0, 130, 110, 'rgba(157,255,228,0.45)', 12),
  line('M0 56H130', '#00e0a0', 8),
);
const BED = rect(0, 0, 50, 380, GOLD, 24) + rect(650, 110, 50, 270, GOLD, 24) + rect(30, 270, 640, 70, C.white, 10);
const bed = (...on: string[]): Art => mix(700, 380, ...on);
export const bedstead = bed(BED, rect(56, 96, 150, 70, C.white, 34));
export const sheet = bed(
  put(banknotes(), 250, 300, 110, 70),
  path('M46 160Q200 120 340 150T656 150V296H46z', '#8fa9d6'),
  patch(200, 220, C.oak, -8),
  patch(520, 230, C.pink, 10),
  line('M300 220h120l-34-30m34 30l-34 30', light(0.8), 14),
);
export const sheetOff = bed(path('M570 150Q620 110 660 150V330H560z', '#8fa9d6'));
export const cash = bed(
  many(15, (i) => {
    const [x, y] = [52 + (i % 5) * 104, 158 + Math.floor(i / 5) * 38];
    return rect(x, y, 100, 35, CASH, 4) + rect(x + 38, y, 24, 35, C.paper);
  }),
  put(banknotes(), 330, 126, 150, -8),
);
export const drawerShut = drawers(C.oak, { rows: 2 });
export const drawerOpen = drawers(C.oak, { rows: 2, open: 0 });
export const watch = mix(
  180,
  180,
  [e('watch'), 90, 90, 180],
  oval(90, 90, 50, 50, 'none', { stroke: GOLD, 'stroke-width': 16 }),
  [e('sparkles'), 146, 36, 66],
);
export const bags = mix(
  340,
  190,
  [e('handbag'), 84, 104, 170],
  [e('purse'), 250, 116, 150],
  [e('leafy-green'), 110, 44, 84],
);
export const piggy = mix(180, 170, [e('pig'), 90, 96, 170], [e('coin'), 100, 30, 56]);
export const wig = mix(
  180,
  220,
  rect(76, 150, 28, 60, C.walnut),
  rect(36, 200, 108, 20, C.walnut, 8),
  oval(90, 106, 56, 62, C.paper),
  path('M20 120Q0 10 96 8Q184 14 160 120Q150 60 110 56Q60 90 34 72z', '#2b2030'),
);

export const cover = photo(
  '#9fdcff',
  rect(30, 80, 240, 170, '#8fb8ad'),
  path('M14 90L150 26L286 90z', '#4d6a9a'),
  [door, 206, 170, 92],
  [debtor, 104, 180, 130],
);

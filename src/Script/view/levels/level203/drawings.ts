import {
  type Art,
  art,
  boat,
  box,
  C,
  centred,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  path,
  put,
  rect,
  stand,
  willow,
} from '#art/kit/index.ts';

// ---- From within the cottage: a round window, and the wall open to the river
const openings = 'M-370-270a110 110 0 0 0 220 0a110 110 0 0 0-220 0zM-110-20V-620H550V-20z';
export const cottage = centred(
  1100,
  1940,
  rect(-550, -970, 1100, 970, '#8fd6ff'),
  path('M-400-150L-290-320L-240-250L-200-290L-120-150z', '#8f9fcb'),
  path('M-120-190Q60-330 240-240T550-260V0H-120z', '#a9dba0'),
  stand(willow(), 70, -130, 230),
  path('M60-20Q120-170 550-190V0z', '#57bdf5'),
  line('M200-60q20-12 40 0t40 0M320-140q20-12 40 0t40 0', light(0.7), 5),
  path(`M-550-970H550V970H-550z${openings}`, '#e3c795', { 'fill-rule': 'evenodd' }),
  line(openings, C.walnut, 20),
  rect(-550, -970, 1100, 330, '#cfa04a'),
  line(
    many(46, (i) => `M${-545 + i * 24} ${-900 + (i % 4) * 50}V${-640 + (i % 3) * 14}`),
    '#e6bd62',
    13,
  ),
  rect(-550, -24, 1100, 994, '#a87850'),
  line(
    many(9, (i) => `M-550 ${40 + i * 110}H550`),
    '#93653f',
    5,
  ),
);
export const dufu = doll('grandpa', {
  hair: 'topknot',
  hat: 'scholar',
  on: ['goatee'],
  wear: 'robe',
  colors: [C.jade, C.paper, C.walnut],
  arms: ['hip', 'show'],
  holds: { right: 'scroll' },
  mood: 'speechless',
});

// ---- What the phrases look like
const oriole = mix(
  100,
  80,
  path('M30 44L0 66L34 60z', C.ink),
  oval(50, 48, 30, 22, C.yellow),
  oval(70, 26, 18, 18, C.yellow),
  path('M86 20l14 6-14 7z', C.rose),
  path('M24 46Q48 34 60 50Q42 64 24 46z', C.ink),
  line('M60 22H78', C.ink, 7),
  oval(75, 22, 2.5, 2.5, C.white),
);
export const orioles = mix(
  210,
  140,
  line('M10 128Q100 112 200 130', C.walnut, 8),
  [oriole, 54, 88],
  [oriole, 156, 90, 100, 0, true],
  [e('musical-notes'), 106, 26, 50],
);
const aunt = (color: string): Art =>
  doll('aunt', {
    wear: 'flowery',
    colors: [color],
    arms: ['high', 'show'],
    holds: { right: 'microphone' },
    mood: 'laughing',
  });
export const aunts = mix(
  270,
  250,
  [aunt(C.red), 76, 144, 140],
  [aunt(C.violet), 194, 144, 140, 0, true],
  [e('musical-notes'), 136, 26, 50],
);
const egret = art(
  110,
  90,
  line('M40 62L4 82', C.ink, 3) +
    oval(52, 56, 24, 11, C.white) +
    path('M64 52Q50 6 10 4Q30 30 36 56z', C.white) +
    line('M70 52Q84 52 82 36L92 30', C.white, 8) +
    line('M95 29l13-5', C.amber, 4),
);
const roast = mix(
  110,
  90,
  path('M60 44Q46 2 10 2Q24 30 34 50z', C.white),
  line('M34 62L10 76', C.paper, 7),
  oval(52, 56, 30, 20, '#b8551f'),
  oval(40, 62, 16, 10, '#93400f'),
  line('M74 50Q86 48 84 30L92 26', '#b8551f', 11),
  line('M97 25l9-3', C.amber, 7),
  line('M48 45q12-3 20 4', light(0.5), 4),
);
const skein = (bird: Art): Art =>
  art(
    330,
    210,
    many(4, (i) => put(bird, 56 + i * 74, 164 - i * 40, 110 - i * 6)),
  );
export const egrets = skein(egret);
export const roasts = skein(roast);
export const snowcap = art(
  200,
  110,
  path('M60 4L112 76L150 34L184 92L160 82L140 102L110 88L84 106L60 84L36 102L6 88z', C.white),
);
export const longJohns = art(
  220,
  200,
  line('M4 16Q110 30 216 16', C.ink, 4) +
    path('M56 22H164L184 190H134L110 80L86 190H36z', C.red) +
    line('M58 36H162M40 182H84M136 182H180', C.wine, 10) +
    line('M72 12v22M148 12v22', C.yellow, 9),
);
export const junk = mix(
  230,
  220,
  line('M116 180V6', C.walnut, 7),
  path('M70 16H160Q186 90 172 152H56Q74 90 70 16z', C.paper),
  line('M70 50H168M68 84H174M64 118H174', C.wood, 4),
  stand(boat(), 115, 218, 226),
);
export const parcels = mix(
  230,
  220,
  stand(box('wine-glass'), 62, 220, 120),
  stand(box('teapot'), 170, 220, 120),
  stand(box('books'), 116, 136, 120, -4),
  stand(e('package'), 122, 60, 60, 10),
);

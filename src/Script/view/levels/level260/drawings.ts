/*
 * Draws the two places of the level, the night street and the inside of the jeep, with the people
 * and all that can be found there. `street` and `cabin` have their origin in the middle of a 1500
 * by 1800 sheet, while the small pieces count from their upper left corner. Pieces are built from
 * one another: `lady` serves two finds, `owner` is both the puppet and part of the cover, and
 * `certificate` is used again inside the jacket. The names of clips and slots are keys that
 * prefab.ts and script.ts repeat, and positions in prefab.ts are fitted to the numbers drawn here.
 */
import {
  type Art,
  art,
  brick,
  bust,
  C,
  centred,
  clip,
  dark,
  doll,
  emoji as e,
  faded,
  glow,
  light,
  line,
  many,
  mix,
  oval,
  paper,
  path,
  photo,
  print,
  puppet,
  put,
  rect,
  SKINS,
  tag,
  word,
} from '#art/kit/index.ts';

// ---- Who has met whom
export const owner = doll('uncle', {
  hair: 'crew',
  on: ['sunglasses', 'stubble'],
  wear: 'jacket',
  colors: [C.wine, C.yellow],
  build: 'stout',
  mood: 'smug',
  arms: ['point', 'hip'],
});
export const rider = doll('man', {
  hat: ['rider', C.jade],
  wear: 'courier',
  colors: [C.jade],
  mood: 'wronged',
  arms: ['shrug', 'shrug'],
});
/**
 * Both the late rider under the street lamp and the woman in the mirror are made from this doll,
 * so a change to it shows in both.
 */
const lady = doll('ghost', { arms: ['down', 'down'] });

/**
 * The small version, seen through the glass and peeping out of the jacket. The close-up page uses
 * `award` instead.
 */
export const certificate = mix(
  220,
  160,
  rect(0, 0, 220, 160, C.wine, 10),
  rect(12, 12, 196, 136, C.butter, 4),
  [word('碰瓷王者', { size: 46, color: C.wine }), 110, 54],
  [e('trophy'), 110, 112, 62],
);
/**
 * Three nested sheets make the frame, each centred in the last: 16 + 408 + 16 = 440 and 26 + 388 +
 * 26 = 440.
 */
export const award = mix(
  440,
  330,
  rect(0, 0, 440, 330, C.wine, 14),
  rect(16, 16, 408, 298, C.paper, 6),
  rect(26, 26, 388, 278, 'none', 4, { stroke: C.amber, 'stroke-width': 5 }),
  [word('荣誉证书', { size: 58, color: C.wine, font: 'brush' }), 220, 76],
  [print('全年被撞365次，零受伤\n特授予“碰瓷王者”称号', 29, C.ink, { gap: 0.4 }), 220, 170],
  [e('trophy'), 96, 258, 70],
  [word('躺赢协会', { size: 32, color: C.red }), 310, 262, undefined, -8],
);
/** He blusters, talks his way out, and in the end is frightened. */
export const acting = (slots = {}) =>
  puppet(
    owner,
    {
      daiji1: 'idle',
      shuo1: ['talk', 1.4],
      shuo2: { does: 'talk', seconds: 1.2, mood: 'angry' },
      shuo3: { does: 'talk', seconds: 0.7, mood: 'nervous' },
      daiji3: { does: 'tremble', mood: 'cry', on: ['stubble'] },
    },
    slots,
  );
/**
 * The sheet is as large as the owner himself, so (150, 325) is a point on his body and the
 * certificate stays in place when laid over him. script.ts shows and hides it by these two names,
 * 荣誉证书 for the slot and 证书 for the picture, and the three must change together. `as const` keeps
 * 'all' a literal type instead of a plain string.
 */
export const inJacket = {
  荣誉证书: { on: 'all', shows: { 证书: mix(owner.w, owner.h, [certificate, 150, 325, 110, -8]) } },
} as const;

// ---- The street
const BODY = '#e9edf2';
/**
 * Takes the centre of the wheel. The three discs go from large to small, or the tyre would hide
 * the hub.
 */
const wheel = (x: number, y: number) =>
  oval(x, y, 104, 104, '#1d1626') + oval(x, y, 56, 56, C.silver) + oval(x, y, 18, 18, C.steel);
/**
 * Only the front arch gets a wheel; the rear one, around x = 900, stays empty for the bricks.
 * prefab.ts puts the jeep at x = 160 with its full width of 1140, so its left edge is at 160 - 570
 * = -410 and the rear arch at -410 + 900 = 490, which is the x of 砖头后轮. Moving the jeep or the
 * arch means moving the bricks and the other finds on the body.
 */
export const jeep = mix(
  1140,
  560,
  rect(1070, 170, 66, 220, '#1d1626', 26),
  path('M20 250Q20 220 60 216L290 200L340 30Q346 10 370 10H1060Q1084 10 1084 36V450H20z', BODY),
  rect(350, 0, 730, 26, C.navy, 10),
  path('M376 54H570V200H332z', '#54689e'),
  rect(606, 54, 200, 146, '#54689e', 12),
  rect(842, 54, 206, 146, '#54689e', 12),
  line('M420 180L500 70M660 180L730 70M900 180L970 70', light(0.2), 20),
  rect(20, 262, 1064, 18, C.navy),
  line('M310 214V430H588V40M824 40V330', dark(0.3), 6),
  rect(506, 226, 66, 22, C.yellow, 10),
  oval(36, 300, 24, 36, C.yellow),
  rect(0, 400, 1100, 56, C.navy, 16),
  path('M60 456Q70 320 190 320T320 456zM770 456Q780 320 900 320T1030 456z', C.night),
  wheel(190, 452),
  [word('大G', { size: 64, color: C.amber, edge: [C.navy, 10] }), 190, 246],
  [print('请上车', 50, C.navy), 450, 340],
);
/**
 * The return type makes each entry a tuple; without it TypeScript would infer a loose array of
 * mixed values. The prints stand at 60, 150 and 240, evenly about the middle of the sheet.
 */
export const paws = mix(
  300,
  70,
  ...[0, 1, 2].map((i): [Art, number, number, number] => [
    e('paw-prints', { '#321b41': C.yellow }),
    60 + i * 90,
    36,
    66,
  ]),
);
/**
 * Painted from the sky forwards, so that the pavement covers the feet of the houses and the lamp's
 * light falls over the street. The shadow at y = -50 belongs under the jeep, which prefab.ts
 * stands at 50, counted upwards. The stripes of the crossing are 110 wide at the top and 140 at
 * the bottom, and lean outwards from the middle: the first is shifted by -72, the last by 108.
 */
export const street = centred(
  1500,
  1800,
  rect(-750, -900, 1500, 760, '#2b2557'),
  oval(620, -790, 74, 74, C.butter),
  many(7, (i) => {
    // The remainder varies the roofs without chance, so the street looks the same each time. House
    // 1 has x = -540 and its roof at -600 - 97 = -697. Its windows form two columns of four, lit
    // where i + k is divisible by 3, here k = 2 and k = 5. The houses are 620 high and reach below
    // -250, where the pavement painted later cuts them off.
    const [x, top] = [-760 + i * 220, -600 - ((i * 97) % 190)];
    return (
      rect(x, top, 200, 620, i % 2 ? '#3c356e' : '#463e7d') +
      many(8, (k) =>
        rect(x + 34 + (k % 2) * 80, top + 36 + Math.floor(k / 2) * 84, 50, 44, (i + k) % 3 ? '#332c62' : '#f3d98a', 4),
      )
    );
  }),
  rect(-750, -250, 1500, 120, '#7a739c'),
  rect(-750, -140, 1500, 24, '#a39cc0'),
  rect(-750, -116, 1500, 1020, '#514b72'),
  many(7, (i) => path(`M${-640 + i * 190} 90h110l${(i - 2.4) * 30} 250h-140z`, light(0.5))),
  line('M-750 -20H750', C.amber, 10, { 'stroke-dasharray': '90 60' }),
  oval(170, -50, 580, 34, dark(0.4)),
  line('M-690 -170V-800Q-690 -850 -620 -850H-540', '#211b40', 20),
  oval(-530, -832, 52, 22, '#fff3bd'),
  path('M-570 -826H-490L-300 -130H-750V-200z', 'rgba(255,236,160,0.15)'),
  oval(0, 760, 720, 90, dark(0.16)),
  glow(-530, -820, 170),
);
/**
 * Two bricks lie at the bottom and two are stacked above them in steps of 52. Each pair gives both
 * numbers, so the defaults of 0 do not come into play.
 */
export const bricks = mix(
  230,
  190,
  ...[
    [60, 160],
    [170, 160],
    [115, 108],
    [115, 56],
  ].map(([x = 0, y = 0]): [Art, number, number, number] => [brick(), x, y, 120]),
);
/**
 * The folded corner starts and ends on the cut corner of the white film, (160, 10) and (204, 56),
 * and has to follow if that cut is moved.
 */
export const scratch = art(
  210,
  150,
  path('M6 10H160L204 56V140H6z', C.white, { stroke: C.lilac, 'stroke-width': 4 }) +
    line('M26 100L70 44L84 104L126 50L140 108L180 84', C.ink, 9) +
    path('M160 10L204 56Q170 64 150 56Q162 36 160 10', C.yellow),
);
/**
 * The coat comes last because it hangs over the sign. The words sit at 132, below the middle of
 * the disc at 110, which leaves them clear of most of it.
 */
export const noParking = mix(
  200,
  420,
  rect(92, 150, 16, 270, C.silver),
  oval(100, 110, 90, 90, C.red),
  oval(100, 110, 70, 70, C.paper),
  [word('禁停', { size: 60 }), 100, 132],
  [e('coat'), 66, 56, 130, -30],
);
export const scooter = mix(
  420,
  400,
  [e('motor-scooter', { '#f8312f': C.jade }), 200, 220, 380, 0, true],
  rect(10, 80, 150, 130, C.jade, 14),
  [word('外卖', { size: 56, color: C.white }), 85, 145],
);
export const spilt = mix(
  240,
  150,
  path('M10 110Q40 70 120 84T230 116Q200 150 110 144T10 110', C.orange),
  [e('takeout-box'), 90, 66, 130, 70],
  line('M130 100q20-20 40 0t40 6M120 120q26-16 50 4', C.butter, 8),
);
export const cat = e('black-cat');
/**
 * Uses the same `cat` over a row of spikes, so the animal keeps its looks when prefab.ts switches
 * it from 坐着 to 炸毛. The tips rise in a pattern of three: 60, 50, 40.
 */
export const bristling = mix(
  200,
  200,
  path(`M30 150${many(7, (i) => `L${34 + i * 22} ${60 - (i % 3) * 10}L${46 + i * 22} 110`)}z`, '#16101e'),
  [cat, 100, 104, 190],
  [e('red-exclamation-mark'), 20, 30, 60, -20],
);

// ---- What the glass shows there
export const buggy = mix(220, 200, [e('auto-rickshaw'), 110, 84, 170], [tag('老头乐', C.red), 110, 166, 160]);
export const mechanic = mix(
  210,
  210,
  [bust(doll('man', { hat: 'cap', wear: 'overalls', mood: 'greedy' })), 96, 90, 160],
  [e('wrench'), 176, 100, 76],
  [tag('五五分', C.blue), 105, 176, 150],
);
/**
 * Dresses `lady` as a rider for this picture alone; the mirror shows her without the hat.
 */
export const lateRider = mix(
  210,
  230,
  [bust(lady.as({ hat: ['rider', C.yellow], skin: SKINS.ghost })), 105, 100, 180],
  [tag('请签收', C.wine), 105, 198, 150],
);

// ---- From the back seat
const seat = (x: number) =>
  rect(x - 130, 330, 260, 170, '#7a3b3b', 60) +
  rect(x - 270, 520, 540, 460, '#8d4646', 90) +
  line(`M${x - 120} 560V900M${x + 120} 560V900`, dark(0.2), 8) +
  line(`M${x - 60} 500v24M${x + 60} 500v24`, C.silver, 14);
/**
 * The fittings are matched by numbers in prefab.ts, where y counts upwards to the lower edge of a
 * find. The mirror here has its middle at -650 + 105 = -545; the mirror pictures are 190 high and
 * stand at 450, so their middle is 450 + 95 = 545. The vent spans -150 to 40, and the draught
 * stands at -40. Moving a fitting therefore means moving its find. The houses outside shrink
 * towards the middle, from 260 high to 260 - 3 * 56 = 92.
 */
export const cabin = centred(
  1500,
  1800,
  rect(-750, -900, 1500, 1800, '#2a2238'),
  path('M-620 -640H620L730 -170H-730z', '#3c3a78'),
  path('M-60 -400H60L600 -170H-600z', '#514b72'),
  many(
    4,
    (i) =>
      rect(-600 + i * 120, -560 + i * 40, 100, 260 - i * 56, '#4c4689') +
      rect(500 - i * 120, -560 + i * 40, 100, 260 - i * 56, '#4c4689'),
  ),
  line('M0 -380V-180', C.amber, 10, { 'stroke-dasharray': '40 36' }),
  rect(-750, -900, 1500, 250, '#4c4058'),
  line('M-620 -640L-730 -170M620 -640L730 -170', '#6d5d78', 36),
  line('M-520 -200L-180 -290M100 -215L450 -290', C.night, 12),
  rect(-620, -730, 380, 190, '#6d5d78', 30),
  rect(240, -730, 380, 190, '#6d5d78', 30),
  rect(-14, -720, 28, 90, C.night),
  rect(-190, -650, 380, 210, C.night, 50),
  rect(-170, -632, 340, 174, '#8fa6c9', 38),
  line('M-100 -480L-30 -610M-40 -480L0 -550', light(0.4), 16),
  path('M-750 -150Q0 -250 750 -150V260H-750z', '#54465f'),
  rect(-750, 200, 1500, 60, dark(0.25)),
  rect(-130, -150, 260, 190, C.night, 20),
  line(
    many(5, (i) => `M-104 ${-120 + i * 33}H104`),
    C.steel,
    10,
  ),
  [e('snowflake'), 120, -140, 70],
  rect(250, -110, 420, 270, '#463a52', 24),
  rect(400, -80, 120, 26, C.silver, 12),
  path('M-120 90H120L170 900H-170z', '#3d3349'),
  oval(0, 630, 104, 40, C.night),
  oval(0, 270, 60, 26, C.night),
  line('M0 270V170', C.silver, 20),
  oval(0, 156, 44, 44, C.wine),
  seat(-480),
  seat(480),
  [e('crutch'), 400, 690, 330, 20],
  [e('adhesive-bandage'), 560, 420, 110],
);
/**
 * The dark oval is the shadow of the red knob, set 6 to the right and 10 down, and must be painted
 * before it.
 */
export const lid = mix(
  300,
  300,
  oval(150, 150, 146, 146, C.silver),
  oval(150, 150, 122, 122, '#bfc6d1'),
  oval(150, 150, 84, 84, 'none', { stroke: light(0.5), 'stroke-width': 6 }),
  oval(156, 134, 36, 32, dark(0.25)),
  oval(150, 124, 34, 34, C.red),
  line('M70 110Q90 66 136 56', light(0.8), 12),
  line('M120 276q-10 20 6 22M170 274q14 10 0 24', C.butter, 8),
  [word('不粘锅', { size: 52, color: C.navy }), 150, 222],
);
/**
 * The arc ends 0.1 beside its start because SVG draws nothing for an arc whose two ends coincide.
 * The strokes of length 1 at the end come out as dots, since the line is 7 wide.
 */
export const licence = mix(
  240,
  160,
  rect(0, 0, 240, 160, C.paper, 8),
  [word('驾驶正', { size: 50, color: C.blue }), 120, 38, undefined, -5],
  line('M60 86a20 20 0 1 0 .1 0M60 126v22M40 138h40M120 110h80v26h-80zM140 146h1M184 146h1', C.red, 7),
);
/**
 * The liquid begins at 190 and the label reaches down to 224, so the level shows only in the
 * narrow gaps beside the label.
 */
export const liquor = mix(
  150,
  280,
  path('M56 10H94V70Q134 96 134 130V276H16V130Q16 96 56 70z', '#7fd0a0'),
  rect(16, 190, 118, 86, '#4fae7c'),
  rect(50, 0, 50, 26, C.red, 5),
  rect(24, 124, 102, 100, C.red, 8),
  [word('白酒\n62度', { size: 42, color: C.white }), 75, 174],
);
export const charm = mix(120, 260, line('M60 0V90', C.red, 6), [e('red-envelope'), 60, 160, 150]);
export const draught = mix(
  230,
  200,
  [e('ghost'), 84, 100, 170],
  [e('dashing-away'), 186, 124, 90, 0, true],
  [e('snowflake'), 190, 50, 60],
);
export const quota = mix(
  200,
  190,
  [paper('今日目标\n骑手 3个', 200, 190, { color: C.wine }), 100, 95],
  [e('round-pushpin'), 100, 16, 50],
);
/**
 * Six heads with alternating faces, from which `crowd` picks by index.
 */
const faces = [doll('granny'), doll('uncle'), doll('aunt'), doll('grandpa'), doll('man'), doll('woman')].map((who, i) =>
  bust(who.as({ mood: i % 2 ? 'hurt' : 'dizzy' })),
);
/**
 * Everything inside is cut to the glass, which leaves a frame 12 wide, so heads may reach past the
 * edge. Both mirror pictures come from here and share one size, as they take each other's place in
 * the cabin and on the close-up page.
 */
const mirrored = (color: string, inside: string) =>
  art(
    340,
    190,
    rect(0, 0, 340, 190, C.night, 44) + clip(rect(12, 12, 316, 166, '#000', 34), rect(0, 0, 340, 190, color) + inside),
  );
/**
 * Nine heads, as many as the owner claims in data.ts, taken from six faces, so the first three
 * appear twice. Five stand behind at y = 66 and four in front at 140, painted later. Head 7 is
 * face 1 at x = 70 + 2 * 68 = 206, with a tilt of 0; the tilts repeat as -14, 0, 14.
 */
export const crowd = mirrored(
  '#8fa6c9',
  many(9, (i) =>
    put(faces[i % 6] as Art, i < 5 ? 44 + i * 63 : 70 + (i - 5) * 68, i < 5 ? 66 : 140, 100, ((i % 3) - 1) * 14),
  ),
);
export const woman = mirrored('#35595a', put(faded(bust(lady), 0.95), 170, 96, 170));

export const cover = photo(
  '#2b2557',
  rect(0, 180, 300, 80, '#514b72'),
  [e('sport-utility-vehicle'), 190, 110, 170],
  [rider, 70, 176, 100],
  [owner, 220, 186, 100],
);

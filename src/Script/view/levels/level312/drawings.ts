/*
 * Draws level 312: what is seen through the windscreen, the cab with its controls, the door with
 * the people who wait there, and at the end the list photo and the answer. The road, the roadside,
 * the cab and the doorway are measured from their middle and share one width, so they can lie over
 * each other. The cab and the door panes are partly open or translucent to let what lies behind
 * show through. Repeated details are placed by arithmetic on their index, without chance, so each
 * drawing comes out the same every time.
 */
import {
  type Art,
  bus,
  busStop,
  C,
  centred,
  clip,
  cropped,
  cut,
  dark,
  deadTree,
  doll,
  emoji,
  grave,
  light,
  line,
  lit,
  many,
  mix,
  oval,
  paperServant,
  path,
  photo,
  print,
  put,
  rect,
  SKINS,
  silhouette,
  stand,
  tag,
  whiteLantern,
  word,
} from '#art/kit/index.ts';
import { type PersonOptions, strip } from '#script/view/base/prefab.ts';
import { ruleNote } from '#script/view/kinds/RuleHorror/prefab.ts';

/**
 * The cab and the doorway share this size, and the road and the roadside share the width; a change
 * here needs the fixed coordinates in those drawings changed too.
 */
const [WIDE, HIGH] = [2000, 3300];
const SHADOW = '#141230';

// ---- The road. It ends in the middle of these pictures.
export const road = centred(
  WIDE,
  3500,
  rect(-1000, -1750, 2000, 1750, '#1b1d4a') +
    rect(-1000, -330, 2000, 330, '#262c5e') +
    rect(-1000, -150, 2000, 150, '#34447a'),
  many(26, (i) => oval(((i * 397) % 1900) - 950, -220 - ((i * 173) % 560), 5, 5, light(0.7))),
  oval(330, -370, 170, 170, light(0.07)) + oval(330, -370, 110, 110, '#f6d9b0') + oval(296, -396, 24, 20, dark(0.1)),
  path('M-1000 0V-170Q-760-300-520-130T-60-20Q260-170 520-110T1000-210V0z', '#171a40'),
  rect(-1000, 0, 2000, 1750, '#1c2f3f'),
  path('M-30 0H30L1986 1750H-1986z', '#3a3a5c') + line('M-30 0L-1986 1750M30 0L1986 1750', '#8f8fb0', 10),
  path('M-70 130H70L700 850H-700z', 'rgba(255,238,170,0.16)'),
);
/** What passes by; the other frame is half a step further. */
export const roadside = (step: number): Art =>
  centred(
    WIDE,
    1400,
    ...[0, 1, 2, 3].flatMap((i) => {
      // Each row is 1.9 times as near as the one behind it: 0.08, 0.15, 0.29 and 0.55 at step 0.
      // At step 0.5 they become 0.11, 0.21, 0.40 and 0.76, in between, so that switching between
      // the two frames looks like driving forward.
      const near = 0.08 * 1.9 ** (i + step);
      // The top and bottom of a lane mark, where far is the lower end, closer to the viewer. At
      // near = 0.1 the mark runs from y 85 to 115 and widens from 4 to 5.4, in step with the
      // distance, so its sides point at the vanishing point (0, 0).
      const [y, far] = [near * 850, near * 1150];
      // Every place and size is multiplied by near, which makes the rows shrink towards the middle
      // of the picture together. The grave stands in every second row, at i = 1 and 3.
      return [
        path(`M${-20 * near} ${y}h${40 * near}L${27 * near} ${far}h${-54 * near}z`, '#f2d77a'),
        stand(silhouette(deadTree(), SHADOW), -1180 * near, y, 760 * near),
        stand(silhouette(deadTree(), SHADOW), 1500 * near, y, 700 * near, 0, true),
        i % 2 ? stand(lit(grave(), 'moonlight'), -1020 * near, y * 1.1, 300 * near) : '',
      ];
    }),
  );
export const platform = mix(
  600,
  500,
  path('M40 440H600V500H0z', '#6f6f93'),
  [lit(busStop('夜班 404 路'), 'moonlight'), 310, 230],
  [whiteLantern(), 70, 140, 80],
);

/**
 * Shows the back of a head, or a face when turned. Place and size stay the same, so that two
 * pictures of the car differ in the passengers alone.
 */
const paperMan = (turned: boolean, x: number, hair: 'bowl' | 'buns') =>
  put(
    doll('man', {
      hair,
      skin: C.white,
      on: ['rouge'],
      ...(turned ? { eyes: 'hollow', mood: 'evil' } : { facing: 'back' }),
    }),
    x,
    236,
    210,
  );
/** A car of paper and bamboo, from behind. */
export const paperCar = (turned: boolean): Art => {
  // Used twice, as the painted rear window and as the outline to which the passengers are clipped;
  // without the clip their bodies would stick out over the car.
  const glass = path('M150 60H450L490 250H110z', '#1f4a4a');
  // The body is painted after the window and covers its lower edge. In the wreath, eight petals
  // stand on a circle of radius 40, about an eighth of a turn apart (0.785 radians), white and
  // lilac in turn.
  return mix(
    600,
    540,
    rect(60, 440, 100, 100, C.night, 20) + rect(440, 440, 100, 100, C.night, 20),
    path('M126 24H474L530 270H70z', '#efe9dc') +
      glass +
      clip(glass, paperMan(turned, 222, 'bowl') + paperMan(turned, 378, 'buns')),
    rect(24, 256, 552, 220, '#efe9dc', 26) + line('M120 262V470M480 262V470M30 420H570', '#c9b98f', 7),
    rect(40, 300, 100, 56, C.red, 14) + rect(460, 300, 100, 56, C.red, 14) + rect(176, 372, 248, 76, '#2b2030', 8),
    [print('冥A·4444', 46, C.white), 300, 410],
    many(8, (i) =>
      oval(300 + Math.cos(i * 0.785) * 40, 304 + Math.sin(i * 0.785) * 40, 22, 22, i % 2 ? C.white : C.lilac),
    ),
    oval(300, 304, 36, 36, C.ink),
    [word('奠', { font: 'brush', size: 54, color: C.white }), 300, 304],
  );
};

// ---- The cab
const gauge = (x: number, turn: number) =>
  oval(x, 690, 104, 104, '#0f1526') +
  line(`M${x - 66} 736A80 80 0 1 1 ${x + 66} 736`, '#5ee0b8', 10, { 'stroke-dasharray': '4 22' }) +
  line(`M${x} 690l${turn} -56`, C.orange, 10);
/**
 * The first rectangle is cut out of the wall, and the road shows through that opening. The hands
 * are placed around the steering wheel's middle at x -230: the sign of x + 230 makes the left
 * sleeve lean left and the right one lean right, each by 50.
 */
export const cab = centred(
  WIDE,
  HIGH,
  cut(rect(-730, -1060, 1460, 1400, '#000', 90), rect(-1000, -1650, 2000, 3300, '#2a2742')),
  line('M-1000-1110H1000', '#3d3960', 26) + rect(-330, -1080, 40, 120, '#3d3960'),
  rect(-440, -1618, 880, 130, '#100e22', 24),
  [print('404 路   末班车', 78, '#b8502e'), 0, -1553],
  line('M-560 320L-130 230M120 320L550 230', '#100e22', 18),
  path('M-1000 340Q0 220 1000 340V1650H-1000z', '#413d66') + line('M-1000 346Q0 226 1000 346', '#5d5890', 22),
  rect(-1000, 1080, 2000, 570, '#1d1a33') + rect(190, 670, 570, 700, '#1d1a33', 50),
  rect(-440, 560, 560, 260, '#2a2742', 110) + gauge(-290, -40) + gauge(-30, 30),
  `<circle cx="-230" cy="1090" r="350" fill="none" stroke="#100e22" stroke-width="80"/>`,
  line('M-560 1090H100M-230 1090V1420', '#100e22', 84) +
    oval(-230, 1090, 130, 116, '#100e22') +
    oval(-230, 1090, 70, 62, '#5d5890'),
  [print('404', 60, '#c9c3f0'), -230, 1090],
  ...[-540, 80].map(
    (x) =>
      line(`M${x} 1010L${x + Math.sign(x + 230) * 50} 1700`, '#3a5a94', 210) +
      oval(x, 1000, 100, 50, '#d8dce8') +
      oval(x, 930, 96, 100, '#f3eef8') +
      line(`M${x - 30} 880v44M${x + 6} 874v48M${x + 40} 884v40`, C.lilac, 8),
  ),
);
/**
 * The grooves are counted up from the lower edge, so they stay at the foot of the pedal whatever
 * its height: 304, 270 and 236 for a height of 340. The name keeps its distance from the top, so a
 * much lower pedal would bring the two together.
 */
export const pedal = (name: string, color: string, w: number, h: number) =>
  mix(
    w,
    h,
    rect(0, 0, w, h, color, 30),
    line(
      many(3, (i) => `M30 ${h - 36 - i * 34}H${w - 30}`),
      dark(0.3),
      12,
    ),
    [print(name, 76, C.white), w / 2, 76],
  );
/**
 * The outer circle of radius 118 leaves two units to each edge of the picture. The name comes last
 * and lies over the gleam.
 */
export const knob = (name: string, color: string) =>
  mix(240, 240, oval(120, 120, 118, 118, '#1d1a33'), oval(120, 120, 98, 98, color), oval(104, 66, 52, 22, light(0.3)), [
    print(name, 72, C.white),
    120,
    126,
  ]);
/**
 * A call without a time draws an alarm clock in its place; the frame and the label stay the same,
 * so one look can stand in for the other.
 */
export const phone = (screen: string, time = '') =>
  mix(
    220,
    380,
    rect(0, 0, 220, 380, '#100e22', 32),
    rect(14, 22, 192, 336, screen, 18),
    time ? [print(time, 64, C.white), 110, 130] : [emoji('alarm-clock'), 110, 160, 110],
    [print('手机', 52, C.white), 110, 290],
  );
export const timeSign = (time: string, color: string) => tag(time, color, { font: 'digits', size: 120 });
/** Long tongs, perhaps with a card in them. */
export const tongs = (holding?: Art) =>
  mix(
    170,
    420,
    line('M85 400L46 70L70 24M85 400L124 70L100 24', '#d8dce8', 20),
    line('M85 396L68 262M85 396L102 262', C.orange, 32),
    holding ? [holding, 85, 56, 160, 10] : '',
  );
/**
 * The four windows and the seats below them repeat every 136, and the last pair still ends inside
 * the glass, which reaches to x 600.
 */
export const mirror = mix(
  620,
  280,
  rect(0, 0, 620, 280, '#100e22', 60) + rect(20, 20, 580, 240, '#4f7a78', 44),
  many(4, (i) => rect(50 + i * 136, 44, 110, 70, '#1f3a4a', 12) + rect(54 + i * 136, 170, 102, 90, '#2f5fa8', 18)),
  line('M310 22V258', C.amber, 10),
);
/**
 * As large as the mirror's glass, 580 by 240 with the same rounded corners, so that it covers the
 * glass and leaves the frame. The remainders scatter the stripes in place and length, and even the
 * longest possible one ends at 562, inside the picture.
 */
export const glitch = mix(
  580,
  240,
  rect(0, 0, 580, 240, '#5a1424', 44),
  many(16, (i) => rect(24 + ((i * 131) % 250), 14 + i * 13.5, 150 + ((i * 71) % 140), 7, i % 3 ? light(0.4) : C.red)),
  oval(236, 110, 34, 18, '#ffe066') +
    oval(344, 110, 34, 18, '#ffe066') +
    oval(236, 110, 8, 16, C.night) +
    oval(344, 110, 8, 16, C.night),
);
export const scream = word('啊——！', { color: C.white, edge: [C.red, 7], weight: 0 });
/** Where on the k-th of twelve cracks the glass is split, so far from the hole. */
const split = (k: number, far: number): string => {
  // The cracks stand 30 degrees apart, each swayed a little, and the distance varies by up to 16
  // percent. Both depend on k and far alone, so a crack and a ring that ask for the same point
  // meet exactly. The farthest reach is 340 * 1.16, about 394, which stays within the picture's
  // half width of 400.
  const [angle, reach] = [(k * Math.PI) / 6 + Math.sin(k * 5) * 0.14, far * (1 + Math.sin(k * 7 + far) * 0.16)];
  return `${400 + Math.cos(angle) * reach} ${400 + Math.sin(angle) * reach}`;
};
/**
 * Starts at the first crack, draws on through the other eleven and closes the loop.
 */
const ring = (far: number): string => `${many(12, (k) => `${k ? 'L' : 'M'}${split(k, far)}`)}z`;
/**
 * The even-odd rule fills the band between the rings 80 and 150 and leaves the hole within the
 * inner one clear. Filled the usual way, the hole would be covered too, as both rings run in the
 * same direction.
 */
export const brokenGlass = mix(
  800,
  800,
  path(ring(150) + ring(80), light(0.22), { 'fill-rule': 'evenodd' }),
  line(
    many(12, (k) => `M${split(k, 80)}L${split(k, 150)}L${split(k, 230)}L${split(k, 340)}`) + ring(150) + ring(230),
    light(0.6),
    4,
  ),
  line(ring(80), C.white, 8),
);
/**
 * The upper string ends at 150, below the top edge of the tag at 130, and the tag is painted over
 * it, so no gap shows.
 */
export const charm = mix(
  110,
  380,
  line('M55 0V150M55 290V372M41 300V362M69 300V362', C.red, 7),
  rect(12, 130, 86, 170, C.wine, 16),
  [word('平安', { font: 'brush', size: 66, color: C.yellow, vertical: true, gap: 0 }), 55, 214],
);
export const onBoard = (left: number) => tag(`车内还剩 ${left} 人`, C.wine, { font: 'text' });

// ---- The door, seen from the driver's seat
const STOPS = ['人民路', '医院', '奈何桥', '黄泉', '终点'];
/** What they pay with is of paper. */
const coin = (x: number, y: number) => oval(x, y, 62, 40, '#d9d2b8') + rect(x - 16, y - 11, 32, 22, '#353a56');
/**
 * The stops are 240 apart, and the fourth, at index 3, is marked red in both its dot and its name.
 * The coins are strewn by a sine whose swing grows with each step, from the first at (0, 790) to
 * the last at y 1534, so that they spread out as the floor comes nearer.
 */
export const doorway = centred(
  WIDE,
  HIGH,
  rect(-1000, -1650, 2000, 3300, '#6e9a94') +
    rect(-1000, -1650, 2000, 500, '#486c70') +
    rect(-1000, 280, 2000, 400, '#486c70'),
  rect(-1000, 660, 2000, 990, '#353a56') +
    line(
      many(9, (i) => `M${(i - 4) * 200} 670L${(i - 4) * 330} 1650`),
      dark(0.3),
      10,
    ),
  rect(-440, -760, 880, 1440, '#2a2742', 30) +
    rect(-400, -720, 800, 1400, '#1b1d4a') +
    rect(-400, 330, 800, 350, '#4b4b70'),
  oval(230, -560, 76, 76, '#f6d9b0'),
  stand(silhouette(deadTree(), SHADOW), -110, 330, 400),
  stand(lit(grave(), 'moonlight'), 280, 350, 220),
  rect(-440, 650, 880, 50, C.amber) + many(9, (i) => path(`M${-420 + i * 96} 700l30-50h40l-30 50z`, C.ink)),
  line('M-470-1150V760M470-1150V760', C.amber, 30),
  rect(-660, -1020, 1180, 220, C.paper, 20) + line('M-550-960H410', C.jade, 16),
  ...STOPS.flatMap((stop, i) => [
    oval(-550 + i * 240, -960, 24, 24, i === 3 ? C.red : C.jade),
    put(print(stop, 60, i === 3 ? C.red : C.ink), -550 + i * 240, -870),
  ]),
  rect(520, 200, 210, 560, '#9aa3b8', 20) + rect(570, 236, 110, 18, C.ink, 8),
  [print('投币', 64, C.navy), 625, 350],
  rect(-726, -460, 212, 630, '#486c70', 30) + rect(-680, -350, 120, 22, C.amber, 11),
  [print('夹子', 64, C.paper), -620, -400],
  path('M-400 700H400L640 1300H-640z', 'rgba(190,220,255,0.1)'),
  many(13, (i) => coin(Math.sin(i * 2.4) * (260 + i * 32), 790 + i * 62)),
);
/**
 * Cuts a window out of the panel and lays a translucent pane into the same rectangle, so the night
 * shows through. The margins are 12 percent of the width: a leaf 400 wide has its window from 48
 * to 352.
 */
const leaf = (x: number, w: number) =>
  cut(rect(x + w * 0.12, 60, w * 0.76, 1120, '#000', 20), rect(x, 0, w, 1380, '#3f6a6e')) +
  rect(x + w * 0.12, 60, w * 0.76, 1120, 'rgba(190,235,240,0.25)', 20);
export const doorShut = mix(800, 1380, leaf(0, 400), leaf(400, 400), line('M400 0V1380', '#100e22', 16));
/**
 * The leaves are narrowed to 70 and pushed to the edges, in a picture as large as that of the shut
 * door, so that the two can take each other's place without a shift.
 */
export const doorOpen = mix(800, 1380, leaf(0, 70), leaf(730, 70));

// ---- Who waits
export const stout = doll('uncle', { build: 'round', wear: 'tang', colors: [C.navy], skin: SKINS.pale, on: ['rouge'] });
/**
 * The keys are the names of the clips, so they have to match what the level plays. The default
 * mood changes nothing in the doll.
 */
export const stoutLooks: PersonOptions = {
  moods: { daiji_moren: {} },
  acts: {
    daiji_01: { does: 'still', mood: 'thinking', arms: ['raise', 'down'] },
    daiji_02: { does: 'still', facing: 'right' },
    daiji_03: { does: 'walk', facing: 'right' },
  },
};
/**
 * The picture is 20 higher than the trunk to make room for the handle. With h = 150 the body runs
 * from 20 to 170 and the straps from 24 to 166, just short of both edges.
 */
const trunk = (color: string, w: number, h: number) =>
  mix(
    w,
    h + 20,
    line(`M${w / 2 - 24} 22V6h48V22`, C.ink, 8),
    rect(0, 20, w, h, color, 16),
    line(`M${w * 0.25} 24v${h - 8}M${w * 0.75} 24v${h - 8}`, dark(0.25), 10),
  );
/** A hand hangs out of her luggage, and another trunk looks back. */
export const traveller = mix(
  360,
  450,
  stand(trunk(C.wine, 140, 150), 74, 440),
  stand(trunk(C.violet, 124, 96), 72, 286, 124, -4),
  rect(26, 222, 92, 30, C.night, 8) + oval(56, 237, 9, 9, C.yellow) + oval(88, 237, 9, 9, C.yellow),
  stand(trunk(C.oak, 130, 190), 292, 440),
  line('M300 290q34 4 34 50', SKINS.corpse, 20) + line('M334 344l-14 26M334 344v32M334 344l14 26', SKINS.corpse, 9),
  stand(
    doll('woman', {
      hair: 'long',
      wear: 'coat',
      colors: [C.red],
      skin: SKINS.pale,
      mood: 'wronged',
      arms: ['pray', 'pray'],
    }),
    184,
    450,
  ),
);
export const zombie = doll('jiangshi');
/**
 * Derived from the standing figure, so a change to that doll carries over to the close-up; only
 * the mood, the hat and the arms are given anew.
 */
export const zombieFace = cropped(
  mix(300, 400, [zombie.as({ mood: 'haunting', hat: 'mandarin', arms: ['grab', 'grab'] }), 150, 225]),
);
export const fareCard = mix(130, 84, rect(0, 0, 130, 84, C.jade, 12), [print('交通卡', 36, C.white), 65, 42]);
export const lady = doll('woman', {
  hair: 'wavy',
  wear: 'qipao',
  colors: [C.violet],
  skin: SKINS.ghost,
  mood: 'wink',
  arms: ['flop', 'flop'],
  holds: { right: 'bag' },
});
/**
 * The second mood is the same lady with a happy face; the first leaves her as she is drawn.
 */
export const ladyLooks: PersonOptions = {
  moods: { daiji_02: {}, daiji_02_meika: { mood: 'happy' } },
  acts: { daiji_03: 'walk' },
};
export const dispatcher = doll('man', {
  wear: 'worker',
  hat: 'police',
  skin: C.white,
  on: ['rouge'],
  eyes: 'hollow',
  arms: ['down', 'wave'],
});

// ---- The photo in the list, and the answer
export const cover = photo(
  '#262c5e',
  oval(226, 66, 30, 30, '#f6d9b0'),
  stand(silhouette(deadTree(), SHADOW), 60, 200, 120),
  rect(18, 196, 264, 48, '#3a3a5c'),
  stand(bus(C.jade, '404路'), 128, 220, 220),
  stand(paperServant(), 252, 236, 56),
);
/**
 * Kept apart because two steps of the answer show it.
 */
const gas = pedal('油门', C.jade, 200, 340);
/**
 * After the note itself come six steps in the order of the six rules in data.ts. A change to one
 * of those rules, or to their order, has to be repeated here.
 */
export const answer = strip(
  ['先点仪表台上的守则\n看完点一下关上', ruleNote],
  ['堵车时\n点油门', paperCar(false), gas],
  ['胖乘客问路\n点“指指路线牌”', stout],
  ['行李女上车前\n点右边的关门按钮', traveller, knob('关门', C.red)],
  ['尖叫后五秒内点油门\n再点刹车', zombie, gas, pedal('刹车', C.red, 230, 260)],
  ['要你拿交通卡\n点左边墙上的夹子', lady, tongs()],
  ['到终点站别开门\n点手机', dispatcher, phone(C.navy)],
);

/*
 * Draws the square, the people on it and their belongings as separate pictures that the prefab
 * places. The backdrop hangs on one circle: onRim lifts a thing 1000 above the origin, turns it
 * and sets the centre at (0, 680), so a turn of 14 degrees lands near (242, -290). Most of the
 * women come from granny, which supplies the common dress, and each trick is then built by
 * painting props behind or in front of her. Within a picture later parts cover earlier ones, so
 * the order of arguments matters.
 */
import {
  type Art,
  bench,
  C,
  car,
  centred,
  cropped,
  type Doll,
  dark,
  doll,
  emoji as e,
  fit,
  type Kind,
  type Look,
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
  stand,
  streetLamp,
  word,
} from '#art/kit/index.ts';

const GOLDS = ['#f6c431', '#e8a820', '#ffdc62'];
/**
 * Indexes wrap, so 4 gives the second tone; the yellow is reached only by an index that finds no
 * entry, such as a negative one.
 */
const gold = (i: number): string => GOLDS[i % GOLDS.length] ?? C.yellow;
/**
 * The index sets both tone and turn. As 67 shares no factor with 360, neighbouring leaves point
 * well apart and a direction comes back only after 360 leaves. The square scatters them by
 * remainders instead of chance, so the picture is the same on each run: leaf 1 lies at (389 - 720,
 * 241 - 220), which is (-331, 21).
 */
const leaf = (x: number, y: number, size: number, i: number): string =>
  move(
    path('M0 0L-34-34Q-20-58-3-52L0-38 3-52Q20-58 34-34z', gold(i)) + line('M0 0v18', gold(i), 4),
    x,
    y,
    size,
    i * 67,
  );
/**
 * The origin is near the foot of the trunk, which reaches 20 below it, so that onRim plants the
 * tree slightly into the ground.
 */
const ginkgo = (i: number): string =>
  rect(-10, -90, 20, 110, C.wood) +
  oval(0, -150, 78, 88, gold(i)) +
  oval(-50, -104, 50, 44, gold(i)) +
  oval(52, -108, 50, 46, gold(i));
const pagoda = many(4, (i) => {
  // Storeys shrink by 14 on each side and rise by 66: the lowest is 172 wide at 0, the fourth 88
  // wide at -198. Its roof ends near -280, where the square adds the spire.
  const [w, y] = [86 - i * 14, -i * 66];
  return (
    rect(-w, y - 60, 2 * w, 66, '#b8483a') +
    rect(-13, y - 36, 26, 36, C.ink, 12) +
    path(`M${-w - 44} ${y - 60}q40 6 58-22H${w - 14}q18 28 58 22-20 22-50 20H${-w + 6}q-30 2-50-20z`, '#4f6258')
  );
});
/** Stands on the bent horizon, so many degrees from its top. */
const onRim = (svg: string, turn: number): string => move(move(svg, 0, -1000), 0, 680, 1, turn);
/** The square as a bird in the ginkgo sees it: everything bends. */
export const square = cropped(
  centred(
    1500,
    1800,
    rect(-750, -900, 1500, 1800, '#fdeec0'),
    oval(0, -100, 820, 720, '#d8ecdf'),
    many(13, (i) => onRim(ginkgo(i), -48 + i * 8)),
    oval(0, 680, 1010, 1010, '#d6b24c'),
    onRim(pagoda + line('M0-276v-36', C.amber, 10), -14),
    ...[-25, 1, 14, 38].map((turn) => onRim(put(streetLamp(), 0, -70, 52), turn)),
    ...[0, 1, 2, 3, 4].map((i) => oval(0, 330 + i * 20, 800 - i * 160, 600 - i * 122, i % 2 ? '#e6d2a6' : '#f1e2bd')),
    line(
      many(16, (i) => `M0 410L${Math.sin(i * 0.3927) * 790} ${330 + Math.cos(i * 0.3927) * 595}`),
      'rgba(165,105,83,0.16)',
      5,
    ),
    many(46, (i) => leaf(((i * 389) % 1440) - 720, ((i * 241) % 1100) - 220, 0.5, i)),
    line('M-760-420Q-700-800-300-890M760-480Q700-830 380-890M-760 760Q-560 900-200 900', C.walnut, 40),
    many(72, (i) =>
      leaf(Math.sin(i * 0.0873) * (860 + (i % 3) * 36), Math.cos(i * 0.0873) * (990 + (i % 4) * 20), 1.9, i),
    ),
    many(12, (i) => leaf((i % 2 ? 1 : -1) * (560 + (i % 3) * 80), -850 + (i % 5) * 36, 1.9, i)),
  ),
);

/**
 * The look is spread last, so what a caller gives replaces the default whole; a caller's mood, for
 * instance, overrides the happy one.
 */
const granny = (look: Partial<Look>, kind: Kind = 'granny'): Doll =>
  doll(kind, { wear: 'tang', colors: [C.rose, C.yellow], mood: 'happy', ...look });
/**
 * One fan marks a real dancer, while the woman doing the splits holds this same fan in both hands.
 */
const FAN: [Art, number] = [e('folding-hand-fan'), 110];
export const dancer = (kind: Kind): Art => granny({ arms: ['hip', 'swing'], holds: { right: FAN } }, kind);
/** The same dance, one beat later. */
export const follower = (kind: Kind): Art =>
  granny({ arms: ['raise', 'hip'], holds: { left: FAN }, mood: 'laughing' }, kind);
/**
 * The extras come after her and so cover her; their coordinates are those of the 340 by 450
 * canvas, not of the doll.
 */
const dancerAnd = (look: Partial<Look>, kind: Kind, ...more: (Part | string)[]): Art =>
  mix(340, 450, stand(granny(look, kind), 150, 450), ...more);

export const perched = mix(
  300,
  400,
  oval(150, 170, 130, 130, light(0.6)),
  stand(granny({ posture: 'kneel', arms: ['pray', 'pray'], mood: 'asleep' }), 150, 400),
);
/**
 * The blade spans 424 to 456 and she stands at 440, its middle line, so moving one means moving
 * the other.
 */
export const flying = mix(
  460,
  460,
  line('M20 300h80M0 350h90M40 250h60', C.white, 9),
  path('M110 424H400l56 16-56 16H110z', '#6f8299') +
    rect(96, 406, 18, 54, C.amber, 6) +
    rect(30, 430, 70, 20, C.walnut, 8),
  stand(granny({ arms: ['down', 'point'], holds: { left: 'basket' }, mood: 'proud' }, 'aunt'), 250, 440, 290, 6),
  [e('leafy-green'), 186, 366, 76, -50],
);
/**
 * Turned 184 degrees, she is upside down with her own arms hidden behind her. The drawn arm takes
 * their place: sleeve to (84, 400), palm at 426, finger down to 486, just above the shadow at 490.
 */
export const oneFinger = mix(
  300,
  500,
  oval(92, 490, 56, 9, dark(0.25)),
  [granny({ arms: ['behind', 'behind'], mood: 'wink' }), 170, 206, 300, 184],
  line('M140 170Q56 220 84 400', C.rose, 30) + oval(88, 426, 21, 24, C.skin) + line('M90 440v46', C.skin, 13),
);
/**
 * Four arms a side turn about (190, 280) by 48, 74, 100 and 126 degrees, negative for the first
 * four. They are painted before her so that her body hides where they meet.
 */
export const manyArms = mix(
  380,
  450,
  many(8, (i) =>
    move(
      line('M0 0V-130', C.rose, 26) + oval(0, -152, 18, 20, C.skin),
      190,
      280,
      1,
      (i < 4 ? -1 : 1) * (48 + (i % 4) * 26),
    ),
  ),
  stand(granny({ arms: ['pray', 'pray'] }, 'aunt'), 190, 450),
);
/**
 * Each arc starts 26 higher and is 52 longer than the one before, which keeps them all centred on
 * height 230, the height of the man they blow away.
 */
export const roaring = mix(
  560,
  450,
  stand(granny({ arms: ['hip', 'hip'], facing: 'right', mood: 'shout' }), 110, 450),
  line(
    many(4, (i) => `M${210 + i * 40} ${190 - i * 26}q${24 + i * 10} ${40 + i * 26} 0 ${80 + i * 52}`),
    C.orange,
    11,
  ),
  [doll('man', { wear: 'vest', hair: 'spiky', arms: ['cheer', 'cheer'], mood: 'terrified' }), 450, 230, 210, 36],
  [e('basketball'), 500, 390, 80],
);
export const lifting = mix(
  460,
  560,
  stand(granny({ arms: ['hip', 'high'], mood: 'bored' }, 'aunt'), 170, 560),
  stand(car(C.blue), 240, 246, 430, -8),
);
/**
 * The wok is painted after the chestnuts and hands so that they sink behind its rim at 336, and
 * after the fires so that only the flames below it show.
 */
export const ironPalm = mix(
  360,
  450,
  stand(granny({ arms: ['carry', 'carry'], mood: 'smug' }), 180, 420),
  [e('fire'), 140, 410, 84],
  [e('fire'), 220, 410, 84],
  many(7, (i) => put(e('chestnut'), 78 + i * 34, 326 - (i % 2) * 14, 46, i * 40)),
  oval(150, 304, 19, 24, C.orange) + oval(210, 304, 19, 24, C.orange),
  path('M40 336H320q-20 66-140 66T40 336z', C.ink) + line('M80 380l-20 66M280 380l20 66', C.ink, 10),
);
/**
 * Each stick is drawn twice along the same course, a thick stroke and then a thin dashed one for
 * the bumps; the chain between them is dashed too.
 */
export const nunchaku = dancerAnd(
  { arms: ['hip', 'raise'], mood: 'suspicious' },
  'aunt',
  line('M246 240l10-110M300 96l26 116', C.green, 28),
  line('M250 226l6-80M304 112l18 84', C.leaf, 7, { 'stroke-dasharray': '2 16' }),
  line('M256 116q10-56 42-34', C.steel, 8, { 'stroke-dasharray': '6 9' }),
);
/**
 * Nothing touches the teapot, which is the clue. The stream runs from (322, 130) to (306, 196),
 * into the cup centred at (296, 216), so pot, stream and cup must move together.
 */
export const floatingTea = dancerAnd(
  { arms: ['hip', 'give'], mood: 'blink' },
  'granny',
  [e('teapot'), 276, 90, 134, 30, true],
  line('M322 130q8 30-16 66', C.oak, 6),
  [e('teacup-without-handle'), 296, 216, 66],
  line('M262 264q30 14 60 0', C.white, 7),
);
/** She does the splits; her shoes are things of their own. */
export const splits = mix(
  520,
  390,
  path('M16 342L200 326H320l184 16v38l-244 8-244-8z', C.yellow) + line('M130 338v42M390 338v42M260 356v30', C.amber, 5),
  [
    cropped(
      mix(
        300,
        356,
        stand(granny({ arms: ['cheer', 'cheer'], holds: { left: FAN, right: FAN }, mood: 'laughing' }), 150, 432),
      ),
    ),
    260,
    196,
  ],
);
const sneaker = mix(
  190,
  130,
  path('M8 110V20q24 20 50-8l50 40q76 8 76 58z', C.navy),
  line('M60 42l16-14M78 56l16-14', C.white, 7) + rect(2, 102, 186, 26, C.white, 12),
);
/**
 * Only the shoe is mirrored; the lettering is a part of its own so that it stays readable. Its x
 * of 112 or 78 mirrors by hand, as the two add up to the width of 190.
 */
export const ironShoe = (left: boolean): Art =>
  mix(
    190,
    170,
    line('M100 156l-60 8-34-12M100 156l50 10 36-14', C.walnut, 7),
    [sneaker, 95, 90, 190, 0, left],
    fit(word('千斤', { color: C.yellow }), left ? 112 : 78, 106, 90, 42),
  );
/**
 * The wheels end at 208 + 12 = 220, the full height, so the box stands on the ground where the
 * prefab puts it.
 */
export const loudspeaker = mix(
  140,
  220,
  line('M44 50V8h52v42', C.steel, 8),
  rect(10, 46, 120, 160, C.ink, 14),
  oval(70, 150, 42, 42, C.steel) + oval(70, 150, 16, 16, C.ink) + oval(70, 80, 18, 18, C.steel),
  oval(30, 208, 12, 12, C.ink) + oval(110, 208, 12, 12, C.ink),
);
/**
 * The bench comes first and he sits 20 above its foot, so his body covers the seat.
 */
export const onlooker = mix(
  420,
  420,
  stand(bench(), 210, 420),
  stand(
    doll('grandpa', { posture: 'sit', arms: ['lap', 'show'], holds: { right: 'bird' }, mood: 'surprised' }),
    200,
    400,
    280,
  ),
);

const flask = (color: string): Art =>
  mix(60, 130, rect(16, 2, 28, 26, C.silver, 6), rect(6, 24, 48, 104, color, 14), rect(6, 60, 48, 22, C.paper));
/** What the dancers have put down. */
export const shopping = mix(
  260,
  170,
  [e('leafy-green'), 56, 60, 90, -30],
  [e('carrot'), 104, 66, 76, 160],
  stand(e('basket'), 78, 170, 130),
  stand(flask(C.jade), 160, 160, 50),
  stand(e('handbag'), 208, 170, 100),
);
export const flasks = mix(
  190,
  150,
  stand(e('shopping-bags'), 126, 142, 126),
  stand(flask(C.red), 30, 140, 52),
  stand(flask(C.blue), 72, 150, 48),
);
/**
 * Both players are variants of this doll, differing in colour, hat and facing. The table is
 * painted after them and covers what lies behind it.
 */
const player = doll('grandpa', { posture: 'sit', arms: ['lap', 'mouth'], mood: 'thinking' });
/** Two old men at their chess, who notice nothing. */
export const chess = mix(
  460,
  300,
  stand(player.as({ colors: [C.navy], facing: 'right' }), 90, 290, 230),
  stand(player.as({ colors: [C.jade], hat: 'cap', facing: 'left' }), 370, 290, 230),
  rect(206, 220, 48, 76, '#9b9d9c', 8) + oval(230, 216, 104, 32, '#c4c5c0'),
  path('M176 198H284l18 34H158z', C.butter),
  many(6, (i) => oval(186 + i * 18, 208 + (i % 2) * 14, 9, 6, i % 3 ? C.red : C.ink)),
);
export const grandson = doll('boy', { arms: ['hip', 'show'], holds: { right: 'balloon' }, mood: 'happy' });
export const kite = mix(200, 300, line('M110 110Q60 220 20 296', C.white, 4), [e('kite'), 120, 80, 150]);

/**
 * Shows two ordinary dancers, so that the cover gives no find away.
 */
export const cover = photo(
  '#fdeec0',
  oval(150, 290, 220, 120, '#d6b24c'),
  many(7, (i) => leaf(30 + i * 40, 44, 0.7, i)),
  stand(dancer('granny'), 100, 236, 120),
  stand(dancer('aunt'), 204, 236, 120),
);

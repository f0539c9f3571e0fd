/*
 * Draws the foggy bamboo wood and the wedding procession that level 190 places in it. Most people
 * in the procession are variants of one servant doll, so an odd figure differs from its ordinary
 * counterpart by a few details and not by style. Small pieces such as the rosette, the coin and
 * the packet are made once and built into several larger drawings. In a mix the later layers cover
 * the earlier ones, so the order of the layers matters throughout.
 */
import {
  type Art,
  art,
  C,
  centred,
  coffin,
  dark,
  doll,
  emoji as e,
  faded,
  glow,
  letters,
  line,
  many,
  mix,
  move,
  oval,
  paperServant,
  path,
  photo,
  rect,
  repaint,
  seated,
  sedan,
  silhouette,
  stand,
} from '#art/kit/index.ts';
import { headed } from '#script/view/kinds/FindPicture/prefab.ts';

const [FOG, CLOTH, RED, BONE] = ['#cfe3cf', '#47695c', '#d8231f', '#e9ecd8'];
/**
 * One bamboo from the top edge at -900 down to its foot. The joints are counted from the foot, 170
 * apart, as many as fit: a foot at 60 gives five, from -50 up to -730. Three leaves hang on
 * alternating sides, and the remainder of x by 90 shifts them so that neighbouring stalks do not
 * match; at x -610 they start at -750, -560 and -370.
 */
const stalk = (x: number, foot: number, w: number, color: string): string =>
  rect(x - w / 2, -900, w, foot + 900, color) +
  line(
    many(Math.floor((foot + 900) / 170), (i) => `M${x - w / 2} ${foot - 110 - i * 170}h${w}`),
    dark(0.2),
    w / 6,
  ) +
  many(3, (i) =>
    path(
      `M${x} ${-820 + i * 190 + (Math.abs(x) % 90)}q${i % 2 ? '60 -40 130 10q-70 16 -130 -10' : '-60 -40 -130 10q70 16 130 -10'}`,
      color,
    ),
  );
/**
 * Painted from far to near: pale thin stalks, ground, path, fog, then darker and thicker stalks.
 * The far row jumps by 190 after its ninth stalk, from x -48 to 226, which leaves the glow and the
 * start of the path open. The short stub centred on x -425 belongs above the bone stalk, which the
 * prefab places at that same x. Fallen leaves are scattered by remainders, so they land alike in
 * each drawing: leaf 1 lies at -283, 83.
 */
export const wood = centred(
  1500,
  1800,
  rect(-750, -900, 1500, 1800, '#8fb59c') + glow(120, -560, 620, '#eef7e6', 0.95),
  many(16, (i) => stalk(-720 + i * 84 + (i > 8 ? 190 : 0), -440, 16, '#8fb59c')),
  path('M-750 -460Q100 -520 750 -460V900H-750Z', '#5d8670') + path('M-750 100Q0 0 750 100V900H-750Z', '#466e5b'),
  path('M90 -490H190Q420 -260 400 0T520 900H-520Q-420 300 -260 20T90 -490Z', '#a9bba0'),
  oval(100, -470, 640, 70, FOG, { opacity: 0.7 }) +
    oval(-300, -250, 440, 44, FOG, { opacity: 0.3 }) +
    oval(300, 120, 440, 44, FOG, { opacity: 0.2 }),
  [-520, -330, 480, 590].map((x) => stalk(x, -300, 28, '#4f8266')).join(''),
  rect(-439, -900, 28, 90, '#4f8266') +
    [-700, -610, 700].map((x) => stalk(x, 60, 46, '#2f5c46')).join('') +
    stalk(-738, 900, 60, '#1f4234') +
    stalk(742, 900, 60, '#1f4234'),
  many(26, (i) =>
    move(
      path('M0 0q24 -16 52 0q-26 12 -52 0', '#35604b'),
      -680 + ((i * 397) % 1360),
      -150 + ((i * 233) % 1020),
      1,
      i * 47,
    ),
  ),
);
/**
 * Three bones stacked 138 apart, each a shaft with four knobs. The knob's parity picks the side
 * and j above 1 picks the lower end, so the last knob of the middle bone sits at 104, 264. Bamboo
 * leaves drawn over them let it pass for a stalk.
 */
export const boneStalk = art(
  180,
  420,
  many(
    3,
    (i) =>
      rect(76, 14 + i * 138, 28, 116, BONE) +
      many(4, (j) => oval(76 + (j % 2) * 28, 16 + i * 138 + (j > 1 ? 110 : 0), 18, 15, BONE)),
  ) +
    path(
      'M100 140q40 -44 78 -10q-40 24 -78 10M80 280q-40 -44 -78 -10q40 24 78 10M100 10q40 -16 74 16q-44 8 -74 -16',
      '#4f8266',
    ),
);
/** For its card, on which bones would not show. */
export const boneAtNight = mix(180, 180, rect(0, 0, 180, 180, '#2f5c46', 30), [boneStalk, 96, 90, 74, 12]);

/**
 * The common base of the walkers, bearer, gong man, lantern boy and both pipers; a change here
 * shows in each of them.
 */
const servant = doll('man', { wear: 'servant', colors: [CLOTH], hair: 'topknot', skin: '#f0dfc8', mood: 'bored' });
export const farWalker = faded(silhouette(servant, '#6f977f'), 0.7);
export const bearer = servant.as({ arms: ['fist', 'fist'] });
export const gongMan = servant.as({
  arms: ['show', 'swing'],
  holds: { left: [art(100, 100, oval(50, 50, 50, 50, C.amber) + oval(50, 50, 20, 20, C.oak)), 110, 0, 0.5, 0.1] },
});
/**
 * The paper counterpart of bearer. The dark patch and its amber grid are painted after the
 * servant, so they look like a hole with the bamboo frame showing through.
 */
export const paperBearer = mix(
  220,
  430,
  [paperServant('#7fae9a'), 110, 215],
  path('M96 290l40 -12l14 50l-26 40l-36 -16Z', C.night) +
    line('M96 306h46M92 334h50M110 286v72M130 280v72', C.amber, 5),
);
export const chair = sedan(RED, doll('woman', { wear: 'bride', hat: 'veil' }));
/**
 * Both lanterns come from this one shape, so the mourning one differs only in colour, character
 * and ink: 喜 is for weddings, 奠 for funerals.
 */
const lantern = (color: string, sign: string, ink: string): Art =>
  mix(
    160,
    200,
    line('M80 0V200', C.ink, 6) +
      oval(80, 96, 76, 70, color) +
      rect(48, 20, 64, 16, C.ink, 5) +
      rect(48, 158, 64, 16, C.ink, 5),
    letters(sign, 80, 96, 84, ink),
  );
export const redLantern = lantern(RED, '喜', C.yellow);
export const mourningLantern = lantern(C.paper, '奠', C.ink);
/** He carries a lantern on a pole to his left. */
export const lanternBoy = mix(
  340,
  520,
  line('M170 420L130 20H50', C.oak, 9),
  stand(servant.as({ arms: ['show', 'down'], build: 'teen' }), 220, 520),
);
/**
 * Six petals, each drawn 20 above the centre and then turned by a further 60 degrees, with the
 * middle painted over their inner ends.
 */
const rosette = art(
  80,
  80,
  many(6, (i) => move(oval(0, -20, 16, 20, RED), 40, 40, 1, i * 60)) + oval(40, 40, 12, 12, C.wine),
);
/**
 * Compares colours as text, which in effect judges the leading red digits alone: a colour
 * beginning #4d sorts before #60 and turns wine, while one beginning #bb turns to paper white. A
 * bright colour with little red in it would still count as dark.
 */
const whiteHorse = repaint(e('horse'), (color) => (color < '#60' ? C.wine : C.paper));
/**
 * Stacked from the horse upwards, so that the cloth hides its back, the rooster stands on the
 * cloth, and the hat and rosette come last.
 */
export const groom = mix(
  360,
  440,
  [whiteHorse, 180, 270, 340],
  rect(160, 226, 100, 70, RED, 14),
  [e('rooster'), 214, 140, 200],
  [e('top-hat'), 168, 44, 70],
  [rosette, 160, 176, 60],
);
const matron = doll('aunt', {
  wear: 'hanfu',
  colors: [C.plum],
  hat: 'flower',
  on: ['mole', 'rouge'],
  skin: '#e9eee0',
  mood: 'laughing',
  arms: ['hip', 'wave'],
});
/**
 * The fog-coloured wisp is painted over the lower end of the seated figure and narrows to a point
 * at y 416. The shadow lies lower, around 452, and the gap between the two is what shows that she
 * floats.
 */
export const matchmaker = mix(
  280,
  470,
  oval(140, 452, 66, 14, dark(0.3)),
  [seated(matron, { h: 340, w: 280, up: 10 }), 140, 170],
  path('M86 338H194Q190 390 120 416Q140 384 110 376Q88 366 86 338Z', FOG),
);
/**
 * The dash pattern of 1 and 16 along a line of 70 leaves five short marks, the finger holes.
 */
const suona = art(
  150,
  80,
  path('M0 34L100 28L146 2V78L100 52L0 46Z', C.amber) + line('M20 40H90', C.walnut, 8, { 'stroke-dasharray': '1 16' }),
);
export const piper = mix(
  300,
  450,
  [servant.as({ arms: ['down', 'mouth'], mood: 'kiss' }), 130, 225],
  [suona, 214, 230, 150, 14],
);
/**
 * Matches piper in frame, clothes and instrument. What gives him away is the skull, the
 * bone-coloured skin and an arm that does not reach for the mouth.
 */
export const bonePiper = mix(
  300,
  450,
  [headed(servant.as({ arms: ['down', 'show'], skin: BONE }), e('skull'), 170), 130, 225],
  [suona, 214, 256, 150, 10],
);
export const dowry = mix(
  200,
  160,
  rect(4, 50, 192, 108, '#7a2f2b', 10) + line('M4 84H196', dark(0.3), 5) + rect(86, 50, 28, 108, RED),
  [rosette, 100, 40],
);
/**
 * Wears the same rosette as the dowry chests, so it passes for one more of them at a glance.
 */
export const coffinDowry = mix(360, 190, stand(coffin(), 180, 190, 356), [rosette, 180, 52]);
/**
 * Twelve flowers 30 degrees apart, 82 from the centre, alternately white and butter. The shape is
 * that of a funeral wreath, but the words are a wedding's: 囍 in the middle, and 百年好合 read from the
 * left ribbon to the right one.
 */
export const wreath = mix(
  220,
  330,
  line('M110 120L50 326M110 120L170 326', C.oak, 9) +
    oval(110, 110, 100, 100, '#2f5c46') +
    many(12, (i) => move(oval(0, -82, 23, 23, i % 2 ? C.white : C.butter), 110, 110, 1, i * 30)) +
    oval(110, 110, 50, 50, C.white) +
    rect(2, 176, 56, 134, C.white) +
    rect(162, 176, 56, 134, C.white),
  letters('囍', 110, 110, 66),
  letters('百\n年', 30, 243, 50),
  letters('好\n合', 190, 243, 50),
);
/** A board that is carried before the bride. */
export const placard = (text: string): Art =>
  mix(
    110,
    400,
    line('M55 396V160', C.oak, 10) + rect(6, 4, 98, 180, '#8f201c', 10),
    letters(text, 55, 94, 64, C.amber),
  );
/**
 * The first colour lies at the bottom: the tops are at 86, 46 and 6. At 42 high with a step of 40,
 * each quilt overlaps its neighbour by 2 and no gap shows.
 */
export const quilts = art(
  160,
  130,
  [RED, C.amber, C.wine].map((color, i) => rect(4, 86 - i * 40, 152, 42, color, 20)).join('') +
    rect(68, 6, 24, 122, C.butter),
);
/**
 * The three heights set the tips, since each shoot starts at y 130: 90 reaches y 40, 126 reaches 4
 * and 70 reaches 60. A taller one than 130 would leave the frame.
 */
export const shoots = art(
  170,
  130,
  [90, 126, 70]
    .map(
      (tall, i) =>
        path(`M${6 + i * 52} 130q4 ${-tall / 2} 26 ${-tall}q22 ${tall / 2} 26 ${tall}Z`, '#86a565') +
        line(`M${14 + i * 52} 112l32-18`, dark(0.2), 5),
    )
    .join(''),
);
export const perchedOwl = mix(170, 140, line('M4 126Q90 132 166 112', '#4f8266', 12), [e('owl'), 74, 64, 120]);
export const giftTable = mix(
  520,
  170,
  rect(20, 20, 480, 150, '#8f201c') + rect(0, 0, 520, 34, RED, 8),
  letters('随礼处', 260, 100, 70, C.amber),
);
/**
 * Shared by both states of the envelope, so that only the flap changes when one picture replaces
 * the other.
 */
const packet = rect(0, 0, 150, 170, RED, 10) + letters('礼', 75, 112, 66, C.yellow);
export const shutEnvelope = art(
  150,
  170,
  packet + path('M0 8H150L75 70Z', C.wine) + line('M55 42l20 -20l20 20', C.yellow, 8),
);
export const openEnvelope = art(150, 170, packet + path('M4 0H146L75 34Z', '#5c1210'));
/**
 * The square hole is painted in the cloth colour, not cut out, so it stays green on whatever the
 * coin lies.
 */
const coin = art(100, 100, oval(50, 50, 48, 48, '#f5ecc4') + rect(36, 36, 28, 28, CLOTH));
/**
 * The coins come before the note, which covers their lower edges. Its words name a bank of the
 * underworld.
 */
export const spiritMoney = mix(
  220,
  170,
  [coin, 48, 60, 92],
  [coin, 174, 56, 88, 20],
  rect(22, 80, 176, 86, '#e8d27a', 6),
  letters('冥府银行', 110, 122, 40, C.wine),
);
export const guest = doll('man', {
  wear: 'hoodie',
  colors: [C.sky],
  mood: 'nervous',
  arms: ['head', 'show'],
  holds: { right: 'gift' },
});

export const cover = photo(
  '#8fb59c',
  many(6, (i) => rect(26 + i * 48, 18, 12, 226, '#4f8266')) + oval(150, 220, 160, 40, FOG),
  [sedan(RED), 150, 146, 230],
);

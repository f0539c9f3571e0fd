/*
 * Draws the desert in two kinds of weather, the woman and the things she is helped or harmed by.
 * Objects are centred on (0, 0) with y growing downwards, while in the scenery y grows upwards,
 * from the sand below to the sky above 400. Many pictures are built from others: the spade lies in
 * the shoulder blade and that in the carcass, so a change to a small piece shows in the larger
 * ones. Clues share colours, words or outlines with what they point to, and these must be changed
 * together.
 */
import {
  type Art,
  bubble,
  C,
  centred,
  cleaver,
  cloud,
  dark,
  deadTree,
  dice,
  doll,
  emoji as e,
  light,
  line,
  many,
  oval,
  path,
  photo,
  rect,
  rocks,
  silhouette,
  word,
} from '#art/kit/index.ts';
import { at, sceneryOf } from '#script/view/base/drawings.ts';
import { checklist, type PersonOptions } from '#script/view/base/prefab.ts';
import { firePlace } from '#script/view/kinds/PropDrag/drawings.ts';
import { drum, SNOW_LINE, slingPlan, sock, socks, stick } from '#script/view/kinds/Survival/drawings.ts';

/**
 * One colour for the socks wherever they appear, worn, stretched or in the plan of the sling, so
 * that the plan can be understood.
 */
export const SOCKS = '#e9a23b';

// ---- The desert, in the heat and in the cold
const whole = (...shapes: string[]): Art => sceneryOf(2000, 3300, shapes);
/**
 * Every call takes the next number of one sequence. The streaks of the desert are drawn first and
 * those of the winter after them, so an extra call or another order changes the picture.
 */
const roll = dice(223);
const MESAS =
  'M-1000 480V720H-860L-830 800H-600L-560 640L-420 600L-380 480zM180 480L260 700H330L350 780H520L560 620H700L760 740H1000V480z';
/**
 * The outlines are fixed and only the colours are handed in, so heat and cold show the same
 * ground. It is painted from back to front: rocks, far sand, near sand, then 26 streaks, each 200
 * long, starting between y -1600 and 150, below the ridge.
 */
const land = (rock: string, far: string, near: string, wind: string): string =>
  path(MESAS, rock) +
  line('M-1000 660H-566M250 640H556M720 660H1000', dark(0.1), 16) +
  path('M-1000 470Q-560 620-100 500T1000 560V-1650H-1000z', far) +
  path('M-1000 240Q-400 180 60 330T1000 250V-1650H-1000z', near) +
  path('M-1000-1240Q-300-1120 200-1300T1000-1260V-1650H-1000z', far) +
  line(
    many(26, () => `M${roll() * 1900 - 1000} ${roll() * 1750 - 1600}q50 22 100 0t100 0`),
    wind,
    8,
  ) +
  oval(0, -388, 210, 40, dark(0.14));
/**
 * The three bands of sky start at the same height and get shorter, so the palest remains at the
 * horizon. The twelve ovals at the end are a track: every second one is moved 56 to the right,
 * which gives (170, -900), (192, -962), (102, -1024) and so on.
 */
export const desert = whole(
  rect(-1000, 400, 2000, 1250, '#ffb870'),
  rect(-1000, 400, 2000, 760, '#ffce8a'),
  rect(-1000, 400, 2000, 420, '#ffe2ac'),
  oval(-120, 860, 250, 250, light(0.25)),
  oval(-120, 860, 170, 170, '#fff6d2'),
  at(e('camel'), 130, 540, 110),
  at(e('camel'), 30, 545, 84),
  land('#d9774d', '#eeab5c', '#f8c878', '#eab465'),
  at(e('cactus'), 860, 330, 200),
  at(e('cactus'), -880, -700, 260),
  at(rocks('#d9945a'), 560, -1430, 420),
  at(rocks('#e0a060'), -520, -1500, 300),
  at(deadTree('#b9793f'), 660, -1230, 170),
  many(12, (i) => oval(170 - i * 34 + (i % 2) * 56, -900 - i * 62, 13, 22, '#e2a758')),
);
/** What belongs into the fire beside it once that burns, drawn into the snow. */
const oilPlan = centred(
  310,
  160,
  line('M-108-66Q-56-86-4-66V62Q-56 82-108 62zM-108-66Q-56-46-4-66M16 0H56M36-22L58 0L36 22', SNOW_LINE, 10),
  line('M115-62Q157-14 148 26Q140 60 115 60T82 26Q80 2 98-16Q102-4 109 0Q104-34 115-62z', C.orange, 10),
  [word('石油', { color: '#4a4a66' }), -56, 10, 84],
);
/**
 * Two layers, the sky first and the ground second, where the desert is one piece; whoever uses
 * them must keep that order. The clouds alternate between the heights 1080 and 1320. Both plans
 * come after the land, so they lie on the snow.
 */
export const winter = [
  whole(
    rect(-1000, 400, 2000, 1250, '#4d5488'),
    rect(-1000, 400, 2000, 420, '#6c73a4'),
    ...[-700, -150, 350, 820].map((x, i) => at(cloud('#3d4272'), x, 1080 + (i % 2) * 240, 640)),
  ),
  whole(land('#8d8bb4', '#c6d3ec', '#e6effb', '#d0ddf1'), at(slingPlan(SOCKS), 600, 225, 140), at(oilPlan, -345, -715)),
] as const;
/** Something is under the sand here. */
export const mound = centred(
  200,
  70,
  path('M-96 30Q-40-36 0-30Q50-34 96 30z', '#d99b4e'),
  line('M-16-12l32 28M16-12l-32 28', C.wine, 10),
);
/**
 * The outer oval has the sand colour of the mound, so the hole looks dug from the same heap.
 */
export const pit = centred(240, 80, oval(0, 0, 116, 36, '#d99b4e'), oval(0, -2, 92, 24, '#8a5a34'));
/**
 * Ten stones stand 0.628 apart, a tenth of a turn, on an oval of 134 by 44, which makes the ring
 * look flat on the ground. They come last and cover the edge of the dark patch.
 */
export const ashes = centred(
  320,
  130,
  oval(0, 0, 130, 42, dark(0.3)),
  oval(0, 0, 80, 24, dark(0.25)),
  many(10, (i) => oval(134 * Math.cos(i * 0.628), 44 * Math.sin(i * 0.628), 23, 16, i % 2 ? '#a9a3b8' : '#c4bfd0')),
);

// ---- She
export const wife = doll('woman', {
  hair: 'wavy',
  on: ['earrings'],
  wear: 'qipao',
  colors: [C.jade, C.yellow, C.skin],
  mood: 'nervous',
  arms: ['flop', 'flop'],
});
/**
 * An entry names what differs from her usual look: daiji4 is empty and leaves her nervous, while
 * dao1 and dao2 both let her faint and differ in mood only.
 */
export const looks: PersonOptions = {
  moods: { daiji4: {}, daiji3: { mood: 'hot' }, daiji31: { mood: 'happy' }, re31: { mood: 'hot' } },
  acts: {
    dou1: 'freeze',
    hei: { does: 'still', on: ['soot'], mood: 'speechless' },
    du1: { does: 'shake', mood: 'sick' },
    du21: { does: 'shake', mood: 'sick' },
    dao1: { does: 'faint', mood: 'sick' },
    dao2: { does: 'faint', mood: 'hot' },
  },
};
/** Caught on the stick, which lies in their box, too: they stretch. */
export const stretched = centred(230, 300, [sock(SOCKS), -35, -65, 100, -8, true], [sock(SOCKS), 35, -65, 100, 8]);
/** High time that they came off. */
export const worn = centred(230, 170, [socks(SOCKS), 0, 0], [e('fly'), -84, -40, 52], [e('fly'), 92, -54, 46, 30]);
/** What holds the bomb on her. Its buckle has come open. */
export const belt = centred(
  210,
  170,
  line('M-80-22Q-30-62 10-38T40 28', C.walnut, 46),
  path('M4 2L66-4L72 50L10 56z', C.walnut, { stroke: C.amber, 'stroke-width': 13, 'stroke-linejoin': 'round' }),
  line('M36 0L42 62', C.silver, 10),
);
/**
 * The three sticks are 48 high and set 50 apart, at y -74, -24 and 26, so a gap of 2 shows between
 * them. The bands and the case are painted over them.
 */
export const bomb = centred(
  250,
  170,
  many(3, (i) => rect(-120, -74 + i * 50, 240, 48, i % 2 ? '#d92626' : C.red, 24)),
  rect(-92, -78, 20, 156, C.ink),
  rect(72, -78, 20, 156, C.ink),
  rect(-66, -42, 132, 84, C.steel, 10),
  rect(-58, -34, 116, 68, C.night, 6),
);
/**
 * Only the colour varies, so wires of different colours have the same outline.
 */
export const wire = (color: string): Art => centred(110, 130, line('M-30-56Q-60 56 0 52Q56 50 34-56', color, 14));
/** Her foot, after the sting. */
export const swelling = centred(
  150,
  110,
  [e('foot', { '#ffc83d': '#a85bd0', '#feefc2': '#e6c8f7', '#d67d00': '#9147b8' }), 0, -18, 160, 0, true],
  oval(-24, 14, 14, 14, C.wine) + oval(-24, 14, 5, 5, C.night),
);
/** It knows what would be better to suck at than a melon. */
export const dream = centred(
  230,
  214,
  [bubble('think', 220, 160), 0, 0],
  [swelling, 8, -8, 150],
  line('M-66-76L-30-80L-16 4', C.rose, 10),
);
/**
 * The four fumes start at x -146, -100, 100 and 146 and leave the middle free, so what they are
 * laid over stays visible between them.
 */
export const reek = centred(
  330,
  170,
  line(
    many(4, (i) => `M${[-146, -100, 100, 146][i]} 70q-24-34 0-66t0-66`),
    'rgba(110,170,40,0.8)',
    13,
  ),
);
/**
 * Nine feathers hang from one point at the neck, (0, -130), and are turned in steps of 12 degrees
 * from -48 to 48. The six tufts of the collar follow half a sine wave and so sag in the middle,
 * from y -62 at the ends to about -47. They come last and hide where the feathers meet.
 */
export const cape = centred(
  320,
  200,
  many(
    9,
    (i) =>
      `<g transform="translate(0 -130) rotate(${(i - 4) * 12})">${oval(0, 150, 25, 72, i % 2 ? '#5a4658' : '#7a5f6c')}${line('M0 110V200', light(0.35), 4)}</g>`,
  ),
  many(6, (i) => oval(-70 + i * 28, -62 + 16 * Math.sin((i * Math.PI) / 5), 24, 22, C.paper)),
);

// ---- What lies about
const cactus = centred(
  340,
  520,
  line('M0 200V-196', '#4fa43a', 108),
  line('M-40 50H-90Q-122 50-122 10V-80M40-10H90Q122-10 122-50V-130', '#4fa43a', 66),
  rect(-54, 170, 108, 86, '#4fa43a'),
  line('M-20 230V-190M22 230V-190M-122 0V-76M122-56V-126', dark(0.13), 8),
  line(
    many(9, (i) => `M${i % 2 ? 50 : -50} ${-190 + i * 48}l${i % 2 ? 18 : -18}-10`),
    C.paper,
    5,
  ),
  [e('hibiscus'), 30, -226, 66],
);
/** Somebody has begun to cut it, and it drips. */
export const cutCactus = centred(
  340,
  520,
  [cactus, 0, 0],
  path('M58 84L4 112L58 124z', '#c9f0a0'),
  line('M4 112L-54 118', C.walnut, 7, { 'stroke-dasharray': '12 12' }),
  [e('droplet'), 98, 92, 44],
);
/**
 * Has the canvas and the trunk width of the whole cactus, 108 from -54 to 54, so it can take its
 * place without a jump. The water is drawn over the trunk because it spills across the rim.
 */
export const stump = centred(
  340,
  520,
  oval(40, 232, 126, 24, '#7fd0f7'),
  rect(-54, 70, 108, 170, '#4fa43a', 10),
  oval(0, 72, 54, 18, '#c9f0a0'),
  line('M0 66Q10-70 70-20Q104 20 106 220M0 66Q-10-30-56 0Q-84 30-84 110', '#5cc4f5', 20),
  [e('droplet'), 20, -70, 60],
);
/**
 * The edge of the blade, from (66, 10) through (72, 100) to (0, 136), is written out again in the
 * shoulder blade as the line of the cut. Change the blade and those two lines must follow, or the
 * cut will miss the spade.
 */
export const spade = centred(
  170,
  280,
  line('M0-110V20', '#f3e6c8', 26),
  oval(-16, -118, 20, 20, '#f3e6c8'),
  oval(16, -118, 20, 20, '#f3e6c8'),
  path('M-66 10H66Q72 100 0 136Q-72 100-66 10z', '#e2d2ac'),
  line('M0 16V96', dark(0.14), 8),
);
/** A shoulder blade, from which somebody has begun to cut a spade. */
export const shoulder = centred(
  200,
  290,
  path('M-66 10Q-104 24-94 60Q-84 130 0 142Q84 130 94 60Q104 24 66 10z', '#fff6e0'),
  [spade, 0, 0],
  line('M66 10Q72 100 0 136', C.walnut, 7),
  path('M-66 10Q-72 100 0 136', 'none', { stroke: C.walnut, 'stroke-width': 6, 'stroke-dasharray': '12 12' }),
);
/**
 * The ribs start 44 apart and each is 12 shorter than the one before: 116, 104, 92. The shoulder
 * blade is laid over them, so it looks loose enough to be taken.
 */
export const carcass = centred(
  380,
  210,
  line('M-90-10Q-10-60 70-44', '#fff6e0', 20),
  line(
    many(3, (i) => `M${-46 + i * 44} ${-34}q-34 56 ${-4} ${116 - i * 12}`),
    '#fff6e0',
    16,
  ),
  [shoulder, 108, 4, 130, -24],
  line('M-150-20Q-190-50-170-92M-100-20Q-60-60-84-96', '#c9a877', 16),
  path('M-166-30H-84L-104 84H-146z', '#fff6e0', { stroke: '#fff6e0', 'stroke-width': 20, 'stroke-linejoin': 'round' }),
  oval(-146, 4, 12, 15, C.walnut),
  oval(-104, 4, 12, 15, C.walnut),
  line('M-132 66v8M-118 66v8', C.walnut, 6),
);
export const pliers = centred(
  150,
  220,
  line('M-6-20Q-54 40-44 100M6-20Q54 40 44 100', C.red, 24),
  path('M-32-14Q-40-70-10-106L-2-50H2L10-106Q40-70 32-14L0 10z', '#8a93a6'),
  oval(0, -22, 9, 9, C.ink),
);
/**
 * The flame on the body is a mere emblem; the second one, above the metal, is the one that burns.
 */
export const lighter = centred(
  120,
  180,
  rect(-42, -16, 84, 100, C.rose, 12),
  rect(-36, -52, 48, 40, C.silver, 6),
  oval(26, -32, 15, 15, C.steel),
  [e('fire'), 0, 34, 56],
  [e('fire'), -12, -68, 38],
);
/**
 * The word and the colour of the drum return in the plan drawn in the snow, which is how the plan
 * tells what belongs into the fire.
 */
export const oil = drum('#4a4a66', word('石油', { color: C.yellow }));
/**
 * The fumes are scaled from 330 down to 220 to fit the puddle, and the flies come after them so
 * that they stay clear.
 */
export const slop = centred(
  260,
  210,
  oval(0, 45, 126, 58, '#d99b4e') + oval(0, 45, 108, 44, '#6f7a3a'),
  oval(-36, 39, 16, 12, '#98a456') + oval(34, 55, 11, 8, '#98a456'),
  [reek, 0, -20, 220],
  [e('fly'), -14, -18, 56, -20],
  [e('fly'), 62, 26, 50],
  [e('fly'), -66, 50, 44, 40],
);
/** A cloth for the cold, and for nothing else: its hem is of wool, and its patch says that it warms. */
const hem = (edge: string, width: number): string =>
  line(edge, C.paper, width, { 'stroke-dasharray': `0 ${width * 0.7}` });
/**
 * Sewn onto both the rag and the finished shelter, so that one can be recognised in the other. Its
 * three waves stand at x -26, 0 and 26.
 */
const patch = centred(
  100,
  90,
  rect(-50, -45, 100, 90, C.red, 10),
  line(
    many(3, (i) => `M${i * 26 - 26} 26q-14-14 0-26t0-26`),
    C.white,
    9,
  ),
);
/** One of its sides has a pole already. */
export const rag = centred(
  300,
  210,
  [stick, -112, 0, 210, -78],
  path('M-132-52L-40-40L60 10L112 64L60 92L20 66L-30 94L-70 70L-120 80L-104 10z', '#6f8fc9'),
  hem('M-120 80L-70 70L-30 94L20 66L60 92L112 64', 26),
  [patch, -46, 14, 92, -8],
  oval(40, 40, 16, 12, dark(0.4)),
);
/** Where the other has stood. */
export const imprint = silhouette(stick, SNOW_LINE);
/**
 * Painted in depth: the darker back wall, then the poles, then the cloth in front in the blue of
 * the rag. The hem repeats the points of that cloth's lower edge, so the two must be changed
 * together.
 */
export const shelter = centred(
  760,
  640,
  path('M-250-250H250L360 310H-360z', '#4a5f94'),
  line('M-250-300L-330 310M250-300L330 310M-300-250H300', C.wood, 22),
  path('M-270-262H270L330-130L230-156L140-120L30-156L-90-120L-200-156L-330-130z', '#6f8fc9'),
  hem('M330-130L230-156L140-120L30-156L-90-120L-200-156L-330-130', 44),
  [patch, -190, -206, 90, -8],
  rect(220, 90, 64, 60, C.rose, 4),
);
/**
 * The far wing comes first and is the darkest, the near wing last over the body. The cape is made
 * of the colours of the body and the near wing, which shows where its feathers come from.
 */
export const vulture = centred(
  340,
  220,
  path('M0 20Q20-90 150-100L130-70L150-56L112-30L122-10L70 30z', '#463644'),
  path('M-60 10Q30-10 110 30L164 40L130 76Q20 96-50 56z', '#5a4658'),
  oval(-58, 30, 30, 34, C.paper),
  line('M-70 26Q-100 30-106-6', C.pink, 20),
  oval(-114, -14, 26, 22, C.pink),
  path('M-134-26Q-170-22-164 14L-134 0z', C.amber),
  oval(-116, -20, 5, 5, C.ink),
  path('M-20 40Q-40-60 30-104L36-70L60-66L52-30L70-20L46 44z', '#7a5f6c'),
);
const plume = centred(60, 180, oval(0, -10, 26, 76, '#6a5262'), line('M0-60V84', C.paper, 5));
/**
 * The middle plume is added last and covers the feet of the two that lean 36 degrees to either
 * side. The bundle is kept without its string, which is drawn over it separately.
 */
const plumes = centred(250, 190, [plume, -60, 8, 58, -36], [plume, 60, 8, 58, 36], [plume, 0, -4, 60]);
/** Somebody has begun to string them. */
export const feathers = centred(250, 190, [plumes, 0, 0], line('M-40 62Q0 82 40 62Q76 50 92 84', C.oak, 12));
/**
 * The colour is handed in, so one shape serves for meat in different states. The thigh is painted
 * after the bone and hides the end that sits in the flesh.
 */
export const poultry = (color: string): Art =>
  centred(
    230,
    160,
    oval(-14, 16, 92, 58, color),
    oval(-40, -8, 34, 14, light(0.3)),
    line('M56-10L92-52', C.paper, 16),
    oval(98, -58, 15, 15, C.paper),
    oval(36, 12, 44, 36, color),
    line('M2 40Q-14-4 30-24', dark(0.18), 6),
  );
export const scorpion = e('scorpion');
/**
 * The stick goes in before the meat and shows only where the meat leaves it free; the dark marks
 * of the roasting go on top. Whatever is roasted is fitted to a width of 170.
 */
const onSpit = (meat: Art): Art =>
  centred(
    240,
    200,
    line('M-112 80L112-70', C.wood, 12),
    [meat, 0, 0, 170],
    line('M-30-20l20 44M0-36l20 44', dark(0.45), 8),
  );
/**
 * Only the fur changes colour; belly, snout and the rings around the eyes keep theirs, so a
 * roasted animal is still known as the same one. The head covers the lower part of the ears, which
 * are drawn before it. Whatever is passed as more comes last and lies over the face. Pairs are
 * mirrored by the index: i * 84 - 42 gives the eyes -42 and 42.
 */
const marmotOf = (fur: string, ...more: string[]): Art =>
  centred(
    220,
    260,
    path('M40 104Q112 116 106 44Q104 16 84 40Q82 76 40 84z', fur),
    path('M-72 126Q-92 40-50-20H50Q92 40 72 126z', fur),
    oval(0, 74, 50, 54, '#f0cf96'),
    many(2, (i) => oval(i * 140 - 70, -78, 13, 15, fur) + oval(i * 140 - 70, -76, 6, 8, dark(0.35))),
    path('M-70-60Q-66-120 0-120T70-60Q98-36 80-10Q54 14 0 10Q-54 14-80-10Q-98-36-70-60z', fur),
    path('M-54-94Q0-140 54-94Q20-84 14-56H-14Q-20-84-54-94', dark(0.22)),
    many(2, (i) => oval(i * 84 - 42, -18, 36, 24, '#f0cf96') + oval(i * 84 - 42, -66, 9, 11, C.ink)),
    oval(0, -28, 28, 22, '#f0cf96'),
    path('M-14-50H14Q12-36 0-34Q-12-36-14-50', C.ink),
    rect(-14, -18, 13, 30, C.white, 4) + rect(1, -18, 13, 30, C.white, 4),
    line('M-50-24l-50-8M-50-14l-48 8M50-24l50-8M50-14l48 8', dark(0.45), 3),
    ...more,
  );
/** It sucks at its melon, as it will at whatever else is good to suck. */
export const marmot = centred(
  220,
  260,
  [marmotOf('#b9793f'), 0, 0],
  [e('watermelon'), 4, 72, 106, 130],
  line('M22-8L32 50', C.rose, 9),
  oval(-46, 62, 18, 15, '#9c6231') + oval(52, 62, 18, 15, '#9c6231'),
);
/** It has finished its melon, and its straw is still thirsty. */
export const thirstyMarmot = centred(220, 260, [marmotOf('#b9793f'), 0, 0], line('M-8-4L-44-14L-92 33', C.rose, 9));
/** What it has sucked out stays on its lips. */
const poisoned = (fur: string): Art => marmotOf(fur, line('M-40-26Q0-44 40-26M-40-12Q0 14 40-12', '#a85bd0', 24));
/**
 * The stained lips are part of the animal itself, while the dizziness is laid beside its head and
 * is gone once it is roasted.
 */
export const swollenMarmot = centred(220, 260, [poisoned('#b9793f'), 0, 0], [e('dizzy'), 64, -100, 70]);
export const roastScorpion = onSpit(scorpion);
/**
 * It is stained first and put on the spit afterwards, so the purple lips still show on the roast
 * and warn of the poison.
 */
export const roastMarmot = onSpit(poisoned(C.walnut));

// ---- The photo in the list, and the answer
export const cover = photo(
  '#ffce8a',
  oval(70, 66, 34, 34, '#fff6d2'),
  path('M0 170Q80 130 160 166T300 150V250H0z', '#eeab5c'),
  [cactus, 60, 160, 76],
  [wife, 170, 140, 130],
  [vulture, 246, 56, 70],
);
/**
 * Pairs each step with the very drawing used for the thing itself, so a redrawn prop is right here
 * too. The line breaks are set by hand to keep the longer captions to two lines.
 */
export const answer = checklist(
  ['把炸弹拖远扔掉', bomb],
  ['拖走袜子\n引来蝎子', socks(SOCKS)],
  ['菜刀砍两次兽骨\n铲子挖五次', spade],
  ['铲子砍仙人掌\n接水给她喝', cactus],
  ['点土拨鼠，再拖\n到她脚上解毒', marmot],
  ['下雪后木棍放进\n石圈，打火机点', firePlace],
  ['石油桶丢进火里\n让冰块融化', oil],
  ['袜子弹弓往下拉\n射下秃鹫', vulture],
  ['绳子拖给羽毛\n披肩给她穿', cape],
  ['烤秃鹫肉给她吃', poultry('#c9772f')],
  ['烤蝎子给她吃', roastScorpion],
  ['木棍拖给破布', rag],
);
export const knife = cleaver();

/*
 * Draws the concert hall of level 74, its players, and the things that lie in front of them.
 * Nearly all players come from one function, which seats a doll on a chair in a 340 by 430 box and
 * paints the instrument over it, so any two can trade places. Some play real instruments, others a
 * ham, a leek or a radiator in much the same pose. Bow, drumsticks and sleeve are shared pieces,
 * and as constants they must stand above their users.
 */
import {
  type Art,
  art,
  C,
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
  rect,
  word,
} from '#art/kit/index.ts';

const [VELVET, BRASS] = ['#8e1638', '#f0b93c'];
/**
 * One step of the stage: a dark face with a brass edge, and 60 lower the floor that leaves just
 * that much of the face in sight. The curve's control point pulls only half way, so riser(640) has
 * its edge at 700 on the sides and 610 in the middle.
 */
const riser = (y: number, color: string): string =>
  path(`M0 ${y + 60}Q750 ${y - 120} 1500 ${y + 60}V1800H0Z`, '#59202c') +
  line(`M0 ${y + 60}Q750 ${y - 120} 1500 ${y + 60}`, BRASS, 8) +
  path(`M0 ${y + 120}Q750 ${y - 60} 1500 ${y + 120}V1800H0Z`, color);
/**
 * Painted from back to front. Each riser fills everything down to 1800, so they must go from the
 * highest to the lowest or the rear one would bury the others. The organ pipes start at 150 in the
 * middle and 258 at the sides, and the dark band and the floor hide their uneven feet.
 */
export const hall = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, '#5e1230'),
  many(20, (i) => rect(i * 76, 0, 40, 700, VELVET, 20)),
  many(13, (i) => rect(440 + i * 48, 150 + Math.abs(i - 6) * 18, 38, 340, i % 2 ? '#b9812f' : '#cf9a3c', 18)),
  rect(0, 370, 1500, 200, '#59202c'),
  rect(0, 364, 1500, 12, BRASS),
  path('M0 520Q750 340 1500 520V1800H0Z', '#b9774a'),
  riser(640, '#c58552'),
  riser(1050, '#d0935c'),
  riser(1450, '#a86840'),
  path('M260 0L-60 1500H620ZM1240 0L880 1500H1560Z', light(0.07)),
  many(6, (i) => oval(125 + i * 250, 10, 150, 90, '#b01c44', { stroke: BRASS, 'stroke-width': 10 })),
  rect(520, 44, 460, 96, C.night, 16, { stroke: BRASS, 'stroke-width': 6 }),
  fit(word('新年音乐会', { color: BRASS }), 750, 92, 400, 66),
);

/**
 * Hands painted on top of an instrument, because the doll's own lie underneath it and could not be
 * seen to grip. Positions are in the player's box and have to follow the instrument when it moves.
 */
const hands = (...at: [number, number][]): string => at.map(([x, y]) => oval(x, y, 17, 16, C.skin)).join('');
/** A member of the orchestra on a velvet chair, with whatever he plays. */
const player = (kind: Kind, look: Partial<Look>, ...plays: (Part | string)[]): Art =>
  mix(
    340,
    430,
    rect(100, 250, 140, 130, VELVET, 26),
    line('M108 370v54M232 370v54', BRASS, 10),
    [
      doll(kind, {
        wear: 'suit',
        colors: ['#2f2a45'],
        build: 'adult',
        posture: 'sit',
        arms: ['hold', 'hold'],
        mood: 'proud',
        ...look,
      }),
      170,
      214,
    ],
    ...plays,
  );
const lady = { wear: 'evening', colors: [C.jade] } as const;
const bowing = { arms: ['give', 'show'] } as const;
/**
 * Painted after the violin so that it crosses the strings. It fits the arms set in bowing.
 */
const bow = line('M66 304L270 214', C.butter, 7);

export const violinist = player('woman', { ...lady, ...bowing, hair: 'bun' }, [e('violin'), 220, 280, 180, 30], bow);
export const oldViolinist = player('grandpa', { ...bowing, mood: 'suspicious' }, [e('violin'), 220, 280, 180, 30], bow);
/**
 * The saw starts at (66, 304), the same point as the bow, and runs at almost the same slope, so
 * the pose is that of the violinists.
 */
export const hamSawyer = player(
  'man',
  { ...bowing, hair: 'curly', mood: 'hungry' },
  move(
    line('M40 0H120', C.paper, 18) +
      oval(124, -9, 13, 13, C.paper) +
      oval(124, 9, 13, 13, C.paper) +
      path('M-50-52Q30-56 74-12V12Q30 56-50 52Z', '#a8502e') +
      oval(-50, 0, 30, 52, C.paper) +
      oval(-50, 0, 22, 43, C.pink) +
      oval(-50, 0, 7, 10, C.paper),
    200,
    290,
    1,
    -14,
  ),
  line('M66 304L250 226', C.silver, 11),
  line('M56 308L92 293', C.ink, 16),
);
export const flautist = player(
  'woman',
  { ...lady, hair: 'long', arms: ['chin', 'fist'], mood: 'kiss' },
  line('M130 212L326 240', C.silver, 16),
  many(5, (i) => oval(220 + i * 22, 225 + i * 3, 5, 5, C.ink)),
  hands([200, 236], [244, 244]),
);
/**
 * The leaves go first and the white stalk covers the point (250, 228) where they meet. The pose is
 * the flautist's.
 */
export const leekBlower = player(
  'woman',
  { ...lady, hair: 'bob', arms: ['chin', 'fist'], mood: 'cry' },
  line('M250 228L332 204M250 228L334 240M250 228L322 270', C.leaf, 15),
  line('M120 210L250 228', '#f4fbe4', 20),
  line('M112 208l-20-12M112 209l-24 2M112 211l-18 14', C.butter, 4),
  hands([190, 236], [232, 242]),
);
export const trumpeter = player(
  'man',
  { arms: ['hold', 'fist'], hair: 'slick', mood: 'kiss' },
  [e('trumpet'), 252, 218, 170, 45],
  hands([236, 250]),
);
export const plungerBlower = player(
  'uncle',
  { arms: ['hold', 'fist'], mood: 'kiss' },
  line('M176 208L280 216', BRASS, 15),
  path('M270 200Q284 160 326 160V276Q284 272 270 232Z', C.red),
  rect(320, 152, 16, 132, C.wine, 8),
  hands([232, 228]),
);
export const saxophonist = player(
  'man',
  { hair: 'afro', on: ['sunglasses'] },
  [e('saxophone'), 196, 296, 200],
  hands([176, 300]),
);
/**
 * The hose is drawn twice along one path, the second time dashed, which gives it dark ribs every
 * 26.1 units. The head's stem ends at (0, 30); turned by 24 and moved, that is about (250, 323),
 * where the hose stops. Changing one means changing both.
 */
export const showerBlower = player(
  'man',
  { hair: 'mohawk', mood: 'kiss' },
  line('M170 210Q140 300 160 366T250 320', BRASS, 20),
  line('M170 210Q140 300 160 366T250 320', dark(0.25), 20, { 'stroke-dasharray': '0.1 26' }),
  move(
    path('M-12 30L-48-10H48L12 30Z', BRASS) +
      oval(0, -12, 48, 16, C.silver) +
      line('M-30-30l-14-56M-10-34l-4-66M10-34l4-66M30-30l14-56', '#7fd4ff', 7),
    262,
    296,
    1,
    24,
  ),
  hands([150, 300]),
);
/**
 * Places one disc in each hand, at equal distances from the middle at 170. A turn of 194 is 180 +
 * 14, which mirrors the left disc as long as its upper and lower halves are alike. A handle drawn
 * to the left therefore points outwards on both sides.
 */
const clash = (disc: string): string => move(disc, 84, 280, 1, -14) + move(disc, 256, 280, 1, 194);
export const cymbalist = player(
  'woman',
  { ...lady, hair: 'ponytail', arms: ['show', 'show'], mood: 'happy' },
  clash(oval(0, 0, 30, 76, BRASS) + oval(-6, 0, 10, 22, '#c98a22')),
);
export const lidClasher = player(
  'aunt',
  { ...lady, arms: ['show', 'show'], mood: 'laughing' },
  clash(
    path('M14-78Q-46-60-46 0T14 78Z', '#c4ccd8') +
      oval(14, 0, 14, 78, '#8f9bb0') +
      line('M-44-24H-70V24H-44', C.ink, 12),
  ),
  line('M170 286v-24M150 300l-14-10M190 300l14-10', C.yellow, 6),
);
export const hangerStriker = player(
  'man',
  { hair: 'bowl', on: ['glasses'], arms: ['hold', 'raise'], mood: 'thinking' },
  line('M262 262V240q20-8 10-24M262 262L186 322H336Z', C.sky, 10),
  [e('socks'), 290, 354, 76],
  line('M150 316L236 300', C.silver, 7),
);
/**
 * The tips end at y 316, on the drum skin centred at 328, so both drums must keep that height and
 * paint the sticks last.
 */
const sticks = line('M100 256L136 316M240 256L204 316', C.butter, 9);
export const drummer = player(
  'man',
  { hair: 'crew', arms: ['fist', 'fist'], mood: 'shout' },
  path('M66 330Q70 426 170 426T274 330Z', '#c9762e'),
  oval(170, 330, 104, 26, BRASS),
  oval(170, 328, 92, 19, C.paper),
  sticks,
);
export const melonDrummer = player(
  'uncle',
  { arms: ['fist', 'fist'], mood: 'happy' },
  path('M66 330Q70 426 170 426T274 330Z', '#5cb345'),
  line('M96 346Q106 394 134 414M146 352L156 420M194 352L184 420M244 346Q234 394 206 414', '#1f6a35', 11),
  oval(170, 330, 104, 26, '#e7f6cf'),
  oval(170, 328, 92, 19, C.red),
  many(6, (i) => oval(112 + i * 23, 324 + (i % 2) * 10, 5, 3, C.ink)),
  sticks,
);
export const radiatorSqueezer = player(
  'grandpa',
  { arms: ['give', 'give'], mood: 'hot' },
  line('M70 290H280V400M70 366H262', C.steel, 14),
  many(6, (i) => rect(82 + i * 30, 266, 24, 124, '#f1f1f4', 12)),
  oval(290, 286, 18, 18, C.red),
  line('M110 250q-12-14 0-28M236 250q12-14 0-28', light(0.8), 6),
  hands([70, 316], [270, 320]),
);
export const guitarist = player(
  'man',
  { hair: 'wavy', arms: ['hold', 'show'], mood: 'happy' },
  [e('banjo'), 190, 300, 200, 14],
  hands([140, 320]),
);
/**
 * The racket lies along the x axis until it is turned by -28. The second hand at (246, 272) is
 * then on the handle, about 131 from the middle of the strings.
 */
export const racketStrummer = player(
  'woman',
  { ...lady, hair: 'buns', arms: ['hold', 'show'], mood: 'wink' },
  move(
    line('M60 0H170', C.oak, 13) +
      line('M140 0H184', C.blue, 19) +
      oval(0, 0, 66, 50, light(0.5), { stroke: C.blue, 'stroke-width': 10 }) +
      line('M-40-36V36M-14-46V46M14-46V46M40-36V36M-56-22H56M-62 0H62M-56 22H56', C.white, 3),
    130,
    334,
    1,
    -28,
  ),
  hands([150, 314], [246, 272]),
);
/**
 * Each noodle starts 8 higher than the one before, following the chopsticks, and is longer by the
 * same 8. All end at 358: the first is 178 + 90 + 90, the last 138 + 90 + 130. The bowl is painted
 * over them from 350 down and hides the ends.
 */
export const noodleHarpist = player(
  'woman',
  { ...lady, hair: 'wavy', arms: ['hold', 'reach'], mood: 'love' },
  line('M196 190L334 130M200 206L338 150', C.walnut, 8),
  line(
    many(6, (i) => `M${222 + i * 18} ${178 - i * 8}q-12 50 0 90t0 ${90 + i * 8}`),
    '#ffe9a8',
    8,
  ),
  path('M190 350H340Q336 410 296 420V430H234V420Q194 410 190 350Z', C.white),
  line('M204 376q15-12 30 0t30 0t30 0t30 0', C.blue, 5),
  hands([270, 276]),
);
/**
 * The jade tile shows 6 units above the paper one as its back. Character and colour are matched by
 * index, so i = 2 gives a red 中 at x 170; a change to one list needs the same change in the other.
 */
export const tilePianist = player(
  'granny',
  { ...lady, arms: ['give', 'give'], mood: 'smug' },
  rect(10, 306, 320, 90, C.night, 10),
  line('M36 396v30M304 396v30', C.night, 14),
  many(
    5,
    (i) =>
      rect(22 + i * 60, 308, 56, 78, C.jade, 8) +
      rect(22 + i * 60, 314, 56, 72, C.paper, 8) +
      fit(word('东南中发北'.charAt(i), { color: [C.ink, C.ink, C.red, C.green, C.ink][i] }), 50 + i * 60, 350, 44, 50),
  ),
  hands([76, 300], [264, 300]),
);
/** Those of the second desks, each with a real instrument. */
export const desks = {
  horn: player('woman', { ...lady, hair: 'plait', mood: 'kiss' }, [e('postal-horn'), 200, 250, 150]),
  trumpet: player('uncle', { hair: 'balding', mood: 'kiss' }, [e('trumpet'), 236, 218, 150, 45]),
  accordion: player('aunt', { ...lady, mood: 'happy' }, [e('accordion'), 170, 300, 170]),
  maracas: player('man', { hair: 'spiky', mood: 'laughing' }, [e('maracas'), 170, 280, 140]),
  flute: player('man', { hair: 'curly', mood: 'kiss' }, [e('flute'), 220, 236, 150, 50]),
  violin: player('woman', { ...lady, ...bowing, hair: 'ponytail' }, [e('violin'), 220, 280, 180, 30], bow),
  viola: player('man', { ...bowing, hair: 'neat', mood: 'sleepy' }, [e('violin'), 220, 280, 180, 30], bow),
  guitar: player('woman', { ...lady, hair: 'bob', mood: 'happy' }, [e('guitar'), 190, 290, 180, 14]),
};
/** The children's choir along the back wall. */
export const choir = mix(
  1500,
  230,
  ...[70, 190, 310, 420, 1080, 1190, 1310, 1430].map(
    (x, i): Part => [
      doll(i % 2 ? 'girl' : 'boy', { wear: 'shirt', arms: ['behind', 'behind'], mood: i % 3 ? 'talk2' : 'happy' }),
      x,
      115,
      150,
    ],
  ),
);
export const musicStand = art(
  110,
  190,
  line('M55 70V170M55 160L20 186M55 160L90 186', C.night, 7) +
    path('M14 0H96L108 76H2Z', C.night) +
    path('M22 0H88L90 10H20Z', C.paper),
);

/**
 * Staves of five lines begin at 44, 114 and 184, since every fifth line adds 20. Notes run eight
 * to a row, and from the fifth on they shift by 30 to clear the fold: note 12 is in row 1, column
 * 4, at x 100 + 232 + 30 = 362 and y 132.
 */
export const score = mix(
  640,
  250,
  path('M40 0H600L640 250H0Z', C.night),
  path('M66 16H316V250H36ZM324 16H574L604 250H324Z', C.paper),
  line(
    many(15, (i) => `M76 ${44 + i * 10 + Math.floor(i / 5) * 20}H300M342 ${44 + i * 10 + Math.floor(i / 5) * 20}H566`),
    C.lilac,
    3,
  ),
  many(24, (i) =>
    move(
      oval(0, 0, 9, 7, C.ink) + line('M8 0v-30', C.ink, 3),
      100 + (i % 8) * 58 + (i % 8 > 3 ? 30 : 0),
      62 + Math.floor(i / 8) * 70 + ((i * 7) % 3) * 10,
    ),
  ),
);
/**
 * Drawn around the wrist and long enough to run past the box in openHand and baton, so the arm
 * comes in from the edge.
 */
const sleeve =
  rect(-50, 40, 100, 200, '#2f2a45', 14) + rect(-46, 24, 92, 30, C.white, 8) + oval(0, -12, 48, 50, C.skin);
export const openHand = art(
  260,
  280,
  move(sleeve + line('M-32-40l-10-50M-10-50l-2-60M14-50l6-56M36-34l16-42M40 0l42-16', C.skin, 22), 130, 130, 1, 20),
);
/**
 * Two thick strips side by side with a dark seam between them at x 1. The sleeve follows and the
 * finger lines come last, so the hand closes around them.
 */
export const baton = art(
  340,
  330,
  move(
    line('M-12-30V-190M14-30V-190', '#e09a36', 34) +
      line('M1-40V-196', '#b56a22', 5) +
      line('M-20-80l12-10M10-120l12-10M-20-160l12-10', C.butter, 5) +
      sleeve +
      line('M-30-30h40M-34-8h40', C.shade, 4),
    200,
    200,
    1,
    -36,
  ),
);

/**
 * Reuses two finished players at reduced size, so a change to either also alters the cover.
 */
export const cover = photo(
  VELVET,
  oval(150, 250, 190, 70, '#d0935c'),
  [violinist, 96, 146, 150],
  [saxophonist, 210, 146, 150],
);

/** Music: every piece is a loop. */
import {
  accordion,
  bass,
  bells,
  block,
  brush,
  celesta,
  clap,
  clarinet,
  cymbal,
  drum,
  fiddle,
  fiddles,
  flute,
  gong,
  hat,
  heart,
  highMarimba,
  kick,
  longFlute,
  musicBox,
  pipa,
  plucks,
  shaker,
  suona,
  synthBass,
  tremolo,
  vibraphone,
  voices,
  wind,
  zither,
} from './instruments.ts';
import type { Piece } from './score.ts';

/**
 * All parts of a piece must fill the same beats, or they drift apart as it loops: 主要背景音乐 has 16
 * bars of 4 in pipa and flute, and 16 chords, one a bar, for bass and zither; at speed 112 its 64
 * beats take about 34 seconds. Bar lines don't count: the voices of 音乐盒 write 4 groups of 12 beats
 * against 16 bars of 3. A hyphen inside a beat holds for one share of it, so 0-3 in 侦探 rests for
 * two thirds and plays 3 on the last, which gives the swing that its patterns of 12 signs for 4
 * beats also have.
 */
export const pieces = {
  /** The home screen: a market morning. */
  主要背景音乐: {
    speed: 112, key: 293.66, hall: 0.25,
    parts: [
      [pipa, 0, `3 35 6 5 | 56 53 2 - | 2 23 5 3 | 21 26, 5, - | 3 35 6 1' | 65 35 6 - | 5 61' 65 32 | 1 1 1 0 |
                   1' 1'2' 1' 6 | 5 56 5 - | 6 61' 65 35 | 2 - - 0 | 3 5 6 1' | 2'1' 6 5 - | 56 53 25 3 | 1 15, 1 0`],
      [flute, -7, `0 0 0 0 | 0 0 0 23 | 5 - 3 - | 2 - - 0 | 0 0 0 0 | 0 0 0 56 | 1' - 6 - | 5 - - 0 |
                   3 - 5 - | 2 - - 0 | 1' - 6 - | 5 - 6 5 | 1 - 3 - | 5 - - 0 | 2 - 5 - | 3 - - 0`],
      [bass, -9, '1, 5,, 2, 5,, 1, 6,, 5,, 1, 1, 5,, 6,, 5,, 1, 5,, 5,, 1,', 'r.f.r.f.'],
      [zither, -9, '1 5, 2 5, 1 6, 5, 1 1 5, 6, 5, 1 5, 5, 1', '..o...f.'],
      [block, -14, { beats: 'x..xx.x.' }], [shaker, -17, { beats: '..x...x.' }], [drum, -12, { beats: 'x...x...' }],
    ],
  },
  /** Thinking over a cup of tea. */
  静思: {
    speed: 76, key: 392, hall: 0.6,
    parts: [
      [flute, 0, "5, - 1 2 | 3 - - 2 | 1 - 6, 1 | 5, - - 0 | 6, - 1 2 | 3 5 3 - | 2 - 1 6, | 1 - - 0"],
      [zither, -5, '1, 6,, 4, 5,, 6,, 1, 5,, 1,', 'r.foto.f'],
      [celesta, -13, '0 0 0 5 | 0 0 0 0 | 0 0 3 0 | 0 0 0 1 | 0 0 0 0 | 0 0 0 6 | 0 0 0 0 | 0 3 0 0'],
    ],
  },
  /** Something is in the house. */
  夜半: {
    speed: 60, key: 207.65, hall: 1,
    parts: [
      [longFlute, 0, '6, - - - | 0 0 0 0 | 1 - 7, - | 6, - - 0 | 0 0 0 0 | 3 - #2 - | 3 - - - | 0 0 0 0'],
      [tremolo, -5, '6, - - - - - - - | 4, - - - - - - - | 6, - - - - - - - | 3, - - - - - - -'],
      [bells, -9, "0 0 0 6 | 0 #5 0 0 | 0 0 0 0 | 0 0 3' 0 | 0 0 0 0 | 0 0 0 #5 | 0 6 0 0 | 0 0 0 0"],
      [heart, -14, { beats: 'xx..............' }],
      [wind, -14, '0 0 0 0 | 6 - - - | 0 0 0 0 | 3 - - - | 0 0 0 0 | 5 - - - | 0 0 0 0 | 6 - - -'],
    ],
  },
  /** A music box in an empty room. */
  音乐盒: {
    speed: 84, key: 261.63, hall: 0.9, bar: 3,
    parts: [
      [musicBox, 0, "6 1' 7 | 6 - 3 | 4 6 5 | 3 - - | 2 4 6 | 1' 7 #5 | 6 - - | 0 0 0 | 6 1' 7 | 6 - 3 | 4 6 5 | 3 - 0 | 2 4 3 | #2 3 7, | 6, - - | 0 0 0"],
      [musicBox, -9, '6, 6, 4, 3, 2, 3, 6, 6, 6, 6, 4, 3, 2, 3, 6, 6,', 'r.f.o.'],
      [voices, -12, '6, - - - - - - - - - - - | 6, - - - - - - - - - - - | 6, - - - - - - - - - - - | 6, - - - - - - - - - - -'],
    ],
  },
  /** Time runs out. */
  紧张: {
    speed: 126, key: 220, hall: 0.35,
    parts: [
      [pipa, -2, `6,6, 6,1 6,6, 3,5, | 6,6, 6,1 2 1 | 6,6, 6,1 6,6, 3,5, | 6,6, 5,3, 6, 0 | 6,6, 6,1 6,6, 3,5, | 6,6, 6,1 2 3 | 4 32 3 1 | 7, 3, 6, 0 |
                     66 61' 66 35 | 66 61' 2' 1' | 66 61' 66 35 | 66 53 6 0 | 44 46 44 1'6 | 33 35 33 76 | 4 3 2 1 | 7, #5, 3, 0`],
      [fiddles, -7, `0 0 0 0 | 0 0 0 0 | 6 - - - | 5 - - - | 4 - - - | 3 - - - | 4 - 3 - | 2 - 7, - | 6 - - - | 1' - - - | 7 - - - | 5 - 6 - | 6 - - - | 7 - - - | 4' - 3' - | 2' - 7 -`],
      [bass, -10, '6,, 6,, 6,, 6,, 6,, 6,, 4,, 3,, 6,, 6,, 6,, 6,, 4,, 3,, 4,, 3,,', 'r.r.r.rr'],
      [block, -13, { beats: 'x.x.x.x.' }], [drum, -10, { beats: 'x..x..x.' }], [shaker, -17, { beats: 'xxxxxxxx' }],
    ],
  },
  /** On tiptoe past the landlady. */
  偷偷摸摸: {
    speed: 104, key: 246.94, hall: 0.25,
    parts: [
      [clarinet, 0, `0 0 0 0 | 0 0 3#2 3 | 6 0 5 3 | 0 0 0 0 | 0 0 3#2 3 | 1' 0 7 6 | #5 0 3 0 | 0 0 0 0 |
                     0 36 0 36 | 1' 0 7 0 | 0 25 0 25 | 7 0 6 0 | 4 0 #4 0 | 5 0 #5 0 | 6 3 1 3 | 6, 0 0 0`],
      [plucks, -4, `6, 3 1 3 | 6, 3 1 3 | 6, 3 1 3 | 6, 5, #4, 4, | 3, 7, 2 7, | 3, 7, 2 7, | 3, 7, #5, 7, | 6, 5, 4, 3, |
                      6, 3 1 3 | 6, 3 1 3 | 5, 2 7, 2 | 5, 2 7, 2 | 4, 1 6, 1 | 3, 7, #5, 7, | 6, 3 1 3 | 6, 0 3, 0`],
      [block, -12, { beats: '..x...xx' }], [drum, -9, { beats: 'x.......' }], [shaker, -18, { beats: '..x...x.' }],
    ],
  },
  /** Rain on a detective's hat. */
  侦探: {
    speed: 100, key: 261.63, hall: 0.4,
    parts: [
      [vibraphone, 0, `0 0-3 6-1' 7 | 6 - - 0 | 0 0-3 #5-7 6 | 3 - - 0 | 0 0-6 1'-3' 2' | 1'-7 6-4 3 - | 4-3 2-1 7, 3 | 6, - - 0 |
                 1' - 7-6 5 | 6 - 3 0 | 4 - 3-2 1 | 7, - 3 0 | 1' - 7-6 #5-6 | 3' - 2' 1' | 7-#5 3-7, 2-1 7, | 6, - 0 0`],
      [bass, -8, `6,, 1, 2, 3, | 6, 5, 3, 1, | 3,, #5,, 7,, 2, | 3, 2, 7,, #5,, | 6,, 1, 3, 6, | 2, 4, 6, 4, | 3, 2, 7,, #5,, | 6,, 3, 6,, 0 |
                  4,, 6,, 1, 4, | 6,, 1, 3, 1, | 2, 4, 6, 4, | 3, 7,, #5,, 3,, | 4,, 6,, 1, 4, | 6,, 3, 1, 6,, | 3,, #5,, 7,, 3, | 6,, 3, 6,, 0`],
      [hat, -15, { beats: 'x..x.xx..x.x' }], [brush, -18, { beats: '...x.....x..' }],
    ],
  },
  /** New Year: drums and gongs in the street. */
  过年: {
    speed: 132, key: 349.23, hall: 0.3,
    parts: [
      [pipa, 0, `1' 1' 65 6 | 1' 1' 65 6 | 5 56 1' 6 | 5 - - 0 | 3 3 23 5 | 3 3 23 5 | 6 53 2 3 | 1 - - 0 |
                   5 5 61' 5 | 3 3 56 3 | 2 23 5 3 | 2 - - 0 | 1' 65 6 1' | 2' 1'6 5 6 | 1'6 53 23 5 | 1' - 1' 0`],
      [suona, -4, `1' 1' 65 6 | 1' 1' 65 6 | 5 56 1' 6 | 5 - - 0 | 3 3 23 5 | 3 3 23 5 | 6 53 2 3 | 1 - - 0 |
                   5 - 6 - | 3 - 5 - | 2 - 5 - | 2 - - 0 | 1' - 6 - | 2' - 5 - | 1'6 53 23 5 | 1' - 1' 0`],
      [bass, -10, '1,, 1,, 5,, 5,, 1,, 1,, 2,, 1,, 5,, 1,, 5,, 5,, 1,, 5,, 6,, 1,,', 'r.r.f.f.'],
      [drum, -7, { beats: 'x..xx.xx' }], [gong, -11, { beats: 'x...x.x.' }], [cymbal, -15, { beats: '..x...x.' }],
    ],
  },
  /** The aunties' loudspeaker on the square. */
  广场舞: {
    speed: 124, key: 261.63, hall: 0.2,
    parts: [
      [accordion, 0, `6 63 5 6 | 1' 65 6 - | 5 53 2 3 | 5 32 3 - | 6 63 5 6 | 1' 2'1' 6 - | 5 65 3 2 | 1 6, 6, 0 |
                   33 3 23 5 | 66 6 53 6 | 1'1' 1' 65 6 | 5 - 3 - | 33 3 23 5 | 66 6 1'2' 1' | 6 53 2 3 | 6, - 6, 0`],
      [bass, -9, '6,, 6,, 5,, 3,, 6,, 4,, 5,, 6,, 6,, 4,, 1,, 5,, 6,, 4,, 3,, 6,,', 'rorororo'],
      [zither, -10, '6, 6, 5, 3, 6, 4, 5, 6, 6, 4, 1 5, 6, 4, 3, 6,', '..t..t.f'],
      [kick, -11, { beats: 'x.x.x.x.' }], [hat, -14, { beats: '.x.x.x.x' }], [clap, -9, { beats: '..x...x.' }],
    ],
  },
  /** Heads shake, dandruff flies. */
  摇头舞: {
    speed: 138, key: 196, hall: 0.2,
    parts: [
      [highMarimba, -1, `66 06 56 1'6 | 66 06 35 3 | 66 06 56 1'6 | 2'1' 65 6 0 | 66 06 56 1'6 | 66 06 35 3 | 44 04 34 64 | 53 23 6, 0 |
                     3' 0 2'1' 6 | 0 56 1' 0 | 3' 0 2'1' 6 | 0 65 3 0 | 3' 0 2'1' 6 | 0 56 1' 2' | 44 04 34 64 | 53 23 6, 0`],
      [synthBass, -9, '6,, 6,, 6,, 5,, 6,, 6,, 4,, 5,, 6,, 4,, 6,, 3,, 6,, 4,, 4,, 5,,', 'r.rorr.o'],
      [kick, -11, { beats: 'x.x.x.x.' }], [hat, -14, { beats: '.x.x.x.x' }], [clap, -9, { beats: '..x...x.' }],
    ],
  },
  /** A fiddle by the river: parted lovers, lost wallets. */
  伤心: {
    speed: 66, key: 293.66, hall: 0.6,
    parts: [
      [fiddle, 0, "6, - 1 2 | 3 - - 2 | 1 - 2 1 | 6, - - 0 | 3 - 5 6 | 5 - 3 2 | 3 2 1 6, | 6, - - 0"],
      [zither, -6, '6,, 6,, 4,, 6,, 1, 5,, 3,, 6,,', 'rfotof.f'],
    ],
  },
} satisfies Record<string, Piece>; // biome-ignore format: scores read by the bar

/** Other names by which they are asked for. */
const SAME = {
  home_bgm: '主要背景音乐',
  舞曲1: '广场舞',
  直播间bgm: '广场舞',
  躲闪: '摇头舞',
  结婚bgm: '过年',
  古墓逃脱bgm: '紧张',
  恐怖教室bgm1: '音乐盒',
} as const;

/**
 * The names come straight from the two tables, so a new piece or second name is accepted without a
 * change here. This works because pieces is checked with satisfies: annotated as Record<string,
 * Piece>, its keys would widen to string and any misspelt name would pass. The values in SAME are
 * not tied to the keys of pieces by a type, so whoever renames a piece must also change the second
 * names that point to it; 广场舞, for one, has two of them.
 */
export type PieceName = keyof typeof pieces | keyof typeof SAME;
/**
 * Pieces come first and second names after them, each in the order in which they are written
 * above, and the list in the README follows that order. A name must stand in only one of the two
 * tables: in both, it would appear here twice, and ownPiece would follow SAME, so the piece under
 * that name would lose its own entry in the list. Object.keys gives plain strings, so this is a
 * string[] and not a list of PieceName.
 */
export const pieceNames = [...Object.keys(pieces), ...Object.keys(SAME)];

/**
 * Gives the name under which a piece is written: home_bgm becomes 主要背景音乐, while 静思, which SAME
 * lacks, comes back as it is. So does a name that neither table has; nothing here checks that a
 * piece exists. The cast only lets any string be looked up, and the type then hides that the
 * result may be undefined, so the fallback is needed. It takes a single step, so each value in
 * SAME has to be a key of pieces: a second name that pointed to another second name would drop out
 * of the README's list.
 */
export const ownPiece = (name: string): string => SAME[name as keyof typeof SAME] ?? name;

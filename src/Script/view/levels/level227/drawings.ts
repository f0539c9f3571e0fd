/*
 * Draws the pictures of level 227: the claw machine with its front and glass, the toys, and the
 * things to be found. Several come in pairs, a harmless look for the bare eye and a dreadful one
 * for the magnifier. The two of a pair are built by the same helper or from the same doll, which
 * keeps their size and pose alike when one replaces the other.
 */
import {
  type Art,
  art,
  C,
  cropped,
  dark,
  doll,
  emoji as e,
  faded,
  fit,
  handprint,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  put,
  rect,
  room,
  SKINS,
  tag,
  talisman,
  word,
} from '#art/kit/index.ts';

/**
 * The cover uses the first two as well, and BONE also colours the seals and the wall socket.
 */
const [CASE, GLASS, BONE] = ['#e2648f', '#4a4f8f', '#f3eee0'];

/** A claw machine in a closed shopping centre, from close by. */
export const machine = art(
  1500,
  1800,
  room({ edge: 1600, wall: '#33305a', paper: 'plain', floor: 'tiles', ground: '#474068', skirt: C.night }).svg +
    oval(750, 1750, 660, 50, light(0.12)) +
    many(3, (i) => rect(200 - i * 26, 236 - i * 26, 1100 + i * 52, 1500, 'rgba(255,110,180,0.08)', 60 + i * 26)) +
    line('M87 1026Q70 1180 150 1250T236 1330', C.silver, 4) +
    rect(230, 260, 1040, 1500, CASE, 40) +
    rect(210, 250, 1080, 170, '#b93f70', 40) +
    many(13, (i) => oval(270 + i * 80, 274, 11, 11, i % 4 === 2 ? C.plum : C.yellow)) +
    fit(word('午夜娃娃机', { color: C.butter, edge: [C.plum, 8] }), 750, 352, 640, 112) +
    rect(270, 430, 960, 810, GLASS, 14) +
    path('M560 430H940L1160 1240H340z', light(0.1)) +
    rect(270, 452, 960, 20, C.silver) +
    rect(690, 440, 120, 50, C.steel, 10) +
    line('M750 490V570', C.silver, 9),
);
/** The machine's front, which hides the feet of the lowest toys. */
export const controls = art(
  1100,
  530,
  path('M40 0H1060L1100 110H0z', '#f593b4') +
    rect(0, 108, 1100, 40, '#b93f70', 10) +
    oval(330, 70, 64, 22, C.plum) +
    line('M330 68L316 24', C.silver, 14) +
    oval(314, 26, 28, 26, C.red) +
    oval(740, 66, 66, 28, C.wine) +
    oval(740, 56, 62, 26, C.yellow) +
    rect(110, 200, 320, 290, C.plum, 20) +
    rect(130, 220, 280, 250, '#6f5a94', 12) +
    rect(560, 220, 130, 170, C.silver, 14) +
    rect(617, 246, 16, 80, C.ink, 6) +
    oval(625, 356, 16, 16, C.red) +
    fit(word('两元一次\n抓到为止', { color: C.paper, gap: 0.2 }), 870, 310, 270, 170),
);
/**
 * Empty but for a few pale strokes. It is 960 wide like the pane in the machine and is laid over
 * the toys as the shine of the glass.
 */
export const gleam = art(960, 800, line('M700 40L920 260M790 40L920 170M40 520L200 680', light(0.14), 30));

/**
 * The prefab picks toys by their index here and the cover takes the first three, so a new order
 * changes both.
 */
export const toys = [
  e('teddy-bear'),
  e('panda'),
  e('rabbit-face'),
  e('pig-face'),
  e('penguin'),
  e('unicorn'),
  e('front-facing-baby-chick'),
  e('octopus'),
  e('koala'),
  e('spouting-whale'),
];

// What the eye sees, and what the magnifier makes of it
const strips = (on: string): Art => art(260, 240, rect(0, 0, 260, 240, '#6f5a94', 12) + on);
/**
 * The two characters of 封条 stand at the ends of the strip, 封 at 50 and 条 at 50 + 190 = 240.
 */
const seal = art(
  290,
  66,
  rect(0, 0, 290, 66, BONE) +
    many(2, (i) => fit(word(i ? '条' : '封', { font: 'brush', color: C.wine }), 50 + i * 190, 33, 54, 54)),
);
export const sealed = strips(put(seal, 130, 120, 290, 36) + put(seal, 130, 120, 290, -36));
/**
 * Three talismans at 48, 130 and 212, turned by -6, 0 and 6. They lie on the same hatch as the
 * crossed seals, so just what is stuck on it changes.
 */
export const charmed = strips(many(3, (i) => put(talisman(), 48 + i * 82, 120, 80, (i - 1) * 6)));
/**
 * Words on a breathed-on pane. Sharing the shape lets 抓抓我, "grab me", turn into 救救我, "save me", on
 * the same spot.
 */
const breath = (words: string, color: string): Art =>
  mix(
    290,
    190,
    oval(145, 95, 144, 84, '#a9b1dc'),
    oval(110, 60, 90, 56, '#a9b1dc'),
    fit(word(words, { font: 'brush', color }), 145, 90, 230, 96),
    line('M70 130v34M150 134v44M220 128v26', color, 6),
  );
export const writing = breath('抓抓我', GLASS);
export const plea = breath('救救我', '#c4162a');
export const print = handprint('#a9b1dc');
export const redPrint = handprint();
const poppet = doll('girl', {
  wear: 'frock',
  colors: [C.wine, C.white],
  hat: 'bow',
  skin: SKINS.pale,
  mood: 'haunting',
  build: 'toddler',
  posture: 'sit',
});
/**
 * Seats a doll on the lower edge of the sheet: its middle goes to 300 - h / 2, so one 200 high is
 * centred at 200 and ends at 300. Extra strokes are drawn over it.
 */
const toy = (who: typeof poppet, ...on: string[]): Art => cropped(mix(260, 300, [who, 130, 300 - who.h / 2], ...on));
export const creepyDoll = toy(poppet);
/**
 * as() keeps build, pose and frock of the first doll, so what differs is the damage: mood, skin,
 * colours, a crack and four tufts of stuffing.
 */
export const brokenDoll = toy(
  poppet.as({ mood: 'sob', skin: SKINS.grey, on: ['scar', 'plaster'], colors: ['#6b5560', C.steel] }),
  line('M130 60l-14 30 20 18-12 26', C.ink, 5),
  many(4, (i) => oval(150 + i * 13, 236 + (i % 2) * 14, 16, 14, C.white)),
);
/**
 * One man in three places: a cheerful toy, the same toy in tears, and the photo on the missing
 * notice. Hair, glasses and stripes tie them together, so they are set here once.
 */
const player = doll('man', { hair: 'spiky', on: ['glasses'], wear: 'striped', colors: [C.jade] });
export const plushMan = toy(player.as({ build: 'toddler', posture: 'sit', mood: 'happy' }));
export const trappedMan = toy(player.as({ build: 'toddler', posture: 'sit', mood: 'cry', arms: ['cheer', 'cheer'] }));

/**
 * The five pairs repeat the points where the strokes bend, such as 30, 150 in the first finger. If
 * a finger is moved, its joint has to be moved too.
 */
export const boneClaw = art(
  240,
  260,
  line('M106 0V70M134 0V70', BONE, 17) +
    rect(78, 62, 84, 56, BONE, 22) +
    line(
      'M84 104L30 150L44 214M102 114L78 180L90 244M136 114L156 182L144 248M156 104L208 156L194 220M82 84L26 84L10 120',
      BONE,
      15,
    ) +
    [
      [30, 150],
      [78, 180],
      [156, 182],
      [208, 156],
      [26, 84],
    ]
      .map(([x = 0, y = 0]) => oval(x, y, 12, 12, '#d5ccb4'))
      .join(''),
);
/**
 * The doll's top is put 36 above the photo's edge, so the 200 high photo shows its height from 36
 * to 236.
 */
export const missing = mix(
  180,
  270,
  rect(0, 0, 180, 270, C.paper, 4),
  fit(word('寻人', { color: C.red }), 90, 36, 130, 54),
  [cropped(mix(200, 200, rect(0, 0, 200, 200, C.sky), [player, 100, player.h / 2 - 36])), 90, 138, 132],
  fit(word('抓了一宿', { font: 'text' }), 90, 238, 156, 42),
);
/**
 * The prongs end at 166 and the socket at 110; the gap of 56 is what shows that the machine has no
 * power.
 */
export const unplugged = art(
  200,
  330,
  rect(60, 0, 110, 110, BONE, 14) +
    line('M98 40v28M132 40v28', C.ink, 9) +
    line('M0 230Q40 330 90 310T116 250', C.steel, 12) +
    line('M102 196v-30M130 196v-30', C.amber, 9) +
    rect(84, 192, 64, 62, C.silver, 14) +
    line('M40 140l16 10M190 140l-16 10', dark(0.3), 5),
);
export const exit = tag('安全出口', C.jade);
export const closed = tag('商场\n已打烊', C.navy);

// What the camera sees
export const lurker = cropped(mix(280, 230, [doll('ghost', { arms: ['cheeks', 'cheeks'], mood: 'smug' }), 140, 204]));
export const customer = faded(doll('jiangshi', { arms: ['hold', 'hold'], holds: { right: 'money' } }), 0.9);

/**
 * A simpler machine drawn afresh in the same colours; changes to the large one do not reach it.
 */
export const cover = photo(
  '#33305a',
  rect(70, 26, 160, 230, CASE, 12) +
    rect(82, 62, 136, 120, GLASS, 6) +
    line('M150 62V92M150 92l-20 14 6 18M150 92l20 14-6 18', C.silver, 6),
  many(5, (i) => oval(98 + i * 26, 44, 6, 6, C.yellow)),
  ...toys.slice(0, 3).map((one, i) => put(one, 108 + i * 42, 158, 50)),
  rect(62, 182, 176, 20, '#f593b4', 6) + oval(120, 180, 10, 10, C.red) + rect(90, 212, 50, 36, C.plum, 6),
);

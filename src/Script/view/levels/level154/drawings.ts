/*
 * Draws the scene of a case that turns on mirror images, with its people, its exhibits and the
 * pages of its answer. One picture, `truth`, holds a banner, a clock and a numbered back as they
 * really are; `footage` is that picture flipped, and `monitor` is the footage on a stand. The
 * answer pages then set clue and culprit side by side, with `truth` unflipped on the last one. A
 * change to `truth` therefore shows up in the monitor and in two of the three pages, and must
 * still read properly both ways round.
 */
import {
  type Art,
  C,
  clip,
  dark,
  doll,
  emoji as e,
  fit,
  flip,
  letters,
  light,
  line,
  many,
  mix,
  move,
  oval,
  path,
  photo,
  put,
  rect,
  stand,
  table,
} from '#art/kit/index.ts';
import { scene, shadow } from '#script/view/kinds/CaseFile/drawings.ts';

/** Numbers of straight bars, which a mirror turns into other numbers. */
const BARS: Record<string, string> = { 1: 'M0 -20V20', 2: 'M-10 -20H10V0H-10V20H10', 5: 'M10 -20H-10V0H10V20H-10' };
/**
 * The digits stand at x 136 and 164, even about the middle of the shirt at 150, so only two-digit
 * numbers sit centred. A digit without an entry in BARS leaves its place blank.
 */
const player = (who: Art, number: string, y = 318): Art =>
  mix(
    300,
    who.h,
    [who, 150, who.h / 2],
    rect(116, y - 32, 68, 64, C.red, 10),
    [...number].map((digit, i) => move(line(BARS[digit] ?? '', C.white, 7), 136 + i * 28, y)).join(''),
  );
const kit = { wear: 'tee', colors: [C.red, C.red] } as const;
export const burly = player(doll('man', { ...kit, hair: 'crew', arms: ['shrug', 'shrug'], mood: 'scared' }), '51');
/**
 * His 12 is the number on the back in `truth`. Flipped, the order turns round and the 2 takes the
 * shape of a 5, so the footage reads 51, which is what `burly` wears. The 21 of `reserve` has the
 * right digits in the wrong order.
 */
export const swift = player(doll('man', { ...kit, hair: 'spiky', arms: ['behind', 'thumb'], mood: 'happy' }), '12');
export const reserve = player(doll('man', { ...kit, hair: 'bowl', arms: ['flop', 'flop'], mood: 'gloomy' }), '21');
export const porter = doll('grandpa', {
  wear: 'guard',
  hat: 'police',
  arms: ['behind', 'show'],
  holds: { right: 'tea' },
});
export const cleaner = doll('aunt', {
  wear: 'apron',
  arms: ['hip', 'show'],
  holds: { right: 'broom' },
  mood: 'suspicious',
});

/**
 * Lettering that shows at once whether a picture is reversed: it stands straight in `truth` and
 * flipped in `mirror`.
 */
const cheer = mix(100, 50, rect(0, 0, 100, 50, C.jade, 8), letters('加油', 50, 25, 36, C.white));
/**
 * The long hand points up and the short one right, so it is three o'clock; flipped, the short hand
 * points left and it reads nine.
 */
const dial = mix(
  80,
  80,
  oval(40, 40, 40, 40, C.navy) + oval(40, 40, 34, 34, C.white),
  many(12, (i) => move(line('M0 -27v-4', C.steel, 3), 40, 40, 1, i * 30)),
  line('M40 15V40H58', C.ink, 5),
);
const truth = mix(
  260,
  260,
  rect(0, 0, 260, 260, '#cfe3e6') + rect(0, 200, 260, 60, '#c9b596'),
  [cheer, 46, 130, 76],
  [dial, 222, 74, 66],
  [
    player(
      doll('man', { ...kit, facing: 'back', hair: 'short', hat: ['beanie', C.navy], arms: ['flop', 'flop'] }),
      '12',
    ),
    132,
    140,
    190,
  ],
);
/**
 * Only the scene goes through the flip. The red dot and the caption are drawn after it, so they
 * read the right way round.
 */
export const footage = mix(
  280,
  280,
  rect(0, 0, 280, 280, C.ink, 16),
  clip(rect(10, 10, 260, 260, '#000', 8), put(flip(truth), 140, 140)),
  oval(26, 25, 6, 6, C.red),
  letters('监控', 56, 25, 18),
);
export const monitor = mix(280, 330, rect(124, 270, 32, 50, C.navy) + rect(70, 314, 140, 16, C.navy, 8), [
  footage,
  140,
  140,
]);

/**
 * Drawn about its own origin, so `k` scales it in place before it is moved to x, y.
 */
const pentagon = (x: number, y: number, k: number): string =>
  move(path('M0 -10L9.5 -3L6 8H-6L-9.5 -3z', '#5a4650'), x, y, k);
/**
 * The middle of the figure lies at y 160 and the clip ends at 190, so little below the waist is
 * left.
 */
const plaster = (who: Art): Art => mix(200, 190, clip(rect(0, 0, 200, 190, '#000'), put(who, 100, 160)));
const head = plaster(doll('uncle', { skin: C.white, hair: 'curly', hairColor: '#dcd8e4', mood: 'dizzy' }));
/**
 * The print on the forehead is one large pentagon joined by lines to three smaller ones. They are
 * drawn after the head, at fixed places, so moving or turning the head means moving them too.
 */
export const bust = mix(
  330,
  260,
  rect(14, 130, 120, 124, C.walnut, 6) +
    rect(4, 118, 140, 18, C.wood, 4) +
    rect(26, 160, 96, 46, C.amber, 4) +
    letters('校长', 74, 183, 32),
  path('M14 118q0-50 44-54l6-16l10 10l10-12l6 18q44 4 44 54z', C.white) + path('M74 76l9 12l-9 28l-9-28z', C.lilac),
  [head, 236, 166, 200, 14],
  pentagon(244, 136, 1.7) + pentagon(212, 120, 0.9) + pentagon(278, 132, 0.9) + pentagon(250, 104, 0.9),
  line('M244 136L212 120M244 136L278 132M244 136L250 104', '#5a4650', 2),
  path('M140 250l14-16l10 18zM300 254l12-14l12 16z', C.white),
);
export const balls = { 篮球: e('basketball'), 足球: e('soccer-ball'), 排球: e('volleyball') };

/** The wall of mirrors, with what the camera lights up in it. */
export const mirror = mix(
  300,
  240,
  rect(0, 0, 300, 240, C.steel, 6) +
    rect(8, 8, 284, 226, '#b9e4f5') +
    rect(8, 170, 284, 64, '#ecd0a4') +
    line('M38 110l70-80M64 120l40-46M198 180l70-80', light(0.8), 9),
  [flip(cheer), 68, 40, 66],
  path('M0 16L178 60L88 180L0 77z', 'rgba(255,230,120,0.4)'),
);
export const camera = mix(90, 90, [e('video-camera'), 45, 45, 80, 18, true]);

/**
 * The floorboards start 50 apart along the back wall, from x 100 to 650, and end 141 apart at the
 * bottom, which gives the depth. The shadows repeat the places of the figures in the prefab, 8
 * higher for the people: the one at 110, 664 belongs to the porter at 110, 672. Whoever moves a
 * figure there must move its shadow here.
 */
export const place = scene(
  rect(0, 0, 750, 1040, '#e9b872'),
  path('M0 0H750V520L650 400H100L0 520z', '#bcd3de') +
    rect(100, 70, 550, 330, '#dfeef2') +
    path('M0 0H750L650 70H100z', '#55608a'),
  path('M0 420L100 330V400L0 520zM750 420L650 330V400L750 520z', '#3d7fb8') + rect(100, 330, 550, 70, '#4f9bd6'),
  many(3, (i) => oval(215 + i * 160, 34, 46, 12, C.butter)),
  line(
    many(12, (i) => `M${100 + i * 50} 400L${-400 + i * 141} 1040`),
    dark(0.07),
    3,
  ),
  path('M270 400H480L560 720H190z', '#e0834f') +
    line('M270 400L190 720H560L480 400M190 720q185 150 370 0M110 400Q-120 960 375 980Q870 960 640 400', light(0.85), 6),
  letters('仪容镜', 272, 134, 24, C.navy),
  path('M56 150L300 210L210 330z', 'rgba(255,230,120,0.4)'),
  rect(0, 108, 40, 10, C.navy),
  rect(150, 76, 450, 38, C.red, 4) + letters('友谊第一，校长第二', 375, 95, 26, C.butter),
  rect(470, 140, 150, 100, C.white, 6) +
    line('M520 228v-44h50v44M474 144h142v92H474z', C.red, 4) +
    path('M520 232h50l-10 44h-30z', light(0.9)) +
    line('M516 230h58', C.orange, 8),
  stand(table(C.oak, 300, 170), 640, 470, 170),
  shadow(110, 664, 56) +
    shadow(640, 730, 56) +
    shadow(170, 996, 60) +
    shadow(375, 996, 60) +
    shadow(580, 996, 60) +
    shadow(370, 590, 150),
);

/** A page of the answer: who or what it is, the two things to compare, and why. */
const proof = (heading: string, [left, right]: readonly [Art, Art], why: string, foot: string): Art =>
  mix(
    600,
    600,
    rect(10, 10, 580, 580, '#fff3cf', 24),
    letters(heading, 300, 72, 54, C.wine),
    fit(left, 152, 262, 250, 270) + letters('→', 300, 262, 44, C.red) + fit(right, 448, 262, 250, 270),
    letters(why, 300, 452, 36),
    letters(foot, 300, 536, 36, C.jade),
  );
/**
 * Being a tuple, it lets the pages below take each reason by its index as a plain string.
 */
const reasons = ['镜子里的51，其实是12', '脑门上的球印是五边形', '镜子里的九点，其实是三点'] as const;
/**
 * The order is fixed by the last line of each page, which tells what the next swipe brings:
 * culprit, weapon, accomplice, and then how to hand in the answer.
 */
export const proofs = [
  proof('① 凶手：阿飞', [footage, swift], reasons[0], '向左滑，看凶器'),
  proof('② 凶器：足球', [bust, balls.足球], reasons[1], '向左滑，看帮凶'),
  proof('③ 帮凶：门卫', [truth, porter], reasons[2], '三个都选好，再点提交'),
];

export const cover = photo(
  '#4f9bd6',
  rect(18, 190, 264, 60, '#e9b872'),
  rect(104, 176, 92, 70, C.walnut, 4),
  [plaster(doll('uncle', { skin: C.white, hair: 'curly', hairColor: '#dcd8e4', mood: 'scared' })), 150, 110, 150],
  [e('video-camera'), 52, 56, 56, 18, true],
  [e('red-question-mark'), 244, 80, 60, 14],
);

/*
 * Draws mother's dining room, the table before her, the sheet for the closing report, and the
 * small pictures the questions need. The room and the table are separate layers, so that she can
 * stand between them. The pictures for the answers and the prints are looked up by the words that
 * the quest data uses.
 */
import {
  art,
  bowl,
  C,
  dark,
  doll,
  emoji as e,
  fridge,
  light,
  line,
  many,
  mix,
  oval,
  path,
  print,
  put,
  rect,
  room,
  stand,
  word,
} from '#art/kit/index.ts';
import { snapshot } from '#script/view/kinds/QuestWalk/drawings.ts';

// ---- At dinner
const father = doll('uncle', { on: ['glasses'], mood: 'silent', arms: ['down', 'hold'], holds: { right: 'bowl' } });
export const home = mix(
  1100,
  1900,
  [room({ w: 1100, h: 1900, edge: 1400, wall: '#ffdcae', paper: 'flowers' }), 550, 950],
  stand(fridge(C.mint), 230, 1330, 220),
  rect(196, 930, 110, 100, '#fff6b0', 4),
  [print('震惊！\n快转发', 28, C.red), 251, 982],
  stand(father, 790, 1330, 290),
);
/**
 * Upright bands 40 wide, one every 80, cross level ones of the same width and spacing. Both are
 * half-clear white, so the squares where they meet come out lighter and make the checks.
 */
export const table = mix(
  1100,
  760,
  rect(0, 70, 1100, 690, '#f0716c'),
  many(14, (i) => rect(i * 80, 70, 40, 690, light(0.2))) + many(9, (i) => rect(0, 90 + i * 80, 1100, 40, light(0.2))),
  rect(0, 70, 1100, 10, dark(0.12)),
  stand(e('pot-of-food'), 250, 116, 120),
  oval(550, 572, 150, 62, C.white) + oval(550, 568, 116, 44, C.mist),
  many(5, (i) => put(e('broccoli'), 480 + i * 35, 554 + (i % 2) * 16, 70)),
  [e('chopsticks'), 780, 570, 130],
  [bowl(), 300, 566, 130],
);
/**
 * Her suspicious mood is only the resting one; the prefab gives her others for right and wrong
 * answers.
 */
export const mother = doll('aunt', {
  hat: 'curlers',
  wear: 'pajamas',
  arms: ['hip', 'hold'],
  holds: { right: 'ladle' },
  mood: 'suspicious',
});
/**
 * The space between the heading, which ends at y 106, and the grey strip at y 480 is left bare.
 */
export const chat = art(
  660,
  600,
  rect(0, 0, 660, 600, C.navy, 40) +
    rect(14, 14, 632, 572, C.white, 28) +
    rect(14, 14, 632, 92, C.mist, 28) +
    put(print('相亲相爱一家人（38）', 38), 330, 60) +
    rect(100, 480, 460, 60, C.mist, 14) +
    put(print('“妈妈”开启了全员洗碗', 32, '#7c7689'), 330, 510),
);

// ---- Her remedies
const bottle = art(
  80,
  150,
  rect(28, 0, 24, 18, C.red, 4) +
    path('M30 16H50V44Q72 56 72 76V148H8V76Q8 56 30 44z', '#4a2a1e') +
    rect(8, 80, 64, 50, C.butter) +
    put(word('酱', { size: 40, color: C.wine }), 40, 105),
);
const tube = art(
  150,
  110,
  path('M4 50L110 62V98L4 108z', C.jade) +
    rect(108, 68, 22, 24, C.silver, 4) +
    line('M22 80H92', C.white, 12) +
    line('M134 78q18-20 0-34t4-34', C.sky, 14),
);
/**
 * The keys must match the words in `imgAnswers` of the quests: renaming 牛奶 here alone would leave
 * that answer without its picture.
 */
export const answers = {
  骨头汤: mix(150, 140, [e('bone'), 84, 46, 90], [bowl('#fff0d0', C.blue), 75, 92, 140]),
  牛奶: e('glass-of-milk'),
  热水: art(
    120,
    150,
    path('M14 50H106L96 146H24z', C.white, { stroke: C.steel, 'stroke-width': 5 }) +
      path('M20 74H100L93 140H27z', '#bfe6fb') +
      line('M40 36q-12-16 0-32M62 36q-12-16 0-32M84 36q-12-16 0-32', C.steel, 6),
  ),
  牙膏: tube,
  酱油: bottle,
  凉水: e('potable-water'),
};
/**
 * Named after the entries of `imgList`, by the same rule as the answers. They are pictures shown
 * with a question, not choices.
 */
export const prints = {
  头顶瓜: snapshot(
    C.sky,
    [doll('boy', { mood: 'scared' }), 130, 170, 200],
    line('M130 84Q130 30 190 36T240 60', C.green, 7) + oval(160, 28, 18, 9, C.leaf),
    oval(240, 94, 38, 36, C.leaf) + line('M240 60v68M222 66q-14 28 0 56M258 66q14 28 0 56', C.green, 6),
  ),
  红包: snapshot(
    C.butter,
    [e('red-envelope'), 120, 110, 160, -10],
    [e('spider-web'), 254, 46, 80],
    [e('coin'), 232, 140, 64],
  ),
};

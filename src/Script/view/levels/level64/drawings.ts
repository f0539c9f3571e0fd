/*
 * Draws the shadow-play booth, the scenery of its four acts, the tiles and the answer page. An act
 * is painted in the space of SCREEN, and the booth leaves a lit area of that size, so both have to
 * change together. Scenery is reduced to faint brown silhouettes, with the lurking watchers and
 * the act's name laid over it. The riders are drawn once and used both in the game and on the
 * answer page.
 */
import {
  type Art,
  art,
  badge,
  bamboo,
  blossomTree,
  C,
  cloud,
  dark,
  doll,
  emoji as e,
  faded,
  type Look,
  light,
  line,
  manor,
  many,
  mix,
  oval,
  type Part,
  path,
  pine,
  print,
  put,
  rect,
  silhouette,
  stand,
  willow,
  word,
} from '#art/kit/index.ts';

/** The lit screen, which is the field. */
export const SCREEN = [700, 800] as const;

// ---- The booth. The middle of the screen is at 550, 1000.
const onlooker = (i: number) => {
  // The list has a style for each of the six onlookers; 'short' only satisfies the type of an
  // index that might miss.
  const hair = (['bun', 'spiky', 'buns', 'bald', 'perm', 'pigtails'] as const)[i] ?? 'short';
  return put(silhouette(doll('man', { hair, facing: 'back' }), '#1d1026'), 225 + i * 132, 1700 + (i % 2) * 26, 240);
};
/**
 * The four ovals lie inside one another, each letting 70% through, so the light adds up to about
 * 76% in the middle. The outermost, 340 by 390, stays just inside the screen's half size of 350 by
 * 400.
 */
export const booth = mix(
  1100,
  1900,
  rect(0, 0, 1100, 1900, '#3a1f3d'),
  rect(150, 300, 800, 1240, '#7a2321'),
  path('M90 330Q190 310 220 170H880Q910 310 1010 330z', '#2c5a55') +
    line(
      many(13, (i) => `M${250 + i * 50} 180L${214 + i * 56} 322`),
      dark(0.3),
      6,
    ),
  rect(130, 322, 840, 22, C.amber, 8),
  rect(184, 584, 732, 832, C.amber, 16) + rect(200, 600, 700, 800, '#f6d9a0'),
  many(4, (i) => oval(550, 1000, 340 - i * 66, 390 - i * 76, 'rgba(255,250,225,0.3)')),
  many(
    10,
    (i) =>
      rect(150 + i * 80, 344, 80, 60, i % 2 ? C.red : C.amber, 0) +
      oval(190 + i * 80, 404, 40, 24, i % 2 ? C.red : C.amber),
  ),
  rect(150, 1540, 800, 360, '#5c2a3a'),
  many(6, onlooker),
);

const shadow = (thing: Art) => faded(silhouette(thing, '#8a4a1e'), 0.2);
/** Along one side of the screen they lie in wait, and burst out there. Each eye is so far from the middle of its face. */
const ambush = (side: number, dx: number, dy: number): Art => {
  // Five lurkers share the side: 160 each on the long one, 140 on the short.
  const step = side / 5;
  const eye = (x: number, y: number): string => oval(x, y, 8, 8, C.white) + oval(x, y + 3, 4, 4, C.ink);
  // The arcs start at 16 and bulge 36, which gives the depth of 52.
  return art(
    side,
    52,
    path(`M0 0V16${many(5, () => `a${step / 2} 36 0 0 0 ${step} 0`)}V0z`, '#cfa06a') +
      many(5, (i) => eye(step * (i + 0.5) - dx, 26 - dy) + eye(step * (i + 0.5) + dx, 26 + dy)),
  );
};
/**
 * The strip for the sides is turned by 90 degrees later, so its eyes are set apart in y to end up
 * next to each other.
 */
const [beside, along] = [ambush(800, 0, 10), ambush(700, 10, 0)];
/**
 * 26 is half the strip's depth, which puts its straight edge on the edge of the screen. The
 * opposite turns make both bulge inwards and look at the player.
 */
const atSides: Part[] = [
  [beside, 26, 400, 800, -90],
  [beside, 674, 400, 800, 90],
];
/**
 * For the acts whose pursuers enter from any wall; the last act uses atSides alone, because its
 * riders come from left and right.
 */
const allRound: Part[] = [...atSides, [along, 350, 26], [along, 350, 774, 700, 180]];
/** What stands behind the screen in an act, from where they come, and its name. */
const act = (name: string, from: Part[], ...parts: Part[]) =>
  mix(...SCREEN, ...parts.map(([thing, ...place]): Part => [shadow(thing), ...place]), ...from, [
    faded(word(name, { font: 'brush', size: 56, color: '#8a4a1e' }), 0.6),
    350,
    84,
  ]);
/**
 * Its foot is at 800 in the act, so the battlements begin at 600; the manor above stands at 604,
 * slightly behind them.
 */
const wall = art(700, 200, rect(0, 40, 700, 160, C.ink) + many(9, (i) => rect(i * 82, 0, 46, 44, C.ink)));
/**
 * Kept in the order of stages in data.ts: 孙, 唐, 曹, 关.
 */
export const acts = [
  act(
    '第一回 悟空闹天宫',
    allRound,
    stand(manor(), 350, 760, 440),
    [cloud(), 130, 740, 240],
    [cloud(), 570, 744, 240],
    [cloud(), 130, 220, 180],
    [cloud(), 580, 330, 150],
  ),
  act('第二回 唐僧躲桃花', allRound, stand(blossomTree(), 150, 800, 290), stand(willow(), 560, 800, 270), [
    e('crescent-moon'),
    580,
    200,
    110,
  ]),
  act(
    '第三回 曹操分家产',
    allRound,
    stand(pine(), 90, 800, 170),
    stand(e('money-bag'), 350, 800, 220),
    stand(e('amphora'), 520, 800, 150),
    stand(bamboo(), 630, 800, 130),
    [e('crown'), 350, 220, 130],
  ),
  act(
    '第四回 关公走麦城',
    atSides,
    stand(wall, 350, 800),
    stand(manor(), 350, 604, 300),
    [e('sheaf-of-rice'), 80, 540, 130],
    [e('sheaf-of-rice'), 620, 540, 130],
  ),
];

// ---- The tiles
export const plate = art(
  56,
  56,
  oval(28, 28, 28, 28, C.white) + oval(28, 28, 24, 24, 'none', { stroke: dark(0.25), 'stroke-width': 2 }),
);
/**
 * Square and yellow, where the pursuers' plates are round, so the player finds his own tile in the
 * crowd.
 */
export const heroPlate = art(
  68,
  68,
  rect(0, 0, 68, 68, C.walnut, 14) + rect(5, 5, 58, 58, C.yellow, 10) + rect(12, 9, 30, 5, light(0.6), 3),
);

/** They ride to the left. */
const rider = (color: string, look: Partial<Look>): Art =>
  mix(
    150,
    170,
    [
      doll('man', { wear: 'robe', colors: [color], facing: 'left', mood: 'angry', posture: 'sit', ...look }),
      92,
      66,
      98,
    ],
    [e('horse'), 70, 112, 124],
    rect(72, 102, 38, 26, color, 7),
  );
/**
 * The keys are the foes of the last stage and the characters of riders.all. A rider missing here
 * would have no picture to show.
 */
export const generals = {
  鲁: rider(C.steel, { hat: 'official', on: ['goatee'] }),
  蒙: rider(C.blue, { hat: 'general' }),
  策: rider(C.orange, { hair: 'topknot', hat: 'headband' }),
  权: rider(C.violet, { hat: 'emperor' }),
  陆: rider(C.jade, { hat: 'scholar' }),
  周: rider(C.red, { hair: 'topknot', on: ['wisps'], mood: 'smug' }),
  黄: rider(C.yellow, { hair: 'topknot', hairColor: '#e6e2ea', on: ['long'], mood: 'cry' }),
};

/**
 * One row for each question, in their order, with its right answer. Two answers are sums over the
 * stages: 10 seconds at 2 fires make 20, and the third stage lists 25 sons. The last advice works
 * because the lowest row is -250, while the field goes down to -388.
 */
const advice = [
  [e('fire'), '绕开火堆慢慢走', '20把'],
  [e('butterfly'), '别停，横着闪开', '祝英台'],
  [e('money-bag'), '等他们围过来，\n再钻空当冲出去', '25个'],
  [generals.黄, '躲在最下面不动', '黄盖'],
] as const;
/** How to get through each act, and what to answer. */
export const answerPage = mix(
  556,
  470,
  ...advice.flatMap(([thing, how, answer], i): (Part | string)[] => {
    // Rows are 110 high and 117 apart, which leaves gaps of 7; the fourth is centred at 410 and
    // ends at 465 of 470.
    const y = 59 + i * 117;
    return [
      rect(0, y - 55, 556, 110, i % 2 ? '#dff1fb' : C.butter, 16),
      [thing, 68, y, 78],
      [badge(`${i + 1}`), 22, y - 32, 38],
      [print(how, 32, C.ink, { gap: 0.25 }), 250, y],
      [print(answer, 42, C.red), 470, y],
    ];
  }),
);

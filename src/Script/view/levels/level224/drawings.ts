/*
 * Draws the pictures of a street scene: the backdrop, the coach, the people, the props, the list
 * photo and the answer. Small drawings are put together into larger ones, so the constants must
 * stay in an order where each is declared before it is used. People are described once and varied
 * with `as`, which changes just the traits it is given. `looks` ties clip names to poses and
 * movements for the auntie.
 */
import {
  art,
  bus,
  C,
  centred,
  clip,
  dark,
  doll,
  emoji as e,
  land,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  put,
  rect,
  stand,
  streetLamp,
  tree,
  word,
} from '#art/kit/index.ts';
import { type PersonOptions, strip } from '#script/view/base/prefab.ts';

// ---- The square, painted wider and higher than the scene
const [WIDE, HIGH, EDGE] = [2000, 2600, 1240];
/**
 * EDGE is the line between the city and the paving; the buildings, the road and the lamp are
 * placed by their distance from it, so that they move along when it changes.
 */
const ground = land({ w: WIDE, h: HIGH, edge: EDGE, far: 'city', floor: 'slabs', ground: '#e3d3c4', clouds: 5 });
/**
 * The fruit stands in pairs at 120 and 236 in the left window and 664 and 780 in the right, clear
 * of the doors between 336 and 564. The nine awning pieces are 96 wide from 20 to 884, and with
 * even ones red both ends are red. The cast is there because the list of names is typed as plain
 * strings.
 */
const market = art(
  900,
  620,
  rect(0, 60, 900, 560, '#ffd98a', 10) +
    rect(-10, 40, 920, 40, C.orange, 10) +
    rect(60, 176, 780, 120, C.red, 14) +
    put(word('便民超市', { color: C.white, size: 92 }), 450, 236) +
    rect(60, 350, 240, 230, '#bfe9fb', 8) +
    rect(600, 350, 240, 230, '#bfe9fb', 8) +
    ['watermelon', 'red-apple', 'tangerine', 'leafy-green']
      .map((food, i) => put(e(food as 'watermelon'), [120, 236, 664, 780][i]!, 520, 100))
      .join('') +
    rect(336, 330, 228, 290, C.walnut, 8) +
    rect(350, 344, 96, 276, '#d8f3ff') +
    rect(454, 344, 96, 276, '#d8f3ff') +
    many(9, (i) => path(`M${20 + i * 96} 304h96v24q-48 36-96 0z`, i % 2 ? C.paper : C.red)),
);
const school = art(
  420,
  700,
  rect(20, 90, 380, 610, '#f6b8a2', 8) +
    path('M0 110L210 0L420 110z', C.wine) +
    rect(60, 390, 300, 76, C.night, 10) +
    put(word('实验小学', { color: C.yellow, size: 58 }), 210, 430) +
    rect(150, 520, 120, 180, C.wood, 8) +
    rect(50, 520, 70, 90, '#c9ecff', 6) +
    rect(300, 520, 70, 90, '#c9ecff', 6),
);
/**
 * Later entries lie over earlier ones. The road runs from 1260, where the buildings stand, to
 * 1410, and its dashes are centred at 1335. The ninth dash starts at 1960 and runs off the right
 * edge at 2000. The kerb begins at 1406, overlapping the road by 4 so that no gap shows.
 */
export const square = mix(
  WIDE,
  HIGH,
  [ground, WIDE / 2, HIGH / 2],
  stand(tree(), 150, EDGE + 20, 380),
  stand(market, 740, EDGE + 20, 880),
  stand(school, 1480, EDGE + 20, 420),
  stand(tree(C.green), 1850, EDGE + 30, 400),
  rect(0, EDGE + 20, WIDE, 150, '#8a8399'),
  many(9, (i) => rect(i * 240 + 40, EDGE + 88, 130, 14, C.paper, 6)),
  rect(0, EDGE + 166, WIDE, 22, '#b9aebd'),
  stand(streetLamp(), 1215, EDGE + 230, 130),
);

const sign = word('旅游专线', { color: C.orange, size: 62 });
/**
 * Positions count from the middle of the picture: the dark board reaches from -208 to -132, so
 * -170 puts the sign in its centre.
 */
export const coach = centred(900, 420, [bus(C.jade, ''), 0, 0], rect(-160, -208, 320, 76, C.night, 14), [
  sign,
  0,
  -170,
]);

// ---- Who is here
export const aunt = doll('aunt', { wear: 'floral', colors: [C.red, C.yellow, C.violet], mood: 'happy' });
/**
 * Wears the same dress and colours as the auntie, so that the dancers look like one group.
 */
const friend = doll('aunt', {
  hair: 'bun',
  wear: 'floral',
  colors: [C.red, C.yellow, C.violet],
  mood: 'happy',
  arms: ['hip', 'cheer'],
});
export const mother = doll('woman', { hair: 'ponytail', wear: 'shirt', arms: ['cross', 'cross'], mood: 'suspicious' });
export const neighbour = doll('uncle', { wear: 'pajamas', arms: ['head', 'head'], mood: 'sulky' });
/**
 * The two stand 300 either side of the middle with their arms swapped, so that they mirror each
 * other.
 */
export const troupe = mix(
  900,
  470,
  [friend, 150, 240, 300],
  [friend.as({ hair: 'perm', arms: ['cheer', 'hip'] }), 750, 240, 300],
);
/**
 * The rim is a single arc that ends 0.1 beside its start, because an arc whose ends coincide is
 * not drawn at all.
 */
const wheel = art(
  120,
  120,
  line('M60 10a50 50 0 1 0 .1 0M12 54H108M60 60V108', C.ink, 14) + oval(60, 58, 18, 18, C.silver),
);
/** He has lost his key, but not his wheel. */
export const driver = doll('man', {
  wear: 'checked',
  colors: [C.amber, C.walnut, C.ink],
  build: 'stout',
  on: ['stubble'],
  mood: 'thinking',
  arms: ['show', 'head'],
  holds: { left: [wheel, 130, 0, 0.5, 0.5] },
});
/**
 * The empty `holds` takes the loose wheel out of his hand. He is drawn 150 large in a frame of 122
 * by 130, and the rounded clip cuts off what sticks out.
 */
export const driverAtWheel = art(
  122,
  130,
  clip(
    rect(0, 0, 122, 130, '#000', 14),
    put(driver.as({ mood: 'happy', arms: ['down', 'wave'], holds: {} }), 61, 92, 150),
  ),
);
export const dog = e('dog');
/**
 * Shared by both dances, which differ in their movement under `acts` and not in the pose.
 */
const talk = { arms: ['hip', 'point'] } as const;
/** What the auntie is like, and what she does. */
export const looks: PersonOptions = {
  moods: {
    舞1: talk,
    舞2: talk,
    溜冰: { arms: ['reach', 'reach'], mood: 'proud' },
    摔倒: { arms: ['flop', 'flop'], mood: 'hurt' },
    熏黑: { on: ['soot'], arms: ['flop', 'flop'], mood: 'speechless' },
  },
  acts: {
    舞1: 'dance',
    舞2: 'cheer',
    退退退: { does: 'strike', mood: 'shout', seconds: 1 },
    着凉: { does: 'still', arms: ['cross', 'cross'], mood: 'cold' },
    跑路: { does: 'run', arms: ['cheer', 'cheer'], mood: 'greedy' },
  },
};

// ---- Things
export const speaker = mix(
  230,
  330,
  rect(0, 0, 230, 330, C.night, 18),
  rect(12, 12, 206, 306, '#4a3d63', 12),
  oval(115, 90, 52, 52, C.steel),
  oval(115, 90, 24, 24, C.ink),
  oval(115, 222, 82, 82, C.steel),
  oval(115, 222, 40, 40, C.ink),
  oval(100, 206, 12, 12, light(0.5)),
);
export const cable = art(300, 90, line('M6 20Q70 96 150 50T290 60', C.ink, 12) + rect(270, 40, 30, 36, C.ink, 6));
export const peel = mix(
  150,
  130,
  path(
    'M74 10Q92 10 90 34Q100 76 146 96Q150 112 136 112Q96 108 78 74Q66 112 20 122Q6 120 12 106Q52 90 60 34Q58 10 74 10z',
    C.yellow,
  ),
  path('M66 10h18v16H66z', C.walnut),
  line('M76 40Q80 76 130 102M70 50Q62 90 22 112', dark(0.15), 5),
);
export const cracker = mix(
  130,
  190,
  rect(30, 50, 70, 130, C.red, 12),
  rect(30, 70, 70, 18, C.yellow),
  rect(30, 140, 70, 18, C.yellow),
  line('M65 50Q62 24 84 14', C.walnut, 7),
  [e('sparkles'), 96, 20, 56],
);
/**
 * The water is an oval 10 narrower on each side than the navy one beneath it, which leaves the rim
 * showing.
 */
export const bucket = mix(
  170,
  180,
  path('M14 40H156L138 172H32z', C.blue),
  oval(85, 40, 72, 20, C.navy),
  oval(85, 42, 62, 15, '#9fdcf5'),
  line('M16 42Q85-40 154 42', C.steel, 8),
);
/**
 * Both the water and its streaks are partly see-through, so what is behind still shows.
 */
export const fall = art(
  380,
  560,
  path('M60 0Q190 30 240 190L300 470Q190 560 60 470Q40 210 20 40z', 'rgba(110,200,250,0.85)') +
    line('M80 40Q180 90 200 440M110 20Q220 100 250 420M60 80Q110 200 110 450', light(0.7), 12),
);

/**
 * Each skate is 104 wide, from 0 to 104 and from 116 to 220, which leaves a gap of 12.
 */
export const skates = mix(220, 104, [e('roller-skate'), 52, 52, 104], [e('roller-skate'), 168, 52, 104]);
/** Rises from singed hair, more on one side. */
export const smoke = (side: 1 | -1) =>
  art(
    300,
    150,
    many(3, (i) => oval(150 + side * (56 + i * 24), 120 - i * 40, 16 + i * 7, 13 + i * 6, '#8d8698')) +
      many(2, (i) => oval(150 - side * (70 + i * 22), 124 - i * 34, 12 + i * 5, 10 + i * 4, '#b4aebd')),
  );

// ---- The photo in the list, and the answer
export const cover = photo(
  C.sky,
  rect(0, 168, 300, 80, '#e3d3c4'),
  [neighbour, 248, 140, 84],
  [speaker, 52, 190, 54],
  [e('musical-notes'), 58, 120, 54, -12],
  [aunt.as({ arms: ['hip', 'cheer'] }), 146, 132, 146, -5],
);
/**
 * Each row has a caption, the thing to drag and where it goes. The driver and the market are the
 * scene's own drawings, so a change to them shows here as well.
 */
export const answer = strip(
  ['把钥匙拖给司机\n等大巴车开走', e('key'), driver],
  ['把喇叭拖到\n超市门口', e('megaphone'), market],
);

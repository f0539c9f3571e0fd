/*
 * Draws the monastery gate, the monk, the woman and the pieces of the character 尚 that the level
 * takes apart, with its cover and solution. The strokes of 尚 are shared out by number: 1 to 3 are
 * the hairs, 4 the left leg and 6 to 8 the box, while the prefab takes 5 as the frame. Figure, leg
 * and box all start from a square of SIZE, which keeps their proportions those of one character.
 * Within a picture the parts are listed from back to front.
 */
import {
  type Art,
  art,
  bamboo,
  C,
  cloud,
  dark,
  doll,
  emoji as e,
  faceOf,
  incense,
  type Look,
  light,
  line,
  type Mood,
  many,
  mix,
  oval,
  path,
  photo,
  pine,
  plaque,
  rect,
  seated,
  stand,
  vat,
} from '#art/kit/index.ts';
import { checklist } from '#script/view/base/prefab.ts';
import { brushed, chevrons, strokes } from '#script/view/kinds/CharacterScene/drawings.ts';

/** How large he is written. */
export const SIZE = 560;

/** The gate of a monastery in the mountains, with the steps that lead up to it. */
export const gate = mix(
  750,
  1700,
  rect(-130, 0, 1010, 1770, '#cfe9f2') + oval(620, 230, 70, 70, '#fff4c9'),
  path('M-130 900V330L-60 260L0 420L130 170L260 360L400 130L560 380L660 280L750 400L820 300L880 360V900z', '#a9c9d6'),
  [cloud(), 130, 300, 240],
  stand(pine('#4f9470'), 700, 520, 200),
  rect(-130, 470, 1010, 520, '#f1b94e') + rect(-130, 900, 1010, 90, '#b9aa9a'),
  rect(-130, 440, 1010, 44, '#5a6078') + many(26, (i) => oval(i * 40 - 125, 484, 16, 12, '#787f9c')),
  rect(96, 420, 558, 570, '#b8342c') + path('M140 990V640Q140 430 375 430T610 640V990z', '#fff3d6'),
  path('M170 990V800L290 660L380 760L470 690L580 800V990z', '#efe0bb'),
  path('M20 400Q110 390 150 290H600Q640 390 730 400Q700 440 640 436H110Q50 440 20 400z', '#474d6b'),
  line(
    many(13, (i) => `M${170 + i * 34} 304L${105 + i * 45} 424`),
    '#6b7294',
    8,
  ) + rect(130, 274, 490, 26, '#6b7294', 12),
  [plaque('想开寺'), 375, 392, 180],
  stand(bamboo(), 36, 990, 170),
  stand(bamboo(), 716, 990, 150, 0, true),
  rect(-130, 986, 1010, 150, '#ddd5c8'),
  many(4, (i) => rect(-130, 1130 + i * 70, 1010, 70, '#d0c7b8') + rect(-130, 1130 + i * 70, 1010, 24, '#aaa091')),
  rect(-130, 1410, 1010, 360, '#c3baa9') +
    line(`${many(7, (i) => `M${(i - 1) * 187} 1410l${(i - 3) * 50} 290`)}M-130 1520h1010`, dark(0.1), 4),
  oval(375, 1010, 230, 22, dark(0.12)),
  oval(100, 1338, 84, 12, dark(0.12)) + oval(637, 1332, 70, 12, dark(0.12)),
  stand(incense(), 100, 1345, 170),
  stand(vat(), 90, 1658, 110),
  [e('lotus'), 90, 1554, 66],
  ...[
    [250, 1250],
    [470, 1490],
    [330, 1580],
    [640, 1560],
  ].map(([x = 0, y = 0]): [Art, number, number, number] => [e('fallen-leaf'), x, y, 46]),
);
/**
 * The bald monk of the gate, praying with closed eyes; the cover uses him again at a smaller size.
 */
export const abbot = doll('grandpa', {
  hair: 'bald',
  wear: 'monk',
  on: ['long'],
  arms: ['pray', 'pray'],
  mood: 'blink',
});

// ---- He, in the character's square
export const figure = mix(
  SIZE,
  SIZE,
  path('M108 262L452 240L446 450H112z', '#f59a3c') +
    line('M112 330H448M112 396H446M210 262V450M370 250V450', '#ffd27a', 5),
  oval(146, 200, 22, 28, C.shade) + oval(414, 190, 22, 28, C.shade),
  path('M150 262Q130 90 280 90T412 244z', C.skin) + oval(222, 124, 30, 12, light(0.6)),
);
/**
 * The moods he goes through before he is ordained; the prefab stacks them in one node, of which
 * the script shows one at a time.
 */
export const face = (mood: Mood): Art => faceOf(mood);
/**
 * The last of his faces, with six small marks in two rows of three above it. They lie at x 50, 65
 * and 80, so they are centred over the face at 65.
 */
export const ordained = mix(
  130,
  150,
  many(6, (i) => oval(50 + (i % 3) * 15, 12 + Math.floor(i / 3) * 11, 4, 3, C.wine)),
  [faceOf('proud'), 65, 81],
);

/**
 * Stroke 4 is cut out alone, since it has to kick by itself while the rest of him stands still.
 */
const leg = brushed('尚', SIZE, C.ink, [4]);
/** Upside down, since a puppet turns at its lower edge; the prefab stands it on its foot. */
export const leftLeg = mix(leg.w, leg.h, [leg, leg.w / 2, leg.h / 2, leg.w, 180]);
/**
 * The offset of the stroke within its square. The prefab places the leg with it inside the head
 * node, whose middle is also the middle of the square.
 */
export const legPlace = [leg.dx, leg.dy] as const;

/**
 * It has the same 150 by 124 as the doorway, so it covers that darkness completely when it is
 * shown.
 */
export const room = mix(
  150,
  124,
  rect(0, 0, 150, 124, '#ffd6e0', 8),
  [e('red-heart'), 24, 24, 30],
  [e('red-heart'), 128, 30, 24],
);
/**
 * Strokes 6 to 8 are the 口 of 尚, painted on the door leaf so that the shut door completes the
 * character.
 */
const box = brushed('尚', SIZE, C.ink, strokes(6, 8));
/** The doorway, dark until somebody shows in it. */
export const doorway = art(150, 124, rect(0, 0, 150, 124, C.plum, 8));
/** Its hinge is the middle of its box. */
export const doorLeaf = mix(
  308,
  134,
  rect(0, 2, 154, 130, '#fff0d0', 8),
  [box, 77, 67, 148],
  [e('red-heart'), 76, 66, 34],
  oval(14, 70, 9, 9, C.oak),
);

/**
 * The one doll behind both of her pictures; only look and pose differ between them.
 */
const sweetheart = doll('woman', {
  hair: 'cloud',
  wear: 'hanfu',
  colors: [C.rose, C.wine],
  on: ['earrings'],
  build: 'tall',
});
/** She bears her character on her dress. */
const woman = (look: Partial<Look>): Art => {
  // The character is centred across and sits 112 above the lower edge, measured from there so that
  // it stays on the skirt if a pose changes the height.
  const she = sweetheart.as(look);
  return mix(she.w, she.h, [she, she.w / 2, she.h / 2], [brushed('女', 76, C.white), she.w / 2, she.h - 112]);
};
export const inHisHeart = seated(woman({ mood: 'proud', arms: ['cheeks', 'cheeks'] }), { w: 190, h: 330 });
export const thrownOut = woman({ mood: 'sulky', arms: ['hip', 'hip'] });

/** Where the six marks belong, from the middle of the bowed head. */
export const MARKS = [60, -50].flatMap((y) => [-110, 0, 110].map((x) => [x, y] as const));
/**
 * The crown of the bowed head with six dashed rings where the scars go. The middle of the picture
 * is (260, 250), and y is subtracted because MARKS counts upwards while a drawing counts
 * downwards: (-110, 60) gives a ring at (150, 190).
 */
export const pate = mix(
  520,
  500,
  path('M20 490Q20 300 260 300T500 490z', '#f59a3c') + line('M90 490V380M430 490V380', '#ffd27a', 5),
  oval(50, 290, 30, 44, C.shade) + oval(470, 290, 30, 44, C.shade) + oval(260, 452, 26, 22, C.shade),
  oval(260, 250, 214, 204, C.skin) + oval(180, 108, 56, 20, light(0.7)),
  line('M160 400q30 22 60 14M360 400q-30 22-60 14', C.ink, 8),
  ...MARKS.map(([x, y]) =>
    oval(260 + x, 250 - y, 28, 28, 'none', { stroke: '#dba184', 'stroke-width': 5, 'stroke-dasharray': '9 8' }),
  ),
);
/**
 * A radius of 31 makes it slightly larger than the dashed ring of 28, which it hides once it is
 * burnt in.
 */
export const scar = art(64, 64, oval(32, 32, 31, 31, '#e58a72') + oval(32, 32, 21, 21, '#a5352f'));

const whole = brushed('尚', 150);
export const cover = photo(
  '#f1b94e',
  path('M70 244V130Q70 40 150 40T230 130V244z', '#fff3d6'),
  rect(18, 210, 264, 40, '#d0c7b8'),
  [whole, 140, 146],
  stand(abbot, 240, 246, 96),
);
/**
 * The steps in the order the script asks for them. The door leaf stands at x 154, half of its 308,
 * so its painted half fills 0 to 154 and leaves the right side to the chevrons.
 */
export const solution = checklist(
  ['把“口”\n向右滑开', mix(240, 134, [doorLeaf, 154, 67], [chevrons, 200, 67])],
  ['把“女”\n拖出来', inHisHeart],
  ['拔掉头上\n三根头发', brushed('尚', 200, C.ink, strokes(1, 3))],
  ['点他的头\n让他低头', mix(300, 300, [figure, 150, 150, 400], [face('wronged'), 150, 84, 100])],
  ['点六个圈\n烫上戒疤', pate],
);

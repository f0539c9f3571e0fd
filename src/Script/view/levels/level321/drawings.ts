/*
 * Draws the family, the living room, the objects lying about, the ending, the cover and the answer
 * strip. Each family member is defined once as a doll, then animated through puppet() or posed
 * again with as(), so a change of hair or clothes carries over to the later pictures. The clip
 * names in the women's puppets must match those that presents in data.ts asks for. Constants are
 * evaluated from top to bottom, so a drawing has to stand below the ones it uses.
 */
import {
  type Art,
  airConditioner,
  bin,
  burst,
  C,
  type Clip,
  centred,
  clock,
  cropped,
  type Doll,
  dark,
  doll,
  door,
  duster,
  emoji,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  picture,
  plaque,
  print,
  puppet,
  put,
  rect,
  room,
  sfx,
  shelf,
  sofa,
  stand,
  table,
  word,
} from '#art/kit/index.ts';
import { strip } from '#script/view/base/prefab.ts';
import { SCOLDS, SMILES } from './data.ts';

/**
 * The prefab gives this same pair to the level and to the closing scene, so both match the room's
 * size.
 */
export const [WIDE, HIGH] = [1900, 2900];

// ---- The family
export const wife = doll('woman', {
  hair: 'wavy',
  hairColor: '#6b4433',
  wear: 'sweater',
  colors: [C.rose],
  mood: 'sulky',
  arms: ['cross', 'cross'],
});
export const mother = doll('granny', {
  hair: 'perm',
  build: 'stout',
  wear: 'flowery',
  colors: [C.violet],
  mood: 'sulky',
  arms: ['hip', 'hip'],
});
const husband = doll('man', {
  on: ['glasses'],
  wear: 'apron',
  colors: [C.sky],
  mood: 'nervous',
  arms: ['pray', 'pray'],
});
const boy = doll('boy', { mood: 'happy', arms: ['down', 'show'], holds: { right: [emoji('watermelon'), 130] } });

/**
 * One sobbing clip serves both women under different names: datou_kuqi_shuohua for the wife,
 * kuqi_shuohua_da for the mother.
 */
const sobs = { does: 'talk', mood: 'sob', arms: ['cheeks', 'cheeks'] } as const;
/**
 * SCOLDS and SMILES are computed keys, so presents and the puppets share the same strings. Only
 * the arms differ: the wife and the mother point with opposite ones.
 */
const quarrels = (arms: readonly ['hip', 'point'] | readonly ['point', 'hip']): Record<string, Clip> => ({
  moren_daiji: 'idle',
  [SCOLDS]: { does: 'scold', arms },
  [SMILES]: { does: 'happy' },
});
export const wifeActs = puppet(wife, { ...quarrels(['hip', 'point']), datou_kuqi: 'cry', datou_kuqi_shuohua: sobs });
/**
 * Needs each clip that presents plays on 老妈: datou_fengnu when she is given the 大饼,
 * kuqi_shuohua_da when the 红包 goes to the wife.
 */
export const motherActs = puppet(mother, {
  ...quarrels(['point', 'hip']),
  datou_fengnu: 'angry',
  kuqi_shuohua_da: sobs,
});
/**
 * This pose is shared by his three frightened clips and by the cover.
 */
const small = { mood: 'scared', arms: ['pray', 'pray'] } as const;
export const husbandActs = puppet(husband, {
  moren_daiji: 'idle',
  changdou_daiji: { does: 'tremble', ...small },
  suoxiao_chandou: { does: 'shrink', seconds: 1.2, ...small },
  chandou_bianda: { does: 'tremble', seconds: 0.8, ...small },
});
export const boyActs = puppet(boy, {
  moren_daiji: 'idle',
  moren_daiji_shuohua: 'talk',
  daku_daiji: { does: 'cry', mood: 'sob' },
});
export const dusterActs = puppet(duster(), { newAnimation: 'chop' });
/** She winds up, with what is at hand. */
export const armed = (who: Doll, weapon: 'pan' | 'slipper') =>
  who.as({ mood: 'furious', arms: ['hip', 'swing'], holds: { right: weapon } });

// ---- The living room
const familyPhoto = mix(
  420,
  260,
  rect(0, 0, 420, 260, C.sky),
  ...[wife, husband, mother].map((who, i): Part => [who.as({ mood: 'happy' }), 90 + i * 120, 170, 190]),
);
const testPaper = mix(
  220,
  280,
  rect(0, 0, 220, 280, C.white, 6),
  [print('期末考试', 40), 110, 40],
  [word('8分', { size: 120, color: C.red }), 110, 140],
  line('M30 216H190M30 248H150', C.lilac, 8),
);
/**
 * Vertical positions grow downwards here, as in SVG, while those in the prefab grow upwards: the
 * table stands at 1255 in this drawing, and the presents on it lie near -950 there. The loop at
 * the end yields one rind at -620, 1240 unturned and one at -180, 1280 turned by 60.
 */
export const livingRoom = centred(
  WIDE,
  HIGH,
  [
    room({
      w: WIDE,
      h: HIGH,
      around: [140, 0],
      edge: 1330,
      wall: '#f6dfb4',
      paper: 'stripes',
      floor: 'planks',
      ground: '#d39a62',
      panels: '#d9b382',
      ceiling: 'plaster',
    }),
    0,
    0,
  ],
  [airConditioner(), -560, -876, 330],
  [plaque('家和万事兴'), -75, -930, 560, -5],
  [picture(cropped(familyPhoto), 420, 280), 5, -620, 310, 4],
  [clock(7, 0, C.oak), 905, -940, 140],
  [shelf(C.wood), -440, -540, 520],
  stand(sofa(C.jade), -330, 20, 1040),
  path('M280-120H660L700 10H240z', C.wine),
  stand(table(C.wood, 700, 220), 290, 1255, 800),
  ...[0, 1].map(
    (i): Part => [emoji('watermelon', { '#f8312f': '#e9f2c9' }), -620 + i * 440, 1240 + i * 40, 110, i * 60],
  ),
);
/**
 * SVG applies the list from right to left: the sheet is squashed to 62% of its height, slanted by
 * 20 degrees, then moved to 170, 105, the middle of the 340 by 210 canvas. Swapping scale and skew
 * would change the slant.
 */
export const droppedPaper = mix(
  340,
  210,
  `<g transform="translate(170 105) skewX(-20) scale(1 0.62)">${put(testPaper, 0, 0, 250)}</g>`,
);
export const frontDoor = mix(
  260,
  500,
  [door('#a8553f'), 130, 250],
  rect(58, 30, 144, 96, C.paper, 6),
  [print('有客来访\n请敲三下', 31, C.wine), 130, 78],
  oval(130, 160, 12, 12, C.yellow),
);
export const knock = sfx('咚！');
export const basket = bin(C.blue);
export const vase = mix(
  160,
  220,
  path('M40 0H120L108 50Q170 110 130 216H30Q-10 110 52 50z', C.white),
  line('M30 120q25-24 50 0t50 0M40 170H120', C.blue, 10),
);

// ---- What lies about
export const handbag = mix(
  240,
  220,
  line('M66 84Q120-44 174 84', C.yellow, 14),
  rect(10, 76, 220, 140, C.wine, 26),
  line(
    many(4, (i) => `M${26 + i * 44} 210l56-128M${82 + i * 44} 210l-56-128`),
    light(0.2),
    5,
  ),
  oval(120, 130, 22, 22, C.yellow),
);
export const tonic = mix(
  220,
  250,
  rect(60, 4, 100, 40, C.yellow, 10),
  rect(10, 36, 200, 210, C.red, 18),
  rect(24, 60, 172, 160, C.yellow, 12),
  [print('长寿\n保健品', 52, C.wine), 110, 140],
);
export const beautyCard = mix(240, 156, rect(0, 0, 240, 156, C.pink, 18), rect(0, 116, 240, 18, C.yellow), [
  print('美容卡', 68, C.white),
  120,
  62,
]);
export const envelope = emoji('red-envelope');
/**
 * The seeds turn by 2.4 radians each, which scatters them instead of lining them up, and i % 3
 * picks one of three rings, 60, 76 or 92 wide, all inside the crust's 112. Seed 0 lands at 180, 96
 * in walnut.
 */
export const flatbread = mix(
  240,
  200,
  oval(120, 106, 116, 90, '#c9883e'),
  oval(120, 96, 112, 86, '#f0c074'),
  many(14, (i) =>
    oval(
      120 + Math.cos(i * 2.4) * (60 + (i % 3) * 16),
      96 + Math.sin(i * 2.4) * (46 + (i % 3) * 12),
      7,
      4,
      i % 2 ? C.green : C.walnut,
    ),
  ),
  [word('大饼', { size: 64, color: C.walnut }), 120, 96],
);
export const gamepad = mix(
  280,
  150,
  rect(0, 0, 280, 150, C.violet, 50),
  rect(70, 18, 140, 114, C.night, 10),
  [emoji('alien-monster'), 140, 75, 84],
  line('M20 75h34M37 58v34', C.white, 11),
  oval(234, 88, 11, 11, C.yellow),
  oval(256, 62, 11, 11, C.leaf),
);

// ---- How it ends
export const flattened = mix(
  700,
  700,
  [burst(700, 700), 350, 350],
  [
    cropped(mix(300, 330, [husband.as({ mood: 'beaten', on: ['plaster'], arms: ['high', 'high'] }), 150, 205])),
    350,
    330,
    520,
    -8,
  ],
);
/**
 * Eleven cracks at steps of 0.57 radians make 6.27, almost a full turn, so they spread evenly
 * around 470, 430. The extra 0.2 in the first sine puts a kink in each: crack 0 goes to about 600,
 * 456 and then on to 890, 430. The lower-case l is relative to the centre, while the capital L
 * needs absolute coordinates.
 */
export const shards: Art = mix(
  700,
  700,
  line(
    many(
      11,
      (i) =>
        `M470 430l${Math.cos(i * 0.57) * 130} ${Math.sin(i * 0.57 + 0.2) * 130}L${470 + Math.cos(i * 0.57) * 420} ${430 + Math.sin(i * 0.57) * 420}`,
    ),
    light(0.85),
    4,
  ),
);
export const teacher = doll('man', {
  hair: 'combover',
  on: ['square'],
  wear: 'suit',
  mood: 'speechless',
  arms: ['down', 'give'],
  holds: { right: [testPaper, 100, 0, 0.5, 0.95] },
});
export const fondWife = wife.as({ mood: 'laughing', arms: ['thumb', 'reach'] });
export const fondMother = mother.as({ mood: 'laughing', arms: ['reach', 'show'], holds: { right: 'tea' } });
export const relieved = husband.as({ mood: 'wink', arms: ['behind', 'thumb'] });
/**
 * The empty holds replaces the boy's watermelon, as both hands are at his cheeks here.
 */
export const doomed = boy.as({ mood: 'terrified', arms: ['cheeks', 'cheeks'], holds: {} });
export const openDoor = door('#a8553f', { open: true, behind: C.butter });
export const moral = mix(620, 170, rect(0, 0, 620, 170, dark(0.8), 30), [
  word('外人一来，亲如母女\n只有吃瓜的笑不出来了', { size: 54, color: C.white, gap: 0.25 }),
  310,
  85,
]);

// ---- The photo in the list, and the answer
export const cover = photo(
  '#f6dfb4',
  stand(husband.as(small), 150, 236, 84),
  stand(wife.as({ mood: 'shout', arms: ['hip', 'point'] }), 74, 244, 124),
  stand(mother.as({ mood: 'furious', arms: ['point', 'hip'] }), 226, 244, 124),
  [emoji('high-voltage'), 150, 70, 60],
);
export const answer = strip(
  ['送什么都没用\n连着点三下右边的门', frontDoor, knock],
  ['老师来家访了\n再点一下画面', teacher],
);

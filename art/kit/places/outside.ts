/** Out of doors, by day and night. */

import { C, emoji, oval, type Part, rect, stand } from '../svg.ts';
import { box, stool, table } from '../things/furniture.ts';
import { grave, lanterns, plaque, vat, well } from '../things/olden.ts';
import {
  bamboo,
  bench,
  blossomTree,
  boat,
  brickWall,
  bush,
  cart,
  deadTree,
  fence,
  house,
  hut,
  manor,
  parasol,
  pine,
  pond,
  rocks,
  signpost,
  streetLamp,
  tree,
  truck,
  willow,
} from '../things/outdoors.ts';
import { sign } from '../things/props.ts';
import { flag, hotpot, stall } from '../things/workplace.ts';
import { CITY, carpet, type Draw, nightly, stars } from './plan.ts';

/**
 * Draws open land instead of rooms: each function turns a wish into a plan with a far view, a
 * floor, an edge where the two meet, and things standing before it. Most spread `nightly(dark)`
 * into the land, which adds a night sky and cloud colour when dark and nothing by day, so that the
 * land's own colours hold. nightMarket and graveyard don't ask whether it is dark: they fix their
 * sky and bring their own light. An empty string in `back` stands for no stars by day. As
 * elsewhere, later parts cover earlier ones.
 */
export const OUTSIDE = {
  // The remainder by 6 keeps the index within CITY's six colours, provided the seed is a whole
  // number and not negative. Houses with an odd `i` get a shop and are one floor lower than the
  // rest: seed 3 gives 3 floors against 4, seed 2 gives 2 against 3. Their feet at 814 reach 14
  // below the edge, so no gap shows above the road.
  street: ({ pick, dark, seed }) => ({
    land: { far: 'city', floor: 'road', ground: '#d9cfd9', edge: 800, ...nightly(dark) },
    back: [
      dark ? stars(420, 'crescent', seed) : '',
      ...[0, 1, 2, 3, 4].map(
        (i): Part =>
          stand(
            house(CITY[(i + seed) % 6], {
              shop: i % 2 ? pick('包子', '理发', '杂货') : '',
              floors: i % 2 ? 2 + (seed % 2) : 3 + ((i + seed) % 2),
              w: 290,
              lit: dark ? 0.5 : 0,
              seed: i + seed,
            }),
            150 + i * 300,
            814,
          ),
      ),
    ],
    front: [stand(tree(), 470, 900, 210), stand(streetLamp(dark), 1130, 930, 170), stand(bench(), 780, 935, 300)],
    lamps: [[1130, 490, 420]],
  }),
  // Steps of two through CITY give neighbours different colours: seed 1 picks 1, 3, 5, 1, 3. At
  // 300 wide and 300 apart the houses fill the whole width. The goods are centred on their stalls,
  // 150 to 510 around 330 and 950 to 1310 around 1130, so a stall moves with its goods and its
  // lamp. `as const` keeps the names exact instead of widening them to string.
  market: ({ pick, dark, seed }) => ({
    land: { far: 'nothing', floor: 'slabs', ground: '#d9cfd9', edge: 800, ...nightly(dark) },
    back: [0, 1, 2, 3, 4].map(
      (i): Part =>
        stand(
          house(CITY[(i * 2 + seed) % 6], { floors: 3 + (i % 2), w: 300, lit: dark ? 0.4 : 0, seed: i }),
          150 + i * 300,
          810,
        ),
    ),
    front: [
      stand(stall(C.red, { text: pick('新鲜蔬菜', '不甜不要钱') }), 330, 960, 560),
      stand(stall(C.blue, { text: pick('活鱼', '海鲜') }), 1130, 960, 560),
      ...(['leafy-green', 'tomato', 'eggplant', 'carrot'] as const).map(
        (name, i): Part => [emoji(name), 150 + i * 120, 690, 100],
      ),
      ...(['fish', 'crab', 'shrimp', 'lobster'] as const).map(
        (name, i): Part => [emoji(name), 950 + i * 120, 690, 100],
      ),
      stand(cart(emoji('watermelon')), 250, 1540, 560),
      stand(box('red-apple', true), 1310, 1540, 300),
    ],
    lamps: [
      [330, 500, 360],
      [1130, 500, 360],
    ],
  }),
  // Stars are drawn whatever the wish, matching the fixed sky. The hotpot follows the table and
  // stands 160 above its foot, on its top; listed earlier, it would be hidden. Two lamps belong to
  // the stalls, the third to the string of lanterns.
  nightMarket: ({ pick, seed }) => ({
    land: { far: 'city', floor: 'slabs', ground: '#c9bccb', edge: 800, sky: '#6a5aa8', clouds: 0 },
    back: [stars(400, 'full', seed), [lanterns(8), 750, 230, 1500]],
    front: [
      stand(stall(C.orange, { text: pick('烤串', '臭豆腐') }), 340, 960, 560),
      stand(stall(C.violet, { text: pick('奶茶', '套圈') }), 1130, 960, 560),
      ...(['oden', 'dango', 'poultry-leg', 'fried-shrimp'] as const).map(
        (name, i): Part => [emoji(name), 160 + i * 120, 690, 100],
      ),
      ...(['bubble-tea', 'shaved-ice', 'teddy-bear'] as const).map(
        (name, i): Part => [emoji(name), 980 + i * 140, 690, 110],
      ),
      stand(table(), 260, 1520, 460),
      stand(hotpot(), 260, 1360, 200),
      stand(stool(), 590, 1540),
      stand(stool(C.blue), 1130, 1540),
      stand(stool(), 1340, 1520),
    ],
    lamps: [
      [340, 520, 460, '#ffb45e'],
      [1130, 520, 460, '#ff8fd0'],
      [750, 240, 520],
    ],
    light: 'neon',
  }),
  // No ground colour is given, so the land's own is used. The pond is placed as a bare part, for
  // it lies flat and has no foot to stand on. The street lamp's light is 430 above its foot, at
  // the same x.
  park: ({ dark, seed }) => ({
    land: { far: 'hills', floor: 'grass', seed, edge: 760, ...nightly(dark) },
    back: [dark ? stars(400) : ''],
    front: [
      stand(tree(), 260, 880, 400),
      stand(blossomTree(), 1270, 880, 420),
      stand(bush(), 620, 830, 300),
      stand(bench(), 790, 930, 430),
      [pond(), 1030, 1180, 600],
      stand(streetLamp(dark), 1010, 900, 170),
      stand(bush(C.green, C.yellow), 180, 1590, 520),
      stand(signpost('出口'), 1330, 1560, 280),
    ],
    lamps: [[1010, 470, 420]],
  }),
  // The plaque hangs on the school, not on a wall, and so must follow the house. The white lines
  // grow from 9 to 14 thick and lie 170 and then 220 apart, which makes the yard recede. Bench and
  // ball come after them, or the lines would run across both.
  schoolyard: ({ dark, seed }) => ({
    land: { far: 'hills', floor: 'plain', ground: '#e0a07f', edge: 800, ...nightly(dark) },
    back: [
      stand(house('#fff1d0', { floors: 4, w: 900, lit: dark ? 0.3 : 0, seed }), 750, 810, 900),
      [plaque('好好学习'), 750, 560, 380],
    ],
    front: [
      stand(flag(), 300, 960, 260),
      stand(tree(), 1350, 920, 340),
      stand(bush(), 1060, 880, 280),
      rect(0, 1010, 1500, 9, C.white),
      rect(0, 1180, 1500, 11, C.white),
      rect(0, 1400, 1500, 14, C.white),
      stand(bench(C.blue), 1250, 1580, 460),
      stand(emoji('basketball'), 940, 1580, 100),
    ],
    lamps: [[750, 600, 460]],
  }),
  // The carpet serves as a towel: 380 wide at the far edge and 380 + 2 × 170 × 0.24 = 461.6 at the
  // near one. It starts 10 below the parasol's foot, so it can follow it without covering the
  // pole.
  beach: ({ dark, seed }) => ({
    land: { far: 'sea', floor: 'sand', ground: '#ffe3a6', seed, edge: 760, ...nightly(dark) },
    back: [dark ? stars(400, 'full') : ''],
    front: [
      stand(parasol(), 370, 1000, 480),
      carpet(C.blue, C.white, 400, 1010, 1180, 380),
      [emoji('spiral-shell'), 900, 1200, 90],
      [emoji('crab'), 1120, 1090, 120],
      stand(emoji('palm-tree'), 1310, 960, 460),
      stand(boat(C.blue), 1230, 1540, 640, -4),
      stand(rocks(), 170, 1560, 420),
    ],
    lamps: [[750, 200, 500]],
  }),
  // The far fence spans 500 to 880 and closes the gap between the hut, which ends at 560, and the
  // manor, which begins at 800. Each of the two houses has a lamp at its own x, somewhat above the
  // middle of its front.
  village: ({ dark, seed }) => ({
    land: { far: 'mountains', floor: 'earth', ground: '#d9bd8a', seed, edge: 760, ...nightly(dark) },
    back: [dark ? stars(400) : ''],
    front: [
      stand(hut(), 300, 880, 520),
      stand(manor(), 1130, 860, 660),
      stand(fence(C.oak, 420), 690, 900, 380),
      stand(well(), 720, 1120, 300),
      stand(vat(), 1300, 1090, 200),
      stand(emoji('rooster'), 350, 1150, 130),
      stand(cart(emoji('sheaf-of-rice')), 270, 1550, 540),
      stand(fence(C.oak, 520), 1260, 1590, 560),
    ],
    lamps: [
      [300, 640, 360],
      [1130, 640, 360],
    ],
  }),
  // With no `back` there are no stars, and darkness changes the sky and clouds alone. The crane is
  // placed by its middle, not its foot: 560 plus half its width brings it to 840, below the edge
  // at 780, so it doesn't float. Its lamp hangs in its upper half.
  construction: ({ dark }) => ({
    land: { far: 'city', floor: 'earth', ground: '#d8bd94', edge: 780, ...nightly(dark) },
    front: [
      stand(brickWall(), 1130, 880, 640),
      [emoji('building-construction'), 350, 560, 560],
      stand(truck(C.yellow), 900, 1240, 720),
      stand(box(), 230, 1060, 230),
      stand(emoji('construction'), 540, 1000, 200),
      stand(fence(C.blue, 520), 240, 1600, 560),
      stand(sign('注意安全', C.orange), 1290, 1570, 330),
    ],
    lamps: [[350, 300, 460]],
  }),
  // The nearest bushes have their feet at 1610, just past the floor's end at 1600, so that no
  // ground shows beneath them. The greenish lamp fills the clearing in the middle, between the
  // tree that ends at 620 and the rocks that begin at 870.
  forest: ({ dark, seed }) => ({
    land: { far: 'forest', floor: 'grass', ground: '#9ccf74', seed, edge: 740, ...nightly(dark) },
    back: [dark ? stars(340) : ''],
    front: [
      stand(pine(), 170, 900, 400),
      stand(pine('#3c8a3f'), 1330, 920, 440),
      stand(tree(C.green), 470, 850, 300),
      stand(rocks(), 1020, 900, 300),
      [emoji('mushroom'), 640, 1000, 100],
      stand(bush(C.green, null), 170, 1610, 560),
      stand(rocks(), 1130, 1580, 320),
      stand(bush(C.leaf, C.red), 1390, 1610, 460),
    ],
    lamps: [[750, 700, 420, '#c9ff9a']],
  }),
  // A red moon and stars belong to the picture at every hour, as the sky is fixed too. The first
  // blue lamp glows at a grave's own x; the second lies between two graves, nearer to the right
  // one.
  graveyard: ({ seed }) => ({
    land: { far: 'hills', floor: 'earth', ground: '#9c9a86', seed, edge: 760, sky: '#8d9cc9', clouds: 3 },
    back: [stars(420, 'red', seed)],
    front: [
      stand(deadTree(), 230, 900, 440),
      stand(grave('无名之墓'), 560, 900, 280),
      stand(grave('之墓'), 930, 880, 260),
      stand(grave('再等等'), 1260, 940, 330),
      stand(deadTree(), 1420, 860, 260),
      stand(grave('勿念'), 200, 1560, 420),
      stand(rocks(), 1300, 1570, 420),
    ],
    lamps: [
      [560, 800, 300, '#57bdf5'],
      [1180, 760, 280, '#57bdf5'],
    ],
    light: 'moonlight',
  }),
  // The green ovals are banks in the water, and each must come before what grows on it: willow and
  // bamboo have their feet close to the middle of theirs. Moving a plant without its bank would
  // leave it standing in the river.
  river: ({ dark, seed }) => ({
    land: { far: 'mountains', floor: 'water', ground: '#7fc7ec', seed, edge: 780, ...nightly(dark) },
    front: [
      oval(160, 900, 380, 70, '#9ccf74'),
      stand(willow(), 190, 900, 470),
      stand(boat(), 850, 1040, 620),
      [emoji('lotus'), 480, 1200, 130],
      [emoji('duck'), 1180, 1190, 140],
      oval(1400, 1590, 460, 130, '#9ccf74'),
      stand(bamboo(), 1370, 1570, 320),
      stand(rocks(), 170, 1560, 360),
    ],
    lamps: [[850, 800, 420]],
  }),
  // The one lamp belongs to the hut: it has the same x and sits 220 above the foot. Stars are
  // absent even in the dark, when the sky and the clouds alone change colour.
  snowfield: ({ dark, seed }) => ({
    land: { far: 'mountains', floor: 'snow', ground: '#f2f6fd', seed, edge: 760, ...nightly(dark) },
    front: [
      stand(pine('#5f9f7f'), 200, 900, 400),
      stand(pine('#4f8f70'), 1330, 940, 430),
      stand(emoji('snowman-without-snow'), 1030, 1000, 260),
      stand(hut(), 560, 900, 430),
      stand(fence(C.wood, 520), 230, 1570, 560),
      stand(emoji('sled'), 1260, 1540, 300),
    ],
    lamps: [[560, 680, 420]],
  }),
} satisfies Record<string, Draw>;

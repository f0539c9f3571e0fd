/** Old China, its gods and its ghosts. */

import { art, C, emoji, put, rect, stand } from '../svg.ts';
import { bookcase, box, stool } from '../things/furniture.ts';
import {
  altar,
  buddha,
  cage,
  cobweb,
  coffin,
  couplet,
  drum,
  earthStove,
  foldingScreen,
  happiness,
  incense,
  jar,
  judgeDesk,
  moonWindow,
  oldChair,
  oldTable,
  paperServant,
  paperWindow,
  plaque,
  scrollPainting,
  silk,
  spiritTablet,
  throne,
  torch,
  treasureChest,
  vat,
  whiteLantern,
} from '../things/olden.ts';
import { cloud, manor, signpost } from '../things/outdoors.ts';
import { sign } from '../things/props.ts';
import { candle, carpet, type Draw, fire, lantern } from './plan.ts';

/**
 * Maps the name of a place to a function that takes a wish and returns a plan: walls or land,
 * parts for the back and the front, lamps, and for some a light of its own. Nothing is composed
 * here, since the lists merely state what stands where, and their order decides what covers what.
 * Parts on a table have no link to it but their numbers, and neither do the lamps to the candles
 * and fires they belong to, so whoever moves one must move the other. The closing `satisfies`
 * checks the entries against Draw and still keeps their exact names as keys.
 */
export const OLDEN = {
  // The lamp shares its x of 930 with the candle and sits 68 above its foot, so both must move
  // together. The incense stands on the second table: 1560 - 1296 = 264, which is six tenths of
  // that table's width of 440.
  study: ({ pick }) => ({
    room: {
      ceiling: 'beams',
      wall: '#eadfc6',
      paper: 'plain',
      panels: '#a66a4a',
      floor: 'slabs',
      ground: '#b99a7d',
      skirt: C.walnut,
    },
    back: [
      [scrollPainting(), 430, 330, 190],
      [paperWindow(), 800, 330, 380],
      [scrollPainting(pick('静', '忍')), 1150, 330, 170],
    ],
    front: [
      stand(bookcase(C.wood, { w: 360 }), 160, 900, 360),
      stand(oldChair(), 750, 930, 240),
      stand(oldTable(), 750, 1060, 620),
      stand(emoji('scroll'), 620, 808, 100),
      stand(candle, 930, 808, 90),
      stand(foldingScreen(), 1300, 920, 520),
      stand(oldTable(C.walnut), 250, 1560, 440),
      stand(incense(), 250, 1296, 130),
      stand(jar('墨'), 1330, 1550, 240),
    ],
    lamps: [[930, 740, 420]],
  }),
  // The pillars are bare strings, which a list may hold beside parts. They run from 120 to 210 and
  // from 1290 to 1380, so each leaves 120 to its side of the picture. The carpet comes first in
  // front, or it would cover the feet of throne and lions.
  palace: () => ({
    room: { ceiling: 'beams', wall: '#c4473e', paper: 'plain', floor: 'tiles', ground: '#d9b58a', skirt: C.yellow },
    back: [
      [silk(1500, C.amber), 750, 90, 1500],
      [plaque('正大光明'), 750, 270, 480],
      rect(120, 0, 90, 800, C.wine, 10),
      rect(1290, 0, 90, 800, C.wine, 10),
    ],
    front: [
      carpet(C.red, C.yellow, 750, 900, 1660, 440),
      stand(foldingScreen('#f3d98a'), 750, 850, 620),
      stand(throne(), 750, 960, 470),
      stand(emoji('lion'), 300, 960, 180),
      stand(emoji('lion'), 1200, 960, 180, 0, true),
      stand(incense(), 170, 1520, 300),
      stand(incense(), 1330, 1520, 300),
    ],
    lamps: [[750, 300, 620]],
  }),
  // The painting has its own coordinates, 620 by 360, and hangs at its true size. Its waves are
  // 160 wide and 160 apart, so they join without a gap. The chair precedes the desk, which stands
  // 120 nearer and must cover it.
  court: () => ({
    room: { ceiling: 'beams', wall: '#7f8fa8', paper: 'plain', floor: 'slabs', ground: '#a9a3b0', skirt: C.ink },
    back: [
      [plaque('明镜高悬'), 750, 150, 480],
      [
        art(
          620,
          360,
          rect(0, 0, 620, 360, '#dfeaf2', 8) +
            put(emoji('sun'), 310, 130, 120) +
            put(emoji('water-wave'), 150, 300, 160) +
            put(emoji('water-wave'), 310, 300, 160) +
            put(emoji('water-wave'), 470, 300, 160),
        ),
        750,
        450,
        620,
      ],
    ],
    front: [
      stand(oldChair(), 750, 880, 270),
      stand(judgeDesk(), 750, 1000, 760),
      stand(drum(), 160, 950, 260),
      stand(signpost('回避'), 1330, 960, 250),
      stand(sign('肃静', C.wine), 170, 1520, 270),
      stand(sign('威武', C.wine), 1330, 1520, 270),
    ],
    lamps: [[750, 200, 560]],
  }),
  // Darkness changes nothing but the wall's colour here. The candles stand at 622 because the
  // table's top is about six tenths of its width above its foot: 900 - 0.6 × 460 = 624. The carpet
  // may follow the table in the list, for it begins at 930, below the table's foot.
  weddingHall: ({ dark }) => ({
    room: {
      ceiling: 'beams',
      wall: dark ? '#c96a72' : '#f0b0a4',
      paper: 'stripes',
      floor: 'slabs',
      ground: '#b9786a',
      skirt: C.wine,
    },
    back: [
      [silk(1500), 750, 100, 1500],
      [happiness(C.red, null), 750, 410, 330],
      [couplet('天作之合'), 480, 450, 110],
      [couplet('百年好合'), 1020, 450, 110],
    ],
    front: [
      stand(lantern, 250, 480, 170),
      stand(lantern, 1250, 480, 170),
      stand(oldTable(C.wine), 750, 900, 460),
      stand(candle, 620, 622, 100),
      stand(candle, 880, 622, 100),
      carpet(C.red, C.yellow, 750, 930, 1660, 400),
      stand(treasureChest(true), 190, 1520, 340),
      stand(jar('喜'), 1340, 1520, 240),
    ],
    lamps: [
      [750, 560, 560, '#ffb02e'],
      [250, 400, 320, '#ff7a5c'],
      [1250, 400, 320, '#ff7a5c'],
    ],
  }),
  // Tablet and candles share the height 672, the top of the table: 930 - 0.6 × 430. The seed goes
  // on to the room and so to its shabby walls. One warm lamp belongs to the table, the cold one to
  // the coffin; the candle at 1080 has no lamp in the list.
  hauntedHouse: ({ pick, seed }) => ({
    room: {
      ceiling: 'beams',
      wall: '#a493c4',
      paper: 'shabby',
      floor: 'planks',
      ground: '#a57f7a',
      skirt: '#6a5a86',
      seed,
    },
    back: [
      [moonWindow(), 750, 380, 400],
      [cobweb(), 110, 110, 240],
      [scrollPainting(pick('奠', '冤')), 330, 400, 190],
      [couplet('有去无回', '#d9d3c4'), 1130, 420, 110],
    ],
    front: [
      stand(whiteLantern(), 520, 330, 130),
      stand(whiteLantern(), 980, 330, 130),
      stand(oldTable(), 750, 930, 430),
      stand(spiritTablet('之位'), 750, 672, 90),
      stand(candle, 620, 672, 84),
      stand(candle, 880, 672, 84),
      stand(coffin(), 1210, 960, 560),
      stand(paperServant(), 220, 960, 190),
      stand(oldChair(), 210, 1540, 300, -8),
      stand(vat(false), 1310, 1550, 320),
      stand(candle, 1080, 1540, 110),
    ],
    lamps: [
      [750, 640, 480, '#ffb02e'],
      [1180, 700, 420, '#26c9fc'],
    ],
    light: 'night',
  }),
  // This carpet is short, 130 from far to near. Its inner line is inset by 46 at both edges, which
  // leaves 130 - 92 = 38; with less than 92 between the edges that line would turn inside out.
  temple: () => ({
    room: { ceiling: 'beams', wall: '#d9714f', paper: 'plain', floor: 'slabs', ground: '#c9a37f', skirt: C.wine },
    back: [
      rect(150, 0, 80, 800, '#9c2f2b', 8),
      rect(1270, 0, 80, 800, '#9c2f2b', 8),
      [plaque('有求必应'), 750, 100, 440],
    ],
    front: [
      stand(buddha(), 750, 760, 470),
      stand(altar(emoji('red-apple'), emoji('tangerine')), 750, 1010, 560),
      stand(candle, 400, 900, 150),
      stand(candle, 1100, 900, 150),
      carpet(C.yellow, C.orange, 750, 1070, 1200, 280),
      stand(drum(), 190, 1540, 320),
      stand(box('coin'), 1290, 1540, 330),
    ],
    lamps: [[750, 560, 620, '#ffd05e']],
  }),
  // Each torch has a lamp at its own x, 290 above its foot. The stool is given no width, unlike
  // its neighbours. The candle's foot at 1236 follows from the table: 1550 - 0.6 × 520 = 1238.
  prison: () => ({
    room: { ceiling: 'beams', wall: '#8f8aa3', paper: 'stone', floor: 'earth', ground: '#8a7a70', skirt: '#6d6780' },
    back: [[paperWindow('#4c4560', null, 260, 180), 750, 200, 240]],
    front: [
      stand(cage(), 280, 900, 520),
      stand(torch(), 620, 620, 110),
      stand(torch(), 950, 620, 110),
      stand(stool(C.oak), 800, 960),
      stand(vat(), 1250, 950, 230),
      stand(oldTable(C.walnut), 1210, 1550, 520),
      stand(candle, 1100, 1236, 100),
      stand(jar(), 160, 1540, 230),
    ],
    lamps: [
      [620, 330, 400, '#ff9d4a'],
      [950, 330, 400, '#ff9d4a'],
    ],
    light: 'candle',
  }),
  // The throne stands 150 behind the desk and comes before it, so that the desk hides its lower
  // part. The fires light the sides from 150 above their feet, and the green lamp hangs in the
  // middle over the throne.
  underworld: () => ({
    room: { ceiling: 'beams', wall: '#7a4f7e', paper: 'stone', floor: 'earth', ground: '#6f4a5c', skirt: '#4a2f52' },
    back: [
      [plaque('阎罗殿'), 750, 150, 420],
      [emoji('skull'), 400, 300, 150],
      [emoji('skull'), 1100, 300, 150],
    ],
    front: [
      stand(throne(), 750, 850, 460),
      stand(judgeDesk(C.plum), 750, 1000, 780),
      stand(fire, 190, 950, 260),
      stand(fire, 1310, 950, 260),
      stand(earthStove(), 250, 1540, 460),
      stand(cage(), 1290, 1560, 380),
    ],
    lamps: [
      [190, 800, 420, '#ff6a3c'],
      [1310, 800, 420, '#ff6a3c'],
      [750, 300, 420, '#57ffd0'],
    ],
    light: 'blood',
  }),
  // Land takes the place of a room here. The clouds must follow the gate: the two at 880 reach
  // from -10 to 510 and from 980 to 1540, and so lie over both ends of the gate, which spans 370
  // to 1130 with its foot at 860.
  heaven: ({ seed }) => ({
    land: { far: 'mountains', floor: 'snow', ground: '#fdfbff', sky: '#ffd9e8', edge: 780, seed, clouds: 6 },
    front: [
      stand(manor('南天门', { wood: C.amber, wall: '#fff4d9' }), 750, 860, 760),
      [cloud(), 250, 880, 520],
      [cloud(), 1260, 880, 560],
      [cloud(), 750, 1180, 900],
      [cloud(), 160, 1470, 640],
      [cloud(), 1350, 1440, 680],
    ],
    light: 'dream',
    lamps: [],
  }),
} satisfies Record<string, Draw>;

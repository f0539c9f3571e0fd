/** School, work, errands, eating and going out. */

import { art, C, emoji, light, line, type Part, rect, stand } from '../svg.ts';
import {
  armchair,
  cabinet,
  chair,
  curtains,
  drawers,
  dresser,
  fan,
  floorLamp,
  fridge,
  pane,
  plant,
  rug,
  sofa,
  stool,
  table,
  tableLamp,
} from '../things/furniture.ts';
import { lanterns, oldChair, plaque, scrollPainting, silk } from '../things/olden.ts';
import { bench, neon } from '../things/outdoors.ts';
import {
  blackboard,
  cashMachine,
  checkout,
  clock,
  desk,
  drip,
  feast,
  flag,
  goods,
  hospitalBed,
  menu,
  monitor,
  officeChair,
  partition,
  podium,
  printer,
  reception,
  safe,
  schoolDesk,
  whiteboard,
} from '../things/workplace.ts';
import { word } from '../words.ts';
import { type Draw, nightly } from './plan.ts';

/**
 * Describes indoor places of the town as functions from a wish to a plan, with walls and floor,
 * parts on the wall, parts on the floor, and lamps. Where `dark` is read, it reaches the windows
 * through `nightly`, so the sky behind the glass fits the hour; `pick` varies colours and words.
 * Only the bar names a light of its own. Parts that rest on a counter, desk or rack are tied to it
 * by numbers alone and must come after it in the list.
 */
export const TOWN = {
  // Two rows of three desks, the far one 370 apart and the near one 410 apart and a little larger,
  // which gives depth. The near row is also shifted, so that its desks stand before the gaps.
  // `pick` is asked anew for each near desk.
  classroom: ({ pick }) => ({
    room: { wall: pick('#fdf1d6', '#dff0e4'), paper: 'plain', panels: '#9ecfb0', floor: 'planks' },
    back: [
      [blackboard(), 750, 330, 820],
      [clock(), 1290, 190, 130],
      [flag(C.red), 230, 330, 130],
    ],
    front: [
      stand(podium(), 1180, 900, 260),
      ...[250, 620, 990].flatMap((x): Part[] => [stand(schoolDesk(), x, 1130, 300)]),
      ...[430, 840, 1250].flatMap((x): Part[] => [stand(schoolDesk(pick(C.oak, C.butter)), x, 1350, 330)]),
    ],
    lamps: [[750, 100, 640, '#fffbe0']],
  }),
  // Each chair comes right before its desk and stands 110 or 120 farther back, so the desk covers
  // its lower part. The printer follows the partition for the same reason, being 50 nearer.
  office: ({ pick, dark }) => ({
    room: { wall: pick('#e4ecf5', '#efe6da'), paper: 'plain', floor: 'carpet', ground: '#9fb2c9' },
    back: [
      [pane({ cloth: null, w: 620, ...nightly(dark) }), 420, 330, 640],
      [whiteboard(), 1060, 310, 440],
      [clock(9, 0, C.navy), 740, 170, 110],
    ],
    front: [
      stand(partition(), 1220, 850, 420),
      stand(plant(undefined, C.white), 90, 900, 210),
      stand(officeChair(), 500, 900, 230),
      stand(desk(), 470, 1010, 600),
      stand(printer(), 1180, 900, 240),
      stand(officeChair(C.red), 1060, 1190, 220),
      stand(desk(C.wood), 1050, 1310, 600),
    ],
    lamps: [[750, 80, 660, '#f3f7ff']],
  }),
  // The curtain comes last because it hangs nearest to the viewer. At 60 with a width of 260 it
  // begins at -70, so its left part falls outside the picture, and it overlaps the drip behind it.
  // The cabinet is given no width when it is stood.
  hospital: ({ pick, dark }) => ({
    room: { wall: '#e6f3ef', paper: 'plain', panels: pick('#a8dcc6', '#b9d8f5'), floor: 'tiles', ground: '#dbe5e6' },
    back: [
      [pane({ cloth: C.sky, ...nightly(dark) }), 760, 310, 460],
      [clock(3, 30, C.jade), 1140, 220, 120],
    ],
    front: [
      stand(monitor(), 1140, 880, 230),
      stand(drip(), 180, 900, 150),
      stand(hospitalBed(), 620, 960, 800),
      stand(cabinet(C.white, 260, 230, 1), 1350, 920),
      [curtains('#9fd8c8', 300, 760), 60, 360, 260],
    ],
    lamps: [[750, 80, 640, '#effcff']],
  }),
  // The two chests of drawers lie evenly about the middle, 100 to 560 and 940 to 1400. Alembic and
  // herb stand on the counter, 254 above its foot; a change to its place or width must be carried
  // over to both.
  clinic: ({ pick }) => ({
    room: { wall: '#f4efe2', paper: 'plain', panels: '#b98f6b', floor: 'slabs', ground: '#cdbba6' },
    back: [
      [plaque(pick('妙手回春', '悬壶济世')), 750, 130, 460],
      [drawers(C.wood, { w: 520, rows: 5 }), 330, 500, 460],
      [drawers(C.wood, { w: 520, rows: 5 }), 1170, 500, 460],
    ],
    front: [
      stand(reception('', C.wood), 750, 960, 780),
      stand(emoji('alembic'), 560, 706, 110),
      stand(emoji('herb'), 900, 706, 100),
    ],
    lamps: [[750, 120, 560]],
  }),
  // The shelves and the fridge form one row with gaps of 25: 60 to 540, 565 to 1015, 1040 to 1300.
  // Widening one of them makes it run into the next. The checkout is much nearer, at 1260, and so
  // comes last.
  supermarket: ({ pick }) => ({
    room: { wall: '#ffe9c7', paper: 'plain', floor: 'tiles', ground: '#e2e6ec' },
    back: [[neon(pick('超市', '便利店')), 750, 130, 270]],
    front: [
      stand(goods(['bread', 'canned-food', 'soap', 'candy']), 300, 900, 480),
      stand(goods(['bubble-tea', 'beverage-box', 'glass-of-milk', 'baby-bottle']), 790, 900, 450),
      stand(fridge(C.sky, { open: true }), 1170, 920, 260),
      stand(checkout(), 1010, 1260, 620),
    ],
    lamps: [[750, 60, 700, '#fdfdf0']],
  }),
  // Sign and lamp share the x of 700, a little left of the picture's middle. The plant stands
  // before the counter's left end, which begins at 390, and therefore has to follow it.
  bank: () => ({
    room: { wall: '#efe6d2', paper: 'stripes', panels: C.wine, floor: 'tiles', ground: '#d9cfc0' },
    back: [[plaque('发财银行'), 700, 150, 440]],
    front: [
      stand(cashMachine(), 170, 880, 260),
      stand(reception('请排队', C.wine), 740, 900, 700),
      stand(safe(), 1280, 880, 330),
      stand(plant(), 420, 1000, 190),
    ],
    lamps: [[700, 80, 640]],
  }),
  // The window has a fixed dark sky, so it is night outside whatever the hour. The table lamp
  // stands on the desk, 260 above the desk's foot, and the pool of light lies 80 above its own
  // foot; all three move together.
  police: () => ({
    room: { wall: '#dbe5f2', paper: 'plain', panels: '#2b4a8c', floor: 'tiles', ground: '#c9cfda' },
    back: [
      [word('坦白从宽 抗拒从严', { color: C.blue, size: 90 }), 750, 170],
      [clock(1, 15, C.navy), 330, 340, 130],
      [pane({ cloth: null, sky: '#31405f', w: 460 }), 1190, 370, 400],
    ],
    front: [
      stand(chair(), 320, 960, 210),
      stand(desk(C.steel), 750, 980, 700),
      stand(officeChair(), 1210, 980, 250),
      stand(tableLamp(C.ink, true), 470, 720, 150),
    ],
    lamps: [[470, 640, 420, '#fff7c2']],
  }),
  // The shelf of goods is stood at 690, above the floor, and so hangs on the wall. Each lamp has
  // its source: the first is 400 above the floor lamp's foot, the pink one lies on the neon sign.
  studio: ({ pick }) => ({
    room: { wall: pick('#f7c9dd', '#cdb8ea'), paper: 'plain', floor: 'carpet', ground: '#a98fc9' },
    back: [
      [neon(pick('直播中', '家人们'), C.rose), 750, 190, 420],
      stand(goods(['lipstick', 'lotion-bottle', 'high-heeled-shoe'], 4, C.white, 84), 440, 690, 330),
    ],
    front: [
      stand(floorLamp(C.white), 170, 960, 220),
      stand(armchair(C.pink), 740, 960, 420),
      stand(dresser(), 1260, 980, 380),
      stand(table(C.white), 740, 1240, 640),
    ],
    lamps: [
      [170, 560, 420, '#fff'],
      [750, 200, 460, '#ff9ad0'],
    ],
  }),
  // A mirror is built from three layers whose order matters: the steel frame, the glass, then the
  // streaks of light. The glass is inset by 16 on every side, hence 800 - 32 = 768 and 420 - 32 =
  // 388, and the streaks must end within it.
  gym: () => ({
    room: { wall: '#cfe0ea', paper: 'plain', panels: '#5d6f86', floor: 'planks', ground: '#d9b38c' },
    back: [
      rect(350, 130, 800, 420, C.steel, 14),
      rect(366, 146, 768, 388, '#bfe9fb', 8),
      line('M430 500L700 170M520 510L780 190M900 500L1080 270', light(0.5), 22),
    ],
    front: [
      stand(emoji('person-lifting-weights-light'), 1270, 900, 250),
      stand(fan(), 120, 940, 200),
      stand(bench(C.red), 560, 980, 440),
      [rug(C.violet, C.plum, 900, 240), 830, 1210, 840],
    ],
    lamps: [[750, 60, 640, '#fff']],
  }),

  // The chairs come before the table, which stands 170 nearer and covers their fronts; they are
  // 330 to either side of its middle. The string of lanterns spans 150 to 1350, and its three
  // lamps lie at the middle and 450 to each side.
  restaurant: ({ pick, dark }) => ({
    room: { wall: pick('#f6c9a8', '#f2dfb6'), paper: 'plain', panels: C.walnut, floor: 'slabs', ground: '#c99f78' },
    back: [
      [lanterns(6), 750, 120, 1200],
      [scrollPainting('福'), 240, 400, 170],
      [pane({ cloth: C.red, ...nightly(dark) }), 750, 400, 430],
      [menu(), 1240, 390, 220],
    ],
    front: [stand(oldChair(), 420, 1010, 210), stand(oldChair(), 1080, 1010, 210), stand(feast(), 750, 1180, 760)],
    lamps: [
      [750, 160, 640],
      [300, 150, 300],
      [1200, 150, 300],
    ],
  }),
  // Bottles, counter and stools are three layers from back to front, with feet at 660, 930 and
  // 1090. The mirror ball and its blue lamp share an x and move together, while the lamp at 1270
  // colours the right side, where nothing hangs.
  bar: ({ pick }) => ({
    room: { wall: '#8b6fb8', paper: 'plain', panels: '#5a437f', floor: 'planks', ground: '#8a5f70', skirt: '#4b3a6b' },
    back: [
      [neon(pick('不醉不归', '打烊了')), 750, 180, 460],
      stand(goods(['wine-glass', 'cocktail-glass', 'beer-mug'], 6, '#b78ad0'), 750, 660, 560),
    ],
    front: [
      stand(reception('', C.wine), 750, 930, 860),
      stand(stool(C.rose), 470, 1090),
      stand(stool(C.rose), 750, 1090),
      stand(stool(C.rose), 1030, 1090),
      [emoji('mirror-ball'), 230, 170, 190],
    ],
    lamps: [
      [750, 200, 520, '#ff7ac0'],
      [230, 190, 340, '#7fd0ff'],
      [1270, 220, 360, '#b98cff'],
    ],
    light: 'neon',
  }),
  // The silk along the top belongs to `front` though it hangs high: the side curtains are in
  // `back`, and it has to cover their upper ends. The two lamps stand 230 to each side of the
  // middle, and their light overlaps there.
  stage: ({ pick }) => ({
    room: { wall: pick('#a3324a', '#4c5f9e'), paper: 'plain', floor: 'planks', ground: '#c9935f', skirt: C.yellow },
    back: [
      [curtains(C.wine, 460, 800), 180, 400, 420],
      [curtains(C.wine, 460, 800), 1320, 400, 420],
    ],
    front: [
      [silk(1500), 750, 90, 1500],
      [rug(C.red, C.yellow, 900, 240), 750, 1080, 900],
    ],
    lamps: [
      [520, 60, 700, '#fff5c9'],
      [980, 60, 700, '#fff5c9'],
    ],
  }),
  // The edge at 860 makes the wall 60 deeper than usual. The luggage has its feet at 144, just
  // inside the rack that begins at 140, and so must follow it. The seats are cut off by the sides,
  // for they reach from -150 to 470 and from 1030 to 1650.
  train: ({ pick, dark }) => ({
    room: {
      wall: '#dfe8e4',
      paper: 'plain',
      panels: pick('#6fa98f', '#7f9fcf'),
      floor: 'plain',
      ground: '#a9b1bd',
      edge: 860,
    },
    back: [300, 750, 1200].map((x): Part => [pane({ cloth: null, w: 520, h: 420, ...nightly(dark) }), x, 420, 440]),
    front: [
      rect(0, 140, 1500, 22, C.steel, 10),
      ...[160, 600, 1060].map((x): Part => stand(emoji('luggage'), x, 144, 130)),
      ...[160, 1340].map((x): Part => stand(sofa(C.blue), x, 1000, 620)),
      stand(table(C.white), 750, 950, 340),
    ],
    lamps: [[750, 60, 620, '#fff']],
  }),
  // Eight straps hang 178 apart, from 130 to 1376. Each is 120 high and centred at 200, so its top
  // at 140 lies within the rail, which spans 130 to 144. The poles come last, to pass before the
  // bench, and end at 890, beyond the edge at 860, so that they stand on the floor. The windows
  // keep their dark sky by day, too.
  subway: ({ pick }) => ({
    room: { wall: '#e9edf2', paper: 'plain', floor: 'plain', ground: '#b9bfca', edge: 860, skirt: C.steel },
    back: [300, 750, 1200].map((x): Part => [pane({ cloth: null, w: 460, h: 380, sky: '#2b2b45' }), x, 380, 400]),
    front: [
      rect(0, 130, 1500, 14, C.steel, 7),
      ...Array.from(
        { length: 8 },
        (_, i): Part => [
          art(
            60,
            120,
            `${rect(26, 0, 8, 60, C.ink)}<circle cx="30" cy="84" r="24" fill="none" stroke="${C.red}" stroke-width="10"/>`,
          ),
          130 + i * 178,
          200,
        ],
      ),
      rect(60, 800, 1380, 70, pick(C.jade, C.blue, C.orange), 30),
      rect(60, 690, 1380, 90, pick(C.jade, C.blue, C.orange), 30),
      rect(560, 130, 12, 760, C.steel),
      rect(930, 130, 12, 760, C.steel),
    ],
    lamps: [[750, 40, 640, '#fff']],
  }),
} satisfies Record<string, Draw>;

/** The furnished places: copy the nearest one. */
import type { Lamp, Light } from '../light.ts';
import { C, dark, emoji, line, move, type Part, path, stand } from '../svg.ts';
import {
  armchair,
  books,
  box,
  cabinet,
  ceilingLamp,
  floorLamp,
  pane,
  picture,
  plant,
  shelf,
  sofa,
  table,
  television,
} from '../things/furniture.ts';
import { bench, bush, cart, cloud, house, manor, pine, rocks, streetLamp, tree } from '../things/outdoors.ts';
import { desk, officeChair, partition, printer, stall, whiteboard } from '../things/workplace.ts';
import { CEILING, type LandStyle, nightSky, type RoomStyle } from './backdrops.ts';

/**
 * 1500 wide, with (0, 0) in the left upper corner of the wall: the ceiling, or more sky, lies above it, wall and floor meet
 * at 800, and the floor ends at 1600. What matters stands in the middle, for a phone's screen shows 830 of the width; what
 * stands nearest keeps to the sides, so that people have room.
 */
interface Plan {
  room?: RoomStyle;
  land?: LandStyle;
  /** On the wall or far away, and before it on the floor, the hindmost first. */
  back?: (Part | string)[];
  front?: (Part | string)[];
  /** What shines when it is dark. */
  lamps?: Lamp[];
  /** Its own light unless another is wished. */
  light?: Light;
}
export type Draw = (dark: boolean) => Plan;

/** The sky of a window or a street when it is dark. */
const nightly = (dark: boolean) => (dark ? { sky: '#5b559c', cloudColor: '#7b74b8' } : {});
/** Stars from the top of the picture down to `y`. */
const stars = (y: number): string => move(nightSky(1500, y + CEILING), 0, -CEILING);
/** A carpet that widens towards the viewer: its middle, its far and near edge, and its width at the far one. */
function carpet(color: string, hem: string, x: number, far: number, near: number, width: number): string {
  const edge = (inset: number) => {
    const [back, front] = [width / 2 - inset, width / 2 + (near - far) * 0.24 - inset];
    return `M${x - back} ${far + inset}H${x + back}L${x + front} ${near - inset}H${x - front}z`;
  };
  return path(edge(0), color) + line(edge(22), hem, 8) + line(edge(46), dark(0.08), 5);
}
const CITY = ['#ffb9b5', '#ffe08a', '#a8dcc6', '#cdb8ea', '#ffc59b', '#b9d8f5'];

export const PLACES = {
  livingRoom: (dark) => ({
    room: { wall: C.mint, paper: 'stripes' },
    back: [
      [pane({ cloth: C.rose, ...nightly(dark) }), 330, 330, 500],
      [picture(emoji('national-park')), 770, 290, 200],
      stand(shelf(), 1180, 340, 400),
      stand(books(220), 1120, 318),
      [ceilingLamp(C.yellow, 60, dark), 960, 90, 190],
    ],
    front: [
      carpet(C.butter, C.paper, 680, 1000, 1330, 800),
      stand(sofa(C.rose), 560, 930, 780),
      stand(cabinet(), 1210, 880, 480),
      stand(television(), 1210, 672, 340),
      stand(plant(), 90, 900, 200),
      stand(table(), 700, 1220, 560),
      stand(armchair(C.amber), 1290, 1540, 440),
      stand(floorLamp(C.pink, dark), 130, 1540, 250),
      stand(emoji('teapot'), 620, 1022, 100),
    ],
    lamps: [[960, 190, 620]],
  }),
  office: (dark) => ({
    room: { ceiling: 'lights', wall: '#e4ecf5', paper: 'plain', floor: 'carpet', ground: '#9fb2c9' },
    back: [
      [pane({ cloth: null, w: 620, ...nightly(dark) }), 420, 330, 640],
      [whiteboard(), 1060, 310, 440],
    ],
    front: [
      stand(partition(), 1220, 850, 420),
      stand(plant(undefined, C.white), 90, 900, 210),
      stand(officeChair(), 500, 900, 230),
      stand(desk(), 470, 1010, 600),
      stand(printer(), 1180, 900, 240),
      stand(officeChair(C.red), 1060, 1190, 220),
      stand(desk(C.wood), 1050, 1310, 600),
      stand(cabinet(C.steel, 420, 300, 2), 220, 1570, 420),
      stand(plant(), 220, 1276, 150),
    ],
    lamps: [[750, 80, 660, '#f3f7ff']],
  }),
  street: (dark) => ({
    land: { far: 'city', floor: 'road', ground: '#d9cfd9', edge: 800, ...nightly(dark) },
    back: [
      dark ? stars(420) : '',
      ...['', '包子', '', '包子', ''].map((shop, i): Part => {
        const style = { shop, floors: shop ? 3 : 4, w: 290, lit: dark ? 0.5 : 0, seed: i + 1 };
        return stand(house(CITY[i + 1], style), 150 + i * 300, 814);
      }),
    ],
    front: [stand(tree(), 470, 900, 210), stand(streetLamp(dark), 1130, 930, 170), stand(bench(), 780, 935, 300)],
    lamps: [[1130, 490, 420]],
  }),
  market: (dark) => ({
    land: { far: 'nothing', floor: 'slabs', ground: '#d9cfd9', edge: 800, ...nightly(dark) },
    back: [0, 1, 2, 3, 4].map((i): Part => {
      const style = { floors: 3 + (i % 2), w: 300, lit: dark ? 0.4 : 0, seed: i };
      return stand(house(CITY[(i * 2 + 1) % 6], style), 150 + i * 300, 810);
    }),
    front: [
      stand(stall(C.red, { text: '新鲜蔬菜' }), 330, 960, 560),
      stand(stall(C.blue, { text: '活鱼' }), 1130, 960, 560),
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
  forest: (dark) => ({
    land: { far: 'forest', floor: 'grass', ground: '#9ccf74', edge: 740, ...nightly(dark) },
    back: [dark ? stars(340) : ''],
    front: [
      stand(pine(), 170, 900, 400),
      stand(pine('#3c8a3f'), 1330, 920, 440),
      stand(tree(C.green), 470, 850, 300),
      stand(rocks(), 1020, 900, 300),
      [emoji('mushroom'), 640, 1000, 100],
      stand(bush(C.green, null), 170, 1560, 560),
      stand(rocks(), 1130, 1580, 320),
      stand(bush(C.leaf, C.red), 1390, 1560, 460),
    ],
    lamps: [[750, 700, 420, '#c9ff9a']],
  }),
  heaven: () => ({
    land: { far: 'mountains', floor: 'snow', ground: '#fdfbff', sky: '#ffd9e8', edge: 780, clouds: 6 },
    front: [
      stand(manor('南天门', { wood: C.amber, wall: '#fff4d9' }), 750, 860, 760),
      [cloud(), 250, 880, 520],
      [cloud(), 1260, 880, 560],
      [cloud(), 750, 1180, 900],
      [cloud(), 160, 1470, 640],
      [cloud(), 1350, 1440, 680],
    ],
    light: 'dream',
  }),
} satisfies Record<string, Draw>;

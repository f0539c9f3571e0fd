/** At home: rooms, balcony, corridor, cellar. */

import { C, emoji, stand } from '../svg.ts';
import {
  bathtub,
  bed,
  bin,
  books,
  box,
  bunkBed,
  cabinet,
  ceilingLamp,
  clothesline,
  counter,
  door,
  drawers,
  fridge,
  hood,
  lift,
  mirror,
  pane,
  picture,
  plant,
  riceCooker,
  rug,
  shelf,
  shower,
  sink,
  sofa,
  stairs,
  stool,
  stove,
  table,
  tableLamp,
  television,
  toilet,
  wardrobe,
  washbasin,
  wok,
} from '../things/furniture.ts';
import { cobweb, jar } from '../things/olden.ts';
import { fence } from '../things/outdoors.ts';
import { laptop, schoolDesk } from '../things/workplace.ts';
import { word } from '../words.ts';
import { nightSky } from './backdrops.ts';
import { type Draw, nightly } from './plan.ts';

/**
 * Each entry turns the choices it is given into plain data: a room or land style, things for back
 * and front, and lamps. Things that rest on others are tied only by their numbers, so whoever
 * moves a table or shelf must move what stands on it.
 */
export const HOMES = {
  // The television shares x 1210 with the cabinet and stands at 672, on top of it. The books at
  // 318 belong to the shelf, and the glow in lamps shares x 960 with the ceiling lamp.
  livingRoom: ({ pick, dark, seed }) => ({
    room: { wall: pick(C.mint, '#ffe3c2', '#cfe3f7', '#f7d3d6'), paper: pick('stripes', 'dots', 'flowers') },
    back: [
      [pane({ cloth: pick(C.rose, C.violet, C.blue), ...nightly(dark) }), 330, 330, 500],
      [picture(emoji(pick('national-park', 'sunrise', 'bouquet'))), 770, 290, 200],
      stand(shelf(), 1180, 340, 400),
      stand(books(220, seed), 1120, 318),
      [ceilingLamp(C.yellow, 60, dark), 960, 90, 190],
    ],
    front: [
      [rug(pick(C.yellow, C.sky, C.pink), pick(C.orange, C.blue, C.rose)), 700, 1180, 1060],
      stand(sofa(pick(C.rose, C.blue, C.jade, C.violet)), 560, 930, 780),
      stand(cabinet(), 1210, 880, 480),
      stand(television(), 1210, 672, 340),
      stand(plant(), 90, 900, 200),
      stand(table(), 700, 1220, 560),
    ],
    lamps: [[960, 190, 620]],
  }),
  // The drawers, the table lamp and the glow all stand at x 130, one above the other. Only the
  // lamp and the window react to darkness here.
  bedroom: ({ pick, dark }) => ({
    room: { wall: pick('#d9d2f2', '#ffd9de', '#cfe3f7'), paper: pick('stars', 'stripes', 'dots'), floor: 'planks' },
    back: [
      [pane({ cloth: pick(C.violet, C.pink, C.blue), ...nightly(dark) }), 760, 320, 480],
      [picture(emoji('red-heart')), 330, 300, 190],
    ],
    front: [
      [rug(C.pink, C.rose), 760, 1180, 900],
      stand(wardrobe(), 1270, 860, 400),
      stand(drawers(C.oak, { w: 200, rows: 2 }), 130, 880),
      stand(tableLamp(C.rose, dark), 130, 668, 140),
      stand(bed(pick(C.blue, C.violet, C.jade)), 620, 980, 780),
    ],
    lamps: [[130, 590, 420]],
  }),
  // Bear and rocket share the height 338 on the shelf, and the laptop sits at the desk's x of
  // 1120. The wall changes by choice, while paper and floor stay the same.
  childsRoom: ({ pick, dark }) => ({
    room: { wall: pick('#bfe6f7', '#ffe9a8', '#d6f0c2'), paper: 'stars', floor: 'carpet', ground: '#f7c9a3' },
    back: [
      [pane({ cloth: C.blue, ...nightly(dark) }), 760, 320, 460],
      [emoji('kite'), 470, 240, 130],
      stand(shelf(), 1170, 360, 380),
      stand(emoji('teddy-bear'), 1090, 338, 110),
      stand(emoji('rocket'), 1240, 338, 100),
    ],
    front: [
      stand(bunkBed(), 280, 900, 560),
      stand(schoolDesk(), 1120, 900, 330),
      stand(laptop(), 1120, 632, 180),
      [rug(C.sky, C.blue), 800, 1190, 760],
      stand(box(), 1390, 1000, 200),
      [emoji('soccer-ball'), 1010, 1180, 110],
    ],
    lamps: [[760, 200, 560]],
  }),
  // Sink and rice cooker lie within the counter, which is 560 wide around x 470; the wok belongs
  // to the stove, with the hood above at nearly the same x. A null cloth is passed for the window,
  // unlike in the rooms for living and sleeping.
  kitchen: ({ pick, dark }) => ({
    room: { wall: pick('#fff0cf', '#d8efe4', '#dbeaf7'), paper: 'tiles', floor: 'tiles', ground: '#e9d7c4' },
    back: [
      [pane({ cloth: null, ...nightly(dark) }), 480, 300, 380],
      stand(hood(), 870, 420, 300),
      stand(shelf(), 1230, 300, 340),
      stand(emoji('amphora'), 1150, 278, 80),
      stand(emoji('teapot'), 1260, 278, 100),
    ],
    front: [
      stand(counter(pick(C.mint, C.sky, C.butter)), 470, 900, 560),
      stand(sink(), 420, 650, 230),
      stand(riceCooker(), 650, 640, 130),
      stand(stove(), 880, 900, 300),
      stand(wok(), 840, 610, 200),
      stand(fridge(), 1220, 920, 270),
      stand(bin(), 110, 930, 150),
      [rug(C.orange, C.red, 700, 200), 660, 1180, 620],
    ],
    lamps: [[700, 120, 600]],
  }),
  // Mirror, washbasin and glow line up at x 1120. The mirror brings its own size of 220 by 300 and
  // so is placed without a width.
  bathroom: ({ pick, dark }) => ({
    room: { wall: pick('#bfe6f0', '#f7d3dd', '#cdeedd'), paper: 'tiles', floor: 'tiles', ground: '#dfe8ee' },
    back: [
      [mirror(220, 300, C.white), 1120, 330],
      [pane({ cloth: null, w: 380, h: 330, ...nightly(dark) }), 420, 250, 330],
    ],
    front: [
      stand(shower(false), 780, 830, 180),
      stand(bathtub(), 440, 930, 700),
      stand(washbasin(), 1120, 880, 280),
      stand(toilet(), 1370, 930, 200),
      [rug(C.sky, C.blue, 600, 200), 700, 1130, 560],
    ],
    lamps: [[1120, 120, 460, '#e8f6ff']],
  }),
  // The night values are spread last, so they win over the keys before them. Stars and moon are
  // added only in the dark and fill the top 420, well above the edge at 800; by day an empty
  // string stands in their place.
  balcony: ({ dark }) => ({
    land: { far: 'city', floor: 'tiles', ground: '#d9c7b5', edge: 800, ...nightly(dark) },
    back: [dark ? nightSky(1500, 420) : ''],
    front: [
      [clothesline(emoji('t-shirt'), emoji('jeans'), emoji('dress'), emoji('socks')), 750, 230, 1200],
      stand(fence(C.white, 1500), 750, 840, 1500),
      stand(plant(), 180, 980, 220),
      stand(plant(undefined, C.blue), 1330, 980, 200),
      stand(stool(), 1080, 1060),
    ],
    lamps: [[750, 100, 500]],
  }),
  corridor: ({ pick }) => ({
    room: {
      wall: pick('#e9e2d0', '#cfdccf'),
      paper: 'plain',
      panels: pick('#8fb3a0', '#9aa9c4'),
      floor: 'tiles',
      ground: '#cfc7bd',
    },
    front: [
      stand(door(C.oak), 330, 800, 300),
      stand(lift(), 750, 800, 370),
      stand(door(C.jade), 1180, 800, 300),
      [word('4楼', { color: C.red, size: 90 }), 750, 190],
      [ceilingLamp(C.white, 20, true), 750, 60, 150],
    ],
    lamps: [[750, 120, 560, '#fff7d6']],
  }),
  // Takes no choices, so its plan is the same each time, with candle light fixed in it. The
  // smaller box is placed 190 higher and 30 to the right of the larger one, as a stack.
  cellar: () => ({
    room: { wall: '#8d8199', paper: 'stone', floor: 'earth', ground: '#7b6a6a', skirt: '#6a5f78' },
    front: [
      stand(stairs(8, '#8a6a55'), 1230, 900, 560),
      stand(jar(), 180, 900),
      stand(jar('酱'), 350, 920),
      stand(box(), 560, 930, 230),
      stand(box(), 590, 740, 190),
      [cobweb(), 110, 110, 220],
      [ceilingLamp(C.steel, 120, true), 700, 125, 240],
    ],
    lamps: [[700, 260, 700]],
    light: 'candle',
  }),
} satisfies Record<string, Draw>;

/*
 * Draws a space station before the Earth, its crew and the uncanny things around it. The station
 * is put together from small string makers in level coordinates and then turned by -24 degrees as
 * one piece, so its parts need no angles of their own. Windows share one porthole, and astronauts
 * are layered from backpack, doll, gear and helmet, which lets a variant change or leave out a
 * layer.
 */
import {
  type Art,
  art,
  C,
  centred,
  clip,
  cropped,
  type Doll,
  dark,
  doll,
  emoji as e,
  faded,
  handprint,
  type Kind,
  type Look,
  light,
  line,
  type Mood,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  silhouette,
  talisman,
  word,
} from '#art/kit/index.ts';

const [SPACE, HULL, SEAM, PANEL] = ['#0d1022', '#e3e8f0', '#a3adc0', '#2b56a8'];
/**
 * The contents get a 200 by 200 space and are cut to radius 82, inside a frame of radius 98, so
 * they may be larger than the glass. The glint comes last and lies over them.
 */
const porthole = (...inside: (Part | string)[]): Art =>
  mix(
    200,
    200,
    oval(100, 100, 98, 98, SEAM),
    clip(oval(100, 100, 82, 82, '#000'), rect(0, 0, 200, 200, '#27406b') + mix(200, 200, ...inside).svg),
    line('M44 76q10-28 38-36', light(0.6), 7),
  );
/**
 * x is the left end, and the hull is centred on y 0, as is the beam behind it. The first module
 * runs from -700 to -240 and the next starts at -220, so the beam shows in the gap of 20.
 */
const module = (x: number, w: number): string =>
  rect(x, -130, w, 260, HULL, 60) +
  rect(x + 14, 76, w - 28, 50, dark(0.12), 30) +
  line(`M${x + 40}-122v244M${x + w - 40}-122v244`, SEAM, 8);
/**
 * Four columns and two rows with gaps of 6. At w 300 the step is 73 and a cell is 67 wide, so the
 * last one ends at 292, inside the frame.
 */
const cells = (w: number, h: number): string =>
  rect(0, 0, w, h, SEAM, 4) +
  many(8, (i) => rect(6 + (i % 4) * (w / 4 - 2), 6 + Math.floor(i / 4) * (h / 2 - 3), w / 4 - 8, h / 2 - 9, PANEL));
/**
 * Draws the left rail down and the right rail up, which leaves the pen at the top right. Each bay
 * then zigzags left and back while dropping 50, so the bracing ends level with the rails.
 */
const truss = (x: number, top: number, bays: number): string =>
  line(`M${x - 18} ${top}v${bays * 50}m36 0V${top}${many(bays, () => 'l-36 25 36 25')}`, SEAM, 7);
/**
 * Three tanks at steps of 42 end at x + 122, so the strap overhangs by 4 on both sides.
 */
const tanks = (x: number, y: number): string =>
  many(3, (i) => rect(x + i * 42, y, 38, 76, i % 2 ? HULL : C.amber, 19)) + rect(x - 4, y + 30, 130, 10, SEAM);
/**
 * The mast starts at y -130, the top edge of a module, so x should fall within one.
 */
const aerial = (x: number): string =>
  line(`M${x}-130v-110`, SEAM, 8) + path(`M${x - 46} -216h92q-10 44-46 44t-46-44z`, HULL) + oval(x, -242, 8, 8, C.red);
const radiator = (x: number, y: number): string => many(4, (i) => rect(x + i * 30, y, 25, 110, '#c3cbda', 3));
/** The ship that will take them home, docked below. */
const ferry =
  rect(60, 126, 60, 30, SEAM) +
  move(cells(80, 56), -64, 270) +
  move(cells(80, 56), 164, 270) +
  path('M56 150h68q40 40 40 96H16q0-56 40-96z', HULL) +
  oval(90, 204, 20, 20, PANEL) +
  rect(16, 246, 148, 92, '#c3cbda', 8) +
  rect(16, 246, 148, 14, C.red) +
  path('M66 338h48l14 30H52z', SEAM);
/** The station lies slantwise before the Earth. */
export const orbit = cropped(
  centred(
    1500,
    1800,
    rect(-750, -900, 1500, 1800, SPACE),
    many(130, (i) =>
      oval(((i * i * 37 + i * 401) % 1500) - 750, ((i * 613) % 1800) - 900, 2 + (i % 3), 2 + (i % 3), light(0.8)),
    ),
    oval(500, 900, 840, 840, 'rgba(90,170,255,0.2)') +
      oval(500, 900, 810, 810, '#8fd0ff') +
      oval(500, 900, 796, 796, '#2f86d6'),
    path('M120 520q120-120 240-40t190 20 60 170-220 90-120-110-150-130zM-160 800q100-80 200 0t40 100h-260z', '#4ba58a'),
    line('M380 260q160-50 330 0M-60 620q60-120 170-200M420 820q120-60 260-20M560 400h170', light(0.6), 34),
    put(e('ringed-planet'), 400, -790, 110) + put(e('comet'), -130, -820, 90),
    line('M-570 100L-680-40-620-200', HULL, 24) + line('M-650-236l30 36 44-14', SEAM, 12),
    oval(-680, -40, 22, 22, C.amber) + oval(-620, -200, 18, 18, C.amber),
    move(
      truss(-250, -600, 23) +
        truss(330, -330, 13) +
        tanks(-130, -190) +
        tanks(-480, 114) +
        tanks(400, 114) +
        radiator(-640, 124) +
        radiator(90, -236) +
        aerial(-380) +
        aerial(420) +
        ferry +
        rect(-760, -60, 1500, 120, SEAM) +
        module(-700, 460) +
        module(-220, 480) +
        module(280, 440),
      0,
      0,
      1,
      -24,
    ),
    line(
      'M150-180Q60-330 170-480M-520 340Q-660 420-560 560M430 152Q450 350 270 470M-330 310Q-230 420-250 520',
      C.paper,
      6,
    ),
  ),
);
export const solarPanel = art(300, 190, cells(300, 190));
/**
 * Uses the same cells and size as solarPanel, so the two charms are the whole difference.
 */
export const charmedPanel = mix(300, 190, cells(300, 190), [talisman(), 114, 96, 62, -4], [talisman(), 252, 96, 62, 6]);
export const crewWindow = (kind: Kind, mood: Mood): Art =>
  porthole([doll(kind, { wear: 'tracksuit', mood }), 100, 150, 210]);
/**
 * The green rectangle covers the porthole's blue backing before the eye is drawn.
 */
export const eyeWindow = porthole(
  rect(0, 0, 200, 200, '#5d7f63'),
  path('M14 100Q100 10 186 100 100 190 14 100z', '#f3ecc0'),
  oval(100, 100, 38, 42, C.amber),
  oval(100, 100, 10, 38, SPACE),
);

/**
 * look is spread last, so a caller can override the hair and arms set here.
 */
const suited = (look: Partial<Look>): Doll =>
  doll('man', { wear: 'padded', colors: [HULL, HULL, HULL], hair: 'crew', arms: ['grab', 'wave'], ...look });
const pack = rect(84, 244, 132, 120, SEAM, 20);
const gear =
  rect(124, 292, 52, 36, PANEL, 6) +
  oval(138, 310, 6, 6, C.red) +
  rect(106, 352, 40, 92, HULL, 16) +
  rect(154, 352, 40, 92, HULL, 16);
/**
 * The glass is nearly clear, so the face painted before it stays visible.
 */
const helmet =
  oval(150, 158, 104, 102, 'rgba(143,208,255,0.18)', { stroke: HULL, 'stroke-width': 20 }) +
  line('M86 130q12-36 46-44', light(0.7), 8);
/**
 * The order matters: the pack lies behind the doll, the gear in front, and inHelmet goes over the
 * face but under the glass.
 */
export const astronaut = (mood: Mood, ...inHelmet: (Part | string)[]): Art =>
  mix(300, 450, pack, [suited({ mood }), 150, 225], gear, ...inHelmet, helmet);
/**
 * The dark disc of radius 100 hides the face and tucks its edge under the helmet ring, so the mood
 * passed here does not show.
 */
export const skeleton = astronaut('idle', oval(150, 158, 100, 100, SPACE), [e('skull'), 150, 164, 160]);
/**
 * Built from the suit's layers without astronaut, because that would add the helmet. The wider
 * canvas holds the notes.
 */
export const whistler = mix(
  340,
  450,
  pack,
  [suited({ mood: 'kiss', hair: 'messy', hairColor: C.steel, skin: '#d5e2e0', arms: ['behind', 'behind'] }), 150, 225],
  gear,
  [silhouette(e('musical-notes'), C.sky), 284, 190, 90],
  line('M196 214l36-6M196 226l32 10', C.white, 5),
);
export const company = faded(doll('ghost', { arms: ['grab', 'grab'], mood: 'haunting' }), 0.9);
/**
 * The tentacle is in two pieces, one behind the astronaut and one across the front, so it seems to
 * wrap round. The suckers step down by 20 twice and then stay level at y 396, following the arm.
 */
export const tethered = mix(
  440,
  450,
  path('M440 420Q330 450 300 380T170 366l-6-34q120-30 166 22t110-10z', '#6fae7a'),
  [astronaut('happy'), 150, 225],
  line('M200 344Q140 376 96 340q-20-26 8-30', '#6fae7a', 26),
  many(5, (i) => oval(270 + i * 36, 356 + Math.min(i, 2) * 20, 9, 9, C.blush)),
);
export const knocking = mix(
  360,
  400,
  rect(150, 190, 200, 200, SEAM, 50) +
    rect(166, 206, 168, 168, HULL, 40) +
    oval(256, 290, 40, 40, 'none', { stroke: C.red, 'stroke-width': 11 }) +
    line('M216 290h80M256 250v80', C.red, 8),
  [doll('ghost', { wear: 'ghost', arms: ['down', 'fist'], mood: 'gloomy', facing: 'right' }), 116, 190, 250],
  [word('咚咚', { color: C.white }), 280, 140, 130, 10],
);
export const hopper = doll('jiangshi', { arms: ['reach', 'reach'] });
/**
 * The body and panels repeat those of satellite, with a candle in place of the dish; change both
 * together or they stop matching.
 */
export const candlelit = mix(
  240,
  240,
  line('M40 130H200', SEAM, 8) + move(cells(76, 70), 0, 110) + move(cells(76, 70), 164, 110),
  rect(84, 130, 72, 90, HULL, 12),
  oval(120, 44, 44, 44, 'rgba(255,200,61,0.3)'),
  [e('candle'), 120, 76, 130],
);
export const satellite = mix(
  240,
  240,
  line('M40 130H200M120 130V60', SEAM, 8) + move(cells(76, 70), 0, 110) + move(cells(76, 70), 164, 110),
  rect(84, 130, 72, 90, HULL, 12),
  path('M76 40h88q-8 44-44 44T76 40z', HULL),
);
/**
 * Both pupils sit 10 left of their eyes, so the moon looks sideways. The eyes and mouth are
 * painted after the craters and cover those they meet.
 */
export const moon = mix(
  240,
  240,
  oval(120, 120, 116, 116, '#c9ccd6'),
  many(6, (i) => oval(120 + Math.cos(i * 1.1) * 84, 120 + Math.sin(i * 1.1) * 84, 12 + (i % 2) * 6, 12, dark(0.14))),
  many(2, (i) => oval(84 + i * 70, 102, 25, 17, C.white) + oval(74 + i * 70, 106, 10, 11, SPACE)),
  path('M66 146q54 30 108-6-12 48-54 48t-54-42z', SPACE) +
    line('M84 158l8 12 10-8 10 12 10-11 12 9 8-13 12 6', C.white, 5),
);
export const prints = mix(200, 200, [handprint(), 60, 120, 84, -30], [handprint(), 140, 80, 84, -10]);
/** Tools on a line, so that they cannot drift off. */
export const tools = mix(
  260,
  170,
  line('M20 160Q40 70 120 90T240 40', C.paper, 4),
  [e('wrench'), 44, 84, 74],
  [e('screwdriver'), 124, 66, 74, 40],
  [e('toolbox'), 206, 56, 92, -20],
);
/** Supplies in a net. */
export const cargo = mix(170, 170, [e('package'), 74, 96, 140, -10], [e('canned-food'), 142, 34, 50, 30]);
export const mechanic = mix(340, 450, [astronaut('happy'), 150, 225], [e('wrench'), 268, 170, 110]);
export const snack = e('dumpling');

/**
 * Remainders scatter the stars the same way each time: star 3 lands at 39, 51. Their y stays below
 * 150, so none falls on the Earth, which begins at 160.
 */
export const cover = photo(
  SPACE,
  oval(230, 290, 170, 130, '#2f86d6'),
  many(14, (i) => oval(30 + ((i * 83) % 240), 30 + ((i * 47) % 120), 2, 2, C.white)),
  [astronaut('nervous'), 140, 130, 130, -24],
);

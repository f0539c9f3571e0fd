import {
  type Art, art, blossomTree, C, clip, cropped, cut, dark, doll, drip, emoji, faded, foldingScreen, incense, light, line, many, mix,
  monitor, moonWindow, move, oldChair, oldTable, oval, pane, paperWindow, path, photo, plaque, print, put, rect, SKINS, scrollPainting,
  whiteLantern, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { at, on, scenery, shade, walls } from '#script/view/base/drawings.ts';
import { marked } from '#script/view/kinds/StoryScene/clues/prefab.ts';

const [GINGER, BLACK, WOOD] = ['#e0702c', '#2b2030', '#6b2f2c'];

// ---- Who takes after whom: ginger hair runs in one family, a red mark on the brow in the other.
const birthmark = many(5, (i) => oval(150 + Math.sin(i * 1.257) * 7, 134 - Math.cos(i * 1.257) * 7, 5, 5, C.rose));
const bruise = (x: number, y: number) =>
  oval(x, y, 15, 12, '#8d65c5', { opacity: 0.7 }) +
  line(`M${x - 11} ${y - 7}l20 6M${x - 11} ${y + 3}l20 6`, C.wine, 3.5);
const belly = (color: string) =>
  oval(150, 336, 56, 50, color) + oval(134, 320, 20, 13, light(0.3)) + line('M102 356q48 52 96 0', dark(0.2), 6);

const maid = doll('woman', { hair: 'bun', hairColor: GINGER, wear: 'tee', colors: ['#7f93a8', '#4a5468'] });
const oldMaid = maid.as({ wear: 'servant', build: 'stout', on: ['wrinkles'], colors: ['#7f93a8'] });
const mistress = doll('woman', { hair: 'long', wear: 'qipao', colors: [C.wine], on: ['earrings'] });
const master = doll('man', { hair: 'neat', hairColor: GINGER, wear: 'suit', colors: ['#e9dcc0'] });
const lily = doll('woman', { hair: 'long', wear: 'floral', colors: ['#9ec4b4'] });

export const beaten = marked(
  maid.as({ mood: 'wronged', arms: ['grab', 'grab'], facing: 'right' }),
  belly('#93a7bc'),
  bruise(116, 196),
  bruise(62, 262),
  bruise(238, 262),
);
export const scolding = marked(
  mistress.as({ mood: 'shout', arms: ['point', 'swing'], holds: { right: 'duster' } }),
  belly('#e02a62'),
  birthmark,
);
export const plotting = maid.as({ wear: 'patient', colors: [], mood: 'smug', arms: ['hold', 'chin'], facing: 'right' });
export const dying = marked(
  mistress.as({ wear: 'patient', colors: [], skin: SKINS.ghost, mood: 'cry', arms: ['flop', 'flop'] }),
  birthmark,
);
const swaddled = (x: number, cloth: string, hair: string) =>
  rect(x - 62, 120, 124, 170, cloth, 56) +
  line(`M${x - 54} 190l108 50M${x + 54} 190l-108 50`, light(0.6), 8) +
  oval(x, 116, 58, 54, C.skin) +
  path(`M${x - 58} 110Q${x - 60} 50 ${x} 52Q${x + 60} 50 ${x + 58} 110Q${x + 30} 78 ${x} 80T${x - 58} 110`, hair) +
  line(`M${x} 54q-8-22 12-22`, hair, 9) +
  line(`M${x - 32} 122q10 8 20 0M${x + 12} 122q10 8 20 0M${x - 7} 146q7 6 14 0`, C.ink, 4.5);
export const babies = art(
  380,
  300,
  swaddled(90, C.sky, GINGER) + swaddled(290, C.blush, BLACK) + move(birthmark, 140, -36),
);
export const proudMother = oldMaid.as({
  mood: 'suspicious',
  arms: ['hip', 'swing'],
  holds: { right: 'duster' },
  facing: 'right',
});
export const smitten = master.as({ mood: 'love', arms: ['behind', 'show'], holds: { right: 'rose' }, facing: 'right' });
export const bashful = marked(
  lily.as({ mood: 'love', arms: ['heart', 'give'], facing: 'front' }),
  birthmark,
  bruise(226, 302),
  bruise(244, 296),
);
export const sniggering = oldMaid.as({ mood: 'evil', arms: ['behind', 'chin'] });
export const mourner = master.as({ mood: 'sob', colors: [BLACK], posture: 'kneel', arms: ['flop', 'heart'] });
export const avenger = master.as({ mood: 'gloomy', colors: [BLACK], on: ['stubble'], arms: ['hold', 'hold'] });
const spirit = { skin: SKINS.ghost, wear: 'ghost', colors: ['#dfe9f5', '#b9cde6'], hat: 'halo' } as const;
export const lilysSpirit = marked(lily.as({ ...spirit, mood: 'sad', arms: ['point', 'down'] }), birthmark);
export const lilyAtRest = marked(lily.as({ ...spirit, mood: 'blink', arms: ['pray', 'pray'] }), birthmark);
export const maidsSpirit = marked(oldMaid.as({ ...spirit, hat: null, mood: 'sob', arms: ['head', 'grab'] }));

/** Head and shoulders, in the upper part of a doll's box. */
const bust = (who: Art) => cropped(mix(300, 320, who.svg));
export const lateMistress = bust(marked(mistress.as({ mood: 'idle' }), birthmark));
const mourningFrame = (inside = '') =>
  mix(
    300,
    340,
    rect(0, 0, 300, 340, BLACK, 8),
    clip(rect(18, 18, 264, 304, '#000'), rect(0, 0, 300, 340, '#d9d6dc') + inside),
    line('M6 76Q100 50 150 8Q200 50 294 76', BLACK, 18),
    oval(150, 16, 28, 20, C.white),
  );
export const lilysPortrait = mourningFrame(put(marked(lily.as({ mood: 'idle' }), birthmark), 150, 260, 380));
export const maidsPortrait = mourningFrame(put(oldMaid.as({ mood: 'idle' }), 150, 260, 380));
const together =
  rect(0, 0, 400, 300, C.white, 8) +
  clip(
    rect(16, 16, 368, 220, '#000'),
    rect(0, 0, 400, 300, '#ffd9df') +
      put(master.as({ mood: 'happy' }), 126, 200, 250) +
      put(marked(lily.as({ mood: 'happy' }), birthmark), 274, 200, 250),
  );
export const keepsake = art(400, 300, together);
export const keepsakeNear = mix(400, 300, together, [print('此生非你不娶', 44, C.wine), 200, 266]);
export const confession = mix(
  480,
  300,
  rect(0, 0, 480, 300, '#f1e6c8', 8),
  [print('照片背面', 38, C.steel), 240, 44],
  [print('儿啊，我才是你亲娘\n娘做的一切\n都是为了你', 48, C.wine, { gap: 0.25 }), 240, 178],
);
export const motto = plaque('母慈子孝');
export const dateTag = (whose: string) =>
  mix(
    300,
    170,
    rect(0, 0, 300, 170, C.white, 16),
    [print(whose, 46, C.navy, { gap: 0.25 }), 150, 46],
    [print('三月初八', 62, C.wine), 150, 116],
  );

/** In the strip they are small, and bear their names. */
const tag = (name: string, who: Art) =>
  mix(180, 200, [who, 90, 76, 170], rect(6, 146, 168, 54, C.navy, 27), [
    print(name, 40, C.white, { gap: 0.25 }),
    90,
    172,
  ]);
export const tags = {
  女佣: tag('女佣', bust(maid)),
  女主: tag('女主', lateMistress),
  婴儿: tag('婴儿', babies),
  男主: tag('男主', bust(master)),
  小女佣: tag('小女佣', bust(marked(lily, birthmark))),
};

// ---- The places
const pillars = (color: string) => rect(-790, -330, 100, 1780, color) + rect(690, -330, 100, 1780, color);
const shards =
  cut(
    line('M-60-1000l30-60-40-40 20-80M-30-1060l150 10', '#000', 22),
    oval(-40, -1080, 160, 70, C.white) + oval(-40, -1080, 110, 44, '#7fb0e0') + oval(-40, -1080, 90, 34, C.white),
  ) + path('M170-1120l70 20-40 30zM-290-1130l60-10-20 50z', C.white);
export const hall = scenery(
  walls(-300, {
    wall: '#e6cfa4',
    paper: 'plain',
    ground: '#9c8a7c',
    floor: 'slabs',
    panels: '#9c5a3c',
    skirt: WOOD,
    ceiling: 'beams',
  }),
  at(plaque('积善之家'), 0, 484, 500),
  at(paperWindow(), -480, 190, 360) + at(paperWindow(), 480, 190, 360) + at(scrollPainting(), 0, 180, 190),
  on(oldTable(), 0, -380, 440) +
    on(emoji('teapot'), 0, -116, 130) +
    on(oldChair(), -560, -400, 240) +
    on(oldChair(), 600, -400, 240),
  pillars('#a8342c'),
  shade(-370, -1000, 400) + shade(370, -1000, 400) + move(shards, 0, 130),
);

export const quilt = (color: string, more = '') =>
  art(
    560,
    330,
    path('M50 0H510L556 250H4z', color) +
      path('M50 0H510L520 60H40z', C.white) +
      more +
      line('M14 326V220H546V326M120 220v70M226 220v70M332 220v70M440 220v70M14 290H546', '#8d98a8', 18),
  );
export const stained = path('M190 110q30-50 90-24q70-20 90 30q30 60-50 70q-70 30-110-10q-50-20-20-66', '#c4162a');
export const cots = art(
  960,
  250,
  [0, 500]
    .map(
      (x) => path(`M${x + 10} 20H${x + 450}L${x + 410} 246H${x + 50}z`, '#d9a860') + rect(x, 0, 460, 40, '#ecc48e', 20),
    )
    .join(''),
);
const bedhead = (x: number) =>
  line(`M${x - 230}-300V90q0 50 50 50H${x + 180}q50 0 50-50V-300`, '#8d98a8', 20) +
  rect(x - 200, -220, 400, 300, C.white, 70);
export const ward = scenery(
  walls(-300, {
    wall: '#cfe4dc',
    paper: 'plain',
    ground: '#a9b8c0',
    floor: 'tiles',
    panels: '#8fb8ac',
    ceiling: 'plaster',
  }),
  at(pane({ sky: '#232a5c', cloth: '#8fb8ac', outside: emoji('cloud-with-lightning') }), 0, 620, 560),
  at(print('产房重地　严防抱错', 70, C.wine), 0, 310),
  bedhead(-400) + bedhead(400) + on(monitor(true), 20, -420, 260) + on(drip(), 660, -400, 170),
  shade(-250, -1130, 460) + shade(250, -1130, 460),
);

export const garden = scenery(
  walls(-300, {
    wall: '#f3dfc4',
    paper: 'plain',
    ground: '#b9a08a',
    floor: 'slabs',
    panels: '#b87a54',
    skirt: WOOD,
    ceiling: 'beams',
  }),
  oval(260, 160, 400, 400, WOOD) +
    clip(
      oval(260, 160, 376, 376, '#000'),
      rect(-200, -300, 900, 1000, '#bfe8ff') +
        rect(-200, -300, 900, 280, '#a9dba0') +
        on(blossomTree(), 320, -140, 560),
    ),
  at(mourningFrame(), -470, 260, 440),
  on(oldTable(), -470, -380, 440) + on(incense(), -380, -116, 110),
  pillars('#a8342c'),
  shade(-550, -860, 340) + shade(-90, -1130, 420) + shade(400, -1130, 420),
);

const wreath = (x: number) =>
  line(`M${x - 90}-380L${x} 0L${x + 90}-380`, '#8a7a66', 12) +
  oval(x, 0, 150, 150, '#4f7a66') +
  many(10, (i) => oval(x + Math.cos(i * 0.628) * 112, Math.sin(i * 0.628) * 112, 32, 32, i % 2 ? C.white : C.butter)) +
  oval(x, 0, 66, 66, C.white) +
  at(print('奠', 80), x, 0);
export const wake = scenery(
  walls(-300, { wall: '#4a5070', paper: 'plain', ground: '#4c4a5e', floor: 'slabs', skirt: BLACK, ceiling: 'beams' }),
  rect(-330, -300, 660, 1500, '#2c2e48'),
  ...[-1, 1].map(
    (s) =>
      line(`M0 900Q${s * 400} 640 ${s * 1000} 960`, '#e6e2ea', 60) +
      at(whiteLantern(), s * 560, 480, 220) +
      wreath(s * 560),
  ),
  rect(-320, -420, 640, 320, '#e6e2ea', 10) +
    at(word('音容', { font: 'brush', size: 100, color: '#e6e2ea', vertical: true }), -268, 300) +
    at(word('宛在', { font: 'brush', size: 100, color: '#e6e2ea', vertical: true }), 268, 300) +
    on(emoji('candle'), -260, -104, 140) +
    on(emoji('candle'), 260, -104, 140),
  many(16, (i) => oval(((i * 397) % 1400) - 700, -620 - ((i * 263) % 760), 30, 14, '#d9d2b8')),
  shade(-490, -1020, 400) + shade(20, -1130, 420),
);

export const shrine = scenery(
  walls(-300, {
    wall: '#5c4a68',
    paper: 'shabby',
    ground: '#54444e',
    floor: 'slabs',
    panels: '#43324c',
    skirt: BLACK,
    ceiling: 'beams',
  }),
  at(moonWindow(), 480, 420, 340),
  path('M340 330H620L420-1200H-420z', 'rgba(190,215,255,0.1)'),
  on(faded(foldingScreen(), 0.6), 420, -340, 560),
  on(oldTable(WOOD), -380, -400, 560) + on(emoji('candle'), -620, -64, 130) + on(incense(), -200, -64, 110),
  pillars('#4c2430'),
  shade(-10, -1130, 420),
);

/** The mansion's gate by night: somebody slips out with a bundle. */
export const cover = photo(
  C.navy,
  rect(18, 18, 264, 226, '#5c4a68'), rect(96, 70, 170, 174, WOOD), rect(108, 82, 146, 162, '#ffd98a'),
  put(mistress.as({ mood: 'suspicious', arms: ['hip', 'hip'], facing: 'left' }), 206, 172, 130),
  path('M70 62L96 24H268L282 44V62z', BLACK), put(plaque('豪门'), 182, 60, 92), put(emoji('red-paper-lantern'), 264, 98, 44),
  put(maid.as({ mood: 'smug', arms: ['hold', 'mouth'], facing: 'right' }), 84, 176, 190),
  move(swaddled(0, C.sky, BLACK), 176, 200, 0.36, 68),
); // biome-ignore format: a drawing

/*
 * Draws the pictures of one level: the courtyard by day and night, the things that are carried
 * about, the sedan chair, the coffin and the people. Shapes are joined as strings or through mix,
 * and what comes later paints over what came before. Several drawings share a size so that one
 * fits the place of another. Scattered details get their places from multiplication and remainder,
 * so they come out the same each time. The cover and the answer strip reuse earlier drawings.
 */
import {
  type Art, art, bowl, C, centred, clip, cloud, dark, doll, emoji, faded, feast, fit, ghostBride, glow, grave, happiness, jar, lanterns,
  light, line, lying, many, mix, moonWindow, move, oval, paperServant, path, peachSword, photo, print, put, rect, SKINS, 
  silhouette, stand, scholar as student,talisman, whiteLantern, wisp, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { at, scenery, shade, walls } from '#script/view/base/drawings.ts';
import { strip } from '#script/view/base/prefab.ts';

// ---- The courtyard
const pillar = (x: number) => rect(x - 30, -30, 60, 660, '#a8352e') + rect(x - 42, -44, 84, 50, '#8f8a96', 10);
const roof =
  rect(-1000, 900, 2000, 560, '#bfe4f7') +
  rect(-1000, 640, 2000, 330, '#5c6478') +
  many(26, (i) => rect(i * 80 - 1000, 640, 34, 330, '#6f788e') + oval(i * 80 - 983, 640, 26, 26, '#848da3')) +
  rect(-1000, 950, 2000, 50, '#474e60');
/**
 * The dark opening is 330 by 495, the size of the door leaves, and sits 25 inside its brown frame
 * on either side. A new size for one needs the same for the other.
 */
export const courtyard = scenery(
  walls(-20, { wall: '#f0e2c8', floor: 'slabs', ground: '#cfc4b2', panels: '#b9b2b4' }),
  rect(-1000, 570, 2000, 80, '#8c2b27'),
  roof,
  at(cloud(), -380, 1090, 320),
  at(cloud(), 330, 1130, 240),
  pillar(-620),
  pillar(620),
  rect(-570, -20, 380, 520, '#6d3a2e'),
  rect(-545, -20, 330, 495, '#1d1430'),
  rect(-600, -56, 440, 44, '#a9a3ad', 8),
  at(moonWindow(false, '#8c2b27'), 440, 300, 250),
  rect(300, 150, 280, 26, '#8c2b27', 8),
  shade(190, -480, 760),
  shade(420, -945, 220),
);
export const carpet = art(
  900,
  1300,
  path('M60 0H330L900 1300H230z', '#d8403a') + line('M84 0L272 1300M306 0L858 1300', C.amber, 8),
);
/** In front, where only a tall phone shows it. */
export const tables = mix(
  1500,
  420,
  [feast('dumpling', 'poultry-leg', 'candy'), 200, 210, 520],
  [feast('fish', 'moon-cake', 'tangerine'), 1250, 220, 560],
);
/**
 * On the same canvas as the tables, so the one can stand where the other stood.
 */
export const graves = mix(
  1500,
  420,
  stand(grave('新郎'), 260, 188, 185),
  stand(grave('宾客'), 980, 196, 170),
  stand(grave('宾客'), 1270, 186, 185),
);
export const moon = moonWindow(true, '#4a2440');
export const paperMoney = art(
  1250,
  900,
  many(26, (i) => {
    // Scattered by remainder: i = 4 gives 1388 % 1190 = 198 and 844 % 840 = 4, so that note lies
    // at 228, 34. The two limits keep the notes inside the canvas.
    const [x, y] = [30 + ((i * 347) % 1190), 30 + ((i * 211) % 840)];
    return oval(x, y, 24, 13, '#d9d6ea') + rect(x - 6, y - 4, 12, 8, '#5a5888');
  }),
);
export const mist = art(
  1500,
  900,
  many(9, (i) => rect(40 + ((i * 457) % 1000), 30 + i * 96, 380 + ((i * 131) % 200), 54, 'rgba(190,200,255,0.13)', 27)),
);
/** A scholar does not do it in front of the guests. */
export const screen = mix(
  360,
  280,
  many(4, (i) => rect(i * 90 + 5, 6 + (i % 2) * 12, 80, 250, i % 2 ? '#f0dcb4' : '#fbeed2', 4, { stroke: '#8c2b27', 'stroke-width': 10 })),
  ...[...'非礼勿视'].map((sign, i) => put(word(sign, { font: 'brush', size: 70 }), 45 + i * 90, 120 + (i % 2) * 12)),
); // biome-ignore format: a drawing
export const ghostFire = wisp();
/**
 * Both doors come from here and so match in size. The 18 studs fall into rows of six: i = 7 lands
 * at 87.6, 90. The rings stop 0.1 short of their start, as an arc that ends where it began is not
 * drawn.
 */
const leaves = (color: string, mark: Art | null): Art =>
  mix(
    330,
    495,
    rect(0, 0, 330, 495, color),
    line('M165 0V495', dark(0.5), 6),
    many(18, (i) => oval(36 + (i % 6) * 51.6, 44 + Math.floor(i / 6) * 46, 8, 8, C.amber)),
    line('M132 330a18 18 0 1 0 .1 0M198 330a18 18 0 1 0 .1 0', C.amber, 7),
    mark ? put(mark, 165, 240, 120, 0) : '',
  );
export const dayDoor = leaves('#c23a31', happiness());
/**
 * No mark: the talisman is a drawing of its own and can vanish while the door stays.
 */
export const nightDoor = leaves('#542a48', null);
export const seal = mix(200, 280, glow(100, 140, 100, C.yellow, 0.7), [talisman(), 100, 140, 100, 5]);

/** What a Taoist who came before has pinned to the wall. */
const ADVICE = ['门上的符怕童子尿', '宝镜照物，一点就取', '糯米撒鬼头，再摇铃', '棺材先泼黑狗血'];
/**
 * Rows start at 140 and go down by 66, so the fourth is at 338; a fifth would be at 404, off the
 * sheet of 400. The advice states rules that the code enforces, such as rice before the bell and
 * blood before the sword.
 */
export const advice = mix(
  450,
  400,
  rect(0, 0, 450, 400, '#f6dd8c', 8),
  rect(12, 12, 426, 376, 'none', 6, { stroke: C.wine, 'stroke-width': 4 }),
  [word('道长留言', { font: 'brush', size: 62, color: C.wine }), 225, 60],
  ...ADVICE.map((row, i) => put(print(row, 44), 225, 140 + i * 66)),
);

// ---- Things
export const bagua = (glass: string): Art =>
  centred(
    380,
    380,
    path(`M${many(8, (i) => `${186 * Math.cos((i + 0.5) * 0.7854)} ${186 * Math.sin((i + 0.5) * 0.7854)} `)}zM115 0A115 115 0 1 0 115 .1z`, '#b8342c', { 'fill-rule': 'evenodd', stroke: C.amber, 'stroke-width': 8 }),
    oval(0, 0, 115, 115, glass, { stroke: C.amber, 'stroke-width': 8 }),
    many(8, (i) => move(line(many(3, (k) => ((i >> k) & 1 ? `M-26 ${-131 - k * 13}h52` : `M-26 ${-131 - k * 13}h19m14 0h19`)), C.butter, 7), 0, 0, 1, i * 45)),
    line('M-88-30A92 92 0 0 1-36-86', light(0.6), 9),
  ); // biome-ignore format: a drawing
export const mirror = bagua('#cfeefb');
export const hammer = art(240, 130, rect(0, 52, 200, 26, C.oak, 12) + rect(156, 0, 80, 130, '#77808f', 16) + rect(166, 10, 16, 110, light(), 8)); // biome-ignore format: a drawing
export const bell = emoji('bell');
export const hangingBell = mix(130, 190, line('M65 0V70', C.red, 8), [bell, 65, 120, 130]);
/**
 * One outline serves twice, as the glass and as the mask that keeps the filling inside.
 */
const FLASK = 'M34 20H66V56Q94 72 94 104V160Q94 176 78 176H22Q6 176 6 160V104Q6 72 34 56z';
/**
 * The filling is a plain block from 78 down, cut to the outline. Without a colour nothing is drawn
 * in the glass, which gives the empty bottle.
 */
const flask = (filling?: string): Art =>
  art(100, 180, path(FLASK, '#e4f4f8', { stroke: '#8fb3c4', 'stroke-width': 5 }) + (filling ? clip(path(FLASK, '#000'), rect(0, 78, 100, 110, filling)) : '') + rect(28, 4, 44, 22, C.wood, 6) + line('M22 104v44', light(0.7), 8)); // biome-ignore format: a drawing
export const [water, empty, urine, blood] = [flask('#58b9f2'), flask(), flask('#f6d23c'), flask('#a3122a')];
/** Two pictures of a stream that falls to the right. */
export const stream = (color: string) => {
  // A dash and its gap make 50, so an offset of 25 is half a step: shown in turn, the two pictures
  // look like running drops.
  const drops = (phase: number) => art(110, 170, line('M8 8Q80 20 96 160', color, 14, { 'stroke-dasharray': '26 24', 'stroke-dashoffset': phase })); // biome-ignore format: a drawing
  return { 一: drops(0), 二: drops(25) };
};
export const rice = mix(170, 160, oval(85, 62, 66, 44, C.white), [bowl(C.white, '#7ec4e8'), 85, 100, 170], [word('糯米', { size: 44, color: C.navy }), 85, 48]); // biome-ignore format: a drawing
export const grains = art(
  300,
  300,
  many(46, (i) => oval(20 + ((i * 83) % 260), 14 + ((i * 47) % 272), 6, 10, C.white)),
);
export const toy = emoji('teddy-bear');
export const sword = mix(240, 240, [peachSword(), 120, 120, 70, 45]);
/**
 * It shares its canvas size with the shards, so the broken jar can appear in the place of the
 * whole one.
 */
export const crock = mix(240, 280, fit(jar('水'), 120, 140, 240, 280), line('M176 110l-22 34 22 24-18 40', C.ink, 6));
export const shards = art(240, 280, path('M20 190l34 26 26-40 40 44 36-36 28 30 36-26Q214 276 120 276T20 190z', '#a8553f') + path('M0 272l22-26 20 30zM196 278l26-28 18 26z', '#8a4433')); // biome-ignore format: a drawing
export const urn = jar('骨', '#b9b6cc');
export const skull = emoji('skull');
/**
 * The nails come last, at the tips of the fingers: the first finger runs from 236, 36 to 282, 22,
 * and its nail starts at 280, 23.
 */
export const hand = art(300, 110, rect(0, 34, 210, 48, SKINS.ghost, 20) + path('M0 20H110L130 104H0z', '#ece9f8') + oval(222, 58, 40, 34, SKINS.ghost) + line('M236 36l46-14M246 52l48-4M246 68l46 8M234 82l38 18', SKINS.ghost, 15) + line('M280 23l8-3M290 48h6M289 76l6 1M270 99l6 3', C.wine, 9)); // biome-ignore format: a drawing
export const dog = mix(200, 200, [silhouette(emoji('dog'), '#2b2438'), 100, 100, 200], oval(42, 62, 7, 7, C.yellow), line('M52 104l34-16', C.red, 10)); // biome-ignore format: a drawing
const cat = (disc: string, mark: string) =>
  mix(240, 220, [silhouette(emoji('black-cat'), '#231c2e'), 110, 120, 200], oval(42, 96, 7, 9, C.yellow), oval(70, 96, 7, 9, C.yellow), oval(194, 44, 42, 42, disc), [word(mark, { size: 54, color: C.ink }), 194, 44]); // biome-ignore format: a drawing
export const cats = { 昼: cat(C.yellow, '昼'), 夜: cat(C.sky, '夜'), 叫: cat(C.pink, '喵') };

// ---- The sedan chair and the coffin
export const cabin = art(260, 300, rect(0, 0, 260, 300, '#3a1730'));
/**
 * The evenodd rule cuts the window out of the body: 225 to 475 by 150 to 420, which is 250 by 270,
 * the size of the curtain and of both brides. The cabin is a little larger, so it can fill the
 * window from behind.
 */
export const sedan = art(
  700,
  520,
  line('M8 350H190M510 350H692', C.oak, 20) +
    path('M180 110H520V500H180zM225 150V420H475V150z', '#e0352f', { 'fill-rule': 'evenodd' }) +
    path('M140 124Q240 100 280 36H420Q460 100 560 124z', C.wine) + oval(350, 26, 24, 24, C.yellow) +
    line('M164 124v70M536 124v70', C.yellow, 10) + line('M180 126H520', C.yellow, 10) + rect(196, 440, 308, 40, C.yellow, 8),
); // biome-ignore format: a drawing
export const curtain = mix(250, 270, rect(0, 0, 250, 270, '#b3183f'), line('M40 0V270M210 0V270', dark(), 10), [happiness(C.yellow, null), 125, 130, 150]); // biome-ignore format: a drawing
const seated = (who: Art): Art => art(250, 270, clip(rect(0, 0, 250, 270, '#000'), put(who, 125, 200, 250)));
export const bride = seated(doll('woman', { wear: 'bride', hat: 'veil', arms: ['hold', 'hold'] }));
/**
 * Seated and cut exactly as the other bride, so the two can coincide under the mirror.
 */
export const trueBride = seated(ghostBride);
export const coffin = mix(
  700,
  200,
  line('M8 60H692', '#6a4a3c', 20),
  path('M120 20H580L556 190H144z', '#8a3040'),
  path('M120 20H580L577 44H123z', dark(0.4)),
  oval(350, 112, 56, 48, C.amber),
  [word('倩', { font: 'brush', size: 76, color: '#6e2a35' }), 350, 112],
);
/**
 * Kept apart from the coffin so that it can fall off by itself. It is 492 wide at the foot against
 * 460 for the top of the box and so overhangs by 16 on either side.
 */
export const lid = art(
  500,
  70,
  path('M4 66Q16 8 60 6H440Q484 8 496 66z', '#a8404f') + line('M70 24H430', light(0.22), 9),
);
/**
 * Five strands, 104 apart. The t command mirrors the bend before it, so each strand curves one way
 * and then the other.
 */
export const miasma = art(
  520,
  130,
  line(
    many(5, (i) => `M${50 + i * 104} 120q-30-30 0-56t0-54`),
    '#150c24',
    16,
  ),
);

// ---- People
export const scholar = student.as({ mood: 'sad' });
export const bursting = scholar.as({ mood: 'nervous', arms: ['carry', 'carry'] });
export const turnedAway = scholar.as({ facing: 'back', arms: ['behind', 'behind'] });
export const servant = doll('man', {
  hair: 'topknot',
  wear: 'servant',
  colors: ['#d8403a'],
  on: ['rouge'],
  arms: ['show', 'show'],
});
/**
 * The opaque plate hides what lies behind the paper figure, which is fitted with 10 to spare on
 * each side.
 */
export const paperMan = mix(
  220,
  420,
  rect(0, 0, 220, 420, '#1c2a5e', 100),
  fit(paperServant(C.red), 110, 210, 200, 400),
);
export const boy = doll('boy', {
  hair: 'tuft',
  wear: 'tang',
  mood: 'happy',
  arms: ['down', 'show'],
  holds: { right: 'lollipop' },
});
/**
 * Built from the boy, so the shape stays; the sword takes the place of the lollipop in the same
 * hand.
 */
export const imp = boy.as({
  skin: SKINS.ghost,
  eyes: 'ghost',
  mood: 'smug',
  colors: ['#5d5a96'],
  holds: { right: 'sword' },
});
export const hostess = doll('ghost', { arms: ['down', 'wave'] });
export const soldier = doll('jiangshi', {
  wear: 'armour',
  hat: 'general',
  skin: SKINS.corpse,
  eyes: 'glow',
  arms: ['show', 'show'],
});
export const banner = mix(130, 330, line('M120 6V326', '#6a4a3c', 10), path('M116 10H4V170L60 146L116 170z', C.wine), [word('鬼头', { size: 58, color: C.white, vertical: true }), 60, 78]); // biome-ignore format: a drawing
export const xiaoqian = doll('woman', { hair: 'flowing', wear: 'hanfu', skin: SKINS.pale, arms: ['shrug', 'shrug'] });
export const captive = mix(440, 170, rect(0, 0, 440, 170, '#1c2a5e', 30), [lying(xiaoqian.as({ mood: 'silent', arms: ['hold', 'hold'] })), 220, 85, 380]); // biome-ignore format: a drawing
export const glare = art(
  200,
  100,
  [60, 140].map((x) => glow(x, 50, 50, C.red, 0.9) + oval(x, 50, 13, 15, C.red)).join(''),
);

// ---- The photo in the list, and the answer
export const cover = photo(
  '#e9c9a0',
  rect(150, 0, 150, 260, '#37306a'),
  [lanterns(2), 84, 48, 130],
  [whiteLantern(), 250, 62, 44],
  [faded(ghostBride, 0.9), 226, 176, 120],
  [scholar.as({ mood: 'scared', arms: ['cheeks', 'cheeks'] }), 90, 172, 124],
);
/**
 * Each row is a caption and the things it speaks of. The rows follow the order that the level
 * demands, so a change to its uses or flags has to be carried over here.
 */
export const answer = strip(
  ['点八卦镜和铃铛收好\n锤子拖到水坛上', mirror, bell, hammer, crock],
  ['水瓶给宁采臣\n再把空瓶给他', water, empty, scholar],
  ['点黑猫入夜，童子尿\n泼门，再点门', cats.昼, urine, nightDoor],
  ['鬼手向右拉\n玩偶给小鬼，换来剑', silhouette(hand, SKINS.blue), toy, imp],
  ['镜子照骨灰坛，点糯米\n撒给左边的鬼兵', mirror, urn, rice, soldier],
  ['铃铛拖进院子\n镜子照黑狗，点狗血', bell, dog, blood],
  ['黑狗血泼棺材\n再用桃木剑撬开', blood, sword, coffin],
);

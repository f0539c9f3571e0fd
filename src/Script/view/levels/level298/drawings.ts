/*
 * Draws what a man sees through his telescope: his own room, the house across the street with its
 * windows, one flat from inside with the evidence in it, and the pictures for the end. A wife and
 * a husband doll are defined once, and the window, the evidence, the wedding photo and the closing
 * pictures use variants of them, so the couple stays recognisable. Places share one size; windows
 * share another that fits the frames of the house front.
 */
import {type Art, 
  airConditioner, art, bathtub, bookcase, C, cabinet, centred, chair, clip, clothesline, cracks, cropped, curtains, dark, desk, doll, door,
  emoji, floorLamp, focus, glow, HAIR, light, line, lit, many, mix, oval, type Part, paper, path, picture, plant, print, rect, room, SKINS,
  shower, silhouette, sofa, stamp, stand, table, television, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list

const wife = doll('woman', { hair: 'bob', wear: 'sweater', colors: [C.sky] });
/**
 * Base of the man with the belt, the bridegroom and the face in the telescope. A variant overrides
 * only what it names, so the crew cut set here stays in all three.
 */
const husband = doll('uncle', { hair: 'crew', on: ['stubble'], mood: 'angry' });
export const watcher = doll('man', {
  wear: 'hoodie',
  on: ['glasses'],
  arms: ['hip', 'chin'],
  facing: 'right',
  mood: 'happy',
});

/** Every place is 2000 x 3300, its middle at (1000, 1650). */
export const SIZE = { w: 2000, h: 3300 };

/**
 * Twelve lit windows in rows of three. The first is red, and those where i % 5 is 2, numbers 2 and
 * 7, are dark; number 7 sits at (470, 560). In the den the skyline is 1000 by 900 in the middle of
 * a paper-coloured rectangle of 1060 by 960, and the 30 left over on each side become the window
 * frame. A change of size here changes that frame.
 */
const skyline = mix(1000, 900, rect(0, 0, 1000, 900, C.navy), oval(130, 130, 60, 60, C.butter), rect(240, 170, 620, 730, '#6a5680'), many(12, (i) => rect(280 + (i % 3) * 190, 220 + Math.floor(i / 3) * 170, 150, 120, i ? (i % 5 === 2 ? C.night : C.yellow) : C.red, 6))); // biome-ignore format: a drawing
export const den = mix(
  SIZE.w,
  SIZE.h,
  room({ ...SIZE, edge: 1900, wall: '#7f9cc4', paper: 'stars', ground: '#c49a6c', ceiling: 'plaster' }).svg,
  rect(470, 690, 1060, 960, C.paper, 14),
  [skyline, 1000, 1170],
  rect(990, 720, 20, 900, C.paper),
  stand(bookcase(), 190, 1960, 460),
  stand(desk(C.oak, { busy: false }), 1830, 2400, 620),
  [picture(emoji('ringed-planet'), 220, 260, C.walnut), 1780, 1050, 280],
  oval(1130, 2530, 330, 44, dark(0.14)),
  [mix(300, 220, path('M20 70 0 10 130 30 150 70 170 30 300 10 280 70z', '#c99055'), rect(20, 70, 260, 150, '#dfa96b', 6), [print('天文级', 60), 150, 146]), 1400, 2800, 400, -4], // biome-ignore format: a row
);
/**
 * The den paints its window bare. The curtains are a drawing of their own, so they can be placed
 * over it and changed without redrawing the room.
 */
export const drapes = curtains(C.amber, 560, 500);
export const telescope = emoji('telescope');
export const phone = emoji('telephone');

/** A lit room behind a window. */
const lodging = (wall: string, ...inside: (Part | string)[]): Art =>
  cropped(mix(380, 400, rect(0, 0, 380, 400, wall) + oval(190, 0, 220, 120, light(0.3)), ...inside));
/**
 * Used twice: in the man's hand and alone as evidence, so both show the same belt. The red marks
 * are painted after the strap, or the strap would cover them.
 */
const belt = art(260, 150, line('M40 110q60-110 130-60t-10 70q-50 0-20-40t110 0', C.walnut, 24) + line('M176 56q22 22 8 44M228 70l22 10', '#c4162a', 24) + rect(12, 90, 52, 46, 'none', 8, { stroke: C.yellow, 'stroke-width': 10 })); // biome-ignore format: a drawing
const brute = husband.as({ arms: ['hip', 'high'], holds: { right: [belt, 130, -60, 0.15, 0.75] } });
/**
 * The pose for two pictures. The window of the fight changes hair and arms, turns her away and
 * shows a mere silhouette; the evidence keeps the hair and adds bandage and plaster.
 */
const cowering = wife.as({ posture: 'kneel', arms: ['head', 'head'] });
/**
 * In his window the bathtub is painted after him and hides his lower part. The tub is 420 wide in
 * a room of 380, so its ends are cropped.
 */
const bather = doll('uncle', { hat: 'shower', wear: 'towel', on: ['beard'], mood: 'kiss', arms: ['wave', 'show'], holds: { right: 'microphone' } }); // biome-ignore format: a doll

export const windows = {
  情侣: lodging(C.blush, [doll('man', { wear: 'shirt', mood: 'shy', facing: 'right', arms: ['down', 'give'], holds: { right: 'rose' } }), 110, 260, 240], [doll('woman', { hair: 'ponytail', mood: 'love', arms: ['cheeks', 'cheeks'] }), 280, 266, 230], [emoji('revolving-hearts'), 194, 70, 90]),
  主播: lodging('#b08ae0', oval(190, 170, 140, 140, 'none', { stroke: C.white, 'stroke-width': 22 }), [doll('woman', { hair: 'wavy', hairColor: HAIR.blond, hat: 'cat', wear: 'dress', mood: 'wink', arms: ['heart', 'heart'] }), 190, 250, 250], line('M320 400V300', C.ink, 10), [emoji('mobile-phone'), 320, 280, 90], rect(14, 14, 120, 44, C.red, 22), [print('直播中', 30, C.white), 74, 36]),
  痴汉: lodging('#55707a', [doll('man', { hair: 'messy', wear: 'coat', on: ['sunglasses'], mood: 'hungry', arms: ['show', 'show'], holds: { left: [emoji('socks'), 110] } }), 150, 260, 250], line('M206 290 350 40V150', C.butter, 7), [emoji('socks'), 336, 186, 80]),
  洗澡: lodging(C.sky, [shower(), 320, 190, 150], [bather, 180, 230, 250], [bathtub(), 190, 350, 420], [emoji('musical-notes'), 56, 80, 70]),
  家暴: lodging('#d9614f', [silhouette(brute), 120, 240, 240], [silhouette(cowering.as({ hair: 'bun', arms: ['cheeks', 'cheeks'], facing: 'back' })), 290, 290, 200, 14], [emoji('anger-symbol'), 50, 60, 70]),
}; // biome-ignore format: a table
/** Its shadow promises somebody else. */
export const showerCurtain = lodging('#ffd9e6', [silhouette(doll('woman', { hair: 'wavy', build: 'slim', wear: 'evening', arms: ['hip', 'high'] }), '#b9788f'), 190, 220, 250], line(many(7, (i) => `M${30 + i * 54} 20V400`), light(0.35), 12), rect(0, 0, 380, 16, C.silver)); // biome-ignore format: a drawing
export const drawnCurtain = lodging(
  '#7a2f3f',
  line(
    many(8, (i) => `M${24 + i * 48} 0V400`),
    dark(0.25),
    14,
  ),
);

/** The house across the street, and what does not count in its windows. These lie 450 apart, its floors 518. */
export const facade = art(
  SIZE.w,
  SIZE.h,
  rect(0, 0, 2000, 3300, '#221a45') + many(40, (i) => oval((i * 487) % 2000, 200 + ((i * 313) % 1500), 5, 5, C.butter)) +
    oval(1500, 620, 80, 80, C.butter) +
    rect(280, 850, 1440, 2450, '#6a5680') + rect(250, 810, 1500, 60, '#4c3d63', 10) +
    line(many(48, (i) => `M280 ${900 + i * 50}H1720`), dark(0.12), 4) +
    line('M775 870V3300M1225 870V3300', '#4c3d63', 14),
); // biome-ignore format: a drawing
const frame = centred(428, 444, rect(-202, -212, 404, 424, C.lilac, 8), rect(-190, -200, 380, 400, C.night), rect(-214, 200, 428, 22, C.mist, 8)); // biome-ignore format: a drawing
export const frontage: Part[] = [
  ...Array.from({ length: 12 }, (_, i): Part[] => {
    // Three windows to a floor, four floors: the remainder of i gives the column, the quotient the
    // floor. For i = 4 that is (1000, 1650). The four rooms listed further down sit on the points
    // of 1, 3, 7 and 8 and are painted after the frames. A room is 380 by 400, exactly the dark
    // opening of a frame, so a change to this grid has to be carried over to their written
    // positions.
    const [x, y] = [550 + (i % 3) * 450, 1132 + Math.floor(i / 3) * 518];
    // Odd windows get an air conditioner 262 below their middle, just under the sill, which ends
    // at 222; for i = 1 it is at (1090, 1394). Even ones add an empty list, which vanishes in the
    // spread. The flat() after this takes away one level only, the list per window. A Part is
    // itself a list, so flattening deeper would tear it apart.
    return [[frame, x, y], ...(i % 2 ? [[lit(airConditioner(), 'night'), x + 90, y + 262, 170] as Part] : [])];
  }).flat(),
  [lodging(C.night, [emoji('zzz'), 250, 150, 130]), 1000, 1132],
  [lodging(C.butter, [doll('granny', { mood: 'asleep' }), 130, 290, 220], stand(plant(), 300, 410, 150)), 550, 1650],
  [lodging('#3d3560', [clothesline(), 190, 150, 380]), 1000, 2168],
  [lodging(C.mint, [word('出租', { font: 'text', color: C.red }), 190, 190, 220, -6]), 1450, 2168],
]; // biome-ignore format: a table

/** The flat, what stands in it, and the last light on all of it. */
export const ruin = lit(
  mix(
    SIZE.w,
    SIZE.h,
    room({ ...SIZE, edge: 1600, wall: '#b9b7a0', paper: 'shabby', ground: '#c9b59a', ceiling: 'plaster' }).svg,
    rect(760, 1060, 240, 280, light(0.4)) + oval(880, 1040, 8, 8, C.ink),
  ),
  'dusk',
);
/**
 * The rows are written as plain parts, then the map takes the drawing out of each, tints it with
 * the dusk of the room and puts it back with its place unchanged. Being separate from ruin, the
 * pieces miss the tint given there; without this step they would look too bright against the wall.
 */
export const furniture = [
  stand(door(C.wood), 470, 1602, 340),
  stand(cabinet(C.wood), 1350, 1680, 520),
  stand(sofa(C.jade), 860, 1780, 560),
  stand(floorLamp(C.rose, false), 1720, 1720, 200),
  stand(chair(), 1500, 2440, 220),
  stand(table(C.walnut), 880, 2230, 520),
].map(([piece, ...place]): Part => [lit(piece, 'dusk'), ...place]);
/**
 * In a centred drawing (0, 0) is the middle, so a glow of radius 700 just reaches the edges of the
 * 1400 square and is not cut off.
 */
export const lastLight = centred(1400, 1400, glow(0, 0, 700, C.butter, 0.2));
/**
 * The empty lists are overrides: they take away his stubble and the sky blue of her sweater, which
 * the variants would otherwise inherit. The broken wedding picture in the evidence frames this
 * drawing and runs its cracks over the frame.
 */
const newlyweds = mix(300, 260, rect(0, 0, 300, 260, C.blush), [husband.as({ wear: 'suit', on: [], mood: 'happy' }), 96, 160, 170], [wife.as({ wear: 'wedding', hat: 'flower', colors: [], mood: 'happy' }), 210, 164, 165]); // biome-ignore format: a drawing
export const evidence = {
  皮带: belt,
  离婚协议书: paper('离婚\n协议书', 170, 200),
  结婚照: mix(300, 260, picture(newlyweds, 300, 260, C.yellow).svg, line('M160 20l-24 60 30 40-26 60 16 60M136 80 70 100M166 120l70-30', C.white, 7)),
  酒瓶: mix(300, 200, [emoji('bottle-with-popping-cork'), 70, 100, 170, 40], [emoji('sake'), 160, 120, 140], [emoji('beer-mug'), 250, 150, 100, 80]),
  伤情鉴定书: paper('伤情\n鉴定书', 170, 200, { color: C.wine }),
  电视: mix(360, 256, television().svg, rect(12, 12, 336, 186, C.navy, 6), [cracks(C.white), 200, 104, 190]),
  女人: cowering.as({ arms: ['cross', 'cross'], mood: 'wronged', hat: 'bandage', on: ['plaster'] }),
  男人: brute,
}; // biome-ignore format: a table
export const camcorder = mix(240, 440, line('M120 170 30 436M120 170V436M120 170l90 266', C.ink, 12), [emoji('video-camera'), 120, 110, 220], oval(196, 50, 12, 12, C.red)); // biome-ignore format: a drawing

const form = (title: string, rows: string, mark: string): Art =>
  mix(
    560,
    720,
    rect(0, 0, 560, 720, C.paper, 12) + line('M50 150H510', C.wine, 6),
    [print(title, 76), 280, 84],
    [print(rows, 42, C.ink, { gap: 0.7 }), 280, 340],
    [stamp(mark), 350, 600, 280, -10],
  );
/**
 * The large sheets for the two small papers in the evidence. The keys are the same there and in
 * the documents list, so a further document needs an entry under one name in all three. In the
 * rows a line break starts a new line of print, and the stamp comes last so that it lies over the
 * text.
 */
export const pages = {
  离婚协议书: form('离婚协议书', '女方自愿放弃全部财产\n只求尽快离婚\n女方：已签字\n男方：休想', '第五份'),
  伤情鉴定书: form('伤情鉴定书', '三月：手臂挫伤\n六月：肋骨骨折\n九月：头部外伤\n自述：不小心摔的', '外力所致'),
};

/** He looks straight into the telescope. */
export const glare = cropped(mix(400, 400, rect(0, 0, 400, 400, '#4a0a1c'), clip(oval(200, 200, 196, 196, '#000'), focus('#160d28', 400, 400).svg), [husband.as({ mood: 'evil', eyes: 'bloody', skin: SKINS.pale }), 200, 290, 480], [word('好看吗？', { font: 'brush', color: C.red, edge: [C.night, 8] }), 206, 340, 190])); // biome-ignore format: a drawing
export const rage = art(520, 900, rect(0, 0, 520, 900, '#4a0a1c'));

/** Help has come. */
export const rescue = mix(
  560,
  400,
  glow(150, 210, 150, C.blue, 0.6) + glow(380, 200, 180, C.butter, 0.4) + oval(280, 372, 270, 22, light(0.14)),
  stand(emoji('oncoming-police-car'), 130, 376, 230),
  stand(doll('woman', { hair: 'bun', hat: 'police', wear: 'police', arms: ['down', 'give'], facing: 'right' }), 310, 380, 220), // biome-ignore format: a row
  stand(wife.as({ mood: 'moved', hat: 'bandage', arms: ['heart', 'heart'] }), 450, 380, 210),
);

/** The rim of the glass. */
export const eyepiece = art(
  800,
  800,
  oval(400, 400, 365, 365, 'none', { stroke: C.navy, 'stroke-width': 16 }) +
    line('M400 44v36M400 720v36M44 400h36M720 400h36', light(0.6), 4),
);
/**
 * Sixty marks, 6 degrees apart, around the middle (370, 370). They end at radius 356, inside the
 * 740 square; those divisible by 5 begin at 306 and the others at 334, which makes twelve long
 * marks of 50 among short ones of 22. For i = 0 the mark runs from (676, 370) to (726, 370).
 */
export const dial = art(740, 740, line(many(60, (i) => { const [c, s, r] = [Math.cos((i * Math.PI) / 30), Math.sin((i * Math.PI) / 30), i % 5 ? 334 : 306]; return `M${370 + c * r} ${370 + s * r}L${370 + c * 356} ${370 + s * 356}`; }), C.yellow, 6)); // biome-ignore format: a drawing

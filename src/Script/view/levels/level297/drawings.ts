/*
 * Draws the people, the three places and the hidden things of a masseuse's visit. Small drawings
 * are built into larger ones by mix, which takes a width, a height and then layers, later ones
 * lying over earlier. A layer is raw SVG or a list of a drawing, its middle, and where needed a
 * width and a turn in degrees. The places share one size, and the prefab sets live pieces over
 * them, so positions here and there have to agree.
 */
import {
  type Art, art, bathtub, bin, blood, C, cabinet, ceilingLamp, clock, clownFace, cracks, curtains, dark, doll, door, drawers, emoji,
  footprints, HAIR, handprint, light, line, lit, many, mirror, mix, oval, paper, path, picture, pillBottle, pillow, plant, print,
  put, rect, room, SKINS, shining, shower, silhouette, sofa, stand, table, tableLamp, toilet, wardrobe, washbasin, whip, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { secret } from '#script/view/kinds/Xray/prefab.ts';

/**
 * The base figure. The caller at the door and the masseuse in the flat are variants of it, so a
 * change of hair or clothes here reaches them too.
 */
export const masseuse = doll('aunt', {
  hair: 'bun',
  on: ['earrings'],
  hairColor: HAIR.brown,
  wear: 'servant',
  colors: ['#d9799b', C.plum],
});
export const caller = masseuse.as({ arms: ['wave', 'down'], holds: { right: 'briefcase' }, mood: 'happy' });
/**
 * The clown is this doll with other hair, posture and arms, so a change to the striped violet
 * shirt changes him as well.
 */
export const client = doll('man', { hair: 'curly', hairColor: C.red, wear: 'striped', colors: [C.violet], mood: 'proud', posture: 'sit', arms: ['lap', 'lap'] }); // biome-ignore format: a doll
/** The same hair and the same shirt. */
export const clown = mix(300, 470, [client.as({ hair: 'bald', posture: 'stand', arms: ['grab', 'grab'] }), 150, 245], [clownFace(), 150, 150, 270]); // biome-ignore format: a doll

export const taunt = word('敢碰我吗？', { font: 'brush', color: C.yellow, edge: [C.night, 12] });

/** Every place is 1700 x 3300, its middle at (850, 1650), and goes on beside that on a tablet. */
const SIZE = { w: 1700, h: 3300 };
/**
 * Spread into the three rooms so that wall and floor go on sideways by 300, with nothing added
 * vertically. The mix around each room still has the width of SIZE.
 */
const WIDER = { ...SIZE, around: [300, 0] } as const;

/**
 * The hall sets it down twice, each time over a shadow oval that has to be painted first. The
 * second shoe, i = 1, lands 150 to the right and 90 lower, at (530, 2730).
 */
const clownShoe = art(380, 180, path('M250 10h100l16 140H60Q0 150 6 96t90-46q70 30 154 10z', C.red) + rect(14, 142, 358, 30, C.white, 14) + oval(300, 14, 50, 13, C.night) + oval(214, 56, 30, 30, C.yellow)); // biome-ignore format: a drawing
export const hall = mix(
  SIZE.w,
  SIZE.h,
  room({
    ...WIDER,
    edge: 2250,
    wall: '#5f7d78',
    paper: 'stripes',
    ground: '#8a6752',
    skirt: '#c9bda6',
    ceiling: 'plaster',
  }).svg,
  path('M760 200H940L1400 2250H300z', light(0.08)),
  [clock(11, 50, C.walnut), 300, 960, 200],
  [paper('寻人\n按摩师', 220, 260, { color: C.wine }), 280, 1800, 240, -5],
  rect(130, 1130, 280, 30, C.walnut, 10),
  line('M240 1150v42M176 1236 240 1192l64 44', C.oak, 12),
  [emoji('coat'), 240, 1350, 340],
  line('M1450 1900q30-260-67-515', C.white, 5),
  [emoji('balloon'), 1460, 1260, 300],
  stand(cabinet(C.walnut, 300, 300, 2), 1460, 2320, 400),
  path('M500 2290H1200L1270 2520H430z', C.wine),
  [word('欢迎光临', { color: C.butter }), 850, 2400, 480],
  many(
    2,
    (i) => oval(380 + i * 150, 2724 + i * 90, 200, 24, dark(0.2)) + put(clownShoe, 380 + i * 150, 2640 + i * 90, 380),
  ),
);
/**
 * The peephole is a dark disc of radius 6 over a yellow one of radius 11, which leaves a yellow
 * ring 5 wide. Painted the other way round, the yellow would cover the dark.
 */
export const frontDoor = mix(
  260,
  500,
  door(C.wood).svg,
  oval(130, 110, 11, 11, C.yellow) + oval(130, 110, 6, 6, C.night),
);
/**
 * Made of the same wood as frontDoor. The prefab gives both the same spot and width, so swapping
 * one for the other looks like one door opening.
 */
export const openDoor = door(C.wood, { open: true, behind: '#f0d9a8' });

/**
 * Painted into the flat and also placed as a live piece by the prefab, as the closet is. The
 * nightstand and the drapes exist only as live pieces, because those are visible from the start.
 */
export const dresser = cabinet(C.oak, 460, 240, 2);
export const closet = wardrobe(C.wood);
export const nightstand = drawers(C.oak, { rows: 2 });
export const drapes = curtains('#3f8f86');

/**
 * A drawing point (x, y) is the scene point (x - 850, 1650 - y). The dresser at (800, 1510) is
 * therefore at (-50, 140) for the prefab, which puts its live copy there at the same width of 520;
 * move one without the other and the furniture jumps when the copy appears. The table lamp stands
 * on the live nightstand, whose middle is (1420, 2010) here, so those two belong together as well.
 */
export const flat = mix(
  SIZE.w,
  SIZE.h,
  room({ ...WIDER, edge: 1600, wall: '#e6cfa3', paper: 'dots', ground: '#b98a62', ceiling: 'plaster' }).svg,
  path('M480 2130H1260L1380 2560H360z', '#6d5a94') +
    path('M520 2170H1220L1310 2520H430z', 'none', { stroke: C.lilac, 'stroke-width': 10 }),
  [dresser, 800, 1510, 520],
  [closet, 1370, 1320, 440],
  [sofa('#5b8fb9'), 410, 1900, 640],
  stand(tableLamp(C.amber), 1420, 1905, 170),
  stand(table(C.walnut, 520, 170), 420, 2900, 620),
  [emoji('teacup-without-handle'), 620, 2650, 130],
  stand(plant(), 1480, 3150, 180),
);
/**
 * Takes its colour as an argument because the prefab needs two lamps, a yellow and a red one, as
 * states of one node.
 */
export const lamp = (color: string): Art => ceilingLamp(color, 1100);
/** Written on the wall, for the dark. */
export const scrawl = word('哈哈哈哈', { font: 'brush', color: '#c4162a' });

/**
 * The seven curls are 0.524 radians apart, about 30 degrees, and run over the top of the head: i =
 * 0 is at the left (48, 90), i = 3 at the top (110, 32), i = 6 at the right (172, 90). The face is
 * painted after them and covers their inner halves.
 */
const bust = mix(220, 320, rect(40, 270, 140, 50, C.silver, 8), path('M20 270q0-80 90-84 90 4 90 84z', C.mist), many(7, (i) => oval(110 + Math.cos(3.14 + i * 0.524) * 62, 90 + Math.sin(3.14 + i * 0.524) * 58, 28, 28, C.lilac)), oval(110, 116, 66, 80, C.mist), line('M74 110q12 10 24 0M122 110q12 10 24 0M110 118v22M94 162h32', C.steel, 6)); // biome-ignore format: a drawing
const envelope = mix(260, 190, rect(0, 10, 260, 180, C.butter, 10), line('M8 20 130 120 252 20', C.oak, 8));
/** A plait, a ponytail and curls, each with its ribbon still on. */
const tresses = art(150, 190, many(5, (i) => oval(32 + (i % 2) * 8, 62 + i * 22, 15, 16, HAIR.brown)) + path('M66 46h18q26 60 8 130l-10-24-8 28-10-26-10 18Q44 100 66 46', HAIR.blond) + many(5, (i) => oval(112 + (i % 2) * 12, 64 + i * 22, 12, 12, 'none', { stroke: HAIR.black, 'stroke-width': 10 })) + many(3, (i) => put(emoji('ribbon'), 34 + i * 41, 44, 40))); // biome-ignore format: a drawing

export const secrets = {
  皮鞭: secret(pillow(C.yellow), [whip(), 60, 56, 104]),
  雕像: secret(bust, [emoji('skull'), 110, 116, 150], line(`M110 190v76${many(3, (i) => `M60 ${216 + i * 22}q50-22 100 0`)}`, C.white, 10)),
  水费单: secret(envelope, [paper('水费单\n999 吨', 220, 150, { color: C.red }), 130, 98, 220, -5]),
  头发: secret(bin(C.steel), tresses.svg),
  面具: secret(picture(mix(300, 400, [doll('man', { hair: 'curly', hairColor: C.red, wear: 'suit', mood: 'smug' }), 150, 200]), 220, 260), [clownFace(), 110, 126, 210]),
  马桶: secret(toilet(), rect(36, 30, 118, 76, '#c4162a', 12) + oval(95, 146, 68, 22, '#c4162a'), [blood(), 95, 214, 90]),
}; // biome-ignore format: a table

export const pills = mix(300, 200, [pillBottle(), 80, 100, 130], [pillBottle(), 220, 104, 124, 12]);
/**
 * The prefab shows this 420 wide on the middle of the 520 wide dresser, which leaves 50 free at
 * either side.
 */
export const dresses = mix(420, 200, [emoji('dress'), 90, 100, 190, -10], [emoji('womans-clothes'), 220, 100, 170], [emoji('kimono'), 340, 100, 180, 10]); // biome-ignore format: a drawing
/** As a butcher hangs it: four lobes. */
const liver = art(
  110,
  140,
  many(4, (i) => {
    // The outline begins at (0, 0), the top of the lobe, so a rotation about the origin swings it
    // from that point.
    const lobe = path('M0 0C-18 10-26 66-19 94Q-1 120 18 94C25 66 18 10 0 0', i % 2 ? '#8c2a35' : '#7d2430', {
      stroke: '#561620',
      'stroke-width': 4,
    });
    // The lobe is turned first and then moved to (55, 14), so the four fan out from one point. The
    // wide angles come first and the narrow pair lies over them. The table has one angle for each
    // i; a fifth lobe would read undefined and give an invalid rotation.
    return `<g transform="translate(55 14) rotate(${[23, -23, 8, -7][i]})">${lobe + line('M-10 34q-4 22 0 40', light(0.3), 6)}</g>`;
  }),
);
/**
 * Two rails with three hooks each: the remainder of i picks the column, the quotient the rail. For
 * i = 4 the hook hangs at x 170 from y 204 to 244, with its liver around y 302. The liver is
 * painted after its hook and covers the end of it.
 */
export const offal = mix(340, 380, line('M10 14H330M10 204H330', C.silver, 12), many(6, (i) => line(`M${62 + (i % 3) * 108} ${14 + Math.floor(i / 3) * 190}v40`, C.silver, 6) + put(liver, 62 + (i % 3) * 108, 112 + Math.floor(i / 3) * 190, 100))); // biome-ignore format: a drawing
export const prints = mix(360, 320, [handprint(), 90, 110, 160, -18], [handprint(), 270, 100, 150, 16], [handprint(), 186, 230, 140]); // biome-ignore format: a drawing

export const bill = mix(
  560,
  700,
  rect(0, 0, 560, 700, C.paper, 14) + rect(0, 0, 560, 130, C.blue, 14),
  [print('水费催缴单', 72, C.white), 280, 66],
  [print('常住人口：1 人\n上月用水：3 吨', 48, C.ink, { gap: 0.5 }), 280, 240],
  [print('本月：999 吨', 76, C.red), 280, 410],
  [print('用水高峰：凌晨三点', 44), 280, 530],
  [handprint(), 470, 620, 110, 20],
);

/**
 * The moonlight tints the inner mix as a whole, fittings and footprints included. The pale beam is
 * laid over the result, outside lit, so that it keeps its own colour. On the mirror the order
 * counts too: the clown's silhouette lies on the glass and the cracks run over both.
 */
export const bathroom = mix(
  SIZE.w,
  SIZE.h,
  lit(
    mix(
      SIZE.w,
      SIZE.h,
      room({
        ...WIDER,
        edge: 1700,
        wall: '#4f8fa8',
        paper: 'tiles',
        floor: 'tiles',
        ground: '#7d8fa3',
        ceiling: 'lights',
      }).svg,
      [mirror(260, 330), 560, 1030, 340],
      [silhouette(clownFace(), dark(0.3)), 590, 1060, 170],
      [cracks(), 520, 1000, 240],
      stand(washbasin(), 560, 1760, 380),
      [shower(), 1400, 1200, 330],
      stand(bathtub({ foam: false }), 1170, 1900, 780),
      [shining(footprints(6, '#8f1426')), 960, 2180, 620, 115],
      oval(800, 2470, 80, 36, C.steel) + line('M750 2460h100M750 2480h100', C.night, 8),
      stand(emoji('bucket'), 330, 2900, 300),
    ),
    'moonlight',
  ).svg,
  path('M700 200H1000L1500 1700H200z', light(0.07)),
);
export const toolbox = emoji('toolbox');
/**
 * The dash pattern of 2 on and 20 off breaks the outline of the bar into short marks that read as
 * teeth. The orange body is painted after bar and handle to hide where they end.
 */
export const chainsaw = art(440, 200, rect(170, 76, 264, 70, C.silver, 35) + line('M190 76H400a35 35 0 0 1 0 70H190', C.ink, 12, { 'stroke-dasharray': '2 20' }) + line('M60 70V20H150V70', C.ink, 18) + rect(10, 60, 190, 116, C.orange, 26) + line('M44 100h70M44 128h70', C.ink, 10)); // biome-ignore format: a drawing
export const sheeting = art(700, 380, path('M20 190Q150 170 220 90q100-130 220-10 60 90 240 110l14 170-110-30-100 44-130-40-130 40-110-44L6 360z', '#5aa7d6') + line('M240 130q-30 100-60 180M440 120q30 100 70 190M340 60v220', light(0.3), 12)); // biome-ignore format: a drawing
const stranger = doll('woman', { hair: 'bob', skin: SKINS.ghost, mood: 'dead' });
/**
 * Puts together only the head layers of the doll, from the back to the front, so no body is drawn.
 * The order is the paint order: with 'behind' last, the back layer would cover the face.
 */
export const head = art(300, 270, stranger.part('behind').svg + stranger.part('head').svg + stranger.part('eyes').svg + stranger.part('mouth').svg + stranger.part('over').svg); // biome-ignore format: a drawing

/** The upper lid. */
export const lid = art(240, 130, path('M0 0H240V130Q120 76 0 130z', '#160d28'));

/*
 * Builds the artwork for level 292: the people, the three places they are seen in, and the smaller
 * things laid over those places. Shapes from the kit are stacked with mix and art, later ones over
 * earlier ones, so the order of arguments decides what covers what. The constants are built from
 * one another as the module loads, so a drawing must stand below those it uses. The table of
 * secrets pairs each cover with what the lens shows behind it, and both the scene and the answer
 * strip take their pictures from there.
 */
import {type Art, 
  arrow, art, bathtub, blood, box, C, cracks, cropped, dark, doll, door, drawers, emoji, footprints, glow, light, line, lit,
  lockers, many, mirror, mix, oval, path, picture, plant, print, rect, room, SKINS, shower, stand, tag, television, whip, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { secret } from '#script/view/kinds/Xray/prefab.ts';

/**
 * She faces right because the scene puts her at x -430, left of the door at x 300. The cover takes
 * this same doll in a scared mood, so a change of clothes here shows there too.
 */
export const cleaner = doll('aunt', { wear: 'apron', colors: [C.jade], arms: ['hip', 'show'], holds: { right: 'duster' }, mood: 'sulky', facing: 'right' }); // biome-ignore format: a doll
export const boss = doll('uncle', { hair: 'slick', wear: 'suit', on: ['moustache'], arms: ['behind', 'behind'], mood: 'happy' }); // biome-ignore format: a doll
export const unmasked = boss.as({ mood: 'evil', skin: SKINS.ghost, arms: ['grab', 'raise'], holds: { right: 'axe' } });

/** Every place is 1900 x 3300, its middle at (950, 1650). */
const SIZE = { w: 1900, h: 3300 };
/**
 * The point (x, y) is the middle of the bowl's rim, and the light opens upwards from it. For (640,
 * 1080) the beam is 80 wide at the rim, from 600 to 680, and 300 wide at y 750, from 490 to 790.
 * The bowl comes second so that it covers the foot of the beam.
 */
const sconce = (x: number, y: number): string =>
  path(`M${x - 40} ${y}l-110-330h300l-110 330z`, 'rgba(255,222,167,0.16)') +
  path(`M${x - 60} ${y}h120l-30 70h-60z`, C.yellow);
/**
 * Room numbers share one font and colour; only the size and tilt are set where a plate is hung.
 */
const plate = (number: string): Art => tag(number, C.walnut, { font: 'digits' });
/**
 * A board on two legs: the outline steps up to y 250 between the feet at y 300, which leaves the
 * gap under it.
 */
const caution = mix(220, 300, path('M50 0H170L216 300H176l-10-50H54l-10 50H4z', C.yellow), [print('小心\n地滑', 56), 110, 130]); // biome-ignore format: a drawing
export const shoe = emoji('high-heeled-shoe');

/**
 * The room is drawn larger than the frame it is mixed into, 2150 x 3560 around the same middle, so
 * it sticks out by 125 at the sides and 130 above and below. That is why the carpet starts at x
 * -125 and ends at 2025. The things standing in it are still placed in the 1900 x 3300 frame. The
 * floor edge of 1980 counts from the top of the larger room, so in this frame it lies at y 1850.
 */
const corridor = mix(
  SIZE.w,
  SIZE.h,
  [room({ w: 2150, h: 3560, edge: 1980, wall: '#5a4a7d', panels: '#3d2b4a', skirt: '#a58a6a', floor: 'carpet', ground: '#47335c', ceiling: 'beams' }), 950, 1650], // biome-ignore format: a room
  rect(-125, 2130, 2150, 760, '#1f5a5c') + line('M-125 2170H2025M-125 2850H2025', C.amber, 12),
  many(8, (i) => path(`M${i * 300 - 100} 2400l90 110-90 110-90-110z`, 'rgba(249,194,60,0.25)')),
  sconce(640, 1080) + sconce(1560, 1080),
  stand(lit(door(C.wood), 'dusk'), 230, 1852, 500),
  [plate('403'), 230, 810, 170],
  [plate('404'), 745, 950, 190, 7],
  [tag('安全出口 →', C.jade), 1455, 720, 300],
  stand(lit(plant(), 'dusk'), 1680, 1960, 300),
  stand(caution, 820, 2860, 260),
  stand(emoji('bucket'), 280, 2680, 260),
);
/** As large as the largest screens. */
export const hallway = mix(2150, 3560, [corridor, 1075, 1780]);
/**
 * One closed door serves both rooms: the way in from the corridor and the door that is seen from
 * inside.
 */
export const roomDoor = door(C.wood);
/**
 * Second state of the corridor door. The script switches to it in the same step that makes the
 * door answer a tap, so the arrow is seen only once it can be followed. Its box of 260 x 500 fixes
 * how tall it gets in the scene: 520 wide makes it 1000 tall.
 */
export const ajar = mix(260, 500, door(C.wood, { open: true, behind: '#5c0f24' }).svg, glow(160, 280, 90, C.red, 0.5), [arrow(C.yellow), 165, 130, 110, 90]); // biome-ignore format: a drawing
/** Torn out of the door's frame, it hangs by its wires. */
export const brokenLock = mix(200, 220, [cracks(C.butter), 80, 80, 170], rect(46, 20, 56, 100, C.night, 8), line('M64 60q40 10 44 40', C.red, 6) + line('M84 44q44 14 44 56', C.sky, 6), `<g transform="rotate(-22 120 140)">${rect(88, 84, 64, 126, C.silver, 12) + rect(100, 98, 40, 28, C.red, 6) + line('M120 164H56', C.amber, 20)}</g>`); // biome-ignore format: a drawing
export const seepage = art(520, 230, path('M130 0H400q10 50 70 70t20 80-150 50-210 20T10 150t70-80 50-70', '#c7758f') + path('M190 0h140q0 70 40 100t-90 50-110-50 20-100', '#b03a5b') + line('M70 150q30 30 90 30M400 150l40-10', light(0.5), 10)); // biome-ignore format: a drawing

export const suite = mix(
  SIZE.w,
  SIZE.h,
  room({ ...SIZE, edge: 1550, wall: '#4b5680', paper: 'checks', skirt: '#d9c7a6', floor: 'carpet', ground: '#6b4f66', ceiling: 'plaster' }).svg, // biome-ignore format: a room
  [
    cropped(room({ w: 800, h: 1060, edge: 860, wall: '#6f9ca8', paper: 'tiles', floor: 'tiles', ground: '#c4d3dc' })),
    400,
    1220,
  ],
  rect(790, 680, 24, 1070, C.silver) + rect(0, 676, 814, 24, C.silver),
  [shower(false), 690, 1180, 240],
  [mirror(), 360, 1020, 220],
  [picture(emoji('sunrise-over-mountains'), 260, 190), 1070, 1340, 280, -5],
  rect(300, 1760, 840, 330, C.walnut, 50) + rect(340, 1796, 760, 260, '#a34a5e', 36),
  path('M330 1980H1110L1180 2560H260z', C.mist) + rect(250, 2540, 940, 80, C.walnut, 20),
  [lit(footprints(5, '#4a1c30'), 'dusk'), 1480, 1760, 420, -60],
  [emoji('thong-sandal'), 1010, 2800, 170, 30],
  stand(plant(), 1700, 3150, 220),
);
/**
 * The white band is the turned-down edge at the top, and the hand is laid over this drawing at
 * (460, 190) in the answer. In the scene the hand is a part of its own, so moving the quilt there
 * means moving the hand with it.
 */
export const quilt = art(900, 460, path('M70 20H830L896 420q0 36-40 36H44q-40 0-40-36z', '#e9d9b8') + rect(60, 0, 780, 80, C.white, 36) + path('M26 290H874l14 90H12z', C.wine) + line('M330 200q130-110 300 0', dark(0.14), 14)); // biome-ignore format: a drawing
const fingers = many(4, (i) => rect(20 + i * 46, i % 3 ? 4 : 18, 40, 124, SKINS.ghost, 20, { stroke: '#7d93b5', 'stroke-width': 5 }) + rect(28 + i * 46, i % 3 ? 86 : 100, 24, 34, C.plum, 11)); // biome-ignore format: a drawing
/** It lies under the quilt. */
export const hand = art(220, 330, rect(18, 70, 182, 120, SKINS.ghost, 44) + rect(66, 160, 84, 170, SKINS.ghost, 20) + fingers); // biome-ignore format: a drawing

const cushion = art(380, 200, rect(4, 10, 372, 180, C.white, 70) + line('M60 150q130 30 260 0', dark(0.08), 10));
/**
 * Wrapped in a box of its own, so that the case below can place and turn it like any other
 * drawing.
 */
const saw = mix(300, 300, [emoji('carpentry-saw'), 150, 150, 300]);
/**
 * The outline runs clockwise from the left end, along the top to the head at the right and back
 * along the bottom. The lower half mirrors the upper one about y 110: the waist lies at y 44 and
 * 176, the neck at 80 and 140. Move a point on one side and its partner has to move as well.
 */
const CASE =
  'M14 110Q14 14 104 14q46 0 70 30 18 12 36 0 50-14 70 36H390l14-12h30q18 0 18 18v48q0 18-18 18H404l-14-12H280q-20 50-70 36-18-12-36 0-24 30-70 30Q14 206 14 110';
/**
 * The handle comes first and so lies behind the case, while the shine, the clasps and the stickers
 * come after it and stay visible. The picture of a guitar on the outside names the expected
 * content; the saw is added only in the table of secrets.
 */
const guitarCase = mix(460, 220, line('M150 190v22h80v-26', C.silver, 10), path(CASE, C.night, { stroke: C.silver, 'stroke-width': 10 }), line('M44 84q16-40 62-42', light(0.3), 10), rect(70, 186, 26, 26, C.amber, 5) + rect(320, 126, 26, 26, C.amber, 5), [emoji('guitar'), 130, 112, 120, 45], [emoji('star'), 236, 108, 50]); // biome-ignore format: a drawing
const vase = mix(220, 340, [emoji('tulip'), 80, 70, 130, -14], [emoji('tulip'), 140, 66, 130, 14], path('M70 110h80q-10 30 30 70 50 70-20 156H60q-70-86-20-156 40-40 30-70', C.sky), line('M34 230H186', C.blue, 14)); // biome-ignore format: a drawing
const coil = art(200, 160, many(4, (i) => oval(100, 50 + i * 20, 76, 34, 'none', { stroke: i % 2 ? C.butter : C.oak, 'stroke-width': 16 })) + line('M170 110q30 20 10 44', C.butter, 16)); // biome-ignore format: a drawing

export const secrets = {
  浴缸: secret(bathtub(), path('M50 110H550q-10 130-130 140H180Q60 240 50 110', '#c4162a'), many(5, (i) => oval(110 + i * 95, 104, 34, 24, '#e5485a')), [emoji('duck'), 300, 66, 110]),
  木工锯: secret(guitarCase, [saw, 210, 110, 280, -45]),
  枕头: secret(cushion, oval(190, 100, 84, 88, '#c9b28f'), oval(158, 78, 18, 24, C.walnut) + oval(222, 78, 18, 24, C.walnut) + oval(190, 140, 24, 34, C.walnut)),
  注射器: secret(drawers(C.wood, { rows: 2 }), [emoji('syringe'), 150, 116, 210, 20]),
  酒杯: secret(emoji('tumbler-glass'), [emoji('cigarette'), 13, 13, 18, 60], [emoji('cigarette'), 20, 14, 18, -60]),
  麻绳: secret(emoji('luggage'), [coil, 16, 19, 20]),
  电视: secret(television(emoji('musical-notes')), rect(12, 12, 336, 186, C.night, 6), [emoji('face-screaming-in-fear'), 110, 90, 140], [emoji('speaker-high-volume'), 260, 80, 110], [print('音量 100', 44, C.red), 240, 168]),
  鞭子: secret(vase, [whip(), 110, 226, 200]),
}; // biome-ignore format: a table
export const darkDoor = door(C.wood, { open: true });

/** The linen room as the camera sees it. */
export const footage = mix(
  SIZE.w,
  SIZE.h,
  lit(
    mix(
      SIZE.w,
      SIZE.h,
      room({ ...SIZE, edge: 1850, wall: C.lilac, paper: 'shabby', floor: 'tiles', ground: C.steel, ceiling: 'beams' })
        .svg,
      stand(lockers(), 620, 1900, 620),
      stand(box(), 560, 2700, 400),
      stand(box('roll-of-paper'), 600, 2380, 300),
      rect(990, 850, 520, 1000, C.steel, 12) + rect(1026, 890, 448, 960, '#0c0714'),
      [tag('布草间', C.walnut), 1680, 1040, 280],
      [blood(), 1250, 2050, 240, 80],
    ),
    'eerie',
  ).svg,
  many(55, (i) => rect(0, i * 60, 1900, 14, dark(0.14))),
);
/** What it prints over that. */
export const finder = mix(
  680,
  1020,
  line('M4 84V4H84M676 84V4H596M4 936v80H84M676 936v80H596', light(0.8), 7),
  oval(46, 46, 13, 13, C.red),
  [word('REC', { font: 'digits', color: C.white, size: 40 }), 106, 46],
  [word('23:59:44', { font: 'digits', color: C.white, size: 40 }), 566, 974],
);
/**
 * The script takes this door away when it is tapped, and the wrapped body appears in the same
 * spot, at x 300.
 */
export const closet = lit(door(C.silver), 'eerie');
/** It wears the other shoe. */
export const wrapped = mix(760, 300, line('M200 170H90', SKINS.ghost, 44), [shoe, 80, 130, 150, 80], path('M170 110Q380 40 560 90q40-70 120-40t50 150q-40 70-170 50-200 40-390-10z', '#cfe0dc'), line('M270 90q-20 80 0 170M420 72q-20 100 0 196M560 90q-20 80 0 160', C.oak, 16)); // biome-ignore format: a drawing
export const claw = art(900, 260, line('M900 130H200M210 130Q110 20 20 50M200 130Q90 80 10 112M200 130Q90 160 14 176M210 130Q130 230 50 236', '#0c0714', 36) + path('M170 90H900v100H170z', '#0c0714')); // biome-ignore format: a drawing

import {
  art, C, clock, cropped, dark, doll, emoji, faded, glow, light, line, many, mix, officeChair, oval, path, photo, print, put, rect,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { at, on, scenery, shade, walls } from '#script/view/base/drawings.ts';

/** An eye in the colours of what it hides in; it looks so far to the side and down. */
export const eye = (white: string, iris: string, dx: number, dy: number) =>
  art(
    120,
    90,
    path('M2 45Q60-22 118 45Q60 112 2 45', white) +
      line('M4 45Q60-20 116 45', dark(0.7), 6) +
      oval(60 + dx, 45 + dy, 25, 25, iris) +
      oval(60 + dx, 45 + dy, 12, 14, C.night) +
      oval(68 + dx, 37 + dy, 5, 5, C.white),
  );

/** His own eyes are shut with glee: they are not to be found. */
const slacker = doll('man', {
  hair: 'messy',
  wear: 'shirt',
  mood: 'happy',
  arms: ['cheer', 'show'],
  holds: { right: 'phone' },
});
/** As much of him as the desk leaves to be seen. */
export const atDesk = cropped(mix(300, 356, [slacker, 150, 225]));

/** Both covers look loose, and something peeps from behind them. */
export const poster = mix(
  250,
  300,
  rect(0, 0, 250, 300, '#120a1e', 20),
  oval(204, 258, 44, 30, C.white) + oval(206, 260, 16, 20, C.red),
  path('M0 0H250V180L130 300H0z', '#e8dcc0') + path('M250 180L130 300L140 190z', '#b9ab8c'),
  [print('老板\n出差了', 64, C.wine, { gap: 0.2 }), 122, 100],
  oval(125, 14, 9, 9, C.red),
);
export const carton = mix(
  280,
  240,
  rect(10, 40, 260, 200, '#b98a56', 8) + rect(10, 30, 260, 30, '#120a1e'),
  oval(180, 44, 40, 17, C.white) + oval(180, 44, 14, 16, C.red),
  path('M2 34L258-16L264 12L8 62z', '#d3a66c'),
  [print('别打开', 62, C.walnut), 140, 150],
);

const flower = (x: number, y: number) =>
  line(`M${x} ${y}Q${x + 20} -800 590-960`, '#3f8f5a', 14) +
  many(10, (i) => oval(x + Math.cos(i * 0.628) * 72, y + Math.sin(i * 0.628) * 72, 30, 30, '#e0a83c')) +
  oval(x, y, 62, 62, '#6b4433');
const binders = (x: number, y: number) =>
  many(
    5,
    (i) =>
      rect(x + i * 74, y, 68, 190, ['#4f79b8', '#b85a6a', '#4f9a8a'][i % 3] as string, 6) +
      oval(x + 34 + i * 74, y + 50, 16, 16, dark(0.4)) +
      rect(x + 14 + i * 74, y + 100, 40, 64, light(0.6)),
  );

export const office = scenery(
  walls(-450, { wall: '#3b4470', paper: 'plain', ground: '#3c3552', floor: 'planks', skirt: '#2a2c4c' }),
  rect(-1000, 1000, 2000, 450, '#272b4e') + many(3, (i) => rect(-640 + i * 480, 1120, 320, 40, '#4c5684', 12)),
  rect(-300, 60, 620, 720, '#232647', 10) +
    rect(-280, 80, 580, 680, '#141a3e') +
    glow(130, 500, 230, '#ffe9a8', 0.35) +
    oval(130, 500, 104, 104, '#ffe9a8'),
  many(
    6,
    (i) =>
      rect(-280 + i * 98, 80, 86, 120 + ((i * 67) % 150), '#2c3566') +
      rect(-256 + i * 98, 130 + ((i * 41) % 60), 22, 26, C.amber),
  ) + line('M-90 80V760', '#232647', 16),
  at(faded(clock(11, 55, '#8a90b8'), 0.85), -530, 520, 270),
  many(4, (i) => oval(560, 500, 140 - i * 30, 140 - i * 30, i % 2 ? '#d9cfb8' : '#a8424c')) +
    line('M620 560l70 60', C.amber, 10),
  rect(400, -60, 320, 330, '#c5c9de', 10) +
    at(print('本月业绩', 48, C.navy), 560, 226) +
    oval(560, 70, 104, 104, '#4f9a8a') +
    path('M560 70V174A104 104 0 0 0 660 40z', '#e0a83c'),
  rect(-660, 10, 230, 280, '#120a1e', 20),
  rect(-750, -470, 420, 210, '#565a80', 8) +
    many(
      2,
      (i) => rect(-734 + i * 198, -452, 190, 174, dark(0.14), 8) + rect(-670 + i * 198, -320, 62, 12, '#8a90b8', 6),
    ) +
    binders(-726, -260),
  rect(380, -480, 330, 340, '#666e8e', 16) +
    rect(404, -456, 282, 292, '#7a83a4', 10) +
    many(4, (i) => line(`M545-310l${[90, -90, 0, 0][i]} ${[0, 0, 90, -90][i]}`, '#c5c9de', 14)) +
    oval(545, -310, 68, 68, '#c5c9de'),
  path('M-280-470H300L620-1450H-120z', 'rgba(255,233,168,0.06)'),
  glow(0, -330, 520, '#8fd6ff', 0.3),
  on(officeChair('#22203c'), 0, -740, 440),
  shade(-110, -960, 1150) +
    rect(-620, -940, 40, 300, '#5c4038') +
    rect(40, -940, 340, 300, '#6f4c40', 8) +
    many(2, (i) => rect(60, -920 + i * 120, 300, 104, dark(0.15), 8) + oval(210, -868 + i * 120, 16, 16, C.amber)) +
    rect(-660, -690, 1080, 140, '#94684e', 20),
  oval(-450, -510, 136, 124, 'rgba(143,214,255,0.55)') +
    oval(-450, -400, 84, 18, '#bfe6ff') +
    at(emoji('tropical-fish'), -500, -570, 90) +
    many(3, (i) => oval(-372, -470 + i * 28, 7 + i * 2, 7 + i * 2, light(0.6))),
  path('M130-560H370Q360-670 250-670T130-560', '#c8484c') +
    oval(250, -560, 120, 56, '#e8c06a') +
    line('M330-540l80 90M346-556l84 76', C.paper, 8),
  rect(-200, -660, 290, 70, '#2a2c4c', 10) + at(print('加班中', 52, '#8fd6ff'), -55, -624),
  shade(590, -1120, 240) + flower(560, -660) + flower(600, -850) + path('M495-940H685L655-1110H525z', '#a85a44'),
  rect(-600, -1210, 260, 200, '#b98a56', 8) + rect(-586, -1196, 232, 172, '#120a1e', 8),
  shade(110, -1250, 380) +
    line('M-20-1180l-70-30M-20-1180l-40-56M240-1180l70-30M240-1180l40-56', '#8a90b8', 7) +
    oval(110, -1160, 170, 86, '#4c4870') +
    oval(110, -1130, 170, 86, '#7a7ca4') +
    oval(110, -1130, 132, 64, '#666890') +
    oval(110, -1228, 22, 6, '#62e0a0'),
);

/** Late at the desk, and the dark behind him is not empty. */
export const cover = photo(
  C.navy,
  rect(18, 18, 264, 226, '#1c1a3c'), glow(150, 190, 130, '#8fd6ff', 0.5),
  put(eye(C.white, C.red, 14, 8), 66, 66, 78, 12), put(eye(C.white, C.red, -14, 8), 234, 62, 78, -12),
  put(eye(C.paper, C.orange, 16, 2), 46, 142, 44), put(eye(C.paper, C.jade, -16, 2), 254, 134, 44),
  put(slacker, 150, 172, 180), rect(18, 216, 264, 28, '#94684e'), put(emoji('steaming-bowl'), 56, 200, 52),
); // biome-ignore format: a drawing

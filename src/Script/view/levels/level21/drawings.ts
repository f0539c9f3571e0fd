/*
 * Draws a television studio and the weather reports shown in it. Each report is one frame of 500
 * by 310, filled with a sky, a patch of ground, the parts of the scene and a band with the
 * forecast. The scene is clipped to the inner 480 by 290, and the band is painted after it, so
 * things may hang over the edges or stand lower than the band. The lamps and their beams share one
 * list of positions.
 */
import {
  type Art,
  art,
  C,
  clip,
  cloud,
  doll,
  emoji as e,
  faded,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  print,
  rect,
  stand,
  steam,
  word,
} from '#art/kit/index.ts';

export const presenter = doll('woman', {
  hair: 'bob',
  wear: 'blazer',
  colors: [C.rose],
  arms: ['hip', 'point'],
  mood: 'happy',
});
/**
 * The look he starts from. Each report changes just what the weather does to him, and he keeps the
 * glasses and the microphone unless it says otherwise.
 */
const reporter = doll('man', {
  wear: 'jacket',
  colors: [C.orange],
  on: ['glasses'],
  arms: ['hold', 'down'],
  holds: { left: 'microphone' },
});

// ---- The reporter on the screen, and below him what was forecast: 500 x 310
const report = (sky: string, ground: string, forecast: string, ...parts: (Part | string)[]): Art =>
  mix(
    500,
    310,
    rect(0, 0, 500, 310, C.night, 18),
    clip(
      rect(10, 10, 480, 290, C.white, 10),
      mix(500, 310, rect(0, 0, 500, 310, sky), oval(250, 290, 380, 84, ground), ...parts).svg,
    ),
    rect(10, 254, 480, 46, C.white),
    rect(10, 254, 96, 46, C.red),
    [print('预报', 30, C.white), 58, 277],
    [print(forecast, 30), 298, 277],
  );
/** An enamel basin, with a look into it. */
const basin = mix(
  200,
  112,
  path('M6 30Q20 100 64 108H136Q180 100 194 30z', C.white) + path('M60 102H140L134 112H66z', C.red),
  [e('hibiscus'), 100, 78, 44],
  oval(100, 30, 98, 28, C.red) + oval(100, 32, 86, 21, '#8fb8dc'),
);
/**
 * The legs come first so that the rock hides their upper ends; the eyes come last, on top of it.
 */
const runningStone = mix(
  110,
  120,
  line('M44 70 30 92 10 88M66 70 84 88 82 110h16', C.ink, 7),
  [e('rock'), 55, 44, 92],
  oval(58, 44, 5, 7, C.ink),
  oval(76, 44, 5, 7, C.ink),
);
/**
 * A signpost with west on its left arm. In its report the sun stands to the left of it, on the
 * side marked 西.
 */
const compass = mix(
  200,
  130,
  rect(94, 10, 12, 120, C.walnut),
  path('M0 44 26 16H174L200 44 174 72H26z', C.paper),
  [print('西', 42, C.red), 50, 44],
  [print('东', 42), 150, 44],
);

/**
 * The keys are the six words to be found, in the order of the list in data.ts, and each caption
 * plays down what the picture shows. The sand in 飞沙走石 is scattered by remainders and not by
 * chance, so it falls the same each time: grain 6 lies at 582 % 500 = 82 and 468 % 240 = 228. In
 * 桑拿天 the tub is painted after him, and so hides his legs.
 */
export const REPORTS: Record<string, Art> = {
  桑拿天: report(
    '#ffc27a',
    '#f09a4e',
    '早上 略有暖意',
    [e('sun'), 420, 70, 130],
    [e('thermometer'), 70, 130, 130],
    stand(reporter.as({ wear: 'towel', colors: [], mood: 'hot' }), 250, 262, 160),
    rect(150, 196, 200, 62, '#e8bd78', 12),
    line('M154 216H346M154 238H346', C.oak, 6),
    [steam(), 150, 130, 80],
    [steam(), 350, 140, 80],
    [e('bucket'), 420, 214, 76],
  ),
  飞沙走石: report(
    '#e5c07b',
    '#c99a52',
    '上午 有点微尘',
    line(
      many(9, (i) => `M${(i * 137) % 380} ${30 + i * 22}q60 -18 130 0`),
      light(0.5),
      6,
    ),
    many(90, (i) => oval((i * 97) % 500, (i * i * 13) % 240, 3, 3, C.wood)),
    [reporter.as({ mood: 'hurt', hair: 'messy' }), 130, 140, 150, -24],
    [runningStone, 290, 186, 110],
    [runningStone, 410, 150, 130],
  ),
  电闪雷鸣: report(
    '#4b4478',
    '#35305a',
    '中午 光线充足',
    [cloud('#8d88a8'), 110, 40, 220],
    [cloud('#77729a'), 380, 40, 240],
    [e('high-voltage'), 130, 130, 150, -20],
    [e('high-voltage'), 350, 110, 110, 20],
    stand(reporter.as({ mood: 'dizzy', hair: 'afro', on: ['soot'] }), 240, 266, 160),
    [word('轰隆', { size: 54, color: C.yellow }), 416, 196, undefined, -10],
  ),
  倾盆大雨: report(
    '#9fb6cf',
    '#5aa9e0',
    '下午 零星小雨',
    [cloud('#6f7f9e'), 120, 50, 240],
    [cloud('#7f8fae'), 420, 40, 200],
    stand(reporter.as({ mood: 'cry', hair: 'bowl' }), 290, 280, 150),
    path('M176 34Q350 20 372 250H200Q214 150 168 118z', 'rgba(60,170,255,0.5)'),
    line('M200 70Q250 110 240 230M250 66Q340 110 342 226', light(0.7), 6),
    [basin, 134, 98, 164, 62],
    [e('duck'), 430, 210, 70],
    [e('fish'), 90, 214, 64],
  ),
  龙卷风: report(
    '#b9d6cf',
    '#86b96a',
    '傍晚 微风拂面',
    [e('tornado', { '#d3d3d3': '#7f8fae' }), 230, 140, 250],
    [reporter.as({ mood: 'terrified', arms: ['cheer', 'cheer'] }), 380, 110, 120, 130],
    [e('cow'), 76, 80, 96, -30],
    [e('house'), 90, 190, 70, 24],
  ),
  太阳从西边出来: report(
    '#ffd9c2',
    '#86c96a',
    '明天 保证报准',
    [e('sun-with-face'), 110, 140, 170],
    oval(90, 262, 170, 74, '#6bb356'),
    [word('早！', { size: 44, color: C.rose }), 226, 56],
    stand(compass, 290, 254, 170),
    stand(reporter.as({ mood: 'surprised' }), 428, 262, 130),
  ),
};
/**
 * Stands apart from the six because it belongs to no word; the slide show takes it as its last
 * picture.
 */
export const signOff = report(
  C.sky,
  '#86c96a',
  '小王 明天请假',
  [e('rainbow'), 130, 120, 200],
  [e('ambulance'), 400, 186, 140],
  stand(reporter.as({ mood: 'beaten', hat: 'bandage', arms: ['hold', 'thumb'] }), 250, 266, 160),
);

// ---- The studio: its lamps, a wall of isobars in their light, and the floor
const LAMPS = [105, 285, 465, 645];
/**
 * The zigzag climbs and falls by 30 between the two bars, 60 across at a time. Thirteen turns from
 * -8 reach 772, past the right edge of 750, so no gap is left there. Each lamp hangs from the
 * lower bar, centred on its entry in LAMPS.
 */
export const rig = art(
  750,
  88,
  line(`M0 4H750M0 34H750M-8 34${many(13, () => 'l30 -30 30 30')}`, C.navy, 6) +
    many(4, (i) => rect(LAMPS[i]! - 28, 34, 56, 44, C.night, 10) + oval(LAMPS[i]!, 78, 24, 8, C.butter)),
);
/**
 * The beams start from the same LAMPS, so a lamp that is moved takes its light along. A beam
 * widens from 24 to 188: the one at 105 ends between 11 and 199. As the lamps are 180 apart,
 * neighbouring beams overlap by 8 at the foot. The isobars grow around 560, 480, from 70 by 50 to
 * 790 by 578.
 */
export const studio = mix(
  750,
  1624,
  rect(-125, -63, 1000, 1750, '#2f6fc4'),
  many(9, (i) => oval(560, 480, 70 + i * 90, 50 + i * 66, 'none', { stroke: light(0.14), 'stroke-width': 5 })),
  many(4, (i) => path(`M${LAMPS[i]! - 12} 20h24l82 610h-188z`, light(0.07))),
  [faded(e('sun-behind-cloud'), 0.8), 664, 416, 100],
);
/**
 * The bulbs run down both sides in pairs, even ones at x = 22 and odd ones at 728, from y = 80 to
 * 710. Every third is yellow, so the yellow ones change sides: 0 on the left, 3 on the right, 6 on
 * the left.
 */
export const stage = art(
  750,
  820,
  rect(-125, 4, 1000, 816, '#1d3f7c') +
    rect(-125, 4, 1000, 30, '#bfe2ff') +
    many(16, (i) => oval(22 + (i % 2) * 706, 80 + Math.floor(i / 2) * 90, 9, 9, i % 3 ? '#6fc3ff' : C.yellow)),
);

export const cover = photo(
  '#5a9be6',
  [e('sun-behind-cloud'), 212, 84, 110],
  [e('umbrella'), 226, 186, 80, 14],
  [presenter, 96, 170, 160],
);

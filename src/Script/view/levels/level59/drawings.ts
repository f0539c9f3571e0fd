/*
 * Draws the artwork for level 59: a tall landscape, ten small scenes of foolish or stubborn
 * behaviour, and a few look-alikes that belong to no story. Nearly every person comes from one
 * helper that dresses a doll in old-style clothes, while shared pieces such as the hull, the
 * wading bird and the rice shoot appear in both a story scene and a harmless picture. Within a
 * scene the parts are layered in the order given, so what comes later hides what comes earlier.
 * The constants run at load time, so helpers must stay above the drawings that call them.
 */
import {
  type Art,
  art,
  C,
  clip,
  doll,
  emoji as e,
  type Look,
  light,
  line,
  many,
  mix,
  move,
  oval,
  type Part,
  path,
  photo,
  pine,
  rect,
  stand,
  word,
} from '#art/kit/index.ts';

/**
 * `SILK` is the ground of the landscape and is reused for its paths, so they look like bare cloth
 * between the painted hills.
 */
const [SILK, AZURE, MALACHITE] = ['#ecdcb4', '#3f7fae', '#6aae9a'];
/**
 * Builds one mountain in its own w by h box, then stands it at `x` on the line `foot`. The outline
 * is the clipping shape, and the colours are a flat base with two ovals centred on the top edge:
 * blue reaches down to 0.42 of the height and green to 0.76, leaving the base colour at the foot.
 * The control point at -0.18h lies outside the box, yet the curve itself peaks about 0.024h below
 * the top edge, roughly 10 units for a height of 400, so the summit is not cut off.
 */
const peak = (x: number, foot: number, w: number, h: number): Part => {
  const outline = `M0 ${h}Q${w * 0.16} ${h * 0.7} ${w * 0.26} ${h * 0.42}Q${w * 0.34} ${h * 0.46} ${w * 0.38} ${h * 0.2}Q${w * 0.5} ${-h * 0.18} ${w * 0.64} ${h * 0.26}Q${w * 0.8} ${h * 0.4} ${w} ${h}Z`;
  return stand(
    art(
      w,
      h,
      clip(
        path(outline, '#000'),
        rect(0, 0, w, h, '#b9c49a') +
          oval(w / 2, 0, w * 0.6, h * 0.76, MALACHITE) +
          oval(w / 2, 0, w * 0.4, h * 0.42, AZURE),
      ) +
        line(`M${w * 0.5} ${h * 0.12}q-20 ${h * 0.3} 10 ${h * 0.6}M${w * 0.3} ${h * 0.5}l-24 ${h * 0.3}`, '#d9b95e', 4),
    ),
    x,
    foot,
  );
};
/**
 * A strip of ground whose path runs on to the bottom of the canvas. Each one is laid after the row
 * of peaks behind it, which hides their feet: the first three peaks stand at 480 to 500, while the
 * ground there begins at about 440 to 470. The landscape therefore has to be built from the far
 * row to the near one. The waves on the water are scattered by remainders, so they fall in the
 * same spots on every load; wave 6 lands at x 1662 % 1440 = 222 and y 1580 + 318 % 170 = 1728.
 */
const terrace = (d: string): string => path(d, '#d9d09e', { stroke: '#8fae8c', 'stroke-width': 8 });
/** A landscape in blue and green, mounted as a hanging scroll. */
export const scroll = mix(
  1500,
  1800,
  rect(0, 0, 1500, 1800, SILK) + oval(1330, 150, 54, 54, '#dd6a4c'),
  peak(330, 480, 520, 330),
  peak(1120, 480, 520, 300),
  peak(760, 500, 600, 400),
  terrace('M0 460Q400 420 760 470T1500 440V1800H0Z'),
  peak(130, 820, 420, 380),
  peak(800, 820, 460, 280),
  peak(1400, 830, 400, 380),
  terrace('M0 800Q400 770 760 810T1500 790V1800H0Z'),
  line('M200 520H1300M760 880Q600 900 200 890M760 880H1300', SILK, 34),
  peak(560, 1150, 380, 270),
  peak(1400, 1150, 360, 270),
  terrace('M0 1140Q400 1110 760 1150T1500 1120V1800H0Z') +
    line('M300 1210Q800 1240 1300 1200', SILK, 34) +
    path('M0 1500Q400 1450 800 1520T1500 1560V1800H0Z', '#9cc6c6') +
    many(36, (i) => line(`M${(i * 277) % 1440} ${1580 + ((i * 53) % 170)}q16-14 32 0t32 0`, AZURE, 3)) +
    line('M60 560h190M130 590h200M1150 580h260M620 950h170', light(0.6), 22) +
    rect(0, 0, 48, 1800, '#2f5878') +
    rect(1452, 0, 48, 1800, '#2f5878') +
    rect(0, 0, 1500, 56, C.walnut) +
    rect(0, 1750, 1500, 50, C.walnut),
  [word('寓言山居图', { font: 'brush', vertical: true }), 110, 230, 54],
  rect(150, 310, 44, 44, C.red, 5) + line('M160 322h24M172 322v22M160 344h24', SILK, 4),
);
/**
 * `look` is spread last, so whatever a caller passes replaces the servant clothes, the topknot or
 * even the colour list. A caller that sets `hat` alone still keeps the default hair and clothes.
 */
const ancient = (color: string, look: Partial<Look>, kind: 'man' | 'grandpa' | 'woman' | 'boy' = 'man'): Art =>
  doll(kind, { wear: 'servant', hair: 'topknot', colors: [color], ...look });
/**
 * The old man comes last so that his raised arms lie over the underside of the mountain. The three
 * small ovals are clods falling away below it.
 */
export const mover = mix(
  300,
  400,
  path('M10 180L56 84L88 104L146 6L196 88L226 62L290 180L250 204L190 196L130 208L50 200Z', '#b98748', {
    stroke: C.walnut,
    'stroke-width': 8,
    'stroke-linejoin': 'round',
  }) +
    path('M108 76L146 14L184 76L160 68L140 92Z', MALACHITE) +
    line('M88 104l22 50M196 88l-18 60M56 110l-10 50', C.walnut, 5) +
    oval(34, 236, 9, 8, C.walnut) +
    oval(266, 244, 11, 9, C.walnut) +
    oval(252, 282, 7, 6, C.walnut),
  [pine('#3d7f6c'), 226, 150, 44],
  stand(
    ancient(
      C.wood,
      { hair: 'bald', hairColor: C.silver, on: ['long'], arms: ['high', 'high'], mood: 'hot' },
      'grandpa',
    ),
    150,
    400,
    180,
  ),
);
/**
 * Drawn around its own origin and then moved into place. The diagonal spokes end at 34, because 34
 * times the square root of 2 is about 48, the wheel's radius. With the hub at y 196 the rim and
 * half its stroke reach 249.5, just inside the 250-high picture.
 */
const cartwheel = (x: number): string =>
  move(
    oval(0, 0, 48, 48, 'none', { stroke: C.walnut, 'stroke-width': 11 }) +
      line('M-48 0h96M0-48v96M-34-34l68 68M34-34l-68 68', C.walnut, 6),
    x,
    196,
  );
/**
 * The passenger is placed before the cart box, which hides his lower body and makes him sit
 * inside. The wheels follow the box, and the insect comes last, in front of the cart with its
 * forelegs spread towards the near wheel at x 180.
 */
export const mantis = mix(
  400,
  250,
  line('M140 90V30M330 90V30', C.walnut, 9) +
    path('M110 40Q236-24 360 40Z', C.wine) +
    line('M352 130h40M360 156h36M352 182h30', C.paper, 7),
  stand(ancient(C.amber, { wear: 'robe', mood: 'surprised' }), 236, 190, 116),
  rect(130, 120, 210, 64, C.wood, 8) +
    cartwheel(298) +
    cartwheel(180) +
    line(
      'M46 214L26 246M56 212L66 246M62 206L90 246M58 206L72 146M70 166L98 176L108 140L130 168M68 182L100 200L112 176L128 196',
      C.green,
      8,
    ) +
    oval(36, 208, 36, 15, C.green) +
    path('M50 116H98L76 150Z', C.green) +
    line('M68 116L56 88M82 116L94 88', C.green, 3) +
    oval(54, 118, 10, 10, C.leaf) +
    oval(94, 118, 10, 10, C.leaf) +
    oval(57, 118, 4, 4, C.ink) +
    oval(97, 118, 4, 4, C.ink),
);
/**
 * The bell is centred on x 200, under the red cord that hangs from the beam. Both arms are set to
 * the ears, and that pose is what tells the story.
 */
export const thief = mix(
  300,
  280,
  line('M270 276V20H170', C.walnut, 14) + line('M200 20v30', C.red, 5),
  [e('bell'), 200, 96, 110, 14],
  line('M140 60l-12-12M250 130l10 14', C.ink, 4),
  stand(ancient(C.navy, { arms: ['ear', 'ear'], mood: 'smug', on: ['wisps'] }), 90, 280, 180),
);
/**
 * The rod lies over her hands because it is drawn after her. It is a thick line up to x 190, and a
 * separate tapering shape continues it to a point at x 306, across the top of the stone.
 */
export const grinder = mix(
  320,
  250,
  stand(
    ancient(
      C.plum,
      { hair: 'bun', hairColor: C.silver, on: ['wrinkles'], arms: ['give', 'give'], mood: 'hot', posture: 'kneel' },
      'woman',
    ),
    110,
    256,
    180,
  ),
  path('M170 250Q170 204 230 204H280Q316 210 316 250Z', '#8fa0a8') +
    line('M44 150L190 186', '#55596a', 34) +
    path('M192 169L306 208L184 203Z', '#55596a') +
    line('M74 150L200 182', light(0.5), 5) +
    line('M276 184l6-26M294 190l20-18M256 176l-6-22', C.orange, 6) +
    oval(46, 150, 12, 6, SILK),
);
/**
 * The screen and its dragon go behind the painter. The brush is a separate line laid over him,
 * running from his side at 124,150 up to 196,76 on the dragon.
 */
export const painter = mix(
  340,
  290,
  rect(150, 70, 184, 170, C.paper, 4) + line('M146 70H338M146 240H338M180 240l-10 48M304 240l10 48', C.walnut, 9),
  [e('dragon'), 246, 130, 200],
  stand(ancient(AZURE, { wear: 'robe', hat: 'scholar', arms: ['hip', 'raise'], mood: 'surprised' }), 76, 290, 170),
  line('M124 150L196 76', C.ink, 7),
  [e('sparkles'), 166, 40, 56],
);
/**
 * The spear is drawn before the seller and the shield after him, so one reaching hand covers the
 * shaft and the shield covers the other.
 */
export const seller = mix(
  280,
  280,
  line('M226 276V50', C.walnut, 8) + path('M226 0L244 52H208Z', C.steel) + path('M226 50l-18 30h36Z', C.red),
  stand(ancient(C.wine, { arms: ['reach', 'reach'], mood: 'nervous', on: ['moustache'] }), 146, 280, 180),
  path('M10 140Q56 120 102 140Q106 226 56 254Q6 226 10 140Z', C.walnut, { stroke: C.amber, 'stroke-width': 7 }) +
    oval(56, 180, 16, 16, C.amber),
);
/**
 * The rails stop at x 206 and start again at x 326. The ewe at x 286 stands in that gap, in front
 * of the loose plank.
 */
export const mender = mix(
  360,
  250,
  line('M150 244V140M194 244V140M340 244V140M140 170H206M140 214H206M326 170h26M326 214h26', C.wood, 13) +
    line('M190 190L290 150', C.butter, 16),
  [e('ewe'), 286, 84, 120, 14, true],
  stand(ancient(MALACHITE, { arms: ['down', 'show'], holds: { right: 'hammer' }, mood: 'cry' }), 76, 250, 165),
);
/**
 * Draws one rice plant with its base at x,y. The stem rises 50, the pen drops back 36, and two
 * leaves spread 18 to either side, level with the tip. The jump of 18,36 between the leaves
 * returns the pen to the fork, so changing one leaf means changing that jump too.
 */
const shoot = (x: number, y: number): string => line(`M${x} ${y}v-50m0 36l-18-36m18 36l18-36`, C.green, 6);
/**
 * Two rows of seven plants. The back row stands at y 66 and the front row at y 100, shifted 14 to
 * the right so the plants do not line up. Plant 9 gets x 34 + 2 * 54 + 14 = 156 in the front row.
 */
export const paddy = art(
  400,
  110,
  rect(0, 40, 400, 70, '#a9c7b0', 30) + many(14, (i) => shoot(34 + (i % 7) * 54 + (i > 6 ? 14 : 0), i > 6 ? 100 : 66)),
);
/**
 * The two plants use the same base point, y 126, as the bare roots drawn below them. Moving a
 * plant means moving its roots as well.
 */
export const puller = mix(
  260,
  270,
  stand(ancient(C.oak, { hat: 'straw', arms: ['cheer', 'cheer'], mood: 'happy' }), 130, 270, 180),
  shoot(58, 126) +
    shoot(202, 126) +
    line('M58 126v30m0-20l-14 22m14-22l14 22M202 126v30m0-20l-14 22m14-22l14 22', C.walnut, 4) +
    line('M30 266q0-50-26-20M226 266q0-50 28-20', '#b59a3c', 7),
);
/**
 * The hull shared by the carver and the ferry, in coordinates for a picture 340 wide. Both scenes
 * draw it after the figure, whose feet at 250 or 246 are then hidden behind the side of the boat.
 */
const skiff = path('M0 190Q170 226 340 190L296 262H44Z', C.wood);
/**
 * The cross marks the hull, and the dropped sword lies below it at y 304. That is why this picture
 * is 330 high while the ferry ends with the hull at 262.
 */
export const carver = mix(
  340,
  330,
  stand(
    ancient(C.violet, { wear: 'robe', arms: ['hip', 'give'], holds: { right: 'dagger' }, mood: 'thinking' }),
    150,
    250,
    170,
  ),
  skiff +
    line('M200 220l28 28m0-28l-28 28', C.paper, 7) +
    line('M60 304H170', C.mist, 12) +
    line('M170 286v36M170 304h34', C.walnut, 10),
);
/**
 * The harmless twin of the carver's boat: the same hull, but with a pole and no mark.
 */
export const ferry = mix(
  340,
  262,
  line('M250 40L300 260', C.walnut, 7),
  stand(ancient(C.steel, { hat: 'straw', arms: ['down', 'reach'] }, 'grandpa'), 190, 246, 160),
  skiff,
);
/**
 * Draws the bird without its beak, which the caller supplies as path data starting near the head
 * at 132,50. The beak is the one thing that differs between the calm bird and the fighting one.
 */
const wader = (beak: string): string =>
  line('M70 130v66M92 130v66', C.orange, 6) +
  oval(76, 110, 54, 32, C.wood) +
  path('M30 100L0 84L30 124Z', C.walnut) +
  line('M112 96L128 56', C.wood, 20) +
  oval(132, 50, 21, 19, C.wood) +
  oval(136, 44, 4, 4, C.ink) +
  line(beak, C.orange, 8);
export const snipe = art(220, 200, wader('M148 54L210 70'));
/**
 * The beak points down to 190,140 and the shell is centred on 196,160. The shell is drawn
 * afterwards, so its two halves close over the tip.
 */
export const quarrel = mix(
  250,
  200,
  wader('M146 60L190 140') +
    move(
      oval(0, 14, 52, 24, C.plum) +
        oval(0, -12, 52, 24, C.violet) +
        line('M-46 2H46', C.blush, 6) +
        line('M40-6L-20-26M40-6L-36-14', C.lilac, 3),
      196,
      160,
      1,
      40,
    ),
  [e('anger-symbol'), 196, 70, 44],
);
/**
 * Has the same robe and hat as the painter, so clothing alone does not give the painter away.
 */
export const wanderer = ancient(C.white, {
  wear: 'robe',
  hat: 'scholar',
  arms: ['behind', 'behind'],
  mood: 'speechless',
});
export const maid = ancient(
  C.blush,
  { wear: 'maid', hair: 'cloud', arms: ['mouth', 'down'], mood: 'laughing' },
  'woman',
);
export const lad = ancient(C.red, { hair: 'buns', arms: ['point', 'down'], mood: 'laughing' }, 'boy');
/**
 * Reuses the small mountain and the ferry, so a change to either one also shows on the cover.
 */
export const cover = photo(SILK, oval(230, 66, 22, 22, '#dd6a4c'), peak(90, 230, 200, 170), peak(210, 240, 190, 130), [
  ferry,
  160,
  196,
  120,
]);

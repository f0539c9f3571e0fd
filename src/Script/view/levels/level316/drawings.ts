/*
 * Draws the wedding chamber and everything to be found in it, by joining strings of SVG shapes in
 * which later shapes lie over earlier ones. The finds and loose things are pictures with boxes of
 * their own, which the prefab places over the one large `chamber`. Some pictures depend on each
 * other: the veil must cover the grin, and the whitewash the writing, so these pairs share a box
 * size. Furniture and finds are matched by position as well, so moving a candle or the bed here
 * means moving what the prefab puts there.
 */
import {
  art, C, clip, cut, dark, doll, emoji, faded, glow, handprint, happiness, light, line, many, mix, move, oldTable,
  oval, paperWindow, path, photo, put, rect, SKINS, silhouette, silk, stain, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { at, on, scenery, shade, walls } from '#script/view/base/drawings.ts';

const [RED, DEEP, GOLD, WOOD, BLOOD, BLACK] = ['#c81e3a', '#8e1230', '#f2b84b', '#4a2028', '#a30f22', '#150b1c'];
/**
 * Draws a left and a right half. The side is -1 or 1 and is meant to multiply distances from a
 * centre line: with 95 + s * 46 the halves land at 49 and 141.
 */
const pair = (draw: (side: number) => string) => draw(-1) + draw(1);

// ---- The couple
export const groom = doll('man', {
  wear: 'groom',
  hair: 'neat',
  hat: 'official',
  mood: 'love',
  arms: ['heart', 'give'],
  facing: 'right',
});
/**
 * The grin and the cover are made from this doll too, so a change to her hair, skin or dress shows
 * in all three.
 */
export const bride = doll('woman', {
  wear: 'bride',
  hair: 'bun',
  skin: SKINS.ghost,
  posture: 'sit',
  arms: ['behind', 'give'],
  mood: 'blink',
});
/** Veil and face have one box, so that whoever lifts the one has found the other. */
export const veil = mix(
  300,
  300,
  path('M150 0C40 0 8 50 4 140L0 268Q150 312 300 268L296 140C292 50 260 0 150 0', '#e5263f'),
  line('M76 70Q52 170 58 270M224 70Q248 170 242 270', dark(0.14), 12),
  line('M8 264Q150 306 292 264', GOLD, 12),
  many(7, (i) => line(`M${18 + i * 44} ${272 + Math.sin(i * 0.52) * 18}v24`, GOLD, 7)),
  [happiness(GOLD, null), 150, 140, 130],
);
/**
 * The bride's own head, enlarged 1.9 times and shifted until it fills the box, with the clip
 * cutting off the rest. The teeth are eight zigzags, each 17 wide, going from x 82 to 218. The
 * first drops 28 and climbs 16, the last drops about 12 and climbs about 24, so the row sags in
 * the middle like the mouth and ends within a unit of the height it began at, where the closing
 * curve takes over.
 */
export const grin = mix(
  300,
  300,
  clip(rect(0, 0, 300, 270, '#000', 60), move(bride.as({ mood: 'evil' }).svg, -135, -180, 1.9)),
  pair((s) => oval(150 + s * 51, 154, 9, 9, C.red) + oval(150 + s * 88, 184, 20, 16, '#f0566a')),
  path('M70 190Q150 226 230 190Q214 256 150 256T70 190', BLACK),
  path(`M82 197${many(8, (i) => `l8.500 ${26 - i * 2.3 + 2}l8.500 ${-14 - i * 1.1 - 2}`)}Q150 224 82 197`, C.white),
);
/**
 * The seven pins fan out around one foot at 160, 172, in steps of 22 degrees from -66 to 66. The
 * band and the skulls come later and cover that foot.
 */
export const headdress = mix(
  320,
  190,
  many(7, (i) => move(line('M0 0V-140', GOLD, 8) + oval(0, -146, 12, 12, C.red), 160, 172, 1, (i - 3) * 22)),
  path('M40 186Q60 110 160 104T280 186Q160 140 40 186', GOLD),
  [emoji('skull'), 160, 100, 112],
  [emoji('skull'), 78, 136, 72, -24],
  [emoji('skull'), 242, 136, 72, 24],
);

// ---- What else is wrong
export const brokenDoor = mix(
  310,
  640,
  rect(0, 0, 310, 640, WOOD, 8),
  rect(20, 20, 270, 620, '#8a3a34'),
  line('M88 20V640M155 20V640M222 20V640', dark(0.25), 6),
  rect(20, 90, 270, 26, dark(0.2)) + rect(20, 540, 270, 26, dark(0.2)),
  path(
    'M60 170l44 22 18-62 34 56 50-44 2 64 62 8-40 54 44 52-60 6 10 78-56-44-34 70-22-72-66 24 30-66-46-44 52-22z',
    '#e2b182',
  ),
  path(
    'M80 196l34 14 12-46 28 46 40-34v50l48 6-32 40 34 40-48 6 8 58-42-34-28 54-16-56-50 18 24-50-36-34 40-18z',
    '#16264d',
  ),
  oval(176, 262, 24, 24, '#dfe9f5') + oval(186, 256, 21, 21, '#16264d'),
  line('M134 440l-12 50 16 40M250 220l28-40M70 380l-30 50', BLACK, 6),
  line('M262 440a16 16 0 1 0 1 0', GOLD, 7),
);
/**
 * The clip is the window less a frame of 22 on each side, which keeps the tinted pane and the
 * tilted ghost from spilling over the wood.
 */
export const figureOutside = mix(
  330,
  300,
  [paperWindow(WOOD, null, 330, 300), 165, 150],
  clip(
    rect(22, 22, 286, 256, '#000'),
    rect(0, 0, 330, 300, '#8fd0c8', 0, { opacity: 0.55 }) +
      put(faded(silhouette(doll('ghost', { arms: ['grab', 'grab'] }), '#1c2c3c'), 0.82), 165, 176, 250, 9),
  ),
);
/**
 * The list of heights needs one entry for each stroke: the cast silences the compiler, so a fifth
 * stroke without a fifth height would get undefined.
 */
export const scratches = art(
  170,
  250,
  many(4, (i) =>
    move(
      path('M0 0Q30 90 14 200Q-6 100 0 0', '#f3c9b0') + path('M3 20Q22 96 13 180Q0 100 3 20', BLACK),
      30 + i * 36,
      [26, 6, 12, 40][i] as number,
      1,
      7,
    ),
  ),
);
export const spill = mix(
  330,
  190,
  path('M30 90Q10 40 90 36Q130 0 190 26Q290 10 296 70Q340 120 250 140Q200 186 130 150Q20 160 30 90', '#9c0f24'),
  path('M62 90Q60 56 116 56Q170 30 220 52Q280 60 262 104Q200 150 140 124Q70 132 62 90', '#d0182f'),
  put(handprint('#5c0816'), 170, 86, 76, 70) +
    oval(104, 72, 24, 7, light(0.25)) +
    oval(30, 164, 20, 10, '#9c0f24') +
    oval(300, 166, 14, 8, '#9c0f24'),
);
/**
 * The opacity is set on the group and not on the shapes, so the overlapping puffs fade as one and
 * show no darker seams.
 */
export const skullSmoke = art(
  190,
  260,
  `<g opacity="0.88">${cut(
    oval(66, 84, 20, 24, '#000') +
      oval(124, 84, 20, 24, '#000') +
      path('M95 108l-10 20h20z', '#000') +
      line('M76 146v20M95 148v22M114 146v20', '#000', 6),
    oval(95, 78, 76, 70, '#aab8c4') +
      rect(54, 110, 82, 62, '#aab8c4', 20) +
      oval(34, 44, 26, 22, '#aab8c4') +
      oval(156, 40, 22, 20, '#aab8c4') +
      path('M64 164q50 20 20 50t12 44q-14-24 14-42t14-52z', '#aab8c4'),
  )}</g>`,
);
/**
 * The bubbles shrink as they rise: their heights go 58, 43, 28, 13 and their radii 17, 14, 11, 8.
 */
export const greenWine = art(
  170,
  220,
  path('M14 78H156Q150 150 98 160V194L128 214H42L72 194V160Q20 150 14 78', '#f6efe2') +
    oval(85, 78, 71, 20, '#62e03a') +
    path('M30 86h30v44q-8 14-16 0v-24q-14 4-14-20M110 90h24v24q-8 14-14 0z', '#62e03a') +
    many(4, (i) => oval([58, 104, 80, 124][i] as number, 58 - i * 15, 17 - i * 3, 17 - i * 3, '#9cf56c')),
);
/**
 * The bowl and its rim are drawn after the sticks, to hide their lower ends.
 */
export const joss = art(
  200,
  260,
  many(5, (i) => {
    // Even sticks reach up to 14 and odd ones only to 118. Of five, numbers 0, 2 and 4 are long
    // and 1 and 3 short, which gives the three long and two short that the find is named for.
    const [x, top] = [44 + i * 28, i % 2 ? 118 : 14];
    return line(`M${x} 190V${top}`, '#e9c58a', 10) + oval(x, top, 9, 11, '#ff5a2d');
  }) +
    path('M22 186H178Q176 246 100 246T22 186', '#b98a36') +
    rect(10, 174, 180, 22, GOLD, 11) +
    line('M54 240l-8 14M146 240l8 14', '#b98a36', 14),
);
/**
 * Drawn lying flat with the guard at the origin, then turned by -42 degrees and moved into the
 * box, so the inner coordinates are those of the unturned knife.
 */
export const knife = art(
  190,
  170,
  move(
    path('M0-20H96Q126-14 138 18H0z', '#dfe6f0') +
      path('M0 8H134l4 10H0z', C.white) +
      path('M100-19Q126-14 138 18H112q4-20-12-37', BLOOD) +
      rect(-62, -18, 64, 30, C.ink, 10) +
      rect(-6, -28, 12, 54, GOLD, 5),
    66,
    118,
    1,
    -42,
  ),
);
export const redEyes = art(
  190,
  120,
  rect(0, 10, 190, 100, BLACK, 46) +
    pair(
      (s) =>
        path(`M${95 + s * 14} 70Q${95 + s * 40} 36 ${95 + s * 76} 42Q${95 + s * 66} 88 ${95 + s * 14} 70`, '#ff2b2b') +
        oval(95 + s * 46, 60, 5, 13, BLACK),
    ),
);
/**
 * Used by `writing` and by `whitewash` at the same spot in boxes of the same size, so the faint
 * copy in the paint lies right on the real words beneath.
 */
const lament = word('我不\n甘心', { font: 'brush', size: 124, color: '#e01b2f', weight: 3, gap: 0 });
export const writing = mix(
  330,
  290,
  rect(0, 0, 330, 290, '#c9c2b0', 40),
  [lament, 165, 138],
  line('M74 112v34M244 104v44M96 246v30M214 244v36M270 226v24', '#e01b2f', 7),
);
/** Brushed on in a hurry: the bricks and the words show through. */
export const whitewash = mix(
  330,
  290,
  many(7, (i) => {
    // Remainders give edges that look irregular but come out the same each time. Stroke 1 goes
    // from 4 + 11 = 15 to 326 - 23 = 303.
    const [left, right] = [4 + ((i * 37) % 26), 326 - ((i * 53) % 30)];
    const stroke =
      path(`M${left} 8l14 9-12 9 16 8-14 10 10 10H${right}l-12-11 14-9-16-9 12-9-8-8z`, i % 2 ? '#cfccc2' : '#dad7cd') +
      line(`M${left + 40} 22h${90 + i * 9}M${right - 30} 40h${-130 + i * 8}`, light(0.35), 3);
    // A stroke is 46 high and the next starts 36 lower, so neighbours overlap by about 10 before
    // the slight opposite tilts.
    return move(stroke, 0, 6 + i * 36, 1, i % 2 ? 1 : -1.5);
  }),
  [faded(lament, 0.1), 165, 138],
  line('M56 270v12M160 270v18M244 268v10', '#dad7cd', 8),
  line('M96 266v20M214 262v24M270 256v20', '#e01b2f', 7),
);
/**
 * Serves as the fill and again as the clip, so that stripes and folds end exactly at the hem.
 */
const cloth = path('M34 14Q100 0 168 14Q176 90 186 168Q150 160 128 178L112 196Q70 176 20 186Q32 100 34 14', '#f4ecd8');
/** It hangs over the edge of a table. */
export const rag = art(
  200,
  200,
  cloth +
    clip(
      cloth,
      rect(0, 0, 200, 36, dark(0.12)) +
        line('M0 142Q70 134 110 152T200 126M0 162Q70 154 110 172T200 146', '#4f8fd0', 10) +
        line('M76 40Q70 110 62 178M124 40Q128 110 120 186', dark(0.14), 8),
    ) +
    put(stain('#a8977e'), 104, 84, 64),
);

// ---- The room
export const lantern = mix(
  250,
  300,
  rect(75, 0, 100, 236, GOLD, 12) + oval(125, 118, 124, 104, '#f0342f') + oval(125, 118, 76, 104, '#ff5a3c'),
  [happiness(GOLD, null), 125, 118, 110],
  many(5, (i) => line(`M${97 + i * 14} 238v58`, RED, 8)),
);
/**
 * In the room y grows upwards, while in the boxed pictures above it grows downwards. So the flame
 * at y + 196 is over the wick, and the foot is at y.
 */
const candle = (x: number, y: number, burns: boolean) =>
  (burns ? glow(x, y + 190, 300) + oval(x, y + 196, 17, 32, '#ffb02e') + oval(x, y + 186, 8, 16, '#fff478') : '') +
  line(`M${x} ${y + 150}v22`, BLACK, 5) +
  rect(x - 20, y + 36, 40, 122, '#ee3340', 8) +
  rect(x - 40, y + 26, 80, 16, GOLD, 8) +
  path(`M${x - 8} ${y + 30}h16l26-34h-68z`, GOLD);
/**
 * Every x is a multiple of the side, which lets `pair` mirror the curtain about the middle of the
 * bed. It is gathered at y 10, where the gold tie crosses.
 */
const curtain = (s: number) =>
  path(`M${s * 345} 560H${s * 70}Q${s * 130} 200 ${s * 300} 10L${s * 290}-290H${s * 345}z`, RED) +
  line(`M${s * 190} 540Q${s * 220} 250 ${s * 315} 20M${s * 280} 540Q${s * 290} 250 ${s * 325} 20`, dark(0.16), 12) +
  line(`M${s * 290} 10H${s * 345}`, GOLD, 18);
/**
 * The black rectangle comes first and stays visible from -470 to -330, below the mattress. That is
 * the dark gap in which the prefab sets the red eyes, at y -400.
 */
const bed =
  rect(-350, -470, 700, 1080, BLACK) +
  rect(-350, -260, 700, 870, '#4d0f26') +
  glow(0, 120, 420, '#ff4a4a', 0.4) +
  at(happiness(GOLD, null), 0, 430, 130) +
  rect(-340, -250, 680, 70, '#e0374a', 26) +
  rect(-350, -330, 700, 90, DEEP) +
  line('M-340-312H340', GOLD, 8) +
  many(3, (i) => rect(-310, -190 + i * 44, 170, 48, ['#e0708a', GOLD, '#e0708a'][i] as string, 22)) +
  pair(curtain) +
  pair((s) => rect(s * 356 - 20, -490, 40, 1120, WOOD, 8)) +
  many(7, (i) => oval(-300 + i * 100, 560, 54, 44, DEEP)) +
  rect(-396, 560, 792, 110, WOOD, 14) +
  many(9, (i) => rect(-346 + i * 80, 592, 52, 46, 'none', 6, { stroke: GOLD, 'stroke-width': 6 }));
const table =
  shade(330, -1190, 760) +
  path('M10-900L-10-1150Q330-1240 670-1150L650-900z', DEEP) +
  line('M-4-1120Q330-1206 664-1120', GOLD, 12) +
  oval(330, -900, 320, 96, RED) +
  at(happiness(GOLD, null), 330, -1085, 110) +
  oval(296, -944, 86, 28, '#f6efe2') +
  many(3, (i) => at(emoji('peanuts'), 256 + i * 40, -920, 70)) +
  on(emoji('teapot'), 540, -950, 160);

/**
 * One candle burns and the other does not: the skull of smoke is placed over the unlit one at x
 * 400. The small table at x 560 likewise carries the incense bowl.
 */
export const chamber = scenery(
  walls(-250, { wall: '#2f4a52', paper: 'bricks', ground: '#4c3f4c', floor: 'slabs', skirt: WOOD, ceiling: 'beams' }),
  rect(-1000, -250, 2000, 1700, dark(0.3)),
  path('M-250-470H250L561-1600H-561z', '#42162a') + line('M-226-470L-519-1600M226-470L519-1600', '#b98a36', 8),
  at(silk(2000, DEEP), 0, 1190),
  pair((s) => line(`M0 830Q${s * 380} 700 ${s * 1000} 1080`, RED, 46)),
  pair((s) => glow(s * 580, 760, 330, '#ff6a4a', 0.45) + line(`M${s * 580} 894V740`, BLACK, 8)),
  path('M-690-250H-450L-250-760H-640z', 'rgba(160,210,255,0.12)'),
  bed,
  shade(560, -590, 380) + on(oldTable('#96503c'), 560, -570, 340) + on(emoji('tangerine'), 684, -385, 70),
  table + candle(190, -900, true) + candle(400, -880, false),
  shade(-460, -1060, 380),
);

/** He is about to lift the veil, and her shadow is not quite hers. */
export const cover = photo(
  '#4d0f26',
  rect(18, 18, 264, 226, '#3a0b20'), glow(190, 110, 130, '#ff5a3c', 0.9),
  put(silhouette(doll('ghost', { arms: ['cheer', 'cheer'] }), '#22061a'), 196, 150, 230),
  pair((s) => path(`M${196 + s * 14} 100l${s * 26}-10q0 18 ${s * -26} 10`, '#b6ff6a')),
  path('M18 18H110Q84 96 18 130zM282 18H246Q254 90 282 120z', RED), many(7, (i) => oval(30 + i * 40, 18, 22, 16, DEEP)),
  put(bride.as({ arms: ['lap', 'lap'] }), 200, 196, 150), put(veil, 200, 168, 82), oval(200, 117, 16, 13, GOLD), oval(200, 117, 8, 7, RED),
  put(groom, 84, 172, 186), put(emoji('red-heart'), 142, 62, 28, 14),
); // biome-ignore format: a drawing

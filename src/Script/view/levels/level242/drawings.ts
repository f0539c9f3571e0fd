/*
 * Draws the people, the finds and the furniture of a flat where a man in a wheelchair demands his
 * medical fee. Most finds carry a printed label or a detail that speaks against his injury, and
 * the label is drawn last so that nothing covers it. Some pictures belong together across the
 * file: the stocking colours the milk and the tea, the ketchup bag feeds the tube, and the patch
 * has to cover the hole in the wall. The prefab places them, and a few serve a second time as
 * icons or in the cover.
 */
import {
  art,
  banknotes,
  C,
  cracks,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  paper,
  path,
  photo,
  print,
  rect,
  room,
  word,
} from '#art/kit/index.ts';

// ---- Who wants to be paid, and who shall pay
export const conman = doll('uncle', {
  hair: 'slick',
  hat: 'bandage',
  on: ['stubble', 'plaster'],
  wear: 'patient',
  mood: 'smug',
  posture: 'sit',
  arms: ['hip', 'give'],
});
/**
 * The calm version for the level. The cover asks for the same man in tears with other arms.
 */
export const husband = doll('man', {
  hair: 'bowl',
  on: ['glasses'],
  wear: 'shirt',
  colors: [C.mint],
  mood: 'nervous',
  arms: ['hold', 'hold'],
});
export const wife = doll('woman', { hair: 'bun', wear: 'floral', mood: 'angry', arms: ['hip', 'point'] });
// ---- What he would rather hide
export const stocking = art(
  90,
  220,
  path('M14 4H70V130Q74 150 86 170Q92 200 62 212Q30 220 24 186Q16 150 14 120z', '#b98562') +
    rect(12, 4, 60, 26, '#8a5a3c', 6) +
    line('M30 50V150', light(0.35), 7),
);
/**
 * The icon for the second stocking found, which is priced as a pair.
 */
export const pair = mix(150, 220, [stocking, 44, 110, 78], [stocking, 112, 110, 78]);
export const manual = mix(190, 220, rect(6, 6, 178, 208, '#e8a13a', 8), rect(6, 6, 26, 208, dark(0.2), 8), [
  word('碰瓷\n秘籍', { size: 60, font: 'brush', color: C.wine }),
  108,
  112,
]);
export const cup = mix(200, 220, [e('trophy'), 100, 108, 200], rect(14, 130, 172, 84, C.yellow, 8), [
  word('舞王', { size: 78, color: C.wine }),
  100,
  172,
]);
export const gloves = mix(
  250,
  190,
  line('M80 40Q125-20 170 40', C.walnut, 8),
  [e('boxing-glove'), 70, 110, 130, -8, true],
  [e('boxing-glove'), 180, 110, 130, 8],
);
/**
 * Lies hidden behind the patched wall until the hammer has opened it.
 */
export const savings = mix(220, 170, [banknotes(), 80, 80, 130, -16], [e('money-bag'), 146, 96, 140]);
/** A stocking hangs into it, and has coloured what it touches. */
export const milk = mix(
  120,
  164,
  path('M18 4Q60 24 102 4V34Q116 42 116 66V148Q116 160 104 160H16Q4 160 4 148V66Q4 42 18 34z', C.white),
  path('M18 4Q60 24 102 4V34Q110 40 112 52Q98 64 84 50Q66 68 50 52Q34 66 10 50Q12 38 18 34z', '#e3c3a2'),
  line('M18 6Q60 26 102 6', C.sky, 9),
  rect(4, 70, 112, 76, C.jade),
  [print('AD\n钙奶', 38, C.white, { gap: 0 }), 60, 108],
);
/**
 * Takes the place of the milk once a stocking has been dipped. The cloth over the rim has the
 * stocking's own brown, which shows what the tea was made with.
 */
export const tea = mix(
  190,
  240,
  [e('bubble-tea'), 84, 130, 170],
  path('M70 40Q110-14 150 26Q178 60 150 118Q128 130 122 104Q140 66 118 46Q96 40 84 58z', '#b98562'),
);

/** From the bag into his arm. */
export const tube = art(160, 216, line('M145 6Q155 170 85 200T8 180', '#e01f26', 9));
/**
 * Shaped like a blood bag, with the tomato and the label to betray it. Bag and tube share one red,
 * so they look like a single piece although the prefab places them separately.
 */
export const ketchup = mix(
  170,
  250,
  line('M85 4V26', C.steel, 8),
  rect(10, 22, 150, 160, '#e01f26', 24),
  path('M54 180L72 240H98L116 180z', C.white),
  rect(14, 42, 142, 122, C.paper, 10),
  [e('tomato'), 85, 78, 66],
  [print('番茄酱', 45, C.red), 85, 136],
);
/**
 * The label claims his left leg, but the bones show a whole animal with a spine, ribs, four legs,
 * a tail and a skull. The group is scaled by 0.88 and then shifted by 14 and 38 to fit the film
 * below the label. The eye at 186, 104 thus lands near 178, 130.
 */
export const xray = mix(
  230,
  250,
  rect(4, 14, 222, 232, '#1c2348', 14),
  rect(80, 0, 70, 26, C.butter, 4),
  `<g transform="translate(14 38) scale(0.88)">${
    line(
      'M46 160Q90 130 150 150L168 116M70 156l-8 64M92 148v70M134 148l4 72M150 150l14 68M46 160L22 118',
      '#bfefff',
      11,
    ) +
    line(
      many(4, (i) => `M${92 + i * 15} 138v34`),
      '#bfefff',
      6,
    ) +
    path('M160 92q-6-26 8-24l14 16q30 0 30 24q0 22-30 22q-26 0-28-20q-1-10 6-18', '#bfefff') +
    oval(186, 104, 6, 7, '#1c2348')
  }</g>`,
  [print('赖哥左腿', 50, C.white), 112, 54],
);
export const crutch = mix(
  170,
  440,
  line('M42 30L78 300V424M122 30L86 300M62 170H102', C.oak, 15),
  rect(22, 6, 120, 36, C.steel, 16),
  rect(64, 410, 30, 28, C.night, 8),
  rect(10, 190, 150, 104, C.yellow, 10),
  [print('出租\n10元/天', 42), 85, 242],
);
/**
 * The straps run down to y 74 while the card begins at 66, so the card drawn over them hides their
 * ends.
 */
export const extra = mix(
  200,
  200,
  line('M56 2L92 74M144 2L108 74', C.blue, 12),
  rect(2, 66, 196, 130, C.butter, 12),
  rect(2, 66, 196, 56, C.blue, 12),
  [print('群演证', 50, C.white), 100, 94],
  [print('特长：躺', 44, C.red), 100, 158],
);
export const report = paper('体检\n壮得\n像头牛', 180, 210, { size: 46 });
/**
 * The cracks fill the whole box and the plaster lies over their middle, so they show only around
 * its edge. In the level the patch is 300 wide at the place of a hole of 210, and therefore hides
 * it completely.
 */
export const patch = mix(
  220,
  220,
  cracks('#6f7f78', 220).svg,
  path('M40 50Q110 6 182 52Q210 120 172 182Q100 212 42 172Q10 110 40 50', '#f3ead8'),
  line('M60 80Q110 56 160 80M56 144Q110 168 158 148', dark(0.08), 10),
  [e('adhesive-bandage'), 110, 112, 130],
);

// ---- The flat, and the sickroom that he has made of it
export const home = room({ edge: 960, wall: '#bfe0cf', paper: 'flowers', floor: 'planks', ground: '#f3dcb0' });
/**
 * The wheels are centred on x 62 and 458, which mirror each other in the width of 520. Seat and
 * frame are drawn after them and cover their inner halves. The patient is a separate part that the
 * prefab sets in front.
 */
export const wheelchair = mix(
  520,
  480,
  line('M100 250V30H60M420 250V30H460', C.steel, 20),
  rect(106, 50, 308, 230, C.navy, 24),
  ...[62, 458].map(
    (x) =>
      oval(x, 320, 52, 150, 'none', { stroke: C.night, 'stroke-width': 20 }) +
      line(`M${x} 180V460M${x - 34} 230L${x + 34} 410M${x + 34} 230L${x - 34} 410`, C.silver, 7),
  ),
  rect(96, 270, 328, 60, C.plum, 18),
  line('M70 220H130V430H390V220H450', C.silver, 16),
);
/**
 * Hung on the patient as a child in the prefab, so it keeps its place on him.
 */
export const plaster = mix(
  120,
  130,
  rect(4, 4, 112, 122, '#fdfdfb', 30),
  line('M10 26L110 38M10 100L110 112', C.silver, 4),
  [word('早日\n康复', { size: 44, color: C.red, font: 'brush' }), 60, 66],
);
export const dripStand = art(260, 800, line('M230 770V40Q230 10 190 10H150V30M170 790L230 750L256 790', C.steel, 14));
/**
 * The fallback 0 only satisfies the type checker, since the index stays within the four listed
 * places. The pegs cross the rail at y 20. The two on the left, at 104 and 222, are where the
 * prefab hangs the two stockings, so moving them means moving the stockings.
 */
export const rack = mix(
  520,
  470,
  line('M30 20H490M50 20L14 460M470 20L506 460', C.silver, 14),
  rect(10, 384, 500, 18, C.oak, 6),
  [e('t-shirt'), 400, 84, 180],
  many(4, (i) => rect([104, 222, 356, 430][i] ?? 0, 4, 14, 42, i % 2 ? C.blue : C.rose, 5)),
);
/**
 * The generated staves, from x 50 to 250, and the two fixed hoops are joined into one path. The
 * rim comes last and covers the top ends of the staves.
 */
export const basket = art(
  300,
  150,
  path('M6 14H294L270 146H30z', C.oak) +
    line(`${many(6, (i) => `M${50 + i * 40} 34V130`)}M24 60H276M30 104H270`, dark(0.16), 8) +
    rect(0, 0, 300, 26, C.wood, 12),
);
/**
 * Only loose heaps of colour, because the prefab puts the basket in front of their lower half.
 */
export const laundry = mix(
  280,
  110,
  oval(80, 80, 76, 56, C.sky),
  oval(190, 80, 84, 66, C.pink),
  oval(140, 70, 50, 50, C.white),
);
/**
 * Also used as the icon on the bill. The skin-coloured spot is a hole at the toe, and the green
 * waves are the smell.
 */
export const worn = mix(
  190,
  220,
  path('M20 50Q30 4 90 8T150 60V130Q154 150 170 170Q176 206 140 214Q108 216 104 184L98 70Q80 50 64 76z', '#4c4058'),
  oval(146, 190, 15, 11, C.skin),
  line('M40 170q-16-18 0-34t0-34M72 196q-16-18 0-34t0-34', '#7d9b2f', 8),
);
export const holdall = mix(
  400,
  190,
  rect(4, 10, 392, 176, C.violet, 50),
  line('M40 22H360', C.yellow, 10, { 'stroke-dasharray': '4 16' }),
  line('M90 20V184M310 20V184', C.navy, 22),
  [word('赖哥的', { size: 56, color: C.white }), 200, 108],
);

/**
 * Chair and patient share the centre 196 and the size 136, and the cast is laid over them
 * afterwards. Anyone who moves one of the three has to move the others.
 */
export const cover = photo(
  '#bfe0cf',
  rect(0, 200, 300, 60, '#f3dcb0'),
  [wheelchair, 196, 186, 136],
  [conman, 196, 140, 136],
  [plaster, 212, 222, 38],
  [husband.as({ mood: 'cry', arms: ['shrug', 'shrug'] }), 72, 160, 108],
);

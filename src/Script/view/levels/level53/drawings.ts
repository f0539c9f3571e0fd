/*
 * Draws the village corner of level 53 and the props placed in it, as vector pictures composed
 * from the art kit. Many props come as a harmless one and a manned one built from the same base,
 * such as haystack and mannedHaystack or hen and spyHen, so a change to the base shows in both.
 * Within a picture y grows downward and later parts cover earlier ones, which is how eyes, fingers
 * and lids end up in front. The prefab places these drawings by width, so canvas sizes decide how
 * large things look beside each other.
 */
import {
  type Art,
  art,
  C,
  cloud,
  couplet,
  cropped,
  dark,
  doll,
  emoji as e,
  light,
  line,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  put,
  rect,
  stand,
  stool,
  tree,
  vat,
  well,
  word,
} from '#art/kit/index.ts';

/**
 * Used again by the cover, the haystack, the roofer and the coop, so that they match the house in
 * the scene.
 */
const [WALL, SHADED, TILE, STRAW] = ['#ecc88e', '#c39560', '#75625f', '#e6b84f'];
/**
 * Five bare bricks: three in the upper row, 54 apart, and two below, shifted by 26 so that the
 * joints are staggered.
 */
const courses = (x: number, y: number): string =>
  many(5, (i) => rect(x + (i % 3) * 54 + (i > 2 ? 26 : 0), y + (i > 2 ? 26 : 0), 48, 20, '#c9825a', 4));
/**
 * The dark doorway runs from x 704 to 916 and starts at y 624. Measured from the middle of this
 * 1500 by 1800 picture that is a centre of 60 and a top of 276, exactly where the prefab hangs the
 * curtain, 212 wide. Move the door and the curtain, shoes and dowager must move with it. Ground
 * and path come before the house, whose walls cover them.
 */
export const corner = mix(
  1500,
  1800,
  rect(0, 0, 1500, 900, '#f8dfae') +
    oval(130, 170, 130, 130, light(0.3)) +
    oval(130, 170, 76, 76, '#fff6dc') +
    path('M0 560Q160 400 360 540T900 500V900H0', '#dcb98a'),
  [cloud('#fdf0d5'), 520, 110, 260],
  [cloud('#fdf0d5'), 1330, 80, 220],
  rect(0, 760, 1500, 1040, '#d3a468') +
    path('M40 760H130Q200 1080 620 1180T1500 1130V1500Q900 1560 700 1800H260Q300 1300 0 1000V800Z', '#e5bf86'),
  path('M0 640L110 680V790L0 850Z', '#dcb27a') + path('M0 610L124 668V690L0 650Z', TILE),
  path('M560 1070L220 860L60 900L380 1160Z', dark(0.12)),
  path('M560 430L370 270L220 600V860L560 1070Z', SHADED) +
    path('M560 990L220 830V860L560 1070Z', '#94755a') +
    path('M300 640L400 620V780L300 750Z', C.walnut) +
    line('M350 632V764M300 695L400 700', SHADED, 7),
  path('M560 430L1500 530V980L560 1070Z', WALL) +
    path('M560 990L1500 925V980L560 1070Z', '#b59573') +
    path('M560 430L1500 530V580L560 500Z', dark(0.14)) +
    courses(1010, 860) +
    courses(1330, 850) +
    courses(580, 540),
  path('M370 240L1500 360V550L540 460Z', TILE) +
    line(
      many(17, (i) => `M${400 + i * 64} ${250 + i * 7}l${160 - i * 6} ${208 - i}`),
      dark(0.25),
      8,
    ) +
    line('M196 620L370 240L1500 360M370 240L540 460L1500 550', '#574846', 20),
  rect(684, 604, 252, 446, C.walnut, 6) +
    rect(704, 624, 212, 426, '#3d2a2a') +
    path('M670 1046L950 1026l14 26L680 1082Z', '#a08a78'),
  [couplet('闲话少说'), 642, 790, 64],
  [couplet('守口如瓶'), 976, 770, 58],
  line(
    many(18, (i) => `M${(i * 419) % 1460} ${1160 + ((i * 197) % 620)}l-8 -20m18 20l4 -26m8 26l14 -18`),
    '#a98a48',
    5,
  ),
);

/**
 * Three columns by five rows of blossoms, 66 apart, the last row at y 330. The width equals the
 * doorway; the height of 380 is less than the door's, which leaves a gap at the bottom.
 */
export const curtain = mix(
  212,
  380,
  rect(0, 0, 212, 380, '#3f6aa3', 6) +
    rect(0, 0, 212, 30, '#2e4f80') +
    many(15, (i) => put(e('blossom'), 40 + (i % 3) * 66, 66 + Math.floor(i / 3) * 66, 40)) +
    line('M72 34V376M140 34V376', dark(), 4),
);
/**
 * With its top at 276 the curtain ends at -104 in the scene, and the shoes stand at -146, so they
 * show beneath the hem as the clue to who is behind it.
 */
export const shoes = art(
  120,
  44,
  rect(18, 0, 26, 26, C.navy) + rect(76, 0, 26, 26, C.navy) + oval(28, 30, 26, 13, C.red) + oval(92, 30, 26, 13, C.red),
);
/**
 * The colour is a parameter because the ear in the wall keeps the skin tone while the pair on the
 * elm is tinted towards the bark.
 */
const ear = (color: string = C.skin): Art =>
  art(
    100,
    140,
    path('M8 44Q14 2 54 4Q100 10 96 60Q92 90 68 108Q58 140 30 136Q6 130 8 104Z', color) +
      line('M28 48Q36 22 58 26Q80 34 74 62Q70 78 52 88M30 72q20 -8 18 16q-4 18 -20 16', dark(0.25), 7),
  );
/**
 * Placed at its own width of 210, so it fits the 212 of the doorway and stays behind the curtain
 * until that flies up.
 */
export const dowager = mix(210, 400, [
  doll('aunt', { wear: 'hanfu', hair: 'cloud', arms: ['down', 'ear'], mood: 'surprised' }),
  105,
  200,
  290,
]);
/**
 * The ragged hole is drawn first and the ear, 96 wide, sits in its middle, leaving a dark edge
 * around it.
 */
export const wallEar = mix(
  180,
  190,
  path('M20 60L60 16L130 24L166 80L150 160L70 178L16 140Z', '#8a5f3e') +
    line('M60 16L48 2M166 80l12 -4M70 178l-8 10', '#8a5f3e', 5),
  [ear(), 96, 98, 96],
);

const aunt = doll('aunt', { mood: 'cheeky', arms: ['hip', 'mouth'], facing: 'right' });
/**
 * Faces left while the aunt faces right, so the two turn towards each other once they stand side
 * by side.
 */
const neighbour = doll('granny', {
  mood: 'surprised',
  arms: ['ear', 'down'],
  facing: 'left',
  holds: { right: 'basket' },
});
/**
 * The aunt is placed by her centre, 225 being half of 450, and the neighbour by her feet at 450.
 * Opposite turns of 5 degrees tilt them as a pair.
 */
export const gossips = mix(440, 450, [aunt, 140, 225, 300, 5], stand(neighbour, 305, 450, 300, -5));
/**
 * The text is centred at y 53, half of the 106 that the bubble measures without its tail, not half
 * of the full canvas.
 */
export const whisper = mix(420, 140, rect(0, 0, 420, 106, C.paper, 46) + path('M160 100l16 38l26 -38', C.paper), [
  word('我只告诉你啊', { size: 62 }),
  210,
  53,
]);

/** A face that looks over something, from the nose up or whole. */
const peeker = (who: Art, depth = 236): Art => cropped(mix(220, depth - 40, [who, 110, who.h / 2 - 40]));
/**
 * With depth 204 the peeker is a window of 220 by 164 onto the boy, starting 40 below the top of
 * his drawing. At width 140 it is about 104 high and covers y 134 to 238, so the fingers at 250
 * close its lower edge and make him seem to hold the rim.
 */
export const wellChild = mix(
  320,
  360,
  [well(), 160, 180],
  [peeker(doll('boy', { mood: 'suspicious' }), 204), 160, 186, 140],
  oval(104, 250, 14, 11, C.skin) + oval(216, 250, 14, 11, C.skin),
);
/**
 * One lid for the three vats; each of them only varies its height, width and tilt.
 */
const lid = art(
  240,
  60,
  oval(120, 42, 118, 17, C.oak) + oval(120, 36, 118, 15, '#e3a55e') + rect(84, 10, 72, 24, C.wood, 8),
);
export const closedVat = mix(260, 250, stand(vat(false), 130, 250), [lid, 130, 40]);
/**
 * The vats differ in height but share a width of 260 and stand on the bottom edge. Placed at the
 * same spot and width, as the prefab does with this one and ajarVat, the vat itself stays put
 * while what is above it changes.
 */
export const mannedVat = mix(
  260,
  330,
  stand(vat(false), 130, 330),
  [cropped(mix(220, 90, [doll('uncle', { mood: 'suspicious' }), 110, 113])), 130, 92, 200],
  [lid, 130, 36, 240, -5],
);
/** Its lid does not quite close. */
export const ajarVat = mix(
  260,
  270,
  stand(vat(false), 130, 270),
  rect(50, 46, 160, 40, C.night, 16) +
    many(2, (i) => oval(104 + i * 52, 72, 17, 13, C.white) + oval(97 + i * 52, 73, 7, 8, C.night)),
  [lid, 130, 32, 240, -4],
);
/**
 * Straws lean away from the middle: the offset runs from 0 to 219, and (offset - 110) / 9 gives
 * about -12 at the left edge, 0 in the centre and 12 at the right.
 */
export const haystack = art(
  320,
  300,
  path('M8 290Q0 130 110 60L160 6L210 60Q320 130 312 290Z', STRAW) +
    line(
      many(22, (i) => `M${50 + ((i * 61) % 220)} ${120 + ((i * 47) % 140)}l${(((i * 61) % 220) - 110) / 9} 30`),
      '#c4922f',
      5,
    ) +
    line('M108 66Q160 86 212 66', C.wood, 10),
);
/**
 * The legs are drawn before the stack, so it covers their upper ends. The canvas is 70 wider than
 * the plain stack to make room for the feet, which is why the stack is centred at 160 and not at
 * 195.
 */
export const mannedHaystack = mix(
  390,
  300,
  line('M290 262h70M290 286h60', C.navy, 22) + oval(370, 252, 14, 24, C.ink) + oval(358, 276, 14, 23, C.ink),
  [haystack, 160, 150],
  oval(150, 196, 62, 26, '#6b4a1e') +
    many(2, (i) => oval(126 + i * 48, 196, 17, 15, C.white) + oval(119 + i * 48, 197, 8, 9, C.night)),
);
export const melon = art(
  180,
  140,
  oval(90, 72, 86, 66, '#5fae45') +
    line('M90 8V136M56 14Q20 70 56 130M124 14Q160 70 124 130', '#2f7a35', 12) +
    line('M90 8q4 -8 16 -4', C.green, 6),
);
/**
 * Keeps the canvas of the plain melon, so at the same width in the scene both have the same size
 * and only the face differs. The slice comes last and covers the lower part of the band of skin.
 */
export const melonEater = mix(
  180,
  140,
  [melon, 90, 70],
  rect(34, 46, 112, 44, C.skin, 22) +
    many(2, (i) => oval(66 + i * 48, 68, 15, 14, C.white) + oval(72 + i * 48, 64, 8, 8, C.night)),
  [e('watermelon'), 96, 108, 66],
);
export const elm = tree('#9cab48');
/**
 * The ears sit 68 to either side of the trunk's middle at 180, with opposite turns. The bark
 * rectangle comes after them and hides their inner edges, so they seem to grow out of the trunk.
 */
export const earedElm = mix(
  360,
  440,
  stand(elm, 180, 440, 320),
  [ear('#e9b48c'), 112, 340, 80, -10, true],
  [ear('#e9b48c'), 248, 340, 80, 10],
  rect(138, 280, 84, 160, '#a56953', 16) +
    many(2, (i) => oval(161 + i * 38, 330, 15, 13, C.white) + oval(167 + i * 38, 332, 7, 8, C.night)),
);
export const hen = art(
  200,
  210,
  line('M88 176v28h-16M120 176v28h-16', C.amber, 7) +
    path('M140 124Q170 60 196 78Q200 130 170 160Z', C.walnut) +
    oval(108, 142, 68, 46, C.paper) +
    path('M96 130Q150 120 150 146Q120 176 96 130', '#e5d2b0') +
    many(3, (i) => oval(50 + i * 16, 50 - (i % 2) * 6, 11, 14, C.red)) +
    oval(66, 92, 40, 42, C.paper) +
    oval(36, 116, 8, 13, C.red) +
    path('M30 84L4 96L30 106Z', C.amber) +
    oval(46, 84, 6, 7, C.night),
);
/**
 * The hen fills the same canvas unscaled, so the headset is drawn straight in the hen's own
 * coordinates. Moving the head of the plain hen means moving the headset too.
 */
export const spyHen = mix(
  200,
  210,
  [hen, 100, 105],
  line('M82 84Q92 44 62 48', C.ink, 11) + line('M88 76L112 14', C.ink, 5) + oval(112, 14, 9, 9, C.red),
  oval(82, 96, 24, 28, C.ink) + oval(82, 96, 12, 15, C.blue) + line('M130 6q12 14 2 30M148 4q16 20 4 42', C.blue, 6),
);
/**
 * Drawn facing left; the prefab flips one so that two on the roof look at each other.
 */
export const sparrow = art(
  100,
  80,
  line('M44 62v16M58 62v16', C.walnut, 4) +
    path('M70 40L98 30L80 56Z', C.walnut) +
    oval(52, 46, 30, 20, C.wood) +
    oval(28, 26, 18, 18, C.wood) +
    path('M12 20L0 28L12 32Z', C.amber) +
    oval(24, 22, 4, 4, C.night),
);
/**
 * The factor 67 with the remainder by 150 scatters the 14 leaves between y 110 and 259 and gives
 * the same picture at each build.
 */
export const melonBed = mix(
  560,
  280,
  path('M0 60Q260 0 480 70Q570 180 550 280H0Z', '#a97a48') +
    line('M10 150Q140 60 260 130T520 150M20 250Q200 190 330 250T540 240', '#4f8f3c', 8) +
    many(14, (i) => oval(24 + i * 39, 110 + ((i * 67) % 150), 24, 15, '#7cb04e')),
);
/**
 * The door opening is painted after the slats, so those behind it disappear.
 */
export const coop = art(
  260,
  190,
  rect(24, 60, 212, 130, C.oak, 6) +
    line(
      many(7, (i) => `M${44 + i * 29} 70V186`),
      dark(),
      5,
    ) +
    path('M96 190V130a34 34 0 0 1 68 0v60', '#3d2a2a') +
    path('M0 76L130 4L260 76Z', STRAW),
);
export const firewood = art(
  200,
  130,
  many(9, (i) => {
    // Rows hold 4, 3 and 2 logs. Adding 1 from the eighth log on lifts it into row 2: index 7
    // gives 8 / 4 = 2, where 7 / 4 would leave it in row 1.
    const row = Math.floor((i + (i > 6 ? 1 : 0)) / 4);
    // The list holds the index of the first log of each row. Log 5 is the second in row 1: x = 28
    // + 48 + 24 = 100 and y = 106 - 41 = 65, in the dip between two logs below.
    const [x, y] = [28 + (i - [0, 4, 7][row]!) * 48 + row * 24, 106 - row * 41];
    return oval(x, y, 24, 24, C.walnut) + oval(x, y, 16, 16, '#e3b877');
  }),
);
/**
 * Stool, man, newspaper, holes and hands are stacked in that order. The paper hides his real face,
 * and the eyes are painted onto it, with pupils 8 left of centre for a sidelong look. The hands
 * come last so that they grip the edges at x 40 and 260.
 */
export const reader = mix(
  300,
  420,
  stand(stool(C.oak), 150, 420, 150),
  stand(doll('grandpa', { arms: ['raise', 'raise'], posture: 'sit' }), 150, 414),
  rect(40, 130, 220, 160, C.paper, 4) +
    line(`M150 132V288${many(3, (i) => `M56 ${226 + i * 20}h78M166 ${226 + i * 20}h78`)}`, C.silver, 7) +
    many(
      2,
      (i) =>
        oval(118 + i * 64, 192, 25, 22, C.shade) +
        oval(118 + i * 64, 192, 17, 14, C.white) +
        oval(110 + i * 64, 192, 8, 9, C.night),
    ),
  [word('晚报', { size: 36, color: C.red }), 88, 150],
  oval(40, 220, 14, 18, C.skin) + oval(260, 220, 14, 18, C.skin),
);
/**
 * The man rises from the dark hole, and the tiles are painted after him so that they lie on his
 * head. His window ends near y 192, inside the hole, which spans 154 to 206.
 */
export const roofer = mix(
  240,
  210,
  oval(120, 180, 104, 26, '#2e2426'),
  [peeker(doll('man', { mood: 'suspicious', hair: 'crew' }), 226), 120, 108, 200],
  path('M44 62Q120 -10 196 62L186 82Q120 30 54 82Z', TILE),
  oval(44, 184, 18, 13, C.skin) + oval(196, 184, 18, 13, C.skin),
);
export const chimney = art(
  110,
  170,
  rect(12, 20, 86, 150, '#b9785a') +
    rect(0, 0, 110, 28, '#94604a', 5) +
    line('M12 70h86M12 120h86M54 28v42M40 70v50', dark(), 4),
);
/**
 * Four copies, 54 apart from y 50 to 212, with the last flag set on the second and fourth so that
 * they alternate. The prefab uses it for corn and for peppers.
 */
export const string = (crop: Art): Art =>
  mix(
    90,
    260,
    line('M45 0V220', C.walnut, 5),
    ...[0, 1, 2, 3].map((i): Part => [crop, 45, 50 + i * 54, 84, 0, i % 2 === 1]),
  );

export const cover = photo(
  '#f8dfae',
  path('M150 60L300 90V250H150Z', WALL) +
    path('M150 60L40 110V250H150Z', SHADED) +
    line('M30 106L150 54L300 84', TILE, 16),
  [gossips, 150, 170, 210],
);

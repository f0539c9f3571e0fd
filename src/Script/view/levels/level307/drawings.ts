/*
 * Draws a shop in which cats pass for the things around them. Most things come from alike, which
 * gives one picture plain and one with ears, face and tail; the plain ones are set out in shop,
 * and prefab.ts puts the cats between them as answers of their own. Single drawings have y growing
 * downwards from a corner, but inside shop it grows upwards from the middle, so numbers cannot be
 * carried from one to the other.
 */
import {
  type Art, art, C, cloud, dark, doll, emoji, faceOf, light, line, type Mood, many, mix, move, oval, path, photo, print, put, rect, steam,
  word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { at, on, scenery, shade } from '#script/view/base/drawings.ts';

/**
 * Draws for side -1 and then for 1, so an offset multiplied by the side comes out mirrored: the
 * eyes at s * 24 in face fall at -24 and 24. Whatever is not multiplied stays equal on both sides.
 */
const pair = (draw: (side: number) => string) => draw(-1) + draw(1);

// ---- What makes a cat of a thing
const ears = (x: number, y: number, color: string, apart = 40) =>
  pair((s) =>
    path(`M${x + s * (apart - 26)} ${y}L${x + s * (apart + 8)} ${y - 42}L${x + s * (apart + 20)} ${y + 20}z`, color),
  );
/**
 * Drawn about 0, 0 and moved afterwards, so that pair can mirror it. Asleep, an eye is an arc in
 * the ink; awake, it is yellow with a dark slit, and the ink colours just the whiskers and mouth.
 * The ink has to stand out from the thing, as no ground is painted.
 */
const face = (x: number, y: number, ink: string = C.ink, awake = false) =>
  move(
    pair(
      (s) =>
        (awake
          ? oval(s * 24, -6, 11, 11, C.yellow) + oval(s * 24, -6, 4, 10, C.ink)
          : line(`M${s * 14}-6q${s * 10} 9 ${s * 20} 0`, ink, 5)) +
        line(`M${s * 38} 10l${s * 22}-4M${s * 38} 19l${s * 22} 5`, ink, 3),
    ) +
      path('M-6 5h12l-6 8z', C.pink) +
      line('M-11 17q6 6 11-3q5 9 11 3', ink, 4),
    x,
    y,
  );
/** A thing as it should be, and the same with a cat behind and before it. */
function alike(w: number, h: number, thing: string, behind: string, before: string): { plain: Art; cat: Art } {
  // Later parts cover earlier ones, so the thing hides the roots of the ears while the face lies
  // upon it. Both pictures share one frame, so at the same width the things in them have the same
  // size.
  return { plain: art(w, h, thing), cat: art(w, h, behind + thing + before) };
}

export const puff = alike(
  280,
  170,
  move(cloud().svg, 0, 50),
  ears(130, 66, C.white, 30) + line('M236 130q44-20 26-66', C.white, 20),
  face(130, 112, '#8fb4d0'),
);
export const beast = alike(
  170,
  180,
  path('M36 180Q30 100 62 92H108Q140 100 134 180z', '#5b6478') +
    oval(85, 76, 52, 44, '#5b6478') +
    line('M66 130v46M104 130v46M56 112q29 18 58 0', '#444b5e', 6),
  ears(85, 46, '#5b6478', 30) + line('M130 168q40-10 26-60', '#5b6478', 16),
  face(85, 76, '#c3cad8', true),
);
/**
 * The tail goes in front here: it starts at 226, just above the end of the tassel at 230, and
 * reads as its curled tip.
 */
export const lantern = alike(
  180,
  240,
  line('M90 0V50', C.ink, 5) +
    rect(60, 40, 60, 140, C.amber, 8) +
    oval(90, 110, 82, 60, C.red) +
    oval(90, 110, 46, 60, '#ff5a45') +
    line('M90 184v46', C.red, 14),
  ears(90, 66, C.red, 46),
  face(90, 110, '#7a0f1c') + line('M90 226q20 18 30-10', C.red, 14),
);
const glass = rect(14, 56, 132, 140, light(0.5), 30);
/**
 * The whole cat lies in front. Its ears have the colour of the filling, so they stand out just
 * above the filling's edge at 84, with tips at 50.
 */
export const jar = alike(
  160,
  200,
  glass + rect(22, 84, 116, 106, '#f0a23c', 26) + rect(34, 40, 92, 22, C.red, 6) + rect(28, 96, 10, 60, light(0.5), 5),
  '',
  ears(80, 92, '#f0a23c', 28) + face(80, 126) + pair((s) => oval(80 + s * 28, 174, 13, 10, C.blush)),
);
/**
 * The face is made smaller to fit: at 0.8 its eyes reach about 27 to each side instead of 34,
 * within the half width of 39.
 */
export const sausage = alike(
  150,
  330,
  line('M75 0V50', C.paper, 5) + rect(36, 44, 78, 230, '#a8402f', 39) + line('M44 160h62M44 206h62', dark(0.2), 7),
  ears(75, 60, '#a8402f', 22) +
    line('M75 260q-10 60 26 56', '#a8402f', 14) +
    line('M42 130l-18 30M108 130l18 30', '#a8402f', 18),
  move(face(0, 0, C.butter), 75, 94, 0.8),
);
export const bun = alike(
  170,
  150,
  path('M10 130Q4 46 85 40T160 130Q85 160 10 130', C.paper) + line('M85 44v20M66 48l-8 16M104 48l8 16', '#e3d3b4', 5),
  ears(85, 58, C.paper, 40),
  face(85, 102, '#a08868'),
);
export const loaf = alike(
  220,
  160,
  rect(20, 44, 190, 114, '#d98a3d', 44) + line('M136 54l-10 34M164 54l-10 34M190 62l-8 26', '#f6cf8e', 10),
  ears(74, 56, '#d98a3d', 30),
  face(76, 102, C.walnut) + line('M204 140q-30 20-70 6', '#b86f28', 16),
);
/**
 * The middle stripe stops at 68 and starts again at 160 to leave the face clear. The plain melon
 * has the same gap, as alike draws one thing for both.
 */
export const melon = alike(
  190,
  190,
  oval(95, 112, 84, 76, '#58b04a') +
    line('M95 38v30M56 48Q20 110 56 178M134 48Q170 110 134 178M95 160v26', '#27702f', 13),
  ears(95, 52, '#58b04a', 44),
  face(95, 112, '#17421c', true),
);
export const cactus = alike(
  190,
  280,
  rect(42, 44, 106, 170, '#4fa86a', 52) +
    line('M146 160h20v-50', '#4fa86a', 24) +
    line('M66 150v10M96 166v10M124 146v10', C.paper, 4) +
    path('M34 200H156L140 280H50z', '#c8683c'),
  ears(95, 62, '#4fa86a', 28),
  face(95, 104, '#1c4a2c'),
);
/**
 * The strands fan out: the first runs from 44 to 14, the last from 156 to 185.5, so with a width
 * of 17 they stay inside the frame of 200.
 */
export const mop = alike(
  200,
  200,
  oval(100, 104, 74, 58, '#d5d0dc') +
    many(8, (i) =>
      line(`M${44 + i * 16} 130Q${30 + i * 20} 170 ${14 + i * 24.5} 190`, i % 2 ? '#d5d0dc' : '#b9b2c6', 17),
    ),
  ears(100, 62, '#d5d0dc', 38),
  face(100, 106, '#5b5468', true),
);
/**
 * Not made by alike, since the shop shows no plain hat. It is placed at the owner's x, 460 above
 * his feet.
 */
export const furHat = art(
  260,
  200,
  ears(90, 52, '#6b5648', 32) +
    rect(16, 40, 228, 104, '#6b5648', 52) +
    line('M226 110q22 40 4 78', '#6b5648', 28) +
    line('M160 48v30M188 52v28M214 64v22', dark(0.25), 9) +
    face(90, 90, C.butter),
);
export const stole = art(
  280,
  200,
  line('M230 44Q150 110 70 60M226 56q20 60-6 124', '#f1e2c8', 50) +
    ears(66, 56, '#c9925a', 28) +
    oval(66, 88, 58, 48, '#f1e2c8') +
    oval(222, 172, 24, 24, '#c9925a') +
    face(66, 90, C.walnut),
);

// ---- The people, and the guest
const owner = doll('uncle', { wear: 'apron', mood: 'nervous', arms: ['shrug', 'shrug'], on: ['plaster'] });
const customer = doll('aunt', { wear: 'coat', colors: [C.rose], mood: 'proud', arms: ['down', 'down'] });
/** What is white needs a ground on its card. */
export const onBlue = (white: Art) => mix(200, 200, oval(100, 100, 100, 100, '#7cc4f0'), [white, 100, 96, 170]);
/**
 * The inner picture is turned as a whole, suitcase included, while the outer one keeps the frame
 * at 260 by 260. So each mood can take the same place in prefab.ts, even the one turned by -80.
 */
export const mouse = (mood: Mood, turn = 0) =>
  mix(260, 260, [
    mix(
      260,
      260,
      line('M90 220q-80 10-70-60', C.pink, 8),
      oval(120, 196, 52, 58, '#a9a4b8'),
      pair((s) => oval(120 + s * 62, 48, 42, 42, '#a9a4b8') + oval(120 + s * 62, 48, 26, 26, C.blush)),
      oval(120, 106, 68, 58, '#c4c0d0'),
      [faceOf(mood), 120, 116, 104],
      [emoji('luggage'), 208, 206, 100],
    ),
    130,
    130,
    260,
    turn,
  ]);
const row = (piece: Art, ground: number, ...xs: number[]) => xs.map((x) => on(piece, x, ground)).join('');

/**
 * Painted from back to front. The rows leave gaps for cats: jars stand at -620 and -290 on the
 * ground -202, and prefab.ts puts the jar cat at -455 on the same ground, so a row and its cat
 * must be moved together. The paving has five rows of six joints, with each second row shifted by
 * half the spacing of 340: joint 7 lies at -900 + 340 + 170 = -390.
 */
export const shop = scenery(
  rect(-1000, 340, 2000, 1110, '#9fdcff') + oval(-420, 1180, 130, 130, '#fff1b8'),
  row(puff.plain, 1080, 420) + row(puff.plain, 700, -640) + row(puff.plain, 1150, -160),
  rect(-1000, -770, 2000, 1130, '#e9c9a0') +
    rect(-700, -400, 1400, 640, '#d8a878') +
    line(
      many(11, (i) => `M${-583 + i * 117}-400V240`) + many(5, (i) => `M-700 ${-300 + i * 110}H700`),
      light(0.16),
      5,
    ) +
    rect(-700, 150, 1400, 90, dark(0.2)),
  line('M-240 130v50M240 130v50', C.ink, 6) +
    rect(-300, 56, 600, 84, '#2f5a4a', 10) +
    at(print('今日特供：小鱼干豆浆', 52, C.paper), 0, 98),
  rect(-1000, 290, 2000, 70, '#6c768c') +
    many(25, (i) => rect(-990 + i * 80, 270, 56, 90, '#838ea6', 28)) +
    rect(-1000, 340, 2000, 26, '#4c5468'),
  row(beast.plain, 360, -410, -230) +
    [-410, -230]
      .map(
        (x) =>
          many(7, (i) => oval(x + Math.cos(i * 0.524) * 52, 464 + Math.sin(i * 0.524) * 46, 16, 16, '#444b5e')) +
          pair((s) => oval(x + s * 20, 468, 8, 8, '#c3cad8')) +
          rect(x - 20, 436, 40, 12, '#c3cad8', 6),
      )
      .join(''),
  rect(-360, 170, 720, 170, C.walnut, 16) +
    rect(-346, 184, 692, 142, '#3a2430', 10) +
    at(word('没有猫早点铺', { font: 'brush', size: 108, color: C.amber }), 0, 256),
  row(lantern.plain, 40, -640, -460, 640),
  rect(-700, -220, 500, 22, C.walnut, 8) + row(jar.plain, -202, -620, -290),
  line('M230 20H700', C.walnut, 14) + row(sausage.plain, -305, 290, 400, 640),
  on(owner, 0, -640, 500),
  rect(-760, -760, 1520, 250, '#c98a52') +
    many(13, (i) => rect(-740 + i * 120, -760, 6, 250, dark(0.12))) +
    rect(-780, -530, 1560, 60, '#ecc48e', 14),
  row(bun.plain, -440, -640, -490, -190) +
    rect(-730, -490, 630, 66, '#d9a860', 14) +
    rect(-730, -464, 630, 10, dark(0.15)) +
    at(steam(), -560, -270, 110),
  row(loaf.plain, -480, 200, 630),
  rect(-1000, -1450, 2000, 690, '#c9c3c4') +
    line(
      many(5, (i) => `M-1000 ${-860 - i * 130}H1000`) +
        many(
          30,
          (i) => `M${-900 + (i % 6) * 340 + (Math.floor(i / 6) % 2) * 170} ${-860 - Math.floor(i / 6) * 130}v-130`,
        ),
      dark(0.08),
      6,
    ),
  rect(-310, -730, 400, 180, C.paper, 8) +
    at(print('本店绝对没有猫\n欢迎老鼠入住', 52, C.wine, { gap: 0.25 }), -110, -640),
  row(melon.plain, -850, -630, -450) +
    row(melon.plain, -980, -690, -350) +
    rect(-780, -1110, 540, 150, C.oak, 10) +
    line('M-780-1035h540', dark(0.15), 8),
  line('M186-890L150-500', C.oak, 16),
  row(cactus.plain, -830, 830) + shade(450, -1210, 360) + on(customer, 450, -1210, 480),
  shade(-80, -1060, 260),
);

/** The mouse arrives with his suitcase, and a tail is not quite out of sight. */
export const cover = photo(
  C.butter,
  rect(18, 18, 264, 226, '#d8a878'), put(owner, 206, 152, 150), many(7, (i) => rect(18 + i * 38, 10, 38, 44, i % 2 ? C.paper : C.red, 16)),
  rect(30, 62, 116, 40, '#3a2430', 6), put(word('没有猫', { font: 'brush', size: 34, color: C.amber }), 88, 82),
  rect(18, 180, 264, 64, '#c98a52'), rect(18, 172, 264, 14, '#ecc48e'), put(bun.plain, 150, 156, 44), put(bun.plain, 262, 156, 44),
  line('M226 186q-6 34 16 40t24-16', '#f0a23c', 13), put(mouse('happy'), 82, 180, 136),
); // biome-ignore format: a drawing

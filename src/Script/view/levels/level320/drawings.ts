/*
 * Draws the props, figures and rooms of an office story that repeats itself a generation later.
 * Recurring people start from one base doll and are posed anew with `as`, so that hair and clothes
 * carry over from scene to scene. Signs such as hearts, pearls or an angry vein are strokes in the
 * doll's own coordinates, laid over a figure with `marked`. Rooms count y upwards from the middle,
 * props downwards from their top left corner. The two offices share one plan and differ in colours
 * and view.
 */
import {
  art, bubble, burst, C, cabinet, clip, clothTable, cloud, computer, dark, dice, doll, emoji, HAIR, happiness, light, line,
  lit, many, mix, move, officeChair, oval, path, photo, print, put, rect, safe, silhouette, sofa, tape, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { at, on, scenery, shade, walls } from '#script/view/base/drawings.ts';
import { marked } from '#script/view/kinds/StoryScene/clues/prefab.ts';

const GOLD = '#f2b84b';
const heart = emoji('red-heart');

// ---- What gives them away
export const watch = art(
  100,
  100,
  rect(32, 0, 36, 100, '#c98f2a', 10) +
    oval(50, 50, 38, 38, GOLD) +
    oval(50, 50, 29, 29, '#0f9d7a') +
    put(heart, 50, 51, 40),
);
/**
 * The loop draws both halves, with `s` as -1 and 1 mirroring their shift of 22 and turn of 52
 * degrees, and only the right one gets a nib. The fist comes after them and hides the broken ends.
 */
export const snappedPen = mix(
  280,
  260,
  [burst(280, 230, C.yellow), 140, 115],
  ...[-1, 1].map((s) =>
    move(
      rect(-15, -116, 30, 110, C.navy, 6) +
        rect(-15, -60, 30, 12, GOLD) +
        (s > 0 ? path('M-14-114L0-154L14-114z', '#c98f2a') : ''),
      140 + s * 22,
      150,
      1,
      s * 52,
    ),
  ),
  many(5, (i) => oval(92 + i * 24, [70, 44, 74, 36, 66][i] as number, 8, 12, '#2458d8')),
  rect(100, 136, 80, 70, C.skin, 28),
  line('M122 140v26M141 138v28M160 140v26', '#d98f73', 5),
  [word('咔！', { size: 64, color: C.red, edge: [C.white, 8] }), 236, 200, 120, 10],
);
export const letter = mix(
  270,
  320,
  rect(0, 0, 270, 320, C.white, 8),
  [print('求职信', 62, C.navy), 135, 50],
  line('M24 96H246', C.silver, 5),
  [print('学历：无', 44), 112, 140],
  [print('经验：无', 44), 112, 200],
  [print('特长：帅', 44, C.red), 112, 260],
);
/**
 * The zigzag has four peaks and returns to y 20 at x 176, so the sack widens by 10 on either side
 * towards its base. The same picture is reused in `plan`.
 */
export const poison = mix(
  190,
  220,
  path('M14 20l20-14 20 14 20-14 20 14 20-14 20 14 20-14 22 14L186 216H4z', '#ffe14d'),
  rect(9, 140, 172, 66, C.ink),
  [emoji('rat'), 95, 82, 104],
  line('M52 44L138 124M138 44L52 124', C.red, 9),
  [print('老鼠药', 52, C.white), 95, 172],
);
/**
 * The old title stays the same and is struck through at y 38, close to its middle at 36, while the
 * new one is passed in.
 */
export const nameplate = (title: string) =>
  mix(
    340,
    150,
    path('M16 0H324L340 150H0z', GOLD),
    rect(22, 10, 296, 130, C.paper, 6),
    [print('实习生', 40, C.steel), 170, 36],
    line('M100 38H240', C.red, 6),
    [print(title, 74, C.wine), 170, 98],
  );
/** A look that goes from the eyes to one side, in a doll's box. */
const gaze = (side: number, drop = 0) =>
  many(3, (i) => put(heart, 150 + side * (92 + i * 27), 168 + drop * (i + 1) - i * 6, 18 + i * 6));
/**
 * Placed beside the head in a doll's box, and shared by the three angry figures.
 */
const vein = line('M176 92q12 3 9-12M198 82q-9 9 6 12M204 110q-12-3-9 12M182 116q9-9-6-12', C.red, 7);
/**
 * 0.524 is about a sixth of pi, so seven pearls span half a sine wave: they hang from y 270 at the
 * ends to 286 in the middle.
 */
const pearls = many(7, (i) => oval(120 + i * 10, 270 + Math.sin(i * 0.524) * 16, 6, 6, C.white));

// ---- The people
const he = doll('man', { hair: 'neat', hairColor: HAIR.brown, wear: 'suit' });
const leader = doll('woman', { hair: 'bob', wear: 'blazer', colors: [C.wine], on: ['earrings'] });
const chairwoman = doll('aunt', { hairColor: HAIR.grey, wear: 'qipao', colors: [C.violet], on: ['mole', 'earrings'] });
const orange = doll('woman', { hair: 'ponytail', hairColor: HAIR.red, wear: 'dress', colors: [C.orange] });
/**
 * Made from the young man, so he keeps the suit while hair, build and face grow old.
 */
const oldHe = he.as({ hairColor: HAIR.grey, build: 'stout', on: ['moustache', 'wrinkles'] });
const climber = doll('woman', { hair: 'wavy', wear: 'blazer', colors: [C.rose] });

export const applicant = he.as({ wear: 'shirt', mood: 'shy', arms: ['behind', 'give'], facing: 'right' });
export const interviewer = leader.as({ mood: 'love', arms: ['behind', 'behind'], facing: 'left' });
/** She leans over the desk, her chin on her hands. */
export const leaning = (({ w, h }) => {
  // Only the two layers `left` and `right` of the chin pose are taken, without the rest of the
  // figure. The result keeps the size of the doll's box, so it can lie over another picture of
  // her. The drop of 16 makes the hearts sink, from y 184 to 194 and 204, where without it they
  // would rise from 168 to 156.
  const { left, right } = leader.as({ arms: ['chin', 'chin'] }).layers();
  return mix(w, h, left, right, gaze(-1, 16));
})(leader);
/**
 * The label reads vinegar, which in Chinese stands for jealousy; the bottle is put in the hand of
 * `jealous`.
 */
const vinegar = mix(
  60,
  130,
  path('M22 8h16v30q20 10 20 30v52q0 8-8 8H10q-8 0-8-8V68q0-20 20-30z', '#5c3018'),
  rect(19, 0, 22, 14, GOLD, 4) + rect(6, 58, 48, 48, C.paper, 6),
  [print('醋', 42, C.wine), 30, 82],
);
export const jealous = marked(
  leader.as({ wear: 'evening', mood: 'suspicious', arms: ['hold', 'give'], facing: 'right' }),
  vein,
  [vinegar, 104, 296, 56, -8],
);
export const kisser = he.as({ mood: 'kiss', arms: ['give', 'fist'], facing: 'right' });
/**
 * The pose keeps one arm behind her, and the outstretched one is painted by hand: skin first, then
 * the sleeve over its upper end, then hand, ring and kiss. The sleeve must have the violet of her
 * dress. The arm reaches x 0 and the hand goes beyond it, past the edge of her box. The hearts
 * climb and grow from size 20 to 34.
 */
export const kissed = marked(
  chairwoman.as({ mood: 'hungry', arms: ['behind', 'hip'], facing: 'left' }),
  line('M108 278Q50 284 10 232', C.skin, 25),
  line('M108 278L88 278', C.violet, 32),
  oval(0, 220, 21, 17, C.skin),
  [emoji('gem-stone'), 16, 208, 20],
  [emoji('kiss-mark'), -2, 224, 24],
  pearls,
  many(3, (i) => put(heart, 62 - i * 20, 112 - i * 24, 20 + i * 7)),
);
export const manager = marked(he.as({ mood: 'greedy', arms: ['pray', 'pray'], facing: 'right' }), gaze(1));
export const mother = marked(chairwoman.as({ mood: 'proud', arms: ['hip', 'give'] }), pearls);
/**
 * `wife` is the same doll in other clothes, so a change to `orange` shows in both.
 */
export const newcomer = orange.as({ mood: 'dazzled', arms: ['heart', 'wave'], facing: 'left' });
export const dropped = marked(leader.as({ facing: 'back', arms: ['hip', 'raise'] }), vein);
export const wife = orange.as({ mood: 'happy', wear: 'floral', arms: ['carry', 'carry'] });
export const husband = marked(
  he.as({
    mood: 'evil',
    wear: 'pajamas',
    colors: [C.wine],
    arms: ['wave', 'show'],
    holds: { right: 'wine' },
    facing: 'left',
  }),
);
/**
 * The bundle is drawn around 0,0 so that `move` can turn it by 12 degrees about its own middle.
 * The head follows, covering its upper end.
 */
export const baby = mix(
  260,
  170,
  move(rect(-120, -56, 240, 112, C.sky, 56) + line('M0-52L40 52M50-52L10 52', C.white, 10), 134, 96, 1, 12),
  oval(66, 70, 60, 60, C.white),
  [emoji('baby-light'), 66, 72, 110, -50],
);
/**
 * The watch is the sign that links this figure, the boss and the portrait, so all three use the
 * one drawing.
 */
export const successor = marked(
  climber.as({ mood: 'greedy', arms: ['wave', 'chin'], facing: 'right' }),
  [watch, 66, 256, 52],
  gaze(1),
);
export const boss = marked(
  oldHe.as({ mood: 'love', arms: ['hip', 'give'], facing: 'left' }),
  [watch, 244, 302, 52],
  gaze(-1),
);
/**
 * Takes up the pose of `newcomer` exactly: dazzled, the same arms, facing left.
 */
export const son = doll('man', {
  hair: 'spiky',
  hairColor: HAIR.red,
  wear: 'hoodie',
  mood: 'dazzled',
  arms: ['heart', 'wave'],
  facing: 'left',
});
/**
 * Likewise repeats `dropped`, seen from the back with the same arms and vein.
 */
export const foreman = marked(
  doll('man', { hair: 'crew', wear: 'suit', facing: 'back', arms: ['hip', 'raise'] }),
  vein,
);

/** Only the watch has kept its colour. */
export const portrait = mix(
  420,
  500,
  rect(0, 0, 420, 500, '#241a2a', 10),
  clip(
    rect(26, 26, 368, 448, '#000'),
    rect(0, 0, 420, 500, '#d9d6dc') +
      put(lit(chairwoman.as({ mood: 'happy', arms: ['down', 'wave'] }), 'mourning'), 180, 300, 470),
  ),
  [watch, 330, 350, 84],
  line('M10 130Q130 90 210 10Q290 90 410 130', '#241a2a', 26),
  oval(210, 14, 44, 34, '#241a2a'),
);
/** What she has in mind for him. */
export const plan = mix(
  520,
  380,
  [bubble('think'), 260, 190, 520],
  [poison, 190, 150, 160, 24],
  [emoji('teacup-without-handle'), 350, 180, 150],
  many(4, (i) => oval(290 + i * 16, 96 + i * i * 5, 6, 6, C.amber)),
);
export const yearsLater = mix(
  520,
  400,
  [emoji('hourglass-not-done'), 260, 110, 190],
  [word('多年以后……', { font: 'brush', size: 92, color: C.butter }), 270, 310, 500],
);

// ---- The places
export const desk = (color: string, w: number, h: number, ...things: string[]) =>
  mix(
    w,
    h,
    rect(20, 40, w - 40, h - 40, color, 10),
    rect(20, 40, w - 40, 50, dark(0.2)),
    rect(0, 0, w, 60, color, 16),
    rect(0, 0, w, 60, light(0.3), 16),
    rect(60, 120, w - 120, h - 160, dark(0.1), 12),
    ...things,
  );
/**
 * The lettering sits in the sunken panel of the desk, which reaches from y 120 to 340.
 */
export const interviewDesk = desk('#b9794e', 760, 380, put(print('面试官', 72, C.paper), 380, 226));

/** A wall of glass with the town behind it; the higher the office, the lower the roofs. */
function skyline(sky: string, houses: string, lights: string, roofs: number, more = ''): string {
  // Seeded with the height of the roofs, so equal heights give the same town. Both offices pass
  // 170 and therefore look out on the same houses in other colours.
  const roll = dice(roofs + 900);
  // Eleven houses 186 apart run from -1000 to 1024, just past the right edge of the room.
  const town = many(11, (i) => {
    // Roofs vary by up to 300 above the given height. Windows are filled in pairs from the top: a
    // house 400 high gets four rows, at y 324, 234, 144 and 54, and by this sum the lowest row
    // never falls below 14. A roll of 0.4 or less leaves a window dark.
    const [x, h] = [-1000 + i * 186, roofs + Math.round(roll() * 300)];
    return (
      rect(x, 0, 164, h, houses) +
      many(Math.floor(h / 90) * 2, (k) =>
        roll() > 0.4 ? rect(x + 28 + (k % 2) * 66, h - 76 - (k >> 1) * 90, 42, 46, lights) : '',
      )
    );
  });
  const frame =
    many(5, (i) => rect(-1012 + i * 500, 0, 24, 1000, C.white)) +
    rect(-1000, -20, 2000, 36, C.white) +
    rect(-1000, 990, 2000, 30, C.white);
  // `more` goes between sky and houses, so clouds and the evening sun pass behind the roofs, and
  // the window frame covers everything.
  return rect(-1000, 0, 2000, 1000, sky) + more + town + frame;
}
/**
 * The cloth is always 500 wide and the letters do not shrink. Seven characters of 60 take about
 * 420, so a longer text would soon run over.
 */
const banner = (text: string, x: number, y: number, color: string = C.red) =>
  rect(x - 250, y, 500, 110, color, 10) + at(print(text, 60, C.paper), x, y + 55);
const clouds = at(cloud(), -480, 800, 340) + at(cloud(), 420, 660, 280);

/** The application of somebody who has merely studied. */
const refused = (degree: string) =>
  mix(
    160,
    200,
    rect(0, 0, 160, 200, C.white, 6),
    [print(degree, 56), 80, 48],
    line('M24 104H136M24 134H136M24 164H96', C.silver, 8),
    line('M52 104l60 66M114 100l-64 72', C.red, 10),
  );
/**
 * Two of the refused papers are drawn before the basket, whose front then hides their lower parts,
 * and the third after it, lying on the floor. The poster promises that looks do not count, which
 * the applicant's letter and the hearts contradict.
 */
export const interviewRoom = scenery(
  walls(-200, { wall: '#d7e6f2', paper: 'plain', ground: '#9db4cf', floor: 'tiles', ceiling: 'lights' }),
  skyline('#9fdcff', '#7fb3dc', '#d6f0ff', 330, clouds),
  path('M-500-200H0L-300-1450H-1000z', light(0.14)),
  line('M-600 160L-650-330M-280 160L-230-330M-440 430v40', C.oak, 22) +
    rect(-700, 120, 520, 320, C.oak, 16) +
    rect(-686, 134, 492, 292, C.white, 8) +
    at(print('招聘', 96, C.red), -440, 340) +
    at(print('只看能力不看脸', 58), -440, 210),
  on(officeChair(C.navy), 350, -740, 520),
  shade(340, -900, 860) + shade(-470, -1080, 380) + shade(520, -1290, 300),
  at(refused('博士'), 450, -1010, 160, -16) + at(refused('海归'), 596, -1020, 160, 14),
  path('M390-1070H650L620-1280H420z', '#5d7fa8') +
    rect(376, -1090, 288, 34, '#7c9cc4', 16) +
    line('M460-1120l8 -130M520-1120v-130M580-1120l-8 -130', dark(0.15), 12),
  at(refused('硕士'), 230, -1235, 160, -68),
);

/**
 * A pyramid of 4, 3, 2 and 1 glasses, ten in all.
 */
const glasses = many(4, (row) =>
  many(4 - row, (i) => {
    // Each row moves in by 43, half the spacing, so its glasses stand over the gaps below: the
    // lowest starts at -129 and the single one on top is at 0.
    const [x, y] = [-129 + row * 43 + i * 86, row * 84];
    // Drawn from the rim at y + 82 down to the foot at y, as y counts upwards here. Rows are 84
    // apart, which leaves 2 between a rim and the next foot.
    return path(`M${x - 38} ${y + 82}h76q-4-34-34-38v-36h18v-8h-44v8h18v36q-30 4-34 38`, '#ffe9a8');
  }),
);
/**
 * Curtains, rails and light beams are drawn once and mirrored by multiplying x with `s`. The
 * confetti is scattered by remainders, not by chance, so it falls the same way each time: piece 1
 * is at -303,163 and piece 2 at 94,426. The darkening comes before the decorations, which stay
 * bright. The card beside the rice reads 软饭, a common phrase for living off a woman.
 */
export const ballroom = scenery(
  walls(-300, {
    wall: '#5a2150',
    paper: 'stripes',
    ground: '#8c2440',
    floor: 'plain',
    skirt: GOLD,
    ceiling: 'plaster',
  }),
  rect(-1000, -300, 2000, 1750, dark(0.45)),
  ...[-1, 1].map(
    (s) =>
      path(`M${s * 1000} 1450H${s * 430}Q${s * 500} 500 ${s * 720} 150L${s * 660}-300H${s * 1000}z`, '#b3193f') +
      line(`M${s * 600} 1400Q${s * 620} 600 ${s * 760} 160`, dark(0.2), 20) +
      line(`M${s * 716} 150H${s * 1000}`, GOLD, 26) +
      path(`M${s * 300} 1450h${s * 80}L${s * 300}-960H${-s * 420}z`, 'rgba(255,233,168,0.1)'),
  ),
  many(26, (i) =>
    at(
      art(20, 20, path('M10 0l10 10-10 10L0 10z', GOLD)),
      ((i * 397) % 1400) - 700,
      ((i * 263) % 1100) - 100,
      20 + (i % 3) * 8,
    ),
  ),
  banner('我们都是一家人', 0, 420),
  on(clothTable(C.paper), -230, -330, 480) + move(glasses, -230, -66),
  on(clothTable(C.paper), 330, -330, 480) + on(emoji('birthday-cake'), 330, -80, 260),
  oval(0, -940, 760, 130, 'rgba(255,233,168,0.22)'),
  oval(0, -1480, 900, 330, C.paper) +
    oval(-330, -1310, 190, 70, C.silver) +
    at(emoji('lobster'), -330, -1290, 200, 80) +
    on(emoji('wine-glass'), -30, -1320, 220) +
    on(emoji('cooked-rice'), 260, -1360, 210) +
    at(mix(170, 96, rect(0, 0, 170, 96, GOLD, 10), [print('软饭', 62, C.wine), 85, 48]), 470, -1300, 170, 6),
);

/** The same office in both generations. */
const office = (wall: string, ground: string, view: string, ...more: string[]) =>
  scenery(
    walls(-200, { wall, paper: 'plain', ground, floor: 'planks', ceiling: 'lights' }),
    view,
    ...more,
    on(officeChair(C.ink), -470, -400, 440),
    shade(-450, -560, 620) + shade(0, -470, 380) + shade(520, -530, 340),
    shade(-40, -1340, 380),
    rect(330, -1450, 700, 260, '#b9a284') + rect(300, -1230, 730, 110, '#f1e6d2', 20) + on(computer(), 570, -1180, 320),
    many(5, (i) => rect(-690 + (i % 2) * 14, -1010 + i * 44, 250, 38, [C.white, C.sky, C.butter][i % 3] as string, 6)) +
      rect(-1000, -1450, 630, 400, '#b9a284') +
      rect(-1000, -1070, 660, 66, '#f1e6d2', 20),
  );
export const openOffice = office(
  '#e4efe2',
  '#d9b98c',
  skyline('#aee4f5', '#8cc0d4', '#e4f8ff', 170, clouds),
  banner('热烈欢迎新同事', -460, 400),
);
/**
 * The same plan, banner text and town as `openOffice`, now at sunset, with the sun in place of the
 * clouds.
 */
export const laterOffice = office(
  '#e8c9b0',
  '#a9785c',
  skyline('#ffb37a', '#9a6288', '#ffe08a', 170, oval(330, 720, 150, 150, '#ffe9a8')),
  banner('热烈欢迎新同事', -460, 400, '#c4564e'),
);

/**
 * The corner radii are half the widths, 280 of 560 and 254 of 508, which makes the window's ends
 * full half circles, and its middle bar stands at 130 + 280 = 410. The sofa is drawn later and
 * covers the lower part. The cradle comes last, and its body hides the upper ends of the posts
 * that join it to the rocker.
 */
export const villa = scenery(
  walls(-300, {
    wall: '#e9d3b4',
    paper: 'stripes',
    ground: '#a8704e',
    floor: 'planks',
    panels: '#c9a27a',
    ceiling: 'plaster',
  }),
  rect(130, 0, 560, 900, C.white, 280) +
    rect(156, 26, 508, 848, '#2c2a66', 254) +
    oval(510, 620, 70, 70, '#ffe9a8') +
    line('M410 26V874M156 420H664', C.white, 16),
  at(happiness(), -30, 420, 170, 6),
  on(sofa('#3f8f7a'), 380, -480, 860),
  shade(-440, -620, 620) + on(cabinet(C.walnut, 540, 330), -440, -610),
  on(emoji('candle'), -660, -290, 130) + on(emoji('teacup-without-handle'), -520, -296, 130),
  shade(-10, -1020, 360) + shade(470, -980, 360) + shade(-490, -1130, 420),
  on(safe(true), -490, -1130, 340),
  on(emoji('teddy-bear'), 190, -1320, 220) + on(emoji('baby-bottle'), 380, -1240, 130),
  line('M60-1380Q280-1450 500-1380M150-1400v60M410-1400v60', C.walnut, 20) +
    path('M40-1190H520L480-1360H80z', '#e8b46a') +
    rect(24, -1210, 512, 40, '#f6d59a', 20),
);

/** Two at the office, and the shadow that has yet to get its name. */
export const cover = photo(
  C.sky,
  rect(18, 18, 264, 226, '#ffb37a'), oval(236, 62, 30, 30, '#ffe9a8'), many(7, (i) => rect(18 + i * 40, 70 + ((i * 37) % 44), 34, 170, '#b8708c')),
  line('M106 18V244M196 18V244', C.white, 5),
  put(silhouette(chairwoman.as({ arms: ['hip', 'hip'] }), '#241a4a'), 152, 132, 176), put(word('?', { size: 60, color: C.lilac }), 152, 90),
  put(he.as({ mood: 'wink', arms: ['hip', 'show'], holds: { right: 'rose' }, facing: 'right' }), 74, 196, 170),
  put(leader.as({ mood: 'love', arms: ['chin', 'chin'], facing: 'left' }), 230, 198, 170),
  put(mix(210, 96, [tape(C.rose, 210, 96), 105, 48], [word('她是谁', { size: 52, color: C.white }), 105, 48]), 72, 46, 96, -10),
); // biome-ignore format: a drawing

/*
 * Draws the people, the props and the rooms of the story, along with the cover. Things that turn
 * up twice come from one piece: the necklace, the ginger tuft and the lantern are seen in the
 * clearing and again on a visitor, which is what lets the player connect them. Dolls are drawn
 * once and varied with as, while the paintings are layered from back to front. Coordinates in the
 * centred pieces run from the middle with y growing downwards, the opposite of the node positions
 * in the prefab.
 */
import {
  type Art, C, centred, clip, dark, doll, emoji, glow, grave, hut, jar, light, line, lit, many, mist, mix, move, oval, path, put, rays, rect, rocks, SKINS, stand, talisman, whiteLantern, wisp, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { band, dim, hills, marked, painting, sky } from '#script/view/kinds/DialogueClue/drawings.ts';

/**
 * Each colour ties a trace to its owner. SLIME fills the puddle in the clearing and the stain on
 * the lady, GINGER is in the tuft and in the bandit's hair, and ROBE is worn by the girl and lies
 * on the ground as a dress. Changing a value here keeps such pairs alike; writing a colour out in
 * one of the drawings would part them.
 */
const [SLIME, GINGER, ROBE] = ['#8be03a', '#d9622b', '#ff9db8'];
/**
 * Given to single things that stand in the night scenes, such as the hut, the rocks and the grave.
 * Glows and the lantern are left out, so they keep their own warm or pale light. The bedside wraps
 * its whole room in one call instead and adds the sleeper and the window afterwards, outside that
 * light.
 */
const moonlit = (thing: Art): Art => lit(thing, 'moonlight');
/**
 * A seam with a cross stitch every 11 units, the first at 6. A length of 58 gives five, at 6, 17,
 * 28, 39 and 50. The count is rounded down, so the last stitch stays at least 5 units short of the
 * end, and a seam shorter than 11 is a bare line.
 */
const stitches = (length: number) =>
  line(`M0 0H${length}${many(Math.floor(length / 11), (i) => `M${i * 11 + 6}-6v12`)}`, '#7a1f3d', 2.8);
/**
 * The ring is a circle without filling: radius 12 under a stroke of 10 leaves green from 7 to 17
 * and a hole in the middle. The cord starts near the origin and the ring hangs below it, so
 * whoever places the necklace gives the point at the neck. The girl wears it at its own size, and
 * in the clearing it lies 2.2 times as large.
 */
const jade =
  line('M-22-6Q0 34 22-6', C.red, 3.5) +
  oval(0, 26, 12, 12, 'none', { stroke: '#19c48a', 'stroke-width': 10 }) +
  oval(-7, 19, 3, 3, C.white);
/**
 * Drawn around the origin so that move can set it anywhere. It appears on the lady's dress and,
 * larger, on the frame of the window above the bed, where it hints at what waits outside. The
 * puddle in the clearing has a shape of its own and shares only the colour.
 */
const splat = path('M-22-12q12-14 28-4t18 16q0 8-8 8v16q-5 7-9 0v-10q-8 4-12 0v20q-5 8-10 0V8q-12-6-7-20', SLIME) + oval(-6, -6, 7, 3, light(0.6)); // biome-ignore format: a drawing
const strands = (from: number, color: string) =>
  line(many(6, (i) => { const k = (i - 2.5) * 2 + from; return `M${k * 1.4} 12Q${k * 2} -8 ${k * 5.4 + (i % 2 ? 5 : -4)} ${Math.abs(k) * 3 - 30}`; }), color, 4); // biome-ignore format: a drawing
const bristles = strands(0, '#a8431b') + strands(1, GINGER) + strands(-1, '#ec8147');

// ---- Who they are
export const scholar = doll('man', { hair: 'topknot', wear: 'robe', colors: ['#6fb7d9'] });
/**
 * The claw and the red scratch are tied to the arm pose named grab, so they follow that arm when a
 * look moves it. A look that replaces both arms, as the bound demon in captured does with behind,
 * has no such pose for them to sit on. The girl's marks below work the same way but also read her
 * hair: once she is bald, the tuft moves from the side of her head to the top.
 */
export const demon = marked(
  doll('demon', { hair: 'long', hairColor: '#e6e2ea', skin: SKINS.green, wear: 'rags', colors: [C.plum, C.night], arms: ['hold', 'grab'] }),
  () => ({ arms: { grab: line('M100-48l14-34', C.silver, 4) + line('M113-80q40 0 30 40', C.red, 2) } }),
); // biome-ignore format: a drawing

export const girl = marked(
  doll('woman', { hair: 'palace', wear: 'maid', colors: [ROBE, '#e0608a'], build: 'stout', on: ['rouge'], arms: ['reach', 'hip'], mood: 'moved' }),
  ({ hair }) => ({
    face:
      line('M50 20L26 56', '#b0484f', 5) + line('M40 24l12 8M33 35l12 8M26 46l12 8', '#b0484f', 3) +
      (hair === 'bald' ? move(bristles, 0, -80, 1.3) : move(bristles, -66, -48, 1.15, -62)),
    body: move(jade, 0, -178),
    arms: { reach: move(rect(-22, -8, 40, 16, C.walnut, 4) + line('M14 0H40', C.silver, 5) + path('M36-10L56 0L36 10z', '#eef2fb') + line('M-10-8v16M6-8v16', C.yellow, 3), 66, 32, 1, 24) },
  }),
); // biome-ignore format: a drawing
export const bandit = { hair: 'bald', hairColor: GINGER, lashes: false, on: ['stubble', 'rouge'], mood: 'evil', arms: ['reach', 'raise'], holds: { right: 'cleaver' } } as const; // biome-ignore format: a look

const sewingKit = centred(80, 90, line('M-14-20L0-44L14-20', C.red, 3), rect(-32, -20, 64, 56, '#e7b955', 18), rect(-24, -6, 20, 30, C.red, 3), line('M-26-6h24M-26 24h24', C.walnut, 5), line('M8 24L30-38M16 26L40-22', '#f4f7fc', 4), line('M30-38q18 10 4 36', C.red, 2)); // biome-ignore format: a drawing
const lantern = centred(150, 230, glow(0, 0, 75, '#d8ffe0', 0.8), [whiteLantern(), 0, 0, 120]);
/**
 * Carries four of the second visitor's five clues: the seams on face and neck, the stain on the
 * dress, the sewing kit in one hand and the lantern in the other. The fifth, the missing shadow,
 * is not part of her and is drawn as noShadow. The clue areas in the prefab are laid over these
 * spots by hand, so moving a mark or a held thing here means moving its area there.
 */
export const lady = marked(
  doll('woman', { hair: 'flowing', skin: SKINS.pale, wear: 'hanfu', colors: ['#cfe3f5', '#f4f7fc', '#5b78c7'], arms: ['show', 'show'], mood: 'smug', holds: { left: [sewingKit, 72, 0, 0.6, 0], right: [lantern, 96, 0, 0.3, 0.06] } }),
  () => ({ face: move(stitches(58), -50, 26, 1, 48) + move(stitches(34), -17, 82), body: move(splat, -14, -84, 1.1) }),
); // biome-ignore format: a drawing
/** The skin that it has made for itself, empty, on a hanger. */
const skin = centred(
  220, 400,
  line('M0-200V-164', C.red, 5),
  path('M-22-60L-70-44Q-100 20-92 70l22 2Q-66 20-48 0L-52 170q16 14 36 0L0 70L16 170q20 14 36 0L48 0Q66 20 70 72l22-2Q100 20 70-44L22-60z', SKINS.pale),
  path('M-46-30H46L54 96Q0 110-54 96z', '#cfe3f5'), oval(0, -112, 54, 58, SKINS.pale), path('M-56-110Q-56-176 0-176T56-110Q30-126 0-156Q-30-126-56-110', '#2b2030'),
  oval(-22, -106, 11, 7, C.night), oval(22, -106, 11, 7, C.night), oval(0, -76, 9, 5, C.wine), move(stitches(44), -46, -98, 1, 48), move(stitches(44), -22, -54), move(stitches(60), 34, 108, 1, 90),
); // biome-ignore format: a drawing
export const unmasked = demon.as({ mood: 'evil', arms: ['grab', 'raise'], holds: { right: [skin, 110, 0, 0.5, 0.1] } });

/**
 * One figure behind every appearance of the guardian. statue sets him on a plinth, veiledStatue
 * lays a cloth over that statue on a canvas of the same size, and apparition and captured take him
 * through as with another mood or other arms. A change of clothes or colours here therefore
 * reaches all four.
 */
const guardian = doll('man', { build: 'stout', skin: '#e8a27c', wear: 'official', colors: [C.red, C.yellow], hat: 'official', on: ['beard'], mood: 'angry', arms: ['hip', 'raise'], holds: { right: 'sword' } }); // biome-ignore format: a look
export const statue = centred(170, 270, stand(guardian, 0, 104, 160), rect(-56, 96, 112, 38, '#e7b955', 6), [word('钟馗', { font: 'brush', size: 36, color: C.wine }), 0, 115]); // biome-ignore format: a drawing
export const veiledStatue = centred(170, 270, [statue, 0, 0], path('M-4-112Q30-140 60-116Q84-20 80 88Q54 74 30 90Q22-20-4-112', '#b3243a'), line('M22-112Q40-20 48 70M48-108Q64-30 66 66', dark(0.25), 4), line('M80 88Q54 74 30 90', C.yellow, 7)); // biome-ignore format: a drawing
export const halo = centred(760, 760, clip(oval(0, 0, 380, 380, '#000'), put(rays('#ffd95e', 760, 760, 14), 0, 0)));
/**
 * The halo comes first so that its rays stay behind him. It is 760 across while he is given 560,
 * which leaves a rim of light around the figure.
 */
export const apparition = centred(760, 900, [halo, 0, 0], [guardian.as({ mood: 'shout' }), 0, 0, 560]);
/**
 * The order of the parts is the order of depth: the glow, the guardian on the right, the kneeling
 * demon on the left, then the talisman over him. The ropes come last, because they have to cross
 * the demon's body; drawn earlier, they would vanish behind it. One end runs up towards the
 * guardian, as if he held it.
 */
export const captured = centred(
  500, 780,
  glow(0, 0, 250, '#ffe066', 0.9), stand(guardian.as({ mood: 'proud', arms: ['reach', 'raise'] }), 110, 340, 400),
  stand(demon.as({ mood: 'cry', eyes: null, posture: 'kneel', arms: ['behind', 'behind'] }), -120, 350, 380), [talisman(), -120, 10, 44, -8],
  line('M-180 220q60 24 120 0M-184 250q62 24 128 0M-60 226Q-40 170-50 130', C.yellow, 11),
); // biome-ignore format: a drawing

// ---- The woods
const blade = (x: number, y: number, height: number, lean: number, color: string) =>
  path(
    `M${x - 16} ${y}Q${x - 8} ${y - height * 0.6} ${x + lean} ${y - height}Q${x + 16} ${y - height * 0.5} ${x + 16} ${y}z`,
    color,
  );
/**
 * Spreads the blades evenly over the width and varies them by remainders instead of chance, so the
 * picture comes out the same each time. grass(5, 70, 0, 80, …) puts blades at -35, -17.5, 0, 17.5
 * and 35 with heights 56, 80, 72, 64 and 56. The lean stays between -45 and 44, and the colours
 * are taken in turn. The count must be at least 2, since count - 1 is a divisor.
 */
const grass = (count: number, width: number, y: number, height: number, colors: readonly string[]) =>
  many(count, (i) => blade((i / (count - 1) - 0.5) * width, y, height * (0.7 + ((i * 7) % 4) / 10), ((i * 53) % 90) - 45, colors[i % colors.length] as string)); // biome-ignore format: a drawing
const trunks = (color: string, y: number, step: number, wide: number) =>
  many(Math.ceil(940 / step), (i) =>
    path(`M${i * step - 440} ${y}l${wide * 0.2}-1300h${wide * 0.6}l${wide * 0.2} 1300z`, color),
  );
/**
 * Nine crowns, 120 apart and 280 wide, overlap into a closed edge whose height steps through three
 * levels. The band covers what lies above them. Both the woods and the clearing paint this after
 * their trunks, to hide the upper ends.
 */
const canopy =
  many(9, (i) => oval(i * 120 - 480, -860 + (i % 3) * 50, 140, 190, i % 2 ? '#10233a' : '#16304a')) +
  band('#10233a', undefined, -855);
/**
 * Built from far to near: sky and moon, thin trunks, hills, the hut, the path, the big tree, the
 * canopy, and at last the grass along the lower edge. The path widens from 50 units below the hut
 * to 360 at the bottom, which gives the depth. The window's glow is added after the moonlit hut so
 * that it stays yellow. The nine fireflies get their places from remainders, for example (-330,
 * -240), (-119, -103) and (92, 34).
 */
export const woods = painting(
  sky(0, '#151238', '#34497e'), glow(114, -420, 260, '#fff3c4', 0.5), oval(114, -420, 76, 76, '#fff3c4'), trunks('#263a63', 0, 215, 34), hills(-60, '#22405a', 600, 90, 100),
  stand(moonlit(hut()), 270, -70, 190), glow(270, -120, 70, '#ffd98a', 0.8), hills(40, '#2c5560', 760, 60), path('M230 30Q330 300 60 1015H420Q440 300 280 30z', '#54687e'),
  path('M-560 580Q-470 520-462 300L-400-1015H-290L-300 380Q-290 480-200 536Q-256 536-286 512Q-300 560-344 588Q-352 546-386 540Q-420 586-476 594Q-470 560-500 562Z', '#54405e'), line('M-310-330Q-180-400-90-380', '#3a2c46', 34), [moonlit(emoji('owl')), -170, -450, 120], canopy,
  many(9, (i) => glow(((i * 211) % 700) - 330, ((i * 137) % 620) - 240, 18, '#e6ff8a', 1)), stand(moonlit(rocks()), 250, 600, 220), stand(moonlit(emoji('mushroom')), 100, 610, 80), stand(moonlit(emoji('mushroom')), 50, 630, 56), move(grass(5, 70, 0, 80, ['#3c7a6e']), 40, 380), move(grass(4, 50, 0, 70, ['#3c7a6e']), -80, 660), grass(26, 940, 900, 280, ['#173a40', '#1d4a4a']), band('#173a40', 855),
); // biome-ignore format: a drawing
export const thicket = centred(520, 400, many(7, (i) => oval((i - 3) * 60, 60 - (3 - Math.abs(i - 3)) * 36, 84, 110, i % 2 ? '#24685a' : '#1d574f')), path('M-130 70l-14-50 34 4-8-46 44 18 10-46 40 30 30-40 22 42 44-24 2 44 46-6-18 38 40 12-30 40z', '#0b1a24'), ...[-1, 1].map((s) => path(`M${s * 16} 6L${s * 62}-14Q${s * 56} 22 ${s * 16} 6`, C.yellow)), grass(13, 460, 180, 150, ['#2f8266', '#3c9a72']), many(9, (i) => oval((i - 4) * 54, 176 - Math.abs(i - 4) * 2, 42, 22, i % 2 ? '#24685a' : '#2a7560'))); // biome-ignore format: a drawing
export const tallGrass = centred(200, 330, grass(8, 120, 165, 330, ['#3c9a72', '#2f8266', '#4fb07c']));
/**
 * Serves for both hands, as the prefab mirrors it for the right one. The sleeve has the blue of
 * the scholar's robe; the two are written out separately, so a new robe colour must be entered
 * here as well. The four fingers start 17 units apart and lean further outwards one after another.
 */
export const hand = centred(200, 300, line('M-70 130L0-30', '#6fb7d9', 76), oval(14, -64, 40, 44, C.skin), many(4, (i) => line(`M${i * 17 - 8}-80l${i * 5 + 4}-46`, C.skin, 18)), line('M40-50l32-14', C.skin, 19)); // biome-ignore format: a drawing

const dress = centred(200, 150, path('M-30-60H30L96-24L78 10L44-6L62 66H-62L-44-6L-78 10L-96-24z', ROBE), path('M-46 4H46L62 66H-62z', '#e0608a'), line('M22-58L-20-8M-22-58L20-8M-46 2H46', C.white, 8)); // biome-ignore format: a drawing
export const clearing = painting(
  sky(-40, '#120f2e', '#2b4a5c'), trunks('#1f3550', -40, 150, 40), hills(-60, '#24484f', 520, 50), oval(0, 210, 520, 270, '#35665c'), glow(-140, -60, 380, SLIME, 0.3),
  stand(moonlit(grave('无名')), 30, -30, 220), [wisp(), -30, -290, 54], [wisp(), -310, -280, 44],
  path('M520 200L440-1015H330L350 90q-10 80-60 110z', '#3a2c46'), line('M360-380Q150-450-150-410M-40-420l-50-60', '#3a2c46', 30), canopy,
  line('M220-400v30', C.red, 5), [skin, 220, -216, 200, 3], line('M-130-412v30', C.red, 4), [lantern, -130, -330, 140],
  stand(moonlit(rocks()), 250, 240, 230), move(jade, 240, 116, 2.2, 8),
  [dress, 20, 190, 220, -14], path('M-320 320q-10-44 70-44t110 14 10 50-110 18-80-38', SLIME), oval(-240, 300, 34, 8, light(0.5)), oval(-108, 352, 14, 7, SLIME),
  move(bristles + rect(-11, 4, 22, 9, C.red, 4), 150, 356, 2, 20), [moonlit(emoji('bone')), -10, 370, 70, 30], [mist(940, 300, '#bfe8e0'), 0, 560],
  grass(24, 940, 840, 380, ['#10303a', '#173f42']), band('#10303a', 830), dim(0.5),
); // biome-ignore format: a drawing

// ---- His cottage
const yard =
  rect(-250, -430, 500, 660, '#283668') + oval(170, -340, 50, 50, '#fff3c4') + path('M-250 60Q-120-70 20 40T250 0V230H-250z', '#22405a') + rect(-250, 150, 500, 190, '#8fa6c4') +
  line(`${many(8, (i) => `M${i * 66 - 231} 150V60`)}M-244 96H244`, '#4c5a7d', 11); // biome-ignore format: a drawing
export const cottage = painting(
  band('#c9ab84'), band('#4a3228', undefined, -640), line(many(9, (i) => `M${(i - 4) * 110}-640L${(i - 4) * 170}-1015`), '#5e4032', 30), band('#5e4032', undefined, -862), band('#6b4433', -660, -620),
  line('M-360-500l30 40-14 40M330 220l24 30-10 40', dark(0.2), 4), band('#7d6a5c', 330), line(`M-520 420H520M-520 540H520M-520 710H520${many(7, (i) => `M${(i - 3) * 150} 330L${(i - 3) * 290} 1015`)}`, dark(0.16), 4), band('#6b5a4e', 862),
  rect(-280, -462, 560, 796, '#5e3a2a'), yard, rect(-310, -476, 620, 44, '#6b4433', 6), rect(304, -400, 62, 150, C.walnut, 6), [word('寒舍', { font: 'brush', size: 52, color: '#e7b955', vertical: true }), 335, -325],
  line('M-330-400V-150', C.walnut, 4), many(5, (i) => put(emoji(i % 2 ? 'garlic' : 'hot-pepper'), -330, -350 + i * 52, 66, i * 50)),
  stand(jar('米'), -350, 400, 170), rect(232, 18, 238, 18, C.walnut, 4), path('M300 38h16l50 70h-16z', C.walnut), dim(0.66),
); // biome-ignore format: a drawing
const half = (x: number) => rect(x, -380, 248, 764, '#8a5a3c') + line(many(3, (i) => `M${x + 62 * (i + 1)}-376V380`), dark(0.16), 4) + rect(x, -250, 248, 34, '#6b4433') + rect(x, 230, 248, 34, '#6b4433'); // biome-ignore format: a drawing
export const shutDoor = centred(500, 764, rect(-250, -382, 500, 764, '#2a1a1a'), half(-250), half(2), rect(-150, -16, 300, 44, '#5e3a2a', 8), rect(-100, -40, 34, 92, '#4a2c20', 6), rect(66, -40, 34, 92, '#4a2c20', 6)); // biome-ignore format: a drawing
/** Its leaves stand open, and the moon shines in on the floor. */
export const openDoor = centred(760, 1100, path('M-250 330H250L350 540H-350z', '#a9bcd6'), ...[-1, 1].map((s) => path(`M${s * 250}-430L${s * 276}-456V372L${s * 250} 334z`, '#8a5a3c'))); // biome-ignore format: a drawing
const SHADOW = 'M-84-62H84L104 4Q60 12 50 16Q96 30 70 54Q0 76-70 54Q-96 30-50 16Q-60 12-104 4z';
/**
 * Lies under the first visitor. It shares its outline and canvas with noShadow, so the two can be
 * compared at a glance and differ only in their filling.
 */
export const shadow = centred(220, 140, path(SHADOW, 'rgba(30,24,66,0.6)'));
/**
 * The same outline left empty and dashed, with a question mark in it: an absence has to be drawn
 * somehow, or there would be nothing for the player to find and touch.
 */
export const noShadow = centred(220, 140, path(SHADOW, 'none', { stroke: '#f4f9ff', 'stroke-width': 4, 'stroke-dasharray': '10 11' }), [word('？', { size: 62, color: '#f4f9ff' }), 12, 0]); // biome-ignore format: a drawing

export const bedside = painting(
  moonlit(centred(0, 0,
    band('#c9ab84'), band('#4a3228', undefined, -640), band('#7d6a5c', 330),
    oval(0, -270, 200, 200, C.walnut), rect(-420, 150, 840, 260, C.walnut, 14), rect(-400, 130, 800, 90, '#e9dcc0', 20), rect(-350, 60, 170, 90, C.wine, 30),
    path('M-130-10Q120-70 390 40V240H-140z', C.jade), line('M-126-4L-136 236', C.white, 26),
    path('M-520-640H-250Q-290-200-420 0L-400 330H-520zM520-640H250Q290-200 420 0L400 330H520z', '#e9dcc0'), [emoji('flat-shoe'), -60, 500, 120], [emoji('flat-shoe'), 70, 520, 120],
  )).svg,
  clip(rect(-470, -200, 334, 400, '#000'), put(scholar.as({ mood: 'asleep' }), -130, 30, 330, -90)),
  oval(0, -270, 176, 176, '#34497e'), oval(70, -330, 56, 56, '#fff3c4'), line('M-176-270H176M0-446V-94', '#3a3350', 12), move(splat, 120, -130, 1.6), dim(0.7),
); // biome-ignore format: a drawing

export const cover = mix(300, 330, rect(18, 18, 264, 226, '#283668'), oval(226, 66, 28, 28, '#fff3c4'), stand(moonlit(hut()), 86, 220, 170), rect(18, 214, 264, 30, '#2c5560'), glow(250, 190, 60), stand(doll('woman', { hair: 'flowing', wear: 'hanfu', mood: 'shy', arms: ['chin', 'show'], holds: { right: 'lantern' } }), 200, 250, 140)); // biome-ignore format: a drawing

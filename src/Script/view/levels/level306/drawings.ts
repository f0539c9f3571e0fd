/*
 * Builds the vector pictures of a night story at a flat door: the people, the hall, the view
 * through the peephole, the bedroom and the cover. Small builders for nails, fur tufts and paws
 * return pieces that are joined into larger drawings, and marked lays such pieces over a doll,
 * chosen by its pose where the callback reads it. Coordinates here have y growing downwards, while
 * the layout places nodes with y growing upwards, so a spot at y 340 in a painting is reached
 * there with -340. Moving a painted clue therefore means moving its press area too.
 */
import {
  C, cabinet, centred, clip, cut, dark, doll, emoji, glow, HAIR, light, line, lit, lying, many, move, oval, path, photo, print, put, rect,
  SKINS, spotlight, stand, word,
} from '#art/kit/index.ts'; // biome-ignore format: a list
import { band, dim, marked, painting } from '#script/view/kinds/DialogueClue/drawings.ts';

/**
 * These colours tie the clues together across the scenes, so change them here and not in one
 * drawing. CLOTH is both the blonde visitor's coat and the rag on the corridor floor. JUICE is the
 * stain on that coat, the puddle in the corridor, the paw prints and the beast's mouth. FUR is the
 * tufts on the coat as well as the cat's ears and tail.
 */
const [FUR, CLOTH, JUICE] = ['#f7f4fb', '#35b58f', '#a3123f'];

// ---- Who they are
export const hero = doll('man', { hair: 'messy', wear: 'pajamas', colors: [C.sky], on: ['glasses'] });
/**
 * He appears lying down in the corridor. One arm is put behind him because the corridor painting
 * draws an arm of its own: a thick pale line for the sleeve, ending in a skin-coloured oval on the
 * rag.
 */
const neighbour = doll('uncle', { wear: 'shirt', mood: 'dizzy', arms: ['behind', 'flop'] });

/**
 * The root lies at the origin and the tip at x 24, so a turn swings the nail about its root and
 * size scales its length: at 2.2 a loose nail on the corridor floor is about 53 units long. The
 * grabbing hand gets its fan by placing four nails 22 units out and turning them by -34, -12, 10
 * and 32 degrees about the palm.
 */
const nail = (x: number, y: number, turn: number, size = 1) =>
  move(path('M0-4Q14-6 24 0Q14 6 0 4z', C.red), x, y, size, turn);
/**
 * There is no size parameter, unlike nail: a tuft is always drawn at scale 1, and only its place
 * and turn vary. The coat gets three of them, plus a few thin strokes in the same colour for
 * single hairs.
 */
const tuft = (x: number, y: number, turn: number) =>
  move(path('M-9 5q-5-7 0-13l2 5q1-7 7-9l-1 7q5-4 11-2l-5 4q4 2 6 6q-10 7-20 2', FUR), x, y, 1, turn);
/**
 * Her hair colour comes from the doll itself; the other four clues are laid over it. Fur and stain
 * go on the body, while patch and nails hang on the arms, under keys that must equal the doll's
 * arm poses reach and wave, or they have no arm to follow. The stitches straddle the edge of the
 * patch: its top edge is at y -15 and the upper ones run from -19 to -11. The layout's press areas
 * for these clues are set by hand, so they do not move with the shapes.
 */
export const blonde = marked(
  doll('woman', { hair: 'wavy', hairColor: HAIR.blond, wear: 'coat', colors: [CLOTH], arms: ['reach', 'wave'], mood: 'sad' }),
  () => ({
    body:
      tuft(-20, -156, -20) + tuft(16, -146, 40) + tuft(-10, -128, 10) + line('M14-122q6-6 14-4M-30-138q2-8 8-8M0-160q4-5 10-4', FUR, 1.6) +
      path('M8-92q14-10 24 0t10 18q-2 8-8 8v10q-4 6-7 0v-8q-14 6-20-6t1-22', JUICE) + oval(-4, -68, 4, 5, JUICE) + oval(0, -98, 3, 3, JUICE),
    arms: {
      reach: move(rect(-19, -15, 38, 30, C.orange, 4) + line('M-12-19v8M0-19v8M12-19v8M-12 11v8M0 11v8M12 11v8M-23-5h8M-23 5h8M15-5h8M15 5h8', C.ink, 2.4), 44, 9, 1, -4),
      wave: move(nail(20, -13, -24) + nail(24, -4, -6) + nail(23, 6, 10) + nail(17, 15, 30) + nail(2, -22, -62, 0.8), 56, -40, 1, -64),
    },
  }),
); // biome-ignore format: a drawing

const ears = [-1, 1].map((s) => path(`M${s * 16}-80L${s * 64}-134Q${s * 82}-96 ${s * 66}-52z`, FUR) + path(`M${s * 34}-80L${s * 61}-112Q${s * 68}-90 ${s * 61}-68z`, C.pink)).join(''); // biome-ignore format: a drawing
const tail =
  line('M30-80Q96-44 108-96T104-150Q100-172 120-170', FUR, 20) + line('M104-150Q100-172 120-170', C.lilac, 20);
/**
 * The cat woman shows either these or the slit eyes: whiskers once fangs is set, eyes before that.
 * The prowler shows both together, but only when she does not face away.
 */
const whiskers = line('M-44 32l-44-8M-44 40l-46 4M-42 48l-40 16M44 32l44-8M44 40l46 4M42 48l40 16', C.white, 3);
/**
 * One eye is drawn for each side, with s mirroring its outline and setting its centre at x -29 or
 * 29, y 10. The upright pupil is symmetrical and needs no mirroring. The beast reuses the pair at
 * 4.6 times the size, moved up by 70, which puts its eyes at about x -133 and 133, y -24.
 */
const catEyes = [-1, 1].map((s) => move(path('M-21 4Q-4-22 21-6Q14 22-21 4', '#c6f03c', { stroke: C.ink, 'stroke-width': 4, transform: `scale(${s} 1)` }) + oval(0, 0, 3, 11, C.ink), s * 29, 10)).join(''); // biome-ignore format: a drawing
const sixFingers = oval(-8, 0, 25, 23, SKINS.pale) + many(6, (i) => move(line('M0-22V-42', '#dba99b', 12) + line('M0-10V-42', SKINS.pale, 9.5), 0, 0, 1, i * 20 - 14)); // biome-ignore format: a drawing
export const catWoman = marked(
  doll('woman', { hair: 'princess', skin: SKINS.pale, wear: 'dress', colors: [C.violet, FUR], arms: ['wave', 'hip'], eyes: 'glow' }),
  ({ fangs }) => ({
    face: ears + (fangs ? whiskers : catEyes),
    back: tail,
    arms: { wave: move(sixFingers, 62, -42), grab: move(many(4, (i) => move(nail(22, 0, 0, 1.3), 0, 0, 1, -34 + i * 22)), 84, -26, 1, -28) },
  }),
); // biome-ignore format: a drawing
export const unmasked = { mood: 'evil', fangs: true, skin: SKINS.ghost, arms: ['grab', 'grab'], eyes: 'glow' } as const;
/** In the corridor nobody could tell which of the two it is. */
export const prowler = marked(
  doll('woman', { hair: 'bob', hairColor: '#1c1428', skin: '#4a3f66', wear: 'coat', colors: ['#372b52', '#372b52'], posture: 'kneel', facing: 'back', arms: ['show', 'show'] }),
  ({ facing }) => ({
    face: ears + (facing === 'back' ? '' : whiskers + catEyes + path('M-26 42Q0 74 26 42z', JUICE) + path('M-20 42l5 16 6-16zM20 42l-5 16-6-16z', C.white)),
    body: move(tail, 0, 50),
  }),
); // biome-ignore format: a drawing

export const beast = centred(
  760, 760,
  ...[-1, 1].map((s) => path(`M${s * 70}-210L${s * 290}-370Q${s * 350}-200 ${s * 290}-60z`, FUR) + path(`M${s * 150}-200L${s * 274}-300Q${s * 300}-200 ${s * 270}-120z`, C.pink)),
  oval(0, 30, 330, 280, FUR),
  move(catEyes, 0, -70, 4.6), path('M-30 60H30L0 96z', C.pink),
  path('M-190 110Q0 170 190 110Q150 280 0 280T-190 110', JUICE), oval(0, 244, 80, 34, C.pink),
  path('M-160 118l30 96 36-80zM160 118l-30 96-36-80zM-80 136l20 40 20-36zM80 136l-20 40-20-36zM-24 140l24 36 24-36z', C.white),
  line('M-210 70l-160-40M-215 100l-160 10M210 70l160-40M215 100l160 10', C.lilac, 7),
); // biome-ignore format: a drawing
/** Only her head: the rest would show on the other side of the door. */
export const peeker = centred(420, 380, clip(rect(-210, -190, 420, 200, '#000') + oval(0, 10, 190, 180, '#000'), put(catWoman.as({ ...unmasked, arms: ['behind', 'behind'] }), 0, 150, 460))); // biome-ignore format: a drawing

// ---- The hall of his flat
const DOOR = { x: -265, y: -440, w: 530, h: 860 };
/**
 * The opening reaches from x -265 to 265 and from y -440 to 420, where the floor begins; the frame
 * in the hall is drawn 30 wider at the sides and the top. Its middle is at y -10, which is why the
 * layout places the door leaves at y 10. The leaves are drawn around their own centre with the
 * same width and height, so a change to DOOR also touches their fixed rectangles, the frame and
 * those positions.
 */
const opening = (fill: string) => rect(DOOR.x, DOOR.y, DOOR.w, DOOR.h, fill);
const landing =
  opening('#6f9590') + rect(-265, -20, 530, 270, '#3f6a68') + rect(-265, 250, 530, 170, '#7d8496') +
  line('M-265 300H265M-265 360H265M-130 250L-190 420M0 250V420M130 250L190 420', dark(0.18), 3) +
  rect(-240, -390, 110, 52, '#1f9d62', 6) + put(print('出口', 36, C.white), -185, -365) + glow(0, -400, 330, '#f1ffd6', 0.55); // biome-ignore format: a drawing
export const hall = painting(
  band('#e3c7a8'), line(many(16, (i) => `M${i * 62 - 465}-700V420`), dark(0.05), 22), band('#cdb093', undefined, -700), band(C.paper, -712, -690),
  band('#a9744f', 420), line(many(11, (i) => `M${(i - 5) * 100} 420L${(i - 5) * 210} 1015`), dark(0.15), 4), band('#6b4433', 396, 424), band('#8a5a42', 862),
  rect(-295, -470, 590, 892, '#6b4433', 8), landing,
  rect(-130, -512, 260, 38, C.red, 6), [word('出入平安', { font: 'brush', size: 34, color: C.yellow }), 0, -494],
  rect(-358, -120, 46, 62, C.paper, 8), rect(-343, -106, 16, 32, C.silver, 4), rect(-372, -300, 66, 14, C.walnut, 6), [emoji('key'), -338, -258, 60, 45],
  stand(cabinet(C.oak, 300, 420, 1), -420, 470, 230), stand(emoji('potted-plant'), -362, 152, 120), [emoji('closed-umbrella'), 337, 342, 140, 45],
  path('M-220 450H220L262 560H-262z', '#a8373f'), line('M-196 466H196L226 544H-226z', '#e7b955', 4), [emoji('running-shoe'), 310, 520, 110],
  dim(0.62),
); // biome-ignore format: a drawing
const leaf = (...more: string[]) =>
  centred(DOOR.w, DOOR.h, rect(-265, -430, 530, 860, '#8f4f3e'), rect(-205, -370, 410, 400, dark(0.13), 14), rect(-205, 130, 410, 240, dark(0.13), 14), line('M-205 30H205V-356M-205 370H205V144', light(0.12), 5), ...more); // biome-ignore format: a drawing
export const shutDoor = leaf(
  move(rect(-66, -66, 132, 132, C.red, 8), 0, -80, 1, 45), put(word('福', { font: 'brush', size: 104, color: C.yellow }), 0, -80, undefined, 180),
  oval(0, -260, 36, 36, '#e7b955') + oval(0, -260, 23, 23, '#1c2c44') + oval(-7, -268, 7, 7, light(0.8)),
  rect(200, 40, 44, 130, C.silver, 14) + rect(130, 66, 100, 22, '#eceaf2', 11) + oval(222, 134, 8, 12, C.ink),
  rect(150, -142, 64, 44, '#b8902f', 8) + oval(176, -120, 11, 11, C.ink),
); // biome-ignore format: a drawing
export const openDoor = centred(90, 980, path('M40-430L-36-486V486L40 430z', '#7a4034'), path('M-36-486h-10V486h10z', '#5e3028'), rect(-40, 60, 44, 18, C.silver, 9)); // biome-ignore format: a drawing
export const darkGap = centred(DOOR.w, DOOR.h, rect(-265, -430, 530, 860, '#1a0d22'), glow(180, -100, 85, C.red, 0.2));
/** It hangs from its middle, so that it swings round its upper end. */
export const chain = centred(110, 300, rect(-24, -34, 48, 68, '#b8902f', 10), many(5, (i) => (i % 2 ? line(`M0 ${i * 24 + 4}v24`, '#ffe08a', 9) : rect(-12, i * 24, 24, 34, 'none', 12, { stroke: C.yellow, 'stroke-width': 7 }))), oval(0, 0, 9, 9, C.walnut), oval(0, 132, 16, 16, C.yellow)); // biome-ignore format: a drawing
/** It leaves the rest of the hall in the dark. */
export const gleam = centred(
  3000,
  3000,
  move(spotlight(1500, 1500, 300, 3000, 3000, 0.7), -1500, -1500),
  glow(0, 0, 130, '#ffe066', 1),
);
/**
 * The pad sits below the origin and the four toes above it, so at turn 0 the print points up. Toe
 * centres fall at x -18, -6, 6 and 18; i % 3 is zero for the first and last, which puts the outer
 * toes at y -8 and the inner two higher, at -16.
 */
const paw = (x: number, y: number, size: number, turn: number, color: string) =>
  move(
    oval(0, 6, 15, 12, color) + many(4, (i) => oval((i - 1.5) * 12, i % 3 ? -16 : -8, 5.5, 7, color)),
    x,
    y,
    size,
    turn,
  );
/**
 * The trail runs from the upper left to the lower right, and turns between 110 and 150 point the
 * toes the same way, into the hall. The last print is the largest. The layout uses this drawing
 * twice, as a node in the hall and as part of the picture for the clues, so both show the same
 * trail.
 */
export const pawPrints = centred(190, 150, paw(-52, -44, 0.9, 130, JUICE), paw(-44, 14, 1.1, 150, JUICE), paw(14, -6, 1.05, 120, JUICE), paw(42, 46, 1.2, 110, JUICE)); // biome-ignore format: a drawing

// ---- Through the peephole
const rag =
  path('M-40-30l30 8 20-14 34 16-8 22 12 20-32 2-14 16-16-18-28 2 10-26z', CLOTH) + line('M-20-6l44 8', dark(0.2), 4);
/**
 * Serves both as the background of the peephole scene and as the picture for its clues. Four of
 * the six clues are painted here: the puddle, the blond hair, the nails and the rag. The tail and
 * the ears belong to the prowler, whom the layout stands in front. Hair and rag take the colours
 * of the first visitor, so keep them equal to hers. Later layers cover earlier ones: the puddle
 * has to come before the neighbour, and the rag before the hand that lies on it.
 */
export const corridor = painting(
  band('#5f8783'), path('M-520-600Q0-300 520-600V-1015H-520z', '#44625f'), path('M-520-40Q0-110 520-40V200H-520z', '#3a615f'), path('M-520 145H-490Q0-2 490 145H520V1015H-520z', '#8a91a3'),
  line('M-520 270Q0 130 520 270M-520 440Q0 330 520 440M-90 72L-250 700M90 72L250 700M-270 96L-640 600M270 96L640 600', dark(0.16), 4),
  path('M-290-300Q-210-290-140-282V76Q-220 84-300 104Q-320-100-290-300', '#74463a'), rect(-256, -246, 84, 44, C.butter, 6), [word('404', { size: 36 }), -214, -225], oval(-164, -60, 10, 10, C.yellow),
  path('M190-240L300-262Q316-180 314-110L196-104z', '#c8433f'), [print('消防', 40, C.white), 252, -180, undefined, -6],
  oval(0, -400, 70, 22, '#f8ffe0'), glow(0, -330, 330, '#f1ffd6', 0.55),
  path('M60 290q-30-44 40-50t110 4 44 44-90 40-104-38', JUICE), oval(272, 246, 16, 8, JUICE), oval(130, 266, 30, 7, light(0.3)),
  oval(-30, 176, 200, 30, dark(0.25)), [lying(neighbour), -110, 130, 400],
  line('M-80 166Q-120 230-190 236', '#e6ebf7', 28), move(rag, -222, 256, 1.25, -10), oval(-198, 234, 17, 17, C.skin),
  path('M-116 344Q-96 296-50 316T22 296Q14 322-6 330Q12 334 26 326Q8 356-30 350Q-18 360 0 362Q-40 376-66 350Q-90 332-116 344', HAIR.blond), line('M-104 332Q-80 312-52 328T-4 322M-70 338Q-48 348-22 342', dark(0.2), 2.5),
  nail(-60, 226, 20, 2.2), nail(-16, 250, -30, 2.2), nail(-70, 258, -8, 2),
  dim(0.7, 720),
); // biome-ignore format: a drawing
export const peephole = painting(cut(oval(0, 0, 372, 440, '#000'), band('#2a1519') + line(many(12, (i) => `M${i * 84 - 460}-1015q30 500 0 1015t0 1015`), '#341b1e', 14)), oval(0, 0, 384, 452, 'none', { stroke: '#8a6a24', 'stroke-width': 30 }), oval(0, 0, 372, 440, 'none', { stroke: '#d9b04a', 'stroke-width': 9 }), line('M-290-200Q-240-340-110-390', light(0.2), 14)); // biome-ignore format: a drawing

// ---- His bed, from above
export const bedroom = painting(
  lit(centred(0, 0,
    band('#a9744f'), line(many(10, (i) => `M${i * 104 - 470}-1015V1015`), dark(0.15), 4), rect(-300, -560, 600, 1300, C.walnut, 30), rect(-274, -500, 548, 1210, '#f3eef8', 26), rect(-200, -450, 400, 250, C.butter, 70),
    path('M-290-130Q0-190 290-130V700Q0 740-290 700z', C.blue), path('M-290-130Q0-190 290-130V-50Q0-110-290-50z', C.white), many(15, (i) => put(emoji('fish', { '#00a6ed': C.yellow }), (i % 3) * 180 - 180, Math.floor(i / 3) * 140 + 40, 90, i * 40)),
  ), 'moonlight').svg,
  clip(rect(-300, -600, 600, 440, '#000'), put(hero.as({ mood: 'asleep', on: [] }), 0, -190, 480)),
  path('M520-700L-100 1015H250L520 200z', light(0.08)), paw(330, 520, 1.5, -10, JUICE), paw(350, 400, 1.5, 0, JUICE), paw(326, 280, 1.5, -30, JUICE), paw(210, 190, 1.5, -50, JUICE), dim(0.7),
); // biome-ignore format: a drawing

export const cover = photo(
  '#3a3358',
  rect(18, 18, 264, 226, '#3a3358'), rect(126, 18, 156, 226, '#5e3028'), rect(136, 18, 146, 226, '#8f4f3e'), glow(190, 96, 80, '#d8ff8a', 0.7),
  oval(190, 96, 40, 40, '#e7b955'), oval(190, 96, 31, 31, C.white), oval(181, 99, 17, 17, C.wine), oval(180, 99, 8, 8, C.ink), oval(175, 92, 4, 4, C.white),
  put(word('咚', { size: 46, color: C.yellow }), 252, 54, undefined, 14), put(word('咚', { size: 58, color: C.yellow }), 240, 172, undefined, -10), rect(142, 186, 46, 12, C.silver, 6),
  put(hero.as({ mood: 'scared', arms: ['cheeks', 'cheeks'], facing: 'right' }), 82, 186, 190),
); // biome-ignore format: a drawing

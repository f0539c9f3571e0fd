/*
 * Draws the old class photograph, its people and the faces that jump out of it. Dolls are kept in
 * their raw colours and turned brown once, at the outermost step: by aged itself, or by pane and
 * figure, which call it. The close-ups use the same raw dolls and skip that step, so they keep
 * their full colours. Passing an aged piece through aged again would shift its colours a second
 * time.
 */
import {
  type Art,
  C,
  chair,
  clip,
  type Doll,
  dark,
  deadTree,
  doll,
  emoji as e,
  hexOf,
  type Kind,
  type Look,
  light,
  line,
  lit,
  many,
  mix,
  oval,
  type Part,
  path,
  photo,
  rect,
  repaint,
  rgbOf,
  silhouette,
  stand,
  word,
} from '#art/kit/index.ts';

/** Where the three rows stand. */
export const [BACK, MIDDLE, FRONT] = [-10, -420, -840];

/** As the years have left it: brown, with a little of its colour. */
const aged = (piece: Art): Art =>
  repaint(piece, (color) => {
    const [r = 0, g = 0, b = 0] = rgbOf(color);
    // The weights add up to 1, so a grey keeps its brightness here. The sums below stay within 0
    // to 255 without clamping: white becomes about 252, 235, 200 and black 12, 8, 6.
    const grey = 0.3 * r + 0.59 * g + 0.11 * b;
    return hexOf([0.2 * r + 0.74 * grey + 12, 0.2 * g + 0.69 * grey + 8, 0.2 * b + 0.56 * grey + 6]);
  });

/**
 * One step of the stand: its face, a lighter strip on top for the tread, and a thin dark line
 * under that edge.
 */
const riser = (y: number, h: number, color: string): string =>
  rect(60, y, 1380, h, color) + rect(60, y, 1380, 56, light(0.22)) + rect(60, y + 56, 1380, 16, dark());
/**
 * Scene, cracks and vignette are clipped to the print, while the handwritten date is added outside
 * the clip, on the paper margin below.
 */
export const school = aged(
  mix(
    1500,
    2200,
    rect(0, 0, 1500, 2200, C.paper),
    clip(
      rect(60, 60, 1380, 1930, '#000'),
      mix(
        1500,
        2200,
        rect(0, 0, 1500, 1100, '#cfc8bf') +
          line(
            many(18, (i) => `M0 ${200 + i * 52}H1500`),
            dark(0.1),
            4,
          ),
        rect(0, 0, 1500, 170, '#3f3a44') +
          many(20, (i) => oval(i * 80, 170, 40, 26, '#3f3a44')) +
          rect(0, 190, 1500, 30, dark(0.2)),
        rect(250, 560, 1000, 110, '#54303a', 6),
        [word('槐树夜校 毕业留念', { font: 'brush', size: 92, color: C.paper }), 750, 615],
        stand(deadTree('#2f2933'), 90, 1060, 440),
        riser(1060, 420, '#b9b1a8'),
        riser(1470, 420, '#a9a198'),
        rect(0, 1860, 1500, 200, '#d2cabe'),
        rect(60, 60, 1380, 1930, 'none', 0, { stroke: 'rgba(40,26,14,0.14)', 'stroke-width': 90 }),
        line('M1440 260L1330 380l20 60l-90 110M60 1700l110 60l30 120', light(0.6), 4),
      ).svg,
    ),
    [word('一九八四年七月十五  实到七人', { font: 'brush', size: 76, color: C.walnut }), 750, 2090],
  ),
);

/**
 * The inside is clipped to the opening, and the bars and sill come after it, so whatever is put in
 * stands behind the frame.
 */
const pane = (...inside: (Part | string)[]): Art =>
  aged(
    mix(
      240,
      280,
      rect(0, 0, 240, 270, '#5b4338', 6),
      clip(rect(16, 16, 208, 238, '#000'), mix(240, 280, rect(0, 0, 240, 280, '#232033'), ...inside).svg),
      line('M10 70H230M120 10V70', '#5b4338', 10) + rect(0, 258, 240, 22, '#bdb6ac', 4),
    ),
  );
/**
 * Left raw because it is used twice: pane ages it for the window, and the close-up shows it as it
 * is.
 */
const ghost = doll('ghost', { mood: 'haunting' });
export const window = pane(path('M16 16H70Q60 160 16 254z', '#77738a'));
export const watcher = pane([ghost, 140, 250, 250], path('M16 16H90Q80 160 16 254z', '#77738a'));
export const hanging = aged(
  mix(
    240,
    300,
    clip(
      rect(0, 0, 240, 300, '#000'),
      mix(240, 300, [
        doll('man', { wear: 'tang', colors: [C.navy], hair: 'spiky', mood: 'happy', arms: ['down', 'wave'] }),
        120,
        100,
        270,
        180,
      ]).svg,
    ),
  ),
);

/**
 * The look is spread last, so a pupil can replace the white shirt, as the clerk and the typist do.
 */
const pupil = (kind: Kind, look: Partial<Look>): Doll => doll(kind, { wear: 'shirt', colors: [C.white], ...look });
const [man, woman] = [pupil('man', { hair: 'parted' }), pupil('woman', { hair: 'plait' })];
const clerk = pupil('man', { wear: 'jacket', colors: [C.navy], on: ['glasses'] });
const typist = pupil('woman', { hair: 'bob', wear: 'checked', colors: [C.jade] });
export const classmates = { man: aged(man), woman: aged(woman), clerk: aged(clerk), typist: aged(typist) };

const figure = (...parts: (Part | string)[]): Art => aged(mix(300, 450, ...parts));
/**
 * Builds the doll from its layers and takes the head as a separate part, then covers the middle of
 * it with an oval in the doll's own skin colour.
 */
const blank = (who: Doll): string => {
  const { behind, body, left, right } = who.layers();
  return behind + body + left + right + who.part('head').svg + oval(150, 190, 66, 44, who.look.skin);
};
export const faceless = figure(blank(typist));
const turned = clerk.as({ facing: 'back' }).layers();
const front = clerk.layers();
/**
 * Body and arms come from the front view, and the head with what lies over it from the back view
 * of the same clerk.
 */
export const backwards = figure(front.body, front.left, front.right, turned.head, turned.over);
/**
 * The clip ends in a torn edge between y 350 and 380, while the shadow stays on the ground at 436,
 * so the gap shows that she floats.
 */
export const footless = figure(
  oval(150, 436, 56, 10, dark(0.3)),
  clip(path('M0 0H300V350H200l-16 24l-18-20l-16 26l-18-26l-16 20l-16-24H0z', '#000'), woman.as({ hair: 'long' }).svg),
);
/**
 * Fingers first, then nails at their tips, so both formulas must change together. For i = 1 the
 * finger starts at x - 5 and runs 5 left and 48 down, to x - 10; the nail starts at x - 31 + 21 =
 * x - 10.
 */
const hand = (x: number, y: number): string =>
  oval(x, y, 24, 18, '#e8f4ff') +
  line(
    many(4, (i) => `M${x - 17 + i * 12} ${y}l${i * 9 - 14} ${i % 3 ? 48 : 38}`),
    '#e8f4ff',
    10,
  ) +
  line(
    many(4, (i) => `M${x - 31 + i * 21} ${y + (i % 3 ? 48 : 38)}v5`),
    '#20101a',
    8,
  );
/**
 * The arm is drawn before the clerk and the hand after him, so it reaches from behind and rests on
 * his shoulder. The wider dark line underneath serves as the arm's outline.
 */
export const touched = figure(
  line('M210 258Q262 240 250 200L190 150', dark(0.5), 29),
  line('M210 258Q262 240 250 200L190 150', '#e8f4ff', 22),
  clerk.as({ on: [], hair: 'crew' }).svg,
  hand(206, 262),
);
export const vixen = figure(
  path('M170 390Q300 400 290 250Q230 270 226 330Q200 350 170 350z', C.orange) +
    path('M290 250Q246 266 232 304L262 296L270 318L290 300z', C.white),
  woman.as({ hair: 'bun', mood: 'smug' }).svg,
);
const demon = doll('demon', { arms: ['raise', 'raise'] });
/**
 * The demon's outline goes first and 50 further right, so it shows past the man as his shadow.
 */
export const shadowed = figure(
  [silhouette(demon, '#5d565c'), 178, 214, 290],
  [man.as({ hair: 'neat' }), 128, 236, 286],
);

const seat = chair('#5b4338');
/**
 * The chair comes before the sitter, and extra parts come last, so a portrait can lie on the lap.
 */
const seated = (who: Doll, ...more: (Part | string)[]): Art =>
  figure(stand(seat, 150, 444, 200), stand(who.as({ posture: 'sit' }), 150, 450, 300), ...more);
const master = doll('grandpa', { colors: [C.navy], arms: ['lap', 'lap'] });
export const teachers = {
  dean: seated(doll('uncle', { wear: 'suit', on: ['square'], arms: ['lap', 'lap'] })),
  mistress: seated(doll('aunt', { wear: 'blazer', arms: ['lap', 'lap'] })),
  elder: seated(doll('granny', { wear: 'tang', colors: [C.plum], arms: ['lap', 'lap'] })),
};
/**
 * The same master who holds the picture, so a change to him shows in both.
 */
const portrait = mix(
  130,
  150,
  rect(0, 0, 130, 150, '#15101a') + rect(12, 12, 106, 126, C.white),
  clip(rect(12, 12, 106, 126, '#000'), mix(130, 150, [lit(master, 'mourning'), 65, 104, 160]).svg),
  [e('white-flower'), 65, 4, 46],
);
export const mourned = seated(master, [portrait, 150, 366, 124]);
/**
 * Only what a doll wears over itself is taken, here a top hat and glasses; with the cup and two
 * shoes they mark a sitter who is not drawn.
 */
export const emptyChair = figure(
  stand(seat, 150, 444, 200),
  [doll('man', { hat: 'top' }).part('over'), 150, 250],
  [doll('man', { on: ['glasses'] }).part('over'), 150, 256],
  [e('teacup-without-handle'), 226, 300, 70],
  oval(124, 432, 26, 14, '#15101a') + oval(178, 432, 26, 14, '#15101a'),
);

/** What jumps out of the photograph: a face from close by, in the colours that it has at night. */
const closeUp = (who: Art): Art =>
  mix(
    300,
    300,
    oval(150, 150, 150, 150, C.wine),
    clip(
      oval(150, 150, 142, 142, '#000'),
      mix(300, 300, rect(0, 0, 300, 300, '#150d1f') + oval(150, 150, 120, 120, '#3d1230'), [who, 150, 225, 400]).svg,
    ),
  );
/**
 * Not aged, unlike the figures they belong to. prefab.ts attaches each to the answer of the same
 * name.
 */
export const closeUps = {
  watcher: closeUp(ghost),
  backwards: closeUp(clerk.as({ skin: '#c5dcd0', mood: 'undead', fangs: true })),
  vixen: closeUp(mix(300, 450, woman.part('body').svg, [e('fox'), 150, 170, 190])),
  mourned: closeUp(master.as({ skin: '#cfe0f2', mood: 'haunting' })),
};

/**
 * Three dolls behind and two in front, all raw, since the whole photo is aged in one go.
 */
export const cover = aged(
  photo(
    '#b9b1a8',
    ...[clerk, woman, man].map((who, i): Part => [who, 70 + i * 80, 115, 110]),
    ...[typist, master].map((who, i): Part => [who, 108 + i * 84, 205, 120]),
  ),
);

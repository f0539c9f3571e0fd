/*
 * Draws what the two scenes of the level are made of: the frontier with its weather and night, the
 * characters, the hero, and the traitor in front of the temple. The hero is built from the strokes
 * of 岳, split into hair and trunk so that the upper half can turn, sink or change colour by
 * itself. The traitor is split into a body and exchangeable heads. Several numbers here answer to
 * places in the prefab, which counts from the middle of the picture with y upwards, while the
 * drawings count from the top left with y downwards.
 */
import {
  type Art,
  art,
  C,
  cloud,
  couplet,
  dark,
  dice,
  doll,
  emoji as e,
  faceOf,
  type Look,
  light,
  line,
  type Mood,
  many,
  mix,
  oval,
  path,
  photo,
  pine,
  plaque,
  rect,
  rocks,
  stand,
  tent,
  word,
} from '#art/kit/index.ts';
import { checklist } from '#script/view/base/prefab.ts';
import { brushed, strokes } from '#script/view/kinds/CharacterScene/drawings.ts';

// ---- The frontier: a rampart, and a road that winds up from far away
const sentry = doll('man', { wear: 'armour', hat: 'general', mood: 'angry' });
/**
 * Each pair is the foot of a tuft. Its size is (y - 560) / 10, so the tuft at 800 is 24 and the
 * one at 1190 is 63: what stands lower looks nearer. A y of 560 or less would leave no size.
 */
const GRASS = [[300, 800], [700, 900], [680, 1010], [320, 1110], [440, 1190]] as const; // biome-ignore format: a table
export const frontier = mix(
  750,
  1700,
  rect(-130, 0, 1010, 700, '#bfe0ee') + oval(375, 700, 700, 230, '#e8efe0'),
  [cloud(), 120, 300, 230],
  [cloud(), 660, 220, 170],
  line(
    many(5, (i) => `M${270 + i * 34} ${400 + Math.abs(i - 1) * 20}q8-10 14 2q6-12 14-2`),
    '#5d7290',
    3,
  ),
  path('M-130 650L-50 570L0 660L90 540L200 630L330 520L450 640L580 530L750 650L830 560L880 620V720H-130z', '#a5b9cf') +
    path('M200 700Q330 600 470 680T750 640Q830 620 880 680V720H200z', '#8fb0a6'),
  rect(-130, 686, 1010, 640, '#d6d596') + oval(620, 960, 300, 70, '#c5cc84') + oval(240, 1200, 330, 70, '#c5cc84'),
  path(
    'M396 686Q640 750 600 810T214 940Q140 1020 500 1090T420 1320H750Q840 1130 600 1030T420 950Q720 860 660 790T412 686z',
    '#f0dcae',
  ),
  stand(pine('#5f9470'), 706, 740, 56),
  stand(tent('#f3ead6'), 540, 712, 56),
  stand(tent('#f3ead6'), 600, 720, 66),
  oval(110, 1216, 230, 34, dark(0.1)),
  path('M-130 770H190L222 1210H-130z', '#9a93a3') + path('M172 770H190L222 1210H196z', dark(0.18)),
  line(
    many(
      10,
      (i) =>
        `M-130 ${810 + i * 40}H${192 + i * 3}${many(4, (k) => `M${k * 70 - 110 + (i % 2) * 34} ${810 + i * 40}v40`)}`,
    ),
    dark(0.16),
    3,
  ),
  rect(-130, 752, 332, 34, '#b3adba', 4) +
    rect(0, 716, 40, 44, '#b3adba', 4) +
    rect(-90, 716, 40, 44, '#b3adba', 4) +
    rect(172, 722, 30, 40, '#b3adba', 4),
  path('M44 1210V1090Q44 1020 114 1020T184 1090V1210z', '#8f2f2a') +
    line('M114 1022V1210', dark(0.4), 4) +
    many(12, (i) => oval(66 + (i % 4) * 32, 1090 + Math.floor(i / 4) * 40, 4, 4, C.yellow)),
  [plaque('还我河山'), 114, 976, 170],
  line('M18 716V480', C.walnut, 7) + path('M20 484H92L74 520L92 556H20z', C.red),
  [word('宋', { font: 'brush', size: 44, color: C.yellow }), 48, 520],
  stand(sentry, 40, 1222, 84),
  stand(sentry.as({ mood: 'asleep' }), 200, 1224, 84),
  stand(rocks(), 330, 1290, 130),
  ...GRASS.map(([x, y]) => stand(e('sheaf-of-rice'), x, y, (y - 560) / 10)),
  rect(-130, 1316, 1010, 454, '#8f2f2a') +
    rect(-130, 1316, 1010, 10, C.amber) +
    rect(12, 1344, 726, 152, '#fbf0d6', 18) +
    path(
      'M12 1440L96 1376L190 1452L300 1366L410 1456L520 1390L616 1446L688 1404L738 1436V1478Q738 1496 720 1496H30Q12 1496 12 1478z',
      '#f0dcab',
    ) +
    path('M12 1474Q120 1410 240 1470T470 1462T738 1470V1478Q738 1496 720 1496H30Q12 1496 12 1478z', '#e3c88c'),
);
/** Carved below the characters. */
export const poemTitle = word('满江红', { font: 'brush', size: 84, color: '#b9574a' });
/**
 * Laid over the frontier, it darkens only down to 1316, where the tray of characters begins. The
 * remainders scatter the stars in a fixed pattern; star 4 lands at 20 + 134, 80 + 128. The moon at
 * 545, 470 is the prefab's SKY, since 375 + 170 = 545 and 850 - 380 = 470, so it must move along
 * with it.
 */
export const dusk = mix(
  750,
  1700,
  rect(0, 0, 750, 1316, 'rgba(44,47,110,0.42)') +
    many(26, (i) => oval(20 + ((i * 211) % 710), 80 + ((i * 137) % 420), 3, 3, '#fff3c4')),
  oval(545, 470, 86, 86, '#fff3c4'),
  [cloud('#e6e4f7'), 640, 548, 190],
);
/**
 * Twelve rays at steps of 30 degrees close the circle. Their bases lie 84 from the centre and the
 * disc reaches 78, which leaves a narrow gap.
 */
export const sunDisc = art(
  220,
  220,
  many(12, (i) => `<g transform="rotate(${i * 30} 110 110)">${path('M98 26L110 0L122 26z', C.orange)}</g>`) +
    oval(110, 110, 78, 78, C.yellow),
);
/**
 * The middle of the board is 54 from the top of a picture 200 high, so it lies 46 above the
 * centre. That is where the prefab writes the distance, within 152 by 92 to stay inside the pale
 * panel.
 */
export const signboard = art(
  180,
  200,
  rect(80, 60, 20, 140, C.walnut, 4) + rect(0, 0, 180, 108, C.walnut, 12) + rect(6, 6, 168, 96, '#f7d99a', 8),
);

// ---- The weather
/** It ends above the tray. */
export const veil = (color: string): Art => art(752, 1320, rect(0, 0, 752, 1316, color));
/**
 * Scatters 130 strokes over the box. The way is a relative path added to each starting point, so
 * 'l-12 48' falls steeply like rain and 'l60 -15' drives almost flat like sand.
 */
const streaks = (way: string, color: string): Art => {
  const roll = dice(5);
  return art(
    950,
    1500,
    line(
      many(130, () => `M${Math.round(roll() * 900) + 20} ${Math.round(roll() * 1420) + 20}${way}`),
      color,
      4,
    ),
  );
};
export const rainfall = streaks('l-12 48', '#e3f2ff');
export const sandstorm = streaks('l60 -15', '#fbe6b0');
/**
 * Each band starts 18 further in and has a radius 18 smaller, so the centre stays at 280: 12 + 268
 * for the first, 66 + 214 for the last. The step equals the width of the line, so the bands touch
 * without a gap.
 */
export const rainbow = art(
  560,
  290,
  [C.pink, C.yellow, C.leaf, C.sky]
    .map((color, i) => line(`M${12 + i * 18} 280a${268 - i * 18} ${268 - i * 18} 0 0 1 ${536 - i * 36} 0`, color, 18))
    .join(''),
);

// ---- The characters. White ones take their colour from the script.
export const blank = (character: string, only?: readonly number[], size = 108): Art =>
  brushed(character, size, C.white, only);
/**
 * Strokes 1 to 5 are the upper half of 岳 and strokes 6 to 8 the lower. The prefab cuts its
 * stretchable character at the same stroke, so the figure matches it.
 */
const hair = (color: string): Art => brushed('岳', 96, color, strokes(1, 5));
const trunk = brushed('岳', 96, C.ink, strokes(6, 8));
/**
 * The pupils move 1.3 times as far as the whites, so the look goes ahead of the head: with dy 6
 * the whites drop to 52 and the pupils to 53.8.
 */
const eyes = (dy: number): string =>
  [-9, 9].map((dx) => oval(76 + dx, 46 + dy, 7, 8, C.white) + oval(78 + dx, 46 + dy * 1.3, 3.5, 4, C.ink)).join('');
/**
 * The eyes alone, in the same box as the hero, to be laid over the plain character before the
 * figure takes its place.
 */
export const gaze = art(150, 120, eyes(0));
/** The hero as a figure, with his head turned and lowered by so much. */
export const hero = (turn = 0, down = 0, color: string = C.ink, more = ''): Art =>
  mix(150, 120, [trunk, 75, 82], [hair(color), 75, 43 + down, 80, turn], eyes(down), more);
export const fuming = mix(150, 120, [hero(0, 0, C.red), 75, 60], [e('fire'), 42, 18, 32], [e('fire'), 108, 16, 32]);
/**
 * Only the string depends on the pull; the wood stays put. A pull of 30 brings the string to x 92,
 * and 0 leaves it straight.
 */
const bow = (pull: number): string =>
  line(`M122 22L${122 - pull} 64L122 106`, C.white, 2) + line('M122 22Q156 64 122 106', C.walnut, 6);
/**
 * The arrow starts at x 92, exactly where a pull of 30 holds the string. Change one and the other
 * has to follow.
 */
export const archer = hero(0, 0, C.ink, bow(30) + line('M92 64H146M138 58l9 6l-9 6', C.red, 4));
/**
 * The arrow is left out once the string is loose, because flyingArrow is a picture of its own.
 */
export const archerAfter = hero(0, 0, C.ink, bow(0));
export const cape = art(100, 70, path('M70 2Q30 0 2 44Q24 40 22 64Q60 52 96 66z', C.red));
export const flyingArrow = art(80, 20, line('M4 10H74M64 3l12 7l-12 7M4 3l8 7l-8 7', C.red, 4));
const gold = mix(110, 110, [brushed('金', 108, '#fef124'), 55, 55, 100]);
export const goldPlate = mix(110, 110, oval(55, 57, 54, 52, '#7d4533'), [gold, 55, 54, 96]);
export const pennant = art(56, 110, line('M6 4V108', C.walnut, 4) + path('M8 6L54 24L8 44z', C.navy));
export const traitorHat = mix(
  130,
  44,
  rect(0, 26, 130, 10, C.plum, 5) + rect(42, 0, 46, 40, C.plum, 12) + rect(42, 28, 46, 6, C.yellow),
);
/**
 * Only the first stroke of 白 is drawn; joined to 日 it completes that character. The light disc
 * keeps the ink visible against the dark sky.
 */
export const dot = mix(96, 96, oval(48, 48, 42, 42, light(0.7)), [brushed('白', 170, C.ink, [1]), 48, 48]);
export const white = mix(110, 110, oval(55, 55, 54, 54, C.navy), [brushed('白', 96, C.white), 55, 55]);

// ---- The traitor kneels before the hero's temple
const traitor = doll('uncle', {
  hat: 'official',
  wear: 'official',
  colors: [C.plum],
  on: ['moustache', 'mole'],
  posture: 'kneel',
  arms: ['behind', 'behind'],
});
/** His head, in the box of the whole man. */
export function head(mood: Mood, on: Look['on'] = ['moustache', 'mole']): Art {
  // The layers are joined from back to front and the body is left out. Keeping the full width and
  // height of the man lets a head fall into place when it is set at the same point and size as the
  // body. Inside this function the names head and eyes mean layers, not the functions outside.
  const { behind, head, eyes, mouth, over } = traitor.as({ mood, on }).layers();
  return art(traitor.w, traitor.h, behind + head + eyes + mouth + over);
}
/**
 * Without a head, so that no second face shows behind the one being swapped.
 */
export const kneeling = traitor.part('body');
export const temple = mix(
  750,
  1700,
  rect(-130, 0, 1010, 1100, '#b8453a') + rect(130, 330, 490, 770, '#f3e2c0') + oval(375, 720, 230, 300, '#fbf0d6'),
  rect(-130, 0, 1010, 250, '#474d6b') +
    many(21, (i) => rect(i * 50 - 142, 0, 34, 250, '#5a6184', 10) + oval(i * 50 - 125, 250, 19, 17, '#7c84a8')),
  [couplet('青山有幸埋忠骨', C.butter), 684, 700, 88],
  [couplet('白铁无辜铸佞臣', C.butter), 66, 700, 88],
  rect(-130, 1060, 1010, 710, '#b9b3b0') +
    line(
      `${many(7, (i) => `M${(i - 1) * 187} 1060l${(i - 3) * 110} 640`)}M-130 1180h1010M-130 1360h1010`,
      dark(0.12),
      4,
    ),
  rect(130, 1050, 490, 130, '#8c8694', 14) + rect(110, 1030, 530, 40, '#a59fad', 12),
  [word('秦桧', { font: 'brush', size: 70, color: C.white }), 375, 1124],
);
/**
 * Shared by the button, the thing thrown and the last step of the answer, so they look alike.
 */
export const shoe = e('thong-sandal');

const of = (character: string): Art => brushed(character, 100);
/**
 * The cape is set before the character and the face after it, or the cape would cover him and the
 * strokes his face.
 */
export const cover = photo(
  '#bfe0ee',
  rect(18, 170, 264, 80, '#d6d596'),
  [sunDisc, 226, 74, 84],
  rect(18, 168, 150, 80, '#9a93a3') + many(4, (i) => rect(18 + i * 40, 152, 28, 22, '#b3adba')),
  [cape, 70, 128, 80],
  [of('岳'), 100, 110, 92],
  [faceOf('angry'), 100, 92, 44],
  stand(pine('#5f9470'), 240, 220, 60),
);
/**
 * The steps follow POEM_STAGES, except that the first one joins two stages and the last belongs to
 * the second scene. Three pulls at the sign lead through the four rows of SIGNS, and the twenty
 * blows are the maxHitCount of HitView; a change there has to be made here too.
 */
export const solution = checklist(
  ['岳上城墙\n再向上拉长', of('岳')],
  ['怒放到他头上', of('怒')],
  ['日放到天上', sunDisc],
  ['点岳两次', hero(-20, -4)],
  ['秦放到路上', of('秦')],
  ['金放到远处\n箭交给岳', goldPlate],
  ['点尘土两次', of('尘')],
  ['路牌下滑三次', signboard],
  ['日向上滑', of('月')],
  ['那一点\n拖到日上', dot],
  ['白拖给岳', white],
  ['打他二十下', shoe],
);

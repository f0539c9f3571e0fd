/*
 * Draws the mole's world: the earth under the street, the fence in front, the mole, his blueprint,
 * and the pictures used in the talk. The keys of answers and prints repeat the image names in the
 * level's quests, so a renamed answer has to be renamed in both places. Later parts cover earlier
 * ones, which is how things get buried, held or stacked.
 */
import {
  type Art,
  art,
  C,
  dark,
  emoji as e,
  fridge,
  light,
  line,
  many,
  mix,
  oval,
  path,
  photo,
  print,
  put,
  rect,
  stand,
  tree,
  word,
} from '#art/kit/index.ts';
import { snapshot } from '#script/view/kinds/QuestWalk/drawings.ts';

// ---- Below the player's street
const stratum = (y: number, color: string): string => path(`M0 ${y}q140-36 275 0t275 0t275 0t275 0V1900H0z`, color);
/**
 * Each stratum is filled down to the bottom edge, so they must be painted from the shallowest to
 * the deepest. The tunnel is a dark disc of radius 220 on a grey one of 244, which leaves a lining
 * 24 wide. The pebbles are scattered by remainders of the index and so keep their places.
 */
export const underground = mix(
  1100,
  1900,
  rect(0, 0, 1100, 620, '#bfe8ff'),
  stand(e('house'), 550, 604, 124),
  stand(tree(), 760, 596, 90),
  stand(tree(), 340, 596, 76),
  rect(0, 610, 1100, 60, '#b57a4a') +
    rect(0, 588, 1100, 40, C.leaf) +
    stratum(644, '#b57a4a') +
    stratum(720, '#9a623c') +
    stratum(940, '#7d4a30'),
  many(50, (i) => oval((i * 227) % 1100, 650 + ((i * 131) % 560), 6 + (i % 4) * 2, 5, dark(0.18))),
  [e('carrot'), 250, 604, 64, -45],
  [e('bone'), 690, 870, 60, 20],
  line('M430 1080Q620 1180 700 1040T830 900T840 1060T1100 1100', '#4a2a20', 56),
  oval(420, 1090, 244, 244, '#b9b0a6') +
    oval(420, 1090, 220, 220, '#33201c') +
    oval(420, 1060, 170, 170, 'rgba(255,217,138,0.14)'),
  rect(770, 1110, 12, 110, C.silver) + rect(670, 1040, 220, 100, C.blue, 12),
  [print('下一站\n不知道', 36, C.white), 780, 1090],
);
/**
 * The bars start at y 54, just under the 44 high warning strip. The prefab passes this as
 * foreground, after the mole.
 */
export const barrier = art(
  1100,
  690,
  rect(0, 0, 1100, 690, '#3c4a63') +
    rect(0, 0, 1100, 44, C.yellow) +
    many(14, (i) => path(`M${i * 80 + 30} 0h40l-30 44h-40z`, C.night)) +
    line(
      many(11, (i) => `M${50 + i * 100} 54V690`),
      light(0.06),
      14,
    ) +
    put(word('地下十八号线 · 挖哪儿算哪儿', { size: 46, color: C.yellow }), 550, 552),
);
/**
 * The pick comes first and the paws last, so one paw closes over its handle and the other over the
 * blueprint. The blueprint is turned by 170 degrees, nearly upside down, which is what the closing
 * remark is about.
 */
export const mole = mix(
  400,
  400,
  [e('pick'), 330, 190, 140],
  rect(70, 70, 240, 330, '#77708f', 116),
  path('M70 270Q130 250 160 262L190 330L220 262Q250 250 310 270V400H70z', C.orange) +
    line('M76 330h84M220 330h84', C.butter, 14),
  many(2, (i) => oval(144 + i * 92, 160, 36, 34, C.night) + line(`M${128 + i * 92} 152l14-12`, light(0.6), 6)) +
    line('M176 156h28', C.night, 7),
  rect(174, 228, 32, 30, C.white, 5) +
    line('M190 232v24', C.silver, 2) +
    oval(190, 212, 50, 26, '#d9c2c9') +
    oval(190, 198, 24, 18, C.pink),
  line('M140 210l-56-8M140 222l-52 14M240 210l56-8M240 222l52 14', C.mist, 3),
  path('M76 108Q80 6 190 6T304 108z', C.yellow) +
    rect(56, 98, 268, 22, C.amber, 11) +
    oval(190, 60, 32, 32, C.steel) +
    oval(190, 60, 23, 23, '#fffbe0'),
  [
    mix(130, 100, rect(0, 0, 130, 100, '#2b6cb8', 6), [word('图纸', { size: 48, color: C.white }), 65, 50]),
    70,
    280,
    130,
    170,
  ],
  oval(124, 310, 26, 22, C.blush) + oval(322, 258, 26, 24, C.blush),
);
/**
 * The sheet below the heading rule at y 66 holds only the grid, which leaves it free for the
 * ending.
 */
export const blueprint = art(
  660,
  540,
  rect(0, 0, 660, 540, '#1f5596', 10) +
    line(many(16, (i) => `M${30 + i * 40} 0v540`) + many(13, (i) => `M0 ${30 + i * 40}h660`), light(0.08), 2) +
    put(print('鼹鼠工程队 · 勘测报告', 32, C.sky), 330, 36) +
    line('M30 66H630', C.sky, 3),
);

// ---- What he asks about
const heap = (color: string): Art =>
  mix(
    140,
    140,
    path('M2 130Q30 56 70 54T138 130z', color) +
      many(5, (i) => oval(36 + i * 17, 96 + (i % 2) * 18, 5, 4, light(0.25))),
    [e('seedling'), 70, 34, 56],
  );
/**
 * Three green wisps at x 40, 70 and 100 rise from y 34 to 4, just above the dish.
 */
const smelly = (dish: Art): Art =>
  mix(
    140,
    140,
    [dish, 70, 86, 108],
    line(
      many(3, (i) => `M${40 + i * 30} 34q-10-8 0-15t0-15`),
      C.leaf,
      5,
    ),
  );
/**
 * These nine keys are the picture answers of questions 1, 6 and 8. In the tofu, the middle piece
 * is set at y 16 and the outer two at 42, which makes a small pile.
 */
export const answers = {
  黑土: heap('#3a3034'),
  黄土: heap('#d9ac55'),
  红土: heap('#bd4f32'),
  螺蛳粉: smelly(e('steaming-bowl')),
  臭豆腐: smelly(
    art(
      120,
      100,
      oval(60, 74, 60, 22, C.sky) +
        many(
          3,
          (i) =>
            rect(16 + i * 26, i % 2 ? 16 : 42, 38, 34, i % 2 ? '#4a4048' : '#332c33', 6) +
            oval(35 + i * 26, i % 2 ? 22 : 50, 9, 4, C.red),
        ),
    ),
  ),
  袜子: smelly(e('socks')),
  床边: e('bed'),
  冰箱旁: fridge(),
  马桶里: e('toilet'),
};
/**
 * Keyed by the imgList names of questions 2, 3 and 4. The eleven cabbages make a back row of six
 * and a front row of five, shifted by 20 to cover the gaps.
 */
export const prints = {
  菜窖: snapshot(
    '#5b3a2c',
    many(11, (i) => put(e('leafy-green'), 50 + (i % 6) * 42 + (i > 5 ? 20 : 0), i > 5 ? 150 : 86, 96)),
  ),
  古董: snapshot(
    '#d9ac55',
    [e('amphora'), 130, 100, 160, -12],
    [e('coin'), 236, 140, 56],
    path('M0 170Q150 130 300 176V210H0z', '#b5853a'),
  ),
  蘑菇: snapshot(
    C.violet,
    [e('mushroom'), 150, 110, 130],
    [e('man-dancing'), 52, 130, 76],
    [e('woman-dancing'), 250, 84, 76],
  ),
};

export const cover = photo('#9a623c', oval(150, 170, 130, 130, '#33201c'), [mole, 152, 156, 210]);

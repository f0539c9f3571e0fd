/*
 * Draws everything for a chase in a temple yard: three pursuers, the snake to be dragged, what is
 * thrown at it, and the cover and the solution sheet. Thrown things, fires, the elixir and the
 * aura come from helpers shared by the Dodge levels, and are only given colours or a drawing here.
 * The yard is laid out around its middle, from -500 to 500 and -880 to 880, while the snake,
 * lotus, robe and lane count from their top left corner.
 */
import {
  bamboo,
  blossomTree,
  C,
  centred,
  dark,
  doll,
  emoji as e,
  faded,
  incense,
  light,
  line,
  manor,
  many,
  mix,
  oval,
  type Part,
  path,
  peachSword,
  photo,
  plaque,
  print,
  rect,
  stand,
  talisman,
  taoist,
  word,
} from '#art/kit/index.ts';
import { checklist } from '#script/view/base/prefab.ts';
import { halo, heart, legend, thrown, token, wisp } from '#script/view/kinds/Dodge/drawings.ts';

export const abbot = doll('grandpa', {
  hair: 'bald',
  wear: 'monk',
  on: ['long'],
  mood: 'angry',
  arms: ['pray', 'point'],
});
/**
 * Takes over the ready-made taoist and changes only the mood and the arms.
 */
export const priest = taoist.as({ mood: 'smug', arms: ['hip', 'raise'] });
export const judge = doll('uncle', {
  hat: 'official',
  wear: 'official',
  build: 'stout',
  on: ['beard'],
  mood: 'furious',
  arms: ['fist', 'raise'],
  holds: { right: 'gourd' },
});
export const snake = mix(100, 100, [e('snake'), 50, 54, 90], [e('cherry-blossom'), 46, 14, 28]);

export const spell = token('#ffe27a');
/**
 * The keys are the names under which the prefab hands these over as its sideways weapons.
 */
export const weapons = { 桃木剑: thrown(peachSword(), 140), 符: thrown(talisman(), 60) };
export const fires = {
  鬼火: wisp('#7a1fd1', '#8a4be0'),
  阴火: wisp('#0b5fb0', '#1f8ad6'),
  业火: wisp('#c21d12', '#f0502e'),
};
/** The elixir that a snake spirit carries within. */
export const elixir = heart('#ff2f6d');
/**
 * The outer disc has the same light blue as aura, at a slightly higher opacity, so the flower and
 * the shield it gives look related.
 */
export const lotus = mix(130, 130, oval(65, 65, 65, 65, 'rgba(120,225,255,.45)') + oval(65, 65, 55, 55, light(0.6)), [
  e('lotus'),
  65,
  62,
  94,
]);
export const aura = halo('rgba(120,225,255,.35)', C.white);

/** The abbot's robe, rolled out over the yard. */
export const robe = mix(
  1240,
  130,
  rect(0, 0, 1240, 130, C.amber, 10),
  rect(0, 8, 1232, 114, '#d8352c', 6),
  line(
    `M0 46H1232M0 84H1232${many(12, (i) => `M${i * 100 + 30} 8v38M${i * 100 + 80} 46v38M${i * 100 + 30} 84v38`)}`,
    C.amber,
    4,
  ),
  rect(1196, 0, 44, 130, '#a82420', 20) + rect(1208, 10, 8, 110, light(0.3), 4),
  oval(880, 65, 60, 60, '#ffe27a'),
  [word('收', { font: 'brush', size: 100, color: C.wine, weight: 3 }), 880, 65],
);
/** Where it comes down. */
export const lane = mix(
  664,
  134,
  rect(2, 2, 660, 130, 'rgba(216,53,44,.14)', 0, {
    stroke: '#d8352c',
    'stroke-width': 4,
    'stroke-dasharray': '20 14',
  }),
  [faded(word('袈裟晾晒区  请勿停留', { size: 46, color: '#c0392b' }), 0.6), 332, 67],
);

/**
 * Six columns and eleven rows of 106 by 86 slabs, in cells of 110 by 90 that leave joints of 4.
 * The shade follows from row and column, so the pattern is the same each time: in row 0, columns 0
 * and 2 are dark and column 1 is light.
 */
const slabs = many(66, (i) => {
  const [row, column] = [Math.floor(i / 6), i % 6];
  return rect(column * 110 - 328, row * 90 - 418, 106, 86, (row * 7 + column * 3) % 5 < 2 ? '#d9d6cf' : '#e3e0d8', 8);
});
const ring = (r: number, width: number) => oval(0, -250, r, r, 'none', { stroke: '#c4b48c', 'stroke-width': width });
/**
 * One rail on each side at x 346, just outside the paving that ends at 340. The nine posts are 124
 * apart.
 */
const rails = many(2, (side) => {
  const x = side ? 346 : -346;
  return (
    rect(x - 7, -430, 14, 1020, '#f6f2ea') +
    many(9, (i) => rect(x - 13, i * 124 - 436, 26, 34, C.white, 8) + rect(x - 13, i * 124 - 406, 26, 6, dark(0.18), 3))
  );
});
/**
 * Within each side the bamboos go from far to near, so a nearer one is drawn over the one behind
 * it.
 */
const grove = [-1, 1].flatMap((side) => [-120, 180, 480, 760].map((y) => stand(bamboo(), side * 440, y, 150)));

/** The yard of a temple, before its gate. */
export const yard = centred(
  1000,
  1760,
  rect(-500, -880, 1000, 1760, '#ffd9ae'),
  path('M-500-660l150-130l130 90l170-140l190 150l150-110l210 150V-400H-500z', '#e9b9a6'),
  stand(blossomTree(), -330, -500, 240),
  stand(blossomTree(), 340, -500, 240),
  rect(-500, -560, 1000, 130, '#e8b04e'),
  rect(-500, -580, 1000, 28, '#5b5670'),
  [word('闲妖', { font: 'brush', size: 56, color: '#8c3b2a' }), -280, -494],
  [word('免进', { font: 'brush', size: 56, color: '#8c3b2a' }), 280, -494],
  rect(-500, -436, 1000, 1320, '#6fae6a'),
  rect(-340, -436, 680, 1026, '#b9b4ac'),
  slabs,
  rect(-340, -436, 680, 26, dark(0.14)),
  stand(manor('', { wall: '#e8b04e' }), 0, -424, 400),
  [plaque('金山寺'), 0, -484, 170],
  ring(140, 7) + ring(118, 3),
  rails,
  ...grove,
  many(4, (i) => rect(-340 - i * 14, 590 + i * 30, 680 + i * 28, 30, i % 2 ? '#cfcac1' : '#e3e0d8')),
  rect(-500, 710, 1000, 170, '#5bb7d4'),
  line('M-330 760q30-14 60 0t60 0M90 800q30-14 60 0t60 0M-90 740q30-14 60 0t60 0', light(0.5), 6),
  stand(incense(), -300, 680, 80),
  stand(incense(), 300, 680, 80),
  [e('turtle'), 270, 752, 70],
  [legend(lotus, '只有内丹怕碰，莲花护体3秒'), 0, 626],
);

/**
 * Five characters rise in an arc from y 110 to about 53 in the middle. Each yields two parts, the
 * disc first and the letter after it, since the reverse order would hide the letter.
 */
const spells = [...'还不现原形'].flatMap((character, i): Part[] => {
  const [x, y] = [56 + i * 34, 110 - 60 * Math.sin((i / 5) * Math.PI)];
  return [
    [spell, x, y, 34],
    [print(character, 22, C.wine), x, y],
  ];
});
export const cover = photo('#c9553f', rect(18, 180, 264, 70, '#d9d6cf'), stand(abbot, 220, 250, 130), ...spells, [
  snake,
  84,
  190,
  90,
]);

/**
 * Each row pairs a short tip with the drawing it is about, reusing the pictures from play so that
 * the player recognises them. The 60 seconds here are also stated in the task and in the level
 * texts.
 */
export const solution = checklist(
  ['拖动小蛇，\n留在下半场', snake],
  ['咒语成扇形，\n钻字缝', spell],
  ['别站红框里，\n袈裟会铺过来', abbot],
  ['飞剑横着来，\n上下躲', priest],
  ['别缩墙角，绕大圈\n遛鬼火，捡莲花', lotus],
  ['满60秒后\n被抓也算赢', e('hourglass-done')],
);

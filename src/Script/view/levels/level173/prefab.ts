/*
 * Sets up the pond as a boss level of the Dodge kind: a fish to drag, three cats, and the phrases,
 * paw, cutlery and spices that threaten it, with a shield to help. The phrases serve twice, as
 * letters that fly and as keys of the spoken lines.
 */
import { type Art, C, puppet } from '#art/kit/index.ts';
import { actor, bundle, limitSeconds, pic, spoken } from '#art/prefab/index.ts';
import { ENCORE, TAUNT } from '#script/view/kinds/Dodge/Level_48.ts';
import { bossLevel } from '#script/view/kinds/Dodge/prefab.ts';
import {
  aura,
  bubble,
  chef,
  cover,
  cutlery,
  fish,
  ginger,
  lane,
  paw,
  pond,
  pulse,
  shell,
  solution,
  sooty,
  spices,
} from './drawings.ts';

/**
 * Order matters, since `lines` finds the spoken text by the index in FLOWN: entry 1 flies as
 * 看一看是只喵本 but is spoken as written here.
 */
const COAXING = [
  '小鱼小鱼快过来',
  '本喵只是看一看',
  '保证绝对不张嘴',
  '请你免费泡温泉',
  '水温刚好一百度',
  '葱姜蒜都切好了',
  '清蒸红烧随你选',
  '盘子给你挑大的',
  '你再乱游我急了',
  '今晚不吃不是猫',
];
/** Every other volley flies mirrored: written backwards, it reads from left to right too. */
const FLOWN = COAXING.map((words, i) => (i % 2 ? [...words].reverse().join('') : words));
/**
 * Gives the three cats the same size and floating motion, so they differ only in name and art.
 */
const boss = (name: string, cat: Art) => actor(name, puppet(cat, { piao: 'float' }), 0, 20, 250);

/**
 * Speech for a phrase is limited to 1.5 seconds, equal to `every` in the opening; consider both
 * when changing the pace.
 */
export default bundle({
  prefabs: {
    'prefab/level': bossLevel({
      ground: pond,
      task: '拖着小鱼，撑过60秒',
      player: [
        actor('小鱼', puppet(fish, { daiji: 'idle' }), 0, 0, 74),
        pic('心', pulse, 0, 0, undefined, { look: 'bare' }),
      ],
      opening: {
        phrases: FLOWN,
        every: 1.5,
        spokenEvery: 1,
        sweep: { after: 15, says: ['收', '我想吃鱼了'], moves: 'pounces' },
      },
      bosses: [boss('橘猫', ginger), boss('黑猫', sooty), boss('大厨', chef)],
      letter: [bubble, C.ink],
      sweep: { art: paw, from: [-992, -150], lane },
      sideways: cutlery,
      homing: spices,
      shield: [shell, aura],
    }),
  },
  lines: limitSeconds(
    {
      [TAUNT]: ['cat', '雕虫小技，班门弄斧！'],
      ...spoken('cat', ['收', '我想吃鱼了']),
      ...Object.fromEntries(FLOWN.map((name, i) => [name, ['cat', COAXING[i] as string] as const])),
    },
    { [TAUNT]: 2, ...Object.fromEntries(FLOWN.map((name) => [name, 1.5])) },
  ),
  texts: { title: ENCORE },
  cover,
  answer: solution,
});

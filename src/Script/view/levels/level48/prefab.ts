/*
 * Sets up the chase by handing bossLevel the drawings together with the rules of its opening, the
 * spells, the sweep and the pursuers. The same spell list feeds both the phrases on screen and the
 * spoken lines, so the two stay in step.
 */
import { C, type Doll, puppet } from '#art/kit/index.ts';
import { actor, bundle, limitSeconds, pic, spoken } from '#art/prefab/index.ts';
import { ENCORE, TAUNT } from '#script/view/kinds/Dodge/Level_48.ts';
import { bossLevel } from '#script/view/kinds/Dodge/prefab.ts';
import {
  abbot,
  aura,
  cover,
  elixir,
  fires,
  judge,
  lane,
  lotus,
  priest,
  robe,
  snake,
  solution,
  spell,
  weapons,
  yard,
} from './drawings.ts';

/** Each is followed by itself, backwards, and then by the next one: only the last may be said slowly. */
const SPELLS = ['天地无极', '还不现原形', '阿弥陀佛', '苦海无边', '回头是岸'];
/**
 * Leaves out 回头是岸, the last spell, so only the four before it get the limit of 0.85.
 */
const HASTY = SPELLS.slice(0, -1);
/**
 * All three pursuers share one place and size.
 */
const boss = (name: string, who: Doll) => actor(name, puppet(who, { nian: 'scold' }), 0, 20, 270);

/**
 * Each spell becomes two phrases, such as 天地无极 and then 极无地天, ten in all. The word 收 in the sweep
 * must match its key in lines.
 */
export default bundle({
  prefabs: {
    'prefab/level': bossLevel({
      ground: yard,
      task: '拖着小蛇，撑过60秒',
      player: [
        actor('小青', puppet(snake, { daiji: 'idle' }), 0, 0, 76),
        pic('内丹', elixir, 0, 0, undefined, { look: 'bare' }),
      ],
      opening: {
        phrases: SPELLS.flatMap((words) => [words, [...words].reverse().join('')]),
        every: 0.4,
        spokenEvery: 2,
        sweep: { after: 6, says: ['收'], moves: 'unrolls' },
      },
      bosses: [boss('方丈', abbot), boss('道长', priest), boss('判官', judge)],
      letter: [spell, C.wine],
      sweep: { art: robe, from: [-912, -150], lane },
      sideways: weapons,
      homing: fires,
      shield: [lotus, aura],
    }),
  },
  lines: limitSeconds(
    { [TAUNT]: ['elder', '雕虫小技，班门弄斧！'], 收: ['elder', '收！'], ...spoken('elder', SPELLS) },
    { [TAUNT]: 2, ...Object.fromEntries(HASTY.map((words) => [words, 0.85])) },
  ),
  texts: { title: ENCORE },
  cover,
  answer: solution,
});

import { type Art, C, mix, button as pill, word } from '#art/kit/index.ts';
import { type Child, type NodeSpec, node, pic, ref, text, type Use, use } from '#art/prefab/index.ts';
import { Label } from '#engine';
import { fill } from '#script/control/widgets/parts/prefab.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { levelRoot } from '#script/view/base/prefab.ts';
import { BulletNode } from './BulletNode.ts';
import { BulletNode_48 } from './BulletNode_48.ts';
import { shadow } from './drawings.ts';
import { Level_39 } from './Level_39.ts';
import { BOSS_HOME, Level_48, type Opening } from './Level_48.ts';
import { Swarm } from './Swarm.ts';

interface Field {
  /** The whole screen's picture, with the field's middle in its own. */
  ground: Art;
  /** What stands on it and is no part of the picture. */
  things?: readonly Child[];
  /** Stands beside the clock, as the title is hidden. */
  task: string;
  /** What the player looks like, around its middle. */
  player: readonly Child[];
}

const field = {
  TouchNode: ref('TouchNode'),
  PlayerNode: ref('PlayerNode'),
  BulletList: ref('BulletList'),
  TimeLabel: ref('TimeLabel', Label),
  shadow: ref('影子'),
};

function fieldRoot(level: Use, { ground, things = [], task }: Field, moving: readonly Child[]): NodeSpec {
  return levelRoot(
    [level],
    [
      pic('地', ground, 0, 0, undefined, { look: 'bare', density: 1.25 }),
      ...things,
      node('预兆', {}, [pic('影子', shadow, 0, 0, undefined, { hidden: true, look: 'bare' })]),
      ...moving,
      pic('任务', pill(C.navy, 560, 92), 62, 575, 560, { components: [use(SafeWidget, { top: 46 })] }, [
        text('TaskLabel', task, -78, 5, { size: 36, color: C.white, fit: [350, 60] }),
        text('TimeLabel', '', 186, 5, { size: 52, color: C.yellow }),
      ]),
      node('TouchNode', { size: [750, 1334], components: [fill()] }),
    ],
  );
}

interface Chase extends Field {
  /** The box in which the player is caught. */
  caught: readonly [width: number, height: number];
  chaser: Art;
  /** Where the first chasers wait. */
  waiting: readonly (readonly [x: number, y: number])[];
}

/** The prefab of a field with chasers. */
export function chaseLevel(chase: Chase): NodeSpec {
  const chaser = (name: string, x: number, y: number, hidden = false) =>
    pic(name, chase.chaser, x, y, undefined, { hidden, look: 'bare', components: [use(BulletNode)] });
  const waiting = chase.waiting.map(([x, y]) => chaser('追兵', x, y));
  return fieldRoot(use(Level_39, { ...field, BulletNode: ref('BulletNode') }), chase, [
    node('PlayerNode', { at: [0, -140], size: chase.caught }, chase.player),
    node('BulletList', { components: [use(Swarm)] }, waiting),
    chaser('BulletNode', 0, 0, true),
  ]);
}

/** Which share of a picture hurts: the core of what has a haze, the square within a round character, the blade and not the guard. */
const CORE = { homing: 0.125, letter: 0.7, sideways: 0.5 };

interface Battle extends Field {
  opening: Opening;
  /** Three, each around its middle. */
  bosses: readonly NodeSpec[];
  /** What a character of a phrase is written on, and in which colour. */
  letter: readonly [ground: Art, color: string];
  /** `from` is its left end when it is born; one that unrolls has no width then. `lane` marks the ground until it has come. */
  sweep: { art: Art; from: readonly [x: number, y: number]; lane: Art };
  /** They fly to the right. */
  sideways: Record<string, Art>;
  homing: Record<string, Art>;
  /** What is picked up, and what the player is in then. */
  shield: readonly [pickup: Art, worn: Art];
}

/** The prefab of a field with three bosses. */
export function bossLevel(battle: Battle): NodeSpec {
  const { opening, sweep, shield } = battle;
  const [ground, color] = battle.letter;
  const [x, y] = [ground.w / 2, ground.h / 2];
  const written = (character: string) =>
    mix(ground.w, ground.h, [ground, x, y], [word(character, { font: 'text', size: 28, color }), x, y]);
  const looks = (name: string, core: number, all: Record<string, Art>) => {
    const components = [use(BulletNode_48, { core })];
    const pics = Object.entries(all).map(([look, art]) =>
      pic(look, art, 0, 0, undefined, { look: 'bare', components }),
    );
    return node(name, { hidden: true }, pics);
  };
  const level = use(Level_48, {
    ...field,
    opening,
    viewType: ref('viewType'),
    TaskLabel: ref('TaskLabel', Label),
    LeftLabel: ref('LeftLabel', Label),
    lane: ref('航道'),
    BulletNode1: ref('BulletNode1'),
    BulletNode2: ref('BulletNode2'),
    BulletNode3: ref('BulletNode3'),
    BulletNode4: ref('BulletNode4'),
    BulletNode5: ref('BulletNode5'),
  });
  const bosses = battle.bosses.map((boss, i) =>
    node(`${i}`, { at: [BOSS_HOME.x, BOSS_HOME.y], hidden: i > 0 }, [boss]),
  );
  return fieldRoot(level, battle, [
    text('LeftLabel', '', 0, -330, { size: 100, color: C.navy, fit: [560, 130] }, { opacity: 90 }),
    pic('航道', sweep.lane, 0, sweep.from[1], undefined, { look: 'bare' }),
    node('viewType', {}, bosses),
    // Between two characters of every fan, so that a newcomer sees what happens, and in the way of what comes from the sides.
    node('PlayerNode', { at: [60, -400] }, [
      ...battle.player,
      pic('wudi', shield[1], 0, 0, undefined, { hidden: true, look: 'bare' }),
    ]),
    node('BulletList', { components: [use(Swarm)] }),
    looks('BulletNode1', CORE.homing, battle.homing),
    pic('BulletNode2', shield[0], 0, 0, undefined, { hidden: true, look: 'bare', components: [use(BulletNode_48)] }),
    looks('BulletNode3', CORE.letter, Object.fromEntries([...opening.phrases.join('')].map((c) => [c, written(c)]))),
    looks('BulletNode4', CORE.sideways, battle.sideways),
    pic('BulletNode5', sweep.art, ...sweep.from, undefined, {
      hidden: true,
      look: 'bare',
      density: 1.25,
      components: [use(BulletNode_48)],
      anchor: [0, 0.5],
      scale: [opening.sweep.moves === 'unrolls' ? 0 : 1, 1],
    }),
  ]);
}

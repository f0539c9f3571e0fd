import { type Art, emoji, puppet } from '#art/kit/index.ts';
import { actor, asset, type Child, jsonFile, type NodeSpec, node, pic, ref, use } from '#art/prefab/index.ts';
import { CameraFollow, Collider } from '#engine';
import { fill } from '#script/control/widgets/parts/prefab.ts';
import { background, levelRoot } from '#script/view/base/prefab.ts';
import { Direction, TouchDirectionControl } from '#script/view/base/touch/TouchDirectionControl.ts';
import { bubble, plasters } from './drawings.ts';
import { GuiScript } from './GuiScript.ts';
import { Level158 } from './Level158.ts';
import { type MazeMap, STEPS } from './Maze.ts';
import { OutDiCi } from './OutDiCi.ts';
import { OutGui } from './OutGui.ts';
import { QiangBi } from './QiangBi.ts';
import { Runner, WAYS } from './Runner.ts';

/** A map from its rows: # wall, ^ spike, G ghost, @ start, E exit, and anything else floor. */
export function mazeMap(rows: readonly string[]): MazeMap {
  const all = (sign: string) => [...rows.join('')].flatMap((cell, i) => (cell === sign ? [i] : []));
  const lie = rows[0]?.length ?? 0;
  return { heng: rows.length, lie, wall: all('#'), dici: all('^'), guichu: all('G'), wo: all('@'), chukou: all('E') };
}

/** Cells are `tile`s; all sizes are those of the grid, which is shown larger. */
interface MazeScene {
  map: MazeMap;
  /** The ghosts' speeds, where they are not the usual ones. */
  speeds?: Partial<Pick<Level158, 'monsterInitSpeed' | 'monsterAddSpeed' | 'monsterMaxSpeed'>>;
  /** Fills the screen behind the maze, and stands still. */
  backdrop: Art;
  /** What stands around the maze and moves with it. */
  around: readonly Child[];
  floor: Art;
  /** Each wall is one of them. */
  walls: readonly Art[];
  spawn: readonly [shut: Art, open: Art];
  /** The spike points upwards. */
  spike: readonly [cell: Art, spike: Art];
  door: Art;
  ghost: Art;
  player: Art;
  trail: Art;
}

const ZOOM = 1.4;
/** The player stands so far below the middle of the screen: title and buttons cover its upper end. */
const AHEAD = 80;
const flat = { look: 'bare', density: 3 } as const;
const cell = (name: string, art: Art, hidden = false) => pic(name, art, 0, 0, undefined, { ...flat, hidden });
const box = (width: number, height: number) => use(Collider, { shape: { kind: 'box', x: 0, y: 0, width, height } });

function runner({ player, trail }: MazeScene): NodeSpec {
  const ways = Object.values(Direction).flatMap((direction) => {
    const { x, y } = STEPS[direction];
    const angle = (Math.atan2(y, x) * 180) / Math.PI;
    return [
      node(WAYS[direction].trail, { ...flat, art: trail, size: [0, 30], anchor: [0, 0.5], angle: angle + 180 }),
      node(WAYS[direction].marker, { at: [x * 26, y * 26], angle }),
    ];
  });
  return node('wo', { density: 3, components: [use(Runner), box(30, 30)] }, [
    ...ways,
    pic('脸', player, 0, 2, 52, { look: 'rim' }),
    pic('gui', plasters, 12, 16, 22, { hidden: true, look: 'bare' }),
    pic('wudi', bubble, 0, 2, undefined, { hidden: true, look: 'bare' }),
    actor('ani', puppet(emoji('collision'), { newAnimation: ['pulse', 0.5] }), 0, 0, 26, {
      hidden: true,
      clips: ['newAnimation'],
    }),
  ]);
}

/** All prefabs of a maze: the level, and the pieces that it builds its grid of. */
export function mazePrefabs(scene: MazeScene): Record<string, NodeSpec> {
  const { spawn, spike } = scene;
  const level = use(Level158, {
    ...scene.speeds,
    assets: jsonFile('json/map', scene.map),
    qiang: asset.prefab('prefab/qiang'),
    chu: asset.prefab('prefab/chu'),
    kong: asset.prefab('prefab/kong'),
    dici: asset.prefab('prefab/dici'),
    gui: asset.prefab('prefab/gui'),
    men: ref('men'),
    wo: ref('wo'),
    mapNode: ref('mapNode'),
    guiNode: ref('guiNode'),
    cam: ref('cam'),
  });
  const thorn = (name: string, turn: number) =>
    pic(name, spike[1], 0, 0, undefined, { look: 'rim', density: 3, turn, hidden: true });
  return {
    'prefab/level': levelRoot(
      [level],
      [
        background('背景', scene.backdrop),
        node('迷宫', { scale: ZOOM, components: [use(CameraFollow, { target: ref('看') })] }, [
          ...scene.around,
          node('mapNode'),
          cell('men', scene.door),
          runner(scene),
          node('guiNode'),
          node('cam', {}, [node('看', { at: [0, AHEAD] })]),
        ]),
        node('滑动', { size: [750, 1334], components: [fill(), use(TouchDirectionControl, { moveDis: 50 })] }),
      ],
    ),
    'prefab/kong': cell('kong', scene.floor),
    'prefab/qiang': node(
      'qiang',
      { components: [use(QiangBi)] },
      scene.walls.map((wall, i) => cell(`${i}`, wall, true)),
    ),
    // Its box reaches into the way of one who passes left or right of it, but not above or below.
    'prefab/chu': node('chu', { components: [use(OutGui, { bg1: ref('bg1'), bg2: ref('bg2') }), box(70, 20)] }, [
      cell('bg1', spawn[0]),
      cell('bg2', spawn[1], true),
    ]),
    'prefab/dici': node('dici', { z: 1, components: [use(OutDiCi, { ci1: ref('ci1'), ci2: ref('ci2') })] }, [
      cell('bg', spike[0]),
      thorn('ci1', 0),
      thorn('ci2', 90),
    ]),
    'prefab/gui': pic('gui', scene.ghost, 0, 0, 56, { look: 'rim', density: 3, components: [use(GuiScript)] }),
  };
}

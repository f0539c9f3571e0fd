import { boom, C, type Doll, lightning } from '#art/kit/index.ts';
import { type Art, type Child, type NodeSpec, node, pic, ref, text, use, type Values } from '#art/prefab/index.ts';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';
import { type PersonOptions, person } from '#script/view/base/prefab.ts';
import { iceBlock, stone } from '#script/view/kinds/PropDrag/drawings.ts';
import { bare, flickers, later, propDragLevel, type Scene } from '#script/view/kinds/PropDrag/prefab.ts';
import * as d from './drawings.ts';
import { FULL } from './Gauge.ts';
import { type SurvivalScene, TILE } from './SurvivalScene.ts';

interface Wild<L extends SurvivalScene> extends Omit<Scene<L>, 'props' | 'meter' | 'width'> {
  /** Sky and ground in the cold, each in the box of the place. */
  winter: readonly [sky: Art, ground: Art];
  rains?: boolean;
}

/** The prefab of a survival scene. Of its `scene`, x ±720 and y from -1280 to 1000 show on every phone. */
export function survivalLevel<L extends SurvivalScene>(
  type: new () => L,
  { winter: [sky, ground], rains, scene, above = [], values, ...rest }: Wild<L>,
): NodeSpec {
  const own: Values<SurvivalScene> = { JinDuTiao: ref('JinDuTiao') };
  const cold = { ...later, ...bare, density: 0.4 };
  return propDragLevel(type, {
    ...rest,
    scene: [
      pic('雪天', sky, 0, 0, undefined, cold),
      pic('雪盖', ground, 0, 0, undefined, cold),
      pic('打雷特效', lightning(), 120, 1000, 300, { ...later, ...flickers, density: 0.5 }),
      ...scene,
    ],
    above: [weather('下雪特效', d.flakes), rains && weather('下雨特效', d.drops), gauge(), ...above],
    values: { ...own, ...values } as Values<L>,
  });
}

/** "人物": how large she is, what is `on` her, and the ice that is to come. */
export const castaway = (who: Doll, x: number, y: number, looks: PersonOptions, on: readonly Child[] = []): NodeSpec =>
  node('人物', { at: [x, y], size: [360, 740] }, [
    person('人物动作', who, 0, -405, { size: 1.8, ...looks }),
    ...on,
    pic('冰块', iceBlock, 0, -30, 540, { ...later, ...bare, density: 0.5 }),
  ]);

/** The slingshot with a sock of that colour, and its stone for the flight. */
export const slingshot = (x: number, y: number, color: string): NodeSpec[] => [
  pic('弹弓', d.slingFork, x, y, 170, later, [
    node('弹弓', { at: [0, 94] }, [
      pic('袜', d.slingBand(color), 0, -34, 170, bare),
      pic('弹弓石头', stone, 0, -50, 60),
    ]),
  ]),
  pic('弹弓石头', stone, x, y + 50, 60, later),
];

/** "爆炸特效". */
export const explosion = (x: number, y: number, width = 800): NodeSpec =>
  pic('爆炸特效', boom(), x, y, 600, { ...later, ...bare, scale: width / 600, density: 0.6 });

const weather = (name: string, tile: Art): NodeSpec =>
  node(name, later, Array.from({ length: 21 }, (_, i) =>
    pic('片', tile, ((i % 3) - 1) * TILE, (Math.floor(i / 3) - 2.5) * TILE, TILE, { ...bare, density: 1 }),
  )); // biome-ignore format: a tree

const gauge = (): NodeSpec =>
  node(
    'JinDuTiao',
    { at: [-322, 320], size: [130, FULL + 170], scale: 0.56, components: [use(SafeWidget, { top: 160 })] },
    [
      pic('管', d.thermometer, 0, 0, 130, { density: 1.2 }),
      pic('进度条进度', d.mercury, 0, -198, undefined, { ...bare, size: [44, 382], anchor: [0.5, 0] }),
      text('进度条数字', '40', 0, -250, { size: 52, font: 'digits', color: C.white, fit: [96, 60] }),
    ],
  );

import * as engine from '#engine';
import { SafeWidget } from '#script/control/widgets/parts/SafeWidget.ts';

const { componentType, FRAMES_A_SECOND, instantiate, register, Widget } = engine;

register({ SafeWidget });

/** Makes the nodes of a prefab. Only the engine's components, and what is derived from its layouts, are on them. */
export const makeStill = (prefab: engine.Prefab): engine.Node => instantiate({ ...prefab, data: still(prefab.data) });

const still = ({ components = [], children = [], ...look }: engine.PrefabData): engine.PrefabData => ({
  ...look,
  components: components.filter(({ type }) => type in engine || componentType(type)?.prototype instanceof Widget),
  children: children.map(still),
});

/** Puts a prefab up in the middle of a screen. */
export function putUp(prefab: engine.Prefab, world: engine.World): engine.Node {
  const node = makeStill(prefab).setPosition(world.root.width / 2, world.root.height / 2);
  node.active = true;
  world.root.addChild(node);
  for (let frame = 0; frame < 3; frame++) world.step(1 / FRAMES_A_SECOND);
  return node;
}

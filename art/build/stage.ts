import * as engine from '#engine';
import '#script/common/words.ts';

const { Component, componentType, FRAMES_A_SECOND, instantiate, register, Widget } = engine;

/**
 * Puts a prefab up in the middle of a screen. Scripts of the game stay silent: only the engine's components, and what is
 * derived from its layouts, do their work.
 */
export function putUp(prefab: engine.Prefab, world: engine.World): engine.Node {
  for (const type of typesIn(prefab.data)) {
    if (!(type in engine) && !(componentType(type)?.prototype instanceof Widget))
      register({ [type]: class extends Component {} });
  }
  const node = instantiate(prefab).setPosition(world.root.width / 2, world.root.height / 2);
  node.active = true;
  world.root.addChild(node);
  for (let frame = 0; frame < 3; frame++) world.step(1 / FRAMES_A_SECOND);
  return node;
}

function typesIn(data: engine.PrefabData): string[] {
  return [...(data.components ?? []).map((c) => c.type), ...(data.children ?? []).flatMap(typesIn)];
}

import type { Node } from '../core/node.ts';
import type { World } from '../core/world.ts';
import type { Assets, Prefab } from './assets.ts';
import { instantiate } from './prefab.ts';

/** One scene shows at a time. A scene is the prefab "scene" of the bundle that bears its name. */
export class Scenes {
  /** The root of the scene now shown. */
  current: Node | null = null;
  /** Its name. */
  name = '';

  constructor(private readonly game: { readonly world: World; readonly assets: Assets }) {}

  /** Loads a scene's bundle without showing it. */
  async preload(name: string): Promise<boolean> {
    return (await this.game.assets.load(name)) !== null;
  }

  /** Puts a scene in the place of the present one, which is destroyed. False, and nothing changes, when it does not load. */
  async load(name: string): Promise<boolean> {
    const { assets } = this.game;
    const bundle = (await assets.load(name)) ?? assets.get(name); // better without a picture than no way on
    const prefab = bundle?.prefab('scene');
    const scene = prefab && this.make(prefab);
    if (!scene) return false;
    this.current?.destroy();
    this.name = name;
    this.current = scene;
    this.game.world.root.addChild(this.current, 0);
    return true;
  }

  /** Takes a node out of its scene, so that it outlives it, in front of every scene. */
  keep(node: Node): void {
    this.game.world.root.addChildInPlace(node);
  }

  private make(prefab: Prefab): Node | null {
    try {
      return instantiate(prefab);
    } catch (error) {
      console.error(`scene "${prefab.bundle}" cannot be made:`, error);
      return null;
    }
  }
}

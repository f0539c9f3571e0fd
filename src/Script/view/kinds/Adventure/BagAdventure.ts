import { distance, type Node, type Vec2 } from '#engine';
import { Bag, bags } from '../StoryScene/Bag.ts';
import type { DragRule } from '../StoryScene/Drag.ts';
import type { Part } from '../StoryScene/StoryScene.ts';
import { Adventure } from './Adventure.ts';

/** An adventure against the clock, in which things are picked up and tried on others. */
export abstract class BagAdventure<Key extends string = string> extends Adventure<Key> {
  /** The things in the bag. */
  wuping!: Node;
  override clockBlank = true;
  bag!: Bag;

  override onLoad(): void {
    super.onLoad();
    this.bag = new Bag(this, this.wuping, bags.shelf);
  }

  /** A thing of the bag can be dragged onto these parts. `then` hears which it was, and where on the screen. */
  use(
    name: string,
    on: readonly Part[],
    then: (target: Node, at: Vec2) => void,
    rule: Pick<DragRule, 'again' | 'ghost'> = {},
  ): void {
    const { wuping } = this;
    this.drag(wuping.child(name), { ...rule, on, do: (target, at) => then(target, wuping.toWorld(at)) });
  }
  /** A skit with a thing of the bag begins. */
  takeOut(name: string): void {
    this.locked = true;
    this.bag.hold(name, false);
  }
  /** How far a point of the screen is from a thing that a lens can find; endless once it is taken, or while it is hidden. */
  reach(point: Vec2, thing: Node): number {
    return thing.shown && thing.isIn(this.content) ? distance(point, thing.toWorld()) : Number.POSITIVE_INFINITY;
  }
}

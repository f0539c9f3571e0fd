import { call, fadeTo, moveTo, type Node, scaleTo, together, type Vec2 } from '#engine';
import type { StoryScene } from './StoryScene.ts';

/** How the things lie in a bag: from where, how far apart, and how many in a row. */
interface BagForm {
  x: number;
  y: number;
  gapX: number;
  gapY: number;
  columns: number;
  /** What is taken out leaves no gap, and what is put back has its old place. Otherwise each keeps the place that it got. */
  tidy: boolean;
}

/** What the player has picked up: a child of the bag's node for each thing, named like it and hidden until then. */
export class Bag {
  constructor(
    private readonly story: StoryScene,
    readonly node: Node,
    private readonly form: BagForm,
  ) {
    this.tidyUp();
  }

  /** How many things it holds. */
  get count(): number {
    return this.node.children.filter((thing) => thing.active).length;
  }

  /** Puts a thing in, or takes it out. */
  hold(name: string, on = true): void {
    const thing = this.node.child(name);
    const place = this.place(this.count);
    thing.active = on;
    if (on) thing.setPosition(place.x, place.y);
    this.tidyUp();
  }
  private tidyUp(): void {
    if (!this.form.tidy) return;
    const things = this.node.children.filter((thing) => thing.active);
    things.forEach((thing, i) => {
      const { x, y } = this.place(i);
      thing.setPosition(x, y);
    });
  }
  private place(i: number): Vec2 {
    const { x, y, gapX, gapY, columns } = this.form;
    return { x: x + (i % columns) * gapX, y: y - Math.floor(i / columns) * gapY };
  }

  /** A thing of the scene flies into the bag. Nothing answers meanwhile. */
  pickUp(thing: Node, name = thing.name): void {
    const { story } = this;
    story.locked = true;
    story.voice.play('成功');
    story.disarm(thing);
    story.content.adopt(thing).zIndex = 999;
    const size = thing.scale;
    const to = story.content.toLocal(this.node.toWorld(this.place(this.count)));
    const landed = call(() => {
      thing.active = false;
      story.unlock();
      this.hold(name);
    });
    thing.run(scaleTo(0.2, size * 2), together(moveTo(0.5, to.x, to.y), scaleTo(0.5, size)), fadeTo(0.2, 0), landed);
  }
}

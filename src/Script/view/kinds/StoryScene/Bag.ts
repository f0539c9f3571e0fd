import { call, fadeTo, moveTo, type Node, scaleTo, sequence, together, type Vec2, wait } from '#engine';
import { Drag } from './Drag.ts';
import type { Part, StoryScene } from './StoryScene.ts';

/** How the things lie in a bag: from where, how far apart, and how many in a row. */
export interface BagOptions {
  x: number;
  y: number;
  gapX: number;
  gapY: number;
  columns: number;
  /** What is taken out leaves no gap, and what is put back has its old place. Otherwise each keeps the place that it got. */
  tidy: boolean;
}

export const bags = {
  /** Across the foot of the scene, for things that come and go. */
  shelf: { x: -330, y: -588, gapX: 165, gapY: 164, columns: 5, tidy: true },
  /** From its upper left corner, in the order in which things were found. */
  tray: { x: 45, y: -50, gapX: 100, gapY: 130, columns: 5, tidy: false },
} as const satisfies Record<string, BagOptions>;

/** How one thing is picked up, where that is not as usual. */
export interface PickUpOptions {
  /** Its name in the bag, if not its own. */
  as?: string;
  /** The place in the picture to which it flies, if not its place in the bag. */
  to?: Vec2;
  /** Null: nothing is heard. */
  sound?: string | null;
  /** Nothing answers meanwhile. */
  locks?: boolean;
  /** False: it does not swell before it flies, and arrives half as large. */
  swells?: boolean;
  /** It lies in the bag only so many seconds from now, where that is later than its flight ends. */
  after?: number;
  /** It lies in the bag. */
  done?(): void;
}

/** What the player has picked up: a child of the bag's node for each thing, named like it and hidden until then. */
export class Bag {
  /** All that it can hold, in the order of the prefab: the node's own changes with what is in front. */
  private readonly all: readonly Node[];

  constructor(
    private readonly story: StoryScene,
    readonly node: Node,
    private readonly options: BagOptions,
  ) {
    this.all = [...node.children];
    if (options.tidy) this.tidyUp();
  }

  /** What it holds. */
  get things(): Node[] {
    return this.all.filter((thing) => thing.active);
  }

  /** Puts a thing in, or takes it out. */
  hold(name: string, on = true): void {
    const thing = this.node.child(name);
    if (thing.active === on) return;
    thing.active = on;
    if (this.options.tidy) this.tidyUp();
    else if (on) this.lay(thing, this.things.length - 1);
  }

  /** A thing of the scene flies into the bag. */
  pickUp(
    part: Part,
    { as, to, sound = '成功', locks = true, swells = true, after = 0, done }: PickUpOptions = {},
  ): void {
    const { story } = this;
    const thing = story.part(part);
    if (locks) story.locked = true;
    if (sound) story.PlaySound(sound);
    story.disable(thing);
    story.node.addChildInPlace(thing).zIndex = 999; // in front of the bag
    const { scaleX, scaleY } = thing;
    const name = as ?? thing.name;
    const { x, y } = story.node.toLocal(to ? story.content.toWorld(to) : this.node.toWorld(this.placeFor(name)));
    const landed = (): void => {
      thing.active = false;
      if (locks) story.unlock();
      this.hold(name);
      done?.();
    };
    const fly = (size: number) => together(moveTo(0.5, x, y), scaleTo(0.5, scaleX * size, scaleY * size));
    const flight = swells ? sequence(scaleTo(0.2, scaleX * 2, scaleY * 2), fly(1)) : fly(0.5);
    thing.run(together(sequence(flight, fadeTo(0.2, 0)), wait(after)), call(landed));
  }

  private tidyUp(): void {
    this.things.forEach((thing, i) => void this.lay(thing, i));
  }
  private lay(thing: Node, i: number): void {
    const home = this.place(i);
    const drag = Drag.of(thing);
    thing.zIndex = i + 1;
    if (drag) drag.moveHome(home);
    else thing.setPosition(home.x, home.y);
  }
  /** Where a thing will lie. */
  private placeFor(name: string): Vec2 {
    if (!this.options.tidy) return this.place(this.things.length);
    const before = this.all.slice(0, this.all.indexOf(this.node.child(name)));
    return this.place(before.filter((thing) => thing.active).length);
  }
  private place(i: number): Vec2 {
    const { x, y, gapX, gapY, columns } = this.options;
    return { x: x + (i % columns) * gapX, y: y - Math.floor(i / columns) * gapY };
  }
}

/** Where one sees a thing, a touch must mean it. */
import type { Contents } from '#art/build/collect.ts';
import { boxAround, game, type Node, overlap, type Rect, type Vec2, within } from '#engine';
import { HitArea } from '#script/view/base/HitArea.ts';
import { PictureViewport } from '#script/view/base/PictureViewport.ts';
import { FindPicture, TapArea } from '#script/view/kinds/FindPicture/FindPicture.ts';
import { Glance } from './glance.ts';
import { Outlines } from './outlines.ts';
import { FINGER, isSeen, listens } from './sight.ts';

/** Things on which something else lies that is no part of them, by level. */
const OTHERS_ON_IT: Readonly<Record<string, readonly string[]>> = {
  216: ['人物'], // the shawl that she wears is taken for itself
  278: ['席梦思'], // somebody sits on the mattress
};

/** From one place of the screen that is tried to the next: so far a finger may be off. */
const STEP = 6;
const AROUND = [0, -STEP, STEP].flatMap((dx) => [0, -STEP, STEP].map((dy) => [dx, dy] as const));
/** What takes more of the screen is a place, and no thing. */
const PLACE = 0.4;
/** So many places are too few to aim at; and so much of a thing may somebody take who stands before it, with his box. */
const [FEW, CORNER] = [2, 0.06];

/** Tries touches, without making them, all over what one sees of things. */
export class Aim {
  private readonly outlines = new Outlines();
  private readonly reported = new WeakSet<Node>();
  /** What lay around each thing when it was tried last. */
  private readonly tried = new WeakMap<Node, string>();

  /** Takes in the pictures of a bundle. */
  learn(contents: Pick<Contents, 'name' | 'jobs'>): void {
    this.outlines.learn(contents);
  }

  /** What is wrong with this thing, which the player wants now, and with all that he could find instead. Each is told once. */
  async try(id: number, level: Node, wanted: Node): Promise<string[]> {
    const trial = new Trial(level, this.tried);
    const things = [...new Set([wanted, ...trial.finds])].filter(
      (thing) =>
        !thing.get(PictureViewport) &&
        !this.reported.has(thing) &&
        !OTHERS_ON_IT[id]?.includes(thing.name) &&
        !thing._runs.length, // it may be swelling
    );
    const glance = await Glance.at(game.world.root, things, this.outlines);
    return things.flatMap((thing) => {
      const fault = trial.of(thing, glance);
      if (!fault) return [];
      this.reported.add(thing);
      const { x, y } = (thing.parent as Node).toLocal(fault.at);
      const does = fault.taker ? `means "${fault.taker.name}"` : 'is lost';
      return [`one sees "${thing.name}" at (${Math.round(x)}, ${Math.round(y)}), but a touch there ${does}`];
    });
  }
}

const isSought = (thing: Node | undefined): boolean => thing?.shown === true && thing.find('Circle')?.active === false;

/** One moment of a level. */
class Trial {
  /** What can be found in its picture. */
  readonly finds: readonly Node[];
  private readonly picture: FindPicture | null;
  private readonly view: PictureViewport | undefined;
  /** Whatever may take a touch. */
  private readonly takers: readonly { node: Node; box: Rect }[];

  constructor(
    level: Node,
    private readonly tried: WeakMap<Node, string>,
  ) {
    const picture = level.get(FindPicture);
    const inPicture = picture?.checkNodeArray ?? [];
    const listening = game.world.root.subtree().filter((node) => node.shown && !node.touchThrough && listens(node));
    this.picture = picture;
    this.view = level.all(PictureViewport)[0];
    this.finds = [...inPicture, ...(picture?.lens?.hidden.children ?? [])].filter(isSought);
    this.takers = [...new Set([...listening, ...inPicture])].map((node) => ({ node, box: node.worldBox() }));
  }

  /** Where a touch on the thing goes astray, and what takes it there, if anything does. */
  of(thing: Node, glance: Glance): { at: Vec2; taker: Node | undefined } | null {
    const { root } = game.world;
    const drawn = glance.boxesOf(thing).filter((box) => overlap(box, root));
    const area = boxAround(drawn.flatMap(({ x, y, width, height }) => [{ x, y }, { x: x + width, y: y + height }])); // biome-ignore format: two corners
    if (!drawn.length || area.width * area.height > root.width * root.height * PLACE) return null;

    const nodeAt = glance.lookAt(area);
    const sees = (at: Vec2): boolean => nodeAt(at)?.isIn(thing) ?? false;
    const others = this.takers.filter(({ node, box }) => !node.isIn(thing) && !thing.isIn(node) && overlap(box, area));
    const around = JSON.stringify([drawn, others.map(({ box }) => box)]);
    if (this.tried.get(thing) === around) return null;

    const isItsOwn = (at: Vec2): boolean => this.isOn(thing, at) && !others.some(({ box }) => within(at, box));
    const isMeant = (at: Vec2): boolean => {
      if (isItsOwn(at)) return true;
      const taker = this.takerAt(at, thing);
      return taker === thing || isSought(taker);
    };
    const places = grid(area).filter((at) => root.containsLocal(at));
    const astray = places.filter(
      (at) => !isItsOwn(at) && sees(at) && !AROUND.some(([dx, dy]) => isMeant({ x: at.x + dx, y: at.y + dy })),
    );
    this.tried.set(thing, around);
    if (astray.length <= FEW) return null;
    const seen = places.filter(sees);
    if (!seen.some(isMeant)) {
      this.tried.delete(thing); // its time has not come
      return null;
    }
    const takers = astray.map((at) => this.takerAt(at, thing));
    for (const taker of new Set(takers)) {
      const lost = astray.filter((_, i) => takers[i] === taker);
      if (lost.length > Math.max(FEW, taker ? seen.length * CORNER : 0))
        return { taker, at: lost[lost.length >> 1] as Vec2 };
    }
    return null;
  }

  /** Does the place lie in the thing's box, or on what sticks out of it? */
  private isOn(thing: Node, at: Vec2): boolean {
    const isFind = this.picture?.checkNodeArray.includes(thing) && !listens(thing);
    return (!isFind && thing.contains(at)) || (this.view?.CheckInRect(at, thing) ?? false) || HitArea.isAt(at, thing);
  }
  /** What takes a touch there: the thing itself, if it lies in that. */
  private takerAt(at: Vec2, thing: Node): Node | undefined {
    const { picture } = this;
    const front = game.world.touches.pick(at, FINGER).find((node) => !node.touchThrough || node.isIn(thing));
    if (!front || front.isIn(thing)) return front && thing;
    if (picture && thing.isIn(picture.showMask)) {
      const lens = picture.lens && front.isIn(picture.lens.node) ? picture.lens : null;
      const hit = lens ? picture.seenAt(at, lens) : picture.hitAt(at);
      const area = hit?.get(TapArea);
      const meant = area ? picture.part(area.part) : hit;
      if (meant?.isIn(thing)) return thing;
      if (lens || front === picture.eventNode) return meant;
    }
    // A bare catcher around the thing or over the scene is how many levels hear of touches.
    if (thing.isIn(front) && !front.get(PictureViewport)) return thing;
    if (!thing.isIn(front) && isSeen(front)) return front;
    return this.isOn(thing, at) ? thing : undefined;
  }
}

/** Places all over a box, in the same grid each time. */
function grid({ x, y, width, height }: Rect): Vec2[] {
  const steps = (from: number, length: number): number[] => {
    const first = Math.ceil(from / STEP);
    return Array.from({ length: Math.floor((from + length) / STEP) - first + 1 }, (_, i) => (first + i) * STEP);
  };
  return steps(x, width).flatMap((column) => steps(y, height).map((row) => ({ x: column, y: row })));
}

import { near } from '#art/named.ts';
import { EditBox, type Game, type Node, FRAMES_A_SECOND as RATE, type Touch, type Vec2 } from '#engine';
import { PictureViewport } from '#script/view/base/PictureViewport.ts';
import type { Player, Target } from './player.ts';
import { FINGER, onScreen, see } from './sight.ts';

/** Design units a second at which a finger drags. */
const SPEED = 1300;
/** Frames that a finger rests, so that everybody hears of it. */
const REST = 3;
/** Where a finger may drag the view: so far above the middle of its window, in windows. */
const LANES = [0, 0.25, -0.25, 0.125, -0.125, 0.375, -0.375];

/** Where the walkthrough plays. */
export interface Stage {
  readonly game: Game;
  /** The level's root node, once it is there. */
  level(): Node | null;
  /** Lets one frame pass, and whatever is being loaded. */
  frame(): Promise<void>;
  /** Is the screen covered or locked? */
  closed(): boolean;
  shot?(name: string): Promise<void>;
  /** A finger is about to come down on that thing. */
  aim?(thing: Node): Promise<void>;
}

/** Plays with real touches, and only with what a player could touch. */
export class Hand implements Player {
  patience = 15;

  constructor(private readonly stage: Stage) {}

  get level(): Node {
    const level = this.stage.level();
    if (!level) throw new Error('there is no level on the screen');
    return level;
  }

  async tap(target: Target): Promise<void> {
    await this.hold(target, REST / RATE);
  }
  async doubleTap(target: Target): Promise<void> {
    const at = await this.reach(target);
    await this.press([at], REST);
    await this.press([at], REST);
  }
  async hold(target: Target, seconds: number): Promise<void> {
    await this.press([await this.reach(target)], Math.round(seconds * RATE));
  }
  async drag(from: Target, ...to: Target[]): Promise<void> {
    const { touches } = this.stage.game.world;
    let at = await this.reach(from);
    for (const target of to) this.place(target); // before the finger is down, names must be right
    touches.down(at.x, at.y);
    await this.frames(REST);
    for (const target of to) {
      at = await this.glide(at, target);
      await this.frames(REST);
    }
    touches.up(at.x, at.y);
    await this.frames(REST);
  }
  async swipe(from: Target, dx: number, dy: number): Promise<void> {
    const { touches } = this.stage.game.world;
    const { x, y } = await this.reach(from);
    touches.down(x, y);
    const steps = 8;
    for (let i = 1; i <= steps; i++) {
      await this.stage.frame();
      touches.move(x + (dx * i) / steps, y + (dy * i) / steps);
    }
    touches.up(x + dx, y + dy);
    await this.frames(REST);
  }
  async pinch(target: Target, factor: number): Promise<void> {
    const { touches } = this.stage.game.world;
    const { x, y } = await this.reach(target);
    const start = factor > 1 ? 60 : 60 / factor;
    const steps = 20;
    touches.down(x - start, y, 0);
    touches.down(x + start, y, 1);
    for (let i = 1; i <= steps; i++) {
      await this.stage.frame();
      const reach = start * (1 + ((factor - 1) * i) / steps);
      touches.move(x - reach, y, 0);
      touches.move(x + reach, y, 1);
    }
    await this.stage.frame();
    touches.up(x - start * factor, y, 0);
    touches.up(x + start * factor, y, 1);
    await this.frames(REST);
  }
  async wheel(target: Target, scroll: number): Promise<void> {
    const { x, y } = await this.reach(target);
    this.stage.game.world.touches.wheel(x, y, scroll);
    await this.frames(REST);
  }

  async type(target: string | Node, text: string): Promise<void> {
    await this.tap(target);
    const node = this.node(target) as Node;
    const box = node.need(EditBox);
    box.text = box.fitting(text);
    node.emit('edit', box.text);
    await this.frames(REST);
  }

  async down(target: Target, finger = 0): Promise<void> {
    const { x, y } = await this.reach(target);
    this.stage.game.world.touches.down(x, y, finger);
    await this.frames(REST);
  }
  async move(to: Target, seconds?: number, finger = 0): Promise<void> {
    const { x, y } = this.touchOf(finger);
    await this.glide({ x, y }, to, seconds, finger);
  }
  async up(finger = 0): Promise<void> {
    const { x, y } = this.touchOf(finger);
    this.stage.game.world.touches.up(x, y, finger);
    await this.frames(REST);
  }

  async bringIntoView(target: Target): Promise<void> {
    await this.ready();
    await this.turnTo(target, (node) => 'at' in see(this.stage.game, node));
    await this.reach(target);
  }
  /** Drags the view towards a node, as far as it goes, until that holds; usually until it is on the screen. */
  async turnTo(
    target: Target,
    holds = (node: Node): boolean => onScreen(this.stage.game, middle(node)),
  ): Promise<void> {
    const node = this.node(target);
    let inVain = 0;
    for (let tries = 0; tries < 30; tries++) {
      if (!node || holds(node)) return;
      const before = middle(node);
      const window = this.windowOf(node);
      const dx = limit(window.x - before.x, window.width * 0.4);
      const dy = limit(window.y - before.y, window.height * 0.4);
      const starts = LANES.map((lane) => ({ x: window.x - dx / 2, y: window.y + lane * window.height - dy / 2 }));
      const free = starts.filter((at) => this.takesView(at, node));
      const from = (free.length ? free : starts)[inVain];
      if (!from) return;
      await this.drag(this.own(from), this.own({ x: from.x + dx, y: from.y + dy }));
      await this.frames(10);
      const after = middle(node);
      if (Math.hypot(after.x - before.x, after.y - before.y) < 1) inVain++;
    }
  }

  /** Does a finger there drag what the node lies in, and not something else that lies there? */
  private takesView(at: Vec2, node: Node): boolean {
    const front = this.stage.game.world.touches.pick(at, FINGER).at(-1);
    return front !== undefined && node.isIn(front);
  }

  async wait(seconds: number): Promise<void> {
    await this.frames(Math.round(seconds * RATE));
  }
  async waitFor(what: string | (() => boolean), atMost = 30): Promise<void> {
    const holds = typeof what === 'string' ? () => this.sees(what) : what;
    for (let left = atMost * RATE; !holds(); left--) {
      if (left <= 0)
        throw new Error(
          `after ${atMost} s ${typeof what === 'string' ? `"${what}" is still not shown` : `this does not hold: ${what}`}`,
        );
      await this.stage.frame();
    }
  }
  async ready(): Promise<void> {
    await this.waitFor(() => !this.stage.closed());
  }

  find(name: string): Node {
    const found = this.look(name);
    if (!found) throw new Error(`"${name}" ${this.missing(name)}`);
    return found;
  }
  sees(name: string): boolean {
    return this.look(name)?.shown ?? false;
  }
  beside(target: Target, dx: number, dy: number): Vec2 {
    const { x, y } = this.own(this.place(target));
    return { x: x + dx, y: y + dy };
  }

  async shot(name: string): Promise<void> {
    await this.stage.shot?.(name);
  }

  /** The first shown node of that name or path, else a hidden one; those of the level come first. */
  private look(name: string): Node | null {
    const path = name.split('/').reverse();
    const fits = (n: Node): boolean => {
      let at: Node | null = n;
      for (const part of path) {
        if (at?.name !== part) return false;
        at = at.parent;
      }
      return true;
    };
    let hidden: Node | null = null;
    for (const root of [this.stage.level(), this.stage.game.world.root]) {
      for (const node of root?.subtree() ?? []) {
        if (!fits(node)) continue;
        if (node.shown) return node;
        hidden ??= node;
      }
    }
    return hidden;
  }

  /** Says that there is no such node, and which ones are called nearly so. */
  private missing(path: string): string {
    const names = this.stage.game.world.root.subtree().map((n) => n.name);
    const like = near(path.split('/').at(-1) ?? '', names, 6);
    return `is not there, neither in the level nor elsewhere on the screen${like.length ? `; there is "${like.join('", "')}"` : ''}`;
  }

  private node(target: Target): Node | null {
    if (typeof target === 'string') return this.find(target);
    return 'uuid' in target ? target : null;
  }

  /** Where a target is in the world, whether it can be touched or not. */
  private place(target: Target): Vec2 {
    const node = this.node(target);
    return node ? middle(node) : this.level.toWorld(target as Vec2);
  }
  /** A world point in the level's coordinates. */
  private own(world: Vec2): Vec2 {
    return this.level.toLocal(world);
  }

  /** Waits until a finger reaches the target. A picture larger than its window is dragged until that shows. */
  private async reach(target: Target): Promise<Vec2> {
    const { game } = this.stage;
    let why = 'is not there';
    let turned = false;
    for (let left = this.patience * RATE; left >= 0; left--) {
      if (this.stage.closed()) why = 'cannot be touched: the screen is covered or locked';
      else if (typeof target === 'object' && !('uuid' in target)) {
        const at = this.place(target);
        if (onScreen(game, at)) return at;
        why = 'is off the screen';
      } else {
        const node = typeof target === 'string' ? this.look(target) : target;
        const sight = node ? see(game, node) : { why: 'is not there' };
        if ('at' in sight) {
          await this.stage.aim?.(node as Node);
          return sight.at;
        }
        why = sight.why;
        if (node && !turned && sight.mask?.get(PictureViewport)) {
          turned = true;
          await this.turnTo(node, (it) => 'at' in see(game, it));
          continue;
        }
      }
      await this.stage.frame();
    }
    if (typeof target === 'string' && !this.look(target)) why = this.missing(target);
    throw new Error(`${nameOf(target)} ${why}`);
  }

  private async press(places: readonly Vec2[], frames: number): Promise<void> {
    const { touches } = this.stage.game.world;
    places.forEach(({ x, y }, id) => void touches.down(x, y, id));
    await this.frames(frames);
    places.forEach(({ x, y }, id) => void touches.up(x, y, id));
    await this.frames(REST);
  }

  private touchOf(finger: number): Touch {
    const touch = this.stage.game.world.touches.touches.find(({ id }) => id === finger);
    if (!touch) throw new Error(`finger ${finger} is not down`);
    return touch;
  }

  /** Moves the finger to the target, which may itself be moving. */
  private async glide(from: Vec2, target: Target, seconds?: number, finger = 0): Promise<Vec2> {
    const { game } = this.stage;
    const goal = this.place(target);
    const usual = Math.max(10, Math.ceil((Math.hypot(goal.x - from.x, goal.y - from.y) / SPEED) * RATE));
    const steps = seconds === undefined ? usual : Math.max(1, Math.round(seconds * RATE));
    let at = from;
    for (let i = 1; i <= steps; i++) {
      await this.stage.frame();
      const to = this.place(target);
      at = { x: from.x + ((to.x - from.x) * i) / steps, y: from.y + ((to.y - from.y) * i) / steps };
      game.world.touches.move(at.x, at.y, finger);
    }
    if (!onScreen(game, at)) throw new Error(`${nameOf(target)} is off the screen: nothing can be dragged there`);
    return at;
  }

  private async frames(count: number): Promise<void> {
    for (let i = 0; i < count; i++) await this.stage.frame();
  }

  /** The middle and the size of the part of the screen in which the node could be seen. */
  private windowOf(node: Node): { x: number; y: number; width: number; height: number } {
    const { root } = this.stage.game.world;
    let [left, low, right, high] = [0, 0, root.width, root.height];
    for (let n = node.parent; n; n = n.parent) {
      if (!n.clip) continue;
      const box = n.worldBox();
      left = Math.max(left, box.x);
      low = Math.max(low, box.y);
      right = Math.min(right, box.x + box.width);
      high = Math.min(high, box.y + box.height);
    }
    return { x: (left + right) / 2, y: (low + high) / 2, width: right - left, height: high - low };
  }
}

const middle = (n: Node): Vec2 => n.toWorld({ x: (0.5 - n.anchorX) * n.width, y: (0.5 - n.anchorY) * n.height });
const limit = (v: number, most: number): number => Math.min(most, Math.max(-most, v));
const nameOf = (target: Target): string =>
  typeof target === 'string'
    ? `"${target}"`
    : 'uuid' in target
      ? `"${target.name}"`
      : `the place ${Math.round(target.x)}, ${Math.round(target.y)}`;

/** Draws a world: a Pixi object for each node that has ever been shown, brought up to date where the node changed. */
import { Container } from 'pixi.js';
import { Sprite } from '../components/sprite.ts';
import type { Component } from '../core/component.ts';
import { forAll } from '../core/for-all.ts';
import { clamp } from '../core/geometry.ts';
import { CHILDREN, CONTENT, LOOK, type Node, type NodeView, SIZE } from '../core/node.ts';
import type { World } from '../core/world.ts';
import { MaskPainter } from './paint/mask.ts';
import type { Painter } from './paint/painter.ts';
import { isPlain, PlainPicture } from './paint/sprite.ts';
import { painterOf } from './painters.ts';
import { takeArrivals } from './sheet.ts';

const ALL = SIZE | LOOK | CHILDREN | CONTENT;
const RADIANS = Math.PI / 180;
/** For all plain pictures: a map for each of thousands makes them slower. */
const NO_PAINTERS = new Map<Component, Painter>();

/** What draws a node. Pixi's y goes down and its angles grow clockwise. */
export class Skin implements NodeView {
  /** Holds the node's own pictures, then its children. */
  readonly box: Container;
  readonly painters: Map<Component, Painter>;
  /** A fault that never ends must not fill the log. */
  isReported = false;

  constructor(
    private readonly world: World,
    /** Where the node is one plain picture and nothing else, it is the box: half the work for most of what moves. */
    readonly picture: PlainPicture | null,
  ) {
    this.box = picture?.view ?? new Container();
    this.painters = picture ? NO_PAINTERS : new Map();
  }

  place(x: number, y: number): void {
    this.box.position.set(x, -y);
    this.world.moved = true;
  }
  turn(angle: number): void {
    this.box.rotation = -angle * RADIANS;
    this.world.moved = true;
  }
  stretch(scaleX: number, scaleY: number): void {
    this.box.scale.set(scaleX, scaleY);
    this.world.moved = true;
  }
}

/** The sprite of a node that is nothing but a plain picture. */
function onlyPicture(n: Node): Sprite | null {
  if (n.children.length > 0) return null;
  let found: Sprite | null = null;
  for (const component of n.components) {
    if (!painterOf(component)) continue;
    if (found || !(component instanceof Sprite && isPlain(component) && component.enabled)) return null;
    found = component;
  }
  return found;
}

export class PixiView {
  /** For the renderer. */
  readonly stage = new Container();
  /** Painters whose things change without saying so. */
  private readonly looking = new Set<Painter>();
  /** Nodes that could not be painted, as a phone short of memory gives no canvas: the next frame tries again. */
  private readonly unpainted: Node[] = [];

  constructor(private readonly world: World) {
    world.changed = [];
    this.stage.addChild(this.adopt(world.root).box);
  }

  /** Brings everything up to date; false when nothing has changed and there is nothing to draw. */
  sync(): boolean {
    const { world } = this;
    for (const node of this.unpainted.splice(0)) node.markDirty(CONTENT);
    const list = world.changed ?? [];
    world.changed = [];
    for (const node of list) this.bring(node);
    let anew = takeArrivals() || world.moved || list.length > 0;
    world.moved = false;
    for (const painter of this.looking) if (painter.look?.()) anew = true;
    return anew;
  }

  private bring(node: Node): void {
    const bits = node.dirty;
    node.dirty = 0;
    const skin = node.view as Skin | undefined;
    if (!node.isValid) {
      this.drop(node);
    } else if (!skin) {
      if (bits & LOOK && node.active) this.orderParent(node); // shown for the first time
    } else if (bits & (CHILDREN | CONTENT) && node !== this.world.root && !onlyPicture(node) !== !skin.picture) {
      this.drop(node);
      this.orderParent(node);
    } else {
      this.apply(node, skin, bits);
    }
  }

  private adopt(node: Node): Skin {
    const only = onlyPicture(node);
    const picture = only && new PlainPicture(only);
    const skin = new Skin(this.world, picture);
    node.view = skin;
    node.dirty = 0;
    skin.place(node.x, node.y);
    skin.turn(node.angle);
    if (node.scaleX !== 1 || node.scaleY !== 1) skin.stretch(node.scaleX, node.scaleY); // Pixi makes an object for it
    this.apply(node, skin, ALL);
    return skin;
  }

  private drop(node: Node): void {
    const skin = node.view as Skin | undefined;
    if (!skin) return;
    node.view = undefined;
    for (const painter of skin.painters.values()) this.end(skin, painter);
    skin.box.destroy();
  }

  private apply(n: Node, skin: Skin, bits: number): void {
    const { box } = skin;
    if (bits & LOOK) {
      box.visible = n.active;
      box.alpha = clamp(n.opacity / 255, 0, 1); // an easing may overshoot
    }
    if (bits & SIZE && n === this.world.root) this.stage.y = n.height; // its origin is the lower left corner
    if (bits & (CONTENT | SIZE)) this.tryToPaint(n, skin);
    if (!skin.picture && bits & (CONTENT | CHILDREN)) this.order(n, skin);
  }

  /** A painter that throws keeps nothing else from being drawn. */
  private tryToPaint(n: Node, skin: Skin): void {
    try {
      if (skin.picture) skin.picture.update();
      else this.paint(n, skin);
    } catch (fault) {
      if (!skin.isReported) console.error(`"${n.name}" cannot be painted now:`, fault);
      skin.isReported = true;
      this.unpainted.push(n);
    }
  }

  private paint(n: Node, skin: Skin): void {
    for (const [component, painter] of skin.painters) {
      if (n.components.includes(component) && painter.constructor === painterOf(component)) continue;
      this.end(skin, painter);
      skin.painters.delete(component);
    }
    forAll(n.components, (component) => {
      const type = painterOf(component);
      if (!type) return;
      const painter = skin.painters.get(component) ?? this.begin(skin, component, new type(component));
      if (painter instanceof MaskPainter) painter.cut(skin.box);
      else painter.view.visible = component.enabled;
      painter.update();
    });
  }

  private begin(skin: Skin, component: Component, painter: Painter): Painter {
    skin.painters.set(component, painter);
    if (painter.look) this.looking.add(painter);
    return painter;
  }

  private end(skin: Skin, painter: Painter): void {
    if (painter instanceof MaskPainter) skin.box.mask = null;
    this.looking.delete(painter);
    painter.destroy();
  }

  private orderParent({ parent }: Node): void {
    const skin = parent?.view as Skin | undefined;
    if (parent && skin) this.order(parent, skin);
  }

  /** Own pictures first, then the children in drawing order, as far as they have ever been shown. */
  private order(n: Node, { box, painters }: Skin): void {
    const wanted: Container[] = [];
    for (const painter of painters.values()) wanted.push(painter.view);
    for (const child of n.drawOrder) {
      const skin = child.view as Skin | undefined;
      if (skin) wanted.push(skin.box);
      else if (child.active) wanted.push(this.adopt(child).box);
      else child.dirty = 0; // so that it is heard of when it shows
    }
    const have = box.children;
    if (have.length > wanted.length || have.some((view, i) => view !== wanted[i])) {
      const kept = new Set(wanted);
      for (const view of [...have]) if (!kept.has(view)) box.removeChild(view);
    }
    wanted.forEach((view, i) => {
      if (have[i] !== view) box.addChildAt(view, i);
    });
  }
}

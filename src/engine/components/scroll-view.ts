import { type Running, to } from '../core/action.ts';
import { Component } from '../core/component.ts';
import { quadOut } from '../core/easing.ts';
import { clamp, type Vec2 } from '../core/geometry.ts';
import type { Node } from '../core/node.ts';
import { defineProperties } from '../core/properties.ts';
import type { Touch, TouchEvent } from '../core/touch.ts';
import { FRAMES_A_SECOND } from '../core/world.ts';
import { Layout } from './layout.ts';

/** How far a finger moves before what lies beneath it scrolls instead of being tapped. */
const PULL = 20;
/** The same for one that is lifted before a frame has seen it there: a thumb slips, and has still tapped. */
const SLIP = 40;
/** Beyond its end the content follows the finger only so far. */
const STRETCH = 0.4;

/** The least and the greatest x and y that the content may have. */
export interface Range {
  x: readonly [number, number];
  y: readonly [number, number];
}

/**
 * Moves a content larger than its parent under the finger; after a throw it glides on. It also works where buttons lie
 * under the finger: these are cancelled as soon as the content moves.
 */
export class ScrollView extends Component {
  /** Lies in this node, or in one with a mask in between. Anchor it at its top, so that it grows downwards. */
  declare content: Node;
  declare horizontal: boolean;
  declare vertical: boolean;

  private finger: Touch | null = null;
  /** Fingers that went across first: these drag what lies beneath them, wherever they go later. */
  private readonly others = new WeakSet<Touch>();
  /** Where the content lay when the finger took hold of it. */
  protected from: Vec2 = { x: 0, y: 0 };
  /** Where the finger was seen last, in the coordinates in which the content moves. */
  private seen: Vec2 = { x: 0, y: 0 };
  /** Units a second. */
  protected speed: Vec2 = { x: 0, y: 0 };
  private ride: Running | null = null;

  override onEnable(): void {
    this.node.on('touchstart', () => {}, this); // so that empty places can be pulled too
    this.node.on('touchlift', this.lift, this);
    this.node.on('wheel', (e: TouchEvent) => void (e.isPinch || this.roll(e)), this);
  }
  override onDisable(): void {
    this.node.offOwner(this);
    this.finger = null;
  }
  override start(): void {
    this.keepIn(1);
  }

  /** Where the content may go. */
  protected range(): Range {
    const { content } = this;
    const box = content.parentBox();
    const { width, height, anchorX, anchorY } = this.frame;
    const left = content.x - box.x - anchorX * width;
    const right = left + width - box.width;
    const bottom = content.y - box.y - anchorY * height;
    const top = bottom + height - box.height;
    return { x: [Math.min(left, right), left], y: [top, Math.max(top, bottom)] };
  }
  /** The rectangle through which the content is seen. */
  protected get frame(): Node {
    return this.content.parent ?? this.node;
  }

  scrollToBottom(seconds = 0): void {
    this.content.get(Layout)?.apply(); // what has just been added counts
    this.glideTo(this.content.x, this.range().y[1], seconds);
  }
  protected glideTo(x: number, y: number, seconds: number): void {
    this.ride?.stop();
    this.speed = { x: 0, y: 0 };
    if (seconds > 0) this.ride = this.content.run(to(seconds, { x, y }, quadOut));
    else this.content.setPosition(x, y);
  }

  override update(dt: number): void {
    const held = this.world.touches.heldIn(this.node);
    if (this.finger) {
      this.follow(this.finger, dt);
      if (held.includes(this.finger)) return;
      this.finger = null;
      this.letGo();
      return;
    }
    const pulling = held.find((touch) => this.pulls(touch));
    if (pulling) this.grab(pulling, dt);
    else if (held.length) this.speed = { x: 0, y: 0 };
    else if (this.ride?.done ?? true) this.glide(dt);
  }

  /** A whole flick may lie between two frames: it counts as a frame of its own, and the next one lets go. */
  private lift({ touch }: TouchEvent): void {
    const isHeld = this.world.touches.heldIn(this.node).some((held) => held === this.finger);
    if (!isHeld && this.pulls(touch, SLIP)) this.grab(touch, 1 / FRAMES_A_SECOND);
  }
  /** The finger has left the content. */
  protected letGo(): void {}

  /** Slows down after a throw, and comes back from beyond an end. */
  protected glide(dt: number): void {
    const { content, speed } = this;
    if (speed.x || speed.y) content.setPosition(content.x + speed.x * dt, content.y + speed.y * dt);
    const slower = Math.hypot(speed.x, speed.y) < 20 ? 0 : Math.exp(-3 * dt);
    speed.x *= slower;
    speed.y *= slower;
    this.keepIn(1 - Math.exp(-12 * dt));
  }

  /** Brings the content a share of the way back to where it may be. */
  private keepIn(share: number): void {
    const { content } = this;
    const { x, y } = this.range();
    const [dx, dy] = [clamp(content.x, ...x) - content.x, clamp(content.y, ...y) - content.y];
    if (dx) this.speed.x = 0;
    if (dy) this.speed.y = 0;
    const part = Math.hypot(dx, dy) < 0.5 ? 1 : share;
    content.setPosition(content.x + dx * part, content.y + dy * part);
  }

  private pulls(touch: Touch, enough = PULL): boolean {
    const [dx, dy] = [Math.abs(touch.x - touch.startX), Math.abs(touch.y - touch.startY)];
    if (Math.max(dx, dy) < enough || this.others.has(touch)) return false;
    const isOurs = dx > dy ? this.horizontal : this.vertical;
    if (!isOurs) this.passBy(touch);
    return isOurs;
  }
  /** A finger goes across. */
  protected passBy(touch: Touch): void {
    this.others.add(touch);
  }

  private grab(touch: Touch, dt: number): void {
    this.ride?.stop();
    this.finger = touch;
    this.from = { x: this.content.x, y: this.content.y };
    this.seen = this.frame.toLocal({ x: touch.startX, y: touch.startY });
    this.world.touches.take(touch, this.node);
    this.follow(touch, dt);
  }

  private follow(touch: Touch, dt: number): void {
    const now = this.frame.toLocal(touch);
    const range = this.range();
    const move = (axis: 'x' | 'y', free: boolean): void => {
      const by = free ? now[axis] - this.seen[axis] : 0;
      const at = this.content[axis] + by;
      const outside = at - clamp(at, ...range[axis]);
      this.content[axis] += outside * by > 0 ? by * STRETCH : by;
      if (dt > 0) this.speed[axis] = (this.speed[axis] + by / dt) / 2;
    };
    move('x', this.horizontal);
    move('y', this.vertical);
    this.seen = now;
  }

  protected roll(e: TouchEvent): void {
    const { content } = this;
    const { x, y } = this.range();
    this.ride?.stop();
    if (this.vertical) content.y = clamp(content.y - e.scroll, ...y);
    else content.x = clamp(content.x + e.way, ...x);
    e.stopPropagation();
  }
}
defineProperties(ScrollView, { horizontal: false, vertical: true });

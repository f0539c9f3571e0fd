import { componentType } from '../assets/prefab.ts';
import { call, type Running, scaleTo } from '../core/action.ts';
import { Component } from '../core/component.ts';
import type { Node } from '../core/node.ts';
import { defineProperties } from '../core/properties.ts';
import type { TouchEvent } from '../core/touch.ts';

/** What an event calls, as set in a prefab: `method` of the component of that class on the node. */
export interface ClickHandler {
  node: Node;
  /** Registered name of the component's class. */
  component: string;
  method: string;
  data?: string;
}

/** Calls what a prefab has tied to an event: `method(event, data)`. */
export function callHandlers(handlers: readonly ClickHandler[], event: unknown): void {
  for (const { node, component, method, data } of handlers) {
    const type = componentType(component);
    const owner = type && (node.get(type) as unknown as Record<string, unknown> | null);
    const fn = owner?.[method];
    if (typeof fn === 'function') fn.call(owner, event, data);
    else console.error(`"${node.name}" has no ${component}.${method}, called by a prefab`);
  }
}

/** A node that can be clicked; it emits 'click' with the button. Nodes above it do not hear its touches. */
export class Button extends Component {
  /** Called with the button and their data. */
  declare clicks: readonly ClickHandler[];
  /** Size while pressed, as a share of the own one; 1 changes nothing. */
  declare scaleTo: number;
  declare interactable: boolean;

  /** The node's scale before it was pressed. */
  private rest: { x: number; y: number } | null = null;
  private motion: Running | null = null;

  override onEnable(): void {
    this.node
      .on('touchstart', this.press, this)
      .on('touchmove', stop, this)
      .on('touchend', this.release, this)
      .on('touchcancel', this.release, this);
  }
  override onDisable(): void {
    this.node.offOwner(this);
    this.motion?.stop();
    if (this.rest) this.node.setScale(this.rest.x, this.rest.y);
    this.rest = null;
  }

  /** What a click does. */
  private click(): void {
    this.node.emit('click', this);
    callHandlers(this.clicks, this);
  }

  private press(e: TouchEvent): void {
    e.stopPropagation();
    if (!this.interactable || this.scaleTo === 1) return;
    this.rest ??= { x: this.node.scaleX, y: this.node.scaleY };
    this.scale(this.scaleTo);
  }
  private release(e: TouchEvent): void {
    e.stopPropagation();
    if (this.rest) this.scale(1, () => void (this.rest = null));
    if (e.type === 'touchend' && this.interactable) this.click();
  }
  private scale(share: number, then = () => {}): void {
    const { x, y } = this.rest ?? { x: 1, y: 1 };
    this.motion?.stop();
    this.motion = this.node.run(scaleTo(0.1, x * share, y * share), call(then));
  }
}
defineProperties(Button, { clicks: [], scaleTo: 1, interactable: true });

const stop = (e: TouchEvent): void => e.stopPropagation();

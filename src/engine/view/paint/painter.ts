import type { Container } from 'pixi.js';
import type { Component } from '../../core/component.ts';

/** Draws one component. */
export interface Painter {
  /** What stands for it among Pixi's objects. */
  readonly view: Container;
  /** The component's data or its node's size has changed. */
  update(): void;
  /** Asked before every frame, for what changes without saying so: true when there is something new to draw. */
  look?(): boolean;
  /** Frees what only this painter holds. */
  destroy(): void;
}

export type PainterType<C extends Component = Component> = new (component: C) => Painter;

import type { Armature, Component, Node, Picture, Prefab, Sound } from '#engine';
import type { Doll } from './actor.ts';
import type { JsonFile } from './json-file.ts';
import type { NodeSpec } from './node.ts';
import type { Asset, PictureValue } from './picture.ts';

/** Stands for a node of the same prefab, or for a component of it. */
export interface NodeRef {
  $ref: string | NodeSpec;
  component?: undefined;
}
export interface ComponentRef<C extends Component> {
  $ref: string | NodeSpec;
  component: abstract new (...args: never[]) => C;
}

/**
 * A node of the same prefab: by name, by the end of its path ("bar/icon") where several bear the name, by "." for the node
 * that carries the component ("./icon" for its child), or the node itself as `node(...)` gave it. With a class: its component.
 */
export function ref(to: string | NodeSpec): NodeRef;
export function ref<C extends Component>(
  to: string | NodeSpec,
  component: abstract new (...args: never[]) => C,
): ComponentRef<C>;
export function ref(to: string | NodeSpec, component?: abstract new (...args: never[]) => Component) {
  return component ? { $ref: to, component } : { $ref: to };
}

/** What may be written where a component holds a T. */
export type Given<T> = T extends Node
  ? NodeRef
  : T extends Component
    ? ComponentRef<T>
    : T extends Picture
      ? PictureValue
      : T extends Sound
        ? Asset<'sound'>
        : T extends Prefab
          ? Asset<'prefab'>
          : T extends Armature
            ? Asset<'armature'> | Doll
            : T extends readonly (infer Item)[]
              ? readonly Given<Item>[]
              : T extends object
                ? { [K in keyof T]: Given<T[K]> }
                : T;

type Same<A, B> = (<T>() => T extends A ? 1 : 2) extends <T>() => T extends B ? 1 : 2 ? true : false;
type Callable = (...args: never[]) => unknown;
/** Fields that a prefab may set: public, not read-only, no functions, nothing of `Component` but its switch. */
type Settable<C> = {
  [K in keyof C]-?: K extends Exclude<keyof Component, 'enabled'>
    ? never
    : NonNullable<C[K]> extends Callable
      ? never
      : Same<{ [Q in K]: C[K] }, { -readonly [Q in K]: C[K] }> extends true
        ? K
        : never;
}[keyof C];
export type Values<C extends Component> = { [K in Settable<C>]?: Given<C[K]> | JsonFile<C[K]> };

/** A component that a node carries. */
export interface Use {
  type: new () => Component;
  values: Record<string, unknown>;
}

/** A component and its values, checked against its class. */
export function use<C extends Component>(type: new () => C, values: Values<C> = {}): Use {
  if (!type) throw new Error('a class is undefined: does its file export it under the name that is imported?');
  return { type, values };
}

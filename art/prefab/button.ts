import { C } from '#art/kit/index.ts';
import type { Component } from '#engine';
import { Button } from '#engine';
import { type Child, type NodeOptions, type NodeSpec, pic } from './node.ts';
import type { PictureValue } from './picture.ts';
import { type TextLook, text } from './text.ts';
import { type NodeRef, use } from './use.ts';

/** What a click calls: `method` of that component on that node. */
export interface Click {
  node: NodeRef;
  component: string;
  method: string;
  data?: string;
}
type MethodOf<C> = { [K in keyof C]: NonNullable<C[K]> extends (...args: never[]) => unknown ? K : never }[keyof C] &
  string;

/** `click(ref('root'), Home, 'openSetting')`: the method's name is checked. */
export const click = <C extends Component>(
  node: NodeRef,
  component: new () => C,
  method: MethodOf<C>,
  data?: string,
): Click => ({
  node,
  component: component.name,
  method,
  ...(data !== undefined && { data }),
});

export interface ButtonOptions extends NodeOptions {
  /** Words on it, in its middle. */
  label?: string;
  labelLook?: TextLook;
  clicks?: Click | readonly Click[];
}

/** A picture that can be clicked, with words on it if you like: name, art, place, width. */
export function button(
  name: string,
  art: PictureValue,
  x: number,
  y: number,
  width?: number,
  { label, labelLook, clicks = [], ...options }: ButtonOptions = {},
  children: readonly Child[] = [],
): NodeSpec {
  const components = [
    use(Button, { scaleTo: 0.93, clicks: Array.isArray(clicks) ? clicks : [clicks] }),
    ...(options.components ?? []),
  ];
  return pic(name, art, x, y, width, { ...options, components }, [
    label !== undefined && text('文字', label, 0, 3, { color: C.white, ...labelLook }),
    ...children,
  ]);
}

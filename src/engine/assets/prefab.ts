import type { Component } from '../core/component.ts';
import { Node } from '../core/node.ts';
import type { Prefab } from './assets.ts';
import type { PrefabData, Reference } from './format.ts';

const isReference = (v: object): v is Reference => '$node' in v || '$asset' in v;

const types = new Map<string, new () => Component>();

/** Makes component classes known by name to the prefabs that use them. */
export function register(classes: Record<string, new () => Component>): void {
  for (const [name, type] of Object.entries(classes)) {
    // In a built game a level from the CDN brings its classes anew each time.
    if (import.meta.env.DEV && (types.get(name) ?? type) !== type) console.error(`two classes are called "${name}"`);
    types.set(name, type);
  }
}

/** The registered class of that name. */
export const componentType = (name: string): (new () => Component) | null => types.get(name) ?? null;

/** Builds the nodes of a prefab; they are in no tree yet. */
export function instantiate(prefab: Prefab): Node {
  const made: { node: Node; data: PrefabData }[] = [];
  const make = (data: PrefabData): Node => {
    const { components, children, ...values } = data;
    const node = Object.assign(new Node(), values);
    for (const { type } of components ?? []) {
      const known = types.get(type);
      if (!known)
        throw new Error(`prefab "${prefab.path}" of "${prefab.bundle}": no component "${type}" is registered`);
      node.add(known);
    }
    if (components) made.push({ node, data });
    for (const child of children ?? []) node.addChild(make(child));
    return node;
  };
  const root = make(prefab.data);
  // Values come last, as they may name any node, and those above after what lies in them, as a progress bar changes that.
  for (const { node, data } of made.reverse()) {
    data.components?.forEach(({ values }, i) => {
      if (values) node.components[i]?.assign(resolveAll(values, root, prefab));
    });
    // A picture may have brought its own size.
    if (data.width !== undefined) node.width = data.width;
    if (data.height !== undefined) node.height = data.height;
  }
  return root;
}

function resolveAll(values: Record<string, unknown>, root: Node, prefab: Prefab): Record<string, unknown> {
  const out: Record<string, unknown> = {};
  for (const key in values) out[key] = resolve(values[key], root, prefab);
  return out;
}

function resolve(value: unknown, root: Node, prefab: Prefab): unknown {
  if (value === null || typeof value !== 'object') return value;
  if (Array.isArray(value)) return value.map((v) => resolve(v, root, prefab));
  if (!isReference(value)) return resolveAll(value as Record<string, unknown>, root, prefab);
  if ('$asset' in value) return prefab.assets.get(value.bundle ?? prefab.bundle)?.[value.$asset](value.path) ?? null;
  const node = value.$node.reduce<Node | undefined>((at, i) => at?.children[i], root);
  if (value.component === undefined) return node ?? null;
  const type = types.get(value.component);
  return (type && node?.get(type)) ?? null;
}

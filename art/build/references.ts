import { near } from '#art/named.ts';
import type { NodeSpec } from '#art/prefab/index.ts';
import type { Component } from '#engine';

type ComponentClass = abstract new (...args: never[]) => Component;

/** A node of a prefab, the way to it by name and by place among the children at each level, and the components that it carries. */
export interface Place {
  spec: NodeSpec;
  /** From the root, itself last. */
  names: readonly string[];
  way: readonly number[];
  types: readonly (new () => Component)[];
}

/** The node that `to` means, seen from the node that carries the reference. Throws with what is wrong. */
export function findNode(
  to: string | NodeSpec,
  component: ComponentClass | undefined,
  from: Place,
  all: readonly Place[],
): Place {
  const found = all.filter(matcher(to, from));
  const called = typeof to === 'string' ? `"${to}"` : `"${to.name}", as it was given,`;
  if (found.length > 1) {
    throw new Error(`${called} is ${found.length} nodes: ${found.map(pathOf).join(', ')}; write more of the path`);
  }
  const [place] = found;
  if (!place) throw new Error(`no node ${called} is in this prefab${typeof to === 'string' ? like(to, all) : ''}`);
  if (component && !place.types.some((type) => type === component || type.prototype instanceof component)) {
    const has = place.types.map((type) => type.name).join(', ') || 'nothing';
    throw new Error(`"${pathOf(place)}" carries no ${component.name}, only ${has}`);
  }
  return place;
}

export const pathOf = (place: Place): string => place.names.join('/');

function matcher(to: string | NodeSpec, from: Place): (place: Place) => boolean {
  if (typeof to !== 'string') return (place) => place.spec === to;
  const names = to.split('/');
  if (names[0] !== '.')
    return ({ names: own }) => names.every((name, i) => own[own.length - names.length + i] === name);
  const below = [...from.names, ...names.slice(1)].join('/');
  return (place) => pathOf(place) === below && from.way.every((index, i) => place.way[i] === index);
}

function like(name: string, all: readonly Place[]): string {
  const found = near(
    name,
    all.map((place) => place.names.at(-1)!),
  );
  return found.length ? `; near it: ${found.join(', ')}` : '';
}

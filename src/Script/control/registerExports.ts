import { Component, register } from '#engine';

type Exported = [name: string, value: unknown];

const isComponent = (entry: Exported): entry is [string, new () => Component] =>
  typeof entry[1] === 'function' && entry[1].prototype instanceof Component;

/** Makes the components that a script exports known to prefabs. */
export function registerExports(script: object): void {
  register(Object.fromEntries(Object.entries(script).filter(isComponent)));
}

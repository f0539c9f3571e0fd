import type { BundleSpec } from '#art/prefab/index.ts';
import type { LevelTexts } from '#script/data/LevelTexts.ts';
import { type Contents, collect, type Source } from './collect.ts';
import { complaint } from './complaint.ts';
import { SHARED } from './contents.ts';
import { writtenFor } from './written.ts';

const prefabs: Record<string, () => Promise<unknown>> = {
  ...import.meta.glob('/src/Script/view/levels/level*/prefab.ts', { import: 'default' }),
  ...import.meta.glob('/src/bundles/*.ts', { import: 'default' }),
  ...import.meta.glob('/tools/demo/prefab.ts', { import: 'default' }),
};
const texts = import.meta.glob<LevelTexts>('/src/Script/view/levels/*/texts.ts', { import: 'default' });
const scripts = import.meta.glob<object>('/src/Script/view/levels/*/script.ts');
/** "level65" for its folder's prefab.ts, "Home" for src/bundles/Home.ts. */
export const nameOf = (file: string) =>
  file
    .split('/')
    .at(file.endsWith('/prefab.ts') ? -2 : -1)!
    .replace(/\.ts$/, '');
const byName = new Map(Object.entries(prefabs).map(([file, load]) => [nameOf(file), load]));

/** Names of all bundles of the game; that of the demo page is only made when it is asked for. */
export const bundleNames = [...byName.keys()].filter((name) => name !== 'demo');

/** Everything that a bundle is made from. `name` may also be a file. */
export async function loadSource(name: string): Promise<Source> {
  return {
    spec: await loadSpec(name),
    shared: name === SHARED || name === 'Loading' ? undefined : await sharedContents(),
    texts: await texts[`/src/Script/view/levels/${name}/texts.ts`]?.(),
    script: await scripts[`/src/Script/view/levels/${name}/script.ts`]?.(),
    written: writtenFor(name),
  };
}

export async function loadSpec(name: string): Promise<BundleSpec> {
  const source = name.endsWith('.ts')
    ? () => import(/* @vite-ignore */ name).then((module) => module.default)
    : byName.get(name);
  if (!source)
    throw new Error(
      `no bundle "${name}": there is neither src/bundles/${name}.ts nor src/Script/view/levels/${name}/prefab.ts`,
    );
  const spec = (await source()) as BundleSpec | undefined;
  if (spec?.kind !== 'bundle') throw new Error(`the source of "${name}" does not export a bundle by default`);
  return spec;
}

let shared: { spec: BundleSpec; contents: Contents } | undefined;
async function sharedContents(): Promise<Contents | undefined> {
  try {
    const spec = await loadSpec(SHARED);
    if (shared?.spec !== spec) shared = { spec, contents: collect(SHARED, { spec, written: writtenFor(SHARED) }) };
    return shared.contents;
  } catch (error) {
    // Its own build tells and fails; until then the others hold copies of what they would share.
    console.warn(`${SHARED} cannot be shared: ${complaint(error)}`);
    return undefined;
  }
}

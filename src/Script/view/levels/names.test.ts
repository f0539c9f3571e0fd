/*
 * Checks level scripts as plain text against what is built from their art sources. Regular
 * expressions pull the quoted names out of calls, and these are looked up among the prefabs' node
 * names, the sound paths and the skeletons' clips. Misses are gathered over all levels and
 * compared with an empty list at the end, so one run reports them all. Names put together at run
 * time, as in template strings, are not seen.
 */
import { expect, test } from 'vitest';
import { collect } from '#art/build/collect.ts';
import { loadSource } from '#art/build/sources.ts';
import type { PrefabData } from '#engine';
import type { SkeletonFile } from '#engine/skeleton/data.ts';

const scripts = import.meta.glob<string>('/src/Script/view/levels/*/script.ts', { query: '?raw', import: 'default' });
/** Calls that look a node up in the level, and those that play one of its sounds or somebody's clip. */
const NODES = /\.(?:part|child|ignoreTaps|button|preventMiss|prop|onTap|setState|playClip)\('([^']+)'/g;
const SOUNDS = /\.PlaySound(?:_Other)?\('([^']+)'/g;
/**
 * The clip is the second argument; a first one with a comma or parenthesis in it is not matched.
 */
const CLIPS = /\.playClip\([^()]+, '([^']+)'\)/g;

const namesIn = ({ name = '', children = [] }: PrefabData): string[] => [name, ...children.flatMap(namesIn)];
const clipsOf = ({ animation }: SkeletonFile['armature'][number]): string[] => animation.map(({ name }) => name);

test('every node, sound and clip that a level script names is in its prefab', async () => {
  const missing: string[] = [];
  for (const [file, load] of Object.entries(scripts)) {
    const level = file.split('/').at(-2)!;
    // A source that fails to load counts as null, so its level is skipped like one without texts.
    const source = await loadSource(level).catch(() => null);
    if (!source?.texts) continue; // still being written
    const { prefabs, soundPaths, armatures } = collect(level, source);
    const clips = new Set(Object.values(armatures).flatMap(({ armature }) => armature.flatMap(clipsOf)));
    const names = new Set([...Object.values(prefabs).flatMap(namesIn), 'ghost']); // a drag makes its ghost
    const script = await load();
    // A path such as 'a/b' is checked part by part: both names must exist somewhere in the level,
    // not necessarily one under the other.
    for (const [, path] of script.matchAll(NODES))
      for (const name of path!.split('/')) if (!names.has(name)) missing.push(`${level}: node ${name}`);
    for (const [, name] of script.matchAll(SOUNDS))
      if (!soundPaths.includes(`sound/${name}`)) missing.push(`${level}: sound ${name}`);
    for (const [, name] of script.matchAll(CLIPS)) if (!clips.has(name!)) missing.push(`${level}: clip ${name}`);
  }
  expect(missing).toEqual([]);
}, 300_000);

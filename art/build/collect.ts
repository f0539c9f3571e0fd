/*
 * Turns a bundle's source into one Contents, which the steps fill in turn: pictures and dolls,
 * then prefabs, which may add pictures and letters of their own, then texts and the answer and
 * hint pages. The check comes last, when everything is in place.
 */
import { ALWAYS } from '#art/fonts/always.ts';
import { mix, type Part, silhouette } from '#art/kit/index.ts';
import { type Art, answersIn, type BundleSpec, commonParts } from '#art/prefab/index.ts';
import type { FontName } from '#engine';
import { type LevelTexts, TEXTS } from '#script/data/LevelTexts.ts';
import { addDoll } from './armature.ts';
import { Contents, drawnJob, isArt, SHARED } from './contents.ts';
import { jobOf } from './job.ts';
import { PrefabWriter } from './prefab-writer.ts';
import type { Written } from './written.ts';

export type { Contents };

export interface Source {
  spec: BundleSpec;
  /** The shared bundle's contents: pictures that it has are not copied. */
  shared?: Contents | undefined;
  /** What a level says in words. */
  texts?: LevelTexts | undefined;
  /**
   * What scripts write on their own: text goes with the first fonts, later with the deferred ones.
   */
  written?: Written;
  /** What a level's script exports. */
  script?: object | undefined;
}

/** Turns what a bundle's source says into data; stops with the place of whatever cannot be. */
export function collect(name: string, { spec, shared, texts, written }: Source): Contents {
  const into = new Contents(name, spec, shared);
  for (const [path, art] of Object.entries(spec.pictures ?? {})) into.jobs.set(path, drawnJob(art, 2));
  for (const [path, doll] of Object.entries(spec.armatures ?? {})) addDoll(into, path, doll, 2);
  for (const [path, root] of Object.entries(spec.prefabs ?? {})) {
    const writer = new PrefabWriter(into, path);
    into.prefabs[path] = writer.write(root);
    if (path === 'prefab/level') writer.addIcons(root);
  }
  // The written data is dropped; these parts are run through the writer for what it adds to the
  // contents on the way.
  if (name === SHARED) for (const part of commonParts) new PrefabWriter(into, 'common parts').write(part);
  for (const [font, texts] of Object.entries(spec.texts ?? {}))
    for (const t of [texts].flat()) into.texts[font as FontName].add(t);
  // Other bundles leave out letters that the shared fonts have, so it is enough to add these here.
  if (name === SHARED) for (const font of Object.values(into.texts)) font.add(ALWAYS);
  for (const words of Object.keys(into.lines)) into.texts.text.add(words);
  for (const text of written?.text ?? []) into.texts.text.add(text);
  for (const text of written?.later ?? []) into.deferredText.add(text);
  if (texts) {
    into.texts.title.add(texts.levelTitle);
    into.json[TEXTS] = { [name]: texts };
  }
  // An answer given here keeps the build from painting one itself. A given hint goes first;
  // shadows are drawn only for a level that has texts but no levelTip.
  const pages = {
    [`tis/${name}Tis`]: spec.answer,
    [`tishi/${name}Tis`]: spec.hint ?? (texts && !texts.levelTip && shadows(spec)),
  };
  for (const [path, art] of Object.entries(pages)) if (art) into.jobs.set(path, jobOf(art, { look: 'bare' }, 2));
  into.check();
  return into;
}

/** The hint of a level without a hint text: the shadows of some of its answers. */
function shadows({ prefabs }: BundleSpec): Art | undefined {
  const level = prefabs?.['prefab/level'];
  const arts = (level ? answersIn(level) : []).flatMap(({ art }) => (isArt(art) ? [art] : [])).slice(0, 4);
  if (!arts.length) return undefined;
  // Three answers get 180 each, with middles at 90, 270 and 450. Art of 100 by 50 is held to 164
  // wide; art of 50 by 100 becomes 90 wide and 180 high.
  const room = 540 / arts.length;
  return mix(
    540,
    200,
    ...arts.map((art, i): Part => [silhouette(art), room * (i + 0.5), 100, Math.min(room - 16, (180 * art.w) / art.h)]),
  );
}
